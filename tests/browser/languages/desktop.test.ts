/*
 * Opens the desktop edition with one simulated keyboard and sweeps two of its pages for faults.
 * The display gets the same 1280 by 720 as the browser sweeps, so texts are judged at equal width
 * in both.
 */
import { expect, test } from 'vitest';
import { modelKeyboard } from '#simulator/devices/models';
import { testBrowser } from '#tests/support/browser';
import { openDesktop } from '#tests/support/desktop/desktop';
import { languageSweep } from '#tests/support/languageSweep';
import { timeout, viewport } from './sweeps';

const browser = testBrowser();

test('the pages of the desktop edition fit in every language', { timeout }, async () => {
  const options = { hasStandIns: true, display: viewport };
  const { page } = await openDesktop(browser, [await modelKeyboard('S75X_A')], options);
  const sweep = await languageSweep(page);
  await sweep.lookAtPages('Light Sync', 'More');
  expect(sweep.faults()).toEqual([]);
});
