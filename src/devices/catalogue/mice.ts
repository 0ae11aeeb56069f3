/*
 * Builds the catalogue entries of mice from one-line rows, most of which come from mouseModels.ts.
 * `mouseOf` splits a row, looks up its DPI stages and features by name in the tables here, and
 * merges what it finds into one entry. All of this runs while the module is being imported, so an
 * unknown stage or feature name makes the import fail instead of yielding an incomplete mouse. The
 * result is three separate lists, and the table that a row stands in decides which of them gets
 * the mouse.
 */
import type { DeviceCatalogueEntry, DeviceModelOptions, DpiRange, LightCapability } from '../types';
import { MouseLightCapability3, MouseLightCapability5, MouseLightCapability6 } from './lightCapabilities';
import { cafeMice, ch585Mice, ch585MiceWithSensorOptions, pan1080Mice } from './mouseModels';

/**
 * `count` is left out because `mouseOf` takes it from the length of `defaultDPI`.
 */
interface DpiStages extends DeviceModelOptions, Partial<Omit<DpiRange, 'count'>> {
  readonly defaultDPI: readonly number[];
}

/** Without `min`, `max` and `delt`, DPI can be set from 50 to the highest default in steps of 50. */
const dpiStages: Readonly<Record<string, DpiStages>> = {
  to3200: { defaultDPI: [400, 800, 1200, 1600, 2400, 3200], defaultCurrentDPI: 1 },
  to4800: { defaultDPI: [800, 1600, 2400, 4800] },
  to8000: { defaultDPI: [800, 1200, 1600, 3200, 5600, 8000], defaultCurrentDPI: 2 },
  to12000: { defaultDPI: [800, 1600, 2400, 3200, 5000, 12000], defaultCurrentDPI: 1 },
  to20000: { defaultDPI: [800, 1200, 1600, 3200, 5600, 20000], defaultCurrentDPI: 1 },
  to26000: { defaultDPI: [800, 1200, 1600, 3200, 5600, 26000], defaultCurrentDPI: 2 },
  to40000: { defaultDPI: [800, 1200, 1600, 3200, 5600, 40000], defaultCurrentDPI: 1 },
  to65000: {
    defaultDPI: [400, 800, 1600, 3200, 6400, 65000],
    defaultCurrentDPI: 1,
    dpiDoubleStartValue: 40000,
    min: 1,
    delt: 1,
  },
  fiveStages: { defaultDPI: [800, 1600, 2400, 5000, 12000], defaultCurrentDPI: 1, dpiDoubleStartValue: 4000 },
  sevenStages: {
    defaultDPI: [400, 800, 1200, 1600, 3200, 6400, 42000],
    defaultCurrentDPI: 3,
    dpiDoubleStartValue: 30000,
  },
  threeOn: { defaultDPI: [500, 800, 1600, 0, 0, 0, 0, 0], defaultCurrentDPI: 1, max: 26000 },
  fromZero: { defaultDPI: [800, 1600, 3200, 6400, 0, 0], defaultCurrentDPI: 1, min: 0, max: 12000 },
  in38s: { defaultDPI: [798, 1216, 1596, 2432, 4028], defaultCurrentDPI: 2, min: 38, delt: 38 },
};

/**
 * The keys here and in `options` share one set of names in the rows, so a new key must not occur
 * in both.
 */
const lights: Readonly<Record<string, LightCapability>> = {
  light3: MouseLightCapability3,
  light5: MouseLightCapability5,
  light6: MouseLightCapability6,
};

/**
 * These objects are merged into the entry's `other`, where a later feature would override an equal
 * key of an earlier one or of the stages.
 */
const options: Readonly<Record<string, DeviceModelOptions>> = {
  recoil: { hasRecoilControl: true },
  countdown: { isCountDown: true },
  lowLatency: { lowLatency: 104 },
  true8K: { supportTrue8K: true },
  noBluetooth: { noShowBT: true },
  debounce: { deBounce: 10 },
};

function mouseOf(row: string, classKey?: string): DeviceCatalogueEntry {
  // The split is at single spaces, so a doubled space shifts all later columns, and a space at the
  // end of a row counts as an unknown feature.
  const [id, model = '', product = '', layer, sensor, stageName = '', mouseLayout, ...features] =
    row.split(' ');
  const stages = dpiStages[stageName];
  if (!stages || features.some((feature) => !lights[feature] && !options[feature])) {
    throw new Error(`Unknown stages or feature in the row of ${model}`);
  }
  // Defaults replace only undefined values, so the `min: 0` of `fromZero` stays 0. For `in38s`,
  // `max` becomes 4028, the highest default; for `threeOn`, the given 26000 wins over 1600, and
  // the zeros still count towards its eight stages. `defaults` is a new object for each call,
  // which matters because `Object.assign` writes the features into it below: writing into the
  // shared stages would pass them on to other mice.
  const { min = 50, max = Math.max(...stages.defaultDPI), delt = 50, ...defaults } = stages;
  // Features that aren't lights give undefined here and are passed over. If a row named two
  // lights, the first would win.
  const lightLayout = features.map((feature) => lights[feature]).find(Boolean);
  return {
    id: Number(id),
    vid: 0x3151,
    pid: Number.parseInt(product, 16),
    name: classKey ?? `mouse${model}`,
    displayName: model,
    type: 'mouse',
    company: 'vandry',
    sensor,
    layer: Number(layer),
    dpi: { count: defaults.defaultDPI.length, max, min, delt },
    ...(mouseLayout !== '-' && { mouseLayout }),
    ...(lightLayout && { lightLayout }),
    other: Object.assign(defaults, ...features.map((feature) => options[feature])),
  };
}

const loadMice = (rows: string) =>
  rows
    .trim()
    .split('\n')
    .map((row) => mouseOf(row));

/** Mice for internet cafés (网吧, "WangBa"), which reset themselves to factory settings for each guest. */
export const WangBaResetMice: readonly DeviceCatalogueEntry[] = loadMice(cafeMice);

/**
 * The first two rows pass a class key, which becomes their `name`; the others are named after
 * their model, such as `mouseMP02`.
 */
export const MouseDevices: readonly DeviceCatalogueEntry[] = [
  mouseOf('1227 Finch 4026 8 PAW3104 to8000 VandryMouselayout7 light5 debounce', 'commonMsPan1080'),
  mouseOf('1228 Swift8K 402A 8 PAW3395 to26000 VandryMouselayout7', 'commonMsPan10808k'),
  ...loadMice(pan1080Mice),
  ...loadMice(ch585Mice),
];

/** Mice for which pages offer advanced sensor settings. */
export const AdvancedSensorMice: readonly DeviceCatalogueEntry[] = [
  mouseOf('3921 Kestrel8K 503A 4 PAW3950 to40000 VandryMouselayout8', 'commonMsCh585'),
  ...loadMice(ch585MiceWithSensorOptions),
];
