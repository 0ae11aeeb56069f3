import { arrayEquals, findKeyByValue } from '#base/equality';
import { cellAt, type KeyActionCode, type KeyMatrix, matrixToKeyCode } from '#keys/actionCodes';
import type { MagnetismMode, MagnetismOption } from '#keys/magnetism';
import { flag } from './bytes';
import { toPages, withData } from './pages';
import { occurrences } from './slotLookup';

/** Numbers of switch settings in commands. Most settings can be written as a table of all keys or for a single key. */
export const MagnetismOp = {
  触发行程: 0,
  抬起行程: 1,
  RT触发行程: 2,
  RT抬起行程: 3,
  动态键程的起始行程: 4,
  MT的长按时间: 5,
  死区: 6,
  按键模式: 7,
  /** DKS trigger flags of a single key. Number 10 is the table for all keys. */
  动态键程可选标志: 8,
  Snap对号: 9,
  所有按键动态键程可选标志: 10,
  顶部死区: 251,
  轴体类型: 252,
  /** Current travel of each key, for the calibration. Read-only. */
  按键按压行程数值: 254,
} as const;

export type MagnetismOp = (typeof MagnetismOp)[keyof typeof MagnetismOp];

/** Commands that have the same number in all families with magnetic switches. */
export enum MagnetismCommand {
  FEA_CMD_SET_MAGNETISM_REPOR = 27,
  FEA_CMD_SET_MAGNETISM_CAL = 28,
  FEA_CMD_SET_MAGNETISM_MAXIMUM_CALIBRATION = 30,
  FEA_CMD_SET_MULTI_MAGNETISM = 101,
  FEA_CMD_GET_MULTI_MAGNETISM = 229,
}

const SAVE_AT = 4;

const optionCodes: Readonly<Record<MagnetismOption, number>> = {
  normal: 0,
  dks: 2,
  mt: 3,
  tgl_hold: 4,
  tgl_dots: 5,
  snap: 7,
};

export const modeByte = ({ option, fire }: Pick<MagnetismMode, 'option' | 'fire'>) =>
  (optionCodes[option] ?? 0) + 128 * flag(fire ?? false);

export interface KeyMode extends Pick<MagnetismMode, 'original' | 'index' | 'option'> {
  slot: number;
  fire: boolean;
}

/** Whether the action belongs to a knob, which has no switch. */
const isKnob = ([kind, a, b, c]: KeyActionCode) => kind === 19 && a === 3 && b >= 1 && b <= 3 && c === 0;

/** Returns the mode of each slot, including empty ones. Leaves out knobs, and keys with an unknown mode. */
export function decodeKeyModes(matrix: KeyMatrix, table: Uint8Array): KeyMode[] {
  const indexes = occurrences(matrix);
  return indexes.flatMap((index, slot) => {
    const cell = cellAt(matrix, slot);
    const code = table[slot] ?? 0;
    const option = findKeyByValue(optionCodes, code & 127);
    if (!option || isKnob(cell)) return [];
    return [{ slot, original: matrixToKeyCode(cell), index, option, fire: code > 127 }];
  });
}

/** Settings to write. A later write compares `content`, and skips the part if nothing has changed. */
export interface MagnetismPart {
  /** Key pairs are written as the table `Snap对号`, key by key as "partners", or both, depending on the keyboard. */
  part: MagnetismOp | 'partners';
  /** Set if `frames` contains one frame for each key instead of a table. */
  isByKey?: true;
  content: readonly number[];
  frames: readonly (readonly number[])[];
}

export const tablePart = (op: MagnetismOp, content: readonly number[]): MagnetismPart => ({
  part: op,
  content,
  frames: toPages(content, ({ page }) => [MagnetismCommand.FEA_CMD_SET_MULTI_MAGNETISM, op, 1, page]),
});

export const keyFrame = (op: MagnetismOp, slot: number, value: readonly number[]) =>
  withData([MagnetismCommand.FEA_CMD_SET_MULTI_MAGNETISM, op, 0, slot], value);

/** Sets the save mark in the last frame. Without it, keyboards lose the settings when they are switched off. */
export const withSaveMark = (frames: readonly (readonly number[])[]): (readonly number[])[] =>
  frames.map((frame, i) => (i === frames.length - 1 ? frame.with(SAVE_AT, 1) : frame));

/** Cache of the last written settings, so that a change of one key doesn't rewrite all tables. */
export class WrittenParts {
  readonly #contents = new Map<MagnetismPart['part'], readonly number[]>();

  changed(parts: readonly MagnetismPart[]): MagnetismPart[] {
    return parts.filter(({ part, content }) => {
      const written = this.#contents.get(part);
      return !written || !arrayEquals(written, content);
    });
  }

  remember(parts: readonly MagnetismPart[]): void {
    for (const { part, content } of parts) this.#contents.set(part, content);
  }

  forget(part: MagnetismPart['part']): void {
    this.#contents.delete(part);
    if (part === MagnetismOp.Snap对号) this.#contents.delete('partners');
  }

  clear(): void {
    this.#contents.clear();
  }
}
