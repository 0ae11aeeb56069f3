import { deepClone } from '#base/equality';
import { type KeyChangeHandler, placeLayerMacros, shownFnLayer } from './keyWork';
import { leftOut } from './layerRewrite';

/** "fn配置修改": a saved configuration took the place of an Fn layer. */
export const rewriteFnLayer: KeyChangeHandler = async (work) => {
  const { dev, held, fn } = work;
  const shown = shownFnLayer(work);
  if (!shown) return true;
  const configs = deepClone(shown.configs);
  if (!(await placeLayerMacros(work, configs, held.fnLayer(fn.profile, fn.fnSys)))) return false;
  const layer = { ...fn, sonProfile: 0, isFn: true, configs };
  if (!(await dev.setFnKeyConfig(configs, fn.profile, fn.fnSys))) return false;
  for (const config of leftOut(work, layer)) {
    if (!(await dev.setFnKeyConfigSimple(config, fn.profile, fn.fnSys))) return false;
  }
  held.add({ fnConfigs: [layer] });
  return true;
};
