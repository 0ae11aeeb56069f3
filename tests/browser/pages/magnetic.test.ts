/*
 * Sets travels, rapid trigger, dead zones and calibration of magnetic switches in the page and
 * compares them with the tables in the simulated keyboard. openMagneticKeyboard opens the tab and
 * adds stored, which reads the values of A, S and D from such a table. Clicking a key adds it to
 * the selection or takes it out, and a change applies to the keys selected at that time, so the
 * sequence of clicks decides which of the three numbers may change. Between writes the tests wait
 * until the page is idle, because it is locked while it talks to the keyboard.
 */
import type { ElementHandle } from 'playwright-core';
import { expect, test } from 'vitest';
import { deviceKinds } from '#simulator/devices/deviceKinds';
import { modelKeyboard } from '#simulator/devices/models';
import { type LivePage, openMagneticTab, openWithDevices } from '#tests/support/application';
import { type PageOptions, testBrowser } from '#tests/support/browser';
import { withStore } from '#tests/support/page';

const browser = testBrowser();

const MODEL = 'S75_A';
/** Slots of the keys. */
const [A, S, D] = [9, 15, 21] as const;
/**
 * Numbers under which the simulated switches keep these tables; stored accepts the names.
 */
const tables = { press: 0, lift: 1, rapidPress: 2, rapidLift: 3, deadZone: 6, mode: 7 };

const PRESS = 'Set the travel for triggering when pressed';
const RELEASE = 'Set the travel for triggering when released';
const APART = 'Set press and release travel separately (not available while RT is on)';
const RAPID = 'Full Travel Continuous Rapid Trigger (RT)';

async function openMagneticKeyboard(options?: PageOptions) {
  const live = await openWithDevices(browser, [await modelKeyboard(MODEL)], options);
  const { switches } = live.simulator.keyboard(MODEL);
  await openMagneticTab(live);
  return {
    ...live,
    switches: switches!,
    /** Hundredths of a millimetre of the three keys. */
    stored: (name: keyof typeof tables) => {
      const table = switches!.table(tables[name]);
      // Two bytes for each slot, the lower one first. For A in slot 9 these are bytes 18 and 19,
      // and 24 and 1 there mean 24 + 256 = 280, or 2.80 mm.
      return [A, S, D].map((slot) => table[2 * slot]! + 256 * table[2 * slot + 1]!);
    },
  };
}

async function dragOver({ page, key }: LivePage, from: string, to: string) {
  const [start, end] = [(await key(from).boundingBox())!, (await key(to).boundingBox())!];
  await page.mouse.move(start.x + 15, start.y + 15);
  await page.mouse.down();
  // The steps make the browser report moves along the way, as a hand would, rather than one jump
  // to the last key.
  await page.mouse.move(end.x + 15, end.y + 15, { steps: 8 });
  await page.mouse.up();
}

