/*
 * Checks how the keys present on a board decide what the browser's code means. The last row shows
 * that the resulting key may be absent from the board.
 */
import { expect, it } from 'vitest';
import { createAppStore } from '#store';
import { isOnBoard, typedKey } from './boardKeys';

it.each([
  ['ANSI', 'Backslash', 'Backslash', 'Backslash', true],
  ['ISO', 'IntlRo IntlBackslash', 'Backslash', 'IntlRo', true],
  ['ISO with a key above Enter', 'Backslash IntlRo IntlBackslash', 'Backslash', 'IntlRo', true],
  ['ANSI with a key beside Enter', 'Backslash IntlRo', 'Backslash', 'Backslash', true],
  ['JIS', 'IntlRo R_IntlBackslash IntlYen', 'IntlRo', 'R_IntlBackslash', true],
  ['ISO', 'IntlRo IntlBackslash', 'IntlRo', 'R_IntlBackslash', false],
])('on a board that is %s (%s) the code %s is the key %s', (_, keys, code, key, isThere) => {
  // A new store for each row keeps the keys of earlier boards out of the decision.
  const store = createAppStore();
  for (const name of keys.split(' '))
    store.keyboardState.keys[name] = { isSelected: false, isHover: false, keyColor: 0 };
  expect([typedKey(code, store), isOnBoard(key, store)]).toEqual([key, isThere]);
});
