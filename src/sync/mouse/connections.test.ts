/*
 * Checks that a mouse keeps its macros, settings and light colours when it moves between USB, a
 * receiver and Bluetooth, and that two mice of one model aren't confused. The tests share one
 * simulated page. They typically plug a receiver, reach the mouse with `moveTo`, change the
 * current record, wait with `written`, and then compare the record with the memory of the
 * simulated mouse. Connections have separate records, so the current one has to be fetched again
 * after a move.
 */
import '#tests/support/simulatedHid';

import { expect, it, vi } from 'vitest';
import { deviceManager } from '#devices/deviceManager';
import type { DJ } from '#devices/dj';
import type { LightTypeName } from '#devices/types';
import { MouseKey } from '#keys/actionCodes';
import { lacksEvents } from '#keys/keyConfigs';
import { recordKey } from '#store/devices';
import { baseLayer } from '#store/keyData/layers';
import { enqueueKeyChange } from '#store/keyData/pendingChanges';
import { changeEffect, chooseEffect } from '#store/light/zones';
import { changeConnection, changesOfConnection, moveTo } from '#tests/support/connections';
import { bindMacro, remapButton } from '#tests/support/mice';
import { controls, fastForwardUntil, simulatedPage, simulator } from '#tests/support/simulatedPage';

const page = simulatedPage();
const { Back, Forward, Middle } = MouseKey;

/** Waits until all changes are written. By radio, a macro takes seconds. */
async function written(): Promise<void> {
  // The first wait covers the key changes. The fixed time after it lets the running page write the
  // other settings.
  await fastForwardUntil(() => page.store.getCurrentDevice().按键修改动作 === undefined);
  await vi.advanceTimersByTimeAsync(3000);
}

it.each(['MC05', 'MP02'].flatMap((model) => changesOfConnection.map((way) => [model, ...way] as const)))(
  '%s, used by %s, then by %s, then again as before',
  { timeout: 60_000 },
  async (model, first, second) => {
    controls.plug(`desk ${model}`, 'modelMouse', { model, connect: '24g' });
    // The mouse behind a simulated receiver has the receiver's name with `Mouse` appended. Its
    // cable and its Bluetooth connection are plugged by names derived from this one.
    const name = `desk ${model}Mouse`;
    const mouse = simulator.mouse(name);
    controls.plug(`${name}Bluetooth`);
    // PAN1080 mice can't report macro events, so the application has to keep them.
    const expectEvents = () =>
      model === 'MP02' &&
      expect(baseLayer(page.store.getCurrentDevice())?.configs.filter(lacksEvents)).toEqual([]);
    page.run();
    await moveTo(page, name, first);
    // Drops the messages of the first move, so that the check at the end covers what follows.
    page.toasts.length = 0;
    bindMacro(page.store, Back, 'KeyA');
    await written();

    await moveTo(page, name, second);
    const there = page.store.getCurrentDevice();
    expectEvents();
    bindMacro(page.store, Forward, 'KeyB');
    there.其他设置.sleepTime.time_24 = 480;
    there.鼠标设置.dpiList[0] = { x: 450, y: 450, rgb: 0 };
    await written();

    await moveTo(page, name, first);
    const record = page.store.getCurrentDevice();
    const { 其他设置, 鼠标设置 } = record;
    expectEvents();
    // Both values were written over the second connection, so this record can't know them from its
    // own writes.
    expect([其他设置.sleepTime.time_24, 鼠标设置.dpiList[0]?.x]).toEqual([480, 450]);
    bindMacro(page.store, Middle, 'KeyC');
    其他设置.sleepTime.time_bt = 540;
    鼠标设置.dpiList[1] = { x: 950, y: 950, rgb: 0 };
    await written();
    // Cells 4, 3 and 2 belong to Back, Forward and Middle. The third byte of a cell is the macro's
    // slot, and the third byte of the macro is its first key: 4, 5 and 6 are the HID codes of A, B
    // and C. A slot that was given out twice would show the same key twice.
    const played = [4, 3, 2].map((slot) => mouse.macro(mouse.cell(slot)[2]!)[2]);
    expect([played, mouse.dpiValues().slice(0, 2)]).toEqual([
      [4, 5, 6],
      [450, 950],
    ]);
    expect(page.toasts.every(({ type }) => type === 'success')).toBe(true);
  },
);

