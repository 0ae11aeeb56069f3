import type { Locator, Page } from 'playwright-core';
import { onTestFinished, vi } from 'vitest';
import { type Simulator, type SimulatorOptions, startSimulator } from '../../../simulator';
import type { TestBrowser } from '../../browser/browser';

/** For `expect.poll`: a change reaches the device with the next pass of the sync engine, on any machine. */
export const written = { timeout: 20_000 };

export interface LivePage {
  readonly page: Page;
  readonly simulator: Simulator;
  /** A key of the keyboard's picture. */
  readonly key: (code: string) => Locator;
  /** The text that a widget at the place shows, among those of all its states. */
  readonly shown: (place: string, text: string) => Locator;
  /** Clicks a button or tab. */
  readonly clickOn: (place: string, name: string) => Promise<void>;
  /** An entry of the navigation. */
  readonly entry: (name: string) => Locator;
  /** Waits until nothing locks the window. */
  readonly settled: () => Promise<void>;
}

// Reading all of a keyboard takes hundreds of reports.
vi.setConfig({ testTimeout: 180_000 });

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
    await page.locator('[data-key]').first().waitFor();
    // A lock shows up to a second after what it is for, later on a busy machine.
    for (let quiet = 0; quiet < 4; quiet++) {
      await page.waitForTimeout(500);
      if (await page.locator('.screen-lock').isVisible()) quiet = -1;
    }
  };
  await settled();
  return {
    page,
    simulator,
    key: (code) => page.locator(`[data-key="${code}"]`),
    shown: (place, text) =>
      page.locator(place).getByText(text, { exact: true }).locator('visible=true').first(),
    clickOn: (place, name) => page.locator(place).getByLabel(name, { exact: true }).click(),
    entry: (name) => page.locator('nav > div', { hasText: name }),
    settled,
  };
}
