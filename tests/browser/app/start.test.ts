/*
 * Starts the desktop application and checks what surrounds its pages: the company file, the window
 * buttons, the tray, and the zoom after the computer wakes. Each test starts its own desktop and
 * plays the system through the returned handles, such as `window`, `tray` and `resume`.
 */
import { expect, test } from 'vitest';
import { testBrowser } from '#tests/support/browser';
import { startDesktop } from '#tests/support/desktop/desktop';

const browser = testBrowser();

test('the delivered company file gives a French application', async () => {
  const { page } = await startDesktop(browser, { locale: 'ja-JP' });
  await page.getByText('Corvash Driver').waitFor();
  expect(await page.evaluate(() => [document.title, document.documentElement.lang])).toEqual([
    'Corvash Driver',
    'fr',
  ]);
});

test('a damaged company file costs the name, not the application', async () => {
  // The JSON breaks off after the colon and cannot be parsed, so the title falls back to a general
  // one.
  const { page, window } = await startDesktop(browser, { companyConfig: '{"displayName": ' });
  await page.getByText('Keyboard Driver').waitFor();

  await page.getByRole('button', { name: /^(Minimize|最小化)$/ }).click();
  await expect.poll(() => window.isShown).toBe(false);
});

test('the cross ends the application, or leaves it in the tray', async () => {
  const desktop = await startDesktop(browser);
  const { page, window } = desktop;
  await page.evaluate(() => localStorage.setItem('isAutoHide', 'true'));
  await page.getByRole('button', { name: /^(Close|关闭)$/ }).click();
  await expect.poll(() => window.isShown).toBe(false);
  // Hidden is not ended: with `isAutoHide` stored, the cross leaves the application running, and
  // the tray can bring the window back.
  expect(desktop.ended).toBeUndefined();

  desktop.tray.click();
  await page.evaluate(() => localStorage.removeItem('isAutoHide'));
  await page.getByRole('button', { name: /^(Close|关闭)$/ }).click();
  await expect.poll(() => desktop.ended).toBe('exit');
});

test('the page keeps its zoom when the computer wakes with the window maximised', async () => {
  const { page, resume, window } = await startDesktop(browser);
  const zoom = () => page.evaluate(() => devicePixelRatio.toFixed(3));
  await expect.poll(zoom).toBe('0.916');
  window.maximize();
  // The wait begins before `resume()`, because a load event that fired ahead of it would be
  // missed.
  const reloaded = page.waitForEvent('load');
  resume();
  await reloaded;
  await page.getByText('Corvash Driver').waitFor();
  expect(await zoom()).toBe('0.916');
});

test('the page fits its window when the computer wakes with it on a display of another scale', async () => {
  const { page, plugDisplay, resume, window } = await startDesktop(browser);
  const layout = () => page.evaluate(() => [innerHeight, devicePixelRatio.toFixed(3)]);
  await expect.poll(layout).toEqual([884, '0.916']);
  // The ratio grows with the display, 0.916 × 1.5 = 1.374, while the inner height stays at 884.
  // The reload after waking must keep both.
  const { x } = plugDisplay({ scaleFactor: 1.5 });
  window.setBounds({ ...window.bounds, x });
  await expect.poll(layout).toEqual([884, '1.374']);
  const reloaded = page.waitForEvent('load');
  resume();
  await reloaded;
  await page.getByText('Corvash Driver').waitFor();
  expect(await layout()).toEqual([884, '1.374']);
});
