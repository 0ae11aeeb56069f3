/*
 * Turns what the user picked for the selected key into a key configuration and stores it in the
 * base or Fn layer of the current device's record. `pickedConfig` builds the configuration from
 * the picks in the store, `release` and `place` edit the record, and `postSelected` queues the
 * change for the selected key. The selection, the device and `isFnLayer` are read from the shared
 * store at each call. The record is edited before the change for the selected key is queued, and
 * the UI state is reset last.
 */
import type { DJ } from '#devices/dj';
import type { KeyChangeKind } from '#devices/types';
import type { MouseKey } from '#keys/actionCodes';
import { type KeyConfig, type KeyConfigLayer, type KeyIdentity, samePhysicalKey } from '#keys/keyConfigs';
import { isFnKey } from '#keys/keyTable';
import {
  fitsMacroSlot,
  inPairs,
  type UiMacro,
  uiMacroEventListToMacroList,
  uiMacroTypeToMacroType,
} from '#keys/macro';
import { notify } from '#services/notify';
import { messageBus } from '#services/streams';
import type { AppStore } from './index';
import { dissolveBindings, hasMagneticSwitches } from './keyData/bindings';
import { toCombo } from './keyData/combos';
import { keyIdentity, keyName } from './keyData/identity';
import { baseLayer, findConfig, fnLayer, removeConfig, upsertConfig } from './keyData/layers';
import { enqueueKeyChange } from './keyData/pendingChanges';
import { ensurePlainKey, magnetSetting } from './keyData/travel';
import { normalised, unreleasedCodes } from './macros/events';
import { blankMacro, storeAssignedMacro } from './macros/list';
import { fnKeyRefusal } from './messages';
import { KeyboardPageSubpage } from './navigation';

/**
 * Chooses which pick `pickedConfig` reads. The picks for the other kinds may still be filled and
 * are ignored.
 */
export type RemapKind = '组合键' | '宏设置' | '功能键' | '鼠标按键';

/** Remapping, disabling and restoring keys, on the base and Fn layers. */
export interface KeyRemap {
  /** Up to three key names picked for a combination. */
  改键_组合键列表_全局: string[];
  改键_选中的特殊按键: string | null;
  改键_选中的鼠标按键: MouseKey | null;
  /** Macro to assign; an empty `id` means that none is selected. */
  currentSelectedMacro_键盘设置_宏设置: UiMacro;
  isShowQuickKeybindingsDialogWindow: boolean;
  /**
   * Computed from the base layer at each read, also while the Fn layer is shown.
   */
  readonly 禁用按键列表: string[];
  /** Public API, unused here. */
  readonly fn_清空功能列表: string[];

  设置改键(kind?: RemapKind): void;
  /** Public API, unused here. */
  addConfig(config: KeyConfig): void;
  禁用按键(): void;
  恢复按键_键盘设置页(): void;
  /** Public API, unused here. */
  删除当前选中按键的改键设置(): void;
  恢复按键_Fn层设置页(): void;
  Fn层设置_清空功能(): void;
  isResetButtonEnabled(): boolean;
}

/**
 * Leaves out configurations without a key name, so the result can be shorter than the input.
 */
const keyNames = (configs: readonly KeyConfig[]) =>
  configs.map(keyName).filter((key): key is string => key !== undefined);

/**
 * Returns undefined silently when no macro is selected, but with a message when the macro can't be
 * stored. Nothing in the record has changed by then.
 */
