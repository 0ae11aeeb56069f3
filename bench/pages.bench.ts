import type { LivePage } from '#tests/support/application';
import { againstPlainKeys } from './keyboardPicture.bench';
import { withApplication } from './liveApplication';

/** Where the pointer moves: over the keys if the page shows any, otherwise over the area below its tabs. */
const KEYS = '[data-key="KeyQ"], rect.KeyQ';
const MIDDLE = 'main [role="tabpanel"], main #page-layout, main header + div';

async function measurePages(
  { page, waitUntilIdle }: LivePage,
  device: string,
): Promise<Record<string, string>> {
  const figures: Record<string, string> = {};
  for (const entry of await page.locator('nav > button').all()) {
    await entry.click();
    await waitUntilIdle();
    await page.waitForTimeout(1000);
    const tabs = await page.locator('main [role="tablist"]').first().getByRole('tab').all();
    for (const tab of tabs.length > 0 ? tabs : [undefined]) {
      await tab?.click();
      await waitUntilIdle();
      await page.waitForTimeout(1000);
      const names = [device, await entry.getAttribute('aria-label'), await tab?.getAttribute('aria-label')];
      const start = (await page.locator(KEYS).count()) > 0 ? KEYS : MIDDLE;
      figures[names.filter(Boolean).join(': ')] = await againstPlainKeys(page, start);
    }
  }
  return figures;
}

/** Measures a redraw of every page and tab under a moving pointer, first with a keyboard, then with a mouse. */
export const measure = async () => ({
  ...(await withApplication(['magneticKeyboard'], (live) => measurePages(live, 'keyboard'))),
  ...(await withApplication(['mouse'], (live) => measurePages(live, 'mouse'))),
});
