/*
 * Saves key layers of a simulated magnetic keyboard as configurations, writes them back, and
 * compares the keyboard's memory with what it held before. A typical test edits keys through the
 * page's store, lets passes carry the edits to the device, saves, resets the keyboard and applies
 * the saved id. The record and the message reader are shared by the helpers and set up anew before
 * each test; a test that restarts the page has to take over the new record. Later tests skip the
 * saving and apply stored works that come from other models, ordinary switches or hostile input.
 */
import '#tests/support/simulatedHid';

import { beforeEach, expect, it, vi } from 'vitest';
import { deepClone } from '#base/equality';
import { sleep } from '#base/waiting';
import type { DJ } from '#devices/dj';
import { MouseKey } from '#keys/actionCodes';
import { matrixToConfigs, ownAction } from '#keys/keyConfigs';
import { loadProfile } from '#profiles/families';
import { ordinaryKeyboard } from '#simulator/devices/boards';
import { recordKey } from '#store/devices';
import { keyIdentity } from '#store/keyData/identity';
import { blankMacro } from '#store/macros';
import { testIotDb } from '#tests/support/cloud';
import { fastForward } from '#tests/support/deviceClass';
import {
  cellOf,
  fastForwardUntil,
  simulatedPage,
  simulator,
  slotOf,
  travelOf,
} from '#tests/support/simulatedPage';
import { hostilePayloads, listenToMessages, storeWork } from '#tests/support/works';
import { MacroLibrary } from '#works/macroLibrary';

const page = simulatedPage();
const name = 'magneticKeyboard';

/**
 * Has to be assigned again after a restart or a change made elsewhere, because those helpers
 * return the record that the page uses from then on.
 */
let record: DJ;
let messages: () => string[];
beforeEach(async () => {
  await fastForward(testIotDb());
  messages = listenToMessages();
  record = await page.plug(name);
});

/**
 * Selects the key first, because most of the store's setters take no key and act on the selected
 * one. The single pass afterwards carries the edit to the keyboard; what the edit returns is
 * ignored.
 */
async function change(key: string, edit: (store: typeof page.store) => unknown): Promise<void> {
  page.select(key);
  edit(page.store);
  await page.runPass();
}

/**
 * Starts the save without awaiting it, because the save itself waits for a layer read that a pass
 * has to serve. Awaiting it at once would hang: the request must first reach its start state, then
 * the pass runs, and then the save can finish. The first call of the message reader discards what
 * earlier steps reported.
 */
async function trySaving(isFn = false): Promise<string[]> {
  messages();
  const saving = page.store.handleSaveConfig('Game', isFn);
  await fastForwardUntil(() => record.layerReadRequest.事件 === 'start_开始调用');
  await page.runPass();
  await fastForward(saving);
  return messages();
}

/**
 * Demands exactly one message, so a save that succeeds but also reports an error fails here. The
 * returned id is the one that the store holds after the save, in the form that apply takes.
 */
async function save(isFn: boolean): Promise<string> {
  expect(await trySaving(isFn)).toEqual(['success: 保存配置成功']);
  return page.store.localConfigId;
}

/**
 * A write may need more than one pass, for example when the keyboard refuses it. The started flag
 * has to be down again after success and after failure alike, or the page would go on showing a
 * write in progress.
 */
async function apply(id: string, passes = 1): Promise<string[]> {
  messages();
  await fastForward(page.store.handleWriteConfig(id));
  await page.runPass(passes);
  expect(page.store.isWriteConfigStarted).toBe(false);
  return messages();
}

/**
 * The restart gives the page a fresh record, so that values remembered from before the reset can't
 * pass for what the keyboard now holds.
 */
async function reset(): Promise<void> {
  simulator.keyboard(name).factoryReset();
  record = await page.restart(name, false);
}

/** Codes of the switch tables to compare: 0 to 3 and 6 for travels, 4 and 5 for advanced keys, 7 modes, 9 partners. */
const switchTables = {
  KeyQ: [0, 1, 2, 3, 6, 7],
  KeyA: [4, 7],
  KeyS: [5, 7],
  KeyT: [7],
  KeyZ: [0, 7, 9],
  KeyX: [0, 7, 9],
};

