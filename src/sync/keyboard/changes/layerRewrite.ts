import { deepClone } from '#base/equality';
import type { KeyConfig, KeyConfigLayer } from '#keys/keyConfigs';
import { findSlot, isReachedByLayer } from '#protocol/common/slotLookup';
import { upsertConfig } from '#store/keyData/layers';
import { disabledKeys } from '../../factoryKeys';
import { subLayerCount } from '../../keyLayers';
import { type KeyChangeHandler, type KeyWriteJob, placeLayerMacros, shownLayer } from './keyWriteJob';
import { modesToWrite, writeModes } from './switchWrites';

/**
 * Changes that a keyboard doesn't take with a whole layer. On sub-layers it matters only what a binding put there. A
 * configuration from another model may name keys that this one lacks, which it would refuse.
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

/** "配置修改": a saved configuration took the place of a base layer. */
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
  // Of the switch settings, too, nothing stays that somebody else has set meanwhile.
  return modes.length === 0 || writeModes(job, modes, true);
};
