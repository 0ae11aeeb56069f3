import { smallBoard } from './boards';
import { getOrCreate, longBytes, pageOf, storePage, storeSlot, word, wordBytes } from './bytes';
import { MagneticSwitches, type SwitchBoard, type SwitchTables } from './magneticSwitches';
import { Screen } from './screen';
import { type Outcome, reply, VirtualDevice } from './virtualDevice';

const PICTURE_LENGTH = 3 * 128;
const SYNC_LENGTH = 378;
const MACRO_LENGTH = 256;
const REPEAT_INTERVAL = 4000;

/** Factory release travel of models that don't have the usual one, in millimetres by device ID. */
const releaseTravels: Readonly<Record<number, number>> = { 9999: 0.3 };

export interface KeyboardOptions {
  name?: string;
  id?: number;
  versions?: { usb?: number; rf?: number; lights?: number; screen?: number; screenFlash?: number };
  /** Base layer after a factory reset: 128 slots of 4 bytes. */
  matrix?: ArrayLike<number>;
  /**
   * Fn layers after a factory reset, by system: 0 Windows, 1 macOS, 2 iOS, 3 Android. Missing layers are copies of the
   * Windows layer; if that is missing too, of the base layer.
   */
  fnLayers?: Readonly<Record<number, ArrayLike<number>>>;
  magnetic?: boolean;
  /** Firmware families that handle a few commands differently. */
  family?: 'vd6609' | 'pan1086';
  /** Travel resolution: 1 is 0.01 mm, 2 is 0.005 mm, 3 is 0.001 mm. By default, the firmware version decides. */
  precision?: 1 | 2 | 3;
  supportsLightSync?: boolean;
  /** The keyboard doesn't support the command that reads its radio chip's version. */
  hidesRadioVersion?: boolean;
  /** Reports the profile again when the host reads or sets it, after each save, and every few seconds while in use. */
  repeatsProfile?: boolean;
  /** The keyboard ignores reads of the rapid trigger travels while no key uses rapid trigger. */
  withholdsRapidTrigger?: boolean;
  /** The keyboard reports that it has reset itself, as models for internet cafés do for the next guest. */
  cafeReset?: boolean;
  /** How many pictures the screen rejects as "not ready" before it accepts one. */
  screenBusy?: number;
}

/** Changes lost in a power cut unless a write with a save flag follows. Layers and switches are saved separately. */
interface Workspace {
  /** Layers by "profile/subLayer". */
  layers: Map<string, Uint8Array>;
  switches: SwitchTables;
}

/** Factory defaults of the settings that are saved immediately, without a save flag. */
const factorySettings = () => ({
  profile: 0,
  debounce: 8,
  rate: 3,
  autoSystem: 0,
  powerSave: 0,
  edition: 0,
  options: [0, 0, 0, 0, 0],
  sleep: [120, 120, 1680, 1680].flatMap(wordBytes),
  light: [1, 0, 4, 7, 255, 0, 0],
  sideLight: [1, 4, 4, 7, 255, 0, 0],
  fnLayers: new Map<string, Uint8Array>(),
  macros: new Map<number, Uint8Array>(),
  pictures: new Map<number, Uint8Array>(),
  animation: new Map<number, { count: number; delay: number; picture: Uint8Array }>(),
});

/** Writes one slot, whose number is the byte at `at`, or a whole page if that byte is 255. */
function writeCells(layer: Uint8Array, frame: Uint8Array, at: number): void {
  const slot = frame[at]!;
  if (slot === 255) storePage(layer, frame[at + 1]!, frame);
  else if (4 * slot < layer.length) layer.set(frame.subarray(8, 12), 4 * slot);
}

/** Simulates the common keyboard firmware. Other families change parts of it. */
export class VirtualKeyboard extends VirtualDevice {
  readonly screen: Screen;
  readonly switches: MagneticSwitches | undefined;
  /** Colours that light sync last sent: red, green and blue of 6 rows with 21 columns, row by row. */
  syncColours = new Uint8Array(SYNC_LENGTH);
  settings = factorySettings();
  readonly #options: KeyboardOptions;
  readonly factoryLayer: Uint8Array;
  #workspace: Workspace = { layers: new Map(), switches: new Map() };
  #committed: Workspace = { layers: new Map(), switches: new Map() };
  #repeatedAt = 0;

