import { isRecord, textOr } from '#base/unknownData';
import { tryAwait } from '#base/waiting';
import type { FirmwareUpgradePart, ShownDeviceRecord } from '#devices/types';
import type { TextKey } from '#i18n/text';
import { isRefusal } from '#services/cloud/apiResult';
import type { FirmwarePackage } from '#services/cloud/firmwarePackage';
import { refuseIfAppTooOld, UpgradeApi, versionTokens } from '#services/cloud/upgradeApi';
import type { ToastType } from '#services/streams';
import { newerKnownParts, newerParts, offeredParts, recoveryParts } from './upgradeLists';

/** The parts to write, or what to tell the user instead. Neither: the user has been told. */
export interface FirmwareOffer {
  parts?: FirmwareUpgradePart[];
  notice?: readonly [ToastType, TextKey];
}

const error = (text: TextKey): FirmwareOffer => ({ notice: ['error', text] });
const upToDate: FirmwareOffer = { notice: ['info', '当前设备固件为最新无需升级'] };

type Download =
  | { failure: 'no firmware' | 'query failed' | 'app too old' | 'no package' }
  | { failure?: undefined; versionText: string; images: FirmwarePackage };

async function download(deviceId: number): Promise<Download> {
  const reply = await UpgradeApi.getFwVersion(deviceId);
  const info = reply.data;
  if (!info) return { failure: isRefusal(reply) ? 'no firmware' : 'query failed' };
  if (versionTokens(info.version_str).length === 0) return { failure: 'no package' };
  if (refuseIfAppTooOld(info)) return { failure: 'app too old' };
  const [images] = await tryAwait(UpgradeApi.downloadAllDevUpgradeFile(info));
  return images?.fw ? { versionText: info.version_str, images } : { failure: 'no package' };
}

export async function findUpgradeList(device: ShownDeviceRecord): Promise<FirmwareUpgradePart[] | undefined> {
  if (device.connect !== 'usb' || device.id === undefined) return undefined;
  const found = await download(device.id);
  const parts = found.failure ? [] : newerKnownParts(offeredParts(found.versionText, found.images), device);
  return parts.length > 0 ? parts : undefined;
}

export async function findUpgrade(device: ShownDeviceRecord): Promise<FirmwareOffer> {
  if (device.connect !== 'usb') return error('升级模式只能在有线模式下进行');
  if (device.id === undefined) return error('获取不到版本');
  const found = await download(device.id);
  if (found.failure === 'app too old') return {};
  if (found.failure) return found.failure === 'no firmware' ? upToDate : error('获取不到版本');
  const parts = newerParts(offeredParts(found.versionText, found.images), device);
  if (!parts) return error('设备版本读取异常');
  return parts.length > 0 ? { parts } : upToDate;
}

export async function findRecovery(device: ShownDeviceRecord, typedId: string): Promise<FirmwareOffer> {
  // Over the radio the image would end up in the receiver.
  if (device.connect !== 'usb') return error('升级模式只能在有线模式下进行');
  if (/\D/.test(typedId)) return error('未找到当前可升级的固件请检查ID');
  const found = await download(Number(typedId));
  if (found.failure === 'app too old') return {};
  if (found.failure) {
    return error(found.failure === 'no package' ? '获取不到版本' : '未找到当前可升级的固件请检查ID');
  }
  const parts = device.isBoot ? recoveryParts(found.images, device) : [];
  return parts.length > 0 ? { parts } : error('未找到当前可升级的固件');
}

/** The newest version of the local services for a system. */
export async function findServiceVersion(system: string): Promise<string | undefined> {
  const { data } = await UpgradeApi.getIotVersion(system);
  return isRecord(data) ? textOr(data.version_str, undefined) : undefined;
}
