import { WangBaResetKeyboards } from '#devices/catalogue';
import type { DJ } from '#devices/dj';
import { removeStabilisation } from '#devices/stabilisationStorage';
import type { KeyboardProtocol } from '#protocol/deviceProtocol';
import type { AppStore } from '#store';
import { forgetStoredKeys } from '../keyCache';

/**
 * Keyboards of internet cafés go back to their factory state for every guest, and say so when they are asked. They may
 * still say so when the guest has changed something since, so nothing is assumed of their keys.
 */
export async function restartAfterCafeReset(
  dev: KeyboardProtocol,
  record: DJ,
  store: AppStore,
): Promise<void> {
  const { id } = record.deviceType;
  if (id === undefined || !WangBaResetKeyboards.some((entry) => entry.id === id)) return;
  // The user wants to see what the keyboard really holds.
  if (record.读取设备状态事件 === 'ing_调用中' || (await dev.getWangBaReset()) !== 1) return;
  removeStabilisation(id);
  forgetStoredKeys(store, record);
}
