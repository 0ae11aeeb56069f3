/*
 * Takes the desktop application through a start without running services, the arrival of a
 * keyboard, and a breakdown of both services. It can only recover through `openPath`, as nothing
 * else here starts them.
 */
import { expect, test } from 'vitest';
import { startSimulator } from '../../../simulator/index';
import { testBrowser } from '../../browser/browser';
import { startDesktop } from '../shell/desktop';

const browser = testBrowser();

test('the application starts its services, finds a keyboard, and gets it back after they broke down', async () => {
  const { controls, stop } = await startSimulator({ devices: [] });
  await controls.stopService('iot');
  await controls.stopService('hid');
  try {
    const { page } = await startDesktop(browser, {
      companyConfig: '{"displayName": "Corvash", "language": ["英语"], "currentLanguage": "英语"}',
      // Doesn't wait for the services, so the application gets its answer before they are
      // necessarily up.
      openPath() {
        void controls.startService('iot');
        void controls.startService('hid');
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

    await controls.stopService('hid');
    await controls.stopService('iot');
    // Emptied once both services are down, so that entries counted at the end can only come from
    // after the breakdown.
    controls.clearLog('keyboard');
    await lock.getByText('Attempting to restart IOT').waitFor();
    await lock.waitFor({ state: 'detached' });
    await keyboard.waitFor();
    await expect.poll(() => controls.log('keyboard').length, { timeout: 10_000 }).toBeGreaterThan(0);
  } finally {
    // Runs after a failed step too, so the simulator doesn't outlive the test.
    await stop();
  }
});
