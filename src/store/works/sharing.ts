import type { TextKey } from '#i18n/text';
import type { UiMacro } from '#keys/macro';
import { type ApiResult, cloudErrors, replyCode, ShareRefusal } from '#services/cloud/apiResult';
import { CommunityApi } from '#services/cloud/communityApi';
import { idToWidthAndHeight, MAX_WORK_BYTES } from '#services/cloud/shareKinds';
import type { WorkEntry } from '#services/kv/items';
import { notify, notifyServerReason } from '#services/notify';
import { ConfigShare, MacroShare, shareWork } from '#works/community';
import { deflateAsync, inflateAsync } from '#works/compression';
import { ConfigLibrary } from '#works/configLibrary';
import { type Shelf, shelfOf } from '#works/kinds';
import { Library } from '#works/library';
import { isReadable } from '#works/readers/index';
import { newSharedConfig } from '#works/sharedConfig';
import { endSession } from '../account/session';
import type { AppStore } from '../index';
import { chosenRate, isOfModel, modelOf, storedFnLayer, storedLayer } from './storedLayers';

interface Wording {
  alreadyShared: TextKey;
  /** Reply codes that mean an expired session. */
  expired?: readonly number[];
  prefix?: string;
}

/** Shows the result of an upload. Returns true if the server accepted the work. */
function notifyOutcome(store: AppStore, result: ApiResult, wording: Wording): boolean {
  const { alreadyShared, expired = [ShareRefusal.sessionExpired], prefix } = wording;
  const code = replyCode(result) ?? 0;
  const isExpired = expired.includes(code);
  if (isExpired) void endSession(store);
  if (result.errCode === 0) notify('success', '分享成功');
  else if (isExpired) notifyServerReason('登录状态已过期，请重新登录', prefix);
  else
    notifyServerReason(
      code === ShareRefusal.alreadyShared ? alreadyShared : result.errMsg || '分享失败',
      prefix,
    );
  return result.errCode === 0;
}

function isSignedIn({ currentUser }: AppStore): boolean {
  if (!currentUser) notify('error', '请先登录');
  return currentUser !== undefined;
}

/** Shares a stored configuration, completed from the device's current layer. Shares this layer if `id` is empty. */
export async function shareConfig(store: AppStore, name: string, description: string, id: string) {
  const record = store.getCurrentDevice();
  if (!isSignedIn(store)) return false;
  if (record.deviceType.id === undefined) return refuse('设备未连接');
  const stored = id ? await ConfigLibrary.getIotDbConfigById(id) : newSharedConfig();
  if (!stored) {
    // If the list still shows the configuration, it's damaged. Otherwise it was deleted, which needs no message.
    if (store.allConfigsInDb.some((work) => work.id === id)) notify('error', '分享失败');
    return false;
  }
  const { 当前按键层, 当前Fn按键层 } = record.KB改键设置;
  const base = storedLayer(record, 当前按键层);
  const current = stored.fn ? storedFnLayer(record, 当前Fn按键层) : base;
  const config = {
    ...stored,
    name,
    reportRate: stored.reportRate || (isOfModel(record, stored) ? chosenRate(record, 当前按键层) : undefined),
    // Keep the original model: its factory keys are needed to find out what the user has changed.
    deviceType: stored.deviceType ?? modelOf(record),
    value: stored.value ?? current.value ?? [],
    configValuesForAllSonProfiles:
      stored.configValuesForAllSonProfiles ?? current.configValuesForAllSonProfiles,
    // Don't add the current device's switch settings to a stored configuration: their key actions would be missing.
    magnetismModes: stored.magnetismModes ?? (id ? undefined : base.magnetismModes) ?? [],
    user: store.currentUser,
  };
  const result = await ConfigShare.shareConfig(
    config,
    record.deviceType,
    store.getCurrentCompany(),
    description,
  );
  return notifyOutcome(store, result, { alreadyShared: '配置已存在' });
}

export async function shareMacro(store: AppStore, macro: UiMacro, description: string): Promise<boolean> {
  if (!isSignedIn(store)) return false;
  const result = await MacroShare.shareMacro(
    macro,
    store.getCurrentDeviceId(),
    store.getCurrentCompany(),
    description,
  );
  const wording: Wording = { alreadyShared: '宏已被分享过', expired: [ShareRefusal.sessionExpired, -1] };
  return result ? notifyOutcome(store, result, wording) : refuse('设备未连接');
}

/** Returns the payload in raw deflate format, whatever its stored format; undefined if the work is damaged. */
async function payloadToShare(shelf: Shelf, work: WorkEntry): Promise<Uint8Array | undefined> {
  const data = await Library.dataOf(shelf, work);
  const isWhole = await isReadable(work, data);
  const content = isWhole ? await inflateAsync(data, MAX_WORK_BYTES) : undefined;
  return content && deflateAsync(content);
}

function refuse(reason: TextKey, prefix?: string): false {
  notifyServerReason(reason, prefix);
  return false;
}

export async function shareStoredWork(
  store: AppStore,
  id: string,
  changes: Partial<Pick<WorkEntry, 'title' | 'describe'>> = {},
): Promise<boolean> {
  const prefix = 'Error: ';
  const work = store.allPicsInDb.find((one) => one.id === id);
  const shelf = work && shelfOf(work);
  if (!shelf) return refuse('找不到对应的屏幕图片', prefix);
  // Read the device ID now: packing a long animation takes seconds, and the user may switch devices meanwhile.
  const model = shelf !== 'screen' && idToWidthAndHeight(store.getCurrentDeviceId() ?? 0);
  const data = await store.withScreenSpinner(() => payloadToShare(shelf, work));
  if (!data) {
    console.warn(`[Works] The ${work.screen_type} ${id} can't be read`);
    return refuse('分享失败');
  }
  const upload = {
    ...work,
    title: changes.title ?? work.title,
    describe: changes.describe ?? work.describe,
    data,
    ...model,
  };
  const result = await shareWork(upload, store.getCurrentCompany());
  return notifyOutcome(store, result, { alreadyShared: '内容已存在', prefix });
}

export async function deleteShare(store: AppStore, shareId: number | string): Promise<void> {
  const id = typeof shareId === 'string' ? Number.parseInt(shareId, 10) : shareId;
  const page = store.state_communitySharingPage;
  const work = page.sharedDataList.find(({ image }) => image.bit_image.id === id)?.image.bit_image;
  if (!work) return notify('error', '删除失败');
  const { errCode, errMsg } = await CommunityApi.deleteBitImage(work.company, id);
  if (errCode !== 0) return notifyServerReason(errMsg || cloudErrors.noSession);
  page.sharedDataList = page.sharedDataList.filter(({ image }) => image.bit_image.id !== id);
  if (page.sharedDataList.length === 0) page.currentPage = Math.max(1, page.currentPage - 1);
  notify('success', '删除成功');
}
