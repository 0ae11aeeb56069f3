/*
 * Runs whole scenarios against simulated mice of both families and checks three places: the
 * simulated mouse's memory, the record that the page shows, and local storage. A case plugs in a
 * mouse, changes the record or the mouse itself, lets passes run and compares the results. Changes
 * made directly on the mouse stand for its own keys or another computer, and replugging shows
 * which values outlast the connection. All cases share one page and fake time, so reports and
 * pauses elapse only when a case advances the clock. The side-effect import comes first, so that
 * its module is evaluated before the others.
 */
import '#tests/support/simulatedHid';

import { describe, expect, it, vi } from 'vitest';
import type { DJ } from '#devices/dj';
import type { RecoilStep } from '#devices/types';
import { MouseKey } from '#keys/actionCodes';
import { configToMatrix } from '#keys/keyConfigs';
import { Ch585Mouse } from '#simulator/devices/mice/ch585';
import { mouseModel } from '#simulator/devices/mice/models';
import { Pan1080Mouse } from '#simulator/devices/mice/pan1080';
import { recordKey } from '#store/devices';
import { baseLayer } from '#store/keyData/layers';
import { enqueueKeyChange } from '#store/keyData/pendingChanges';
import { readStoredKeyInfo } from '#store/keyData/storedKeys';
import { fillStorage } from '#tests/support/fullStorage';
import { bindMacro, plugMouse, remapButton } from '#tests/support/mice';
import {
  controls,
  fastForwardUntil,
  resolveQuickly,
  simulatedPage,
  simulator,
} from '#tests/support/simulatedPage';

const page = simulatedPage();

const { Back, Forward, Middle } = MouseKey;
/**
 * Button slots are positions in a profile's matrix, with 4 bytes each: the back button's cell
 * starts at byte 16. They are unrelated to macro slots, which are stored in the third byte of a
 * macro cell.
 */
const BACK_SLOT = 4;
const MIDDLE_SLOT = 2;

/**
 * Empties the list, so each call returns only the messages since the previous one. Loops over
 * several failures depend on this.
 */
const told = () => page.toasts.splice(0).map(({ message }) => message);
/**
 * Returns undefined if the record has no base layer, but an empty array if the layer was read and
 * has no remapped button. The cases rely on this difference.
 */
const shownCells = (record: DJ) => baseLayer(record)?.configs.map(configToMatrix);
const storedGuns = ({ deviceType }: DJ) => localStorage.getItem(`RecoilTables_${deviceType.id}`);
/**
 * Must run before the next pass if a key of the mouse was pressed: the report of that key needs
 * simulated time to arrive.
 */
const reportsArrive = () => vi.advanceTimersByTimeAsync(500);

/**
 * Changing the values alone sends nothing. The event tells the next pass which gun to write.
 */
function saveGun({ 鼠标设置 }: DJ, gunIndex: number, values: RecoilStep[]): void {
  鼠标设置.枪械信息[gunIndex] = { index: gunIndex, values };
  鼠标设置.state_同步枪械信息到设备 = { gunIndex, 事件: 'start_开始调用' };
}

/** Opens the recoil tab, and runs a pass that reads the recoil tables. */
async function openGuns(): Promise<void> {
  page.store.state_鼠标改键.当前选择鼠标功能 = '压枪';
  await page.runPass();
}

async function replug(name: string, model: string) {
  // Without this wait, the mouse could be back before the page has noticed that it was gone, and
  // nothing would be loaded again.
  controls.unplug(name);
  await fastForwardUntil(() => page.store.isNoActualDeviceConnected);
  return plugMouse(page, model);
}

const stage = (dpi: number) => ({ x: dpi, y: dpi, rgb: 0 });
/**
 * A step takes three bytes in the mouse's table: delay, x and y. Negative values wrap around, so
 * this one is stored as 10, 251, 7.
 */
const kick = [{ delay: 10, x: -5, y: 7 }];

