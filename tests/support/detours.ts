/*
 * Builds a port map in the test and passes it to a script that wraps `window.fetch` before a
 * page's own scripts run.
 */
import type { BrowserContext } from 'playwright-core';
import { fixedPorts, type SimulatorPorts } from '#simulator';

/**
 * Runs in the page as serialised source, so it can't use imports or outer variables.
 */
function redirectServices(detours: Record<string, number>) {
  const { fetch } = window;
  window.fetch = (address, options) => {
    if (typeof address !== 'string') return fetch(address, options);
    return fetch(
      address.replace(/(?<=^http:\/\/127\.0\.0\.1:)\d+/, (port) => `${detours[port] ?? port}`),
      options,
    );
  };
}

/** Redirects a context's requests to simulated services from their fixed ports to those that `portOf` returns. */
export async function detourServices(
  context: BrowserContext,
  portOf: (name: keyof SimulatorPorts) => number,
) {
  const names = Object.keys(fixedPorts) as (keyof SimulatorPorts)[];
  // Calls `portOf` now, not per request, so the ports must already be final.
  const detours = Object.fromEntries(names.map((name) => [fixedPorts[name], portOf(name)]));
  await context.addInitScript(redirectServices, detours);
}
