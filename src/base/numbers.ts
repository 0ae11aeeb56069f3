/** The value within the bounds. Where the bounds cross, the lower one wins. */
export const clamp = (value: number, low: number, high: number) => Math.max(low, Math.min(high, value));
