/*
 * Tests the pointer and performance pages of simulated mice against the state inside the mouse, on
 * several models and connections. performanceOf and commandValues turn the different storage of
 * the families into plain numbers, so one set of expectations serves both. The later tests are
 * largely about timing: typing while a write locks the page, a profile switch or loose plug in
 * mid-edit, and a mouse that falls asleep under a click. Device values are mostly polled because
 * writes arrive after the click, and waitUntilIdle separates changes that must not overlap.
 */
import type { Page } from 'playwright-core';
import { expect, inject, test } from 'vitest';
import { word } from '#simulator/devices/bytes';
import { Ch585Mouse } from '#simulator/devices/mice/ch585';
import type { VirtualMouse } from '#simulator/devices/mice/mouse';
import { Pan1080Mouse } from '#simulator/devices/mice/pan1080';
import { testBrowser } from '#tests/support/browser';
import { withStore } from '#tests/support/page';
import { families, type MousePage, openMouse } from './mousePage';

const browser = testBrowser();

/** The settings of the performance page, from wherever the family keeps them. */
function performanceOf(mouse: VirtualMouse) {
  // This family keeps its options in one block, apart from the countdown, which has a field of its
  // own.
  if (mouse instanceof Pan1080Mouse) {
    const { block, countdown } = mouse;
    const [debounce, wheel, liftOff, line] = [10, 15, 52, 53].map((at) => block[at]);
    // Bit 2 of the word at 12: a word of 4 gives 1, a word of 3 gives 0.
    const ripple = (word(block, 12) >> 2) & 1;
    return {
      debounce,
      wheel,
      liftOff,
      line,
      ripple,
      radio: word(block, 44),
      bluetooth: word(block, 40),
      countdown,
    };
  }
  // Names and command numbers pair up by position, so the two lists must be changed together.
  const [debounce, wheel, liftOff, line, ripple, radio, bluetooth, countdown] = commandValues(
    mouse,
    [4, 5, 17, 18, 19, 6, 7, 11],
  );
  return { debounce, wheel, liftOff, line, ripple, radio, bluetooth, countdown };
}

/**
 * Gives undefined for a mouse of another class as well as for a command without a value. Being a
 * const below its user, it works because performanceOf runs inside tests, after the module is
 * loaded.
 */
const commandValues = (mouse: VirtualMouse, commands: readonly number[]) =>
  commands.map((command) => (mouse instanceof Ch585Mouse ? mouse.values.get(command) : undefined));

test.each(families)('%s: rate and DPI stages follow the page, and the page the DPI key', async (model) => {
  const live = await openMouse(browser, model);
  const { page, mouse, control, navItem, press, waitForToast, type, shows, boxHolds } = live;
  const [factory, factoryStage] = [mouse.dpiValues(), mouse.dpiOf().stage];
  const stage = () => mouse.dpiOf().stage;
  await navItem('Pointer Settings').click();

  await control('radio', '250Hz').click();
  await expect.poll(() => mouse.rateCode).toBe(4);

  await type('DPI1', 1020);
  await control('slider', 'DPI6').press('ArrowLeft');
  await control('switch', 'DPI4').click();
  await control('radio', 'DPI4').click();
  await waitForToast('Please turn on this DPI stage first');
  // 1020 was rounded to 1000, the stage that is off reads 0, and one step of the slider took 100
  // from DPI6.
  await expect.poll(() => mouse.dpiValues()).toEqual([1000, 1200, 1600, 0, 5600, factory[5]! - 100]);
  expect(stage()).toBe(factoryStage);

  // The key lands on the stage that is off, first from below and then from above.
  for (const expected of [4, 2]) {
    // Index 3 is DPI4. Coming from a lower stage the page moves on to index 4, DPI5; coming from
    // there it moves to index 2, DPI3.
    mouse.switchByHand('dpi', 3);
    await shows('radio', `DPI${expected + 1}`);
    await expect.poll(stage).toBe(expected);
  }

  await live.refusing(() => type('DPI1', 2000));
  await boxHolds('DPI1', 1000);

  await page.getByRole('radio', { name: 'DPI1' }).click();
  await press('Reset');
  await expect.poll(() => [mouse.dpiValues(), stage()]).toEqual([factory, factoryStage]);

  // Low values have finer steps than the one before.
  await type('DPI1', 40_000);
  await type('DPI1', 850);
  await expect.poll(() => mouse.dpiValues()[0]).toBe(850);

  // Also the first press after a factory reset.
  await type('DPI1', 500);
  await expect.poll(() => mouse.dpiValues()[0]).toBe(500);
  await withStore(page, (store) => {
    // Starts the factory reset through the store, without a button of the page.
    store.getCurrentDevice().恢复默认状态事件 = 'start_开始调用';
  });
  await boxHolds('DPI1', factory[0]!);
  await live.waitUntilIdle();
  // A stage is a word of two bytes, so bytes 6 and 7 are index 3. DPI4 is thus switched off in the
  // mouse itself, and the page has to move the DPI key on from it.
  mouse.dpiOf().stages.fill(0, 6, 8);
  mouse.switchByHand('dpi', 3);
  await expect.poll(stage).toBe(4);
});

