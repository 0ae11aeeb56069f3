/*
 * Keeps light sync choices in local storage, some as one record per setting with an entry for each
 * device key, others as a single boolean. Reads check what is stored and pass on valid values
 * only, so callers need a default of their own.
 */
import { type Check, isBoolean, oneOf } from '#base/checks';
import { LocalStore } from '#base/localStore';
import { isRecord } from '#base/unknownData';

export type LightSyncSource = 'rhythm' | 'screen';
export type LightSyncMode = LightSyncSource | 'not-selected';

/**
 * The record is read afresh on each call. `save` therefore replaces one entry and keeps the
 * others, even ones that `get` would reject; if what is stored isn't a record, it starts from an
 * empty one.
 */
function perDevice<Value>(name: string, isValue: Check<Value>) {
  const all = () => {
    const stored = LocalStore.getLocalStorage(name);
    return isRecord(stored) ? stored : {};
  };
  return {
    get(key: string): Value | undefined {
      const value = all()[key];
      return isValue(value) ? value : undefined;
    },
    save: (key: string, value: Value) => LocalStore.setLocalStorage(name, { ...all(), [key]: value }),
  };
}

const flag = (name: string) => ({
  /** Returns null if nothing valid is stored. */
  get(): boolean | null {
    const stored = LocalStore.getLocalStorage(name);
    return isBoolean(stored) ? stored : null;
  },
  save: (isOn: boolean) => LocalStore.setLocalStorage(name, isOn),
  remove: () => LocalStore.removeLocalStorage(name),
});

const modes = perDevice<LightSyncMode>('lightSync_deviceModes', oneOf('not-selected', 'rhythm', 'screen'));
const visibility = perDevice('lightSync_deviceVisibility', isBoolean);

export const DeviceModeStore = { getDeviceMode: modes.get, saveDeviceMode: modes.save };
export const DeviceVisibilityStore = {
  getDeviceVisibility: visibility.get,
  saveDeviceVisibility: visibility.save,
};
export const Win11LightingSetting = flag('lightSync_win11DynamicLightingEnabled');
export const Win11GuideDismissedSetting = flag('lightSync_win11DynamicLightingGuideDismissed');
