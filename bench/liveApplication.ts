import { chromium } from 'playwright-core';
import { type SimulatorOptions, startSimulator } from '#simulator';
import { drive, type LivePage } from '#tests/support/application';
import { desktopView } from '#tests/support/browser';
import serveBuiltSite from '#tests/support/builtSite';
import { detourServices } from '#tests/support/detours';

/** Runs a measurement on the built web edition, in English, once its simulated devices are read. */
export async function withApplication<Result>(
  devices: SimulatorOptions['devices'],
  measure: (live: LivePage) => Promise<Result>,
): Promise<Result> {
  let site = '';
  const close = await serveBuiltSite({ provide: (name, value) => name === 'baseUrl' && (site = value) });
  const simulator = await startSimulator({ devices, freePorts: true });
  const browser = await chromium.launch({ executablePath: process.env['CHROMIUM'] ?? '/usr/bin/chromium' });
  try {
    const context = await browser.newContext({ viewport: desktopView, locale: 'en-US' });
    await detourServices(context, (name) => simulator.ports[name]);
    await context.addInitScript(`localStorage.IOTSwitch = 'true'`);
    const live = drive(await context.newPage(), simulator);
    await live.page.goto(site);
    await live.settled();
    return await measure(live);
  } finally {
    await browser.close();
    await simulator.stop();
    await close();
  }
}
