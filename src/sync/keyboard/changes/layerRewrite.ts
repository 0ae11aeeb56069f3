import { deepClone } from '#base/equality';
import type { KeyConfig, KeyConfigLayer } from '#keys/keyConfigs';
import { findSlot, isReachedByLayer } from '#protocol/common/slotLookup';
import { upsertConfig } from '#store/keyData/layers';
import { disabledKeys } from '../../factoryKeys';
import { subLayerCount } from '../../keyLayers';
import { type KeyChangeHandler, type KeyWriteJob, placeLayerMacros, shownLayer } from './keyWriteJob';
import { modesToWrite, writeModes } from './switchWrites';

/**
 * Returns the keys that need a command of their own, because commands for whole layers can't change them. Skips keys
 * that the keyboard lacks, and disabled keys on further sub-layers.
 */
export const leftOut = (
  { dev }: KeyWriteJob,
  { configs, sonProfile }: Pick<KeyConfigLayer, 'configs' | 'sonProfile'>,
) =>
  configs.filter(
    ({ type, original, index }) =>
      !isReachedByLayer(original) &&
      (sonProfile === 0 || type !== 'forbidden') &&
      findSlot(dev.defaultMatrix, original, index) !== undefined,
  );

/** "配置修改" (configuration): writes a base layer that was replaced by a saved configuration. */
export const rewriteLayer: KeyChangeHandler = async (job) => {
  const { dev, record, cache, profile } = job;
  const shown = shownLayer(job);
  if (!shown) return true;
  const modes = modesToWrite(job);
  const layers = Array.from({ length: subLayerCount(record) }, (_, sonProfile): KeyConfigLayer => {
    const configs: KeyConfig[] =
      sonProfile === 0 ? deepClone(shown.configs) : disabledKeys(dev.defaultMatrix);
    for (const mode of modes) {
      const action = mode.configs?.[sonProfile];
      if (action) upsertConfig(configs, action);
    }
    return { profile, sonProfile, configs };
  });
  if (!(await placeLayerMacros(job, layers[0]?.configs ?? [], cache.layer(profile, 0)))) return false;
  for (const layer of layers) {
    if (!(await dev.setKeyConfig(layer.configs, profile, layer.sonProfile))) return false;
    for (const config of leftOut(job, layer)) {
      if (!(await dev.setKeyConfigSimple(config, profile, layer.sonProfile))) return false;
    }
    cache.add({ configs: [layer] });
  }
  // Write all switch settings, not only the changed ones: other programs may have changed them meanwhile.
  return modes.length === 0 || writeModes(job, modes, true);
};
