/*
 * Drives the button page of simulated mice and compares what the page shows with the bytes that
 * arrive in the mouse. openMouse supplies the page and the device, and remapping adds the steps of
 * this page: select a button, pick a cell, then write and read the slot back. A write ends the
 * selection, so a test selects the button again before it looks at or changes the same one.
 */
import { expect, test } from 'vitest';
import { testBrowser } from '#tests/support/browser';
import { withStore } from '#tests/support/page';
import { families, type MousePage, openMouse } from './mousePage';

const browser = testBrowser();

/**
 * Slots as mouse.cell takes them. A slot holds four bytes, and the left and right click differ in
 * the third: 240 and 241.
 */
const [left, right, wheelUp] = [0, 1, 14];
const rightClick = [1, 0, 241, 0];

function remapping({ page, control, mouse, press, waitUntilIdle }: MousePage) {
  /** A button of the picture, which shows a number. */
  const spot = (name: string) => page.getByRole('button', { name: new RegExp(`^\\d ${name}$`) });
  return {
    tab: (name: string) => control('tab', name).click(),
    spot,
    async select(name: string) {
      await spot(name).click();
      await page.getByRole('status').getByText(name).waitFor();
    },
    /** A cell of the tab in front. */
    async pick(name: string) {
      await control('button', name, '[role="tabpanel"]').click();
    },
    // A cell without an aria-label gives its text instead. The order is that of the document, not
    // that of the picks.
    picked: () =>
      page
        .getByRole('tabpanel')
        .getByRole('button', { pressed: true })
        .evaluateAll((cells) => cells.map((cell) => cell.ariaLabel ?? cell.textContent)),
    // The status can lose its button before the page is idle, so the slot is read after both
    // waits; read earlier, it could still hold the old bytes.
    async written(button: string, slot: number) {
      await press(button);
      await page.getByRole('status').getByText('No Key Selected').waitFor();
      await waitUntilIdle();
      return mouse.cell(slot);
    },
  };
}

test.each(families)('%s: every kind of action reaches a button, and shows again', async (model) => {
  const live = await openMouse(browser, model);
  const { page, mouse, control, press, waitForToast, type, boxHolds } = live;
  const { tab, spot, select, pick, picked, written } = remapping(live);
  await withStore(page, (store) => {
    const event = [
      { type: 'keyboard', keyCode: 'KeyB', isDown: true } as const,
      { type: 'delay', delay: 10 } as const,
      { type: 'keyboard', keyCode: 'KeyB', isDown: false } as const,
    ];
    const macro = { id: 'one', name: 'Burst', delay: 1, loopTime: 1, type: '循环次数', event } as const;
    store.宏列表 = [macro];
    // As a keyboard's page leaves it.
    store.currentSelectedMacro_键盘设置_宏设置 = macro;
  });

  await select('Right Button');
  await press('OK');
  await waitForToast('Please select a function or key');
  const combo = ['C', 'L-Ctrl', 'Num\n+'];
  for (const key of combo) await pick(key);
  // Three keys fill a combination, so a fourth such as A can no longer be picked.
  await expect.poll(() => control('button', 'A').isDisabled()).toBe(true);
  // A leading 0, then the HID usages in the order picked: C is 6, left Ctrl 224 and keypad plus
  // 87.
  expect(await written('OK', right)).toEqual([0, 6, 224, 87]);
  await waitForToast('Saved');
  await select('Right Button');
  await expect.poll(picked).toEqual(combo);

  await tab('Macro Settings');
  await pick('Burst');
  await expect.poll(picked).toEqual(['Burst']);
  await type('Loop', 3);
  expect(await written('OK', right)).toEqual([9, 0, 0, 0]);
  // The loop count typed in the tab, 3, replaces the loopTime of 1 from the store and lands in the
  // first byte of the macro.
  expect([...mouse.macro(0).subarray(0, 3)]).toEqual([3, 0, 5]);
  await control('radio', 'Press').click();
  // The macro is still picked after the write, so OK offers it to the wheel slot, which has to
  // keep its scroll bytes.
  await select('Scroll Up');
  await press('OK');
  await waitForToast('Scroll Up and Scroll Down cannot take a macro of the type "Press to Play"');
  expect(mouse.cell(wheelUp)).toEqual([1, 0, 245, 1]);

  await tab('Functions');
  await pick('DPI Up');
  expect(await written('OK', wheelUp)).toEqual([20, 0, 1, 0]);

  await tab('Other');
  await select('Right Button');
  await pick('No Key Selected');
  await pick('Wheel Click');
  await type('Interval', 20);
  await type('Loop', 300);
  // Interval 20 goes into the third byte as it is; Loop 300 does not fit a byte and ends as 255.
  expect(await written('OK', right)).toEqual([11, 242, 20, 255]);
  // With the selection gone the box shows 50 and not the 20 just written; selecting the button
  // brings the 20 back.
  await boxHolds('Interval', 50);
  await select('Right Button');
  await boxHolds('Interval', 20);
  await control('button', 'Wheel Click', '[role="tabpanel"]').waitFor();

  expect(await written('Disable Key', right)).toEqual([0, 0, 0, 0]);
  const rightSpot = spot('Right Button');
  await rightSpot.hover();
  await page.getByRole('tooltip').getByText('Disable Key').waitFor();
  await expect
    .poll(() => rightSpot.locator('span').evaluate((face) => face.style.background))
    .toBe('rgb(254, 69, 69)');
  await select('Right Button');
  expect(await written('Reset', right)).toEqual(rightClick);

  await select('Right Button');
  await live.refusing(() => press('Disable Key'));
  await expect.poll(() => rightSpot.getAttribute('aria-description')).toBeNull();
  expect(mouse.cell(right)).toEqual(rightClick);
});

