import type { DJ } from '#devices/dj';
import type { KeyConfigLayer } from '#keys/keyConfigs';
import type { KeyboardProtocol } from '#protocol/deviceProtocol';
import type { KeyCache } from '../keyCache';
import { type FnLayerName, fnLayerNames, hasSwitchSettings, subLayerCount } from '../keyLayers';

/** Lets the page say what a change waits for. */
export async function whileReading<T>(record: DJ, work: () => Promise<T>): Promise<T> {
  record.areKeysBeingRead = true;
  try {
    return await work();
  } finally {
    record.areKeysBeingRead = false;
  }
}

/** One onboard layer with all its sub-layers; undefined when a part of it got lost on the way. */
export async function readLayer(
  dev: KeyboardProtocol,
  profile: number,
  subLayers: number,
): Promise<KeyConfigLayer[] | undefined> {
  const layers: KeyConfigLayer[] = [];
  for (let sonProfile = 0; sonProfile < subLayers; sonProfile++) {
    const configs = await dev.getKeyConfig(profile, sonProfile);
    if (configs.incomplete) return undefined;
    layers.push({ profile, sonProfile, configs });
  }
  return layers;
}

/** What there is to know of an onboard layer: its sub-layers and its switches. */
export const partsOf = (record: DJ, cache: KeyCache, profile: number): readonly (object | undefined)[] => [
  ...Array.from({ length: subLayerCount(record) }, (_, sonProfile) => cache.layer(profile, sonProfile)),
  ...(hasSwitchSettings(record) ? [cache.switches(profile)] : []),
];

/** Reads the switch settings of the layer that the keyboard is on, which has to be `profile`. */
export async function readModes(dev: KeyboardProtocol, cache: KeyCache, profile: number): Promise<boolean> {
  const modes = await dev.getMultiMagnetismInfo();
  if (modes?.incomplete) return false;
  cache.add({ 磁轴: [{ profile, modes: modes ?? [] }] });
  return true;
}

export async function readFnLayer(
  dev: KeyboardProtocol,
  cache: KeyCache,
  { profile, fnSys }: FnLayerName,
): Promise<boolean> {
  const configs = await dev.getFnKeyConfig(profile, fnSys);
  if (configs.incomplete) return false;
  cache.add({ fnConfigs: [{ isFn: true, profile, sonProfile: 0, fnSys, configs }] });
  return true;
}

/** Reads the Fn layers that nothing is known of. False when one got lost. */
export async function readMissingFnLayers(
  dev: KeyboardProtocol,
  record: DJ,
  cache: KeyCache,
): Promise<boolean> {
  for (const name of fnLayerNames(record)) {
    if (!cache.fnLayer(name.profile, name.fnSys) && !(await readFnLayer(dev, cache, name))) return false;
  }
  return true;
}

/**
 * Makes sure of every key that may play a macro: a slot that was given to one elsewhere isn't free. Advanced keys play
 * none, so the ordinary sub-layers tell. False when one got lost.
 */
export async function ensureFreshMacros(
  dev: KeyboardProtocol,
  record: DJ,
  cache: KeyCache,
): Promise<boolean> {
  for (const profile of Array(record.deviceType.layer ?? 1).keys()) {
    if (cache.isFresh(cache.layer(profile, 0))) continue;
    const configs = await readLayer(dev, profile, 1);
    if (!configs) return false;
    cache.add({ configs });
  }
  // Some may be of a system that the model isn't known to have a layer for.
  const known = cache
    .otherLayers()
    .flatMap(({ isFn, profile, fnSys }) => (isFn && fnSys ? [{ profile, fnSys }] : []));
  for (const name of [...fnLayerNames(record), ...known]) {
    const isFresh = cache.isFresh(cache.fnLayer(name.profile, name.fnSys));
    if (!isFresh && !(await readFnLayer(dev, cache, name))) return false;
  }
  return true;
}
