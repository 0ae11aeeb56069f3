import { deepClone } from '../../../keys/equality';
import { configOf, dropConfigs, putConfig } from '../../../store/keyData/layers';
import { freeSlot, usedSlots } from '../../macroSlots';
import { type KeyChangeHandler, shownFnLayer } from './keyWork';
import { macroSlotOf } from './remap';

/** "fn键": a key of an Fn layer has another action. */
export const fnKey: KeyChangeHandler = async (work) => {
  const { dev, held, fn } = work;
  const [key] = work.keys;
  const layer = shownFnLayer(work);
  const heldLayer = held.fnLayer(fn.profile, fn.fnSys);
  const wanted = key && layer && deepClone(configOf(layer.configs, key) ?? null);
  if (!wanted || !heldLayer) return true;
  const before = configOf(heldLayer.configs, key);
  if (wanted.type === 'ConfigMacro') {
    wanted.macroIndex = macroSlotOf(before) ?? freeSlot(usedSlots(held.otherLayers()));
    if (wanted.macroIndex === undefined) {
      if (before) putConfig(layer.configs, deepClone(before));
      else dropConfigs(layer, key);
      return true;
    }
  }
  if (!(await dev.setFnKeyConfigSimple(wanted, fn.profile, fn.fnSys))) return false;
  held.noteAction(heldLayer, key, wanted);
  return true;
};