/**
 * Takes a snapshot by copying the bytes into plain arrays, so later writes to the simulated
 * keyboard don't alter it. The profile selects the layers and switch tables; the Fn layer and the
 * macro are read from fixed places.
 */
function memory(profile = 0) {
  const board = simulator.keyboard(name);
  const entry = (key: string, code: number) => {
    const table = board.switches?.table(code, profile) ?? new Uint8Array();
    // A table holds 128 slots of equal width. With 256 bytes the width is 2, so slot 10 covers
    // bytes 20 and 21. A missing table gives width 0 and an empty entry.
    const width = table.length / 128;
    return [...table.subarray(slotOf(key) * width, (slotOf(key) + 1) * width)];
  };
  return {
    layers: [0, 1, 2, 3].map((subLayer) => [...board.layer(profile, subLayer)]),
    fn: [...board.fnLayer(0, 0)],
    macro: [...board.macro(0)],
    stages: [...(board.switches?.table(10, profile) ?? [])],
    switches: Object.entries(switchTables).map(([key, codes]) => codes.map((code) => entry(key, code))),
  };
}

// Sets up one key of each kind, so that the comparison covers remaps, a disabled key, a macro,
// travels, advanced keys and a pair.
it('a saved layer and Fn layer bring the same bytes back into a keyboard that was reset', async () => {
  await change('KeyB', () => page.remap('KeyB', 'AudioVolumeUp'));
  await change('KeyC', (store) => store.禁用按键());
  await change('KeyM', (store) => {
    const event = [
      { type: 'keyboard', keyCode: 'KeyB', isDown: true },
      { type: 'delay', delay: 200 },
      { type: 'keyboard', keyCode: 'KeyB', isDown: false },
    ] as const;
    // The events are spread into a new array because the constant is a readonly tuple.
    store.currentSelectedMacro_键盘设置_宏设置 = { ...blankMacro(), id: 'm', loopTime: 3, event: [...event] };
    store.设置改键('宏设置');
  });
  await change('KeyQ', (store) => [
    store.设置按下(1.25),
    store.设置死区(0.2),
    store.设置rt按下(0.4),
    store.设置rt抬起(0.5),
  ]);
  await change('KeyA', (store) => {
    store.state_高级键_动态键程.array_组合键 = [['KeyB'], [], ['AudioVolumeUp'], ['KeyA']];
    store.state_高级键_动态键程.array_动态行程 = [
      [1, 0, 0, 0],
      [0, 0, 0, 0],
      [0, 1, 2, 3],
      [0, 0, 0, 1],
    ];
    store.同步到设备_高级键_dks_组合键();
  });
  await change('KeyS', (store) => {
    Object.assign(store.state_高级键_按住单击, {
      按住组合键: ['ShiftLeft'],
      单击组合键: ['KeyS'],
      按键时间: 300,
    });
    store.同步到设备_高级键_按住单击();
  });
  await change('KeyT', (store) => {
    store.state_高级键_切换开关.组合键 = ['KeyW'];
    store.同步到设备_高级键_长按连点_TGL();
  });
  // KeyZ gets a travel of its own before it is paired, so the travel table and the partner table
  // both have something to restore for the same key.
  await change('KeyZ', (store) => store.设置按下(0.7));
  await change('KeyZ', (store) => {
    Object.assign(store.state_高级键_SnapKey, { 按键1: 'KeyZ', 按键2: 'KeyX' });
    store.同步到设备_高级键_SnapKey('SnapKey');
  });
  // From here on edits go to the Fn layer. KeyB now has two actions, volume up on the base layer
  // and KeyN here, so mixing up the layers would show.
  page.store.isFnLayer = true;
  await change('KeyB', () => page.remap('KeyB', 'KeyN'));
  // Both are taken before the saves, so a save that changed the keyboard or the record would show
  // up in the comparisons below.
  const [held, shown] = [memory(), page.shownKeys(record)];
  const [base, fn] = [await save(false), await save(true)];

  await reset();
  const factory = memory();
  expect(await apply(fn)).toEqual(['success: 写入成功']);
  // Applying the Fn layer alone may change nothing else: everything but the Fn bytes has to equal
  // the factory state.
  expect(memory()).toEqual({ ...factory, fn: held.fn });
  // The travel of 1.25 would read 125 here. The factory value 200 shows that the saved Fn layer
  // brought no travels along.
  expect(travelOf(name, 'KeyQ')).toBe(200);
  expect(record.磁轴.snapKeys).toEqual([]);

  expect(await apply(base)).toEqual(['success: 写入成功']);
  expect(memory()).toEqual(held);
  expect(page.shownKeys(record)).toMatchObject({ base: shown.base, fn: shown.fn, bindings: shown.bindings });
  // Guards against a comparison of two empty records, which would match as well.
  expect(Object.keys(page.shownKeys(record).base)).toHaveLength(3);
});

