/*
 * Checks how typed text is read, limited to the range and rounded to the step.
 */
import { expect, it } from 'vitest';
import { settleTyped } from './wholeNumbers';

// In the last row, 999 is first limited to 970, then rounded to 1000, then limited again.
it.each([
  ['0', { min: 0, max: 65535 }, undefined, 0],
  ['', { min: 0, max: 65535 }, undefined, 1],
  ['12ms', undefined, undefined, 12],
  ['-1.5', undefined, undefined, -1],
  ['70000', { min: 1, max: 65535 }, undefined, 65535],
  ['149', { min: 50, max: 52000 }, 100, 100],
  ['30', { min: 30, max: 970 }, 100, 30],
  ['999', { min: 30, max: 970 }, 100, 970],
])('takes "%s" in the range %o with step %s as %i', (text, range, step, value) => {
  expect(settleTyped(text, range, step)).toBe(value);
});
