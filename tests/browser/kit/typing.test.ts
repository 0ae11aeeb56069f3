/*
 * Checks that number boxes cope with awkward moments: being disabled halfway through typing,
 * having their old text selected in different ways, and drags that end on them. The first test
 * runs the application with a simulated keyboard, the second the light controls page of the
 * gallery.
 */
import { expect, inject, test } from 'vitest';
import { openWithDevices } from '#tests/support/application';
import { testBrowser } from '#tests/support/browser';
import { withStore } from '#tests/support/page';

const browser = testBrowser();

test('a box that is switched off while it is typed in shows its value again', async () => {
  const { page, simulator, key, control, clickOn } = await openWithDevices(browser, ['keyboard']);
  await withStore(page, (store) => {
    store.宏列表 = [{ id: 'one', name: 'Burst', delay: 1, loopTime: 1, type: '循环次数', event: [] }];
  });
  await key('KeyQ').click();
  await clickOn('body', 'Macro Settings');
  await clickOn('body', 'Burst');
  const loops = control('spinbutton', 'Loop');
  await loops.fill('17');
  // The key is no longer selected then.
  simulator.keyboard('keyboard').switchByHand('profile', 1);
  // 17 was never taken with Enter or by leaving the box, so the stored loop count of 1 must come
  // back once it is disabled.
  await expect.poll(() => loops.isDisabled()).toBe(true);
  expect(await loops.inputValue()).toBe('1');
});

test('a typed number replaces the old one, however it was selected, and stays in its box', async () => {
  const page = await browser.open(new URL('gallery/lightSync.html', inject('baseUrl')).href);
  const box = (name: string) => page.getByRole('spinbutton', { name });
  for (const typed of ['10', 'x5', '50']) {
    await box('Angle').click();
    await page.keyboard.type(typed);
    await page.keyboard.press('Enter');
  }
  // The Tab key selects the number before the click.
  await box('Angle').focus();
  await box('Angle').click();
  await page.keyboard.type('70');
  await page.keyboard.press('Enter');
  // Browsers move selected text into the input where it is dropped; here 70 must stay and Tilt
  // must keep its 0.50.
  await box('Angle').dragTo(box('Tilt'));
  expect([await box('Angle').inputValue(), await box('Tilt').inputValue()]).toEqual(['70', '0.50']);
  // The Tab key focused the input without a click: a later drag that ends on it must not focus it again.
  await box('Angle').focus();
  await box('Tilt').click();
  await page.mouse.move(2, 2);
  await page.mouse.down();
  await box('Angle').hover();
  await page.mouse.up();
  expect(await box('Angle').evaluate((input) => input === document.activeElement)).toBe(false);
});
