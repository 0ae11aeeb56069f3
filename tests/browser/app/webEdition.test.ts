/*
 * Tests the web edition in a real browser with simulated devices, reached through the local
 * services or through WebHID alone. Several tests compare what the page shows with what lies
 * beneath it: the bytes in a simulated keyboard, the requests a tab sends, or the store that
 * `withStore` reads. The last three look at the delivered site itself: which scripts a page
 * fetches, how it does without storage, and what its content policy refuses.
 */
import { readFile } from 'node:fs/promises';
import type { Page } from 'playwright-core';
import { expect, inject, test, vi } from 'vitest';
import { languageCodes } from '#i18n/codes';
import { ordinaryKeyboard } from '#simulator/devices/boards';
import { deviceKinds } from '#simulator/devices/deviceKinds';
import { VirtualKeyboard } from '#simulator/devices/keyboard';
import { openWithDevices, openWithoutServices } from '#tests/support/application';
import { testBrowser } from '#tests/support/browser';
import { toasts, waitUntilIdle, withStore } from '#tests/support/page';
import { hosts } from '../../../company/build.json';

const browser = testBrowser();

const failure = 'IOT service error, please restart the app';

test('one tab owns the devices, and another takes over when it closes', async () => {
  const { page: first } = await openWithDevices(browser, ['keyboard']);
  const calls: string[] = [];
  const openTab = async () => {
    const tab = await first.context().newPage();
    // Only the later tabs are listened to, so an empty list means that neither has posted anything
    // while the first one holds the devices.
    tab.on('request', (request) => request.method() === 'POST' && calls.push(request.url()));
    await tab.goto(first.url());
    await tab.getByRole('heading', { name: 'The app is open in another tab or window' }).waitFor();
    return tab;
  };
  // First in the queue, until it leaves for the tester.
  const tester = await openTab();
  const second = await openTab();
  // Only the hash changes, so the tab is not loaded anew. It drops the notice although the first
  // tab is still open.
  await tester.evaluate(() => location.assign('#/keyboard-testing'));
  await tester.getByText('The app is open').waitFor({ state: 'detached' });
  expect(calls).toEqual([]);

  const macro = { id: 'm', name: 'Mine', delay: 1, loopTime: 1, type: '循环次数', event: [] };
  await first.evaluate((text) => localStorage.setItem('ALL_MACROS', text), JSON.stringify([macro]));
  // The second tab was loaded before the macro was stored. Finding the macro in its store later
  // shows that a tab taking over reads what the first one left behind.
  await second.waitForFunction(() => localStorage.getItem('ALL_MACROS'));
  await first.close();
  await waitUntilIdle(second);
  expect(await withStore(second, (store) => store.宏列表.map(({ name }) => name))).toEqual(['Mine']);
});

/** Whether the page keeps a key from the browser. */
const swallows = (page: Page, key: { key: string; ctrlKey?: boolean }) =>
  page.evaluate(
    (init) => !document.body.dispatchEvent(new KeyboardEvent('keydown', { ...init, cancelable: true })),
    key,
  );

test('the keyboard comes back after the services were given up, and the user is told meanwhile', async () => {
  const { page, simulator, waitUntilIdle } = await openWithDevices(browser, ['keyboard']);
  const { controls } = simulator;
  await controls.stopService('hid');
  await toasts(page).getByText(failure).waitFor();
  await controls.startService('hid');
  await waitUntilIdle();

  await page.evaluate(() =>
    // Chromium would ask whether to start the service, in a window of its own.
    addEventListener('click', (event) => event.preventDefault(), true),
  );
  await Promise.all([controls.stopService('hid'), controls.stopService('iot')]);
  await page.locator('.screen-lock').getByText(failure).waitFor();
  const keys = [{ key: 'F5' }, { key: 'r', ctrlKey: true }, { key: 'a' }, { key: 'Enter', ctrlKey: true }];
  // F5 and Ctrl+R still reach the browser, so the user can reload a locked page. A plain letter
  // and Ctrl+Enter are kept from it.
  expect(await Promise.all(keys.map((key) => swallows(page, key)))).toEqual([false, false, true, true]);
  await Promise.all([controls.startService('hid'), controls.startService('iot')]);
  await waitUntilIdle();
});

