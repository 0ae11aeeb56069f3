// A program shares its worker with the drawing code and may change `Math`, so its functions are taken before it runs.
export const { abs, ceil, floor, max, min, PI, round, sin, sqrt } = Math;

/** Like `clamp`, but NaN gives the lower bound. */
export function hold(value: number, low: number, high: number): number {
  if (value > high) return high;
  if (value > low) return value;
  return low;
}