test('the last left button stays, and each profile has its own buttons and can be saved', async () => {
  const live = await openMouse(browser, 'MP02');
  const { page, mouse, control, press, waitForToast, waitUntilIdle } = live;
  const { tab, select, pick, written } = remapping(live);
  await expect
    .poll(() => page.getByRole('tab').allTextContents())
    .toEqual(['Key Combination', 'Macro Settings', 'Functions', 'Other']);

  await select('Left Button');
  await pick('A');
  // OK and Disable Key would both take away the only left click. The slot is read once the page is
  // idle, so that a late write would show up.
  await press('OK');
  await press('Reset');
  await tab('Other');
  await press('Disable Key');
  await waitForToast('Keep at least one left button function');
  await waitUntilIdle();
  expect(mouse.cell(left)).toEqual([1, 0, 240, 0]);

  await press('Profile 1');
  await control('menuitemradio', 'Profile 2').click();
  // Profiles count from 0 in the mouse, so Profile 2 is 1.
  await expect.poll(() => mouse.profile).toBe(1);
  await waitUntilIdle();
  await tab('Functions');
  await select('Right Button');
  await pick('Left Button');
  // The right button becomes a left click first. Then the left button is no longer the last one
  // and may take Mute.
  expect(await written('OK', right)).toEqual([1, 0, 240, 0]);
  await select('Left Button');
  await pick('Mute');
  expect(await written('OK', left)).toEqual([3, 0, 226, 0]);
  // The second argument names the profile: the first one still has its right click.
  expect(mouse.cell(right, 0)).toEqual(rightClick);

  await press('Profile 2');
  await control('menuitem', 'Actions Profile 2').click();
  await control('menuitem', 'Save').click();
  await control('textbox', 'Configuration Name').press('Enter');
  await waitForToast('Configuration saved');
});

test('a combination shows again after a look at another profile, and a factory reset clears it', async () => {
  const live = await openMouse(browser, 'MP02');
  const { mouse, press, waitForToast, waitUntilIdle } = live;
  const { select, pick, picked, written } = remapping(live);
  await select('Right Button');
  await pick('A');
  await written('OK', right);
  await select('Right Button');
  // The selection of the right button outlives both switches. Profile index 1 has no key on it, so
  // nothing is pressed there, and back on 0 the A must return.
  for (const profile of [1, 0]) {
    mouse.switchByHand('profile', profile);
    await expect.poll(picked).toEqual(profile === 0 ? ['A'] : []);
  }
  await press('Restore Factory Settings');
  await waitUntilIdle();
  await press('OK');
  await waitForToast('Please select a function or key');
  expect(mouse.cell(right)).toEqual(rightClick);
});

