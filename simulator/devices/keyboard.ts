import { smallBoard } from './boards';
import { entry, longBytes, pageOf, storePage, storeSlot, word, wordBytes } from './bytes';
import { MagneticSwitches, type SwitchBoard, type SwitchTables } from './magneticSwitches';
import { Screen } from './screen';
import { type Outcome, reply, VirtualDevice } from './virtualDevice';

const PICTURE_LENGTH = 3 * 128;
const SYNC_LENGTH = 378;
const MACRO_LENGTH = 256;
const REPEAT_INTERVAL = 4000;

/** Models that leave the factory with a release travel of their own, in millimetres by identity. */
const releaseTravels: Readonly<Record<number, number>> = { 9999: 0.3 };

export interface KeyboardOptions {
  name?: string;
  /** Identity that the keyboard reports. */
  id?: number;
  versions?: { usb?: number; rf?: number; lights?: number; screen?: number; screenFlash?: number };
  /** The factory's base layer: 128 cells of 4 bytes. */
  matrix?: ArrayLike<number>;
  /** The factory's Fn layers by system code (0 Windows, 1 macOS, 2 iOS, 3 Android); the base layer where missing. */
  fnLayers?: Readonly<Record<number, ArrayLike<number>>>;
  magnetic?: boolean;
  /** Boards that answer single commands in their own way. */
  family?: 'vd6609' | 'pan1086';
  /** Finest step of travel as the feature list names it: fixes the unit whatever the version says. */
  precision?: 1 | 2 | 3;
  supportsLightSync?: boolean;
  /** It doesn't know the question for the version of its radio. */
  hidesRadioVersion?: boolean;
  /** It reports its profile also when the host sets or asks for it, or saves something, and every few seconds while in use. */
  repeatsProfile?: boolean;
  /** It tells the travels of rapid trigger only while a key uses it. */
  withholdsRapidTrigger?: boolean;
  /** The keyboard was reset on its own, as boards in internet cafés are. */
  cafeReset?: boolean;
  /** Pictures that the screen answers "not ready" to before it takes one. */
  screenBusy?: number;
}

/** What survives a loss of power only after a save mark. Each of the two has a mark of its own. */
interface Workspace {
  /** By profile and sub-layer. */
  layers: Map<string, Uint8Array>;
  switches: SwitchTables;
}

/** What every write commits at once. */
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

/** Takes a page of a layer, or the one cell that the byte at `at` names. */
function writeCells(layer: Uint8Array, frame: Uint8Array, at: number): void {
  const slot = frame[at]!;
  if (slot === 255) storePage(layer, frame[at + 1]!, frame);
  else if (4 * slot < layer.length) layer.set(frame.subarray(8, 12), 4 * slot);
}

/** The keyboard that most families are built on. */
export class VirtualKeyboard extends VirtualDevice {
  readonly screen: Screen;
  readonly switches: MagneticSwitches | undefined;
  /** Red, green and blue of every place, as light synchronisation sent them last. */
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

  /** The cells of a base layer as the keyboard holds them now. */
  layer(profile: number, subLayer = 0): Uint8Array {
    return entry(this.#workspace.layers, `${profile}/${subLayer}`, () =>
      subLayer === 0 ? this.factoryLayer.slice() : new Uint8Array(this.factoryLayer.length),
    );
  }

  fnLayer(system: number, layer: number): Uint8Array {
    const factory = this.#options.fnLayers?.[system] ?? this.#options.fnLayers?.[0] ?? this.factoryLayer;
    return entry(this.settings.fnLayers, `${system}/${layer}`, () => Uint8Array.from(factory));
  }

  macro(index: number): Uint8Array {
    return entry(this.settings.macros, index, () => new Uint8Array(MACRO_LENGTH));
  }

  picture(layer: number): Uint8Array {
    return entry(this.settings.pictures, layer, () => new Uint8Array(PICTURE_LENGTH));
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

  /** Light writes use byte 7 for the colour. */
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
