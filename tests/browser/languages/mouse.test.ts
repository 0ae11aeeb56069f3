/*
 * Connects one simulated mouse in place of the keyboard and sweeps its four pages. It builds the
 * sweep itself from the opened page, because the shared helper opens keyboards; the viewport is
 * the shared one.
 */
import { expect, test } from 'vitest';
import { deviceKinds } from '#simulator/devices/deviceKinds';
import { openWithDevices } from '#tests/support/application';
import { testBrowser } from '#tests/support/browser';
import { languageSweep } from '#tests/support/languageSweep';
import { timeout, viewport } from './sweeps';

const browser = testBrowser();

test('the pages of a mouse fit in every language', { timeout }, async () => {
  const { page } = await openWithDevices(browser, [deviceKinds.modelMouse({ model: 'MC01' })], { viewport });
  const sweep = await languageSweep(page);
  await sweep.lookAtPages('Key Settings', 'Pointer Settings', 'Performance Settings', 'Light Settings');
  expect(sweep.faults()).toEqual([]);
});
