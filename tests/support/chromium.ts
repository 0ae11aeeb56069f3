import { existsSync } from 'node:fs';
import { chromium, type LaunchOptions } from 'playwright-core';

/** Used when a single test file is run: `npm test` and `npm run bench` set CHROMIUM. */
const usualPlaces = ['/usr/bin/chromium-headless-shell', '/usr/bin/chromium'];

export const launchChromium = ({ args = [], ...options }: LaunchOptions = {}) =>
  chromium.launch({
    executablePath: process.env['CHROMIUM'] ?? usualPlaces.find((path) => existsSync(path)),
    // Isolate iframes, as desktop browsers do: one that hangs or runs out of memory must not take the page down.
    args: ['--site-per-process', ...args],
    ...options,
  });
