/*
 * Checks how typed text becomes a number, and how a number is fitted to a range and a step.
 */
import { expect, it } from 'vitest';
import { onGrid, readDecimal, readWhole } from './numbers';

// "1.234.567" loses both marks as a whole number; as a decimal one, parsing stops at the second
// point.
it.each([
  ['0', 0, 0],
  ['12ms', 12, 12],
  ['-1.5', -1, -1.5],
  ['1,25 mm', 1, 1.25],
  ['1,600', 1600, 1.6],
  ['1.234.567', 1234567, 1.234],
  ['0.625', 0, 0.625],
  ['.456', 0, 0.456],
  ['１，７', 1, 1.7],
  ['-۱٫۶', -1, -1.6],
  ['١٬٢٣٤', 1234, 1.234],
  ['ー1。5', -1, -1.5],
  ['', undefined, undefined],
  ['mm', undefined, undefined],
])('"%s" reads %s as a whole number and %s as a decimal one', (text, whole, decimal) => {
  expect([readWhole(text), readDecimal(text)]).toEqual([whole, decimal]);
});

// Rounding can leave the range, so the limits apply twice: 999 becomes 970, then 1000, then 970
// again.
it.each([
  [70000, { min: 1, max: 65535 }, undefined, 65535],
  [149, { min: 50, max: 52000 }, 100, 100],
  [30, { min: 30, max: 970 }, 100, 30],
  [999, { min: 30, max: 970 }, 100, 970],
])('takes %i in the range %o with step %s as %i', (typed, range, step, value) => {
  expect(onGrid(typed, range, step)).toBe(value);
});
