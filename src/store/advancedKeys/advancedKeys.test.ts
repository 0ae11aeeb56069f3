/*
 * Binds advanced keys through the store, as the editor pages do, and checks what is recorded,
 * posted to the keyboard and shown again. `keyboardFixture` gives a store with the named magnetic
 * keys, its base layer, the settings of a key and the posted changes. Several tests fill the page
 * state, store it with a 同步到设备 method, reset the page and load it again with a 同步到界面 method, so
 * that the values shown must come from the record. The second group covers keyboards without
 * magnetic switches, where bindings live in the key layer.
 */
import { describe, expect, it } from 'vitest';
import type { DeviceModelOptions } from '#devices/types';
import { keyboardFixture } from '#tests/support/testStore';

/**
 * Expected combination on KeyA, whose code is 4.
 */
const combo = (skey: number, key = 0, key2 = 0) => ({
  type: 'combo',
  original: 4,
  index: 0,
  skey,
  key,
  key2,
});

describe('on a magnetic keyboard', () => {
  it('stores a DKS key in place of its remap and shows it again', () => {
    const { store, base, setting, posted } = keyboardFixture(['KeyA']);
    base().push({ type: 'forbidden', original: 4, index: 0 });
    store.当前选中按键_单键 = 'KeyA';
    store.高级键_当前页面 = '动态键程';
    // Three keys are the limit, so KeyD isn't taken. The second KeyB removes the first, which
    // leaves ShiftLeft (225) and KeyC (6).
    for (const key of ['ShiftLeft', 'KeyB', 'KeyC', 'KeyD', 'KeyB']) store.handleClick_组合键_动态行程(key);
    store.state_高级键_动态键程.array_动态行程[0] = [1, 0, 0, 2];
    store.state_高级键_动态键程.触发行程 = 1.234;
    expect(store.同步到设备_高级键_dks_组合键()).toBe(true);
    // The earlier remap must be gone from the base layer, and the change is posted once.
    expect([base(), posted()]).toEqual([[], [['磁轴修改', ['KeyA']]]]);
    expect(setting('KeyA')?.行程设置).toMatchObject({
      type: 'DKS',
      触发点行程: 1.2,
      修改按键: [
        { 改键: combo(225, 6), 动态行程: [1, 0, 0, 2] },
        { 改键: combo(0) },
        { 改键: combo(0) },
        { 改键: combo(0) },
      ],
    });

    store.reset_高级键_动态键程();
    store.同步到界面_高级键_动态键程();
    expect(store.state_高级键_动态键程).toMatchObject({
      触发行程: 1.2,
      array_组合键: [['ShiftLeft', 'KeyC'], [], [], []],
    });
    // KeyZ has no magnetic switch here: the page shows defaults, and storing is refused.
    store.当前选中按键_单键 = 'KeyZ';
    store.同步到界面_高级键_动态键程();
    expect(store.state_高级键_动态键程).toMatchObject({ 触发行程: 0.7, array_组合键: [[], [], [], []] });
    expect(store.同步到设备_高级键_dks_组合键()).toBe(false);
  });

  it('binds hold and tap to the key itself where nothing is picked, and toggles', () => {
    const { store, setting } = keyboardFixture(['KeyA']);
    store.当前选中按键_单键 = 'KeyA';
    // Just the tap is picked, so hold falls back on KeyA itself, code 4.
    store.handleClick_组合键_按住单击_单击('KeyB');
    expect(store.同步到设备_高级键_按住单击()).toBe(true);
    expect(setting('KeyA')?.行程设置).toEqual({
      type: 'MT',
      按住_改键: combo(4),
      单击_改键: combo(5),
      按键时间: 200,
    });
    expect(store.单击组合键).toEqual(['KeyB']);

    // Replaces the MT binding of KeyA, so that the hold/tap page finds nothing afterwards; its
    // chosen button stays.
    store.state_高级键_切换开关 = { 类型: '连点', 组合键: ['KeyB', 'KeyC'] };
    expect(store.同步到设备_高级键_长按连点_TGL()).toBe(true);
    store.reset_高级键_切换开关();
    store.同步到界面_高级键_切换开关();
    expect(store.state_高级键_切换开关).toEqual({ 类型: '连点', 组合键: ['KeyB', 'KeyC'] });
    store.state_高级键_按住单击.当前选中按钮 = '单击';
    store.同步到界面_高级键_按住单击();
    expect(store.state_高级键_按住单击).toMatchObject({ 单击组合键: [], 当前选中按钮: '单击' });
  });

  it('makes a pair of plain keys and tells a partner that is left alone', () => {
    const { store, record, setting, posted } = keyboardFixture(['KeyA', 'KeyD', 'KeyE']);
    // Keyboards report each pair twice, once from each key.
    record.磁轴.snapKeys = [
      { key1: 'KeyD', key2: 'KeyE' },
      { key1: 'KeyE', key2: 'KeyD' },
    ];
    store.当前选中按键_单键 = 'KeyA';
    store.同步到设备_高级键_长按连点_TGL();
    expect(store.高级键_当前绑定项.map(({ type, originalKeys }) => [type, originalKeys])).toEqual([
      ['SnapKey', ['KeyD', 'KeyE']],
      ['TGL', ['KeyA']],
    ]);

    // KeyA gives up its TGL and KeyD leaves KeyE. KeyE is posted too, because it loses its partner
    // without being selected.
    store.state_高级键_SnapKey = { 按键1: 'KeyA', 按键2: 'KeyD', 选中类型: '按键1' };
    expect(store.同步到设备_高级键_SnapKey()).toBe(true);
    expect(record.磁轴.snapKeys).toEqual([{ key1: 'KeyA', key2: 'KeyD' }]);
    expect(setting('KeyA')?.行程设置.type).toBe('行程设置');
    expect(posted()).toEqual([
      ['磁轴修改', ['KeyA']],
      ['磁轴修改', ['KeyE']],
      ['snap', ['KeyA', 'KeyD']],
    ]);
    // Storing empties the slots for the next pair.
    expect(store.state_高级键_SnapKey.按键1).toBeNull();

    store.高级键_当前绑定项[0]?.removeKeyBindings();
    expect([record.磁轴.snapKeys, posted().at(-1)]).toEqual([[], ['磁轴修改', ['KeyA', 'KeyD']]]);
  });

  it('a pair that was looked at leaves the slots with its key, what was chosen stays', () => {
    const { store, record } = keyboardFixture(['KeyA', 'KeyD', 'KeyE']);
    record.磁轴.snapKeys = [{ key1: 'KeyA', key2: 'KeyD' }];
    store.高级键_当前页面 = 'SnapKey';
    const slotsAfter = (key: string | null) => {
      store.当前选中按键_单键 = key;
      store.同步到界面_高级键_SnapKey();
      const { 按键1, 按键2 } = store.state_高级键_SnapKey;
      return [按键1, 按键2];
    };
    // KeyD shows the pair it belongs to, not itself in the first slot. With nothing selected, a
    // pair read from the keyboard goes, but KeyE, which was put in the slot as a free key, stays.
    expect(['KeyA', 'KeyD', null, 'KeyA', 'KeyE', null].map(slotsAfter)).toEqual([
      ['KeyA', 'KeyD'],
      ['KeyA', 'KeyD'],
      [null, null],
      ['KeyA', 'KeyD'],
      ['KeyE', null],
      ['KeyE', null],
    ]);
  });
});

