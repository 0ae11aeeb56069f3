/*
 * Binds several actions, hold and tap, toggles and pairs to keys in the page, then checks the
 * bytes that the simulated keyboard stores. A magnetic keyboard spreads a binding over sublayers
 * and tables, while one without magnetic switches packs it into the key's own cell. The tests
 * usually look up a key's place first, edit and confirm, and poll the memory, because writes
 * arrive some time after the click. Several reload the page to see that the binding is shown
 * again.
 */
import type { Locator } from 'playwright-core';
import { expect, test } from 'vitest';
import type { VirtualKeyboard } from '#simulator/devices/keyboard';
import { modelKeyboard } from '#simulator/devices/models';
import { type LivePage, openWithDevices } from '#tests/support/application';
import { testBrowser } from '#tests/support/browser';
import { holdEscape } from '#tests/support/page';

const browser = testBrowser();

const MODEL = 'S75X_A';
/**
 * USB HID usage codes. HASH is the key beside an ISO Enter and SHIFT the left one.
 */
const [A, B, C, D, F, G, W, HASH, SHIFT] = [4, 5, 6, 7, 9, 10, 26, 50, 225] as const;
const NOTHING = [0, 0, 0, 0];

/** Returns functions that read what the keyboard stores now for the key with this factory usage. */
function memoryOf(keyboard: VirtualKeyboard, usage: number) {
  const factory = keyboard.layer(0).slice();
  // Looks for the factory cell [0, 0, usage, 0], so F, with usage 9, is found at [0, 0, 9, 0].
  // This happens once, which is why memoryOf has to be called before the key is bound. The key
  // must exist on the board.
  const slot = Array.from({ length: 128 }, (_, at) => at).find((at) => {
    const [kind, first, second, third] = factory.subarray(4 * at);
    return second === usage && !kind && !first && !third;
  })!;
  const table = (code: number) => keyboard.switches!.table(code);
  return {
    slot,
    // Cells are four bytes long, so slot 3 has bytes 12 to 15. The spread copies them, and a value
    // kept for later does not change with the keyboard.
    cell: (subLayer = 0) => [...keyboard.layer(0, subLayer).subarray(4 * slot, 4 * slot + 4)],
    // The tests expect 0 for a key without a binding, 2 for a stroke, 3 for hold and tap, 5 for a
    // toggle and 7 for a pair.
    mode: () => table(7)[slot],
    // Two bytes per key, the low one first, in hundredths of a millimetre: 170 is 1.70mm.
    triggerPoint: () => table(4)[2 * slot]! + 256 * table(4)[2 * slot + 1]!,
    // One row of 128 bytes for each of the four actions. Slot 3 in row 2 is byte 259.
    stages: () => [0, 1, 2, 3].map((row) => table(10)[128 * row + slot]),
    // In steps of 10 ms: 52 is shown as 520ms.
    holdTime: () => table(5)[slot],
    // The slot of the other key of the pair, not its usage.
    partner: () => table(9)[slot],
  };
}

/** Of the column beside the editors, by position. */
const openEditor = ({ page }: LivePage, position: number) =>
  page.getByRole('tabpanel').getByRole('tab').nth(position).click();

/**
 * On a magnetic keyboard the editors are stroke, hold and tap, toggle and pair, from 0 to 3. On
 * one without magnetic switches 0 is the pair, 1 hold and tap, and 2 the alternating pair.
 */
async function openAdvancedKeys(live: LivePage, editor = 0) {
  await live.control('tab', 'Advanced Key Settings').click();
  await openEditor(live, editor);
}

/** The cell that shows the bound key, a combination or a key of a pair. Those of the picker have labels. */
const cell = ({ page }: LivePage, text: string) =>
  page.getByRole('button', { name: text, exact: true }).and(page.locator(':not([aria-label])')).first();

/** Selects a letter on the picture and waits until the editor has it. */
async function select(live: LivePage, letter: string) {
  await live.key(`Key${letter}`).click();
  await cell(live, letter).waitFor();
}

async function type({ page }: LivePage, ...keys: string[]) {
  // Each key is released before the next goes down, so a combination such as Shift and W is built
  // up from single presses.
  for (const key of keys) await page.keyboard.press(key);
}

const confirm = ({ clickOn }: LivePage, place = '[role="tabpanel"]') => clickOn(place, 'Confirm');

/**
 * Returns what is shown at this moment without waiting, so callers that expect a message poll it.
 */
const toasts = ({ page }: LivePage) => page.locator('[data-sonner-toast] [data-title]').allTextContents();

const openMagneticKeyboard = async () => openWithDevices(browser, [await modelKeyboard(MODEL)]);

