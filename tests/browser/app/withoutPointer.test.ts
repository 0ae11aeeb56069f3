/*
 * Uses the application with the keyboard alone and follows the focus through menus, tabs, dialogs
 * and views that capture keys. `reach` walks to a control and `press` acts on it, so a control
 * that the keys cannot get to fails the test. Views that take every key are left through
 * `leaveCapture`, which moves the focus one control on; later steps therefore often walk back with
 * Shift+Tab. The last two tests turn to the lock, which must let no key through.
 */
import type { Locator, Page } from 'playwright-core';
import { expect, inject, test } from 'vitest';
import { modelKeyboard } from '#simulator/devices/models';
import { openWithDevices, openWithoutServices } from '#tests/support/application';
import { testBrowser } from '#tests/support/browser';
import { holdEscape, toasts, waitUntilIdle, withStore } from '#tests/support/page';

const browser = testBrowser();

const viewport = { width: 1366, height: 768 };

/**
 * `:focus-visible` asks for more than `:focus`: the browser must also consider the focus worth
 * showing.
 */
const hasFocus = (control: Locator) => control.evaluate((element) => element.matches(':focus-visible'));

/** Presses the key until the control has the focus. */
async function reach(control: Locator, key = 'Tab'): Promise<void> {
  await control.waitFor();
  // The focus is tested before each press, so a control that has it already costs none. After 60
  // presses in vain the expectation fails, where the loop would otherwise go round for ever.
  for (let presses = 0; !(await hasFocus(control)); presses++) {
    expect(presses, `${key} never reaches ${control}`).toBeLessThan(60);
    await control.page().keyboard.press(key);
  }
}

async function press(page: Page, ...keys: string[]): Promise<void> {
  for (const key of keys) await page.keyboard.press(key);
}

/** After Escape was held, Tab moves the focus although a view captures the keys. */
async function leaveCapture(page: Page): Promise<void> {
  // The handle keeps the element itself, so the comparison below holds even if another control
  // looks the same.
  const focused = await page.evaluateHandle(() => document.activeElement);
  await holdEscape(page);
  await press(page, 'Tab');
  expect(await focused.evaluate((element) => element === document.activeElement)).toBe(false);
}

