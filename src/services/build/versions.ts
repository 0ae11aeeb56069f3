import { isRecord, parseJson } from '#base/unknownData';
import { shellBridge } from '../platform/desktop';
import type { ShellInfo } from '../platform/shellBridge';
import { Platform } from './platform';

/** The company's CONFIG.json. */
export interface CompanyConfig {
  company?: string;
  displayName?: string;
  /** Full title of the application. Defaults to the display name followed by " Driver". */
  productName?: string;
  /** Chinese names of the offered languages, in menu order. */
  language?: string | string[];
  currentLanguage?: string;
  noAutoLanguage?: boolean;
  newSingleDriver?: boolean;
  appVersion?: string;
  webIotManagerVersion?: string;
  webIotManagerMacVersion?: string;
}

export const builtInVersionInfo = {
  APPVersion: '3.2.20',
  IOTVersion: '222',
  IOTMacVersion: '217',
  WebIOTVersion: '222',
  WebIOTMacVersion: '217',
  IotManagerVersion: '0.1.6',
  IotManagerMacVersion: '0.1.0',
  WebIotManagerVersion: '0.1.6',
  WebIotManagerMacVersion: '0.1.6',
};

export type VersionInfo = typeof builtInVersionInfo;

/** Returns an empty record if the file is damaged: the application still has to open a window. */
function parseRecord<T extends object>(name: string, text: string): Partial<T> {
  const content = parseJson(text);
  if (isRecord(content)) return content as Partial<T>;
  console.error(`[BuildInfo] ${name} can't be read`);
  return {};
}

export function readCompanyConfig(info: ShellInfo | undefined): CompanyConfig {
  return info ? parseRecord<CompanyConfig>('CONFIG.json', info.companyConfig) : {};
}

export function readVersionInfo(info: ShellInfo | undefined, config: CompanyConfig): VersionInfo {
  if (!info) return { ...builtInVersionInfo, APPVersion: '', IOTVersion: '', IOTMacVersion: '' };
  const versions = {
    ...builtInVersionInfo,
    ...parseRecord<VersionInfo>('APPVersion.json', info.versionRecord),
  };
  return {
    ...versions,
    APPVersion: config.appVersion || versions.APPVersion,
    WebIotManagerVersion: config.webIotManagerVersion || versions.WebIotManagerVersion,
    WebIotManagerMacVersion: config.webIotManagerMacVersion || versions.WebIotManagerMacVersion,
  };
}

/** Empty in the web edition, which doesn't read CONFIG.json. */
export const companyConfig = readCompanyConfig(shellBridge?.info);

/** @public */
export const versionInfo = readVersionInfo(shellBridge?.info, companyConfig);

export const { APPVersion } = versionInfo;

/** @public */
export const { IOTVersion, IOTMacVersion, WebIOTVersion, WebIOTMacVersion } = versionInfo;

/** @public */
export const { IotManagerVersion, IotManagerMacVersion, WebIotManagerVersion, WebIotManagerMacVersion } =
  versionInfo;

export function getAppDirectoryIotManagerVersion(): string {
  return Platform.platform === 'mac' ? IotManagerMacVersion : IotManagerVersion;
}

/** Oldest IoT manager version for which the web edition offers no update. */
export function getWebIotManagerVersion(): string {
  return Platform.platform === 'mac' ? WebIotManagerMacVersion : WebIotManagerVersion;
}
