import { errorText } from '#base/errors';
import { sleep } from '#base/waiting';
import type { DJ } from '#devices/dj';
import type { VendorEvent } from '#devices/types';
import { wordOf } from '#devices/vendorEvents';
import type { DeviceProtocol } from '#protocol/deviceProtocol';
import { forgetChoices, recordKey } from '#store/devices';
import { storeFactoryKeys } from './factoryKeys';
import { forgetStoredKeys } from './keyCache';
import { withLightPaused } from './lightSync';
import { abandonChanges, pendingDeviceSwitches, pendingEdits } from './pendingEdits';
import { notifyWriteFailed, runRequest } from './requests';
import { WriteRetries } from './retries';
import type { DeviceSyncTask, SyncContext } from './syncTask';

/** Time that a device needs after it has reset itself. */
const RESET_PAUSE = 2000;

/** Time in which a device may report the reset that it was ordered to do. */
const ECHO_TIME = 4000;

/**
 * Factory reset, reading a device anew, and a second look at a wireless device that the user comes back to. Each lets
 * the device's other tasks read.
 */
export class DeviceResetTask implements DeviceSyncTask {
  /**
   * "gone" after an order, it may have restarted for that, or dozed off right before it. It is "reset" once it was gone
   * after a second one, too, or was reset with its own keys: then it gets no other order.
   */
  #state: 'unreset' | 'gone' | 'reset' = 'unreset';
  /** When it takes commands again after a reset that was reported, by `performance.now`. */
  #readyAt = 0;
  /** Until then a report tells nothing new, by the same clock. */
  #echoesUntil = 0;
  readonly #retries = new WriteRetries();

  constructor(
    private readonly dev: DeviceProtocol,
    private readonly record: DJ,
    private readonly context: SyncContext,
  ) {}

  async writeToAppState(): Promise<void> {}

  async writeToDevice(): Promise<void> {
    const { record, context } = this;
    if (record.isSleep) return;
    while (performance.now() < this.#readyAt) await sleep(this.#readyAt - performance.now());
    const isReset = record.恢复默认状态事件 === 'start_开始调用';
    const isReread = record.读取设备状态事件 === 'start_开始调用';
    const isBack = record.deviceType.connect === '24g' && pendingDeviceSwitches(record).length > 0;
    if (!isReset && !isReread && !isBack) return;
    if (isReread && !isReset) {
      // What the user changed a moment ago would be overwritten by what the device still has.
      await this.#forEachOther((task) => task.writeToDevice());
      if (pendingEdits(record).length > 0) return;
    }
    await withLightPaused(context.lightSync, record, async () => {
      const reset = () => runRequest(record, '恢复默认状态事件', () => this.#reset());
      if (isReread) await runRequest(record, '读取设备状态事件', isReset ? reset : () => this.#readAnew());
      else if (isReset) await reset();
      else await this.#forEachOther(async (task) => task.UpLight?.());
    });
  }

  /** A reset that was asked for and never reached the device. */
  abandon(): boolean {
    const { record } = this;
    if (record.恢复默认状态事件 !== 'start_开始调用') return false;
    record.恢复默认状态事件 = 'none_调用结束';
    const isLost = this.#state !== 'reset';
    this.#endOrders();
    return isLost;
  }

  #endOrders(): void {
    this.#state = 'unreset';
    this.#retries.clear();
  }

  readonly ___vendorSubscribe = (event: VendorEvent): void => {
    const { dev, record } = this;
    if (event.uniqueKey !== dev.UNIQUE_KEY || wordOf(event) !== '重置') return;
    if (performance.now() < this.#echoesUntil) return;
    // What is stored is no longer true, should the device leave before it has been read again.
    forgetStoredKeys(this.context.store, record);
    this.#noteReset(!this.#hasTwin);
    this.#readyAt = performance.now() + RESET_PAUSE;
    if (this.#sharesReports) {
      record.读取设备状态事件 = 'start_开始调用';
      return;
    }
    this.#state = 'reset';
    record.恢复默认状态事件 = 'start_开始调用';
  };

  /** A receiver and its devices report under one key, and so do two equal wired ones: any of them may be meant. */
  get #sharesReports(): boolean {
    const { dev } = this;
    return dev.deviceType.connect === '24g' || dev.type === 'dongle' || this.#hasTwin;
  }

  /** Another device that is there reports under the same key. */
  get #hasTwin(): boolean {
    const { dev } = this;
    const devices = [...this.context.deviceTaskMap.values()];
    return devices.some((other) => other.dev !== dev && other.dev.UNIQUE_KEY === dev.UNIQUE_KEY);
  }

  async #reset(): Promise<void> {
    const { dev, record } = this;
    const { store } = this.context;
    abandonChanges(record, pendingEdits(record));
    if (this.#state === 'reset') return this.#followReset();
    // Before the command: the device may leave as soon as it has it.
    forgetStoredKeys(store, record);
    this.#echoesUntil = performance.now() + ECHO_TIME;
    const isReset = await dev.reset(true);
    const result = isReset === undefined ? 'again' : this.#retries.note(isReset);
    if (isReset === undefined) this.#noteGone();
    else if (result !== 'again' && this.#state === 'gone') this.#state = 'unreset';
    if (result !== 'written') this.#echoesUntil = 0;
    if (result === 'again') {
      // A device that has left meanwhile gets no other try.
      if (record.isOnline) record.恢复默认状态事件 = 'start_开始调用';
      else notifyWriteFailed();
      return;
    }
    if (result === 'written') this.#noteReset(true);
    if (result === 'written' && dev.type === 'keyboard') storeFactoryKeys(store, dev, record);
    await this.#forEachOther((task) => task.writeToAppState());
  }

  #noteGone(): void {
    // It hardly dozes off twice.
    if (this.#state === 'gone') this.#noteReset(false);
    this.#state = this.#state === 'unreset' ? 'gone' : 'reset';
  }

  /** Nothing is assumed here: something may have been written since the device reset itself. */
  async #followReset(): Promise<void> {
    const { dev, record } = this;
    const { store } = this.context;
    this.#endOrders();
    if (store.getCurrentDevice() === record) {
      store.恢复出厂设置();
      store.reset_键盘状态_UI层();
    } else forgetChoices(record);
    await dev.reset(false);
    await this.#readAnew();
  }

  #readAnew(): Promise<void> {
    forgetStoredKeys(this.context.store, this.record);
    return this.#forEachOther((task) => task.writeToAppState());
  }

  #noteReset(isCertain: boolean): void {
    const { tasks = [] } = this.context.deviceTaskMap.get(recordKey(this.record)) ?? {};
    for (const task of tasks) task.noteReset?.(isCertain);
  }

  /** One after the other; a task that fails leaves its part as it was. */
  async #forEachOther(step: (task: DeviceSyncTask) => Promise<unknown>): Promise<void> {
    const { deviceTaskMap } = this.context;
    const key = recordKey(this.record);
    for (const task of deviceTaskMap.get(key)?.tasks ?? []) {
      if (task === this) continue;
      // The device has left, and may be back with other tasks.
      if (deviceTaskMap.get(key)?.dev !== this.dev) return;
      await step(task).catch((failure) => console.warn(`[Sync] reading again: ${errorText(failure)}`));
    }
  }
}
