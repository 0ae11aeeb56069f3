import { deviceManager } from '#devices/deviceManager';
import { DJ, 灯光设置, 灯带设置 } from '#devices/dj';
import { offersTopDeadZone } from '#devices/firmware';
import { removeLightSettings, removeSideLightSettings } from '#devices/lightStorage';
import {
  companySwitchNames,
  quickKeybindingDeviceIds,
  quickKeybindingSwitchNames,
} from '#devices/modelLists';
import { removeStabilisation } from '#devices/stabilisationStorage';
import type { DeviceFirmwareVersions, DeviceKind } from '#devices/types';
import { BuildCompany, isDesktopBuild, NoAiAssistantCompanies } from '#services/build/buildCompany';
import { InitResult, iotManager } from '#services/iot/iotManager';
import { localAccess } from '#services/localAccess';
import type { AppStore } from './index';

/** The devices seen since the page was loaded, and operations and features of the current one. */
export interface Devices {
  /** Records by device key ("<id>_<devAddr>"), in order of connection. A record stays after its device disconnects. */
  deviceDic: Map<string, DJ>;
  /** Device keys of devices that have just connected and are still being read. */
  初始化设备列表: string[];
  readonly isInitializingDevice: boolean;
  isAutoConnecting: boolean;
  isShowReadDeviceConfigPrompt: boolean;

  readonly isDeviceInWirelessMode: boolean;
  readonly isInWirelessMode: boolean;
  readonly isBootDevice: boolean;
  /** Names that the device's brand uses for some switch types, by switch type. */
  readonly switchDisplayText: Readonly<Record<string, string>>;

  /** Records of all connected devices, in order of connection. */
  getCurrentDeviceList(): DJ[];
  handleAutoConnectDevice(): Promise<void>;
  /**
   * Opens the browser's device chooser. Returns whether a new device was opened; its record is added later. With the
   * local services, does nothing and returns false.
   */
  handleRequestDevice(): Promise<boolean>;
  读取设备配置(): void;
  恢复出厂设置(): void;
  getFirmwareVersionDisplayStringFromDevice(): string;
  isSupportTopDeadZone(): boolean;
  isSupportQuickKeybindings(): boolean;
  isNoAIAssistant(): boolean;
  /** Company of the build. It is attached to shared works, and filters the community's lists. */
  getCurrentCompany(): string;
}

/** Key of the placeholder record that is used while there is no current device. */
export const OFFLINE = 'offline';

export const deviceKey = (id: number, devAddr: string): string => `${id}_${devAddr}`;

export const recordKey = ({ deviceType: { id = 0, devAddr = '' } }: DJ): string => deviceKey(id, devAddr);

const radioNames: Readonly<Partial<Record<DeviceKind, string>>> = {
  keyboard: 'KeyboardV',
  mouse: 'MouseV',
  dongle: 'DongleV',
};

function versionText(part: string, version: number, kind: DeviceKind | undefined): string | undefined {
  const hex = version.toString(16);
  switch (part as keyof DeviceFirmwareVersions) {
    case 'usb':
      // `parseInt` stops at the first letter: 0x1A5 becomes V1.
      return `V${Number.parseInt(hex, 10) || 0}`;
    case 'rf': {
      const name = kind && radioNames[kind];
      return name && `${name}${kind === 'dongle' ? version : hex}`;
    }
    case 'nordic':
      return `NordicV${hex}`;
    case 'oled':
      return `OLEDV${hex}`;
    case 'mled':
      return `MLEDV${hex}`;
    default:
      return undefined;
  }
}

/** Part of a factory reset: clears the settings that the application stores for the device, apart from its keys. */
export function forgetChoices(record: DJ): void {
  const { id, lightLayout, sideLightLayout, other } = record.deviceType;
  record.磁轴.WASDSwap = false;
  if (id === undefined) return;
  removeStabilisation(id);
  if (!lightLayout) return;
  removeLightSettings(id);
  record.light = new 灯光设置(lightLayout, other);
  if (!sideLightLayout) return;
  removeSideLightSettings(id);
  record.sideLight = new 灯带设置(sideLightLayout, other);
}

