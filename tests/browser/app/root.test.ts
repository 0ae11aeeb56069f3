/*
 * Drives the frame around the pages: navigation, device list, header, messages, the resting state
 * and the warning for small windows. Each test opens the gallery's root page, whose query chooses
 * devices and language, and works on the live store through withStore to reach states that would
 * take long by hand. It then clicks or types as a user would and reads the document or the store.
 * Changes to the store last only until the page is loaded again.
 */
import type { Page } from 'playwright-core';
import { expect, inject, test } from 'vitest';
import type { AppStore } from '#store';
import { desktopView, type PageOptions, testBrowser } from '#tests/support/browser';
import { toasts, withStore } from '#tests/support/page';

const browser = testBrowser();

/**
 * With an empty query the language is left open, which the test of the kept language relies on.
 * The navigation's appearance marks the page as ready.
 */
async function openRoot(query: string, options?: PageOptions): Promise<Page> {
  const page = await browser.open(new URL(`gallery/root.html?${query}`, inject('baseUrl')).href, options);
  await page.waitForSelector('nav');
  return page;
}

const entry = (page: Page, name: string) => page.getByRole('navigation').getByRole('button', { name });
const device = (page: Page, index: number) => page.locator('nav section').getByRole('button').nth(index);
/**
 * Finds only a button whose menu is closed. Once the menu is open, the same locator no longer
 * matches that button.
 */
const languageButton = (page: Page) => page.getByRole('button', { expanded: false }).first();

/** The grounds that the entries of the navigation have, by name. */
const grounds = (page: Page) =>
  page.evaluate(() =>
    Object.fromEntries(
      [...document.querySelectorAll('nav > button > svg')].map((button) => {
        // An entry's drawing holds one child for each state, and the styles show one of them. Text
        // and ground are read from that one.
        const state = [...button.children].find((one) => getComputedStyle(one).display !== 'none');
        const ground = state?.querySelector('rect')?.getAttribute('fill') ?? 'none';
        return [state?.querySelector('text')?.textContent, ground];
      }),
    ),
  );

test('the navigation opens pages, also while the site is away for a moment, and leads out of a macro recording', async () => {
  const page = await openRoot('language=en');
  // Counts down with each request: the first two are aborted, the third gets through. The page
  // must therefore try again by itself.
  let failures = 2;
  await page.route('**/MacroPage*.js', (route) => (failures-- > 0 ? route.abort() : route.continue()));
  expect(await grounds(page)).toMatchObject({ 'Keyboard Settings': '#74EBD5', 'Macro Editing': 'none' });
  await entry(page, 'Macro Editing').click();
  // Takes the pointer off the entry, so that its ground is not read in the state under the
  // pointer.
  await page.mouse.move(800, 400);
  await expect
    .poll(() => grounds(page))
    .toMatchObject({ 'Keyboard Settings': 'none', 'Macro Editing': '#74EBD5' });

  await page.getByText('Start Recording').first().waitFor();
  // Stands in for a running recording. The replaced function sets 'stop' only if it is called
  // without saving, so the value read at the end also proves that the recording was discarded.
  await withStore(page, (store) => {
    store.宏编辑.isRecord = 'start';
    store.stopRecording = async (isSaved) => {
      store.宏编辑.isRecord = isSaved ? 'start' : 'stop';
    };
  });
  await entry(page, 'More').click();
  await expect.poll(() => toasts(page).allTextContents()).toEqual(['Macro recording was stopped']);
  expect(await withStore(page, (store) => [store.currentHomePageIndex, store.宏编辑.isRecord])).toEqual([
    9,
    'stop',
  ]);
});

