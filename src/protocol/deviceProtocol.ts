import type { Ask, ProfileCheck } from '#devices/switchWatch';
import type {
  DeviceRecord,
  DpiStage,
  FnSystem,
  LightSetting,
  PairingClearFlags,
  RecoilStep,
  ScreenMenuSetting,
  SleepTimes,
} from '#devices/types';
import type { KeyMatrix } from '#keys/actionCodes';
import type { ScreenBox, ScreenColourMode } from '#keys/image';
import type { KeyConfig } from '#keys/keyConfigs';
import type { MacroEvent } from '#keys/macro';
import type { KeyboardDefaults, OptionalOperation } from './common/keyboardDefaults';

/**
 * What a connected device can do. One long-lived object per device, told apart by `type`: after a check of
 * `type` the operations of that kind of device are there.
 *
 * No operation throws because a device is silent or refuses: writes answer false, reads answer nothing.
 */
export type DeviceProtocol =
  KeyboardProtocol | MouseProtocol | MousePan1080Protocol | DongleProtocol | AudioProtocol;

/**
 * A list read from a device page by page. Pages that stayed lost read as zeros, which look like disabled keys or
 * like travels of 0 mm; `incomplete` says so. Such a list may be shown, but never stored or written back.
 */
export type DeviceList<T> = T[] & { readonly incomplete?: true };

/** Progress of a transfer, from 0 to 1. */
export type Progress = (fraction: number) => void;

export type UpgradeResult =
  'SUCCESS' | 'FAILED' | 'FILE_ERROR' | 'ENTER_BOOT_FAILED' | 'SEND_DATA_FAILED' | 'NOT_BOOT' | 'NOT_DEVICE';

/** Whether a boot loader that came can be that of a device that left. It doesn't tell whose it is. */
export type BootLoaderCheck = (loader: DeviceRecord) => Promise<boolean>;

type UpgradeOperation = (
  file: Uint8Array,
  progress: Progress,
  canBeOwn: BootLoaderCheck,
) => Promise<UpgradeResult>;

/** Versions of the screen's controller and of its picture flash; a part that isn't there has none. */
export interface OledVersionInfo {
  oledVersion?: number;
  flashVersion?: number;
}

/** What every kind of device answers. */
interface CommonOperations {
  readonly deviceType: DeviceRecord;
  /** The `uniqueKey` of the device's vendor events. A receiver's devices share one, and so do equal wired ones. */
  readonly UNIQUE_KEY: string;
  /** Factory layout, 4 bytes for every slot; empty for devices without keys. */
  readonly defaultMatrix: KeyMatrix;

  getDeviceIsBoot(): Promise<boolean>;
  getUSBVersion(): Promise<number | undefined>;
  getRFVersion(): Promise<number | undefined>;
  getMledVersion(): Promise<number | undefined>;
  getOledVersion(): Promise<OledVersionInfo | undefined>;

  /**
   * Back to factory state. With `sendToDevice` false only what is remembered here is dropped. Undefined when nothing tells
   * whether the device has heard the order.
   */
  reset(sendToDevice?: boolean): Promise<boolean | undefined>;

  /** Holds the device's next command back, 100 ms unless told otherwise. False when it has slept through the last. */
  vendorSleep(milliseconds?: number): Promise<boolean>;
  /** Runs work whose commands stop going out as soon as the device is reset or, with a check, on another profile. */
  untilSwitched<T>(work: () => Promise<T>, check?: ProfileCheck): Promise<T>;
  forceStopLoopCheckStatus(): void;
  forceStartLoopCheckStatus(): void;
  destory(): void;

  upgrade: UpgradeOperation;
  rfUpgrade: UpgradeOperation;
  oledUpgrade: UpgradeOperation;
  flashUpgrade: UpgradeOperation;
}

// Keyboards

export interface KeyboardOption {
  system: FnSystem | 'android';
  /** Current Fn layer. */
  fnIndex: number;
  防误触开关: boolean;
  /** Rapid-trigger stabilisation: 0, 25, 50 ... 125. */
  RTStab: number;
  WASDSwap: boolean;
}

export interface DeviceMacro {
  macroEvents: MacroEvent[];
  repeatCount: number;
}

/** One key's measurement while the travel is calibrated, in the device's own terms. */
export interface TravelReading {
  磁通量: number;
  行程值: number;
  original: number;
  index: number;
}

export type CalibrationCallback = (readings: TravelReading[]) => void;

export interface KeyColor {
  /** Code of the key's factory action; `index` counts the keys that share it. */
  hid: number;
  index: number;
  rgb: number;
}

export interface KeyColorFrame {
  currentFrame: number;
  frameNum: number;
  frameDelay: number;
  picArr: KeyColor[];
}

