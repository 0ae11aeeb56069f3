/*
 * Checks, with tables of cases, which options a mouse is offered and how a stored standby time is
 * read back.
 */
import { expect, it } from 'vitest';
import { safeLocalStorage } from '#base/localStore';
import { keptStandby } from './performance/keptStandby';
import { offersKeyResponse } from './performance/offers';
import { sensorOptions } from './pointer/sensorOptions';

// Pins the border for this version, where 111 passes and 112 doesn't, and checks that a missing
// version or threshold means no offer.
it.each([
  [0x0112, 111, true],
  [0x0112, 112, false],
  [0x0112, undefined, false],
  [undefined, 104, false],
])('version %s and threshold %s offer the key response: %s', (usb, lowLatency, expected) => {
  expect(offersKeyResponse({ version: { usb }, other: { lowLatency } })).toBe(expected);
});

// The sensor alone doesn't decide: `PAW3950` appears with three ids and gives three different
// results. The first column only serves the test title.
it.each([
  ['a listed mouse', 6001, 'PAW3950', true, true],
  ['a listed mouse', 3922, 'PAW3399', true, false],
  ['another mouse', 6022, 'PAW3950', false, false],
  ['a universal mouse', 9998, 'PAW3311', true, false],
  ['the universal mouse that cannot store motion sync', 9997, 'PAW3950', false, true],
])('the sensor options of %s, %i with %s', (_, id, sensor, hasMotionSync, hasCompetitionMode) => {
  expect(sensorOptions({ id, sensor })).toEqual({ hasMotionSync, hasCompetitionMode });
});

it.each([
  ['600', 600],
  ['0', 300],
  ['70000', 300],
  ['soon', 300],
])('a kept standby time of "%s" brings back %i seconds', (text, seconds) => {
  // Every case overwrites the same entry, so none depends on the one before. Zero, a too large
  // number and plain text all give 300.
  safeLocalStorage.setItem('standby', text);
  expect(keptStandby('standby')).toBe(seconds);
});
