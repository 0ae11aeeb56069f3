/*
 * Runs the device manager against simulated HID devices and checks which ones it takes, which it
 * turns away and what the user is told. Tests plug devices in through `controls`, start a search
 * with `autoConnect` or `requireDevices`, and then poll for the result, because identifying a
 * device can go on after those calls have returned. Messages gather in the shared `toasts`, which
 * the cleanup empties after it has restored timers and mocks and unplugged the devices.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { Platform } from '#services/build/platform';
import { callDeadline } from '#services/platform/ports';
import { deviceErrorBus, messageBus } from '#services/streams';
import type { DeviceKind } from '#simulator/devices/deviceKinds';
import { simulator } from '#tests/support/simulatedHid';
import { deviceManager } from './deviceManager';
import { ChecksumMode, DeviceSession } from './deviceSession';
import { announcedDevices } from './registries';

const { controls, webHid } = simulator;
/**
 * Being a set, it holds a repeated message once: the tests check which texts appear, not how
 * often.
 */
const toasts = new Set<unknown>();
messageBus.subscribe(({ message }) => toasts.add(String(message)));

const announced = () => [...announcedDevices.values()].map(({ id }) => id);

// Mocks are restored before the devices are unplugged, because one test silences `dispatchEvent`
// and the disconnect events must get through again. Messages are cleared afterwards, so that one
// caused by unplugging doesn't reach the next test.
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  for (const { name, plugged } of controls.devices()) if (plugged) controls.unplug(name);
  toasts.clear();
  vi.unstubAllGlobals();
});

it('takes a permitted device when it is plugged in again, but none before the page has asked', async () => {
  controls.plug('magneticKeyboard');
  const devices = await webHid.getDevices();
  expect(devices.filter(({ opened }) => opened)).toEqual([]);
  // Two searches at the same time must still end with a single announced record.
  await Promise.all([deviceManager.autoConnect(), deviceManager.autoConnect()]);
  await vi.waitFor(() => expect(announced()).toEqual([9999]), 4000);
  // Compared at the end: after the interrupted attempt and the new connection there must be as
  // many interfaces as before, with none left over or registered twice.
  const interfaces = deviceManager.allDevices.size;

  controls.unplug('magneticKeyboard');
  expect(announced()).toEqual([]);
  // The device disconnects while it is being opened, then connects again.
  controls.plug('magneticKeyboard');
  controls.unplug('magneticKeyboard');
  controls.plug('magneticKeyboard');
  await vi.waitFor(() => expect(announced()).toEqual([9999]), 4000);
  expect([deviceManager.allDevices.size, toasts.size]).toEqual([interfaces, 0]);
});

const refusal = new DOMException('Refused', 'NotAllowedError');

it("takes a device that can't be opened yet when the browser tells of it", async () => {
  await deviceManager.autoConnect();
  controls.plug('magneticKeyboard');
  const [device] = await webHid.getDevices();
  controls.unplug('magneticKeyboard');
  const open = vi.spyOn(Object.getPrototypeOf(device), 'open');
  // The first four attempts to open are refused, then the spy calls the real method. It sits on
  // the prototype, so it also works for device objects that appear with the next plug.
  for (let left = 4; left > 0; left--) open.mockRejectedValueOnce(refusal);
  controls.plug('magneticKeyboard');
  await vi.waitFor(() => expect(announced()).toEqual([9999]), 4000);
  expect([...toasts]).toEqual([]);
});

it.each([
  ['the chooser is closed', [], () => vi.spyOn(webHid, 'requestDevice').mockResolvedValue([])],
  [
    'HID access is forbidden',
    ['浏览器无法访问设备'],
    () => {
      vi.spyOn(webHid, 'getDevices').mockRejectedValue(refusal);
      vi.spyOn(webHid, 'requestDevice').mockRejectedValue(refusal);
    },
  ],
  ['the browser has no HID access', ['浏览器无法访问设备'], () => vi.stubGlobal('navigator', {})],
  [
    'the device refuses to be opened',
    ['无法打开设备'],
    (devices: HIDDevice[]) => devices.map((device) => vi.spyOn(device, 'open').mockRejectedValue(refusal)),
  ],
  [
    'Linux refuses to open it',
    [expect.stringMatching(/^无法打开设备_linux,\necho '.* KERNELS=="\*:374A:\*", .*' \| sudo tee -a /)],
    (devices: HIDDevice[]) => {
      vi.spyOn(Platform, 'platform', 'get').mockReturnValue('linux');
      for (const device of devices) {
        // The vendor ID 0x374a has to appear in the suggested rule as `374A`, in upper case.
        vi.spyOn(device, 'vendorId', 'get').mockReturnValue(0x374a);
        vi.spyOn(device, 'productId', 'get').mockReturnValue(0xa219);
        vi.spyOn(device, 'open').mockRejectedValue(refusal);
      }
    },
  ],
])('adds no device when %s, and says %j', async (_, expected, hinder) => {
  // The device isn't permitted yet, so the browser doesn't report that it has connected.
  vi.spyOn(webHid, 'dispatchEvent').mockReturnValue(true);
  controls.plug('magneticKeyboard');
  // The devices are fetched before `hinder` runs, so the row that makes `getDevices` reject
  // affects the manager and not this line.
  hinder(await webHid.getDevices());
  expect(await deviceManager.requireDevices()).toBe(false);
  expect([[...toasts], deviceManager.allDevices.size]).toEqual([expected, 0]);
});

