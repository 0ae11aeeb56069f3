import { SerialQueue } from '#base/serialQueue';
import { buffersByKey, DBPATH, IotDb } from './iotDb';

/** The file of a shared work as the community sent it, still compressed. */
export interface SharedPayload {
  md5: string;
  data: Uint8Array;
}

const queue = new SerialQueue();

/** Caches files that were downloaded from the community. */
export const ShareImageCache = {
  /** Public API, unused here. */
  async getAllShareImageList(): Promise<SharedPayload[]> {
    const files = await queue.run(() => buffersByKey(DBPATH.IMG_SHARE));
    return [...files].flatMap(([md5, data]) => (typeof md5 === 'string' ? [{ md5, data }] : []));
  },

  /** Reads a single file. Entries are never deleted, so the whole cache may have gigabytes. */
  getShareImage: (md5: string) => IotDb.getBufferFromDb(DBPATH.IMG_SHARE, md5),

  addShareImageToDB: ({ md5, data }: SharedPayload) =>
    queue.run(() => IotDb.insertBufferToDB(DBPATH.IMG_SHARE, md5, data)),
};
