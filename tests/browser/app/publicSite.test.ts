/*
 * Shows the web edition under an internet address and checks how it deals with the browser's
 * permission to reach local services. Requests for that address are answered from the test server,
 * so the page gets the origin of the public site. Each test varies one condition, the permission,
 * the running services or the browser's name, and reads what the page tells the visitor. The list
 * named started, filled by a click listener in the page, shows which programs it tried to launch.
 */
import type { BrowserContext, Route } from 'playwright-core';
import { expect, inject, test } from 'vitest';
import { callDeadline } from '#services/platform/ports';
import { testSimulator } from '#tests/support/application';
import { type PageOptions, testBrowser } from '#tests/support/browser';
import { withStore } from '#tests/support/page';

const browser = testBrowser();
/**
 * Nothing has to answer at this address, because visit fulfils the requests for it.
 */
const site = 'https://studio.test/';

/** Opens the web edition as an address of the internet serves it, with the local services switched on. */
async function visit(options: PageOptions, prepare?: (context: BrowserContext) => Promise<void>) {
  const localStorage = [{ name: 'IOTSwitch', value: 'true' }];
  // The options are spread last, so a caller can override the locale or the stored state. The
  // switch is stored for the site's origin, as localStorage belongs to an origin.
  const context = await browser.newContext({
    locale: 'en-US',
    storageState: { cookies: [], origins: [{ origin: new URL(site).origin, localStorage }] },
    ...options,
  });
  await context.route(`${site}**`, async (route) => {
    const url = route.request().url().replace(site, inject('baseUrl'));
    const answer = async () => route.fulfill({ response: await route.fetch({ url }) });
    // A page that is closed meanwhile needs none.
    await answer().catch(() => {});
  });
  // Programs that the page would have started.
  const started: string[] = [];
  await context.exposeFunction('noteStart', (address: string) => started.push(address));
  // Runs before the page's own scripts. Listening on window in the capture phase, it meets a click
  // before the link does; it keeps the page where it is and notes the address. Clicks whose target
  // is not itself a link pass untouched.
  await context.addInitScript(() => {
    const stayHere = (event: Event) => {
      if (!(event.target instanceof HTMLAnchorElement)) return;
      event.preventDefault();
      Reflect.get(window, 'noteStart')(event.target.href);
    };
    window.addEventListener('click', stayHere, true);
  });
  // Comes before the page exists, so that routes, clock and permissions hold from its first
  // request on.
  await prepare?.(context);
  const page = await context.newPage();
  await page.goto(site);
  return { context, page, started };
}

test('the visitor decides in the browser whether the page may reach the local services', async () => {
  const { ports } = await testSimulator({ devices: ['keyboard'] });
  // Without a window, Chromium refuses where it would ask. So the calls are held back before they get there.
  const held: Route[] = [];
  // Read anew at each request: calls wait in held until this is true, and go through afterwards.
  let isAnswered = false;
  const { context, page, started } = await visit({ ports }, async (context) => {
    await context.clock.install();
    await context.route(`http://127.0.0.1:${ports.iotManager}/**`, (route) =>
      isAnswered ? route.continue() : void held.push(route),
    );
  });
  const main = page.getByRole('main');
  await main.getByText('your browser asks').waitFor();
  // Twice the deadline for a call passes, yet the page must still be waiting for the visitor's
  // answer.
  await page.clock.fastForward(2 * callDeadline);
  await main.getByText('your browser asks').waitFor();

  // Closed without an answer, the question doesn't come back by itself.
  for (const route of held.splice(0)) await route.abort();
  // splice empties the list while handing out its routes, so a call found in it later can only be
  // a new one.
  await main.getByText('refresh the page').waitFor();
  // Runs the timers that fall due on the way; a retry among them would show up in held.
  await page.clock.runFor(callDeadline);
  expect(held).toEqual([]);
  await page.reload();
  await main.getByText('your browser asks').waitFor();

  await context.grantPermissions([]);
  isAnswered = true;
  // These are the calls held since the reload. Let through now, they meet the browser's refusal.
  for (const route of held) await route.continue();
  await main.getByText('in the site settings').waitFor();
  expect([await page.getByRole('dialog').count(), started]).toEqual([0, []]);

  await context.grantPermissions(['local-network-access']);
  await page.locator('.device-name', { hasText: 'Hazel80' }).waitFor();
  // Taken back while a device is in use. To grant nothing refuses everything, but takes nothing back.
  await context.clearPermissions();
  await context.grantPermissions([]);
  await page.locator('.screen-lock').getByText('in the site settings').waitFor();
  await context.grantPermissions(['local-network-access']);
  // The lock goes once the permission is back, without a reload.
  await page.locator('.screen-lock').waitFor({ state: 'detached' });
  expect(started).toEqual([]);
});

test('services that the user starts after the page gave them up are joined', async () => {
  const { controls, ports } = await testSimulator({ devices: ['keyboard'] });
  // Both must be down before the visit, so that the page finds nothing and offers the download.
  await Promise.all([controls.stopService('hid'), controls.stopService('iot')]);
  const { page, started } = await visit({ ports }, (context) =>
    context.grantPermissions(['local-network-access']),
  );
  const prompt = page.getByRole('dialog').filter({ hasText: 'Download IOT Service' });
  await prompt.waitFor();
  await controls.startService('iot');
  await controls.startService('hid');
  await page.locator('.device-name', { hasText: 'Hazel80' }).waitFor();
  await expect.poll(() => withStore(page, (store) => store.isOpenedIot)).toBe('success');
  await prompt.waitFor({ state: 'detached' });
  // One entry means that the page tried to start the program a single time, and not again while it
  // waited.
  expect(started).toEqual(['iotmanager://']);
});

test('Safari, which never lets the page reach them, is told which browsers do', async () => {
  // Only the user agent differs here, so the page has to judge by that. No services are simulated.
  const { page, started } = await visit({
    userAgent:
      'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7) AppleWebKit/605.1.15 Version/26.0 Safari/605.1.15',
  });
  await page.getByRole('alert').getByText('Use one built on Chromium').waitFor();
  expect([await page.getByRole('button').allTextContents(), started]).toEqual([[], []]);
});