/** Colour bytes of one frame of the light synchronisation: 21 columns of 6 rows of R, G, B. */
export type SyncColorGrid = ArrayLike<number>;

export interface ScreenFrame extends Partial<ScreenBox> {
  currentFrame: number;
  frameNum: number;
  frameDelay: number;
  data: Uint8Array;
}

/** Byte counts, processor load in percent and its temperature; spelled as the senders fill them. */
export interface ScreenSystemInfo {
  diskSpceAvailable: number | bigint;
  diskSpaceTotal: number | bigint;
  memUsed: number | bigint;
  memTotal: number | bigint;
  netWorkTotalUp: number | bigint;
  netWorkTotalDown: number | bigint;
  cpuUsage: number;
  cpuTemperater: number;
}

/** Pictures, clock and readings for a built-in screen. */
export interface ScreenOperations {
  /** Announces a picture; true when the screen is ready for its pixels. */
  getTFTLCDDataRGBImg(
    mode: ScreenColourMode,
    frame: ScreenFrame & ScreenBox,
    extra?: number,
  ): Promise<boolean>;
  setTFTLCDDataRGBImg(mode: ScreenColourMode, frame: ScreenFrame, progress?: Progress): Promise<boolean>;
  setOLEDClock(): Promise<boolean>;
  setFlashChipErase(): Promise<boolean>;
}

export interface KeyboardProtocol
  extends CommonOperations,
    ScreenOperations,
    Pick<KeyboardDefaults, OptionalOperation | 'offers'> {
  readonly defaultFnMatrix: KeyMatrix;
  readonly defaultFnMacMatrix: KeyMatrix;
  readonly defaultFnIosMatrix?: KeyMatrix;

  setCurrentProfile(profile?: number): Promise<boolean>;
  /**
   * A `ProfileCheck` hands on the `ask` that it gets: it runs amid another message, and an ordinary question would wait for
   * that one to end.
   */
  getCurrentProfile(ask?: Ask): Promise<number | undefined>;
  setDeBounce(value: number): Promise<boolean>;
  getDeBounce(): Promise<number | undefined>;
  getKbPowerSaveMode(): Promise<boolean | undefined>;

  findIndexInDefaultMatrix(code: number, index?: number): number | undefined;
  findHidWithIndexInMatrix(slot: number): number;
  getKeyConfig(profile: number, sonProfile: number): Promise<DeviceList<KeyConfig>>;
  setKeyConfig(configs: readonly KeyConfig[], profile: number, sonProfile: number): Promise<boolean>;
  getFnKeyConfig(fnLayer: number, fnSystem: string): Promise<DeviceList<KeyConfig>>;
  setFnKeyConfig(configs: readonly KeyConfig[], fnLayer: number, fnSystem: string): Promise<boolean>;
  getMacro(macroIndex: number): Promise<DeviceMacro | undefined>;
  setMacro(config: KeyConfig, macroIndex: number): Promise<boolean>;

  setLightSetting(setting: LightSetting): Promise<boolean>;
  getLightSetting(): Promise<LightSetting | undefined>;
  setLightPic(colors: readonly KeyColor[], layer?: number): Promise<boolean>;
  getLightPic(layer?: number): Promise<DeviceList<KeyColor>>;

  setOLEDSysInfo(info: ScreenSystemInfo): Promise<boolean>;
  setOLEDLanguageSwitch(on: boolean): Promise<boolean>;
}

// Mice

export interface DpiSettings {
  current: number;
  dpis: DpiStage[];
}

/** Operations that both families of mice share. */
interface MouseOperations extends CommonOperations {
  findIndexInDefaultMatrix(button: number, index?: number): number | undefined;
  /** Macro keys come with their slot but without their events. */
  getKeyConfig(profile: number): Promise<KeyConfig[] | undefined>;
  /** Neither of the two writes sends the macros that its keys play. */
  setKeyConfig(configs: readonly KeyConfig[], profile: number): Promise<boolean>;
  /** Mice of type "mouse" ignore `profile` and change the one that they are on. */
  setKeyConfigSimple(config: KeyConfig, profile: number): Promise<boolean>;
  setMacro(config: KeyConfig, macroIndex: number): Promise<boolean>;
  getGun(table: number): Promise<RecoilStep[] | undefined>;
  setGun(steps: readonly RecoilStep[], table: number): Promise<boolean>;
  setCurrentProfile(profile?: number): Promise<boolean>;
  setCountDown(seconds: number): Promise<boolean>;
}

export interface MouseLightSetting extends LightSetting {
  open: boolean;
}

