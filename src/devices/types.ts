import type { FnSystem } from '#keys/keyConfigs';
import type { ReportDescriptor } from '#services/hid/filters';
import type { HidDeviceRef, HidInterfaceRecord } from '#services/hid/handle';
import type { LightCapability } from './lightTypes';
import type { DeviceModelOptions } from './modelOptions';

export type { FnSystem } from '#keys/keyConfigs';
export type { LightCapability, LightSetting, LightTypeName } from './lightTypes';
export type { DeviceModelOptions, ScreenOptions } from './modelOptions';

export type DeviceKind = 'keyboard' | 'mouse' | 'dongle' | 'audio';

/** Wired, Bluetooth, or through a 2.4 GHz receiver. */
export type ConnectKind = 'usb' | 'bt' | '24g';

/** Common or Special, a key count and, for one model's own layout, further words. */
export type KeyLayoutId = `Common${number}` | `Common${number}_${string}` | `Special${string}` | 'Unknown';

/** How many Fn layers the keyboard keeps per host system. */
type FnSystemLayers = Readonly<Partial<Record<FnSystem, number>>>;

export type TravelPrecision = '0.01mm' | '0.005mm' | '0.001mm';

export interface DpiRange {
  readonly count: number;
  readonly max: number;
  readonly min: number;
  readonly delt: number;
}

/** One supported model, or one kind of device that waits in its boot loader. */
export interface DeviceCatalogueEntry {
  readonly id: number;
  readonly vid: number;
  readonly pid: number;
  /** Key of the model's device class. */
  readonly name: string;
  readonly displayName: string;
  readonly type: DeviceKind;
  readonly company: string;
  readonly isBoot?: boolean;
  readonly keyLayout?: KeyLayoutId;
  readonly layer?: number;
  readonly fnSysLayer?: FnSystemLayers;
  readonly magnetism?: boolean;
  readonly lightLayout?: LightCapability;
  readonly sideLightLayout?: LightCapability;
  readonly mouseLayout?: string;
  readonly sensor?: string;
  readonly dpi?: DpiRange;
  readonly other?: DeviceModelOptions;
}

export interface DeviceFirmwareVersions {
  usb?: number;
  rf?: number;
  nordic?: number;
  mled?: number;
  oled?: number;
  flash?: number;
}

/** A recognised device: its model's catalogue entry joined with the way it is reached. */
export interface DeviceRecord {
  /** Runs its boot loader. */
  isBoot: boolean;
  /** Ask the local HID service for exclusive access on every request. */
  isExclusive: boolean;
  id: number;
  connect: ConnectKind;
  type: DeviceKind;
  deviceType: DeviceKind;
  /** The interface through which the device is reached; a receiver's for the devices paired with it. */
  filter: HidInterfaceRecord;
  vid: number;
  pid: number;
  usage: number;
  usagePage: number;
  interfaceNumber?: number;
  reports?: readonly ReportDescriptor[];
  /** The device path; with `id` it tells connected devices apart. */
  devAddr: string;
  thid: HidDeviceRef;
  name: string;
  displayName: string;
  company: string;
  lightLayout?: LightCapability;
  sideLightLayout?: LightCapability;
  other?: DeviceModelOptions;
  /** Versions of the receiver that a 2.4 GHz keyboard sits behind. */
  dongleVersion: DeviceFirmwareVersions;
  version: DeviceFirmwareVersions;
  keyLayout?: KeyLayoutId;
  /** Onboard profiles. */
  layer?: number;
  fnSysLayer?: FnSystemLayers;
  ledLightLayout?: LightCapability;
  /** Highest report rate of the interface in Hz. */
  reportRate?: number;
  magnetism?: boolean;
  magneticSwitchPrecision?: TravelPrecision;
  supportsLightSync?: boolean;
  mouseLayout?: string;
  sensor?: string;
  dpi?: DpiRange;
}

export interface KeyboardDeviceRecord extends DeviceRecord {
  type: 'keyboard';
  keyLayout: KeyLayoutId;
  layer: number;
  fnSysLayer: FnSystemLayers;
}

export interface MouseDeviceRecord extends DeviceRecord {
  type: 'mouse';
}

export interface DongleDeviceRecord extends DeviceRecord {
  type: 'dongle';
}

