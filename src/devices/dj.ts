import { clamp } from '#base/numbers';
import type { ScreenColourMode } from '#keys/image';
import type { KeyConfigLayer } from '#keys/keyConfigs';
import type { MagnetKeySetting, SnapKeyPair } from '#keys/magnetism';
import { 灯光设置_TypeArr } from './lightTypes';
import { watchRequests } from './requestWatch';
import { 轴体类型_TypeArr, 轴体行程最大值 } from './switches';
import type {
  CalibrationReading,
  DeviceCallState,
  DeviceModelOptions,
  DeviceRecord,
  DpiStage,
  FirmwareUpgradePart,
  FnSystem,
  LightCapability,
  LightFrame,
  LightTypeName,
  OldKeyboardOption,
  PairingClearFlags,
  PendingKeyChange,
  RecoilTableEntry,
  ScreenMenuSetting,
  ScreenOptions,
  ShownDeviceRecord,
  SleepTimes,
  TravelPrecision,
} from './types';

/** "炫彩": cycling colours; "单色": the single `color_value`. */
type LightColorType = '炫彩' | '单色';

export interface LightTypeSetting {
  has_color: boolean;
  color_type: LightColorType;
  /** 0xRRGGBB. */
  color_value: number;
  速度_value: number;
  /** 0: the effect has no speed. */
  速度_max: number;
  亮度_value: number;
  /** 0: the effect has no brightness. */
  亮度_max: number;
  option_arr: string[];
  option_value: number;
  /** True once the values were read from the device or written to it. */
  isInitialized: boolean;
}

export type LightTypeSettings = Partial<Record<LightTypeName, LightTypeSetting>>;

function lightTypeSettings(
  layout: LightCapability | undefined,
  defaultSpeed: number | undefined,
  defaultBright: number | undefined,
): LightTypeSettings {
  const data: LightTypeSettings = {};
  for (const { type, maxSpeed = 0, maxValue = 0, rgb = false, dazzle, options = [] } of layout?.types ?? []) {
    data[type] = {
      has_color: rgb,
      color_type: dazzle ? '炫彩' : '单色',
      color_value: 0xffffff,
      速度_value: clamp(Math.floor(defaultSpeed ?? maxSpeed / 2), 0, maxSpeed),
      速度_max: maxSpeed,
      亮度_value: clamp(defaultBright ?? maxValue, 0, maxValue),
      亮度_max: maxValue,
      option_arr: [...options],
      option_value: 0,
      isInitialized: false,
    };
  }
  return data;
}

/** Main light zone. */
export class 灯光设置 {
  lightType: LightTypeName = 'LightOff';
  data: LightTypeSettings;
  /** Whether the light is on. Only used for mice. */
  openLight = false;

  constructor(lightLayout?: LightCapability, other?: DeviceModelOptions) {
    const defaults = other?.defaultLightValues;
    this.data = lightTypeSettings(lightLayout, defaults?.lightSpeed, defaults?.lightBright);
  }
}

/** Side light strip. */
export class 灯带设置 {
  lightType: LightTypeName = 'LightOff';
  data: LightTypeSettings;

  constructor(sideLightLayout?: LightCapability, other?: DeviceModelOptions) {
    const defaults = other?.defaultLightValues;
    this.data = lightTypeSettings(sideLightLayout, defaults?.sideLightSpeed, defaults?.sideLightBright);
  }
}

export type KeyboardMagnetismMode = 'comfort' | 'sensitive' | 'gaming' | 'custom';

class 键盘磁轴设置 {
  所有按键: MagnetKeySetting[] = [];
  snapKeys: SnapKeyPair[] = [];
  mdsKeys: SnapKeyPair[] = [];
  /** Rapid-trigger stability: 0, or a multiple of 25 up to 125. */
  RTStab_value = 0;
  防误触模式 = false;
  /** Whether the live travel test is running. */
  模拟测试_是否开始 = false;
  /** Last travel reported by the live travel test, in millimetres. */
  模拟测试数值 = 0;
  磁轴按键校准页面是否开启 = false;
  磁轴按键校准事件: DeviceCallState = 'none_调用结束';
  磁轴按键校准数组: CalibrationReading[] = [];
  /** Whether W, A, S, D are swapped with the arrow keys. */
  WASDSwap = false;
  磁轴键盘模式: KeyboardMagnetismMode = 'custom';
  precision: TravelPrecision | null = null;
}

