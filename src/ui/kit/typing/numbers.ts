import { clamp } from '#base/numbers';

export interface Range {
  readonly min: number;
  readonly max: number;
}

export const withinRange = (value: number, range: Range | undefined) =>
  range ? clamp(value, range.min, range.max) : value;

const numberOrNone = (number: number) => (Number.isFinite(number) ? number : undefined);

/**
 * A number as the readers know it, from the digits and marks of Arabic, Persian, Chinese and Japanese keyboards.
 * Normalising narrows the full-width ones.
 */
export const plainNumber = (text: string) =>
  text
    .normalize('NFKC')
    .replace(/[٠-٩۰-۹]/g, (digit) => `${digit.charCodeAt(0) & 15}`)
    .replace(/[٫。]/g, '.')
    .replace(/[٬،、]/g, ',')
    .replace(/[ー−]/g, '-');

/** For a box that leaves out whatever else is typed. */
export const digitsOf = (text: string) => plainNumber(text).replace(/\D/g, '');

/** For a box that refuses a text with anything else. Copied numbers often come with a blank. */
export function digitsOnly(text: string): string | undefined {
  const plain = plainNumber(text).trim();
  return /^\d*$/.test(plain) ? plain : undefined;
}

/** The number at the start of a text. Half the world writes a decimal comma. */
export const readDecimal = (text: string) =>
  numberOrNone(Number.parseFloat(plainNumber(text).replace(',', '.')));

/** What parts the thousands differs between languages. After a lone zero it is a decimal point. */
const thousandsMark = /(?<=\d)(?<!\b0)[,.\s'’](?=\d{3}(?!\d))/g;

/** For boxes that show no fractions: a mark before three digits only parts the thousands. */
export const readGrouped = (text: string) => readDecimal(plainNumber(text).replace(thousandsMark, ''));

/** The whole number at the start of a text. */
export function readWhole(text: string): number | undefined {
  const number = readGrouped(text);
  return number === undefined ? undefined : Math.trunc(number);
}

/** The nearest multiple of the step within the range. */
export function onGrid(value: number, range?: Range, step?: number): number {
  const allowed = withinRange(value, range);
  // Once more, because the nearest multiple may lie outside.
  return step ? withinRange(Math.round(allowed / step) * step, range) : allowed;
}
