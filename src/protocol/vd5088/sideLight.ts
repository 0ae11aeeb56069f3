import type { LightTypeName } from '#devices/types';
import { sideLightEffects } from '../common/keyboardLights';
import type { LightCodec } from '../common/lightCodec';

/** How a model numbers the modes of its side light, where that isn't the family's way. */
export interface SideLightModes {
  /** This many of the family's effects exist, counted from "off". */
  readonly effectCount: number;
  /** The modes from 6 on are steady light in these colours. Only the keyboard's own keys choose them. */
  readonly steadyColours: readonly number[];
  /** Writes keep to the family's numbers. */
  readonly isForReadsOnly: boolean;
}

const effects: readonly LightTypeName[] = [...sideLightEffects, 'LightMusicFollow2'];

const FIRST_STEADY_MODE = 6;

/** Unlike those of the keys' light, its speeds travel as they are. */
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
