/*
 * Checks the light sync page of the desktop application, which colours keyboards after music or
 * the screen. openLightSync starts the application with one keyboard and adds helpers for the
 * page's fields, menus and table. The tests set sound and screen colours in the simulated services
 * and read four cells of the keyboard's colour data; these are polled, because a colour passes
 * through several stages before it arrives. Most steps rely on the modes and layouts set before
 * them, so their order matters.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { testBrowser } from '#tests/support/browser';
import { openDesktop } from '#tests/support/desktop/desktop';
import { withStore } from '#tests/support/page';

const browser = testBrowser();

const FIRST = 'magneticKeyboard';
/**
 * This and the next value are compared with the first byte of logged commands.
 */
const KEY_WRITE = 0x0a;
const SYNC_COLOUR = 0x0f;
const noStreams = { rhythm: 0, capture: 0 };

async function openLightSync({ hasStandIns = true } = {}) {
  const app = await openDesktop(browser, [FIRST], { hasStandIns });
  const { page, simulator } = app;
  const field = (name: string) => app.control('spinbutton', name);
  return {
    ...app,
    field,
    controls: simulator.controls,
    visit: () => app.navItem('Light Sync').click(),
    leave: () => app.navItem('Keyboard Settings').click(),
    rows: page.locator('tbody').getByRole('row'),
    async choose(dropdown: string, option: string) {
      // Playwright matches a part of the name, so the label with its colon finds the button
      // whatever choice is shown after it.
      await page.getByRole('button', { name: `${dropdown}: ` }).click();
      await app.control('menuitemradio', option).click();
    },
    async type(name: string, text: string) {
      await field(name).fill(text);
      await field(name).press('Enter');
    },
    /** The colours of the keyboard's four corners, row by row. */
    corners(name: string) {
      // A cell takes three bytes: cell 20 is bytes 60 to 62. The numbers fit rows of 21 cells: 0
      // and 20 are the ends of the first row, 105 and 125 those of the sixth.
      const colours = Buffer.from(simulator.keyboard(name).syncColours);
      return [0, 20, 105, 125].map((cell) => colours.toString('hex', 3 * cell, 3 * cell + 3));
    },
  };
}

const all = (colour: string) => Array(4).fill(colour);

/** Each keyboard that follows the music has a small canvas of its own, which is read many times a second. */
const countSamplers = (page: Page) =>
  page.evaluate(async () => {
    const { prototype } = CanvasRenderingContext2D;
    const { getImageData } = prototype;
    // A set of contexts counts canvases, not reads, however often each is read.
    const read = new Set<CanvasRenderingContext2D>();
    // Must be a `function`, not an arrow, because `this` is the context being read. It passes the
    // call on, so the page works as before while it is being counted.
    prototype.getImageData = function (...area: Parameters<typeof getImageData>) {
      read.add(this);
      return getImageData.apply(this, area);
    };
    await new Promise((resolve) => setTimeout(resolve, 200));
    prototype.getImageData = getImageData;
    return read.size;
  });

