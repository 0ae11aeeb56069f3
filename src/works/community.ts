/*
 * Exchanges key configurations and macros with the community service. Uploads are first converted
 * to a common stored form and then all go through `shareWork`; downloads are fetched by their MD5
 * and passed to the reader for their kind. Configurations also have a local list, which is updated
 * after a successful upload and extended when a shared one is added.
 */
import { isRecord } from '#base/unknownData';
import type { ShownDeviceRecord } from '#devices/types';
import type { UiMacro } from '#keys/macro';
import type { ApiResult } from '#services/cloud/apiResult';
import { CommunityApi } from '#services/cloud/communityApi';
import { companyKey } from '#services/cloud/company';
import { ShareKind, shareKindFor } from '#services/cloud/shareKinds';
import { DBPATH, IotDb } from '#services/kv/iotDb';
import type { ImageLikeItem } from '#services/kv/items';
import { configWork } from './configLibrary';
import { decodeBuffer, encodeBuffer } from './jsonPayload';
import { Library } from './library';
import { macroWork } from './macroLibrary';
import { readConfig, readMacro } from './readers/index';
import { authorOf, type SharedConfig } from './sharedConfig';

/**
 * Uses the work's own `screen_type` if `shareKindFor` has no kind for it. The service's result is
 * passed on as it is, so callers have to check `errCode`.
 */
export const shareWork = (work: ImageLikeItem, company: string): Promise<ApiResult> =>
  CommunityApi.shareBitImage(
    companyKey,
    work.title,
    work.describe ?? '',
    work.width,
    work.height,
    shareKindFor(work.screen_type, company) ?? work.screen_type,
    work.data,
  );

/**
 * The reader decides what the payload has to look like. It isn't called if there is no file.
 */
async function download<Work>(md5: string, read: (payload: Uint8Array) => Work | undefined) {
  const file = await CommunityApi.downloadImageBymd5(md5);
  return file && read(file.data);
}

const CONFIG_LIST_KEY = 'config';

/** Changes the list of shared configurations. Returns false on failure. */
async function changeConfigList(change: (list: unknown[]) => unknown[]): Promise<boolean> {
  const list = await IotDb.getItemFromDb(DBPATH.CONFIG_NEW, CONFIG_LIST_KEY);
  // A failed read looks like a missing list. Don't overwrite the list then: other programs may read it.
  if (list === undefined && !(await Library.isFree('config', CONFIG_LIST_KEY))) return false;
  // The list is always written as a whole. Anything stored that isn't an array counts as an empty
  // list.
  return IotDb.insertDataToDB(DBPATH.CONFIG_NEW, CONFIG_LIST_KEY, change(Array.isArray(list) ? list : []));
}

/**
 * Maps each sort order to the API method that serves it. `hot` and `new` share one and differ only
 * in `order_by_date`.
 */
const listCalls = {
  hot: 'getList',
  new: 'getList',
  like: 'getUserLikes',
  arts: 'getUserBitImageList',
} as const;

/** Public API. Only `shareConfig` is used here. */
export const ConfigShare = {
  encodeAndCompressConfig: (config: SharedConfig) => encodeBuffer(config),
  decodeBufferToConfig: readConfig,
  decodeData: (md5: string) => download(md5, readConfig),

  async shareConfig(config: SharedConfig, device: ShownDeviceRecord, company: string, describe: string) {
    // A copy, so the caller's object stays unchanged. The upload and the local list both get this
    // version, with the same author.
    const shared: SharedConfig = { ...config, isShared: true, user: authorOf(config.user) };
    const result = await shareWork(configWork(shared, device, describe), company);
    // Stop before the local list is touched: an entry must not be marked as shared if the upload
    // failed.
    if (result.errCode !== 0) return result;
    // Entries with another `localId` stay as they are, and a matching one keeps fields that
    // `shared` lacks. The upload's result is returned even if this yields false.
    await changeConfigList((list) =>
      list.map((one) => (isRecord(one) && one.localId === shared.localId ? { ...one, ...shared } : one)),
    );
    return result;
  },

  // The new `localId` keeps the entry apart from others, so adding the same configuration twice
  // gives two entries.
  downloadSharedConfig_web: (config: SharedConfig, user: SharedConfig['user']) =>
    changeConfigList((list) => [...list, { ...config, user: authorOf(user), localId: crypto.randomUUID() }]),

  /** Returns the first page of a company's shared configurations, or undefined for an unknown order. */
  async getList(company: string, sort: keyof typeof listCalls) {
    // Checks own properties only, so an inherited name such as `toString` counts as unknown too.
    if (!Object.hasOwn(listCalls, sort)) return undefined;
    return CommunityApi[listCalls[sort]]({
      company,
      page: 1,
      per_page: 10,
      screen_type: `${ShareKind.config}:${company}`,
      order_by_date: sort === 'new',
    });
  },
};

/** Public API. Only `shareMacro` is used here. */
export const MacroShare = {
  encodeBuffer,
  decodeBuffer,
  decodeDataByMd5: (md5: string) => download(md5, readMacro),

  /** Returns undefined, and uploads nothing, if no device is connected. */
  shareMacro: async (macro: UiMacro, deviceId: number | undefined, company: string, describe: string) =>
    deviceId ? shareWork(macroWork(macro, deviceId, describe), company) : undefined,
};
