import type { KeyLayoutId } from '#devices/types';
import { type KeyConfig, type KeyConfigType, samePhysicalKey } from '#keys/keyConfigs';
import { fnKeys, getKeyIndex } from '#keys/keyTable';
import { getKeyLegendTable, type KeyboardLanguage, type KeyLegends } from '#keys/legends';
import { keyCountOf, layoutKeys, loadKeyboardUiInfo } from '#profiles/layouts';
import type { AppStore } from './index';
import { isPaired } from './keyData/bindings';
import { keyIdentity, keyName } from './keyData/identity';
import { baseLayer, fnLayer } from './keyData/layers';
import { KeyboardPageSubpage } from './navigation';

export interface KeyCellState {
  isSelected: boolean;
  isHover: boolean;
  /** 0xRRGGBB */
  keyColor: number;
}

/** State of the keyboard picture: one cell per key of the layout, by key name. */
export interface KeyboardViewState {
  keys: Record<string, KeyCellState>;
}

export type KeySelectionMethod = '单选' | '拖选' | '全选';

/** The keyboard picture, the selected keys, the layer being edited and the key-cap texts. */
export interface Selection {
  keyboardState: KeyboardViewState;
  readonly keyLayout: KeyLayoutId | undefined;
  /** Public API, unused here. */
  readonly keyCount: number;
  shouldRerenderKeyboard: boolean;
  shouldPreserveKeyboardState: boolean;
  isKeyTipVisible: boolean;
  isHighlightKeyboard: boolean;
  isHighlightKeyCells: boolean;
  改键_显示高亮: boolean;

  当前选中按键_单键: string | null;
  当前选中按键_多键: string[];
  _当前选中按键_多键: string[];
  按键选择方式: KeySelectionMethod;

  /** Onboard layer being edited; setting it switches the keyboard's layer. */
  板载: number;
  板载_fn层: number;
  readonly totalLayers: number;
  readonly totalFnLayers: number;
  /** True while the Fn page is open: operations then change the Fn layer. */
  isFnLayer: boolean | undefined;

  keyboardLanguage: KeyboardLanguage;
  readonly keyCodeToDisplayText: KeyLegends;
  readonly keyCodeToDisplayText_wrap: KeyLegends;
  /** Parts of the keyboard's knobs, three per knob: left, middle and right. */
  readonly knobKeyCodes: readonly string[];
  /** Keys that can't be changed on the Fn layer. */
  readonly 系统按键: ReadonlySet<string>;

  createKeyboardState(): KeyboardViewState;
  createKeyboardStateAsync(): Promise<KeyboardViewState>;
  resetKeyColors(): void;
  /** Public API, unused here. */
  getCurrentSonProfile(): number;
  /** Position of the key among all keys with the same HID code, from 0. Public API, unused here. */
  getKeyIndex(key: string): number;
  /** Whether to draw the key as a system key. Always false outside the Fn page. */
  checkIsSystemKey(key: string): boolean;
  getIs改键(key: string): boolean;
  getIs禁用(key: string): boolean;
  getIsSwapKey(key: string): boolean;
  /** Public API, unused here. */
  getIs改键_显示高亮(): boolean;
  shouldShowDisabledStatus(key: string): boolean;
  shouldShowChangedStatus(key: string): boolean;

  取消选择(): void;
  selectAll(): void;
  reset_当前选中按键_单键(): void;
  reset_当前选中按键_多键(): void;
  reset_键盘_选中状态(): void;
  更新键盘_选中状态(key: string): void;
  reset_键盘状态_UI层(): void;
  resetAllPageState(): void;
}

/** Colour of a key that nobody painted: its light is off. */
export const BLANK_KEY_COLOR = 0x000000;

const remapTypes: ReadonlySet<KeyConfigType> = new Set([
  'combo',
  'ConfigMacro',
  'ConfigFunction',
  'ConfigMouse',
  'ConfigSnap',
  'ConfigMDS',
  'ConfigMT',
]);

const swapKeys: ReadonlySet<string> = new Set([
  'KeyW',
  'KeyA',
  'KeyS',
  'KeyD',
  'ArrowUp',
  'ArrowLeft',
  'ArrowDown',
  'ArrowRight',
]);

