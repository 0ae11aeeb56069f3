import type { DJ } from '#devices/dj';
import type { KeyConfigLayer } from '#keys/keyConfigs';
import type { KeyboardProtocol } from '#protocol/deviceProtocol';
import type { KeyCache } from '../keyCache';
import { type FnLayerName, fnLayerNames, hasSwitchSettings, subLayerCount } from '../keyLayers';

/** Marks the record while keys are being read, so that pages can show why a change takes long. */
export async function whileReading<T>(record: DJ, work: () => Promise<T>): Promise<T> {
  record.areKeysBeingRead = true;
  try {
    return await work();
  } finally {
    record.areKeysBeingRead = false;
  }
}

/** Reads the first `subLayers` sub-layers of an onboard layer. Returns undefined if any part got lost. */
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

/** Returns all cached parts of an onboard layer: its sub-layers and its switch settings. Missing ones are undefined. */
export const partsOf = (record: DJ, cache: KeyCache, profile: number): readonly (object | undefined)[] => [
  ...Array.from({ length: subLayerCount(record) }, (_, sonProfile) => cache.layer(profile, sonProfile)),
  ...(hasSwitchSettings(record) ? [cache.switches(profile)] : []),
];

/** Reads the switch settings of the keyboard's current layer, which has to be `profile`. */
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

/** Reads the Fn layers that aren't cached. Returns false if one couldn't be read. */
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
 * Reads all layers that aren't fresh, because another program may have used more macro slots. The first sub-layers are
 * enough: advanced keys can't play macros. Returns false if a layer couldn't be read.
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
  // Include cached Fn layers for operating systems that the model's data doesn't list.
  const known = cache
    .otherLayers()
    .flatMap(({ isFn, profile, fnSys }) => (isFn && fnSys ? [{ profile, fnSys }] : []));
  for (const name of [...fnLayerNames(record), ...known]) {
    const isFresh = cache.isFresh(cache.fnLayer(name.profile, name.fnSys));
    if (!isFresh && !(await readFnLayer(dev, cache, name))) return false;
  }
  return true;
}
