/*
 * Checks the conversions between the settings that pages edit and the modes that the keyboard
 * uses, in both directions. Small builders make key actions, sub-layers and modes, and the shared
 * `settings` cover the four setting types, with the toggle in both variants. The first test writes
 * them, spreads the resulting actions over four sub-layers and reads them back. The later ones pin
 * down defaults, skipped entries and pairs.
 */
import { describe, expect, it } from 'vitest';
import { deepClone } from '#base/equality';
import { MouseKey } from './actionCodes';
import type { KeyConfig, KeyConfigLayer } from './keyConfigs';
import {
  dj按键磁轴数组类型转换MagnetismModes,
  type MagnetismMode,
  type MagnetKeySetting,
  固件读取改键ToDJ改键,
  固件读取磁轴ListToDJ磁轴List,
} from './magnetism';

const combo = (original: number, key: number, index = 0): KeyConfig => ({
  type: 'combo',
  original,
  index,
  skey: 0,
  key,
  key2: 0,
});

/**
 * Numbers the sub-layers by argument position but returns them in reverse, so reading finds the
 * right actions only if it sorts by `sonProfile`.
 */
const layers = (...configs: KeyConfig[][]): KeyConfigLayer[] =>
  configs.map((list, sonProfile) => ({ profile: 1, sonProfile, configs: list })).reverse();

const mode = (original: number, option: MagnetismMode['option'], more: Partial<MagnetismMode> = {}) =>
  ({ original, index: 0, mode: 'normal', option, ...more }) satisfies MagnetismMode;

const rapid = { 轴体: '佳达隆', RT: true, rt按下: 0.2, rt抬起: 0.1 };

/**
 * The actions carry the code and index of their own key (`KeyB_index1` is code 5, index 1).
 * Otherwise reading wouldn't find them and would put disabled actions in their place.
 */
const settings: MagnetKeySetting[] = [
  {
    按键: 'KeyA',
    ...rapid,
    行程设置: { type: '行程设置', 死区: 0.3, 顶部死区: 0.1, 行程按下: 1.5, 行程抬起: 1.4 },
  },
  {
    按键: 'KeyB_index1',
    ...rapid,
    行程设置: {
      type: 'DKS',
      触发点行程: 0.5,
      修改按键: [
        { 改键: combo(5, 20, 1), 动态行程: [0, 1, 2, 3] },
        { 改键: combo(5, 21, 1), 动态行程: [1, 0, 0, 0] },
        { 改键: { type: 'forbidden', original: 5, index: 1 }, 动态行程: [0, 0, 0, 0] },
        { 改键: combo(5, 23, 1), 动态行程: [0, 0, 0, 1] },
      ],
    },
  },
  {
    按键: 'KeyC',
    ...rapid,
    行程设置: { type: 'MT', 按住_改键: combo(6, 30), 单击_改键: combo(6, 31), 按键时间: 205 },
  },
  { 按键: 'KeyD', ...rapid, 行程设置: { type: 'TGL', 类型: '长按', 改键: combo(7, 40) } },
  { 按键: 'KeyE', ...rapid, 行程设置: { type: 'TGL', 类型: '连点', 改键: combo(8, 41) } },
];

it('writes every kind of setting in the terms of the keyboard and reads it back', () => {
  const modes = dj按键磁轴数组类型转换MagnetismModes(settings, []);
  expect(modes.map(({ original, index, option }) => [original, index, option])).toEqual([
    [4, 0, 'normal'],
    [5, 1, 'dks'],
    [6, 0, 'mt'],
    [7, 0, 'tgl_hold'],
    [8, 0, 'tgl_dots'],
  ]);
  // Each stage takes two bits, the first stage the lowest: [0, 1, 2, 3] gives 0 + 4 + 32 + 192 =
  // 228, and [0, 0, 0, 1] gives 64.
  expect(modes[1]).toMatchObject({ dynamicTravel: 0.5, triggerModes: [228, 1, 0, 64], fire: true });
  expect(modes[1]).not.toHaveProperty('travel');
  expect(modes[2]).toMatchObject({ mt_time: 205, configs: [combo(6, 30), combo(6, 31)] });

  // Sub-layer `s` gets the action at position `s` of each key. Mod-tap fills sub-layers 0 and 1, a
  // toggle only 0.
  const held = layers(...[0, 1, 2, 3].map((s) => modes.flatMap(({ configs = [] }) => configs[s] ?? [])));
  const read = 固件读取磁轴ListToDJ磁轴List(1, held, modes);
  expect(read).toEqual({ dj_按键磁轴设置数组: settings, dj_SnapKey数组: [] });
});

