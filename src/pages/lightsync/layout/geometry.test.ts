/*
 * Checks the layout geometry with worked numbers: footprints, grips, rotation, resizing limits and
 * the menu's side. Most cases share one box and one container, so changing either shifts many
 * expected values.
 */
import { expect, test } from 'vitest';
import { boundsOf, type Region } from '../engine/region';
import {
  clampRegionIntoContainer,
  draggedRotation,
  edges,
  gripAt,
  menuSide,
  regionFitsContainer,
  regionFootprint,
} from './boxGeometry';
import { draggedEdge } from './resizing';

const container = { width: 1000, height: 500 };
const box: Region = { x: 300, y: 200, width: 315, height: 90, rotation: 0 };
/**
 * Adding 0 turns -0 into 0, which `toEqual` tells apart.
 */
const rounded = (values: object) => Object.values(values).map((value) => Math.round(value) + 0);

test('the footprint takes in the tab and the buttons, which turn with the box', () => {
  // The buttons add 32 on the right, the tab 24 above, and there is 1 more below: 615 + 32 = 647,
  // 200 - 24 = 176, 290 + 1 = 291.
  expect(rounded(regionFootprint(box))).toEqual([300, 176, 647, 291]);
  expect(rounded(regionFootprint({ ...box, rotation: 180 }))).toEqual([268, 199, 615, 314]);
  expect(clampRegionIntoContainer({ ...box, x: 900, y: -40 }, container)).toEqual({ x: 653, y: 24 });
  const fitsUpright = (width: number) => regionFitsContainer({ ...box, width, rotation: 90 }, container);
  // Upright, the width plus 32 has to fit into 500: 467 gives 499 and 469 gives 501.
  expect([fitsUpright(467), fitsUpright(469)]).toEqual([true, false]);
});

test.each([
  [16, 16, 'nw'],
  [17, 16, 'n'],
  [100, 80, 'se'],
  [84, 40, 'e'],
  [17, 17, 'move'],
  [50, -1, undefined],
])('a press at %i, %i takes hold of %s', (x, y, grip) => {
  expect(gripAt({ x, y }, { width: 100, height: 80 })).toBe(grip);
});

test('turning goes on past a half turn', () => {
  const start = { x: -50, y: -50, width: 100, height: 100, rotation: 91 };
  // The pointer goes from 0° to 90° around the centre at 0, 0, and 91 + 90 = 181 wraps to -179.
  expect(draggedRotation(start, { x: 10, y: 0 }, { x: 0, y: 10 })).toBe(-179);
});

test.each([
  ['e', 40, 99, container, [300, 200, 355, 90]],
  ['nw', 999, 999, container, [525, 230, 90, 60]],
  ['w', -999, 0, container, [0, 200, 615, 90]],
  ['n', 0, -999, container, [300, 24, 315, 266]],
  ['se', 999, 999, container, [300, 200, 668, 299]],
  ['se', 999, 999, { width: 2000, height: 2000 }, [300, 200, 800, 800]],
] as const)('dragging %s by %i, %i stops at the limits', (edge, dx, dy, room, expected) => {
  // The expected values show a smallest size of 90 × 60 and a largest of 800 × 800. Otherwise the
  // footprint sets the limit: dragging `se` ends at width 1000 - 32 - 300 = 668 and height 500 - 1
  // - 200 = 299.
  const { x, y, width, height } = draggedEdge(box, edge, { x: dx, y: dy }, room);
  expect(rounded([x, y, width, height])).toEqual(expected);
});

test.each([0, 20, 45, 90, -135])('at %i° the far sides stay, however an edge is dragged', (rotation) => {
  const start = { ...box, rotation };
  const before = boundsOf(start);
  for (const edge of edges) {
    const farSides = ({ x, y, width, height }: typeof before) =>
      [edge.includes('w') ? x + width : x, edge.includes('n') ? y + height : y].map((at) => at.toFixed(2));
    for (const distance of [-900, -15, 15, 900]) {
      const region = draggedEdge(start, edge, { x: distance, y: distance / 2 }, container);
      expect(farSides(boundsOf(region)), `${edge} by ${distance}`).toEqual(farSides(before));
      // The box starts with 315 + 90 = 405, so a short drag has to change its size and can't pass
      // by doing nothing.
      if (Math.abs(distance) === 15) expect(region.width + region.height).not.toBeCloseTo(405);
      if (Math.abs(rotation % 90) === 45 && Math.abs(distance) === 15) {
        // At odd multiples of 45° the proportions are kept: 315 / 90 = 3.5.
        expect(region.width / region.height).toBeCloseTo(3.5);
      }
    }
  }
});

test.each([
  [{ left: 300, top: 176, right: 647, bottom: 291 }, 'right'],
  [{ left: 650, top: 176, right: 1000, bottom: 291 }, 'bottom'],
  [{ left: 650, top: 380, right: 1000, bottom: 500 }, 'left'],
  [{ left: 20, top: 380, right: 1000, bottom: 500 }, 'top'],
  [{ left: 60, top: 0, right: 940, bottom: 500 }, 'left'],
])('the menu of a box at %o opens at its %s', (footprint, side) => {
  // A side needs the menu's size plus a gap of 8. In the last case none has that; left and right
  // tie at 60, and the later one, left, wins.
  expect(menuSide(footprint, { width: 116, height: 124 }, container)).toBe(side);
});
