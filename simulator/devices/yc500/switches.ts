import { SLOTS } from '../boards';
import { pageOf, wordBytes } from '../bytes';
import { MagneticSwitches, type SwitchBoard } from '../magneticSwitches';

const ALL_FLAGS = 10;

/**
 * Factory bytes by table code; all other tables start with zeros. Travels count from 0.1 mm, so 19 is 2.0 mm to press
 * and 27 is 2.8 mm to release. The dead zone counts down from 39, so 36 is 0.3 mm.
 */
const factoryBytes: Readonly<Record<number, number>> = { 0: 19, 1: 27, 6: 36 };

/** Sensor value of a released key, and how much it drops for each millimetre of travel. */
const RESTING = 2400;
const PER_MILLIMETRE = 125;

/** Switches with one byte per value, in tenths of a millimetre. The host can read what a calibration measured. */
export class Yc500Switches extends MagneticSwitches {
  /** Deepest press of each slot since the calibration was last switched on or off, in millimetres. */
  readonly #deepest = new Map<number, number>();

  constructor(board: SwitchBoard) {
    super(board);
    const sensors = (frame: Uint8Array, depthOf: (slot: number) => number) => {
      const values = Array.from({ length: SLOTS }, (_, slot) => RESTING - PER_MILLIMETRE * depthOf(slot));
      return pageOf(Uint8Array.from(values.map(Math.round).flatMap(wordBytes)), frame[1]!);
    };
    board.device.serve(
      {
        30: (frame) => {
          this.calibrations.push({ kind: 'maximum', on: frame[1] === 1 });
          this.#deepest.clear();
        },
      },
      {
        156: (frame) => sensors(frame, () => 0),
        158: (frame) => sensors(frame, (slot) => this.#deepest.get(slot) ?? 0),
      },
    );
  }

  override get unitsPerMillimetre(): number {
    return 10;
  }

  /** Tables with codes above 10, such as top dead zones, don't exist in this firmware: they read as zeros. */
  override table(code: number, profile?: number): Uint8Array {
    return code > ALL_FLAGS ? new Uint8Array(SLOTS) : super.table(code, profile);
  }

  override press(slot: number, millimetres: number): void {
    this.#deepest.set(slot, Math.max(millimetres, this.#deepest.get(slot) ?? 0));
    super.press(slot, millimetres);
  }

  protected override widthOf(code: number): number {
    return code === ALL_FLAGS ? 4 : 1;
  }

  protected override factoryTable(code: number): Uint8Array {
    return new Uint8Array(this.widthOf(code) * SLOTS).fill(factoryBytes[code] ?? 0);
  }
}
