import type { KeyboardMagnetismMode } from '#devices/dj';
import { type MagnetismMode, withOwnActions, 固件读取磁轴ListToDJ磁轴List } from '#keys/magnetism';
import { appStore } from '#store';
import { readStoredKeyInfo } from '#store/keyData/storedKeys';

/** What the travel tab shows while the keyboard is in one of its fixed modes. Millimetres. */
export interface PresetValues {
  readonly press: number;
  readonly lift: number;
  readonly isRapid: boolean;
  readonly isRapidApart: boolean;
  readonly rapidPress: number;
  readonly rapidLift: number;
}

interface Preset {
  readonly shown: PresetValues;
  /** What the keys of the record get. */
  readonly keys: Required<
    Pick<MagnetismMode, 'travel' | 'liftTravel' | 'fire' | 'firePressTravel' | 'fireLiftTravel'>
  >;
}

const presets: Readonly<Record<Exclude<KeyboardMagnetismMode, 'custom'>, Preset>> = {
  comfort: {
    shown: { press: 2, lift: 2, isRapid: false, isRapidApart: false, rapidPress: 0.2, rapidLift: 0.3 },
    keys: { travel: 2, liftTravel: 2, fire: false, firePressTravel: 0.3, fireLiftTravel: 0.2 },
  },
  sensitive: {
    shown: { press: 0.5, lift: 2, isRapid: false, isRapidApart: true, rapidPress: 0.2, rapidLift: 0.3 },
    keys: { travel: 0.5, liftTravel: 2, fire: false, firePressTravel: 0.3, fireLiftTravel: 0.2 },
  },
  gaming: {
    shown: { press: 0.5, lift: 2, isRapid: true, isRapidApart: true, rapidPress: 0.5, rapidLift: 0.5 },
    keys: { travel: 0.5, liftTravel: 2, fire: true, firePressTravel: 0.5, fireLiftTravel: 0.5 },
  },
};

export const presetValues = (mode: KeyboardMagnetismMode): PresetValues | undefined =>
  mode === 'custom' ? undefined : presets[mode].shown;

/**
 * Makes the keys of the record those of the keyboard's mode, for the tab and the picture: the keyboard itself only
 * needs to know the mode. The custom mode brings back the travels that the keys have of their own.
 */
export function showModeOnKeys(): void {
  const { deviceType, 磁轴, KB改键设置 } = appStore.getCurrentDevice();
  if (deviceType.id === undefined) return;
  const layer = KB改键设置.当前按键层;
  const { configs, 磁轴: stored } = readStoredKeyInfo(deviceType.id);
  const modes = stored.find(({ profile }) => profile === layer)?.modes ?? [];
  if (磁轴.磁轴键盘模式 !== 'custom') {
    const values = Object.entries(presets[磁轴.磁轴键盘模式].keys);
    // Advanced keys have none of these fields and keep their bindings.
    for (const mode of modes)
      Object.assign(mode, Object.fromEntries(values.filter(([name]) => name in mode)));
  }
  const subLayers = withOwnActions(configs, modes);
  const { dj_按键磁轴设置数组: settings } = 固件读取磁轴ListToDJ磁轴List(layer, subLayers, modes);
  // Before the layer has been read completely there is nothing to go by.
  if (settings.length > 0) 磁轴.所有按键 = settings;
}
