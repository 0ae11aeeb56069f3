import { deepClone } from '#base/equality';
import { findConfig, upsertConfig } from '#store/keyData/layers';
import { fnKey } from './fnKey';
import { isOwnAction, type KeyChangeHandler, shownFnLayer } from './keyWriteJob';

/** "恢复fn键": a key of an Fn layer gets its factory action back, which the keyboard's class knows. */
export const restoreFnKey: KeyChangeHandler = async (job) => {
  const { dev, cache, fn } = job;
  const [key] = job.keys;
  const layer = shownFnLayer(job);
  if (!key || !layer) return true;
  // A restore that was refused at first must not undo the action that the key was given since, if only by that try.
  if (findConfig(layer.configs, key)) return fnKey(job);
  const { original, index } = key;
  const marker = { type: 'combo', original, skey: original, key: original, key2: original, index } as const;
  const restored = await dev.setFnKeyConfigSimple(marker, fn.profile, fn.fnSys);
  if (!restored) return false;
  const config = isOwnAction(restored) ? undefined : restored;
  cache.noteAction(cache.fnLayer(fn.profile, fn.fnSys), key, config);
  // Unless the user has given it another action meanwhile.
  if (config && !findConfig(layer.configs, key)) upsertConfig(layer.configs, deepClone(config));
  return true;
};
