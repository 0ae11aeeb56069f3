import { CLEAR_PAIRING_GUARD } from '#devices/deviceConstants';
import { pageOf, word, wordBytes } from '../bytes';
import { reply } from '../virtualDevice';
import { type MouseOptions, RATE_1000, VirtualMouse } from './mouse';

const PROFILE = 2;
const RATE = 8;

/** Factory settings, by the command that writes each. Add 128 for the command that reads the setting. */
const factoryValues: Readonly<Record<number, number>> = {
  [PROFILE]: 0,
  4: 8,
  5: 20,
  6: 120,
  7: 120,
  11: 10,
  12: 1,
  13: 0,
  17: 1,
  18: 0,
  19: 0,
  20: 0,
  21: 0,
};
const twoByteValues = [6, 7];

/** Byte offsets in the block of all settings, with the command that writes each setting alone. */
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
const readOnlyPlaces = [28, 41];

const CURRENT_RATE_AT = 15;
const RATES_AT = 20;

/** A mouse on the CH585 chip, with one command for each setting. */
export class Ch585Mouse extends VirtualMouse {
  /** Current settings, by the command that writes each. */
  readonly values = new Map<number, number>();
  /** Codes of the report rate by profile. */
  readonly rates = new Uint8Array(8);
  /** Off flag, effect, speed, brightness, option, red, green and blue. */
  light = new Uint8Array(8);
  /** Flags of the last request to clear pairings: Bluetooth and receiver. */
  clearedPairings: number[] = [];

  constructor(options: MouseOptions = {}) {
    super(options, { macro: 3, recoil: 9, reset: 14, dpi: 16 });
    this.factoryReset();
    for (const code of Object.keys(factoryValues).map(Number)) {
      const isWord = twoByteValues.includes(code);
      this.serve(
        { [code]: (frame) => this.values.set(code, isWord ? word(frame, 1) : frame[1]!) },
        { [code + 128]: (frame) => reply(frame, [1, wordBytes(this.values.get(code)!)]) },
      );
    }
    this.serve(
      {
        0: (frame) => this.storeButton(this.profile, frame[1]!, frame),
        1: (frame) => this.storeLayerPage(frame[1]!, frame[2]!, frame),
        [RATE]: (frame) => this.takeRate(frame[1]!),
        23: (frame) => (this.light = frame.slice(8, 16)),
        31: (frame) => this.#writeBlock(frame),
        110: (frame) => {
          if (CLEAR_PAIRING_GUARD.every((byte, index) => frame[1 + index] === byte)) {
            this.clearedPairings = [...frame.subarray(3, 5)];
          }
        },
      },
      {
        129: (frame) => this.matrix(frame[1]!).slice(),
        131: (frame) => pageOf(this.macro(frame[1]!), frame[2]!),
        [RATE + 128]: (frame) => reply(frame, [1, [this.rateCode]]),
        138: (frame) => reply(frame, [1, [this.battery]]),
        151: (frame) => reply(frame, [1, this.light]),
        159: (frame) => this.#readBlock(frame),
      },
    );
  }

  get profile(): number {
    return this.values.get(PROFILE) ?? 0;
  }

  get rateCode(): number {
    return this.rates[this.profile]!;
  }

  protected switchProfile(profile: number): void {
    this.values.set(PROFILE, profile);
  }

  protected switchRate(code: number): void {
    this.rates[this.profile] = code;
  }

  protected switchEffect(effect: number): void {
    this.light[1] = effect;
  }

  override factoryReset(): void {
    super.factoryReset();
    for (const [code, value] of Object.entries(factoryValues)) this.values.set(Number(code), value);
    this.rates.fill(RATE_1000);
    this.light = Uint8Array.of(0, 1, 0, 4, 7, 255, 0, 0);
  }

  #readBlock(frame: Uint8Array): Uint8Array {
    const block = reply(frame, [CURRENT_RATE_AT, [this.rateCode]], [RATES_AT, this.rates]);
    for (const [place, code] of Object.entries(blockPlaces)) {
      const value = wordBytes(this.values.get(code)!);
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
    this.rates[this.profile] = frame[CURRENT_RATE_AT]!;
  }
}
