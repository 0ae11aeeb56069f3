import { isByte } from '#base/checks';
import { deepClone } from '#base/equality';
import { type KeyConfig, type KeyConfigLayer, type KeyIdentity, ownAction } from '#keys/keyConfigs';
import { isAdvanced, type MagnetismMode } from '#keys/magnetism';
import { findConfig } from '#store/keyData/layers';
import { findMode } from '../switchModes';
import {
  clearedActions,
  isPair,
  type KeyChangeHandler,
  type KeyWriteJob,
  placeMacro,
  releasePartner,
  shownLayer,
  writeActions,
} from './keyWriteJob';
import { modesToWrite, settleActions, writeMode } from './switchWrites';

/** Pairs and hold/tap keys name what they press by its usage. Media and light keys have none, and would fall silent. */
function lacksUsage(config: KeyConfig | undefined): boolean {
  if (config?.type === 'ConfigMT') return !isByte(config.keyCode) || !isByte(config.keyCode2);
  return isPair(config) && !isByte(config.keyCode);
}

/** "改键": a key of a base layer has another action, or two keys make a pair. */
export const remap: KeyChangeHandler = async (job) => {
  const { cache, profile, keys } = job;
  const layer = shownLayer(job);
  if (!layer) return true;
  if (keys.some((key) => lacksUsage(findConfig(layer.configs, key)))) return false;
  // A new pair may take the number of an old one, and keys with one number are a pair.
  for (const key of keys) if (!(await releasePartner(job, cache.action(profile, 0, key)))) return false;
  for (const key of keys.toReversed()) if (!(await remapKey(job, layer, key))) return false;
  // A pair may be ended between its two writes. The change that ends it names one key, and finds no pair to part.
  for (const key of keys.slice(1)) if (!(await settleActions(job, key, undefined))) return false;
  return true;
};

async function remapKey(
  job: KeyWriteJob,
  layer: KeyConfigLayer,
  key: Readonly<KeyIdentity>,
): Promise<boolean> {
  const { cache, profile } = job;
  const mode = findMode(modesToWrite(job), key);
  const shown = findConfig(layer.configs, key);
  // Its new action was taken away again before it could be written.
  if (!shown) {
    // A macro's key may have got through before the macro was refused.
    const mayBeWritten = job.isRepeat && !mode?.configs;
    return (await settleActions(job, key, mode)) && (!mayBeWritten || writeActions(job, [ownAction(key)]));
  }
  const wanted = deepClone(shown);
  // Its further actions would lie in wait for the next binding.
  const hasFurtherActions = isAdvanced(cache.modeOf(profile, key)) || (job.isRepeat && mode !== undefined);
  const leftOver = hasFurtherActions ? clearedActions(key).slice(1) : [];
  if (!(await placeMacro(job, wanted, cache.action(profile, 0, key)))) return false;
  if (!(await endAdvancedMode(job, key, mode))) return false;
  return writeActions(job, [wanted, ...leftOver]);
}

/** A remapped key is an ordinary one again. A pair goes on beside a remap, but joins plain keys only. */
async function endAdvancedMode(
  job: KeyWriteJob,
  key: Readonly<KeyIdentity>,
  wanted: MagnetismMode | undefined,
): Promise<boolean> {
  const before = job.cache.modeOf(job.profile, key);
  if (!wanted || !before || (before.option === 'normal' && !job.isRepeat)) return true;
  if (wanted.option === 'normal') return writeMode(job, wanted);
  const isJoined = wanted.option === 'snap' && isAdvanced(before);
  return !isJoined || writeMode(job, { ...wanted, option: 'normal' });
}
