import { deepEqual } from '#base/equality';
import { type KeyConfig, type KeyIdentity, samePhysicalKey } from '#keys/keyConfigs';
import type { MagnetKeySetting, SnapKeyPair, TravelSettingKind } from '#keys/magnetism';
import { keyIdentity } from '#store/keyData/identity';
import { findConfig } from '#store/keyData/layers';
import type { KeyEdit } from '../pendingEdits';
import { mergeEdits } from '../syncedSetting';

/** Keys of an onboard layer, in the form in which pages edit them. */
export interface ShownKeys {
  configs: KeyConfig[];
  settings: MagnetKeySetting[];
  snapKeys: SnapKeyPair[];
}

/** Kinds of changes that set a key's action, not only its switch settings. */
const actionChanges: readonly KeyEdit['type'][] = ['改键', 'fn键', '恢复按键', '恢复fn键'];

/** Ignores macro slots, because they are only assigned when a macro is written. */
const isSameConfig = (a: KeyConfig | undefined, b: KeyConfig | undefined) =>
  deepEqual(a && { ...a, macroIndex: 0 }, b && { ...b, macroIndex: 0 });

const pairNumbers = (configs: readonly KeyConfig[]) =>
  configs.flatMap((config) => ('number' in config ? config.number : []));

/** Gives new pairs other numbers if theirs were used elsewhere meanwhile: keys with the same number are a pair. */
function withOwnNumbers(made: KeyConfig[], read: readonly KeyConfig[]): KeyConfig[] {
  const [own, taken] = [pairNumbers(made), pairNumbers(read)];
  if (!own.some((number) => taken.includes(number))) return made;
  const step = Math.max(...taken) + 1 - Math.min(...own);
  return made.map((config) => ('number' in config ? { ...config, number: config.number + step } : config));
}

/** Returns `read`, but with the actions in `now` for keys that the user has set, even to the same action again. */
export function mergeKeys(
  read: readonly KeyConfig[],
  before: readonly KeyConfig[],
  now: readonly KeyConfig[],
  changes: readonly KeyEdit[],
): KeyConfig[] {
  const named = changes
    .filter(({ type }) => actionChanges.includes(type))
    .flatMap(({ keys }) => keys.map((key) => keyIdentity(String(key))));
  const isChanged = (key: Readonly<KeyIdentity>) =>
    named.some((one) => one && samePhysicalKey(one, key)) ||
    !isSameConfig(findConfig(before, key), findConfig(now, key));
  return [...read.filter((config) => !isChanged(config)), ...withOwnNumbers(now.filter(isChanged), read)];
}

/** Merges a key's travels or advanced function. Changed travels don't replace an advanced function set elsewhere. */
function mergeTravel(
  read: TravelSettingKind,
  before: TravelSettingKind,
  now: TravelSettingKind,
): TravelSettingKind {
  if (before.type !== now.type) return now;
  if (read.type === now.type) return mergeEdits(read, before, now);
  return now.type === '行程设置' || deepEqual(before, now) ? read : now;
}

function mergeSetting(
  read: MagnetKeySetting,
  before: MagnetKeySetting,
  now: MagnetKeySetting,
): MagnetKeySetting {
  const { RT, rt按下, rt抬起 } = now;
  const isRapidSame = deepEqual([RT, rt按下, rt抬起], [before.RT, before.rt按下, before.rt抬起]);
  return {
    ...read,
    轴体: before.轴体 === now.轴体 ? read.轴体 : now.轴体,
    行程设置: mergeTravel(read.行程设置, before.行程设置, now.行程设置),
    ...(!isRapidSame && { RT, rt按下, rt抬起 }),
  };
}

/** Ignores the order of the two keys. */
const includesPair = (pairs: readonly SnapKeyPair[], { key1, key2 }: SnapKeyPair) =>
  pairs.some((pair) => [key1, key2].includes(pair.key1) && [key1, key2].includes(pair.key2));

