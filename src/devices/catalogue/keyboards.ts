import type { KeyboardLanguage } from '#keys/legends/types';
import type { DeviceCatalogueEntry, DeviceModelOptions, FnSystem, KeyLayoutId } from '../types';
import { keyboardModels } from './keyboardModels';
import { keyboardLight, keyboardSideLight } from './lightCapabilities';

const HOUR = 3600;

type KeyboardTable = Omit<DeviceCatalogueEntry, 'id' | 'name' | 'displayName' | 'type' | 'company'>;

/**
 * Keyboards that differ in little. Rows: ID, class key, shown name, key layout, onboard layers, Fn systems, then
 * the knobs' keys (three per knob, "-" for none) and the language of the caps where they need telling.
 */
export function loadKeyboards(common: KeyboardTable, rows: string): DeviceCatalogueEntry[] {
  return rows
    .trim()
    .split('\n')
    .map((row) => {
      const [id, name = '', displayName = '', keyLayout, layer, systems = '', knobKeys = '-', language] = row
        .trim()
        .split(/ +/);
      const fnSystems = systems.split(',') as FnSystem[];
      const own: DeviceModelOptions = {
        ...(knobKeys !== '-' && { knobKeyCodes: knobKeys.split(',') }),
        ...(language && { keyboardLanguageType: language as KeyboardLanguage }),
      };
      return {
        ...common,
        id: Number(id),
        name,
        displayName,
        type: 'keyboard',
        company: 'vandry',
        keyLayout: keyLayout as KeyLayoutId,
        layer: Number(layer),
        fnSysLayer: Object.fromEntries(fnSystems.map((system) => [system, 1])),
        other: { ...common.other, ...own },
      };
    });
}

const magnetic = { vid: 0x3151, pid: 0x5029, magnetism: true, lightLayout: keyboardLight };

const replaceableSwitches: DeviceModelOptions = {
  isSwitchReplaceable: true,
  supportedSwitchTypes: ['高特', '磁玉', '磁玉pro', '磁玉gaming', '天王', '万磁王'],
};

/** Tri-mode keyboards with ordinary switches. */
const mechanical: DeviceModelOptions = {
  noMagneticSwitch: true,
  isYC3123: true,
  isSwitchReplaceable: false,
  deBounce: 10,
  sleep24: { sleep: { min: 0, max: 18 * HOUR } },
  sleepBT: {
    sleep: { min: 0, max: 18 * HOUR, default: 240 },
    deep: { min: 600, max: 18 * HOUR, default: 1800 },
  },
};

/** Boards of internet cafés, which go back to their defaults by themselves. */
export const WangBaResetKeyboards = loadKeyboards(
  { ...magnetic, other: replaceableSwitches },
  '2802 vd5088_birch80_cafe Birch80 Common87 4 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp',
);

export const Vd5088KeyboardDevices = [
  ...loadKeyboards(
    { ...magnetic, sideLightLayout: keyboardSideLight, other: replaceableSwitches },
    `3901 vd5088_cedar80_fine Cedar80 Common87 4 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp
     3902 vd5088_fir104       Fir104  Common104 4 win`,
  ),
  ...loadKeyboards(
    { ...magnetic, pid: 0x4015, other: replaceableSwitches },
    '3903 vd5088_yc3121_gorse80 Gorse80 Common87 4 win AudioVolumeDown,AudioVolumeMute,AudioVolumeUp',
  ),
  // A generated row names the model, whose class, shown name and layout are called after it.
  ...loadKeyboards(
    { ...magnetic, other: replaceableSwitches },
    keyboardModels.replace(/^(\d+) (\S+) (\d+)/gm, '$1 vd5088$2 $2 Common$3_$2 4'),
  ),
];

export const FurtherKeyboardDevices = [
  ...loadKeyboards(
    { vid: 0x3151, pid: 0x5002, lightLayout: keyboardLight, other: mechanical },
    '3911 yc3123_heath80 Heath80 Common87 3 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp',
  ),
  ...loadKeyboards(
    { vid: 0x3151, pid: 0x5025, lightLayout: keyboardLight, other: mechanical },
    '3912 pan1086_juniper84 Juniper84 Common87 3 win,mac',
  ),
  ...loadKeyboards(
    { vid: 0x3151, pid: 0x4007, magnetism: true, lightLayout: keyboardLight, other: {} },
    '3913 commonKbYc500 Larch80 Common87 4 win',
  ),
];

export const Vd6609KeyboardDevices = loadKeyboards(
  {
    vid: 0x3151,
    pid: 0x504c,
    lightLayout: keyboardLight,
    sideLightLayout: keyboardSideLight,
    other: { ...mechanical, isSupportLowPowerMode: true },
  },
  '3198 vd6609_maple80_3m Maple80 Common87 3 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp',
);

export const Vd6602KeyboardDevices = loadKeyboards(
  { vid: 0x3151, pid: 0x5056, lightLayout: keyboardLight, other: { ...mechanical, isVD6602: true } },
  '3330 vd6602_hazel80_3m Hazel80 Common87 3 win,mac AudioVolumeDown,AudioVolumeMute,AudioVolumeUp',
);
