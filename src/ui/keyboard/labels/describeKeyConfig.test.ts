/*
 * Checks the order in which `describeKeyConfig` looks at its sources, and the text it makes from
 * them. Rows hold a configuration, a switch setting and a key code, then the expected mode and
 * text; every row gets the same `pair`.
 */
import { expect, it } from 'vitest';
import { MouseKey } from '#keys/actionCodes';
import type { KeyConfig } from '#keys/keyConfigs';
import type { MagnetKeySetting } from '#keys/magnetism';
import { describeKeyConfig, keyCellModeColor } from './describeKeyConfig';

const [keyA, keyB, keyD] = [4, 5, 7];
const pair = { key1: 'KeyA', key2: 'KeyD' };
const toggle = { 按键: 'KeyA', 行程设置: { type: 'TGL' } } as MagnetKeySetting;
/**
 * This type counts as no binding, so the key falls through to its SnapKey pair.
 */
const plain = { 按键: 'KeyA', 行程设置: { type: '行程设置' } } as MagnetKeySetting;
/**
 * Code 0 adds no name, so only "A" remains. With `key` 0 as well, the text is empty but the mode
 * is still 已修改.
 */
const combo = { type: 'combo', skey: 0, key: keyA, key2: 0 };

it.each<[object | undefined, MagnetKeySetting | undefined, number, string, string | undefined]>([
  [{ type: 'forbidden' }, toggle, keyA, '固件禁用', '禁用按键'],
  [{ type: 'ConfigSnap' }, toggle, keyA, '已修改', 'TGL'],
  [undefined, plain, keyA, '已修改', 'SnapKey:KeyD'],
  [undefined, undefined, keyD, '已修改', 'SnapKey:KeyA'],
  [undefined, plain, keyB, '常规', undefined],
  [combo, undefined, keyA, '已修改', 'A'],
  [{ ...combo, skey: 224, key2: 999 }, undefined, keyA, '已修改', 'Ctrl+A'],
  [{ ...combo, key: 0 }, undefined, keyA, '已修改', ''],
  [{ type: 'ConfigMouse', key: MouseKey.Left }, undefined, keyA, '已修改', '鼠标左键'],
  [{ type: 'ConfigMouse', key: 1 }, undefined, keyA, '已修改', undefined],
  [{ type: 'ConfigFunction', key: '静音' }, undefined, keyA, '已修改', '静音'],
  [{ type: 'ConfigUnknown' }, undefined, keyA, '系统按键', '系统按键'],
  [
    { type: 'ConfigControlRecoil', method: 'switch_keep', gunIndex: 0 },
    undefined,
    keyA,
    '已修改',
    '开关压枪-持续_枪械1',
  ],
])('%j with %j on key %i is %s, %s', (config, setting, code, mode, text) => {
  const label = describeKeyConfig(code, config as KeyConfig | undefined, setting, pair);
  expect(label).toEqual({ mode, text });
  // Fails for a mode that has no colour in the map.
  expect(keyCellModeColor(label.mode)).toMatch(/^#/);
});