// Writes the binding through the protocol instead of the store, then restarts, so that the record
// has to learn it from the keyboard's own bytes.
it('an advanced key that is bound to its own action is saved with it', async () => {
  const key = keyIdentity('KeyS')!;
  const keyboard = page.keyboard(record);
  await fastForward(keyboard.setKeyConfigSimple(ownAction(key), 0, 1));
  await fastForward(keyboard.setMagnetismInfoSimple({ ...key, mode: 'normal', option: 'mt', mt_time: 300 }));
  record = await page.restart(name, false);
  const shown = page.shownKeys(record).bindings;
  const id = await save(false);

  await reset();
  await apply(id);
  // A cell has four bytes, and a key with its own action carries its code in the third. Both
  // sublayers must hold it after the write, including sublayer 1, which was set explicitly.
  const own = [0, 0, key.original, 0];
  expect([0, 1].map((subLayer) => cellOf(name, 'KeyS', 0, subLayer))).toEqual([own, own]);
  expect(page.shownKeys(record).bindings).toEqual(shown);
});

// Layer 1 is current while layer 0 is the one to share, so saving the current layer by mistake
// would lose the remap of KeyB.
it('the clicked layer is saved, and is applied to the current one', async () => {
  await change('KeyB', () => page.remap('KeyB', 'KeyN'));
  page.store.板载 = 1;
  await page.runPass();
  page.store.layerToShare = 0;
  await apply(await save(false));
  expect(cellOf(name, 'KeyB', 1)).toEqual(cellOf(name, 'KeyB', 0));
  // Layer 2 was left alone, so this rules out that layers 0 and 1 match merely because neither was
  // changed.
  expect(cellOf(name, 'KeyB', 1)).not.toEqual(cellOf(name, 'KeyB', 2));
});

// Layer 1 gets a travel, then layer 0 is made current and the page restarts. The new record
// therefore starts without the travels of layer 1, and the save has to fetch them.
it('a layer that was never on show is read for saving, and is not saved without its travels', async () => {
  page.store.板载 = 1;
  await page.runPass();
  await change('KeyQ', (store) => store.设置按下(1.25));
  page.store.板载 = 0;
  await page.runPass();
  record = await page.restart(name, false);
  page.store.layerToShare = 1;
  // Assign a macro. To find a free macro slot, this reads the ordinary keys of all layers, but no travels.
  await change('KeyB', () => page.bindMacro('KeyB', 'KeyX'));
  const device = simulator.device(name);
  // In the first round each frame is lost, in the second just those that begin with 138. The
  // second round still has to fail, although other reads get through: a partly read layer must not
  // be saved.
  for (const isLost of [() => true, (frame: Uint8Array) => frame[0] === 138]) {
    device.intercept = (frame, execute) => (isLost(frame) ? 'lost' : execute());
    expect(await trySaving()).toEqual(['error: 保存失败']);
  }
  device.intercept = undefined;
  expect(await trySaving()).toEqual(['success: 保存配置成功']);
  await apply(page.store.localConfigId);
  // Profile 0 must still be the current one after the save of layer 1, and the travel 1.25 saved
  // from there arrives in it as 125.
  expect([await fastForward(page.keyboard(record).getCurrentProfile()), travelOf(name, 'KeyQ')]).toEqual([
    0, 125,
  ]);
});

