import type { LightSetting, LightTypeName } from '#devices/types';
import { numToRgb, rgbToNum } from '#keys/colour';
import { toByte } from './bytes';

/** How a family of devices writes the effect of one light zone. */
export interface LightCodec {
  /** Effects by their number. */
  readonly effects: Readonly<Record<number, LightTypeName>>;
  /** Speeds travel as this minus the speed; without it as they are. */
  readonly maxSpeed?: number;
  /** Low half of the option byte for colourful light and for a single colour. */
  readonly dazzle: number;
  readonly normal: number;
  /** Colours that other low halves stand for. */
  readonly palette: Readonly<Record<number, number>>;
  /** Effects that follow sound have low halves of their own: 0 for colourful, 4 for a single colour. */
  readonly soundEffects: readonly LightTypeName[];
  /** Option bytes that never change. */
  readonly fixedOptions?: Readonly<Partial<Record<LightTypeName, number>>>;
  /** Effect numbers from `first` on are steady light: in these colours, then in the one that the device tells. */
  readonly steady?: { readonly first: number; readonly colours: readonly number[] };
}

// Full white would draw more current than the lights are made for.
const WHITE = 0xffffff;
const DEVICE_WHITE = 0xfafffa;

/** Red, green and blue. */
export const rgbBytes = (rgb: number): number[] => {
  const { r, g, b } = numToRgb(rgb);
  return [r, g, b];
};

export const rgbAt = (bytes: ArrayLike<number>, at: number): number =>
  rgbToNum(bytes[at] ?? 0, bytes[at + 1] ?? 0, bytes[at + 2] ?? 0);

/** Effect number, speed, brightness, option byte, red, green, blue. */
export function encodeLight(codec: LightCodec, setting: LightSetting): number[] {
  const { type, option, bright, speed, rgb, dazzle } = setting;
  const effect =
    Object.keys(codec.effects)
      .map(Number)
      .find((index) => codec.effects[index] === type) ?? 0;
  // The picture has colours of its own; the keyboard wants these bytes in their place.
  const isPicture = type === 'LightUserPicture' && codec.effects[effect] === type;
  const lowHalf = () => {
    if (isPicture) return 0;
    if (codec.soundEffects.includes(type)) return dazzle ? 0 : 4;
    return dazzle ? codec.dazzle : codec.normal;
  };
  return [
    effect,
    toByte(codec.maxSpeed === undefined ? speed : codec.maxSpeed - speed),
    toByte(bright),
    codec.fixedOptions?.[type] ?? toByte(16 * option + lowHalf()),
    ...(isPicture ? [0, 200, 200] : rgbBytes(rgb === WHITE ? DEVICE_WHITE : (rgb ?? 0))),
  ];
}

/** Reads the same seven bytes; nothing for an effect that the family doesn't know. */
export function decodeLight(codec: LightCodec, bytes: ArrayLike<number>): LightSetting | undefined {
  const [effect = 0, speed = 0, bright = 0, optionByte = 0] = Array.from(bytes);
  const sent = rgbAt(bytes, 4);
  const told = {
    option: optionByte >> 4,
    bright,
    speed: codec.maxSpeed === undefined ? speed : codec.maxSpeed - speed,
    rgb: sent === DEVICE_WHITE ? WHITE : sent,
  };
  const { steady } = codec;
  if (steady && effect >= steady.first) {
    const rgb = steady.colours[effect - steady.first] ?? told.rgb;
    return { ...told, type: 'LightAlwaysOn', rgb, dazzle: false };
  }
  const type = codec.effects[effect];
  if (!type) return undefined;
  const low = optionByte & 15;
  const preset = low === codec.dazzle || low === codec.normal ? undefined : codec.palette[low];
  return {
    ...told,
    type,
    rgb: preset ?? told.rgb,
    dazzle: low === (codec.soundEffects.includes(type) ? 0 : codec.dazzle),
  };
}
