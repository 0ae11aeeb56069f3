/*
 * Derives from the current device's record which report rates, sleep times and sensor settings it
 * offers, and writes changed sleep times and the edition back to it. The report rates take two
 * steps: `takesReportRate` decides whether the rate can be set at all, then `possibleRates` gives
 * the ascending list that the getters pass on or trim. Everything is looked up anew on each
 * access, so the answers follow a switch of the current device. Sleep times are kept in seconds,
 * while their limits are given in minutes.
 */
import { isUniversalMouse } from '#devices/catalogue/generic';
import type { DJ } from '#devices/dj';
import { hasSettableReportRate } from '#devices/firmware';
import { fastReceiverMouseIds, reportRateModels } from '#devices/modelLists';
import type { SleepTimes } from '#devices/types';
import { lockWindowFor } from './busyLock';
import type { AppStore } from './index';

/** Report rates, sleep times, sensor options and editions that the current device offers. */
export interface DeviceOptions {
  /** All report rates that the device supports, in Hz, ascending. Public API, unused here. */
  readonly completeReportRateOptionList: readonly number[];
  /** Report rates that the settings pages offer, in Hz. Empty if the rate can't be set. */
  readonly reportRateOptionList: readonly number[];
  isSupportReportRate(): boolean;

  /** Lift-off distances in millimetres. */
  getLiftOffDistance(): readonly string[];
  getMoveCorrection(): boolean;

  /** Number of the keyboard's edition: a model may have several, for example colours. Public API, unused here. */
  sku: number;
  /** Public API, unused here. */
  skuToText(edition: number): string;

  support24g(): boolean;
  supportBluetooth(): boolean;
  support24gDeepSleep(): boolean;
  supportBluetoothDeepSleep(): boolean;
  /** Limits of the sleep times, in whole minutes. */
  readonly _24g_sleep_min: number;
  readonly _24g_deep_sleep_min: number;
  readonly bt_sleep_min: number;
  readonly bt_deep_sleep_min: number;
  readonly _24g_sleep_max: number | undefined;
  readonly _24g_deep_sleep_max: number | undefined;
  readonly bt_sleep_max: number | undefined;
  readonly bt_deep_sleep_max: number | undefined;
  /** Sleep times, in seconds. */
  get24gCloseBacklightTimeFromDevice(): number;
  set24gCloseBacklightTimeForDevice(seconds: number): void;
  getBluetoothCloseBacklightTimeFromDevice(): number;
  setBluetoothCloseBacklightTimeForDevice(seconds: number): void;
  get24gDeepSleepTimeFromDevice(): number;
  set24gDeepSleepTimeForDevice(seconds: number): void;
  getBluetoothDeepSleepTimeFromDevice(): number;
  setBluetoothDeepSleepTimeForDevice(seconds: number): void;
}

/**
 * Must stay ascending, because `ratesUpTo` cuts the list by position.
 */
const rates = [125, 250, 500, 1000, 2000, 4000, 8000];
/**
 * For 2000 the index is 4, so the first five rates remain. A rate that isn't in the list has index
 * -1 and gives an empty list.
 */
const ratesUpTo = (highest: number) => rates.slice(0, rates.indexOf(highest) + 1);

/**
 * Sensors that are missing here offer no lift-off distance.
 */
const liftOffDistances: Readonly<Record<string, readonly string[]>> = {
  PAW3950: ['0.7', '1', '2'],
  PAW3399: ['1', '2', '3'],
  PAW3395: ['1', '2'],
  PAW3335: ['1', '2'],
  PAW3370: ['1', '2'],
  PAW3360: ['2', '3'],
  PAW3330: ['2', '3'],
  PAW3389: ['2', '3'],
};

const sensorsWithoutCorrection = ['PAWS203', 'PAWS205', 'PAW3212'];

/**
 * Rounds down, so 59 s becomes 0 minutes. Undefined passes through, which lets the getters of the
 * upper limits report that there is none.
 */
const minutes = (seconds: number | undefined) =>
  seconds === undefined ? undefined : Math.trunc(seconds / 60);

/**
 * The order of the checks matters: a missing ID or Bluetooth rules the setting out even for a
 * mouse, and a mouse or a model with its own list of rates needs no look at its highest rate or
 * firmware. Other devices need more than 1000 Hz.
 */
export function takesReportRate({ deviceType }: DJ): boolean {
  const { id, type, connect, reportRate = 0, company = '', version } = deviceType;
  if (id === undefined || connect === 'bt') return false;
  if (type === 'mouse' || deviceType.other?.reportRates) return true;
  if (reportRate <= 1000) return false;
  const models = reportRateModels[company];
  // An entry for the model wins over the company's `*` entry, and both win over the firmware
  // version. Since `??` skips only null and undefined, an entry of false refuses the model
  // whatever its firmware is.
  return models?.[id] ?? models?.['*'] ?? hasSettableReportRate(version);
}

/**
 * The first match wins: the model's own list, cut at its highest rate or at 1000 if that is
 * unknown, then all rates for a universal mouse, then up to 2000 for the listed mice behind a
 * receiver.
 */
