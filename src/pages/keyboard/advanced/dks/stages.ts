/**
 * What a combination does at each point of a stroke: at the trigger point on the way down, on reaching the bottom, on
 * leaving the bottom, and at the trigger point on the way up. 0 is nothing, 1 a tap, 2 held until the next point. 3 is
 * held beyond the next point, whose value is then 2 or 3 and says how much longer.
 */
export type Stages = readonly number[];

export const POINTS = [0, 1, 2, 3] as const;
export const LAST = 3;

/** Width of a bar that covers a single point, in pixels. */
export const DOT = 22;

/** Returns for each point how many points further its bar reaches. */
export function heldSpans(stages: Stages): number[] {
  const [first = 0, second = 0, third = 0] = stages.map((stage) => (stage === 2 ? 1 : 0));
  if (stages[0] === 3) return stages[1] === 3 ? [3, 0, 0, 0] : [2, 0, third, 0];
  return stages[1] === 3 ? [first, 2, 0, 0] : [first, second, third, 0];
}

/** Removes the bar that starts at a point, with its values at the later points that it covers. */
export function clearStage(stages: Stages, point: number): number[] {
  const cleared = [...stages];
  cleared[point] = 0;
  for (let next = point; stages[next] === 3 && next < LAST - 1; next++) {
    if ((stages[next + 1] ?? 0) >= 2) cleared[next + 1] = 0;
  }
  return cleared;
}

/** Returns the width of a bar while it is dragged. Close to the last point, the bar snaps to it. */
export function draggedWidth(point: number, width: number, step: number): number {
  const longest = (LAST - point) * step;
  if (width <= DOT) return DOT;
  return width > longest - DOT ? longest : width;
}

/** Values to store for bars of one to four points. A bar of several points doesn't change its last point's value. */
const marks: readonly Stages[] = [[1], [2], [3, 2], [3, 3, 2]];

/**
 * Makes the bar at `point` cover `reach` points, and returns the new stages. 0 removes the bar, 1 makes it a tap.
 * Points that a shorter bar no longer covers keep their values.
 */
export function withReach(stages: Stages, point: number, reach: number): number[] {
  const own = marks[reach - 1];
  return own ? stages.toSpliced(point, own.length, ...own) : clearStage(stages, point);
}

/** Like `withReach`, but clears the points that a shorter bar no longer covers: they would become a second bar. */
export const stepStage = (stages: Stages, point: number, reach: number): number[] =>
  withReach(clearStage(stages, point), point, reach);

/** Returns the stages after the bar at `point` was dragged to a width in pixels. */
export const stretchStage = (stages: Stages, point: number, width: number, step: number): number[] =>
  withReach(stages, point, 1 + Math.min(LAST - point, Math.ceil((width - DOT) / step)));
