import { clamp } from '#base/numbers';
import type { Point } from './strokes';

/**
 * Zoom and offset of the canvas within the board's frame. Every length here is a share of the frame's side, which
 * changes with the window.
 */
export interface BoardView extends Point {
  readonly scale: number;
}

export const wholeBoard: BoardView = { scale: 1, x: 0, y: 0 };

const MAX_SCALE = 5;

/** The canvas always covers the frame. */
const within = ({ scale, x, y }: BoardView): BoardView => ({
  scale,
  x: clamp(x, 1 - scale, 0),
  y: clamp(y, 1 - scale, 0),
});

export const panned = (view: BoardView, by: Point): BoardView =>
  within({ ...view, x: view.x + by.x, y: view.y + by.y });

/** One step in or out. What is under the pointer, given from the frame's corner, stays there as far as it can. */
export function zoomed(view: BoardView, step: 1 | -1, pointer: Point): BoardView {
  const scale = view.scale + step;
  if (scale < 1 || scale > MAX_SCALE) return view;
  const offset = (axis: keyof Point) => pointer[axis] - ((pointer[axis] - view[axis]) / view.scale) * scale;
  return within({ scale, x: offset('x'), y: offset('y') });
}

/** Whether a point of the canvas, given from its own corner, is in view. */
export const isInView = ({ scale, x, y }: BoardView, point: Point): boolean =>
  [x + scale * point.x, y + scale * point.y].every((place) => place >= 0 && place <= 1);
