/*
 * Checks two separate rules: which tabs a keyboard is offered, and how typed keys build up a
 * combination. The first runs `keyboardTabs` on a new store with one added device per case, the
 * second folds key names through `typeKey`.
 */
import { expect, it } from 'vitest';
import type { DeviceModelOptions, DeviceRecord } from '#devices/types';
import { createAppStore } from '#store';
import { typeKey } from '#store/keyData/combos';
import { addDevice } from '#tests/support/testStore';
import { keyboardTabs } from './keyboardTabs';

const sleep = { sleep: { min: 0, max: 600 } };

it.each<[string, DeviceModelOptions, Partial<DeviceRecord>, string]>([
  ['magnetic switches', {}, {}, '0 自定义按键, 1 磁轴设置, 2 高级键'],
  [
    'magnetic switches and a fast radio',
    { sleep24: sleep },
    {},
    '0 自定义按键, 1 磁轴设置, 2 高级键, 3 其他设置',
  ],
  ['ordinary switches alone', { noMagneticSwitch: true, isSupportLowPowerMode: true }, {}, '0 自定义按键'],
  [
    'ordinary switches that know pairs of keys',
    { noMagneticSwitch: true, isYC3123: true, deBounce: 10 },
    {},
    '0 自定义按键, 3 其他设置, 4 高级键',
  ],
  [
    'a high report rate',
    { noMagneticSwitch: true },
    { reportRate: 8000, version: { usb: 0x400 } },
    '0 自定义按键, 3 其他设置',
  ],
])('a keyboard with %s has its tabs, each in its own place', (_, other, fields, expected) => {
  // A new store for each case, so that no device of an earlier case remains.
  const store = createAppStore();
  addDevice(store, { ...fields, other });
  // `at` is the position in the full list, counted before disabled tabs are dropped. So `其他设置` is
  // 3 even where 1 and 2 are missing.
  const offered = keyboardTabs(store).flatMap(({ label, enabled }, at) => (enabled ? `${at} ${label}` : []));
  expect(offered.join(', ')).toBe(expected);
});

it('a typed key joins the combination, or takes the last place of a full one', () => {
  const type = (keys: string[], size?: number) =>
    keys.reduce<string[]>((all, key) => typeKey(all, key, size), []);
  expect(type(['KeyA', 'KeyB', 'KeyA'])).toEqual(['KeyA', 'KeyB']);
  // Three keys are the limit when no size is given: KeyD replaces KeyC.
  expect(type(['KeyA', 'KeyB', 'KeyC', 'KeyD'])).toEqual(['KeyA', 'KeyB', 'KeyD']);
  expect(type(['KeyA', 'KeyB'], 1)).toEqual(['KeyB']);
  // A media key can't be combined.
  expect(type(['KeyA', 'KeyB', 'AudioVolumeUp'])).toEqual(['AudioVolumeUp']);
  // Nor does a media key stay when an ordinary key follows.
  expect(type(['AudioVolumeUp', 'KeyA'])).toEqual(['KeyA']);
});