test('two keyboards follow a source each, through a key change and a replug, until the page is left', async () => {
  const app = await openLightSync();
  const { page, controls, simulator, corners, rows } = app;
  const { rhythm, capture } = simulator.services;
  const modeButton = (name: string, mode: string) =>
    rows.filter({ hasText: name }).getByRole('button', { name: mode });
  const name = await page.locator('.device-name').innerText();
  // Starts from a music effect of the keyboard's own, so that the visit has something to replace:
  // the light type is expected to be LightAlwaysOn afterwards.
  await withStore(page, (store) => {
    store.getCurrentDevice().light.lightType = 'LightMusicFollow2';
  });
  controls.holdSound(1);
  // Screen 2 is blue throughout; any other is red left of x = 960 and green from there on. A
  // keyboard that spans the screen thus gets red, green, red, green at its corners.
  capture.colourAt = (screen, x) => (screen === 2 ? [0, 0, 255] : x < 960 ? [255, 0, 0] : [0, 255, 0]);
  await app.visit();
  await expect.poll(() => rhythm.configuration).toMatchObject({ audioDeviceId: '', numBands: 32, maxDb: 0 });
  expect(await withStore(page, (store) => store.getCurrentDevice().light.lightType)).toBe('LightAlwaysOn');

  await modeButton(name, 'Music').click();
  await app.choose('Background', 'Single Color');
  await app.control('button', 'Color').click();
  await app.control('textbox', 'HEX').fill('102030');
  await page.getByRole('heading', { name: 'Preview' }).click();
  await expect.poll(() => corners(FIRST)).toEqual(all('102030'));

  controls.plug('keyboard');
  await modeButton('Hazel80', 'Screen').click();
  await expect.poll(() => corners('keyboard')).toEqual(['ff0000', '00ff00', 'ff0000', '00ff00']);

  // No colours come between the commands of a change, and they go on after it.
  controls.clearLog(FIRST);
  await withStore(page, (store) => {
    for (const key of ['KeyA', 'KeyS', 'KeyD']) {
      store.当前选中按键_单键 = key;
      store.禁用按键();
    }
  });
  await app.waitUntilIdle();
  const commands = controls.log(FIRST).map(({ bytes }) => bytes[0]);
  // Runs from the first key write to the last, both included. If there were none, both searches
  // would give -1 and `slice(-1, 0)` would be empty, so the check of the length also keeps the
  // next one from passing on nothing.
  const during = commands.slice(commands.indexOf(KEY_WRITE), commands.lastIndexOf(KEY_WRITE) + 1);
  expect(during.length).toBeGreaterThan(1);
  expect(during).not.toContain(SYNC_COLOUR);

  // A number counts for the keyboard that it was typed for, also when the field is left for another one's box.
  await app.control('tab', 'Layout').click();
  await app.type('Y', '24');
  // No Enter follows: the click on the other box takes the focus away. The 200 must go to Hazel80,
  // to which the field belonged, while the field turns to the other keyboard's 315.
  await app.field('Width').fill('200');
  await app.control('group', name).click();
  await expect.poll(() => app.field('Width').inputValue()).toBe('315');
  await app.control('button', 'Hazel80').last().click();
  await expect.poll(() => app.field('Width').inputValue()).toBe('200');
  await app.control('tab', 'Light Effect').click();

  // Hiding removes the box from the canvas, but the keyboard is still expected to follow the sound
  // below.
  await rows.filter({ hasText: name }).getByRole('button', { name: 'Visible' }).click();
  await app.control('group', name).waitFor({ state: 'detached' });
  controls.killStreams('rhythm');
  // Silence set after the stream was lost must still reach the keyboard, turning its corners from
  // 102030 to black.
  controls.holdSound(0);
  await expect.poll(() => corners(FIRST)).toEqual(all('000000'));
  await app.type('Gain', '17');
  await expect.poll(() => rhythm.configuration?.gain).toBe(17);

  await app.control('radio', 'Screen Sync').click();
  expect(await app.control('tab', 'Layout').isDisabled()).toBe(true);
  controls.unplug('keyboard');
  await expect.poll(() => rows.count()).toBe(1);
  // The screen is changed while the keyboard is away, so its blue corners show that it takes up
  // the present choice when it returns.
  await app.choose('Screen', 'Display 2');
  controls.plug('keyboard');
  await expect.poll(() => corners('keyboard')).toEqual(all('0000ff'));
  controls.killStreams('capture');
  // The colour changes after the stream is killed, so red corners mean that frames are arriving
  // again.
  capture.colourAt = () => [255, 0, 0];
  await expect.poll(() => corners('keyboard')).toEqual(all('ff0000'));
  // A second click on the active mode switches it off.
  await modeButton('Hazel80', 'Screen').click();
  await expect.poll(() => modeButton('Hazel80', 'Screen').getAttribute('aria-pressed')).toBe('false');

  // Nobody works for a keyboard that has left.
  await modeButton('Hazel80', 'Music').click();
  // Both keyboards follow the music now, which makes two canvases; unplugging one must leave a
  // single one.
  await expect.poll(() => countSamplers(page)).toBe(2);
  controls.unplug('keyboard');
  await expect.poll(() => countSamplers(page)).toBe(1);

  await app.leave();
  await expect.poll(controls.openStreams).toEqual(noStreams);

  // The next visit has the modes and the service's analysis, until the store asks for a reset.
  await app.visit();
  await expect.poll(() => app.field('Gain').inputValue()).toBe('17');
  await expect.poll(() => modeButton(name, 'Music').getAttribute('aria-pressed')).toBe('true');
  await withStore(page, (store) => store.resetAllPageState());
  await expect.poll(() => modeButton(name, 'Music').getAttribute('aria-pressed')).toBe('false');
  await expect.poll(() => rhythm.configuration?.gain).toBe(10);
  // The request must be withdrawn once the reset has been carried out.
  expect(await withStore(page, (store) => store.shouldResetLightSyncContext)).toBe(false);
});

