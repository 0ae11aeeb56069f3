import type { Progress } from '#base/download';
import { isRecord, textOr } from '#base/unknownData';
import { APPVersion, builtInVersionInfo } from '../build/versions';
import { compareIotManagerVersion } from '../iot/version';
import { shellBridge } from '../platform/desktop';
import type { DriverUpdateRequest, PlatformName } from '../platform/shellBridge';
import { checked } from './apiResult';
import type { FirmwarePackage } from './firmwarePackage';
import { downloadBase, downloadBytes, postVersionApi } from './transport';

export interface FirmwareVersionInfo {
  /** Path of the package below `downloadBase`. */
  file_path: string;
  /** Versions of the images in the package, see `versionTokens`. */
  version_str: string;
  lowest_app_version_str?: string;
}

/** Splits a text such as "v305_rfv2": first the main firmware's version, then the tagged versions of other images. */
export const versionTokens = (versionText: string) => versionText.split('_').filter(Boolean);

function readVersionInfo(info: unknown): FirmwareVersionInfo | undefined {
  if (!isRecord(info)) return undefined;
  const { file_path, version_str, lowest_app_version_str } = info;
  if (typeof file_path !== 'string' || typeof version_str !== 'string') return undefined;
  return { file_path, version_str, lowest_app_version_str: textOr(lowest_app_version_str, undefined) };
}

/** Whether the package needs a newer application. */
export function isAppTooOld({ lowest_app_version_str: lowest = '' }: FirmwareVersionInfo): boolean {
  // `APPVersion` is empty in the web edition, which has no version file.
  const own = APPVersion || builtInVersionInfo.APPVersion;
  return /^\d+(\.\d+)*$/.test(lowest) && compareIotManagerVersion(lowest, own) > 0;
}

/**
 * Stands in for `downloadBase` to resolve paths: `URL` needs a host, which `downloadBase` lacks in the desktop edition.
 */
const downloads = 'https://host/downloads/';

/**
 * Returns a package's download URL, or undefined for path traversal, even with encoded slashes. `path` may already be
 * percent-encoded or have a query.
 */
function packageAddress(path: string): string | undefined {
  const { href } = new URL(downloads + path);
  const decoded = new URL(downloads + path.replace(/%2f|%5c/gi, '/'));
  if (![href, decoded.href].every((address) => address.startsWith(downloads))) return undefined;
  return `${downloadBase}/${href.slice(downloads.length)}`;
}

export const UpgradeApi = {
  /** Public API, unused here. */
  getAppVersion: (company: string) => postVersionApi('/get_app_version', { company }),

  getIotVersion: (sys_type: string) => postVersionApi('/get_iot_version', { sys_type }),

  /** On failure, `isRefusal(result)` tells whether there is no firmware (true) or the query failed (false). */
  getFwVersion: async (dev_id: number) =>
    checked(await postVersionApi('/get_fw_version', { dev_id }), readVersionInfo),

  /** Undefined when the download fails; rejects when the package can't be unpacked. */
  async downloadAllDevUpgradeFile(info: FirmwareVersionInfo): Promise<FirmwarePackage | undefined> {
    const address = packageAddress(info.file_path);
    const body = address && (await downloadBytes(address)).data;
    if (!body) return undefined;
    const { unpackFirmware } = await import('./firmwarePackage');
    return unpackFirmware(body, versionTokens(info.version_str).length);
  },

  /** Public API, unused here. Updates the desktop application; returns false if its files are unchanged. */
  async upgradeSoftware(
    platform: PlatformName,
    packagePath: string,
    driver: DriverUpdateRequest | undefined,
    onProgress: Progress,
  ): Promise<boolean> {
    if (!shellBridge) return false;
    const unsubscribe = shellBridge.events.onUpdateProgress(onProgress);
    return shellBridge.installUpdate({ platform, packagePath, driver }).finally(unsubscribe);
  },
};
