import { deviceManager } from '#devices/deviceManager';
import { DJ, 灯光设置, 灯带设置 } from '#devices/dj';
import { offersTopDeadZone } from '#devices/firmware';
import { removeLightSettings, removeSideLightSettings } from '#devices/lightStorage';
import { removeStabilisation } from '#devices/stabilisationStorage';
import type { DeviceFirmwareVersions, DeviceKind } from '#devices/types';
import { BuildCompany, isDesktopBuild, NoAiAssistantCompanies } from '#services/build/buildCompany';
import { InitResult, iotManager } from '#services/iot/iotManager';
import { localAccess } from '#services/localAccess';
import { wakeViews } from './frameTicker';
import type { AppStore } from './index';
import { postKeyChange } from './keyData/pendingChanges';
import { quickKeybindingDeviceIds, quickKeybindingSwitchNames, switchNames } from './modelLists';

/** The devices seen since the page started, the current one, and what can be asked of it. */
export interface Devices {
  /** Device key ("<id>_<devAddr>") to record, in order of arrival. A record stays when its device leaves. */
  deviceDic: Map<string, DJ>;
  currentDeviceIdAddr: string | undefined;
  /**
   * Key of the device that the user has turned to. Any other in its boot loader makes way, since its page has no way
   * back.
   */
  chosenDeviceIdAddr: string | undefined;
  /** The current device took another one's place by itself, which the user may not have noticed yet. */
  isNewcomer: boolean;
  /** Nothing in the application reads it: `getCurrentDevice` is called instead. */
  readonly currentDevice: DJ;
  /** A device is on show. It may be away for a moment. */
  readonly isDeviceConnected: boolean;
  /** Nothing in the application reads it. */
  readonly isNoActualDeviceConnected: boolean;
  /** Keys of the devices whose first read is still running. */
  初始化设备列表: string[];
  isInitializingDevice: boolean;
  /** An automatic connection is being made. */
  isAutoConnecting: boolean;
  isShowReadDeviceConfigPrompt: boolean;

  readonly isDeviceInWirelessMode: boolean;
  readonly isInWirelessMode: boolean;
  readonly isBootDevice: boolean;
  readonly switchDisplayText: Readonly<Record<string, string>>;

  /** Key of the current device, "offline" when none is on show. */
  getCurrentDeviceIdAddr(): string;
  /** Record of the current device; without one a placeholder whose groups hold their defaults. */
  getCurrentDevice(): DJ;
  getCurrentDeviceId(): number | undefined;
  /** Records of the devices that are online, in order of arrival. */
  getCurrentDeviceList(): DJ[];
  setCurrentDeviceIdAddr(id: number, devAddr: string): void;
  /**
   * To be told of each device that comes, leaves, falls asleep or wakes. The current one keeps its place while it is
   * away for a moment. Only then does another take it.
   */
  followDevices(changed?: DJ): void;
  handleSwitchDevice(key: string): Promise<void>;
  handleAutoConnectDevice(): Promise<void>;
  /** Opens the browser's list of devices. True when a new one was chosen; its record follows once it has answered. */
  handleRequestDevice(): Promise<boolean>;
  读取设备配置(): void;
  恢复出厂设置(): void;
  getFirmwareVersionDisplayStringFromDevice(): string;
  isSupportTopDeadZone(): boolean;
  isSupportQuickKeybindings(): boolean;
  isNoAIAssistant(): boolean;
  /** Company of the build, attached to shared works and used to filter stored ones. */
  getCurrentCompany(): string;
}

const OFFLINE = 'offline';

/** Milliseconds for which a device keeps its place: some restart for a new report rate, or go over to their cable. */
const ABSENCE = 5000;

export const deviceKey = (id: number, devAddr: string): string => `${id}_${devAddr}`;

export const recordKey = ({ deviceType: { id = 0, devAddr = '' } }: DJ): string => deviceKey(id, devAddr);

/** Can take the place of a device that sleeps. A receiver or a boot loader can't: nothing would lead back. */
export const isAwakeForUser = ({ isOnline, isSleep, deviceType }: DJ): boolean =>
  isOnline && !isSleep && deviceType.type !== 'dongle' && !deviceType.isBoot;

/** Takes the place of one that stays away: best an awake device, at worst a boot loader, and if possible of its model. */
function successor(online: readonly DJ[], last: DJ | undefined): DJ | undefined {
  const usable = online.filter(({ deviceType }) => !deviceType.isBoot);
  const best = [online.filter(isAwakeForUser), usable].find(({ length }) => length > 0) ?? online;
  const isOfModel = ({ deviceType }: DJ) => deviceType.id === last?.deviceType.id;
  return best.find((record) => record === last) ?? best.find(isOfModel) ?? best[0];
}

type SwitchNames = Readonly<Record<string, string>>;

const zeplSwitchNames: SwitchNames = { ...switchNames, 磁玉: '翠玉' };

// Read on every redraw, and a model's own names never change.
const modelSwitchNames = new WeakMap<SwitchNames, SwitchNames>();
const switchNamesWith = (own: SwitchNames): SwitchNames => {
  const names = modelSwitchNames.get(own) ?? { ...switchNames, ...own };
  modelSwitchNames.set(own, names);
  return names;
};

const radioNames: Readonly<Partial<Record<DeviceKind, string>>> = {
  keyboard: 'KeyboardV',
  mouse: 'MouseV',
  dongle: 'DongleV',
};

