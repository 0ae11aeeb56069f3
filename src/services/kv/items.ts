import { KeyedTurns } from '#base/turns';
import { isRecord, numberOr, textOr } from '#base/unknownData';
import { BuildCompany, isDesktopBuild, webCompanyKey } from '../build/buildCompany';
import { buffersByKey, IotDb, type StoreName } from './iotDb';

/** A work of the local library: a picture, animation, light effect, key configuration or macro. */
export interface ImageLikeItem {
  id: string;
  title: string;
  describe?: string;
  /** Kind of work; shares made in the browser carry ":" and the company behind it. */
  screen_type: string;
  create_at: number;
  company: string;
  /** Compressed payload. */
  data: Uint8Array;
  /** Screen works: pixels. All others: the device id, as `idToWidthAndHeight` splits it. */
  width: number;
  height: number;
}

type Identified = Pick<ImageLikeItem, 'id'>;

/** Other programs write to the store too, and a title of megabytes would freeze the page that shows it. */
const MAX_TITLE = 256;

/** An operation takes several calls: a listing in the middle of a write would come out empty or mispaired. */
const turns = new KeyedTurns();

function readItem(metadata: unknown, payloads: Map<unknown, Uint8Array>): ImageLikeItem | undefined {
  if (!isRecord(metadata)) return undefined;
  const { id, title, describe, screen_type, create_at, company, width, height } = metadata;
  const data = payloads.get(id);
  if (typeof id !== 'string' || !data) return undefined;
  return {
    id,
    title: textOr(title, '').slice(0, MAX_TITLE),
    describe: textOr(describe, undefined),
    screen_type: textOr(screen_type, ''),
    create_at: numberOr(create_at, 0),
    company: textOr(company, ''),
    data,
    width: numberOr(width, 0),
    height: numberOr(height, 0),
  };
}

/** The applications of all companies on a computer share the store. */
const isListed = ({ company }: ImageLikeItem) =>
  !isDesktopBuild || (company === BuildCompany.currentCompany && company !== webCompanyKey);

/** One write that leaves the payload alone, so a failure can't lose the work. False when it isn't stored. */
const changeTexts = (
  { id }: Identified,
  texts: Partial<Pick<ImageLikeItem, 'title' | 'describe'>>,
  metadataStore: StoreName,
) =>
  turns.take(metadataStore, async () => {
    const metadata = await IotDb.getItemFromDb(metadataStore, id);
    return isRecord(metadata) && IotDb.insertDb(metadataStore, id, { ...metadata, ...texts });
  });

/** Works, each kept under its id in a metadata store and in a data store. */
export const IotDbItems = {
  /** The works that have both parts, in the order of the metadata store. */
  getAllItems: (metadataStore: StoreName, dataStore: StoreName): Promise<ImageLikeItem[]> =>
    turns.take(metadataStore, async () => {
      const records = (await IotDb.getAllValuesFromDb(metadataStore)) ?? [];
      const payloads = await buffersByKey(dataStore);
      return records.flatMap((record) => {
        const item = readItem(record, payloads);
        if (!item) return [];
        // A second record with this id gets no data.
        payloads.delete(item.id);
        return isListed(item) ? [item] : [];
      });
    }),

  saveItemToDb: ({ data, ...metadata }: ImageLikeItem, metadataStore: StoreName, dataStore: StoreName) =>
    turns.take(metadataStore, async () => {
      const { id } = metadata;
      if (!id || !data) return false;
      const storedIds = await IotDb.getAllKeysFromDb(metadataStore);
      const isReplaced = storedIds?.includes(id);
      const former = isReplaced && (await IotDb.getItemFromDb(metadataStore, id));
      const isSaved =
        (await IotDb.insertDb(metadataStore, id, metadata)) &&
        (await IotDb.insertBufferToDB(dataStore, id, data));
      if (isSaved) return true;
      // The old data keeps its own title. Of a new work nothing stays, since a write may have landed with only its reply lost.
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
    turns.take(metadataStore, async () => {
      if (!item?.id) return false;
      const isMetadataGone = await IotDb.deleteItemFromDb(metadataStore, item.id);
      const isDataGone = await IotDb.deleteItemFromDb(dataStore, item.id);
      return isMetadataGone && isDataGone;
    }),
};
