// The AI's program runs in the same worker as this code and may change `Math`: copy the functions before it runs.
export const { abs, ceil, floor, max, min, PI, round, sin, sqrt } = Math;

/** Like `clamp`, but NaN gives the lower bound. */
export function hold(value: number, low: number, high: number): number {
  if (value > high) return high;
  if (value > low) return value;
  return low;
}
