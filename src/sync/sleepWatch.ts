import type { DeviceStatusEvent } from '#devices/types';
import type { AppStore } from '#store';
import { deviceKey } from '#store/devices';

/** Returns a listener that updates the sleep state and battery level in the records. */
export const followSleep =
  (store: AppStore) =>
  ({ type, deviceType, battery }: DeviceStatusEvent): void => {
    const record = store.deviceDic.get(deviceKey(deviceType.id, deviceType.devAddr));
    if (!record) return;
    // Keep the old level if a device falls asleep with battery 0, which only means that the level is unknown.
    if (type === 'wake' || battery > 0) record.battery = battery;
    const isSleep = type === 'sleep';
    if (record.isSleep === isSleep) return;
    record.isSleep = isSleep;
    store.updateCurrentDevice(record);
  };
