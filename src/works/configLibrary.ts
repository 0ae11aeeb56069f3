import type { ShownDeviceRecord } from '#devices/types';
import { idToWidthAndHeight } from '#services/cloud/shareKinds';
import { encodeBuffer } from './jsonPayload';
import { configKindFor } from './kinds';
import { Library, newWork } from './library';
import { readConfig } from './readers/index';
import type { SharedConfig } from './sharedConfig';

/** Stored key configurations. Applying one changes a device record, so `writeConfig` is the store's. */
export const ConfigLibrary = {
  async saveConfig(config: SharedConfig, { id, type }: ShownDeviceRecord, describe = ''): Promise<boolean> {
    if (!id) return false;
    const work = newWork({
      id: config.localId,
      title: config.name,
      describe,
      screen_type: configKindFor(type),
      data: encodeBuffer(config),
      ...idToWidthAndHeight(id),
    });
    return Library.save('config', work);
  },

  async getIotDbConfigById(id: string): Promise<SharedConfig | null> {
    return readConfig(await Library.dataOf('config', { id })) ?? null;
  },
};
