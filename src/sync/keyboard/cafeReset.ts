import { WangBaResetKeyboards } from '#devices/catalogue';
import type { DJ } from '#devices/dj';
import { removeStabilisation } from '#devices/stabilisationStorage';
import type { KeyboardProtocol } from '#protocol/deviceProtocol';
import type { AppStore } from '#store';
import { forgetStoredKeys } from '../keyCache';

/**
 * Removes the stored keys if a keyboard for internet cafés has reset itself, as it does for every guest. It still
 * reports that after the guest has changed keys, so factory keys can't be assumed.
 */
export async function restartAfterCafeReset(
  dev: KeyboardProtocol,
  record: DJ,
  store: AppStore,
): Promise<void> {
  const { id } = record.deviceType;
  if (id === undefined || !WangBaResetKeyboards.some((entry) => entry.id === id)) return;
  // Skip this while the keyboard is read at the user's request: its stored keys have already been removed.
  if (record.读取设备状态事件 === 'ing_调用中' || (await dev.getWangBaReset()) !== 1) return;
  removeStabilisation(id);
  forgetStoredKeys(store, record);
}
