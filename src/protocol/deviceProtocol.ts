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
 * The operations of a connected device. Check `type` to find out which ones it has.
 *
 * If the device doesn't reply or rejects a command, operations don't throw: writes return false, reads return undefined
 * or an incomplete `DeviceList`.
 */
export type DeviceProtocol =
  KeyboardProtocol | MouseProtocol | MousePan1080Protocol | DongleProtocol | AudioProtocol;

/**
 * A list read from a device page by page. `incomplete` is set if replies were lost: zeros fill the gaps, and look like
 * disabled keys or travels of 0 mm. Never store such a list or write it back.
 */
export type DeviceList<T> = T[] & { readonly incomplete?: true };

/** Progress of a transfer, from 0 to 1. */
export type Progress = (fraction: number) => void;

export type UpgradeResult =
  'SUCCESS' | 'FAILED' | 'FILE_ERROR' | 'ENTER_BOOT_FAILED' | 'SEND_DATA_FAILED' | 'NOT_BOOT' | 'NOT_DEVICE';

/** Whether a boot loader can belong to the device being upgraded. Boot loaders don't report their model. */
export type BootLoaderCheck = (loader: DeviceRecord) => Promise<boolean>;

type UpgradeOperation = (
  file: Uint8Array,
  progress: Progress,
  canBeOwn: BootLoaderCheck,
) => Promise<UpgradeResult>;

/** Firmware versions of a screen's controller and of its flash memory; undefined for missing parts. */
export interface OledVersionInfo {
  oledVersion?: number;
  flashVersion?: number;
}

interface CommonOperations {
  readonly deviceType: DeviceRecord;
  /**
   * The `uniqueKey` of the device's vendor events. Devices behind one receiver share it, as do wired devices with the
   * same USB IDs and product name.
   */
  readonly UNIQUE_KEY: string;
  /** Factory actions, four bytes for each key slot; empty for devices without keys. */
  readonly defaultMatrix: KeyMatrix;

  getDeviceIsBoot(): Promise<boolean>;
  getUSBVersion(): Promise<number | undefined>;
  getRFVersion(): Promise<number | undefined>;
  getMledVersion(): Promise<number | undefined>;
  getOledVersion(): Promise<OledVersionInfo | undefined>;

  /**
   * Resets the device to its factory settings. With `sendToDevice` false, nothing is sent: the device has reset itself,
   * so only cached values are cleared. Returns undefined if it's unclear whether the device received the command.
   */
  reset(sendToDevice?: boolean): Promise<boolean | undefined>;

  /** Gives the device time to process the last write. Returns false if a Bluetooth device was asleep and missed it. */
  vendorSleep(milliseconds?: number): Promise<boolean>;
  /**
   * Runs `work`. Once the device is reset or, with `check`, switched to another profile, commands fail without being
   * sent.
   */
  untilSwitched<T>(work: () => Promise<T>, check?: ProfileCheck): Promise<T>;
  forceStopLoopCheckStatus(): void;
  forceStartLoopCheckStatus(): void;
  destory(): void;

  upgrade: UpgradeOperation;
  rfUpgrade: UpgradeOperation;
  oledUpgrade: UpgradeOperation;
  flashUpgrade: UpgradeOperation;
}

export interface KeyboardOption {
  system: FnSystem | 'android';
  /** Selected Fn layer, from 0. */
  fnIndex: number;
  /** Whether accidental key triggers are suppressed. */
  防误触开关: boolean;
  /** Rapid-trigger stabilisation: 0, 25, 50 ... 125. */
  RTStab: number;
  WASDSwap: boolean;
}

export interface DeviceMacro {
  macroEvents: MacroEvent[];
  repeatCount: number;
}

/** A key's reading during travel calibration. The unit of 行程值 (travel) depends on the firmware. */
export interface TravelReading {
  磁通量: number;
  行程值: number;
  original: number;
  index: number;
}

export type CalibrationCallback = (readings: TravelReading[]) => void;

export interface KeyColor {
  /** Code of the key's factory action. `index` counts the keys with the same code, from 0. */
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

/** One frame of light-sync colours, row by row: 6 rows of 21 cells, each with three bytes (red, green, blue). */
export type SyncColorGrid = ArrayLike<number>;

export interface ScreenFrame extends Partial<ScreenBox> {
  currentFrame: number;
  frameNum: number;
  frameDelay: number;
  data: Uint8Array;
}

/** Sizes in bytes, processor load in percent, and processor temperature in °C. */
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

export interface ScreenOperations {
  /** Announces a picture to the screen. Returns whether the screen is ready for the pixels. */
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
   * A `ProfileCheck` has to pass its `ask`: it runs while another message holds the interface, so an ordinary read
   * would wait forever.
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

export interface DpiSettings {
  current: number;
  dpis: DpiStage[];
}

interface MouseOperations extends CommonOperations {
  findIndexInDefaultMatrix(button: number, index?: number): number | undefined;
  /** Buttons with a macro are returned with the macro's slot, but without its events. */
  getKeyConfig(profile: number): Promise<KeyConfig[] | undefined>;
  /** Doesn't write the macros that the buttons play, and neither does `setKeyConfigSimple`: use `setMacro`. */
  setKeyConfig(configs: readonly KeyConfig[], profile: number): Promise<boolean>;
  /** Mice of type "mouse" ignore `profile`: they always change their current profile. */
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
  /** Button response: 1 for low latency, 0 for stability. */
  按键低延时?: number;
  真8K_24G?: boolean;
}

/** `getAllParams0` reads most settings at once. Most getters for single settings are public API, unused here. */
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
  /** Clears the mouse's Bluetooth or 2.4 GHz pairings. Undefined for mice that don't support this. */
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
  /** Public API, unused here: `setMouseOption0` writes the report rate. */
  setReportRate(profile: number, hertz: number): Promise<boolean>;
  getWangBaReset(): Promise<number | undefined>;
}

export interface DongleProtocol extends CommonOperations, ScreenOperations {
  readonly type: 'dongle';

  /** Order in which the screen expects a picture's pixels: column by column, or row by row. */
  getOLEDDataDirection(): 'col' | 'row';
  setScreenMenu(setting: ScreenMenuSetting): Promise<boolean>;
}

export interface AudioProtocol extends CommonOperations {
  readonly type: 'audio';

  /** `volume` is between 0 and 100. */
  setVolume(volume: number): Promise<boolean>;
  getVolume(): Promise<number | undefined>;
}
