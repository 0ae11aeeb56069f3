/*
 * Checks where generateLayout draws single keys, with one real profile for each special
 * arrangement. Key names come from the profile's base matrix and extra data from the catalogue
 * row, if there is one. Expected places are pixels: left, top, width and height.
 */
import { expect, it } from 'vitest';
import { SupportedDevices } from '#devices/catalogue';
import { loadProfile } from '../families';
import { generateLayout } from './generateLayout';
import { keyNamesOf } from './keyNames';

/**
 * The left edge of a key, from a pitch of 46 pixels and a margin of 1: X(13.75) is 1 + 633 = 634.
 */
const X = (keys: number) => 1 + Math.round(46 * keys);

// Caps are 6 pixels narrower than their pitch, so Enter from 13.75 to 15 is 691 - 634 - 6 = 51
// wide. A height of 86 spans two rows, 40 + 46.
it.each([
  ['tall Enter', 'S60_K', 'Enter', [X(13.75), 47, X(15) - X(13.75) - 6, 86]],
  ['low Enter between # and \\', 'Kb65_02', 'Enter', [X(13.75), 93, X(15) - X(13.75) - 6, 40]],
  ['key of which the first copy is beside Shift', 'YcFull_06', 'IntlRo_index1', [X(12.75), 153, 40, 40]],
  ['middle key for the right hand', 'Yc65_02', 'KeyB_index1', [X(8.25), 139, 40, 40]],
  ['function key of half a board', 'Yc60_01', 'F6', [X(6), 6, 40, 40]],
  ['second keypad', 'Yc96_16', 'NumpadEnter_index1', [X(19.25), 199, 40, 86]],
  ['light keys below the knob', 'Kb65X_10', 'LEDBIRDEC', [X(16.25), 53, 40, 40]],
  ['Backspace of a keypad', 'Pan65_01', 'Backspace', [X(3), 6, 40, 40]],
  ['right Shift that makes room for Up', 'S65_A', 'ShiftRight', [X(12.25), 139, X(14) - X(12.25) - 6, 40]],
  ['navigation column', 'S75_A', 'End', [X(15), 107, 40, 40]],
  ['knob above it', 'S75X_A', 'AudioVolumeMute', [X(15.15) + 11, 0, 18, 52]],
  ['split space bar', 'S87_C', 'Space_index1', [X(6.875), 245, X(10) - X(6.875) - 6, 40]],
  ['navigation keys in rows of three', 'S75X_V', 'PageDown', [X(17.25), 107, 40, 40]],
  ['column left of the main block', 'Tri65X_10', 'Undo', [X(0), 191, 40, 40]],
  ['keypad', 'S104_F', 'NumpadEnter', [X(21.5), 199, 40, 86]],
  ['media keys above the keypad', 'S104_H', 'AudioVolumeMute', [X(21.5), 6, 40, 40]],
  ['keypad beside the arrow keys', 'S104_A', 'Numpad0', [X(16), 245, 40, 40]],
] as const)('%s', async (_, id, key, place) => {
  const entry = SupportedDevices.find(({ displayName }) => displayName === id);
  const { layout } = generateLayout(keyNamesOf((await loadProfile(id))!.base), entry?.other);
  const { x, y, width, height } = layout[key]!;
  expect([x, y, width, height]).toEqual(place);
});
