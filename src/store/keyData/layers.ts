import type { DJ } from '#devices/dj';
import { type KeyConfig, type KeyConfigLayer, type KeyIdentity, samePhysicalKey } from '#keys/keyConfigs';

/** The ordinary keys of the current onboard layer. */
export function baseLayer(record: DJ): KeyConfigLayer | undefined {
  const { 当前按键层, 所有改键信息 } = record.KB改键设置;
  return 所有改键信息.find((layer) => layer.profile === 当前按键层 && layer.sonProfile === 0 && !layer.isFn);
}

/** After a choice of layer the record has the keys of the last one until the new one is read. */
export const isEditable = (record: DJ): boolean => baseLayer(record) !== undefined;

/** The keys of the current Fn layer, once they are those of the current Fn system. */
export function fnLayer(record: DJ): KeyConfigLayer | undefined {
  const { 当前Fn按键层, 当前Fn系统, 所有Fn改键信息 } = record.KB改键设置;
  return 所有Fn改键信息.find(
    (layer) =>
      layer.profile === 当前Fn按键层 &&
      layer.sonProfile === 0 &&
      layer.isFn &&
      (layer.fnSys ?? 当前Fn系统) === 当前Fn系统,
  );
}

export const findConfig = (configs: readonly KeyConfig[], key: Readonly<KeyIdentity>) =>
  configs.find((config) => samePhysicalKey(config, key));

/** Replaces the key's configuration or adds it. */
export function upsertConfig(configs: KeyConfig[], config: KeyConfig): void {
  const at = configs.findIndex((other) => samePhysicalKey(other, config));
  if (at < 0) configs.push(config);
  else configs[at] = config;
}

export function removeConfig(layer: KeyConfigLayer, key: Readonly<KeyIdentity>): void {
  layer.configs = layer.configs.filter((config) => !samePhysicalKey(config, key));
}
