import { isByte } from '#base/checks';
import { deepClone } from '#base/equality';
import { type KeyConfig, type KeyConfigLayer, type KeyIdentity, ownAction } from '#keys/keyConfigs';
import { isAdvanced, type MagnetismMode } from '#keys/magnetism';
import { configOf } from '#store/keyData/layers';
import { findMode } from '../switchModes';
import {
  clearedActions,
  isPair,
  type KeyChangeHandler,
  type KeyWork,
  placeMacro,
  releasePartner,
  shownLayer,
  writeActions,
} from './keyWork';
import { modesToWrite, settleActions, writeMode } from './switchWrites';

/** Pairs and hold/tap keys name what they press by its usage. Media and light keys have none, and would fall silent. */
function lacksUsage(config: KeyConfig | undefined): boolean {
  if (config?.type === 'ConfigMT') return !isByte(config.keyCode) || !isByte(config.keyCode2);
  return isPair(config) && !isByte(config.keyCode);
}

/** "改键": a key of a base layer has another action, or two keys make a pair. */
export const remap: KeyChangeHandler = async (work) => {
  const { held, profile, keys } = work;
  const layer = shownLayer(work);
  if (!layer) return true;
  if (keys.some((key) => lacksUsage(configOf(layer.configs, key)))) return false;
  // A new pair may take the number of an old one, and keys with one number are a pair.
  for (const key of keys) if (!(await releasePartner(work, held.action(profile, 0, key)))) return false;
  for (const key of keys.toReversed()) if (!(await remapKey(work, layer, key))) return false;
  // A pair may be ended between its two writes. The change that ends it names one key, and finds no pair to part.
  for (const key of keys.slice(1)) if (!(await settleActions(work, key, undefined))) return false;
  return true;
};

async function remapKey(work: KeyWork, layer: KeyConfigLayer, key: Readonly<KeyIdentity>): Promise<boolean> {
  const { held, profile } = work;
  const mode = findMode(modesToWrite(work), key);
  const shown = configOf(layer.configs, key);
  // Its new action was taken away again before it could be written.
  if (!shown) {
    // A macro's key may have got through before the macro was refused.
    const mayBeWritten = work.isRepeat && !mode?.configs;
    return (await settleActions(work, key, mode)) && (!mayBeWritten || writeActions(work, [ownAction(key)]));
  }
  const wanted = deepClone(shown);
  // Its further actions would lie in wait for the next binding.
  const hasFurtherActions = isAdvanced(held.modeOf(profile, key)) || (work.isRepeat && mode !== undefined);
  const leftOver = hasFurtherActions ? clearedActions(key).slice(1) : [];
  if (!(await placeMacro(work, wanted, held.action(profile, 0, key)))) return false;
  if (!(await endAdvancedMode(work, key, mode))) return false;
  return writeActions(work, [wanted, ...leftOver]);
}

/** A remapped key is an ordinary one again. A pair goes on beside a remap, but joins plain keys only. */
async function endAdvancedMode(
  work: KeyWork,
  key: Readonly<KeyIdentity>,
  wanted: MagnetismMode | undefined,
): Promise<boolean> {
  const before = work.held.modeOf(work.profile, key);
  if (!wanted || !before || (before.option === 'normal' && !work.isRepeat)) return true;
  if (wanted.option === 'normal') return writeMode(work, wanted);
  const isJoined = wanted.option === 'snap' && isAdvanced(before);
  return !isJoined || writeMode(work, { ...wanted, option: 'normal' });
}
