/*
 * Provides type guards for values of unknown shape. Simple guards test one value; the others take
 * guards or limits and return a new guard, so checks for nested data are composed from small ones.
 * A mismatch gives false, and no value is converted.
 */
import { isRecord } from './unknownData';

export type Check<T> = (value: unknown) => value is T;

/** `Required` makes the compiler demand checks for optional fields, too. */
export type FieldChecks<T> = { readonly [Name in keyof Required<T>]: Check<T[Name]> };

export const isText = (value: unknown): value is string => typeof value === 'string';

export const isBoolean = (value: unknown): value is boolean => typeof value === 'boolean';

/**
 * `Number.isFinite` doesn't convert, so '7' fails, as do NaN and the infinities.
 */
export const isNumber = (value: unknown): value is number => Number.isFinite(value);

export const isInteger = (value: unknown): value is number => Number.isInteger(value);

export const isCount = (value: unknown): value is number => isInteger(value) && value >= 0;

export const integerIn =
  (min: number, max: number): Check<number> =>
  (value): value is number =>
    isInteger(value) && value >= min && value <= max;

export const isByte = integerIn(0, 255);

export const oneOf =
  <const T>(...allowed: T[]): Check<T> =>
  (value): value is T =>
    allowed.some((one) => one === value);

export const optional =
  <T>(check: Check<T>): Check<T | undefined> =>
  (value) =>
    value === undefined || check(value);

/**
 * An empty list passes, whatever `check` is.
 */
export const listOf =
  <T>(check: Check<T>): Check<T[]> =>
  (value) =>
    Array.isArray(value) && value.every(check);

/** Ignores fields that aren't listed. */
export function recordOf<T>(fields: FieldChecks<T>): Check<T> {
  const checks = Object.entries<Check<unknown>>(fields);
  // A missing field reads as undefined, so it passes only if its check accepts that, as those from
  // `optional` do.
  return (value): value is T => isRecord(value) && checks.every(([name, check]) => check(value[name]));
}

/** For a union of records: the record's `type` selects the check. */
export function byType<T extends { type: string }>(checks: Readonly<Record<T['type'], Check<T>>>): Check<T> {
  // With a map, a `type` such as 'constructor' finds nothing, whereas a plain object would return
  // an inherited member.
  const known = new Map<unknown, Check<T>>(Object.entries(checks));
  return (value): value is T => isRecord(value) && (known.get(value['type'])?.(value) ?? false);
}
