import { entry, longBytes, PAGE_LENGTH, pageOf, storePage, storeSlot, word, wordBytes } from '../bytes';
import { reply, VirtualDevice } from '../virtualDevice';

export interface MouseOptions {
  name?: string;
  id?: number;
  version?: number;
  /** The factory's buttons: 16 cells of 4 bytes. */
  matrix?: ArrayLike<number>;
  /** The factory's DPI of each stage, and the stage that is active. */
  dpi?: readonly number[];
  stage?: number;
  /** For a while after its profile key it gives the DPI stages of the profile before. */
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

/** Hosts leave a mouse 300 ms to end its reports, 100 ms of calm and 100 ms more before they ask for DPI stages. */
const LATE_STAGES = 500;

export const RATE_1000 = 1;

interface DpiBlock {
  stage: number;
  count: number;
  /** X, y and colour of 8 stages as they travel. */
  stages: Uint8Array;
}

/** A family's codes of the writes that both families lay out alike. Their reads are 128 above. */
interface SharedCodes {
  dpi: number;
  macro: number;
  recoil: number;
  reset: number;
}

/** What the firmware of both families keeps. A mouse saves every write at once. */
export abstract class VirtualMouse extends VirtualDevice {
  readonly #dpi = new Map<number, DpiBlock>();
  readonly #matrices = new Map<number, Uint8Array>();
  readonly #macros = new Map<number, Uint8Array>();
  readonly #recoilTables = new Map<number, Uint8Array>();
  readonly #options: MouseOptions;
  /** The profile that its key has left, and when. */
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
        // Bytes behind the announced length don't count.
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

  /** The onboard profile that it is on. */
  abstract get profile(): number;

  /** The code of the report rate that it runs at. */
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
    return entry(this.#matrices, profile, () => Uint8Array.from(this.#options.matrix ?? factoryMatrix));
  }

  /** What the button in a slot does. */
  cell(slot: number, profile = this.profile): number[] {
    return [...this.matrix(profile).subarray(4 * slot, 4 * slot + 4)];
  }

  macro(slot: number): Uint8Array {
    return entry(this.#macros, slot, () => new Uint8Array(SLOT_LENGTH));
  }

  recoilTable(table: number): Uint8Array {
    return entry(this.#recoilTables, table, () => new Uint8Array(SLOT_LENGTH));
  }

  dpiOf(profile = this.profile): DpiBlock {
    return entry(this.#dpi, profile, () => {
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
    /** Halves 1000 Hz so many times. */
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
