/** Returns `low` if the limits cross (`low` > `high`). */
export const clamp = (value: number, low: number, high: number) => Math.max(low, Math.min(high, value));

/** Returns 0 for an empty list. */
export const mean = (values: readonly number[]) =>
  values.reduce((sum, value) => sum + value, 0) / values.length || 0;
