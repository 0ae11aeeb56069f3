import { deepClone } from '#base/equality';
import type { DJ } from '#devices/dj';
import { withOwnActions, 固件读取改键ToDJ改键, 固件读取磁轴ListToDJ磁轴List } from '#keys/magnetism';
import type { KeyCache } from '../keyCache';
import type { FnLayerName } from '../keyLayers';
import type { ShownKeys } from './mergeKeys';
import { withoutHalfPairs, withSwitchTypes } from './switchModes';

/**
 * Returns a cached layer in the format of the pages, which separate advanced and remapped keys. Switch types chosen on
 * another layer are displayed, too, but only written with the next change of each key.
 */
export function keysToShow(cache: KeyCache, profile: number): ShownKeys {
  const modes = withSwitchTypes(withoutHalfPairs(cache.modes(profile) ?? []), cache.latestSwitchTypes);
  const layers = withOwnActions(cache.layers(profile), modes);
  const { dj_按键磁轴设置数组, dj_SnapKey数组 } = 固件读取磁轴ListToDJ磁轴List(profile, layers, modes);
  return {
    configs: 固件读取改键ToDJ改键(layers[0]?.configs ?? [], modes),
    settings: deepClone(dj_按键磁轴设置数组),
    snapKeys: dj_SnapKey数组,
  };
}

export function showLayer(record: DJ, profile: number, { configs, settings, snapKeys }: ShownKeys): void {
  record.KB改键设置.所有改键信息 = [{ profile, sonProfile: 0, configs }];
  record.磁轴.所有按键 = settings;
  record.磁轴.snapKeys = snapKeys;
  record.磁轴.mdsKeys = [];
}

export const keysOnShow = ({ KB改键设置, 磁轴 }: DJ): ShownKeys => ({
  configs: KB改键设置.所有改键信息[0]?.configs ?? [],
  settings: 磁轴.所有按键,
  snapKeys: 磁轴.snapKeys,
});

export function replaceShownKeys({ KB改键设置, 磁轴 }: DJ, { configs, settings, snapKeys }: ShownKeys): void {
  for (const layer of KB改键设置.所有改键信息) layer.configs = configs;
  磁轴.所有按键 = settings;
  磁轴.snapKeys = snapKeys;
}

/** Removes the layer's keys from the record, so that they can't be edited until they are read. */
export function hideLayer(record: DJ): void {
  record.KB改键设置.所有改键信息 = [];
  record.磁轴.所有按键 = [];
  record.磁轴.snapKeys = [];
  record.磁轴.mdsKeys = [];
}

export function showFnLayer(record: DJ, cache: KeyCache, { profile, fnSys }: FnLayerName): void {
  const layer = cache.fnLayer(profile, fnSys);
  record.KB改键设置.所有Fn改键信息 = layer ? [deepClone(layer)] : [];
}
