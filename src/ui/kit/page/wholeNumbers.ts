export interface Range {
  readonly min: number;
  readonly max: number;
}

/** The whole number at the start of a text. */
export const readWholeNumber = (text: string): number => {
  const number = Number.parseInt(text, 10);
  return Number.isNaN(number) ? 1 : number;
};

export const clamp = (value: number, range: Range | undefined) =>
  range ? Math.max(range.min, Math.min(value, range.max)) : value;

/** What a typed text stands for: the nearest multiple of the step, within the range. */
export function settleTyped(text: string, range?: Range, step?: number): number {
  const value = clamp(readWholeNumber(text), range);
  // Once more, because the nearest multiple may lie outside.
  return step ? clamp(Math.round(value / step) * step, range) : value;
}
