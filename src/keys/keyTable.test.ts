/*
 * Checks the key table and its look-ups against fixed values. Many rows share a code, label or
 * scan code, so a good part of the cases pins down which row wins, and that depends on the order
 * of the table. Others check that a name survives being split into code and index and put together
 * again.
 */
import { describe, expect, it } from 'vitest';
import { MouseKey } from './actionCodes';
import {
  capturedKeyCode,
  getKeyIndex,
  hidCodeMapHtmlCode,
  hidCodeMapKeyName,
  hidToKeyCode,
  htmlCodeMapHIDCode,
  htmlCodeMapKeyName,
  htmlCodeOfKey,
  isFnKey,
  KeyTable,
  keyCodeMapHIDCode,
  keyNameMapHtmlCode,
  scanCodeMapHIDCode,
} from './keyTable';

it('holds every row once', () => {
  expect(KeyTable).toHaveLength(218);
  // Fixes the position of the blank row, so a row inserted before it makes this fail.
  expect(KeyTable[132]).toEqual({ htmlCode: '', value: '', scanCode: -1, hidCode: -1, keyCode: undefined });
  // All names are unique, except that "MediaPlayPause" has two rows with different codes.
  expect(new Set(KeyTable.map((entry) => entry.htmlCode)).size).toBe(217);
});

describe('a code to its page name', () => {
  // The index is compared with the end of the name: 1 finds "KeyB_index1" but also "Digit1". No
  // name for code 80 ends with 2, so the first one is returned.
  it.each<[number, number | undefined, string | undefined]>([
    [5, undefined, 'KeyB'],
    [5, 1, 'KeyB_index1'],
    [30, 1, 'Digit1'],
    [80, undefined, 'ArrowLeft'],
    [80, 2, 'ArrowLeft'],
    [74, undefined, 'Home'],
    [135, undefined, 'R_IntlBackslash'],
    [50391296, undefined, 'AudioVolumeUp'],
    [50391296, 2, 'AudioVolumeUp_2'],
    [58127, undefined, 'Win_l'],
    [57350, undefined, 'Copy'],
    [MouseKey.LEDMODELOOP, undefined, 'LED_Mode'],
    [MouseKey.Left, undefined, undefined],
    [0, undefined, undefined],
  ])('%d, occurrence %s: %s', (code, index, name) => {
    expect(hidCodeMapHtmlCode(code, index)).toBe(name);
  });
});

it('gives the first row that matches, and nothing for unknown values', () => {
  expect(htmlCodeMapHIDCode('NumpadLeft')).toBe(80);
  expect(htmlCodeMapHIDCode('MediaPlayPause')).toBe(50384128);
  expect(htmlCodeMapHIDCode('')).toBe(-1);
  expect(htmlCodeMapHIDCode('KeyÄ')).toBeUndefined();
  expect(htmlCodeMapKeyName('PageUp')).toBe('Page\nUp');
  expect(hidCodeMapKeyName(44)).toBe('(space)');
  expect(keyNameMapHtmlCode('Space')).toBe('Space_index1');
  expect(keyNameMapHtmlCode('U+')).toBe('AudioVolumeUp');
  expect(keyCodeMapHIDCode(16)).toBe(225);
  expect(keyCodeMapHIDCode(13)).toBe(40);
  expect(keyCodeMapHIDCode()).toBeUndefined();
  // "Backslash" and "IntlRo" share scan code 43, and "Backslash" comes first.
  expect(scanCodeMapHIDCode(43)).toBe(49);
  expect(scanCodeMapHIDCode(61000)).toBe(82);
  // Scan code 0 is looked up like any other value. "Fn" is the first row that has it, and its
  // bytes [10, 1, 0, 0] make 167837696.
  expect(scanCodeMapHIDCode(0)).toBe(167837696);
  expect(scanCodeMapHIDCode()).toBeUndefined();
  expect(hidToKeyCode(4)).toBe(65);
  expect(hidToKeyCode(167837696)).toBe(0);
});

it('tells keys with the same code apart, both ways', () => {
  const names = `KeyB KeyB_index1 Space_index1 AudioVolumeUp AudioVolumeUp_2 Digit1 F1 F1_index1 KeyC_index1 KeyC_index2`;
  for (const name of names.split(' ')) {
    // No row has the code 0, so a name missing from the table would give undefined and fail.
    expect(htmlCodeOfKey(htmlCodeMapHIDCode(name) ?? 0, getKeyIndex(name))).toBe(name);
  }
  expect(getKeyIndex('AudioVolumeDown_2')).toBe(1);
  // Without an underscore before it, the 2 is part of the name and not a mark for a second key.
  expect(getKeyIndex('ledMode2')).toBe(0);
});

it.each([
  ['Fn', true],
  ['Fn_index1', true],
  ['r_Fn', true],
  ['F1', false],
  [null, false],
])('%s is an Fn key: %s', (key, isOne) => expect(isFnKey(key)).toBe(isOne));

it('names a pressed Ro key as the table does', () => {
  expect(htmlCodeMapHIDCode(capturedKeyCode('IntlRo'))).toBe(135);
  expect(capturedKeyCode('KeyA')).toBe('KeyA');
});
