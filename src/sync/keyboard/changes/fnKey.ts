/*
 * Writes keys of an Fn layer one by one and stops at the first rejection. Keys written before it
 * stay in the cache, because each is noted as soon as the keyboard has accepted it.
 */
import { deepClone } from '#base/equality';
import type { KeyIdentity } from '#keys/keyConfigs';
import { findSlot } from '#protocol/common/slotLookup';
import { findConfig } from '#store/keyData/layers';
import { type KeyChangeHandler, type KeyWriteJob, placeMacro, shownFnLayer } from './keyWriteJob';

/** "fn键" (Fn key): writes keys of an Fn layer. Skips missing keys: another model's configuration may contain some. */
export const fnKey: KeyChangeHandler = async (job) => {
  const { dev, keys } = job;
  const own = keys.filter(
    ({ original, index }) => findSlot(dev.defaultMatrix, original, index) !== undefined,
  );
  for (const key of own) if (!(await writeFnKey(job, key))) return false;
  // Fails if keys were named but the keyboard has none of them. With two keys, one of them
  // missing, own.length is 1 and the result is true.
  return own.length > 0 || keys.length === 0;
};

async function writeFnKey(job: KeyWriteJob, key: Readonly<KeyIdentity>): Promise<boolean> {
  const { dev, cache, fn } = job;
  const cachedLayer = cache.fnLayer(fn.profile, fn.fnSys);
  const shown = findConfig(shownFnLayer(job)?.configs ?? [], key);
  if (!shown || !cachedLayer) return true;
  // Copy first: placeMacro sets macroIndex on this object, which mustn't reach the record.
  const wanted = deepClone(shown);
  if (!(await placeMacro(job, wanted, findConfig(cachedLayer.configs, key)))) return false;
  if (!(await dev.setFnKeyConfigSimple(wanted, fn.profile, fn.fnSys))) return false;
  cache.noteAction(cachedLayer, key, wanted);
  return true;
}
