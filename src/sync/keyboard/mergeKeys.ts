import { deepEqual } from '#base/equality';
import { type KeyConfig, type KeyIdentity, samePhysicalKey } from '#keys/keyConfigs';
import type { MagnetKeySetting, SnapKeyPair, TravelSettingKind } from '#keys/magnetism';
import { keyIdentity } from '#store/keyData/identity';
import { findConfig } from '#store/keyData/layers';
import type { KeyEdit } from '../pendingEdits';
import { mergeEdits } from '../syncedSetting';

/** The keys of an onboard layer as pages have them. */
export interface ShownKeys {
  configs: KeyConfig[];
  settings: MagnetKeySetting[];
  snapKeys: SnapKeyPair[];
}

/** Changes of what the keys do, which leave their switches alone. */
const actionChanges: readonly KeyEdit['type'][] = ['改键', 'fn键', '恢复按键', '恢复fn键'];

/** Macros get their slots on the way to the keyboard. */
const isSameConfig = (a: KeyConfig | undefined, b: KeyConfig | undefined) =>
  deepEqual(a && { ...a, macroIndex: 0 }, b && { ...b, macroIndex: 0 });

const pairNumbers = (configs: readonly KeyConfig[]) =>
  configs.flatMap((config) => ('number' in config ? config.number : []));

/** Keys with one number are a pair, and another computer may have given the number of a new one away. */
function withOwnNumbers(made: KeyConfig[], read: readonly KeyConfig[]): KeyConfig[] {
  const [own, taken] = [pairNumbers(made), pairNumbers(read)];
  if (!own.some((number) => taken.includes(number))) return made;
  const step = Math.max(...taken) + 1 - Math.min(...own);
  return made.map((config) => ('number' in config ? { ...config, number: config.number + step } : config));
}

/** What was read, with the keys that the user has changed, or given the same action once more. */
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

/** Of a binding, too, only the changed parts count. A travel ends none that the page didn't know of. */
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

/** A pair may be named from either side. */
const includesPair = (pairs: readonly SnapKeyPair[], { key1, key2 }: SnapKeyPair) =>
  pairs.some((pair) => [key1, key2].includes(pair.key1) && [key1, key2].includes(pair.key2));

const partnerIn = (pairs: readonly SnapKeyPair[], key: string): string | undefined => {
  const pair = pairs.find(({ key1, key2 }) => key1 === key || key2 === key);
  return pair?.key1 === key ? pair.key2 : pair?.key1;
};

/**
 * What was read of an onboard layer, with the user's changes laid over it that wait to be written. `before` was on show
 * when they were made; a key that got the same value once more is changed too, and one of which nothing was known, as
 * after a write that broke off. A configuration that took the layer's place left the settings of `untouched` keys alone.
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
  // A travel spares keys that are bound by now, and among several those that were bound here.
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
    // A remapped or paired key is an ordinary one again.
    const isOrdinary = named('改键', 'snap').includes(own.按键) && merged.行程设置.type !== '行程设置';
    return isOrdinary ? { ...merged, 行程设置: own.行程设置 } : merged;
  });
  // A key in a mode that isn't known here has no settings until it is restored.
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
