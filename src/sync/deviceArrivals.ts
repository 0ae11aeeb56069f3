import { errorText } from '#base/errors';
import { KeyedQueue, SerialQueue } from '#base/serialQueue';
import { sleep } from '#base/waiting';
import { progressBus, vendorEventBus } from '#devices/buses';
import { DJ } from '#devices/dj';
import { restoreLightSettings, restoreSideLightSettings } from '#devices/lightStorage';
import type { DeviceAttachEvent, DeviceRecord } from '#devices/types';
import { forgetUpgrades } from '#devices/unfinishedUpgrades';
import type { DeviceProtocol } from '#protocol/deviceProtocol';
import { messageBus } from '#services/streams';
import type { AppStore } from '#store';
import { deviceKey, recordKey } from '#store/devices';
import { abandonPictureRequests } from '#store/light/requests';
import { resumeLight } from './lightSync';
import { endChanges } from './pendingEdits';
import { notifyWriteFailed } from './requests';
import type { DeviceSyncTask, DeviceTaskEntry, SyncContext } from './syncTask';
import { createTasks } from './taskLists';
import { DeferredArrivals } from './upgrade/deferredArrivals';
import { readVersions } from './versions';

export type DeviceResolver = (device: DeviceRecord) => Promise<DeviceProtocol | undefined>;

/** Maximum milliseconds for which other devices wait until a device's class is loaded, which may need a download. */
const CLASS_TIME = 5000;

async function readDevice(
  { dev, tasks }: DeviceTaskEntry,
  device: DeviceRecord,
  store: AppStore,
): Promise<void> {
  device.isBoot = await dev.getDeviceIsBoot();
  // Choose the current device again: this device may have become current before it reported its boot loader.
  if (device.isBoot) return store.updateCurrentDevice();
  dev.forceStopLoopCheckStatus();
  if (dev.type === 'keyboard' && device.type === 'keyboard') {
    const isSupported = await dev.supportsLightSync();
    device.supportsLightSync = device.other?.supportsLightSync === false ? false : isSupported;
  }
  await readVersions(dev, device, store);
  for (const task of tasks) await task.writeToAppState();
  dev.forceStartLoopCheckStatus();
}

/** Creates the record, protocol object and tasks of each device that connects. Ends the tasks when it disconnects. */
export class DeviceArrivals {
  /** Keys of disconnected devices whose removal is still queued. */
  readonly #leaving = new Set<string>();
  readonly #queue = new KeyedQueue();
  /** Adds devices in order of connection, because the first becomes current. Waits up to `CLASS_TIME` for each. */
  readonly #resolving = new SerialQueue();
  readonly #deferred = new DeferredArrivals();
  /** Tasks of disconnected devices, to drop changes that the user makes while such a device is still displayed. */
  readonly #left = new Map<DJ, readonly DeviceSyncTask[]>();

  constructor(
    private readonly context: SyncContext,
    private readonly resolve: DeviceResolver,
  ) {}

