/*
 * Checks how the page treats a simulated YC500: what it leaves out, what it keeps and what it
 * replaces. Most tests write to the keyboard's tables or switch something on it, change the record
 * or the store, run passes, and then compare the tables with what the page shows.
 */
import '#tests/support/simulatedHid';
// Import this here: loading it on demand takes real time, which fake timers can't skip.
import '#protocol/yc500/commonKbYc500';

import { expect, it, vi } from 'vitest';
import { yc500Slot } from '#simulator/devices/yc500/board';
import { Yc500Keyboard } from '#simulator/devices/yc500/yc500Keyboard';
import { enqueueKeyChange } from '#store/keyData/pendingChanges';
import { controls, simulatedPage, simulator } from '#tests/support/simulatedPage';

const page = simulatedPage();
const NAME = 'yc500Keyboard';
const table = (code: number) => simulator.keyboard(NAME).switches!.table(code);

it('a setting that a YC500 lacks causes no traffic and no message', async () => {
  const record = await page.plug(NAME);
  controls.clearLog(NAME);
  record.磁轴.防误触模式 = true;
  record.其他设置.reportRate = 500;
  await page.runPass(5);
  expect([controls.log(NAME), page.toasts]).toEqual([[], []]);
});

it('switching the LEDs off keeps the system that was chosen on the keyboard meanwhile', async () => {
  const record = await page.plug(NAME);
  controls.switch(NAME, 'system', 1);
  record.其他设置.LED.ledOff = true;
  await page.runPass();
  // The expected byte has to hold both changes at once: the system chosen on the keyboard and the
  // LED state from the record.
  const keyboard = simulator.device(NAME);
  expect(keyboard instanceof Yc500Keyboard && keyboard.optionBlock(0)[0]).toBe(0b1_0010);
});

it('a rapid trigger of 0.1 mm replaces the travel that was left from earlier', async () => {
  // Planted before the keyboard is plugged in, so that it is already there when the page connects.
  // The trigger of 0.1 has to turn the 4 into 0.
  table(2)[yc500Slot('KeyA')] = 4;
  await page.plug(NAME);
  page.select('KeyA');
  page.store.设置rt按下(0.1);
  await page.runPass();
  expect(table(2)[yc500Slot('KeyA')]).toBe(0);
});

it('a configuration takes the place of the travels, too, that another edition has set a moment ago', async () => {
  const record = await page.plug(NAME);
  const before = table(0)[yc500Slot('KeyQ')]!;
  // The first round applies the configuration to an unchanged table. In the second, the keyboard
  // differs by 5 from what that round left behind, so relying on the earlier state would leave
  // before + 5 in place.
  for (const travel of [before, before + 5]) {
    table(0)[yc500Slot('KeyQ')] = travel;
    enqueueKeyChange(record, '配置修改', []);
    await page.runPass();
  }
  expect(table(0)[yc500Slot('KeyQ')]).toBe(before);
});

it('the pages keep to tenths of a millimetre whatever version a YC500 reports', async () => {
  const { deviceType } = await page.plug(NAME);
  deviceType.version.usb = 0x500;
  expect([page.store.defaultStepForCurrentDevice, page.store.isSupportTopDeadZone()]).toEqual([0.1, false]);
  page.store.state_模拟测试.模拟测试_已开启 = true;
  await page.runPass();
  controls.press(NAME, yc500Slot('KeyA'), 1.5);
  await vi.advanceTimersByTimeAsync(100);
  expect(page.store.模拟测试数值).toBe(1.5);
});

it('half a pair shows as none, and is gone with the next change of its key', async () => {
  const record = await page.plug(NAME);
  // KeyA names KeyD as its partner, but KeyD doesn't refer back, so the page shows no pair. The
  // new travel for KeyA then clears its entry in table 7.
  table(7)[yc500Slot('KeyA')] = 7;
  table(9)[yc500Slot('KeyA')] = yc500Slot('KeyD');
  page.store.读取设备配置();
  await page.runPass();
  expect(record.磁轴.snapKeys).toEqual([]);
  page.setTravel('KeyA', 1.2);
  await page.runPass();
  expect(['KeyA', 'KeyD'].map((key) => table(7)[yc500Slot(key)])).toEqual([0, 0]);
});

it('a pair that is dissolved while it is written stays so when the profile key breaks in', async () => {
  await page.plug(NAME);
  // Not awaited: the pair is dissolved through its second key 100 ms after it was saved, while
  // syncing goes on. Filtering table 7 by Boolean keeps the entries other than 0, so an empty list
  // means that neither key is still bound.
  page.run();
  Object.assign(page.store.state_高级键_SnapKey, { 按键1: 'KeyM', 按键2: 'KeyD' });
  page.store.同步到设备_高级键_SnapKey();
  await vi.advanceTimersByTimeAsync(100);
  page.select('KeyD');
  page.store.恢复按键_键盘设置页();
  controls.switch(NAME, 'profile', 0);
  await vi.advanceTimersByTimeAsync(20_000);
  expect([page.store.高级键_当前绑定项, [...table(7)].filter(Boolean), page.toasts]).toEqual([[], [], []]);
});