test('an unknown device is told of after the welcome page has left', async () => {
  const { page, simulator, control } = await openWithDevices(browser, ['keyboard']);
  simulator.controls.plug('stranger', 'magneticKeyboard', { id: 54_321 });
  const dialog = page.getByRole('dialog').filter({ hasText: 'Go to IOT Web App' });
  await dialog.waitFor();
  await control('button', 'Cancel').click();
  await dialog.waitFor({ state: 'detached' });
});

test('a first visitor sets up a keyboard behind its receiver, and goes with it to its cable', async () => {
  const keyboard = new VirtualKeyboard({ name: 'RKeyboard', ...ordinaryKeyboard });
  // The receiver is given this very keyboard object, so reading `keyboard` below shows what has
  // arrived through the receiver.
  const receiver = deviceKinds.receiver({ name: 'R', keyboard, mouse: undefined, hasScreen: false });
  const { page, simulator, key, control, navItem, waitUntilIdle } = await openWithoutServices(browser, [
    receiver,
  ]);
  const { controls, webHid } = simulator;
  const click = (name: string) => control('button', name).click();
  // Works only while the key settings are on screen, which is why the test goes back to them after
  // recording. The final wait lets the write finish before the bytes are read.
  const assign = async (code: string, tab: string, name: string) => {
    await key(code).click();
    await control('tab', tab).click();
    await click(name);
    await click('Confirm');
    await waitUntilIdle();
  };
  await click('+ Add Device');
  await waitUntilIdle();

  await assign('KeyA', 'Key Combination', 'V');
  await navItem('Macro Editing').click();
  await click('Start Recording');
  await control('button', 'Stop Recording').waitFor();
  await page.keyboard.press('b');
  await click('Stop Recording');
  await toasts(page).getByText('Saved').waitFor();
  await navItem('Keyboard Settings').click();
  await assign('KeyQ', 'Macro Settings', 'New Macro1');
  // The four bytes from 36 belong to the key A. HID counts letters from A = 4, so V is 25, and
  // after the change to the cable C is 6.
  expect([...keyboard.layer(0).subarray(36, 40)]).toEqual([0, 25, 0, 0]);
  // The recorded B is 5 in the same count.
  expect([...keyboard.macro(0).subarray(0, 8)]).toContain(5);

  controls.plug('RKeyboard');
  const lock = page.locator('.screen-lock').filter({ hasText: 'Device is not connected' });
  await lock.waitFor();
  // The spy passes each call on to the simulated `requestDevice` and records it. The poll below
  // uses it to hold `choice` until the first request has been made.
  const list = vi.spyOn(webHid, 'requestDevice');
  webHid.choice = '';
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await expect.poll(() => list.mock.settledResults.length).toBe(1);
  controls.plug('stranger', 'magneticKeyboard', { id: 54_321 });
  webHid.choice = 'stranger';
  // The focus is still on the button that Tab reached, so Enter asks for a device again. This time
  // it is an unknown one, whose dialog has to be cancelled.
  await page.keyboard.press('Enter');
  await page.getByRole('dialog').getByRole('button', { name: 'Cancel' }).click();
  webHid.choice = 'RKeyboard';
  await lock.getByRole('button', { name: '+ Add Device' }).click();
  await waitUntilIdle();
  expect(await withStore(page, (store) => store.getCurrentDevice().deviceType.connect)).toBe('usb');
  await assign('KeyA', 'Key Combination', 'C');
  // It is the same keyboard object as before, now written to over its own cable.
  expect([...keyboard.layer(0).subarray(36, 40)]).toEqual([0, 6, 0, 0]);
});

test('a device that is added leaves a macro that is being recorded alone', async () => {
  const { page, simulator, control, navItem, waitUntilIdle } = await openWithoutServices(browser, [
    'keyboard',
    'mouse',
  ]);
  const add = async (name: string) => {
    // Set before the click, since the click is what makes the page ask for a device.
    simulator.webHid.choice = name;
    await control('button', '+ Add Device').click();
  };
  await add('keyboard');
  await waitUntilIdle();
  await navItem('Macro Editing').click();
  await control('button', 'Start Recording').click();
  await control('button', 'Stop Recording').waitFor();
  await page.keyboard.press('b');
  await add('mouse');
  await toasts(page).getByText('Stop recording first').waitFor();
  await control('button', 'Stop Recording').click();
  await toasts(page).getByText('Saved').waitFor();
});