// The second model of each family lacks recoil tables. Wireless cases use it: by radio, reading the tables takes long.
describe.each([
  ['MC01', 'MC05'],
  ['MP01', 'MP02'],
])('%s', (model, withoutRecoil) => {
  it('gets every changed setting, and nothing in an idle pass', async () => {
    const { name, record, commands } = await plugMouse(page, model);
    await page.runPass();
    // Plugging in has read everything already. A command here would mean that a value which was
    // merely read counts as changed.
    expect(commands()).toEqual([]);
    const ofCh585 = model === 'MC01';
    const changes = {
      scrollUpTime: 7,
      静默高度挡位: 0,
      直线修正: true,
      FPS: true,
      currentDpiIndex: 5,
      ...(ofCh585
        ? { 运动同步: true, 按键响应: 0, 真8K: true, CountDown: 30 }
        : { 波纹修正: true, XSensitivity: 80 }),
    };
    // One stage more than the mouse has: the list is cut to six before it's written, so 700
    // disappears. Index 5, chosen above, is the last one that remains.
    const stages = [100, 200, 300, 400, 500, 600, 700].map(stage);
    const sleepTime = { ...record.其他设置.sleepTime, time_24: 300, time_bt: 0 };
    Object.assign(record.鼠标设置, changes, { dpiList: stages });
    Object.assign(record.其他设置, { debounce: 2, reportRate: 250, sleepTime });
    Object.assign(record.light, { lightType: 'LightBreath', openLight: false });
    record.light.data.LightBreath!.亮度_value = 1;
    await page.runPass();
    // The comparison uses the record of a new connection, because the old record would contain the
    // changes even if none had been sent.
    expect(await replug(name, model)).toMatchObject({
      record: {
        鼠标设置: { ...changes, dpiList: stages.slice(0, 6) },
        其他设置: { debounce: 2, reportRate: 250, sleepTime },
        light: { lightType: 'LightBreath', openLight: false, data: { LightBreath: { 亮度_value: 1 } } },
      },
    });
    expect(told()).toEqual([]);
  });

  it('gives each profile the changes that were made on it before the switch', async () => {
    const { record, mouse } = await plugMouse(page, model);
    remapButton(page.store, Back, 'KeyA');
    record.其他设置.reportRate = 500;
    record.鼠标设置.dpiList[0] = stage(450);
    // No pass has run yet, so the three changes above still wait when the profile changes. They
    // belong to profile 0 and mustn't follow the switch.
    record.KB改键设置.当前按键层 = 1;
    remapButton(page.store, Back, 'KeyB');
    await page.runPass();
    // The second byte of a cell is the HID usage of the key: 4 for KeyA, 5 for KeyB. Profile 1
    // still has its own first stage of 800, not the 450 that was set on profile 0.
    expect([0, 1].map((profile) => [mouse.cell(BACK_SLOT, profile)[1], mouse.dpiValues(profile)[0]])).toEqual(
      [
        [4, 450],
        [5, 800],
      ],
    );
    // The mouse stores 1000 divided by the rate: code 1 is 1000 Hz, 2 is 500 Hz, 4 is 250 Hz.
    const shown = () => [
      mouse.profile,
      mouse.rateCode,
      record.其他设置.reportRate,
      record.鼠标设置.dpiList[0]?.x,
    ];
    expect(shown()).toEqual([1, 1, 1000, 800]);
    controls.switch(mouse.name, 'profile', 0);
    await reportsArrive();
    await page.runPass();
    expect(shown()).toEqual([0, 2, 500, 450]);
    expect(shownCells(record)).toEqual([[0, 4, 0, 0]]);
  });

  it.each(['usb', '24g', 'bt'] as const)(
    'follows its keys over %s and writes none of them back',
    async (connect) => {
      const { record, mouse } = await plugMouse(page, withoutRecoil, connect);
      controls.switch(mouse.name, 'dpi', 4);
      controls.switch(mouse.name, 'rate', 2);
      controls.switch(mouse.name, 'light', 3);
      record.其他设置.debounce = 9;
      // The stages are written together with the index of the current one. If the index from the
      // mouse's key weren't taken over first, this change would send the old index and undo the
      // key press.
      record.鼠标设置.dpiList[0] = stage(450);
      await page.runPass();
      expect([mouse.dpiOf().stage, mouse.rateCode, mouse.dpiValues()[0]]).toEqual([4, 4, 450]);
      expect(record).toMatchObject({
        鼠标设置: { currentDpiIndex: 4 },
        其他设置: { reportRate: 250, debounce: 9 },
        light: { lightType: 'LightNeon' },
      });
    },
  );

  it('keeps a rate and a light that aren’t known here until others are chosen', async () => {
    const { record, mouse } = await plugMouse(page, withoutRecoil);
    // Each family keeps the light type in a different place, hence the two ways to read it.
    const held = () => [
      mouse.rateCode,
      mouse instanceof Ch585Mouse ? mouse.light[1] : mouse instanceof Pan1080Mouse && mouse.block[24],
    ];
    // Position 7 gives the rate code 128 (1 << 7), which matches no rate that the record can show.
    controls.switch(mouse.name, 'rate', 7);
    controls.switch(mouse.name, 'light', 12);
    await reportsArrive();
    await page.runPass();
    // Changes the neighbours of the unknown values. Writing these must carry 128 and 12 along
    // instead of replacing them with something known.
    record.其他设置.debounce = 9;
    record.light.openLight = !record.light.openLight;
    await page.runPass(2);
    expect(held()).toEqual([128, 12]);
    for (const [reportRate, lightType, expected] of [
      [1000, 'LightBreath', [1, 2]],
      [125, 'LightOff', [8, 0]],
    ] as const) {
      record.其他设置.reportRate = reportRate;
      record.light.lightType = lightType;
      await page.runPass();
      expect(held()).toEqual(expected);
    }
  });

  it('tells what became of a change, and takes a refused one back', async () => {
    const { record, mouse } = await plugMouse(page, model);
    await openGuns();
    bindMacro(page.store, Back, 'KeyA');
    saveGun(record, 1, kick);
    await page.runPass();
    expect(told()).toEqual(['保存成功', '保存成功']);
    // A string is a snapshot: later changes to the record can't alter it, so it can be compared
    // after each refused change.
    const state = () =>
      JSON.stringify([record.KB改键设置, record.鼠标设置, record.其他设置, storedGuns(record)]);
    const before = [state(), readStoredKeyInfo(record.deviceType.id!)];
    for (const change of [
      () => remapButton(page.store, Back, 'KeyB'),
      () => saveGun(record, 1, []),
      () => Object.assign(record.其他设置, { reportRate: 125 }),
      () => Object.assign(record.鼠标设置, { currentDpiIndex: 0 }),
      () => Object.assign(record.KB改键设置, { 当前按键层: 2 }),
    ]) {
      // Each change fails until the passes give up on it. Then the mouse accepts commands again,
      // and one more pass shows that nothing is sent late and that the failure is reported just
      // once.
      mouse.failSends = Number.POSITIVE_INFINITY;
      change();
      await page.runPass(3);
      mouse.failSends = 0;
      await page.runPass();
      expect(told(), String(change)).toEqual(['写入失败']);
      expect([state(), readStoredKeyInfo(record.deviceType.id!)]).toEqual(before);
    }
  });

  it('keeps the macros that it only knows by their slots', async () => {
    const { record, mouse } = await plugMouse(page, model);
    // Written straight into the mouse, so the page has no events for these macros from its own
    // edits. Two buttons share macro 0, and profile 3 plays macro 1.
    mouse.macro(0).set([1, 0, 29, 138]);
    for (const slot of [BACK_SLOT, MIDDLE_SLOT]) mouse.matrix().set([9, 0, 0, 0], 4 * slot);
    mouse.matrix(3).set([9, 0, 1, 0], 4 * BACK_SLOT);
    page.store.读取设备配置();
    await page.runPass();
    bindMacro(page.store, Forward, 'KeyA');
    await page.runPass();
    bindMacro(page.store, Forward, 'KeyB');
    // An edit without buttons must not displace the one queued just before it.
    enqueueKeyChange(record, '配置修改', []);
    await page.runPass();
    // The macro of the back button needs a new slot: the middle button still plays the old one.
    bindMacro(page.store, Back, 'KeyC');
    await page.runPass();
    // Macros 0 and 1 are in use, so the forward button gets 2, and keeps it when its macro is
    // replaced. The back button can't overwrite 0, which the middle button still plays, and moves
    // to 3. The third byte of each macro is the usage of its key: 29 is the original, 5 is KeyB, 6
    // is KeyC.
    expect([MIDDLE_SLOT, 3, BACK_SLOT].map((slot) => mouse.cell(slot)[2])).toEqual([0, 2, 3]);
    expect([0, 2, 3].map((macro) => mouse.macro(macro)[2])).toEqual([29, 5, 6]);
  });

  it('writes a gun before the key that plays it, and keeps tables that could not be read', async () => {
    const { name, record, mouse, commands } = await plugMouse(page, model);
    await openGuns();
    commands();
    saveGun(record, 2, kick);
    saveGun(record, 15, kick);
    remapButton(page.store, Back, 'KeyA');
    // One failed send ends the pass after a single command. Storage must still be empty then, as
    // it may only contain tables that have reached the mouse.
    mouse.failSends = 1;
    await page.runPass();
    expect([commands().length, storedGuns(record)], 'amid the write').toEqual([1, null]);
    await page.runPass();
    expect([...mouse.recoilTable(2).subarray(0, 4), mouse.cell(BACK_SLOT)[1]]).toEqual([10, 251, 7, 0, 4]);
    const stored = storedGuns(record);
    mouse.dropReplies = 6;
    record.鼠标设置.读取所有枪械信息事件 = 'start_开始调用';
    await page.runPass();
    expect([told().at(-1), storedGuns(record)]).toEqual(['读取失败', stored]);
    expect(record.鼠标设置.枪械信息[15]?.values).toEqual(kick);
    // With the table erased in the mouse, only the stored copy can still supply this gun after the
    // replug.
    mouse.recoilTable(15).fill(0);
    // No pass runs between this change and the unplugging, so it's lost and has to be reported as
    // failed.
    saveGun(record, 3, kick);
    expect((await replug(name, model)).record.鼠标设置.枪械信息[15]?.values, 'from storage').toEqual(kick);
    expect(told(), 'of the gun that was never sent').toEqual(['写入失败']);
  });

  it('keeps what was set on another computer', async () => {
    const { name, record, mouse } = await plugMouse(page, model);
    await openGuns();
    bindMacro(page.store, Back, 'KeyA');
    saveGun(record, 1, [...kick, ...kick]);
    await page.runPass();
    mouse.macro(1).set([1, 0, 29, 138]);
    mouse.matrix().set([9, 0, 1, 0], 4 * MIDDLE_SLOT);
    // Byte 3 is the delay of the second step, since the first step fills bytes 0 to 2.
    mouse.recoilTable(1)[3] = 99;
    mouse.recoilTable(2)[0] = 99;

    const again = (await replug(name, model)).record;
    page.store.state_鼠标改键.压枪键.压枪键索引 = 2;
    await openGuns();
    expect(again.鼠标设置.枪械信息[2]?.values, 'of the gun that is edited').toMatchObject([{ delay: 99 }]);
    bindMacro(page.store, Forward, 'KeyB');
    // Only the first step differs from what was saved before. The second still says 10 here, but
    // the mouse has 99 by now, and that must win: the table then starts with 20, 0, 0, 99.
    saveGun(again, 1, [{ delay: 20, x: 0, y: 0 }, ...kick]);
    await page.runPass();
    const slots = [BACK_SLOT, MIDDLE_SLOT, 3].map((slot) => mouse.cell(slot)[2]);
    expect([slots, mouse.macro(1)[2], [...mouse.recoilTable(1).subarray(0, 4)]]).toEqual([
      [0, 1, 2],
      29,
      [20, 0, 0, 99],
    ]);
    expect([shownCells(again)?.length, again.鼠标设置.枪械信息[1]?.values[1]?.delay]).toEqual([3, 99]);
  });

  // While the recoil tab is open, the tables are read again and show the new delay of 9. On
  // another tab they aren't read, so the old ones must vanish rather than look current.
  it.each([
    ['压枪', [9]],
    ['组合键', undefined],
  ] as const)('read anew on the tab %s, shows no gun as it was before', async (tab, delays) => {
    const { record, mouse } = await plugMouse(page, model, '24g');
    await openGuns();
    page.store.state_鼠标改键.当前选择鼠标功能 = tab;
    mouse.recoilTable(2)[0] = 9;
    page.store.读取设备配置();
    page.run();
    await fastForwardUntil(() => record.读取设备状态事件 === 'none_调用结束');
    expect(record.鼠标设置.枪械信息[2]?.values.map(({ delay }) => delay)).toEqual(delays);
  });

  // The mouse returns just the action, which could also be a key combination. The name of the
  // function has to come from the stored copy.
  it('knows a function again whose action looks like a combination', async () => {
    const { name } = await plugMouse(page, model);
    const { store } = page;
    store.state_鼠标改键.当前选择的鼠标按键 = Back;
    store.改键_选中的特殊按键 = '放大';
    store.state_鼠标改键.设置改键('功能键');
    await page.runPass();
    const { record } = await replug(name, model);
    await page.runPass();
    expect(baseLayer(record)?.configs).toMatchObject([{ type: 'ConfigFunction', key: '放大' }]);
  });

  it('works with a full local storage', async () => {
    fillStorage();
    const { record, mouse } = await plugMouse(page, model);
    await openGuns();
    saveGun(record, 1, kick);
    remapButton(page.store, Back, 'KeyA');
    await page.runPass();
    // Storage that refuses a copy mustn't make the write count as failed: both the gun and the
    // button have reached the mouse.
    expect([told().includes('写入失败'), mouse.recoilTable(1)[0], mouse.cell(BACK_SLOT)[1]]).toEqual([
      false,
      10,
      4,
    ]);
  });

  it('that is busy for half a second after its reset is shown as it is', async () => {
    const { record, mouse } = await plugMouse(page, withoutRecoil);
    mouse.habits = { resetTime: 500, repeatsReply: true };
    page.store.恢复出厂设置();
    await page.runPass(3);
    const { dpiList } = record.鼠标设置;
    expect(dpiList.map(({ x }) => x)).toEqual(mouse.dpiValues().slice(0, 6));
  });

  it('that is silent after a reset is asked again, and gets no defaults', async () => {
    const { record, mouse, commands } = await plugMouse(page, model);
    remapButton(page.store, Back, 'KeyA');
    await openGuns();
    saveGun(record, 1, kick);
    controls.reset(mouse.name);
    mouse.dropReplies = Number.POSITIVE_INFINITY;
    commands();
    await reportsArrive();
    await page.runPass(2);
    // The old values are gone because of the reset, and nothing takes their place while the mouse
    // is silent. Empty is correct here, defaults would be a guess.
    expect([baseLayer(record), record.鼠标设置.枪械信息, record.鼠标设置.dpiList]).toEqual([
      undefined,
      [],
      [],
    ]);
    expect([readStoredKeyInfo(record.deviceType.id!).configs, storedGuns(record)]).toEqual([[], null]);
    mouse.dropReplies = 0;
    await page.runPass(3);
    expect([shownCells(record), record.鼠标设置.枪械信息.length, record.鼠标设置.dpiList.length]).toEqual([
      [],
      16,
      6,
    ]);
    // Only codes from 128 up may appear: the mouse is to be asked for its values, not given any.
    expect(commands().filter(([code = 0]) => code < 128)).toEqual([]);
  });
});

