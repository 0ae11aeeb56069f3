const ownProperty = Object.prototype.propertyIsEnumerable;

/** Structural equality of plain data; members compare by name, whatever their order. */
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

/** Two records of one shape hold the very same values. Cheap enough for every redraw. */
export function shallowEqual<Shape extends object>(a: Shape, b: Shape): boolean {
  for (const name in b) if (a[name] !== b[name]) return false;
  return true;
}

/** A copy through JSON text: it holds what a stored or shared record would hold. */
export const deepClone = <T>(value: T): T => JSON.parse(JSON.stringify(value)) as T;

type Items = number | string | ArrayLike<number | string>;

/** Lists with equal elements in the same order; also two single values. */
export const arrayEquals = (a: Items, b: Items): boolean => {
  if (typeof a !== 'object' || typeof b !== 'object') return a === b;
  if (a.length !== b.length) return false;
  for (let i = 0; i < a.length; i++) if (a[i] !== b[i]) return false;
  return true;
};

/** The first name whose value is the given one. */
export const findKeyByValue = <K extends string, V>(table: Readonly<Record<K, V>>, value: V): K | undefined =>
  (Object.keys(table) as K[]).find((name) => table[name] === value);
