/*
 * Runs the store's remap and restore operations against a fixture keyboard. A test selects keys
 * and picks an action through store fields, calls the operation, then compares the layers, the
 * switch settings and the queued changes. Refusals show as toasts, which are collected from the
 * message bus, or as a queue that stays empty. Most operations here clear the single selection
 * when they succeed, so repeated calls select the key again.
 */
import { afterEach, beforeEach, describe, expect, it } from 'vitest';
import type { DeviceModelOptions } from '#devices/types';
import { MouseKey } from '#keys/actionCodes';
import type { DksSetting } from '#keys/magnetism';
import { messageBus, type ToastMessage } from '#services/streams';
import { type KeyboardFixture, keyboardFixture } from '#tests/support/testStore';
import { blankMacro } from './macros';

const toasts: ToastMessage[] = [];
const collect = (toast: ToastMessage) => void toasts.push(toast);
beforeEach(() => messageBus.subscribe(collect));
afterEach(() => {
  // Needs the same function that was subscribed. The array is then emptied in place, because
  // `collect` keeps pushing to this very one.
  messageBus.unsubscribe(collect);
  toasts.length = 0;
});

const dks: DksSetting = { type: 'DKS', 触发点行程: 1, 修改按键: [] };
/**
 * Shares one `dks` object between keys, so a test can tell by reference whether a binding was left
 * alone.
 */
const bindDks = ({ setting }: KeyboardFixture, key: string) => {
  const record = setting(key);
  if (record) Object.assign(record, { 轴体: '磁玉', 行程设置: dks });
};