test('a stroke with several actions is stored point by point and can be taken back', async () => {
  const live = await openMagneticKeyboard();
  const { page, simulator, waitUntilIdle } = live;
  const memory = memoryOf(simulator.keyboard(MODEL), F);
  const factory = memory.cell();
  const stages = (row: number) => live.control('region', `DKS ${row + 1}`).getByRole('slider');
  // Bar widths in units of the distance between two points. With points 50 pixels apart, a bar of
  // 100 gives 2 and a mark of 20 rounds to 0.
  const widths = async (row: number) => {
    const boxes = await Promise.all((await stages(row).all()).map((stage: Locator) => stage.boundingBox()));
    const step = boxes[1]!.x - boxes[0]!.x;
    return boxes.map((box) => Math.round(box!.width / step));
  };

  await openAdvancedKeys(live);
  await select(live, 'F');
  // A combination keeps at most three keys, so after the four typed here two Backspaces leave only
  // Shift, and the next W makes L-Shift + W. Tab moves on to the second action, which gets C.
  await type(live, 'ShiftLeft', 'KeyA', 'KeyB', 'KeyW', 'Backspace', 'Backspace', 'KeyW', 'Tab', 'KeyC');
  await stages(0).nth(0).click();
  const gripOfFirst = stages(0).nth(0).locator('[data-grip]');
  // Waits until the panel stands still.
  await gripOfFirst.hover();
  const grip = (await gripOfFirst.boundingBox())!;
  const step = (await stages(0).nth(1).boundingBox())!.x - (await stages(0).nth(0).boundingBox())!.x;
  await page.mouse.move(grip.x + 5, grip.y + 11);
  await page.mouse.down();
  // The pointer also drifts 29 pixels downwards, so the drag must not depend on its staying level.
  // The release ends up at the third point.
  await page.mouse.move(grip.x + 5 + 1.4 * step, grip.y + 40, { steps: 4 });
  await page.mouse.up();

  // The same without a pointer. Tab skips the point that the bar covers.
  await holdEscape(page);
  await stages(1).nth(0).focus();
  // Three presses turn the first point into a hold released at point 3. The bar then covers point
  // 2, so two Tabs lead to point 4, where a single press sets an action.
  await type(live, 'ArrowRight', 'ArrowRight', 'ArrowRight', 'Tab', 'Tab', 'ArrowRight');
  await expect.poll(() => stages(1).nth(0).getAttribute('aria-valuetext')).toBe('Hold → Release 3');

  await live.control('button', '0.70mm').last().click();
  // The click lands in the middle of the slider, which is 1.70mm.
  await page.getByRole('dialog').getByRole('slider').click();
  // Typed while the dialog is open, Z must not get into the actions behind it. The cells compared
  // below contain none.
  await type(live, 'KeyZ');
  await confirm(live, 'dialog');
  await page.getByText('1.70mm').first().waitFor();
  await confirm(live);
  await expect.poll(memory.mode).toBe(2);
  // The number passed by map is the sublayer, and each action has its own.
  await expect
    .poll(() => [0, 1, 2, 3].map(memory.cell))
    .toEqual([[0, SHIFT, W, 0], [0, C, 0, 0], NOTHING, NOTHING]);
  // Each point takes two bits, the first point the lowest. The first action has 3, 2, 0, 0, which
  // makes 3 + 8 = 11. The second has 3, 2, 0, 1, which adds 64 and makes 75.
  await expect
    .poll(() => [memory.stages(), memory.triggerPoint()])
    .toEqual([[3 + (2 << 2), 3 + (2 << 2) + (1 << 6), 0, 0], 170]);

  await waitUntilIdle();
  await page.reload();
  await waitUntilIdle();
  await openAdvancedKeys(live);
  await select(live, 'F');
  await cell(live, 'L-Shift + W').waitFor();
  // Both holds run from point 1 to point 3, two steps. The single action at the fourth point of
  // the second row has no bar and rounds to 0.
  await expect
    .poll(async () => [await widths(0), await widths(1)])
    .toEqual([
      [2, 0, 0, 0],
      [2, 0, 0, 0],
    ]);

  await page.getByRole('button', { name: 'Restore Key' }).click();
  await expect.poll(memory.mode).toBe(0);
  // Restoring has to clear the sublayers of all actions too, not just the mode and the first cell.
  await expect.poll(() => [0, 1, 2, 3].map(memory.cell)).toEqual([factory, NOTHING, NOTHING, NOTHING]);
});