test('travel, rapid trigger and dead zones of the keys that were dragged over are stored', async () => {
  const live = await openMagneticKeyboard();
  const { page, simulator, switches, stored, waitUntilIdle, key, control } = live;
  const press = control('textbox', PRESS);
  // The slider is disabled while no key is selected, and force sends the click nevertheless. The
  // page answers it with a veil, and dragging over keys has to work after that.
  await page.getByRole('slider', { name: 'when pressed', disabled: true }).first().click({ force: true });
  await page.locator('[data-veil]').waitFor();
  await dragOver(live, 'KeyA', 'KeyS');
  // Asking for aria-checked makes sure that the click switches the separation off. Release then
  // takes the press travel of 200 for A and S, while D isn't selected and keeps 280.
  await control('switch', APART).and(page.locator('[aria-checked=true]')).click();
  await expect.poll(() => stored('lift')).toEqual([200, 200, 280]);
  await waitUntilIdle();
  // A decimal comma is accepted: 1,2 becomes 120 hundredths. With a single travel it goes to press
  // and release alike.
  await press.fill('1,2');
  await press.press('Enter');
  await expect
    .poll(() => [stored('press'), stored('lift')])
    .toEqual([
      [120, 120, 200],
      [120, 120, 280],
    ]);
  await waitUntilIdle();

  await control('switch', RAPID).click();
  await expect.poll(() => stored('rapidPress')).toEqual([30, 30, 0]);
  await waitUntilIdle();
  // Each click adds a hundredth of a millimetre, so 30 becomes 33, for triggering again and for
  // resetting.
  for (let step = 0; step < 3; step++) await control('button', '+').click();
  await expect
    .poll(() => [stored('rapidPress'), stored('rapidLift')])
    .toEqual([
      [33, 33, 0],
      [33, 33, 0],
    ]);
  await waitUntilIdle();
  await control('switch', 'Set the travel to trigger again and to reset separately').click();
  // The input's lower edge, which the slider below overlaps.
  await control('textbox', 'Travel to Trigger When Key is Pressed Again').click({
    position: { x: 20, y: 26 },
  });

  await key('KeyD').click();
  await control('button', 'Dead Zone Settings').click();
  const track = control('slider', 'Bottom Dead Zone');
  await track.click({ position: { x: 15, y: 75 } });
  await control('button', 'Confirm').click();
  // KeyD joined A and S with the click above, so all three get the dead zone. Their travels must
  // come out of this unchanged.
  await expect.poll(() => stored('deadZone')).toEqual([50, 50, 50]);
  expect([stored('press'), stored('lift')]).toEqual([
    [120, 120, 200],
    [120, 120, 280],
  ]);

  // After the reload the page has to get its values from the keyboard again, so 1.20 here proves
  // that they were stored.
  await page.reload();
  await waitUntilIdle();
  await openMagneticTab(live);
  await key('KeyA').click();
  await expect.poll(() => press.inputValue()).toBe('1.20');
  // Directly after this step the keyboard changes its profile. The 33 becomes 34 in the first
  // layer, and the second layer must keep its 0.
  await control('button', '+').click();
  simulator.controls.switch(MODEL, 'profile', 1);
  // A step that still waits isn't meant for the next layer.
  await expect
    .poll(() => [0, 1].map((layer) => switches.table(tables.rapidPress, layer)[2 * A]))
    .toEqual([34, 0]);
});

test('a typed travel goes to the keys it was typed for, and leaves their other travel alone', async () => {
  const live = await openMagneticKeyboard({ viewport: { width: 1366, height: 768 } });
  const { page, stored, waitUntilIdle, key, control } = live;
  const [press, release] = [control('textbox', PRESS), control('textbox', RELEASE)];
  const deadZones = () => page.getByRole('tabpanel').getByRole('status').allInnerTexts();
  // Dashes stand in for the dead zones as long as no key is selected.
  await expect.poll(deadZones).toEqual(['–', '–']);

  await key('KeyA').click();
  await release.waitFor();
  await press.fill('0.5');
  // The click ends the input and adds S to the selection. The 0.5 was typed for A alone, so S has
  // to stay at 200.
  await key('KeyS').click();
  await expect.poll(() => stored('press')).toEqual([50, 200, 200]);
  await waitUntilIdle();

  await press.fill('0.7');
  // This time the click takes S out of the selection, but the 0.7 was typed while both were
  // selected, so both get 70.
  await key('KeyS').click();
  await expect.poll(() => stored('press')).toEqual([70, 70, 200]);
  await waitUntilIdle();

  // An empty field isn't a travel: Enter brings the last value back and nothing is stored.
  await press.fill('');
  await press.press('Enter');
  await expect.poll(() => press.inputValue()).toBe('0.70');
  await waitUntilIdle();
  expect([stored('press'), stored('lift')]).toEqual([
    [70, 70, 200],
    [280, 280, 280],
  ]);
  expect(await deadZones()).toEqual(['0.00 mm', '0.30 mm']);
});

test('keys of different kinds keep what a change for all of them does not show', async () => {
  const { page, stored, waitUntilIdle, key, control } = await openMagneticKeyboard();
  await withStore(page, (store) => {
    // Gives KeyD an advanced function in place of plain travel settings, so that a selection can
    // mix keys of different kinds.
    const action = { type: 'forbidden', original: 7, index: 0 } as const;
    const setting = store.getCurrentDevice().磁轴.所有按键.find(({ 按键 }) => 按键 === 'KeyD')!;
    store.add磁轴({ ...setting, 行程设置: { type: 'TGL', 类型: '长按', 改键: action } });
  });
  await waitUntilIdle();
  await key('KeyS').click();
  await control('switch', APART).click();
  await expect.poll(() => stored('lift')[1]).toBe(200);
  await waitUntilIdle();

  // The key selected last has a single travel, and then none at all.
  for (const [selected, travel] of [
    [['KeyS', 'KeyA', 'KeyS'], 120],
    [['KeyS', 'KeyD'], 130],
  ] as const) {
    // S is still selected from before, so the first click removes it. The first round ends with A
    // and S, S last; the second removes S and adds D, which leaves A and D.
    for (const code of selected) await key(code).click();
    await control('textbox', PRESS).fill(`${travel / 100}`);
    await control('textbox', PRESS).press('Enter');
    await expect.poll(() => stored('press')[0]).toBe(travel);
    await waitUntilIdle();
    // The page shows the settings of the key selected last, which has no release travel of its
    // own. A does have one, and it must survive the change.
    expect(stored('lift')[0]).toBe(280);
  }

  // Takes A out of the selection, so that D alone gets rapid trigger.
  await key('KeyA').click();
  await control('switch', RAPID).click();
  await expect.poll(() => stored('rapidPress')).toEqual([0, 0, 30]);
});

