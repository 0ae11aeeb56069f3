/*
 * Checks what the store derives from the record of the current device: report rates, limits of the
 * sleep times, abilities of the sensor and the lock of the window. Each test builds its own store
 * around one fixture record. Where a test changes that record directly, it then reads the effect
 * back through the store.
 */
import { expect, it, onTestFinished, vi } from 'vitest';
import type { DeviceModelOptions, DeviceRecord } from '#devices/types';
import { keyboardFixture } from '#tests/support/testStore';

// Keyboards list their rates fastest first, mice slowest first. The keyboard with 2000 Hz passes
// the same checks as the one with 4000 Hz, but its possible rates end at 1000, so the search for
// 2000 finds nothing and the list is empty.
it.each<[string, Partial<DeviceRecord>, number[]]>([
  ['a fast keyboard', { reportRate: 4000, version: { usb: 0x400 } }, [4000, 2000, 1000, 500, 250, 125]],
  ['its old firmware', { reportRate: 4000, version: { usb: 0x500, rf: 0x3ff } }, []],
  [
    'a listed model with old firmware',
    { id: 3195, reportRate: 8000 },
    [8000, 4000, 2000, 1000, 500, 250, 125],
  ],
  ['a refused model', { id: 3677, company: 'Fennic402S', reportRate: 8000, version: { usb: 0x900 } }, []],
  ['a rate that is never offered', { reportRate: 2000, version: { usb: 0x400 } }, []],
  ['a slow keyboard', { reportRate: 1000, version: { usb: 0x400 } }, []],
  ['a mouse over Bluetooth', { type: 'mouse', connect: 'bt', reportRate: 8000 }, []],
  ['a mouse over 2.4 GHz', { type: 'mouse', connect: '24g', reportRate: 1000 }, [125, 250, 500, 1000]],
])('%s offers its report rates', (_name, fields, rates) => {
  const { store } = keyboardFixture([], {}, fields);
  expect(store.reportRateOptionList).toEqual(rates);
});

it('offers sleep times in whole minutes within the ranges of the model', () => {
  const other: DeviceModelOptions = {
    sleep24: { sleep: { min: 10, max: 3600 } },
    sleepBT: { sleep: { min: 240 }, deep: {} },
  };
  // Limits are cut to whole minutes: 10 s gives 0, 3600 s gives 60 and 240 s gives 4. An empty
  // `deep` object still counts as support.
  const { store, record } = keyboardFixture([], other);
  expect([store.support24gDeepSleep(), store.supportBluetoothDeepSleep()]).toEqual([false, true]);
  expect([store._24g_sleep_min, store._24g_sleep_max, store.bt_sleep_min, store.bt_sleep_max]).toEqual([
    0,
    60,
    4,
    undefined,
  ]);
  expect(store.bt_deep_sleep_min).toBe(1);
  // Limits are in minutes, but the times themselves stay in seconds, so 600 comes back as 600.
  store.setBluetoothDeepSleepTimeForDevice(600);
  expect([record.其他设置.sleepTime.deepTime_bt, store.getBluetoothDeepSleepTimeFromDevice()]).toEqual([
    600, 600,
  ]);
});

it('knows what a sensor can do', () => {
  const mouse = (sensor: string) => keyboardFixture([], {}, { type: 'mouse', sensor }).store;
  expect(mouse('PAW3395').getLiftOffDistance()).toEqual(['1', '2']);
  expect(mouse('other').getLiftOffDistance()).toEqual([]);
  expect([mouse('PAW3212').getMoveCorrection(), mouse('PAW3395').getMoveCorrection()]).toEqual([false, true]);
});

it.each([
  ['ends after a second', false],
  ['stays for a keyboard that fell asleep meanwhile', true],
])('the lock after a change of the backlight time %s', (_name, isSleep) => {
  // The fake clock must be in place before the setter starts its timer of 1000 ms.
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const { store, record } = keyboardFixture([]);
  store.set24gCloseBacklightTimeForDevice(60);
  expect(store.isLoading).toBe(true);
  // The keyboard falls asleep while the timer runs, so the end of the timer alone must not unlock
  // the window.
  record.isSleep = isSleep;
  vi.advanceTimersByTime(1000);
  expect(store.isLoading).toBe(isSleep);
});

it('the window stays locked over a keyboard that fell asleep while it took a picture', () => {
  const { store, record } = keyboardFixture([]);
  record.灯效编辑.写入自定义层 = 'ing_调用中';
  record.isSleep = true;
  // The picture is finished here, yet the lock holds until the record wakes up.
  record.灯效编辑.写入自定义层 = 'none_调用结束';
  expect(store.isLoading).toBe(true);
  record.isSleep = false;
  expect(store.isLoading).toBe(false);
});
