/*
 * Checks `batteryState` on both sides of its steps, and with levels below 0 and above 100.
 */
import { expect, test } from 'vitest';
import { batteryState } from './StatusIcons';

test('a battery shows the full fifths of its level, or the leaf', () => {
  const levels = [-1, -5, 0, 19, 20, 99, 100, 130];
  const states = 'ico_leaf EQ_0 EQ_0 EQ_0 EQ_20 EQ_80 EQ_100 EQ_100';
  expect(levels.map(batteryState).join(' ')).toBe(states);
});
