import { expect, test } from 'vitest';
import { modelKeyboard } from '#simulator/devices/models';
import { testSimulator } from '#tests/support/application';
import { testBrowser } from '#tests/support/browser';
import { sharingCompany, startDesktop } from '#tests/support/desktop/desktop';
import { languageSweep } from '#tests/support/languageSweep';
import { settled } from '#tests/support/page';
import { timeout, viewport } from './sweeps';

const browser = testBrowser();

test('the pages of the desktop edition fit in every language', { timeout }, async () => {
  const { ports } = await testSimulator({ devices: [(await modelKeyboard('S75X_A'))!] });
  const options = { companyConfig: sharingCompany, hasStandIns: true, display: viewport, context: { ports } };
  const { page } = await startDesktop(browser, options);
  await settled(page);
  const sweep = await languageSweep(page);
  await sweep.lookAtPages('Light Sync', 'More');
  expect(sweep.faults()).toEqual([]);
});
