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

/** "Common" and the number of keys, with a suffix if the layout belongs to one model; or "Special" and a name. */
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

/** A supported model, or a kind of boot loader. */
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

/** A recognised device: its model's catalogue entry, and how it is connected. */
export interface DeviceRecord {
  /** Whether the device runs its boot loader. */
  isBoot: boolean;
  /** Whether requests to the local HID service ask for exclusive access. */
  isExclusive: boolean;
  id: number;
  connect: ConnectKind;
  type: DeviceKind;
  deviceType: DeviceKind;
  /** The interface that commands are sent to. For a device behind a receiver, it's the receiver's. */
  filter: HidInterfaceRecord;
  vid: number;
  pid: number;
  usage: number;
  usagePage: number;
  interfaceNumber?: number;
  reports?: readonly ReportDescriptor[];
  /** Device path. Together with `id`, it identifies a connected device. */
  devAddr: string;
  thid: HidDeviceRef;
  name: string;
  displayName: string;
  company: string;
  lightLayout?: LightCapability;
  sideLightLayout?: LightCapability;
  other?: DeviceModelOptions;
  /** Firmware versions of the receiver, for a keyboard behind one. */
  dongleVersion: DeviceFirmwareVersions;
  version: DeviceFirmwareVersions;
  keyLayout?: KeyLayoutId;
  /** Number of onboard profiles. */
  layer?: number;
  fnSysLayer?: FnSystemLayers;
  ledLightLayout?: LightCapability;
  /** Maximum report rate over the current connection, in Hz. */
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

/** What pages show: a device's record, or an empty one if no device is connected. */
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

/** Events that devices report unasked. Most of them pause the session, until "停止" (stop) or a timeout. */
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
  /** One header byte, then the payload. Empty if the application itself requests a pause. */
  value: Uint8Array;
  /** The `UNIQUE_KEY` of the device's session. */
  uniqueKey: string;
  /** How long the session sends nothing to the device, in milliseconds. */
  needSleepTime?: number;
}

/** State of a one-shot device operation: requested, running, idle. */
export type DeviceCallState = 'start_开始调用' | 'ing_调用中' | 'none_调用结束';

export type KeyChangeKind =
  '改键' | 'fn键' | '磁轴修改' | 'snap' | '恢复按键' | '恢复fn键' | '配置修改' | 'fn配置修改' | '切换设备';

/** A key change that the sync engine still has to write. "切换设备" (switch device) only triggers a read. */
export interface PendingKeyChange {
  type: KeyChangeKind;
  /** Keyboards: key names such as `KeyA`. Mice: numbers from `MouseKey`. */
  keys: (string | number)[];
  /** The layers selected at the time of the change. The user may select others before it is written. */
  按键层: number;
  Fn按键层: number;
  Fn系统: FnSystem;
}

export interface FrameKeyColor {
  /** Key name, such as `KeyA`. */
  key: string;
  /** 0xRRGGBB. */
  rgb: number;
}

export interface LightFrame {
  allKey: FrameKeyColor[];
  /** Milliseconds until the next frame. */
  delay: number;
}

/** Seconds until sleep and deep sleep, over 2.4 GHz and Bluetooth. */
export interface SleepTimes {
  time_24: number;
  time_bt: number;
  deepTime_24: number;
  deepTime_bt: number;
}

/** Option flags of YC500 keyboards. */
export interface OldKeyboardOption {
  keyboardFnKeyMatrix: boolean;
  keyboardLockControl: boolean;
  keyboardMode: boolean;
  ledOff: boolean;
  powerSaveMode: boolean;
  sLedOff: boolean;
  system: 'win' | 'mac';
  /** Bits 1 and 2 of the flags byte as read, to be written back: `system` only covers bit 1. */
  systemBits?: number;
  wasdKeyAndArrowKeyExchange: boolean;
  winKeyLockControl: boolean;
}

export type UpgradeMethod = 'usb' | 'rf' | 'nordic' | 'mled' | 'oled' | 'flash';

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

/** One step of a recoil table: a delay of 1 to 255 ms, then a movement of -127 to 127 per axis. */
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

export interface CalibrationReading {
  /** Magnetic flux. */
  磁通量: number;
  行程值: number;
  /** Key name, such as `KeyA`. */
  code: string;
}
