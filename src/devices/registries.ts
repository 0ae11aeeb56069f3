import { deviceAttachBus } from './buses';
import type { DongleSession } from './dongleSession';
import { isBootInterface } from './records';
import type { DeviceRecord } from './types';

/** Devices announced with "add", one entry for each until it leaves. */
export const announcedDevices = new Map<string, DeviceRecord>();

/** Receivers by device path. */
export const dongleSessions = new Map<string, DongleSession>();

export const announceKey = (id: number, devicePath: string) => `${id}-${devicePath}`;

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

  /** The one that came last: others may have waited in their boot loaders for long. */
  findBootDevice: (): DeviceRecord | undefined =>
    [...announcedDevices.values()].findLast((record) => isBootInterface(record.filter)),
};
