import type { LightFrame } from '#devices/types';
import type { ImageLikeItem } from '#services/kv/items';
import { appStore } from '#store';
import { buildLightWork, lightWorkKinds } from '#store/light/lightWorks';
import type { LightWorkKind } from '#store/light/types';
import { isValidLightWorkPayload } from '#works/readers/light';
import { shownError } from '../shownError';
import { AiEffectsDb } from './database';

export interface AiEffectDraft {
  title: string;
  type: LightWorkKind;
  /** Frames converted with `toDeviceLightFrames`. */
  frames: LightFrame[];
  /** The thumbnail is drawn from this picture. */
  keyboardSvgForCapture: Element;
}

/**
 * Creates a work for the current device. Rejects if another device becomes the current one meanwhile.
 * @public
 */
export async function buildLightEffectRecord(draft: AiEffectDraft): Promise<ImageLikeItem> {
  const { title, type, frames, keyboardSvgForCapture } = draft;
  const record = appStore.getCurrentDevice();
  const editor = appStore.state_lightCustomizationPage;
  const thumbnail = await editor.framesToImageBuffer(
    frames,
    type === 'static' ? 'png' : 'gif',
    keyboardSvgForCapture,
  );
  if (!thumbnail) throw shownError(lightWorkKinds[type].undrawn);
  const deviceId = record.deviceType.id;
  if (deviceId === undefined) throw shownError('获取设备ID失败');
  if (appStore.getCurrentDevice() !== record) throw shownError('保存失败');
  return buildLightWork({ title, kind: type, deviceId, frames, thumbnail, aiGenerated: true });
}

/** Returns undefined, and stores nothing, if the work couldn't be opened again. */
export async function saveAiEffectLocally(draft: AiEffectDraft): Promise<ImageLikeItem | undefined> {
  const work = await buildLightEffectRecord(draft);
  if (!isValidLightWorkPayload(work.data)) return undefined;
  await AiEffectsDb.put(work);
  return work;
}

/** Newest first. Some works may be damaged: checking all of them here would block the page. */
export const listLocalAiEffects = () => AiEffectsDb.list();

export const deleteLocalAiEffect = (id: string) => AiEffectsDb.delete(id);
