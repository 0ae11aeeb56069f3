/*
 * Drives key edits through the page's store against simulated keyboards, and checks that the
 * keyboard, the record and a restarted page agree afterwards. An edit is a `Step`, a function that
 * changes the store as a user would; it only queues a change, and the pass run after it carries
 * that change to the keyboard. The tables list named chains of steps, for a keyboard with magnetic
 * switches and for an ordinary one. All tests share a single simulated page, so each test plugs in
 * its keyboard before its first step. The later tests look at the raw bytes of the keyboard's
 * layers, where leftovers show that the page itself might not display.
 */
import '#tests/support/simulatedHid';

import { describe, expect, it } from 'vitest';
import { MouseKey } from '#keys/actionCodes';
import type { KeyConfig } from '#keys/keyConfigs';
import type { UiMacroEvent } from '#keys/macro';
import { keyMatrix } from '#protocol/common/keyMatrix';
import { keyIdentity } from '#store/keyData/identity';
import { enqueueKeyChange } from '#store/keyData/pendingChanges';
import { blankMacro } from '#store/macros';
import {
  cellOf,
  resolveQuickly,
  type SimulatedPage,
  simulatedPage,
  simulator,
} from '#tests/support/simulatedPage';

const page = simulatedPage();

type Step = (page: SimulatedPage) => void;

const fnPage =
  (step: Step): Step =>
  (on) => {
    on.store.isFnLayer = true;
    step(on);
    // Later steps work on the same page, and would edit the Fn layer too if the flag stayed set.
    on.store.isFnLayer = undefined;
  };

const remap =
  (key: string, to: string): Step =>
  (on) =>
    on.remap(key, to);

/**
 * The store's actions apply to the selected key, so the selection has to come before the step.
 */
const selected =
  (key: string, step: (store: SimulatedPage['store']) => unknown): Step =>
  ({ store, select }) => {
    select(key);
    step(store);
  };

/**
 * Selects one key as usual first, then widens the selection to three, so that one action changes
 * KeyA, KeyB and KeyC together.
 */
const several = (step: (store: SimulatedPage['store']) => unknown): Step =>
  selected('KeyA', (store) => {
    store.当前选中按键_多键 = ['KeyA', 'KeyB', 'KeyC'];
    step(store);
  });

/**
 * Fills three of the four actions and leaves the third empty, so a gap between used actions is
 * covered as well. The second action holds two keys and gets its own travels.
 */
const dks = selected('KeyA', (store) => {
  store.state_高级键_动态键程.array_组合键 = [['KeyB'], ['ShiftLeft', 'KeyC'], [], ['KeyD']];
  store.state_高级键_动态键程.array_动态行程[1] = [0, 1, 2, 3];
  store.同步到设备_高级键_dks_组合键();
});

const mt = selected('KeyA', (store) => {
  Object.assign(store.state_高级键_按住单击, { 按住组合键: ['KeyB'], 单击组合键: ['KeyC'], 按键时间: 300 });
  store.同步到设备_高级键_按住单击();
});

const tgl = selected('KeyA', (store) => {
  store.state_高级键_切换开关.组合键 = ['KeyB'];
  store.同步到设备_高级键_长按连点_TGL();
});

/**
 * Takes the second key first because `key1` is nearly always KeyA. `pair('KeyD')` followed by
 * `pair('KeyF')` thus moves KeyA to a new partner and leaves KeyD without one. No key is selected,
 * as both are named in the store's state.
 */
const pair =
  (key2: string, kind: 'SnapKey' | 'MDS' = 'SnapKey', key1 = 'KeyA'): Step =>
  ({ store }) => {
    Object.assign(store.state_高级键_SnapKey, { 按键1: key1, 按键2: key2 });
    store.同步到设备_高级键_SnapKey(kind);
  };

/**
 * Presses and releases KeyB with a delay in between, and repeats this three times, so events,
 * delay and loop count all have to survive the way to the keyboard and back.
 */
const macro = selected('KeyA', (store) => {
  const event: UiMacroEvent[] = [
    { type: 'keyboard', keyCode: 'KeyB', isDown: true },
    { type: 'delay', delay: 20 },
    { type: 'keyboard', keyCode: 'KeyB', isDown: false },
  ];
  store.currentSelectedMacro_键盘设置_宏设置 = { ...blankMacro(), id: 'm', loopTime: 3, event };
  store.设置改键('宏设置');
});

const restore = (key: string) => selected(key, (store) => store.恢复按键_键盘设置页());

/** Makes several changes without a pass between them. */
const atOnce =
  (...steps: Step[]): Step =>
  (on) => {
    for (const step of steps) step(on);
  };

const travel = (value: number) => several((store) => store.设置按下(value));