test('a key that was selected on another sub-tab is no longer selected', async () => {
  const live = await openWithDevices(browser, [await modelKeyboard('S75X_A')]);
  const { page, key, control } = live;
  await openMagneticTab(live);
  // The key of the single selection comes first, then the keys marked as selected. KeyA twice
  // means that both agree, and a lone null means that neither holds a key.
  const selected = () =>
    withStore(page, (store) => [
      store.当前选中按键_单键,
      ...Object.keys(store.keyboardState.keys).filter((code) => store.keyboardState.keys[code]!.isSelected),
    ]);
  for (const tab of ['Switch Settings', 'Simulation Test']) {
    await control('tab', tab).click();
    await key('KeyA').click();
    await expect.poll(selected).toEqual(['KeyA', 'KeyA']);
    await control('tab', 'Travel Settings').click();
    await control('textbox', PRESS).waitFor();
    await expect.poll(selected).toEqual([null]);
  }
});

test('the test follows the pressed key until its tab is left', async () => {
  const { page, simulator, key, control } = await openMagneticKeyboard();
  // Collects the second byte of every command 27 that was sent to the keyboard: 1 switches the
  // reports on and 0 switches them off.
  const reports = () =>
    simulator.controls
      .log(MODEL)
      .flatMap(({ kind, bytes }) => (kind === 'set' && bytes[0] === 27 ? [bytes[1]] : []));
  await control('tab', 'Simulation Test').click();
  for (const name of ['Travel Test', 'Key Test']) {
    await control('switch', name).click();
    await page.getByRole('switch', { name, checked: true }).waitFor();
  }
  // Both tests need the reports, but switching on the second must not request them again.
  await expect.poll(reports).toEqual([1]);

  await page.keyboard.down('KeyA');
  // The browser's key event and the travel reported by the keyboard are separate sources, so both
  // have to be simulated for one press.
  simulator.controls.press(MODEL, A, 1.25);
  await expect.poll(() => page.getByRole('tabpanel').getByRole('status').innerText()).toBe('1.25 mm');
  const ring = key('KeyA').locator('[id="#rect_border"]').locator('visible=true');
  await expect.poll(() => ring.getAttribute('stroke-opacity')).toBe('1');
  // Once as held, once in the log.
  await expect.poll(() => control('button', 'A').count()).toBe(2);
  // Another window may receive the release.
  await page.evaluate(() => dispatchEvent(new Event('blur')));
  await expect.poll(() => control('button', 'A').count()).toBe(1);

  await control('tab', 'Travel Settings').click();
  await expect.poll(reports).toEqual([1, 0]);
});

test('a calibration can be cancelled while it starts, and fills each key as it is pressed', async () => {
  const { page, switches, simulator, control } = await openMagneticKeyboard();
  // Later entries of a kind overwrite earlier ones, so this gives the latest state of both
  // calibrations.
  const calibrating = () => Object.fromEntries(switches.calibrations.map(({ kind, on }) => [kind, on]));
  const calibrate = page.getByRole('button', { name: 'Travel Calibration' });
  const { length } = switches.calibrations;
  await calibrate.click();
  // Polls at short intervals so that Cancel is clicked soon after the first command, while the
  // calibration is still starting.
  await expect.poll(() => switches.calibrations.length, { interval: 20 }).toBeGreaterThan(length);
  await control('button', 'Cancel').click();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await expect.poll(calibrating).toEqual({ minimum: false, maximum: false });

  await calibrate.click();
  await control('button', 'Start Calibration').click();
  simulator.controls.press(MODEL, A, 3.2);
  simulator.controls.press(MODEL, S, 1.5);
  // Percentage of the key's inner height that is filled, leaving out 6 pixels of the parent.
  const fill = (key: string) =>
    page
      .locator(`[data-key=${key}] > [data-fill]`)
      .evaluate((element) =>
        Math.round((100 * element.clientHeight) / (element.parentElement!.clientHeight - 6)),
      );
  await expect
    .poll(async () => [await fill('KeyA'), await fill('KeyS'), await fill('KeyD')])
    .toEqual([100, 50, 0]);
  simulator.controls.press(MODEL, A, 0);
  simulator.controls.press(MODEL, S, 0);
  // A was pressed far enough and stays full after its release. S reached half and falls back to 0,
  // so it still has to be pressed again.
  await expect.poll(async () => [await fill('KeyA'), await fill('KeyS')]).toEqual([100, 0]);
  await control('button', 'Calibration Complete').click();
  await expect.poll(calibrating).toEqual({ minimum: false, maximum: false });
});

