/*
 * Lists the advanced bindings of the current keyboard from two sources, key pairs and the switch
 * settings of single keys, and gives each entry a function that removes it. The list is rebuilt
 * from the device record on each read, so there is no copy to keep up to date. The open page is
 * also kept here: assigning it resets the state of the editor that belongs to it.
 */
import type { KeyConfig } from '#keys/keyConfigs';
import { hidCodeMapHtmlCode } from '#keys/keyTable';
import type { MagnetKeySetting } from '#keys/magnetism';
import type { AppStore } from '../index';
import { type KeyPairKind, pairsOf } from '../keyData/bindings';
import { isEditable } from '../keyData/layers';
import { enqueueKeyChange } from '../keyData/pendingChanges';
import { magnetSetting, makePlain } from '../keyData/travel';

type AdvancedKeyKind = 'DKS' | 'MT' | 'TGL' | KeyPairKind;
export type AdvancedKeyPage = '动态键程' | '按住单击' | '切换开关' | KeyPairKind;

/** Key names of a bound combination, null for an empty part. */
interface BoundCombo {
  skey: string | null;
  key: string | null;
  key2: string | null;
}

export interface AdvancedKeyBinding {
  /** One key, or the two keys of a pair. */
  originalKeys: string[];
  type: AdvancedKeyKind;
  /**
   * Null for a pair, which has no actions of its own. Actions other than combinations are left
   * out, so a DKS key can have fewer than four entries.
   */
  keyBindings: BoundCombo[] | null;
  removeKeyBindings(): void;
}

/** The advanced bindings of the current keyboard, and what all editors of such bindings share. */
export interface AdvancedKeyBindings {
  高级键_当前页面: AdvancedKeyPage;
  readonly 高级键_当前绑定项: AdvancedKeyBinding[];
  /** Whether the key has a DKS, MT or TGL binding. Always false while the Fn page is open. */
  getIs高级键改键(key: string): boolean;
  /**
   * Undefined for a plain key and for one without switch settings. Pairs aren't reported here.
   */
  get高级键设置byKeyCode(key: string): AdvancedKeyKind | undefined;
  /** Public API, unused here. */
  高级键_刷新键盘状态(): void;
  显示高亮_高级键_首页_选择按键(): void;
  取消高亮_高级键_首页_选择按键(): void;
}

/** Returns the actions of an advanced key, in the order of the keyboard's sub-layers. */
function boundActions({ 行程设置: setting }: MagnetKeySetting): KeyConfig[] {
  switch (setting.type) {
    case 'DKS':
      return setting.修改按键.map((row) => row.改键);
    case 'MT':
      return [setting.按住_改键, setting.单击_改键];
    case 'TGL':
      return [setting.改键];
    default:
      return [];
  }
}

/**
 * Null rather than undefined, as `BoundCombo` wants it for a code without a key name.
 */
const name = (code: number) => hidCodeMapHtmlCode(code) ?? null;

export const advancedKeyBindings = (store: AppStore): AdvancedKeyBindings => {
  const pairBindings = (type: KeyPairKind): AdvancedKeyBinding[] =>
    pairsOf(store.getCurrentDevice(), type).map(({ key1, key2 }) => ({
      originalKeys: [key1, key2],
      type,
      keyBindings: null,
      removeKeyBindings: () =>
        type === 'SnapKey' ? store.resetSnapKey(key1, key2) : store.resetMDSKey(key1, key2),
    }));

  const keyBinding = (setting: MagnetKeySetting): AdvancedKeyBinding[] => {
    const { type } = setting.行程设置;
    // A setting of type 行程设置 holds plain travel values and no binding, so the key isn't listed.
    if (type === '行程设置') return [];
    const keyBindings = boundActions(setting).flatMap((config) =>
      config.type === 'combo'
        ? [{ skey: name(config.skey), key: name(config.key), key2: name(config.key2) }]
        : [],
    );
    const removeKeyBindings = () => {
      const record = store.getCurrentDevice();
      // Removing does nothing if the record can't be edited.
      if (!isEditable(record)) return;
      makePlain(record, setting);
      enqueueKeyChange(record, '磁轴修改', [setting.按键], undefined, ['行程设置', 'RT']);
    };
    return [{ originalKeys: [setting.按键], type, keyBindings, removeKeyBindings }];
  };

  let page: AdvancedKeyPage = '动态键程';

  return {
    get 高级键_当前页面() {
      return page;
    },
    // Also resets if the open page is assigned again, so input that wasn't stored is lost. SnapKey
    // and MDS share the last editor.
    set 高级键_当前页面(opened) {
      page = opened;
      if (opened === '动态键程') store.reset_高级键_动态键程();
      else if (opened === '按住单击') store.reset_高级键_按住单击();
      else if (opened === '切换开关') store.reset_高级键_切换开关();
      else store.reset_高级键_SnapKey();
    },
    get 高级键_当前绑定项() {
      const settings = store.getCurrentDevice().磁轴.所有按键;
      return [...pairBindings('SnapKey'), ...pairBindings('MDS'), ...settings.flatMap(keyBinding)];
    },
    getIs高级键改键: (key) => !store.isFnLayer && store.get高级键设置byKeyCode(key) !== undefined,
    get高级键设置byKeyCode(key) {
      const type = magnetSetting(store.getCurrentDevice(), key)?.行程设置.type;
      return type === '行程设置' ? undefined : type;
    },
    高级键_刷新键盘状态() {
      store.reset_高级键_动态键程();
      store.reset_高级键_SnapKey();
      store.reset_高级键_切换开关();
      store.reset_高级键_按住单击();
      // With no key selected, an empty name is passed.
      store.更新键盘_选中状态(store.当前选中按键_单键 ?? '');
    },
    显示高亮_高级键_首页_选择按键() {
      store.isHighlightKeyboard = true;
    },
    取消高亮_高级键_首页_选择按键() {
      store.isHighlightKeyboard = false;
    },
  };
};