  constructor(options: KeyboardOptions = {}) {
    super(options.name ?? 'keyboard');
    this.#options = options;
    this.factoryLayer = Uint8Array.from(options.matrix ?? smallBoard);
    this.id = options.id ?? 0;
    Object.assign(this.versions, { usb: 0x0400 }, options.versions);
    this.#serve();
    if (options.family === 'vd6609') {
      this.serve(
        { 5: (frame) => (this.settings.powerSave = frame[3]!) },
        { 133: (frame) => reply(frame, [3, [this.settings.powerSave]]) },
      );
    }
    if (options.family === 'pan1086') {
      this.serve({}, { 128: reply, 197: (frame) => reply(frame, [1, wordBytes(this.versions.rf)]) });
    }
    if (options.hidesRadioVersion) this.keepCommands(this.servedCodes.filter((code) => code !== 128));
    this.screen = new Screen(this, { busy: options.screenBusy });
    if (options.magnetic) {
      this.switches = this.makeSwitches({
        device: this,
        tables: () => this.#workspace.switches,
        profile: () => this.settings.profile,
        commit: () => this.#commit('switches'),
        releaseTravel: releaseTravels[options.id ?? 0],
        firmwareVersion: () => this.versions.rf || this.versions.usb,
        precision: options.precision,
      });
    }
  }

  protected makeSwitches(board: SwitchBoard): MagneticSwitches {
    return new MagneticSwitches(board);
  }

  /** Returns a profile's layer with 4 bytes for each slot, including changes that aren't saved yet. */
  layer(profile: number, subLayer = 0): Uint8Array {
    return getOrCreate(this.#workspace.layers, `${profile}/${subLayer}`, () =>
      subLayer === 0 ? this.factoryLayer.slice() : new Uint8Array(this.factoryLayer.length),
    );
  }

  fnLayer(system: number, layer: number): Uint8Array {
    const factory = this.#options.fnLayers?.[system] ?? this.#options.fnLayers?.[0] ?? this.factoryLayer;
    return getOrCreate(this.settings.fnLayers, `${system}/${layer}`, () => Uint8Array.from(factory));
  }

  macro(index: number): Uint8Array {
    return getOrCreate(this.settings.macros, index, () => new Uint8Array(MACRO_LENGTH));
  }

  picture(layer: number): Uint8Array {
    return getOrCreate(this.settings.pictures, layer, () => new Uint8Array(PICTURE_LENGTH));
  }

  protected override readonly handSwitches = {
    profile: (profile: number) => {
      this.settings.profile = profile;
      this.emit(0x01, profile, 0);
    },
    rate: (code: number) => {
      this.settings.rate = code;
      this.emit(0x02, code, 0);
    },
    light: (effect: number) => {
      this.settings.light[0] = effect;
      this.emit(0x04, effect, 0);
    },
    sideLight: (effect: number) => {
      this.settings.sideLight[0] = effect;
      this.emit(0x08, effect, 0);
    },
    /** 0 is Windows, 1 macOS, 2 iOS, 3 Android. */
    system: (system: number) => {
      this.settings.options[0] = system;
      this.emit(0x03, system === 0 ? 0 : 2, 0);
    },
    fnLayer: (layer: number) => {
      this.settings.options[1] = layer;
      this.emit(0x03, layer, 0x08);
    },
  };

  override powerCycle(): void {
    this.#workspace = structuredClone(this.#committed);
    this.switches?.powerCycle();
    this.asleep = false;
  }

  override factoryReset(): void {
    this.settings = factorySettings();
    this.#workspace = { layers: new Map(), switches: new Map() };
    this.#committed = structuredClone(this.#workspace);
  }

