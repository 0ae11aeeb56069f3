// This code runs for each of up to 255 frames of an animation, so it uses plain loops for speed.
import type { Palette } from 'gifenc';

/** RGBA pixels as 32-bit numbers, with red in the lowest byte. Opacity is ignored. */
type Pixels = Uint32Array;

const [RED, GREEN, BLUE] = [0, 8, 16];

/** Approximate number of pixels to sample. More would take longer, but not improve the palette. */
const SAMPLE_SIZE = 16_384;

const part = (pixel: number, channel: number) => (pixel >>> channel) & 255;

/** Whether two pixels differ by more than a quarter of the range in any channel. */
const isFarFrom = (a: number, b: number) =>
  Math.abs(part(a, RED) - part(b, RED)) > 64 ||
  Math.abs(part(a, GREEN) - part(b, GREEN)) > 64 ||
  Math.abs(part(a, BLUE) - part(b, BLUE)) > 64;

/**
 * Takes pixels at regular distances, and those that stand out from their neighbour: a single star may be all the white
 * in a picture of the sky.
 */
function sampleOf(pixels: Pixels, width: number): Pixels {
  const step = Math.ceil(Math.sqrt(pixels.length / SAMPLE_SIZE));
  const sample: number[] = [];
  for (let row = 0; row * width < pixels.length; row++) {
    for (let column = 0; column < width; column++) {
      const at = row * width + column;
      const isOnGrid = row % step === 0 && column % step === 0;
      if (isOnGrid || isFarFrom(pixels[at]!, pixels[at - 1]!)) sample.push(pixels[at]!);
    }
  }
  return Uint32Array.from(sample);
}

/** Returns the mean of one colour channel, and the sum of its squared deviations as `spread`. */
function measure(pixels: Pixels, channel: number) {
  let sum = 0;
  let squares = 0;
  for (let at = 0; at < pixels.length; at++) {
    const value = part(pixels[at]!, channel);
    sum += value;
    squares += value * value;
  }
  return { channel, mean: sum / pixels.length, spread: squares - (sum * sum) / pixels.length };
}

/** Pixels that share an entry of the palette, with the channel in which they differ most. */
function groupOf(pixels: Pixels) {
  const channels = [measure(pixels, RED), measure(pixels, GREEN), measure(pixels, BLUE)];
  const widest = channels.reduce((a, b) => (b.spread > a.spread ? b : a));
  return { pixels, colour: channels.map(({ mean }) => Math.round(mean)), ...widest };
}

type Group = ReturnType<typeof groupOf>;

/** Splits a group at the mean of the channel that differs most. Changes the order of its pixels in place. */
function halvesOf({ pixels, channel, mean }: Group): Group[] {
  let middle = 0;
  for (let at = 0; at < pixels.length; at++) {
    const pixel = pixels[at]!;
    if (part(pixel, channel) >= mean) continue;
    pixels[at] = pixels[middle]!;
    pixels[middle++] = pixel;
  }
  return [groupOf(pixels.subarray(0, middle)), groupOf(pixels.subarray(middle))];
}

/** Returns up to `most` colours that match the pixels best, sorted by green. */
export function choosePalette(pixels: Pixels, width: number, most: number): Palette {
  const groups = [groupOf(sampleOf(pixels, width))];
  while (groups.length < most) {
    const widest = groups.reduce((a, b) => (b.spread > a.spread ? b : a));
    // Even a single pixel that differs by 1 causes a spread of 0.5 or more. Anything below is a rounding error.
    if (widest.spread < 0.5) break;
    groups.splice(groups.indexOf(widest), 1, ...halvesOf(widest));
  }
  return groups.map(({ colour }) => colour).sort(([, a = 0], [, b = 0]) => a - b);
}

/** Returns the index of the nearest palette colour for each pixel. The palette has to be sorted by green. */
export function nearestPlaces(pixels: Pixels, palette: Palette): Uint8Array {
  const reds = Int32Array.from(palette, ([red = 0]) => red);
  const greens = Int32Array.from(palette, ([, green = 0]) => green);
  const blues = Int32Array.from(palette, ([, , blue = 0]) => blue);
  const starts = Array.from({ length: 256 }, (_, green) => greens.filter((other) => other < green).length);

  function find(red: number, green: number, blue: number, guess: number): number {
    const start = starts[green]!;
    let nearest = guess;
    let distance = (reds[guess]! - red) ** 2 + (greens[guess]! - green) ** 2 + (blues[guess]! - blue) ** 2;
    // Search up and down from the pixel's own green, until green alone differs by more than the best match so far.
    for (let step = 1; step >= -1; step -= 2) {
      for (let at = step > 0 ? start : start - 1; at >= 0 && at < greens.length; at += step) {
        const byGreen = (greens[at]! - green) ** 2;
        if (byGreen >= distance) break;
        const other = byGreen + (reds[at]! - red) ** 2 + (blues[at]! - blue) ** 2;
        if (other >= distance) continue;
        distance = other;
        nearest = at;
      }
    }
    return nearest;
  }

  const places = new Uint8Array(pixels.length);
  let place = 0;
  let last = -1;
  for (let at = 0; at < pixels.length; at++) {
    const pixel = pixels[at]!;
    if (pixel !== last) place = find(part(pixel, RED), part(pixel, GREEN), part(pixel, BLUE), place);
    last = pixel;
    places[at] = place;
  }
  return places;
}
