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

/** The works on this computer. Nothing rejects: a failure is false or an empty list. */
export const Library = {
  entries: (shelf: Shelf) => IotDbItems.getAllEntries(...stores[shelf]),
  /** Empty, which no reader takes, for a work that is gone. */
  dataOf: async (shelf: Shelf, { id }: Identified): Promise<Uint8Array> =>
    (await IotDb.getBufferFromDb(stores[shelf][1], id)) ?? new Uint8Array(),
  /** Includes the data of all works. Use this only for macros and light works: screen works can be gigabytes. */
  list: (shelf: Shelf) => IotDbItems.getAllItems(...stores[shelf]),
  /** False also when that can't be told. The list leaves out works of other companies, and all while no service answers. */
  isFree: async (shelf: Shelf, id: string) =>
    (await IotDb.getAllKeysFromDb(stores[shelf][0]))?.includes(id) === false,
  /** Takes the place of a work with the same id. */
  save: (shelf: Shelf, work: ImageLikeItem) => IotDbItems.saveItemToDb(work, ...stores[shelf]),
  rename: (shelf: Shelf, work: Identified, title: string) =>
    IotDbItems.renameItem(work, title, stores[shelf][0]),
  describe: (shelf: Shelf, work: Identified, text: string) =>
    IotDbItems.describeItem(work, text, stores[shelf][0]),
  remove: (shelf: Shelf, work: Identified) => IotDbItems.deleteItem(work, ...stores[shelf]),
};

/** A work made here and now, under a new id and this build's company unless it brings them. */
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
