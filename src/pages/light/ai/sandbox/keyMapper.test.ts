/*
 * Checks the averaging and resizing kernels on small bitmaps, then the mapping from canvas to keys
 * that builds on them. The bitmaps come from a function of x and y, so the expected colours can be
 * worked out by hand.
 */
import { expect, it } from 'vitest';
import { keyBox } from '#tests/support/ai';
import { type Area, areaGammaAverage, boxAverage, lanczosResize, type Rgba } from './kernels';
import { downsampleCanvasFrames } from './keyMapper';

function bitmap(width: number, height: number, pixelAt: (x: number, y: number) => Rgba) {
  const pixels = Array.from({ length: width * height }, (_, at) =>
    pixelAt(at % width, Math.floor(at / width)),
  );
  return { width, height, pixels: new Uint8ClampedArray(pixels.flat()) };
}

// The area from 0.5 to 1.5 is half black and half red: half the linear light of red is byte 188.
// The plain average takes in whole pixels 0 to 2, hence 255 / 3 = 85. Invisible green has weight 0
// in the first average, but full weight in the plain one. An area right of the bitmap gives opaque
// black.
it.each<[Area, Rgba, Rgba]>([
  [
    [0, 0, 1, 1],
    [0, 0, 0, 255],
    [128, 0, 0, 255],
  ],
  [
    [0.5, 0, 1.5, 1],
    [188, 0, 0, 255],
    [85, 85, 0, 170],
  ],
  [
    [1, 0, 3, 1],
    [255, 0, 0, 128],
    [128, 128, 0, 128],
  ],
  [
    [2, 0, 9, 9],
    [0, 0, 0, 0],
    [0, 255, 0, 0],
  ],
  [
    [5, 0, 6, 1],
    [0, 0, 0, 255],
    [0, 0, 0, 255],
  ],
])('averages %j of black, red and invisible green', (area, inLinearLight, plain) => {
  const row = bitmap(3, 1, (x) => [x === 1 ? 255 : 0, x === 2 ? 255 : 0, 0, x === 2 ? 0 : 255]);
  expect([areaGammaAverage(row, area), boxAverage(row, area)]).toEqual([inLinearLight, plain]);
});

it('resizes a slope to its values at the centres of the new pixels', () => {
  const { pixels } = lanczosResize(
    bitmap(16, 8, (x, y) => [x * 10, y * 20, 7, 255]),
    2,
    1,
  );
  // The new centres lie at x = 3.5 and 11.5 and at y = 3.5, hence 35, 115 and 70.
  expect([...pixels]).toEqual([35, 70, 7, 255, 115, 70, 7, 255]);
});

it('places keys by their centres, and an extra row on the last one', () => {
  const frame = { ...bitmap(30, 20, (x, y) => [x < 10 ? 255 : 0, y < 10 ? 0 : 255, 0, 255]), delay: 3 };
  const layout = [
    keyBox('corner', {}),
    keyBox('between', { nx: 0.25 }),
    keyBox('extra', { nx: 1, ny: 1.05 }),
  ];
  const colours = (['area_gamma', 'box', 'lanczos'] as const).map((algorithm) =>
    downsampleCanvasFrames([frame], layout, 2, 3, algorithm)[0]?.allKey.map(({ rgb }) => rgb),
  );
  // `nx` 0.25 is column 0.5, so its cell covers x from 5 to 15: half red. Lanczos has no cell
  // there and rounds to column 1, which is black.
  expect(colours).toEqual([
    [0xff0000, 0xbc0000, 0x00ff00],
    // The box is 11 pixels wide and high, since both ends are included.
    [0xe81700, 0x741700, 0x00ff00],
    [0xff0000, 0x000000, 0x00ff00],
  ]);
});
