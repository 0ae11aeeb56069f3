import { errorText } from '#base/errors';
import { tryAwait } from '#base/waiting';
import type { LightFrame } from '#devices/types';
import { getString } from '#i18n/text';
import type { ImageLikeItem } from '#services/kv/items';
import { notify } from '#services/notify';
import { messageBus } from '#services/streams';
import { appStore } from '#store';
import { lightWorkKinds } from '#store/light/lightWorks';
import { Library } from '#works/library';
import { toDeviceLightFrames } from '../aiFrames';
import { type AiEffectDraft, saveAiEffectLocally } from './localWorks';

async function saveToLibrary({ title, type, ...options }: AiEffectDraft) {
  const known = new Set(appStore.allPicsInDb.map(({ id }) => id));
  const editor = appStore.state_lightCustomizationPage;
  await editor.handleSaveLightEffect(title, type, { ...options, aiGenerated: true });
  const saved = appStore.allPicsInDb.findLast(({ id }) => !known.has(id));
  return saved && { ...saved, data: await Library.dataOf('light', saved) };
}

async function saveInBrowser(draft: AiEffectDraft) {
  const { saved, unsaved } = lightWorkKinds[draft.type];
  const [work, failure] = await tryAwait(saveAiEffectLocally(draft));
  // Some errors of the browser have no text. Show a general message then.
  const reason = failure && errorText(failure);
  if (reason) messageBus.next({ type: 'error', message: reason });
  else notify(work ? 'success' : 'error', work ? saved : unsaved);
  return work;
}

/**
 * Saves an effect as a work of the current device, and shows a message with the result. Draws the thumbnail from
 * `picture`. Returns undefined if nothing was saved.
 */
export async function saveAiLightEffect(
  name: string,
  frames: readonly LightFrame[],
  picture: Element | null,
): Promise<ImageLikeItem | undefined> {
  const type = frames.length > 1 ? 'dynamic' : 'static';
  if (appStore.getCurrentDeviceId() === undefined) return void notify('error', '获取设备ID失败');
  if (!picture) return void notify('error', lightWorkKinds[type].undrawn);
  const save = appStore.isUseIotSDK ? saveToLibrary : saveInBrowser;
  return save({
    title: name.trim() === '' ? getString('未命名灯效') : name,
    type,
    frames: toDeviceLightFrames(frames),
    keyboardSvgForCapture: picture,
  });
}
