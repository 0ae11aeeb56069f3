/*
 * Checks the default scale between its limits and at both of them.
 */
import { expect, it } from 'vitest';
import { viewportScale } from './useViewportScale';

// 830 / 1080 gives 0.7685, less than 1595 / 1920; a pixel ratio of 2 halves it to below 0.75.
it.each([
  [1595, 830, 1, 0.7685],
  [1595, 830, 2, 0.75],
  [3840, 2160, 1, 1.25],
])(
  'a window of %i × %i at pixel ratio %i scales by %f',
  (innerWidth, innerHeight, devicePixelRatio, scale) => {
    expect(viewportScale({ innerWidth, innerHeight, devicePixelRatio })).toBeCloseTo(scale, 4);
  },
);