class KB改键设置 {
  /** Current onboard profile. */
  当前按键层 = 0;
  所有改键信息: KeyConfigLayer[] = [];
  当前Fn按键层 = 0;
  当前Fn系统: FnSystem = 'win';
  所有Fn改键信息: KeyConfigLayer[] = [];
}

/** Per-key light pictures and animations. Layers count from 0. */
export class 灯效编辑 {
  写入自定义层_index = 0;
  读取自定义层_index = 0;
  自定义层_max = 5;
  /** Public API, unused here. */
  是否支持动态灯效 = false;
  灯效rgb_frames: LightFrame[] = [];
  写入动态灯效: DeviceCallState = 'none_调用结束';
  写入自定义层: DeviceCallState = 'none_调用结束';
  读取自定义层: DeviceCallState = 'none_调用结束';
}

/** How far a long device operation has come (0 to 1), and why it failed. */
export interface OperationState {
  progress: number;
  errMsg: string;
}

export class 屏幕设置 {
  屏幕尺寸: { w: number; h: number; rgb: ScreenColourMode | 'single' };
  写入事件: DeviceCallState = 'none_调用结束';
  frameDelay = 50;
  layer = 0;
  gifLayer = 0;
  state: OperationState = { progress: 0, errMsg: '' };
  /** Data URLs: one for a still picture, one per frame for an animation. Long frames are repeated. */
  needUploadPic: string[] = [];
  screenMenu: ScreenMenuSetting = { menu: false, time: 1 };
  写入屏幕播放事件: DeviceCallState = 'none_调用结束';
  清除屏幕事件: DeviceCallState = 'none_调用结束';
  同步时间事件: DeviceCallState = 'none_调用结束';
  是否开启系统信息同步 = false;
  中英切换开关事件: DeviceCallState = 'none_调用结束';
  /** Public API, unused here. */
  循环切换事件: DeviceCallState = 'none_调用结束';

  constructor(screen?: ScreenOptions) {
    this.屏幕尺寸 = screen
      ? { w: screen.size.w, h: screen.size.h, rgb: screen.mode }
      : { w: 160, h: 80, rgb: '16' };
  }

  /** Copies choices from another record of the same device, because they can't be read from the screen. */
  takeChoices({ layer, gifLayer, 是否开启系统信息同步 }: 屏幕设置): void {
    Object.assign(this, { layer, gifLayer, 是否开启系统信息同步 });
  }
}

class 设备升级 {
  升级事件: DeviceCallState = 'none_调用结束';
  /** Set during a firmware upgrade. Devices that connect or disconnect meanwhile are handled after it. */
  升级查找设备中 = false;
  升级成功次数 = 0;
  state: OperationState = { progress: 0, errMsg: '' };
  需要升级的列表: FirmwareUpgradePart[] = [];
}

/** Editions of one model. */
class Sku {
  skuCount = 0;
  skuValue = 0;
  skuToText: (value: number) => string = () => '';
}

class 其他设置 {
  sleepTime: SleepTimes = { time_24: 0, time_bt: 0, deepTime_24: 0, deepTime_bt: 0 };
  /** Hz. */
  reportRate = 125;
  autoOsen = false;
  debounce = 1;
  省电模式是否开启 = false;
  低功耗模式是否开启 = false;
  LED: OldKeyboardOption = {
    keyboardFnKeyMatrix: false,
    keyboardLockControl: false,
    keyboardMode: false,
    ledOff: false,
    powerSaveMode: false,
    sLedOff: false,
    system: 'win',
    wasdKeyAndArrowKeyExchange: false,
    winKeyLockControl: false,
  };
}

class 鼠标设置 {
  currentDpiIndex = 0;
  dpiList: DpiStage[] = [];
  scrollUpTime = 0;
  /** Position in the sensor's list of lift-off distances. */
  静默高度挡位 = 0;
  直线修正 = false;
  波纹修正 = false;
  运动同步 = false;
  XSensitivity = 1;
  YSensitivity = 1;
  CountDown = 10;
  读取所有枪械信息事件: DeviceCallState = 'none_调用结束';
  state_同步枪械信息到设备: { gunIndex: number; 事件: DeviceCallState } = {
    gunIndex: 0,
    事件: 'none_调用结束',
  };
  枪械信息: RecoilTableEntry[] = [];
  FPS = false;
  /** 1 fastest, 0 stable, -1 until read. */
  按键响应 = -1;
  真8K = false;
  设置清除绑定信息: PairingClearFlags = { ENABLE_BT: 0, ENABLE_24G: 0 };
}

