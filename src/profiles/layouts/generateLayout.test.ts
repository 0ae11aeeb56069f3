import { expect, it } from 'vitest';
import { SupportedDevices } from '#devices/catalogue';
import { loadProfile } from '../families';
import { generateLayout } from './generateLayout';
import { keyNamesOf } from './keyNames';

const X = (keys: number) => 1 + Math.round(46 * keys);

it.each([
  ['tall Enter', 'S60_K', 'Enter', [X(13.75), 47, X(15) - X(13.75) - 6, 86]],
  ['tall Enter of a board with a key too many', 'Kb65_02', 'Enter', [X(13.75), 47, X(15) - X(13.75) - 6, 86]],
  ['that key above it', 'Kb65_02', 'Backslash', [X(13), 1, 40, 40]],
  ['or beside it, where there is room', 'Classic_15', 'Backslash', [X(15.25), 153, 40, 40]],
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
