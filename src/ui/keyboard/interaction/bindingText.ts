/*
 * Builds the tip that says what a key does on the layer being edited. `describeBinding` asks its
 * sources in a fixed order and stops at the first that applies: forced system keys on the Fn
 * layer, advanced bindings on the base layer, the key's own configurations, and last the swap of
 * WASD and the arrows. The device, the layer and the strings are read at each call, so a result
 * holds only for that moment.
 */
import { anyText, getCurrentStrings } from '#i18n/text';
import { MouseKeyNames } from '#keys/actionCodes';
import { type KeyConfig, type KeyConfigType, samePhysicalKey } from '#keys/keyConfigs';
import { hidCodeMapHtmlCode, isFnKey } from '#keys/keyTable';
import { appStore } from '#store';
import type { AdvancedKeyBinding } from '#store/advancedKeys/bindings';
import { keyIdentity } from '#store/keyData/identity';
import { baseLayer, fnLayer } from '#store/keyData/layers';
import { getKeyDisplayText, legendOrName } from '../labels/keyText';

export interface BindingText {
  /** Empty if the key needs no tip, for example because it does what its legend says. */
  readonly text: string;
  /** Whether the tip shows "Fn + " before the key's name. */
  readonly needsFn: boolean;
}

export const keyJoinSeparator = ' + ';

/**
 * A missing source or translation gives an empty text, which callers treat as "nothing to show".
 */
const pack = (source: string | undefined): string => (source && getCurrentStrings()[source]) || '';

const keyName = (code: number): string | undefined => {
  const key = hidCodeMapHtmlCode(code);
  return key && legendOrName(key);
};
/**
 * Codes without a name are dropped, so unused places in a combination leave no stray separator:
 * 224, 6, 0 gives "L-Ctrl + C".
 */
const keyNames = (codes: readonly number[]): string[] =>
  codes.map(keyName).filter((name) => name !== undefined);

type ConfigOf<Type extends KeyConfigType> = Extract<KeyConfig, { type: Type }>;
/**
 * Builds a type guard, so that `filter` and `find` also narrow the configuration's type.
 */
const isOf =
  <Type extends KeyConfigType>(...types: Type[]) =>
  (config: KeyConfig): config is ConfigOf<Type> =>
    (types as KeyConfigType[]).includes(config.type);

/** Returns what a remapped key does, or an empty text for other types of configuration. */
function actionText(config: KeyConfig): string {
  switch (config.type) {
    case 'combo':
      return keyNames([config.skey, config.key, config.key2]).join(keyJoinSeparator);
    case 'ConfigMacro':
      return pack('宏');
    case 'ConfigMouse':
      return pack(MouseKeyNames[config.key]);
    case 'ConfigFunction':
      return anyText(config.key);
    default:
      return '';
  }
}

/** Names of the other keys in the same SnapKey or MDS group. */
const partnerNames = (configs: readonly KeyConfig[], own: ConfigOf<'ConfigSnap' | 'ConfigMDS'>) =>
  keyNames(
    configs
      .filter(isOf(own.type))
      .filter(({ number, original }) => number === own.number && original !== own.original)
      .map(({ keyCode }) => keyCode ?? 0),
  );

const withPartners = (text: string, partners: readonly string[]) =>
  partners.length > 0 ? `${text} (SnapKey: ${partners.join('，')})` : text;

/**
 * Partners come from the binding, not from the configurations. A key that sends A and is paired
 * with K gives "A (SnapKey: K)"; without an action of its own it gives "SnapKey: K".
 */
function snapKeyText(key: string, { originalKeys }: AdvancedKeyBinding, own: readonly KeyConfig[]): string {
  const partners = originalKeys
    .filter((other) => other !== key)
    .map(getKeyDisplayText)
    .filter((name) => name !== undefined);
  // Tested before the action, so a disabled key is shown as disabled even if it also has an
  // action.
  if (own.some(isOf('forbidden'))) return withPartners(pack('已禁用'), partners);
  const action = own.find(isOf('combo', 'ConfigMacro', 'ConfigMouse', 'ConfigFunction'));
  const text = action ? actionText(action) : '';
  if (text) return withPartners(text, partners);
  return partners.length > 0 ? `SnapKey: ${partners.join('，')}` : '';
}

