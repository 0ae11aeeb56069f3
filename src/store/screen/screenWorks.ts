import { fromBase64 } from '#base/base64';
import { errorText } from '#base/errors';
import { mean } from '#base/numbers';
import { tryAwait } from '#base/waiting';
import type { DJ } from '#devices/dj';
import { loadImage, pngMark } from '#keys/image';
import { ShareKind } from '#services/cloud/shareKinds';
import { tell } from '#services/tell';
import { deflateAside } from '#works/compression';
import { Library, newWork } from '#works/library';
import { pictureUrl, readPicture } from '#works/readers/picture';
import type { AppStore } from '../index';
import { HomePageIndex, ScreenPageTab } from '../navigation';
import { findSharedRow } from '../works/sharedRows';
import { boardSizeFor, frameLimit } from './boardSize';
import type { DrawingBoard } from './drawingBoard';
import { composeGifFrames, type GifComposition, stillFrame } from './pictureFiles';
import { refuseWireless, requestScreenWrite } from './requests';

/** Milliseconds, for a work that has no interval of its own. */
const USUAL_DELAY = 50;

const savedKinds = {
  image: {
    kind: ShareKind.PNG,
    outcome: ['保存图片成功', '保存图片失败'],
    fileOf: ({ currentFrame }: DrawingBoard) =>
      currentFrame && fromBase64(currentFrame.slice(pngMark.length)),
  },
  gif: {
    kind: ShareKind.GIF,
    outcome: ['保存动画成功', '保存动画失败'],
    fileOf: (board: DrawingBoard) => board.getGif(),
  },
} as const;

/** An animation replaces the stored work that was opened for editing; everything else is a new work. */
export async function saveBoard(
  store: AppStore,
  type: keyof typeof savedKinds,
  title: string,
): Promise<void> {
  const { drawingBoard: board, state_screenSettingsPage: page } = store;
  const { kind, outcome, fileOf } = savedKinds[type];
  const { kbW: width, kbH: height } = board.drawBoardSize;
  const id = type === 'gif' && page.isEditing ? board.openedWorkId : undefined;
  const file = await fileOf(board);
  const data = file && (await deflateAside(file));
  const isSaved =
    data && (await Library.save('screen', newWork({ id, title, screen_type: kind, data, width, height })));
  // After a failure the next try is still meant for the opened work.
  if (!isSaved) return tell('error', outcome[1]);
  page.isEditing = false;
  tell('success', outcome[0]);
}

/** A work as frames for the device's screen; a still picture has no delays. Rejects when it can't be read. */
async function framesOf(
  payload: Uint8Array,
  { deviceType: { id, other } }: DJ,
  surplus = 0,
): Promise<GifComposition> {
  const picture = await readPicture(payload);
  if (!picture) throw new Error('The work holds no picture');
  const size = boardSizeFor(other?.screen);
  if (picture.kind === 'GIF')
    return composeGifFrames(picture.bytes, size, { limit: frameLimit(size, id) + surplus });
  return { composedUrls: [stillFrame(await loadImage(pictureUrl(picture)), size)], delays: [] };
}

export async function writeWork(store: AppStore, record: DJ, payload: Uint8Array): Promise<boolean> {
  if (refuseWireless(record)) return false;
  // One frame more than the screen takes is enough to have the write refused.
  const { composedUrls, delays } = await framesOf(payload, record, 1);
  return requestScreenWrite(store, composedUrls, delays[0] || USUAL_DELAY, record);
}

/** `key` is the id of a stored work on the screen page, and the md5 of a shared one anywhere else. */
export async function editWork(store: AppStore, record: DJ, key: string): Promise<void> {
  const { deviceType } = record;
  const screenPage = deviceType.type === 'dongle' ? 0 : HomePageIndex.屏幕设置页;
  const isStored = store.currentHomePageIndex === screenPage;
  const work = isStored ? store.screenPicsInDb.find(({ id }) => id === key) : findSharedRow(store, key);
  if (!work?.data || !deviceType.other?.screen) return tell('error', '加载失败');

  const [frames, failure] = await tryAwait(framesOf(work.data, record));
  if (!frames) return tell('error', '加载失败', errorText(failure));
  // A long animation takes seconds, in which the device may have left. The next one may have no screen page.
  if (store.getCurrentDevice() !== record) return tell('error', '加载失败');

  const { composedUrls, delays } = frames;
  const board = store.drawingBoard;
  board.fitTo(deviceType);
  // Unlike an import, a work keeps an interval above 255 ms: it would else be saved faster than it was.
  if (delays.length > 0) await board.replaceFrames(composedUrls, Math.round(mean(delays)));
  else if (composedUrls[0]) await board.replaceCurrentFrame(composedUrls[0]);
  board.openedWorkId = isStored ? key : undefined;
  store.state_screenSettingsPage.isRenamingTitle = false;
  store.state_screenSettingsPage.isEditing = true;
  store.currentHomePageIndex = screenPage;
  store.currentScreenSettingPageIndex = ScreenPageTab.drawingBoard;
  tell('success', '请在画布编辑后保存');
}
