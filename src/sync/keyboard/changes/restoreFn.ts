import { deepClone } from '#base/equality';
import { findConfig, upsertConfig } from '#store/keyData/layers';
import { fnKey } from './fnKey';
import { isOwnAction, type KeyChangeHandler, shownFnLayer } from './keyWriteJob';

/** "恢复fn键" (restore Fn key): writes the factory action of a key on an Fn layer. */
export const restoreFnKey: KeyChangeHandler = async (job) => {
  const { dev, cache, fn } = job;
  const [key] = job.keys;
  const layer = shownFnLayer(job);
  if (!key || !layer) return true;
  // Write the key's new action, if it has got one meanwhile: a retried restore must not undo that.
  if (findConfig(layer.configs, key)) return fnKey(job);
  // If all codes are the key's own, the keyboard's class writes and returns the factory action.
  const { original, index } = key;
  const marker = { type: 'combo', original, skey: original, key: original, key2: original, index } as const;
  const restored = await dev.setFnKeyConfigSimple(marker, fn.profile, fn.fnSys);
  if (!restored) return false;
  const config = isOwnAction(restored) ? undefined : restored;
  cache.noteAction(cache.fnLayer(fn.profile, fn.fnSys), key, config);
  // Show the factory action, unless the user has set another one meanwhile.
  if (config && !findConfig(layer.configs, key)) upsertConfig(layer.configs, deepClone(config));
  return true;
};