it('a layer full of macros, which takes more than a minute by radio, is saved at the first try', async () => {
  page.run();
  const keyboard = page.keyboard(record);
  // Bound before the spy is installed, so that the delayed version calls the real method and not
  // itself.
  const read = keyboard.getKeyConfig.bind(keyboard);
  // Delays just the first read, by 100 seconds of simulated time. A time limit of a minute on the
  // save would turn the expected success into an error.
  vi.spyOn(keyboard, 'getKeyConfig').mockImplementationOnce(async (...layer) => {
    await sleep(100_000);
    return read(...layer);
  });
  page.store.layerToShare = 1;
  await fastForward(page.store.handleSaveConfig('Game', false));
  expect(messages()).toEqual(['success: 保存配置成功']);
});

it('beside another keyboard of the model, a layer that was never on show is read for saving', async () => {
  page.run();
  const keyboard = await page.plug('keyboard');
  const other = await page.plug('other', 'bluetoothKeyboard', { ...ordinaryKeyboard, magnetic: false });
  // Makes each keyboard current in turn and waits until its key task is idle. The one plugged
  // first comes last and stays current, so the save concerns it.
  for (const next of [other, keyboard]) {
    await page.store.handleSwitchDevice(recordKey(next));
    await fastForwardUntil(() => !next.按键修改动作);
  }
  page.store.layerToShare = 1;
  await fastForward(page.store.handleSaveConfig('Game', false));
  expect(messages()).toEqual(['success: 保存配置成功']);
});

// Mixes entries that fit with ones that don't: an unknown type, a missing key, travels out of
// range and a key paired with itself. The write has to succeed with what remains, instead of
// failing as a whole.
it('of a configuration from elsewhere all that fits is written, within the limits of the model', async () => {
  const [a, b, d, e] = ['KeyA', 'KeyB', 'KeyD', 'KeyE'].map((key) => ({
    original: keyIdentity(key)?.original,
  }));
  const { id } = await storeWork('config:acme', {
    reportRate: 123,
    value: [
      { type: 'combo', ...b, key: 30 },
      { type: 'forbidden', original: 0x0d_01_00_00 },
      { type: 'forbidden', original: MouseKey.Back },
      { type: 'explode', ...a },
      { type: 'ConfigMacro', ...d, macro: [{ type: 'keyboard', action: 'down', value: 4 }] },
    ],
    magnetismModes: [
      { option: 'normal', ...a, travel: 1e9, liftTravel: -4, 轴体: '磁玉' },
      { option: 'normal', ...b },
      { option: 'snap', ...d, bindKeyOriginal: d?.original },
      { option: 'dks', ...e, triggerModes: [1, 2, 3, 4] },
    ],
    configValuesForAllSonProfiles: [
      [],
      [{ type: 'ConfigMacro', ...e, macro: [] }],
      [{ type: 'combo', ...e, key: 4 }],
    ],
  });
  const { reportRate } = record.其他设置;
  expect(await apply(id)).toEqual(['success: 写入成功']);
  // KeyB takes its new code 30. The travel of 1e9 on KeyA is cut to 370, and KeyB, whose entry
  // names no travel, gets 200.
  expect([cellOf(name, 'KeyB'), travelOf(name, 'KeyA'), travelOf(name, 'KeyB')]).toEqual([
    [0, 0, 30, 0],
    370,
    200,
  ]);
  expect(memory().macro.slice(0, 4)).toEqual([1, 0, 4, 129]);
  // The sublayer lists put an empty macro on row 1 and code 4 on row 2, and there is no list for
  // row 3. Just row 2 ends up with a code.
  expect([0, 1, 2, 3].map((row) => cellOf(name, 'KeyE', 0, row)[2])).toEqual([0, 0, 4, 0]);
  const setting = (key: string) => record.磁轴.所有按键.find(({ 按键 }) => 按键 === key);
  // The lift travel of -4 is raised to 0.1, the switch type from the work is not taken over, and
  // the missing rapid trigger value becomes 0.
  expect(setting('KeyA')).toMatchObject({ 轴体: '高特', 行程设置: { 行程抬起: 0.1 }, rt按下: 0 });
  // Of the trigger modes 1, 2, 3 and 4 just the 3 survives, because row 2 is the one row of KeyE
  // that has an action.
  expect(setting('KeyE')?.行程设置).toMatchObject({
    修改按键: [0, 0, 3, 0].map((first) => ({ 动态行程: [first, 0, 0, 0] })),
  });
  // The pair of KeyD with itself leaves no entry, and the report rate of 123 in the work doesn't
  // touch the record.
  expect([record.磁轴.snapKeys, record.其他设置.reportRate]).toEqual([[], reportRate]);
});

