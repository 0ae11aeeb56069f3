import { expect, it } from 'vitest';
import { defaultBounds, defaultSize } from './windowGeometry';

it.each([
  [768, 1107, 576],
  [900, 1297, 675],
  [1080, 1557, 810],
  [1107, 1595, 830],
  [1440, 1595, 830],
])('on a display of height %d the window is %d × %d', (displayHeight, width, height) => {
  expect(defaultSize(displayHeight)).toEqual({ width, height });
  const second = { x: 1920, y: -200, width: 2000, height: 1000 };
  const { x, y, ...size } = defaultBounds(displayHeight, second);
  expect(size).toEqual({ width, height });
  expect(Math.abs(x + width / 2 - 2920)).toBeLessThanOrEqual(1);
  expect(Math.abs(y + height / 2 - 300)).toBeLessThanOrEqual(1);
});
