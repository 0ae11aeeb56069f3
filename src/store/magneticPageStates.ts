import { findKeyByValue } from '#base/equality';
import type { KeyboardMagnetismMode } from '#devices/dj';
import { isOldMagneticVersion } from '#devices/firmware';
import { storedStabilisation } from '#devices/stabilisationStorage';
import type { CalibrationReading, DeviceCallState } from '#devices/types';
import type { AppStore } from './index';
import { defaultTravel } from './keyData/travel';

/** Values and limits of the travel tab, in millimetres. */
export interface TravelPageState {
  按下行程: number;
  抬起键程: number;
  死区: number;
  topDeadZone: number;
  RT开启: boolean;
  RT按下_当前值: number;
  RT抬起_当前值: number;
  readonly 按下行程最小值: number;
  readonly 按下行程最大值: number;
  readonly 按下行程步进: number;
  readonly 抬起键程最大值: number;
  readonly 死区最小值: number;
  readonly 死区最大值: number;
  readonly 死区步进: number;
  readonly topDeadZoneMin: number;
  readonly topDeadZoneMax: number;
  readonly topDeadZoneStep: number;
  /** Whether travels are written as soon as they are set, not only when the user confirms all values. */
  autoSaveMode: boolean;
  is单独设置按下抬起行程_非RT: boolean;
  is单独设置按下抬起行程_RT: boolean;
  /** Whether a travel slider is being dragged. */
  is滚动行程滚轮: boolean;
  readonly isRTStab启用: boolean;
  /** Level of RT (rapid trigger) stabilisation. While it is off, the level for switching it on again. */
  RTStab等级: number;
  /** Label of the keyboard-wide travel mode of old firmware. */
  当前模式: string;
  同步当前磁轴模式(): void;
}

/** State of the simulation test. All but `按键测试_已开启` comes from the current device's record. */
export interface SimulationTestPageState {
  模拟测试_已开启: boolean;
  按键测试_已开启: boolean;
  readonly 模拟测试数值: number;
}

export interface CalibrationPageState {
  显示行程校准弹窗: boolean;
  磁轴按键校准事件: DeviceCallState;
  磁轴按键校准数组: CalibrationReading[];
  确认disabled: boolean;
  /** Last key pressed while the calibration popup is open. */
  当前按下按键_开校准: string | null;
}

export const SHORTEST_TRAVEL = 0.1;
export const DEFAULT_RAPID_TRIGGER = 0.3;
export const MAX_RAPID_TRIGGER = 2;

export const modeLabels = {
  comfort: '舒适模式',
  sensitive: '灵敏模式',
  gaming: '游戏模式',
  custom: '自定义模式',
} as const satisfies Readonly<Record<KeyboardMagnetismMode, string>>;

export const createTravelState = (store: AppStore): TravelPageState => {
  const record = store.getCurrentDevice();
  const { press, release } = defaultTravel(record);
  const deadZone = record.deviceType.other?.travelSetting?.deadzone;
  const { id } = record.deviceType;
  const storedLevel = storedStabilisation(id);
  const state: TravelPageState = {
    按下行程: press,
    抬起键程: release,
    死区: deadZone?.default ?? 0.3,
    topDeadZone: deadZone?.default ?? 0.3,
    RT开启: false,
    RT按下_当前值: DEFAULT_RAPID_TRIGGER,
    RT抬起_当前值: DEFAULT_RAPID_TRIGGER,
    按下行程最小值: SHORTEST_TRAVEL,
    get 按下行程最大值() {
      return store.选中按键行程最大值;
    },
    get 按下行程步进() {
      return store.defaultStepForCurrentDevice;
    },
    get 抬起键程最大值() {
      return store.选中按键行程最大值;
    },
    死区最小值: deadZone?.min ?? 0,
    /** With old firmware, the dead zone may cover the whole travel except the minimum that a key needs to trigger. */
    get 死区最大值() {
      if (isOldMagneticVersion(record.deviceType)) return store.选中按键行程最大值 - SHORTEST_TRAVEL;
      return deadZone?.max ?? 1;
    },
    get 死区步进() {
      return deadZone?.step ?? store.defaultStepForCurrentDevice;
    },
    topDeadZoneMin: deadZone?.min ?? 0,
    topDeadZoneMax: deadZone?.max ?? 1,
    get topDeadZoneStep() {
      return deadZone?.step ?? store.defaultStepForCurrentDevice;
    },
    autoSaveMode: true,
    is单独设置按下抬起行程_非RT: false,
    is单独设置按下抬起行程_RT: false,
    is滚动行程滚轮: false,
    get isRTStab启用() {
      return store.getCurrentDevice().磁轴.RTStab_value > 0;
    },
    RTStab等级: storedLevel >= 25 && storedLevel <= 100 ? storedLevel : 25,
    当前模式: modeLabels[record.磁轴.磁轴键盘模式],
    同步当前磁轴模式() {
      const mode = findKeyByValue(modeLabels, state.当前模式);
      if (mode) store.getCurrentDevice().磁轴.磁轴键盘模式 = mode;
    },
  };
  return state;
};

export const createSimulationState = (store: AppStore): SimulationTestPageState => ({
  get 模拟测试_已开启() {
    return store.getCurrentDevice().磁轴.模拟测试_是否开始;
  },
  set 模拟测试_已开启(on) {
    store.getCurrentDevice().磁轴.模拟测试_是否开始 = on;
  },
  按键测试_已开启: false,
  get 模拟测试数值() {
    return store.getCurrentDevice().磁轴.模拟测试数值;
  },
});

export const createCalibrationState = (store: AppStore): CalibrationPageState => ({
  get 显示行程校准弹窗() {
    return store.getCurrentDevice().磁轴.磁轴按键校准页面是否开启;
  },
  set 显示行程校准弹窗(shown) {
    store.getCurrentDevice().磁轴.磁轴按键校准页面是否开启 = shown;
  },
  get 磁轴按键校准事件() {
    return store.getCurrentDevice().磁轴.磁轴按键校准事件;
  },
  set 磁轴按键校准事件(state) {
    store.getCurrentDevice().磁轴.磁轴按键校准事件 = state;
  },
  get 磁轴按键校准数组() {
    return store.getCurrentDevice().磁轴.磁轴按键校准数组;
  },
  set 磁轴按键校准数组(readings) {
    store.getCurrentDevice().磁轴.磁轴按键校准数组 = readings;
  },
  确认disabled: false,
  当前按下按键_开校准: null,
});
