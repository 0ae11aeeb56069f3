/*
 * Follows a user through the first minutes: the missing service, the choice to work without it,
 * the prompts that can be turned off, and the lock over the window. Most tests load the web
 * edition through `openWeb`, which settles the language and the service switch before the page
 * runs. Where a state would need a particular device or fault, they write it into the store with
 * `withStore` and watch how the page answers. One test starts the desktop instead, for the
 * language of the system.
 */
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import type { Page } from 'playwright-core';
import { expect, inject, test } from 'vitest';
import { testBrowser } from '#tests/support/browser';
import { startDesktop } from '#tests/support/desktop/desktop';
import { withStore } from '#tests/support/page';

const browser = testBrowser();

/** Opens a page of the web edition in English. Nothing answers where the local services would be. */
async function openWeb(path: string, usesServices: boolean): Promise<Page> {
  const { origin } = new URL(inject('baseUrl'));
  // Storage holds text, so the switch is stored as `true` or `false` spelled out. It belongs to an
  // origin and is there before the first script runs.
  const localStorage = [{ name: 'IOTSwitch', value: `${usesServices}` }];
  const context = await browser.newContext({
    locale: 'en-US',
    storageState: { cookies: [], origins: [{ origin, localStorage }] },
  });
  await context.addInitScript(() => {
    // Chromium asks whether to start the service, in a window of its own that takes all input.
    const stayHere = (event: Event) => {
      if (event.target instanceof HTMLAnchorElement) event.preventDefault();
    };
    // Listening in the capture phase on `window` puts this ahead of the handlers of the page. The
    // event still goes on to them; only the browser's own action for a link is dropped.
    window.addEventListener('click', stayHere, true);
  });
  const page = await context.newPage();
  await page.goto(new URL(path, inject('baseUrl')).href);
  return page;
}

const button = (page: Page, name: string) => page.getByRole('button', { name });
const dialog = (page: Page, title: string) => page.getByRole('dialog').filter({ hasText: title });

test('a missing service is explained and can be installed step by step', async () => {
  const page = await openWeb('', true);
  const prompt = dialog(page, 'Download IOT Service');
  const guide = dialog(page, 'IOT Installation Guide');
  const close = async () => {
    await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
    await prompt.waitFor({ state: 'detached' });
  };
  const check = () => button(page, 'Check').click();
  await prompt.waitFor();
  await close();

  await check();
  await guide.getByText('1/7').waitFor();
  // There is nothing before the first step, so this key changes nothing, and Enter then leads from
  // 1 to 2.
  await page.keyboard.press('ArrowLeft');
  await page.keyboard.press('Enter');
  await guide.getByText('2/7').waitFor();
  // Five presses lead from step 2 to step 7. The other four show that the guide stops at its end
  // instead of closing or starting over.
  for (let press = 0; press < 9; press++) await page.keyboard.press('ArrowRight');
  await guide.getByText('7/7').waitFor();
  await page.keyboard.press('ArrowLeft');
  await page.keyboard.press('Escape');
  await expect.poll(() => guide.count()).toBe(0);

  // The guide has kept its place, and a focused button answers Enter alone.
  await check();
  await guide.getByText('6/7').waitFor();
  // If Enter also moved the guide on, it would open at 7/7 the next time. It opens at 6/7.
  await guide.getByRole('button', { name: 'Skip Tutorial' }).focus();
  await page.keyboard.press('Enter');
  await prompt.waitFor();
  expect(await guide.count()).toBe(0);
  await close();
  await check();
  await guide.getByText('6/7').waitFor();
});

test('the web edition reaches a keyboard alone or leaves it to the local services', async () => {
  const page = await openWeb('gallery/webEdition.html', true);
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  await button(page, 'Advanced Options').click();
  await button(page, 'Disable IOT Service').click();

  await button(page, '+ Add Device').click();
  await page.locator('.device-name', { hasText: 'Hazel80' }).waitFor();
  // The page began with `true`, so this value comes from the button that disables the service.
  expect(await page.evaluate(() => localStorage['IOTSwitch'])).toBe('false');
});

