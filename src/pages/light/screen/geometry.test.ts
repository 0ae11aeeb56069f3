/*
 * Checks the pure calculations behind the board's zoom, the preview size and the placement of an
 * imported picture, without rendering anything.
 */
import { expect, it } from 'vitest';
import { panned, zoomed } from './boardView';
import { afterWheel, fitted, previewSize } from './importPlacement';

it('the board zooms from 1 to 5 and never uncovers its frame', () => {
  const closest = { scale: 5, x: -4, y: 0 };
  // `toBe` requires the same object: a step beyond 5 returns the view unchanged.
  expect(zoomed(closest, 1, { x: 0.1, y: 0.1 })).toBe(closest);
  // At scale 5, offsets stop at 1 - 5 = -4.
  expect(panned(closest, { x: -0.5, y: -20 })).toEqual({ scale: 5, x: -4, y: -4 });
  expect(zoomed({ scale: 2, x: -1, y: -0.2 }, -1, { x: 0.3, y: 0.8 })).toEqual({ scale: 1, x: 0, y: 0 });
});

it.each([
  [7, 7, 105, 105],
  [128, 128, 384, 384],
  [80, 160, 200, 400],
  [428, 142, 856, 284],
  [320, 240, 533, 400],
  [142, 428, 133, 400],
])('a screen of %i × %i is previewed at %i × %i', (w, h, ...shown) => {
  // This window leaves 1040 × 400, so 320 × 240, doubled to 640 × 480, shrinks to 533 × 400.
  const preview = previewSize({ w, h }, { w: 1280, h: 720 });
  expect([preview.w, preview.h].map(Math.round)).toEqual(shown);
});

it.each([
  [5, -100, { zoom: 20, x: -50, y: 0 }],
  [20, -100, { zoom: 30, x: -100, y: -25 }],
  [20, 100, { zoom: 2, x: 40, y: 45 }],
  [3, 1, { zoom: 10, x: 0, y: 25 }],
])('%i turns of the wheel by %i centre an import anew', (turns, deltaY, placement) => {
  // Starts off centre, so a `deltaY` of 1 visibly recentres without zooming.
  const fit = { x: 7, y: 7, w: 100, h: 50 };
  let now = fitted(fit);
  for (let turn = 0; turn < turns; turn++) now = afterWheel(now, deltaY, fit, { w: 100, h: 100 });
  expect(now).toEqual(placement);
});
