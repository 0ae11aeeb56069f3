import { test } from 'vitest';
import { testBrowser } from '#tests/support/browser';
import { expectNothingLeftBehind } from './replugs';
import { both, openDesktop } from './twoDevices';

const browser = testBrowser();

test('desktop: replugs and page changes leave nothing behind', { timeout: 300_000 }, async () => {
  await expectNothingLeftBehind(await openDesktop(browser, await both()), 'Light Sync');
});
