import { clamp } from '#base/numbers';

export interface Range {
  readonly min: number;
  readonly max: number;
}

/** The whole number at the start of a text. */
export const readWholeNumber = (text: string): number => {
  const number = Number.parseInt(text, 10);
  return Number.isNaN(number) ? 1 : number;
};

export const withinRange = (value: number, range: Range | undefined) =>
  range ? clamp(value, range.min, range.max) : value;

/** What a typed text stands for: the nearest multiple of the step, within the range. */
export function settleTyped(text: string, range?: Range, step?: number): number {
  const value = withinRange(readWholeNumber(text), range);
  // Once more, because the nearest multiple may lie outside.
  return step ? withinRange(Math.round(value / step) * step, range) : value;
}
