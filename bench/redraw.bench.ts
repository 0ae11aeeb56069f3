/*
 * Moves the pointer across the gallery's redraw page and reports the median and 95th percentile of
 * the figures that the page itself collects in its global array frames.
 */
import { desktopView } from '#tests/support/browser';
import { percentile } from './figures';
import { withSite } from './liveApplication';

declare const frames: number[];

/** Measures the main thread's work for a redraw of 100 keys while the pointer moves over them. */
export async function measure(): Promise<Record<string, string>> {
  return withSite(async ({ browser, baseUrl }) => {
    const page = await browser.newPage({ viewport: desktopView });
    await page.goto(new URL('gallery/redraw.html', baseUrl).href);
    await page.waitForSelector('main');
    // Emptying the array in place drops the figures from loading, while the page can go on adding
    // to the same array.
    await page.evaluate(() => frames.splice(0));
    for (let step = 0; step < 150; step += 1) {
      // The pointer moves from x = 20 to 914, while y cycles through ten rows from 20 to 200.
      await page.mouse.move(20 + step * 6, 20 + (step % 10) * 20);
      await page.waitForTimeout(16);
    }
    const times = await page.evaluate(() => frames);
    const share = (part: number) => `${percentile(times, part).toFixed(2)} ms`;
    return { 'a hundred keys, median': share(0.5), 'a hundred keys, 95th percentile': share(0.95) };
  });
}
