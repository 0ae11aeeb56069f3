import type { MagnetismMode } from '../../../keys/magnetism';
import { findMode, isAdvanced, partnerOf } from '../switchModes';
import {
  clearedActions,
  type KeyChangeHandler,
  type KeyWork,
  ownAction,
  releasePartner,
  writeActions,
} from './keyWork';
import { writeModes } from './switchChange';
import { modesToWrite, writeBoundActions, writeMode } from './switchWrites';

async function restoreAction(
  work: KeyWork,
  key: KeyWork['keys'][number],
  wanted: MagnetismMode | undefined,
): Promise<boolean> {
  const { held, profile } = work;
  // Only its remap was taken away.
  if (wanted && isAdvanced(wanted)) return writeBoundActions(work, wanted);
  if (isAdvanced(held.modeOf(profile, key))) return writeActions(work, clearedActions(key));
  const before = held.action(profile, 0, key);
  if (!before) return true;
  return (await releasePartner(work, before)) && writeActions(work, [ownAction(key)]);
}

/** "恢复按键": keys get their factory actions and plain switch settings back. */
export const restoreKeys: KeyChangeHandler = async (work) => {
  const { held, profile, keys } = work;
  const modes = modesToWrite(work);
  for (const key of keys) if (!(await restoreAction(work, key, findMode(modes, key)))) return false;
  // The other key of a pair is by itself now.
  const partners = keys.map((key) => partnerOf(held.modeOf(profile, key))).filter((key) => key !== undefined);
  const changed = [...partners, ...keys]
    .map((key) => findMode(modes, key))
    .filter((mode) => mode !== undefined);
  if (keys.length > 1) return changed.length === 0 || writeModes(work, changed);
  for (const mode of changed) if (!(await writeMode(work, mode, true))) return false;
  return true;
};
