/*
 * Checks the GIF writer by reading palettes and delays back from the bytes of finished files, and
 * the palette functions by calling them directly on generated pixels.
 */
import { expect, it } from 'vitest';
import { GifWriter } from './gifWriter';
import { choosePalette, nearestPlaces } from './palette';

/** Creates a GIF from one row of pixels, which are passed as a part of a larger buffer. */
function fileOf(colours: readonly number[][], delay = 50): Buffer {
  const white = [255, 255, 255, 255];
  // The white pixels on both sides lie outside the part that is passed. White in a palette would
  // show that the writer had read the whole buffer.
  const buffer = Uint8ClampedArray.from([white, ...colours.map((rgb) => [...rgb, 255]), white].flat());
  const writer = new GifWriter();
  writer.add({ image: { width: colours.length, height: 1, data: buffer.subarray(4, -4) }, delay });
  return Buffer.from(writer.finish());
}

/**
 * The signature takes 6 bytes and the screen description 7.
 */
const PALETTE_START = 13;

function paletteOf(file: Buffer): number[][] {
  // The lowest three bits hold the size as an exponent: 7 stands for 2 << 7 = 256 colours.
  const length = 2 << (file.readUint8(10) & 7);
  const colourAt = (at: number) => [...file.subarray(at, at + 3)];
  return Array.from({ length }, (_, place) => colourAt(PALETTE_START + 3 * place));
}

it('keeps 256 colours exactly, however close they are', () => {
  const colours = Array.from({ length: 256 }, (_, blue) => [1, 2, blue]);
  expect(paletteOf(fileOf(colours))).toEqual(colours);
});

it.each([8, 1])(
  'comes near to each of 1024 colours in steps of %i, and to none beside the pixels',
  (step) => {
    // A square of 32 by 32 shades of red and green. That is four times what a palette holds, so
    // colours have to be merged.
    const colours = Array.from({ length: 1024 }, (_, at) => [(at >> 5) * step, (at & 31) * step, 0]);
    const palette = paletteOf(fileOf(colours));
    const isNear = (a: number[], b: number[]) =>
      a.every((part, at) => Math.abs(part - (b[at] ?? 0)) <= 2 * step);
    expect(colours.filter((colour) => !palette.some((other) => isNear(colour, other)))).toEqual([]);
    // The pixels have no blue, so any blue must come from the white ones beside them.
    expect(palette.filter(([, , blue]) => blue)).toEqual([]);
  },
);

it('keeps the only white pixel of a large picture', () => {
  // The regular sample takes every third row and column here, and 101 isn't divisible by 3. The
  // pixel is only found because it stands out from its left neighbour.
  const pixels = Uint32Array.from({ length: 320 * 240 }, (_, at) => at % 320).with(101 * 320 + 101, 0xffffff);
  expect(choosePalette(pixels, 320, 256)).toContainEqual([255, 255, 255]);
});

it('gives each pixel the nearest colour of its palette', () => {
  const pixels = Uint32Array.from({ length: 2000 }, (_, at) => Math.imul(at + 1, 0x9e3779b1));
  const palette = choosePalette(pixels, 50, 64);
  const distances = [...pixels].map((pixel) =>
    palette.map((colour) => Math.hypot(...colour.map((part, at) => part - ((pixel >> (8 * at)) & 255)))),
  );
  // Compare distances instead of places, since two colours may be equally near.
  const found = [...nearestPlaces(pixels, palette)].map((place, at) => distances[at]?.[place]);
  expect(found).toEqual(distances.map((all) => Math.min(...all)));
});

// Delays below 10 ms are raised to one hundredth, and 25.5 hundredths are rounded up to 26.
it.each([
  [0, 1],
  [4, 1],
  [255, 26],
])('shows a frame of %i ms for %i hundredths of a second', (delay, hundredths) => {
  const file = fileOf([[0, 0, 0]], delay);
  const control = file.indexOf(Buffer.of(0x21, 0xf9));
  // The delay follows the two marker bytes, the block's length and its flags.
  expect(file.readUint16LE(control + 4)).toBe(hundredths);
});
