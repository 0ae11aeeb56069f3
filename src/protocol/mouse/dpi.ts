import type { DpiStage } from '#devices/types';
import { layOut, toWord, wordAt } from '../common/bytes';
import { rgbAt, rgbBytes } from '../common/lightCodec';

export const MAX_DPI_STAGES = 8;

const X_AT = 8;
const Y_AT = 24;
const COLOURS_AT = 40;

export function dpiFrame(
  command: number,
  profile: number,
  current: number,
  allStages: readonly DpiStage[],
): number[] {
  const stages = allStages.slice(0, MAX_DPI_STAGES);
  return layOut({
    0: [command, profile, current, stages.length],
    [X_AT]: stages.flatMap(({ x }) => toWord(x)),
    [Y_AT]: stages.flatMap(({ y }) => toWord(y)),
    [COLOURS_AT]: stages.flatMap(({ rgb }) => rgbBytes(rgb)),
  });
}

export const decodeStages = (reply: Uint8Array, count = MAX_DPI_STAGES): DpiStage[] =>
  Array.from({ length: Math.min(count, MAX_DPI_STAGES) }, (_, stage) => ({
    x: wordAt(reply, X_AT + 2 * stage),
    y: wordAt(reply, Y_AT + 2 * stage),
    rgb: rgbAt(reply, COLOURS_AT + 3 * stage),
  }));
