import type { Browser } from 'playwright-core';
import { type SimulatorOptions, startSimulator } from '#simulator';
import { drive, type LivePage } from '#tests/support/application';
import { desktopView } from '#tests/support/browser';
import serveBuiltSite from '#tests/support/builtSite';
import { launchChromium } from '#tests/support/chromium';
import { detourServices } from '#tests/support/detours';

interface Site {
  readonly browser: Browser;
  readonly baseUrl: string;
  readonly siteFolder: string;
}

/** Runs a measurement with a browser and a fresh build of the application and the gallery. */
export async function withSite<Result>(measure: (site: Site) => Promise<Result>): Promise<Result> {
  const built = { baseUrl: '', siteFolder: '' };
  const close = await serveBuiltSite({ provide: (name, value) => Object.assign(built, { [name]: value }) });
  const browser = await launchChromium();
  try {
    return await measure({ browser, ...built });
  } finally {
    await browser.close();
    await close();
  }
}

/** Runs a measurement with a browser, a fresh build and simulated devices. */
export async function withDevices<Result>(
  devices: SimulatorOptions['devices'],
  measure: (site: Site, simulator: LivePage['simulator']) => Promise<Result>,
): Promise<Result> {
  const simulator = await startSimulator({ devices, freePorts: true });
  return withSite((site) => measure(site, simulator)).finally(() => simulator.stop());
}

/** Runs a measurement on the built web edition, in English, once its simulated devices are read. */
export const withApplication = <Result>(
  devices: SimulatorOptions['devices'],
  measure: (live: LivePage) => Promise<Result>,
): Promise<Result> =>
  withDevices(devices, async ({ browser, baseUrl }, simulator) => {
    const context = await browser.newContext({ viewport: desktopView, locale: 'en-US' });
    await detourServices(context, (name) => simulator.ports[name]);
    await context.addInitScript(`localStorage.IOTSwitch = 'true'`);
    const live = drive(await context.newPage(), simulator);
    await live.page.goto(baseUrl);
    await live.waitUntilIdle();
    return measure(live);
  });