/** Assigns a macro, changes the mouse elsewhere while it sleeps for minutes, and then assigns a second macro. */
async function changeElsewhere(model: string, change: (mouse: ReturnType<typeof simulator.mouse>) => void) {
  controls.plug(`desk ${model}`, 'modelMouse', { model, connect: '24g' });
  const name = `desk ${model}Mouse`;
  const mouse = simulator.mouse(name);
  page.run();
  await moveTo(page, name, '24g');
  const record = page.store.getCurrentDevice();
  bindMacro(page.store, Back, 'KeyA');
  await written();
  controls.sleep(name);
  await vi.advanceTimersByTimeAsync(310_000);
  // This goes straight into the simulated memory while the mouse sleeps, so the page has sent
  // nothing that would tell it of the change.
  change(mouse);
  controls.sleep(name, false);
  await fastForwardUntil(() => !record.isSleep);
  // The second macro needs a free slot, so the page has to notice which ones were taken in the
  // meantime.
  bindMacro(page.store, Forward, 'KeyB');
  await written();
  return { record, mouse };
}

it.each(['MC05', 'MP02'])(
  '%s keeps what another computer has set while it was away',
  { timeout: 30_000 },
  async (model) => {
    const { mouse } = await changeElsewhere(model, (away) => {
      away.macro(1).set([1, 0, 29, 138]);
      // Cells have four bytes, so offset 8 is cell 2, which now plays slot 1. Back already uses
      // slot 0. If the page relied on its old layers, it would put the macro for Forward into slot
      // 1 and overwrite the 29.
      away.matrix().set([9, 0, 1, 0], 4 * 2);
    });
    expect([4, 3, 2].map((slot) => mouse.macro(mouse.cell(slot)[2]!)[2])).toEqual([4, 5, 29]);
  },
);

it('shows a macro that another computer has put in the place of one of its own', {
  timeout: 30_000,
}, async () => {
  // Slot 0 holds the macro of Back. The button's cell stays the same, so just the events can
  // reveal the change.
  const { record } = await changeElsewhere('MC05', (away) => away.macro(0).set([1, 0, 29, 138]));
  record.layerReadRequest.事件 = 'start_开始调用';
  await fastForwardUntil(() => record.layerReadRequest.事件 === 'none_调用结束');
  const back = baseLayer(record)?.configs.find(({ original }) => original === Back);
  expect(back?.type === 'ConfigMacro' && back.macro[0]).toMatchObject({ value: 29 });
});

it('shows the recoil tables that were set by another connection', { timeout: 30_000 }, async () => {
  const name = 'desk MC01Mouse';
  controls.plug('desk MC01', 'modelMouse', { model: 'MC01', connect: '24g' });
  page.run();
  await moveTo(page, name, '24g');
  await moveTo(page, name, 'usb');
  const { 鼠标设置 } = page.store.getCurrentDevice();
  // The tables are loaded once this function is selected, so the test waits for them before it
  // edits the first one.
  page.store.state_鼠标改键.当前选择鼠标功能 = '压枪';
  await fastForwardUntil(() => 鼠标设置.枪械信息.length > 0);
  const values = [{ delay: 10, x: 1, y: 1 }];
  Object.assign(鼠标设置.枪械信息[0]!, { values });
  鼠标设置.state_同步枪械信息到设备.事件 = 'start_开始调用';
  await written();
  await moveTo(page, name, '24g');
  // The receiver's record must show the table that was saved over USB.
  expect(page.store.getCurrentDevice().鼠标设置.枪械信息[0]).toEqual({ index: 0, values });
});

it.each(['MC05', 'MP02'])(
  '%s shows the colour that each light effect was last given over any connection',
  { timeout: 30_000 },
  async (model) => {
    const name = `desk ${model}Mouse`;
    controls.plug(`desk ${model}`, 'modelMouse', { model, connect: '24g' });
    page.run();
    const give = async (effect: LightTypeName, color_value: number) => {
      const record = page.store.getCurrentDevice();
      chooseEffect(record, 'light', effect);
      changeEffect(record, 'light', { color_type: '单色', color_value });
      await written();
    };
    const colours = () => {
      const { LightBreath, LightWave, LightAlwaysOn } = page.store.getCurrentDevice().light.data;
      return [LightBreath, LightWave, LightAlwaysOn].map((effect) => effect?.color_value);
    };
    await moveTo(page, name, '24g');
    chooseEffect(page.store.getCurrentDevice(), 'light', 'LightWave');
    await written();
    await moveTo(page, name, 'usb');
    // LightAlwaysOn hasn't been given a colour yet, so it shows red. This is the starting point
    // for the 3 that it gets below.
    expect(colours()[2]).toBe(0xff0000);
    await give('LightBreath', 1);
    await give('LightWave', 2);
    await give('LightAlwaysOn', 3);
    await moveTo(page, name, '24g');
    expect(colours()).toEqual([1, 2, 3]);
    await give('LightBreath', 4);
    await give('LightWave', 5);
    await moveTo(page, name, 'usb');
    // Breath and wave were changed by radio to 4 and 5. LightAlwaysOn keeps the 3 that it was
    // given over USB.
    expect(colours()).toEqual([4, 5, 3]);
  },
);

