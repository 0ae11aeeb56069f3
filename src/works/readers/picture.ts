import { toBase64 } from '#base/base64';
import { gifMark, pngMark } from '#keys/image';
import { inflateGently } from '../compression';

export interface Picture {
  /** As the file itself says, whatever the work claims to be. */
  kind: 'PNG' | 'GIF';
  /** The whole file. */
  bytes: Uint8Array;
  width: number;
  height: number;
}

/** A tiny file can announce a picture that takes gigabytes once it is decoded. */
const MAX_SIDE = 4096;

/** Enough of either kind of file to know its size. */
export const HEADER_BYTES = 24;

const PNG_START = '\x89PNG\r\n\x1a\n\0\0\0\rIHDR';

export const urlPrefixes = { PNG: pngMark, GIF: gifMark } as const;

/** Kind and size of a picture file; undefined for any other file and for an absurd size. */
export function readHeader(bytes: Uint8Array): Omit<Picture, 'bytes'> | undefined {
  if (bytes.length < HEADER_BYTES) return undefined;
  const start = String.fromCharCode(...bytes.subarray(0, PNG_START.length));
  const view = new DataView(bytes.buffer, bytes.byteOffset);
  const kind = start === PNG_START ? 'PNG' : /^GIF8[79]a/.test(start) ? 'GIF' : undefined;
  const width = kind === 'PNG' ? view.getUint32(16) : view.getUint16(6, true);
  const height = kind === 'PNG' ? view.getUint32(20) : view.getUint16(8, true);
  return kind && [width, height].every((side) => side >= 1 && side <= MAX_SIDE)
    ? { kind, width, height }
    : undefined;
}

/** The PNG or GIF file of a screen work. Unpacked in one go, a long animation would stall the page for half a second. */
export async function readPicture(payload: Uint8Array): Promise<Picture | undefined> {
  const bytes = (await inflateGently(payload)) ?? payload;
  const header = readHeader(bytes);
  return header && { ...header, bytes };
}

/** For an image's `src`. */
export const pictureUrl = ({ kind, bytes }: Picture): string => urlPrefixes[kind] + toBase64(bytes);
