/*
 * Checks the bar arithmetic of the stages with tables of small cases. Dragging is tested as a
 * chain, from pointer to width to stored values to spans.
 */
import { expect, it } from 'vitest';
import { clearStage, draggedWidth, heldSpans, stepStage, stretchStage } from './stages';

const STEP = 100;

it.each([
  ['to the next point', 0, 100, [2, 0, 0, 1], [1, 0, 0, 0]],
  ['past the next point', 0, 150, [3, 2, 0, 1], [2, 0, 0, 0]],
  ['nearly to the last point', 0, 279, [3, 3, 2, 1], [3, 0, 0, 0]],
  ['from the bottom to the release', 1, 130, [1, 3, 2, 1], [0, 2, 0, 0]],
  ['beyond the last point', 2, 400, [1, 0, 2, 1], [0, 0, 1, 0]],
  ['back to a tap', 0, 3, [1, 0, 0, 1], [0, 0, 0, 0]],
])('a stage dragged %s is held there', (_, point, pointer, stages, spans) => {
  // For a pointer at 279, the width exceeds 300 - 22 and snaps to 300. Then 1 + ceil(278 / 100)
  // gives a reach of 4, stored as 3, 3, 2.
  const stretched = stretchStage([1, 0, 0, 1], point, draggedWidth(point, pointer, STEP), STEP);
  expect(stretched).toEqual(stages);
  expect(heldSpans(stretched)).toEqual(spans);
});

it.each([
  [[3, 3, 2, 0], 0, [0, 0, 0, 0]],
  [[3, 2, 1, 0], 0, [0, 0, 1, 0]],
  [[1, 3, 2, 1], 1, [1, 0, 0, 1]],
  [[2, 2, 0, 0], 0, [0, 2, 0, 0]],
])('%j without point %i is %j', (stages, point, cleared) => {
  expect(clearStage(stages, point)).toEqual(cleared);
});

// Without clearing first, the first case would leave 3, 2, 2, 1, with a second bar at point 2.
it.each([
  [[3, 3, 2, 1], 0, 3, [3, 2, 0, 1]],
  [[3, 2, 2, 0], 0, 1, [1, 0, 2, 0]],
  [[1, 3, 2, 0], 1, 2, [1, 2, 0, 0]],
])('%j with point %i stepped back to a reach of %i is %j', (stages, point, reach, stepped) => {
  expect(stepStage(stages, point, reach)).toEqual(stepped);
});
