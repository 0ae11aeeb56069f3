import { clamp } from '#base/numbers';
import type { Point } from './strokes';

/** Zoom and offset of the canvas within the board's frame. All lengths here are displayed pixels. */
export interface BoardView extends Point {
  readonly scale: number;
}

interface Frame {
  readonly width: number;
  readonly height: number;
}

export const wholeBoard: BoardView = { scale: 1, x: 0, y: 0 };

const MAX_SCALE = 5;

/** The canvas always covers the frame. */
const within = ({ scale, x, y }: BoardView, { width, height }: Frame): BoardView => ({
  scale,
  x: clamp(x, width - width * scale, 0),
  y: clamp(y, height - height * scale, 0),
});

export const panned = (view: BoardView, by: Point, frame: Frame): BoardView =>
  within({ ...view, x: view.x + by.x, y: view.y + by.y }, frame);

/** One step in or out. What is under the pointer, given from the frame's corner, stays there as far as it can. */
export function zoomed(view: BoardView, step: 1 | -1, pointer: Point, frame: Frame): BoardView {
  const scale = view.scale + step;
  if (scale < 1 || scale > MAX_SCALE) return view;
  const offset = (axis: keyof Point) => pointer[axis] - ((pointer[axis] - view[axis]) / view.scale) * scale;
  return within({ scale, x: offset('x'), y: offset('y') }, frame);
}