test('a box is moved, resized and turned, and the keyboard shows what lies under it', async () => {
  const app = await openLightSync();
  const { page, controls, corners } = app;
  const [lit, dark] = ['74ebd5', '000000'];
  // The matrix effect fills the left half of the canvas.
  controls.holdSound(0.2);
  await app.visit();
  await app.choose('Music Effect', 'Matrix');
  await app.choose('Background', 'Single Color');
  await app.control('button', 'Music').click();
  await expect.poll(() => corners(FIRST)).toEqual([lit, dark, lit, dark]);
  // The colours don't depend on the page's own requests: the desktop process sends them.
  await page.evaluate(() => {
    window.fetch = () => Promise.reject(new Error('Not from the page'));
  });
  await app.control('tab', 'Layout').click();
  await app.type('Angle', '270');
  await expect.poll(() => corners(FIRST)).toEqual([dark, lit, dark, lit]);
  await app.type('Angle', '90');
  await expect.poll(() => corners(FIRST)).toEqual([dark, dark, lit, lit]);
  await app.control('button', 'Reset All Layouts').click();
  await expect.poll(() => app.field('Angle').inputValue()).toBe('0');

  const box = page.getByRole('main').getByRole('group');
  // Reads the layout from the fields as numbers, in the order X, Y, width, height, angle.
  const layout = () =>
    Promise.all(
      ['X', 'Y', 'Width', 'Height', 'Angle'].map(async (name) => Number(await app.field(name).inputValue())),
    );
  /** From a place given in shares of the box's size. */
  const drag = async (across: number, down: number, dx: number, dy: number, grip = box) => {
    const { x, y, width, height } = (await grip.boundingBox())!;
    await page.mouse.move(x + across * width, y + down * height);
    await page.mouse.down();
    // Moves in three steps, so that the page sees movement on the way and not just a jump to the
    // end.
    await page.mouse.move(x + across * width + dx, y + down * height + dy, { steps: 3 });
    await page.mouse.up();
  };
  // The mouse goes further than the box may: it stops at X = 0 and Y = 24.
  await drag(0.5, 0.5, -500, -300);
  await expect.poll(layout).toEqual([0, 24, 315, 90, 0]);
  await expect.poll(() => corners(FIRST)).toEqual(all(lit));
  // One pixel of the mouse is one unit of the layout: 0 + 100 and 24 + 150.
  await drag(0.5, 0.5, 100, 150);
  await expect.poll(layout).toEqual([100, 174, 315, 90, 0]);
  // Pulls the upper left corner while the opposite one stays. The left edge would reach 100 - 300
  // but stops at 0, so the width grows by 100 to 415; the upper edge rises by 20, from 174 to 154,
  // and the height becomes 110.
  await drag(0, 0, -300, -20);
  await expect.poll(layout).toEqual([0, 154, 415, 110, 0]);
  // The button stands 227.5 right of the centre and 44 below it.
  await drag(0.5, 0.5, -227.5 - 44, 227.5 - 44, app.control('button', 'Rotation'));
  await page.mouse.move(0, 0);
  const form = async () => (await layout()).slice(2);
  // A quarter turn clockwise takes a point (x, y) from the centre to (-y, x), as y grows
  // downwards. The button is therefore dragged from (227.5, 44) to (-44, 227.5), and the angle
  // must read 90 with the size unchanged.
  await expect.poll(form).toEqual([415, 110, 90]);
  const turned = await layout();

  await app.control('tab', 'Light Effect').click();
  // Going to the other mode and back must not lose the layout.
  await app.control('radio', 'Screen Sync').click();
  await app.control('radio', 'Music Follow').click();
  await app.control('tab', 'Layout').click();
  expect(await layout()).toEqual(turned);

  await app.control('button', 'More device actions').click();
  await app.control('menuitem', 'Reset').click();
  await app.control('menuitem', 'All').click();
  await expect.poll(form).toEqual([315, 90, 0]);
  await app.control('button', 'More device actions').click();
  await app.control('menuitem', 'Hide This Device').click();
  await box.waitFor({ state: 'detached' });
  // Hiding the box from its own menu must close that menu too, while the keyboard keeps its row in
  // the table.
  expect([await page.getByRole('menu').count(), await app.rows.count()]).toEqual([0, 1]);
});

test('a packaged application tells of missing services; the guide comes until it is dismissed', async () => {
  const app = await openLightSync({ hasStandIns: false });
  const { page } = app;
  let alerts: string[] = [];
  // With a listener present Playwright leaves alerts to it, and an alert that is not dismissed
  // would block the page.
  page.on('dialog', (alert) => {
    alerts.push(alert.message());
    void alert.dismiss();
  });
  /** An alert that comes between the press and the release of a click takes the click away. */
  const visit = async () => {
    // Emptied before each visit, so that the two messages are counted anew and must come in this
    // order.
    alerts = [];
    await app.visit();
    await expect
      .poll(() => alerts)
      .toEqual(['Failed to start rhythm plugin', 'Failed to start screen capture plugin']);
  };
  await page.evaluate(() => localStorage.setItem('lightSync_win11DynamicLightingEnabled', 'true'));
  await visit();
  expect(app.controls.openStreams()).toEqual(noStreams);

  // The first button closes the guide for one visit: the checkbox can be clicked in the second
  // round only because the guide is back. After the checkbox, the last visit must show no dialog.
  for (const [role, name] of [
    ['button', 'Got It'],
    ['checkbox', 'Do not remind me again'],
  ] as const) {
    await app.control(role, name).click();
    await app.leave();
    await visit();
  }
  // Waits for the page's table, since the list of dialogs would also be empty before the page is
  // drawn.
  await app.rows.waitFor();
  expect(await page.getByRole('dialog').allInnerTexts()).toEqual([]);
});
