/*
 * Types into the fields of the light controls page and reads back what they settle on, then checks
 * that the colour picker remembers a hue. Each test opens its own page.
 */
import { expect, inject, test } from 'vitest';
import { testBrowser } from '#tests/support/browser';

const browser = testBrowser();
const open = () => browser.open(new URL('gallery/lightSync.html', inject('baseUrl')).href);

test('typed numbers and colours count on Enter, within their limits, and not after Escape', async () => {
  const page = await open();
  // The rows share one page, so each starts from the value the last one left: ABC000 gives R 171,
  // and G 255 turns it into ABFF00.
  for (const [name, typed, key, shown] of [
    ['Tilt', '0,456', 'Enter', '0.46'],
    ['Tilt', '1.5', 'Escape', '0.46'],
    ['Tilt', '', 'Tab', '0.46'],
    ['Tilt', '', 'ArrowUp', '0.47'],
    ['Tilt', '+x3', 'Enter', '2.00'],
    ['Angle', '-270', 'Tab', '-180'],
    ['Angle', '1,920', 'Enter', '180'],
    ['Angle', '1.5', 'Enter', '2'],
    ['HEX', 'agbc', 'Enter', 'ABC000'],
    ['HEX', '', 'Enter', 'ABC000'],
    ['G', '300', 'Enter', '255'],
    ['R', '', 'Enter', '171'],
    ['HEX', '12', 'Escape', 'ABFF00'],
  ] as const) {
    const field = page.getByLabel(name, { exact: true }).and(page.locator(':not([type="range"])'));
    await field.fill('');
    await field.pressSequentially(typed);
    await field.press(key);
    expect(await field.inputValue(), `${name}: ${typed} ${key}`).toBe(shown);
  }
});

test('a grey keeps the hue that was chosen', async () => {
  const page = await open();
  const hex = () => page.getByRole('textbox', { name: 'HEX' }).inputValue();
  await page.getByRole('button', { name: '#4484FF' }).click();
  await page.getByRole('button', { name: '#ABABAB' }).click();
  expect(await hex()).toBe('ABABAB');
  // A grey has no hue of its own. The drag to a full colour must give back that of #4484FF, about
  // 220 degrees, which is near 0057FF.
  await page.getByRole('slider', { name: 'Color' }).hover();
  await page.mouse.down();
  await page.mouse.move(900, 0);
  await expect.poll(hex).toMatch(/^005[5-9]FF$/);
});
