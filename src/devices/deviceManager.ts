import { errorText } from '#base/errors';
import { LocalStore, safeLocalStorage } from '#base/localStore';
import { sleep, tryAwait } from '#base/waiting';
import type { TextKey } from '#i18n/text';
import { isDesktopBuild } from '#services/build/buildCompany';
import { Platform } from '#services/build/platform';
import { type DeviceEvent, DeviceEvent_EventType } from '#services/generated/hid_pb';
import { DeviceLight } from '#services/generated/iot_manager_pb';
import { commonHid } from '#services/hid/commonHid';
import { bootFilters, deviceFilters, type HidInterfaceFilter } from '#services/hid/filters';
import type { HidDeviceRef, HidInterfaceRecord } from '#services/hid/handle';
import { iotManager } from '#services/iot/iotManager';
import { canReachServices } from '#services/localAccess';
import { notify } from '#services/notify';
import { messageBus } from '#services/streams';
import { deviceAttachBus, pageVisibilityBus } from './buses';
import { BootHelperDevices } from './catalogue';
import { DeviceSession } from './deviceSession';
import { DongleSession } from './dongleSession';
import { interfaceQueue } from './interfaceQueue';
import { createDeviceRecord, isBootInterface, keyboardRecord } from './records';
import {
  addBootInterface,
  announceDevice,
  announcedDevices,
  bootInterfaces,
  dongleSessions,
  noteArrival,
  registerDevice,
  withdrawDevice,
} from './registries';
import type { DeviceRecord } from './types';
import { VendorInterfaceListener } from './vendorEvents';

/** "web": through the browser; "proto": through the common HID service. */
type HidConnectMethod = 'web' | 'proto';

interface AttachedInterface {
  thid: HidDeviceRef;
  deviceFilter: HidInterfaceRecord;
  /** Set only while the device's ID is being read. */
  session?: DeviceSession;
}

/** How often to retry opening a device, and the pause in ms: browsers may announce a device before it can be opened. */
const LATE_OPENINGS = 4;
const OPENING_PAUSE = 500;

const IOT_SWITCH_KEY = LocalStore.WebLoaclKey.IOTSwitch;

const vendorListeners = new Map<string, VendorInterfaceListener>();

/** Interfaces to ignore until they are unplugged. Nothing adds to this set yet. */
const skippedDevicePaths = new Set<string>();

/** Shows an error for 8 seconds by default, because the text contains instructions. */
const notifyLong = (message: TextKey | [TextKey, string], autoClose = 8000): void =>
  messageBus.next({ type: 'error', message, options: { autoClose } });

/** Returns the shell command that permits access to a vendor's devices on Linux. The rule needs capital hex digits. */
function linuxPermission(vendorId: number): string {
  const maker = vendorId.toString(16).padStart(4, '0').toUpperCase();
  const rule = `SUBSYSTEM=="hidraw", KERNELS=="*:${maker}:*", TAG+="uaccess"`;
  const file = '/etc/udev/rules.d/70-device-studio.rules';
  return `echo '${rule}' | sudo tee -a ${file} && sudo udevadm control -R && sudo udevadm trigger -s hidraw`;
}

/** Finds the HID interfaces of supported devices, and identifies and announces the devices behind them. */
class DeviceManager {
  private static instance: DeviceManager | undefined;

  static getInstance(): DeviceManager {
    DeviceManager.instance ??= new DeviceManager();
    return DeviceManager.instance;
  }

  /** Every interface now attached, by device path. */
  readonly allDevices = new Map<string, AttachedInterface>();
  /** Whether the local device services are used. */
  iotSwitch = false;
  private hidConnectMethod: HidConnectMethod = 'web';
  /** Set by `autoConnect`. Before that, another page or the local services may be using the browser's devices. */
  private isUsingWebHid = false;
  private readonly openingDevices = new Set<HIDDevice>();
  /** Devices that the user has picked in the browser's dialog. If one doesn't report its ID, a message is shown. */
  private readonly chosenDevices = new WeakSet<object>();