it.each(['MC05', 'MP02'])(
  '%s takes no setting between its own profile key and the new profile',
  async (model) => {
    const { record, mouse } = await plugMouse(page, model, '24g');
    page.run();
    const isLocked = () => record.按键层切换事件 !== 'none_调用结束';
    controls.switch(mouse.name, 'profile', 1);
    // The switch stays locked from the key press until the new profile is known. A setting changed
    // in between couldn't be assigned to the right profile.
    await fastForwardUntil(isLocked);
    expect(record.KB改键设置.当前按键层).toBe(0);
    await fastForwardUntil(() => !isLocked());
    expect(record.KB改键设置.当前按键层).toBe(1);
  },
);

it.each(['MC05', 'MP02'])(
  '%s keeps the DPI stages of a profile that its own key brings late',
  async (model) => {
    const name = `late${model}`;
    const record = await page.plug(name, 'modelMouse', { model, bringsStagesLate: true });
    record.鼠标设置.dpiList[0] = stage(450);
    await page.runPass();
    page.run();
    controls.switch(name, 'profile', 1);
    await fastForwardUntil(
      () => record.KB改键设置.当前按键层 === 1 && record.按键层切换事件 === 'none_调用结束',
    );
    // All stages are written at once. If the page still held those of profile 0, this change would
    // also bring their 450 into profile 1, where 800 belongs.
    record.鼠标设置.dpiList[1] = stage(950);
    await vi.advanceTimersByTimeAsync(3000);
    expect(simulator.mouse(name).dpiValues(1).slice(0, 2)).toEqual([800, 950]);
  },
);

