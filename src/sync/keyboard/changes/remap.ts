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

/** Whether a pair or hold/tap key contains a media or light key, which has no one-byte key code and wouldn't work. */
function lacksUsage(config: KeyConfig | undefined): boolean {
  if (config?.type === 'ConfigMT') return !isByte(config.keyCode) || !isByte(config.keyCode2);
  return isPair(config) && !isByte(config.keyCode);
}

/** "改键" (key remap): writes the new action of a key on a base layer, or of two keys that became a pair. */
export const remap: KeyChangeHandler = async (job) => {
  const { cache, profile, keys } = job;
  const layer = shownLayer(job);
  if (!layer) return true;
  if (keys.some((key) => lacksUsage(findConfig(layer.configs, key)))) return false;
  // End the old pairs first: a new pair may get the number of an old one, and keys with the same number are a pair.
  for (const key of keys) if (!(await releasePartner(job, cache.action(profile, 0, key)))) return false;
  for (const key of keys.toReversed()) if (!(await remapKey(job, layer, key))) return false;
  // Restore the second key if the user has ended the pair between its two writes: that change may not find the key.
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
  // The user has restored the key before its new action was written.
  if (!shown) {
    // The key may already have been changed before its macro was rejected.
    const mayBeWritten = job.isRepeat && !mode?.configs;
    return (await settleActions(job, key, mode)) && (!mayBeWritten || writeActions(job, [ownAction(key)]));
  }
  const wanted = deepClone(shown);
  // Clear the actions on further sub-layers: they would take effect if the key became an advanced key again.
  const hasFurtherActions = isAdvanced(cache.modeOf(profile, key)) || (job.isRepeat && mode !== undefined);
  const leftOver = hasFurtherActions ? clearedActions(key).slice(1) : [];
  if (!(await placeMacro(job, wanted, cache.action(profile, 0, key)))) return false;
  if (!(await endAdvancedMode(job, key, mode))) return false;
  return writeActions(job, [wanted, ...leftOver]);
}

/** Ends the advanced function of a remapped key, even if it's in a pair now: only ordinary keys can be paired. */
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
