/*
 * Runs the start script as a child process and drives the page it serves in a browser. The address
 * comes from the script's output, and remoteControls pulls simulated devices out and puts them
 * back while the page is open. At the end the script is interrupted and its exit is checked.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { expect, it, onTestFinished } from 'vitest';
import { fixedPorts } from '#simulator';
import { remoteControls } from '#simulator/services/controlServer';
import { switchTo } from '#tests/support/application';
import { testBrowser } from '#tests/support/browser';

const browser = testBrowser();

it('npm start shows a simulated keyboard, mouse and receiver that can be pulled out, and ends with Ctrl+C', async () => {
  const start = spawn(process.execPath, ['scripts/start.mjs', '--no-browser']);
  // Runs even when a step fails, so that no process is left behind.
  onTestFinished(() => void start.kill('SIGKILL'));
  let output = '';
  for await (const part of start.stdout) {
    output += part;
    // Output arrives in pieces of any size, so the search covers all that was gathered so far.
    if (output.includes('Ctrl+C')) break;
  }
  const page = await browser.open(/http:\S+/.exec(output)?.[0] ?? '', { locale: 'en-US', ports: fixedPorts });
  const keyboard = page.locator('.device-name', { hasText: 'S75X_A' });
  await page.getByRole('navigation').waitFor();
  await switchTo({ page }, 'S75X_A');
  const library = page.getByRole('navigation').getByRole('button', { name: 'Local Configurations' });
  await library.waitFor();
  await page.getByRole('navigation').getByRole('button', { name: 'More' }).click();
  await page.getByRole('button', { name: 'Firmware Upgrade' }).click();
  await page
    .getByRole('dialog', { name: 'Firmware Upgrade' })
    .getByRole('button', { name: 'Cancel' })
    .click();
  await remoteControls().unplug('S75X_A');
  await keyboard.waitFor({ state: 'detached' });
  await switchTo({ page }, 'MC01');
  await library.waitFor();
  await remoteControls().unplug('MC01');
  await page.locator('.device-name', { hasText: 'commonDongle' }).waitFor();
  await remoteControls().unplug('receiver');
  await remoteControls().plug('S75X_A');
  await keyboard.waitFor();

  start.kill('SIGINT');
  // Code 0 without a signal means that the script handled SIGINT itself. A process ended by the
  // signal would give [null, 'SIGINT'].
  expect(await once(start, 'exit')).toEqual([0, null]);
}, 180_000);