test('a page that was open for a while needs only other languages from the site', async () => {
  const { page } = await openWithDevices(browser, []);
  // Filled from the reload on, so scripts that only the first visit asked for do not count.
  const loaded = new Set<string>();
  page.on('request', (request) => loaded.add(new URL(request.url()).pathname));
  await page.reload();
  /** The scripts that the loaded ones name. */
  const missing = async () => {
    const scripts = [...loaded].filter((path) => path.endsWith('.js'));
    const texts = await Promise.all(scripts.map((path) => readFile(inject('siteFolder') + path, 'utf8')));
    // The texts are joined by commas, which the pattern does not accept, so a name cannot run
    // across two files. The word boundary keeps `.json` out.
    const named = new Set(texts.join().match(/[\w.-]+-[\w-]{8}\.js\b/g));
    for (const path of scripts) named.delete(path.slice('/assets/'.length));
    // The ending is a dash, eight characters and `.js`, twelve in all: `cloud-Ab3_x9Zq.js` becomes
    // `cloud`.
    return [...named].map((name) => name.slice(0, -'-12345678.js'.length)).sort();
  };
  // English is left out because the page has loaded it by itself. The list is sorted below, as
  // `missing` sorts its own.
  const tables = languageCodes.filter((code) => code !== 'en').map((code) => `strings_json_${code}`);
  // The first two are there for tests alone.
  await expect.poll(missing, { interval: 1000, timeout: 60_000 }).toEqual(['ai', 'cloud', ...tables.sort()]);
});

test('a keyboard can be set up where the browser blocks storage', async () => {
  const context = await browser.newContext({ locale: 'en-US' });
  // Runs before the scripts of the page, so even their first look at storage meets the refusal.
  await context.addInitScript(() => {
    const refusal = new DOMException('Access is denied', 'SecurityError');
    // The getter sits on `window` itself: merely naming `localStorage` throws, before any method
    // is called.
    const get = () => {
      throw refusal;
    };
    for (const name of ['localStorage', 'sessionStorage']) Object.defineProperty(window, name, { get });
    // `navigator.locks` exists only in a secure context, and without the condition the assignment
    // would throw elsewhere. The refusal is a rejected promise, as a caller of `request` expects.
    if (isSecureContext) navigator.locks.request = () => Promise.reject(refusal);
  });
  const page = await context.newPage();
  await page.goto(`${inject('baseUrl')}gallery/webEdition.html`);
  await page.getByRole('button', { name: 'Add Device' }).click();
  await waitUntilIdle(page);
  await page.locator('[data-key="KeyA"]').waitFor();
  expect(await toasts(page).count()).toBe(0);
});

test('markup that slips into the page runs nothing and reaches no stranger', async () => {
  const page = await browser.open(inject('baseUrl'));
  // Every https address gets an answer that any origin may read. A `fetch` that fails below was
  // therefore stopped by the policy of the page, not by the network.
  await page.route('https://*/**', (route) =>
    route.fulfill({ headers: { 'access-control-allow-origin': '*' } }),
  );
  const refused = new Set<string>();
  await page.exposeFunction('noteRefusal', (what: string) => refused.add(what));
  const answered = await page.evaluate(
    (addresses) => {
      // Listens before the markup goes in, or the first refusals would pass unnoticed.
      document.addEventListener('securitypolicyviolation', ({ effectiveDirective, blockedURI }) =>
        Reflect.get(window, 'noteRefusal')(`${effectiveDirective} ${blockedURI}`),
      );
      // The blob picture and the sandboxed frame are markup the page may use. They must not turn
      // up among the refusals.
      const picture = URL.createObjectURL(new Blob());
      document.body.insertAdjacentHTML(
        'beforeend',
        `<img src="${picture}"><iframe src="sandbox.html" sandbox></iframe>
         <img src="data:," onerror="document.title = 1"><img src="https://stranger.example/">`,
      );
      // A string given to `setTimeout` is compiled like `eval`, and is refused under that name.
      setTimeout('document.title = 2');
      return Promise.all(addresses.map((host) => fetch(`https://${host}/`).then(Boolean, () => false)));
    },
    [hosts.community, hosts.ai, 'stranger.example'],
  );
  expect(answered).toEqual([true, true, false]);
  // Violations are reported in their own time and order, hence the polling and the sorting.
  await expect
    .poll(() => [...refused].sort())
    .toEqual([
      'connect-src https://stranger.example/',
      'img-src https://stranger.example/',
      'script-src eval',
      'script-src-attr inline',
    ]);
});
