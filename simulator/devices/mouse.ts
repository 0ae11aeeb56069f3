/*
 * Simulates a mouse that answers command frames from its own memory. The constructor loads the
 * factory state and registers handlers with `serve`; the base class then checks byte 7 of a frame
 * and calls the handler for the code in byte 0. Settings of one value share a map, while button
 * matrices and DPI blocks are kept by profile, macros and recoil tables by slot. The active
 * profile is itself one of the mapped settings, and decides where commands that name no profile
 * take effect. Changes made on the mouse itself update the same state and then emit an event.
 */
import { CLEAR_PAIRING_GUARD } from '#devices/deviceConstants';
import { entry, longBytes, PAGE_LENGTH, pageOf, storePage, storeSlot, word, wordBytes } from './bytes';
import { reply, VirtualDevice } from './virtualDevice';

export interface MouseOptions {
  name?: string;
  id?: number;
  version?: number;
  /** The factory's buttons: 16 cells of 4 bytes. */
  matrix?: ArrayLike<number>;
}

/**
 * 7 + 5 + 4 cells flatten to 64 bytes, so the cell of button n starts at byte 4 * n.
 */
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

const SLOT_LENGTH = 256;

const PROFILE = 2;
const RATE = 8;
const RATE_1000 = 1;

/** Settings of one value by the command that writes them; the one that reads them is 128 above. */
const factoryValues: Readonly<Record<number, number>> = {
  [PROFILE]: 0,
  4: 8,
  5: 20,
  6: 120,
  7: 120,
  11: 0,
  12: 1,
  13: 0,
  17: 1,
  18: 0,
  19: 0,
  20: 0,
  21: 0,
};
/**
 * In the parameter block these fill bytes 11-12 and 13-14, which is why `blockPlaces` has no entry
 * for 12 or 14.
 */
const twoByteValues = [6, 7];

/** Where the block of all parameters holds them. Bytes 28 and 41 can only be read. */
const blockPlaces: Readonly<Record<number, number>> = {
  8: PROFILE,
  9: 4,
  10: 5,
  11: 6,
  13: 7,
  16: 17,
  17: 18,
  18: 19,
  19: 20,
  28: 21,
  40: 12,
  41: 13,
};
/**
 * Writing a block skips these places, but their settings, 21 and 13, still change through their
 * own commands.
 */
const readOnlyPlaces = [28, 41];

/**
 * Repeats the active profile's entry from the list of eight rates in bytes 20 to 27.
 */
const CURRENT_RATE_AT = 15;
const RATES_AT = 20;

interface DpiBlock {
  stage: number;
  count: number;
  /** X, y and colour of 8 stages as they travel. */
  stages: Uint8Array;
}

/**
 * Builds a new block on each call, because a stage switch by hand changes the block in place. X
 * values start at byte 0, y at 16 and colours at 32: the second stage, 800 DPI, has x at 2, y at
 * 18 and its colour 0, 255, 0 at 35.
 */
const factoryDpi = (): DpiBlock => {
  const stages = new Uint8Array(PAGE_LENGTH);
  const colours = [0xff0000, 0x00ff00, 0x0000ff, 0xffff00, 0x00ffff, 0xff00ff];
  for (const [index, dpi] of [400, 800, 1600, 2400, 3200, 6400].entries()) {
    stages.set(wordBytes(dpi), 2 * index);
    stages.set(wordBytes(dpi), 16 + 2 * index);
    const colour = colours[index]!;
    stages.set([colour >> 16, (colour >> 8) & 255, colour & 255], 32 + 3 * index);
  }
  return { stage: 1, count: 6, stages };
};

/** A mouse on the CH585 chip, with one command for each setting. */
export class VirtualMouse extends VirtualDevice {
  readonly values = new Map<number, number>();
  /** Codes of the report rate by profile. */
  readonly rates = new Uint8Array(8);
  readonly dpi = new Map<number, DpiBlock>();
  readonly matrices = new Map<number, Uint8Array>();
  readonly macros = new Map<number, Uint8Array>();
  readonly recoilTables = new Map<number, Uint8Array>();
  /** On, effect, speed, brightness, option and colour. */
  light = new Uint8Array(8);
  /** The pairings that were cleared last: Bluetooth and receiver. */
  clearedPairings: number[] = [];
  readonly #matrix: Uint8Array;