test.each(families)('%s: a gun is edited, written, read back and given to a button', async (model) => {
  const live = await openMouse(browser, model);
  const { page, mouse, control, press, waitForToast, type, boxHolds, waitUntilIdle } = live;
  const { tab, select, written } = remapping(live);
  const count = control('textbox', 'Bullet Count');
  const edit = async () => {
    await press('Actions Gun 3');
    await control('menuitem', 'Edit').click();
  };
  const back = () => control('button', 'Back', '[role="tabpanel"]').click();
  const table = () => [...mouse.recoilTable(2).subarray(0, 7)];

  await tab('Recoil Control');
  await select('Right Button');
  await edit();
  await count.fill('2');
  await count.press('Enter');
  await type('X 1', -127);
  await type('Y 2', -3);
  const alerts: string[] = [];
  // push returns the new length, which is at least 1, so accept is reached. The page stands still
  // until a native dialog is answered.
  page.on('dialog', (alert) => alerts.push(alert.message()) && alert.accept());
  await press('OK');
  expect(alerts).toEqual([expect.stringContaining('unsaved changes')]);
  await back();
  await page.getByRole('dialog').press('Escape');
  await press('Save');
  // While that is written.
  for (const key of ['Tab', '7', '8', 'Enter']) await page.keyboard.press(key);
  await waitForToast('Saved');
  await waitUntilIdle();
  // Three bytes per bullet: delay, X and Y, with negative values in two's complement. So -127
  // becomes 129 and -3 becomes 253, both delays are 50, and the seventh byte is 0 as no third
  // bullet follows. The 78 typed during the write is not in the table but stays in its box.
  expect(table()).toEqual([50, 129, 0, 50, 0, 253, 0]);
  await boxHolds('Delay 1', 78);

  await type('X 1', 0);
  await live.refusing(() => press('Save'));
  await boxHolds('X 1', -127);

  await count.fill('0');
  await count.press('Enter');
  // A count of 0 is raised to 1.
  expect(await count.inputValue()).toBe('1');
  await press('Clear');
  await expect.poll(() => page.getByRole('spinbutton').count()).toBe(0);
  await back();
  await page.getByRole('dialog').press('Enter');

  // Changed in the mouse without the page knowing, so the 9 in the box has to come from the sync.
  mouse.recoilTable(2)[0] = 9;
  await press('Sync Gun Data');
  await waitUntilIdle();
  await edit();
  await boxHolds('Delay 1', 9);
  await boxHolds('Y 2', -3);
  await type('Y 2', 5);
  // This is the value that was read, so Back has nothing to ask about and no dialog is answered
  // here.
  await type('Y 2', -3);
  await back();
  await control('radio', 'On/Off (Hold)').click();
  expect(await written('OK', right)).toEqual([22, 6, 2, 0]);
});

test('edits of a gun outlast a loose cable', async () => {
  const live = await openMouse(browser, 'MC01');
  const { simulator, page, control, press, type, boxHolds, waitUntilIdle } = live;
  const tab = control('tab', 'Recoil Control');
  const edit = async () => {
    await tab.click();
    await press('Actions Gun 3');
    await control('menuitem', 'Edit').click();
  };
  await edit();
  await control('textbox', 'Bullet Count').fill('2');
  await page.keyboard.press('Enter');
  await type('X 2', 7);
  // Save was not pressed, so the 7 found after plugging in again comes from what the page
  // remembers and not from the mouse.
  simulator.controls.unplug('MC01');
  await tab.waitFor({ state: 'detached' });
  simulator.controls.plug('MC01');
  await tab.waitFor();
  await waitUntilIdle();
  await edit();
  await boxHolds('X 2', 7);
});