test.each(families)('%s: each control of the performance page changes its setting', async (model) => {
  const live = await openMouse(browser, model);
  const { page, mouse, control, navItem, press, type, shows, boxHolds, waitUntilIdle } = live;
  const holds = (settings: object) => expect.poll(() => performanceOf(mouse)).toMatchObject(settings);
  await navItem('Performance Settings').click();
  await page.getByRole('radiogroup', { name: 'Lift-Off Distance' }).getByRole('radio').first().click();
  expect(await control('radio', 'Stable 8K').count()).toBe(0);
  await control('switch', 'Linear Correction').click();
  await control('switch', 'Wave Correction').click();
  await control('slider', 'Wheel Simulation').press('End');
  await control('slider', 'Key Debounce').press('Home');
  await control('tab', 'Countdown').click();
  await type('Display Countdown', 45);
  await holds({ liftOff: 0, line: 1, ripple: 1, wheel: 255, debounce: 1, countdown: 45 });
  await press('Reset');

  await type('Standby Time', 600);
  await waitUntilIdle();
  await control('switch', 'Standby Time').click();
  // Switched off is written as 0. The 10 comes from Reset, which replaced the 45.
  await holds({ countdown: 10, radio: 0, bluetooth: 120 });
  // The 600 is kept in the browser while the mouse holds 0. Switching on again writes 600, as the
  // last check of both times shows.
  expect(await page.evaluate(() => localStorage.getItem('mouse_待机时间'))).toBe('600');
  await waitUntilIdle();
  // Typing 0 switches the time off, and the box then offers 300 for the next switching on instead
  // of the 120 from before.
  await type('Bluetooth Standby Time', 0);
  await shows('switch', 'Bluetooth Standby Time', false);
  await boxHolds('Bluetooth Standby Time', 300);
  await control('switch', 'Standby Time').click();
  await waitUntilIdle();
  await control('switch', 'Bluetooth Standby Time').click();
  await holds({ radio: 600, bluetooth: 300 });
  await waitUntilIdle();

  await live.refusing(() => control('switch', 'Linear Correction').click());
  await shows('switch', 'Linear Correction');
});

/** Looks in every frame: this lock lasts half a second, which may pass between two looks of a locator. */
const lockShows = (page: Page) => page.waitForFunction(() => document.querySelector('.screen-lock'));

test('while the last value is written, typing goes on and the click that ended it acts', async () => {
  const { page, mouse, control, navItem, shows, boxHolds, waitUntilIdle } = await openMouse(browser, 'MC01');
  const times = () => commandValues(mouse, [6, 7]);
  await navItem('Performance Settings').click();
  await control('spinbutton', 'Standby Time').fill('600');
  // The first Tab leaves the box and so starts the write of 600. The second Tab and the digits
  // fall into the time of that write and must still reach the Bluetooth box.
  for (const key of ['Tab', 'Tab', '7', '8', 'Enter']) await page.keyboard.press(key);
  await expect.poll(times).toEqual([600, 78]);
  await waitUntilIdle();

  await control('spinbutton', 'Standby Time').fill('700');
  await control('switch', 'Standby Time').hover();
  // Pressing ends the typing, which writes 700 and brings the lock up between press and release.
  // The wait starts together with the press, because a later look could find the lock already
  // gone.
  await Promise.all([lockShows(page), page.mouse.down()]);
  await page.mouse.up();
  await shows('switch', 'Standby Time', false);
  await boxHolds('Standby Time', 700);
  await expect.poll(times).toEqual([0, 78]);
  await waitUntilIdle();

  await control('spinbutton', 'Bluetooth Standby Time').click();
  await withStore(page, (store) => {
    // Puts the lock up by hand while the box has the focus. A press that lands on the lock must
    // not take that focus away: the digits give 90 because the old 78 is still selected and gets
    // replaced.
    store.isLoading = true;
  });
  await lockShows(page);
  await page.mouse.down();
  await withStore(page, (store) => {
    store.isLoading = false;
  });
  await waitUntilIdle();
  await page.mouse.up();
  for (const key of ['9', '0', 'Enter']) await page.keyboard.press(key);
  await expect.poll(times).toEqual([0, 90]);
});

