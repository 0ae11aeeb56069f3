import { errorText } from '#base/errors';
import { importWithRetry } from '#base/importWithRetry';
import type { DeviceRecord } from '#devices/types';
import type { DeviceProtocol } from '#protocol/deviceProtocol';

/** Creates the object that speaks the device's protocol. Returns undefined if there is no class for the device. */
export async function resolveDeviceHandler(device: DeviceRecord): Promise<DeviceProtocol | undefined> {
  try {
    // Loaded on demand: the start-up doesn't need device classes.
    const { findBootHelpClass, findersByType } = await importWithRetry(() => import('./finders'));
    if (device.displayName === 'help' && device.name) return await findBootHelpClass(device);
    for (const find of findersByType[device.type] ?? []) {
      const handler = await find(device);
      if (handler) return handler;
    }
  } catch (failure) {
    console.error(`[Profiles] No class for ${device.name}: ${errorText(failure)}`);
  }
  return undefined;
}