/** What pages see: a device's record, or an empty one while no device is there. */
export type ShownDeviceRecord = Partial<DeviceRecord> &
  Pick<DeviceRecord, 'isBoot' | 'isExclusive' | 'dongleVersion' | 'version'>;

export interface DeviceAttachEvent {
  type: 'add' | 'remove';
  deviceType: DeviceRecord;
  /** Percent. */
  battery?: number;
}

export interface DeviceStatusEvent {
  type: 'wake' | 'sleep';
  deviceType: DeviceRecord;
  battery: number;
}

/** What a device says by itself. */
export type VendorEventWord =
  | '开始'
  | '停止'
  | '磁轴行程'
  | '麦克风'
  | '重置'
  | '切睡眠'
  | '清屏完成'
  | '音频调整'
  | '切灯效'
  | '切侧灯效'
  | '切换DPI'
  | '切换回报率'
  | '切配置'
  | '切fn配置'
  | '省电模式'
  | '常规模式'
  | '切MAC'
  | '切WIN'
  | '切换磁轴模式';

export interface VendorEvent {
  type: VendorEventWord;
  /** One byte, then the payload; empty for a pause asked for by the application. */
  value: Uint8Array;
  /** Which device. */
  uniqueKey: string;
  /** How long the device's traffic pauses, in ms. */
  needSleepTime?: number;
}

/** State of a one-shot device operation: asked for, running, idle. */
export type DeviceCallState = 'start_开始调用' | 'ing_调用中' | 'none_调用结束';

export type KeyChangeKind =
  '改键' | 'fn键' | '磁轴修改' | 'snap' | '恢复按键' | '恢复fn键' | '配置修改' | 'fn配置修改' | '切换设备';

/** What the sync engine has to write next. */
export interface PendingKeyChange {
  type: KeyChangeKind;
  /** Page key code names of keyboard keys, `MouseKey` numbers of mouse buttons. */
  keys: (string | number)[];
  /** The layers at the time of the change: the user may look at others before it is written. */
  按键层: number;
  Fn按键层: number;
  Fn系统: FnSystem;
}

export interface FrameKeyColor {
  /** Page key code name. */
  key: string;
  /** 0xRRGGBB. */
  rgb: number;
}

/** One frame of a per-key light animation. */
export interface LightFrame {
  allKey: FrameKeyColor[];
  delay: number;
}

/** Seconds until sleep and deep sleep, over 2.4 GHz and Bluetooth. */
export interface SleepTimes {
  time_24: number;
  time_bt: number;
  deepTime_24: number;
  deepTime_bt: number;
}

/** Option flags of the legacy keyboards. */
export interface OldKeyboardOption {
  keyboardFnKeyMatrix: boolean;
  keyboardLockControl: boolean;
  keyboardMode: boolean;
  ledOff: boolean;
  powerSaveMode: boolean;
  sLedOff: boolean;
  system: 'win' | 'mac';
  /** Bits 1 and 2 of the flags as they were read: `system` alone doesn't tell both. */
  systemBits?: number;
  wasdKeyAndArrowKeyExchange: boolean;
  winKeyLockControl: boolean;
}

export type UpgradeMethod = 'usb' | 'rf' | 'nordic' | 'mled' | 'oled' | 'flash';

/** One firmware image to write. */
export interface FirmwareUpgradePart {
  method: UpgradeMethod;
  /** As downloaded, header included. */
  file: Uint8Array;
}

/** A stage with x = 0 is switched off. */
export interface DpiStage {
  x: number;
  y: number;
  /** 0xRRGGBB. */
  rgb: number;
}

/** One step of a recoil table: 1 to 255 ms, then -127 to 127 per axis. */
export interface RecoilStep {
  delay: number;
  x: number;
  y: number;
}

export interface RecoilTableEntry {
  /** 0 to 15. */
  index: number;
  values: RecoilStep[];
}

export interface ScreenMenuSetting {
  menu: boolean;
  time: number;
}

export interface PairingClearFlags {
  ENABLE_BT: number;
  ENABLE_24G: number;
}

/** One key's reading while travel is calibrated. */
export interface CalibrationReading {
  /** Magnetic flux. */
  磁通量: number;
  行程值: number;
  /** Page key code name. */
  code: string;
}
