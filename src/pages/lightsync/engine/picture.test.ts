import { expect, test } from 'vitest';
import { colourGridOf } from '#services/capture/colourGrid';
import { advanceCycle, cycleStart } from './colourCycle';
import { centred, keptInside, type Region, resized, rotated } from './region';
import { cropToAspectRatio, screenRatioOptions } from './screenRatios';
import { effects, fitted } from './spectrumShapes';
import { getWin11Color } from './windowsLamps';

const area = { x: 10, y: 20, width: 300, height: 100 };
const bands = (count: number, valueAt: (band: number) => number) =>
  Array.from({ length: count }, (_, band) => valueAt(band));

test.each([
  [32, [31, 30, 29], [27, 28]],
  [41, [32, 31, 30, 29], [27, 28, 37, 38, 39, 40, 36, 35, 34, 33]],
])('the bars of %i bands have the highest ones at their sides', (count, left, right) => {
  const bars = effects.spectrum(
    bands(count, (band) => band + 1),
    { ...area, height: 1 },
  );
  const order = bars.map((bar) => ('height' in bar ? bar.height - 1 : NaN));
  expect(order).toEqual([...left, ...bands(27, (band) => band), ...right]);
});

// Band 0 belongs to the low group and band 9 to the middle one. Band 8 belongs to none.
const twoTones = bands(32, (band) => ({ 0: 0.25, 8: 0.125, 9: 0.375 })[band] ?? 0);

test.each([
  ['circle', twoTones, [{ x: 160, y: 70, radius: 75 }]],
  ['matrix', twoTones, [{ x: 10, y: 20, width: 187.5, height: 100 }]],
  ['matrix', [0.5], [{ width: 300 }]],
  [
    'tripleCircle',
    twoTones,
    [
      { x: 60, radius: expect.closeTo(22.5) },
      { x: 160, radius: 18.75 },
    ],
  ],
  ['tripleCircle', bands(41, () => 1), [{ radius: 50 }, { radius: 50 }, { x: 260, radius: 50 }]],
  [
    'triangle',
    twoTones,
    [
      { x: 10, y: 100, width: 100 },
      { x: 110, height: expect.closeTo(48.75) },
    ],
  ],
  [
    'jungle',
    [0, 0.5, 1],
    [
      { x: 10, width: 150, height: 25 },
      { x: 160, height: 100 },
    ],
  ],
] as const)('%s draws its levels (case %#)', (effect, values, shapes) => {
  expect(effects[effect](values, area)).toMatchObject(shapes);
  expect(
    effects[effect](
      bands(41, () => 0),
      area,
    ),
  ).toEqual([]);
});

test('the colours come round after 765 frames; a wide picture is fitted to the width', () => {
  const after = (frames: number, speed: number) =>
    bands(frames, () => speed).reduce((cycle, step) => advanceCycle(cycle, step), cycleStart);
  expect([after(256, 1).channels, after(765, 1), after(26, 10).channels]).toEqual([
    [0, 254, 1],
    cycleStart,
    [0, 255, 0],
  ]);
  expect(fitted(60, 10, area)).toEqual({ x: 10, y: 45, width: 300, height: 50 });
});

test('each ratio crops the middle of the screen', () => {
  const crops = screenRatioOptions.map(({ value }) =>
    Object.values(cropToAspectRatio(1920, 1080, value)).join(' '),
  );
  expect(crops).toEqual([
    '0 0 1920 1080',
    '0 0 1920 1080',
    '96 0 1728 1080',
    '240 0 1440 1080',
    '420 0 1080 1080',
    '220 0 1480 1080',
    '0 21 1920 1038',
    '0 132 1920 817',
  ]);
});

test('transparency darkens a colour, also on its way to a lamp', () => {
  const grid = colourGridOf([...bands(4 * 125, () => 0), 200, 100, 50, 128]);
  expect(grid.slice(-3).map(Math.round)).toEqual([100, 50, 25]);
  const lamp = {
    pos: { x: 1, y: 0.9 },
    lampIndex: 7,
    redLevelCount: 255,
    greenLevelCount: 10,
    blueLevelCount: 1,
  };
  expect(getWin11Color(grid, lamp)).toEqual({ lampIndex: 7, color: { r: 100, g: 2, b: 0, a: 255 } });
});

const canvas = { width: 1000, height: 500 };
const box: Region = { x: 300, y: 200, width: 315, height: 90, rotation: 0 };
const upright = { ...box, rotation: 90 };

test.each([
  ['has a least size', resized(box, { width: 10, height: 10 }, canvas), { width: 90, height: 60 }],
  [
    'shrinks to the free room',
    resized(box, { width: 2000, height: 600 }, canvas),
    { x: 0, width: 968, height: 290 },
  ],
  ['is centred in the free room', centred(box, canvas), { x: 327, y: 217 }],
  ['leaves room for its tab', keptInside({ ...box, x: -50, y: 0 }, canvas), { x: 0, y: 24 }],
  [
    'may overhang when upright',
    keptInside({ ...upright, x: -999, y: 999 }, canvas),
    { x: expect.closeTo(-112.5), y: expect.closeTo(297.5) },
  ],
  ['keeps its upper left in a small canvas', keptInside(box, { width: 100, height: 50 }), { x: 0, y: 24 }],
  ['refuses a turn without room', rotated({ ...box, width: 600 }, 90, canvas), { rotation: 0 }],
  [
    'is free before the canvas is measured',
    resized(box, { width: 2000, height: 600 }, { width: 0, height: 0 }),
    { x: 300, width: 2000 },
  ],
])('a region %s', (_, region, expected) => {
  expect(region).toMatchObject(expected);
});
