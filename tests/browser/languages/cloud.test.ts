/*
 * Signs an added user in to the simulated cloud and looks at the community and user pages, then
 * strands the keyboard to reach the recovery form and unplugs it for the view without a device.
 * One sweep follows the page through these states, so a single check of its faults at the end
 * covers them.
 */
import { expect, test } from 'vitest';
import { demoAccount } from '#simulator/cloud/accounts';
import { testBrowser } from '#tests/support/browser';
import { addSampleWorks } from '../../../scripts/sampleWorks';
import { openKeyboard, timeout } from './sweeps';

const browser = testBrowser();

test('community, user centre and recovery fit in every language', { timeout }, async () => {
  const { page, simulator, control, sweep } = await openKeyboard(browser);
  const dialog = page.getByRole('dialog');
  const user = simulator.cloud.accounts.add({ name: 'Sam', email: 'sam@a.de' });
  await addSampleWorks(simulator.cloud, user, 4070);

  await control('button', 'Sign In').click();
  await control('textbox', 'Email').fill(user.email);
  await page.getByLabel('Password', { exact: true }).fill(demoAccount.password);
  await control('button', 'Sign In', 'dialog').click();
  // An open dialog would still lie over the pages that are looked at next.
  await dialog.waitFor({ state: 'detached' });
  await sweep.lookAtPages('Community Share', 'User Center');

  simulator.controls.strand('S75X_A');
  const field = control('textbox', 'Please enter your device ID');
  await field.waitFor();
  await sweep.look('Recovery');
  simulator.controls.unplug('S75X_A');
  await field.waitFor({ state: 'detached' });
  await sweep.look('Without a device');
  expect(sweep.faults()).toEqual([]);
});
