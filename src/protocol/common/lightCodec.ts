import type { LightSetting, LightTypeName } from '#devices/types';
import { numToRgb, rgbToNum } from '#keys/colour';
import { toByte } from './bytes';

/** How a device family encodes the light effect of one zone, such as the keys or the side light. */
export interface LightCodec {
  /** Effects by their number in commands. */
  readonly effects: Readonly<Record<number, LightTypeName>>;
  /** If set, devices use `maxSpeed - speed` instead of the speed. */
  readonly maxSpeed?: number;
  /** Low 4 bits of the option byte: `dazzle` for colourful light, `normal` for a single colour. */
  readonly dazzle: number;
  readonly normal: number;
  /** Preset colours. The low 4 bits select one if they are neither `dazzle` nor `normal`. */
  readonly palette: Readonly<Record<number, number>>;
  /** Effects that follow sound. Their option byte's low 4 bits are 0 (colourful) or 4 (single colour). */
  readonly soundEffects: readonly LightTypeName[];
  /** Fixed option bytes, for effects without options. */
  readonly fixedOptions?: Readonly<Partial<Record<LightTypeName, number>>>;
  /** Effect numbers from `first` on mean steady light in these colours. Numbers after those use the reply's colour. */
  readonly steady?: { readonly first: number; readonly colours: readonly number[] };
}

const WHITE = 0xffffff;
/** Devices use this value for white, in commands and replies. */
const DEVICE_WHITE = 0xfafffa;

export const rgbBytes = (rgb: number): number[] => {
  const { r, g, b } = numToRgb(rgb);
  return [r, g, b];
};

export const rgbAt = (bytes: ArrayLike<number>, at: number): number =>
  rgbToNum(bytes[at] ?? 0, bytes[at + 1] ?? 0, bytes[at + 2] ?? 0);

/** Returns seven bytes: effect number, speed, brightness, option byte, red, green, blue. */
export function encodeLight(codec: LightCodec, setting: LightSetting): number[] {
  const { type, option, bright, speed, rgb, dazzle } = setting;
  const effect =
    Object.keys(codec.effects)
      .map(Number)
      .find((index) => codec.effects[index] === type) ?? 0;
  // A picture has its own colours: for the effect's colour, keyboards expect the fixed bytes 0, 200, 200.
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

/** Decodes the seven bytes of `encodeLight`. Returns undefined for an unknown effect. */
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
