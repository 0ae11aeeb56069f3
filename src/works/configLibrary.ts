import type { ShownDeviceRecord } from '#devices/types';
import { idToWidthAndHeight } from '#services/cloud/shareKinds';
import type { ImageLikeItem } from '#services/kv/items';
import { encodeBuffer } from './jsonPayload';
import { configKindFor } from './kinds';
import { Library, newWork } from './library';
import { readConfig } from './readers/index';
import type { SharedConfig } from './sharedConfig';

/** Converts a configuration to the form in which it is stored and shared. */
export const configWork = (
  config: SharedConfig,
  { id = 0, type }: ShownDeviceRecord,
  describe: string,
): ImageLikeItem =>
  newWork({
    id: config.localId,
    title: config.name,
    describe,
    screen_type: configKindFor(type),
    data: encodeBuffer(config),
    ...idToWidthAndHeight(id),
  });

/** Stored key configurations. To apply one to a device, use `writeConfig` in the store. */
export const ConfigLibrary = {
  saveConfig: async (config: SharedConfig, device: ShownDeviceRecord, describe = ''): Promise<boolean> =>
    Boolean(device.id) && Library.save('config', configWork(config, device, describe)),

  async getIotDbConfigById(id: string): Promise<SharedConfig | null> {
    return readConfig(await Library.dataOf('config', { id })) ?? null;
  },
};
