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
  /** Finds a control by its role and full accessible name, in the page or within the selector `place`. */
  readonly control: (role: Parameters<Page['getByRole']>[0], name: string, place?: string) => Locator;
  /** First button with this text within the selector `place`. */
  readonly shown: (place: string, text: string) => Locator;
  /** Clicks a button or tab. */
  readonly clickOn: (place: string, name: string) => Promise<void>;
  readonly waitForToast: (text: string) => Promise<void>;
  readonly navItem: (name: string) => Locator;
  /** Waits until key changes and requests are carried out and nothing locks the window. */
  readonly waitUntilIdle: () => Promise<void>;
}

/** Starts simulated devices and services on free ports until the test ends. */
export async function testSimulator(options: SimulatorOptions): Promise<Simulator> {
  const simulator = await startSimulator({ ...options, freePorts: true });
  onTestFinished(simulator.stop);
  return simulator;
}

/** Returns helpers that find and operate the controls of a page, in the web or desktop edition. */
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
  waitForToast: (text) => toasts(page).getByText(text, { exact: true }).first().waitFor(),
  navItem: (name) => page.getByRole('navigation').getByRole('button', { name, exact: true }),
  waitUntilIdle: () => waitUntilIdle(page),
});

/** Selects a device in the navigation. Needed with several devices: the page first shows whichever replies first. */
export async function switchTo({ page }: Pick<LivePage, 'page'>, name: string): Promise<void> {
  await page.getByRole('navigation').getByRole('button', { name, exact: true }).click();
  await page.locator('.device-name', { hasText: name }).waitFor();
}

/** Opens the tab and waits for its content: keys that are selected earlier get deselected again. */
export async function openMagneticTab({ page }: Pick<LivePage, 'page'>): Promise<void> {
  await page.getByRole('tab', { name: 'Magnetic Switch Settings' }).click();
  await page.getByRole('tab', { name: 'Travel Settings' }).waitFor();
}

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

/** Opens the web edition, which reaches the simulated devices through simulated local services. */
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
 * Opens the web edition as for a first visitor: no local service runs, and the page may only use devices that the user
 * picks in the browser (`simulator.webHid`).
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
