/*
 * Checks a magnetic keyboard of another protocol and a receiver against their simulated
 * counterparts. The first test changes settings through the page and polls the keyboard's memory
 * for the stored bytes, waiting for idleness before it goes on to the next page. The second checks
 * that the navigation follows the selected device.
 */
import { expect, test } from 'vitest';
import { deviceKinds } from '#simulator/devices/deviceKinds';
import { yc500Slot } from '#simulator/devices/yc500/board';
import { openMagneticTab, openWithDevices } from '#tests/support/application';
import { testBrowser } from '#tests/support/browser';

const browser = testBrowser();

test('a YC500 is remapped, given a travel and a sleep time, and calibrated', async () => {
  const { page, simulator, key, control, waitUntilIdle } = await openWithDevices(browser, ['yc500Keyboard']);
  const keyboard = simulator.keyboard('yc500Keyboard');
  // One index serves the key's place in the layer, in the table of travels and in the simulated
  // switches.
  const slot = yc500Slot('KeyA');

  await key('KeyA').click();
  await control('button', 'V').last().click();
  await control('button', 'Confirm').click();
  // A layer has four bytes for a key. 25 is the USB usage number of V, counted from 4 for A.
  await expect.poll(() => [...keyboard.layer(0).subarray(4 * slot, 4 * slot + 4)]).toEqual([0, 25, 0, 0]);
  await waitUntilIdle();

  await openMagneticTab({ page });
  await key('KeyA').click();
  const press = control('textbox', 'Set the travel for triggering when pressed');
  await press.fill('1.2');
  await press.press('Enter');
  // The unit changes on the way: 1.2 in the box is stored as 11.
  await expect.poll(() => keyboard.switches?.table(0)[slot]).toBe(11);
  // It has nowhere to keep that.
  expect(await page.getByText('RT Stab').count()).toBe(0);
  await waitUntilIdle();

  await control('tab', 'Other Settings').click();
  const minutes = control('textbox', '2.4G Turn off backlight time');
  await minutes.fill('5');
  await minutes.press('Enter');
  // Four numbers of two bytes, low byte first. The second is 44 + 256 = 300, the five minutes in
  // seconds, and the comparison shows what the other three must hold afterwards.
  await expect.poll(() => keyboard.settings.sleep).toEqual([120, 0, 44, 1, 144, 6, 144, 6]);
  await waitUntilIdle();

  await control('button', 'Travel Calibration').click();
  await control('button', 'Start Calibration').click();
  keyboard.switches?.press(slot, 1.6);
  const fill = control('dialog', 'Travel Calibration').locator('[data-key=KeyA] > [data-fill]');
  // The bar's height is compared with that of its parent less 6 pixels. A travel of 1.6 should
  // fill half of it, within 0.05.
  await expect
    .poll(() => fill.evaluate((bar) => bar.clientHeight / (bar.parentElement!.clientHeight - 6)))
    .toBeCloseTo(0.5, 1);
  // Unplugged with the calibration still running; the page has to report the loss all the same.
  simulator.controls.unplug('yc500Keyboard');
  await page.getByRole('navigation').getByText('Device is not connected').waitFor();
});

test('a receiver has its own card and pages beside a keyboard', async () => {
  // Nothing is paired with it: the first reading over the air takes most of a minute.
  const receiver = deviceKinds.receiver({ id: 1843, keyboard: undefined, mouse: undefined });
  const { control, navItem } = await openWithDevices(browser, ['keyboard', receiver]);
  await control('button', 'Acorn').click();
  await navItem('Display Settings').waitFor();
  // A count doesn't wait, so it is taken only after the receiver's own navigation entry has
  // appeared.
  expect(await navItem('Keyboard Settings').count()).toBe(0);
  await control('button', 'Hazel80').click();
  await navItem('Keyboard Settings').waitFor();
});
