/*
 * Checks that changes made on the key pages arrive in the simulated keyboard, and that the
 * keyboard's own state finds its way back to the page. The tests act through the visible controls
 * and then poll the bytes of a layer or the settings, because writes arrive some time after the
 * click. Between steps they call waitUntilIdle, so that a new action does not run into an exchange
 * still under way.
 */
import { expect, test } from 'vitest';
import { modelKeyboard } from '#simulator/devices/models';
import { openWithDevices } from '#tests/support/application';
import { testBrowser } from '#tests/support/browser';

const browser = testBrowser();

const MODEL = 'S75_A';
const SLOT_OF_A = 9;

const openMagneticKeyboard = async () => openWithDevices(browser, [await modelKeyboard(MODEL)]);

/**
 * A slot takes four bytes, so slot 9 covers bytes 36 to 39. The spread copies them: `subarray` is
 * only a view, and a kept original would change with later writes.
 */
const cellAt = (layer: Uint8Array, slot: number) => [...layer.subarray(4 * slot, 4 * slot + 4)];

test('a key becomes a combination, keeps it over a reload, and gets its own action back', async () => {
  const { page, simulator, key, control, waitUntilIdle } = await openMagneticKeyboard();
  const cell = () => cellAt(simulator.keyboard(MODEL).layer(0), SLOT_OF_A);
  const original = cell();

  await key('KeyA').click();
  await page.locator('[data-veil]').waitFor();
  // The second V takes the first one out again. What remains is L-Ctrl (224) with C (6), both HID
  // codes, hence the cell [0, 224, 6, 0].
  for (const name of ['V', 'L-Ctrl', 'C', 'V']) await control('button', name).click();
  expect(await page.locator('[data-veil]').count()).toBe(0);
  await control('button', 'Confirm').click();
  await expect.poll(cell).toEqual([0, 224, 6, 0]);
  await waitUntilIdle();

  // The reload discards the page's memory, so the tip below can show the combination only if it
  // was kept elsewhere.
  await page.reload();
  await waitUntilIdle();
  await key('KeyA').hover();
  await expect.poll(() => page.locator('#key-binding-tip').innerText()).toMatch(/L-Ctrl *\+ *C/);

  await key('KeyA').click();
  await page.getByRole('button', { name: 'Restore Key' }).click();
  await expect.poll(cell).toEqual(original);
});

test('page and keyboard agree on layers and rate, and an Fn layer changes apart from the keys', async () => {
  const { page, simulator, key, control, navItem, waitUntilIdle } = await openMagneticKeyboard();
  const keyboard = simulator.keyboard(MODEL);
  const selector = page.getByRole('button', { name: /^Profile \d$/ });
  await selector.click();
  await page.getByRole('menuitemradio', { name: 'Profile 3' }).click();
  // The keyboard counts profiles from 0: Profile 3 is 2 here, and the switch to 1 below shows as
  // Profile 2.
  await expect.poll(() => keyboard.settings.profile).toBe(2);
  await waitUntilIdle();
  simulator.controls.switch(MODEL, 'profile', 1);
  await expect.poll(() => selector.innerText()).toBe('Profile 2');
  await waitUntilIdle();

  // Kept to show later that the change on the Fn layer leaves the same key of the active profile
  // alone.
  const base = cellAt(keyboard.layer(1), SLOT_OF_A);
  await navItem('Fn Layer Settings').click();
  await key('Fn').click();
  const restore = page.getByRole('button', { name: 'Restore Key' });
  // On the Fn layer the Fn key itself cannot be chosen: nothing to restore and no veil.
  expect([await restore.isDisabled(), await page.locator('[data-veil]').count()]).toEqual([true, 0]);

  await key('KeyA').click();
  await page.getByRole('tab', { name: 'Functions' }).click();
  await control('button', 'Volume Up').click();
  await control('button', 'Confirm').click();
  // 233 is the HID consumer code of Volume Up.
  await expect.poll(() => cellAt(keyboard.fnLayer(0, 0), SLOT_OF_A)).toEqual([3, 0, 233, 0]);
  expect(cellAt(keyboard.layer(1), SLOT_OF_A)).toEqual(base);
  await waitUntilIdle();

  await navItem('Keyboard Settings').click();
  await control('tab', 'Other Settings').click();
  await control('combobox', 'Keyboard Polling Rate').selectOption('500 Hz');
  await expect.poll(() => keyboard.settings.rate).toBe(4);
});

test('options reach the keyboard, but not those that were only looked at', async () => {
  const live = await openWithDevices(browser, ['keyboard']);
  const { page, simulator, control, waitUntilIdle } = live;
  const { settings } = simulator.keyboard('keyboard');
  // Each time takes two bytes, the low one first: 150 and 0 make 150, while the 18 hours expected
  // below, 64800 seconds, are 32 + 256 * 253.
  const [bluetooth, radio] = [0, 2].map((at) => () => settings.sleep[at]! + 256 * settings.sleep[at + 1]!);
  settings.sleep.splice(2, 2, 150, 0);
  await page.getByRole('button', { name: 'Read Device Configuration' }).click();
  await waitUntilIdle();

  await control('tab', 'Other Settings').click();
  const fields = page.getByRole('textbox');
  // The first field is entered and left unchanged, so its time, the 150 set above, must survive.
  // The second belongs to the other pair of bytes, and its 9999 is cut to 18 hours.
  await fields.nth(0).click();
  await fields.nth(1).fill('9999');
  await fields.nth(1).press('Enter');
  await expect.poll(() => bluetooth?.()).toBe(18 * 3600);
  expect(radio?.()).toBe(150);

  await control('slider', 'Key Debounce').click({ position: { x: 2, y: 20 } });
  await expect.poll(() => settings.debounce).toBe(1);
});

test('a refused change is told and taken back, and a keyboard that leaves in the middle comes back as it is', async () => {
  const { page, simulator, key, control, waitUntilIdle } = await openMagneticKeyboard();
  const { controls } = simulator;
  const cell = () => cellAt(simulator.keyboard(MODEL).layer(0), SLOT_OF_A);
  const original = cell();
  const assign = async (name: string) => {
    await key('KeyA').click();
    await page.locator('[data-veil]').waitFor();
    await control('button', name).click();
    await control('button', 'Confirm').click();
  };

  // So many sends fail that repeated attempts don't get through either, until the count is set
  // back to 0.
  controls.failSends(MODEL, 10_000);
  await assign('V');
  await page.getByText('Failed to write to the device').waitFor();
  controls.failSends(MODEL, 0);
  await waitUntilIdle();
  expect(cell()).toEqual(original);
  // The disabled button shows that the page, too, has dropped the change, not just that the
  // keyboard was spared.
  expect(await page.getByRole('button', { name: 'Restore Key' }).isDisabled()).toBe(true);

  await assign('C');
  // Comes straight after Confirm, so the write may or may not have reached the keyboard.
  controls.unplug(MODEL);
  await page.getByRole('main').getByText('Device is not connected').waitFor();
  expect(await page.locator('.skeleton').count()).toBe(0);
  expect(await page.locator('.screen-lock').isVisible()).toBe(false);
  controls.plug(MODEL);
  await waitUntilIdle();
  await key('KeyA').hover();
  // Either outcome is allowed, so the expectation is taken from the keyboard's bytes: the tip must
  // show exactly when the cell differs from the original.
  const isChanged = cell().join() !== original.join();
  expect(await page.locator('#key-binding-tip').isVisible()).toBe(isChanged);
});
