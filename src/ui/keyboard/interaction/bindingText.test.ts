/*
 * Checks the tip of each key twice, on the base layer and on the Fn layer of one test device. Both
 * layers hold the same configurations, so a difference between the two texts comes from the rules
 * for the layer.
 */
import { expect, it } from 'vitest';
import { loadLanguagePack } from '#i18n/loader';
import { MouseKey } from '#keys/actionCodes';
import type { KeyConfig } from '#keys/keyConfigs';
import type { MagnetKeySetting } from '#keys/magnetism';
import { appStore } from '#store';
import { keyIdentity } from '#store/keyData/identity';
import { addDevice } from '#tests/support/testStore';
import { describeBinding } from './bindingText';

// The rows below expect the texts of this pack, so it is loaded before the tests are declared.
await loadLanguagePack('cn');
const record = addDevice(appStore, { other: { forceSystemKeyCodes: ['F1'] } });

const config = (key: string, fields: object) => ({ ...keyIdentity(key), ...fields }) as KeyConfig;
/**
 * For KeyA, the codes 224 and 6 become "L-Ctrl" and "C", and 0 adds nothing. KeyH has no row: it
 * is there as the partner that KeyG names on the Fn layer.
 */
const configs = [
  config('KeyA', { type: 'combo', skey: 224, key: 6, key2: 0 }),
  config('KeyB', { type: 'forbidden' }),
  config('KeyC', { type: 'ConfigMT', keyCode: 4, keyCode2: 5, time: 200 }),
  config('KeyD', { type: 'ConfigMouse', key: MouseKey.Left }),
  config('KeyE', { type: 'ConfigFunction', key: '静音' }),
  config('KeyF', { type: 'ConfigUnknown' }),
  config('KeyG', { type: 'ConfigMDS', number: 0, keyCode: 10 }),
  config('KeyH', { type: 'ConfigMDS', number: 0, keyCode: 11 }),
  config('KeyI', { type: 'ConfigControlRecoil', method: 'normal', gunIndex: 0 }),
  config('KeyS', { type: 'combo', skey: 0, key: 4, key2: 0 }),
];
record.KB改键设置.所有改键信息[0]!.configs = configs;
record.KB改键设置.所有Fn改键信息[0]!.configs = configs;
// KeyK has no configuration, so its tip can come only from this pair.
record.磁轴.snapKeys = [{ key1: 'KeyS', key2: 'KeyK' }];
record.磁轴.所有按键 = [
  { 按键: 'KeyA', 行程设置: { type: 'DKS', 修改按键: [] } } as unknown as MagnetKeySetting,
];
// Gives ArrowUp its text on the base layer, because no configuration covers that key.
record.磁轴.WASDSwap = true;

it.each([
  ['KeyA', '动态键程 (DKS)', 'L-Ctrl + C', true],
  ['KeyB', '已禁用', '', false],
  ['KeyC', '按住单击 (MT)', '按住单击 (MT)', false],
  ['KeyD', '鼠标左键', '鼠标左键', true],
  ['KeyE', '静音', '静音', true],
  ['KeyF', '系统按键', '系统按键', false],
  ['KeyG', 'MDS', 'MDS: H', false],
  ['KeyI', '', '', false],
  ['KeyS', 'A (SnapKey: K)', 'A', true],
  ['KeyK', 'SnapKey: S', '', false],
  ['ArrowUp', '快捷改键(W)', '', false],
  ['F1', '', '系统按键', false],
  ['Fn', '', '系统按键', false],
  ['Fn_index1', '', '系统按键', false],
  ['Space', '', '', false],
])('%s: %j, on the Fn layer %j', (key, text, fnText, needsFn) => {
  appStore.isFnLayer = undefined;
  expect(describeBinding(key)).toEqual({ text, needsFn: false });
  appStore.isFnLayer = true;
  expect(describeBinding(key)).toEqual({ text: fnText, needsFn });
});
