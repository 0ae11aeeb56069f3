import { isBootInterface, isBootLoaderOf, isListedBootLoader } from '#devices/records';
import type { DeviceCatalogueEntry, DeviceRecord, ShownDeviceRecord } from '#devices/types';
import { resolveDeviceHandler } from '#profiles/resolveDeviceHandler';
import { UpgradableSession } from '#protocol/boot/upgradableSession';

/** Returns the record of a device in its boot loader, with the data of the model that the user named. */
export const recordAsModel = (device: DeviceRecord, model: DeviceCatalogueEntry): DeviceRecord => ({
  ...device,
  ...model,
});

/** Returns false for the empty record that is used without a device. */
const isThere = (device: ShownDeviceRecord): device is DeviceRecord => device.thid !== undefined;

/** Whether the model has the same kind of boot loader as the device. Throws if a device class can't be loaded. */
async function takesFirmwareOf(device: DeviceRecord, model: DeviceCatalogueEntry): Promise<boolean> {
  const records = [device, recordAsModel(device, model)];
  const [helper, own] = await Promise.all(records.map(resolveDeviceHandler));
  helper?.destory();
  own?.destory();
  if (!helper || !own) throw new Error(`The firmware of ${model.displayName} isn't known`);
  return UpgradableSession.canBootLoaderTake(helper, own);
}

/**
 * Whether a device in its boot loader can be of this model. Boot loaders accept any image, so a mistyped ID has to be
 * noticed before the upgrade. For boot loaders that aren't in the catalogue, only the kind of device is checked.
 */
export async function canBeModel(device: ShownDeviceRecord, model: DeviceCatalogueEntry): Promise<boolean> {
  if (!isThere(device)) return false;
  const { filter } = device;
  // Only the radio chip is in its boot loader. It would accept the image for another model's radio, too.
  if (!isBootInterface(filter)) return filter.type === model.type && takesFirmwareOf(device, model);
  if (!isBootLoaderOf(model.type, filter)) return false;
  return !isListedBootLoader(filter) || takesFirmwareOf(device, model);
}
