import type { KeyConfig } from '#keys/keyConfigs';
import type { MagnetismMode } from '#keys/magnetism';

/** The signed-in user. */
export interface UserRecord {
  id: number;
  name: string;
  gender: string;
  email: string;
  company: string;
}

/** A work of the local library: a picture, animation, light effect, key configuration or macro. */
export interface ImageLikeItem {
  id: string;
  title: string;
  describe?: string;
  /** Kind of work; shares made in the browser carry ":" and the company behind it. */
  screen_type: string;
  create_at: number;
  company: string;
  /** Compressed payload. */
  data: Uint8Array;
  /** Screen works: pixels. All others: the device id, and 0 for the height. */
  width: number;
  height: number;
}

/** A saved or shared key configuration. */
export interface SharedConfig {
  localId?: string;
  serverId?: string;
  name: string;
  dpi?: number;
  reportRate?: number;
  /** The keys of the ordinary sub-layer. */
  value?: KeyConfig[];
  configValuesForAllSonProfiles?: KeyConfig[][];
  magnetismModes?: MagnetismMode[];
  deviceType?: { company: string; id: number; displayName: string; name: string };
  /** An Fn layer. */
  fn: boolean;
  isShared: boolean;
  hasUpload: boolean;
  needDelete: boolean;
  user?: UserRecord;
  category?: string;
}

/** A shared work as the community lists it. */
export interface BitImage {
  id: number;
  md5: string;
  title: string;
  description?: string;
  screen_type: string;
  width: number;
  height: number;
  company: string;
}

export interface SharedListRow {
  image: { bit_image: BitImage };
  /** The payload, once fetched. */
  data?: Uint8Array;
  payloadStatus: 'pending' | 'ready' | 'error';
}
