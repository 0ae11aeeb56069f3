import type { Page } from 'playwright-core';
import { modelKeyboard } from '#simulator/devices/models';
import { openWithDevices } from '#tests/support/application';
import type { TestBrowser } from '#tests/support/browser';
import { languageSweep } from '#tests/support/languageSweep';

export const viewport = { width: 1280, height: 720 };
/** Every view is drawn nineteen times. That is also why the sweeps have several files: those run side by side. */
export const timeout = 600_000;

export const languageButton = (page: Page) => page.locator('header [aria-haspopup="menu"]').first();

export async function openKeyboard(browser: TestBrowser, model = 'S75X_A') {
  const live = await openWithDevices(browser, [await modelKeyboard(model)], { viewport });
  return { ...live, sweep: await languageSweep(live.page) };
}
