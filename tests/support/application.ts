import type { Locator, Page } from 'playwright-core';
import { inject, onTestFinished } from 'vitest';
import { type Simulator, type SimulatorOptions, startSimulator } from '#simulator';
import type { PageOptions, TestBrowser } from './browser';
import { toasts, waitUntilIdle } from './page';

export interface LivePage {
  readonly page: Page;
  readonly simulator: Simulator;
  /** A key of the keyboard's picture. */
  readonly key: (code: string) => Locator;
  /** A control by its role and its whole name, in the page or at a place of it. */
  readonly control: (role: Parameters<Page['getByRole']>[0], name: string, place?: string) => Locator;
  /** The drawn button at the place that shows the text. */
  readonly shown: (place: string, text: string) => Locator;
  /** Clicks a button or tab. */
  readonly clickOn: (place: string, name: string) => Promise<void>;
  /** Waits for a message with this text. */
  readonly waitForToast: (text: string) => Promise<void>;
  /** An entry of the navigation. */
  readonly navItem: (name: string) => Locator;
  /** Waits until the devices have carried out what was asked, and nothing locks the window. */
  readonly waitUntilIdle: () => Promise<void>;
}

/** Stand-ins of the local services on ports of their own, until the test ends. */
export async function testSimulator(options: SimulatorOptions): Promise<Simulator> {
  const simulator = await startSimulator({ ...options, freePorts: true });
  onTestFinished(simulator.stop);
  return simulator;
}

/** The ways to the controls of a page, in either edition. */
export const drive = (page: Page, simulator: Simulator): LivePage => ({
  page,
  simulator,
  key: (code) => page.locator(`[data-key="${code}"]`),
  control: (role, name, place = 'body') => page.locator(place).getByRole(role, { name, exact: true }),
  shown: (place, name) => page.locator(place).getByRole('button', { name, exact: true }).first(),
  clickOn: (place, name) => {
    const named = (role: 'button' | 'tab') => page.locator(place).getByRole(role, { name, exact: true });
    return named('button').or(named('tab')).click();
  },
  // One that is told again while it fades out is there twice for a moment.
  waitForToast: (text) => toasts(page).getByText(text, { exact: true }).first().waitFor(),
  navItem: (name) => page.getByRole('navigation').getByRole('button', { name, exact: true }),
  waitUntilIdle: () => waitUntilIdle(page),
});

/** Turns to a device by its icon. The one that answers first is shown, and of several that may be any. */
export async function switchTo({ page }: Pick<LivePage, 'page'>, name: string): Promise<void> {
  await page.getByRole('navigation').getByRole('button', { name, exact: true }).click();
  await page.locator('.device-name', { hasText: name }).waitFor();
}

/** Waits until the tab has taken its place, since it drops a key that was selected before. */
export async function openMagneticTab({ page }: Pick<LivePage, 'page'>): Promise<void> {
  await page.getByRole('tab', { name: 'Magnetic Switch Settings' }).click();
  await page.getByRole('tab', { name: 'Travel Settings' }).waitFor();
}

/** The web edition, in English. */
async function openApplication(browser: TestBrowser, usesServices: boolean, options: PageOptions) {
  const url = inject('baseUrl');
  const localStorage = [{ name: 'IOTSwitch', value: `${usesServices}` }];
  return browser.open(url, {
    locale: 'en-US',
    storageState: { cookies: [], origins: [{ origin: new URL(url).origin, localStorage }] },
    ...options,
  });
}

type Devices = NonNullable<SimulatorOptions['devices']>;

/** The web edition with simulated devices behind the stand-ins of the local services. */
export async function openWithDevices(
  browser: TestBrowser,
  devices: Devices,
  options: PageOptions = {},
): Promise<LivePage> {
  const simulator = await testSimulator({ devices });
  const page = await openApplication(browser, true, { ports: simulator.ports, ...options });
  if (devices.length > 0) await waitUntilIdle(page);
  return drive(page, simulator);
}

/**
 * The web edition as a first visitor meets it: no local service runs, and the browser lets the page reach the devices
 * that the user picks (`simulator.webHid`).
 */
export async function openWithoutServices(
  browser: TestBrowser,
  devices: Devices,
  options: PageOptions = {},
): Promise<LivePage> {
  const simulator = await testSimulator({ devices });
  const { webHid, ports } = simulator;
  webHid.allow();
  const { cloud, ai } = ports;
  const page = await openApplication(browser, false, { hid: webHid, ports: { cloud, ai }, ...options });
  return drive(page, simulator);
}