describe('without magnetic switches', () => {
  const other: DeviceModelOptions = { noMagneticSwitch: true, isYC3123: true };

  it('keeps hold and tap in the slot of the key', () => {
    const { store, base, posted } = keyboardFixture([], other);
    store.当前选中按键_单键 = 'KeyA';
    Object.assign(store.state_高级键_按住单击, { 单击组合键: ['KeyB'], 按键时间: 300 });
    expect(store.同步到设备_高级键_按住单击()).toBe(true);
    // `keyCode` is the tap, KeyB (5), and `keyCode2` the hold, KeyA (4).
    expect(base()).toEqual([{ type: 'ConfigMT', original: 4, index: 0, keyCode: 5, keyCode2: 4, time: 300 }]);
    expect(posted()).toEqual([['改键', ['KeyA']]]);
    store.reset_高级键_按住单击();
    store.同步到界面_高级键_按住单击();
    expect(store.state_高级键_按住单击).toMatchObject({
      按住组合键: ['KeyA'],
      单击组合键: ['KeyB'],
      按键时间: 300,
    });
  });

  it('numbers pairs and knows them after a restart too', () => {
    const { store, record, base, posted } = keyboardFixture([], other);
    const bind = (kind: 'SnapKey' | 'MDS', 按键1: string, 按键2: string) => {
      store.state_高级键_SnapKey = { 按键1, 按键2, 选中类型: '按键1' };
      return store.同步到设备_高级键_SnapKey(kind);
    };
    expect([
      bind('SnapKey', 'KeyA', 'KeyD'),
      bind('SnapKey', 'KeyW', 'KeyS'),
      bind('MDS', 'KeyI', 'KeyO'),
    ]).toEqual([true, true, true]);
    // Both keys of a pair share a number. SnapKey and MDS are counted separately, so the MDS pair
    // starts at 0 again.
    expect(base().map((config) => [config.type, 'number' in config && config.number])).toEqual([
      ['ConfigSnap', 0],
      ['ConfigSnap', 0],
      ['ConfigSnap', 1],
      ['ConfigSnap', 1],
      ['ConfigMDS', 0],
      ['ConfigMDS', 0],
    ]);
    expect(posted()[0]).toEqual(['改键', ['KeyA', 'KeyD']]);

    // Empties the reported pairs, as after a restart: KeyS must still be known from the layer.
    record.磁轴.snapKeys = [];
    expect(store.getIsSnapKey('KeyS')).toBe(true);
    store.resetSnapKey('KeyW', 'KeyS');
    expect([store.getIsSnapKey('KeyS'), store.getIsKeyGroupConfig('KeyO', 'ConfigMDS')]).toEqual([
      false,
      true,
    ]);
    expect(posted().at(-1)).toEqual(['恢复按键', ['KeyW']]);
  });
});