  constructor(options: MouseOptions = {}) {
    super(options.name ?? 'mouse');
    this.#matrix = Uint8Array.from(options.matrix ?? factoryMatrix);
    this.factoryReset();
    // Setting 4, for example, is written by command 4 and read by command 132.
    for (const code of Object.keys(factoryValues).map(Number)) {
      const isWord = twoByteValues.includes(code);
      this.serve(
        { [code]: (frame) => this.values.set(code, isWord ? word(frame, 1) : frame[1]!) },
        { [code + 128]: (frame) => reply(frame, [1, wordBytes(this.values.get(code)!)]) },
      );
    }
    this.serve(
      {
        // Changes one button of the active profile, whereas command 1 names its profile. Button 15
        // ends at byte 63; a higher index is ignored, as `set` would throw past the end of the
        // matrix.
        0: (frame) => {
          if (frame[1]! < 16) this.matrix(this.profile).set(frame.subarray(8, 12), 4 * frame[1]!);
        },
        1: (frame) => storePage(this.matrix(frame[1]!), frame[2]!, frame),
        3: (frame) => storeSlot(this.macro(frame[1]!), frame),
        [RATE]: (frame) => (this.rates[this.profile] = frame[1]!),
        9: (frame) => storeSlot(this.recoilTable(frame[1]!), frame),
        14: () => this.factoryReset(),
        16: (frame) =>
          this.dpi.set(frame[1]!, {
            stage: frame[2]!,
            count: frame[3]!,
            stages: frame.slice(8, 8 + PAGE_LENGTH),
          }),
        23: (frame) => (this.light = frame.slice(8, 16)),
        31: (frame) => this.#writeBlock(frame),
        // The pairings are recorded only if the guard bytes match. Otherwise nothing changes, yet
        // the host still gets "done".
        110: (frame) => {
          if (CLEAR_PAIRING_GUARD.every((byte, index) => frame[1 + index] === byte)) {
            this.clearedPairings = [...frame.subarray(3, 5)];
          }
        },
      },
      {
        // Replies with a copy, since a reply may be kept for a later read and must not change with
        // the next button write.
        129: (frame) => this.matrix(frame[1]!).slice(),
        131: (frame) => pageOf(this.macro(frame[1]!), frame[2]!),
        [RATE + 128]: (frame) => reply(frame, [1, [this.rates[this.profile]!]]),
        137: (frame) => pageOf(this.recoilTable(frame[1]!), frame[2]!),
        138: (frame) => reply(frame, [1, [this.battery]]),
        143: (frame) =>
          reply(frame, [1, longBytes(options.id ?? 0)], [5, wordBytes(options.version ?? 0x0100)]),
        144: (frame) => {
          const { stage, count, stages } = this.dpiOf(frame[1]!);
          return reply(frame, [1, [frame[1]!, stage, count]], [8, stages]);
        },
        151: (frame) => reply(frame, [1, this.light]),
        159: (frame) => this.#readBlock(frame),
      },
    );
  }

  get profile(): number {
    return this.values.get(PROFILE) ?? 0;
  }

  /**
   * Each profile starts from its own copy, so editing one leaves the factory matrix intact for the
   * others and for a reset.
   */
  matrix(profile: number): Uint8Array {
    return entry(this.matrices, profile, () => this.#matrix.slice());
  }

  macro(slot: number): Uint8Array {
    return entry(this.macros, slot, () => new Uint8Array(SLOT_LENGTH));
  }

  recoilTable(table: number): Uint8Array {
    return entry(this.recoilTables, table, () => new Uint8Array(SLOT_LENGTH));
  }

  dpiOf(profile: number): DpiBlock {
    return entry(this.dpi, profile, factoryDpi);
  }

  /**
   * Each switch stores the new value before it emits, so a listener that reads the mouse at once
   * finds the new state.
   */
  protected override readonly handSwitches = {
    profile: (profile: number) => {
      this.values.set(PROFILE, profile);
      this.emit(0x01, profile, 0);
    },
    rate: (code: number) => {
      this.rates[this.profile] = code;
      this.emit(0x02, code, 0);
    },
    light: (effect: number) => {
      this.light[1] = effect;
      this.emit(0x04, effect, 0);
    },
    dpi: (stage: number) => {
      this.dpiOf(this.profile).stage = stage;
      this.emit(0x0c, stage, 0);
    },
  };

  /**
   * Keeps all settings, as if every write had been saved at once.
   */
  override powerCycle(): void {
    this.asleep = false;
  }

  /**
   * Also gives the constructor its initial values. Emptying the tables is enough, because their
   * accessors supply factory content for a missing entry.
   */
  override factoryReset(): void {
    for (const [code, value] of Object.entries(factoryValues)) this.values.set(Number(code), value);
    for (const table of [this.dpi, this.matrices, this.macros, this.recoilTables]) table.clear();
    this.rates.fill(RATE_1000);
    this.light = Uint8Array.of(0, 1, 0, 4, 7, 255, 0, 0);
  }

  #readBlock(frame: Uint8Array): Uint8Array {
    const block = reply(frame, [CURRENT_RATE_AT, [this.rates[this.profile]!]], [RATES_AT, this.rates]);
    for (const [place, code] of Object.entries(blockPlaces)) {
      const value = wordBytes(this.values.get(code)!);
      // A setting of one byte must not spill into the next place: a second byte at 19 would
      // overwrite the first profile's rate at 20.
      block.set(twoByteValues.includes(code) ? value : value.slice(0, 1), Number(place));
    }
    return block;
  }

  #writeBlock(frame: Uint8Array): void {
    for (const [place, code] of Object.entries(blockPlaces)) {
      const at = Number(place);
      if (readOnlyPlaces.includes(at)) continue;
      this.values.set(code, twoByteValues.includes(code) ? word(frame, at) : frame[at]!);
    }
    this.rates.set(frame.subarray(RATES_AT, RATES_AT + 8));
    // Has to come last: the loop has already set the block's profile, and this byte overrides the
    // list. With 2 in byte 8, 4 in byte 15 and 1 in byte 22, profile 2 ends up with rate code 4.
    this.rates[this.profile] = frame[CURRENT_RATE_AT]!;
  }
}
