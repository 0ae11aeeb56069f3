/*
 * Records, edits, saves and shares macros through the editor page, and checks the result in the
 * grid, in the store and in the memory of a simulated keyboard. Each test opens its own page with
 * openEditor, whose click and choose work buttons and menu entries by their labels. While
 * recording or modifying, the page captures keys and clicks that would otherwise operate it, so
 * the order of clicks matters: some are input for the macro and others are commands.
 */
import { expect, test } from 'vitest';
import { type LivePage, openWithDevices } from '#tests/support/application';
import { testBrowser } from '#tests/support/browser';
import { withStore } from '#tests/support/page';
import { readMacro } from '#works/readers/index';

const browser = testBrowser();
const name = 'keyboard';

async function openEditor() {
  const live = await openWithDevices(browser, [name]);
  await live.navItem('Macro Editing').click();
  const click = (label: string) => live.control('button', label).click();
  const choose = (label: string) => live.control('menuitem', label).click();
  return { ...live, click, choose };
}

/**
 * Compares the labels of all cells in their order, so a missing, doubled or additional event fails
 * as well. Events and delays are cells alike and normally alternate.
 */
const shows = ({ page }: LivePage, cells: string[]) =>
  expect
    .poll(() =>
      page
        .locator('#grid-view-for-macro [aria-haspopup]')
        .evaluateAll((all) => all.map((cell) => cell.ariaLabel)),
    )
    .toEqual(cells);

test('whoever edits a macro goes on while another layer of the keyboard is read', async () => {
  const { page, click, navItem } = await openEditor();
  await withStore(page, (store) => {
    // Puts the store in the state of a layer being read. The editor has to stay usable in it,
    // whereas Keyboard Settings shows the lock.
    store.getCurrentDevice().layerLoading = 'ing_调用中';
  });
  await click('Create Macro');
  await page.getByRole('button', { name: 'New Macro1', pressed: true }).waitFor();
  expect(await page.locator('.screen-lock').count()).toBe(0);
  await navItem('Keyboard Settings').click();
  await page.locator('.screen-lock').waitFor();
});

test('a recorded and edited macro survives a refusing library and a reload, and reaches the keyboard', async () => {
  const live = await openEditor();
  const { page, simulator, control, click, choose, waitForToast } = live;
  await page.getByText('Fixed Interval').click();
  await control('spinbutton', 'Fixed Interval').fill('20');
  await click('Start Recording');
  await control('button', 'Stop Recording').waitFor();
  // The second press comes without a release, which the browser reports as an automatic repeat.
  // The grid must show a single A Press.
  for (const repeated of ['a', 'a']) await page.keyboard.down(repeated);
  await page.keyboard.up('a');
  await page.mouse.click(1200, 600, { button: 'right' });
  await click('Stop Recording');
  await waitForToast('Saved');
  await shows(
    live,
    ['A Press', 'A Release', 'Right Button Press', 'Right Button Release'].flatMap((cell) => [cell, '20 ms']),
  );

  // This is the delay after A Press. Its 300 ms needs two bytes in the keyboard: 44 + 256 × 1.
  await control('button', 'Delay 20').first().click();
  await page.keyboard.type('300');
  // The press that ends the field also opens the menu.
  await click('A Release');
  await control('menuitem', 'Add').hover();
  await choose('Position');
  await control('textbox', 'X').fill('-200');
  await control('textbox', 'X').hover();
  // A signed byte can't hold -200. After one wheel step up the field shows -126, which is stored
  // as 256 - 126 = 130.
  await page.mouse.wheel(0, -100);
  await expect.poll(() => control('textbox', 'X').inputValue()).toBe('-126');
  await page.keyboard.press('Tab');
  await page.keyboard.type('7');
  await page.keyboard.press('Enter');
  await click('Right Button Press');
  await choose('Modify');
  await control('button', 'No Key Selected').waitFor();
  // Modify is still waiting for a key, so saving is refused. The wait goes on regardless, and the
  // Space pressed next is taken as the new key.
  await click('Save');
  await waitForToast('Please stop recording first');
  await page.keyboard.press('Space');
  await click('Right Button Release');
  await choose('Delete');
  await control('spinbutton', 'Loop Count').fill('3');
  // The library refuses this save, and the macro still has to be there after the reload below.
  simulator.services.iot.refuseWrite();
  await click('Save');
  await waitForToast('Failed to save');

  await page.reload();
  await live.waitUntilIdle();
  await live.navItem('Keyboard Settings').click();
  await live.key('KeyQ').click();
  await control('tab', 'Macro Settings').click();
  await click('New Macro1');
  await click('Confirm');
  const bytes = [3, 0, 4, 128, 44, 1, 4, 20, 249, 20, 130, 7, 44, 148, 44, 40, 0, 0];
  // The keyboard's area for a macro may be longer, so just its beginning is compared. It starts
  // with the loop count of 3.
  await expect.poll(() => [...simulator.keyboard(name).macro(0).subarray(0, bytes.length)]).toEqual(bytes);
});