it('looks again at a device that is chosen once more, unless it is in use', async () => {
  const unsupported = vi.fn();
  deviceErrorBus.subscribe(unsupported);
  webHid.allow();
  controls.plug('stranger', 'magneticKeyboard', { id: 54_321 });
  // `times` is the total number of calls so far: choosing the same unsupported device again must
  // report it again, not skip it as already known.
  for (const times of [1, 2]) {
    expect(await deviceManager.requireDevices()).toBe(true);
    await vi.waitFor(() => expect(unsupported).toHaveBeenCalledTimes(times), 4000);
  }
  controls.unplug('stranger');

  controls.plug('magneticKeyboard');
  expect(await deviceManager.requireDevices()).toBe(true);
  await vi.waitFor(() => expect(announced()).toEqual([9999]), 4000);
  // The keyboard is in use by now, so choosing it again adds nothing and the result is false.
  expect(await deviceManager.requireDevices()).toBe(false);
});

it.each<[string, DeviceKind, string[], (name: string) => unknown]>([
  ['says nothing', 'magneticKeyboard', ['设备ID读取失败,请检查设备是否支持新版驱动'], () => {}],
  ['needs longer', 'magneticKeyboard', [], (name) => controls.dropReplies(name, 5)],
  ['is plugged in anew', 'magneticKeyboard', [], (name) => setTimeout(() => controls.powerCycle(name), 5000)],
  [
    'sleeps',
    'bluetoothKeyboard',
    ['当前选择的蓝牙设备未检测到已配对的设备请查看设备是否离线或未连接'],
    (name) => controls.sleep(name),
  ],
])('of a chosen device that %s it tells what the user can know', async (habit, kind, told, hinder) => {
  // Timers are faked before `hinder` runs, so that the power cycle after 5000 ms falls within the
  // 30 seconds advanced below.
  vi.useFakeTimers();
  controls.plug(habit, kind);
  // By default the device stays silent for the whole test. The row that needs longer then lowers
  // the count to 5, so its later replies arrive.
  controls.dropReplies(habit, 1000);
  hinder(habit);
  await deviceManager.requireDevices();
  await vi.advanceTimersByTimeAsync(30_000);
  expect([...toasts]).toEqual(told);
});

it.each([
  ['keeps a device that is only slow', [9999], []],
  ['lets go of one whose permission was taken back', [], ['浏览器已收回设备权限']],
])('ends a call without an answer, and %s', async (_, left, told) => {
  controls.plug('magneticKeyboard');
  await deviceManager.autoConnect();
  await vi.waitFor(() => expect(announced()).toEqual([9999]), 4000);
  const [record] = [...announcedDevices.values()];
  const session = new DeviceSession(record!);
  vi.useFakeTimers();
  // The slow device keeps its permission, but its report never settles. In the other row, `allow`
  // without arguments takes the permission back.
  if (left.length > 0) vi.spyOn(session.device!, 'sendFeatureReport').mockReturnValue(new Promise(() => {}));
  else webHid.allow();

  // The rejection is turned into a value right away, so it isn't unhandled while the clock
  // advances past the deadline.
  const message = session.commonMsg([0x8f], ChecksumMode.Bit7).catch(() => 'no answer');
  await vi.advanceTimersByTimeAsync(callDeadline + 100);
  expect([await message, announced(), [...toasts]]).toEqual(['no answer', left, told]);

  // With the real clock and the real `sendFeatureReport` back, the device must be announced in
  // both rows, whether it was kept or has to be chosen again.
  vi.useRealTimers();
  vi.restoreAllMocks();
  await deviceManager.requireDevices();
  await vi.waitFor(() => expect(announced()).toEqual([9999]), 4000);
  session.destory();
});
