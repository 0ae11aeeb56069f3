import { afterEach, expect, it, vi } from 'vitest';
import { messageBus } from '#services/streams';
import { simulator } from '#tests/support/simulatedHid';
import { deviceManager } from './deviceManager';
import { announcedDevices } from './registries';

const { controls, webHid } = simulator;
const toasts = new Set<unknown>();
messageBus.subscribe(({ message }) => toasts.add(message));

const announced = () => [...announcedDevices.values()].map(({ id }) => id);

afterEach(() => {
  controls.unplug('magneticKeyboard');
  toasts.clear();
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
});

it('takes a permitted device when it is plugged in again, but none before the page has asked', async () => {
  controls.plug('magneticKeyboard');
  const devices = await webHid.getDevices();
  expect(devices.filter(({ opened }) => opened)).toEqual([]);
  await Promise.all([deviceManager.autoConnect(), deviceManager.autoConnect()]);
  await vi.waitFor(() => expect(announced()).toEqual([9999]), 4000);
  const interfaces = deviceManager.allDevices.size;

  controls.unplug('magneticKeyboard');
  expect(announced()).toEqual([]);
  // Gone again while it is being opened.
  controls.plug('magneticKeyboard');
  controls.unplug('magneticKeyboard');
  controls.plug('magneticKeyboard');
  await vi.waitFor(() => expect(announced()).toEqual([9999]), 4000);
  expect([deviceManager.allDevices.size, toasts.size]).toEqual([interfaces, 0]);
});

const refusal = new DOMException('Refused', 'NotAllowedError');

it.each([
  ['the chooser is closed', [], () => vi.spyOn(webHid, 'requestDevice').mockResolvedValue([])],
  [
    'HID access is forbidden',
    ['浏览器无法访问设备'],
    () => vi.spyOn(webHid, 'requestDevice').mockRejectedValue(refusal),
  ],
  ['the browser has no HID access', ['浏览器无法访问设备'], () => vi.stubGlobal('navigator', {})],
  [
    'the device refuses to be opened',
    ['无法打开设备'],
    (devices: HIDDevice[]) => devices.map((device) => vi.spyOn(device, 'open').mockRejectedValue(refusal)),
  ],
])('adds no device when %s, and says %j', async (_, expected, hinder) => {
  // Not permitted yet, so the browser tells nothing of its arrival.
  vi.spyOn(webHid, 'dispatchEvent').mockReturnValue(true);
  controls.plug('magneticKeyboard');
  hinder(await webHid.getDevices());
  expect(await deviceManager.requireDevices()).toBe(false);
  expect([[...toasts], deviceManager.allDevices.size]).toEqual([expected, 0]);
});

it('tells a newly chosen device from one that is chosen again', async () => {
  vi.spyOn(webHid, 'dispatchEvent').mockReturnValue(true);
  controls.plug('magneticKeyboard');
  expect([await deviceManager.requireDevices(), await deviceManager.requireDevices()]).toEqual([true, false]);
});
