/*
 * Runs the shared rounds in the web edition, which reaches its devices through simulated services
 * and adds no page.
 */
import { test } from 'vitest';
import { openWithDevices } from '#tests/support/application';
import { testBrowser } from '#tests/support/browser';
import { expectNothingLeftBehind } from './replugs';
import { both } from './twoDevices';

const browser = testBrowser();

test('web: replugs and page changes leave nothing behind', { timeout: 300_000 }, async () => {
  await expectNothingLeftBehind(await openWithDevices(browser, await both()));
});
