import { errorText } from '#base/errors';
import { sleep } from '#base/waiting';
import { deviceAttachBus, deviceStatusBus } from '#devices/buses';
import { resolveDeviceHandler } from '#profiles/resolveDeviceHandler';
import { appStore } from '#store';
import { DeviceArrivals, type DeviceResolver } from './deviceArrivals';
import { LightSyncBridge } from './lightSync';
import { SleepWatch } from './sleepWatch';
import type { DeviceTaskEntry, SyncEngine } from './syncTask';

const PASS_PAUSE = 1000;

/** The devices that are there and the tasks that keep them in step, by device key. */
export const deviceTaskMap = new Map<string, DeviceTaskEntry>();

export interface DeviceLoopParts extends SyncEngine {
  resolve: DeviceResolver;
}

/** The loop with its parts handed in. */
export class DeviceLoop {
  readonly #engine: SyncEngine;
  readonly #arrivals: DeviceArrivals;
  readonly #sleepWatch: SleepWatch;

  constructor({ resolve, ...engine }: DeviceLoopParts) {
    this.#engine = engine;
    this.#arrivals = new DeviceArrivals(engine, resolve);
    this.#sleepWatch = new SleepWatch(engine.store);
  }

  /** Follows the devices from now on; the answer ends it. */
  listen(): () => void {
    deviceAttachBus.subscribe(this.#arrivals.handle);
    deviceStatusBus.subscribe(this.#sleepWatch.handle);
    return () => {
      deviceAttachBus.unsubscribe(this.#arrivals.handle);
      deviceStatusBus.unsubscribe(this.#sleepWatch.handle);
    };
  }

  /** Lets every device's tasks write what changed, one after the other. */
  async pass(): Promise<void> {
    const { store, deviceTaskMap: devices } = this.#engine;
    for (const [key, entry] of devices) {
      if (store.初始化设备列表.includes(key)) continue;
      for (const task of entry.tasks) {
        if (devices.get(key) !== entry) break;
        try {
          await task.writeToDevice();
        } catch (failure) {
          console.warn(`[Sync] ${task.constructor.name}: ${errorText(failure)}`);
        }
      }
    }
  }

  async run(): Promise<never> {
    this.listen();
    for (;;) {
      await sleep(PASS_PAUSE);
      await this.pass();
    }
  }
}

let running: Promise<never> | undefined;

/** Serves the devices for the life of the page. */
export function runDeviceTaskLoop(): Promise<never> {
  running ??= new DeviceLoop({
    store: appStore,
    lightSync: LightSyncBridge,
    deviceTaskMap,
    resolve: resolveDeviceHandler,
  }).run();
  return running;
}
