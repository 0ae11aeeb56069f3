/**
 * Limits a number to a range; if `low` exceeds `high`, `low` wins.
 */
export const clamp = (value: number, low: number, high: number) => Math.max(low, Math.min(high, value));
