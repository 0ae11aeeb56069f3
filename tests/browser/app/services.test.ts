/*
 * Runs the desktop application against a simulator whose `iot` and `hid` services are stopped, and
 * follows one keyboard through start, breakdown and recovery. Both times the services come up only
 * through `openPath`, which the application calls when it wants a path opened. The keyboard is
 * plugged in after the first start and must reappear after the second without being plugged again.
 */
import { expect, test } from 'vitest';
import { testSimulator } from '#tests/support/application';
import { testBrowser } from '#tests/support/browser';
import { openDesktop } from '#tests/support/desktop/desktop';

const browser = testBrowser();

test('the application starts its services, finds a keyboard, and gets it back after they broke down', async () => {
  const simulator = await testSimulator({ devices: [] });
  const { controls } = simulator;
  await controls.stopService('iot');
  await controls.stopService('hid');
  // Already settled, so the first `openPath` starts the services at once. Before the breakdown it
  // becomes the wait for the restart message.
  let isTold: Promise<unknown> = Promise.resolve();
  const { page } = await openDesktop(browser, simulator, {
    companyConfig: '{"displayName": "Corvash", "language": ["英语"], "currentLanguage": "英语"}',
    // The one test that waits out every pause of the protocol.
    context: { keepsPauses: true },
    openPath() {
      void isTold.then(() => Promise.all([controls.startService('iot'), controls.startService('hid')]));
      return '';
    },
  });
  await page.getByText('Searching for Devices...').waitFor();
  // Leaves by itself.
  await page.waitForSelector('nav');

  const keyboard = page.locator('.device-name', { hasText: 'Hazel80' });
  const lock = page.locator('.screen-lock');
  controls.plug('keyboard');
  await keyboard.waitFor();
  await lock.getByText('Initializing device, please wait...').waitFor();
  await lock.waitFor({ state: 'detached' });

  // Back sooner, they would end the message before it was seen.
  isTold = lock.getByText('Attempting to restart IOT').waitFor();
  await controls.stopService('hid');
  await controls.stopService('iot');
  // Both services are down by now, so whatever the log holds at the end was written after the
  // breakdown.
  controls.clearLog('keyboard');
  await isTold;
  await lock.waitFor({ state: 'detached' });
  await keyboard.waitFor();
  await expect.poll(() => controls.log('keyboard').length, { timeout: 10_000 }).toBeGreaterThan(0);
});
