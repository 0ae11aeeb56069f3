/*
 * Checks how the effects of a light zone are listed, chosen, changed, stored and replaced when the
 * local services are missing. Each test builds its own device record, and time is faked so that
 * delayed saves can be stepped through. Storage is observed at `LocalStore`, below the debouncing,
 * so the real delay is tested too.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { LocalStore } from '#base/localStore';
import { keyboardLight, keyboardSideLight } from '#devices/catalogue/lightCapabilities';
import type { DeviceRecord } from '#devices/types';
import { keyboardFixture } from '#tests/support/testStore';
import { listenToMessages } from '#tests/support/works';
import { changeEffect, chooseEffect, currentEffect, effectsOf, leaveServiceEffect } from './zones';

const device = (fields: Partial<DeviceRecord> = {}) =>
  keyboardFixture(
    [],
    {},
    { id: 1, lightLayout: keyboardLight, sideLightLayout: keyboardSideLight, ...fields },
  ).record;

const watchStorage = () => vi.spyOn(LocalStore, 'setLocalStorage').mockReturnValue(true);

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

it('lists the picture, music and screen effects of the main light last, and the side light as it is', () => {
  const names = ['LightScreenColor', 'LightWave', 'LightUserPicture', 'LightBreath'] as const;
  const layout = { isRgb: true, types: names.map((type) => ({ type })) };
  const record = device({ lightLayout: layout, sideLightLayout: layout });
  // Unlisted effects get index -1 and keep their order, the picture gets 0 and the screen effect
  // 2.
  expect(effectsOf(record, 'light')).toEqual(['LightWave', 'LightBreath', 'LightUserPicture', names[0]]);
  expect(effectsOf(record, 'sideLight')).toEqual(names);
});

it.each([
  ['light', 'lightEffects_1'],
  ['sideLight', 'sideLightEffects_1'],
] as const)('stores the steps of a slider of %s once, and a play mode at once', (zone, key) => {
  const record = device();
  // Choosing an effect on a keyboard stores it at once, so do this before the spy starts counting.
  chooseEffect(record, zone, 'LightWave');
  const stored = watchStorage();
  for (const 速度_value of [1, 2, 3, 4]) {
    changeEffect(record, zone, { 速度_value });
    // Each step comes 199 ms after the last and restarts the wait, so nothing is stored in 796 ms.
    // One more millisecond completes the 200 ms after the final step.
    vi.advanceTimersByTime(199);
  }
  expect(stored).not.toHaveBeenCalled();
  vi.advanceTimersByTime(1);
  changeEffect(record, zone, { option_value: 1 });
  // The first call must still show `option_value` 0 after the later change, so this also fails if
  // the record's live object is handed to storage.
  expect(stored.mock.calls).toMatchObject([
    [key, { LightWave: { 速度_value: 4, option_value: 0 } }],
    [key, { LightWave: { option_value: 1 } }],
  ]);
});

// Model 3103 gets its top speed, the others keep 2. A mouse's choice isn't stored.
it.each([
  [{}, 2, 1],
  [{ id: 3103 }, 4, 1],
  [{ type: 'mouse' }, 2, 0],
] as const)('on %j a chosen effect has the speed %i and is stored %i times', (fields, speed, saves) => {
  const [record, stored] = [device(fields), watchStorage()];
  chooseEffect(record, 'light', 'LightWave');
  expect([currentEffect(record, 'light')?.速度_value, stored.mock.calls.length]).toEqual([speed, saves]);
});

it('changes nothing while the device saves power, and says why', () => {
  const [record, messages] = [device(), listenToMessages()];
  record.其他设置.省电模式是否开启 = true;
  // The record is changed in place, so only a deep copy can reveal a change.
  const before = structuredClone(record.light);
  changeEffect(record, 'light', { color_value: 1 });
  chooseEffect(record, 'light', 'LightWave');
  expect(record.light).toEqual(before);
  expect(messages()).toEqual(Array(2).fill('error: 省电模式下无法设置灯效'));
});

it.each([
  ['LightScreenColor', 'LightAlwaysOn'],
  ['LightWave', 'LightWave'],
] as const)('without the local services %s becomes %s', (effect, left) => {
  const record = device();
  // Set the field directly, which neither stores nor syncs anything.
  record.light.lightType = effect;
  leaveServiceEffect(record);
  expect(record.light.lightType).toBe(left);
});
