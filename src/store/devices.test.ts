/*
 * Tests the store's operations on devices: requests to the current device, the automatic
 * connection with its local services, the factory reset and the version line. The device manager
 * and the start of the services are replaced by spies, so the connection tests only count calls
 * and read the resulting state. The other tests change a fixture record and check what the store
 * makes of it.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { deviceManager } from '#devices/deviceManager';
import type { DeviceFirmwareVersions, DeviceKind, LightCapability } from '#devices/types';
import { InitResult, iotManager } from '#services/iot/iotManager';
import { keyboardFixture } from '#tests/support/testStore';
import { createAppStore } from './index';

it('leaves requests alone that no device is there for: they would lock the window for good', () => {
  const { store, record } = keyboardFixture();
  // Both operations look at `isOnline` first and return before they touch an event.
  record.isOnline = false;
  store.恢复出厂设置();
  store.读取设备配置();
  const { 恢复默认状态事件, 读取设备状态事件 } = store.getCurrentDevice();
  expect([恢复默认状态事件, 读取设备状态事件]).toEqual(['none_调用结束', 'none_调用结束']);
});

describe('automatic connection', () => {
  // The spies are made once for the group. `mockClear` below forgets only the calls and keeps this
  // result, while `mockReset` also drops the results that a test has queued.
  const autoConnect = vi.spyOn(deviceManager, 'autoConnect').mockResolvedValue();
  const initialization = vi.spyOn(iotManager, 'initialization');

  beforeEach(() => {
    autoConnect.mockClear();
    initialization.mockReset();
  });

  it('starts the services once and asks for them again only after a failure', async () => {
    const store = createAppStore();
    store.isUseIotSDK = true;
    initialization.mockResolvedValueOnce(InitResult.FAILED).mockResolvedValue(InitResult.SUCCESS);

    await store.handleAutoConnectDevice();
    expect([store.isOpenedIot, store.iotPromptType, store.showDownloadIotPrompt]).toEqual([
      'failed',
      '无iot',
      true,
    ]);
    // Devices are connected even though the services failed to start.
    expect(autoConnect).toHaveBeenCalledTimes(1);

    // The second call comes while the first starts the services, the third when they run.
    await Promise.all([store.handleAutoConnectDevice(), store.handleAutoConnectDevice()]);
    await store.handleAutoConnectDevice();
    // The first call of the pair sets the state to `ing` before it waits, so the second returns
    // without connecting. The last call finds the services running and only connects. That makes
    // two starts and 1 + 1 + 0 + 1 = 3 connections.
    expect([initialization.mock.calls.length, autoConnect.mock.calls.length]).toEqual([2, 3]);
    expect([store.isOpenedIot, store.iotPromptType, store.showDownloadIotPrompt]).toEqual([
      'success',
      undefined,
      false,
    ]);
    expect(store.isAutoConnecting).toBe(false);
  });
});

describe('factory reset', () => {
  // Holds just the fields that rebuilding the lights needs here, hence the cast.
  const light = { types: [{ type: 'LightWave', maxSpeed: 4 }] } as unknown as LightCapability;

  it.each([
    ['keeps the lights of a model without light layout', undefined, 9],
    ['rebuilds the lights', light, 2],
  ])('%s', (_name, lightLayout, speed) => {
    const { store, record } = keyboardFixture([], {}, { id: 7, lightLayout });
    localStorage.setItem('7_RTStab_value', '50');
    localStorage.setItem('lightEffects_7', '{}');
    // The speed of 9 survives only if the light settings aren't replaced. Rebuilt settings start
    // at 2 for this layout.
    Object.assign(record.light.data, { LightWave: { 速度_value: 9 } });
    record.磁轴.WASDSwap = true;
    store.当前选中按键_单键 = 'KeyA';
    store.恢复出厂设置();
    expect(record.恢复默认状态事件).toBe('start_开始调用');
    expect([localStorage.getItem('7_RTStab_value'), record.磁轴.WASDSwap, store.当前选中按键_单键]).toEqual([
      null,
      false,
      null,
    ]);
    expect(record.light.data.LightWave?.速度_value).toBe(speed);
    // The stored effects go only together with the rebuilt lights, whereas the stabilisation value
    // above is removed for both models.
    expect(localStorage.getItem('lightEffects_7')).toBe(lightLayout ? null : '{}');
  });
});

// Versions are printed in hex, except a dongle's `rf`, which stays decimal: 262 gives V262, but a
// mouse's 0x200 gives V200. For `usb` the text ends at the first letter, so 0x1a5 gives V1. Parts
// that are 0, undefined or without a text, like `flash`, are left out.
it.each<[DeviceKind, DeviceFirmwareVersions, string]>([
  ['keyboard', { usb: 0x105, rf: 0x10a }, 'ID2348_V105_KEYBOARDV10A'],
  ['keyboard', { usb: 0x1a5, rf: 0, mled: 0x12, flash: 3 }, 'ID2348_V1_MLEDV12'],
  ['dongle', { rf: 262 }, 'ID2348_DONGLEV262'],
  ['mouse', { usb: undefined, rf: 0x200 }, 'ID2348_MOUSEV200'],
])('version line of a %s with %o', (type, version, line) => {
  const { store, record } = keyboardFixture([], {}, { type, version });
  expect(store.getFirmwareVersionDisplayStringFromDevice()).toBe(line);
  // In the boot loader the line is empty, although the ID and versions are still in the record.
  record.deviceType.isBoot = true;
  expect(store.getFirmwareVersionDisplayStringFromDevice()).toBe('');
});