  #commit(part: keyof Workspace): void {
    this.#committed[part] = structuredClone(this.#workspace[part]);
    this.beBusy(this.habits.saveTime);
    this.#repeatProfile();
  }

  protected override execute(frame: Uint8Array): Outcome {
    if (Date.now() - this.#repeatedAt > REPEAT_INTERVAL) this.#repeatProfile();
    return this.#isWithheld(frame) ? 'ignored' : super.execute(frame);
  }

  #isWithheld([command, table]: Uint8Array): boolean {
    const isRapidTrigger = command === 229 && (table === 2 || table === 3);
    const isUsed = this.switches?.table(7).some((mode) => mode > 127);
    return isRapidTrigger && !isUsed && (this.#options.withholdsRapidTrigger ?? false);
  }

  #repeatProfile(): void {
    if (!this.#options.repeatsProfile) return;
    this.#repeatedAt = Date.now();
    this.emit(0x01, this.settings.profile, 0);
  }

  protected takeRate(code: number): void {
    this.settings.rate = code;
    this.restart?.();
  }

  /** Light writes have their check byte at 8, because byte 7 belongs to the colour. */
  protected override checkByteAt(code: number): number {
    return code === 7 || code === 8 ? 8 : 7;
  }

  #serve(): void {
    this.serve(
      {
        1: () => this.reset(),
        3: (frame) => this.takeRate(frame[2]!),
        4: (frame) => {
          this.settings.profile = frame[1]!;
          this.#repeatProfile();
        },
        6: (frame) => (this.settings.debounce = frame[1]!),
        7: (frame) => (this.settings.light = [...frame.subarray(1, 8)]),
        8: (frame) => (this.settings.sideLight = [...frame.subarray(1, 8)]),
        9: (frame) => (this.settings.options = [...frame.subarray(1, 6)]),
        10: (frame) => {
          writeCells(this.layer(frame[1]!, frame[6]), frame, 2);
          if (frame[5] === 1) this.#commit('layers');
        },
        11: (frame) => storeSlot(this.macro(frame[1]!), frame),
        12: (frame) => storePage(this.picture(frame[1]!), frame[3]!, frame),
        15: (frame) => storePage(this.syncColours, frame[2]!, frame),
        16: (frame) => writeCells(this.fnLayer(frame[1]!, frame[2]!), frame, 3),
        17: (frame) => (this.settings.sleep = [...frame.subarray(8, 16)]),
        18: (frame) => this.#writeAnimation(frame),
        23: (frame) => (this.settings.autoSystem = frame[1]!),
        80: (frame) => (this.settings.edition = frame[1]!),
      },
      {
        128: (frame) => reply(frame, [1, wordBytes(this.versions.rf)]),
        131: (frame) => reply(frame, [2, [this.settings.rate]]),
        132: (frame) => {
          this.#repeatProfile();
          return reply(frame, [1, [this.settings.profile]]);
        },
        133: (frame) => reply(frame, [1, [this.settings.powerSave]]),
        134: (frame) => reply(frame, [1, [this.settings.debounce]]),
        135: (frame) => reply(frame, [1, this.settings.light]),
        136: (frame) => reply(frame, [1, this.settings.sideLight]),
        137: (frame) => reply(frame, [1, this.settings.options]),
        138: (frame) => pageOf(this.layer(frame[1]!, frame[4]), frame[3]!),
        139: (frame) => pageOf(this.macro(frame[1]!), frame[2]!),
        140: (frame) => pageOf(this.picture(frame[1]!), frame[3]!),
        143: (frame) =>
          reply(
            frame,
            [1, longBytes(this.id)],
            [7, wordBytes(this.versions.usb)],
            [10, [Number(this.#options.cafeReset ?? false), Number(this.#options.supportsLightSync ?? true)]],
          ),
        144: (frame) => pageOf(this.fnLayer(frame[1]!, frame[2]!), frame[4]!),
        145: (frame) => reply(frame, [8, this.settings.sleep]),
        151: (frame) => reply(frame, [1, [this.settings.autoSystem]]),
        173: (frame) =>
          reply(frame, [1, [...wordBytes(this.versions.screen), ...wordBytes(this.versions.screenFlash)]]),
        174: (frame) => reply(frame, [1, wordBytes(this.versions.lights)]),
        208: (frame) => reply(frame, [1, [this.settings.edition]]),
        230: (frame) => reply(frame, [1, this.#options.precision ? [0xaa, this.#options.precision] : [0, 0]]),
      },
    );
  }

  #writeAnimation(frame: Uint8Array): void {
    const { animation } = this.settings;
    if (frame[3] === 0) {
      animation.clear();
      return;
    }
    const index = frame[1]!;
    const picture = animation.get(index)?.picture ?? new Uint8Array(PICTURE_LENGTH);
    storePage(picture, frame[2]!, frame);
    animation.set(index, { count: frame[4]!, delay: word(frame, 5), picture });
  }
}
