import { deepClone } from '../../../keys/equality';
import type { KeyConfig } from '../../../keys/keyConfigs';
import { configOf, dropConfigs, putConfig } from '../../../store/keyData/layers';
import { freeSlot, usedSlots } from '../../macroSlots';
import { findMode, isAdvanced } from '../switchModes';
import {
  clearedActions,
  type KeyChangeHandler,
  type KeyWork,
  releasePartner,
  shownLayer,
  writeActions,
} from './keyWork';
import { modesToWrite, writeMode } from './switchWrites';

/** "改键": a key of a base layer has another action, or with a second key a pair of them. */
export const remap: KeyChangeHandler = async (work) => {
  const { held, profile } = work;
  const [key, second] = work.keys;
  const layer = shownLayer(work);
  if (!key || !layer) return true;
  // Its further actions would lie in wait for the next binding.
  const leftOver = isAdvanced(held.modeOf(profile, key)) ? clearedActions(key).slice(1) : [];
  if (!(await endAdvancedMode(work))) return false;
  const before = held.action(profile, 0, key);
  if (!(await releasePartner(work, before))) return false;

  const wanted = deepClone(configOf(layer.configs, key) ?? null);
  if (!wanted) return true;
  if (second && (wanted.type === 'ConfigSnap' || wanted.type === 'ConfigMDS')) {
    const other = configOf(layer.configs, second);
    if (other?.type !== wanted.type) return true;
    if (!(await writeActions(work, [other]))) return false;
  }
  if (wanted.type === 'ConfigMacro') {
    wanted.macroIndex = macroSlotOf(before) ?? freeSlot(usedSlots(held.otherLayers()));
    if (wanted.macroIndex === undefined) {
      // No room for the macro: the key goes on with what it did.
      if (before) putConfig(layer.configs, deepClone(before));
      else dropConfigs(layer, key);
      return true;
    }
  }
  return writeActions(work, [wanted, ...leftOver]);
};

export const macroSlotOf = (config: KeyConfig | undefined): number | undefined =>
  config?.type === 'ConfigMacro' ? config.macroIndex : undefined;

/** A remapped key is an ordinary one again. A pair goes on beside a remap; a newer binding has its own change. */
async function endAdvancedMode(work: KeyWork): Promise<boolean> {
  const { held, profile, keys } = work;
  const [key] = keys;
  const before = key && held.modeOf(profile, key);
  if (!before || before.option === 'normal') return true;
  const wanted = findMode(modesToWrite(work), key);
  return wanted?.option !== 'normal' || writeMode(work, wanted);
}
