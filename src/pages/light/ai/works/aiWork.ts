import type { LightFrame } from '#devices/types';
import { ShareKind } from '#services/cloud/shareKinds';
import type { ImageLikeItem } from '#services/kv/items';
import { kindOf } from '#works/kinds';
import { readLightParts } from '#works/readers/light';
import { type ColorMap, frameToColorMap, toAiFrames } from '../aiFrames';

/** A stored light work, as the library of AI works shows it. */
export interface AiWork {
  id: string;
  name: string;
  /** Colours of the first frame. */
  colorMap: ColorMap;
  /** With delays in centiseconds. */
  frames: LightFrame[];
  isDynamic: boolean;
  thumbnailDataUrl?: string;
  isSavingPlaceholder?: boolean;
}

/** Converts a work from the library or the browser's database. Returns undefined if its frames can't be read. */
export function recordToAiWork(work: ImageLikeItem): AiWork | undefined {
  const { frames, previewUrl } = readLightParts(work.data);
  if (!frames) return undefined;
  return {
    id: work.id,
    name: work.title,
    colorMap: frames[0] ? frameToColorMap(frames[0]) : {},
    frames: toAiFrames(frames),
    isDynamic: kindOf(work) === ShareKind.keyboard_light_gif,
    thumbnailDataUrl: previewUrl,
  };
}
