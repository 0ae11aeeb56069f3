import type { DeviceStatusEvent } from '#devices/types';
import type { AppStore } from '#store';
import { deviceKey, findAwake } from '#store/devices';

const SEARCH_INTERVAL = 1000;

/** Follows sleep and battery of the devices, and moves the user from a sleeping device to one that is awake. */
export class SleepWatch {
  #search: ReturnType<typeof setInterval> | undefined;

  constructor(private readonly store: AppStore) {}

  readonly handle = ({ type, deviceType, battery }: DeviceStatusEvent): void => {
    const { store } = this;
    const record = store.deviceDic.get(deviceKey(deviceType.id, deviceType.devAddr));
    if (!record) return;
    record.isSleep = type === 'sleep';
    // A session that has seen its device only fall asleep doesn't know the battery.
    if (type === 'wake' || battery > 0) record.battery = battery;
    if (type === 'wake') return;
    clearInterval(this.#search);
    if (store.getCurrentDevice().isSleep) this.#search = setInterval(this.#findAwake, SEARCH_INTERVAL);
  };

  readonly #findAwake = (): void => {
    const { store } = this;
    const current = store.getCurrentDevice();
    const awake = (current.isSleep ? findAwake(store) : current)?.deviceType;
    if (awake?.id === undefined) return;
    clearInterval(this.#search);
    store.setCurrentDeviceIdAddr(awake.id, awake.devAddr ?? '');
  };
}
