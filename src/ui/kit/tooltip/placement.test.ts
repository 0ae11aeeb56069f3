/*
 * Checks `placeTooltip` with one window and mostly one box, so that the expected numbers follow
 * from the trigger's corner alone.
 */
import { expect, it } from 'vitest';
import { placeTooltip, type TooltipSide } from './placement';

const frame = { width: 1000, height: 600 };
const box = { width: 200, height: 60 };

type Case = [why: string, side: TooltipSide, x: number, y: number, left: number, top: number, arrow: number];

// At x = 930 the trigger's middle is 940: the box wants left 840, gets 1000 - 200 - 8 = 792, and
// the arrow stands at 940 - 792 - 6 = 142. At x = 980 the arrow would need 192, but stops at 200 -
// 8 - 12 = 180.
it.each<Case>([
  ['beside the trigger', 'top', 500, 300, 410, 228, 94],
  ['beside the trigger', 'bottom', 500, 300, 410, 332, 94],
  ['beside the trigger', 'left', 500, 300, 288, 280, 24],
  ['beside the trigger', 'right', 500, 300, 532, 280, 24],
  ['held in the window, over the trigger', 'top', 500, 2, 410, 8, 94],
  ['pushed inward, its arrow at the trigger', 'bottom', 930, 300, 792, 332, 142],
  ['pushed inward, its arrow at the last place', 'bottom', 980, 300, 792, 332, 180],
])('stands %s (%s)', (_, side, x, y, left, top, arrow) => {
  const trigger = { left: x, top: y, width: 20, height: 20 };
  expect(placeTooltip(side, trigger, box, frame)).toEqual({ left, top, arrow });
});

it('keeps the arrow on a box that is narrower than its margins', () => {
  const trigger = { left: 500, top: 300, width: 20, height: 20 };
  // The arrow's upper limit, 20 - 8 - 12 = 0, is below its lower limit of 8 here: the lower one
  // must win.
  expect(placeTooltip('top', trigger, { width: 20, height: 60 }, frame).arrow).toBe(8);
});
