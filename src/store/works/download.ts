import { arrayEquals } from '#base/equality';
import { SerialQueue } from '#base/serialQueue';
import type { TextKey } from '#i18n/text';
import { CommunityApi } from '#services/cloud/communityApi';
import type { BitImage } from '#services/cloud/sharedLists';
import type { ImageLikeItem } from '#services/kv/items';
import { notify, notifyFailure } from '#services/notify';
import { encodeBuffer } from '#works/jsonPayload';
import { type Shelf, shelfOf } from '#works/kinds';
import { Library } from '#works/library';
import { MacroLibrary } from '#works/macroLibrary';
import { isReadable, readConfig, readMacro } from '#works/readers/index';
import type { AppStore } from '../index';
import type { SharedListRow } from './index';
import { findSharedRow, requirePayload, requireUser } from './sharedRows';

const alreadyThere: Readonly<Record<Shelf, TextKey>> = {
  screen: '图片已存在',
  light: '灯效已存在',
  config: '内容已存在',
  macro: '内容已存在',
};

/** Increases the download count, also in the displayed list. Returns false, and shows a message, on failure. */
async function countDownload(store: AppStore, { id }: BitImage): Promise<boolean> {
  const { errCode, errMsg } = await CommunityApi.addBitImageDownloadTime(id);
  if (errCode !== 0) {
    notifyFailure('下载失败', errMsg || '未知错误');
    return false;
  }
  // Change the current list, not an older copy: rows may have received their payloads meanwhile.
  const page = store.state_communitySharingPage;
  page.sharedDataList = page.sharedDataList.map((row) => {
    const work = row.image.bit_image;
    if (work.id !== id) return row;
    return {
      ...row,
      image: { ...row.image, bit_image: { ...work, download_times: work.download_times + 1 } },
    };
  });
  return true;
}

/** Converts a shared work for the library. It keeps the company under which it was shared. */
const downloadedWork = (id: string, shared: BitImage, data: Uint8Array): ImageLikeItem => ({
  id,
  title: shared.title,
  describe: shared.description,
  screen_type: shared.screen_type,
  create_at: Date.now(),
  company: shared.company,
  data,
  width: shared.width,
  height: shared.height,
});

/** Returns false, and shows a message, if counting or saving fails. */
async function countAndSave(store: AppStore, shelf: Shelf, shared: BitImage, work: ImageLikeItem) {
  if (!(await countDownload(store, shared))) return false;
  const isSaved = await Library.save(shelf, work);
  if (!isSaved) notify('error', '下载失败');
  return isSaved;
}

async function isInLibrary(shelf: Shelf, data: Uint8Array): Promise<boolean> {
  for (const work of await Library.entries(shelf)) {
    if (arrayEquals(await Library.dataOf(shelf, work), data)) return true;
  }
  return false;
}

async function keep(store: AppStore, shared: BitImage, data: Uint8Array): Promise<void> {
  const shelf = shelfOf(shared);
  if (!shelf || !(await isReadable(shared, data))) return notify('error', '下载失败');
  if (await isInLibrary(shelf, data)) return notify('info', alreadyThere[shelf]);
  // An earlier download that the user has edited still has the md5 as its ID. Don't replace it.
  const id = (await Library.isFree(shelf, shared.md5)) ? shared.md5 : crypto.randomUUID();
  const work = downloadedWork(id, shared, data);
  if (!(await countAndSave(store, shelf, shared, work))) return;
  const { data: _, ...entry } = work;
  store.allPicsInDb = [...store.allPicsInDb, entry];
  notify('success', '下载成功，请返回我的作品查看');
}

/** Runs one download at a time: a second click has to find the first download in the library. */
const queue = new SerialQueue();

export async function downloadWork(store: AppStore, md5: string): Promise<void> {
  if (!requireUser(store)) return;
  const row = findSharedRow(store, md5);
  const isEmpty = store.state_communitySharingPage.sharedDataList.length === 0;
  if (!row) return notify('error', isEmpty ? '下载失败' : '没有找到图片');
  if (requirePayload(row)) await queue.run(() => keep(store, row.image.bit_image, row.data));
}

/** Every download creates a new work, even if the library already has this configuration. */
export async function downloadSharedConfig(store: AppStore, row: SharedListRow): Promise<void> {
  if (!requireUser(store) || !requirePayload(row)) return;
  const shared = row.image.bit_image;
  if (!readConfig(row.data)) return notify('error', '下载失败');
  if (await countAndSave(store, 'config', shared, downloadedWork(crypto.randomUUID(), shared, row.data))) {
    notify('success', '下载成功');
  }
}

/** Saves the macro under a new ID, so that it can't replace one of the user's own macros. */
export async function downloadSharedMacro(store: AppStore, row: SharedListRow): Promise<void> {
  if (!requireUser(store) || !requirePayload(row)) return;
  const [shared, macro, id] = [row.image.bit_image, readMacro(row.data), crypto.randomUUID()];
  if (!macro) return notify('error', '下载失败');
  const work = {
    ...downloadedWork(id, shared, encodeBuffer({ ...macro, id })),
    // Downloaded macros store seconds here, all other works milliseconds.
    create_at: shared.create_at.secs_since_epoch,
  };
  if (!(await countAndSave(store, 'macro', shared, work))) return;
  await MacroLibrary.syncIotDbMacrosToLocalStorage(store);
  notify('success', '下载成功，请返回宏编辑页查看');
}