it.each(['MC05', 'MP02'])('%s keeps its light colours beside and after another one', async (model) => {
  const mine = await page.plug('one', 'modelMouse', { model });
  const other = await page.plug('other', 'modelMouse', { model });
  page.run();
  // The index serves as the colour: 0 for the first mouse and 1 for the second. The 0 also shows
  // whether a valid colour is mistaken for a missing one.
  for (const [color_value, mouse] of [mine, other].entries()) {
    await page.store.handleSwitchDevice(recordKey(mouse));
    chooseEffect(mouse, 'light', 'LightBreath');
    changeEffect(mouse, 'light', { color_type: '单色', color_value });
    await written();
    // With another effect in use, the colour of LightBreath has to survive a new reading of the
    // mouse in the record.
    chooseEffect(mouse, 'light', 'LightWave');
    await written();
  }
  const colourAfterReading = async () => {
    await page.store.handleSwitchDevice(recordKey(mine));
    page.store.读取设备配置();
    await written();
    return mine.light.data.LightBreath?.color_value;
  };
  expect(await colourAfterReading()).toBe(0);
  // The colour is checked again with the other mouse offline, since its 1 must not be taken over
  // then either.
  controls.unplug('other');
  await fastForwardUntil(() => !other.isOnline);
  expect(await colourAfterReading()).toBe(0);
});

it.each(['MC05', 'MP02'])(
  '%s keeps its light colours when its own button changes the effect',
  async (model) => {
    const { light } = await page.plug('desk', 'modelMouse', { model });
    page.run();
    for (const [color_value, effect] of (['LightBreath', 'LightWave'] as const).entries()) {
      chooseEffect(page.store.getCurrentDevice(), 'light', effect);
      changeEffect(page.store.getCurrentDevice(), 'light', { color_type: '单色', color_value });
      await written();
    }
    await page.plug('other', 'modelMouse', { model });
    for (const effect of [2, 4]) {
      // The effect changes at the mouse, not on the page. The record has to follow to LightWave
      // and still hold colour 0 for LightBreath.
      controls.switch('desk', 'light', effect);
      await written();
    }
    expect([light.lightType, light.data.LightBreath?.color_value]).toEqual(['LightWave', 0]);
  },
);

it('two mice of one model, each on its own connection, keep their macros and rates apart', {
  timeout: 30_000,
}, async () => {
  controls.plug('desk MP02', 'modelMouse', { model: 'MP02', connect: '24g' });
  controls.plug('other MP02', 'modelMouse', { model: 'MP02' });
  const names = ['desk MP02Mouse', 'other MP02'];
  page.run();
  await deviceManager.autoConnect();
  // Wait until both records are listed and neither is still being initialised, because the list is
  // read once below.
  await fastForwardUntil(
    () => page.store.getCurrentDeviceList().length === 2 && page.store.初始化设备列表.length === 0,
  );
  const records = page.store.getCurrentDeviceList();
  const use = async (record: DJ) => {
    await page.store.handleSwitchDevice(recordKey(record));
    await written();
  };
  const enter = async (record: DJ, profile: number) => {
    record.KB改键设置.当前按键层 = profile;
    await written();
  };
  for (const [at, record] of records.entries()) {
    await use(record);
    bindMacro(page.store, Back, ['KeyA', 'KeyB'][at]!);
    // The rate is set in profile 1, and the mouse then returns to profile 0. Entering profile 1
    // again at the end shows whose rate was remembered.
    await enter(record, 1);
    record.其他设置.reportRate = [125, 500][at]!;
    await written();
    await enter(record, 0);
  }
  const played = () => names.map((name) => simulator.mouse(name).macro(0)[2]);
  // Both mice have their macro in slot 0, but the order of the records may differ from that of
  // `names`. So the codes are sorted for the comparison with [4, 5], and the unsorted list serves
  // to show that nothing has moved.
  const before = played();
  for (const record of records) {
    await use(record);
    // This type of change concerns the whole layer, so a layer mixed up with that of the other
    // mouse would be written here.
    enqueueKeyChange(record, '配置修改', []);
    await written();
  }
  expect([before.toSorted(), played()]).toEqual([[4, 5], before]);

  // Let the wireless mouse fall asleep: from then on, it could be the same mouse as the wired one.
  const wired = records.findIndex(({ deviceType }) => deviceType.connect === 'usb');
  await use(records[wired]!);
  await vi.advanceTimersByTimeAsync(10_000);
  controls.sleep(names[0]!);
  await written();
  await enter(records[wired]!, 1);
  // The wired mouse must get its own rate for profile 1, not that of the sleeping one.
  expect(records[wired]!.其他设置.reportRate).toBe([125, 500][wired]);
});

