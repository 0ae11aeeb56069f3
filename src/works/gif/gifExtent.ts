/** How much has to be drawn to display a picture. */
export interface Extent {
  frames: number;
  /** Size of the area that covers the canvas and all frames, in pixels. */
  width: number;
  height: number;
}

const EXTENSION = 0x21;
const APPLICATION = 0xff;
const FRAME = 0x2c;

/** Maximum number of data pieces of up to 255 bytes: eight times as many as the largest picture has. */
const MAX_PIECES = 2 ** 20;

/** Length of the colour table in bytes, according to the flags before it. */
const tableLength = (flags = 0) => (flags & 0x80 ? 3 * (2 << (flags & 7)) : 0);

/**
 * Measures a GIF without decoding it. Reads its blocks up to where a browser stops: the end mark, the end of the file,
 * or a byte that starts no block. Returns undefined if there are too many pieces of data, or if browsers disagree about
 * the end.
 */
export function gifExtent(file: Uint8Array): Extent | undefined {
  const wordAt = (at: number) => file[at]! | (file[at + 1]! << 8);
  const extent = { frames: 0, width: wordAt(6), height: wordAt(8) };
  let at = 13 + tableLength(file[10]);
  let pieces = 0;
  for (;;) {
    if (file[at] === FRAME) {
      // A frame's width or height of 0 means that it is as wide or high as the canvas.
      const width = wordAt(at + 1) + (wordAt(at + 5) || extent.width);
      const height = wordAt(at + 3) + (wordAt(at + 7) || extent.height);
      extent.frames++;
      extent.width = Math.max(extent.width, width);
      extent.height = Math.max(extent.height, height);
      at += 11 + tableLength(file[at + 9]);
    } else if (file[at] === EXTENSION) {
      // After an application name without data, Chromium expects more data, but other browsers expect the next block.
      if (file[at + 1] === APPLICATION && file[at + 2] === 11 && file[at + 14] === 0) return undefined;
      at += 2;
    } else return extent;
    // Skip the block's data: pieces that start with their length, up to an empty one.
    for (; file[at]; at += file[at]! + 1) if (++pieces > MAX_PIECES) return undefined;
    at++;
  }
}