class 音频设置 {
  volume = 0;
}

const emptyDeviceRecord = (): ShownDeviceRecord => ({
  isBoot: false,
  isExclusive: false,
  dongleVersion: {},
  version: {},
});

export interface DJInit {
  isOnline: boolean;
  name: string;
  deviceType?: DeviceRecord;
}

/**
 * State of a device: what pages show and edit, what was last read from the device, and the requests for one-shot
 * operations. Pages change it, and the sync engine writes the changes to the device.
 */
export class DJ {
  isOnline: boolean;
  isSleep = false;
  battery = 0;
  name: string;
  deviceType: ShownDeviceRecord;
  light: 灯光设置;
  sideLight: 灯带设置;
  屏幕设置: 屏幕设置;
  /** Public API, unused here. */
  uplightflag = true;
  读取设备状态事件: DeviceCallState = 'none_调用结束';
  恢复默认状态事件: DeviceCallState = 'none_调用结束';
  按键层切换事件: DeviceCallState = 'none_调用结束';
  fn层切换事件: DeviceCallState = 'none_调用结束';
  /**
   * Running while the keyboard's current layer is read, for example after its own keys have switched the layer. Pages
   * lock the keys meanwhile: changes would get lost.
   */
  layerLoading: DeviceCallState = 'none_调用结束';
  /**
   * Request to read what is missing or possibly stale in the cached copy of a layer, before the layer is saved to the
   * library: a mouse's macros, or a keyboard's keys.
   */
  layerReadRequest: { profile: number; isFn: boolean; isCertain: boolean; 事件: DeviceCallState } = {
    profile: 0,
    isFn: false,
    /** The result: whether the cached copy now matches the keyboard. */
    isCertain: false,
    事件: 'none_调用结束',
  };
  /** Whether a key layer is being read. Without a cable, that takes seconds, and the page shows a message for it. */
  areKeysBeingRead = false;
  /** The newest key change that still has to be written. */
  按键修改动作: PendingKeyChange | undefined = undefined;
  /** Older key changes that still have to be written, oldest first. */
  按键修改积压: PendingKeyChange[] = [];
  磁轴 = new 键盘磁轴设置();
  灯效编辑 = new 灯效编辑();
  KB改键设置 = new KB改键设置();
  设备升级 = new 设备升级();
  sku = new Sku();
  其他设置 = new 其他设置();
  鼠标设置 = new 鼠标设置();
  音频设置 = new 音频设置();

  constructor({ isOnline, name, deviceType }: DJInit) {
    this.isOnline = isOnline;
    this.name = name;
    this.deviceType = deviceType ?? emptyDeviceRecord();
    const { lightLayout, sideLightLayout, other } = this.deviceType;
    this.light = new 灯光设置(lightLayout, other);
    this.sideLight = new 灯带设置(sideLightLayout, other);
    this.屏幕设置 = new 屏幕设置(other?.screen);
    watchRequests(this);
  }

  /** Whether the device is asleep or disconnected. Always false for the empty record that is used without a device. */
  get isAway(): boolean {
    return this.isSleep || (!this.isOnline && this.deviceType.id !== undefined);
  }

  /** Public API, unused here. */
  reset_All(): void {
    const { lightLayout, sideLightLayout, other } = this.deviceType;
    this.light = new 灯光设置(lightLayout, other);
    this.sideLight = new 灯带设置(sideLightLayout, other);
    this.磁轴 = new 键盘磁轴设置();
    this.灯效编辑 = new 灯效编辑();
    this.KB改键设置 = new KB改键设置();
  }

  /** Public API, unused here. */
  reset_键盘磁轴设置(): void {
    this.磁轴 = new 键盘磁轴设置();
  }
}

/**
 * The record's classes, and the names of all light effects and switch types. Public API, unused here.
 * @public
 */
export const DeviceState = {
  灯光设置_TypeArr,
  灯光设置,
  灯带设置,
  轴体类型_TypeArr,
  轴体行程最大值,
  键盘磁轴设置,
  KB改键设置,
  灯效编辑,
  屏幕设置,
  设备升级,
  Sku,
  其他设置,
  鼠标设置,
  音频设置,
  DJ,
};
