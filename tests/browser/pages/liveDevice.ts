import type { Locator, Page } from 'playwright-core';
import { onTestFinished } from 'vitest';
import { type Simulator, type SimulatorOptions, startSimulator } from '../../../simulator';
import type { TestBrowser } from '../browser';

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
  const localStorage = [{ name: 'IOTSwitch', value: 'true' }];
  const page = await browser.open(url, {
    locale: 'en-US',
    storageState: { cookies: [], origins: [{ origin: new URL(url).origin, localStorage }] },
  });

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
