import { deepClone } from '#base/equality';
import type { DJ } from '#devices/dj';
import type { PendingKeyChange } from '#devices/types';
import {
  isSameAction,
  type KeyConfig,
  type KeyConfigLayer,
  type KeyIdentity,
  noAction,
  ownAction,
  type PairConfig,
  samePhysicalKey,
} from '#keys/keyConfigs';
import type { KeyboardProtocol } from '#protocol/deviceProtocol';
import { keyIdentity } from '#store/keyData/identity';
import { findConfig, removeConfig } from '#store/keyData/layers';
import type { KeyCache } from '../../keyCache';
import type { FnLayerName } from '../../keyLayers';
import { freeSlot, placeMacros, usedSlots } from '../../macroSlots';
import { ensureFreshMacros, whileReading } from '../keyReads';

/** One key change on its way to the keyboard. What is written is what the record says now, which may be newer. */
export interface KeyWriteJob {
  dev: KeyboardProtocol;
  record: DJ;
  cache: KeyCache;
  /** The changed keys that have a code. */
  keys: readonly Readonly<KeyIdentity>[];
  /** The onboard layer and the Fn layer on which the change was made. */
  profile: number;
  fn: FnLayerName;
  /** An earlier write was refused halfway, so what the keyboard seems to have already may not be saved. */
  isRepeat: boolean;
}

/**
 * Writes one kind of change. Returns false when the keyboard refused a part: then everything is tried again, compared
 * with what the keyboard confirmed until then.
 */
export type KeyChangeHandler = (job: KeyWriteJob) => Promise<boolean>;

export const keyWriteJob = (
  dev: KeyboardProtocol,
  record: DJ,
  cache: KeyCache,
  change: PendingKeyChange,
  isRepeat: boolean,
): KeyWriteJob => ({
  dev,
  record,
  cache,
  keys: change.keys.map((key) => keyIdentity(String(key))).filter((key) => key !== undefined),
  profile: change.按键层,
  fn: { profile: change.Fn按键层, fnSys: change.Fn系统 },
  isRepeat,
});

export const shownLayer = ({ record, profile }: KeyWriteJob): KeyConfigLayer | undefined =>
  record.KB改键设置.所有改键信息.find((layer) => layer.profile === profile && layer.sonProfile === 0);

export const shownFnLayer = ({ record, fn }: KeyWriteJob): KeyConfigLayer | undefined =>
  record.KB改键设置.所有Fn改键信息.find(
    (layer) => layer.profile === fn.profile && (layer.fnSys ?? fn.fnSys) === fn.fnSys,
  );

export const isOwnAction = (config: KeyConfig): boolean => isSameAction(config, ownAction(config));

/** Writes actions to their sub-layers. The keyboard keeps them for good with the last one. */
export async function writeActions(
  { dev, cache, profile }: KeyWriteJob,
  actions: readonly KeyConfig[],
): Promise<boolean> {
  const configs = deepClone([...actions]);
  for (const [sonProfile, config] of configs.entries()) {
    const isLast = sonProfile === configs.length - 1;
    if (!(await dev.setKeyConfigSimple(config, profile, sonProfile, isLast))) return false;
    cache.noteAction(cache.layer(profile, sonProfile), config, isOwnAction(config) ? undefined : config);
  }
  return true;
}

/** The macro slots of all layers but `except`. Undefined while one of them can't be read: it may use any slot. */
async function takenSlots(
  { dev, record, cache }: KeyWriteJob,
  except?: KeyConfigLayer,
): Promise<Set<number> | undefined> {
  const isFresh = await whileReading(record, () => ensureFreshMacros(dev, record, cache));
  return isFresh ? usedSlots(cache.otherLayers(except)) : undefined;
}

/** Gives a macro its slot on the keyboard. False when none is known to be free. */
export async function placeMacro(
  job: KeyWriteJob,
  wanted: KeyConfig,
  before: KeyConfig | undefined,
): Promise<boolean> {
  if (wanted.type !== 'ConfigMacro') return true;
  const taken = await takenSlots(job);
  if (!taken) return false;
  const own = before?.type === 'ConfigMacro' ? before.macroIndex : undefined;
  // After a write that broke off, or by another program, two keys may point at one slot.
  const isShared = job.cache
    .otherLayers()
    .flatMap(({ configs }) => configs)
    .some((config) => config !== before && config.type === 'ConfigMacro' && config.macroIndex === own);
  wanted.macroIndex = isShared ? undefined : own;
  wanted.macroIndex ??= freeSlot(taken);
  return wanted.macroIndex !== undefined;
}

/** Gives the macros of a whole layer their slots; it takes the place of `replaced`. */
export async function placeLayerMacros(
  job: KeyWriteJob,
  configs: readonly KeyConfig[],
  replaced: KeyConfigLayer | undefined,
): Promise<boolean> {
  if (!configs.some(({ type }) => type === 'ConfigMacro')) return true;
  const taken = await takenSlots(job, replaced);
  return taken !== undefined && placeMacros(configs, taken);
}

/** The plain key on the ordinary layer, nothing on the others. */
export const clearedActions = (key: Readonly<KeyIdentity>): KeyConfig[] => [
  ownAction(key),
  noAction(key),
  noAction(key),
  noAction(key),
];

export const isPair = (config: KeyConfig | undefined): config is PairConfig =>
  config?.type === 'ConfigSnap' || config?.type === 'ConfigMDS';

const counterpart = (configs: readonly KeyConfig[], pair: PairConfig): KeyConfig | undefined =>
  configs.find(
    (config) => config.type === pair.type && config.number === pair.number && !samePhysicalKey(config, pair),
  );

/** Where a key of a pair gets another action, the other key gets its own one back. */
export async function releasePartner(job: KeyWriteJob, before: KeyConfig | undefined): Promise<boolean> {
  const configs = job.cache.layer(job.profile, 0)?.configs ?? [];
  const partner = isPair(before) ? counterpart(configs, before) : undefined;
  const layer = shownLayer(job);
  if (!partner || !layer) return true;
  const wanted = findConfig(layer.configs, partner);
  // The same pair still, or a new one that is written by its own change.
  if (isPair(wanted) && counterpart(layer.configs, wanted)) return true;
  // Half a pair is none.
  if (isPair(wanted)) removeConfig(layer, partner);
  return writeActions(job, [ownAction(partner)]);
}
