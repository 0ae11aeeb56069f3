// AI frames have their delays in centiseconds, the light editor and stored works in milliseconds.

import type { LightFrame } from '#devices/types';
import { numToUiColor } from '#keys/colour';
import { notify } from '#services/notify';
import { appStore } from '#store';
import { fitFrame } from '#store/light/frames';
import { takesAnimations } from '#store/light/requests';

const DELAY_FACTOR = 10;

/** Converts AI frames for the light editor, with exactly the keys of the current keyboard. */
export function toDeviceLightFrames(frames: readonly LightFrame[]): LightFrame[] {
  const keys = Object.keys(appStore.createKeyboardState().keys);
  return frames.map(({ allKey, delay }) => fitFrame({ allKey, delay: delay * DELAY_FACTOR }, keys));
}

export const toAiFrames = (frames: readonly LightFrame[]): LightFrame[] =>
  frames.map(({ allKey, delay }) => ({
    allKey: allKey.map(({ key, rgb }) => ({ key, rgb })),
    delay: Math.round(delay / DELAY_FACTOR),
  }));

/** CSS colours by key name. */
export type ColorMap = Readonly<Record<string, string>>;

export const frameToColorMap = ({ allKey }: LightFrame): ColorMap =>
  Object.fromEntries(allKey.map(({ key, rgb }) => [key, numToUiColor(rgb)]));

/**
 * Puts the frames into the light editor and requests the write; its result is shown later. If animations can't be sent
 * to the keyboard, writes the first frame to the selected custom layer.
 */
export async function applyAiFrames(frames: readonly LightFrame[]): Promise<void> {
  const record = appStore.getCurrentDevice();
  // Don't use `appStore.keyboardState`: it may belong to another device until a page has drawn this keyboard.
  const keyboard = await appStore.createKeyboardStateAsync();
  const isAnimated = takesAnimations(appStore);
  const isStillThere = record.isOnline && appStore.getCurrentDevice() === record;
  if (!isStillThere || !(isAnimated || appStore.supportStaticLightEffects))
    return notify('error', '写入失败');
  appStore.取消选择();
  appStore.keyboardState = keyboard;
  const editor = appStore.state_lightCustomizationPage;
  editor.totalFrames = toDeviceLightFrames(frames);
  editor.selectFrame(0);
  if (isAnimated) editor.writeDynamicLightEffects();
  else editor.writeSelectedCustomizationLayer();
}