describe('remapping', () => {
  // Its single step and its loop count return in the expected configuration: x 5 becomes a
  // `mouse_move` with dx 5 and a delay of 1, and `loopTime` 3 becomes `repeatCount` 3.
  const macro = { ...blankMacro(), id: 'm', loopTime: 3, event: [{ type: 'position' as const, x: 5, y: 0 }] };

  it.each([
    ['组合键', { 改键_组合键列表_全局: ['KeyB'] }, { type: 'combo', skey: 5, key: 0, key2: 0 }],
    ['功能键', { 改键_选中的特殊按键: '静音' }, { type: 'ConfigFunction', key: '静音' }],
    ['鼠标按键', { 改键_选中的鼠标按键: MouseKey.Right }, { type: 'ConfigMouse', key: MouseKey.Right }],
    [
      '宏设置',
      { currentSelectedMacro_键盘设置_宏设置: macro },
      {
        type: 'ConfigMacro',
        macro: [
          { type: 'mouse_move', dx: 5, dy: 0 },
          { type: 'delay', value: 1 },
        ],
        macroType: 'repeat_times',
        repeatCount: 3,
      },
    ],
  ] as const)('%s gives the selected key the picked action', (kind, picked, config) => {
    for (const isFnLayer of [undefined, true]) {
      const fixture = keyboardFixture();
      const { store, base, fn, posted } = fixture;
      store.isFnLayer = isFnLayer;
      store.当前选中按键_单键 = 'KeyA';
      store.设置改键(kind);
      // Nothing has been picked yet, so applying the action must not queue a change.
      expect(posted()).toEqual([]);

      Object.assign(store, picked);
      store.设置改键(kind);
      // The flag chooses which layer must contain the configuration. The next line proves that the
      // other layer stayed empty.
      expect([base(), fn()][isFnLayer ? 1 : 0]).toEqual([{ ...config, original: 4, index: 0 }]);
      expect([base(), fn()][isFnLayer ? 0 : 1]).toEqual([]);
      expect(posted()).toEqual([[isFnLayer ? 'fn键' : '改键', ['KeyA']]]);
      expect(store.当前选中按键_单键).toBeNull();
    }
  });

  it('ends a binding of that very key, in one change', () => {
    const fixture = keyboardFixture(['Space', 'Space_index1'], {
      travelSetting: { travel: { min: 0.1, max: 4, step: 0.1, default: 1.5, downDefault: 1.2 } },
    });
    const { store, posted, setting, base } = fixture;
    bindDks(fixture, 'Space');
    bindDks(fixture, 'Space_index1');
    store.当前选中按键_单键 = 'Space_index1';
    store.改键_组合键列表_全局 = ['ShiftLeft', 'KeyA'];
    store.设置改键();
    // Index 1 tells Space_index1 from Space, which has the same code 44. The first picked key,
    // ShiftLeft, goes to `skey` as 225, the second to `key` as 4.
    expect(base()).toMatchObject([{ original: 44, index: 1, skey: 225, key: 4 }]);
    expect(setting('Space')?.行程设置).toBe(dks);
    // The travels come from the model's options above: `downDefault` 1.2 for the press, `default`
    // 1.5 for the release. The switch type outlives the binding, since it describes the hardware.
    expect(setting('Space_index1')).toMatchObject({
      轴体: '磁玉',
      行程设置: { type: '行程设置', 死区: 0.3, 行程按下: 1.2, 行程抬起: 1.5 },
    });
    expect(posted()).toEqual([['改键', ['Space_index1']]]);
  });

  it.each<[string, DeviceModelOptions, number, string[]]>([
    ['stays beside a remap', {}, 1, ['改键']],
    ['ends where the model asks for it', { isYC3123: true }, 0, ['磁轴修改', '改键']],
  ])('a SnapKey pair %s', (_name, other, pairs, kinds) => {
    const { store, record, posted } = keyboardFixture(['KeyA', 'KeyD'], other);
    // KeyA is the second key here, so the pair has to be found from either half.
    record.磁轴.snapKeys = [{ key1: 'KeyD', key2: 'KeyA' }];
    store.当前选中按键_单键 = 'KeyA';
    store.禁用按键();
    expect(record.磁轴.snapKeys).toHaveLength(pairs);
    expect(posted().map(([kind]) => kind)).toEqual(kinds);
    expect(store.禁用按键列表).toEqual(['KeyA']);
  });

  it('refuses Fn keys, system keys of the Fn layer and held macros on a knob', () => {
    const { store, posted } = keyboardFixture([], {
      knobKeyCodes: ['AudioVolumeUp'],
      forceSystemKeyCodes: ['Escape'],
    });
    store.languageCode = 'en';
    // With a key picked, the refusal can't come from an empty choice.
    store.改键_组合键列表_全局 = ['KeyB'];
    store.当前选中按键_单键 = 'r_Fn';
    store.设置改键();
    store.当前选中按键_单键 = 'AudioVolumeUp';
    store.currentSelectedMacro_键盘设置_宏设置 = { ...macro, type: '按下播放' };
    store.设置改键('宏设置');
    expect(toasts.map(({ message }) => message)).toEqual([
      'Fn key cannot be modified',
      '旋钮不允许设置 “按下播放” 类型的宏',
    ]);
    // The toasts were compared before this case, so it is judged by the empty queue alone.
    store.isFnLayer = true;
    store.当前选中按键_单键 = 'Escape';
    store.改键_组合键列表_全局 = ['KeyB'];
    store.设置改键();
    expect(posted()).toEqual([]);
  });

  it('refuses a macro that is too long for the device, and the key keeps its binding', () => {
    const fixture = keyboardFixture(['KeyA']);
    const { store, posted, setting } = fixture;
    const bind = (steps: number) => {
      // Each step adds two events, a key and a delay: 128 steps make 256 events and are refused,
      // 127 make 254 and still fit.
      const event = Array.from({ length: steps }, (_, step) => [
        { type: 'keyboard' as const, keyCode: 'KeyB', isDown: step % 2 === 1 },
        { type: 'delay' as const, delay: 5 },
      ]).flat();
      store.当前选中按键_单键 = 'KeyA';
      store.currentSelectedMacro_键盘设置_宏设置 = { ...macro, event };
      store.设置改键('宏设置');
    };
    bindDks(fixture, 'KeyA');
    bind(128);
    // The length must be checked before the old binding is removed, or a refused macro would cost
    // the key its DKS.
    expect([posted(), setting('KeyA')?.行程设置]).toEqual([[], dks]);
    bind(127);
    expect(posted()).toHaveLength(1);
    expect(toasts.map(({ message }) => message)).toEqual(['宏过长设备无法保存']);
  });
});

