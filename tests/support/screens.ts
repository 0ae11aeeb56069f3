import { createRequire } from 'node:module';
import type { Page } from 'playwright-core';
import { numToRgb } from '#keys/colour';

// Node.js can't import gifenc's exports by name, and benchmarks run without a bundler.
const { GIFEncoder }: typeof import('gifenc') = createRequire(import.meta.url)('gifenc');

/** The colour of a pixel, 0xRRGGBB. */
export type Painter = (x: number, y: number) => number;

/** Returns the colours row by row, as simulated screens do. */
export const pixelsOf = (width: number, height: number, paint: Painter): number[] =>
  Array.from({ length: width * height }, (_, n) => paint(n % width, Math.floor(n / width)));

export function bitmapOf(width: number, height: number, paint: Painter) {
  const data = new Uint8ClampedArray(4 * width * height);
  for (const [n, colour] of pixelsOf(width, height, paint).entries()) {
    const { r, g, b } = numToRgb(colour);
    data.set([r, g, b, 255], 4 * n);
  }
  return { width, height, data };
}

/** Paints a patch on black, in colours that 16 bits hold exactly. It looks different when it is turned or mirrored. */
export const patch =
  (left: number, top: number, width: number, height: number): Painter =>
  (x, y) => {
    const isInside = x >= left && x < left + width && y >= top && y < top + height;
    return isInside ? ((x % 16) << 20) | ((y % 8) << 13) | 0x80 : 0;
  };

/** Each frame may have at most 256 colours. Delays are in milliseconds, and repeat if there are more frames. */
export function gifOf(
  width: number,
  height: number,
  frames: readonly Painter[],
  delays: readonly number[],
): Buffer {
  const encoder = GIFEncoder();
  for (const [index, paint] of frames.entries()) {
    const pixels = pixelsOf(width, height, paint);
    const places = new Map([...new Set(pixels)].map((colour, place) => [colour, place]));
    const palette = [...places.keys()].map((colour) => Object.values(numToRgb(colour)));
    const indices = Uint8Array.from(pixels, (colour) => places.get(colour) ?? 0);
    encoder.writeFrame(indices, width, height, { palette, delay: delays[index % delays.length] ?? 0 });
  }
  encoder.finish();
  return Buffer.from(encoder.bytes());
}

export async function pngOf(page: Page, width: number, height: number, paint: Painter): Promise<Buffer> {
  const picture = { width, height, data: [...bitmapOf(width, height, paint).data] };
  const url = await page.evaluate(({ width, height, data }) => {
    const canvas = Object.assign(document.createElement('canvas'), { width, height });
    canvas.getContext('2d')?.putImageData(new ImageData(Uint8ClampedArray.from(data), width), 0, 0);
    return canvas.toDataURL();
  }, picture);
  return Buffer.from(url.slice(url.indexOf(',') + 1), 'base64');
}

export const chooseFile = (page: Page, type: 'png' | 'gif', buffer: Buffer): Promise<void> =>
  page
    .locator('input[type="file"]')
    .setInputFiles({ name: `picture.${type}`, mimeType: `image/${type}`, buffer });
