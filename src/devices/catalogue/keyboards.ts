import type { KeyboardLanguage } from '#keys/legends/types';
import { companyWithEditions } from '../modelLists';
import type { DeviceCatalogueEntry, DeviceModelOptions, KeyLayoutId, LightCapability } from '../types';
import { chipOf } from './chips';
import { keyboardModels } from './keyboardModels';
import {
  colourfulSideLight,
  keyboardLight,
  keyboardSideLight,
  keyboardSideLight5,
  onePictureLight,
} from './lightCapabilities';
import { keyboardScreen } from './screens';
import { readWords, type Words } from './words';

const HOUR = 3600;

const replaceableSwitches: DeviceModelOptions = {
  isSwitchReplaceable: true,
  supportedSwitchTypes: ['高特', '磁玉', '磁玉pro', '磁玉gaming', '天王', '万磁王'],
};

const ordinarySwitches: DeviceModelOptions = {
  noMagneticSwitch: true,
  isYC3123: true,
  isSwitchReplaceable: false,
  deBounce: 10,
};

const sleepTimers = {
  sleep24: { sleep: { min: 0, max: 18 * HOUR } },
  sleepBT: {
    sleep: { min: 0, max: 18 * HOUR, default: 240 },
    deep: { min: 600, max: 18 * HOUR, default: 1800 },
  },
} satisfies DeviceModelOptions;

const deepSleep24: DeviceModelOptions = {
  sleep24: { ...sleepTimers.sleep24, deep: { min: 600, max: HOUR } },
};

type Family = Pick<
  DeviceCatalogueEntry,
  'pid' | 'layer' | 'magnetism' | 'fnSysLayer' | 'lightLayout' | 'sideLightLayout' | 'other'
>;

const magnetic = (pid: number, other = replaceableSwitches): Family => ({
  pid,
  layer: 4,
  magnetism: true,
  other,
});
const mechanical = (pid: number, other?: DeviceModelOptions): Family => ({
  pid,
  layer: 3,
  other: { ...ordinarySwitches, ...other },
});

/** YC500 keyboards have one Fn layer for all systems, so `mac` and `ios` in `keyboardModels` have no effect. */
const yc500 = (pid: number, other: DeviceModelOptions = {}): Family => ({
  ...magnetic(pid, { isYC500: true, ...other }),
  fnSysLayer: { win: 1 },
  lightLayout: onePictureLight,
});

/** Common fields by device class. A class that isn't listed, such as `vd5088-cafe`, uses those of its chip. */
const families: Readonly<Record<string, Family>> = {
  vd5088: magnetic(0x5029),
  'vd5088-yc3121': magnetic(0x4015),
  pan1086: mechanical(0x5025),
  yc3123: mechanical(0x5002),
  vd6609: mechanical(0x504c, { ...sleepTimers, isSupportLowPowerMode: true }),
  vd6602: mechanical(0x5056, { ...sleepTimers, isVD6602: true }),
  yc500: yc500(0x4007),
  'yc500-sidelight': { ...yc500(0x4007), sideLightLayout: colourfulSideLight },
  'yc500-highrate': yc500(0x5009, { reportRates: [125, 500, 1000, 2000, 4000, 8000] }),
};

/** Key code for the middle of a knob that can't be pressed. */
export const NO_KEY = 'Null';

const sideLights: Readonly<Record<string, LightCapability>> = { 5: keyboardSideLight5, 6: keyboardSideLight };

/** Reads the switch types of a keyboard, each followed by ":" and its display name if that differs. */
function switchTypes(text: string): DeviceModelOptions {
  const types = text.split(',').map((type) => type.split(':'));
  const renamed = types.filter((type) => type.length > 1);
  return {
    supportedSwitchTypes: types.map(([type = '']) => type),
    ...(renamed.length > 0 && { specialSwitchDisplayName: Object.fromEntries(renamed) }),
  };
}

/** Returns the common fields of a group in `keyboardModels`, from the words in its heading. */
function sharedFields(words: Words) {
  const { class: deviceClass = '', layers, side, knobs, caps, screen, switches } = words;
  const family = families[deviceClass] ?? families[chipOf(deviceClass)];
  if (!family) throw new Error(`No family of keyboards is called ${deviceClass}`);
  if (side && !sideLights[side]) throw new Error(`No side light has ${side} effects`);
  return {
    ...family,
    type: 'keyboard',
    vid: 0x3151,
    company: words['company'] ?? ('editions' in words ? companyWithEditions : 'vandry'),
    ...(layers && { layer: Number(layers) }),
    fnSysLayer: family.fnSysLayer ?? {
      win: 1,
      ...('mac' in words && { mac: 1 }),
      ...('ios' in words && { ios: 1 }),
    },
    lightLayout: family.lightLayout ?? keyboardLight,
    ...(side && { sideLightLayout: family.sideLightLayout ?? sideLights[side] }),
    other: {
      ...family.other,
      ...('wireless' in words && sleepTimers),
      ...('deep24' in words && deepSleep24),
      ...(switches && switchTypes(switches)),
      ...('mt' in words && { isVD6602: true }),
      ...('noLightSync' in words && { supportsLightSync: false }),
      ...(knobs && { knobKeyCodes: knobs.split(',') }),
      ...(knobs?.includes(NO_KEY) && { nonModifiableKnobKeyCodes: [NO_KEY] }),
      ...(screen && { screen: keyboardScreen(screen) }),
      ...(caps && { keyboardLanguageType: caps as KeyboardLanguage }),
    },
  } as const;
}

/** Reads a heading, then rows: device ID, profile, number of keys, and the display name if it isn't the profile's. */
function readGroup(text: string) {
  const [heading = '', ...rows] = text.trim().split('\n');
  const words = readWords(heading);
  const shared = sharedFields(words);
  const chip = chipOf(words['class'] ?? '');
  const entries = rows.map((row): DeviceCatalogueEntry => {
    const [id, profile = '', keys, displayName = profile] = row.split(' ');
    const keyLayout = (words['layout'] as KeyLayoutId) ?? `Common${Number(keys)}_${profile}`;
    return { ...shared, id: Number(id), name: chip + profile, displayName, keyLayout };
  });
  return { isCafe: 'cafe' in words, entries };
}

const groups = keyboardModels.split('\n\n').map(readGroup);

/** Keyboards for internet cafés (网吧, "WangBa"), which reset themselves to factory settings for each guest. */
export const WangBaResetKeyboards = groups.flatMap(({ isCafe, entries }) => (isCafe ? entries : []));

/** A keyboard without factory data in `profiles/data/`: it uses the factory layers in `protocol/yc500/`. */
const plainYc500: DeviceCatalogueEntry = {
  ...sharedFields({
    class: 'yc500',
    wireless: '',
    screen: 'square',
    knobs: 'AudioVolumeDown,AudioVolumeMute,AudioVolumeUp',
  }),
  id: 3914,
  name: 'commonKbYc500',
  displayName: 'Linden80',
  keyLayout: 'Common86_Yc500',
};

export const KeyboardDevices = [
  plainYc500,
  ...groups.flatMap(({ isCafe, entries }) => (isCafe ? [] : entries)),
];
