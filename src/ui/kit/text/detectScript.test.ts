/*
 * Checks that the first character alone decides, as in `A中`.
 */
import { expect, test } from 'vitest';
import { detectScript } from './detectScript';

// `𠮷` takes two UTF-16 units, and `charAt(0)` returns only the first, which belongs to no script.
test.each([
  ['アクション', 'Japanese'],
  ['한국어', 'Korean'],
  ['中文', 'Chinese'],
  ['ー', 'Other'],
  ['A中', 'Other'],
  ['𠮷', 'Other'],
  ['', 'Other'],
])('%s is %s', (text, script) => {
  expect(detectScript(text)).toBe(script);
});