it('follows its profile key without a name on the event interface, but not that of another with its IDs', async () => {
  const record = await page.plug('nameless', 'modelMouse', { model: 'MC05', hidesEventName: true });
  controls.switch('nameless', 'profile', 1);
  await reportsArrive();
  await page.runPass();
  expect(record.KB改键设置.当前按键层).toBe(1);
  await page.plug('named', 'modelMouse', { model: 'MC05' });
  // Counted after the second mouse is connected, so that any further command must result from its
  // profile key.
  const commands = simulator.device('nameless').log.length;
  controls.switch('named', 'profile', 1);
  await reportsArrive();
  await page.runPass();
  expect(simulator.device('nameless').log).toHaveLength(commands);
});

it('refuses a macro when all 50 slots are played, and a button that has no slot', async () => {
  const { record, mouse } = await plugMouse(page, 'MP58');
  const slots = [1, 2, 3, 4, 5, 6, 7, 8];
  // Puts eight macros into each profile from 1 on: macro 49 goes to profile 7 (1 + 6), into the
  // second of the slots. Profile 0 stays empty, so it must show no button after both refusals.
  for (let macro = 0; macro < 50; macro++)
    mouse.matrix(1 + (macro >> 3)).set([9, 0, macro, 0], 4 * slots[macro & 7]!);
  page.store.读取设备配置();
  await page.runPass();
  bindMacro(page.store, Middle, 'KeyA');
  remapButton(page.store, MouseKey.PageUp, 'KeyA');
  await page.runPass(3);
  expect([told(), shownCells(record)]).toEqual([['写入失败', '写入失败'], []]);
});