function macroConfig({ id, event, type, loopTime }: UiMacro, key: KeyIdentity): KeyConfig | undefined {
  if (id === '') return undefined;
  const held = unreleasedCodes(event);
  if (held.length > 0) {
    notify('error', '宏事件没有对应的抬起事件', held.join(' '));
    return undefined;
  }
  // The limit applies to the converted and paired list, because that list is what goes into the
  // configuration, not the UI events.
  const macro = inPairs(uiMacroEventListToMacroList(normalised(event)));
  // Only the recorder enforces the limit: an edited or downloaded macro may be too long.
  if (!fitsMacroSlot(macro)) {
    notify('error', '宏过长设备无法保存');
    return undefined;
  }
  // A type without a counterpart becomes a macro that repeats `loopTime` times.
  const macroType = uiMacroTypeToMacroType(type) ?? 'repeat_times';
  return { type: 'ConfigMacro', ...key, macro, macroType, repeatCount: loopTime };
}

/** Returns the action selected for a key. Returns undefined if there is none, or after showing an error. */
export function pickedConfig(store: AppStore, kind: RemapKind, key: KeyIdentity): KeyConfig | undefined {
  // A kind without a case here would give undefined, and `设置改键` would then end without a message.
  switch (kind) {
    case '组合键': {
      const keys = store.改键_组合键列表_全局;
      return keys.length === 0 ? undefined : toCombo(key, keys);
    }
    case '功能键': {
      const name = store.改键_选中的特殊按键;
      return name === null ? undefined : { type: 'ConfigFunction', ...key, key: name };
    }
    case '鼠标按键': {
      const button = store.改键_选中的鼠标按键;
      return button === null ? undefined : { type: 'ConfigMouse', ...key, key: button };
    }
    case '宏设置':
      return macroConfig(store.currentSelectedMacro_键盘设置_宏设置, key);
  }
}

/**
 * The methods reach even this object's own fields through `store`, so the object has to become
 * part of it. Merge it with its property descriptors: a spread or `Object.assign` would evaluate
 * the two getters once and freeze their lists.
 */