test('a calibration starts after a typed travel, but not with the second click on a layer', async () => {
  const { page, waitUntilIdle, key, control } = await openMagneticKeyboard();
  const calibrate = control('button', 'Travel Calibration');
  await control('button', 'Profile 1').click();
  // Send both clicks before the next frame, which covers the page with the lock.
  await control('menuitemradio', 'Profile 2').evaluate(
    (layer: HTMLElement, button) => {
      // Both clicks run in one task of the browser, which can't draw anything between them.
      layer.click();
      button.click();
    },
    (await calibrate.elementHandle()) as ElementHandle<HTMLElement>,
  );
  await waitUntilIdle();

  await key('KeyA').click();
  await control('textbox', PRESS).fill('1.2');
  // The click also ends the input of the travel, which causes a write. The dialog has to open in
  // spite of that.
  await calibrate.click();
  await page.getByRole('dialog', { name: 'Travel Calibration' }).waitFor();
});

test('the fixed modes of old firmware rule all keys, whose own travels outlast whatever is changed meanwhile', async () => {
  const keyboard = deviceKinds.magneticKeyboard({ versions: { usb: 0x02ff } });
  const live = await openWithDevices(browser, [keyboard]);
  const { page, simulator, key, control, waitUntilIdle } = live;
  const press = control('textbox', PRESS);
  const { switches } = simulator.keyboard('magneticKeyboard');
  // Copies the table, so that the value kept in before doesn't change along with the keyboard's
  // memory.
  const travels = () => [...switches!.table(tables.press)];
  await openMagneticTab(live);
  await key('KeyA').click();
  await press.fill('1.2');
  await press.press('Enter');
  // This keyboard stores tenths of a millimetre, so 1.2 arrives as 12 and not as 120.
  await expect.poll(travels).toContain(12);
  await waitUntilIdle();
  const before = travels();
  await control('button', 'Dead Zone Settings').click();
  // The user switches the mode with the keyboard's own keys.
  await withStore(page, (store) => {
    // The mode changes while the dead zone dialog is open, and its Confirm has to become disabled,
    // since a fixed mode rules the keys from then on.
    store.getCurrentDevice().磁轴.磁轴键盘模式 = 'comfort';
  });
  await page.getByRole('button', { name: 'Confirm', disabled: true }).waitFor();
  await control('button', 'Cancel').click();
  await control('button', 'Gaming Mode').click();
  // The fixed mode shows its own travel of 0.5 in the field and on the key. The 1.2 of KeyA has to
  // stay in the keyboard meanwhile.
  await expect.poll(() => press.inputValue()).toBe('0.5');
  await expect.poll(() => key('KeyA').innerText()).toContain('0.5');
  // All keys are selected, and it would restore them all.
  const ruled = [press, control('switch', RAPID), control('button', 'Restore Key')];
  expect(await Promise.all(ruled.map((one) => one.isDisabled()))).toEqual([true, true, true]);

  await control('tab', 'Advanced Key Settings').click();
  await page.getByRole('tabpanel').getByRole('tab').nth(3).click();
  await page.getByText('Key 2').waitFor();
  for (const code of ['KeyA', 'Tab', 'KeyD']) await page.keyboard.press(code);
  await live.clickOn('[role="tabpanel"]', 'Confirm');
  // An advanced key is stored while the fixed mode is on. The write changes the mode table and
  // must not carry the 0.5 shown in the page into the travels.
  await expect.poll(() => Math.max(...switches!.table(tables.mode))).toBeGreaterThan(0);
  await waitUntilIdle();

  await openMagneticTab(live);
  await control('button', 'Custom Mode').click();
  await key('KeyA').click();
  await expect.poll(() => press.inputValue()).toBe('1.2');
  // Compares the whole press table with the one from before, so a changed travel of any key would
  // be noticed, not just one of KeyA.
  expect(travels()).toEqual(before);
});
