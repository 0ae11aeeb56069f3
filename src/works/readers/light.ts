import { fromBase64 } from '#base/base64';
import { integerIn } from '#base/checks';
import { parseJson } from '#base/unknownData';
import type { FrameKeyColor, LightFrame } from '#devices/types';
import { inflateAny, inflateAsync } from '../compression';
import { unpackLightWorkPayload } from '../lightPayload';
import { checkPicture, type Picture, urlPrefixes } from './picture';
import { everyOne, type Fields, text } from './values';

export interface LightWork {
  /** May name keys that the current keyboard lacks. */
  frames: LightFrame[];
  previewUrl: string;
  aiGenerated: boolean;
}

/** Enough for 255 frames of the largest keyboard (1 MB) and their preview (2 MB at most). */
export const MAX_LIGHT_BYTES = 4 * 2 ** 20;

/** Keyboards receive the number of frames as one byte. */
const MAX_FRAMES = 255;
const MAX_KEYS = 256;

const isColour = integerIn(0, 0xffffff);
const isDelay = integerIn(0, 0xffff);

function readKeyColour({ key, rgb }: Fields): FrameKeyColor | undefined {
  const name = text(key);
  return name !== undefined && isColour(rgb) ? { key: name, rgb } : undefined;
}

function readFrame({ allKey, delay }: Fields): LightFrame | undefined {
  const colours = everyOne(allKey, MAX_KEYS, readKeyColour);
  return colours && isDelay(delay) ? { allKey: colours, delay } : undefined;
}

function readPreview(base64: string): Picture | undefined {
  const file = fromBase64(base64);
  return file && checkPicture(file);
}

const partsOf = (content: Uint8Array) =>
  unpackLightWorkPayload(new TextDecoder().decode(content.length <= MAX_LIGHT_BYTES ? content : undefined));

/** `frames` and `previewUrl` are each undefined if they can't be read. */
export function readLightParts(payload: Uint8Array) {
  const { jsonText, imageBase64, aiGenerated } = partsOf(inflateAny(payload, MAX_LIGHT_BYTES) ?? payload);
  const frames = everyOne(parseJson(jsonText), MAX_FRAMES, readFrame);
  const preview = readPreview(imageBase64);
  return { frames, previewUrl: preview && urlPrefixes[preview.kind] + imageBase64, aiGenerated };
}

/** Returns undefined unless the preview and all frames can be read. */
export function readLightWork(payload: Uint8Array): LightWork | undefined {
  const { frames, previewUrl, aiGenerated } = readLightParts(payload);
  return frames?.length && previewUrl ? { frames, previewUrl, aiGenerated } : undefined;
}

export const isValidLightWorkPayload = (payload: Uint8Array): boolean => readLightWork(payload) !== undefined;

/** Reads only the preview. Use this for lists, since the frames take time to parse. */
export async function readLightPreview(payload: Uint8Array): Promise<Picture | undefined> {
  return readPreview(partsOf((await inflateAsync(payload, MAX_LIGHT_BYTES)) ?? payload).imageBase64);
}