  private constructor() {
    globalThis.document?.addEventListener('visibilitychange', () =>
      pageVisibilityBus.next(document.visibilityState === 'visible'),
    );
    // A firmware upgrade publishes "add" itself, without `announceDevice`, so its device has to be registered here.
    deviceAttachBus.subscribe(({ type, deviceType }) => {
      if (type === 'add' && deviceType.id !== undefined && deviceType.filter.devicePath)
        registerDevice(deviceType);
    });
    if (!isDesktopBuild) {
      // The browser fires this event only for devices that the user has permitted.
      globalThis.navigator?.hid?.addEventListener('connect', ({ device }) => {
        if (this.isUsingWebHid) void this.___connectWebHids([device], LATE_OPENINGS);
      });
      globalThis.navigator?.hid?.addEventListener('disconnect', ({ device }) => {
        this.openingDevices.delete(device);
        this.detachWebHids((one) => one === device);
      });
    }
  }

  /** The interfaces to look for. Boot loaders are reached through the local services only. */
  get filters(): HidInterfaceFilter[] {
    return this.iotSwitch ? [...deviceFilters, ...bootFilters] : deviceFilters;
  }

  async getIOTSwitch(): Promise<boolean> {
    this.iotSwitch = isDesktopBuild || (await this.isSwitchedOn());
    return this.iotSwitch;
  }

  setIOTSwitch(on: boolean): void {
    if (isDesktopBuild) return;
    this.iotSwitch = on && Platform.platform !== 'other';
    safeLocalStorage.setItem(IOT_SWITCH_KEY, JSON.stringify(this.iotSwitch));
  }

  setHIDConnectMethod(method: HidConnectMethod): void {
    this.hidConnectMethod = method;
  }

  async autoConnect(): Promise<void> {
    this.isUsingWebHid = this.hidConnectMethod === 'web';
    if (this.isUsingWebHid) return this.___connectWebHids((await navigator.hid?.getDevices()) ?? []);
    commonHid.startDeviceMonitoring(this.filters, (events) => this.___connectProtoHids(events));
    // A restarted IoT manager polls all interfaces again, so claim those that are already in use.
    for (const { deviceFilter, session } of this.allDevices.values()) {
      const { devicePath, type } = deviceFilter;
      const isServed = session || dongleSessions.has(devicePath) || this.isInUse(devicePath);
      if (type !== 'vendor' && isServed) void this.claimInterface(devicePath);
    }
  }

  /** Stops the IoT manager from polling this interface, which it would do even during a firmware upload. */
  private async claimInterface(devicePath: string): Promise<void> {
    await iotManager.controlDeviceLight(devicePath, DeviceLight.OTHER);
    await iotManager.controlDeviceLoopCheckStatus(devicePath, false);
  }

  /** Lets the user pick devices in the browser's dialog. Returns whether a new one was opened. */
  async requireDevices(): Promise<boolean> {
    if (this.hidConnectMethod !== 'web') return false;
    const filters = this.filters.map(({ vendorId, productId, usage, usagePage }) => ({
      vendorId,
      productId,
      usage,
      usagePage,
    }));
    // First detach devices whose permission was withdrawn: the user may want to pick one of them again.
    await this.dropForbidden();
    // `chosen` is empty if the user closed the dialog, and undefined if the browser lacks or forbids HID access.
    const [chosen] = await tryAwait(Promise.resolve(navigator.hid?.requestDevice({ filters })));
    if (!chosen) notifyLong('浏览器无法访问设备');
    // Detach picked devices that aren't in use: identifying them again shows the user why they didn't work.
    this.detachWebHids((device, path) => chosen?.includes(device) && !this.isInUse(path));
    for (const device of chosen ?? []) this.chosenDevices.add(device);
    const attached = this.allDevices.size;
    await this.___connectWebHids(chosen ?? []);
    return this.allDevices.size > attached;
  }

