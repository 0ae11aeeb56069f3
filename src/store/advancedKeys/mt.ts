import type { KeyConfig } from '#keys/keyConfigs';
import type { AppStore } from '../index';
import { dissolveBindings, hasMagneticSwitches } from '../keyData/bindings';
import { actionKeys, fromCombo, MAX_COMBO_KEYS, toCombo, toggleKey } from '../keyData/combos';
import { actionCode, keyIdentity } from '../keyData/identity';
import { baseLayer, findConfig, upsertConfig } from '../keyData/layers';
import { enqueueKeyChange } from '../keyData/pendingChanges';
import { ensurePlainKey, magnetSetting } from '../keyData/travel';
import { bindKey, keyListText, selectedMagnetKey } from './storing';

interface MtPageState {
  按住组合键: string[];
  单击组合键: string[];
  /** How long a press has to last to count as held, in milliseconds. */
  按键时间: number;
  /** Whether selected keys are added to the hold or to the tap action. */
  当前选中按钮: '按住' | '单击';
  readonly 按键时间最小值: number;
  readonly 按键时间最大值: number;
  readonly 按键时间步进: number;
}

/** Hold / tap: one action while held, another on a tap. */
export interface MtKeys {
  state_高级键_按住单击: MtPageState;
  /** Public API, unused here. */
  createState_高级键_按住单击(): MtPageState;
  reset_高级键_按住单击(): void;
  /** Keys of the hold or the tap action, whichever is being edited. */
  readonly 高级键_selectedKeys: string[];
  /** Public API, unused here. Returns what was assigned last if the selected key has no hold action. */
  按住组合键: string[];
  /** Public API, unused here. */
  单击组合键: string[];
  handleClick_组合键_按住单击(key: string): void;
  handleClick_组合键_按住单击_按住(key: string): void;
  handleClick_组合键_按住单击_单击(key: string): void;
  text_按住_组合键(): string;
  text_单击_组合键(): string;
  同步到界面_高级键_按住单击(): void;
  同步到设备_高级键_按住单击(): boolean;
}

const DEFAULT_HOLD_TIME = 200;
const createState = (): MtPageState => ({
  按住组合键: [],
  单击组合键: [],
  按键时间: DEFAULT_HOLD_TIME,
  当前选中按钮: '按住',
  按键时间最小值: 50,
  按键时间最大值: 1000,
  按键时间步进: 10,
});

export const mtKeys = (store: AppStore): MtKeys => {
  const stored = { 按住: [] as string[], 单击: [] as string[] };

  const boundKeys = (button: '按住' | '单击'): string[] => {
    const setting = magnetSetting(store.getCurrentDevice(), store.当前选中按键_单键)?.行程设置;
    const keys = setting?.type === 'MT' ? fromCombo(setting[`${button}_改键`]) : [];
    return keys.length > 0 ? keys : stored[button];
  };

  /** For keyboards without magnetic switches: stores one key each for hold and tap in the key's slot of the layer. */
  const bindInLayer = (): boolean => {
    const record = store.getCurrentDevice();
    const key = store.当前选中按键_单键;
    const identity = key === null ? undefined : keyIdentity(key);
    const layer = baseLayer(record);
    if (key === null || !identity || !layer) return false;
    const { 按住组合键, 单击组合键, 按键时间 } = store.state_高级键_按住单击;
    dissolveBindings(record, key);
    upsertConfig(layer.configs, {
      type: 'ConfigMT',
      ...identity,
      keyCode: actionCode(单击组合键[0] ?? key),
      keyCode2: actionCode(按住组合键[0] ?? key),
      time: 按键时间,
    });
    ensurePlainKey(record, key);
    enqueueKeyChange(record, '改键', [key]);
    return true;
  };

  /** Returns the selected key's hold/tap binding, from its switch settings or from the key layer. */
  const selectedBinding = () => {
    const record = store.getCurrentDevice();
    const key = store.当前选中按键_单键;
    if (key === null) return undefined;
    const setting = magnetSetting(record, key)?.行程设置;
    if (setting?.type === 'MT') {
      const count = hasMagneticSwitches(record) ? MAX_COMBO_KEYS : 1;
      const keys = (config: KeyConfig) => fromCombo(config).slice(0, count);
      return { held: keys(setting.按住_改键), tapped: keys(setting.单击_改键), time: setting.按键时间 };
    }
    const identity = keyIdentity(key);
    const config = identity && findConfig(baseLayer(record)?.configs ?? [], identity);
    if (config?.type !== 'ConfigMT') return undefined;
    return { held: actionKeys([config.keyCode2]), tapped: actionKeys([config.keyCode]), time: config.time };
  };

  return {
    state_高级键_按住单击: createState(),
    createState_高级键_按住单击: createState,
    reset_高级键_按住单击() {
      store.state_高级键_按住单击 = createState();
    },
    get 高级键_selectedKeys() {
      const state = store.state_高级键_按住单击;
      return state[`${state.当前选中按钮}组合键`];
    },
    get 按住组合键() {
      return boundKeys('按住');
    },
    set 按住组合键(keys) {
      stored.按住 = keys;
    },
    get 单击组合键() {
      return boundKeys('单击');
    },
    set 单击组合键(keys) {
      stored.单击 = keys;
    },
    handleClick_组合键_按住单击(key) {
      if (store.state_高级键_按住单击.当前选中按钮 === '按住') store.handleClick_组合键_按住单击_按住(key);
      else store.handleClick_组合键_按住单击_单击(key);
    },
    handleClick_组合键_按住单击_按住(key) {
      const state = store.state_高级键_按住单击;
      state.按住组合键 = toggleKey(state.按住组合键, key);
    },
    handleClick_组合键_按住单击_单击(key) {
      const state = store.state_高级键_按住单击;
      state.单击组合键 = toggleKey(state.单击组合键, key);
    },
    text_按住_组合键: () => keyListText(store, store.state_高级键_按住单击.按住组合键),
    text_单击_组合键: () => keyListText(store, store.state_高级键_按住单击.单击组合键),

    同步到界面_高级键_按住单击() {
      const state = store.state_高级键_按住单击;
      const binding = selectedBinding();
      state.按住组合键 = binding?.held ?? [];
      state.单击组合键 = binding?.tapped ?? [];
      state.按键时间 = binding?.time ?? DEFAULT_HOLD_TIME;
    },

    同步到设备_高级键_按住单击() {
      if (!hasMagneticSwitches(store.getCurrentDevice())) return bindInLayer();
      const selected = selectedMagnetKey(store);
      if (!selected) return false;
      const { 按住组合键, 单击组合键, 按键时间 } = store.state_高级键_按住单击;
      const own = [selected.setting.按键];
      bindKey(selected, {
        type: 'MT',
        按住_改键: toCombo(selected.identity, 按住组合键.length > 0 ? 按住组合键 : own),
        单击_改键: toCombo(selected.identity, 单击组合键.length > 0 ? 单击组合键 : own),
        按键时间,
      });
      return true;
    },
  };
};
