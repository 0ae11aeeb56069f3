/*
 * Sweeps the display page and the light page of the default keyboard model through one shared
 * sweep, then expects no faults.
 */
import { expect, test } from 'vitest';
import { testBrowser } from '#tests/support/browser';
import { openKeyboard, timeout } from './sweeps';

const browser = testBrowser();

test('screen and lights fit in every language', { timeout }, async () => {
  const { sweep } = await openKeyboard(browser);
  await sweep.lookAtPages('Display Settings', 'Light Settings');
  expect(sweep.faults()).toEqual([]);
});
