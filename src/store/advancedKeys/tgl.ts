/*
 * Edits and stores a toggle binding for the selected key of a magnetic keyboard. The page state is
 * a draft: it is loaded from the key's stored setting, changed by clicks, and written back only by
 * the sync to the device, which uses whichever key is selected at that moment.
 */
import type { AppStore } from '../index';
import { fromCombo, toCombo, toggleKey } from '../keyData/combos';
import { magnetSetting } from '../keyData/travel';
import { bindKey, keyListText, selectedMagnetKey } from './storing';

export interface TglPageState {
  类型: '长按' | '连点';
  组合键: string[];
}

/** Toggle: an action kept on, or repeated, until the key is pressed again. */
export interface TglKeys {
  state_高级键_切换开关: TglPageState;
  /** Public API, unused here. */
  createState_高级键_切换开关(): TglPageState;
  reset_高级键_切换开关(): void;
  handleClick_高级键_切换开关_组合键(key: string): void;
  text_高级键_切换开关_组合键(): string;
  同步到界面_高级键_切换开关(): void;
  同步到设备_高级键_长按连点_TGL(): boolean;
}

const createState = (): TglPageState => ({ 类型: '长按', 组合键: [] });

export const tglKeys = (store: AppStore): TglKeys => ({
  state_高级键_切换开关: createState(),
  createState_高级键_切换开关: createState,
  reset_高级键_切换开关() {
    store.state_高级键_切换开关 = createState();
  },
  handleClick_高级键_切换开关_组合键(key) {
    const state = store.state_高级键_切换开关;
    state.组合键 = toggleKey(state.组合键, key);
  },
  text_高级键_切换开关_组合键: () => keyListText(store, store.state_高级键_切换开关.组合键),
  同步到界面_高级键_切换开关() {
    const setting = magnetSetting(store.getCurrentDevice(), store.当前选中按键_单键)?.行程设置;
    // A key without a TGL binding gets a fresh draft, so the previous key's combination can't be
    // stored on it.
    store.state_高级键_切换开关 =
      setting?.type === 'TGL' ? { 类型: setting.类型, 组合键: fromCombo(setting.改键) } : createState();
  },
  同步到设备_高级键_长按连点_TGL() {
    const selected = selectedMagnetKey(store);
    // Without a suitable key, nothing is queued and the draft stays as it is.
    if (!selected) return false;
    const { 类型, 组合键 } = store.state_高级键_切换开关;
    bindKey(selected, { type: 'TGL', 类型, 改键: toCombo(selected.identity, 组合键) });
    return true;
  },
});
