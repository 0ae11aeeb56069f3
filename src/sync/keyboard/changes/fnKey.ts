import { deepClone } from '#base/equality';
import type { KeyIdentity } from '#keys/keyConfigs';
import { findSlot } from '#protocol/common/slotLookup';
import { configOf } from '#store/keyData/layers';
import { type KeyChangeHandler, type KeyWork, placeMacro, shownFnLayer } from './keyWork';

/** "fn键": keys of an Fn layer have other actions. Of those that another model has changed, this one may lack some. */
export const fnKey: KeyChangeHandler = async (work) => {
  const { dev, keys } = work;
  const own = keys.filter(
    ({ original, index }) => findSlot(dev.defaultMatrix, original, index) !== undefined,
  );
  for (const key of own) if (!(await writeFnKey(work, key))) return false;
  return own.length > 0 || keys.length === 0;
};

async function writeFnKey(work: KeyWork, key: Readonly<KeyIdentity>): Promise<boolean> {
  const { dev, held, fn } = work;
  const heldLayer = held.fnLayer(fn.profile, fn.fnSys);
  const shown = configOf(shownFnLayer(work)?.configs ?? [], key);
  if (!shown || !heldLayer) return true;
  const wanted = deepClone(shown);
  if (!(await placeMacro(work, wanted, configOf(heldLayer.configs, key)))) return false;
  if (!(await dev.setFnKeyConfigSimple(wanted, fn.profile, fn.fnSys))) return false;
  held.noteAction(heldLayer, key, wanted);
  return true;
}