it('a pair of ordinary switches becomes one of magnetic switches, if the keyboard has both keys', async () => {
  const value = ['KeyF', 'KeyG', 'KeyH', 'Numpad1'].map((key, at) => {
    const { original } = keyIdentity(key)!;
    // The shift numbers the keys 0, 0, 1, 1, which pairs KeyF with KeyG and KeyH with Numpad1.
    return { type: 'ConfigSnap', original, number: at >> 1, keyCode: original };
  });
  const { layers } = memory();
  await apply((await storeWork('config', { value })).id);
  // The pairs go into the switch tables, so the key cells must stay as they were.
  expect(memory().layers).toEqual(layers);
  const modes = simulator.keyboard(name).switches!.table(7);
  // The mask drops the top bit of the mode. KeyF and KeyG get mode 7; KeyH stays at 0, because a
  // pair with one absent key is left out whole.
  expect(['KeyF', 'KeyG', 'KeyH'].map((key) => modes[slotOf(key)]! & 127)).toEqual([7, 7, 0]);
});

// In the first cell the codes 41 and 224 stand side by side and the time of 200 appears as 20. The
// second cell has the form of a plain key, with a single code in the third byte.
it.each([
  ['stays one where the keyboard offers it', true, [24, 41, 224, 20]],
  ['becomes a plain key where it could not be edited', undefined, [0, 0, 57, 0]],
])('a hold/tap key of ordinary switches %s', async (_, isVD6602, cell) => {
  const ordinary = await page.plug('keyboard');
  await fastForward(page.store.handleSwitchDevice(recordKey(ordinary)));
  await page.runPass(2);
  ordinary.deviceType.other = { ...ordinary.deviceType.other, isVD6602 };
  const key = { ...keyIdentity('CapsLock'), type: 'ConfigMT', keyCode: 41, keyCode2: 224, time: 200 };
  await apply((await storeWork('config', { value: [key] })).id);
  expect(cellOf('keyboard', 'CapsLock')).toEqual(cell);
});

// The change is made outside this page, so the save must hold what the keyboard has and not what
// the page remembered.
it.each([
  ['a layer', false],
  ['an Fn layer', true],
])('%s is saved as another computer has set it', async (_, isFn) => {
  record = await page.changeElsewhere(name, () => {
    page.store.isFnLayer = isFn;
    page.remap('KeyC', 'KeyY');
  });
  // The memory is read before the save, in the order of the array, and serves as the expected
  // state after the reset.
  const [{ layers, fn }, id] = [memory(), await save(isFn)];
  await reset();
  await apply(id);
  expect(isFn ? memory().fn : memory().layers).toEqual(isFn ? fn : layers);
});

it('a layer takes the place of the travels, too, that another edition has set a moment ago', async () => {
  const id = await save(false);
  // Changes the simulated table behind the page's back, at two bytes for each slot. The record
  // still holds the saved travel, so a write that skipped values equal to the record would leave
  // the 50 in place.
  simulator.keyboard(name).switches!.table(0)[2 * slotOf('KeyQ')] = 50;
  await apply(id);
  expect(travelOf(name, 'KeyQ')).toBe(200);
});

it('an Fn layer takes the place of the whole one, with what another computer has set there', async () => {
  const onFnLayer = (key: string, to: string) => {
    page.store.isFnLayer = true;
    page.remap(key, to);
  };
  await change('KeyB', () => onFnLayer('KeyB', 'KeyN'));
  const [{ fn }, id] = [memory(), await save(true)];
  // KeyC is changed after the save, so the saved layer doesn't mention it. Applying has to remove
  // that change, not just restore KeyB.
  record = await page.changeElsewhere(name, () => onFnLayer('KeyC', 'KeyY'));
  expect(await apply(id)).toEqual(['success: 写入成功']);
  expect(memory().fn).toEqual(fn);
});

