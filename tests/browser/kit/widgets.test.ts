/*
 * Exercises buttons, sizes and the language list of the widget gallery. State is read either from
 * what is visible, since a button keeps a drawing for each state and shows one of them, or from
 * the page's gallery object and localStorage.
 */
import { expect, test } from 'vitest';
import { testBrowser } from '#tests/support/browser';
import type { Gallery } from '../../../gallery/widgets';
import { openWidgets } from './gallery';

declare const gallery: Gallery;

const browser = testBrowser();

test('buttons answer the pointer', async () => {
  const page = await openWidgets(browser);
  const plain = page.locator('[data-widget="plain"]');
  const state = () => plain.locator('div[id]:not([id^="#"]):visible').getAttribute('id');
  await plain.hover();
  await expect.poll(state).toBe('hover');
  await page.mouse.down();
  await expect.poll(state).toBe('current');
  // Leaving before the release cancels the press, so this one is missing from the clicks checked
  // below.
  await page.mouse.move(2, 2);
  await page.mouse.up();
  await expect.poll(state).toBe('default');

  for (const name of ['plain', 'disabled', 'hidden']) {
    const box = await page.locator(`[data-widget="${name}"]`).boundingBox();
    expect(box?.width, name).toBeGreaterThan(50);
    // Clicking by coordinates skips Playwright's wait for an enabled, visible element. All three
    // keep their room on the page, but just plain may count a click.
    await page.mouse.click((box?.x ?? 0) + 30, (box?.y ?? 0) + 15);
  }
  expect(await page.evaluate(() => gallery.clicks)).toEqual(['plain']);

  const toggle = page.locator('[data-widget="switch"]');
  const isOn = () => toggle.locator('svg[id="on"]').isVisible();
  const before = await isOn();
  await toggle.click();
  await expect.poll(isOn).toBe(!before);
});

// 1520 and 1519 lie on either side of the width at which English labels disappear. At 1280 the
// switch, otherwise 51 wide, shrinks to 51 * 0.65 = 33.15.
test.each([
  ['cn', 1699, true, 1],
  ['en', 1520, true, 1],
  ['en', 1519, false, 1],
  ['en', 1280, false, 0.65],
])('in %s at %i pixels everything has its size', async (language, width, hasLabels, switchScale) => {
  const page = await openWidgets(browser, { language, width });
  const label = page.locator('[data-widget="recorder"] span');
  expect(await label.isVisible()).toBe(hasLabels);

  const title = page.locator('[data-widget="long text"] [id="#title"]:visible');
  const text = await title.evaluate((element) => ({
    size: Number.parseFloat(getComputedStyle(element).fontSize),
    fits: element.scrollWidth <= 100 && element.scrollHeight <= 40,
  }));
  expect(text.fits).toBe(true);
  expect(text.size).toBeGreaterThanOrEqual(11);

  const box = await page.locator('[data-widget="switch"] svg').first().boundingBox();
  expect(box?.width).toBeCloseTo(51 * switchScale, 0);
});

test('the language list works by pointer and by keyboard', async () => {
  const page = await openWidgets(browser);
  const button = page.locator('section', { hasText: 'Menus' }).locator('svg').first();
  const rows = page.getByRole('menuitemradio');
  const stored = () =>
    page.evaluate(() => [
      gallery.appStore.languageCode,
      localStorage.getItem('currentLanguage'),
      localStorage.getItem('自动识别语言'),
    ]);

  await button.click();
  await rows.filter({ hasText: 'English' }).click();
  expect(await stored()).toEqual(['en', 'en', 'false']);
  await expect.poll(() => page.locator('[data-widget="plain"]').innerText()).toBe('Confirm');

  await button.click();
  // The pointer is moved to the corner so that hovering does not choose a row while the arrow keys
  // do.
  await page.mouse.move(0, 0);
  await page.keyboard.press('ArrowDown');
  await page.keyboard.press('ArrowDown');
  await page.keyboard.press('Enter');
  expect(await stored()).toEqual(['cn', 'cn', 'false']);

  await button.click();
  // The first row turns automatic detection back on, which finds English here, so the last flag
  // becomes 'true'.
  await rows.first().click();
  expect(await stored()).toEqual(['en', 'en', 'true']);
  await rows.first().waitFor({ state: 'detached' });
});
