import { errorText } from '#base/errors';
import { sleep } from '#base/waiting';
import { deviceAttachBus, deviceStatusBus, requestBus } from '#devices/buses';
import { resolveDeviceHandler } from '#profiles/resolveDeviceHandler';
import { appStore } from '#store';
import { DeviceArrivals, type DeviceResolver } from './deviceArrivals';
import { LightSyncBridge } from './lightSync';
import { SleepWatch } from './sleepWatch';
import type { DeviceTaskEntry, SyncEngine } from './syncTask';

const PASS_PAUSE = 1000;
/** An upload to a screen may take minutes. After this time the passes go on without its device. */
const PASS_PATIENCE = 500;

/** The devices that are there and the tasks that keep them in step, by device key. */
export const deviceTaskMap = new Map<string, DeviceTaskEntry>();

export interface DeviceLoopParts extends SyncEngine {
  resolve: DeviceResolver;
}

const addressOf = ({ dev }: DeviceTaskEntry) => dev.deviceType.devAddr;

/** The loop with its parts handed in. */
export class DeviceLoop {
  readonly #engine: SyncEngine;
  readonly #arrivals: DeviceArrivals;
  readonly #sleepWatch: SleepWatch;
  #isRunning = false;
  /** Set during the pause between two passes. */
  #pause: ReturnType<typeof setTimeout> | undefined;
  /** Something was asked for since the last pass began. */
  #isAsked = false;
  /** The addresses whose devices are being served, and whether something was asked for meanwhile. */
  readonly #busy = new Map<string, boolean>();

  constructor({ resolve, ...engine }: DeviceLoopParts) {
    this.#engine = engine;
    this.#arrivals = new DeviceArrivals(engine, resolve);
    this.#sleepWatch = new SleepWatch(engine.store);
  }

  /** Follows the devices from now on; the returned function ends that, and the passes. */
  listen(): () => void {
    deviceAttachBus.subscribe(this.#arrivals.handle);
    deviceStatusBus.subscribe(this.#sleepWatch.handle);
    requestBus.subscribe(this.#hearRequest);
    return () => {
      this.#isRunning = false;
      clearTimeout(this.#pause);
      requestBus.unsubscribe(this.#hearRequest);
      deviceAttachBus.unsubscribe(this.#arrivals.handle);
      deviceStatusBus.unsubscribe(this.#sleepWatch.handle);
    };
  }

  /** Lets every device's tasks write what changed, except where they are still at it. */
  async pass(): Promise<void> {
    const addresses = new Set([...this.#engine.deviceTaskMap.values()].map(addressOf));
    const free = [...addresses].filter((address) => !this.#busy.has(address));
    await Promise.all(free.map((address) => this.#serve(address)));
  }

  /** A receiver and the devices behind it share an address, and go one after the other. */
  async #serve(address: string): Promise<void> {
    const { store, deviceTaskMap: devices } = this.#engine;
    this.#busy.set(address, false);
    for (const [key, entry] of devices) {
      if (addressOf(entry) !== address || store.初始化设备列表.includes(key)) continue;
      for (const task of entry.tasks) {
        if (devices.get(key) !== entry) break;
        try {
          await task.writeToDevice();
        } catch (failure) {
          console.warn(`[Sync] ${task.constructor.name}: ${errorText(failure)}`);
        }
      }
    }
    if (this.#busy.get(address)) this.#hurry();
    this.#busy.delete(address);
  }

  /** Makes a pass every second, and at once when something is asked for. */
  run(): void {
    this.#isRunning = true;
    this.#isAsked = false;
    this.#passIn(PASS_PAUSE);
  }

  #passIn(milliseconds: number): void {
    clearTimeout(this.#pause);
    this.#pause = setTimeout(async () => {
      this.#pause = undefined;
      this.#isAsked = false;
      await Promise.race([this.pass(), sleep(PASS_PATIENCE)]);
      if (this.#isRunning) this.#passIn(this.#isAsked ? 0 : PASS_PAUSE);
    }, milliseconds);
  }

  readonly #hearRequest = (): void => {
    for (const address of this.#busy.keys()) this.#busy.set(address, true);
    this.#hurry();
  };

  /** By a timer, so that the operation that asked has finished with the record. */
  #hurry(): void {
    if (this.#isRunning && this.#pause !== undefined && !this.#isAsked) this.#passIn(0);
    this.#isAsked = true;
  }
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
