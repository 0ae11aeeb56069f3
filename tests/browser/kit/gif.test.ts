/*
 * Builds a small GIF byte by byte, has the gallery page split it into frames, and compares the
 * pictures that come out. gifFile runs in the test process and its bytes cross into the browser as
 * a plain number array, because evaluate passes serialisable values; there they become a
 * Uint8Array again. Each picture returns as a string with one letter per pixel, read row by row.
 */
import { expect, test } from 'vitest';
import { testBrowser } from '#tests/support/browser';
import type { Gallery } from '../../../gallery/widgets';
import { openWidgets } from './gallery';

declare const gallery: Gallery;

const browser = testBrowser();

interface Frame {
  place: readonly [x: number, y: number, width: number, height: number];
  disposal: number;
  delay: number;
  pixels: readonly number[];
}

const [red, green, blue, clear] = [0, 1, 2, 3];
const colours = [255, 0, 0, 0, 255, 0, 0, 0, 255, 0, 0, 0];
/**
 * Low byte first, as GIF stores its 16-bit numbers: 300 becomes [44, 1].
 */
const word = (value: number) => [value & 255, value >> 8];

/** A GIF of four colours, uncompressed: a clear code before every second pixel keeps all codes 3 bits long. */
function gifFile(width: number, height: number, frames: readonly Frame[]): number[] {
  const pictures = frames.flatMap(({ place, disposal, delay, pixels }) => {
    const codes = [...pixels.flatMap((pixel, index) => (index % 2 ? [pixel] : [4, pixel])), 5];
    // Codes fill the bits from the low end up, so code n starts at bit 3n. Four pixels give 7
    // codes, which are 21 bits or 3 bytes.
    const bits = codes.reduce((all, code, index) => all | (BigInt(code) << BigInt(index * 3)), 0n);
    const data = Array.from({ length: Math.ceil((codes.length * 3) / 8) }, (_, index) =>
      Number((bits >> BigInt(index * 8)) & 255n),
    );
    const control = [0x21, 0xf9, 4, (disposal << 2) | 1, ...word(delay), clear, 0];
    return [...control, 0x2c, ...place.flatMap(word), 0, 2, data.length, ...data, 0];
  });
  const head = [...Buffer.from('GIF89a'), ...word(width), ...word(height), 0x91, 0, 0, ...colours];
  return [...head, ...pictures, 0x3b];
}

test('GIF frames are composed as the viewer sees them', async () => {
  const page = await openWidgets(browser);
  const split = (file: number[]) =>
    page.evaluate(async (bytes) => {
      const frames: [picture: string, delay: number, count: number][] = [];
      const outcome = await gallery
        .splitGifFrames(new Uint8Array(bytes), (_index, ...frame) => frames.push(frame))
        .catch(() => 'failed');
      const shown = frames.map(async ([picture, delay, count]) => {
        const image = new Image();
        image.src = picture;
        await image.decode();
        const context = new OffscreenCanvas(image.width, image.height).getContext('2d')!;
        context.drawImage(image, 0, 0);
        const { data } = context.getImageData(0, 0, image.width, image.height);
        // A fully transparent pixel becomes '-'; otherwise the channel that holds 255 picks the
        // letter.
        const pixels = Array.from({ length: data.length / 4 }, (_, at) =>
          data[at * 4 + 3] === 0 ? '-' : 'rgb'[data.subarray(at * 4, at * 4 + 3).indexOf(255)],
        );
        return [pixels.join(''), delay, count];
      });
      return { outcome, frames: await Promise.all(shown) };
    }, file);

  // After the red frame, the second covers the left column, and its clear pixel lets red through:
  // grrr. Disposal 2 empties that column before the third frame, giving -b-b. Disposal 3 takes the
  // blue back, and the last frame reaches over the edge, so just its green corner lands: -r-g.
  const file = gifFile(2, 2, [
    { place: [0, 0, 2, 2], disposal: 1, delay: 5, pixels: [red, red, red, red] },
    { place: [0, 0, 1, 2], disposal: 2, delay: 0, pixels: [green, clear] },
    { place: [1, 0, 1, 2], disposal: 3, delay: 7, pixels: [blue, blue] },
    { place: [1, 1, 2, 2], disposal: 1, delay: 1, pixels: [green, blue, blue, blue] },
  ]);
  expect((await split(file)).frames).toEqual([
    ['rrrr', 50, 4],
    ['grrr', 0, 4],
    ['-b-b', 70, 4],
    ['-r-g', 10, 4],
  ]);
  expect(await split([...Buffer.from('no GIF')])).toEqual({ outcome: 'failed', frames: [] });
});
