import type { KeyConfig } from '#keys/keyConfigs';
import type { MagnetismMode } from '#keys/magnetism';

/** A saved or shared key configuration of one layer. */
export interface SharedConfig {
  localId?: string;
  name: string;
  reportRate?: number;
  /** The changed keys of the ordinary sub-layer, or of the Fn layer. */
  value?: KeyConfig[];
  /** One list per sub-layer, with the actions of advanced keys. Fn layers have one list per system instead. */
  configValuesForAllSonProfiles?: KeyConfig[][];
  magnetismModes?: MagnetismMode[];
  /** The model that the configuration was made on. */
  deviceType?: { company?: string; id?: number; displayName?: string; name?: string };
  fn: boolean;
  isShared: boolean;
  /** `hasUpload` and `needDelete` are part of the format, but always false. */
  hasUpload: boolean;
  needDelete: boolean;
  /** The author, without the e-mail address: anybody can download a shared configuration. */
  user?: { id: number; name: string };
}

export const newSharedConfig = (fields: Partial<SharedConfig> = {}): SharedConfig => ({
  name: '',
  fn: false,
  isShared: false,
  hasUpload: false,
  needDelete: false,
  ...fields,
});

/** Drops the user's private data, such as the e-mail address. */
export const authorOf = (user: SharedConfig['user']): SharedConfig['user'] =>
  user && { id: user.id, name: user.name };
