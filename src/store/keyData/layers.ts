import type { DJ } from '#devices/dj';
import { type KeyConfig, type KeyConfigLayer, type KeyIdentity, samePhysicalKey } from '#keys/keyConfigs';

/** Returns the ordinary keys of the selected onboard layer, or undefined until they have been read. */
export function baseLayer(record: DJ): KeyConfigLayer | undefined {
  const { 当前按键层, 所有改键信息 } = record.KB改键设置;
  return 所有改键信息.find((layer) => layer.profile === 当前按键层 && layer.sonProfile === 0 && !layer.isFn);
}

/** Whether the selected layer has been read. Until then, the record contains the previous layer's keys. */
export const isEditable = (record: DJ): boolean => baseLayer(record) !== undefined;

/** Returns the keys of the current Fn layer, or undefined until those for the current Fn system have been read. */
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

export function upsertConfig(configs: KeyConfig[], config: KeyConfig): void {
  const at = configs.findIndex((other) => samePhysicalKey(other, config));
  if (at < 0) configs.push(config);
  else configs[at] = config;
}

export function removeConfig(layer: KeyConfigLayer, key: Readonly<KeyIdentity>): void {
  layer.configs = layer.configs.filter((config) => !samePhysicalKey(config, key));
}