it.each(['fn', 'mac'] as const)(
  'of the Fn layer "%s" of another model, only changes are laid over, and none on a system key',
  async (system) => {
    const { base, deviceId: id, ...layers } = (await loadProfile('S87_A'))!;
    const [B, C, F1, G] = ['KeyB', 'KeyC', 'F1', 'KeyG'].map((key) => keyIdentity(key)!);
    record.deviceType.other = { ...record.deviceType.other, forceSystemKey: ['KeyG'] };
    const macro = [4, 4].map((value, at) => ({ type: 'keyboard', action: at ? 'up' : 'down', value }));
    const layer = matrixToConfigs(base, layers[system], 'keyboard');
    const press = (key: object) => ({ type: 'combo', ...key, skey: 0, key: 29, key2: 0 });
    // Starts from the other model's own layer and takes out three keys. KeyB returns with a
    // combination and KeyC with a macro, while F1 stays missing, which counts as a change too.
    const value = [
      ...layer.filter(({ original }) => ![B, C, F1].some((key) => key?.original === original)),
      ...[B, G].map((key) => press(key!)),
      { type: 'ConfigMacro', ...C, macro, macroType: 'repeat_times', repeatCount: 1 },
    ];
    const deviceType = { id, name: 'vd5088S87_A' };
    const work = await storeWork('config', { fn: true, value, deviceType });
    // Differs from the other model's layer just by KeyG, which is a forced system key here.
    // Nothing is left to write, so this one is expected to fail.
    const vain = await storeWork('config', { fn: true, value: [...layer, press(G!)], deviceType });
    const expected = memory().fn;
    // Replaces the four bytes of one key in the expected layer: slot 10 would cover bytes 40 to
    // 43.
    const put = (key: string, cell: number[]) =>
      expected.splice(4 * slotOf(key, simulator.keyboard(name).factoryLayer), 4, ...cell);
    put('KeyB', [0, 0, 29, 0]);
    put('KeyC', [9, 0, 0, 0]);
    // F1 was left out of the work, so it falls back to its own code. KeyG gets no such line,
    // because its cell must stay untouched.
    put('F1', [0, 0, F1!.original, 0]);
    expect(await apply(vain.id)).toEqual(['error: 写入失败']);
    expect(await apply(work.id)).toEqual(['success: 写入成功']);
    expect(memory().fn).toEqual(expected);
  },
);

// Sends keep failing during all three passes, so repeating the write can't rescue it.
it('a write that the keyboard refuses is no success, and the keys on show are those that it has', async () => {
  const { id } = await storeWork('config', { value: [{ type: 'forbidden', original: 4 }] });
  const before = page.shownKeys(record);
  simulator.device(name).failSends = Number.POSITIVE_INFINITY;
  expect(await apply(id, 3)).toEqual(['error: 写入失败']);
  simulator.device(name).failSends = 0;
  // These passes run with sends working again. A refused change that was still waiting would now
  // reach the keyboard and show.
  await page.runPass(2);
  expect(page.shownKeys(record)).toEqual(before);
});

it('a library full of hostile works leaves store, record and keyboard as they were', async () => {
  await change('KeyB', () => page.remap('KeyB', 'KeyN'));
  // The clone is needed because the record and the macro list are live objects. Without it, the
  // state before and after would be the same objects and would match whatever happened.
  const state = () => deepClone([page.store.宏列表, localStorage.getItem('ALL_MACROS'), record, memory()]);
  const before = state();
  await storeWork('macro', { id: 'no events' });
  for (const payload of hostilePayloads()) {
    // Each payload is stored as a macro too, so the macro sync at the end meets the same hostile
    // data as the write.
    await storeWork('macro', payload);
    expect(await apply((await storeWork('config', payload)).id)).toEqual(['error: 写入失败']);
  }
  await fastForward(MacroLibrary.syncIotDbMacrosToLocalStorage(page.store));
  expect(state()).toEqual(before);
}, 30_000);