/**
 * Returns the keys of the displayed layer that may have a mark: remapped, disabled and system keys. On every redraw,
 * the keyboard picture looks up the marks of these few keys only.
 */
export function markableKeys(store: AppStore): ReadonlySet<string> {
  const record = store.getCurrentDevice();
  const { 所有按键, snapKeys, mdsKeys, WASDSwap } = record.磁轴;
  const configs = (store.isFnLayer ? fnLayer(record) : baseLayer(record))?.configs ?? [];
  return new Set([
    ...Object.keys(store.keyboardState.keys).filter((key) => {
      const identity = keyIdentity(key);
      return identity && configs.some((config) => samePhysicalKey(config, identity));
    }),
    ...所有按键.filter(({ 行程设置 }) => 行程设置.type !== '行程设置').map(({ 按键 }) => 按键),
    ...[...snapKeys, ...mdsKeys].flatMap(({ key1, key2 }) => [key1, key2]),
    ...(WASDSwap ? swapKeys : []),
    ...(store.isFnLayer ? store.系统按键 : []),
  ]);
}

export const selection = (store: AppStore): Selection => {
  const hasConfig = (key: string, isWanted: (config: KeyConfig) => boolean): boolean => {
    const record = store.getCurrentDevice();
    const identity = keyIdentity(key);
    const layer = store.isFnLayer ? fnLayer(record) : baseLayer(record);
    if (!identity || !layer) return false;
    return layer.configs.some((config) => isWanted(config) && samePhysicalKey(config, identity));
  };

  const forcedSystemKeys = (): readonly string[] => {
    const { forceSystemKeyCodes = [], forceSystemKey = [] } = store.getCurrentDevice().deviceType.other ?? {};
    return [...fnKeys, ...forceSystemKeyCodes, ...forceSystemKey];
  };

  return {
    keyboardState: { keys: {} },
    get keyLayout() {
      return store.getCurrentDevice().deviceType.keyLayout;
    },
    get keyCount() {
      return keyCountOf(store.keyLayout);
    },
    shouldRerenderKeyboard: false,
    shouldPreserveKeyboardState: false,
    isKeyTipVisible: false,
    isHighlightKeyboard: false,
    isHighlightKeyCells: false,
    改键_显示高亮: false,

    当前选中按键_单键: null,
    _当前选中按键_多键: [],
    get 当前选中按键_多键() {
      return store._当前选中按键_多键;
    },
    set 当前选中按键_多键(keys) {
      store._当前选中按键_多键 = keys;
    },
    按键选择方式: '单选',

    get 板载() {
      return store.getCurrentDevice().KB改键设置.当前按键层;
    },
    set 板载(layer) {
      store.getCurrentDevice().KB改键设置.当前按键层 = layer;
    },
    get 板载_fn层() {
      return store.getCurrentDevice().KB改键设置.当前Fn按键层;
    },
    set 板载_fn层(layer) {
      store.getCurrentDevice().KB改键设置.当前Fn按键层 = layer;
    },
    get totalLayers() {
      return store.getCurrentDevice().deviceType.layer ?? 1;
    },
    get totalFnLayers() {
      const record = store.getCurrentDevice();
      const count = record.deviceType.fnSysLayer?.[record.KB改键设置.当前Fn系统];
      return count ?? (fnLayer(record) ? 1 : 0);
    },
    isFnLayer: undefined,

    keyboardLanguage: 'english',
    get keyCodeToDisplayText() {
      return getKeyLegendTable(store.keyboardLanguage);
    },
    get keyCodeToDisplayText_wrap() {
      return getKeyLegendTable(store.keyboardLanguage, true);
    },
    get knobKeyCodes() {
      return store.getCurrentDevice().deviceType.other?.knobKeyCodes ?? [];
    },
    get 系统按键() {
      const keys = new Set(forcedSystemKeys());
      for (const layer of store.getCurrentDevice().KB改键设置.所有Fn改键信息) {
        for (const config of layer.configs) {
          const key = config.type === 'ConfigUnknown' && keyName(config);
          if (key) keys.add(key);
        }
      }
      return keys;
    },

    createKeyboardState() {
      const cell = () => ({ isSelected: false, isHover: false, keyColor: BLANK_KEY_COLOR });
      const keys = new Set([...layoutKeys(store.keyLayout), ...store.knobKeyCodes]);
      return { keys: Object.fromEntries([...keys].map((key) => [key, cell()])) };
    },
    async createKeyboardStateAsync() {
      // Load the layout first: some models define their own keys.
      await loadKeyboardUiInfo(store.keyLayout);
      return store.createKeyboardState();
    },
    resetKeyColors() {
      for (const cell of Object.values(store.keyboardState.keys)) cell.keyColor = BLANK_KEY_COLOR;
    },
    // Always 0, the sub-layer of the ordinary keys: the other sub-layers belong to advanced keys.
    getCurrentSonProfile: () => 0,
    getKeyIndex,
    checkIsSystemKey(key) {
      if (!store.isFnLayer) return false;
      return forcedSystemKeys().includes(key) || hasConfig(key, ({ type }) => type === 'ConfigUnknown');
    },
    getIs改键(key) {
      const record = store.getCurrentDevice();
      return (
        store.getIsSwapKey(key) ||
        hasConfig(key, ({ type }) => remapTypes.has(type)) ||
        (!store.isFnLayer && (isPaired(record, 'SnapKey', key) || isPaired(record, 'MDS', key)))
      );
    },
    getIs禁用: (key) => hasConfig(key, ({ type }) => type === 'forbidden'),
    getIsSwapKey: (key) => !store.isFnLayer && store.getCurrentDevice().磁轴.WASDSwap && swapKeys.has(key),
    getIs改键_显示高亮: () => store.改键_显示高亮,
    // Don't mark disabled keys on Fn layers, where most have no function, nor on the magnetic tab, which shows travels.
    shouldShowDisabledStatus: (key) =>
      !store.isFnLayer &&
      store.current键盘设置页SubpageIndex !== KeyboardPageSubpage.磁轴设置 &&
      store.getIs禁用(key),
    shouldShowChangedStatus: (key) => store.getIs改键(key) || store.getIs高级键改键(key),

    取消选择() {
      store.reset_当前选中按键_单键();
      store.reset_当前选中按键_多键();
      store.reset_键盘_选中状态();
      // Change the selection method, too: otherwise the page would still show "all keys" (全选).
      if (store.按键选择方式 === '全选') store.按键选择方式 = '拖选';
    },
    selectAll() {
      const cells = Object.entries(store.keyboardState.keys);
      // Leave out knobs: they have no magnetic switch to set.
      const keys = cells.map(([key]) => key).filter((key) => !store.knobKeyCodes.includes(key));
      for (const [key, cell] of cells) cell.isSelected = keys.includes(key);
      store.当前选中按键_多键 = keys;
      store.当前选中按键_单键 = keys.at(-1) ?? null;
    },
    reset_当前选中按键_单键() {
      store.当前选中按键_单键 = null;
    },
    reset_当前选中按键_多键() {
      store.当前选中按键_多键 = [];
    },
    reset_键盘_选中状态() {
      for (const cell of Object.values(store.keyboardState.keys)) cell.isSelected = false;
    },
    更新键盘_选中状态(key) {
      store.reset_键盘_选中状态();
      const cell = store.keyboardState.keys[key];
      if (cell) cell.isSelected = true;
    },
    reset_键盘状态_UI层() {
      store.取消选择();
      store.改键_显示高亮 = false;
      store.isHighlightKeyboard = false;
      store.isHighlightKeyCells = false;
      store.改键_组合键列表_全局 = [];
      store.改键_选中的特殊按键 = null;
      store.改键_选中的鼠标按键 = null;
    },
    resetAllPageState() {
      store.state_行程设置 = store.createState_行程设置();
      store.state_模拟测试 = store.createState_模拟测试();
      store.state_行程校准 = store.createState_行程校准();
      store.reset_高级键_动态键程();
      store.reset_高级键_按住单击();
      store.reset_高级键_切换开关();
      store.reset_高级键_SnapKey();
      store.state_lightCustomizationPage = store.createLightCustomizationPageState();
      store.state_screenSettingsPage = store.createScreenSettingPageState();
      store.shouldResetLightSyncContext = true;
      store.shouldUpdateKeyboardColors = false;
    },
  };
};
