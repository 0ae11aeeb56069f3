/*
 * Opens the app in a browser with simulated devices and checks its views language by language.
 * Most tests bring up one view after another, hand each to the sweep that languageSweep made for
 * their page, and end by expecting an empty list of faults. A view has to be on screen before the
 * sweep looks, so the steps between looks wait for a text, a field or a menu. The first test uses
 * no sweep: it records font requests and measures where characters stand.
 */
import type { Page } from 'playwright-core';
import { expect, inject, test } from 'vitest';
import { demoAccount } from '#simulator/cloud/accounts';
import { deviceKinds } from '#simulator/devices/deviceKinds';
import { modelKeyboard } from '#simulator/devices/models';
import { openWithDevices, testSimulator } from '#tests/support/application';
import { testBrowser } from '#tests/support/browser';
import { sharingCompany, startDesktop } from '#tests/support/desktop/desktop';
import { languageSweep } from '#tests/support/languageSweep';
import { settled } from '#tests/support/page';
import { addSampleWorks } from '../../../scripts/sampleWorks';

const browser = testBrowser();
const viewport = { width: 1280, height: 720 };
/** Every view is drawn nineteen times. */
const timeout = 600_000;

const languageButton = (page: Page) => page.locator('header [aria-haspopup="menu"]').first();

/**
 * The model must be one that modelKeyboard can find, as the result is used without a check. The
 * sweep is made from the opened page and returned beside the helpers that belong to the same page.
 */
async function openKeyboard(model = 'S75X_A') {
  const live = await openWithDevices(browser, [(await modelKeyboard(model))!], { viewport });
  return { ...live, sweep: await languageSweep(live.page) };
}

test('a language brings its own fonts and word order, and no large font of another', async () => {
  const { page, control } = await openWithDevices(browser, ['keyboard'], { locale: 'de-DE' });
  const largeFonts = new Set<string>();
  page.on('request', (request) => {
    // A request for anything else gives null from exec; the empty array then leaves font
    // undefined, and nothing is recorded.
    const [font] = /simplified|traditional|japanese|korean/.exec(request.url()) ?? [];
    if (font) largeFonts.add(font);
  });
  // The first load was over before the listener was attached, so its requests went unseen. Loading
  // again shows what a start in German asks for.
  await page.reload();
  await settled(page);
  // Waits until the document carries the new language tag, so that what follows is judged after
  // the switch and not during it.
  async function choose(name: string, tag: string) {
    await languageButton(page).click();
    await page.getByRole('menuitemradio', { name }).click();
    await page.locator(`html[lang="${tag}"]`).waitFor();
  }

  await choose('Malay', 'ms');
  // Covers both the German start and the change to Malay.
  expect([...largeFonts]).toEqual([]);
  await choose('日本語', 'ja');
  // Polled, because the font may be requested only after the tag has changed. The set holds a name
  // once, however many files of that font are fetched.
  await expect.poll(() => [...largeFonts]).toEqual(['japanese']);

  await choose('العربية', 'ar');
  // Read from the right, the Latin term at the end stands at the left.
  await page.getByText('إعدادات طبقة Fn').first().waitFor({ state: 'attached' });
  // Spans without characters are passed over, since getExtentOfChar throws for an index outside
  // the text. For a line of 20 characters, the positions of characters 0 and 19 are returned.
  const [first, last] = await control('button', 'إعدادات طبقة Fn').evaluate((entry) => {
    const line = [...entry.querySelectorAll('tspan')].find((span) => span.getNumberOfChars() > 0)!;
    return [0, line.getNumberOfChars() - 1].map((index) => line.getExtentOfChar(index).x);
  });
  // x grows to the right and characters are counted in reading order, so the last one having the
  // smaller x means that the line runs from right to left.
  expect(last).toBeLessThan(first!);
});

test('the pages of a keyboard fit in every language', { timeout }, async () => {
  const { sweep } = await openKeyboard();
  await sweep.lookAtPages('Keyboard Settings', 'Fn Layer Settings', 'Macro Editing');
  await sweep.lookAtPages('Display Settings', 'Light Settings', 'Local Configurations', 'More');
  expect(sweep.faults()).toEqual([]);
});