/** Changes the record in the same way as applying a saved configuration. */
const applied: Step = ({ store }) => {
  const record = store.getCurrentDevice();
  const { 所有改键信息, 所有Fn改键信息 } = record.KB改键设置;
  const key = (original: number): KeyConfig => ({
    type: 'combo',
    original,
    index: 0,
    skey: 0,
    key: 30,
    key2: 0,
  });
  // Entries pushed straight into the record queue nothing by themselves, so the two calls below
  // announce them, one for the base layer and one for the Fn layer. A keyboard without an Fn layer
  // skips that push.
  for (const layer of [所有改键信息[0], 所有Fn改键信息[0]]) layer?.configs.push(key(9), key(10));
  enqueueKeyChange(record, '配置修改', []);
  enqueueKeyChange(record, 'fn配置修改', []);
};

/**
 * A pass runs after every step of a case, so a later step meets a keyboard that already holds the
 * earlier ones. `atOnce` counts as a single step: in the case with a remap and a pair, the dynamic
 * keystroke is already written, while the other two changes wait in the queue together.
 */
const magneticCases: [name: string, ...steps: Step[]][] = [
  ['another key', remap('KeyA', 'KeyB')],
  ['a media key', remap('KeyA', 'AudioVolumeUp')],
  [
    'a mouse button',
    selected('KeyA', (store) => {
      store.改键_选中的鼠标按键 = MouseKey.Right;
      store.设置改键('鼠标按键');
    }),
  ],
  ['a macro', macro],
  ['a disabled key', selected('KeyA', (store) => store.禁用按键())],
  ['an Fn key', fnPage(remap('KeyA', 'KeyB'))],
  [
    'an Fn key without function',
    fnPage(remap('KeyA', 'KeyB')),
    fnPage(selected('KeyA', (store) => store.Fn层设置_清空功能())),
  ],
  ['travels of several keys', travel(1.5), several((store) => store.设置死区(0.2))],
  ['rapid trigger', several((store) => store.设置rt按下(0.25))],
  [
    'the travels of a rapid trigger that is off',
    several((store) => store.设置rt按下(0.25)),
    several((store) => store.设置RT(false)),
  ],
  [
    'a switch type',
    several((store) => {
      store.轴体设置_当前选中轴体 = '磁玉';
      store.保存轴体设置();
    }),
  ],
  ['a dynamic keystroke', dks],
  ['a dynamic keystroke on a remapped key', remap('KeyA', 'KeyE'), dks],
  ['hold and tap', mt],
  ['a toggle in place of a dynamic keystroke', dks, tgl],
  ['a pair', pair('KeyD')],
  ['a pair in place of a dynamic keystroke', travel(1.5), dks, pair('KeyD')],
  ['a pair that found another key', pair('KeyD'), pair('KeyF')],
  ['a remap in place of a dynamic keystroke', dks, remap('KeyA', 'KeyE')],
  ['travel in place of a dynamic keystroke', dks, selected('KeyA', (store) => store.设置按下(1.5))],
  ['travel of several keys, one of them dynamic', dks, travel(1.5)],
  ['an applied configuration', macro, selected('KeyB', (store) => store.禁用按键()), dks, applied],
  ['a remap and a pair in place of a dynamic keystroke', dks, atOnce(remap('KeyA', 'KeyE'), pair('KeyD'))],
  [
    'a pair with a dynamic keystroke, behind a change of its other key',
    dks,
    atOnce(
      selected('KeyD', (store) => store.设置按下(1.5)),
      pair('KeyA', 'SnapKey', 'KeyD'),
    ),
  ],
  ['a pair in place of a toggle that was never written', remap('KeyA', 'KeyE'), atOnce(tgl, pair('KeyD'))],
  ['a pair taken back at once', tgl, atOnce(pair('KeyD'), restore('KeyD'))],
  ['a pair that ends with a change of travel', pair('KeyD'), atOnce(travel(1.5), restore('KeyA'))],
];

/**
 * Leaves out travels, rapid trigger and dynamic keystrokes, and has the same shape as the table
 * above so that one test body can run both.
 */
const ordinaryCases: typeof magneticCases = [
  ['a pair', pair('KeyD')],
  ['a pair of the other kind', pair('KeyD', 'MDS')],
  ['a pair that found another key', pair('KeyD'), pair('KeyF')],
  ['hold and tap', mt],
  ['a remap in place of a pair', pair('KeyD'), remap('KeyD', 'KeyE')],
  ['a pair whose second key found another one', pair('KeyD'), pair('KeyD', 'SnapKey', 'KeyF')],
  ['a pair taken back at once', remap('KeyD', 'KeyE'), atOnce(pair('KeyD'), remap('KeyA', 'KeyB'))],
  ['an applied configuration', remap('KeyA', 'KeyB'), applied],
];

