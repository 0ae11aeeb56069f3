import { companyKey } from '#services/cloud/company';
import { DBPATH, IotDb, type StoreName } from '#services/kv/iotDb';
import { type ImageLikeItem, IotDbItems, type WorkEntry } from '#services/kv/items';
import type { Shelf } from './kinds';

const stores: Readonly<Record<Shelf, readonly [metadata: StoreName, data: StoreName]>> = {
  screen: [DBPATH.SCREEN, DBPATH.SCREEN_IMAGE_BUFFER],
  light: [DBPATH.LIGHT, DBPATH.LIGHT_IMAGE_BUFFER],
  config: [DBPATH.CONFIG_NEW, DBPATH.CONFIG_NEW_BUFFER],
  macro: [DBPATH.MACRO, DBPATH.MACRO_BUFFER],
};

type Identified = Pick<WorkEntry, 'id'>;

/** Works stored on this computer. No function rejects: on failure, they return false or an empty list. */
export const Library = {
  entries: async (shelf: Shelf): Promise<WorkEntry[]> => (await Library.entriesIfReadable(shelf)) ?? [],
  /** Returns undefined on failure, so that the page can keep the works that it shows. */
  entriesIfReadable: (shelf: Shelf) => IotDbItems.getAllEntries(...stores[shelf]),
  /** Returns an empty array, which all readers reject, if the work is missing. */
  dataOf: async (shelf: Shelf, { id }: Identified): Promise<Uint8Array> =>
    (await IotDb.getBufferFromDb(stores[shelf][1], id)) ?? new Uint8Array(),
  /** Includes the data of all works. Use this only for macros: other works can be gigabytes. */
  list: (shelf: Shelf) => IotDbItems.getAllItems(...stores[shelf]),
  /**
   * Whether no work has this ID. False if that is uncertain. `entries` wouldn't do: it leaves out other companies'
   * works, and is empty if the services don't reply.
   */
  isFree: async (shelf: Shelf, id: string) =>
    (await IotDb.getAllKeysFromDb(stores[shelf][0]))?.includes(id) === false,
  /** Replaces a work with the same ID. */
  save: (shelf: Shelf, work: ImageLikeItem) => IotDbItems.saveItemToDb(work, ...stores[shelf]),
  rename: (shelf: Shelf, work: Identified, title: string) =>
    IotDbItems.renameItem(work, title, stores[shelf][0]),
  describe: (shelf: Shelf, work: Identified, text: string) =>
    IotDbItems.describeItem(work, text, stores[shelf][0]),
  remove: (shelf: Shelf, work: Identified) => IotDbItems.deleteItem(work, ...stores[shelf]),
};

export const newWork = ({
  id = crypto.randomUUID(),
  company = companyKey,
  ...fields
}: Omit<ImageLikeItem, 'id' | 'create_at' | 'company'> & Partial<ImageLikeItem>): ImageLikeItem => ({
  id,
  company,
  create_at: Date.now(),
  ...fields,
});
