import { expect, test } from 'vitest';
import { deviceKinds } from '#simulator/devices/deviceKinds';
import { modelKeyboard } from '#simulator/devices/models';
import { type LivePage, openWithDevices } from '#tests/support/application';
import { testBrowser } from '#tests/support/browser';

const browser = testBrowser();

const MODEL = 'S75_A';
/** Slots of the keys. */
const [A, S, D] = [9, 15, 21] as const;
const tables = { press: 0, lift: 1, rapidPress: 2, rapidLift: 3, deadZone: 6 };

const openMagneticTab = ({ clickOn }: LivePage) => clickOn('.tabbed-panel-heads', 'Magnetic Switch Settings');

async function openMagneticKeyboard() {
  const live = await openWithDevices(browser, [(await modelKeyboard(MODEL))!]);
  const { switches } = live.simulator.keyboard(MODEL);
  await openMagneticTab(live);
  return {
    ...live,
    switches: switches!,
    /** Hundredths of a millimetre of the three keys. */
    stored: (name: keyof typeof tables) => {
      const table = switches!.table(tables[name]);
      return [A, S, D].map((slot) => table[2 * slot]! + 256 * table[2 * slot + 1]!);
    },
    openSubTab: (position: number) => live.page.locator('.vertical-tab-column > div').nth(position).click(),
  };
}

async function dragOver({ page, key }: LivePage, from: string, to: string) {
  const [start, end] = [(await key(from).boundingBox())!, (await key(to).boundingBox())!];
  await page.mouse.move(start.x + 15, start.y + 15);
  await page.mouse.down();
  await page.mouse.move(end.x + 15, end.y + 15, { steps: 8 });
  await page.mouse.up();
}

test('travel, rapid trigger and dead zones of the keys that were dragged over are stored', async () => {
  const live = await openMagneticKeyboard();
  const { page, stored, settled, key, clickOn } = live;
  const press = page.locator('.travel-input input');
  await page.locator('.travel-slider > .slider').click();
  await page.locator('.dim-layer').waitFor();
  await dragOver(live, 'KeyA', 'KeyS');
  await press.fill('1,2');
  await press.press('Enter');
  await expect
    .poll(() => [stored('press'), stored('lift')])
    .toEqual([
      [120, 120, 200],
      [120, 120, 280],
    ]);
  await settled();

  const rapidTrigger = page.locator('.travel-card').nth(1);
  await rapidTrigger.locator('header > :last-child').click();
  await expect.poll(() => stored('rapidPress')).toEqual([30, 30, 0]);
  await settled();
  for (let step = 0; step < 3; step++) await rapidTrigger.locator('.step-button').last().click();
  await expect
    .poll(() => [stored('rapidPress'), stored('rapidLift')])
    .toEqual([
      [33, 33, 0],
      [33, 33, 0],
    ]);
  await settled();

  await key('KeyD').click();
  await clickOn('.card-action', 'Dead Zone Settings');
  const track = page.locator('.dead-zone-slider.at-bottom > .slider');
  await track.click({ position: { x: 15, y: 75 } });
  await clickOn('.dead-zone-dialog', 'Confirm');
  await expect.poll(() => stored('deadZone')).toEqual([50, 50, 50]);
  expect([stored('press'), stored('lift')]).toEqual([
    [120, 120, 200],
    [120, 120, 280],
  ]);

  await page.reload();
  await settled();
  await openMagneticTab(live);
  await key('KeyA').click();
  await expect.poll(() => press.inputValue()).toBe('1.20');
});

test('the test follows the pressed key until its tab is left', async () => {
  const { page, simulator, key, openSubTab } = await openMagneticKeyboard();
  const reports = () =>
    simulator.controls
      .log(MODEL)
      .flatMap(({ kind, bytes }) => (kind === 'set' && bytes[0] === 27 ? [bytes[1]] : []));
  await openSubTab(2);
  for (const side of ['.travel-test', '.key-test'])
    await page.locator(`${side} header > :last-child`).click();
  await expect.poll(reports).toEqual([1]);

  await page.keyboard.down('KeyA');
  simulator.controls.press(MODEL, A, 1.25);
  await expect.poll(() => page.locator('.travel-test output').innerText()).toBe('1.25 mm');
  const ring = key('KeyA').locator('[id="#rect_border"]').locator('visible=true');
  await expect.poll(() => ring.getAttribute('stroke-opacity')).toBe('1');
  expect(await page.locator('.test-keys').allInnerTexts()).toEqual(['A', 'A']);

  await openSubTab(0);
  await expect.poll(reports).toEqual([1, 0]);
});

test('a calibration can be cancelled while it starts, and fills each key as it is pressed', async () => {
  const { page, switches, simulator, clickOn } = await openMagneticKeyboard();
  const calibrating = () => Object.fromEntries(switches.calibrations.map(({ kind, on }) => [kind, on]));
  const calibrate = page.getByRole('button', { name: 'Travel Calibration' });
  await calibrate.click();
  const { length } = switches.calibrations;
  await expect.poll(() => switches.calibrations.length, { interval: 20 }).toBeGreaterThan(length);
  await clickOn('.calibration-start', 'Cancel');
  await page.locator('.calibration-page').waitFor({ state: 'detached' });
  await expect.poll(calibrating).toEqual({ minimum: false, maximum: false });

  await calibrate.click();
  await clickOn('.calibration-start', 'Start Calibration');
  simulator.controls.press(MODEL, A, 3.2);
  simulator.controls.press(MODEL, S, 1.5);
  const fill = (key: string) =>
    page
      .locator(`.calibration-key[data-key=${key}] > .calibration-key-fill`)
      .evaluate((element) =>
        Math.round((100 * element.clientHeight) / (element.parentElement!.clientHeight - 6)),
      );
  await expect
    .poll(async () => [await fill('KeyA'), await fill('KeyS'), await fill('KeyD')])
    .toEqual([100, 50, 0]);
  simulator.controls.press(MODEL, A, 0);
  simulator.controls.press(MODEL, S, 0);
  await expect.poll(async () => [await fill('KeyA'), await fill('KeyS')]).toEqual([100, 0]);
  await clickOn('.calibration-page > footer', 'Calibration Complete');
  await expect.poll(calibrating).toEqual({ minimum: false, maximum: false });
});

test('the fixed modes of old firmware rule all keys and leave their own travels alone', async () => {
  const keyboard = deviceKinds.magneticKeyboard({ versions: { usb: 0x02ff } });
  const live = await openWithDevices(browser, [keyboard]);
  const { page, simulator, key, clickOn } = live;
  const press = page.locator('.travel-input input');
  const travels = () => [...simulator.keyboard('magneticKeyboard').switches!.table(tables.press)];
  await openMagneticTab(live);
  const before = travels();
  await clickOn('.mode-picker', 'Gaming Mode');
  await expect.poll(() => press.inputValue()).toBe('0.5');
  await expect.poll(() => key('KeyA').innerText()).toContain('0.5');
  expect(await press.isDisabled()).toBe(true);

  await clickOn('.mode-picker', 'Custom Mode');
  await key('KeyA').click();
  await expect.poll(() => press.inputValue()).toBe('2.0');
  expect(travels()).toEqual(before);
});
