import {
  type Browser,
  type BrowserContext,
  type BrowserContextOptions,
  chromium,
  type LaunchOptions,
  type Page,
} from 'playwright-core';
import { afterAll, afterEach, beforeAll } from 'vitest';

/** The size that pages have in the desktop window, its zoom taken off. */
export const desktopView = { width: 1699, height: 884 };

export type TestBrowser = ReturnType<typeof testBrowser>;

/**
 * One Chromium for the tests of a file; every page opened through it is closed after its test.
 * A page error that no test expects fails the test.
 */
export function testBrowser(launch: LaunchOptions = {}) {
  let browser: Browser;
  let opened: BrowserContext[] = [];
  let errors: Error[] = [];

  beforeAll(async () => {
    browser = await chromium.launch({
      executablePath: process.env['CHROMIUM'] ?? '/usr/bin/chromium',
      ...launch,
    });
  });
  afterEach(async () => {
    await Promise.all(opened.map((context) => context.close()));
    const [first] = errors;
    opened = [];
    errors = [];
    if (first) throw first;
  });
  afterAll(() => browser.close());

  async function newContext(options: BrowserContextOptions = {}): Promise<BrowserContext> {
    const context = await browser.newContext({ viewport: desktopView, ...options });
    context.on('weberror', (error) => errors.push(error.error()));
    opened.push(context);
    return context;
  }

  return {
    newContext,
    async open(url: string, options: BrowserContextOptions = {}): Promise<Page> {
      const page = await (await newContext(options)).newPage();
      await page.goto(url);
      return page;
    },
    /** The page errors so far, taken off the list: for tests that provoke them. */
    takeErrors: () => errors.splice(0),
  };
}
