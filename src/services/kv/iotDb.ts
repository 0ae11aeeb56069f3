import { parseJson } from '#base/unknownData';
import { iotManager } from '../iot/iotManager';

export const DBPATH = {
  USER: 'user',
  SCREEN: 'screen',
  SCREEN_IMAGE_BUFFER: 'screen_image_buffer',
  IMG_SHARE: 'db_img_share',
  /** Also holds the list of shared configurations, under the key "config". */
  CONFIG_NEW: 'config_new',
  CONFIG_NEW_BUFFER: 'config_buffer_new',
  LIGHT: 'light',
  LIGHT_IMAGE_BUFFER: 'light_image_buffer',
  MACRO: 'macro',
  MACRO_BUFFER: 'macro_buffer',
  /** Public API, unused here. */
  Test: 'test',
} as const;

export type StoreName = (typeof DBPATH)[keyof typeof DBPATH];

const pathOf = (store: StoreName) => `web_driver/iot_db/${store}`;

/** Keys are JSON too, so a text key is stored with its quotation marks. */
const toJson = (value: unknown) => new TextEncoder().encode(JSON.stringify(value));

/** Parses each entry. Damaged entries become null, so that keys and values still match by position. */
const parseAll = (entries: Uint8Array[] | undefined): unknown[] | undefined =>
  entries?.map((entry) => parseJson(entry) ?? null);

const insertBufferToDB = (store: StoreName, key: string, bytes: Uint8Array) =>
  iotManager.inserDb(pathOf(store), toJson(key), bytes);

const insertDb = (store: StoreName, key: string, value: unknown) =>
  insertBufferToDB(store, key, toJson(value));

/**
 * Key-value store of the IoT manager. Other programs write to it too, so validate what you read. No call rejects: on
 * failure, or without a session, it returns false, undefined or an empty list.
 */
export const IotDb = {
  DBPATH,
  insertDb,
  insertDataToDB: insertDb,
  insertBufferToDB,

  deleteItemFromDb: (store: StoreName, key: string) =>
    iotManager.deleteItemFromDb(pathOf(store), toJson(key)),

  async getItemFromDb(store: StoreName, key: string): Promise<unknown> {
    const value = await IotDb.getBufferFromDb(store, key);
    return (value && parseJson(value)) ?? undefined;
  },

  getBufferFromDb: (store: StoreName, key: string) => iotManager.getItemFromDb(pathOf(store), toJson(key)),

  getAllKeysFromDb: async (store: StoreName) => parseAll(await iotManager.getAllKeysFromDb(pathOf(store))),

  getAllValuesFromDb: async (store: StoreName) =>
    parseAll(await iotManager.getAllValuesFromDb(pathOf(store))),

  /** The returned buffers share the reply's memory: copying long animations would freeze the page. */
  getAllBufferFromDb: async (store: StoreName): Promise<Uint8Array[]> =>
    (await iotManager.getAllValuesFromDb(pathOf(store))) ?? [],
};

/**
 * Returns the buffers of a store by their keys. Prevent writes meanwhile: keys and buffers are read one after the
 * other, and matched by position.
 */
export async function buffersByKey(store: StoreName): Promise<Map<unknown, Uint8Array>> {
  const keys = await IotDb.getAllKeysFromDb(store);
  const buffers = await IotDb.getAllBufferFromDb(store);
  if (keys?.length !== buffers.length) return new Map();
  return new Map(buffers.map((buffer, index) => [keys[index], buffer]));
}
