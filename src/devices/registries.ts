import { deviceAttachBus } from './buses';
import type { DongleSession } from './dongleSession';
import type { DeviceRecord } from './types';

/** Devices announced with "add", one entry for each until it leaves. */
export const announcedDevices = new Map<string, DeviceRecord>();

/** Receivers by device path. */
export const dongleSessions = new Map<string, DongleSession>();

/** The interfaces of boot loaders by device path, also those that the catalogue has no entry for. */
export const bootInterfaces = new Map<string, Pick<DeviceRecord, 'filter' | 'thid'>>();

const announceKey = (id: number, devicePath: string) => `${id}-${devicePath}`;

/** False when the device was announced before. */
export function registerDevice(record: DeviceRecord): boolean {
  const key = announceKey(record.id, record.devAddr);
  if (announcedDevices.has(key)) return false;
  announcedDevices.set(key, record);
  return true;
}

export function announceDevice(record: DeviceRecord, battery?: number): void {
  if (registerDevice(record)) deviceAttachBus.next({ type: 'add', deviceType: record, battery });
}

/** Finds devices again after a firmware upgrade made them leave and come back. */
export const DeviceFinder = {
  findSameDevice: (devAddr: string, id: number): DeviceRecord | undefined =>
    announcedDevices.get(announceKey(id, devAddr)),

  /**
   * Returns the search for the boot loader that a device is about to become. Those that are there now belong to other
   * devices, and of two that come neither is known to be the right one.
   */
  watchBootDevices(device: DeviceRecord): () => DeviceRecord | undefined {
    const earlier = new Set(bootInterfaces.keys());
    return () => {
      const [only, second] = [...bootInterfaces].filter(([path]) => !earlier.has(path));
      return only && !second ? { ...device, ...only[1], devAddr: only[0] } : undefined;
    };
  },
};
