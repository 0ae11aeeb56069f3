import { isCount, isInteger, isText, listOf, optional, recordOf } from '#base/checks';
import { LocalStore } from '#base/localStore';
import { isKeyConfigLayer, isMagnetismMode } from '#keys/keyChecks';
import { type KeyConfigLayer, samePhysicalKey } from '#keys/keyConfigs';
import type { MagnetismMode } from '#keys/magnetism';

/** @public */
export const KeyInfoStoragePrefix = 'KeyInfo';
export const RecoilTableStoragePrefix = 'RecoilTables';

export interface StoredModes {
  profile: number;
  modes: MagnetismMode[];
}

export type KeySwitchType = Pick<MagnetismMode, 'original' | 'index' | '轴体'>;

/** Cached keys and switch settings of a keyboard or mouse model, kept in local storage. */
export interface StoredKeyInfo {
  /** Layers with all their sub-layers. Sub-layer 0 has the ordinary keys and the first actions of advanced keys. */
  configs: KeyConfigLayer[];
  磁轴: StoredModes[];
  fnConfigs: KeyConfigLayer[];
  /** Switch types, as last read or chosen. Keyboards store them per layer, though all layers use the same switches. */
  types?: KeySwitchType[];
}

export const emptyStoredKeyInfo = (): StoredKeyInfo => ({ configs: [], 磁轴: [], fnConfigs: [] });

const keyOf = (prefix: string, id: number) => `${prefix}_${id}`;

const isStoredKeyInfo = recordOf<StoredKeyInfo>({
  configs: listOf(isKeyConfigLayer),
  磁轴: listOf(recordOf<StoredModes>({ profile: isCount, modes: listOf(isMagnetismMode) })),
  fnConfigs: listOf(isKeyConfigLayer),
  types: optional(
    listOf(recordOf<KeySwitchType>({ original: isInteger, index: isCount, 轴体: optional(isText) })),
  ),
});

/** An entry that is damaged anywhere counts as missing, so that the device is read again. */
export function readStoredKeyInfo(id: number): StoredKeyInfo {
  const stored = LocalStore.getLocalStorage(keyOf(KeyInfoStoragePrefix, id));
  return isStoredKeyInfo(stored) ? stored : emptyStoredKeyInfo();
}

/** Deletes the cached copy if the storage is full: none is better than a stale one. */
export function writeStoredKeyInfo(id: number, info: StoredKeyInfo): void {
  const key = keyOf(KeyInfoStoragePrefix, id);
  if (!LocalStore.setLocalStorage(key, info)) LocalStore.removeLocalStorage(key);
}

/** Removes the cached keys and recoil tables of a model. */
export function removeStoredKeyInfo(id: number): void {
  LocalStore.removeLocalStorage(keyOf(KeyInfoStoragePrefix, id));
  LocalStore.removeLocalStorage(keyOf(RecoilTableStoragePrefix, id));
}

const merge = <T>(old: readonly T[], added: readonly T[], same: (a: T, b: T) => boolean): T[] => {
  const merged = [...old];
  for (const entry of added) {
    const at = merged.findIndex((other) => same(other, entry));
    if (at < 0) merged.push(entry);
    else merged[at] = entry;
  }
  return merged;
};

const sameLayer = (a: KeyConfigLayer, b: KeyConfigLayer) =>
  a.profile === b.profile && a.sonProfile === b.sonProfile && a.fnSys === b.fnSys;

/** Returns the cached data with the given layers added, or replaced if they exist. */
export const mergeStoredKeyInfo = (info: StoredKeyInfo, added: Partial<StoredKeyInfo>): StoredKeyInfo => ({
  configs: merge(info.configs, added.configs ?? [], sameLayer),
  磁轴: merge(info.磁轴, added.磁轴 ?? [], (a, b) => a.profile === b.profile),
  fnConfigs: merge(info.fnConfigs, added.fnConfigs ?? [], sameLayer),
  types: merge(info.types ?? [], added.types ?? [], samePhysicalKey),
});
