import { deepClone } from '#base/equality';
import type { KeyConfig, KeyConfigLayer } from '#keys/keyConfigs';
import { isReachedByLayer } from '#protocol/common/slotLookup';
import { putConfig } from '#store/keyData/layers';
import { placeMacros, usedSlots } from '../../macroSlots';
import { disabledKeys } from '../factoryKeys';
import { subLayerCount } from '../keyReads';
import { type KeyChangeHandler, shownLayer } from './keyWork';
import { modesToWrite, writeModes } from './switchWrites';

/** Changes that a keyboard doesn't take with a whole layer. On sub-layers it matters only what a binding put there. */
export const leftOut = ({ configs, sonProfile }: Pick<KeyConfigLayer, 'configs' | 'sonProfile'>) =>
  configs.filter(
    ({ type, original }) => !isReachedByLayer(original) && (sonProfile === 0 || type !== 'forbidden'),
  );

/** "配置修改": a saved configuration took the place of a base layer. */
export const rewriteLayer: KeyChangeHandler = async (work) => {
  const { dev, record, held, profile } = work;
  const shown = shownLayer(work);
  if (!shown) return true;
  const modes = modesToWrite(work);
  const layers = Array.from({ length: subLayerCount(record) }, (_, sonProfile): KeyConfigLayer => {
    const configs: KeyConfig[] =
      sonProfile === 0 ? deepClone(shown.configs) : disabledKeys(dev.defaultMatrix);
    for (const mode of modes) {
      const action = mode.configs?.[sonProfile];
      if (action) putConfig(configs, action);
    }
    return { profile, sonProfile, configs };
  });
  const elsewhere = usedSlots(held.otherLayers(held.layer(profile, 0)));
  if (!placeMacros(layers[0]?.configs ?? [], elsewhere)) return false;
  for (const layer of layers) {
    if (!(await dev.setKeyConfig(layer.configs, profile, layer.sonProfile))) return false;
    for (const config of leftOut(layer)) {
      if (!(await dev.setKeyConfigSimple(config, profile, layer.sonProfile))) return false;
    }
    held.add({ configs: [layer] });
  }
  return modes.length === 0 || writeModes(work, modes);
};
