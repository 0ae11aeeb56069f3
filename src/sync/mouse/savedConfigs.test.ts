/*
 * Saves the key settings of simulated mice as a configuration, writes that configuration back, and
 * compares the mouse's memory and the messages shown. Edits go into the page's store or record,
 * and `runPass` carries them to the simulated mouse. Saving and writing configurations go through
 * the store and the database that is prepared before each test. The last test checks that a
 * refused configuration leaves the mouse as it was.
 */
import '#tests/support/simulatedHid';

import { beforeEach, expect, it } from 'vitest';
import { MouseKey } from '#keys/actionCodes';
import { testIotDb } from '#tests/support/cloud';
import { fastForward } from '#tests/support/deviceClass';
import { bindMacro, plugMouse, remapButton } from '#tests/support/mice';
import { controls, fastForwardUntil, simulatedPage } from '#tests/support/simulatedPage';
import { listenToMessages, storeWork } from '#tests/support/works';
import { ConfigLibrary } from '#works/configLibrary';

const page = simulatedPage();

// Vitest treats a function returned from this hook as a cleanup, so `void` discards the result.
beforeEach(async () => void (await fastForward(testIotDb())));

it.each([
  ['MC05', 'gives them back', []],
  ['MP02', 'keeps them to itself', ['warning: 鼠标中的宏无法读取，未包含在配置中']],
])('a profile of %s, which has macros and %s, is saved and applied', async (model, _, warnings) => {
  const { name, mouse } = await plugMouse(page, model);
  // Copies the bytes into new arrays, so that `held` keeps the old values while later passes write
  // to the mouse.
  const memory = () => ({
    cells: [0, 1, 2, 3, 4].map((slot) => [...mouse.cell(slot)]),
    macro: [...mouse.macro(0)],
    rate: mouse.rateCode,
  });
  remapButton(page.store, MouseKey.Forward, 'KeyF');
  bindMacro(page.store, MouseKey.Back, 'KeyB');
  await page.runPass();
  const held = memory();

  // Clear the storage, as if on another computer: the macro's events aren't cached there.
  controls.unplug(name);
  await fastForwardUntil(() => page.store.isNoActualDeviceConnected);
  localStorage.clear();
  // `memory` goes on reading the `mouse` of the first plug, so this has to connect the same
  // simulated mouse again. The record is a different matter: later edits need the one returned
  // here.
  const { record } = await plugMouse(page, model);
  const messages = listenToMessages();
  // Don't await this yet: saving first requests a read of the layer, which is carried out by the
  // pass below. Awaiting it here would block the test before that pass.
  const saving = page.store.handleSaveConfig('Game', false);
  await fastForwardUntil(() => record.layerReadRequest.事件 === 'start_开始调用');
  await page.runPass();
  await fastForward(saving);
  expect(messages()).toEqual(['success: 保存配置成功', ...warnings]);

  remapButton(page.store, MouseKey.Forward, 'KeyX');
  // Without macros in the configuration, writing it back couldn't undo a changed macro, and the
  // comparison with `held` would fail.
  if (warnings.length === 0) bindMacro(page.store, MouseKey.Back, 'KeyY');
  record.其他设置.reportRate = 125;
  await page.runPass();
  // Proves that the mouse really left its saved state; otherwise the final comparison would pass
  // even if nothing was written back.
  expect(memory().rate).not.toBe(held.rate);
  // Drops the messages so far, so that the last check sees just those of the write.
  messages();
  await fastForward(page.store.handleWriteConfig(page.store.localConfigId));
  // The report rate is written one pass later than the buttons.
  await page.runPass(2);
  expect([messages(), memory()]).toEqual([['success: 写入成功'], held]);
});

it.each(['MC05', 'MP02'])(
  'a profile of %s is saved with its own report rate while another one is selected',
  async (model) => {
    const { record } = await plugMouse(page, model);
    record.其他设置.reportRate = 500;
    await page.runPass();
    record.KB改键设置.当前按键层 = 1;
    await page.runPass();
    // Layer 1 is selected, but layer 0 is saved: the configuration must contain its 500, while the
    // record still shows the 1000 of layer 1.
    page.store.layerToShare = 0;
    await fastForward(page.store.handleSaveConfig('Game', false));
    const saved = await fastForward(ConfigLibrary.getIotDbConfigById(page.store.localConfigId));
    expect([saved?.reportRate, record.其他设置.reportRate]).toEqual([500, 1000]);
  },
);

it('a configuration that would leave the mouse without a left click is refused', async () => {
  const { mouse } = await plugMouse(page, 'MC05');
  const before = [...mouse.cell(0)];
  const messages = listenToMessages();
  // The second entry does assign a left click, but to the original 0x0d_01_00_00, which isn't
  // enough for the configuration to be accepted.
  const value = [
    { type: 'forbidden', original: MouseKey.Left },
    { type: 'ConfigMouse', original: 0x0d_01_00_00, key: MouseKey.Left },
  ];
  const { id } = await fastForward(storeWork('config_mouse', { value }));
  await fastForward(page.store.handleWriteConfig(id));
  // Gives a write that was queued despite the error the time to reach the mouse.
  await page.runPass(3);
  expect([messages(), [...mouse.cell(0)]]).toEqual([['error: 写入失败'], before]);
});
