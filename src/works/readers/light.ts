import { fromBase64 } from '#base/base64';
import { integerIn } from '#base/checks';
import type { FrameKeyColor, LightFrame } from '#devices/types';
import { inflateAny } from '../compression';
import { parseLimitedJson } from '../jsonPayload';
import { unpackLightWorkPayload } from '../lightPayload';
import { HEADER_BYTES, readHeader, urlPrefixes } from './picture';
import { everyOne, type Fields, text } from './values';

export interface LightWork {
  /** May name keys that the current keyboard lacks. */
  frames: LightFrame[];
  /** For an image's `src`. */
  previewUrl: string;
  aiGenerated: boolean;
}

/** The frame count goes to the keyboard as one byte. */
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

function previewUrlOf(base64: string): string | undefined {
  if (/[^A-Za-z0-9+/=]/.test(base64)) return undefined;
  const start = fromBase64(base64.slice(0, (HEADER_BYTES / 3) * 4));
  const header = start && readHeader(start);
  return header && urlPrefixes[header.kind] + base64;
}

const partsOf = (payload: Uint8Array) =>
  unpackLightWorkPayload(new TextDecoder().decode(inflateAny(payload) ?? payload));

/** The frames and the preview are each undefined when they can't be read. */
export function readLightParts(payload: Uint8Array) {
  const { jsonText, imageBase64, aiGenerated } = partsOf(payload);
  const frames = everyOne(parseLimitedJson(jsonText), MAX_FRAMES, readFrame);
  return { frames, previewUrl: previewUrlOf(imageBase64), aiGenerated };
}

/** A light work whose every frame a keyboard can take. */
export function readLightWork(payload: Uint8Array): LightWork | undefined {
  const { frames, previewUrl, aiGenerated } = readLightParts(payload);
  return frames?.length && previewUrl ? { frames, previewUrl, aiGenerated } : undefined;
}

export const isValidLightWorkPayload = (payload: Uint8Array): boolean => readLightWork(payload) !== undefined;

/** The preview alone, for an image's `src`. Lists use it, since it leaves the frames unparsed. */
export const readLightPreview = (payload: Uint8Array): string | undefined =>
  previewUrlOf(partsOf(payload).imageBase64);