function possibleRates({ deviceType }: DJ): readonly number[] {
  const { id, connect, reportRate } = deviceType;
  if (id === undefined) return [];
  if (deviceType.other?.reportRates)
    return deviceType.other.reportRates.filter((rate) => rate <= (reportRate ?? 1000));
  if (isUniversalMouse(deviceType)) return rates;
  if (connect === '24g' && fastReceiverMouseIds.has(id)) return ratesUpTo(2000);
  // Only 4000 and 8000 raise the limit. With any other value, such as 2000 or undefined, the list
  // ends at 1000.
  return ratesUpTo(reportRate === 4000 || reportRate === 8000 ? reportRate : 1000);
}

export const deviceOptions = (store: AppStore): DeviceOptions => {
  const options = () => store.getCurrentDevice().deviceType.other;
  const time = (name: keyof SleepTimes) => store.getCurrentDevice().其他设置.sleepTime[name];
  // A record without an ID, such as the placeholder for no device, is left unchanged.
  const setTime = (name: keyof SleepTimes, seconds: number) => {
    const record = store.getCurrentDevice();
    if (record.deviceType.id !== undefined) record.其他设置.sleepTime[name] = seconds;
  };

  return {
    get completeReportRateOptionList() {
      return possibleRates(store.getCurrentDevice());
    },
    // For other devices than mice the list is cut at the device's own rate and reversed: 4000
    // gives 4000, 2000, 1000, 500, 250, 125. `slice` makes a copy, so `reverse` doesn't turn the
    // shared list around.
    get reportRateOptionList() {
      const record = store.getCurrentDevice();
      if (!takesReportRate(record)) return [];
      const all = possibleRates(record);
      const { type, reportRate = 0 } = record.deviceType;
      return type === 'mouse' ? all : all.slice(0, all.indexOf(reportRate) + 1).reverse();
    },
    isSupportReportRate: () => takesReportRate(store.getCurrentDevice()),

    getLiftOffDistance() {
      const { type, sensor } = store.getCurrentDevice().deviceType;
      // A missing sensor, an unlisted one and a device that isn't a mouse all end in the empty
      // list.
      return (type === 'mouse' && sensor && liftOffDistances[sensor]) || [];
    },
    // Unknown sensors count as having the correction.
    getMoveCorrection: () =>
      !sensorsWithoutCorrection.includes(store.getCurrentDevice().deviceType.sensor ?? ''),

    get sku() {
      return store.getCurrentDevice().sku.skuValue;
    },
    // Ignored while the device is offline.
    set sku(edition) {
      const record = store.getCurrentDevice();
      if (record.isOnline) record.sku.skuValue = edition;
    },
    skuToText: (edition) => store.getCurrentDevice().sku.skuToText(edition),

    // The presence of the group in the model's options means support, even if it sets no limits.
    // The same goes for `deep` below.
    support24g: () => options()?.sleep24 !== undefined,
    supportBluetooth: () => options()?.sleepBT !== undefined,
    support24gDeepSleep: () => options()?.sleep24?.deep !== undefined,
    supportBluetoothDeepSleep: () => options()?.sleepBT?.deep !== undefined,

    get _24g_sleep_min() {
      return minutes(options()?.sleep24?.sleep.min) ?? 0;
    },
    get _24g_deep_sleep_min() {
      return minutes(options()?.sleep24?.deep?.min) ?? 0;
    },
    get bt_sleep_min() {
      return minutes(options()?.sleepBT?.sleep.min) ?? 0;
    },
    // Unlike the other lower limits, this one is at least 1, also when the model gives none or
    // less than a minute.
    get bt_deep_sleep_min() {
      return Math.max(1, minutes(options()?.sleepBT?.deep?.min) ?? 0);
    },
    // Undefined if the model sets no upper limit.
    get _24g_sleep_max() {
      return minutes(options()?.sleep24?.sleep.max);
    },
    get _24g_deep_sleep_max() {
      return minutes(options()?.sleep24?.deep?.max);
    },
    get bt_sleep_max() {
      return minutes(options()?.sleepBT?.sleep.max);
    },
    get bt_deep_sleep_max() {
      return minutes(options()?.sleepBT?.deep?.max);
    },

    get24gCloseBacklightTimeFromDevice: () => time('time_24'),
    // The only one of these setters that also locks the window, for 1000 ms.
    set24gCloseBacklightTimeForDevice(seconds) {
      setTime('time_24', seconds);
      lockWindowFor(store, 1000);
    },
    getBluetoothCloseBacklightTimeFromDevice: () => time('time_bt'),
    setBluetoothCloseBacklightTimeForDevice: (seconds) => setTime('time_bt', seconds),
    get24gDeepSleepTimeFromDevice: () => time('deepTime_24'),
    set24gDeepSleepTimeForDevice: (seconds) => setTime('deepTime_24', seconds),
    getBluetoothDeepSleepTimeFromDevice: () => time('deepTime_bt'),
    setBluetoothDeepSleepTimeForDevice: (seconds) => setTime('deepTime_bt', seconds),
  };
};