const partnerIn = (pairs: readonly SnapKeyPair[], key: string): string | undefined => {
  const pair = pairs.find(({ key1, key2 }) => key1 === key || key2 === key);
  return pair?.key1 === key ? pair.key2 : pair?.key1;
};

/**
 * Merges the user's pending changes into `read`, a layer as read from the keyboard. `before` was displayed when they
 * were made. Keys that were set to the same value again count as changed, too. `untouched` are the switch settings that
 * an applied configuration has left as they were.
 */
export function mergeLayer(
  read: ShownKeys,
  before: ShownKeys,
  now: ShownKeys,
  changes: readonly KeyEdit[],
  untouched: ReadonlySet<MagnetKeySetting>,
): ShownKeys {
  const isWhole = changes.some(({ type }) => type === '配置修改');
  const named = (...types: readonly KeyEdit['type'][]) =>
    changes.filter(({ type }) => types.includes(type)).flatMap(({ keys }) => keys);
  // A travel counts as set again only if the keyboard's key has no advanced function. An advanced function counts only
  // if the change names a single key.
  const isMeant = (own: TravelSettingKind, read: TravelSettingKind, { length }: KeyEdit['keys']) =>
    own.type === '行程设置' ? read.type === '行程设置' : length === 1;
  const isSetAgain = (own: MagnetKeySetting, old: MagnetKeySetting | undefined, read: MagnetKeySetting) =>
    changes
      .filter(({ type, keys }) => type === '磁轴修改' && keys.includes(own.按键))
      .some(({ keys }) => !old || (deepEqual(own, old) && isMeant(own.行程设置, read.行程设置, keys))) &&
    partnerIn(now.snapKeys, own.按键) === partnerIn(before.snapKeys, own.按键);
  const settingOf = ({ settings }: Pick<ShownKeys, 'settings'>, key: string) =>
    settings.find(({ 按键 }) => 按键 === key);
  const restored = named('恢复按键');
  const settings = read.settings.map((setting) => {
    const own = settingOf(now, setting.按键);
    const old = settingOf(before, setting.按键);
    if (!own) return setting;
    if (isWhole ? !untouched.has(own) : isSetAgain(own, old, setting)) return own;
    const merged = old ? mergeSetting(setting, old, own) : setting;
    if (restored.includes(own.按键)) return { ...own, 轴体: merged.轴体 };
    // Remapping or pairing a key ends its advanced function.
    const isOrdinary = named('改键', 'snap').includes(own.按键) && merged.行程设置.type !== '行程设置';
    return isOrdinary ? { ...merged, 行程设置: own.行程设置 } : merged;
  });
  // Keys in a mode that the application doesn't support have no settings until they are restored.
  const isNew = ({ 按键 }: MagnetKeySetting) => restored.includes(按键) && !settingOf(read, 按键);
  settings.push(...now.settings.filter(isNew));
  if (isWhole) return { ...now, settings };

  const isPairedAgain = ({ key1, key2 }: SnapKeyPair) =>
    changes.some(({ type, keys }) => type === 'snap' && keys.includes(key1) && keys.includes(key2));
  const made = now.snapKeys.filter((pair) => isPairedAgain(pair) || !includesPair(before.snapKeys, pair));
  const isFree = (key: string) =>
    settingOf({ settings }, key)?.行程设置.type === '行程设置' &&
    !made.some(({ key1, key2 }) => key1 === key || key2 === key);
  const isEnded = ({ key1, key2 }: SnapKeyPair) => restored.includes(key1) || restored.includes(key2);
  const kept = read.snapKeys.filter(
    (pair) =>
      isFree(pair.key1) &&
      isFree(pair.key2) &&
      (includesPair(now.snapKeys, pair) || !(includesPair(before.snapKeys, pair) || isEnded(pair))),
  );
  return {
    configs: mergeKeys(read.configs, before.configs, now.configs, changes),
    settings,
    snapKeys: [...kept, ...made],
  };
}
