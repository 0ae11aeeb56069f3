/*
 * Checks macros from recording to device bytes: page events become recorded events, editor steps
 * are translated to device steps and back, and an action with its delay is encoded. The size
 * limits are tested right at their edges. The sample events below are shared by several tests, and
 * the value 4 in `keyDown` is the code of `KeyA`.
 */
import { describe, expect, it } from 'vitest';
import { MouseKey } from './actionCodes';
import {
  checkIsSharedMacroLengthFull,
  checkUiMacroListIsFull,
  getEvent,
  type MacroEvent,
  MacroPlayModeNames,
  macroEventToByte,
  macroListToUiEvents,
  type UiMacroEvent,
  uiMacroEventListToMacroList,
  uiMacroTypeToMacroType,
} from './macro';

const keyDown: MacroEvent = { type: 'keyboard', action: 'down', value: 4 };
const keyUp: MacroEvent = { ...keyDown, action: 'up' };
const button: MacroEvent = { type: 'mouse_button', action: 'down', value: MouseKey.Left };
const move: MacroEvent = { type: 'mouse_move', dx: -1, dy: 2 };
/**
 * `as const` keeps the type 'delay' literal, so that the result is accepted as a macro event.
 */
const wait = (value: number) => ({ type: 'delay' as const, value });

describe('recording', () => {
  // The time stamp is rounded first: 1000.4 becomes 1000, and 1000 - 900 = 100. The 70,000 ms gap
  // is cut to 65535, the most that two bytes hold.
  it.each([
    ['the first event', 0, 1000.4, undefined],
    ['a gap', 900, 1000.4, 100],
    ['a gap of 70 seconds', 900, 70_900, 65535],
  ])('%s', (_, previous, timeStamp, delay) => {
    // The page's `IntlRo` has to be recorded under the key table's name for that key.
    const event = { type: 'keyboard', delay, isDown: true, code: 'R_IntlBackslash' };
    expect(getEvent({ timeStamp, code: 'IntlRo' }, 'down', previous)).toEqual(event);
  });

  it('names the five mouse buttons', () => {
    // Button 1 is the middle one and 2 the right one. Button 5 has no name and gives undefined.
    const codes = [0, 1, 2, 3, 4, 5].map(
      (pressed) => getEvent({ timeStamp: 1, button: pressed }, 'up', 0).code,
    );
    expect(codes).toEqual([
      'mouse_left',
      'mouse_middle',
      'mouse_right',
      'mouse_back',
      'mouse_forward',
      undefined,
    ]);
  });
});

describe('one record', () => {
  // 128 is added to the second byte for a press: 100 + 128 = 228. A delay over 127 leaves only
  // that flag and goes to the end, low byte first: 300 = 44 + 1 * 256. In a move, -1 is stored as
  // 255.
  it.each<[MacroEvent, number, number[]]>([
    [keyDown, 100, [4, 228]],
    [keyUp, 100, [4, 100]],
    [keyUp, 127, [4, 127]],
    [keyUp, 128, [4, 0, 128, 0]],
    [keyDown, 300, [4, 128, 44, 1]],
    [button, 50, [240, 178]],
    [move, 20, [249, 20, 255, 2]],
    [move, 1000, [249, 0, 255, 2, 232, 3]],
  ])('%j after %d ms', (action, delay, bytes) => {
    expect(macroEventToByte(action, wait(delay))).toEqual(bytes);
  });

  it('never types another key, nor lets a missing delay run into the next record', () => {
    // A code outside one byte becomes 0 instead of being cut to its low byte, which could be
    // another key. The delay stays: 5 + 128 = 133.
    expect(macroEventToByte({ ...keyDown, value: 58127 }, wait(5))).toEqual([0, 133]);
    expect(macroEventToByte({ ...keyDown, value: -1 }, wait(5))).toEqual([0, 133]);
    // A delay byte of 0 would announce two more bytes, so 0 ms is raised to 1.
    expect(macroEventToByte(keyUp, wait(0))).toEqual([4, 1]);
  });
});

it('is full above 248 units', () => {
  // A key takes 1 unit and a delay of 200 ms takes 3, so 62 pairs give exactly 248.
  const events = Array.from({ length: 62 }, (): UiMacroEvent[] => [
    { type: 'keyboard', keyCode: 'KeyA', isDown: true },
    { type: 'delay', delay: 200 },
  ]).flat();
  // An 'editing' step has no counterpart on the device and adds nothing, whereas the key release
  // below makes 249.
  expect(checkUiMacroListIsFull([...events, { type: 'editing', action: 'mouse' }])).toBe(false);
  expect(checkUiMacroListIsFull([...events, { type: 'keyboard', keyCode: 'KeyA', isDown: false }])).toBe(
    true,
  );
});

it('may be shared up to 256 units', () => {
  // A move takes 3 units and a delay of 127 ms still takes 1: 64 * 4 = 256, which is allowed.
  const events = Array.from({ length: 64 }, () => [move, wait(127)]).flat();
  expect(checkIsSharedMacroLengthFull(events)).toBe(false);
  expect(checkIsSharedMacroLengthFull([...events, keyUp])).toBe(true);
});

it('translates the list of the editor both ways', () => {
  const editor: UiMacroEvent[] = [
    { type: 'keyboard', keyCode: 'KeyA', isDown: true },
    { type: 'delay', delay: 20 },
    { type: 'mouse', keyCode: 'mouse_back', isDown: false },
    { type: 'position', x: -1, y: 2 },
  ];
  // The 'editing' step is dropped here, so the way back yields `editor` without it.
  const device = uiMacroEventListToMacroList([...editor, { type: 'editing', action: 'keyboard' }]);
  expect(device).toEqual([
    keyDown,
    wait(20),
    { type: 'mouse_button', action: 'up', value: MouseKey.Back },
    move,
  ]);
  expect(macroListToUiEvents(device)).toEqual(editor);
  expect(macroListToUiEvents(null)).toEqual([]);
  // The cast gets an unknown type past the compiler, as data from outside could contain one.
  expect(() => macroListToUiEvents([{ type: 'tilt' } as unknown as MacroEvent])).toThrow(
    'Unknown macro event type: tilt',
  );
});

it('knows the play modes by their text', () => {
  for (const [type, text] of Object.entries(MacroPlayModeNames))
    expect(uiMacroTypeToMacroType(text)).toBe(type);
  // Written out because the loop above would still pass if the text in `MacroPlayModeNames`
  // changed.
  expect(uiMacroTypeToMacroType('按下播放')).toBe('touch_repeat');
  expect(uiMacroTypeToMacroType('?')).toBeUndefined();
});
