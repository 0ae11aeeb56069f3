import { fromBase64 } from '#base/base64';
import { mean } from '#base/numbers';
import type { DJ } from '#devices/dj';
import { loadImage, pngMark } from '#keys/image';
import { ShareKind } from '#services/cloud/shareKinds';
import { notify } from '#services/notify';
import { deflateAsync } from '#works/compression';
import { Library, newWork } from '#works/library';
import { checkPicture, pictureUrl, readPicture } from '#works/readers/picture';
import type { AppStore } from '../index';
import { HomePageIndex, ScreenPageTab } from '../navigation';
import { findSharedRow } from '../works/sharedRows';
import { boardSizeFor, frameLimit } from './boardSize';
import type { DrawingBoard } from './drawingBoard';
import { composeGifFrames, type GifComposition, refuseGif, stillFrame } from './pictureFiles';
import { notifyIfTooLong, refuseWireless, requestScreenWrite } from './requests';

/** Milliseconds per frame, if the work has no delays. */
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
  const board = store.drawingBoard;
  const { kind, outcome, fileOf } = savedKinds[type];
  const { kbW: width, kbH: height } = board.drawBoardSize;
  // Keep the company, too: the desktop edition lists only works of its own company.
  const { id, describe, company } = (type === 'gif' && store.editedScreenWork) || {};
  const frames = type === 'gif' ? board.totalFrames : [board.currentFrame ?? ''];
  const file = await fileOf(board);
  // Don't save a file that `checkPicture` rejects: it could never be opened again.
  if (file && !checkPicture(file)) return notify('error', '动画过长无法保存');
  const data = file && (await deflateAsync(file));
  const work = { id, title, describe, company, screen_type: kind, width, height };
  const isSaved = data && (await Library.save('screen', newWork({ ...work, data })));
  // Leave `openedWorkId` set, so that the next attempt still replaces the opened work.
  if (!isSaved) return notify('error', outcome[1]);
  board.openedWorkId = undefined;
  store.state_screenSettingsPage.isEditing = false;
  board.keep(frames);
  notify('success', outcome[0]);
}

/**
 * Converts a work to frames for the device's screen. A still picture has no delays. Reads one frame more than the
 * screen takes, so that callers can detect animations that are too long. Returns undefined, and shows a message, if the
 * browser can't decode GIFs. Rejects if the work can't be read.
 */
async function framesOf(
  payload: Uint8Array,
  { deviceType: { id, other } }: DJ,
): Promise<GifComposition | undefined> {
  const picture = await readPicture(payload);
  if (!picture) throw new Error('The work holds no picture');
  const size = boardSizeFor(other?.screen);
  if (picture.kind === 'PNG')
    return { composedUrls: [stillFrame(await loadImage(pictureUrl(picture)), size)], delays: [] };
  return refuseGif() ? undefined : composeGifFrames(picture.bytes, size, { limit: frameLimit(size, id) + 1 });
}

export async function writeWork(store: AppStore, record: DJ, payload: Uint8Array): Promise<void> {
  if (refuseWireless(record)) return;
  const frames = await framesOf(payload, record);
  if (frames) requestScreenWrite(store, frames.composedUrls, frames.delays[0] || USUAL_DELAY, record);
}

/** `key` is the `id` of a stored work on the screen page, and the `md5` of a shared work on other pages. */
export async function editWork(store: AppStore, record: DJ, key: string): Promise<void> {
  const { deviceType } = record;
  const screenPage = deviceType.type === 'dongle' ? 0 : HomePageIndex.屏幕设置页;
  const isStored = store.currentHomePageIndex === screenPage;
  const stored = isStored ? store.screenPicsInDb.find(({ id }) => id === key) : undefined;
  const data = isStored
    ? stored && (await Library.dataOf('screen', stored))
    : findSharedRow(store, key)?.data;
  if (!data || !deviceType.other?.screen) return notify('error', '加载失败');

  const frames = await framesOf(data, record);
  if (!frames) return;
  // Decoding can take seconds. Meanwhile another device may have become current, which may have no screen page.
  if (store.getCurrentDevice() !== record) return notify('error', '加载失败');

  const { composedUrls, delays } = frames;
  const board = store.drawingBoard;
  board.fitTo(deviceType);
  if (delays.length > 0) {
    const { maxFrameCount, drawBoardSize } = board;
    const isCut = notifyIfTooLong(composedUrls.length, maxFrameCount);
    // Don't let the next save replace a work that was cut or scaled for this screen: the original would be lost.
    const isWhole = !isCut && stored?.width === drawBoardSize.kbW && stored.height === drawBoardSize.kbH;
    // Keep intervals above 255 ms, unlike an import: otherwise the work would be saved at a higher speed.
    await board.replaceFrames(
      composedUrls.slice(0, maxFrameCount),
      Math.round(mean(delays)),
      isWhole ? key : undefined,
    );
  } else if (composedUrls[0]) {
    await board.replaceCurrentFrame(composedUrls[0]);
    board.openedWorkId = undefined;
  }
  board.keep(composedUrls);
  Object.assign(store.state_screenSettingsPage, { isRenamingTitle: false, isEditing: true });
  store.currentHomePageIndex = screenPage;
  store.currentScreenSettingPageIndex = ScreenPageTab.drawingBoard;
  notify('success', '请在画布编辑后保存');
}