it('restores a button and leaves its twin in another slot alone', async () => {
  const { record, mouse } = await plugMouse(page, 'MP53');
  // The same button also has slot 11, which gets a key of its own here. Changing and restoring the
  // button must affect slot 6 alone.
  mouse.matrix().set([0, 0, 9, 0], 4 * 11);
  page.store.读取设备配置();
  await page.runPass();
  remapButton(page.store, MouseKey.Right, 'KeyA');
  enqueueKeyChange(record, '配置修改', []);
  await page.runPass();
  expect(mouse.cell(6)).toEqual([0, 4, 0, 0]);
  page.store.state_鼠标改键.当前选择的鼠标按键 = MouseKey.Right;
  page.store.state_鼠标改键.恢复改键();
  await page.runPass();
  expect([mouse.cell(6), mouse.cell(11), shownCells(record)]).toEqual([
    [1, 0, 241, 0],
    [0, 0, 9, 0],
    [[0, 0, 9, 0]],
  ]);
});

it('mends both profiles when the profile key comes just before the command for one button', async () => {
  const { mouse, dev } = await plugMouse(page, 'MC04');
  const write = dev.setKeyConfigSimple.bind(dev);
  vi.spyOn(dev, 'setKeyConfigSimple').mockImplementationOnce((...change) => {
    // The key is pressed after the page has chosen its command for profile 0, but before that
    // command reaches the mouse. Profile 0 must still get its change, and profile 2 must end up
    // with its default back button.
    controls.switch(mouse.name, 'profile', 2);
    return write(...change);
  });
  remapButton(page.store, Back, 'KeyA');
  await page.runPass(2);
  expect([mouse.cell(BACK_SLOT, 0), mouse.cell(BACK_SLOT, 2)]).toEqual([
    [0, 4, 0, 0],
    [1, 0, 243, 0],
  ]);
});

