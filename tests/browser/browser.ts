import { type Browser, type BrowserContextOptions, chromium, type Page } from 'playwright-core';
import { afterAll, afterEach, beforeAll } from 'vitest';

/** The size that pages have in the desktop window, its zoom taken off. */
export const desktopView = { width: 1699, height: 884 };

/**
 * One Chromium for the tests of a file; every page opened through it is closed after its test.
 * A page error that no test expects fails the test.
 */
export function testBrowser() {
  let browser: Browser;
  let opened: Page[] = [];
  let errors: Error[] = [];

  beforeAll(async () => {
    browser = await chromium.launch({ executablePath: process.env['CHROMIUM'] ?? '/usr/bin/chromium' });
  });
  afterEach(async () => {
    await Promise.all(opened.map((page) => page.context().close()));
    const [first] = errors;
    opened = [];
    errors = [];
    if (first) throw first;
  });
  afterAll(() => browser.close());

  return {
    async open(url: string, options: BrowserContextOptions = {}): Promise<Page> {
      const context = await browser.newContext({ viewport: desktopView, ...options });
      const page = await context.newPage();
      page.on('pageerror', (error) => errors.push(error));
      opened.push(page);
      await page.goto(url);
      return page;
    },
    /** The page errors so far, taken off the list: for tests that provoke them. */
    takeErrors: () => errors.splice(0),
  };
}
