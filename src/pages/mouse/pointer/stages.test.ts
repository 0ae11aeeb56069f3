/*
 * Checks the DPI stage functions as plain calculations, without a mouse or React. The helper
 * `stages` builds lists whose colours reveal where each stage came from, and the shared `rules`
 * describe a model with five stages. Refusals are compared as the text keys that the functions
 * return.
 */
import { expect, it } from 'vitest';
import {
  dpiRules,
  editStage,
  existingStage,
  fitted,
  resetStages,
  type Stages,
  selectStage,
  stageAfterSkip,
  stepAt,
  switchStage,
} from './stages';

/**
 * The minimum of 0 is raised to `delt`, so a stage that is on has at least 50. The threshold
 * becomes 24000 / 2 = 12000.
 */
const rules = dpiRules({
  dpi: { count: 5, min: 0, max: 24000, delt: 50 },
  other: { defaultDPI: [800, 1600, 3200, 0, 0], defaultCurrentDPI: 1 },
});

/** Uses the index of each stage as its colour, to tell the stages apart. */
const stages = (values: readonly number[], currentDpiIndex = 0): Stages => ({
  dpiList: values.map((x, rgb) => ({ x, y: x, rgb })),
  currentDpiIndex,
});

/**
 * Stages 0, 2 and 4 are on and 2 is active, which leaves gaps to switch on and neighbours to fall
 * back to.
 */
const some = stages([400, 0, 900, 0, 5000], 2);

// Stage 3 has a default of 0, which would mean "off", so switching it on gives the minimum of 50.
it.each([
  [
    'on takes the default and activates',
    switchStage(some, 1, true, rules),
    stages([400, 1600, 900, 0, 5000], 1),
  ],
  ['on is never 0', switchStage(some, 3, true, rules), stages([400, 0, 900, 50, 5000], 3)],
  ['off leaves the active stage', switchStage(some, 0, false, rules), stages([0, 0, 900, 0, 5000], 2)],
  [
    'the active one off activates the first',
    switchStage(some, 2, false, rules),
    stages([400, 0, 0, 0, 5000], 0),
  ],
  ['the last one stays on', switchStage(stages([0, 800], 1), 1, false, rules), '至少需要一个DPI'],
  ['an edit does not activate', editStage(some, 4, { x: 100, y: 100 }), stages([400, 0, 900, 0, 100], 2)],
  ['off is not edited', editStage(some, 1, { rgb: 7 }), '请开启DPI后设置'],
  ['off is not selected', selectStage(some, 1), '请开启DPI后设置'],
  [
    'a reset cuts and keeps colours',
    resetStages(stages([1, 2, 3, 4, 5, 6]), rules),
    stages([800, 1600, 3200, 0, 0], 1),
  ],
  ['unread stages are not reset', resetStages(stages([]), rules), stages([])],
])('%s', (_, outcome, expected) => expect(outcome).toEqual(expected));

// The third added stage takes its colour from the first added one, so the colours repeat as 0, 1,
// 0, 1, 0.
it('a short list is padded with stages that are off, in the colours of the first ones', () => {
  const padded = fitted(stages([400, 800]).dpiList, rules);
  expect(padded.map(({ x, rgb }) => `${x} ${rgb}`)).toEqual(['400 0', '800 1', '0 0', '0 1', '0 0']);
});

it('the step doubles from the threshold on, which is half the range unless the model names one', () => {
  const named = dpiRules({ other: { dpiDoubleStartValue: 4000 } });
  expect([stepAt(11950, rules), stepAt(12000, rules), stepAt(3950, named), stepAt(4000, named)]).toEqual([
    50, 100, 50, 100,
  ]);
});

// The direction decides the search: from 4 to 3 it goes down to 2, from 2 to 3 up to 4. Past
// either end, it stays at the outermost stage that is on.
it.each([
  [4, 5, 4],
  [4, 3, 2],
  [2, 3, 4],
  [1, 0, 1],
  [4, 1, 1],
])('with stages 1, 2 and 4 on, a step from %i to %i ends on %i', (previous, reported, expected) => {
  expect(stageAfterSkip(stages([0, 400, 800, 0, 1600, 0], reported), previous)).toBe(expected);
});

// Index 0 exists and is kept although it is off. Index 4 equals the length and wraps to the first
// stage on; 7 lies further out and gives the last.
it.each([
  [0, 0],
  [4, 1],
  [7, 2],
])('of four stages, number %i is taken for %i', (index, expected) => {
  expect(existingStage(stages([0, 400, 800, 0], index))).toBe(expected);
});
