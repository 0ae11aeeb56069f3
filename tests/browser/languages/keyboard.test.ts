/*
 * Sweeps four pages of one connected keyboard in a single run; faults are checked once, after the
 * last page.
 */
import { expect, test } from 'vitest';
import { testBrowser } from '#tests/support/browser';
import { openKeyboard, timeout } from './sweeps';

const browser = testBrowser();

test('Fn layer, macros, local configurations and More fit in every language', { timeout }, async () => {
  const { sweep } = await openKeyboard(browser);
  await sweep.lookAtPages('Fn Layer Settings', 'Macro Editing', 'Local Configurations', 'More');
  expect(sweep.faults()).toEqual([]);
});
