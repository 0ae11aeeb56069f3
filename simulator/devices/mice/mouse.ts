import { getOrCreate, longBytes, PAGE_LENGTH, pageOf, storePage, storeSlot, word, wordBytes } from '../bytes';
import { reply, VirtualDevice } from '../virtualDevice';

export interface MouseOptions {
  name?: string;
  id?: number;
  version?: number;
  /** Button actions after a factory reset: 16 slots of 4 bytes. */
  matrix?: ArrayLike<number>;
  /** DPI of each stage after a factory reset, and the index of the active stage. */
  dpi?: readonly number[];
  stage?: number;
  /** For a short time after its profile key was pressed, the mouse still returns the previous profile's DPI stages. */
  bringsStagesLate?: boolean;
}

const factoryMatrix = [
  [1, 0, 240, 0],
  [1, 0, 241, 0],
  [1, 0, 242, 0],
  [1, 0, 244, 0],
  [1, 0, 243, 0],
  [20, 0, 0, 0],
  [10, 5, 0, 0],
  ...Array.from({ length: 5 }, () => [0, 0, 0, 0]),
  [1, 0, 249, 1],
  [1, 0, 249, 255],
  [1, 0, 245, 1],
  [1, 0, 245, 255],
].flat();

const stageColours = [
  [255, 0, 0],
  [0, 255, 0],
  [0, 0, 255],
  [255, 255, 0],
  [0, 255, 255],
  [255, 0, 255],
  [255, 128, 0],
  [255, 255, 255],
];

const SLOT_LENGTH = 256;

/** How long `bringsStagesLate` lasts, in milliseconds. */
const LATE_STAGES = 500;

export const RATE_1000 = 1;

interface DpiBlock {
  stage: number;
  count: number;
  /** Eight stages as in the command: all DPIs on x, then all DPIs on y, then all colours. */
  stages: Uint8Array;
}

/** Write commands whose codes differ between the mouse families. Add 128 for the matching read command. */
interface SharedCodes {
  dpi: number;
  macro: number;
  recoil: number;
  reset: number;
}

/** Simulates what both mouse families have in common. A mouse saves every write immediately. */
export abstract class VirtualMouse extends VirtualDevice {
  readonly #dpi = new Map<number, DpiBlock>();
  readonly #matrices = new Map<number, Uint8Array>();
  readonly #macros = new Map<number, Uint8Array>();
  readonly #recoilTables = new Map<number, Uint8Array>();
  readonly #options: MouseOptions;
  /** The profile before the last press of the profile key, and the time of that press. */
  #left = { profile: 0, at: 0 };

  constructor(options: MouseOptions, codes: SharedCodes) {
    super(options.name ?? 'mouse');
    this.#options = options;
    this.id = options.id ?? 0;
    this.versions.usb = options.version ?? 0x0105;
    this.serve(
      {
        [codes.dpi]: (frame) =>
          this.#dpi.set(frame[1]!, { stage: frame[2]!, count: frame[3]!, stages: frame.slice(8, 64) }),
        [codes.macro]: (frame) => storeSlot(this.macro(frame[1]!), frame),
        // Clear the bytes after the announced length: they aren't part of the table.
        [codes.recoil]: (frame) =>
          storeSlot(this.recoilTable(frame[1]!), frame.slice().fill(0, 8 + frame[3]!)),
        [codes.reset]: () => this.reset(),
      },
      {
        [codes.dpi + 128]: (frame) => {
          const isLate = options.bringsStagesLate && Date.now() - this.#left.at < LATE_STAGES;
          const profile = isLate && frame[1] === this.profile ? this.#left.profile : frame[1];
          const { stage, count, stages } = this.dpiOf(profile);
          return reply(frame, [1, [frame[1]!, stage, count]], [8, stages]);
        },
        [codes.recoil + 128]: (frame) => pageOf(this.recoilTable(frame[1]!), frame[2]!),
        143: (frame) => reply(frame, [1, longBytes(this.id)], [5, this.versionBytes]),
      },
    );
  }

  abstract get profile(): number;

  /** Code of the current report rate, such as 1 for 1000 Hz, 8 for 125 Hz or 0x81 for 8000 Hz. */
  abstract get rateCode(): number;

  protected abstract switchProfile(profile: number): void;
  protected abstract switchRate(code: number): void;
  protected abstract switchEffect(effect: number): void;

  protected takeRate(code: number): void {
    this.switchRate(code);
    this.restart?.();
  }

  protected get versionBytes(): number[] {
    return wordBytes(this.versions.usb);
  }

  matrix(profile = this.profile): Uint8Array {
    return getOrCreate(this.#matrices, profile, () => Uint8Array.from(this.#options.matrix ?? factoryMatrix));
  }

  /** Returns the four bytes of a button's action. */
  cell(slot: number, profile = this.profile): number[] {
    return [...this.matrix(profile).subarray(4 * slot, 4 * slot + 4)];
  }

  macro(slot: number): Uint8Array {
    return getOrCreate(this.#macros, slot, () => new Uint8Array(SLOT_LENGTH));
  }

  recoilTable(table: number): Uint8Array {
    return getOrCreate(this.#recoilTables, table, () => new Uint8Array(SLOT_LENGTH));
  }

  dpiOf(profile = this.profile): DpiBlock {
    return getOrCreate(this.#dpi, profile, () => {
      const { dpi = [400, 800, 1600, 2400, 3200, 6400], stage = 1 } = this.#options;
      const stages = new Uint8Array(PAGE_LENGTH);
      stages.set(dpi.flatMap(wordBytes), 0);
      stages.set(dpi.flatMap(wordBytes), 16);
      stages.set(stageColours.slice(0, dpi.length).flat(), 32);
      return { stage, count: dpi.length, stages };
    });
  }

  /** The DPI along x of each stage in use. */
  dpiValues(profile = this.profile): number[] {
    const { count, stages } = this.dpiOf(profile);
    return Array.from({ length: count }, (_, stage) => word(stages, 2 * stage));
  }

  protected storeButton(profile: number, slot: number, frame: Uint8Array): void {
    if (slot < 16) this.matrix(profile).set(frame.subarray(8, 12), 4 * slot);
    this.beBusy(this.habits.saveTime);
  }

  protected storeLayerPage(profile: number, page: number, frame: Uint8Array): void {
    storePage(this.matrix(profile), page, frame);
  }

  protected override readonly handSwitches = {
    profile: (profile: number) => {
      this.#left = { profile: this.profile, at: Date.now() };
      this.switchProfile(profile);
      this.emit(0x01, profile, 0);
    },
    /** Sets the report rate to 1000 Hz, halved this many times. */
    rate: (halvings: number) => {
      this.switchRate(RATE_1000 << halvings);
      this.emit(0x02, this.rateCode, 0);
    },
    light: (effect: number) => {
      this.switchEffect(effect);
      this.emit(0x04, effect, 0);
    },
    dpi: (stage: number) => {
      this.dpiOf().stage = stage;
      this.emit(0x0c, stage, 0);
    },
  };

  override powerCycle(): void {
    this.#left.at = 0;
    this.asleep = false;
  }

  override factoryReset(): void {
    for (const table of [this.#dpi, this.#matrices, this.#macros, this.#recoilTables]) table.clear();
  }
}
