import type { DeviceStatusEvent } from '#devices/types';
import type { AppStore } from '#store';
import { deviceKey } from '#store/devices';

/** Follows sleep and battery of the devices. */
export const followSleep =
  (store: AppStore) =>
  ({ type, deviceType, battery }: DeviceStatusEvent): void => {
    const record = store.deviceDic.get(deviceKey(deviceType.id, deviceType.devAddr));
    if (!record) return;
    // A session that has seen its device only fall asleep doesn't know the battery.
    if (type === 'wake' || battery > 0) record.battery = battery;
    const isSleep = type === 'sleep';
    if (record.isSleep === isSleep) return;
    record.isSleep = isSleep;
    store.updateCurrentDevice(record);
  };
