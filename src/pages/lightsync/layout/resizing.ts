import { clamp } from '#base/numbers';
import {
  boundsOf,
  MIN_HEIGHT,
  MIN_WIDTH,
  type Region,
  type Size,
  turnedSize,
  turnShares,
} from '../engine/region';
import { type Edge, footprintFit, type Point, regionFootprint } from './boxGeometry';

const MAX_SIDE = 800;
const smallest: Size = { width: MIN_WIDTH, height: MIN_HEIGHT };

const limited = ({ width, height }: Size): Size => ({
  width: clamp(width, MIN_WIDTH, MAX_SIDE),
  height: clamp(height, MIN_HEIGHT, MAX_SIDE),
});

/** Returns the size whose bounds are `width` × `height` after a turn by the rotation of `start`. */
function sizeWithin({ width, height }: Size, start: Region): Size {
  const { along, across } = turnShares(start.rotation);
  const determinant = along ** 2 - across ** 2;
  if (Math.abs(determinant) > 0.01) {
    return limited({
      width: (width * along - height * across) / determinant,
      height: (height * along - width * across) / determinant,
    });
  }
  // At 45° the bounds are square for all proportions, so keep the proportions of `start`.
  const scale = (width + height) / Math.SQRT2 / (start.width + start.height);
  return limited({ width: scale * start.width, height: scale * start.height });
}

/** Finds the largest value for which `fits` is true, by bisection. Returns `low` if there is none. */
function largest(low: number, high: number, fits: (value: number) => boolean): number {
  for (let round = 0; round < 25; round++) {
    const middle = (low + high) / 2;
    if (fits(middle)) low = middle;
    else high = middle;
  }
  return low;
}

/** Returns the region after an edge or corner of its bounds was dragged by `shift`. The opposite side stays. */
export function draggedEdge(start: Region, edge: Edge, shift: Point, container: Size): Region {
  const { rotation } = start;
  const bounds = boundsOf(start);
  const pull = (forward: string, backward: string) =>
    Number(edge.includes(forward)) - Number(edge.includes(backward));
  const pulls = { width: pull('e', 'w'), height: pull('s', 'n') };

  const placed = (size: Size): Region => {
    const { width, height } = turnedSize(size, rotation);
    const left = pulls.width < 0 ? bounds.x + bounds.width - width : bounds.x;
    const top = pulls.height < 0 ? bounds.y + bounds.height - height : bounds.y;
    return { ...size, rotation, x: left + (width - size.width) / 2, y: top + (height - size.height) / 2 };
  };
  const staysInside = (size: Size, axis: keyof Size) => {
    const { left, top, right, bottom } = regionFootprint(placed(size));
    const [near, far] = axis === 'width' ? [left, right] : [top, bottom];
    return pulls[axis] < 0 ? near >= 0 : far <= container[axis];
  };

  const wanted = {
    width: bounds.width + pulls.width * shift.x,
    height: bounds.height + pulls.height * shift.y,
  };
  let size = sizeWithin(wanted, start);
  for (const axis of ['width', 'height'] as const) {
    if (pulls[axis] === 0) continue;
    // Limit the region's own sides if a corner is dragged, but its bounding box if an edge is dragged.
    const isCorner = edge.length === 2;
    const [least, most] = [smallest, { width: MAX_SIDE, height: MAX_SIDE }].map(
      (limit) => (isCorner ? limit : turnedSize(limit, rotation))[axis],
    );
    const base = size;
    const sizeAt = (extent: number) =>
      isCorner ? { ...base, [axis]: extent } : sizeWithin({ ...wanted, [axis]: extent }, start);
    const fits = (extent: number) => staysInside(sizeAt(extent), axis);
    const extent = clamp((isCorner ? base : wanted)[axis], least!, most!);
    size = sizeAt(fits(extent) ? extent : largest(least!, extent, fits));
  }
  const fit = footprintFit(placed(size), container);
  return placed(limited({ width: fit * size.width, height: fit * size.height }));
}
