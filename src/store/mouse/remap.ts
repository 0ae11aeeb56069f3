import type { DJ } from '#devices/dj';
import type { KeyChangeKind, RecoilStep } from '#devices/types';
import { type MouseKey, MouseKeyCodes } from '#keys/actionCodes';
import type { KeyConfig, KeyIdentity, RecoilMethod } from '#keys/keyConfigs';
import { htmlCodeMapHIDCode } from '#keys/keyTable';
import { toByte } from '#protocol/common/bytes';
import { notify } from '#services/notify';
import type { AppStore } from '../index';
import { baseLayer, removeConfig, upsertConfig } from '../keyData/layers';
import { enqueueKeyChange } from '../keyData/pendingChanges';
import { pickedConfig, type RemapKind } from '../keyRemap';
import { storeAssignedMacro } from '../macros/list';
import { keepsLeftClick } from './leftButton';

export type MouseRemapKind = RemapKind | '火力键' | '压枪键' | '禁用按键';

export type RecoilMode = '压枪' | '持续' | '切换';

export interface MouseRemapState {
  /** The open tab of the remap panel. */
  当前选择鼠标功能: '组合键' | '宏设置' | '压枪' | '功能' | '其他';
  当前选择的鼠标按键: MouseKey | null;
  火力键: { 选中的按键: string | null; 选中的鼠标按键: MouseKey | null; 间隔: number; 次数: number };
  压枪键: {
    类型: RecoilMode;
    压枪键索引: number;
    /** The recoil table being edited. `编辑来源` identifies the mouse model, gun and values loaded. */
    当前Ui子弹列表: RecoilStep[];
    编辑来源?: string;
  };

  /** Whether the mouse can still left-click once this button is changed. */
  checkMouseLeft(button: MouseKey, index: number): boolean;
  /** Puts the configuration into the current profile, but doesn't request that it is written to the mouse. */
  addConfig(config: KeyConfig): void;
  设置改键(kind: MouseRemapKind): void;
  恢复改键(): void;
}

export interface MouseRemap {
  state_鼠标改键: MouseRemapState;
  /** Public API, unused here. */
  createState_鼠标改键(): MouseRemapState;
}

const FIRE = 11;

const recoilMethods: Readonly<Record<RecoilMode, RecoilMethod>> = {
  压枪: 'normal',
  持续: 'switch_keep',
  切换: 'switch_toggle',
};

/** Returns the code of the mouse button or key that the fire key presses, or 0 if a key's code exceeds one byte. */
function firedCode({
  选中的按键: key,
  选中的鼠标按键: button,
}: MouseRemapState['火力键']): number | undefined {
  if (button !== null) return MouseKeyCodes[button][2];
  if (key === null) return undefined;
  const code = htmlCodeMapHIDCode(key) ?? 0;
  return code === toByte(code) ? code : 0;
}

/** Returns the action selected for a button. Returns undefined if there is none, or after showing an error. */
function pickedAction(
  store: AppStore,
  { 火力键, 压枪键 }: MouseRemapState,
  kind: MouseRemapKind,
  button: KeyIdentity,
): KeyConfig | undefined {
  switch (kind) {
    case '禁用按键':
      return { type: 'forbidden', ...button };
    case '火力键': {
      const code = firedCode(火力键);
      if (code === undefined) return undefined;
      const value = [FIRE, code, toByte(火力键.间隔), toByte(火力键.次数)] as const;
      return { type: 'ConfigFunction', ...button, key: '火力', value };
    }
    case '压枪键': {
      const gunIndex = 压枪键.压枪键索引;
      if (gunIndex === -1) return undefined;
      const method = recoilMethods[压枪键.类型];
      return { type: 'ConfigControlRecoil', ...button, method, gunIndex, bulletCount: 0, bulletValue: [] };
    }
    default:
      return kind === '宏设置' && store.宏列表.length === 0 ? undefined : pickedConfig(store, kind, button);
  }
}

/** With `unguarded`, as `uiSession` uses it, the last left click can be removed, and buttons stay selected. */
export function createMouseRemapState(store: AppStore, mode?: 'unguarded'): MouseRemapState {
  const post = (record: DJ, type: KeyChangeKind, button: KeyIdentity, isStored = true) =>
    enqueueKeyChange(
      record,
      type,
      [button.original],
      (isWritten) => isWritten && isStored && notify('success', '保存成功'),
    );

  /** Returns the button to change with its layer. Returns undefined if there is none, or after showing an error. */
  const target = () => {
    const record = store.getCurrentDevice();
    const selected = state.当前选择的鼠标按键;
    if (selected === null || !record.isOnline) return undefined;
    const layer = baseLayer(record);
    // The profile's buttons haven't been read yet.
    if (!layer) notify('error', '写入失败');
    else if (mode !== 'unguarded' && !state.checkMouseLeft(selected, 0)) {
      notify('error', '至少保留一个鼠标左键功能再修改');
    } else return { record, layer, button: { original: selected, index: 0 } };
    return undefined;
  };

  const state: MouseRemapState = {
    当前选择鼠标功能: '组合键',
    当前选择的鼠标按键: null,
    火力键: { 选中的按键: null, 选中的鼠标按键: null, 间隔: 50, 次数: 50 },
    压枪键: { 类型: '压枪', 压枪键索引: -1, 当前Ui子弹列表: [] },

    checkMouseLeft: (original, index) =>
      keepsLeftClick(baseLayer(store.getCurrentDevice())?.configs ?? [], { original, index }),

    addConfig(config) {
      const layer = baseLayer(store.getCurrentDevice());
      if (layer) upsertConfig(layer.configs, config);
    },

    设置改键(kind) {
      const found = target();
      const config = found && pickedAction(store, state, kind, found.button);
      if (!config) return;
      state.addConfig(config);
      const isStored = kind !== '宏设置' || storeAssignedMacro(store);
      post(found.record, '改键', found.button, isStored);
      if (mode !== 'unguarded') state.当前选择的鼠标按键 = null;
    },

    恢复改键() {
      const found = target();
      if (!found) return;
      removeConfig(found.layer, found.button);
      post(found.record, '恢复按键', found.button);
    },
  };
  return state;
}

export const mouseRemap = (store: AppStore): MouseRemap => ({
  state_鼠标改键: createMouseRemapState(store),
  createState_鼠标改键: () => createMouseRemapState(store),
});
