import type { Page } from 'playwright-core';
import { inject } from 'vitest';
import type { PageOptions, TestBrowser } from '#tests/support/browser';

/** A keyboard as the current device, drawn as one kind of page shows it. */
export async function openKeyboard(
  browser: TestBrowser,
  model: string,
  query = '',
  options: PageOptions = {},
) {
  const url = `${inject('baseUrl')}gallery/keyboards.html?model=${model}&${query}`;
  const page = await browser.open(url, options);
  await page.locator('[data-key], .lightSettingsKeyboardSvg').first().waitFor({ state: 'attached' });
  return page;
}

/** Until the picture shows what the store holds: that takes one redraw, which needn't be in the next frame. */
export const redrawn = (page: Page) =>
  page.evaluate(async () => {
    for (const _ of [1, 2]) await new Promise(requestAnimationFrame);
  });

/** Where the pointer goes to reach a key. */
export async function centreOf(page: Page, key: string): Promise<[x: number, y: number]> {
  const box = await page.locator(`[data-key="${key}"], rect.${key}`).first().boundingBox();
  if (!box) throw new Error(`${key} isn't drawn`);
  return [box.x + box.width / 2, box.y + box.height / 2];
}

export const moveTo = async (page: Page, key: string) => page.mouse.move(...(await centreOf(page, key)));

export const clickKey = async (page: Page, key: string, button: 'left' | 'right' = 'left') =>
  page.mouse.click(...(await centreOf(page, key)), { button });

/** Presses the button on the first key and lets it go on the last. */
export async function dragOver(page: Page, ...keys: string[]) {
  for (const [index, key] of keys.entries()) {
    await moveTo(page, key);
    if (index === 0) await page.mouse.down();
  }
  await page.mouse.up();
}
