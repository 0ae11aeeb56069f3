import { expect, it } from 'vitest';
import { wrapLines } from './textLines';

const limits = { Chinese: 5, Japanese: 5, Korean: 6, Other: 16 };

it.each([
  ['', []],
  ['自定义按键', ['自定义按键']],
  ['自定义按键组', ['自定义按键', '组']],
  ['Advanced settings of keys', ['Advanced', 'settings of keys']],
  ['Internationalization', ['Internationaliza', 'tion']],
  ['Tastaturbeleuchtungen aus', ['Tastaturbeleucht', 'ungen aus']],
  ['TGL切换按键', ['TGL切换按键']],
])('breaks "%s" into lines', (name, lines) => {
  expect(wrapLines(name, limits)).toEqual(lines);
});
