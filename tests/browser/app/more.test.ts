/*
 * Follows settings and links from the page to where they take effect. The tests work the controls
 * as a user would, then read the simulated device, localStorage, the desktop window or the
 * clipboard. Where a state depends on timing, such as a write under way, it is set directly in the
 * store through withStore. Order matters within a test, as later steps build on the state that
 * earlier ones left.
 */
import { expect, inject, test } from 'vitest';
import { openWithDevices } from '#tests/support/application';
import { testBrowser } from '#tests/support/browser';
import { openDesktop } from '#tests/support/desktop/desktop';
import { toasts, withStore } from '#tests/support/page';
import { partner } from '../../../company/build.json';

const browser = testBrowser();

test('the web edition changes its way to the devices, and leaves no light that needs the services', async () => {
  const { page, simulator, control, navItem } = await openWithDevices(browser, ['keyboard']);
  const { settings } = simulator.keyboard('keyboard');
  // The promise is made before the click, so that a window that opens quickly is not missed.
  const tester = page.waitForEvent('popup');
  await control('link', 'Keyboard Test').click();
  await (await tester).waitForURL(/#\/keyboard-testing$/);
  // The new window must have no hold on the one that opened it.
  expect(await (await tester).evaluate(() => window.opener)).toBeNull();
  await (await tester).close();

  await navItem('More').click();
  await control('button', 'Check for Updates').click();
  await toasts(page).getByText('is up to date').waitFor();
  const prompt = page.getByRole('switch', { name: 'Device Compatibility Prompt' });
  await prompt.click();
  await page.getByRole('dialog').getByRole('button').nth(1).click();
  // Both locators must match the same element: the switch of that name, now turned off.
  await prompt.and(page.getByRole('switch', { checked: false })).waitFor();

  const [before] = settings.light;
  await withStore(page, (store) => {
    store.getCurrentDevice().light.lightType = 'LightScreenColor';
  });
  // Waits until the light that follows the screen has reached the device; its value is then kept
  // for the comparison after the services are switched off.
  await expect.poll(() => settings.light[0]).not.toBe(before);
  const [followsScreen] = settings.light;
  // As long as this field says that a write is running, the click below brings only a request to
  // wait, and the stored switch stays as it was.
  await withStore(page, (store) => {
    store.getCurrentDevice().屏幕设置.写入事件 = 'ing_调用中';
  });
  await control('button', 'Disable IOT Service').click();
  await toasts(page).getByText('Please wait').waitFor();
  expect(await page.evaluate(() => localStorage.getItem('IOTSwitch'))).not.toBe('false');
  await withStore(page, (store) => {
    store.getCurrentDevice().屏幕设置.写入事件 = 'none_调用结束';
  });
  // This time the click goes through and the page loads anew. The wait for that load is set up
  // first.
  await Promise.all([page.waitForEvent('load'), control('button', 'Disable IOT Service').click()]);
  // By now the device must have been given another light than the one that followed the screen.
  expect(settings.light[0]).not.toBe(followsScreen);
  expect(await page.evaluate(() => localStorage.getItem('IOTSwitch'))).toBe('false');
});

test('the start options of the desktop edition reach the shell', async () => {
  const { page, control, navItem, desktop } = await openDesktop(browser, ['keyboard']);
  expect(await page.getByRole('link').count()).toBe(0);
  await navItem('More').click();
  // Both version numbers have to be there, as in V1.2_IOTV3.4.
  await page.getByText(/^V[\d.]+_IOTV[\d.]+$/).waitFor();
  await control('switch', 'Launch at Startup').click();
  await control('switch', 'Minimize to Tray When Closed').click();

  // Opened anew, the page asks the shell.
  await navItem('Macro Editing').click();
  // Makes sure that the old switch is gone. Otherwise the check below could find the one just
  // clicked, whose state says nothing about the shell.
  await control('switch', 'Launch at Startup').waitFor({ state: 'detached' });
  await navItem('More').click();
  await page.getByRole('switch', { name: 'Launch at Startup', checked: true }).waitFor();
  await control('button', 'Close').click();
  await expect.poll(() => desktop.window.isShown).toBe(false);
  desktop.tray.click();
  desktop.window.close();
  // Closing leaves the window hidden but alive, which is what Minimize to Tray When Closed asks
  // for.
  expect(desktop.window).toMatchObject({ isShown: false, isClosed: false });
});

test('the promotion hands out its code, and stops calling once the program was downloaded', async () => {
  const address = new URL('gallery/footer.html?language=en', inject('baseUrl')).href;
  // Reading the clipboard back needs a permission of its own, besides the one for writing.
  const page = await browser.open(address, { permissions: ['clipboard-read', 'clipboard-write'] });
  // The download is answered here, so no request leaves for the partner's address.
  await page.route(partner.installer, (route) => route.fulfill({ body: 'installer' }));
  await page.getByText('50 free hours').click();
  await page.getByRole('button', { name: 'Copy' }).click();
  await page.getByRole('button', { name: 'Copied' }).waitFor();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe(partner.redeemCode);
  await page.getByRole('link', { name: 'Claim Now' }).click();
  await page.waitForURL(partner.installer);
  await page.goto(address);
  // On the second visit only the partner's name is left on the button, so the page has remembered
  // the download. The exact match rules out a longer label.
  await page.getByRole('button', { name: partner.name, exact: true }).waitFor();
});