test('the user decides whether to hear of unsupported devices', async () => {
  const page = await openWeb('gallery/root.html?devices=none&language=en', false);
  await button(page, 'Advanced Options').waitFor();
  const stored = () => page.evaluate(() => localStorage['DISABLE_COMPATIBILITY_PROMOPT']);
  // Stands in for the arrival of an unsupported device, so the dialog can be called up once for
  // each way out of it.
  const report = () =>
    withStore(page, (store) => {
      store.isUseIotSDK = true;
      store.showJumpToOldDriverModal = true;
    });
  // A navigation answered with 204 leaves the browser on its page, so the test can go on after the
  // button that leads away.
  await page.route('**/classic', (route) => route.fulfill({ status: 204 }));

  for (const exit of ['Close', 'Cancel', 'Go to IOT Web App']) {
    await report();
    await page.getByRole('checkbox').click();
    await page.getByRole('dialog').getByRole('button', { name: exit }).click();
    await expect.poll(stored).toBe('true');
    // Lowers the flag whichever way the dialog was left, so that the next round opens it afresh.
    await withStore(page, (store) => {
      store.showJumpToOldDriverModal = false;
    });
    await page.getByRole('dialog').waitFor({ state: 'detached' });
    await page.evaluate(() => {
      localStorage.removeItem('DISABLE_COMPATIBILITY_PROMOPT');
      // A page gets no `storage` event for its own changes, so the removal is announced with a
      // custom event. A null value stands for the missing entry.
      const detail = { key: 'DISABLE_COMPATIBILITY_PROMOPT', value: null };
      dispatchEvent(new CustomEvent('local-storage-update', { detail }));
    });
  }

  await button(page, 'Advanced Options').click();
  const toggle = page.getByRole('switch');
  const ask = dialog(page, 'Turn Off Device Compatibility Prompt');
  await toggle.click();
  await ask.getByRole('button', { name: 'Cancel' }).click();
  await ask.waitFor({ state: 'detached' });
  // Read as a property, a missing entry is undefined; `getItem` would give null. Cancelling has
  // stored nothing.
  expect(await stored()).toBeUndefined();
  await toggle.click();
  await ask.getByRole('button', { name: 'Turn Off' }).click();
  await expect.poll(stored).toBe('true');
  await ask.waitFor({ state: 'detached' });
  // Turning the prompt back on asks nothing. The entry then reads `false` instead of being
  // removed.
  await toggle.click();
  await page.getByText('The device compatibility prompt is on again').waitFor();
  expect(await stored()).toBe('false');
});

test('a window that is too small is accepted once for all pages', async () => {
  const page = await openWeb('gallery/root.html?devices=none&language=en', false);
  await button(page, 'Advanced Options').waitFor();
  await page.setViewportSize({ width: 1200, height: 700 });
  await button(page, 'Continue Anyway').click();
  await withStore(page, (store) => {
    // Leaves the welcome page without a device. The warning that was accepted there must not come
    // back on the next page.
    store.isShowWelcomePage = false;
  });
  await page.waitForSelector('nav');
  expect(await page.getByRole('alertdialog').count()).toBe(0);
});

test('the first start speaks the language of the system', async () => {
  const desktop = await startDesktop(browser, { locale: 'en-GB' });
  await desktop.page.getByText('Searching for Devices...').waitFor();
  await expect.poll(() => existsSync(join(desktop.userDataPath, 'clickLanguage'))).toBe(true);
  // The region is dropped: a system set to `en-GB` gives `en`.
  await expect.poll(() => desktop.page.evaluate(() => localStorage['currentLanguage'])).toBe('en');
});

test('the window is locked while a device works or sleeps', async () => {
  const page = await openWeb('gallery/root.html?devices=keyboard,wireless&language=en', false);
  await page.waitForSelector('nav');
  // The store is told that a write is running, so the lock stays until the test itself reports the
  // end. A real write could be over before anyone looked.
  await withStore(page, (store) => {
    store.getCurrentDevice().灯效编辑.写入自定义层 = 'ing_调用中';
  });
  await page.locator('.screen-lock', { hasText: 'Please wait...' }).waitFor();
  await withStore(page, (store) => {
    store.getCurrentDevice().灯效编辑.写入自定义层 = 'none_调用结束';
  });
  await page.locator('.screen-lock').waitFor({ state: 'detached' });

  await withStore(page, (store) => {
    const record = store.getCurrentDevice();
    // Nothing wakes this record again. The lock goes away once the other keyboard has taken its
    // place.
    record.isSleep = true;
    store.updateCurrentDevice(record);
  });
  await page.locator('.screen-lock', { hasText: 'Device is not connected' }).waitFor();
  await page.locator('.device-name', { hasText: 'Magnetic 87 Tri' }).waitFor();
  await page.locator('.screen-lock').waitFor({ state: 'detached' });

  // Whoever has waited for the lock to end means the device that was there before.
  const clickOnReset = async () => {
    await page.getByRole('button', { name: 'Restore Factory Settings' }).click();
    // Read straight after the click, this tells whether the click had any effect.
    return withStore(page, (store) => store.getCurrentDevice().恢复默认状态事件);
  };
  expect(await clickOnReset()).toBe('none_调用结束');
  // The first click, right after the lock has gone, starts nothing. Each poll clicks again, until
  // a click counts for the new device.
  await expect.poll(clickOnReset, { timeout: 10_000 }).toBe('start_开始调用');
});