test('the keys alone lead from the welcome page to a changed travel', async () => {
  const model = 'S75_A';
  const { page, simulator } = await openWithoutServices(browser, [await modelKeyboard(model)], { viewport });
  const button = (name: string) => page.getByRole('button', { name });
  const tab = (name: string) => page.getByRole('tab', { name });
  /** Hundredths of a millimetre, of the key A. */
  const storedTravel = () => {
    // The value lies in bytes 18 and 19, low byte first: 44 and 1 would be 44 + 256 = 300. Without
    // switches both default to 0, which fails the first expectation.
    const [low = 0, high = 0] = simulator.keyboard(model).switches?.table(0).slice(18) ?? [];
    return low + 256 * high;
  };

  await reach(button('+ Add Device'));
  await press(page, 'Enter');
  await waitUntilIdle(page);

  await reach(button('Profile 1'));
  await press(page, 'Enter');
  expect(await hasFocus(page.getByRole('menuitemradio', { name: 'Profile 1', checked: true }))).toBe(true);
  // Escape closes the menu without choosing, so the button is still called Profile 1 and has the
  // focus again.
  await press(page, 'ArrowDown', 'Escape');
  await expect.poll(() => hasFocus(button('Profile 1'))).toBe(true);

  // Tab enters the row of tabs at the selected one. The arrows move within the row, and Space
  // opens the tab that has the focus.
  await reach(page.getByRole('tab', { selected: true }).first());
  await reach(tab('Magnetic Switch Settings'), 'ArrowRight');
  await press(page, 'Space');
  await reach(button('Select All'));
  await press(page, 'Enter');

  const slider = page.getByRole('slider', { name: 'when pressed', disabled: false });
  await reach(slider);
  // 200 hundredths are 2 mm. Home leads to the lowest value, 10 or 0.1 mm, and PageDown adds
  // another 0.1 mm.
  expect(storedTravel()).toBe(200);
  await press(page, 'Home');
  await expect.poll(storedTravel).toBe(10);
  // Waits for the write to end, so that the next key does not fall into it.
  await waitUntilIdle(page);
  await press(page, 'PageDown');
  await expect.poll(storedTravel).toBe(20);
  await waitUntilIdle(page);
  await expect.poll(() => slider.getAttribute('aria-valuenow')).toBe('0.2');

  // The key test keeps its keys, even from the switch that has the focus.
  await reach(tab('Travel Settings'), 'Shift+Tab');
  await reach(tab('Simulation Test'), 'ArrowDown');
  await press(page, 'Enter');
  const keyTest = page.getByRole('switch', { name: 'Key Test' });
  await reach(keyTest);
  await press(page, 'Space');
  await expect.poll(() => keyTest.isChecked()).toBe(true);
  await toasts(page).getByText('Hold Esc for a second').waitFor();
  // Outside the test these keys would turn the switch off and move the focus. Here they are only
  // recorded, as the button named Enter shows.
  await press(page, 'Space', 'Tab', 'Enter');
  await button('Enter').first().waitFor();
  expect([await keyTest.isChecked(), await hasFocus(keyTest)]).toEqual([true, true]);
  await leaveCapture(page);
  // Leaving the capture has moved the focus past the switch, so the way to it is back.
  await reach(keyTest, 'Shift+Tab');
  await press(page, 'Space');
  await expect.poll(() => keyTest.isChecked()).toBe(false);

  // An editor takes a short Escape as a key, and a held one not. Any other key is its own again.
  const pair = () => withStore(page, ({ state_高级键_SnapKey: { 按键1, 按键2 } }) => [按键1, 按键2]);
  await reach(tab('Magnetic Switch Settings'), 'Shift+Tab');
  await press(page, 'ArrowRight', 'Enter');
  await reach(tab('Dynamic Key Stroke'));
  await press(page, 'End', 'Enter');
  await page.getByText('Key 2').waitFor();
  await press(page, 'Escape', 'Tab', 'KeyD');
  await leaveCapture(page);
  // The first place comes from the short Escape. The held one, and the Tab that left the editor,
  // have changed neither place.
  expect(await pair()).toEqual(['Escape', 'KeyD']);
  await press(page, 'KeyF', 'Tab', 'KeyG');
  expect(await pair()).toEqual(['KeyG', 'KeyF']);
  await leaveCapture(page);

  await reach(button('Travel Calibration'), 'Shift+Tab');
  await press(page, 'Enter');
  await page.getByRole('dialog').waitFor();
  // The calibration dialog captures the keys too, so Tab would not get to Cancel before this.
  await leaveCapture(page);
  await reach(button('Cancel'));
  await press(page, 'Enter');
  await page.getByRole('dialog').waitFor({ state: 'detached' });
});

test('a button that acts keeps the focus, or what takes its place has it; a held Escape is no part of a macro', async () => {
  const live = await openWithDevices(browser, ['magneticKeyboard'], { viewport });
  const { page, control, key, navItem } = live;
  await key('KeyA').click();
  // Gives the button below something to undo. Once it has done so it is disabled, and must keep
  // the focus even then.
  await withStore(page, (store) => store.禁用按键());
  await live.waitUntilIdle();
  // The panel for combinations takes the keys.
  await holdEscape(page);
  const restore = control('button', 'Restore Key');
  await reach(restore);
  await press(page, 'Enter');
  await live.waitUntilIdle();
  await expect.poll(() => restore.isDisabled()).toBe(true);
  expect(await hasFocus(restore)).toBe(true);

  await reach(navItem('Macro Editing'), 'Shift+Tab');
  await press(page, 'Enter');
  await reach(control('button', 'Start Recording'));
  await press(page, 'Enter');
  await control('button', 'Stop Recording').waitFor();
  await press(page, 'KeyB');
  await holdEscape(page);
  // Stop Recording has taken the place of the button that was pressed, and the focus with it. The
  // next Enter can therefore end the recording.
  expect(await hasFocus(control('button', 'Stop Recording'))).toBe(true);
  await press(page, 'Enter');
  await control('button', 'B Release').waitFor();
  const recorded = () =>
    withStore(page, ({ currentSelectMacro }) =>
      currentSelectMacro.event.flatMap((event) => ('keyCode' in event ? event.keyCode : [])),
    );
  expect(await recorded()).toEqual(['KeyB', 'KeyB']);

  const create = control('button', 'Create Macro');
  await reach(create, 'Shift+Tab');
  // The second Enter works only if the button has kept the focus. With the recorded macro this
  // makes three, and `nth(2)` counts from zero.
  await press(page, 'Enter', 'Enter');
  const macros = page.getByRole('listitem');
  await macros.nth(2).waitFor();
  await reach(control('button', 'Delete').first());
  await press(page, 'Enter');
  await macros.nth(2).waitFor({ state: 'detached' });
  // The button that was pressed has gone with its macro, so the focus moves to an entry that
  // remains.
  await expect.poll(() => hasFocus(macros.first())).toBe(true);

  await reach(control('button', 'Popular'), 'Shift+Tab');
  await press(page, 'Enter');
  await control('tab', 'Macro Sharing').waitFor();
  // After a change of page the focus must be somewhere in the new content, not lost on the body.
  await expect.poll(() => page.locator('main :focus').count()).toBe(1);
});