  private isInUse(devicePath: string): boolean {
    return (
      vendorListeners.has(devicePath) ||
      [...announcedDevices.values()].some(({ devAddr }) => devAddr === devicePath)
    );
  }

  private async isSwitchedOn(): Promise<boolean> {
    const { platform, isBelowWin10 } = Platform;
    if (platform === 'other' || !canReachServices) return false;
    const isOldWindows = (platform === 'win32' || platform === 'win64') && (await isBelowWin10());
    return isOldWindows || LocalStore.getLocalStorage(IOT_SWITCH_KEY) === true;
  }

  /** `moreTries`: retries if a device can't be opened. The devices after it in the list have to wait meanwhile. */
  private async ___connectWebHids(devices: HIDDevice[], moreTries = 0): Promise<void> {
    for (const device of devices) {
      const isAttached = [...this.allDevices.values()].some(({ thid }) => thid.device === device);
      if (isAttached || this.openingDevices.has(device)) continue;
      const filter = this.filters.find(
        ({ vendorId, productId, usage, usagePage }) =>
          vendorId === device.vendorId &&
          productId === device.productId &&
          device.collections.some((one) => one.usage === usage && one.usagePage === usagePage),
      );
      if (filter) await this.openAndAttach(device, filter, moreTries);
    }
  }

  private async openAndAttach(
    device: HIDDevice,
    filter: HidInterfaceFilter,
    moreTries: number,
  ): Promise<void> {
    if (!device.opened) {
      this.openingDevices.add(device);
      let [, failure] = await tryAwait(device.open());
      for (let left = moreTries; failure && left > 0 && this.openingDevices.has(device); left--) {
        await sleep(OPENING_PAUSE);
        [, failure] = await tryAwait(device.open());
      }
      const isStillThere = this.openingDevices.delete(device);
      if (!isStillThere) return;
      // On Linux, this usually means that the user lacks access rights, so show the command that grants them.
      if (failure && Platform.platform === 'linux')
        return notifyLong(['无法打开设备_linux', `\n${linuxPermission(device.vendorId)}`], 20_000);
      if (failure) return notifyLong('无法打开设备');
    }
    const devicePath = this.___getWebHidDevicePath(filter);
    this.attach({ type: 'web', device, onSilence: this.dropForbidden }, { ...filter, devicePath });
  }

  /**
   * Detaches devices whose permission the user has withdrawn. Browsers don't report that: calls to such a device just
   * never complete, as may happen with a busy or sleeping one.
   */
  private readonly dropForbidden = async (): Promise<void> => {
    const [permitted] = await tryAwait(Promise.resolve(navigator.hid?.getDevices()));
    if (!permitted) return;
    const dropped = this.detachWebHids((device) => !permitted.includes(device));
    // Close the device: otherwise it would still count as open when the user picks it again.
    for (const device of dropped) void tryAwait(device.close());
    if (dropped.length > 0) notifyLong('浏览器已收回设备权限');
  };

  private detachWebHids(isMeant: (device: HIDDevice, devicePath: string) => unknown): HIDDevice[] {
    const detached: HIDDevice[] = [];
    for (const { thid, deviceFilter } of [...this.allDevices.values()]) {
      if (thid.type !== 'web' || !isMeant(thid.device, deviceFilter.devicePath)) continue;
      this.detach(deviceFilter.devicePath);
      detached.push(thid.device);
    }
    return detached;
  }

  /** Makes up a unique path: browsers hide the real one, and devices of a model may connect in the same millisecond. */
  private ___getWebHidDevicePath({ vendorId, productId, usage, usagePage }: HidInterfaceFilter): string {
    const path = (time: number) => [vendorId, productId, usage, usagePage, time].join('-');
    let time = Date.now();
    while (this.allDevices.has(path(time))) time++;
    return path(time);
  }

