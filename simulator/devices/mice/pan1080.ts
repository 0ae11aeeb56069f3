import { layOut, wordBytes } from '../bytes';
import { reply } from '../virtualDevice';
import { type MouseOptions, RATE_1000, VirtualMouse } from './mouse';

export interface Pan1080Options extends MouseOptions {
  /** Only the 8 kHz mice have a radio chip with a version of its own. */
  radioVersion?: number;
  /** The mouse reports once that it has reset itself, as models for internet cafés do for the next guest. */
  cafeReset?: boolean;
}

const PROFILE_AT = 8;
const RATE_AT = 9;
const EFFECT_AT = 24;

const factoryBlock = () =>
  layOut(
    [PROFILE_AT, [0, RATE_1000, 4]],
    // Two bytes of flags, three delays for buttons and wheel, two constants.
    [12, [0, 0, 1, 10, 10, 255, 8]],
    [EFFECT_AT, [1, 0, 4, 7, 255, 0, 0]],
    [40, [120, 1800, 120, 1800].flatMap(wordBytes)],
    // Sensitivity on x and y, lift-off distance, angle snapping, two battery colours, charging light.
    [50, [100, 100, 1, 0, 0, 255, 0, 255, 0, 0, 1]],
  );

/** A mouse on the PAN1080 chip, which keeps nearly every setting in one block. */
export class Pan1080Mouse extends VirtualMouse {
  /** Settings that all profiles share, at the same offsets as in the commands that read and write them. */
  block = factoryBlock();
  countdown = 10;
  cafeReset: boolean;

  constructor(options: Pan1080Options = {}) {
    super(options, { reset: 2, macro: 22, dpi: 84, recoil: 96 });
    const { versions } = this;
    versions.rf = options.radioVersion ?? 0;
    this.cafeReset = options.cafeReset ?? false;
    this.serve(
      {
        4: (frame) => this.takeRate(frame[2]!),
        5: (frame) => this.switchProfile(frame[1]!),
        9: (frame) => this.storeLayerPage(frame[1]!, frame[4]!, frame),
        80: (frame) => this.storeButton(frame[1]!, frame[2]!, frame),
        83: (frame) => this.block.set(frame.subarray(8), 8),
        85: (frame) => (this.countdown = frame[8]!),
      },
      {
        128: (frame) => reply(frame, [1, wordBytes(versions.rf || versions.usb)]),
        173: (frame) => reply(frame, [1, versions.rf ? this.versionBytes : []]),
        208: (frame) => this.matrix(frame[1]!).slice(),
        211: (frame) => reply(frame, [8, this.block.subarray(8)]),
        214: (frame) => {
          const answer = reply(frame, [1, [Number(this.cafeReset)]]);
          this.cafeReset = false;
          return answer;
        },
        247: (frame) => reply(frame),
      },
    );
  }

  get profile(): number {
    return this.block[PROFILE_AT]!;
  }

  get rateCode(): number {
    return this.block[RATE_AT]!;
  }

  protected switchProfile(profile: number): void {
    this.block[PROFILE_AT] = profile;
  }

  protected switchRate(code: number): void {
    this.block[RATE_AT] = code;
  }

  protected switchEffect(effect: number): void {
    this.block[EFFECT_AT] = effect;
  }

  override factoryReset(): void {
    super.factoryReset();
    this.block = factoryBlock();
    this.countdown = 10;
  }
}