test('a message that is told again while it fades out comes back', async () => {
  const page = await openRoot('language=en');
  // While a macro is recorded, a click on the language button brings a message instead of the
  // menu.
  await withStore(page, (store) => {
    store.宏编辑.isRecord = 'start';
  });
  const fading = '[data-sonner-toast][data-removed="true"]';
  // Watches from inside the page, so the second click comes as soon as the message starts to fade,
  // with no round trip to the test. It is not awaited here, because the first message has yet to
  // be called up. Disconnecting keeps it to one click.
  const toldAgain = languageButton(page).evaluate(
    (button: HTMLElement, toast) =>
      new Promise<void>((resolve) => {
        new MutationObserver((_, observer) => {
          if (!document.querySelector(toast)) return;
          observer.disconnect();
          button.click();
          resolve();
        }).observe(document.body, { subtree: true, attributeFilter: ['data-removed'] });
      }),
    fading,
  );
  await languageButton(page).click();
  await toldAgain;
  await page.locator(fading).waitFor({ state: 'detached' });
  // The faded message has left the document, so the one counted is the message that was told
  // again.
  expect(await toasts(page).count()).toBe(1);
});

test('another device brings its own pages, unless it sleeps or a macro is being recorded', async () => {
  const page = await openRoot('devices=keyboard,mouse&language=en');
  await withStore(page, (store) => {
    store.宏编辑.isRecord = 'start';
  });
  // The newest device comes first.
  await device(page, 0).click();
  await languageButton(page).click();
  await page.getByRole('button', { name: 'Restore Factory Settings' }).click();
  // Three refused actions, the device, the language and the reset, leave one message between them.
  await expect.poll(() => toasts(page).count()).toBe(1);
  expect(await page.getByRole('menu').count()).toBe(0);

  await withStore(page, (store) => {
    store.宏编辑.isRecord = 'stop';
    // Puts the mouse to sleep and keeps the keyboard awake, so the refusal below can only come
    // from the device being chosen.
    for (const record of store.getCurrentDeviceList()) record.isSleep = record.deviceType.type === 'mouse';
  });
  await device(page, 0).click();
  await toasts(page).getByText('The device is asleep').waitFor();
  expect(await page.locator('.device-name').textContent()).toBe('Magnetic 68 Pro');

  await withStore(page, (store) => {
    for (const record of store.getCurrentDeviceList()) record.isSleep = false;
  });
  await device(page, 0).click();
  await expect.poll(() => page.locator('.device-name').textContent()).toBe('Feather Mouse 8K');
  // Object.keys gives the names in the order in which they were added, which is that of the
  // entries on the page.
  expect(Object.keys(await grounds(page)).slice(0, 3)).toEqual([
    'Key Settings',
    'Pointer Settings',
    'Performance Settings',
  ]);
});

test.each<[string, PageOptions]>([
  ['the desktop window on a display of 1280 × 720', { viewport: desktopView, deviceScaleFactor: 0.61 }],
  ['a browser on a laptop', { viewport: { width: 1366, height: 690 } }],
])('all entries and the whole device card fit %s', async (_, options) => {
  const page = await openRoot('devices=wireless,mouse,dongle&language=en', options);
  // Turns on what adds entries, so that the navigation is measured at its full ten.
  await withStore(page, (store) => {
    store.debug = true;
    store.isUseIotSDK = true;
    store.companyConfig = { ...store.companyConfig, newSingleDriver: false };
    store.shouldShowLightSyncPage = () => true;
  });
  await expect.poll(() => page.locator('nav > button').count()).toBe(10);
  await page.locator('nav').getByText('2.4G').waitFor();
  // Measured after the entries and the device card are there. Any excess of content over the
  // visible height would mean that it has to scroll.
  expect(await page.locator('nav').evaluate((nav) => nav.scrollHeight - nav.clientHeight)).toBe(0);
});

test('a click wakes a resting page, and the keys tried after it press no button again', async () => {
  const page = await openRoot('language=en');
  await withStore(page, (store) => {
    store.isUseIotSDK = true;
  });
  // The pointer is placed before the rest begins, so that the click further down needs no movement
  // that could wake the page first.
  await page.getByRole('button', { name: 'Sign In' }).hover();
  await withStore(page, (store) => {
    store.mouseIdleDuration = 9;
  });
  await page.mouse.down();
  await page.mouse.up();
  // Tells whether the sign-in is asked for and whether the page is awake. Any value below 9 will
  // do, since the counter may have moved on.
  const isAsked = (store: AppStore) => [store.isShowLogInOrRegisterPopUp, store.mouseIdleDuration < 9];
  expect(await withStore(page, isAsked)).toEqual([true, true]);
  await withStore(page, (store) => {
    store.isShowLogInOrRegisterPopUp = false;
  });
  // Space would press a button that still had the focus and open the sign-in again; the check
  // below expects it to stay closed.
  await page.keyboard.press('Space');
  expect(await withStore(page, isAsked)).toEqual([false, true]);
});