export interface MouseAllParams {
  profile: number;
  debounce: number;
  scrollUpTime: number;
  sleepTime_24: number;
  sleepTime_bt: number;
  currentReportRate: number;
  silentHeight: number;
  lineRepair: boolean;
  waveRepair: boolean;
  motionSync: boolean;
  /** Report rate in Hz of each onboard profile. */
  listReportRate: number[];
  FPS20000?: boolean;
  按键低延时?: number;
  真8K_24G?: boolean;
}

/**
 * `getAllParams0` reads most settings in one go. Of the getters for a single one, the application calls only
 * `get24G真8K` and `getCountDown`.
 */
export interface MouseProtocol extends MouseOperations {
  readonly type: 'mouse';

  getAllParams0(): Promise<MouseAllParams | undefined>;
  getMouseLightParam(): Promise<MouseLightSetting | undefined>;
  setMouseLightParam(open: boolean, light: LightSetting): Promise<boolean>;
  getDPI(profile?: number): Promise<DpiSettings | undefined>;
  setDPI(profile: number, current: number, stages: readonly DpiStage[]): Promise<boolean>;
  getMacro(macroIndex: number): Promise<DeviceMacro | undefined>;
  getCurrentProfile(): Promise<number | undefined>;

  setDeBounce(value: number): Promise<boolean>;
  getDeBounce(): Promise<number | undefined>;
  setScrollUpTime(value: number): Promise<boolean>;
  getScrollUpTime(): Promise<number | undefined>;
  set24GSleepTime(seconds: number): Promise<boolean>;
  get24GSleepTime(): Promise<number | undefined>;
  setBtSleepTime(seconds: number): Promise<boolean>;
  getBtSleepTime(): Promise<number | undefined>;
  setReportRate(hertz: number): Promise<boolean>;
  getReportRate(): Promise<number | undefined>;
  getCountDown(): Promise<number | undefined>;
  set按键低延时(mode: number): Promise<boolean>;
  get按键低延时(): Promise<number | undefined>;
  set24G真8K(on: boolean): Promise<boolean>;
  get24G真8K(): Promise<boolean | undefined>;
  setSilentHeight(level: number): Promise<boolean>;
  getSilentHeight(): Promise<number | undefined>;
  setLineRepair(on: boolean): Promise<boolean>;
  getLineRepair(): Promise<boolean | undefined>;
  setWaveRepair(on: boolean): Promise<boolean>;
  getWaveRepair(): Promise<boolean | undefined>;
  setMotionSync(on: boolean): Promise<boolean>;
  getMotionSync(): Promise<boolean | undefined>;
  setSNEDORFPS20000(on: boolean): Promise<boolean>;
  getSNEDORFPS20000(): Promise<boolean | undefined>;
  /** Only mice that can forget their pairings have it. */
  setENABLE?(flags: PairingClearFlags): Promise<boolean>;
}

/** Nearly every setting of a mouse of type "mousePan1080", read and written as a whole. */
export interface MouseOptionBlock {
  profile: number;
  currentReportRate: number;
  debounce: number;
  mp: {
    lightOff: boolean;
    wheelLightOff: boolean;
    smooth: boolean;
    ledSelect: boolean;
    powerSaveMode: boolean;
    buttonChange?: number;
    wheelToButton?: number;
    buttonToWheel?: number;
    xSensitivity?: number;
    ySensitivity?: number;
    liftCutOff?: number;
    angelSnap: boolean;
    FPS: boolean;
  };
  light?: LightSetting;
  logoLight?: LightSetting;
  sleep: SleepTimes;
  batteryColors: number[];
  chargingSwitch: boolean;
}

export interface MousePan1080Protocol extends MouseOperations {
  readonly type: 'mousePan1080';

  getMouseOption0(): Promise<MouseOptionBlock | undefined>;
  setMouseOption0(block: MouseOptionBlock): Promise<boolean>;
  getMouseOption1(profile: number): Promise<DpiSettings | undefined>;
  setMouseOption1(profile: number, current: number, stages: readonly DpiStage[]): Promise<boolean>;
  /** Nothing in the application calls it: the rate is written with the option block. */
  setReportRate(profile: number, hertz: number): Promise<boolean>;
  getWangBaReset(): Promise<number | undefined>;
}

// Receivers and audio

export interface DongleProtocol extends CommonOperations, ScreenOperations {
  readonly type: 'dongle';

  /** Order in which the screen takes a picture's pixels. */
  getOLEDDataDirection(): 'col' | 'row';
  setScreenMenu(setting: ScreenMenuSetting): Promise<boolean>;
}

export interface AudioProtocol extends CommonOperations {
  readonly type: 'audio';

  /** 0 to 100. */
  setVolume(volume: number): Promise<boolean>;
  getVolume(): Promise<number | undefined>;
}
