import { deepClone } from '../../../keys/equality';
import { placeMacros, usedSlots } from '../../macroSlots';
import { type KeyChangeHandler, shownFnLayer } from './keyWork';

/** "fn配置修改": a saved configuration took the place of an Fn layer. */
export const rewriteFnLayer: KeyChangeHandler = async (work) => {
  const { dev, held, fn } = work;
  const shown = shownFnLayer(work);
  if (!shown) return true;
  const configs = deepClone(shown.configs);
  const elsewhere = usedSlots(held.otherLayers(held.fnLayer(fn.profile, fn.fnSys)));
  if (!placeMacros(configs, elsewhere)) return false;
  if (!(await dev.setFnKeyConfig(configs, fn.profile, fn.fnSys))) return false;
  held.add({ fnConfigs: [{ ...fn, sonProfile: 0, isFn: true, configs }] });
  return true;
};