export const devices = (store: AppStore): Devices => {
  const startServices = async () => {
    store.isOpenedIot = 'ing';
    const result = await iotManager.initialization().catch(() => InitResult.FAILED);
    const failed = result === InitResult.FAILED;
    store.isOpenedIot = failed ? 'failed' : 'success';
    store.iotPromptType = failed ? '无iot' : undefined;
    store.showDownloadIotPrompt = failed && !localAccess.isBlocked;
  };

  return {
    deviceDic: new Map([[OFFLINE, new DJ({ isOnline: false, name: '离线设备' })]]),
    初始化设备列表: [],
    get isInitializingDevice() {
      return store.初始化设备列表.includes(store.getCurrentDeviceIdAddr());
    },
    isAutoConnecting: false,
    isShowReadDeviceConfigPrompt: false,

    get isDeviceInWirelessMode() {
      const { connect } = store.getCurrentDevice().deviceType;
      return connect === '24g' || connect === 'bt';
    },
    get isInWirelessMode() {
      return store.isDeviceInWirelessMode;
    },
    get isBootDevice() {
      return store.getCurrentDevice().deviceType.isBoot;
    },
    get switchDisplayText() {
      const { id = 0, company = '', other } = store.getCurrentDevice().deviceType;
      if (other?.specialSwitchDisplayName) return other.specialSwitchDisplayName;
      return quickKeybindingDeviceIds.has(id)
        ? quickKeybindingSwitchNames
        : (companySwitchNames[company] ?? {});
    },

    getCurrentDeviceList: () => [...store.deviceDic.values()].filter((record) => record.isOnline),
    async handleAutoConnectDevice() {
      deviceManager.setHIDConnectMethod(store.isUseIotSDK ? 'proto' : 'web');
      // Another call is starting the services, and will then connect the devices, too.
      if (store.isUseIotSDK && store.isOpenedIot === 'ing') return;
      store.isAutoConnecting = true;
      try {
        if (store.isUseIotSDK && store.isOpenedIot === 'failed') await startServices();
        await deviceManager.autoConnect();
      } finally {
        store.isAutoConnecting = false;
      }
    },
    handleRequestDevice: () => deviceManager.requireDevices(),
    读取设备配置() {
      const record = store.getCurrentDevice();
      if (record.isOnline) record.读取设备状态事件 = 'start_开始调用';
    },

    恢复出厂设置() {
      const record = store.getCurrentDevice();
      if (!record.isOnline) return;
      if (record.恢复默认状态事件 === 'none_调用结束') record.恢复默认状态事件 = 'start_开始调用';
      forgetChoices(record);
      store.state_行程设置 = store.createState_行程设置();
      store.取消选择();
      const { lightLayout, sideLightLayout } = record.deviceType;
      if (lightLayout && sideLightLayout) store.resetAllPageState();
    },

    getFirmwareVersionDisplayStringFromDevice() {
      const { id, type, version } = store.getCurrentDevice().deviceType;
      if (id === undefined || store.isBootDevice) return '';
      const parts = Object.entries(version).map(([part, value]) =>
        value ? versionText(part, value, type) : undefined,
      );
      return [`ID${id}`, ...parts.filter((part) => part !== undefined)].join('_').toUpperCase();
    },
    isSupportTopDeadZone() {
      const { deviceType } = store.getCurrentDevice();
      return deviceType.id !== undefined && offersTopDeadZone(deviceType);
    },
    isSupportQuickKeybindings: () => quickKeybindingDeviceIds.has(store.getCurrentDeviceId() ?? 0),
    isNoAIAssistant: () =>
      isDesktopBuild && NoAiAssistantCompanies.has(store.getCurrentDevice().deviceType.company ?? ''),
    getCurrentCompany: () => BuildCompany.currentCompany,
  };
};
