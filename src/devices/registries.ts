import type { HidInterfaceRecord } from '#services/hid/handle';
import { deviceAttachBus } from './buses';
import type { DongleSession } from './dongleSession';
import { isBootLoaderOf } from './records';
import type { DeviceRecord } from './types';
import { forgetUpgrades } from './unfinishedUpgrades';

/** Devices announced with "add", one entry for each until it leaves. */
export const announcedDevices = new Map<string, DeviceRecord>();

/** Receivers by device path. */
export const dongleSessions = new Map<string, DongleSession>();

/** The interfaces of boot loaders by device path, also those that the catalogue has no entry for. */
export const bootInterfaces = new Map<string, BootInterface>();

type BootInterface = Pick<DeviceRecord, 'filter' | 'thid'>;

/** All that have come so far, those included that have left again. */
const bootArrivals: HidInterfaceRecord[] = [];

/** The same for interfaces of every kind. */
const arrivals: HidInterfaceRecord[] = [];

export const noteArrival = (filter: HidInterfaceRecord) => void arrivals.push(filter);

export function addBootInterface(arrived: BootInterface): void {
  bootArrivals.push(arrived.filter);
  bootInterfaces.set(arrived.filter.devicePath, arrived);
  // From now on nobody knows which of them an upgrade has left behind, also when one has gone.
  if (DeviceFinder.isOneOfSeveralStranded(arrived.filter)) forgetUpgrades();
}

/** A boot loader may show every collection that is listed for it, but each of them only once. */
const isOneDevice = (interfaces: readonly HidInterfaceRecord[]) =>
  new Set(interfaces.map(({ vendorId, productId }) => `${vendorId}-${productId}`)).size === 1 &&
  new Set(interfaces.map(({ usage, usagePage }) => `${usage}-${usagePage}`)).size === interfaces.length;

const kindOf = ({ type }: HidInterfaceRecord) => type.toLowerCase().replace('boot', '');

const announceKey = (id: number, devicePath: string) => `${id}-${devicePath}`;

/** False when the device was announced before. */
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

/** Finds devices again after a firmware upgrade made them leave and come back. */
export const DeviceFinder = {
  findSameDevice: (devAddr: string, id: number): DeviceRecord | undefined =>
    announcedDevices.get(announceKey(id, devAddr)),

  /**
   * Returns the search for a device that is restarting, where the system names an interface anew each time it comes. Of
   * two equal ones that come neither is known to be the right one, also when one has left again.
   */
  watchReturn({ id, filter: { vendorId, productId, type } }: DeviceRecord): () => DeviceRecord | undefined {
    // Their interfaces may be told again meanwhile.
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

  /** Whether another device of the same kind is there that can't tell its model either. */
  isOneOfSeveralStranded(filter: HidInterfaceRecord): boolean {
    const kind = kindOf(filter);
    const nameless = [...announcedDevices.values()].filter(({ id }) => id < 0);
    const filters = [...nameless, ...bootInterfaces.values()].map((one) => one.filter);
    return !isOneDevice([...new Set([filter, ...filters])].filter((one) => kindOf(one) === kind));
  },

  /**
   * Returns the search for the boot loader that a device is about to become. Those that are there now belong to other
   * devices, and of two that come neither is known to be the right one, also when one has left again.
   */
  watchBootDevices(device: DeviceRecord): () => DeviceRecord | undefined {
    const earlier = new Set(bootInterfaces.keys());
    const before = bootArrivals.length;
    return () => {
      // Of two interfaces the one that stands for the device: there, other programs offer to rescue it.
      const [found] = [...bootInterfaces.values()]
        .filter(({ filter }) => !earlier.has(filter.devicePath))
        .sort((one, other) => other.filter.usagePage - one.filter.usagePage);
      if (!found || !isOneDevice(bootArrivals.slice(before)) || !isBootLoaderOf(device.type, found.filter))
        return undefined;
      return { ...device, ...found, devAddr: found.filter.devicePath };
    };
  },
};
