import type { LightTypeName } from '#devices/types';
import { sideLightEffects } from '../common/keyboardLights';
import type { LightCodec } from '../common/lightCodec';

/** A model's side light modes, if their numbers differ from the family's. */
export interface SideLightModes {
  /** Number of effects that the model has, from the start of the family's list, including "off". */
  readonly effectCount: number;
  /** Colours of the modes from 6 on, which are steady light. Only the keyboard's own keys can select these modes. */
  readonly steadyColours: readonly number[];
  /** Whether these numbers are only used in replies. In writes, the keyboard then expects the family's numbers. */
  readonly isForReadsOnly: boolean;
}

const effects: readonly LightTypeName[] = [...sideLightEffects, 'LightMusicFollow2'];

const FIRST_STEADY_MODE = 6;

/** Returns the codec of a side light. It has no `maxSpeed`: speeds are sent unchanged, unlike for the keys' light. */
export function sideLightCodec(
  { dazzle, normal, palette }: Pick<LightCodec, 'dazzle' | 'normal' | 'palette'>,
  modes?: SideLightModes,
): LightCodec {
  return {
    effects: effects.slice(0, modes?.effectCount),
    dazzle,
    normal,
    palette,
    soundEffects: modes ? [] : ['LightMusicFollow2'],
    fixedOptions: { LightNeon: 8 },
    ...(modes && { steady: { first: FIRST_STEADY_MODE, colours: modes.steadyColours } }),
  };
}
