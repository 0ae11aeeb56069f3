/*
 * Checks how raw values become steps, limited travels and track positions, mainly where an end or
 * a limit lies between two steps.
 */
import { expect, test } from 'vitest';
import { fractionOf, toAllowedTravel, toStep, toTravelStep, travelLimit } from './geometry';

test.each([
  ['halves go up', 25, { min: 0, max: 100, step: 10 }, 30],
  ['counted from zero, not from the minimum', 26, { min: 25, max: 100, step: 25 }, 25],
  ['a maximum between two steps is not exceeded', 1, { min: 0, max: 1, step: 0.4 }, 1],
  ['a minimum between two steps holds', 50, { min: 50, max: 26000, step: 76 }, 76],
  ['nor is it undercut', 50, { min: 50, max: 26000, step: 200 }, 50],
])('steps: %s', (_, raw, range, value) => {
  // Compared with a tolerance, because `toStep` multiplies by the step without removing rounding
  // errors.
  expect(toStep(raw, range)).toBeCloseTo(value, 9);
});

const travel = { min: 0.1, max: 3.3, step: 0.2 };
test.each([
  ['steps from the minimum', 0.79, 0, 0.7],
  ['the ends attract', 3.22, 0, 3.3],
  ['the limit holds on the grid', 3.2, 0.4, 2.9],
  ['the limit holds between two steps', 3.2, 0.5, 2.7],
  ['a dead zone over the whole travel leaves the minimum', 2, 4, 0.1],
])('travel: %s', (_, raw, deadZone, value) => {
  // Exact, since travels pass through `tidy`. With dead zone 0.5 the limit is 2.8, which is 13.5
  // steps above 0.1, so the value falls back to step 13 at 2.7.
  expect(toAllowedTravel(raw, travel, travelLimit(travel, deadZone))).toBe(value);
});

test('a travel being dragged may enter the dead zone', () => {
  expect(toTravelStep(3.2, travel)).toBe(3.3);
});

test('positions stay on the track, also in an empty range', () => {
  const range = { min: 1, max: 3 };
  expect([0, 1, 2, 9].map((value) => fractionOf(value, range))).toEqual([0, 0, 0.5, 1]);
  // 0 / 0 gives NaN here, which has to become 0 rather than reach the drawing.
  expect(fractionOf(1, { min: 1, max: 1 })).toBe(0);
});
