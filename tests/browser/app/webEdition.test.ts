import type { Page } from 'playwright-core';
import { expect, inject, test } from 'vitest';
import { openWithDevices } from '#tests/support/application';
import { testBrowser } from '#tests/support/browser';
import { settled, toasts, withStore } from '#tests/support/page';
import { hosts } from '../../../company/build.json';

const browser = testBrowser();

const failure = 'IOT service error, please restart the app';

test('one tab owns the devices, and another takes over when it closes', async () => {
  const { page: first } = await openWithDevices(browser, ['keyboard']);
  const calls: string[] = [];
  const openTab = async () => {
    const tab = await first.context().newPage();
    tab.on('request', (request) => request.method() === 'POST' && calls.push(request.url()));
    await tab.goto(first.url());
    await tab.getByRole('heading', { name: 'The app is open in another tab or window' }).waitFor();
    return tab;
  };
  // First in the queue, until it leaves for the tester.
  const tester = await openTab();
  const second = await openTab();
  await tester.evaluate(() => location.assign('#/keyboard-testing'));
  await tester.getByText('The app is open').waitFor({ state: 'detached' });
  expect(calls).toEqual([]);

  const macro = { id: 'm', name: 'Mine', delay: 1, loopTime: 1, type: '循环次数', event: [] };
  await first.evaluate((text) => localStorage.setItem('ALL_MACROS', text), JSON.stringify([macro]));
  await second.waitForFunction(() => localStorage.getItem('ALL_MACROS'));
  await first.close();
  await settled(second);
  expect(await withStore(second, (store) => store.宏列表.map(({ name }) => name))).toEqual(['Mine']);
});

/** Whether the page keeps a key from the browser. */
const swallows = (page: Page, key: { key: string; ctrlKey?: boolean }) =>
  page.evaluate(
    (init) => !document.body.dispatchEvent(new KeyboardEvent('keydown', { ...init, cancelable: true })),
    key,
  );

test('the keyboard comes back after the services were given up, and the user is told meanwhile', async () => {
  const { page, simulator, settled } = await openWithDevices(browser, ['keyboard']);
  const { controls } = simulator;
  await controls.stopService('hid');
  await toasts(page).getByText(failure).waitFor();
  await controls.startService('hid');
  await settled();

  await page.evaluate(() =>
    // Chromium would ask whether to start the service, in a window of its own.
    addEventListener('click', (event) => event.preventDefault(), true),
  );
  await Promise.all([controls.stopService('hid'), controls.stopService('iot')]);
  await page.locator('.screen-lock').getByText(failure).waitFor();
  const keys = [{ key: 'F5' }, { key: 'r', ctrlKey: true }, { key: 'a' }, { key: 'Enter', ctrlKey: true }];
  expect(await Promise.all(keys.map((key) => swallows(page, key)))).toEqual([false, false, true, true]);
  await Promise.all([controls.startService('hid'), controls.startService('iot')]);
  await settled();
});

test('an unknown device is told of after the welcome page has left', async () => {
  const { page, simulator, control } = await openWithDevices(browser, ['keyboard']);
  simulator.controls.plug('stranger', 'magneticKeyboard', { id: 54_321 });
  const dialog = page.getByRole('dialog').filter({ hasText: 'Go to IOT Web App' });
  await dialog.waitFor();
  await control('button', 'Cancel').click();
  await dialog.waitFor({ state: 'detached' });
});

test('a keyboard can be set up where the browser blocks storage', async () => {
  const context = await browser.newContext({ locale: 'en-US' });
  await context.addInitScript(() => {
    const refusal = new DOMException('Access is denied', 'SecurityError');
    const get = () => {
      throw refusal;
    };
    for (const name of ['localStorage', 'sessionStorage']) Object.defineProperty(window, name, { get });
    if (isSecureContext) navigator.locks.request = () => Promise.reject(refusal);
  });
  const page = await context.newPage();
  await page.goto(`${inject('baseUrl')}gallery/webEdition.html`);
  await page.getByRole('button', { name: 'Add Device' }).click();
  await settled(page);
  await page.locator('[data-key="KeyA"]').waitFor();
  expect(await toasts(page).count()).toBe(0);
});

test('markup that slips into the page runs nothing and reaches no stranger', async () => {
  const page = await browser.open(inject('baseUrl'));
  await page.route('https://*/**', (route) =>
    route.fulfill({ headers: { 'access-control-allow-origin': '*' } }),
  );
  const refused = new Set<string>();
  await page.exposeFunction('noteRefusal', (what: string) => refused.add(what));
  const answered = await page.evaluate(
    (addresses) => {
      document.addEventListener('securitypolicyviolation', ({ effectiveDirective, blockedURI }) =>
        Reflect.get(window, 'noteRefusal')(`${effectiveDirective} ${blockedURI}`),
      );
      const picture = URL.createObjectURL(new Blob());
      document.body.insertAdjacentHTML(
        'beforeend',
        `<img src="${picture}"><iframe src="sandbox.html" sandbox></iframe>
         <img src="data:," onerror="document.title = 1"><img src="https://stranger.example/">`,
      );
      setTimeout('document.title = 2');
      return Promise.all(addresses.map((host) => fetch(`https://${host}/`).then(Boolean, () => false)));
    },
    [hosts.community, hosts.ai, 'stranger.example'],
  );
  expect(answered).toEqual([true, true, false]);
  await expect
    .poll(() => [...refused].sort())
    .toEqual([
      'connect-src https://stranger.example/',
      'img-src https://stranger.example/',
      'script-src eval',
      'script-src-attr inline',
    ]);
});