  private ___connectProtoHids(events: DeviceEvent[]): void {
    for (const { eventType, device } of events) {
      if (!device) continue;
      const { path } = device;
      switch (eventType) {
        case DeviceEvent_EventType.CONNECT:
        case DeviceEvent_EventType.UNLOCKED: {
          if (skippedDevicePaths.has(path)) break;
          if (eventType === DeviceEvent_EventType.UNLOCKED && this.isFree(path)) break;
          const filter = this.filters.find(
            ({ vendorId, productId, usage, usagePage }) =>
              vendorId === device.vendorId &&
              productId === device.productId &&
              usage === device.usage &&
              usagePage === device.usagePage,
          );
          // The service may report all HID collections of an interface with the same path. Ignore the unsupported ones.
          if (!filter) break;
          // Ignore repeated reports of a boot loader: attaching it again would interrupt a running firmware upload.
          if (isBootInterface(filter) && this.hasProductAt(path, filter)) break;
          this.detach(path);
          this.attach({ type: 'proto', device }, { ...filter, devicePath: path });
          break;
        }
        case DeviceEvent_EventType.LOCKED:
          if (device.lockedByClientId !== commonHid.clientId) this.detach(path);
          break;
        case DeviceEvent_EventType.DISCONNECT:
        case DeviceEvent_EventType.UNKNOWN:
          skippedDevicePaths.delete(path);
          this.detach(path);
      }
    }
  }

  /**
   * Whether the interface is attached and was unlocked when it was attached. Then the lock that has just ended was this
   * page's own: another client's lock would have detached the interface.
   */
  private isFree(devicePath: string): boolean {
    const thid = this.allDevices.get(devicePath)?.thid;
    return thid?.type === 'proto' && !thid.device.lockedByClientId;
  }

  private hasProductAt(devicePath: string, { vendorId, productId }: HidInterfaceFilter): boolean {
    const attached = this.allDevices.get(devicePath)?.deviceFilter;
    return attached?.vendorId === vendorId && attached.productId === productId;
  }

  private attach(thid: HidDeviceRef, deviceFilter: HidInterfaceRecord): void {
    const attached = { thid, deviceFilter };
    this.allDevices.set(deviceFilter.devicePath, attached);
    noteArrival(deviceFilter);
    this.___connectDev(attached).catch((failure) =>
      console.error(`[DeviceManager] ${deviceFilter.devicePath}: ${errorText(failure)}`),
    );
  }

  private detach(devicePath: string): void {
    const attached = this.allDevices.get(devicePath);
    if (!attached) return;
    this.allDevices.delete(devicePath);
    this.___disconnectDev(attached);
  }

  /** Returns false once the interface has disconnected, even if another one has connected at the same path. */
  private isAttached(attached: AttachedInterface): boolean {
    return this.allDevices.get(attached.deviceFilter.devicePath) === attached;
  }

  private async ___connectDev(attached: AttachedInterface): Promise<void> {
    const { deviceFilter, thid } = attached;
    const { devicePath, type } = deviceFilter;
    if (type === 'vendor') {
      const names = () => this.namesOfModel(deviceFilter);
      vendorListeners.set(devicePath, new VendorInterfaceListener(deviceFilter, thid, names));
      return;
    }
    await this.claimInterface(devicePath);
    if (!this.isAttached(attached)) return;
    switch (type) {
      case 'dongle':
        await this.connectReceiver(attached);
        break;
      case 'keyboard':
      case 'mouse':
      case 'ble':
        await this.identifyDevice(attached);
        break;
      default: {
        addBootInterface({ filter: deviceFilter, thid });
        const device = createDeviceRecord(0, 'usb', deviceFilter, thid) ?? this.oldestBootLoader(attached);
        if (device) announceDevice(device, 0);
      }
    }
  }

