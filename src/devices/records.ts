import {
  ExclusiveCompanies,
  HiddenDisplayNames,
  isExclusiveCompanyBuild,
} from '#services/build/buildCompany';
import { deviceFilters } from '#services/hid/filters';
import type { HidDeviceRef, HidInterfaceRecord } from '#services/hid/handle';
import { BootHelperDevices, SupportedDevices } from './catalogue';
import type {
  ConnectKind,
  DeviceCatalogueEntry,
  DeviceKind,
  DeviceRecord,
  DongleDeviceRecord,
  KeyboardDeviceRecord,
  MouseDeviceRecord,
} from './types';

/** How a device is connected, and the fields of its catalogue entry, if any. */
export interface DeviceRecordInit extends Partial<Omit<DeviceCatalogueEntry, 'id' | 'type'>> {
  id: number;
  isExclusive: boolean;
  connect: ConnectKind;
  deviceType: DeviceKind;
  filter: HidInterfaceRecord;
  thid: HidDeviceRef;
  name: string;
  displayName: string;
  company: string;
}

function deviceRecord(init: DeviceRecordInit): DeviceRecord {
  const { filter } = init;
  return {
    isBoot: false,
    type: init.deviceType,
    vid: filter.vendorId,
    pid: filter.productId,
    usage: filter.usage,
    usagePage: filter.usagePage,
    interfaceNumber: filter.interfaceNumber,
    reports: filter.reports,
    devAddr: filter.devicePath,
    dongleVersion: {},
    version: {},
    ...init,
  };
}

/** The maximum report rate depends on the interface, not on the model: some receivers are slower than others. */
const highestRate = ({ vendorId, productId }: HidInterfaceRecord) =>
  deviceFilters.find((entry) => entry.vendorId === vendorId && entry.productId === productId)?.reportRate;

export function keyboardRecord(init: DeviceRecordInit): KeyboardDeviceRecord {
  return {
    keyLayout: 'Common104',
    layer: 1,
    fnSysLayer: { win: 0 },
    ...deviceRecord(init),
    type: 'keyboard',
    reportRate: highestRate(init.filter),
  };
}

/** Finds a model by its reported ID. Skips models hidden by `ExclusiveCompanies` and `HiddenDisplayNames`. */
export function findRecognisedEntry(
  id: number,
  entries: readonly DeviceCatalogueEntry[] = SupportedDevices,
  hiddenCompanies: readonly string[] = isExclusiveCompanyBuild ? [] : ExclusiveCompanies,
): DeviceCatalogueEntry | undefined {
  return entries.find(
    (entry) =>
      entry.id === id &&
      !hiddenCompanies.includes(entry.company) &&
      !HiddenDisplayNames.has(entry.displayName),
  );
}

const MAKER = 0x3151;

const bootEntry = (vid: number, pid: number) =>
  BootHelperDevices.find((entry) => entry.vid === vid && entry.pid === pid);

/** USB product IDs of devices with damaged firmware, which report the ID 0xFFFFFFFF, and of their boot loaders. */
const bootProductOfDamaged = new Map([
  [0x402a, 0x402b],
  [0x402d, 0x402e],
  [0x5007, 0x402e],
]);

/** Boot loaders that use another product's catalogue entry, by USB product ID. */
const sharedBootProducts = new Map([
  [0x5046, 0x503e],
  [0x5044, 0x503b],
]);

/** Entry of the oldest boot loader. The maker's boot loaders that aren't in the catalogue use this entry, too. */
const legacyBootEntry = bootEntry(0x0461, 0x4001);

function entryOfBootLoader({ vendorId, productId }: HidInterfaceRecord): DeviceCatalogueEntry | undefined {
  if (vendorId === MAKER)
    return bootEntry(MAKER, sharedBootProducts.get(productId) ?? productId) ?? legacyBootEntry;
  const entry = bootEntry(vendorId, productId);
  return entry === legacyBootEntry ? undefined : entry;
}

/**
 * Returns false for boot loaders with the vendor ID `MAKER` that aren't in the catalogue. They use `legacyBootEntry`,
 * which doesn't tell which firmware they accept.
 */
export const isListedBootLoader = (filter: HidInterfaceRecord): boolean =>
  entryOfBootLoader(filter) !== legacyBootEntry;

export const isBootInterface = ({ type }: Pick<HidInterfaceRecord, 'type'>): boolean =>
  type.startsWith('boot');

/**
 * Whether this is a boot loader for the given kind of device. Check that before an upgrade, because boot loaders accept
 * any firmware. Their catalogue entries don't help: mice are listed as keyboards.
 */
export const isBootLoaderOf = (kind: DeviceKind, { type }: Pick<HidInterfaceRecord, 'type'>): boolean =>
  type.toLowerCase() === `boot${kind}`;

function entryOf(id: number, filter: HidInterfaceRecord): DeviceCatalogueEntry | undefined {
  if (isBootInterface(filter)) return entryOfBootLoader(filter);
  const damaged = id === -1 ? bootProductOfDamaged.get(filter.productId) : undefined;
  return damaged === undefined ? findRecognisedEntry(id) : bootEntry(MAKER, damaged);
}

/** Returns the record for a reported device ID, or undefined if this build doesn't support the device. */
export function createDeviceRecord(
  id: number,
  connect: ConnectKind,
  filter: HidInterfaceRecord,
  thid: HidDeviceRef,
): KeyboardDeviceRecord | MouseDeviceRecord | DongleDeviceRecord | undefined {
  const entry = entryOf(id, filter);
  if (!entry) return undefined;
  const init = { isExclusive: false, connect, deviceType: entry.type, filter, thid, ...entry };
  switch (entry.type) {
    case 'keyboard':
      return keyboardRecord(init);
    case 'mouse':
      return { ...deviceRecord(init), type: 'mouse', reportRate: highestRate(filter) };
    case 'dongle':
      return { ...deviceRecord(init), type: entry.type };
    default:
      return undefined;
  }
}