test('a resting page draws at once what is chosen in a list of the system, and rests on every route', async () => {
  const page = await openRoot('language=en');
  await withStore(page, (store) => {
    // Two report rates give the page a list to choose from.
    Object.assign(store.getCurrentDevice().deviceType, {
      reportRate: 8000,
      other: { reportRates: [1000, 8000] },
    });
  });
  await page.getByRole('tab', { name: 'Other Settings' }).click();
  const rate = page.getByRole('combobox').first();
  await rate.waitFor();
  const rest = () =>
    withStore(page, (store) => {
      store.mouseIdleDuration = 9;
    });
  const seconds = () => withStore(page, (store) => store.mouseIdleDuration);
  await rest();
  // selectOption changes the list without moving or pressing the mouse, so the page has to wake
  // through the change itself.
  await rate.selectOption({ index: 1 });
  expect(await seconds()).toBeLessThan(9);
  await page.evaluate(() => {
    location.hash = '/keyboard-testing';
  });
  // The counter must rise again on the tester's route, which shows that resting isn't tied to the
  // main page.
  await expect.poll(seconds, { timeout: 5000 }).toBeGreaterThan(1);
});

test('a language chosen in the header is there at once, in every window, and is kept', async () => {
  const page = await openRoot('');
  // A page of the same context shares localStorage with the first, as two windows of one browser
  // do.
  const other = await page.context().newPage();
  await other.goto(page.url());
  await other.getByRole('heading').waitFor();
  await page.bringToFront();
  await page.getByRole('tab', { name: '功能', exact: true }).click();
  await page.getByRole('button', { name: '计算器' }).waitFor();
  await languageButton(page).click();
  await page.getByRole('menuitemradio', { name: 'English' }).click();
  await page.getByRole('button', { name: 'Calculator' }).waitFor();
  // The first entry has to change too: the navigation's labels are read from its drawings, apart
  // from the page's own text.
  await expect.poll(async () => Object.keys(await grounds(page))[0]).toBe('Keyboard Settings');
  await expect
    .poll(() => page.evaluate(() => [document.documentElement.lang, localStorage['currentLanguage']]))
    .toEqual(['en', 'en']);
  await other.bringToFront();
  // The second window was not touched, so it must have taken over the language by itself.
  await expect.poll(() => other.evaluate(() => document.documentElement.lang)).toBe('en');
});

test('the keyboard tester has the window to itself on its route', async () => {
  const page = await openRoot('');
  await page.evaluate(() => {
    location.hash = '/keyboard-testing';
  });
  await expect.poll(() => page.locator('nav').count()).toBe(0);
  await page.evaluate(() => {
    location.hash = '';
  });
  await page.waitForSelector('nav');
});

test('a page that fails offers a fresh start', async () => {
  const page = await openRoot('language=en');
  // Makes the page fail when it next asks for its devices. The reload brings a new store, and with
  // it the working function.
  await withStore(page, (store) => {
    store.getCurrentDeviceList = () => {
      throw new Error('broken record');
    };
  });
  await page.getByRole('button', { name: 'Reload' }).click();
  await page.waitForSelector('nav');
  browser.takeErrors();
});

test('a small window is warned of until the user goes on', async () => {
  const page = await openRoot('language=en');
  await page.setViewportSize({ width: 1100, height: 700 });
  await page.waitForSelector('[role=alertdialog]');
  expect(await page.getByRole('alertdialog').textContent()).toContain('1100 × 700 px');
  // Goes on by keyboard alone: Tab has to reach the button in the warning, and Enter presses it.
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await expect.poll(() => page.locator('[role=alertdialog]').count()).toBe(0);
});
