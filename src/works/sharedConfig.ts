import type { KeyConfig } from '#keys/keyConfigs';
import type { MagnetismMode } from '#keys/magnetism';

/** A saved or shared key configuration of one layer. */
export interface SharedConfig {
  localId?: string;
  name: string;
  reportRate?: number;
  /** The changed keys of the ordinary sub-layer, or of the Fn layer. */
  value?: KeyConfig[];
  /** One list for each sub-layer, where advanced keys have their actions; of an Fn layer one for each system. */
  configValuesForAllSonProfiles?: KeyConfig[][];
  magnetismModes?: MagnetismMode[];
  /** The model that it was made on. */
  deviceType?: { company?: string; id?: number; displayName?: string; name?: string };
  fn: boolean;
  isShared: boolean;
  /** Part of the format; always false. */
  hasUpload: boolean;
  needDelete: boolean;
  /** The author. Never the e-mail address: anybody can download a shared configuration. */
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

/** What a configuration tells about the user. */
export const authorOf = (user: SharedConfig['user']): SharedConfig['user'] =>
  user && { id: user.id, name: user.name };
