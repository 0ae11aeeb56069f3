import { isBootInterface, isBootLoaderOf, isListedBootLoader } from '#devices/records';
import type { DeviceCatalogueEntry, DeviceRecord, ShownDeviceRecord } from '#devices/types';
import { resolveDeviceHandler } from '#profiles/resolveDeviceHandler';
import { UpgradableSession } from '#protocol/boot/upgradableSession';

/** A device in its boot loader as the model that its user says it is. */
export const recordAsModel = (device: DeviceRecord, model: DeviceCatalogueEntry): DeviceRecord => ({
  ...device,
  ...model,
});

/** Not the empty record of no device. */
const isThere = (device: ShownDeviceRecord): device is DeviceRecord => device.thid !== undefined;

/** Rejects when the classes of the devices can't be loaded. */
async function takesFirmwareOf(device: DeviceRecord, model: DeviceCatalogueEntry): Promise<boolean> {
  const records = [device, recordAsModel(device, model)];
  const [helper, own] = await Promise.all(records.map(resolveDeviceHandler));
  helper?.destory();
  own?.destory();
  if (!helper || !own) throw new Error(`The firmware of ${model.displayName} isn't known`);
  return UpgradableSession.canBootLoaderTake(helper, own);
}

/**
 * Whether a device that has to be rescued can be of this model. A boot loader would write and confirm any image, so an ID
 * that was mistyped has to be found out before. One that the catalogue doesn't list tells no more than its kind.
 */
export async function canBeModel(device: ShownDeviceRecord, model: DeviceCatalogueEntry): Promise<boolean> {
  if (!isThere(device)) return false;
  const { filter } = device;
  // Only its radio is stuck. The image for another model's would be written just as readily.
  if (!isBootInterface(filter)) return filter.type === model.type && takesFirmwareOf(device, model);
  if (!isBootLoaderOf(model.type, filter)) return false;
  return !isListedBootLoader(filter) || takesFirmwareOf(device, model);
}