test('keys whose release Linux does not report, after Super or Shift and a dead key, are recorded', async () => {
  const live = await openEditor();
  const { page, control, click, waitForToast } = live;
  await page.getByText('Fixed Interval').click();
  await click('Start Recording');
  await control('button', 'Stop Recording').waitFor();
  // Playwright's keyboard can't send keys such as Dead or Process, so the events go through the
  // DevTools protocol. There modifiers are bits: 4 is Meta and 8 is Shift.
  const system = await page.context().newCDPSession(page);
  for (const [code, key, modifiers] of [
    ['MetaLeft', 'Meta', 4],
    ['Equal', 'Dead', 4],
    ['ShiftLeft', 'Shift', 8],
    ['Equal', 'Dead', 8],
    ['Enter', 'Process', 0],
  ] as const) {
    // No release is ever sent. The recorder has to add them, and that a modifier is up shows only
    // in a later event that no longer carries its bit.
    await system.send('Input.dispatchKeyEvent', { type: 'rawKeyDown', code, key, modifiers });
  }
  await click('Stop Recording');
  await waitForToast('Saved');
  const accent = ['= Press', '= Release'];
  // The modifier's release has to come after that of the key it was held for, or the macro would
  // play another combination. The interval was not changed, so the delays are 50 ms.
  const modified = ['Win', 'L-Shift'].flatMap((key) => [`${key} Press`, ...accent, `${key} Release`]);
  await shows(
    live,
    [...modified, 'Enter Press', 'Enter Release'].flatMap((cell) => [cell, '50 ms']),
  );
});

test('macros are made, renamed, shared and deleted', async () => {
  const { page, simulator, control, click, waitForToast } = await openEditor();
  const inRow = (row: string, button: string) =>
    control('listitem', row).getByRole('button', { name: button });
  const isOpen = (row: string) => page.getByRole('button', { name: row, pressed: true }).waitFor();
  for (const row of ['New Macro1', 'New Macro2']) {
    await click('Create Macro');
    await isOpen(row);
  }

  await inRow('New Macro1', 'Rename').click();
  await control('textbox', 'Macro Name').fill(' ');
  await page.keyboard.press('Enter');
  await waitForToast('The macro name cannot be empty');
  await inRow('New Macro1', 'Rename').click();
  // Typed without clicking the field, so renaming has to focus it and select the old name. Two
  // characters beyond the limit of 20 are dropped.
  await page.keyboard.type('A name of far too many');
  await waitForToast('A macro name can have up to 20 characters');
  // Clicking another macro ends the renaming and keeps the shortened name.
  await click('New Macro2');
  const renamed = 'A name of far too ma';

  // An input method needs more letters than the name has characters.
  await inRow('New Macro2', 'Rename').click();
  const inputMethod = await page.context().newCDPSession(page);
  // The second text has 24 letters, above the limit of 20, but becomes six characters. Cutting it
  // during the composition would spoil the input.
  for (const text of ['ni hao', 'ni hao zhong guo ren min']) {
    const end = text.length;
    await inputMethod.send('Input.imeSetComposition', { text, selectionStart: end, selectionEnd: end });
  }
  const composed = '你好中国人民';
  await inputMethod.send('Input.insertText', { text: composed });
  await page.keyboard.press('Enter');
  await isOpen(composed);

  simulator.cloud.accounts.add({ name: 'Robin', email: 'robin@example.com', password: 'first' });
  await page.evaluate(async () => {
    const { AccountApi, companyKey } = await Reflect.get(window, 'loadCloud')();
    const { data } = await AccountApi.userLogin(companyKey, 'robin@example.com', 'first');
    const store = Reflect.get(window, 'appStore');
    store.currentUser = data;
    store.companyConfig = { ...store.companyConfig, newSingleDriver: false };
  });
  await inRow(renamed, 'Share').click();
  await click('Confirm');
  await waitForToast('Shared');
  expect(simulator.cloud.community.works.map(({ data }) => readMacro(data)?.name)).toEqual([renamed]);

  // After the first click the next macro may move up under the pointer. The second click must not
  // delete that one too.
  await inRow(renamed, 'Delete').dblclick();
  await isOpen(composed);
  await inRow(composed, 'Delete').click();
  await expect
    .poll(() => withStore(page, (store) => [store.宏列表, store.currentSelectMacro.id]))
    .toEqual([[], '']);
});

test('a menu follows its cell, a captured click works nothing, and a recording ends with its page', async () => {
  const live = await openEditor();
  const { page, simulator, control, click, choose, waitForToast } = live;
  await click('Start Recording');
  await control('button', 'Stop Recording').waitFor();
  // Twenty keys give forty events and their delays, enough to make the grid scroll.
  for (const key of 'abcdefghijklmnopqrst') await page.keyboard.press(key);
  await click('Stop Recording');

  await click('P Press');
  const topOf = async (role: 'button' | 'menu', label: string) =>
    (await control(role, label).boundingBox())?.y ?? 0;
  const before = await topOf('button', 'P Press');
  await page.locator('#grid-view-for-macro').evaluate((grid) => grid.scrollBy(0, -60));
  // Scrolling up by 60 moves the cell down by 60, and the menu's top has to stay level with it: a
  // cell at 300 goes to 360, and so does the menu.
  await expect.poll(async () => Math.abs((await topOf('menu', 'Actions')) - before - 60)).toBeLessThan(1);
  await choose('Modify');
  await control('button', 'No Key Selected').waitFor();
  // Modify is waiting for input, so this click becomes the new key and doesn't change the page.
  // During the recording below the same click does leave the editor.
  await live.navItem('Keyboard Settings').click();
  await control('button', 'Left Button Release').waitFor();

  await click('Start Recording');
  await live.navItem('Keyboard Settings').click();
  await waitForToast('Macro recording was stopped');
  await live.navItem('Macro Editing').click();
  // Only the captured one: the click on the menu is no part of the macro.
  await control('button', 'Left Button Press').waitFor();
  await click('Start Recording');
  simulator.controls.unplug(name);
  await expect.poll(() => withStore(page, (store) => store.宏编辑.isRecord)).toBe('stop');
});