test('sleep times and the list of languages fit in every language', { timeout }, async () => {
  const { page, control, sweep } = await openKeyboard('Heath80');
  await control('tab', 'Other Settings').click();
  await page.getByText('Deep Sleep').first().waitFor();
  await sweep.look('Other Settings');
  await languageButton(page).click();
  // The menu is left open while the sweep looks, as its entries are what has to fit.
  await page.getByRole('menu').waitFor();
  await sweep.look('Languages');
  expect(sweep.faults()).toEqual([]);
});

test('the pages of a mouse fit in every language', { timeout }, async () => {
  const { page } = await openWithDevices(browser, [deviceKinds.modelMouse({ model: 'MC01' })], { viewport });
  const sweep = await languageSweep(page);
  await sweep.lookAtPages('Key Settings', 'Pointer Settings', 'Performance Settings', 'Light Settings');
  expect(sweep.faults()).toEqual([]);
});

test('the pages of the desktop edition fit in every language', { timeout }, async () => {
  const { ports } = await testSimulator({ devices: [(await modelKeyboard('S75X_A'))!] });
  const options = { companyConfig: sharingCompany, hasStandIns: true, display: viewport, context: { ports } };
  const { page } = await startDesktop(browser, options);
  await settled(page);
  const sweep = await languageSweep(page);
  await sweep.lookAtPages('Light Sync', 'More');
  expect(sweep.faults()).toEqual([]);
});

test('account, community, AI and recovery fit in every language', { timeout }, async () => {
  const { page, simulator, control, sweep } = await openKeyboard();
  const dialog = page.getByRole('dialog');
  // Account and works are in the simulated cloud before the page signs in with them further down.
  const user = simulator.cloud.accounts.add({ name: 'Sam', email: 'sam@a.de' });
  await addSampleWorks(simulator.cloud, user, 4070);

  // A text field marks the dialog as filled. The dialog must be gone before the next name is
  // tried, or the shared dialog locator could still find the old one.
  async function lookAtDialog(name: string) {
    await control('button', name).click();
    await dialog.getByRole('textbox').first().waitFor();
    await sweep.lookAtTabs(name, dialog);
    await page.keyboard.press('Escape');
    await dialog.waitFor({ state: 'detached' });
  }
  // Has to run while nobody is signed in, because it opens Sign Up and Sign In. The dialogs share
  // one page, so they are taken in turn.
  for (const name of ['Sign Up', 'Sign In', 'AI Light Effects', 'AI Assistant']) await lookAtDialog(name);

  await control('button', 'Sign In').click();
  await control('textbox', 'Email').fill(user.email);
  // Without exact, a label that merely contains the word would match as well.
  await page.getByLabel('Password', { exact: true }).fill(demoAccount.password);
  // The dialog's own button is meant; a button of the same name outside has just opened it.
  await control('button', 'Sign In', 'dialog').click();
  await dialog.waitFor({ state: 'detached' });
  await sweep.lookAtPages('Community Share', 'User Center');

  simulator.controls.strand('S75X_A');
  const field = control('textbox', 'Please enter your device ID');
  await field.waitFor();
  await sweep.look('Recovery');
  simulator.controls.unplug('S75X_A');
  await field.waitFor({ state: 'detached' });
  await sweep.look('Without a device');
  expect(sweep.faults()).toEqual([]);
});

test('the welcome page and the keyboard tester fit in every language', { timeout }, async () => {
  const page = await browser.open(inject('baseUrl'), { locale: 'en-US', viewport });
  await page.getByText('Welcome').first().waitFor();
  const sweep = await languageSweep(page, '欢迎使用_web');
  await sweep.look('Welcome');
  // Only the hash changes, so the document is not loaded anew and the sweep keeps its page. The
  // present address must not have a hash yet.
  await page.goto(`${page.url()}#/keyboard-testing`);
  const reset = page.locator('header').getByRole('button').last();
  // Resets the tester and presses one key, so that it is looked at with a key tried.
  await sweep.look('Keyboard Test', async () => {
    await reset.click();
    await page.keyboard.press('KeyA');
    // The Promise constructor passes its resolve function to requestAnimationFrame as the
    // callback, so the wait ends with the next frame.
    await page.evaluate(() => new Promise(requestAnimationFrame));
  });
  expect(sweep.faults()).toEqual([]);
});
