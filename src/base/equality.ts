const ownProperty = Object.prototype.propertyIsEnumerable;

/** Compares plain data by content. The order of properties doesn't matter, and NaN equals NaN. */
export const deepEqual = (a: unknown, b: unknown): boolean => {
  if (a === b) return true;
  if (typeof a === 'number' && typeof b === 'number') return Number.isNaN(a) && Number.isNaN(b);
  if (typeof a !== 'object' || typeof b !== 'object' || a === null || b === null) return false;
  if (Array.isArray(a)) {
    return Array.isArray(b) && a.length === b.length && a.every((item, i) => deepEqual(item, b[i]));
  }
  const first = a as Record<string, unknown>;
  const second = b as Record<string, unknown>;
  const names = Object.keys(first);
  return (
    names.length === Object.keys(second).length &&
    names.every((name) => ownProperty.call(second, name) && deepEqual(first[name], second[name]))
  );
};

/** Compares records that have the same properties, each by `===`. Runs on every redraw, so keep it fast. */
export function shallowEqual<Shape extends object>(a: Shape, b: Shape): boolean {
  for (const name in b) if (a[name] !== b[name]) return false;
  return true;
}

/** Copies by way of JSON, as storing and loading would: functions are lost, and NaN becomes null. */
export const deepClone = <T>(value: T): T => JSON.parse(JSON.stringify(value)) as T;

type Items = number | string | ArrayLike<number | string>;

export const arrayEquals = (a: Items, b: Items): boolean => {
  if (typeof a !== 'object' || typeof b !== 'object') return a === b;
  if (a.length !== b.length) return false;
  for (let i = 0; i < a.length; i++) if (a[i] !== b[i]) return false;
  return true;
};

export const findKeyByValue = <K extends string, V>(table: Readonly<Record<K, V>>, value: V): K | undefined =>
  (Object.keys(table) as K[]).find((name) => table[name] === value);
