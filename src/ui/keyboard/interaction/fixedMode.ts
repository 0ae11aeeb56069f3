import type { KeyboardMagnetismMode } from '#devices/dj';
import { appStore } from '#store';
import { isOldMagneticFirmware } from './selection';

/** The travels of all keys in one of the keyboard's fixed modes. Millimetres. */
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
 * What pages show in place of the keys' own travels while old firmware is in a fixed mode. Only shown: in the record
 * they would go out with the next change, and the custom mode has the keys' own travels to bring back.
 */
export function fixedTravels(): FixedTravels | undefined {
  const mode = isOldMagneticFirmware() ? appStore.getCurrentDevice().磁轴.磁轴键盘模式 : 'custom';
  return mode === 'custom' ? undefined : fixedModes[mode];
}
