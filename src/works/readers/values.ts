// Unlike the checks in #base/checks, these functions shorten, round or skip invalid values, to keep what is usable.
import { clamp } from '#base/numbers';
import { isRecord, numberOr, textOr } from '#base/unknownData';

export type Fields = Readonly<Record<string, unknown>>;

/** Maximum length of a text: a hostile name of megabytes would fill up lists and local storage. */
const MAX_TEXT = 256;

export const isNameIn = <Name extends string>(
  value: unknown,
  table: Readonly<Record<Name, unknown>>,
): value is Name => typeof value === 'string' && Object.hasOwn(table, value);

export const finite = (value: unknown): number | undefined => numberOr(value, undefined);

/** Returns the nearest whole number within the limits, or undefined if the value isn't a number. */
export function wholeWithin(value: unknown, min: number, max: number): number | undefined {
  const number = finite(value);
  return number === undefined ? undefined : clamp(Math.round(number), min, max);
}

export const text = (value: unknown): string | undefined => textOr(value, undefined)?.slice(0, MAX_TEXT);

/** Older records have numbers as IDs. */
export const idText = (value: unknown): string | undefined => text(value) ?? finite(value)?.toString();

export type Reader<T> = (fields: Fields) => T | undefined;

/** Skips elements that can't be read. Returns undefined if the value isn't a list. */
export const readable = <T>(list: unknown, read: Reader<T>): T[] | undefined =>
  Array.isArray(list) ? list.flatMap((element) => (isRecord(element) && read(element)) || []) : undefined;

/** Returns all elements, or undefined if there are too many or one can't be read. */
export function everyOne<T>(list: unknown, most: number, read: Reader<T>): T[] | undefined {
  if (!Array.isArray(list) || list.length > most) return undefined;
  const elements = readable(list, read);
  return elements?.length === list.length ? elements : undefined;
}
