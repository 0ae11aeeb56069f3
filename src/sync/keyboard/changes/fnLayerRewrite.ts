/*
 * Sends a whole Fn layer, then one by one the keys that this command can't change. The cache gets
 * the layer only after all of them were accepted.
 */
import { deepClone } from '#base/equality';
import { type KeyChangeHandler, placeLayerMacros, shownFnLayer } from './keyWriteJob';
import { leftOut } from './layerRewrite';

/** "fn配置修改" (Fn configuration): writes an Fn layer that was replaced by a saved configuration. */
export const rewriteFnLayer: KeyChangeHandler = async (job) => {
  const { dev, cache, fn } = job;
  const shown = shownFnLayer(job);
  if (!shown) return true;
  const configs = deepClone(shown.configs);
  // The cached layer is passed as the replaced one, so slots used only by its macros count as
  // free.
  if (!(await placeLayerMacros(job, configs, cache.fnLayer(fn.profile, fn.fnSys)))) return false;
  const layer = { ...fn, sonProfile: 0, isFn: true, configs };
  if (!(await dev.setFnKeyConfig(configs, fn.profile, fn.fnSys))) return false;
  for (const config of leftOut(job, layer)) {
    if (!(await dev.setFnKeyConfigSimple(config, fn.profile, fn.fnSys))) return false;
  }
  cache.add({ fnConfigs: [layer] });
  return true;
};
