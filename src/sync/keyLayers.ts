import type { DJ } from '#devices/dj';
import type { FnSystem } from '#devices/types';

export const hasSwitchSettings = ({ deviceType }: DJ): boolean =>
  deviceType.type === 'keyboard' && deviceType.magnetism === true;

/** Keyboards with magnetic switches store the second to fourth action of advanced keys on three more sub-layers. */
export const subLayerCount = (record: DJ): number => (hasSwitchSettings(record) ? 4 : 1);

export interface FnLayerName {
  profile: number;
  fnSys: FnSystem;
}

export const fnLayerNames = ({ deviceType }: DJ): FnLayerName[] =>
  Object.entries(deviceType.fnSysLayer ?? {}).flatMap(([fnSys, count]) =>
    Array.from({ length: count }, (_, profile) => ({ profile, fnSys: fnSys as FnSystem })),
  );
