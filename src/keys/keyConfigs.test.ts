/*
 * Checks the translation between a key's four-byte cell and its configuration in both directions.
 * The rows of `cells` drive reading and writing back together; further cases cover what doesn't
 * survive a round trip, such as rounded hold times, and the differences between `matrixToConfigs`,
 * which compares a whole layer with its defaults, and `changeArrToConfig`, which reads one cell.
 * Apart from one keyboard case, layers are read with the default device, a mouse.
 */
import { describe, expect, it } from 'vitest';
import { type KeyActionCode, MouseKey } from './actionCodes';
import { changeArrToConfig, configToMatrix, type KeyConfig, matrixToConfigs } from './keyConfigs';

/**
 * A default layer with a single slot, whose key has the usage 4. Results for it therefore carry
 * `original` 4 and `index` 0.
 */
const A: KeyActionCode = [0, 0, 4, 0];
const key = { original: 4, index: 0 };

// The four bytes in a key's slot, and what `matrixToConfigs` reads from them.
const cells: [KeyActionCode, Record<string, unknown> | undefined][] = [
  [[0, 0, 0, 0], { type: 'forbidden' }],
  [[0, 0, 3, 0], undefined],
  [[0, 0, 1, 0], { type: 'ConfigUnknown', value: [0, 0, 1, 0] }],
  [[0, 224, 225, 41], { type: 'combo', skey: 224, key: 225, key2: 41 }],
  [[9, 1, 7, 0], { type: 'ConfigMacro', macroType: 'on_off', macroIndex: 7, macro: [], repeatCount: 0 }],
  [[1, 0, 240, 0], { type: 'ConfigMouse', key: MouseKey.Left }],
  [[1, 0, 199, 0], { type: 'ConfigUnknown', value: [1, 0, 199, 0] }],
  [[21, 3, 2, 0], { type: 'ConfigGamepad', key: 'LEFT' }],
  [[21, 9, 9, 0], undefined],
  [[3, 0, 182, 0], { type: 'ConfigFunction', key: '上一曲' }],
  [[10, 13, 0, 0], { type: 'ConfigFunction', key: 'fn锁屏' }],
  [[10, 24, 0, 0], { type: 'ConfigUnknown', value: [10, 24, 0, 0] }],
  [[11, 2, 30, 5], { type: 'ConfigFunction', key: '火力', value: [11, 2, 30, 5] }],
  [
    [22, 6, 3, 0],
    { type: 'ConfigControlRecoil', method: 'switch_keep', gunIndex: 3, bulletCount: 0, bulletValue: [] },
  ],
  [[22, 5, 0, 0], { type: 'ConfigFunction', key: '压枪' }],
  [[22, 2, 7, 0], { type: 'ConfigSnap', number: 2, keyCode: 7 }],
  [[23, 6, 7, 0], { type: 'ConfigMDS', number: 6, keyCode: 7 }],
  [[24, 5, 6, 20], { type: 'ConfigMT', keyCode: 5, keyCode2: 6, time: 200 }],
  [[25, 1, 2, 3], { type: 'ConfigUnknown', value: [25, 1, 2, 3] }],
];

describe('a changed cell of a layer', () => {
  it.each(cells)('%j', (cell, fields) => {
    const configs = matrixToConfigs(A, cell);
    expect(configs).toEqual(fields ? [{ ...key, ...fields }] : []);
    // Where no configuration is expected, the list is empty and nothing is written back. The other
    // rows have to give the same bytes again, or saving a layer that was just read would change
    // its keys.
    for (const config of configs) expect(configToMatrix(config)).toEqual(cell);
  });

  // On a mouse, the 6 would select the recoil method `switch_keep` and the 4 would become
  // `gunIndex`.
  it('is a pair on keyboards, which have no recoil tables', () => {
    expect(matrixToConfigs(A, [22, 6, 4, 0], 'keyboard')).toEqual([
      { ...key, type: 'ConfigSnap', number: 6, keyCode: 4 },
    ]);
  });

  // `playModes` has three entries, so mode 5 finds none of them and the fallback applies.
  it('reads an unknown play mode as a number of repeats', () => {
    expect(matrixToConfigs(A, [9, 5, 0, 0])).toMatchObject([{ macroType: 'repeat_times' }]);
  });
});

