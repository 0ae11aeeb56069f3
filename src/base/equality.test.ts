/*
 * Fixes the edge cases of comparing, copying and searching plain data. A table drives `deepEqual`;
 * the other tests call their function directly with literal values.
 */
import { describe, expect, it } from 'vitest';
import { arrayEquals, deepClone, deepEqual, findKeyByValue } from './equality';

describe('deepEqual', () => {
  // In the row with `a` and `b` both undefined, the counts match and a missing property also reads
  // as undefined: only the own-property test tells them apart.
  it.each<[unknown, unknown, boolean]>([
    [Number.NaN, Number.NaN, true],
    [0, -0, true],
    [1, '1', false],
    [[1, { a: [2] }], [1, { a: [2] }], true],
    [[1, 2], [2, 1], false],
    [[1], { 0: 1 }, false],
    [{ a: 1, b: 2 }, { b: 2, a: 1 }, true],
    [{ a: 1 }, { a: 1, b: undefined }, false],
    [{ a: undefined }, { b: undefined }, false],
    [{ length: 1 }, [5], false],
    [{}, null, false],
    [undefined, [], false],
    [Uint8Array.of(1, 2), Uint8Array.of(1, 3), false],
  ])('%j and %j: %s', (a, b, equal) => {
    expect(deepEqual(a, b)).toBe(equal);
    if (!Array.isArray(a) && !Array.isArray(b)) expect(deepEqual(b, a)).toBe(equal);
  });
});

it('clones what JSON can carry', () => {
  const value = { a: 1, f: () => 1, n: Number.NaN, l: [undefined], deep: { x: [1] } };
  const copy = deepClone(value);
  // `toEqual` would overlook a leftover `f: undefined`; the strict form proves that the key is
  // gone.
  expect(copy).toStrictEqual({ a: 1, n: null, l: [null], deep: { x: [1] } });
  expect(copy.deep.x).not.toBe(value.deep.x);
  // `JSON.stringify(undefined)` returns undefined, which `JSON.parse` rejects as the text
  // "undefined".
  expect(() => deepClone(undefined)).toThrow();
});

it('compares lists, and single codes', () => {
  expect(arrayEquals([1, 2], Uint8Array.of(1, 2))).toBe(true);
  expect(arrayEquals([1, 2], [1, 2, 3])).toBe(false);
  expect(arrayEquals(218169344, 218169344)).toBe(true);
  // Unless both sides are objects, `===` decides, so a number never equals a list that holds it.
  expect(arrayEquals(4, [4])).toBe(false);
});

it('finds the first name of a value', () => {
  expect(findKeyByValue({ off: 0, breath: 1, wave: 1 }, 1)).toBe('breath');
  expect(findKeyByValue({ off: 0 }, 7)).toBeUndefined();
});
