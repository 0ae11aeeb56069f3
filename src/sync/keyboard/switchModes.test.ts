/*
 * Checks how withModes merges changed modes into known ones.
 */
import { expect, it } from 'vitest';
import type { MagnetismMode } from '#keys/magnetism';
import { withModes } from './switchModes';

it('leaves changed keys in their place: a key without a name of its own must not come before its twin', () => {
  const mode = (original: number, index: number, travel = 2): MagnetismMode => ({
    ...{ original, index, travel },
    mode: 'normal',
    option: 'normal',
  });
  // Key 17/0 gets its new travel of 1 without leaving the first place; 5/0 is new and given twice,
  // but appended once.
  const known = [mode(17, 0), mode(17, 1), mode(4, 0)];
  expect(withModes(known, [mode(5, 0), mode(17, 0, 1), mode(5, 0)])).toEqual([
    mode(17, 0, 1),
    mode(17, 1),
    mode(4, 0),
    mode(5, 0),
  ]);
});
