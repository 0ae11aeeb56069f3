import { clamp } from '#base/numbers';
import type { Point } from './strokes';

/** Zoom and offset of the canvas within its frame. All lengths here are fractions of the frame's width or height. */
export interface BoardView extends Point {
  readonly scale: number;
}

export const wholeBoard: BoardView = { scale: 1, x: 0, y: 0 };

const MAX_SCALE = 5;

/** Limits the offset so that the canvas always covers the whole frame. */
const within = ({ scale, x, y }: BoardView): BoardView => ({
  scale,
  x: clamp(x, 1 - scale, 0),
  y: clamp(y, 1 - scale, 0),
});

export const panned = (view: BoardView, by: Point): BoardView =>
  within({ ...view, x: view.x + by.x, y: view.y + by.y });

/** Zooms one step in or out around the pointer, whose position is relative to the frame. */
export function zoomed(view: BoardView, step: 1 | -1, pointer: Point): BoardView {
  const scale = view.scale + step;
  if (scale < 1 || scale > MAX_SCALE) return view;
  const offset = (axis: keyof Point) => pointer[axis] - ((pointer[axis] - view[axis]) / view.scale) * scale;
  return within({ scale, x: offset('x'), y: offset('y') });
}

/** Whether a point of the canvas is visible. `point` is relative to the canvas, from 0 to 1. */
export const isInView = ({ scale, x, y }: BoardView, point: Point): boolean =>
  [x + scale * point.x, y + scale * point.y].every((place) => place >= 0 && place <= 1);
