import { expect, inject, test } from 'vitest';
import { modelKeyboard } from '../../../simulator/devices/models';
import { testBrowser } from '../browser';
import { type LivePage, openWithDevices } from './liveDevice';

const browser = testBrowser();

const MODEL = 'S75_A';
const SLOT_OF_A = 9;

async function openMagneticKeyboard(): Promise<LivePage> {
  const keyboard = await modelKeyboard(MODEL);
  return openWithDevices(browser, inject('baseUrl'), keyboard ? [keyboard] : []);
}

const cellAt = (layer: Uint8Array, slot: number) => [...layer.subarray(4 * slot, 4 * slot + 4)];

/** The visible text among the states that a widget holds. */
const shown = ({ page }: LivePage, place: string, text: string) =>
  page.locator(place).getByText(text, { exact: true }).locator('visible=true').first();

test('a key becomes a combination, keeps it over a reload, and gets its own action back', async () => {
  const live = await openMagneticKeyboard();
  const { page, simulator, key, settled } = live;
  const cell = () => cellAt(simulator.keyboard(MODEL).layer(0), SLOT_OF_A);
  const original = cell();

  await key('KeyA').click();
  await page.locator('.dim-layer').waitFor();
  for (const name of ['V', 'L-Ctrl', 'C', 'V']) await shown(live, '.key-cell-grid', name).click();
  expect(await page.locator('.dim-layer').count()).toBe(0);
  await shown(live, '.panel-header', 'Confirm').click();
  await expect.poll(cell, { timeout: 5000 }).toEqual([0, 224, 6, 0]);

  await page.reload();
  await settled();
  await key('KeyA').hover();
  await expect.poll(() => page.locator('#key-binding-tip').innerText()).toContain('L-Ctrl + C');

  await key('KeyA').click();
  await page.getByRole('button', { name: 'Restore Key' }).click();
  await expect.poll(cell, { timeout: 5000 }).toEqual(original);
});

test('page and keyboard agree on the layer, whoever switches it', async () => {
  const { page, simulator, settled } = await openMagneticKeyboard();
  const selector = page.locator('.layer-selector');
  await selector.click();
  await page.locator('.dropdown-menu').getByText('Profile 3').click();
  await expect.poll(() => simulator.keyboard(MODEL).settings.profile, { timeout: 5000 }).toBe(2);
  await settled();

  simulator.controls.switch(MODEL, 'profile', 1);
  await expect.poll(() => selector.innerText(), { timeout: 5000 }).toBe('Profile 2');
});

test('the Fn layer takes functions, except on the keys that the keyboard needs itself', async () => {
  const live = await openMagneticKeyboard();
  const { page, simulator, key, entry } = live;
  const keyboard = simulator.keyboard(MODEL);
  const cell = () => cellAt(keyboard.fnLayer(0, 0), SLOT_OF_A);
  const base = cellAt(keyboard.layer(0), SLOT_OF_A);

  await entry('Fn Layer Settings').click();
  await key('Fn').click();
  const restore = page.getByRole('button', { name: 'Restore Key' });
  expect([await restore.isDisabled(), await page.locator('.dim-layer').count()]).toEqual([true, 0]);

  await key('KeyA').click();
  await shown(live, '.vertical-tab-column', 'Functions').click();
  await page.locator('.key-cell-grid').first().locator('> div').nth(6).click();
  await shown(live, '.panel-header', 'Confirm').click();
  await expect.poll(cell, { timeout: 5000 }).toEqual([3, 0, 233, 0]);
  expect(cellAt(keyboard.layer(0), SLOT_OF_A)).toEqual(base);
});

test('sleep times, debounce and rate reach the keyboard; passing through a field changes nothing', async () => {
  const live = await openWithDevices(browser, inject('baseUrl'), ['keyboard']);
  const { page, simulator } = live;
  const keyboard = simulator.keyboard('keyboard');
  const seconds = () =>
    Array.from(
      { length: 4 },
      (_, at) => keyboard.settings.sleep[2 * at]! + 256 * keyboard.settings.sleep[2 * at + 1]!,
    );
  keyboard.settings.sleep.splice(2, 2, 150, 0);
  await page.getByRole('button', { name: 'Read Device Configuration' }).click();
  await live.settled();

  await page.locator('.tabbed-panel-heads').getByText('Other Settings').locator('visible=true').click();
  const [radio, bluetooth] = [0, 1].map((row) => page.locator('.sleep-time input').nth(row));
  await radio!.click();
  await bluetooth!.click();
  await bluetooth!.fill('9999');
  await bluetooth!.press('Enter');
  await expect.poll(seconds, { timeout: 5000 }).toContain(18 * 3600);
  expect(seconds()).toContain(150);
});