  /** Defers events during a firmware upgrade, and handles them after the `remove` event that ends the upgrade. */
  readonly handle = (event: DeviceAttachEvent): void => {
    const isUpgrading = this.context.store
      .getCurrentDeviceList()
      .some(({ 设备升级 }) => 设备升级.升级查找设备中);
    if (isUpgrading) this.#deferred.defer(event);
    else for (const next of [event, ...this.#deferred.release()]) this.#follow(next);
  };

  /** Queues events by device: after a quick replug, `remove` and `add` arrive while the device is still being read. */
  #follow({ type, deviceType, battery }: DeviceAttachEvent): void {
    const { store, deviceTaskMap } = this.context;
    const key = deviceKey(deviceType.id, deviceType.devAddr);
    if (type === 'remove') {
      this.#leaving.add(key);
      // End the session now: otherwise each remaining read would have to time out.
      if (store.初始化设备列表.includes(key)) deviceTaskMap.get(key)?.dev.destory();
    }
    const turn = () => (type === 'add' ? this.#add(key, deviceType, battery) : this.#remove(key));
    this.#queue
      .run(key, turn)
      .catch((failure) => console.error(`[Sync] ${type} ${deviceType.displayName}: ${errorText(failure)}`));
  }

  async #add(key: string, device: DeviceRecord, battery = 0): Promise<void> {
    const { store, deviceTaskMap } = this.context;
    if (store.deviceDic.get(key)?.isOnline) return;
    const resolving = this.resolve(device);
    await this.#resolving.run(() => Promise.race([resolving, sleep(CLASS_TIME)]));
    const dev = await resolving;
    if (!dev) return;
    const record = new DJ({ isOnline: true, name: device.name, deviceType: device });
    record.battery = battery;
    // Restore stored colours now: if the first read fails, the next change would replace them by the defaults.
    restoreLightSettings(record.light, device.id);
    restoreSideLightSettings(record.sideLight, device.id);
    const entry = { dev, tasks: createTasks(dev, record, this.context) };
    deviceTaskMap.set(key, entry);
    // Find the record of the last connection, also by model: with WebHID, a device gets a new address each time.
    const last =
      store.deviceDic.get(key) ??
      [store.getCurrentDevice(), ...store.deviceDic.values()].find(
        ({ isOnline, deviceType: { id, connect } }) =>
          !isOnline && id === device.id && connect === device.connect,
      );
    if (last) record.屏幕设置.takeChoices(last.屏幕设置);
    // Delete the old entry, so that a reconnected device moves to the end: the map is in order of connection.
    const isNew = !store.deviceDic.delete(key);
    store.deviceDic.set(key, record);
    store.初始化设备列表.push(key);
    store.updateCurrentDevice(record, isNew);
    if (last && recordKey(last) !== key) store.deviceDic.delete(recordKey(last));
    if (device.connect === 'usb') forgetUpgrades(device.id);
    progressBus.next();
    // Subscribe before reading: the user may switch the device's profile or light meanwhile.
    for (const task of entry.tasks) listen(task);
    try {
      await readDevice(entry, device, store);
      if (!device.isBoot) await resumeLight(this.context.lightSync, record);
    } catch (failure) {
      console.error(`[Sync] ${device.displayName} can't be read: ${errorText(failure)}`);
      if (!this.#leaving.has(key)) reportFailure(device, store);
      await this.#remove(key);
    } finally {
      this.#setInitialised(key);
    }
  }

  async #remove(key: string): Promise<void> {
    const { store, deviceTaskMap } = this.context;
    this.#leaving.delete(key);
    const record = store.deviceDic.get(key);
    if (record?.isOnline) {
      record.isOnline = false;
      store.updateCurrentDevice(record);
      this.#left.set(record, deviceTaskMap.get(key)?.tasks ?? []);
      this.abandonLeft();
    }
    this.#release(key);
    this.#setInitialised(key);
  }

  /** Drops changes and requests that pages have made for disconnected devices. */
  abandonLeft(): void {
    const { store } = this.context;
    for (const [record, tasks] of this.#left) {
      abandonAll(store, record, tasks);
      if (store.getCurrentDevice() !== record) this.#left.delete(record);
    }
  }

  #release(key: string): void {
    const { deviceTaskMap } = this.context;
    const entry = deviceTaskMap.get(key);
    if (!entry) return;
    deviceTaskMap.delete(key);
    for (const task of entry.tasks) {
      if (task.___vendorSubscribe) vendorEventBus.unsubscribe(task.___vendorSubscribe);
      task.release?.();
    }
    entry.dev.destory();
  }

  #setInitialised(key: string): void {
    const { store } = this.context;
    store.初始化设备列表 = store.初始化设备列表.filter((other) => other !== key);
    progressBus.next();
  }
}

/** Drops all pending changes and requests of a device, and shows an error if the user loses any. */
export function abandonAll(store: AppStore, record: DJ, tasks: readonly DeviceSyncTask[] = []): void {
  const losses = [endChanges(record), ...tasks.map((task) => task.abandon?.())];
  if (!abandonPictureRequests(store, record) && losses.includes(true)) notifyWriteFailed();
}

function listen({ ___vendorSubscribe }: DeviceSyncTask): void {
  if (___vendorSubscribe) vendorEventBus.subscribe(___vendorSubscribe);
}

function reportFailure({ id, displayName }: DeviceRecord, { isUseIotSDK }: AppStore): void {
  const advice = isUseIotSDK ? '插拔设备重试' : '插拔设备重新选择设备配对重试';
  messageBus.next({
    type: 'error',
    message: [
      `设备初始化失败, 请查看USB接口是否连接稳定以及设备是否能正常使用后${advice}`,
      ' (',
      '设备',
      'ID:',
      String(id),
      ', ',
      '名称',
      ':',
      displayName,
      ') ',
    ],
    options: { autoClose: 5000 },
  });
}
