import { errorText } from '#base/errors';
import type { DJ } from '#devices/dj';
import type { VendorEvent } from '#devices/types';
import type { DeviceProtocol } from '#protocol/deviceProtocol';
import { deviceKey } from '#store/devices';
import { storeFactoryKeys } from './keyboard/factoryKeys';
import { forgetStoredKeys, isOnlyOfModel } from './keyboard/heldKeys';
import { dropChange, waitingArrivals, waitingEdits } from './keyboard/waitingChanges';
import { withLightPaused } from './lightSync';
import { runRequest, showRunning } from './requests';
import type { DeviceSyncTask, SyncEngine } from './syncTask';

/** Time that a device needs after it has reset itself. */
const RESET_PAUSE = 2000;

/**
 * Factory reset, reading a device anew, and a second look at a wireless device that the user comes back to. Each lets
 * the device's other tasks read.
 */
export class DeviceResetTask implements DeviceSyncTask {
  /** It was reset with its own keys, and must not be reset once more. */
  #hasResetItself = false;

  constructor(
    private readonly dev: DeviceProtocol,
    private readonly record: DJ,
    private readonly engine: SyncEngine,
  ) {}

  async writeToAppState(): Promise<void> {}

  async writeToDevice(): Promise<void> {
    const { record, engine } = this;
    if (record.isSleep) return;
    const isReset = record.恢复默认状态事件 === 'start_开始调用';
    const isReread = record.读取设备状态事件 === 'start_开始调用';
    const isBack = record.deviceType.connect === '24g' && waitingArrivals(record).length > 0;
    if (!isReset && !isReread && !isBack) return;
    // What the user changed a moment ago would be overwritten by what the device still has.
    if (isReread && !isReset) await this.#forEachOther((task) => task.writeToDevice());
    await withLightPaused(engine.lightSync, record, async () => {
      const reset = () => runRequest(record, '恢复默认状态事件', () => this.#reset());
      if (isReread) {
        await runRequest(record, '读取设备状态事件', async () => {
          if (isReset) return reset();
          forgetStoredKeys(engine.store, record);
          return this.#readAgain();
        });
      } else if (isReset) await reset();
      else await this.#forEachOther(async (task) => task.UpLight?.());
    });
  }

  readonly ___vendorSubscribe = ({ type }: VendorEvent): void => {
    const { record, engine } = this;
    if (type !== '重置' || record.deviceType.id !== engine.store.getCurrentDeviceId()) return;
    // A reset that is under way ends in the factory state too, and may be what the device tells of.
    if (record.恢复默认状态事件 === 'ing_调用中') return;
    this.#noticeReset().catch((failure) => console.warn(`[Sync] device reset: ${errorText(failure)}`));
  };

  async #noticeReset(): Promise<void> {
    const { dev, record } = this;
    const { store } = this.engine;
    // What is stored is no longer true, should the device leave before it has been read again.
    forgetStoredKeys(store, record);
    // Nothing may be changed from now on: it would be taken for a part of the factory state.
    await showRunning(record, '恢复默认状态事件', () => dev.vendorSleep(RESET_PAUSE));
    if (!isOnlyOfModel(store, record)) {
      // Two equal devices can't be told apart, so each is asked what it has.
      record.读取设备状态事件 = 'start_开始调用';
      return;
    }
    this.#hasResetItself = true;
    record.恢复默认状态事件 = 'start_开始调用';
    store.恢复出厂设置();
    store.当前选中按键_单键 = null;
    store._当前选中按键_多键 = [];
    store.reset_键盘状态_UI层();
  }

  async #reset(): Promise<void> {
    const { dev, record } = this;
    const { store } = this.engine;
    const isReported = this.#hasResetItself;
    this.#hasResetItself = false;
    for (const edit of waitingEdits(record)) dropChange(record, edit);
    const isDone = (await dev.reset(!isReported)) || isReported;
    if (isDone && dev.type === 'keyboard') storeFactoryKeys(store, dev, record);
    else forgetStoredKeys(store, record);
    await this.#readAgain();
  }

  #readAgain(): Promise<void> {
    return this.#forEachOther((task) => task.writeToAppState());
  }

  /** One after the other; a task that fails leaves its part as it was. */
  async #forEachOther(step: (task: DeviceSyncTask) => Promise<unknown>): Promise<void> {
    const { id = 0, devAddr = '' } = this.record.deviceType;
    const { deviceTaskMap } = this.engine;
    const key = deviceKey(id, devAddr);
    const entry = deviceTaskMap.get(key);
    for (const task of entry?.tasks ?? []) {
      if (task === this) continue;
      if (deviceTaskMap.get(key) !== entry) return;
      await step(task).catch((failure) => console.warn(`[Sync] reading again: ${errorText(failure)}`));
    }
  }
}
