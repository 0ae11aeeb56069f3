import { arrayEquals } from '#base/equality';
import { Turns } from '#base/turns';
import type { TextKey } from '#i18n/text';
import { CommunityApi } from '#services/cloud/communityApi';
import type { BitImage } from '#services/cloud/sharedLists';
import type { ImageLikeItem } from '#services/kv/items';
import { type Shelf, shelfOf } from '#works/kinds';
import { Library } from '#works/library';
import { isReadable } from '#works/readers/index';
import type { AppStore } from '../index';
import { tell } from './tell';

const alreadyThere: Readonly<Record<Shelf, TextKey>> = {
  screen: '图片已存在',
  light: '灯效已存在',
  config: '内容已存在',
  macro: '内容已存在',
};

/** Counts a download at the service and in the list on show. False, and the user told, when the service fails. */
export async function countDownload(store: AppStore, { id }: BitImage): Promise<boolean> {
  const { errCode, errMsg } = await CommunityApi.addBitImageDownloadTime(id);
  if (errCode !== 0) {
    tell('error', '下载失败', errMsg || '未知错误');
    return false;
  }
  // The list as it is now: payloads may have reached other rows meanwhile.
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

/** A shared work as the library keeps it. It stays a work of the sharer's company. */
export const downloadedWork = (id: string, shared: BitImage, data: Uint8Array): ImageLikeItem => ({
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

async function keep(store: AppStore, shared: BitImage, data: Uint8Array): Promise<void> {
  const shelf = shelfOf(shared);
  if (!shelf || !isReadable(shared, data)) return tell('error', '下载失败');
  const isThere = (await Library.list(shelf)).some(
    (work) => work.id === shared.md5 || arrayEquals(work.data, data),
  );
  if (isThere) return tell('info', alreadyThere[shelf]);
  if (!(await countDownload(store, shared))) return;
  const work = downloadedWork(shared.md5, shared, data);
  if (!(await Library.save(shelf, work))) return tell('error', '下载失败');
  store.allPicsInDb = [...store.allPicsInDb, work];
  tell('success', '下载成功，请返回我的作品查看');
}

/** A second click has to find the first one's work in the library. */
const turns = new Turns();

/** Takes a row of the community list into the library. */
export async function downloadWork(store: AppStore, md5: string): Promise<void> {
  if (!store.currentUser) return tell('error', '请登陆后再尝试');
  const rows = store.state_communitySharingPage.sharedDataList;
  const row = rows.find(({ image }) => image.bit_image.md5 === md5);
  if (!row) return tell('error', rows.length === 0 ? '下载失败' : '没有找到图片');
  const { image, data, payloadStatus } = row;
  if (payloadStatus !== 'ready' || !data)
    return tell('info', payloadStatus === 'error' ? '加载失败' : '请稍候');
  await turns.take(() => keep(store, image.bit_image, data));
}