  /**
   * Returns the record of the oldest boot loader (0461:4001), which may have two interfaces. Only the one with the
   * higher usage page gets a record.
   */
  private oldestBootLoader({ deviceFilter: filter, thid }: AttachedInterface): DeviceRecord | undefined {
    const { vendorId, productId, usagePage } = filter;
    const entry = BootHelperDevices.find(({ vid, pid }) => vid === vendorId && pid === productId);
    const isSameProduct = (other: HidInterfaceRecord) =>
      other.vendorId === vendorId && other.productId === productId;
    const isSecond = [...this.allDevices.values()].some(
      ({ deviceFilter: other }) => isSameProduct(other) && other.usagePage > usagePage,
    );
    if (!entry || isSecond) return undefined;
    // If the interface with the lower usage page was reported first, withdraw its record.
    for (const device of [...announcedDevices.values()]) {
      if (isSameProduct(device.filter) && device.filter.usagePage < usagePage) withdrawDevice(device);
    }
    return keyboardRecord({
      isExclusive: false,
      connect: 'usb',
      deviceType: entry.type,
      filter,
      thid,
      ...entry,
    });
  }

  private namesOfModel({ vendorId, productId }: HidInterfaceRecord): (string | undefined)[] {
    return [...this.allDevices.values()]
      .map(({ deviceFilter }) => deviceFilter)
      .filter((one) => one.type !== 'vendor' && one.vendorId === vendorId && one.productId === productId)
      .map(({ productName }) => productName);
  }

  private async connectReceiver({ deviceFilter, thid }: AttachedInterface): Promise<void> {
    const session = new DongleSession(deviceFilter, thid);
    dongleSessions.set(deviceFilter.devicePath, session);
    const { keyboard, mouse } = await session.instantlyCheckStatus();
    if (dongleSessions.get(deviceFilter.devicePath) !== session) return;
    if (!keyboard.isOnline && !mouse.isOnline && !this.iotSwitch) {
      notify('error', '当前选择的接收器未检测到已配对的设备请查看设备是否离线或未连接');
    }
    await session.dongleWhoAmI();
  }

  /** Reads the device's ID in a session with a placeholder record. The real record is created from the ID. */
  private async identifyDevice(attached: AttachedInterface): Promise<void> {
    const { deviceFilter, thid } = attached;
    const session = new DeviceSession(
      keyboardRecord({
        id: 0,
        isExclusive: false,
        connect: deviceFilter.type === 'ble' ? 'bt' : 'usb',
        deviceType: 'keyboard',
        filter: deviceFilter,
        thid,
        name: '',
        displayName: '',
        company: '',
      }),
    );
    attached.session = session;
    try {
      const [isOnline] = await tryAwait(session.instantlyCheckStatus());
      if (!this.isAttached(attached)) return;
      if (!isOnline && !this.iotSwitch) {
        notify('error', '当前选择的蓝牙设备未检测到已配对的设备请查看设备是否离线或未连接');
      }
      await session.whoAmI(() => {
        if (isOnline && this.chosenDevices.delete(thid.device))
          notifyLong('设备ID读取失败,请检查设备是否支持新版驱动');
      });
    } finally {
      session.destory();
      attached.session = undefined;
    }
  }

  private ___disconnectDev({ deviceFilter: { devicePath }, session }: AttachedInterface): void {
    // Start a new queue: a firmware upgrade holds the old one, and deadlocks if its device reconnects at this path.
    interfaceQueue.startAnew(devicePath);
    session?.destory();
    bootInterfaces.delete(devicePath);
    for (const device of [...announcedDevices.values()]) {
      if (device.devAddr === devicePath) withdrawDevice(device);
    }
    vendorListeners.get(devicePath)?.destory();
    vendorListeners.delete(devicePath);
    dongleSessions.get(devicePath)?.destory();
    dongleSessions.delete(devicePath);
  }
}

export const deviceManager = DeviceManager.getInstance();
