import { errorText } from '#base/errors';
import { fetchCode } from '#base/fetchCode';
import type { DeviceRecord } from '#devices/types';
import type { DeviceProtocol } from '#protocol/deviceProtocol';

/** The object that speaks the device's protocol, or nothing when there is no class for it. */
export async function resolveDeviceHandler(record: DeviceRecord): Promise<DeviceProtocol | undefined> {
  try {
    // On demand: a page start without a device loads no device classes.
    const { findBootHelpClass, findersByType } = await fetchCode(() => import('./finders'));
    if (record.displayName === 'help' && record.name) return await findBootHelpClass(record);
    for (const find of findersByType[record.type] ?? []) {
      const handler = await find(record);
      if (handler) return handler;
    }
  } catch (failure) {
    console.error(`[Profiles] No class for ${record.name}: ${errorText(failure)}`);
  }
  return undefined;
}
