import { toBase64 } from '#base/base64';
import type { DJ } from '#devices/dj';
import type { LightFrame } from '#devices/types';
import { idToWidthAndHeight, ShareKind } from '#services/cloud/shareKinds';
import type { ImageLikeItem } from '#services/kv/items';
import { notify } from '#services/notify';
import { deflate } from '#works/compression';
import { Library, newWork } from '#works/library';
import { packLightWorkPayload } from '#works/lightPayload';
import { isValidLightWorkPayload, readLightWork } from '#works/readers/light';
import type { AppStore } from '../index';
import { HomePageIndex, LightPageSubpage } from '../navigation';
import { findSharedRow, isRowReady } from '../works/sharedRows';
import { fitFrame } from './frames';
import type { LightWorkKind } from './types';

export const lightWorkKinds = {
  static: {
    screen_type: ShareKind.keyboard_light_png,
    effect: 'LightUserPicture',
    undrawn: '生成静态灯效失败',
    saved: '保存静态灯效成功',
    unsaved: '保存静态灯效失败',
  },
  dynamic: {
    screen_type: ShareKind.keyboard_light_gif,
    effect: 'LightUserColor',
    undrawn: '生成动态灯效失败',
    saved: '保存动态灯效成功',
    unsaved: '保存动态灯效失败',
  },
} as const;

export interface LightWorkDraft {
  readonly title: string;
  readonly kind: LightWorkKind;
  readonly deviceId: number;
  readonly frames: readonly LightFrame[];
  /** Undefined if drawing the thumbnail failed. */
  readonly thumbnail: Uint8Array | undefined;
  readonly describe?: string;
  readonly aiGenerated?: boolean;
}

export function buildLightWork(draft: LightWorkDraft & { thumbnail: Uint8Array }): ImageLikeItem {
  const { title, kind, deviceId, frames, thumbnail, describe = '', aiGenerated } = draft;
  const parts = { framesJson: JSON.stringify(frames), imageBase64: toBase64(thumbnail), aiGenerated };
  return newWork({
    title,
    describe,
    screen_type: lightWorkKinds[kind].screen_type,
    data: deflate(packLightWorkPayload(parts)),
    ...idToWidthAndHeight(deviceId),
  });
}

/** Saves a work to the library and shows the result. Fails if `record` is no longer the current device's. */
export async function saveLightWork(store: AppStore, record: DJ, draft: LightWorkDraft): Promise<boolean> {
  const { undrawn, saved, unsaved } = lightWorkKinds[draft.kind];
  const { thumbnail } = draft;
  if (!thumbnail || store.getCurrentDevice() !== record) {
    notify('error', thumbnail ? '保存失败' : undrawn);
    return false;
  }
  const { data, ...entry } = buildLightWork({ ...draft, thumbnail });
  // Check the work first: an invalid one, for example with more than 255 frames, could never be opened again.
  const isSaved = isValidLightWorkPayload(data) && (await Library.save('light', { ...entry, data }));
  if (isSaved) {
    store.keepFrames(draft.frames);
    store.allPicsInDb = [...store.allPicsInDb.filter(({ id }) => id !== entry.id), entry];
  }
  notify(isSaved ? 'success' : 'error', isSaved ? saved : unsaved);
  return isSaved;
}

/** Returns false, with the editor unchanged, if the work is unreadable, or `record` disconnected or not current. */
async function loadIntoEditor(store: AppStore, record: DJ, data: Uint8Array): Promise<boolean> {
  const work = readLightWork(data);
  // Load the keyboard's layout first: it's missing if no page has drawn this keyboard yet.
  const keyboard = await store.createKeyboardStateAsync();
  if (!work || !record.isOnline || store.getCurrentDevice() !== record) return false;
  store.取消选择();
  store.keyboardState = keyboard;
  const editor = store.state_lightCustomizationPage;
  if (editor.totalFrames.length > 0) editor.addUndoList();
  editor.totalFrames = work.frames.map((frame) => fitFrame(frame, Object.keys(keyboard.keys)));
  editor.selectFrame(0);
  store.keepFrames(editor.totalFrames);
  // Cancel a pending read: it would replace the work's first frame with a custom layer when the editor opens.
  store.shouldUpdateKeyboardColors = false;
  return true;
}

/** Returns once the write is requested. `endPictureRequest` shows its result later. */
export async function writeLightWork(store: AppStore, record: DJ, kind: LightWorkKind, data: Uint8Array) {
  const isOffered = record.light.data[lightWorkKinds[kind].effect] !== undefined;
  if (!isOffered || !(await loadIntoEditor(store, record, data))) return notify('error', '写入失败');
  const editor = store.state_lightCustomizationPage;
  store.shouldUpdateKeyboardColors = kind === 'static';
  if (kind === 'static') editor.writeSelectedCustomizationLayer();
  else editor.writeDynamicLightEffects();
}

export async function openLightWork(store: AppStore, record: DJ, data: Uint8Array): Promise<boolean> {
  const hasEditor = record.deviceType.type === 'keyboard' && record.deviceType.lightLayout !== undefined;
  if (!hasEditor || !(await loadIntoEditor(store, record, data))) return false;
  store.state_lightCustomizationPage.isEditing = true;
  store.currentHomePageIndex = HomePageIndex.灯光设置页;
  store.current灯光设置页SubpageIndex = LightPageSubpage.灯光编辑;
  return true;
}

/** `key` is the `id` of a work on the light page, or the `md5` of a work on the community page. */
export async function editLightWork(store: AppStore, record: DJ, key: string): Promise<void> {
  let data: Uint8Array | undefined;
  if (store.currentHomePageIndex === HomePageIndex.灯光设置页) {
    const work = store.lightPicsInDb.find(({ id }) => id === key);
    data = work && (await Library.dataOf('light', work));
  } else if (store.currentHomePageIndex === HomePageIndex.社区分享) {
    const row = findSharedRow(store, key);
    if (row && !isRowReady(row)) return notify('info', '请稍候');
    data = row?.data;
  }
  if (data && (await openLightWork(store, record, data))) notify('success', '请在灯光编辑页编辑后保存');
  else notify('error', '加载失败');
}
