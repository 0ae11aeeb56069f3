import type { HidInterfaceRecord } from '#services/hid/handle';
import { deviceAttachBus } from './buses';
import type { DongleSession } from './dongleSession';
import { isBootInterface, isBootLoaderOf } from './records';
import type { DeviceRecord } from './types';
import { forgetUpgrades } from './unfinishedUpgrades';

/** Connected devices that were published on `deviceAttachBus`, by ID and path. */
export const announcedDevices = new Map<string, DeviceRecord>();

/** Receivers by device path. */
export const dongleSessions = new Map<string, DongleSession>();

/** Connected interfaces of boot loaders by device path, including those without a catalogue entry. */
export const bootInterfaces = new Map<string, BootInterface>();

type BootInterface = Pick<DeviceRecord, 'filter' | 'thid'>;

/** All boot loader interfaces that have connected so far, including those that have disconnected again. */
const bootArrivals: HidInterfaceRecord[] = [];

/** All interfaces of any kind that have connected so far, including those that have disconnected again. */
const arrivals: HidInterfaceRecord[] = [];

export const noteArrival = (filter: HidInterfaceRecord) => void arrivals.push(filter);

export function addBootInterface(arrived: BootInterface): void {
  bootArrivals.push(arrived.filter);
  bootInterfaces.set(arrived.filter.devicePath, arrived);
  // With several boot loaders, nobody knows which one an interrupted upgrade left behind, even after one disconnects.
  if (DeviceFinder.isOneOfSeveralStranded(arrived.filter)) forgetUpgrades();
}

/** Whether all interfaces can belong to one boot loader: they have the same USB IDs, and each HID usage occurs once. */
const isOneDevice = (interfaces: readonly HidInterfaceRecord[]) =>
  new Set(interfaces.map(({ vendorId, productId }) => `${vendorId}-${productId}`)).size === 1 &&
  new Set(interfaces.map(({ usage, usagePage }) => `${usage}-${usagePage}`)).size === interfaces.length;

const kindOf = ({ type }: HidInterfaceRecord) => type.toLowerCase().replace('boot', '');

const announceKey = (id: number, devicePath: string) => `${id}-${devicePath}`;

export function registerDevice(device: DeviceRecord): boolean {
  const key = announceKey(device.id, device.devAddr);
  if (announcedDevices.has(key)) return false;
  announcedDevices.set(key, device);
  return true;
}

export function announceDevice(device: DeviceRecord, battery?: number): void {
  if (registerDevice(device)) deviceAttachBus.next({ type: 'add', deviceType: device, battery });
}

export function withdrawDevice(device: DeviceRecord): void {
  announcedDevices.delete(announceKey(device.id, device.devAddr));
  deviceAttachBus.next({ type: 'remove', deviceType: device });
}

/** Finds a device again after a firmware upgrade, which makes it disconnect and reconnect. */
export const DeviceFinder = {
  findSameDevice: (devAddr: string, id: number): DeviceRecord | undefined =>
    announcedDevices.get(announceKey(id, devAddr)),

  /**
   * Call this while a device restarts, if it may reconnect at another path. The returned function finds the reconnected
   * device, or nothing if several with its USB IDs have connected since: then nobody knows which is the right one.
   */
  watchReturn({ id, filter: { vendorId, productId, type } }: DeviceRecord): () => DeviceRecord | undefined {
    // Exclude the devices that are already connected: their interfaces may be reported again.
    const others = new Set(announcedDevices.keys());
    const earlier = arrivals.length;
    return () => {
      const equal = arrivals
        .slice(earlier)
        .filter((one) => one.vendorId === vendorId && one.productId === productId && one.type === type)
        .map(({ devicePath }) => devicePath)
        .filter((path) => !others.has(announceKey(id, path)));
      const [path, ...more] = new Set(equal);
      return path !== undefined && more.length === 0 ? DeviceFinder.findSameDevice(path, id) : undefined;
    };
  },

  /** Whether another device of the same kind is connected that can't report its model either, such as a boot loader. */
  isOneOfSeveralStranded(filter: HidInterfaceRecord): boolean {
    const kind = kindOf(filter);
    const nameless = [...announcedDevices.values()].filter(({ id }) => id < 0);
    const filters = [...nameless, ...bootInterfaces.values()].map((one) => one.filter);
    return !isOneDevice([...new Set([filter, ...filters])].filter((one) => kindOf(one) === kind));
  },

  /** Returns nothing if several boot loaders are connected. Public API, unused here: use `watchBootDevices`. */
  findBootDevice(): DeviceRecord | undefined {
    const [found, ...more] = [...announcedDevices.values()].filter(({ filter }) => isBootInterface(filter));
    return more.length === 0 ? found : undefined;
  },

  /**
   * Call this before a device restarts into its boot loader. The returned function finds that boot loader, or nothing
   * if several have connected since: then nobody knows which is the right one.
   */
  watchBootDevices(device: DeviceRecord): () => DeviceRecord | undefined {
    const earlier = new Set(bootInterfaces.keys());
    const before = bootArrivals.length;
    return () => {
      // If a boot loader has two interfaces, use the one with the higher usage page: the device is announced with it.
      const [found] = [...bootInterfaces.values()]
        .filter(({ filter }) => !earlier.has(filter.devicePath))
        .sort((one, other) => other.filter.usagePage - one.filter.usagePage);
      if (!found || !isOneDevice(bootArrivals.slice(before)) || !isBootLoaderOf(device.type, found.filter))
        return undefined;
      return { ...device, ...found, devAddr: found.filter.devicePath };
    };
  },
};
