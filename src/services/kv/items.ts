import { KeyedQueue } from '#base/serialQueue';
import { isRecord, numberOr, textOr } from '#base/unknownData';
import { BuildCompany, isDesktopBuild, webCompanyKey } from '../build/buildCompany';
import { buffersByKey, IotDb, type StoreName } from './iotDb';

/** A saved work without its data, for lists: the data of all works together may have gigabytes. */
export interface WorkEntry {
  id: string;
  title: string;
  describe?: string;
  /** Kind of work, see `ShareKind`. Works shared from the browser have ":" and their company appended. */
  screen_type: string;
  create_at: number;
  company: string;
  /** For screen works in pixels. Other works store half of their device ID in each, see `idToWidthAndHeight`. */
  width: number;
  height: number;
}

/** A work of the local library: a picture, animation, light effect, key configuration or macro. */
export interface ImageLikeItem extends WorkEntry {
  /** Compressed payload. */
  data: Uint8Array;
}

type Identified = Pick<WorkEntry, 'id'>;

/** Maximum length of a title: other programs write to the store too, and a title of megabytes would freeze the page. */
const MAX_TITLE = 256;

/** Runs one operation per store at a time: a list read during a write could have missing or mixed-up entries. */
const queue = new KeyedQueue();

function readEntry(metadata: unknown): WorkEntry | undefined {
  if (!isRecord(metadata)) return undefined;
  const { id, title, describe, screen_type, create_at, company, width, height } = metadata;
  if (typeof id !== 'string') return undefined;
  return {
    id,
    title: textOr(title, '').slice(0, MAX_TITLE),
    describe: textOr(describe, undefined),
    screen_type: textOr(screen_type, ''),
    create_at: numberOr(create_at, 0),
    company: textOr(company, ''),
    width: numberOr(width, 0),
    height: numberOr(height, 0),
  };
}

/** The desktop edition lists only its own company's works: all companies' applications share the store. */
const isListed = ({ company }: WorkEntry) =>
  !isDesktopBuild || (company === BuildCompany.currentCompany && company !== webCompanyKey);

/** Returns the works that have both metadata and data, in the order of their metadata. */
function entriesOf(records: readonly unknown[], payloadIds: Iterable<unknown>): WorkEntry[] {
  const ids = new Set(payloadIds);
  return records.flatMap((metadata) => {
    const entry = readEntry(metadata);
    // `ids.delete` is true only once for each ID, which also leaves out duplicate records.
    return entry && ids.delete(entry.id) && isListed(entry) ? [entry] : [];
  });
}

/** Changes only the metadata, so a failure can't damage the work. Returns false if the work isn't stored. */
const changeTexts = (
  { id }: Identified,
  texts: Partial<Pick<WorkEntry, 'title' | 'describe'>>,
  metadataStore: StoreName,
) =>
  queue.run(metadataStore, async () => {
    const metadata = await IotDb.getItemFromDb(metadataStore, id);
    return isRecord(metadata) && IotDb.insertDb(metadataStore, id, { ...metadata, ...texts });
  });

/** Saved works. Each has an entry in a metadata store and one in a data store, both under the work's ID. */
export const IotDbItems = {
  getAllItems: (metadataStore: StoreName, dataStore: StoreName): Promise<ImageLikeItem[]> =>
    queue.run(metadataStore, async () => {
      const records = await IotDb.getAllValuesFromDb(metadataStore);
      const payloads = await buffersByKey(dataStore);
      return entriesOf(records ?? [], payloads.keys()).map((entry) => ({
        ...entry,
        data: payloads.get(entry.id) ?? new Uint8Array(),
      }));
    }),

  /** Returns undefined if the works can't be read. */
  getAllEntries: (metadataStore: StoreName, dataStore: StoreName): Promise<WorkEntry[] | undefined> =>
    queue.run(metadataStore, async () => {
      const records = await IotDb.getAllValuesFromDb(metadataStore);
      const payloadIds = await IotDb.getAllKeysFromDb(dataStore);
      return records && payloadIds && entriesOf(records, payloadIds);
    }),

  saveItemToDb: ({ data, ...metadata }: ImageLikeItem, metadataStore: StoreName, dataStore: StoreName) =>
    queue.run(metadataStore, async () => {
      const { id } = metadata;
      if (!id || !data) return false;
      const storedIds = await IotDb.getAllKeysFromDb(metadataStore);
      const isReplaced = storedIds?.includes(id);
      const former = isReplaced && (await IotDb.getItemFromDb(metadataStore, id));
      const isSaved =
        (await IotDb.insertDb(metadataStore, id, metadata)) &&
        (await IotDb.insertBufferToDB(dataStore, id, data));
      if (isSaved) return true;
      // Undo: restore the old metadata, or delete a new work. A failed write may have been stored, with only its reply
      // lost.
      if (former) await IotDb.insertDb(metadataStore, id, former);
      else if (isReplaced === false) {
        await IotDb.deleteItemFromDb(metadataStore, id);
        await IotDb.deleteItemFromDb(dataStore, id);
      }
      return false;
    }),

  renameItem: (item: Identified, title: string, metadataStore: StoreName) =>
    changeTexts(item, { title }, metadataStore),

  describeItem: (item: Identified, describe: string, metadataStore: StoreName) =>
    changeTexts(item, { describe }, metadataStore),

  deleteItem: (item: Identified | undefined, metadataStore: StoreName, dataStore: StoreName) =>
    queue.run(metadataStore, async () => {
      if (!item?.id) return false;
      const isMetadataGone = await IotDb.deleteItemFromDb(metadataStore, item.id);
      const isDataGone = await IotDb.deleteItemFromDb(dataStore, item.id);
      return isMetadataGone && isDataGone;
    }),
};
