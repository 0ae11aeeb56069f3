/**
 * What a combination does at the four points of a stroke: pressed past the trigger point, at the bottom, rising from
 * the bottom, released past the trigger point. 0 is nothing, 1 a tap, 2 held until the next point, 3 held on past the
 * next point, which carries 2 or 3 in turn.
 */
export type Stages = readonly number[];

export const POINTS = [0, 1, 2, 3] as const;
export const LAST = 3;

/** Size of a stage that isn't held, in pixels. */
export const DOT = 22;

/** How many points further each stage is drawn to be held. */
export function heldSpans(stages: Stages): number[] {
  const [first = 0, second = 0, third = 0] = stages.map((stage) => (stage === 2 ? 1 : 0));
  if (stages[0] === 3) return stages[1] === 3 ? [3, 0, 0, 0] : [2, 0, third, 0];
  return stages[1] === 3 ? [first, 2, 0, 0] : [first, second, third, 0];
}

/** Takes the stage away, and with it the marks of the points that it was held across. */
export function clearStage(stages: Stages, point: number): number[] {
  const cleared = [...stages];
  cleared[point] = 0;
  for (let next = point; stages[next] === 3 && next < LAST - 1; next++) {
    if ((stages[next + 1] ?? 0) >= 2) cleared[next + 1] = 0;
  }
  return cleared;
}

/** Width of a bar under the pointer. Near the last point it goes all the way. */
export function draggedWidth(point: number, width: number, step: number): number {
  const longest = (LAST - point) * step;
  if (width <= DOT) return DOT;
  return width > longest - DOT ? longest : width;
}

/** What a bar of one to four points leaves at them. */
const marks: readonly Stages[] = [[1], [2], [3, 2], [3, 3, 2]];

/**
 * The stages after one was made to reach over so many points: 0 takes it away, 1 is a tap. Later points keep what they
 * had when it got shorter.
 */
export function withReach(stages: Stages, point: number, reach: number): number[] {
  const own = marks[reach - 1];
  return own ? stages.toSpliced(point, own.length, ...own) : clearStage(stages, point);
}

/** The same for arrow keys. What a shorter bar gives up is emptied, or a step back would only cut the bar in two. */
export const stepStage = (stages: Stages, point: number, reach: number): number[] =>
  withReach(clearStage(stages, point), point, reach);

/** The stages after a bar was left at a width. */
export const stretchStage = (stages: Stages, point: number, width: number, step: number): number[] =>
  withReach(stages, point, 1 + Math.min(LAST - point, Math.ceil((width - DOT) / step)));