describe.each([
  ['magneticKeyboard', magneticCases],
  ['keyboard', ordinaryCases],
] as const)('%s has it after one pass, and shows the same after a new start', (kind, cases) => {
  it.each(cases)('%s', async (_name, ...steps) => {
    const record = await page.plug(kind);
    const before = page.shownKeys(record);
    for (const step of steps) {
      step(page);
      await page.runPass();
      // Neither a current change nor a backlog may be left after a pass; otherwise the next step
      // would start from a half-finished state.
      expect([record.按键修改动作, record.按键修改积压]).toEqual([undefined, []]);
    }
    const now = page.shownKeys(record);
    // Guards against a case whose steps do nothing: the comparisons after a restart would succeed
    // for it too.
    expect(now).not.toEqual(before);
    // What the page shows now may come from its own edits alone. Only a page that starts anew
    // proves that they were really stored, so both kinds of restart have to give the same result.
    expect(page.shownKeys(await page.restart(kind, true))).toEqual(now);
    expect(page.shownKeys(await page.restart(kind, false))).toEqual(now);
  });
});

it.each([
  ['a remap', remap('KeyA', 'KeyB')],
  ['a dynamic keystroke', dks],
  ['a pair', pair('KeyD')],
])('a restored key has nothing left of %s', async (_name, step) => {
  const record = await page.plug('magneticKeyboard');
  step(page);
  await page.runPass();
  page.select('KeyA');
  page.store.恢复按键_键盘设置页();
  await page.runPass();
  const now = page.shownKeys(record);
  expect([now.base, now.bindings]).toEqual([{}, new Set()]);
  expect(page.shownKeys(await page.restart('magneticKeyboard', false))).toEqual(now);
  // Reads the four bytes of KeyA in each of its four sub-layers. Only the first may hold
  // something, the key's own code 4; an action left in sub-layers 1 to 3 would still belong to the
  // key.
  const cells = [0, 1, 2, 3].map((subLayer) => cellOf('magneticKeyboard', 'KeyA', 0, subLayer));
  expect(cells).toEqual([
    [0, 0, 4, 0],
    [0, 0, 0, 0],
    [0, 0, 0, 0],
    [0, 0, 0, 0],
  ]);
});

it('a remap clears the further actions of a dynamic keystroke', async () => {
  await page.plug('magneticKeyboard');
  for (const step of [dks, remap('KeyA', 'KeyE')]) {
    step(page);
    await page.runPass();
  }
  // Sub-layer 0 is left out because it holds the remap itself. The other three have four bytes
  // each, which makes the 12 zeros expected below.
  const further = [1, 2, 3].flatMap((subLayer) => cellOf('magneticKeyboard', 'KeyA', 0, subLayer));
  expect(further).toEqual(Array(12).fill(0));
});

it('a pair, a hold/tap key or an Fn key that the keyboard has no name for is refused as a whole', async () => {
  const record = await page.plug('keyboard');
  const media = selected('AudioVolumeUp', (store) => store.同步到设备_高级键_按住单击());
  for (const step of [pair('AudioVolumeUp'), media, fnPage(remap('Numpad1', 'KeyB'))]) {
    step(page);
    // Allows four passes, so that retries can run out and the failure is reported.
    await page.runPass(4);
    // Emptying the list lets each round see its own messages only, and exactly one is expected.
    expect(page.toasts.splice(0)).toMatchObject([{ message: '写入失败' }]);
    expect(page.shownKeys(record)).toMatchObject({ base: {}, bindings: new Set() });
  }
  const keyboard = simulator.keyboard('keyboard');
  // KeyA does have a place on the keyboard, but it must not be written when its partner has none.
  // The whole layer therefore still equals the factory one.
  expect(keyboard.layer(0)).toEqual(keyboard.factoryLayer);
});

it('an applied configuration reaches light keys too, which whole layers leave out', async () => {
  const matrix = keyMatrix('29 04 0D.01.00.00');
  // A matrix of just three keys keeps the expected bytes short. The resolved protocol and the
  // simulated keyboard both get it, since they have to agree on the position of each key.
  page.open(async (device) => {
    const dev = await resolveQuickly(device);
    return dev && Object.assign(dev, { defaultMatrix: matrix });
  });
  const record = await page.plug('light keys', 'keyboard', { matrix, fnLayers: {} });
  for (const key of ['KeyA', 'LED_Mode']) {
    const identity = keyIdentity(key)!;
    const layers = [record.KB改键设置.所有改键信息, record.KB改键设置.所有Fn改键信息];
    // Destructuring takes the first layer of each list, so both keys are disabled on the base
    // layer and on the Fn layer.
    for (const [layer] of layers) layer?.configs.push({ type: 'forbidden', ...identity });
  }
  enqueueKeyChange(record, '配置修改', []);
  enqueueKeyChange(record, 'fn配置修改', []);
  await page.runPass();
  const board = simulator.keyboard('light keys');
  for (const layer of [board.layer(0), board.fnLayer(0, 0)]) {
    // Twelve bytes are three keys of four bytes. The first key has no entry and keeps its 0x29,
    // while KeyA and the light key after it are disabled and become zero.
    expect([...layer.subarray(0, 12)]).toEqual([0, 0, 0x29, 0, 0, 0, 0, 0, 0, 0, 0, 0]);
  }
});