/**
 * Changes one button and one setting, so that both kinds of change are waiting.
 */
const setUp = (key: string, seconds: number) => {
  remapButton(page.store, Back, key);
  page.store.getCurrentDevice().其他设置.sleepTime.time_24 = seconds;
};

it.each([
  ['changes', 'MC05', () => setUp('KeyA', 720)],
  ['a reset', 'MP02', () => page.store.恢复出厂设置()],
])(
  '%s that wait when the cable comes are told of, and undo nothing later',
  { timeout: 30_000 },
  async (_, model, ask) => {
    const name = `desk ${model}Mouse`;
    controls.plug(`desk ${model}`, 'modelMouse', { model, connect: '24g' });
    page.run();
    await moveTo(page, name, '24g');
    const told = () => page.toasts.splice(0).map(({ message }) => message);
    ask();
    // There is no `written` before this move, so the request is still waiting when the cable
    // comes.
    await moveTo(page, name, 'usb');
    expect(told()).toEqual(['写入失败']);
    setUp('KeyB', 480);
    await written();
    await moveTo(page, name, '24g');
    // Back on the receiver, the only message is the success of the second set-up. A replay of the
    // old request would bring back 720 or KeyA, or reset the mouse.
    expect(told()).toEqual(['保存成功']);
    const { sleepTime } = page.store.getCurrentDevice().其他设置;
    expect([sleepTime.time_24, simulator.mouse(name).cell(4)]).toEqual([480, [0, 5, 0, 0]]);
  },
);

it('keeps a report rate that is chosen before the receiver notices that its mouse has gone', async () => {
  controls.plug('desk MP02', 'modelMouse', { model: 'MP02', connect: '24g' });
  const name = 'desk MP02Mouse';
  page.run();
  await moveTo(page, name, '24g');
  const wireless = page.store.getCurrentDevice();
  // The cable is plugged without `moveTo`, so the wireless record is still listed beside the wired
  // one.
  controls.plug(name);
  await deviceManager.autoConnect();
  await fastForwardUntil(
    () => page.store.getCurrentDeviceList().length === 2 && page.store.初始化设备列表.length === 0,
  );
  const wired = page.store.getCurrentDeviceList().find((record) => record !== wireless)!;
  await page.store.handleSwitchDevice(recordKey(wired));
  wired.其他设置.reportRate = 125;
  await fastForwardUntil(() => simulator.mouse(name).rateCode === 8);
  // Leaving profile 0 and returning to it makes the page apply the rate that it remembers for that
  // profile, which must be the new 125.
  for (const profile of [1, 0]) {
    wired.KB改键设置.当前按键层 = profile;
    await written();
  }
  expect([wired.其他设置.reportRate, simulator.mouse(name).rateCode]).toEqual([125, 8]);
});

it('keeps the rates of its other profiles when a button is changed at once after a move', async () => {
  controls.plug('desk MP02', 'modelMouse', { model: 'MP02', connect: '24g' });
  const name = 'desk MP02Mouse';
  controls.plug(`${name}Bluetooth`);
  page.run();
  await moveTo(page, name, 'bt');
  // This Bluetooth record is filled before the rate changes by radio, so what it remembers for
  // profile 0 becomes outdated.
  const record = page.store.getCurrentDevice();
  await moveTo(page, name, '24g');
  const relayed = page.store.getCurrentDevice();
  relayed.其他设置.reportRate = 125;
  await written();
  relayed.KB改键设置.当前按键层 = 1;
  await written();
  await changeConnection(name, 'bt');
  await fastForwardUntil(() => !record.isSleep);
  await page.store.handleSwitchDevice(recordKey(record));
  // The button is changed without waiting for `written` after the move, so the change meets a
  // record that may not be refreshed yet.
  remapButton(page.store, Back, 'KeyA');
  await written();
  record.KB改键设置.当前按键层 = 0;
  await written();
  // Back in profile 0, the record and the mouse must both have the rate that was set by radio.
  // Code 8 stands for 125 Hz here.
  expect([record.其他设置.reportRate, simulator.mouse(name).rateCode]).toEqual([125, 8]);
});
