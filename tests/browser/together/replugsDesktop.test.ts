/*
 * Runs the shared rounds of replugs and page changes in the desktop edition, with Light Sync as an
 * extra page in each round.
 */
import { test } from 'vitest';
import { testBrowser } from '#tests/support/browser';
import { openDesktop } from '#tests/support/desktop/desktop';
import { expectNothingLeftBehind } from './replugs';
import { both } from './twoDevices';

const browser = testBrowser();

test('desktop: replugs and page changes leave nothing behind', { timeout: 300_000 }, async () => {
  const live = await openDesktop(browser, await both(), { hasStandIns: true });
  await expectNothingLeftBehind(live, 'Light Sync');
});