it('forgets what it stored of a café mouse that has reset itself', async () => {
  const { name, mouse } = await plugMouse(page, 'MP39');
  remapButton(page.store, Back, 'KeyA');
  await page.runPass();
  mouse.factoryReset();
  Object.assign(mouse, { cafeReset: true });
  expect(shownCells((await replug(name, 'MP39')).record)).toEqual([]);
});

it('keeps the macros of a café mouse whose answer about a reset is lost', async () => {
  const { record, dev } = await plugMouse(page, 'MP39');
  // Narrows the type, as only this family has the method that is spied on below.
  if (dev.type !== 'mousePan1080') throw new Error('MP39 is of the wrong family');
  bindMacro(page.store, Back, 'KeyA');
  await page.runPass();
  const ask = vi.spyOn(dev, 'getWangBaReset').mockResolvedValueOnce(undefined);
  record.KB改键设置.当前按键层 = 1;
  await page.runPass();
  expect(ask).toHaveBeenCalledOnce();
  // The mouse can't report macro events, so the stored copy is the only one. A missing answer must
  // not be taken for a reset, which would delete it.
  const stored = readStoredKeyInfo(record.deviceType.id ?? 0)?.configs.find(({ profile }) => profile === 0);
  expect(stored?.configs).toMatchObject([{ macro: { length: 4 } }]);
});