describe('restoring', () => {
  it('gives several keys their defaults and ends their bindings, in one change', () => {
    const fixture = keyboardFixture(['KeyA', 'KeyB', 'KeyC']);
    const { store, record, base, posted, setting } = fixture;
    bindDks(fixture, 'KeyB');
    // The same pair, reported once from each key. Both entries have to go.
    record.磁轴.snapKeys = [
      { key1: 'KeyC', key2: 'KeyD' },
      { key1: 'KeyD', key2: 'KeyC' },
    ];
    // Both entries have code 4, but just index 0 belongs to the selected KeyA. The other must
    // survive.
    base().push({ type: 'forbidden', original: 4, index: 0 }, { type: 'forbidden', original: 4, index: 1 });
    // KeyA has no advanced binding, so `makePlain` alone would return early and leave RT switched
    // on.
    Object.assign(setting('KeyA') ?? {}, { RT: true, rt按下: 1 });
    store.当前选中按键_单键 = 'KeyC';
    store.当前选中按键_多键 = ['KeyA', 'KeyB', 'KeyC'];
    store.恢复按键_键盘设置页();
    // The single selection comes first, then the multiple one without the repeated KeyC.
    expect(posted()).toEqual([['恢复按键', ['KeyC', 'KeyA', 'KeyB']]]);
    expect(base()).toEqual([{ type: 'forbidden', original: 4, index: 1 }]);
    expect(record.磁轴.snapKeys).toEqual([]);
    expect(record.磁轴.所有按键.map(({ RT, 行程设置: { type } }) => [RT, type])).toEqual(
      Array(3).fill([false, '行程设置']),
    );
  });

  it('clears and restores Fn functions of that very key', () => {
    const { store, fn, posted } = keyboardFixture();
    const mute = (index: number) => ({ type: 'ConfigFunction' as const, original: 5, index, key: '静音' });
    fn().push(mute(0), mute(1));
    store.isFnLayer = true;
    for (const run of [1, 2]) {
      store.当前选中按键_单键 = 'KeyB_index1';
      store.Fn层设置_清空功能();
      // Clearing twice must not add a second entry. `run` is compared too, so that a failure tells
      // which pass it was.
      expect([run, fn()]).toEqual([run, [mute(0), { type: 'forbidden', original: 5, index: 1 }]]);
    }
    expect(store.fn_清空功能列表).toEqual(['KeyB_index1']);
    store.当前选中按键_单键 = 'KeyB_index1';
    store.恢复按键_Fn层设置页();
    expect(fn()).toEqual([mute(0)]);
    // Two equal clearings leave one entry, because an equal waiting change is replaced, not
    // doubled.
    expect(posted()).toEqual([
      ['fn键', ['KeyB_index1']],
      ['恢复fn键', ['KeyB_index1']],
    ]);
  });

  it('is offered for changed keys, and for any key on the magnetic tab', () => {
    const { store, record, base } = keyboardFixture(['KeyQ', 'KeyB', 'KeyC', 'KeyW']);
    base().push({ type: 'forbidden', original: 20, index: 0 });
    record.磁轴.snapKeys = [{ key1: 'KeyB', key2: 'KeyM' }];
    // The swap doesn't count as a change of KeyW, which stays without a reset below.
    record.磁轴.WASDSwap = true;
    const enabled = () =>
      ['KeyQ', 'KeyB', 'KeyC', 'KeyW'].filter((key) => {
        store.当前选中按键_单键 = key;
        return store.isResetButtonEnabled();
      });
    expect(enabled()).toEqual(['KeyQ', 'KeyB']);
    store.current键盘设置页SubpageIndex = 1;
    expect(enabled()).toHaveLength(4);
    // Being offline outweighs the tab, where all four keys were offered a moment ago.
    record.isOnline = false;
    expect(enabled()).toEqual([]);
  });
});
