/*
 * Takes a saved layer through its whole life in the web and desktop editions, and checks that an
 * open save dialog goes when its keyboard is unplugged. The bytes of the simulated keyboard's
 * layer are the measure: they are noted with a key disabled, changed by restoring the key, and
 * must return when the saved configuration is written. The steps build on each other, as each one
 * uses the title or sign-in left by the one before.
 */
import { expect, test } from 'vitest';
import { type LivePage, openWithDevices, switchTo } from '#tests/support/application';
import { testBrowser } from '#tests/support/browser';
import { openDesktop } from '#tests/support/desktop/desktop';
import { withStore } from '#tests/support/page';
import { decodeBuffer } from '#works/jsonPayload';

const browser = testBrowser();
const name = 'keyboard';

/**
 * Both openers give an object with the same helpers, so one test body serves the two editions.
 */
const editions = {
  async web() {
    const live = await openWithDevices(browser, [name]);
    await withStore(live.page, (store) => {
      store.companyConfig = { ...store.companyConfig, newSingleDriver: false };
    });
    return live;
  },
  desktop: () => openDesktop(browser, [name]),
};

async function openSaveDialog({ control }: LivePage) {
  await control('button', 'Profile 1').click();
  await control('menuitem', 'Actions Profile 1').click();
  await control('menuitem', 'Save').click();
  return control('textbox', 'Configuration Name');
}

test.each(['web', 'desktop'] as const)(
  'in the %s edition a layer is saved, renamed, written back, shared and deleted',
  async (edition) => {
    const live = await editions[edition]();
    const { page, simulator, control, navItem, waitUntilIdle } = live;
    const keyboard = simulator.keyboard(name);
    // Returns a copy of the layer, taken once the writes are done, so that later writes do not
    // alter the kept bytes. The reset in between clears the selection, and the next call starts by
    // selecting the key anew.
    const disableOrRestore = async (isDisabled: boolean) => {
      await live.key('KeyA').click();
      await withStore(
        page,
        isDisabled ? (store) => store.禁用按键() : (store) => store.恢复按键_键盘设置页(),
      );
      await withStore(page, (store) => store.reset_键盘状态_UI层());
      await waitUntilIdle();
      return [...keyboard.layer(0)];
    };
    const saved = await disableOrRestore(true);

    const field = await openSaveDialog(live);
    // A name of blanks counts as empty, and the dialog stays open for the next attempt.
    await field.fill('  ');
    await control('button', 'OK').click();
    await live.waitForToast('The name cannot be empty');
    await field.fill('A name of far too many letters');
    // The field holds 20 characters and drops the rest.
    expect(await field.inputValue()).toBe('A name of far too ma');
    // A word of the language pack, which as a title must stay as it is.
    await field.fill('删除');
    await field.press('Enter');
    await live.waitForToast('Configuration saved');
    // The layer has to differ from the saved one at this point, or the comparison after Write
    // would hold without anything being written.
    expect(await disableOrRestore(false)).not.toEqual(saved);

    await navItem('Local Configurations').click();
    const choose = async (action: string) => {
      await control('button', 'Actions').click();
      await control('menuitem', action).click();
    };
    const rename = async (title: string) => {
      await control('textbox', 'Rename').fill(title);
      await page.keyboard.press('Enter');
    };
    // Were Enter and the loss of focus to write one each, the second would go through.
    simulator.services.iot.refuseWrite();
    await control('button', '删除').click();
    await rename('Lost');
    await live.waitForToast('Failed to save');
    // After the refused write the old title must be back, since the next rename looks for it.
    await control('button', '删除').waitFor();
    await choose('Rename');
    // Tags in a title must appear as plain text. If they were taken as markup, the button's name
    // would be the bare word.
    await rename('<b>Game</b>');
    await control('button', '<b>Game</b>').waitFor();

    await control('button', 'Write').click();
    await live.waitForToast('Written to the device');
    expect([...keyboard.layer(0)]).toEqual(saved);

    await choose('Share');
    await live.waitForToast('Please sign in and try again');
    simulator.cloud.accounts.add({ name: 'Robin', email: 'robin@example.com', password: 'first' });
    // Signs in without the form: the page's own cloud module logs in, and the result goes into the
    // store, where the second Share finds a user.
    await page.evaluate(async () => {
      const { AccountApi, companyKey } = await Reflect.get(window, 'loadCloud')();
      const { data } = await AccountApi.userLogin(companyKey, 'robin@example.com', 'first');
      Reflect.get(window, 'appStore').currentUser = data;
    });
    await choose('Share');
    await control('textbox', 'Configuration Description').fill('For racing');
    await control('button', 'Confirm').click();
    await live.waitForToast('Shared');
    const [work] = simulator.cloud.community.works;
    expect(work).toMatchObject({ title: '<b>Game</b>', description: 'For racing' });
    // The shared work must hold the one changed key: disabled, with 4, the HID code of A, as its
    // original.
    expect(work && decodeBuffer(work.data)).toMatchObject({ value: [{ type: 'forbidden', original: 4 }] });

    await control('button', 'Delete').click();
    await live.waitForToast('Work deleted');
    await control('button', 'Write').waitFor({ state: 'detached' });
  },
);

test('the question for a name goes with its keyboard, so that no other device is saved in its place', async () => {
  const live = await openWithDevices(browser, [name, 'mouse']);
  await switchTo(live, 'Hazel80');
  const field = await openSaveDialog(live);
  await field.waitFor();
  // The mouse becomes the current device. Its page is awaited first, so the dialog is checked
  // after the change of device.
  live.simulator.controls.unplug(name);
  await live.navItem('Pointer Settings').waitFor();
  await field.waitFor({ state: 'detached' });
});
