/*
 * Checks that short numbers are padded, bits above 0xffffff are dropped, and both input forms give
 * the same result.
 */
import { expect, it } from 'vitest';
import { colorIntToHex, colorToRgba } from './colours';

it('colours are written as style sheets take them', () => {
  expect([0, 255, 0x58baa8, 0xff00ff00].map(colorIntToHex)).toEqual([
    '#000000',
    '#0000ff',
    '#58baa8',
    '#00ff00',
  ]);
  for (const colour of [0x58baa8, '#58BAA8']) expect(colorToRgba(colour, 0.5)).toBe('rgba(88,186,168,0.5)');
});
