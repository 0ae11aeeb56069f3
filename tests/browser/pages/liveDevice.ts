import type { Locator, Page } from 'playwright-core';
import { onTestFinished } from 'vitest';
import { type Simulator, type SimulatorOptions, startSimulator } from '../../../simulator';
import { desktopView, type TestBrowser } from '../browser';

export interface LivePage {
  readonly page: Page;
  readonly simulator: Simulator;
  /** A key of the keyboard's picture. */
  readonly key: (code: string) => Locator;
  /** An entry of the navigation. */
  readonly entry: (name: string) => Locator;
  /** Waits until nothing locks the window. */
  readonly settled: () => Promise<void>;
}

/** The application, in English, with simulated devices behind the stand-ins of the local services. */
export async function openWithDevices(
  browser: TestBrowser,
  url: string,
  devices: NonNullable<SimulatorOptions['devices']>,
): Promise<LivePage> {
  const simulator = await startSimulator({ devices });
  onTestFinished(simulator.stop);
  const context = await browser.newContext({ viewport: desktopView, locale: 'en-US' });
  await context.addInitScript(() => localStorage.setItem('IOTSwitch', 'true'));
  const page = await context.newPage();
  await page.goto(url);

  const settled = async () => {
    await page.locator('.keyboard-key').first().waitFor();
    // A lock shows up to a second after what it is for.
    await page.waitForTimeout(1200);
    await page.locator('.screen-lock').waitFor({ state: 'detached' });
  };
  await settled();
  return {
    page,
    simulator,
    key: (code) => page.locator(`.keyboard-key[data-key="${code}"]`),
    entry: (name) => page.locator('nav > div', { hasText: name }),
    settled,
  };
}
