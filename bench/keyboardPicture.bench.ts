import type { Page } from 'playwright-core';
import { desktopView } from '#tests/support/browser';
import { median, meterOf, percentile } from './figures';
import { withSite } from './liveApplication';

const ROUNDS = 75;
const MOVES_PER_ROUND = 4;

// A string, not a function: tsx would add calls to a helper that doesn't exist in the page.
const countFrames = `
  if (window.frameCount === undefined) {
    window.frameCount = 0;
    (function next() { window.frameCount++; requestAnimationFrame(next); })();
  }`;

/** Returns the main thread's work per redraw in milliseconds, for each round of pointer moves over the keys. */
async function worksPerRedraw(page: Page, start = '[data-key="KeyQ"], rect.KeyQ'): Promise<number[]> {
  const meter = await meterOf(page);
  const read = async () => ({
    work: await meter.work(),
    frames: Number(await page.evaluate('window.frameCount')),
  });
  await page.evaluate(countFrames);
  const key = await page.locator(start).first().boundingBox();
  if (!key) throw new Error('There is no keyboard to move over');

  const works: number[] = [];
  let last = await read();
  for (let round = 0; round < ROUNDS; round++) {
    for (let move = 0; move < MOVES_PER_ROUND; move++) {
      await page.mouse.move(key.x + ((round * 31 + move * 23) % 500), key.y + ((move * 13) % 120));
      await page.waitForTimeout(10);
    }
    const next = await read();
    works.push((next.work - last.work) / Math.max(1, next.frames - last.frames));
    last = next;
  }
  return works;
}

export async function workPerRedraw(page: Page, start?: string): Promise<string> {
  const works = await worksPerRedraw(page, start);
  const share = (part: number) => `${percentile(works, part).toFixed(2)} ms`;
  return `${share(0.5)}, 95th percentile ${share(0.95)}`;
}

/** Compares a redraw with a redraw of 100 plain keys, measured right before because the machine's load changes. */
export async function againstPlainKeys(page: Page, start?: string): Promise<string> {
  const plainKeys = await page.context().newPage();
  await plainKeys.goto(new URL('gallery/redraw.html', page.url()).href);
  const plain = median(await worksPerRedraw(plainKeys, 'main > div'));
  await plainKeys.close();
  const work = median(await worksPerRedraw(page, start));
  return `${work.toFixed(2)} ms, ${(work / plain).toFixed(2)} times the hundred keys' ${plain.toFixed(2)} ms (at most 1.0)`;
}

/** Measures a full-size keyboard's pictures for key settings, lights and calibration: their start and their redraws. */
export async function measure(): Promise<Record<string, string>> {
  return withSite(async ({ browser, baseUrl }) => {
    const results: Record<string, string> = {};
    for (const kind of ['KeyboardSettings&travel', 'LightCustomization', 'Calibration']) {
      const page = await browser.newPage({ viewport: desktopView });
      const start = performance.now();
      await page.goto(`${baseUrl}gallery/keyboards.html?model=S104_F&kind=${kind}`);
      await page.locator('[data-key="Space"], rect.Space').first().waitFor({ state: 'attached' });
      const name = kind.replace('&travel', ' with travels');
      results[`${name}: from the address to the picture`] = `${Math.round(performance.now() - start)} ms`;
      results[`${name}: work per redraw`] = await workPerRedraw(page);
      await page.close();
    }
    return results;
  });
}
