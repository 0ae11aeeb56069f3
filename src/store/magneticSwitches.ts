import { clamp } from '#base/numbers';
import { isOldMagneticVersion, travelUnitsPerMillimetre } from '#devices/firmware';
import { companyTravels } from '#devices/modelLists';
import { saveStabilisation } from '#devices/stabilisationStorage';
import { defaultSwitchType, switchColours, 轴体行程最大值 } from '#devices/switches';
import { type MagnetKeySetting, type PlainTravelSetting, roundTravel } from '#keys/magnetism';
import { BuildCompany } from '#services/build/buildCompany';
import type { AppStore } from './index';
import { keyIdentity } from './keyData/identity';
import { baseLayer, isEditable, removeConfig } from './keyData/layers';
import { enqueueKeyChange } from './keyData/pendingChanges';
import { magnetSetting, makePlain } from './keyData/travel';
import {
  type CalibrationPageState,
  createCalibrationState,
  createSimulationState,
  createTravelState,
  DEFAULT_RAPID_TRIGGER,
  SHORTEST_TRAVEL,
  type SimulationTestPageState,
  type TravelPageState,
} from './magneticPageStates';

export interface MagneticSwitches {
  state_行程设置: TravelPageState;
  state_模拟测试: SimulationTestPageState;
  state_行程校准: CalibrationPageState;
  createState_行程设置(): TravelPageState;
  createState_模拟测试(): SimulationTestPageState;
  createState_行程校准(): CalibrationPageState;
  readonly 模拟测试数值: number;
  已校准按键数组: string[];
  calibratedKeyCodeSet: Set<string>;

  /** Number of decimal places of travels. */
  readonly travelPrecision: number;
  readonly defaultStepForCurrentDevice: number;
  readonly 选中按键行程最大值: number;
  /** Whether the build is for another brand than the maker's own. Public API, unused here. */
  readonly isCustomDriver: boolean;

  readonly supportedSwitchTypes: readonly string[];
  轴体设置_当前选中轴体: string;
  readonly 轴体颜色字典: Readonly<Record<string, number>>;
  readonly shouldSwitchBeDisplayed: boolean;
  isShowRTStabSettingsDialogWindow: boolean;

  设置死区(value: number): void;
  设置顶部死区(value: number): void;
  设置按下(value: number): void;
  设置抬起(value: number): void;
  设置RT(on: boolean): void;
  设置rt按下(value: number): void;
  设置rt抬起(value: number): void;
  /** Sets the release travel of each selected key to its own press travel, for rapid trigger if `isRapid`. */
  releaseAtPress(isRapid: boolean): void;
  保存轴体设置(): void;
  同步选中按键行程设置(key: string): void;
  同步磁轴设置页面数据(): void;
  getIsTravelAndDeadZoneDisabled(): boolean;
  getIs禁用当前选中按键的行程设置和死区设置(key: string): boolean;
  get轴体类型byKeyCode(key: string | null): string;
  /** Replaces the switch settings of a key that already has some. Public API, unused here. */
  add磁轴(setting: MagnetKeySetting): void;

  /** Public API, unused here. */
  get按下行程(): number;
  get死区(): number;
  get死区最小值(): number;
  get死区最大值(): number;
  get死区步进(): number;
  getIs全程连续快速触发RT(): boolean;
  setIs全程连续快速触发RT(on: boolean): void;
  getIs单独设置RT按键再次按下触发和松开重置行程(): boolean;
  setIs单独设置RT按键再次按下触发和松开重置行程(on?: boolean): void;
  /** Level of RT (rapid trigger) stabilisation, usually 25, 50, 75 or 100. */
  getRTStabValue(): number;
  设置RTStab(level: number): void;
  toggleRTStab(): void;
  getWASDSwap(): boolean;
  setWASDSwap(on: boolean): void;
}

const steps = { '0.01mm': 0.01, '0.005mm': 0.005, '0.001mm': 0.001 } as const;

