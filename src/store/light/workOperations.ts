/*
 * Builds the operations that turn frames into pictures, save and open works, and write or load
 * stored works under the loading flag. The store and `editorOf` are consulted when an operation
 * runs, so each call uses the device and keyboard picture of that moment. Saving copies the
 * frames, has the editor draw a thumbnail, and hands both to the library with the device's record.
 */
import { errorText } from '#base/errors';
import { tryAwait } from '#base/waiting';
import type { DJ } from '#devices/dj';
import type { TextKey } from '#i18n/text';
import { notify, notifyOnFailure } from '#services/notify';
import type { AppStore } from '../index';
import { copyFrames, setKeyColours } from './frames';
import {
  base64StringToKeyboardSvg,
  convertDivToSVG,
  keyFaces,
  paintedCopy,
  parsePicture,
  svgElement2ImageSource,
  visibleColours,
} from './pictures';
import type { EditorOf, LightWorkOperations, PictureOperations, StoredLightOperations } from './types';

// Loaded on demand: the start-up doesn't need the compression, the GIF encoder or the library.
const lightWorks = () => import('./lightWorks');
const thumbnails = () => import('./thumbnail');

export const pictureOperations = (store: AppStore, editorOf: EditorOf): PictureOperations => ({
  convertDivToSVG,
  svgElement2ImageSource,
  base64StringToKeyboardSvg,
  frameToSvg({ allKey }, picture = editorOf().keyboardSvg ?? undefined) {
    // Keys that `keyboardState` doesn't know are dropped before painting. The frame itself stays
    // unchanged.
    const known = allKey.filter(({ key }) => store.keyboardState.keys[key]);
    return picture && paintedCopy(picture, known);
  },
  async framesToImageBuffer(frames, type, picture = editorOf().keyboardSvg ?? undefined) {
    if (!picture) return undefined;
    // Read the picture before anything asynchronous: the user may leave the page while the frames are drawn.
    const faces = keyFaces(picture);
    // A failed import or drawing gives undefined instead of an exception, so
    // `handleSaveLightEffect` still saves the work, without a thumbnail.
    const [file, failure] = await tryAwait(
      thumbnails().then(({ drawThumbnail }) => drawThumbnail(faces, frames, type)),
    );
    if (failure) console.warn('[Light] The thumbnail could not be drawn', failure);
    return file;
  },
  base64BufferToKeyboardState(bytes) {
    const picture = parsePicture(bytes);
    if (picture) setKeyColours(store.keyboardState, visibleColours(picture));
  },
  syncKeyboardWithCurrentFrame(dataUrl) {
    const picture = editorOf().keyboardSvg && base64StringToKeyboardSvg(dataUrl);
    if (picture) setKeyColours(store.keyboardState, keyFaces(picture));
  },
});

export const workOperations = (store: AppStore, editorOf: EditorOf): LightWorkOperations => ({
  async handleSaveLightEffect(title, kind, { frames: given, keyboardSvgForCapture, ...marks } = {}) {
    // Take the record before the first await: if the user switches devices meanwhile, the work
    // still belongs to the one it was drawn for.
    const [editor, record] = [editorOf(), store.getCurrentDevice()];
    const deviceId = record.deviceType.id;
    if (deviceId === undefined) return notify('error', '获取设备ID失败');
    // A static work holds one frame: the first of the given ones, or the editor's current one.
    // With `currentIndex` 2 of 5 frames, `slice(2, 3)` below keeps the third. An index past the
    // end leaves no frame, which ends in the message below.
    const [all, still] = given ? [given, 0] : [editor.totalFrames, editor.currentIndex];
    // Copy the frames: the user may go on painting while they are saved.
    const frames = copyFrames(kind === 'static' ? all.slice(still, still + 1) : all);
    if (frames.length === 0) return notify('error', '没有帧数据可以保存');

    const type = kind === 'static' ? 'png' : 'gif';
    const thumbnail = await editor.framesToImageBuffer(frames, type, keyboardSvgForCapture);
    const draft = { ...marks, title, kind, deviceId, frames, thumbnail };
    const [isSaved, failure] = await tryAwait(
      lightWorks().then(({ saveLightWork }) => saveLightWork(store, record, draft)),
    );
    if (failure)
      notify('error', kind === 'static' ? '保存静态灯效失败' : '保存动态灯效失败', errorText(failure));
    // Given frames aren't the editor's drawing, so saving them leaves the editing state alone.
    if (isSaved && !given) editor.isEditing = false;
  },
  async handleEditDynamicLightEffect({ data }) {
    const record = store.getCurrentDevice();
    await tryAwait(lightWorks().then(({ openLightWork }) => openLightWork(store, record, data)));
  },
});

export const storedLightOperations = (store: AppStore): StoredLightOperations => {
  const withWindowLocked = async (
    failure: TextKey,
    use: (operations: Awaited<ReturnType<typeof lightWorks>>, record: DJ) => Promise<void>,
  ) => {
    const record = store.getCurrentDevice();
    store.isLoading = true;
    // The import runs inside the callback, so a failure to load the module is reported with the
    // same message as a failed write or load.
    await notifyOnFailure(failure, async () => use(await lightWorks(), record));
    store.isLoading = false;
  };
  return {
    // `data` may still be loading. Awaiting it in here keeps the window locked meanwhile and
    // reports its failure too.
    handleWriteLightEffect: (kind, data) =>
      withWindowLocked('写入失败', async ({ writeLightWork }, record) =>
        writeLightWork(store, record, kind, await data),
      ),
    handleEditLightWork: (key) =>
      withWindowLocked('加载失败', ({ editLightWork }, record) => editLightWork(store, record, key)),
  };
};
