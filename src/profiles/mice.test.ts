/*
 * Holds the mouse profiles against the rows of the catalogue: first names, models and button
 * layouts in both directions of the lookup, then factory stages, report rates and single button
 * slots. Profiles are keyed by the row's `name`, such as `mouseMC01`, while the later tests pick
 * mice by `displayName`.
 */
import { expect, it } from 'vitest';
import { SupportedDevices } from '#devices/catalogue';
import { MouseKey } from '#keys/actionCodes';
import { mice } from '#tests/support/mouseModels';
import { ch585Profiles, pan1080Profiles } from './mice';

const model = (name: string) => mice.find(({ displayName }) => displayName === name)!;

it.each([
  ['mouse', ch585Profiles, [65, 61, 4]],
  ['mousePan1080', pan1080Profiles, [62, 58, 13]],
] as const)('every model of type %s has one row, which leads to its class', (type, profiles, delivered) => {
  const all = [...profiles.values()];
  // Names joined by "=" share one profile object, so the set of objects counts models and not
  // names: 65 names, but 61 models. Layouts are compared as joined text, because equal matrices
  // can be different arrays.
  const found = [all.length, new Set(all).size, new Set(all.map(({ matrix }) => matrix.join())).size];
  // Compare the numbers of names, models and button layouts with `delivered`. There may be more.
  expect(found.map((count, i) => Math.min(count, delivered[i]!))).toEqual(delivered);
  for (const [name, { matrix }] of profiles) {
    const rows = mice.filter((mouse) => mouse.name === name);
    // The expected array has one element, so a missing row fails as well as a second one.
    expect(rows, name).toMatchObject([{ dev: { type, defaultMatrix: matrix } }]);
    expect(
      SupportedDevices.filter(({ id }) => id === rows[0]?.id),
      name,
    ).toHaveLength(1);
  }
});

it('every row has a class, and factory stages that its sliders reach', () => {
  for (const { displayName, dev, dpi, other } of mice) {
    const stages = other?.defaultDPI ?? [];
    expect(dev, displayName).toBeDefined();
    // Without stages the value is undefined, which fails too, so every row needs at least one.
    expect(stages[other?.defaultCurrentDPI ?? 0], displayName).toBeGreaterThan(0);
    // With a `delt` of 50, a stage of 825 leaves 25 and would be listed.
    expect(
      stages.filter((value) => value > dpi!.max || value % dpi!.delt !== 0),
      displayName,
    ).toEqual([]);
  }
});

it("a mouse's record has the highest rate of its interface", () => {
  expect(['MP02', 'MP10'].map((name) => model(name).record?.reportRate)).toEqual([1000, 8000]);
});

// Occurrences count from 0: on the MP53, the first Right is in slot 6 and the third in slot 11. A
// button that the model lacks gives undefined, as Forward on the MC61.
it.each([
  ['MC01', 'PAIR', 0, 6],
  ['MC60', 'Dpi', 0, 9],
  ['MC61', 'F5', 0, 6],
  ['MC61', 'Forward', 0, undefined],
  ['MP45', 'Back', 0, 3],
  ['MP50', 'Dpi', 0, 6],
  ['MP52', 'Dpi', 1, 6],
  ['MP53', 'Right', 0, 6],
  ['MP53', 'Right', 2, 11],
] as const)('%s has %s, occurrence %i, in slot %s', (name, button, index, slot) => {
  expect(model(name).slotOf(MouseKey[button], index)).toBe(slot);
});