test('hold and tap, toggles and opposing keys reach a magnetic keyboard', async () => {
  const live = await openMagneticKeyboard();
  const { page, simulator, waitUntilIdle } = live;
  const memory = (usage: number) => memoryOf(simulator.keyboard(MODEL), usage);
  // All four slots are looked up while the cells still have their factory values.
  const [a, d, f, g] = [memory(A), memory(D), memory(F), memory(G)];

  await openAdvancedKeys(live, 1);
  await select(live, 'F');
  // Alt and Tab, which turn to another window, choose nothing.
  await page.keyboard.down('Alt');
  // Stands in for the loss of focus, since the browser under test stays where it is.
  await page.evaluate(() => dispatchEvent(new Event('blur')));
  await page.keyboard.up('Alt');
  // Nor does the shortcut that the warning for small windows suggests.
  const size = page.viewportSize()!;
  await page.setViewportSize({ width: 1200, height: 700 });
  await page.getByRole('alertdialog').waitFor();
  // Takes the focus off any control, so that the shortcut reaches the page itself.
  await page.evaluate(() => (document.activeElement as HTMLElement).blur());
  await type(live, 'Control+Minus');
  await page.setViewportSize(size);
  await page.getByRole('alertdialog').waitFor({ state: 'detached' });
  // The first action is Shift and the second B + F. Had Alt, Control or Minus been taken before,
  // the first cell would hold more than SHIFT.
  await type(live, 'ShiftLeft', 'Tab', 'KeyB', 'KeyF');
  await page.getByRole('slider').click();
  await confirm(live);
  await expect.poll(f.mode).toBe(3);
  await expect
    .poll(() => [f.cell(0), f.cell(1)])
    .toEqual([
      [0, SHIFT, 0, 0],
      [0, B, F, 0],
    ]);
  await expect.poll(f.holdTime).toBe(52);
  await waitUntilIdle();

  await openEditor(live, 2);
  await select(live, 'G');
  // Selecting G filled the first place. Tab leads to the second, which gets the output C.
  await type(live, 'Tab', 'KeyC');
  await confirm(live);
  await expect.poll(() => [g.mode(), g.cell()]).toEqual([5, [0, C, 0, 0]]);
  await waitUntilIdle();

  await openEditor(live, 3);
  await page.getByText('Key 2').waitFor();
  // The same key in both places has to be refused. The D typed afterwards replaces the second A.
  await type(live, 'KeyA', 'Tab', 'KeyA');
  await confirm(live);
  await expect.poll(() => toasts(live)).toContain('Please select two different keys');
  await type(live, 'KeyD');
  // The second click must neither write again with empty places nor complain that key 1 is
  // missing, which is checked below.
  await live.control('button', 'Confirm', '[role="tabpanel"]').dblclick();
  await expect.poll(() => [a.mode(), a.partner(), d.mode(), d.partner()]).toEqual([7, d.slot, 7, a.slot]);
  expect(await toasts(live)).not.toContain('Please select key 1');

  await waitUntilIdle();
  await page.reload();
  await waitUntilIdle();
  await openAdvancedKeys(live, 1);
  await select(live, 'F');
  await cell(live, 'B + F').waitFor();
  await expect.poll(() => page.getByRole('tabpanel').getByRole('status').innerText()).toBe('520ms');
  await select(live, 'A');
  await type(live, 'KeyC');
  await confirm(live);
  // A belongs to the pair with D, so it cannot take a hold and tap binding as well.
  await expect.poll(() => toasts(live)).toContain('The key is already bound to SnapKey');

  await page.getByRole('button', { name: 'Restore Key' }).click();
  // Restoring one key of a pair frees its partner too, while the binding of F stays.
  await expect.poll(() => [a.mode(), d.mode(), f.mode()]).toEqual([0, 0, 3]);
});

test.each([
  ['a stroke', 0],
  ['hold and tap', 1],
])('keys that another computer bound to %s show, and what is typed beside them stays', async (_, editor) => {
  const live = await openMagneticKeyboard();
  const { page, simulator, waitUntilIdle } = live;
  const keyboard = simulator.keyboard(MODEL);
  const { slot, cell: held } = memoryOf(keyboard, F);
  await openAdvancedKeys(live, editor);
  await select(live, 'F');
  // Both editors store this alike: A as the first action and B + G as the second.
  await type(live, 'KeyA', 'Tab', 'KeyB', 'KeyG');
  await confirm(live);
  await expect.poll(() => held(1)).toEqual([0, B, G, 0]);
  await waitUntilIdle();

  // Written straight into the simulated memory, so the page gets no notice of it. Its own last
  // state is still A and B + G.
  keyboard.layer(0).set([0, W, 0, 0], 4 * slot);
  keyboard.layer(0, 1).set([0, D, G, 0], 4 * slot);
  await page.reload();
  await waitUntilIdle();
  await openAdvancedKeys(live, editor);
  let isTyped = false;
  // The keys are read once one is selected.
  keyboard.intercept = (_, execute) => (isTyped ? execute() : 'lost');
  await select(live, 'F');
  // Backspace takes G from the B + G that the page remembers, and C makes it B + C.
  await type(live, 'Tab', 'Backspace', 'KeyC');
  await cell(live, 'B + C').waitFor();
  isTyped = true;
  // The untouched first action takes the value read from the keyboard, W, while the edited second
  // one must keep B + C.
  await cell(live, 'W').waitFor();
  await confirm(live);
  await expect
    .poll(() => [held(0), held(1)])
    .toEqual([
      [0, W, 0, 0],
      [0, B, C, 0],
    ]);
});