export const keyRemap = (store: AppStore): KeyRemap => {
  // Undefined when nothing is selected and also when the key has no identity. The callers treat
  // both alike.
  const selectedKey = (): Readonly<KeyIdentity> | undefined =>
    store.当前选中按键_单键 === null ? undefined : keyIdentity(store.当前选中按键_单键);

  const shownLayer = (record: DJ): KeyConfigLayer | undefined =>
    store.isFnLayer ? fnLayer(record) : baseLayer(record);

  // Reads the selection again, so call it before a reset that could clear the selection.
  const postSelected = (record: DJ, type: KeyChangeKind) => {
    if (store.当前选中按键_单键 !== null) enqueueKeyChange(record, type, [store.当前选中按键_单键]);
  };

  /** Puts a configuration into the displayed layer. On the base layer, this ends the key's advanced binding. */
  const place = (record: DJ, config: KeyConfig): boolean => {
    // Returns false, with the record unchanged, if the layer is absent or the configuration names
    // no key.
    const layer = shownLayer(record);
    const key = keyName(config);
    if (!layer || key === undefined) return false;
    upsertConfig(layer.configs, config);
    if (!store.isFnLayer) ensurePlainKey(record, key);
    return true;
  };

  /**
   * Removes the key's bindings before it gets another action. On magnetic keyboards, a SnapKey pair stays, because it
   * can be combined with a remap. Without magnetic switches, the sync engine itself restores the other key of a pair.
   */
  const release = (record: DJ, key: string) => {
    const isMagnetic = hasMagneticSwitches(record);
    // A missing `other` counts as not YC3123, so the pair is kept.
    const keepsSnapKey = isMagnetic && !record.deviceType.other?.isYC3123;
    const partners = dissolveBindings(record, key, keepsSnapKey ? ['MDS'] : undefined);
    // The caller queues only the selected key, so the other keys that lost a binding need a change
    // of their own.
    if (partners.length > 0 && isMagnetic) enqueueKeyChange(record, '磁轴修改', partners);
  };

  return {
    改键_组合键列表_全局: [],
    改键_选中的特殊按键: null,
    改键_选中的鼠标按键: null,
    currentSelectedMacro_键盘设置_宏设置: blankMacro(),
    isShowQuickKeybindingsDialogWindow: false,

    get 禁用按键列表() {
      const configs = baseLayer(store.getCurrentDevice())?.configs ?? [];
      return keyNames(configs.filter((config) => config.type === 'forbidden'));
    },
    // Lists forbidden keys, and keys whose combination doesn't contain the key itself: on key A, a
    // combination of only B is listed, one of B and A is not.
    get fn_清空功能列表() {
      const configs = fnLayer(store.getCurrentDevice())?.configs ?? [];
      return keyNames(
        configs.filter(
          (config) =>
            config.type === 'forbidden' ||
            (config.type === 'combo' && ![config.skey, config.key, config.key2].includes(config.original)),
        ),
      );
    },

    // Makes all checks before the first edit, so a refused remap leaves the record as it was.
    设置改键(kind = '组合键') {
      const record = store.getCurrentDevice();
      const key = store.当前选中按键_单键;
      // Keys in `系统按键` are refused on the Fn layer only, without a message.
      if (key === null || (store.isFnLayer && store.系统按键.has(key))) return;
      const identity = keyIdentity(key);
      const config = identity && pickedConfig(store, kind, identity);
      // No message here: `pickedConfig` has already shown one if the pick was faulty.
      if (!config) return;
      if (isFnKey(key)) {
        messageBus.next({
          type: 'error',
          message: fnKeyRefusal(store.languageCode),
        });
        // This refusal resets the UI state. The one for knobs below leaves it as it is.
        store.reset_键盘状态_UI层();
        return;
      }
      if (
        config.type === 'ConfigMacro' &&
        config.macroType === 'touch_repeat' &&
        store.knobKeyCodes.includes(key)
      ) {
        notify('error', '旋钮不允许设置 “按下播放” 类型的宏');
        return;
      }
      // Check the layer before `release`. Otherwise the key could lose its bindings for a remap
      // that `place` then rejects.
      if (!shownLayer(record)) return notify('error', '写入失败');
      // Advanced bindings belong to the base layer's action, so an Fn remap leaves them alone.
      if (!store.isFnLayer) release(record, key);
      place(record, config);
      postSelected(record, store.isFnLayer ? 'fn键' : '改键');
      if (kind === '宏设置') storeAssignedMacro(store);
      store.reset_键盘状态_UI层();
    },

    // Deletes `macroIndex` from the caller's own object. The caller also has to check the
    // configuration first: the tests for Fn keys, knobs and macro length are in `设置改键` and
    // `macroConfig`.
    addConfig(config) {
      const record = store.getCurrentDevice();
      // Remove the macro's old slot: the sync engine assigns a free one.
      if (config.type === 'ConfigMacro') delete config.macroIndex;
      if (place(record, config)) postSelected(record, store.isFnLayer ? 'fn键' : '改键');
    },

    // Works on the base layer even while the Fn layer is shown, because it uses `baseLayer`
    // instead of `shownLayer`.
    禁用按键() {
      const record = store.getCurrentDevice();
      const key = store.当前选中按键_单键;
      const identity = selectedKey();
      const layer = baseLayer(record);
      if (key === null || !identity || !layer) return;
      release(record, key);
      removeConfig(layer, identity);
      // A disabled key has an entry of its own. Removing the entry, as the restore methods do,
      // gives the key its default action back.
      upsertConfig(layer.configs, { type: 'forbidden', ...identity });
      ensurePlainKey(record, key);
      enqueueKeyChange(record, '改键', [key]);
    },

    恢复按键_键盘设置页() {
      const record = store.getCurrentDevice();
      const single = store.当前选中按键_单键 === null ? [] : [store.当前选中按键_单键];
      // The single selection may also be among the multiple ones: KeyA with [KeyA, KeyS] gives
      // KeyA and KeyS, so each key is restored once.
      const keys = [...new Set([...single, ...store.当前选中按键_多键])];
      const layer = baseLayer(record);
      if (!layer || keys.length === 0) return;
      const travel = store.createState_行程设置();
      for (const key of keys) {
        // Remove advanced bindings, too: the keyboard deletes their actions when it restores a key.
        dissolveBindings(record, key);
        const identity = keyIdentity(key);
        if (identity) removeConfig(layer, identity);
        // A key whose mode is unknown has no switch settings yet, so add them. Knobs never have any.
        if (!store.knobKeyCodes.includes(key)) ensurePlainKey(record, key);
        // Look this up after `ensurePlainKey`, which may just have added the settings. Keys
        // without any are skipped, but their bindings and remaps are already gone.
        const setting = magnetSetting(record, key);
        if (!setting) continue;
        setting.RT = false;
        // Reset the distances although RT is now off, so that turning it on again starts from the
        // defaults.
        setting.rt按下 = travel.RT按下_当前值;
        setting.rt抬起 = travel.RT抬起_当前值;
        // Build a new object for each key. A shared one would carry a later edit of one key over
        // to the others.
        setting.行程设置 = {
          type: '行程设置',
          死区: travel.死区,
          顶部死区: travel.topDeadZone,
          行程按下: travel.按下行程,
          行程抬起: travel.抬起键程,
        };
      }
      // One queued change covers all the keys.
      enqueueKeyChange(record, '恢复按键', keys);
      store.reset_高级键_SnapKey();
      store.reset_高级键_切换开关();
      store.reset_高级键_动态键程();
      store.reset_高级键_按住单击();
    },

    // Base layer only. Unlike `恢复按键_键盘设置页`, it leaves bindings and travel settings as they are.
    删除当前选中按键的改键设置() {
      const record = store.getCurrentDevice();
      const identity = selectedKey();
      const layer = baseLayer(record);
      if (store.isFnLayer || !identity || !layer) return;
      removeConfig(layer, identity);
      postSelected(record, '恢复按键');
    },

    恢复按键_Fn层设置页() {
      const record = store.getCurrentDevice();
      const identity = selectedKey();
      const layer = fnLayer(record);
      // A key without an Fn entry has nothing to restore, so no change is queued.
      if (!store.isFnLayer || !identity || !layer || !findConfig(layer.configs, identity)) return;
      removeConfig(layer, identity);
      postSelected(record, '恢复fn键');
      store.reset_键盘状态_UI层();
    },

    // Replaces the Fn action with a `forbidden` entry, so the key does nothing on that layer,
    // whereas restoring removes the entry.
    Fn层设置_清空功能() {
      const record = store.getCurrentDevice();
      const identity = selectedKey();
      const layer = fnLayer(record);
      if (!store.isFnLayer || !identity || !layer) return;
      // Keys without an Fn entry, or with one that is already forbidden, are left alone.
      const clearable = ['ConfigFunction', 'combo', 'ConfigMacro', 'ConfigMouse'];
      if (
        !layer.configs.some((config) => samePhysicalKey(config, identity) && clearable.includes(config.type))
      ) {
        return;
      }
      removeConfig(layer, identity);
      upsertConfig(layer.configs, { type: 'forbidden', ...identity });
      postSelected(record, 'fn键');
      store.reset_键盘状态_UI层();
    },

    isResetButtonEnabled() {
      const record = store.getCurrentDevice();
      // Without a single selection, the last of the multiple ones decides. If both are empty, the
      // button is off.
      const key = store.当前选中按键_单键 ?? store.当前选中按键_多键.at(-1);
      if (!record.isOnline || key === undefined) return false;
      // Restoring also resets travel settings, so on this page a key needs no remap to be worth
      // resetting.
      if (store.current键盘设置页SubpageIndex === KeyboardPageSubpage.磁轴设置) return true;
      if (store.getIsSwapKey(key)) return false;
      return store.getIs改键(key) || store.getIs高级键改键(key) || store.getIs禁用(key);
    },
  };
};