test('a dialog opened from a menu gives the focus back to the button of that menu', async () => {
  const { page, control, navItem } = await openWithDevices(browser, ['keyboard'], { viewport });
  await withStore(page, (store) => {
    store.currentUser = { id: 1, name: 'Robin', gender: '', email: '', company: '' };
    return store.handleSaveConfig('Game', false);
  });
  await reach(navItem('Local Configurations'));
  await press(page, 'Enter');
  const actions = control('button', 'Actions');
  await reach(actions);
  await press(page, 'Enter');
  await reach(control('menuitem', 'Share'), 'ArrowDown');
  await press(page, 'Enter');
  await page.getByRole('dialog').waitFor();
  await press(page, 'Escape');
  // The menu item that opened the dialog is gone by now, so the focus cannot return to it.
  await expect.poll(() => hasFocus(actions)).toBe(true);
});

test('a dialog keeps the focus from the page, and the lock and messages lie above it', async () => {
  const address = new URL('gallery/root.html?language=en', inject('baseUrl'));
  const page = await browser.open(address.href, { locale: 'en-US', viewport });
  const reset = page.getByRole('button', { name: 'Restore Factory Settings' });
  await reach(reset);
  await withStore(page, (store) => {
    // With a recording said to be running, the press below brings up a message.
    store.宏编辑.isRecord = 'start';
  });
  await press(page, 'Enter');
  // It stays while it has the pointer, however long the dialog takes to load.
  await toasts(page).hover();
  await withStore(page, (store) => {
    store.showDownloadIotPrompt = true;
  });
  const dialog = page.getByRole('dialog', { name: 'IOT Service' });
  await dialog.waitFor();
  // It takes the pointer only if nothing covers it.
  await toasts(page).hover();
  for (let presses = 0; presses < 8; presses++) {
    // Going backwards soon passes the first control of the dialog. Even there the focus must not
    // slip into the page behind.
    await press(page, 'Shift+Tab');
    expect(await page.locator('#app :focus').count()).toBe(0);
  }

  await reach(dialog.getByRole('button', { name: 'Close' }));
  await withStore(page, (store) => {
    store.isLoading = true;
  });
  // Playwright hovers only over what really receives the pointer, so this fails if the dialog
  // covers the lock.
  await page.locator('.screen-lock').getByRole('status').hover();
  // The focus was last on Close, so any of these keys would end the dialog if it got through the
  // lock.
  await press(page, 'Enter', 'Space', 'Escape');
  await withStore(page, (store) => {
    store.isLoading = false;
  });
  await page.locator('.screen-lock').waitFor({ state: 'detached' });
  expect(await dialog.count()).toBe(1);
  await press(page, 'Escape');
  await expect.poll(() => hasFocus(reset)).toBe(true);
});

test('no key gets through while a keyboard wakes and is read again', async () => {
  const { page, simulator } = await openWithDevices(browser, ['bluetoothKeyboard']);
  simulator.controls.sleep('bluetoothKeyboard');
  await page.locator('.screen-lock').getByText('not connected').waitFor();
  // The handle refers to the living array. The observer goes on adding to it, and `jsonValue`
  // reads it at the end.
  const openings = await page.evaluateHandle(() => {
    const times: number[] = [];
    let wasLocked = true;
    new MutationObserver(() => {
      const isLocked = document.querySelector('.screen-lock') !== null;
      // Only the step from locked to open is noted. A lock that opened briefly between waking and
      // reading would leave two entries.
      if (wasLocked && !isLocked) times.push(Date.now());
      wasLocked = isLocked;
    }).observe(document.body, { childList: true, subtree: true });
    return times;
  });
  simulator.controls.sleep('bluetoothKeyboard', false);
  await waitUntilIdle(page);
  expect(await openings.jsonValue()).toHaveLength(1);
});
