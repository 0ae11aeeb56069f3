import { toBase64 } from '#base/base64';
import { gifMark, pngMark } from '#keys/image';
import { MAX_WORK_BYTES } from '#services/cloud/shareKinds';
import { inflateAsync } from '../compression';
import { type Extent, gifExtent } from '../gif/gifExtent';

export interface Picture {
  /** Detected from the file itself: the work may claim another kind. */
  kind: 'PNG' | 'GIF';
  bytes: Uint8Array<ArrayBuffer>;
}

// Limits for pictures: even a tiny file can declare a size that takes gigabytes, or hours, to display.
const MAX_SIDE = 4096;
const MAX_FRAMES = 2000;
/** Maximum number of pixels in all frames: twice as many as in the longest animation for the largest screen. */
const MAX_PIXELS = 40_000_000;

const PNG_START = '\x89PNG\r\n\x1a\n\0\0\0\rIHDR';

/** The chunk names "acTL" and "IDAT" as numbers. */
const [ANIMATION, PIXELS] = [0x6163544c, 0x49444154];

/** Returns undefined for an animated PNG: saved pictures come from a canvas, which never creates one. */
function pngExtent(file: Uint8Array<ArrayBuffer>): Extent | undefined {
  const view = new DataView(file.buffer, file.byteOffset, file.length);
  for (let at = 8; at + 8 <= file.length; at += 12 + view.getUint32(at)) {
    const chunk = view.getUint32(at + 4);
    if (chunk === ANIMATION) return undefined;
    if (chunk === PIXELS) break;
  }
  return { frames: 1, width: view.getUint32(16), height: view.getUint32(20) };
}

const isHarmless = ({ frames, width, height }: Extent) =>
  [width, height].every((side) => side >= 1 && side <= MAX_SIDE) &&
  frames >= 1 &&
  frames <= MAX_FRAMES &&
  frames * width * height <= MAX_PIXELS;

/** Returns undefined unless the file is a PNG or GIF that is safe to display. */
export function checkPicture(file: Uint8Array<ArrayBuffer>): Picture | undefined {
  if (file.length < 24 || file.length > MAX_WORK_BYTES) return undefined;
  const start = String.fromCharCode(...file.subarray(0, PNG_START.length));
  const kind = start === PNG_START ? 'PNG' : /^GIF8[79]a/.test(start) ? 'GIF' : undefined;
  const extent = kind && (kind === 'PNG' ? pngExtent : gifExtent)(file);
  return extent && isHarmless(extent) ? { kind, bytes: file } : undefined;
}

/** Reads the picture of a screen work, with pauses: a long animation takes half a second to unpack. */
export async function readPicture(payload: Uint8Array): Promise<Picture | undefined> {
  return checkPicture((await inflateAsync(payload, MAX_WORK_BYTES)) ?? new Uint8Array(payload));
}

export const urlPrefixes = { PNG: pngMark, GIF: gifMark } as const;

export const pictureUrl = ({ kind, bytes }: Picture): string => urlPrefixes[kind] + toBase64(bytes);