describe('reading', () => {
  const read = (modes: MagnetismMode[], held = layers([], [], [], [])) =>
    固件读取磁轴ListToDJ磁轴List(1, held, modes);

  it('needs the four sub-layers of the profile', () => {
    const nothing = { dj_按键磁轴设置数组: [], dj_SnapKey数组: [] };
    // Three sub-layers are one too few. In the next check all four exist, but they belong to
    // profile 1 and not to 0.
    expect(read([mode(4, 'normal')], layers([], [], []))).toEqual(nothing);
    expect(固件读取磁轴ListToDJ磁轴List(0, layers([], [], [], []), [mode(4, 'normal')])).toEqual(nothing);
  });

  it('fills in what the keyboard lacks', () => {
    // `triggerModes` is typed as numbers only, but the reader also accepts null, hence the cast.
    const byte = null as unknown as number;
    const { dj_按键磁轴设置数组: found } = read([
      mode(4, 'normal', { travel: 2, liftTravel: 1.9 }),
      mode(5, 'dks', { triggerModes: [300, byte] }),
      mode(0, 'normal'),
    ]);
    // Code 0 has no name in the key table, so its mode is left out.
    expect(found).toHaveLength(2);
    expect(found[0]).toEqual({
      按键: 'KeyA',
      轴体: '高特',
      行程设置: { type: '行程设置', 死区: 0.3, 顶部死区: 0, 行程按下: 2, 行程抬起: 1.9 },
      RT: false,
      rt按下: 0,
      rt抬起: 0,
    });
    // 300 doesn't fit in a byte, the second value is null and the last two are absent: all four
    // unpack to zeros. The sub-layers are empty, so each action reads as disabled.
    const none = { type: 'forbidden', original: 5, index: 0 };
    expect(found[1]?.行程设置).toMatchObject({
      修改按键: [none, none, none, none].map((改键) => ({ 改键, 动态行程: [0, 0, 0, 0] })),
    });
  });

  it('pairs keys that both have a name', () => {
    const travel = { travel: 2, liftTravel: 2.8 };
    const found = read([
      mode(4, 'snap', { ...travel, bindKeyOriginal: 7, bindKeyIndex: 0 }),
      mode(7, 'snap', { ...travel, bindKeyOriginal: 4, bindKeyIndex: 0 }),
      mode(8, 'snap', { ...travel, bindKeyOriginal: 0, bindKeyIndex: 0 }),
    ]);
    expect(found.dj_SnapKey数组).toEqual([
      { key1: 'KeyA', key2: 'KeyD' },
      { key1: 'KeyD', key2: 'KeyA' },
    ]);
    // A key whose partner has no name loses its setting as well as its pair.
    expect(found.dj_按键磁轴设置数组.map((setting) => setting.按键)).toEqual(['KeyA', 'KeyD']);
  });
});

it('drops the first base action of advanced keys only, by either code of the key', () => {
  const configs = [combo(4, 9), combo(4, 10), combo(5, 11), combo(5, 12, 1), combo(MouseKey.LEDMODELOOP, 13)];
  const before = deepClone(configs);
  const kept = 固件读取改键ToDJ改键(configs, [
    mode(4, 'dks'),
    mode(5, 'mt', { index: 1 }),
    mode(5, 'normal'),
    mode(218169344, 'tgl_hold'),
  ]);
  // Code 4 loses only its first entry. Code 5 keeps index 0, because the mod-tap is on index 1 and
  // the mode for index 0 is a normal one.
  expect(kept).toEqual([combo(4, 10), combo(5, 11)]);
  // Entries are spliced out of a deep copy, so the caller's list stays whole.
  expect(configs).toEqual(before);
});

describe('writing', () => {
  it('makes the first key of a pair a paired one and keeps the travels that it has', () => {
    const modes = dj按键磁轴数组类型转换MagnetismModes(settings, [
      { key1: 'KeyA', key2: 'KeyD' },
      { key1: 'KeyC', key2: 'KeyE' },
      { key1: 'KeyX', key2: 'KeyB_index1' },
      { key1: 'KeyF', key2: '?' },
    ]);
    const own = { 轴体: '佳达隆', fire: true, firePressTravel: 0.2, fireLiftTravel: 0.1 };
    const plain = { travel: 2, liftTravel: 2.8, topDeadZoneTravel: 0, deadZoneTravel: 0.3 };
    // Five settings plus the appended KeyX. The pair with '?' is skipped, as that name has no
    // code.
    expect(modes).toHaveLength(6);
    expect(modes[0]).toMatchObject({
      ...own,
      option: 'snap',
      bindKeyOriginal: 7,
      travel: 1.5,
      liftTravel: 1.4,
    });
    // Mod-tap has no travels, so the defaults 2 and 2.8 apply. `toEqual` also proves that
    // `mt_time` and `configs` are gone.
    expect(modes[2]).toEqual(mode(6, 'snap', { ...own, ...plain, bindKeyOriginal: 8, bindKeyIndex: 0 }));
    // KeyD is only the second key of its pair, so it stays a toggle.
    expect(modes[3]).toMatchObject({ original: 7, option: 'tgl_hold' });
    expect(modes[5]).toMatchObject({
      original: 27,
      bindKeyOriginal: 5,
      bindKeyIndex: 1,
      轴体: '高特',
      fire: false,
    });
  });

  it('completes a dynamic keystroke with fewer than four actions', () => {
    // Two stages instead of four pack to 0, although the first one is set.
    const row = { 改键: combo(4, 20), 动态行程: [1, 0] };
    const 行程设置 = { type: 'DKS' as const, 触发点行程: 1, 修改按键: [row] };
    const [written] = dj按键磁轴数组类型转换MagnetismModes([{ 按键: 'KeyA', ...rapid, 行程设置 }], []);
    const none = { type: 'forbidden', original: 4, index: 0 };
    expect(written).toMatchObject({ triggerModes: [0, 0, 0, 0], configs: [combo(4, 20), none, none, none] });
  });
});
