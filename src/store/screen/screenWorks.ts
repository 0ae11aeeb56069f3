import { fromBase64 } from '#base/base64';
import { errorText } from '#base/errors';
import { tryAwait } from '#base/waiting';
import type { DJ } from '#devices/dj';
import { loadImage, pngMark } from '#keys/image';
import { ShareKind } from '#services/cloud/shareKinds';
import { tell } from '#services/tell';
import { deflateAside } from '#works/compression';
import { Library, newWork } from '#works/library';
import { type Picture, pictureUrl, readPictureGently } from '#works/readers/picture';
import type { AppStore } from '../index';
import { HomePageIndex, ScreenPageTab } from '../navigation';
import { boardSizeFor, frameLimit } from './boardSize';
import type { DrawingBoard } from './drawingBoard';
import { composeGifFrames, openWorkFrames, stillFrame } from './pictureFiles';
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
  const save = async () => {
    const file = await fileOf(board);
    if (!file) return false;
    const data = await deflateAside(file);
    return Library.save('screen', newWork({ id, title, screen_type: kind, data, width, height }));
  };
  const [isSaved, failure] = await tryAwait(save());
  if (failure) console.warn(`[Screen] saving: ${errorText(failure)}`);
  // After a failure the next try is still meant for the opened work.
  if (!isSaved) return tell('error', outcome[1]);
  page.isEditing = false;
  tell('success', outcome[0]);
}

async function pictureOf(payload: Uint8Array): Promise<Picture> {
  const picture = await readPictureGently(payload);
  if (!picture) throw new Error('The work holds no picture');
  return picture;
}

async function framesOf(payload: Uint8Array, { deviceType: { id, other } }: DJ) {
  const picture = await pictureOf(payload);
  const size = boardSizeFor(other?.screen);
  if (picture.kind === 'PNG') {
    return { composedUrls: [stillFrame(await loadImage(pictureUrl(picture)), size)], delays: [] };
  }
  // One more than the screen takes is enough to have the write refused.
  return composeGifFrames(picture.bytes, size, { limit: frameLimit(size, id) + 1 });
}

export async function writeWork(store: AppStore, record: DJ, payload: Uint8Array): Promise<boolean> {
  if (refuseWireless(record)) return false;
  const [frames] = await tryAwait(framesOf(payload, record));
  if (frames) return requestScreenWrite(store, frames.composedUrls, frames.delays[0] || USUAL_DELAY, record);
  tell('error', '写入失败');
  return false;
}

/** `key` is the id of a stored work on the screen page, and the md5 of a shared one anywhere else. */
export async function editWork(store: AppStore, key: string): Promise<void> {
  const { deviceType } = store.getCurrentDevice();
  const screenPage = deviceType.type === 'dongle' ? 0 : HomePageIndex.屏幕设置页;
  const isStored = store.currentHomePageIndex === screenPage;
  const payload = isStored
    ? store.screenPicsInDb.find(({ id }) => id === key)?.data
    : store.state_communitySharingPage.sharedDataList.find(
        ({ image, payloadStatus }) => image.bit_image.md5 === key && payloadStatus === 'ready',
      )?.data;
  if (!payload || !deviceType.other?.screen) return tell('error', '加载失败');

  const board = store.drawingBoard;
  board.fitTo(deviceType);
  try {
    const picture = await pictureOf(payload);
    if (picture.kind === 'GIF') await openWorkFrames(board, picture.bytes);
    else
      await board.replaceCurrentFrame(stillFrame(await loadImage(pictureUrl(picture)), board.drawBoardSize));
  } catch (failure) {
    return tell('error', '加载失败', errorText(failure));
  }
  board.openedWorkId = isStored ? key : undefined;
  store.state_screenSettingsPage.isRenamingTitle = false;
  store.state_screenSettingsPage.isEditing = true;
  store.currentHomePageIndex = screenPage;
  store.currentScreenSettingPageIndex = ScreenPageTab.drawingBoard;
  tell('success', '请在画布编辑后保存');
}
