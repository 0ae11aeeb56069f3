import { clamp } from '#base/numbers';

export interface Range {
  readonly min: number;
  readonly max: number;
}

export const withinRange = (value: number, range: Range | undefined) =>
  range ? clamp(value, range.min, range.max) : value;

const numberOrNone = (number: number) => (Number.isNaN(number) ? undefined : number);

/** The whole number at the start of a text. What parts its thousands differs between languages. */
export const readWhole = (text: string) =>
  numberOrNone(Number.parseInt(text.replace(/(?<=\d)[,.\s'’](?=\d{3}(?!\d))/g, ''), 10));

/** The number at the start of a text. Half the world writes a decimal comma. */
export const readDecimal = (text: string) => numberOrNone(Number.parseFloat(text.replace(',', '.')));

/** The nearest multiple of the step within the range. */
export function onGrid(value: number, range?: Range, step?: number): number {
  const allowed = withinRange(value, range);
  // Once more, because the nearest multiple may lie outside.
  return step ? withinRange(Math.round(allowed / step) * step, range) : allowed;
}
