/*
 * Plays simulated sound at the desktop edition and checks that colours reach the keyboard, or
 * stop, through three disturbances: a sleeping mouse, a switch of device and back, and the loss of
 * both services. The steps build on each other, since the music mode chosen in one is what the
 * next relies on.
 */
import { expect, test } from 'vitest';
import { switchTo } from '#tests/support/application';
import { testBrowser } from '#tests/support/browser';
import { openDesktop } from '#tests/support/desktop/desktop';
import { toasts, withStore } from '#tests/support/page';
import { MOUSE, visit } from './twoDevices';

const browser = testBrowser();

test('light sync goes on while another device sleeps, and after the services were lost', async () => {
  const live = await openDesktop(browser, ['keyboard'], { hasStandIns: true });
  const { page, simulator, control, waitUntilIdle } = live;
  const { controls } = simulator;
  const isAnyAsleep = () =>
    withStore(page, (store) => store.getCurrentDeviceList().some(({ isSleep }) => isSleep));
  // Level 1 passes once at least one colour is non-zero, level 0 once none is. Checks therefore
  // alternate between the two, so that colours left from an earlier step can't pass for new ones.
  async function expectColours(level: 0 | 1) {
    controls.holdSound(level);
    await expect.poll(() => simulator.keyboard('keyboard').syncColours.some(Boolean)).toBe(level > 0);
  }
  // Only wired keyboards have this page, and those don't fall asleep.
  controls.plug(MOUSE, 'modelMouse', { connect: '24g' });
  await control('button', MOUSE).waitFor();
  await waitUntilIdle();
  await visit(live, 'Light Sync');
  await control('button', 'Music').click();
  await expectColours(1);

  controls.sleep(`${MOUSE}Mouse`);
  await expect.poll(isAnyAsleep).toBe(true);
  await expectColours(0);
  // The keyboard stays selected: its colours return below without another click on Music.
  await control('button', MOUSE).click();
  await toasts(page).getByText('The device is asleep').waitFor();
  controls.sleep(`${MOUSE}Mouse`, false);
  await expect.poll(isAnyAsleep).toBe(false);
  await expectColours(1);

  await switchTo(live, MOUSE);
  // Leaving the keyboard has to close both streams, not just stop the colours.
  await expect.poll(controls.openStreams).toEqual({ rhythm: 0, capture: 0 });
  await switchTo(live, 'Hazel80');
  await visit(live, 'Light Sync');
  // A switch of device resets every page, and with this one the keyboard's mode.
  await control('button', 'Music').and(page.locator('[aria-pressed="false"]')).click();
  await expectColours(0);

  // Of two devices, either may be the current one when the services are back.
  controls.unplug(MOUSE);
  await Promise.all([controls.stopService('hid'), controls.stopService('iot')]);
  // The old entry must be gone first, or the steps below could pass on the state from before the
  // loss.
  await control('button', 'Hazel80', 'nav').waitFor({ state: 'detached' });
  await Promise.all([controls.startService('hid'), controls.startService('iot')]);
  await waitUntilIdle();
  await visit(live, 'Light Sync');
  // Music isn't clicked again here, so the mode has to survive the restart.
  await expectColours(1);
});
