/*
 * Builds the catalogue rows that aren't read from the model tables: the universal keyboard and
 * mice, the audio device and two receivers. The universal rows take their company from the current
 * build, while the maker's variants are spread copies of them with the company and a few fields
 * replaced. Both sets reach `SupportedDevices` with the same IDs, and the ID map there keeps the
 * first, so the build's rows must stay ahead of the variants. The copies are shallow and share
 * nested objects with their originals.
 */
import { BuildCompany } from '#services/build/buildCompany';
import type { DeviceCatalogueEntry } from '../types';
import { keyboardLight, MouseLightCapability5 } from './lightCapabilities';

/**
 * In seconds, so the sleep limit of `18 * HOUR` is 64800.
 */
const HOUR = 3600;

/**
 * The company is read once, when this module loads, so a later change of `currentCompany` wouldn't
 * reach this row or the universal mice.
 */
const universalKeyboard: DeviceCatalogueEntry = {
  id: 9999,
  vid: 0x3151,
  pid: 0x5029,
  name: 'vd5088_alder80_3m',
  displayName: '万能驱',
  type: 'keyboard',
  company: BuildCompany.currentCompany,
  keyLayout: 'Unknown',
  layer: 4,
  fnSysLayer: { win: 1 },
  magnetism: true,
  lightLayout: keyboardLight,
  other: {
    isSwitchReplaceable: true,
    travelSetting: {
      travel: { min: 0.1, max: 4, step: 0.1, default: 0.3 },
      deadzone: { min: 0, max: 1, step: 0.01, default: 0 },
    },
    sleep24: { sleep: { min: 0, max: 18 * HOUR } },
    sleepBT: { sleep: { min: 0, max: 18 * HOUR }, deep: { min: 10, max: 18 * HOUR } },
    screen: {
      size: { w: 220, h: 128 },
      mode: '16',
      layer: ['1', '2', '3', '4', '5'],
      date: true,
      canSwitchLanguage: true,
      canSyncSystemInfo: true,
    },
    supportedSwitchTypes: [
      '高特',
      '磁玉',
      '磁玉pro',
      '磁玉gaming',
      '天王',
      '万磁王',
      '机械轴',
      '磁白轴',
      '磁玉定制',
      '万磁王pro',
      '天王SE',
      '磁神轴',
      '凯华轴',
      '灭霸轴',
    ],
  },
};

/**
 * `defaultDPI` has one value for each of the `dpi.count` stages. Each is a multiple of `delt`
 * between `min` and `max`, and the last equals `max`.
 */
const universalMouse: DeviceCatalogueEntry = {
  id: 9998,
  vid: 0x3151,
  pid: 0x503a,
  name: 'commonMsCh585',
  displayName: '万能驱',
  type: 'mouse',
  company: BuildCompany.currentCompany,
  sensor: 'PAW3950',
  layer: 4,
  dpi: { count: 6, max: 40000, min: 50, delt: 50 },
  mouseLayout: 'VandryMouselayout8',
  other: {
    defaultDPI: [1200, 2400, 3200, 5600, 8000, 40000],
    defaultCurrentDPI: 1,
    hasRecoilControl: true,
  },
};

export const universalPan1080Mouse: DeviceCatalogueEntry = {
  id: 9997,
  vid: 0x3151,
  pid: 0x4026,
  name: 'commonMsPan1080',
  displayName: '万能驱',
  type: 'mouse',
  company: BuildCompany.currentCompany,
  sensor: 'PAW3950',
  layer: 8,
  dpi: { count: 6, max: 26000, min: 50, delt: 50 },
  mouseLayout: 'VandryMouselayout8',
  lightLayout: MouseLightCapability5,
  other: {
    defaultDPI: [800, 1200, 1600, 3200, 5600, 26000],
    defaultCurrentDPI: 2,
    hasRecoilControl: true,
  },
};

/** Whether a model is one of the universal mice, which stand for a whole family and offer all of its features. */
export const isUniversalMouse = ({ id }: { readonly id?: number }): boolean =>
  id === universalMouse.id || id === universalPan1080Mouse.id;

/** Universal models. They belong to the company of the current build, whichever it is. */
export const UniversalDriverDevices: readonly DeviceCatalogueEntry[] = [
  universalKeyboard,
  universalMouse,
  universalPan1080Mouse,
];

/**
 * Removes the keys entirely instead of setting them to undefined, so `in` checks and spreads of
 * the result don't see them.
 */
function without<T extends object, K extends keyof T>(object: T, ...keys: K[]): Omit<T, K> {
  // Deleting from the argument itself would also strip the universal model that the variant is
  // made from.
  const copy = { ...object };
  for (const key of keys) delete copy[key];
  return copy;
}

/**
 * Gives undefined for an entry without `other`.
 */
const withoutRecoil = ({ other }: DeviceCatalogueEntry) => other && without(other, 'hasRecoilControl');

/**
 * The maker's variants of the universal models, with equal IDs. Look-ups find the entries of the current build first.
 */
export const makerUniversalDevices: readonly DeviceCatalogueEntry[] = [
  { ...universalKeyboard, company: 'vandry' },
  { ...universalMouse, company: 'vandry', sensor: 'PAW3395', other: withoutRecoil(universalMouse) },
  {
    ...without(universalPan1080Mouse, 'lightLayout'),
    company: 'vandry',
    sensor: 'PAW3395',
    mouseLayout: 'VandryMouselayout5',
    other: withoutRecoil(universalPan1080Mouse),
  },
];

/**
 * Shares its vendor and product ID with `universalPan1080Mouse`, so only `id` and `type` tell the
 * two apart.
 */
export const audioDevice: DeviceCatalogueEntry = {
  id: -2,
  vid: 0x3151,
  pid: 0x4026,
  name: 'commonAudio',
  displayName: 'MsPan10808k',
  type: 'audio',
  company: 'vandry',
};

/**
 * Lacks `size`, which each receiver adds for its own panel.
 */
const receiverScreen = { mode: '16', canSwitchMenu: true, date: true, canSyncSystemInfo: true } as const;

export const commonReceiver: DeviceCatalogueEntry = {
  id: 2726,
  vid: 0x3151,
  pid: 0x503f,
  name: 'commonDongle',
  displayName: 'commonDongle',
  type: 'dongle',
  company: 'vandry',
  other: { screen: { ...receiverScreen, size: { w: 128, h: 128 } } },
};

export const ch585Receiver: DeviceCatalogueEntry = {
  id: 9996,
  vid: 0x3151,
  pid: 0x5040,
  name: 'commonDgCh585',
  displayName: 'DgCh585',
  type: 'dongle',
  company: 'vandry',
  other: { screen: { ...receiverScreen, size: { w: 160, h: 80 } } },
};
