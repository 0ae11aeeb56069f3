/*
 * Checks the layout table against the mouse models, and each layout for itself. Wrong spots are
 * collected in lists that must be empty, so a failure shows all of them at once.
 */
import { expect, it } from 'vitest';
import { mice } from '#tests/support/mouseModels';
import { getMouseLayout, MouseLayoutTable } from './layouts';

it('every layout is used, and a button can be chosen where the mouse has a slot for it', () => {
  const used = new Set(mice.map(({ mouseLayout }) => getMouseLayout(mouseLayout)));
  expect(used).toEqual(new Set(MouseLayoutTable.values()));
  // Wrong are fixed spots whose button has a slot, and free spots whose button has none.
  const wrong = mice.flatMap(({ displayName, mouseLayout, slotOf }) =>
    getMouseLayout(mouseLayout)
      .mouselayout.filter(({ value, isFixed }) => isFixed === (slotOf(value) !== undefined))
      .map(({ code }) => `${displayName} ${code}`),
  );
  expect(wrong).toEqual([]);
});

it('spots are numbered without a gap, lie inside their picture and leave each other free', () => {
  for (const [name, { mouselayout: spots, radius, mouse_w, mouse_h }] of MouseLayoutTable) {
    // Three spots need exactly 1, 2 and 3: a duplicate would leave one number out.
    expect(new Set(spots.map(({ order }) => order)), name).toEqual(new Set(spots.map((_, at) => at + 1)));
    expect(new Set(spots.map(({ value }) => value)).size, name).toBe(spots.length);
    // `x` and `y` are a spot's corner and `radius` is its full width, so corners closer than that
    // mean overlapping circles.
    const misplaced = spots.filter(
      (spot) =>
        spot.x + radius > mouse_w ||
        spot.y + radius > mouse_h ||
        spots.some((other) => other !== spot && Math.hypot(other.x - spot.x, other.y - spot.y) < radius),
    );
    expect(misplaced, name).toEqual([]);
  }
});

// Names must match exactly, including case, and "constructor" must not find an inherited property.
it.each([undefined, 'VandryMouselayout8_new', 'vandrymouselayout8', 'constructor'])(
  'the name %s gives the default layout',
  (name) => expect(getMouseLayout(name)).toBe(MouseLayoutTable.get('VandryMouselayout5')),
);