test('a pair on an ISO board takes the keys that the board has, and never Fn', async () => {
  const ISO = 'S65X_P';
  const viewport = { width: 1366, height: 768 };
  const live = await openWithDevices(browser, [await modelKeyboard(ISO)], { viewport });
  const keyboard = live.simulator.keyboard(ISO);
  const [hash, g] = [memoryOf(keyboard, HASH), memoryOf(keyboard, G)];

  await openAdvancedKeys(live, 3);
  await live.page.getByText('Key 2').waitFor();
  // Fn can be chosen from the picture and is refused only on confirming.
  await live.key('Fn').click();
  await cell(live, 'Fn').waitFor();
  await type(live, 'Tab');
  await select(live, 'G');
  await confirm(live);
  await expect.poll(() => toasts(live)).toEqual(['Fn key cannot be modified']);

  // Browsers report the key left of an ISO Enter as "Backslash". The board has no numeric keypad.
  await type(live, 'Tab', 'Backslash', 'Numpad1');
  await cell(live, '#').waitFor();
  await confirm(live);
  await expect.poll(() => [hash.partner(), g.partner()]).toEqual([g.slot, hash.slot]);
});

test('a keyboard without magnetic switches keeps bindings in the cells of its keys', async () => {
  const live = await openWithDevices(browser, ['keyboard']);
  const { page, simulator, key, waitUntilIdle } = live;
  const cellOf = (usage: number) => memoryOf(simulator.keyboard('keyboard'), usage).cell;
  const [a, d, f, g, w] = [cellOf(A), cellOf(D), cellOf(F), cellOf(G), cellOf(W)];
  // Kept for the comparison after both keys are restored at the end.
  const factory = [a(), f()];

  await openAdvancedKeys(live);
  await type(live, 'KeyA', 'Tab', 'KeyD');
  await confirm(live);
  // The first byte marks the kind of binding: 22 for this pair, 23 for the alternating one and 24
  // for hold and tap. The key's own usage stays in the third byte.
  await expect
    .poll(() => [a(), d()])
    .toEqual([
      [22, 0, A, 0],
      [22, 0, D, 0],
    ]);
  await waitUntilIdle();

  await openEditor(live, 2);
  await page.getByText('their outputs alternate').waitFor();
  // The first key comes from the picture of the keyboard.
  await cell(live, 'No Key Selected').click();
  await key('KeyG').click();
  await cell(live, 'G').waitFor();
  await type(live, 'Tab', 'KeyD');
  await confirm(live);
  await expect.poll(() => toasts(live)).toContain('The key is already bound to SnapKey');
  // D is still in the other pair, so W takes its place.
  await type(live, 'KeyW');
  await confirm(live);
  await expect
    .poll(() => [g(), w()])
    .toEqual([
      [23, 0, G, 0],
      [23, 0, W, 0],
    ]);
  await waitUntilIdle();

  await openEditor(live, 1);
  await select(live, 'F');
  // Each place holds a single key here, so C replaces B. The cell stores the second place first:
  // D, then C.
  await type(live, 'KeyB', 'KeyC', 'Tab', 'KeyD');
  const holdTime = page.getByRole('slider');
  await holdTime.click({ position: { x: 0.29 * (await holdTime.boundingBox())!.width, y: 30 } });
  await confirm(live);
  await expect.poll(() => f()).toEqual([24, D, C, 30]);

  await waitUntilIdle();
  await page.reload();
  await waitUntilIdle();
  await openAdvancedKeys(live, 1);
  await select(live, 'F');
  await page.getByText('300ms').waitFor();
  await confirm(live);
  await waitUntilIdle();
  // The value was right before Confirm, so a poll would pass at once. Waiting for idle first makes
  // this check see what the repeated write left.
  expect(f()).toEqual([24, D, C, 30]);

  for (const code of ['KeyF', 'KeyA']) {
    await key(code).click();
    await page.getByRole('button', { name: 'Restore Key' }).click();
    // The lock while it is written may take the next click.
    await waitUntilIdle();
  }
  await expect.poll(() => [a(), f()]).toEqual(factory);
});
