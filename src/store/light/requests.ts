import type { DJ } from '#devices/dj';
import { notify } from '#services/notify';
import type { AppStore } from '../index';
import { copyFrames, framesInLayer, getKeyColours, replacedFrames } from './frames';
import type { EditorOf, RequestOperations } from './types';

const pictureRequests = ['读取自定义层', '写入自定义层', '写入动态灯效'] as const;

/** Requests to read or write a custom layer, or to write an animation: fields of the record's `灯效编辑`. */
export type PictureRequest = (typeof pictureRequests)[number];

export const openPictureRequests = ({ 灯效编辑 }: DJ): PictureRequest[] =>
  pictureRequests.filter((request) => 灯效编辑[request] !== 'none_调用结束');

/** Number of custom layers, if the keyboard's `LightUserPicture` effect doesn't list them. */
const USUAL_LAYERS = 3;

/** Selects a custom layer as the light effect. Returns false if the device has no custom layers. */
export function showCustomLayer({ light }: DJ, layer: number): boolean {
  if (!light.data.LightUserPicture) return false;
  light.lightType = 'LightUserPicture';
  light.data.LightUserPicture.option_value = layer;
  return true;
}

/** Returns false for keyboards behind a receiver: sending an animation by radio would take minutes. */
export function takesAnimations(store: AppStore): boolean {
  const { type, connect } = store.getCurrentDevice().deviceType;
  return store.supportDynamicLightEffects && !(type === 'keyboard' && connect === '24g');
}

export const isCustomLayerOn = ({ light: { lightType, data } }: DJ, layer: number): boolean =>
  lightType === 'LightUserPicture' && data.LightUserPicture?.option_value === layer;

/** Shows the result of a request. Reports a write as failed if the user has switched to another device meanwhile. */
export function endPictureRequest(
  store: AppStore,
  record: DJ,
  request: PictureRequest,
  isDone: boolean,
): void {
  const isCurrent = store.getCurrentDevice() === record;
  if (request === '读取自定义层') {
    // Select the first frame: the layer has been read into it.
    if (isDone && isCurrent) store.state_lightCustomizationPage.selectFrame(0);
    notify(isDone ? 'success' : 'error', isDone ? '读取成功' : '加载失败');
  } else if (isDone && isCurrent) notify('success', '写入成功');
  else notify('error', '写入失败');
  const frames = record.灯效编辑.灯效rgb_frames;
  if (isDone) store.keepFrames(request === '写入动态灯效' ? frames : framesInLayer(frames));
  // Restore the first frame, which the written picture may have replaced.
  record.灯效编辑.灯效rgb_frames = copyFrames(frames);
}

/** Fails all open requests of a keyboard that can't carry them out. Returns true if any was a write. */
export function abandonPictureRequests(store: AppStore, record: DJ): boolean {
  const open = openPictureRequests(record);
  for (const request of open) {
    record.灯效编辑[request] = 'none_调用结束';
    endPictureRequest(store, record, request, false);
  }
  return open.some((request) => request !== '读取自定义层');
}

/** Requests reads and writes from the sync engine. Layers count from 1 in the editor, and from 0 in the record. */
export function requestOperations(store: AppStore, editorOf: EditorOf): RequestOperations {
  const ask = (request: PictureRequest) => {
    editorOf().stopPreviewLightEffectAnimation();
    store.getCurrentDevice().灯效编辑[request] = 'start_开始调用';
  };

  return {
    getCustomizationLayer: () => (store.lightCustomizationData?.读取自定义层_index ?? 0) + 1,
    getReadCustomizationLayerEvent: () => store.lightCustomizationData?.读取自定义层 ?? null,
    getWriteCustomizationLayerEvent: () => store.lightCustomizationData?.写入自定义层 ?? null,
    getMaxCustomizationLayer() {
      const data = store.lightCustomizationData;
      const picture = store.getCurrentDevice().light.data.LightUserPicture;
      if (!data) return 1;
      return picture ? picture.option_arr.length || USUAL_LAYERS : data.自定义层_max;
    },

    readSeletedCustomizationLayer() {
      const [editor, record] = [editorOf(), store.getCurrentDevice()];
      if (store.shouldUpdateKeyboardColors) {
        editor.selectedCustomizationLayerToRead = editor.selectedCustomizationLayerToWrite;
      }
      const layer = editor.selectedCustomizationLayerToRead - 1;
      if (!showCustomLayer(record, layer)) return;
      // Let the user undo the read: the layer will replace the first frame.
      if (editor.totalFrames.length > 0) editor.addUndoList();
      record.灯效编辑.读取自定义层_index = layer;
      ask('读取自定义层');
    },
    writeSelectedCustomizationLayer() {
      const [editor, record] = [editorOf(), store.getCurrentDevice()];
      const layer = editor.selectedCustomizationLayerToWrite - 1;
      if (!showCustomLayer(record, layer)) return;
      const frames = record.灯效编辑.灯效rgb_frames;
      // The frame that is created below becomes the current one.
      if (frames.length === 0) editor.currentIndex = 0;
      const [first] = copyFrames(frames.slice(0, 1));
      const picture = { allKey: getKeyColours(store.keyboardState), delay: first?.delay ?? 0 };
      // The sync engine writes the first frame. Restore it afterwards if the picture shows a later one.
      if (first && editor.currentIndex > 0) replacedFrames.set(picture, first);
      frames[0] = picture;
      record.灯效编辑.写入自定义层_index = layer;
      ask('写入自定义层');
    },
    writeDynamicLightEffects() {
      const { light } = store.getCurrentDevice();
      if (!light.data.LightUserColor) return;
      light.lightType = 'LightUserColor';
      ask('写入动态灯效');
    },
  };
}
