import type { Browser, BrowserContext, BrowserContextOptions, LaunchOptions, Page } from 'playwright-core';
import { afterAll, afterEach, beforeAll } from 'vitest';
import type { SimulatorPorts } from '#simulator';
import { launchChromium } from './chromium';
import { detourServices } from './detours';
import { provideHid } from './hidAccess';

/** Size of the page in the desktop edition's window, in CSS pixels. */
export const desktopView = { width: 1699, height: 884 };

export interface PageOptions extends BrowserContextOptions {
  /** Ports of this test's simulated services; services without a port are unreachable. */
  ports?: Partial<SimulatorPorts>;
  /** Replaces the browser's `navigator.hid`. */
  hid?: HID;
  /** URL pattern of files that fail to load. */
  missing?: string;
  /** Whether to keep the pauses between reports, which `skipShortPauses` removes otherwise. */
  keepsPauses?: boolean;
}

/** Browsers refuse to connect to this port. */
export const DEAD_PORT = 9;

/** Shortens timeouts of up to 10 ms to 0: reading a keyboard takes hundreds of reports, with a pause before each. */
function skipShortPauses() {
  const { setTimeout } = window;
  Object.assign(window, {
    setTimeout: (work: TimerHandler, delay = 0, ...rest: unknown[]) =>
      setTimeout(work, delay > 10 ? delay : 0, ...rest),
  });
}

/** Turns off blurred backgrounds: without a graphics card, each one delays a frame by 200 ms. */
function leaveOutBlur() {
  const sheet = new CSSStyleSheet();
  sheet.replaceSync('* { backdrop-filter: none !important }');
  document.adoptedStyleSheets.push(sheet);
}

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
    browser = await launchChromium(launch);
  });
  afterEach(async () => {
    await Promise.all(opened.map((context) => context.close()));
    const [first] = errors;
    opened = [];
    errors = [];
    if (first) throw first;
  });
  afterAll(() => browser.close());

  async function newContext({
    ports,
    hid,
    missing,
    keepsPauses,
    ...options
  }: PageOptions = {}): Promise<BrowserContext> {
    const context = await browser.newContext({ viewport: desktopView, reducedMotion: 'reduce', ...options });
    context.on('weberror', (error) => errors.push(error.error()));
    opened.push(context);
    await detourServices(context, (name) => ports?.[name] ?? DEAD_PORT);
    if (hid) await provideHid(context, hid);
    if (missing) await context.route(missing, (route) => route.abort());
    await context.addInitScript(leaveOutBlur);
    if (!keepsPauses) await context.addInitScript(skipShortPauses);
    return context;
  }

  return {
    newContext,
    async open(url: string, options: PageOptions = {}): Promise<Page> {
      const page = await (await newContext(options)).newPage();
      await page.goto(url);
      return page;
    },
    /** Returns and clears the page errors so far, for tests that provoke them. */
    takeErrors: () => errors.splice(0),
  };
}