it('names changed keys by default action and occurrence, in slot order', () => {
  const loop = [8, 0, 3, 0];
  // Seven slots: key 4, an empty one, the loop key, key 4, key 5, key 4 and the loop key. The
  // empty slot yields no configuration, and key 4 gets the indexes 0, 1 and 2. Freezing makes any
  // write to the input throw.
  const defaults = Object.freeze([...A, 0, 0, 0, 0, ...loop, ...A, 0, 0, 5, 0, ...A, ...loop]);
  const zeros = Object.freeze(defaults.map(() => 0));
  expect(matrixToConfigs(defaults, zeros).map(({ original, index }) => [original, index])).toEqual([
    [4, 0],
    [MouseKey.profile_loop, 0],
    [4, 1],
    [5, 0],
    [4, 2],
    [MouseKey.profile_loop, 1],
  ]);
  expect(matrixToConfigs(defaults, defaults)).toEqual([]);
  expect(matrixToConfigs(defaults, undefined)).toEqual([]);
  // A slot whose default is empty belongs to no key, so it is skipped although its bytes differ.
  expect(matrixToConfigs([0, 0, 0, 0], A)).toEqual([]);
});

describe('a single cell', () => {
  // Compare the results for a layer: `matrixToConfigs` drops [0, 0, 3, 0] and returns [0, 0, 224,
  // 6] as a combo without looking for a name.
  it.each<[KeyActionCode, Record<string, unknown> | undefined]>([
    [[0, 0, 3, 0], { type: 'forbidden' }],
    [[0, 0, 224, 6], { type: 'ConfigFunction', key: 'Ctrl_C' }],
    [[0, 0, 5, 0], { type: 'combo', skey: 0, key: 5, key2: 0 }],
    [[22, 7, 255, 0], { type: 'ConfigFunction', key: '开关压枪(切换)', value: [22, 7, 255, 0] }],
    [[10, 24, 0, 0], { type: 'ConfigUnknown', value: [10, 24, 0, 0] }],
    [[13, 2, 1, 0], { type: 'ConfigUnknown', value: [13, 2, 1, 0] }],
    [
      [9, 2, 1, 0],
      { type: 'ConfigMacro', macroType: 'touch_repeat', macroIndex: 1, macro: [], repeatCount: 0 },
    ],
    [[23, 0, 4, 0], undefined],
  ])('%j', (cell, fields) => {
    expect(changeArrToConfig(cell, 4, 1)).toEqual(fields && { original: 4, index: 1, ...fields });
  });
});

describe('writing a configuration', () => {
  // A combo's `key` of 167837696 is above 255 and unpacks to four bytes, while an `skey` of 58127
  // doesn't fit into one byte and becomes 0. Hold times are written in steps of 10 ms: 205 is cut
  // to 20, and 2600 would be 260, so it is capped at 255.
  it.each<[string, KeyConfig, KeyActionCode]>([
    [
      'a chord with a whole action',
      { ...key, type: 'combo', skey: 0, key: 167837696, key2: 0 },
      [10, 1, 0, 0],
    ],
    [
      'a chord with a key without a usage',
      { ...key, type: 'combo', skey: 58127, key: 4, key2: 0 },
      [0, 0, 4, 0],
    ],
    ['the countdown', { ...key, type: 'ConfigFunction', key: '倒计时' }, [10, 24, 0, 0]],
    ['a function without an action', { ...key, type: 'ConfigFunction', key: '狙击键' }, [0, 0, 0, 0]],
    ['an unknown function', { ...key, type: 'ConfigFunction', key: '?' }, [0, 0, 0, 0]],
    ['a hold time', { ...key, type: 'ConfigMT', keyCode: 5, keyCode2: 6, time: 205 }, [24, 5, 6, 20]],
    [
      'a hold time beyond a byte',
      { ...key, type: 'ConfigMT', keyCode: 5, keyCode2: 6, time: 2600 },
      [24, 5, 6, 255],
    ],
  ])('%s', (_, config, cell) => {
    expect(configToMatrix(config)).toEqual(cell);
  });

  // Without `macroIndex` the third byte is unknown, so writing fails instead of pointing the key
  // at an arbitrary slot.
  it('refuses a macro without a slot', () => {
    const macro: KeyConfig = { ...key, type: 'ConfigMacro', macro: [], macroType: 'on_off', repeatCount: 1 };
    expect(() => configToMatrix(macro)).toThrow('写入宏失败');
  });
});