test('a lock takes the finger that comes after it, not the one that ends the typing', async () => {
  const live = await openMouse(browser, 'MC01', 'usb', { hasTouch: true });
  const { page, control, navItem, type, waitUntilIdle, shows } = live;
  const lock = page.locator('.screen-lock');
  const pointOn = async (name: string) => {
    const { x, y } = (await control('switch', name).boundingBox())!;
    return { x: x + 9, y: y + 9 };
  };
  await navItem('Performance Settings').tap();
  await type('Standby Time', 600);
  await waitUntilIdle();
  // Chromium takes the finger on a selected text for one that stays down.
  await control('spinbutton', 'Standby Time').tap();
  // Measured ahead of the lock, so the tap lands where the switch would be hit if the lock let it
  // through.
  const later = await pointOn('Bluetooth Standby Time');
  await withStore(page, (store) => {
    store.isLoading = true;
  });
  await lock.waitFor();
  await page.touchscreen.tap(later.x, later.y);
  await withStore(page, (store) => {
    store.isLoading = false;
  });
  await lock.waitFor({ state: 'detached' });

  await control('spinbutton', 'Standby Time').fill('700');
  // touchscreen.tap puts the finger down and lifts it in one go. Here the lock has to appear in
  // between, so both halves are sent separately through the DevTools protocol.
  const finger = await page.context().newCDPSession(page);
  const touchPoints = [await pointOn('Standby Time')];
  await Promise.all([
    lockShows(page),
    finger.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints }),
  ]);
  await finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await shows('switch', 'Standby Time', false);
  await shows('switch', 'Bluetooth Standby Time');
});

test('what was typed for one profile is not written to another', async () => {
  const { page, mouse, control, navItem, boxHolds, waitUntilIdle } = await openMouse(browser, 'MC01');
  const values = mouse.dpiValues();
  await navItem('Pointer Settings').click();
  await control('spinbutton', 'DPI1').fill('2000');
  mouse.switchByHand('profile', 1);
  // The second profile starts with the same values, so the box going from 2000 back to the old
  // number shows that the page has followed. Enter then must not bring the 2000 back.
  await boxHolds('DPI1', values[0]!);
  await page.keyboard.press('Enter');
  await waitUntilIdle();
  expect(mouse.dpiValues()).toEqual(values);
});

test('a countdown that was typed as the plug came loose for a moment is written', async () => {
  const { page, mouse, simulator, control, navItem } = await openMouse(browser, 'MC01');
  const lock = page.locator('.screen-lock');
  await navItem('Performance Settings').click();
  await control('tab', 'Countdown').click();
  await control('spinbutton', 'Display Countdown').fill('77');
  simulator.controls.unplug('MC01');
  // The text and the focus of the box have to outlast the lock, as Enter is sent later without
  // another click.
  await lock.waitFor();
  simulator.controls.plug('MC01');
  await lock.waitFor({ state: 'detached' });
  await page.keyboard.press('Enter');
  await expect.poll(() => commandValues(mouse, [11])).toEqual([77]);
});

/** In one go, so that the page hears of the sleep only after the click. */
async function chooseAsItFallsAsleep({ page, mouse, control }: MousePage, name: string): Promise<void> {
  // A name can be exposed once per page, so a test can call this helper one time on its page.
  await page.exposeFunction('fallAsleep', () => mouse.setAsleep(true));
  await control('radio', name).evaluate(async (radio: HTMLElement) => {
    await Reflect.get(window, 'fallAsleep')();
    radio.click();
  });
  await page.waitForFunction(() => Reflect.get(window, 'appStore').getCurrentDevice().isSleep);
  await page.locator('.screen-lock').waitFor();
}

