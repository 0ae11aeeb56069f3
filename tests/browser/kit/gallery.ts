import type { Page } from 'playwright-core';
import { inject } from 'vitest';
import type { testBrowser } from '#tests/support/browser';

/** Opens the page of all widgets, in a window high enough to show it whole. */
export async function openWidgets(
  browser: ReturnType<typeof testBrowser>,
  { width = 1699, language = 'cn' } = {},
): Promise<Page> {
  const url = new URL(`gallery/widgets.html?language=${language}`, inject('baseUrl')).href;
  const page = await browser.open(url, { viewport: { width, height: 2000 } });
  await page.waitForSelector('main');
  return page;
}
