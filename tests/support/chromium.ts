import { existsSync } from 'node:fs';
import { chromium, type LaunchOptions } from 'playwright-core';

/** For a test file that is run by itself; the scripts name the browser. */
const usualPlaces = ['/usr/bin/chromium-headless-shell', '/usr/bin/chromium'];

export const launchChromium = ({ args = [], ...options }: LaunchOptions = {}) =>
  chromium.launch({
    executablePath: process.env['CHROMIUM'] ?? usualPlaces.find((path) => existsSync(path)),
    // As every browser on a desktop: a frame that hangs or fills the memory must not take the page with it.
    args: ['--site-per-process', ...args],
    ...options,
  });