test('a mouse with one block of options gets what was changed as it fell asleep, and nothing else', async () => {
  const live = await openMouse(browser, 'MP02', '24g');
  const { mouse, navItem, shows } = live;
  // Kept for the end: writing the rate must leave these other options as they were.
  const others = performanceOf(mouse);
  await navItem('Pointer Settings').click();
  await chooseAsItFallsAsleep(live, '250Hz');
  // Still the old code, as the mouse slept when 250Hz was chosen. The 4 comes after it wakes.
  expect(mouse.rateCode).toBe(1);
  mouse.setAsleep(false);
  await expect.poll(() => mouse.rateCode).toBe(4);
  await shows('radio', '250Hz');
  expect(performanceOf(mouse)).toEqual(others);
});

test('behind its receiver a mouse has the 8K modes, and gets what was changed as it fell asleep', async () => {
  const live = await openMouse(browser, 'MC55', '24g');
  const { mouse, control, navItem, shows, waitUntilIdle } = live;
  await navItem('Performance Settings').click();
  expect(await control('radio', 'Extreme 8K').isDisabled()).toBe(true);
  await control('radio', 'Stable Mode').click();
  await navItem('Pointer Settings').click();
  await control('radio', '8000Hz').click();
  await control('switch', 'Competition Mode').click();
  await control('switch', 'Motion Sync').click();
  await navItem('Performance Settings').click();
  await expect.poll(() => [mouse.rateCode, ...commandValues(mouse, [12, 21, 20])]).toEqual([0x81, 0, 1, 1]);

  await chooseAsItFallsAsleep(live, 'Extreme 8K');
  // Command 13 carries the mode: still 0 during the sleep, 1 once the mouse is awake.
  expect(commandValues(mouse, [13])).toEqual([0]);
  mouse.setAsleep(false);
  await expect.poll(() => commandValues(mouse, [13])).toEqual([1]);
  await waitUntilIdle();
  await shows('radio', 'Extreme 8K');
});

test.each([
  ['usb', 1],
  ['bt', 0x84],
] as const)('a rate that is not offered, on %s, becomes code %i', async (connect, code) => {
  const { mouse, control, navItem, type, waitUntilIdle, press } = await openMouse(browser, 'MP02', connect);
  // Plants a rate code in the device, which the page learns of through the read that follows.
  if (mouse instanceof Pan1080Mouse) mouse.block[9] = 0x84;
  await press('Read Device Configuration');
  await waitUntilIdle();
  await navItem('Pointer Settings').click();
  // The rate is written before the stages.
  await type('DPI1', 500);
  await expect.poll(() => mouse.dpiValues()[0]).toBe(500);
  // Over USB the code is replaced by 1, while over Bluetooth, where the page has no choice of
  // rates, 0x84 stays. The check needs no poll, as the new DPI value has already arrived.
  expect(mouse.rateCode).toBe(code);
  expect(await control('radiogroup', 'Polling Rate').count()).toBe(connect === 'bt' ? 0 : 1);
});

test.each(['mouse', 'MP02'])(
  '%s: the DPI page edits the active stage, by axis on the universal mouse',
  async (model) => {
    const { page, mouse, control, press, waitForToast, type, shows, waitUntilIdle } = await openMouse(
      browser,
      model,
    );
    // The X words start at byte 0 and the Y words at byte 16, eight stages later; both read here
    // belong to DPI1.
    const axes = () => [0, 16].map((at) => word(mouse.dpiOf().stages, at));
    await page.goto(new URL('gallery/dpiPage.html', inject('baseUrl')).href);
    await waitUntilIdle();

    await control('switch', 'DPI4').click();
    await control('radio', 'DPI4').click();
    await waitForToast('Please turn on this DPI stage first');
    await control('radio', 'DPI1').click();
    await shows('radio', 'DPI1');
    await type('DPI', 1500);
    // Choosing DPI1 made it active, so 1500 goes to index 0 and to both axes, while DPI4 stays 0.
    await expect
      .poll(() => [axes(), mouse.dpiOf().stage, mouse.dpiValues()[3]])
      .toEqual([[1500, 1500], 0, 0]);
    if (model === 'mouse') {
      await control('switch', 'Axis Sync').click();
      await type('Y Axis', 3000);
      await expect.poll(axes).toEqual([1500, 3000]);
      await type('X Axis', 700);
      // Turning the sync on again copies X to Y: 700 and 3000 become 700 and 700.
      await control('switch', 'Axis Sync').click();
      await expect.poll(axes).toEqual([700, 700]);
    } else expect(await control('switch', 'Axis Sync').count()).toBe(0);

    await press('Reset All DPI');
    await expect.poll(axes).toEqual(model === 'mouse' ? [1200, 1200] : [800, 800]);
  },
);
