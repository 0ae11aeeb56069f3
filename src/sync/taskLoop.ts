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

/** After this many milliseconds without seeing a device awake, its cached values count as stale. */
const LONG_ABSENCE = 300_000;

/** Protocol objects and sync tasks of all connected devices, by device key. */
export const deviceTaskMap = new Map<string, DeviceTaskEntry>();

export interface DeviceLoopParts extends SyncContext {
  resolve: DeviceResolver;
}

/** Runs the sync tasks of all connected devices, once a second and whenever `syncNowBus` publishes. */
export class DeviceLoop {
  readonly #context: SyncContext;
  readonly #arrivals: DeviceArrivals;
  #isRunning = false;
  /** Timer that starts the next pass; undefined while a pass is running. */
  #pause: number | undefined;
  /** When each device was first seen, or last seen awake, by `performance.now()` and `Date.now()`. */
  readonly #seenAt = new WeakMap<DJ, readonly number[]>();
  /** Whether another pass was requested since the last one began. */
  #isAsked = false;
  /** Called at the end of the next pass. */
  #waiting: (() => void)[] = [];

  constructor({ resolve, ...context }: DeviceLoopParts) {
    this.#context = context;
    this.#arrivals = new DeviceArrivals(context, resolve);
  }

  /** Handles devices that connect, disconnect, sleep or wake. The returned function stops that, and the passes. */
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

  async pass(): Promise<void> {
    const { store, deviceTaskMap: devices } = this.#context;
    this.#arrivals.abandonLeft();
    for (const [key, entry] of devices) {
      if (store.初始化设备列表.includes(key)) continue;
      for (const task of entry.tasks) {
        if (devices.get(key) !== entry) break;
        // Check this before each task: the user may switch to this device while the previous task is running.
        this.#noteUse(key, entry);
        try {
          await task.writeToDevice();
        } catch (failure) {
          console.warn(`[Sync] ${task.constructor.name}: ${errorText(failure)}`);
        }
      }
    }
  }

  /**
   * Checks whether a device is in use: awake, and either current or with pending key changes. If so, invalidates its
   * cache if it may have been used over another connection meanwhile, and drops changes that are still pending there.
   */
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
      // Drop the sleeping record's changes: written when it wakes, they would undo what the user has set since.
      if (other.isSleep && mayBeSame(record, other)) {
        abandonAll(store, other, this.#context.deviceTaskMap.get(recordKey(other))?.tasks);
      }
    }
  }

  /**
   * Marks cached values as stale after a long absence. A hidden page counts as absence, too: wireless devices aren't
   * polled then, and other programs can use wired ones.
   */
  #noteSeen(record: DJ, tasks: DeviceTaskEntry['tasks']): void {
    const seen = this.#seenAt.get(record);
    if (seen && (record.isSleep || globalThis.document?.hidden)) return;
    // Use two clocks: `performance.now()` may stop while the computer sleeps, and users can change `Date.now()`.
    const now = [performance.now(), Date.now()];
    const wasAway = now.some((time, clock) => Math.abs(time - (seen?.[clock] ?? time)) > LONG_ABSENCE);
    this.#seenAt.set(record, now);
    if (wasAway) for (const task of tasks) task.markStale?.();
  }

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
      const waiting = this.#waiting;
      this.#waiting = [];
      await this.pass();
      for (const resolve of waiting) resolve();
      if (this.#isRunning) this.#passIn(this.#isAsked ? 0 : PASS_PAUSE);
    }, milliseconds);
  }

  /** Starts a pass as soon as possible, and resolves at its end. A pass that is already running doesn't count. */
  nextPass(): Promise<void> {
    return new Promise((resolve) => {
      this.#waiting.push(resolve);
      this.#hurry();
    });
  }

  /** Starts the next pass from a timer, so that the code which requested it can finish changing the record first. */
  readonly #hurry = (): void => {
    if (this.#isRunning && this.#pause !== undefined && !this.#isAsked) this.#passIn(0);
    this.#isAsked = true;
  };
}

let loop: DeviceLoop | undefined;

/** Starts the sync loop, which runs until the page is closed. */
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

/** Resolves at the end of the next pass over all devices, or immediately if the sync loop isn't running yet. */
export const nextPass = async (): Promise<void> => loop?.nextPass();