/** Returns each selected key once: the keys marked on the picture, then the single and the multiple selection. */
export function selectedKeys(store: AppStore): string[] {
  const marked = Object.entries(store.keyboardState.keys).flatMap(([key, cell]) =>
    cell.isSelected ? [key] : [],
  );
  const single = store.当前选中按键_单键 === null ? [] : [store.当前选中按键_单键];
  return [...new Set([...marked, ...single, ...store.当前选中按键_多键])];
}

export const magneticSwitches = (store: AppStore): MagneticSwitches => {
  const group = () => store.getCurrentDevice().磁轴;

  let travelState: TravelPageState | undefined;

  const targets = () => selectedKeys(store);

  const changeTargets = (values: readonly string[], change: (setting: MagnetKeySetting) => void) => {
    const record = store.getCurrentDevice();
    const keys = targets();
    if (!isEditable(record) || keys.length === 0) return;
    for (const key of keys) {
      const setting = magnetSetting(record, key);
      if (setting) change(setting);
    }
    enqueueKeyChange(record, '磁轴修改', keys, undefined, values);
  };

  /** Sets one travel value of the selected keys. Removes advanced bindings, but only if no plain key is selected. */
  const changeTravel = (field: Exclude<keyof PlainTravelSetting, 'type'>, value: number) => {
    const record = store.getCurrentDevice();
    // Find the keys to skip beforehand: once the first key has become plain, the result for the others would change.
    const spared = new Set(targets().filter(store.getIs禁用当前选中按键的行程设置和死区设置));
    changeTargets([field], (setting) => {
      if (spared.has(setting.按键)) return;
      const wasAdvanced = makePlain(record, setting);
      if (setting.行程设置.type !== '行程设置') return;
      setting.行程设置[field] = value;
      // Setting the release travel of an advanced key resets its press travel to 2 mm, whatever the model's default.
      if (wasAdvanced && field === '行程抬起') setting.行程设置.行程按下 = 2;
    });
  };

  const round = (value: number) => roundTravel(value, store.defaultStepForCurrentDevice);

  const changeDeadZone = (field: '死区' | '顶部死区', value: number, min: number, max: number) => {
    if (!Number.isFinite(value)) return;
    changeTravel(field, round(clamp(round(value), min, max)));
    // Update the values on the page, which has to show the key that was selected last.
    for (const key of [...targets(), ...store.当前选中按键_多键]) store.同步选中按键行程设置(key);
  };

  const changeRapidTrigger = (field: 'rt按下' | 'rt抬起', value: number) => {
    if (!Number.isFinite(value)) return;
    const state = store.state_行程设置;
    changeTargets(['RT'], (setting) => {
      setting.RT = true;
      // Keys that never used rapid trigger have travels of 0. Give their other travel the value shown on the page.
      setting.rt按下 ||= state.RT按下_当前值 || DEFAULT_RAPID_TRIGGER;
      setting.rt抬起 ||= state.RT抬起_当前值 || DEFAULT_RAPID_TRIGGER;
      setting[field] = round(value);
    });
  };

  const storeStabilisation = () => {
    const id = store.getCurrentDeviceId();
    if (id === undefined) return;
    const { RTStab等级, isRTStab启用 } = store.state_行程设置;
    saveStabilisation(id, RTStab等级, isRTStab启用);
  };

  return {
    // Created on first use, because the values come from the current device.
    get state_行程设置() {
      travelState ??= createTravelState(store);
      return travelState;
    },
    set state_行程设置(state) {
      travelState = state;
    },
    state_模拟测试: createSimulationState(store),
    state_行程校准: createCalibrationState(store),
    createState_行程设置: () => createTravelState(store),
    createState_模拟测试: () => createSimulationState(store),
    createState_行程校准: () => createCalibrationState(store),
    get 模拟测试数值() {
      return group().模拟测试数值;
    },
    已校准按键数组: [],
    calibratedKeyCodeSet: new Set(),

    get travelPrecision() {
      const step = store.defaultStepForCurrentDevice;
      if (step >= 0.1) return 1;
      return step >= 0.01 ? 2 : 3;
    },
    get defaultStepForCurrentDevice() {
      const record = store.getCurrentDevice();
      if (record.deviceType.id === undefined) return 0.01;
      if (record.磁轴.precision) return steps[record.磁轴.precision];
      return 1 / travelUnitsPerMillimetre(record.deviceType);
    },
    get 选中按键行程最大值() {
      const { deviceType } = store.getCurrentDevice();
      const ofCompany = companyTravels[deviceType.company ?? ''];
      if (ofCompany) return ofCompany;
      if (isOldMagneticVersion(deviceType)) return 4;
      const ofSwitch = 轴体行程最大值(store.get轴体类型byKeyCode(store.当前选中按键_单键));
      return deviceType.other?.travelSetting?.travel?.max ?? ofSwitch;
    },
    isCustomDriver: BuildCompany.currentCompany !== 'vandry',

    get supportedSwitchTypes() {
      return store.getCurrentDevice().deviceType.other?.supportedSwitchTypes ?? [];
    },
    轴体设置_当前选中轴体: '',
    轴体颜色字典: switchColours,
    get shouldSwitchBeDisplayed() {
      const { magnetism, other } = store.getCurrentDevice().deviceType;
      return !!magnetism && !!other?.isSwitchReplaceable && store.supportedSwitchTypes.length > 0;
    },
    isShowRTStabSettingsDialogWindow: false,

    设置死区(value) {
      const { 死区最小值, 死区最大值 } = store.state_行程设置;
      changeDeadZone('死区', value, 死区最小值, 死区最大值);
    },
    设置顶部死区(value) {
      const { topDeadZoneMin, topDeadZoneMax } = store.state_行程设置;
      changeDeadZone('顶部死区', value, topDeadZoneMin, topDeadZoneMax);
    },
    设置按下(value) {
      if (!Number.isFinite(value)) return;
      const { 按下行程最小值, 按下行程最大值 } = store.state_行程设置;
      changeTravel('行程按下', round(clamp(value, 按下行程最小值, 按下行程最大值)));
    },
    设置抬起(value) {
      if (!Number.isFinite(value)) return;
      const max = store.选中按键行程最大值 - store.state_行程设置.死区;
      changeTravel('行程抬起', round(clamp(value, SHORTEST_TRAVEL, max)));
    },
    设置RT(on) {
      const state = store.state_行程设置;
      // Keys that never used rapid trigger have travels of 0, which would trigger all the time.
      state.RT按下_当前值 ||= DEFAULT_RAPID_TRIGGER;
      state.RT抬起_当前值 ||= DEFAULT_RAPID_TRIGGER;
      changeTargets(['RT'], (setting) => {
        setting.RT = on;
        if (!on) return;
        setting.rt按下 = state.RT按下_当前值;
        setting.rt抬起 = state.RT抬起_当前值;
      });
    },
    设置rt按下: (value) => changeRapidTrigger('rt按下', value),
    设置rt抬起: (value) => changeRapidTrigger('rt抬起', value),
    releaseAtPress(isRapid) {
      // Name both travels: if one was changed on another computer, they would otherwise stay different.
      changeTargets(isRapid ? ['RT'] : ['行程按下', '行程抬起'], (setting) => {
        const { 行程设置: travel, rt按下 } = setting;
        if (isRapid) setting.rt抬起 = rt按下;
        else if (travel.type === '行程设置') travel.行程抬起 = travel.行程按下;
      });
    },
    保存轴体设置() {
      const type = store.轴体设置_当前选中轴体;
      if (!store.supportedSwitchTypes.includes(type)) return;
      changeTargets(['轴体'], (setting) => {
        setting.轴体 = type;
      });
    },

    同步选中按键行程设置(key) {
      const setting = magnetSetting(store.getCurrentDevice(), key);
      if (setting?.行程设置.type !== '行程设置') return;
      const state = store.state_行程设置;
      state.按下行程 = setting.行程设置.行程按下;
      state.抬起键程 = setting.行程设置.行程抬起;
      state.死区 = setting.行程设置.死区;
      state.topDeadZone = setting.行程设置.顶部死区;
      state.RT开启 = setting.RT;
      state.RT按下_当前值 = setting.rt按下;
      state.RT抬起_当前值 = setting.rt抬起;
    },
    同步磁轴设置页面数据() {
      const { autoSaveMode } = store.state_行程设置;
      store.state_行程设置 = createTravelState(store);
      store.state_行程设置.autoSaveMode = autoSaveMode;
      const key = store.当前选中按键_多键.at(-1) ?? store.当前选中按键_单键;
      if (key !== null) store.同步选中按键行程设置(key);
    },
    getIsTravelAndDeadZoneDisabled() {
      const record = store.getCurrentDevice();
      if (!record.isOnline) return false;
      return !targets().some((key) => magnetSetting(record, key)?.行程设置.type === '行程设置');
    },
    // Knobs have no travel. Keys with an advanced binding would lose it, so skip them if plain keys are selected, too.
    getIs禁用当前选中按键的行程设置和死区设置(key) {
      const type = magnetSetting(store.getCurrentDevice(), key)?.行程设置.type;
      const isAdvanced = type !== undefined && type !== '行程设置';
      return store.knobKeyCodes.includes(key) || (isAdvanced && !store.getIsTravelAndDeadZoneDisabled());
    },
    get轴体类型byKeyCode: (key) => magnetSetting(store.getCurrentDevice(), key)?.轴体 || defaultSwitchType,

    add磁轴(setting) {
      const record = store.getCurrentDevice();
      const identity = keyIdentity(setting.按键);
      const at = record.磁轴.所有按键.findIndex(({ 按键 }) => 按键 === setting.按键);
      const layer = baseLayer(record);
      if (!identity || at < 0 || !layer) return;
      // Remove the key's remap: the advanced binding now defines what the key does.
      if (setting.行程设置.type !== '行程设置') removeConfig(layer, identity);
      record.磁轴.所有按键[at] = setting;
      enqueueKeyChange(record, '磁轴修改', [setting.按键], undefined, Object.keys(setting));
    },

    get按下行程: () => store.state_行程设置.按下行程,
    get死区() {
      const setting = magnetSetting(store.getCurrentDevice(), store.当前选中按键_单键)?.行程设置;
      return setting?.type === '行程设置' ? setting.死区 : store.state_行程设置.死区;
    },
    get死区最小值: () => store.state_行程设置.死区最小值,
    get死区最大值: () => store.state_行程设置.死区最大值,
    get死区步进: () => store.state_行程设置.死区步进,
    getIs全程连续快速触发RT: () => store.state_行程设置.RT开启,
    setIs全程连续快速触发RT(on) {
      store.state_行程设置.RT开启 = on;
    },
    getIs单独设置RT按键再次按下触发和松开重置行程: () => store.state_行程设置.is单独设置按下抬起行程_RT,
    setIs单独设置RT按键再次按下触发和松开重置行程(on = true) {
      store.state_行程设置.is单独设置按下抬起行程_RT = on;
    },

    // The record contains 0 while stabilisation is off, so the page's state keeps the level.
    getRTStabValue: () => group().RTStab_value || store.state_行程设置.RTStab等级,
    设置RTStab(level) {
      if (!Number.isFinite(level)) return;
      store.state_行程设置.RTStab等级 = clamp(Math.round(level / 25) * 25, 25, 100);
      if (store.state_行程设置.isRTStab启用) group().RTStab_value = store.state_行程设置.RTStab等级;
      storeStabilisation();
    },
    toggleRTStab() {
      const isOn = store.state_行程设置.isRTStab启用;
      if (isOn) store.state_行程设置.RTStab等级 = store.getRTStabValue();
      group().RTStab_value = isOn ? 0 : store.state_行程设置.RTStab等级;
      storeStabilisation();
    },
    getWASDSwap: () => group().WASDSwap,
    setWASDSwap(on) {
      group().WASDSwap = on;
    },
  };
};
