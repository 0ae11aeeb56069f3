import { deepClone } from '#base/equality';
import { configOf } from '#store/keyData/layers';
import { type KeyChangeHandler, placeMacro, shownFnLayer } from './keyWork';

/** "fn键": a key of an Fn layer has another action. */
export const fnKey: KeyChangeHandler = async (work) => {
  const { dev, held, fn } = work;
  const [key] = work.keys;
  const layer = shownFnLayer(work);
  const heldLayer = held.fnLayer(fn.profile, fn.fnSys);
  const shown = key && layer && configOf(layer.configs, key);
  if (!shown || !heldLayer) return true;
  const wanted = deepClone(shown);
  if (!(await placeMacro(work, wanted, configOf(heldLayer.configs, key)))) return false;
  if (!(await dev.setFnKeyConfigSimple(wanted, fn.profile, fn.fnSys))) return false;
  held.noteAction(heldLayer, key, wanted);
  return true;
};
