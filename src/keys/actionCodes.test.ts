/*
 * Tests the conversions between an action's four bytes and the numbers that name it, and the
 * tables of named actions. Most conversions are checked in both directions, since a code that
 * doesn't lead back to its bytes would name another action. Where an action has two codes,
 * `sameKey` has to match them.
 */
import { describe, expect, it } from 'vitest';
import {
  bytesToU32BE,
  FunctionKeyCodes,
  functionKeyCodeList,
  GamepadKeyCodes,
  getFunctionKeyCodeList,
  getFunctionKeyCodeMap,
  hidToMatrix,
  type KeyActionCode,
  keyboardFunctionNames,
  MouseKey,
  MouseKeyCodes,
  MouseKeyNames,
  matrixToHid,
  mouseFunctionKeys,
  sameKey,
  u32ToBytesBE,
} from './actionCodes';
import { htmlCodeMapHIDCode } from './keyTable';

describe('packing', () => {
  // The packed number is signed: 255, 255, 255, 1 is 0xFFFFFF01, which reads as -255.
  it.each<[number[], number]>([
    [[0, 224, 225, 41], 14737705],
    [[255, 255, 255, 1], -255],
    [[132, 0, 0, 0], -2080374784],
  ])('%j is %d', (bytes, code) => {
    expect(bytesToU32BE(bytes)).toBe(code);
    expect(u32ToBytesBE(code)).toEqual(bytes);
  });

  it('gives zeros for what does not fit', () => {
    expect(u32ToBytesBE(0x100000000)).toEqual([0, 0, 0, 0]);
    expect(bytesToU32BE([3, 0, 233])).toBe(0);
    expect(bytesToU32BE([3, 0, 233, 0, 0])).toBe(0);
  });
});

it('offers the countdown by name, and in the list only when asked', () => {
  const countdown = [10, 24, 0, 0];
  expect(functionKeyCodeList).toHaveLength(72);
  expect(functionKeyCodeList).not.toContainEqual(countdown);
  expect(getFunctionKeyCodeList(false)).toBe(functionKeyCodeList);
  expect(getFunctionKeyCodeList(true)).toHaveLength(73);
  expect(getFunctionKeyCodeList(true).at(-1)).toEqual(countdown);
  expect(Object.keys(getFunctionKeyCodeMap(false)).at(-1)).toBe('倒计时');
});

it('has an action for everything that pages offer', () => {
  for (const name of keyboardFunctionNames) expect(FunctionKeyCodes[name]).toHaveLength(4);
  for (const [name, key] of Object.entries(mouseFunctionKeys)) {
    expect(MouseKeyNames[key]).toBe(name);
    expect(MouseKeyCodes[key]).toHaveLength(4);
  }
  expect(Object.keys(GamepadKeyCodes)).toHaveLength(54);
  expect(GamepadKeyCodes).toMatchObject({ Dirbut12: [21, 0, 11, 0], START: [255, 255, 255, 23] });
});

describe('the code that names a default action', () => {
  // Codes from 0 to 255 win over mouse functions: the third row is also the action of
  // `MouseKey.F9`, yet gives 66. The last row is positive because `matrixToHid` makes the packed
  // number unsigned.
  it.each<[KeyActionCode, number]>([
    [[0, 0, 5, 0], 5],
    [[0, 0, 0, 0], 0],
    [[0, 0, 66, 0], 66],
    [[8, 0, 3, 0], MouseKey.profile_loop],
    [[1, 0, 245, 255], MouseKey.SCROLLDOWN],
    [[0, 0, 224, 6], MouseKey.CTRL_C],
    [[10, 1, 0, 0], 167837696],
    [[132, 1, 0, 0], 0x84010000],
  ])('%j is %d', (cell, code) => {
    expect(matrixToHid(cell)).toBe(code);
    expect(hidToMatrix(code)).toEqual(cell);
  });
});

it('knows a key by either of its codes', () => {
  for (const [name, key] of [
    ['LED_Mode', MouseKey.LEDMODELOOP],
    ['profile_loop', MouseKey.profile_loop],
    ['Copy', MouseKey.CTRL_C],
    ['WIN_D', MouseKey.WIN_D],
  ] as const) {
    // A name missing from the table becomes 0, whose action is all zeros, so `sameKey` fails
    // below.
    const code = htmlCodeMapHIDCode(name) ?? 0;
    // For example, `profile_loop` is -1006 as a mouse function but 134218496 as the packed bytes
    // 8, 0, 3, 0.
    expect(code).not.toBe(key);
    expect(sameKey(code, key)).toBe(true);
  }
  expect(sameKey(4, 5)).toBe(false);
  expect(sameKey(MouseKey.Left, MouseKey.Right)).toBe(false);
});
