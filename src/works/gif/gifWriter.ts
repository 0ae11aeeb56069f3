import { applyPalette, GIFEncoder, type Palette, quantize } from 'gifenc';

export interface GifFrame {
  /** Opacity is ignored: what was never drawn on a canvas comes out black. */
  readonly image: Pick<ImageData, 'width' | 'height' | 'data'>;
  /** Milliseconds. The file holds whole hundredths of a second, at least one. */
  readonly delay: number;
}

interface IndexedPixels {
  palette: Palette;
  indices: Uint8Array;
}

const MAX_COLOURS = 256;
const SHORTEST_DELAY = 10;

/** Undefined when the pixels have more colours than a palette holds. */
function exactColours(rgba: Uint8ClampedArray): IndexedPixels | undefined {
  const pixels = new DataView(rgba.buffer);
  const places = new Map<number, number>();
  const palette: Palette = [];
  const indices = new Uint8Array(rgba.length / 4);
  for (let pixel = 0; pixel < indices.length; pixel++) {
    const colour = pixels.getUint32(pixel * 4) >>> 8;
    let place = places.get(colour);
    if (place === undefined) {
      if (palette.length === MAX_COLOURS) return undefined;
      place = palette.push([colour >> 16, (colour >> 8) & 255, colour & 255]) - 1;
      places.set(colour, place);
    }
    indices[pixel] = place;
  }
  return { palette, indices };
}

/** With four bits a channel: the library's finer default takes more than a second for one frame. */
function nearestColours(rgba: Uint8ClampedArray): IndexedPixels {
  const palette = quantize(rgba, MAX_COLOURS, { format: 'rgb444' });
  return { palette, indices: applyPalette(rgba, palette, 'rgb444') };
}

/** Builds an endlessly looping GIF out of frames of one size. Pages use it through `encodeGif`. */
export class GifWriter {
  readonly #encoder = GIFEncoder();

  add({ image: { width, height, data }, delay }: GifFrame): void {
    // A copy, because the library reads the whole buffer behind a view.
    const rgba = data.slice();
    const { palette, indices } = exactColours(rgba) ?? nearestColours(rgba);
    this.#encoder.writeFrame(indices, width, height, { palette, delay: Math.max(SHORTEST_DELAY, delay) });
  }

  finish(): Uint8Array<ArrayBuffer> {
    this.#encoder.finish();
    return this.#encoder.bytes();
  }
}