function versionText(part: string, version: number, kind: DeviceKind | undefined): string | undefined {
  const hex = version.toString(16);
  switch (part as keyof DeviceFirmwareVersions) {
    case 'usb':
      // Reading stops at the first letter: 0x1A5 is V1.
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

/** Drops what the application remembers of a device's settings beside its keys, as a factory reset asks. */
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
  /** Runs while the device on show is away and keeps its place. */
  let absence: ReturnType<typeof setTimeout> | undefined;

  const endAbsence = () => {
    absence = undefined;
    store.followDevices();
    // With the pointer at rest the lock would last a second longer.
    wakeViews();
  };

  const isOnShow = (record: DJ) =>
    record.isOnline &&
    !record.isSleep &&
    (!record.deviceType.isBoot || recordKey(record) === store.chosenDeviceIdAddr);

  /** The cable tells of a wireless device before its radio falls silent. Any other connection has to be a new one. */
  const findReturned = ({ deviceType: last }: DJ, changed?: DJ) =>
    store.getCurrentDeviceList().find((record) => {
      const { id, isBoot, connect } = record.deviceType;
      const mayBeSame = record === changed || (last.connect !== 'usb' && last.connect !== connect);
      return id === last.id && mayBeSame && !record.isSleep && !isBoot;
    });

  /** Keys that were selected on the last device would take on this one what was meant for them there. */
  const dropSelection = () => store.reset_键盘状态_UI层();

  /**
   * The editors' layer numbers, pictures and steps to undo were made for the device that has left. Not a whole page
   * reset: a loose cable would cost the user the choices of light sync.
   */
  const renewEditors = () => {
    dropSelection();
    store.state_lightCustomizationPage = store.createLightCustomizationPageState();
    store.shouldUpdateKeyboardColors = false;
    store.state_screenSettingsPage = store.createScreenSettingPageState();
  };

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
    currentDeviceIdAddr: undefined,
    chosenDeviceIdAddr: undefined,
    isNewcomer: false,
    get currentDevice() {
      return store.getCurrentDevice();
    },
    get isDeviceConnected() {
      return store.getCurrentDeviceIdAddr() !== OFFLINE;
    },
    get isNoActualDeviceConnected() {
      return !store.isDeviceConnected;
    },
    初始化设备列表: [],
    isInitializingDevice: false,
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
      const { id, company, other } = store.getCurrentDevice().deviceType;
      if (other?.specialSwitchDisplayName) return switchNamesWith(other.specialSwitchDisplayName);
      if (id !== undefined && quickKeybindingDeviceIds.has(id)) return quickKeybindingSwitchNames;
      return company === 'ZEPL' ? zeplSwitchNames : switchNames;
    },

    getCurrentDeviceIdAddr() {
      const key = store.currentDeviceIdAddr ?? OFFLINE;
      const record = store.deviceDic.get(key);
      return record && (record.isOnline || absence) ? key : OFFLINE;
    },
    // The look-up above names a key that is there.
    getCurrentDevice: () => store.deviceDic.get(store.getCurrentDeviceIdAddr()) as DJ,
    getCurrentDeviceId: () => store.getCurrentDevice().deviceType.id,
    getCurrentDeviceList: () => [...store.deviceDic.values()].filter((record) => record.isOnline),
    setCurrentDeviceIdAddr(id, devAddr) {
      const key = deviceKey(id, devAddr);
      if (!store.deviceDic.has(key)) return;
      const last = store.currentDeviceIdAddr;
      store.currentDeviceIdAddr = key;
      if (last !== undefined && last !== key) renewEditors();
      // The device may be the same and its record new.
      store.takeDrawingAlong();
    },
    followDevices(changed) {
      const last = store.deviceDic.get(store.currentDeviceIdAddr ?? OFFLINE);
      const found = last && (isOnShow(last) ? last : findReturned(last, changed));
      // Whoever comes back from a break may touch the mouse first, and go on with the keyboard that still sleeps.
      const mayReturn = absence || (changed && (changed === last || last?.isOnline));
      if (!found && mayReturn && !last?.deviceType.isBoot) {
        absence ??= setTimeout(endAbsence, ABSENCE);
        return;
      }
      clearTimeout(absence);
      absence = undefined;
      const next = found ?? successor(store.getCurrentDeviceList(), last);
      if (!next) return;
      if (!found && last?.isAway) store.isNewcomer = next !== last && next !== changed;
      const { chosenDeviceIdAddr: chosen = '' } = store;
      // One that came back while another was on show is no longer the user's choice.
      if (store.deviceDic.get(chosen)?.isOnline && chosen !== recordKey(next))
        store.chosenDeviceIdAddr = undefined;
      const { id = 0, devAddr = '' } = next.deviceType;
      store.setCurrentDeviceIdAddr(id, devAddr);
    },

    async handleSwitchDevice(key) {
      const record = store.deviceDic.get(key);
      if (!record?.isOnline || key === store.getCurrentDeviceIdAddr()) return;
      store.currentDeviceIdAddr = key;
      store.isNewcomer = false;
      postKeyChange(record, '切换设备', []);
      dropSelection();
      store.resetAllPageState();
      store.followDevices(record);
    },

    async handleAutoConnectDevice() {
      deviceManager.setHIDConnectMethod(store.isUseIotSDK ? 'proto' : 'web');
      // The call that starts the services also looks for the devices.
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
