import { deepEqual } from '#base/equality';
import { type KeyConfig, type KeyIdentity, samePhysicalKey } from '#keys/keyConfigs';
import type { MagnetKeySetting, SnapKeyPair, TravelSettingKind } from '#keys/magnetism';
import { keyIdentity } from '#store/keyData/identity';
import { findConfig } from '#store/keyData/layers';
import { valuesSetBy } from '#store/keyData/pendingChanges';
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

const without = <T extends object>(settings: T, names: readonly string[]) =>
  Object.fromEntries(Object.entries(settings).filter(([name]) => !names.includes(name))) as T;

/** Removes the values in `names`: they then count as changed, even if the user has chosen the displayed ones again. */
const withoutValues = (setting: MagnetKeySetting, names: readonly string[]): MagnetKeySetting => ({
  ...without(setting, names),
  行程设置: without(setting.行程设置, names),
});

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

/**
 * Merges the user's pending changes into `read`, a layer as read from the keyboard. `before` was displayed when they
 * were made. A value counts as changed even if the user has chosen the displayed one again. `untouched` are the switch
 * settings that an applied configuration has left as they were.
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
  const settingOf = ({ settings }: Pick<ShownKeys, 'settings'>, key: string) =>
    settings.find(({ 按键 }) => 按键 === key);
  const valuesSetOn = (key: string) =>
    changes.filter(({ type, keys }) => type === '磁轴修改' && keys.includes(key)).flatMap(valuesSetBy);
  const restored = named('恢复按键');
  const settings = read.settings.map((setting) => {
    const own = settingOf(now, setting.按键);
    const old = settingOf(before, setting.按键);
    if (!own) return setting;
    const names = valuesSetOn(own.按键);
    if (isWhole ? !untouched.has(own) : !old && names.length > 0) return own;
    const merged = old ? mergeSetting(setting, withoutValues(old, names), own) : setting;
    if (restored.includes(own.按键)) return { ...own, 轴体: merged.轴体 };
    // Remapping or pairing a key ends its advanced function.
    const isOrdinary = named('改键', 'snap').includes(own.按键) && merged.行程设置.type !== '行程设置';
    // Travels that were set again don't replace an advanced function set elsewhere.
    const isSetAgain =
      names.includes('行程设置') &&
      deepEqual(own.行程设置, old?.行程设置) &&
      (own.行程设置.type !== '行程设置' || merged.行程设置.type === '行程设置');
    return isOrdinary || isSetAgain ? { ...merged, 行程设置: own.行程设置 } : merged;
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
