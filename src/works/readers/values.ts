// Unlike the checks of #base/checks, these don't just refuse: they cut, round and skip, to save what can be saved.
import { clamp } from '#base/numbers';
import { isRecord, numberOr, textOr } from '#base/unknownData';

export type Fields = Readonly<Record<string, unknown>>;

/** Names are shown in lists and kept in local storage, so a hostile one must not be endless. */
const MAX_TEXT = 256;

export const isNameIn = <Name extends string>(
  value: unknown,
  table: Readonly<Record<Name, unknown>>,
): value is Name => typeof value === 'string' && Object.hasOwn(table, value);

export const finite = (value: unknown): number | undefined => numberOr(value, undefined);

/** The nearest whole number within the limits; undefined for what isn't a number. */
export function wholeWithin(value: unknown, min: number, max: number): number | undefined {
  const number = finite(value);
  return number === undefined ? undefined : clamp(Math.round(number), min, max);
}

export const text = (value: unknown): string | undefined => textOr(value, undefined)?.slice(0, MAX_TEXT);

/** Older records have numbers as ids. */
export const idText = (value: unknown): string | undefined => text(value) ?? finite(value)?.toString();

export type Reader<T> = (fields: Fields) => T | undefined;

/** The elements that can be read; the others are skipped. Undefined for what isn't a list. */
export const readable = <T>(list: unknown, read: Reader<T>): T[] | undefined =>
  Array.isArray(list) ? list.flatMap((element) => (isRecord(element) && read(element)) || []) : undefined;

/** All elements, or undefined when there are too many or one can't be read. */
export function everyOne<T>(list: unknown, most: number, read: Reader<T>): T[] | undefined {
  if (!Array.isArray(list) || list.length > most) return undefined;
  const elements = readable(list, read);
  return elements?.length === list.length ? elements : undefined;
}
