import { clamp } from '#base/numbers';

export interface Range {
  readonly min: number;
  readonly max: number;
}

export const withinRange = (value: number, range: Range | undefined) =>
  range ? clamp(value, range.min, range.max) : value;

const numberOrNone = (number: number) => (Number.isFinite(number) ? number : undefined);

/**
 * Converts digits, separators and minus signs from Arabic, Persian, Chinese and Japanese keyboards to ASCII.
 * `normalize` handles the full-width forms.
 */
export const plainNumber = (text: string) =>
  text
    .normalize('NFKC')
    .replace(/[٠-٩۰-۹]/g, (digit) => `${digit.charCodeAt(0) & 15}`)
    .replace(/[٫。]/g, '.')
    .replace(/[٬،、]/g, ',')
    .replace(/[ー−]/g, '-');

/** For inputs that drop everything but digits. */
export const digitsOf = (text: string) => plainNumber(text).replace(/\D/g, '');

/** Returns undefined if the text has anything but digits. Ignores spaces around it, which copied numbers often have. */
export function digitsOnly(text: string): string | undefined {
  const plain = plainNumber(text).trim();
  return /^\d*$/.test(plain) ? plain : undefined;
}

/** Reads the number at the start of a text, with a decimal point or comma. */
export const readDecimal = (text: string) =>
  numberOrNone(Number.parseFloat(plainNumber(text).replace(',', '.')));

/** Thousands separators, as in "1,600" or "1'600". After a single zero, as in "0.625", the mark is a decimal point. */
const thousandsMark = /(?<=\d)(?<!\b0)[,.\s'’](?=\d{3}(?!\d))/g;

/** Like `readDecimal`, but a mark before three digits separates thousands. For inputs without decimals. */
export const readGrouped = (text: string) => readDecimal(plainNumber(text).replace(thousandsMark, ''));

/** Reads the number at the start of a text, without its decimals. */
export function readWhole(text: string): number | undefined {
  const number = readGrouped(text);
  return number === undefined ? undefined : Math.trunc(number);
}

/** Returns the nearest multiple of the step or, if that is outside the range, the range's end. */
export function onGrid(value: number, range?: Range, step?: number): number {
  const allowed = withinRange(value, range);
  return step ? withinRange(Math.round(allowed / step) * step, range) : allowed;
}
