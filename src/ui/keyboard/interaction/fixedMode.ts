import type { KeyboardMagnetismMode } from '#devices/dj';
import { appStore } from '#store';
import { isOldMagneticFirmware } from './selection';

/** Travels that a fixed mode of the keyboard sets for all keys, in millimetres. */
export interface FixedTravels {
  readonly press: number;
  readonly lift: number;
  readonly isRapid: boolean;
  readonly isRapidApart: boolean;
  readonly rapidPress: number;
  readonly rapidLift: number;
}

const fixedModes: Readonly<Record<Exclude<KeyboardMagnetismMode, 'custom'>, FixedTravels>> = {
  comfort: { press: 2, lift: 2, isRapid: false, isRapidApart: false, rapidPress: 0.2, rapidLift: 0.3 },
  sensitive: { press: 0.5, lift: 2, isRapid: false, isRapidApart: true, rapidPress: 0.2, rapidLift: 0.3 },
  gaming: { press: 0.5, lift: 2, isRapid: true, isRapidApart: true, rapidPress: 0.5, rapidLift: 0.5 },
};

/**
 * Returns the travels to show while old firmware is in a fixed mode. Don't store them in the device's record: the next
 * change would write them over the keys' own travels, which the custom mode uses again.
 */
export function fixedTravels(): FixedTravels | undefined {
  const mode = isOldMagneticFirmware() ? appStore.getCurrentDevice().磁轴.磁轴键盘模式 : 'custom';
  return mode === 'custom' ? undefined : fixedModes[mode];
}
