import type { Progress } from '#base/download';
import { isRecord, textOr } from '#base/unknownData';
import { APPVersion, builtInVersionInfo } from '../build/versions';
import { compareIotManagerVersion } from '../iot/version';
import { notify } from '../notify';
import { shellBridge } from '../platform/desktop';
import type { DriverUpdateRequest, PlatformName } from '../platform/shellBridge';
import { checked } from './apiResult';
import type { FirmwarePackage } from './firmwarePackage';
import { downloadBase, downloadBytes, postVersionApi } from './transport';

export interface FirmwareVersionInfo {
  /** Where the package lies below `downloadBase`. */
  file_path: string;
  /** The versions of its images, see `versionTokens`. */
  version_str: string;
  lowest_app_version_str?: string;
}

/** The main firmware's version, then one token with a tag such as "rfv" for each further image. */
export const versionTokens = (versionText: string) => versionText.split('_').filter(Boolean);

function readVersionInfo(info: unknown): FirmwareVersionInfo | undefined {
  if (!isRecord(info)) return undefined;
  const { file_path, version_str, lowest_app_version_str } = info;
  if (typeof file_path !== 'string' || typeof version_str !== 'string') return undefined;
  return { file_path, version_str, lowest_app_version_str: textOr(lowest_app_version_str, undefined) };
}

/** Ask before the download. True, with an error toast, when the package needs a newer application. */
export function refuseIfAppTooOld({ lowest_app_version_str: lowest = '' }: FirmwareVersionInfo): boolean {
  // The web edition has no version file: its version is the one it was built with.
  const own = APPVersion || builtInVersionInfo.APPVersion;
  const isTooOld = /^\d+(\.\d+)*$/.test(lowest) && compareIotManagerVersion(lowest, own) > 0;
  if (isTooOld) notify('error', '当前固件版本过低');
  return isTooOld;
}

/** Any host does: only the path counts, and the desktop page's `downloadBase` has none. */
const downloads = 'https://host/downloads/';

/**
 * The service may name a path that is encoded already, or that has a query. Undefined when it would lead out of the
 * downloads, also where a server takes an encoded slash for a plain one.
 */
function packageAddress(path: string): string | undefined {
  const { href } = new URL(downloads + path);
  const decoded = new URL(downloads + path.replace(/%2f|%5c/gi, '/'));
  if (![href, decoded.href].every((address) => address.startsWith(downloads))) return undefined;
  return `${downloadBase}/${href.slice(downloads.length)}`;
}

/** The calls of the version service and its downloads. */
export const UpgradeApi = {
  /** Nothing in the application calls it. */
  getAppVersion: (company: string) => postVersionApi('/get_app_version', { company }),

  getIotVersion: (sys_type: string) => postVersionApi('/get_iot_version', { sys_type }),

  /** `isRefusal` of the result tells "there is no firmware" from a failed query. */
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

  /**
   * Replaces the files of the desktop application. On false they are as they were.
   * Nothing in the application calls it.
   */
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
