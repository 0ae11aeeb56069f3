import type { DJ } from '#devices/dj';
import type { KeyConfigLayer } from '#keys/keyConfigs';
import type { KeyboardProtocol } from '#protocol/deviceProtocol';
import type { HeldKeys } from '../heldKeys';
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
export const partsOf = (record: DJ, held: HeldKeys, profile: number): readonly (object | undefined)[] => [
  ...Array.from({ length: subLayerCount(record) }, (_, sonProfile) => held.layer(profile, sonProfile)),
  ...(hasSwitchSettings(record) ? [held.switches(profile)] : []),
];

/** Reads the switch settings of the layer that the keyboard is on, which has to be `profile`. */
export async function readModes(dev: KeyboardProtocol, held: HeldKeys, profile: number): Promise<boolean> {
  const modes = await dev.getMultiMagnetismInfo();
  if (modes?.incomplete) return false;
  held.add({ 磁轴: [{ profile, modes: modes ?? [] }] });
  return true;
}

export async function readFnLayer(
  dev: KeyboardProtocol,
  held: HeldKeys,
  { profile, fnSys }: FnLayerName,
): Promise<boolean> {
  const configs = await dev.getFnKeyConfig(profile, fnSys);
  if (configs.incomplete) return false;
  held.add({ fnConfigs: [{ isFn: true, profile, sonProfile: 0, fnSys, configs }] });
  return true;
}

/** Reads the Fn layers that nothing is known of. False when one got lost. */
export async function readMissingFnLayers(
  dev: KeyboardProtocol,
  record: DJ,
  held: HeldKeys,
): Promise<boolean> {
  for (const name of fnLayerNames(record)) {
    if (!held.fnLayer(name.profile, name.fnSys) && !(await readFnLayer(dev, held, name))) return false;
  }
  return true;
}

/**
 * Makes sure of every key that may play a macro: a slot that was given to one elsewhere isn't free. Advanced keys play
 * none, so the ordinary sub-layers tell. False when one got lost.
 */
export async function confirmMacros(dev: KeyboardProtocol, record: DJ, held: HeldKeys): Promise<boolean> {
  for (const profile of Array(record.deviceType.layer ?? 1).keys()) {
    if (held.isConfirmed(held.layer(profile, 0))) continue;
    const configs = await readLayer(dev, profile, 1);
    if (!configs) return false;
    held.add({ configs });
  }
  // Some may be of a system that the model isn't known to have a layer for.
  const known = held
    .otherLayers()
    .flatMap(({ isFn, profile, fnSys }) => (isFn && fnSys ? [{ profile, fnSys }] : []));
  for (const name of [...fnLayerNames(record), ...known]) {
    const isConfirmed = held.isConfirmed(held.fnLayer(name.profile, name.fnSys));
    if (!isConfirmed && !(await readFnLayer(dev, held, name))) return false;
  }
  return true;
}
