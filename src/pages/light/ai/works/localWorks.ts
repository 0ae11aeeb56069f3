import type { LightFrame } from '#devices/types';
import type { ImageLikeItem } from '#services/kv/items';
import { appStore } from '#store';
import { buildLightWork } from '#store/light/lightWorks';
import type { LightWorkKind } from '#store/light/types';
import { isValidLightWorkPayload } from '#works/readers/light';
import { shownError } from '../shownError';
import { AiEffectsDb } from './database';

export interface AiEffectDraft {
  title: string;
  type: LightWorkKind;
  /** As `toDeviceLightFrames` gives them. */
  frames: LightFrame[];
  /** The thumbnail is drawn from this picture. */
  keyboardSvgForCapture: Element;
}

/** A work of the device that is current at the call. Rejects when another has taken its place meanwhile. */
export async function buildLightEffectRecord(draft: AiEffectDraft): Promise<ImageLikeItem> {
  const { title, type, frames, keyboardSvgForCapture } = draft;
  const record = appStore.getCurrentDevice();
  const editor = appStore.state_lightCustomizationPage;
  const thumbnail = await editor.framesToImageBuffer(
    frames,
    type === 'static' ? 'png' : 'gif',
    keyboardSvgForCapture,
  );
  if (!thumbnail) throw new Error('generate image buffer failed');
  const deviceId = record.deviceType.id;
  if (deviceId === undefined) throw new Error('deviceId is null');
  if (appStore.getCurrentDevice() !== record) throw shownError('保存失败');
  return buildLightWork({ title, kind: type, deviceId, frames, thumbnail, aiGenerated: true });
}

/** Undefined, with nothing stored, for a work that could never be opened again. */
export async function saveAiEffectLocally(draft: AiEffectDraft): Promise<ImageLikeItem | undefined> {
  const work = await buildLightEffectRecord(draft);
  if (!isValidLightWorkPayload(work.data)) return undefined;
  await AiEffectsDb.put(work);
  return work;
}

/** Newest first, without the damaged ones. */
export const listLocalAiEffects = async (): Promise<ImageLikeItem[]> =>
  (await AiEffectsDb.list()).filter(({ data }) => isValidLightWorkPayload(data));

export const deleteLocalAiEffect = AiEffectsDb.delete;
