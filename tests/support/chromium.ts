import { chromium, type LaunchOptions } from 'playwright-core';

export const launchChromium = (options: LaunchOptions = {}) =>
  chromium.launch({ executablePath: process.env['CHROMIUM'] ?? '/usr/bin/chromium', ...options });
