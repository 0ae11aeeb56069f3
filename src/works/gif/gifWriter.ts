import { GIFEncoder, type Palette } from 'gifenc';
import { choosePalette, nearestPlaces } from './palette';

export interface GifFrame {
  /** Opacity is ignored, so parts of a canvas where nothing was drawn become black. */
  readonly image: Pick<ImageData, 'width' | 'height' | 'data'>;
  /** Milliseconds. The file holds whole hundredths of a second, at least one. */
  readonly delay: number;
}

const MAX_COLOURS = 256;
const SHORTEST_DELAY = 10;

/** Undefined when the pixels have more colours than a palette holds. */
function exactColours(pixels: Uint32Array) {
  const places = new Map<number, number>();
  const palette: Palette = [];
  const indices = new Uint8Array(pixels.length);
  for (let pixel = 0; pixel < pixels.length; pixel++) {
    const colour = pixels[pixel]! & 0xffffff;
    let place = places.get(colour);
    if (place === undefined) {
      if (palette.length === MAX_COLOURS) return undefined;
      place = palette.push([colour & 255, (colour >> 8) & 255, colour >> 16]) - 1;
      places.set(colour, place);
    }
    indices[pixel] = place;
  }
  return { palette, indices };
}

function nearestColours(pixels: Uint32Array, width: number) {
  const palette = choosePalette(pixels, width, MAX_COLOURS);
  return { palette, indices: nearestPlaces(pixels, palette) };
}

/** Builds an endlessly looping GIF out of frames of one size. Pages use it through `encodeGif`. */
export class GifWriter {
  readonly #encoder = GIFEncoder();

  add({ image: { width, height, data }, delay }: GifFrame): void {
    // Copy the pixels: they may be anywhere in a larger buffer.
    const pixels = new Uint32Array(data.slice().buffer);
    const { palette, indices } = exactColours(pixels) ?? nearestColours(pixels, width);
    this.#encoder.writeFrame(indices, width, height, { palette, delay: Math.max(SHORTEST_DELAY, delay) });
  }

  finish(): Uint8Array<ArrayBuffer> {
    this.#encoder.finish();
    return this.#encoder.bytes();
  }
}
