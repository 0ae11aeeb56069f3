// Programs share the worker with this code and may change `Math`, so its functions are taken before any of them runs.
export const { abs, ceil, floor, max, min, PI, round, sin, sqrt } = Math;

/** Like `clamp`, but NaN gives the lower bound. */
export const hold = (value: number, low: number, high: number) => {
  if (value > high) return high;
  if (value > low) return value;
  return low;
};
