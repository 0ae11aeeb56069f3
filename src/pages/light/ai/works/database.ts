import { type IDBPDatabase, openDB } from 'idb';
import { isNumber, isText, optional, recordOf } from '#base/checks';
import type { ImageLikeItem } from '#services/kv/items';

const STORE = 'ai_light_effects';

type Database = IDBPDatabase<{ [STORE]: { key: string; value: unknown } }>;

const isWork = recordOf<ImageLikeItem>({
  id: isText,
  title: isText,
  describe: optional(isText),
  screen_type: isText,
  create_at: isNumber,
  company: isText,
  data: (value) => value instanceof Uint8Array,
  width: isNumber,
  height: isNumber,
});

let opening: Promise<Database> | undefined;

/** Returns the open database. Opens it again after a failure, or if the user has cleared the site's data. */
async function openAiEffectsDb(): Promise<Database> {
  const forget = () => {
    opening = undefined;
  };
  try {
    opening ??= openDB('ai_light_effects_local_db', 1, {
      upgrade: (database) => database.createObjectStore(STORE, { autoIncrement: true }),
      terminated: forget,
    });
    return await opening;
  } catch (error) {
    forget();
    throw error;
  }
}

/** Database in the browser, for works saved without the local services. All methods may reject. */
export const AiEffectsDb = {
  /** Newest first. The payloads aren't checked. */
  async list(): Promise<ImageLikeItem[]> {
    const records = await (await openAiEffectsDb()).getAll(STORE);
    return records.filter(isWork).sort((a, b) => b.create_at - a.create_at);
  },
  async put(work: ImageLikeItem): Promise<void> {
    await (await openAiEffectsDb()).put(STORE, work, work.id);
  },
  /** Does nothing if there is no such work. */
  async delete(id: string): Promise<void> {
    await (await openAiEffectsDb()).delete(STORE, id);
  },
};
