/*
 * Checks at which characters `wrapLines` breaks names in several scripts.
 */
import { expect, it } from 'vitest';
import { wrapLines } from './textLines';

/**
 * Words may be 1.5 times as long as the limit, here 16 * 1.5 = 24: the 19 letters of
 * `Tastaturbeleuchtung` stay together, but `Tastaturbeleuchtungseffekte` has 27 and is cut after
 * 16.
 */
const limits = { Chinese: 5, Japanese: 5, Korean: 6, Other: 16 };

it.each([
  ['', []],
  ['自定义按键', ['自定义按键']],
  ['自定义按键组', ['自定义按键', '组']],
  ['动态 键程设置项目', ['动态', '键程设置项', '目']],
  ['Auslöseweg\neinstellen', ['Auslöseweg', 'einstellen']],
  ['Set the travel of all keys', ['Set the travel', 'of all keys']],
  ['Magnetschalter-Einstellungen', ['Magnetschalter-', 'Einstellungen']],
  ['Tastaturbeleuchtung aus', ['Tastaturbeleuchtung', 'aus']],
  ['Tastaturbeleuchtungseffekte', ['Tastaturbeleucht', 'ungseffekte']],
  ['키 설정 사용자지정하기', ['키 설정', '사용자지정하기']],
  ['カスタムマクロ', ['カスタム', 'マクロ']],
  ['TGL切换按键', ['TGL切换按键']],
])('breaks "%s" into lines', (name, lines) => {
  expect(wrapLines(name, limits)).toEqual(lines);
});