const advancedTexts: Readonly<Record<string, string>> = {
  DKS: 'tipText_动态键程',
  MT: 'tipText_按住单击',
  TGL: 'tipText_切换开关',
};

/**
 * Returns undefined only if the key has no configuration, which lets the caller go on to the
 * swapped keys. An empty text ends the search without a tip.
 */
function configText(configs: readonly KeyConfig[], own: readonly KeyConfig[]): string | undefined {
  // The first configuration decides; the others matter only for finding the SnapKey group of a
  // disabled key.
  const config = own[0];
  switch (config?.type) {
    case undefined:
      return undefined;
    case 'ConfigSnap':
      return `SnapKey: ${partnerNames(configs, config).join(' ')}`;
    case 'ConfigMDS':
      return `MDS: ${partnerNames(configs, config).join(' ')}`;
    case 'ConfigMT':
      return pack(advancedTexts['MT']);
    case 'ConfigUnknown':
      return pack('系统按键');
    case 'forbidden': {
      if (appStore.isFnLayer) return '';
      const pair = own.find(isOf('ConfigSnap'));
      return withPartners(pack('已禁用'), pair ? partnerNames(configs, pair) : []);
    }
    default:
      return config && actionText(config);
  }
}

/**
 * Lists both directions, because each key of a pair takes over the other's role.
 */
const swapped: Readonly<Record<string, string>> = {
  KeyW: 'ArrowUp',
  KeyA: 'ArrowLeft',
  KeyS: 'ArrowDown',
  KeyD: 'ArrowRight',
  ArrowUp: 'KeyW',
  ArrowLeft: 'KeyA',
  ArrowDown: 'KeyS',
  ArrowRight: 'KeyD',
};

/** Returns what a key does on the layer that is being edited. */
export function describeBinding(key: string): BindingText {
  const record = appStore.getCurrentDevice();
  const { isFnLayer } = appStore;
  const plain = (text: string) => ({ text, needsFn: false });
  if (isFnLayer && (isFnKey(key) || record.deviceType.other?.forceSystemKeyCodes?.includes(key)))
    return plain(pack('系统按键'));

  const identity = keyIdentity(key);
  const configs = (isFnLayer ? fnLayer(record) : baseLayer(record))?.configs ?? [];
  // The two excluded types count as no configuration, so such a key can still show a swap. A key
  // without an identity matches nothing.
  const own = configs.filter(
    (config) =>
      identity && samePhysicalKey(config, identity) && !isOf('ConfigGamepad', 'ConfigControlRecoil')(config),
  );

  // Skipped on the Fn layer, where a key with an advanced binding shows its plain configuration
  // instead.
  const binding = isFnLayer
    ? undefined
    : appStore.高级键_当前绑定项.find(({ originalKeys }) => originalKeys.includes(key));
  if (binding?.type === 'SnapKey') return plain(snapKeyText(key, binding, own));
  // A type without an entry in `advancedTexts`, such as "MDS", is shown by its own name.
  if (binding) return plain(binding.type in advancedTexts ? pack(advancedTexts[binding.type]) : binding.type);

  const text = configText(configs, own);
  if (text !== undefined) {
    // Looks at all of the key's configurations, not just the one that supplied the text.
    const needsFn = !!isFnLayer && own.some(isOf('combo', 'ConfigFunction', 'ConfigMouse', 'ConfigMacro'));
    return { text, needsFn };
  }
  const other = !isFnLayer && record.磁轴.WASDSwap ? swapped[key] : undefined;
  return plain(other ? `${pack('快捷改键')}(${legendOrName(other)})` : '');
}
