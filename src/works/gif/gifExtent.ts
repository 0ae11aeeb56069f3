/** What a viewer of a picture has to hold and to draw. */
export interface Extent {
  frames: number;
  /** Of the area that the canvas and all frames span. */
  width: number;
  height: number;
}

const EXTENSION = 0x21;
const APPLICATION = 0xff;
const FRAME = 0x2c;

/** Eight times those of the largest picture, which fill up to 255 bytes each. */
const MAX_PIECES = 2 ** 20;

/** Bytes of the colour table that these flags announce. */
const tableLength = (flags = 0) => (flags & 0x80 ? 3 * (2 << (flags & 7)) : 0);

/**
 * Walks over the blocks of a GIF without decoding any, up to where a browser stops: the end mark, the end of the file,
 * or a byte that starts no block. Undefined when that is an absurdly long way, or differs between browsers.
 */
export function gifExtent(file: Uint8Array): Extent | undefined {
  const wordAt = (at: number) => file[at]! | (file[at + 1]! << 8);
  const extent = { frames: 0, width: wordAt(6), height: wordAt(8) };
  let at = 13 + tableLength(file[10]);
  let pieces = 0;
  for (;;) {
    if (file[at] === FRAME) {
      // A side of zero stands for that of the canvas.
      const width = wordAt(at + 1) + (wordAt(at + 5) || extent.width);
      const height = wordAt(at + 3) + (wordAt(at + 7) || extent.height);
      extent.frames++;
      extent.width = Math.max(extent.width, width);
      extent.height = Math.max(extent.height, height);
      at += 11 + tableLength(file[at + 9]);
    } else if (file[at] === EXTENSION) {
      // What follows an application's name without data is more data for Chromium, and the next block for others.
      if (file[at + 1] === APPLICATION && file[at + 2] === 11 && file[at + 14] === 0) return undefined;
      at += 2;
    } else return extent;
    // The block's data: pieces that begin with their length, up to an empty one.
    for (; file[at]; at += file[at]! + 1) if (++pieces > MAX_PIECES) return undefined;
    at++;
  }
}
