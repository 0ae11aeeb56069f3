import { isRecord, textOr } from '#base/unknownData';
import { tryAwait } from '#base/waiting';
import { DeviceCatalogue } from '#devices/catalogue';
import { DeviceFinder } from '#devices/registries';
import type { DeviceCatalogueEntry, FirmwareUpgradePart, ShownDeviceRecord } from '#devices/types';
import { unfinishedUpgrade } from '#devices/unfinishedUpgrades';
import type { TextKey } from '#i18n/text';
import { isRefusal } from '#services/cloud/apiResult';
import type { FirmwarePackage } from '#services/cloud/firmwarePackage';
import { isAppTooOld, UpgradeApi, versionTokens } from '#services/cloud/upgradeApi';
import { messageBus, type ToastType } from '#services/streams';
import { canBeModel } from './rescuedModel';
import { newerKnownParts, newerParts, offeredParts, recoveryParts } from './upgradeLists';

/** The firmware to write, or a message to show instead. Without either, a message has already been shown. */
export interface FirmwareOffer {
  parts?: FirmwareUpgradePart[];
  /** Model that the firmware is for. Only set if the user had to name it. */
  model?: DeviceCatalogueEntry;
  notice?: readonly [ToastType, TextKey];
}

const error = (text: TextKey): FirmwareOffer => ({ notice: ['error', text] });
const upToDate: FirmwareOffer = { notice: ['info', '当前设备固件为最新无需升级'] };
const noVersion = error('获取不到版本');
const appTooOld = error('当前固件版本过低');
const noFirmware = error('未找到当前可升级的固件');

type Download =
  | { failure: 'no firmware' | 'query failed' | 'app too old' | 'no package' }
  | { failure?: undefined; versionText: string; images: FirmwarePackage };

async function download(deviceId: number): Promise<Download> {
  const reply = await UpgradeApi.getFwVersion(deviceId);
  const info = reply.data;
  if (!info) return { failure: isRefusal(reply) ? 'no firmware' : 'query failed' };
  if (versionTokens(info.version_str).length === 0) return { failure: 'no package' };
  if (isAppTooOld(info)) return { failure: 'app too old' };
  const [images] = await tryAwait(UpgradeApi.downloadAllDevUpgradeFile(info));
  if (images?.fw === undefined) return { failure: 'no package' };
  return { versionText: info.version_str, images };
}

export async function findUpgradeList(device: ShownDeviceRecord): Promise<FirmwareUpgradePart[] | undefined> {
  if (device.connect !== 'usb' || device.id === undefined) return undefined;
  const found = await download(device.id);
  const offered = found.failure ? undefined : offeredParts(found.versionText, found.images);
  const parts = offered && newerKnownParts(offered, device);
  return parts?.length ? parts : undefined;
}

export async function findUpgrade(device: ShownDeviceRecord): Promise<FirmwareOffer> {
  if (device.connect !== 'usb') return error('升级模式只能在有线模式下进行');
  if (device.id === undefined) return noVersion;
  const found = await download(device.id);
  if (found.failure === 'app too old') return appTooOld;
  if (found.failure) return found.failure === 'no firmware' ? upToDate : noVersion;
  const offered = offeredParts(found.versionText, found.images);
  if (!offered) return noVersion;
  const parts = newerParts(offered, device);
  if (!parts) return error('设备版本读取异常');
  if (parts.length === 0) return upToDate;
  // Load this now: the upgrade needs it to identify the boot loader, when the site may no longer be reachable.
  await import('#protocol/boot/helpClasses');
  return { parts };
}

/** Returns the ID reported by the device or stored before an interrupted upgrade, or '' if it can't be the device's. */
export async function findRecoveryId(device: ShownDeviceRecord): Promise<string> {
  const { id = 0 } = device;
  const known = id > 0 ? `${id}` : (unfinishedUpgrade() ?? '');
  const model = DeviceCatalogue.getSupportDevById(Number(known));
  return model && (await canBeModel(device, model)) ? known : '';
}

export async function findRecovery(device: ShownDeviceRecord, typedId: string): Promise<FirmwareOffer> {
  // Over radio, the image would be written to the receiver instead.
  if (device.connect !== 'usb') return error('升级模式只能在有线模式下进行');
  if (/\D/.test(typedId)) return error('未找到当前可升级的固件请检查ID');
  const { id = 0 } = device;
  // A device still reports its own ID if only its radio chip is stuck in the boot loader. If the device itself is in
  // its boot loader or damaged, its ID is negative.
  if (id > 0 && id !== Number(typedId)) return error('未找到当前可升级的固件请检查ID');
  // The ID may belong to another device in its boot loader, and this device would accept the wrong firmware, too.
  if (id <= 0 && device.filter && DeviceFinder.isOneOfSeveralStranded(device.filter)) {
    messageBus.next({ type: 'error', message: '只保留要恢复的设备', options: { autoClose: 6000 } });
    return {};
  }
  const model = DeviceCatalogue.getSupportDevById(Number(typedId));
  if (model && !(await canBeModel(device, model))) return noFirmware;
  const found = await download(Number(typedId));
  if (found.failure === 'app too old') return appTooOld;
  if (found.failure) {
    return found.failure === 'no firmware' ? error('未找到当前可升级的固件请检查ID') : noVersion;
  }
  const parts = device.isBoot ? recoveryParts(found.images, device) : [];
  if (!parts) return noVersion;
  return parts.length > 0 ? { parts, model } : noFirmware;
}

/** Returns the newest version of the local services for an operating system. */
export async function findServiceVersion(system: string): Promise<string | undefined> {
  const { data } = await UpgradeApi.getIotVersion(system);
  return isRecord(data) ? textOr(data.version_str, undefined) : undefined;
}