it.each([
  ['application', 'usb', () => page.store.恢复出厂设置()],
  ['keys of a wired mouse', 'usb', (name: string) => controls.reset(name)],
  ['keys of a mouse behind a receiver', '24g', (name: string) => controls.reset(name)],
] as const)(
  'a countdown that cannot be read outlasts a replug, but not a reset by the %s',
  async (_, connect, reset) => {
    const { name, record, mouse } = await plugMouse(page, 'MP10', connect);
    record.鼠标设置.CountDown = 30;
    await page.runPass();
    expect(mouse).toMatchObject({ countdown: 30 });
    reset(mouse.name);
    await reportsArrive();
    await page.runPass(2);
    expect([record.鼠标设置.CountDown, mouse]).toMatchObject([10, { countdown: 10 }]);
    record.鼠标设置.CountDown = 30;
    await page.runPass();
    expect(mouse).toMatchObject({ countdown: 30 });
    controls.unplug(name);
    await fastForwardUntil(() => page.store.isNoActualDeviceConnected);
    const again = (await plugMouse(page, 'MP10', connect)).record;
    expect(again.鼠标设置.CountDown).toBe(30);
    // 10 is also the value after a reset. If the page assumed that default after a replug, this
    // would look unchanged, and the mouse would stay at 30.
    again.鼠标设置.CountDown = 10;
    await page.runPass();
    expect(mouse).toMatchObject({ countdown: 10 });
  },
);

it('keeps its countdown and macros when the keyboard behind the same receiver is reset', {
  timeout: 30_000,
}, async () => {
  // Read only one layer of the keyboard: by radio, all of them take minutes.
  page.open((device) => resolveQuickly(Object.assign(device, { layer: 1 })));
  const mouse = new Pan1080Mouse({ name: 'beside', id: mouseModel('MP10')!.id });
  page.run();
  await page.plug('receiver', 'receiver', { mouse, hasScreen: false });
  const record = page.store.getCurrentDeviceList().find(({ deviceType }) => deviceType.id === mouse.id)!;
  // Macros are bound on the device that is currently selected, so the mouse has to be chosen
  // instead of the keyboard.
  await page.store.handleSwitchDevice(recordKey(record));
  record.鼠标设置.CountDown = 30;
  bindMacro(page.store, Back, 'KeyA');
  await vi.advanceTimersByTimeAsync(10_000);
  controls.reset('receiverKeyboard');
  await vi.advanceTimersByTimeAsync(60_000);
  expect([mouse.countdown, record.鼠标设置.CountDown]).toEqual([30, 30]);
  expect(baseLayer(record)?.configs).toMatchObject([{ macro: { length: 4 } }]);
});

// The first model receives both flags, Bluetooth before 2.4 GHz, and its record keeps the 1. The
// other receives no command, and its record returns to 0.
it.each([
  ['MC54', [1, 0], 1],
  ['MC04', [], 0],
])('%s clears the pairings %j', async (model, cleared, shown) => {
  const { record, mouse } = await plugMouse(page, model);
  record.鼠标设置.设置清除绑定信息 = { ENABLE_BT: 1, ENABLE_24G: 0 };
  await page.runPass();
  expect(mouse instanceof Ch585Mouse && mouse.clearedPairings).toEqual(cleared);
  expect(record.鼠标设置.设置清除绑定信息.ENABLE_BT).toBe(shown);
});
