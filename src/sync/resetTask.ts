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

/** Milliseconds that a device needs after it was reset with its own keys. */
const RESET_PAUSE = 2000;

/** Milliseconds after a reset command in which reset reports only confirm it. */
const ECHO_TIME = 4000;

/** Resets a device, or reads it again on request. Behind a receiver, refreshes it when it becomes current or wakes. */
export class DeviceResetTask implements DeviceSyncTask {
  /**
   * What is known about the reset:
   * - gone: the device was unreachable after a reset command: it is restarting, or was asleep already.
   * - reset: it was unreachable after a second command, too, or was reset with its own keys. Don't reset it again.
   */
  #state: 'unreset' | 'gone' | 'reset' = 'unreset';
  /** Time from which the device accepts commands after a reset with its own keys, by `performance.now()`. */
  #readyAt = 0;
  /** Time until which reset reports only confirm our own command, by `performance.now()`. */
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
      // Write pending changes first: otherwise the device's old values would overwrite them.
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

  /** Cancels a pending reset. Returns false if there was none, or if the device has already been reset. */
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
    // Remove the stored keys now: the device may disconnect before it's read again.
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

  /** Whether a report may be another device's. A receiver and its devices, for example, share one `UNIQUE_KEY`. */
  get #sharesReports(): boolean {
    const { dev } = this;
    return dev.deviceType.connect === '24g' || dev.type === 'dongle' || this.#hasTwin;
  }

  /** Whether another connected device has the same `UNIQUE_KEY`, so that their reports can't be told apart. */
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
    // Do this before sending the reset: the device may disconnect as soon as it receives it.
    forgetStoredKeys(store, record);
    this.#echoesUntil = performance.now() + ECHO_TIME;
    const isReset = await dev.reset(true);
    const result = isReset === undefined ? 'again' : this.#retries.note(isReset);
    if (isReset === undefined) this.#noteGone();
    else if (result !== 'again' && this.#state === 'gone') this.#state = 'unreset';
    if (result !== 'written') this.#echoesUntil = 0;
    if (result === 'again') {
      // Retry in the next pass, unless the device has disconnected.
      if (record.isOnline) record.恢复默认状态事件 = 'start_开始调用';
      else notifyWriteFailed();
      return;
    }
    if (result === 'written') this.#noteReset(true);
    if (result === 'written' && dev.type === 'keyboard') storeFactoryKeys(store, dev, record);
    await this.#forEachOther((task) => task.writeToAppState());
  }

  #noteGone(): void {
    // Assume a reset if the device is unreachable after a second command, too: it's unlikely that it fell asleep twice.
    if (this.#state === 'gone') this.#noteReset(false);
    this.#state = this.#state === 'unreset' ? 'gone' : 'reset';
  }

  /** Reads a device that was already reset. Its keys may have been changed since, so don't assume the factory keys. */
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

  /** Runs `step` for the device's other tasks, one after the other. If one fails, the others still run. */
  async #forEachOther(step: (task: DeviceSyncTask) => Promise<unknown>): Promise<void> {
    const { deviceTaskMap } = this.context;
    const key = recordKey(this.record);
    for (const task of deviceTaskMap.get(key)?.tasks ?? []) {
      if (task === this) continue;
      // Stop if the device has disconnected. If it's already connected again, it has other tasks.
      if (deviceTaskMap.get(key)?.dev !== this.dev) return;
      await step(task).catch((failure) => console.warn(`[Sync] reading again: ${errorText(failure)}`));
    }
  }
}
