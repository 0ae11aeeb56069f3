import { expect, it } from 'vitest';
import { SupportedDevices } from '#devices/catalogue';
import { allProfileIds, loadProfile } from '../families';
import { generateLayout } from './generateLayout';
import { keyNamesOf } from './keyNames';

it.each(await allProfileIds())('%s has a place of its own for every key', async (id) => {
  const entry = SupportedDevices.find(({ displayName }) => displayName === id);
  const names = keyNamesOf((await loadProfile(id))!.base);
  const { layout, width, height } = generateLayout(names, entry?.other);
  expect(Object.keys(layout).sort()).toEqual(names.filter((name) => name !== undefined).sort());

  const places = Object.entries(layout);
  for (const [i, [name, key]] of places.entries()) {
    const { x, y } = key;
    expect(key.width >= 17 && key.height >= 40, `${name} is big enough`).toBe(true);
    expect(x >= 1 && y >= 0 && x + key.width <= width && y + key.height < height, `${name} is inside`).toBe(
      true,
    );
    const covered = places
      .slice(i + 1)
      .filter(
        ([, other]) =>
          other.x < x + key.width &&
          x < other.x + other.width &&
          other.y < y + key.height &&
          y < other.y + other.height,
      );
    expect(covered, `${name} covers none`).toEqual([]);
  }
});

const X = (keys: number) => 1 + Math.round(46 * keys);

it.each([
  ['tall Enter', 'S60_K', 'Enter', [X(13.75), 47, X(15) - X(13.75) - 6, 86]],
  ['right Shift that makes room for Up', 'S65_A', 'ShiftRight', [X(12.25), 139, X(14) - X(12.25) - 6, 40]],
  ['navigation column', 'S75_A', 'End', [X(15), 107, 40, 40]],
  ['knob above it', 'S75X_A', 'AudioVolumeMute', [X(15.15) + 11, 0, 18, 52]],
  ['split space bar', 'S87_C', 'Space_index1', [X(6.875), 245, X(10) - X(6.875) - 6, 40]],
  ['navigation keys in rows of three', 'S75X_V', 'PageDown', [X(17.25), 107, 40, 40]],
  ['keypad', 'S104_F', 'NumpadEnter', [X(21.5), 199, 40, 86]],
  ['media keys above the keypad', 'S104_H', 'AudioVolumeMute', [X(21.5), 6, 40, 40]],
  ['keypad beside the arrow keys', 'S104_A', 'Numpad0', [X(16), 245, 40, 40]],
] as const)('%s', async (_, id, key, place) => {
  const entry = SupportedDevices.find(({ displayName }) => displayName === id);
  const { layout } = generateLayout(keyNamesOf((await loadProfile(id))!.base), entry?.other);
  const { x, y, width, height } = layout[key]!;
  expect([x, y, width, height]).toEqual(place);
});
