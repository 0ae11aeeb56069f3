/*
 * Opens four dialogs in turn from their buttons on one page and sweeps the tabs of each. A dialog
 * must be gone before the next button is pressed, so the loop ends with Escape and a wait.
 */
import { expect, test } from 'vitest';
import { testBrowser } from '#tests/support/browser';
import { openKeyboard, timeout } from './sweeps';

const browser = testBrowser();

test('the dialogs of account and AI fit in every language', { timeout }, async () => {
  const { page, control, sweep } = await openKeyboard(browser);
  const dialog = page.getByRole('dialog');
  for (const name of ['Sign Up', 'Sign In', 'AI Light Effects', 'AI Assistant']) {
    await control('button', name).click();
    await dialog.getByRole('textbox').first().waitFor();
    await sweep.lookAtTabs(name, dialog);
    await page.keyboard.press('Escape');
    await dialog.waitFor({ state: 'detached' });
  }
  expect(sweep.faults()).toEqual([]);
});
