import type { TextKey } from '#i18n/text';
import { notify } from '#services/notify';
import type { ToastType } from '#services/streams';
import type { AppStore } from '../index';
import type { SharedListRow } from './index';

export type ReadyRow = SharedListRow & { data: Uint8Array };

export const findSharedRow = (store: AppStore, md5: string): SharedListRow | undefined =>
  store.state_communitySharingPage.sharedDataList.find(({ image }) => image.bit_image.md5 === md5);

export const isRowReady = (row: SharedListRow): row is ReadyRow =>
  row.payloadStatus === 'ready' && row.data !== undefined;

export const rowWaitText = ({ payloadStatus }: SharedListRow): TextKey =>
  payloadStatus === 'error' ? '加载失败' : '请稍候';

/** Returns false, and shows a message, as long as the row has no payload. */
export function requirePayload(row: SharedListRow): row is ReadyRow {
  if (!isRowReady(row)) notify('info', rowWaitText(row));
  return isRowReady(row);
}

/** Returns false, and shows a message, if nobody is signed in. Signing in needs the local services. */
export function requireUser(
  store: AppStore,
  type: ToastType = 'error',
  text: TextKey = '请登陆后再尝试',
): boolean {
  if (store.currentUser) return true;
  if (store.isUseIotSDK) notify(type, text);
  else store.showIotRequiredPrompt = true;
  return false;
}
