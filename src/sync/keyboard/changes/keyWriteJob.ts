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

/** A key change that is being written. The values come from the record, so they may be newer than the change. */
export interface KeyWriteJob {
  dev: KeyboardProtocol;
  record: DJ;
  cache: KeyCache;
  /** Changed keys, except those without a key code. */
  keys: readonly Readonly<KeyIdentity>[];
  /** Onboard layer and Fn layer that were selected when the change was made. */
  profile: number;
  fn: FnLayerName;
  /** Whether an earlier write was rejected halfway. Then write everything, even what the keyboard seems to have. */
  isRepeat: boolean;
}

/** Writes one kind of change. Returns false if the keyboard rejects any part: then the next pass tries again. */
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

/** Writes a key's actions, one to each sub-layer. Only the last command asks the keyboard to save them permanently. */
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

/** Returns the macro slots of all layers except `except`; undefined if a layer can't be read, and may use any. */
async function takenSlots(
  { dev, record, cache }: KeyWriteJob,
  except?: KeyConfigLayer,
): Promise<Set<number> | undefined> {
  const isFresh = await whileReading(record, () => ensureFreshMacros(dev, record, cache));
  return isFresh ? usedSlots(cache.otherLayers(except)) : undefined;
}

/** Sets the macro slot if `wanted` is a macro. Returns false if no slot is known to be free. */
export async function placeMacro(
  job: KeyWriteJob,
  wanted: KeyConfig,
  before: KeyConfig | undefined,
): Promise<boolean> {
  if (wanted.type !== 'ConfigMacro') return true;
  const taken = await takenSlots(job);
  if (!taken) return false;
  const own = before?.type === 'ConfigMacro' ? before.macroIndex : undefined;
  // Two keys may use the same slot, after an interrupted write or because of another program. Then use a new slot.
  const isShared = job.cache
    .otherLayers()
    .flatMap(({ configs }) => configs)
    .some((config) => config !== before && config.type === 'ConfigMacro' && config.macroIndex === own);
  wanted.macroIndex = isShared ? undefined : own;
  wanted.macroIndex ??= freeSlot(taken);
  return wanted.macroIndex !== undefined;
}

/** Sets the macro slots of a layer that takes the place of `replaced`. Returns false if there are too few slots. */
export async function placeLayerMacros(
  job: KeyWriteJob,
  configs: readonly KeyConfig[],
  replaced: KeyConfigLayer | undefined,
): Promise<boolean> {
  if (!configs.some(({ type }) => type === 'ConfigMacro')) return true;
  const taken = await takenSlots(job, replaced);
  return taken !== undefined && placeMacros(configs, taken);
}

/** Returns the actions of an ordinary key: its own on the first sub-layer, and none on the others. */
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

/** If a key leaves a Snap or MDS pair, gives the other key its factory action again. */
export async function releasePartner(job: KeyWriteJob, before: KeyConfig | undefined): Promise<boolean> {
  const configs = job.cache.layer(job.profile, 0)?.configs ?? [];
  const partner = isPair(before) ? counterpart(configs, before) : undefined;
  const layer = shownLayer(job);
  if (!partner || !layer) return true;
  const wanted = findConfig(layer.configs, partner);
  // Keep the other key if the pair still exists, or if it's in a new pair, which is written by another change.
  if (isPair(wanted) && counterpart(layer.configs, wanted)) return true;
  // Remove the other key's half of the pair from the record.
  if (isPair(wanted)) removeConfig(layer, partner);
  return writeActions(job, [ownAction(partner)]);
}
