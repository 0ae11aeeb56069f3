import { chromium } from 'playwright-core';
import serveBuiltSite from '#tests/support/builtSite';

declare const frames: number[];

/** Main-thread work of one redraw of a hundred keys while the pointer moves over them. */
export async function measure(): Promise<Record<string, string>> {
  let address = '';
  const provide = (name: string, value: string) => {
    if (name === 'baseUrl') address = value;
  };
  const close = await serveBuiltSite({ provide });
  const browser = await chromium.launch({ executablePath: process.env['CHROMIUM'] ?? '/usr/bin/chromium' });
  try {
    const page = await browser.newPage({ viewport: { width: 1699, height: 884 } });
    await page.goto(new URL('gallery/redraw.html', address).href);
    await page.waitForSelector('main');
    await page.evaluate(() => frames.splice(0));
    for (let step = 0; step < 150; step += 1) {
      await page.mouse.move(20 + step * 6, 20 + (step % 10) * 20);
      await page.waitForTimeout(16);
    }
    const times = (await page.evaluate(() => frames)).sort((a, b) => a - b);
    const share = (part: number) => `${times[Math.floor(times.length * part)]?.toFixed(2)} ms`;
    return { 'a hundred keys, median': share(0.5), 'a hundred keys, 95th percentile': share(0.95) };
  } finally {
    await browser.close();
    await close();
  }
}
