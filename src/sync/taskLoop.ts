import { errorText } from '#base/errors';
import { clearUnthrottledTimeout, setUnthrottledTimeout } from '#base/unthrottledTimer';
import { deviceAttachBus, deviceStatusBus, syncNowBus } from '#devices/buses';
import type { DJ } from '#devices/dj';
import { resolveDeviceHandler } from '#profiles/resolveDeviceHandler';
import { appStore } from '#store';
import { recordKey } from '#store/devices';
import { pendingChanges } from '#store/keyData/pendingChanges';
import { abandonAll, DeviceArrivals, type DeviceResolver } from './deviceArrivals';
import { LightSyncBridge } from './lightSync';
import { mayBeSame, noteInUse } from './modelUse';
import { followSleep } from './sleepWatch';
import type { DeviceTaskEntry, SyncContext } from './syncTask';

const PASS_PAUSE = 1000;

/** Time in which a device may have been changed on another computer, or by another edition. */
const LONG_ABSENCE = 300_000;

/** The devices that are there and the tasks that keep them in step, by device key. */
export const deviceTaskMap = new Map<string, DeviceTaskEntry>();

export interface DeviceLoopParts extends SyncContext {
  resolve: DeviceResolver;
}

/** The loop with its parts handed in. */
export class DeviceLoop {
  readonly #context: SyncContext;
  readonly #arrivals: DeviceArrivals;
  #isRunning = false;
  /** Set during the pause between two passes. */
  #pause: number | undefined;
  /** When a device was last known to be awake, or else first there, by two clocks. */
  readonly #seenAt = new WeakMap<DJ, readonly number[]>();
  /** Something was asked for since the last pass began. */
  #isAsked = false;

  constructor({ resolve, ...context }: DeviceLoopParts) {
    this.#context = context;
    this.#arrivals = new DeviceArrivals(context, resolve);
  }

  /** Follows the devices from now on; the returned function ends that, and the passes. */
  listen(): () => void {
    const follow = followSleep(this.#context.store);
    deviceAttachBus.subscribe(this.#arrivals.handle);
    deviceStatusBus.subscribe(follow);
    syncNowBus.subscribe(this.#hurry);
    return () => {
      this.#isRunning = false;
      clearUnthrottledTimeout(this.#pause);
      syncNowBus.unsubscribe(this.#hurry);
      deviceAttachBus.unsubscribe(this.#arrivals.handle);
      deviceStatusBus.unsubscribe(follow);
    };
  }

  /** Lets every device's tasks write what changed, one after the other. */
  async pass(): Promise<void> {
    const { store, deviceTaskMap: devices } = this.#context;
    this.#arrivals.abandonLeft();
    for (const [key, entry] of devices) {
      if (store.初始化设备列表.includes(key)) continue;
      for (const task of entry.tasks) {
        if (devices.get(key) !== entry) break;
        // Before each: the user may come to the device while the last one is at work.
        this.#noteUse(key, entry);
        try {
          await task.writeToDevice();
        } catch (failure) {
          console.warn(`[Sync] ${task.constructor.name}: ${errorText(failure)}`);
        }
      }
    }
  }

  /** In use is the device that the user looks at, and one that was chosen, or whose keys were changed, and left a moment later. */
  #noteUse(key: string, { tasks }: DeviceTaskEntry): void {
    const { store } = this.#context;
    const record = store.deviceDic.get(key);
    if (!record) return;
    this.#noteSeen(record, tasks);
    if (record.isSleep) return;
    if (record !== store.getCurrentDevice() && pendingChanges(record).length === 0) return;
    const others = store
      .getCurrentDeviceList()
      .filter((one) => !store.初始化设备列表.includes(recordKey(one)));
    if (noteInUse(record, others)) for (const task of tasks) task.invalidate?.();
    for (const other of others) {
      // Written when it wakes, it would undo what the user has set since.
      if (other.isSleep && mayBeSame(record, other)) {
        abandonAll(store, other, this.#context.deviceTaskMap.get(recordKey(other))?.tasks);
      }
    }
  }

  /**
   * Nobody looks for wireless devices while the page is hidden, so one may have gone and come back unnoticed. A wired one
   * is there for other programs, too.
   */
  #noteSeen(record: DJ, tasks: DeviceTaskEntry['tasks']): void {
    const seen = this.#seenAt.get(record);
    if (seen && (record.isSleep || globalThis.document?.hidden)) return;
    // While the computer sleeps the first may stand still. The other can be set, also back.
    const now = [performance.now(), Date.now()];
    const wasAway = now.some((time, clock) => Math.abs(time - (seen?.[clock] ?? time)) > LONG_ABSENCE);
    this.#seenAt.set(record, now);
    if (wasAway) for (const task of tasks) task.markStale?.();
  }

  /** Makes a pass every second, and at once when something is asked for. */
  run(): void {
    this.#isRunning = true;
    this.#isAsked = false;
    this.#passIn(PASS_PAUSE);
  }

  #passIn(milliseconds: number): void {
    clearUnthrottledTimeout(this.#pause);
    this.#pause = setUnthrottledTimeout(async () => {
      this.#pause = undefined;
      this.#isAsked = false;
      await this.pass();
      if (this.#isRunning) this.#passIn(this.#isAsked ? 0 : PASS_PAUSE);
    }, milliseconds);
  }

  /** By a timer, so that the operation that asked has finished with the record. */
  readonly #hurry = (): void => {
    if (this.#isRunning && this.#pause !== undefined && !this.#isAsked) this.#passIn(0);
    this.#isAsked = true;
  };
}

let loop: DeviceLoop | undefined;

/** Serves the devices for the life of the page. */
export function runDeviceTaskLoop(): void {
  if (loop) return;
  loop = new DeviceLoop({
    store: appStore,
    lightSync: LightSyncBridge,
    deviceTaskMap,
    resolve: resolveDeviceHandler,
  });
  loop.listen();
  loop.run();
}
