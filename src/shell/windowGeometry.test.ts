/*
 * Checks the default window size on common displays, and that the window is centred in the work
 * area of a second display.
 */
import { expect, it } from 'vitest';
import { defaultBounds, defaultSize } from './windowGeometry';

// At 1440 × 900 the height decides: 675 / 830 × 1595 gives 1297. At 1280 × 1024 the width does.
it.each([
  [1366, 768, 1107, 576],
  [1440, 900, 1297, 675],
  [1920, 1080, 1557, 810],
  [1920, 1107, 1595, 830],
  [2560, 1440, 1595, 830],
  [1280, 1024, 1280, 666],
])('on a display of %d × %d the window is %d × %d', (displayWidth, displayHeight, width, height) => {
  const display = { width: displayWidth, height: displayHeight };
  expect(defaultSize(display)).toEqual({ width, height });
  const second = { x: 1920, y: -200, width: 2000, height: 1000 };
  const { x, y, ...size } = defaultBounds(display, second);
  expect(size).toEqual({ width, height });
  expect(Math.abs(x + width / 2 - 2920)).toBeLessThanOrEqual(1);
  expect(Math.abs(y + height / 2 - 300)).toBeLessThanOrEqual(1);
});
