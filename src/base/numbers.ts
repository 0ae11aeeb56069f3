/** The value within the bounds. Where the bounds cross, the lower one wins. */
export const clamp = (value: number, low: number, high: number) => Math.max(low, Math.min(high, value));

/** 0 for no values. */
export const mean = (values: readonly number[]) =>
  values.reduce((sum, value) => sum + value, 0) / values.length || 0;
