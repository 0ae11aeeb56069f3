import { chromium, type Page } from 'playwright-core';
import serveBuiltSite from '#tests/support/builtSite';

const ROUNDS = 75;
const MOVES_PER_ROUND = 4;

// A text, because what makes this file run would add its own helpers to a function.
const countFrames = `
  if (window.frameCount === undefined) {
    window.frameCount = 0;
    (function next() { window.frameCount++; requestAnimationFrame(next); })();
  }`;

/** Milliseconds that the page's main thread works for a redraw while the pointer goes over the keys, sorted. */
export async function worksPerRedraw(page: Page, start = '[data-key="KeyQ"], rect.KeyQ'): Promise<number[]> {
  const session = await page.context().newCDPSession(page);
  // Time that the thread really runs, whatever else the machine does.
  await session.send('Performance.enable', { timeDomain: 'threadTicks' });
  const read = async () => {
    const { metrics } = await session.send('Performance.getMetrics');
    const frames = Number(await page.evaluate('window.frameCount'));
    return { work: metrics.find(({ name }) => name === 'TaskDuration')?.value ?? 0, frames };
  };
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
    works.push((1000 * (next.work - last.work)) / Math.max(1, next.frames - last.frames));
    last = next;
  }
  return works.sort((a, b) => a - b);
}

export async function workPerRedraw(page: Page, start?: string): Promise<string> {
  const works = await worksPerRedraw(page, start);
  const share = (part: number) => `${works[Math.floor(works.length * part)]?.toFixed(2)} ms`;
  return `${share(0.5)}, 95th percentile ${share(0.95)}`;
}

/** A redraw of a full-size keyboard in every kind of picture. */
export async function measure(): Promise<Record<string, string>> {
  let site = '';
  const provide = (name: string, value: string) => {
    if (name === 'baseUrl') site = value;
  };
  const close = await serveBuiltSite({ provide });
  const browser = await chromium.launch({ executablePath: process.env['CHROMIUM'] ?? '/usr/bin/chromium' });
  const results: Record<string, string> = {};
  for (const kind of ['KeyboardSettings&travel', 'LightCustomization', 'Calibration']) {
    const page = await browser.newPage({ viewport: { width: 1699, height: 884 } });
    const start = performance.now();
    await page.goto(`${site}gallery/keyboards.html?model=S104_F&kind=${kind}`);
    await page.locator('[data-key="Space"], rect.Space').first().waitFor({ state: 'attached' });
    const name = kind.replace('&travel', ' with travels');
    results[`${name}: from the address to the picture`] = `${Math.round(performance.now() - start)} ms`;
    results[`${name}: work per redraw`] = await workPerRedraw(page);
    await page.close();
  }
  await browser.close();
  await close();
  return results;
}
