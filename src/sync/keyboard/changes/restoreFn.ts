import { deepClone } from '#base/equality';
import { configOf, putConfig } from '#store/keyData/layers';
import { fnKey } from './fnKey';
import { isOwnAction, type KeyChangeHandler, shownFnLayer } from './keyWork';

/** "恢复fn键": a key of an Fn layer gets its factory action back, which the keyboard's class knows. */
export const restoreFnKey: KeyChangeHandler = async (work) => {
  const { dev, held, fn } = work;
  const [key] = work.keys;
  const layer = shownFnLayer(work);
  if (!key || !layer) return true;
  // A restore that was refused at first must not undo the action that the key was given since, if only by that try.
  if (configOf(layer.configs, key)) return fnKey(work);
  const { original, index } = key;
  const marker = { type: 'combo', original, skey: original, key: original, key2: original, index } as const;
  const restored = await dev.setFnKeyConfigSimple(marker, fn.profile, fn.fnSys);
  if (!restored) return false;
  const config = isOwnAction(restored) ? undefined : restored;
  held.noteAction(held.fnLayer(fn.profile, fn.fnSys), key, config);
  // Unless the user has given it another action meanwhile.
  if (config && !configOf(layer.configs, key)) putConfig(layer.configs, deepClone(config));
  return true;
};
