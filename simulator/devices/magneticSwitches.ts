import { SLOTS } from './boards';
import { getOrCreate, pageOf, storePage, wordBytes } from './bytes';
import type { VirtualDevice } from './virtualDevice';

/** Tables with a value for each slot, by "profile/code". */
export type SwitchTables = Map<string, Uint8Array>;

export interface SwitchBoard {
  readonly device: VirtualDevice;
  /** The current tables, including changes that aren't saved yet. */
  tables(): SwitchTables;
  profile(): number;
  commit(): void;
  firmwareVersion(): number;
  /** Factory release travel in millimetres, for models that don't have the usual one. */
  releaseTravel?: number | undefined;
  /** Travel resolution: 1 is 0.01 mm, 2 is 0.005 mm, 3 is 0.001 mm. By default, the firmware version decides. */
  precision?: 1 | 2 | 3 | undefined;
}

const RELEASE_TRAVEL = 1;
const KEY_FLAGS = 8;
const ALL_FLAGS = 10;
const TOP_DEAD_ZONE = 251;
const PRESSED_TRAVEL = 254;

const twoByteCodes = [0, 1, 2, 3, 4, 6];

/** Factory travels in millimetres by table code: 0 press, 1 release, 6 dead zone. All other tables start with zeros. */
const factoryTravel: Readonly<Record<number, number>> = { 0: 2, 1: 2.8, 6: 0.3 };

/** The per-key settings and the measured travel of a keyboard with magnetic switches. */
export class MagneticSwitches {
  /** Calibrations that the host switched on or off, in order. */
  readonly calibrations: { kind: 'minimum' | 'maximum'; on: boolean }[] = [];
  readonly #board: SwitchBoard;
  /** Travel of the pressed keys in device units, by slot. */
  readonly #pressed = new Map<number, number>();
  #reporting = false;

  constructor(board: SwitchBoard) {
    this.#board = board;
    board.device.serve(
      {
        27: (frame) => (this.#reporting = frame[1] === 1),
        28: (frame) => this.calibrations.push({ kind: 'minimum', on: frame[1] === 1 }),
        30: (frame) => this.calibrations.push({ kind: 'maximum', on: frame[1] === 1 }),
        101: (frame) => this.#write(frame),
      },
      { 229: (frame) => pageOf(this.table(frame[1]!), frame[3]!) },
    );
  }

  get unitsPerMillimetre(): number {
    const { precision } = this.#board;
    if (precision) return { 1: 100, 2: 200, 3: 1000 }[precision];
    const version = this.#board.firmwareVersion();
    if (version < 0x0300) return 10;
    return version < 0x0500 ? 100 : 200;
  }

  table(code: number, profile = this.#board.profile()): Uint8Array {
    if (code === PRESSED_TRAVEL) {
      const travels = new Uint8Array(2 * SLOTS);
      for (const [slot, travel] of this.#pressed) travels.set(wordBytes(travel), 2 * slot);
      return travels;
    }
    return getOrCreate(this.#board.tables(), `${profile}/${code}`, () => this.factoryTable(code));
  }

  /** Presses a key down to this depth and holds it; 0 releases it. */
  press(slot: number, millimetres: number): void {
    const travel = Math.round(millimetres * this.unitsPerMillimetre);
    if (travel > 0) this.#pressed.set(slot, travel);
    else this.#pressed.delete(slot);
    if (this.#reporting) this.#board.device.emit(0x1b, ...wordBytes(travel));
  }

  powerCycle(): void {
    this.#reporting = false;
  }

  protected widthOf(code: number): number {
    if (code === ALL_FLAGS) return 4;
    return twoByteCodes.includes(code) || (code === TOP_DEAD_ZONE && this.#board.precision) ? 2 : 1;
  }

  protected factoryTable(code: number): Uint8Array {
    const table = new Uint8Array(this.widthOf(code) * SLOTS);
    const travel = (code === RELEASE_TRAVEL ? this.#board.releaseTravel : undefined) ?? factoryTravel[code];
    if (travel !== undefined) {
      const value = wordBytes(Math.round(travel * this.unitsPerMillimetre));
      for (let slot = 0; slot < SLOTS; slot++) table.set(value, 2 * slot);
    }
    return table;
  }

  #write(frame: Uint8Array): void {
    const code = frame[1]!;
    const at = frame[3]!;
    if (frame[2] === 1) storePage(this.table(code), at, frame);
    else if (at < SLOTS && code === KEY_FLAGS) {
      // The table has four planes of 128 slots. Each of a key's four flags goes into its own plane.
      for (let plane = 0; plane < 4; plane++) this.table(ALL_FLAGS)[SLOTS * plane + at] = frame[8 + plane]!;
    } else if (at < SLOTS) {
      const width = this.widthOf(code);
      this.table(code).set(frame.subarray(8, 8 + width), width * at);
    }
    if (frame[4] === 1) this.#board.commit();
  }
}
