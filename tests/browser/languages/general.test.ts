/*
 * Checks in one test that fonts and reading order follow the chosen language, and sweeps the
 * welcome page, keyboard tester, settings and language menu in the others. The font test records
 * the requests of a reloaded page and changes language through the menu, while the other tests
 * leave that to a sweep and assert its faults at the end.
 */
import { expect, inject, test } from 'vitest';
import { openWithDevices } from '#tests/support/application';
import { testBrowser } from '#tests/support/browser';
import { languageSweep } from '#tests/support/languageSweep';
import { waitUntilIdle } from '#tests/support/page';
import { languageButton, openKeyboard, timeout, viewport } from './sweeps';

const browser = testBrowser();

test('a language brings its own fonts and word order, and no large font of another', async () => {
  const { page, control } = await openWithDevices(browser, ['keyboard'], { locale: 'de-DE' });
  const largeFonts = new Set<string>();
  // Listening starts before the reload, so the fonts of the first load are counted too. The set
  // keeps one entry even if a font is requested several times.
  page.on('request', (request) => {
    const [font] = /simplified|traditional|japanese|korean/.exec(request.url()) ?? [];
    if (font) largeFonts.add(font);
  });
  await page.reload();
  await waitUntilIdle(page);
  async function choose(name: string, tag: string) {
    await languageButton(page).click();
    await page.getByRole('menuitemradio', { name }).click();
    await page.locator(`html[lang="${tag}"]`).waitFor();
  }

  await choose('Malay', 'ms');
  expect([...largeFonts]).toEqual([]);
  await choose('日本語', 'ja');
  await expect.poll(() => [...largeFonts]).toEqual(['japanese']);

  await choose('العربية', 'ar');
  // Read from the right, the Latin term at the end stands at the left.
  await page.getByText('إعدادات طبقة Fn').first().waitFor({ state: 'attached' });
  const [first, last] = await control('button', 'إعدادات طبقة Fn').evaluate((entry) => {
    // Empty spans are passed over, since getExtentOfChar throws for an index without a character.
    const line = [...entry.querySelectorAll('tspan')].find((span) => span.getNumberOfChars() > 0)!;
    // For a line of 20 characters this gives the x of characters 0 and 19, in the order of the
    // text and not of the screen.
    return [0, line.getNumberOfChars() - 1].map((index) => line.getExtentOfChar(index).x);
  });
  expect(last).toBeLessThan(first!);
});

test('the welcome page and the keyboard tester fit in every language', { timeout }, async () => {
  const page = await browser.open(inject('baseUrl'), { locale: 'en-US', viewport });
  await page.getByText('Welcome').first().waitFor();
  const sweep = await languageSweep(page, '欢迎使用_web');
  await sweep.look('Welcome');
  await page.goto(`${page.url()}#/keyboard-testing`);
  const reset = page.locator('header').getByRole('button').last();
  await sweep.look('Keyboard Test', async () => {
    await reset.click();
    await page.keyboard.press('KeyA');
    // Resolves in the next animation frame, so the step does not end in the same frame as the key
    // press.
    await page.evaluate(() => new Promise(requestAnimationFrame));
  });
  expect(sweep.faults()).toEqual([]);
});

test('sleep times and the list of languages fit in every language', { timeout }, async () => {
  const { page, control, sweep } = await openKeyboard(browser, 'LinkFull_03');
  await control('tab', 'Other Settings').click();
  await page.getByText('Deep Sleep').first().waitFor();
  await sweep.look('Other Settings');
  await languageButton(page).click();
  await page.getByRole('menu').waitFor();
  await sweep.look('Languages');
  expect(sweep.faults()).toEqual([]);
});
