import { setTimeout as sleep } from 'node:timers/promises';
import { chromium } from 'playwright-core';
import { startSimulator } from '#simulator';
import serveBuiltSite from '#tests/support/builtSite';
import { workPerRedraw } from './keyboardPicture.bench';

const KEYBOARD = 'magneticKeyboard';
const changes = ['KeyA', 'KeyS', 'KeyD', 'KeyF', 'KeyG', 'KeyH', 'KeyJ', 'KeyK', 'KeyL'];

/** The key settings of a full-size keyboard: a redraw, and the way of a change from the click to the keyboard. */
export async function measure(): Promise<Record<string, string>> {
  let site = '';
  const provide = (name: string, value: string) => {
    if (name === 'baseUrl') site = value;
  };
  const close = await serveBuiltSite({ provide });
  const simulator = await startSimulator({ devices: [KEYBOARD] });
  const browser = await chromium.launch({ executablePath: process.env['CHROMIUM'] ?? '/usr/bin/chromium' });
  try {
    const localStorage = [{ name: 'IOTSwitch', value: 'true' }];
    const context = await browser.newContext({
      viewport: { width: 1699, height: 884 },
      locale: 'en-US',
      storageState: { cookies: [], origins: [{ origin: new URL(site).origin, localStorage }] },
    });
    const page = await context.newPage();
    await page.goto(site);
    const unlocked = async () => {
      await sleep(2000);
      await page.locator('.screen-lock').waitFor({ state: 'detached', timeout: 60_000 });
    };
    await page.locator('[data-key]').first().waitFor();
    await unlocked();
    const redraw = await workPerRedraw(page);

    const times: number[] = [];
    for (const key of changes) {
      await page.locator(`[data-key="${key}"]`).click();
      await page.locator('.key-cell-grid > div').first().click();
      const before = simulator.keyboard(KEYBOARD).layer(0).slice();
      const start = performance.now();
      await page.locator('.panel-header > div > div').last().click();
      while (Buffer.compare(simulator.keyboard(KEYBOARD).layer(0), before) === 0) await sleep(2);
      times.push(performance.now() - start);
      await unlocked();
    }
    return {
      'a redraw of the page while the pointer moves': redraw,
      'from the click to the keyboard, at worst': `${Math.max(...times).toFixed(0)} ms`,
    };
  } finally {
    await browser.close();
    await simulator.stop();
    await close();
  }
}
