import { getOrCreate, longBytes, pageOf, storePage, storeSlot, word, wordBytes } from '../bytes';
import { type KeyboardOptions, VirtualKeyboard } from '../keyboard';
import { reply } from '../virtualDevice';

/** Length of a layer write in bytes: the last two of the 128 slots aren't sent. */
const LAYER_WRITE = 504;
const PICTURE_WRITE = 384;

/** Stores a page with the header [command, layer, length (2 bytes), page]. Ignores it if the length is wrong. */
function storeAnnounced(table: Uint8Array, length: number, frame: Uint8Array): void {
  if (word(frame, 2) === length) storePage(table.subarray(0, length), frame[4]!, frame);
}

/** Simulates older firmware with its own command codes. All systems share the Fn layers. Keys are saved immediately. */
export class LegacyKeyboard extends VirtualKeyboard {
  readonly #layers = new Map<string, Uint8Array>();
  readonly #optionBlocks = new Map<number, Uint8Array>();

  constructor(options: KeyboardOptions = {}) {
    super({ ...options, versions: { usb: 0x0210, ...options.versions } });
    // Of the common keyboard's commands, keep only the main light's (7 and 135). The YC500 keeps more.
    this.keepCommands([7, 135, ...this.inheritedCommands]);
    this.serve(
      {
        2: () => this.reset(),
        5: (frame) => (this.settings.profile = this.address(frame[1]!)[0]),
        9: (frame) => storeAnnounced(this.layer(...this.address(frame[1]!)), LAYER_WRITE, frame),
        12: (frame) => storeAnnounced(this.picture(0), PICTURE_WRITE, frame),
        16: (frame) => storeAnnounced(this.fnLayer(0, frame[1]!), LAYER_WRITE, frame),
        17: (frame) => (this.settings.debounce = frame[2]!),
        [this.macroWrite]: (frame: Uint8Array) => storeSlot(this.macro(frame[1]!), frame),
      },
      {
        128: (frame) => reply(frame, [1, wordBytes(this.versions.usb)]),
        133: (frame) => reply(frame, [1, [this.settings.profile * this.subLayers]]),
        134: (frame) => reply(frame, [1, [frame[1]!]], [2, this.optionBlock(frame[1]!)]),
        137: (frame) => pageOf(this.layer(...this.address(frame[1]!)), frame[2]!),
        139: (frame) => pageOf(this.macro(frame[1]!), frame[2]!),
        140: (frame) => pageOf(this.picture(0), frame[2]!),
        143: (frame) => reply(frame, [1, longBytes(this.id)]),
        144: (frame) => pageOf(this.fnLayer(0, frame[1]!), frame[2]!),
        145: (frame) => reply(frame, [2, [this.settings.debounce]]),
      },
    );
  }

  /** More commands that work as on the common keyboard. */
  protected get inheritedCommands(): readonly number[] {
    return [];
  }

  protected get macroWrite(): number {
    return 11;
  }

  private get subLayers(): number {
    return this.switches ? 4 : 1;
  }

  /** Splits a command's profile byte, which counts the sub-layers of magnetic keyboards as profiles. */
  protected address(byte: number): [profile: number, subLayer: number] {
    return [Math.trunc(byte / this.subLayers), byte % this.subLayers];
  }

  /** Separate from the common keyboard's layers, which lose unsaved changes in a power cut. */
  override layer(profile: number, subLayer = 0): Uint8Array {
    return getOrCreate(this.#layers, `${profile}/${subLayer}`, () => super.layer(profile, subLayer).slice());
  }

  /** Returns three bytes of a profile: option flags, Fn flag and power-save flag. */
  optionBlock(profile: number): Uint8Array {
    return getOrCreate(this.#optionBlocks, profile, () => new Uint8Array(3));
  }

  override factoryReset(): void {
    super.factoryReset();
    this.#layers.clear();
    this.#optionBlocks.clear();
  }
}
