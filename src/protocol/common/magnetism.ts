import { arrayEquals, findKeyByValue } from '#base/equality';
import { cellAt, type KeyActionCode, type KeyMatrix, matrixToKeyCode } from '#keys/actionCodes';
import type { MagnetismMode, MagnetismOption } from '#keys/magnetism';
import { flag } from './bytes';
import { toPages, withData } from './pages';
import { occurrences } from './slotLookup';

/** What a table, or one key's value, of the magnetic switches is about. */
export const MagnetismOp = {
  触发行程: 0,
  抬起行程: 1,
  RT触发行程: 2,
  RT抬起行程: 3,
  动态键程的起始行程: 4,
  MT的长按时间: 5,
  死区: 6,
  按键模式: 7,
  /** One key's trigger flags. */
  动态键程可选标志: 8,
  Snap对号: 9,
  所有按键动态键程可选标志: 10,
  顶部死区: 251,
  轴体类型: 252,
  /** Raw travel, for the calibration. */
  按键按压行程数值: 254,
} as const;

export type MagnetismOp = (typeof MagnetismOp)[keyof typeof MagnetismOp];

/** The commands that all families with magnetic switches number alike. */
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

/** Knobs turn instead of travelling. */
const isKnob = ([kind, a, b, c]: KeyActionCode) => kind === 19 && a === 3 && b >= 1 && b <= 3 && c === 0;

/** The keys of the mode table, in slot order; keys in a mode that isn't known are left out. */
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

/** Something to write, and what a later write compares itself with. */
export interface MagnetismPart {
  /** The partners of opposing keys travel twice: as a table and key by key. */
  part: MagnetismOp | 'partners';
  /** Not a table: it goes out key by key. */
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

/** A keyboard keeps what it was sent once a frame says so: the last one does. */
export const withSaveMark = (frames: readonly (readonly number[])[]): (readonly number[])[] =>
  frames.map((frame, i) => (i === frames.length - 1 ? frame.with(SAVE_AT, 1) : frame));

/** What the keyboard was last sent, so that a change of one key doesn't cost every table. */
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
