import type { DJ } from '#devices/dj';
import type { FnSystem } from '#devices/types';
import type { KeyConfigLayer } from '#keys/keyConfigs';
import type { KeyboardProtocol } from '#protocol/deviceProtocol';

/** How often a keyboard that doesn't answer is asked again, each time on another pass. */
export const READ_TRIES = 5;

export const hasSwitchSettings = ({ deviceType }: DJ): boolean =>
  deviceType.type === 'keyboard' && deviceType.magnetism === true;

/** Magnetic keyboards keep the further actions of advanced keys on three more sub-layers. */
export const subLayerCount = (record: DJ): number => (hasSwitchSettings(record) ? 4 : 1);

/** One onboard layer with all its sub-layers; nothing when a part of it got lost on the way. */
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

export interface FnLayerName {
  profile: number;
  fnSys: FnSystem;
}

/** The Fn layers of a model, each system's one after the other. */
export const fnLayerNames = ({ deviceType }: DJ): FnLayerName[] =>
  Object.entries(deviceType.fnSysLayer ?? {}).flatMap(([fnSys, count]) =>
    Array.from({ length: count }, (_, profile) => ({ profile, fnSys: fnSys as FnSystem })),
  );

export async function readFnLayer(
  dev: KeyboardProtocol,
  { profile, fnSys }: FnLayerName,
): Promise<KeyConfigLayer | undefined> {
  const configs = await dev.getFnKeyConfig(profile, fnSys);
  return configs.incomplete ? undefined : { isFn: true, profile, sonProfile: 0, fnSys, configs };
}
