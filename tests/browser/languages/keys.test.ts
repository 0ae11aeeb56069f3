/*
 * Sweeps one page, the key settings, on the default keyboard model and expects the list of faults
 * to be empty.
 */
import { expect, test } from 'vitest';
import { testBrowser } from '#tests/support/browser';
import { openKeyboard, timeout } from './sweeps';

const browser = testBrowser();

test('the key settings fit in every language', { timeout }, async () => {
  const { sweep } = await openKeyboard(browser);
  await sweep.lookAtPages('Keyboard Settings');
  expect(sweep.faults()).toEqual([]);
});
