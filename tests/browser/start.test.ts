/*
 * Opens the base URL in a browser and expects the title inside `#root`.
 */
import { expect, inject, test } from 'vitest';
import { testBrowser } from './browser';

const browser = testBrowser();

test('the page starts', async () => {
  const page = await browser.open(inject('baseUrl'));
  expect(await page.textContent('#root')).toContain('Keyboard Driver');
});
