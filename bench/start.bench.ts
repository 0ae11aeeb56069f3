/*
 * Builds the application with Vite, serves the result on a local preview server and opens it five
 * times in Chromium. The runs share one browser, but each gets a new context, so no run finds
 * files that an earlier one left in its cache. Timings are taken in every run and reported as
 * medians, while sizes are added up in the first run alone.
 */
import { gzipSync } from 'node:zlib';
import { build, preview } from 'vite';
import { desktopView } from '#tests/support/browser';
import { launchChromium } from '#tests/support/chromium';
import { median } from './figures';

const runs = 5;

/** Measures how soon the built page appears, and how much it loads until then. */
export async function measure(): Promise<Record<string, string>> {
  const outDir = '.cache/start-bench';
  await build({ logLevel: 'warn', build: { outDir, emptyOutDir: true } });
  // Port 0 lets the system pick a free port, so the address has to be read from `resolvedUrls`
  // later.
  const site = await preview({ logLevel: 'warn', preview: { port: 0 }, build: { outDir } });
  const browser = await launchChromium();
  const paints: number[] = [];
  const views: number[] = [];
  const bytes = { code: 0, fonts: 0 };
  try {
    for (let run = 0; run < runs; run += 1) {
      const context = await browser.newContext({ viewport: desktopView, locale: 'en-US' });
      const page = await context.newPage();
      if (run === 0) {
        page.on('response', async (response) => {
          const body = await response.body().catch(() => Buffer.alloc(0));
          // WOFF2 is compressed already, so its plain length counts; other bodies are gzipped here
          // to get a comparable size.
          if (response.url().endsWith('.woff2')) bytes.fonts += body.length;
          else bytes.code += gzipSync(body).length;
        });
      }
      await page.goto(site.resolvedUrls!.local[0]!);
      await page.waitForSelector('#app button, #app svg text');
      // Both times count from the start of the page's navigation, so no start time is taken here.
      const [view, paint] = await page.evaluate(() => [
        performance.now(),
        performance.getEntriesByName('first-contentful-paint')[0]?.startTime ?? Number.NaN,
      ]);
      views.push(view!);
      paints.push(paint!);
      await context.close();
    }
  } finally {
    await browser.close();
    await site.close();
  }
  return {
    'first contentful paint, median': `${median(paints).toFixed(0)} ms`,
    'first usable view, median': `${median(views).toFixed(0)} ms`,
    'loaded until then, compressed': `${(bytes.code / 1024).toFixed(0)} KB`,
    'and fonts': `${(bytes.fonts / 1024).toFixed(0)} KB`,
  };
}
