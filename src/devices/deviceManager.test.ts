/*
 * Runs the real device manager against simulated devices, through the common HID service on a
 * loopback port. The two buses write what they publish into `events` as short strings, and the
 * tests change the simulated hardware through `controls` and compare the strings in order. The
 * manager, the registries and the simulator are shared by all tests, so each test has to unplug
 * what it plugs in.
 */
import { createClient } from '@connectrpc/connect';
import { afterAll, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { sleep } from '#base/waiting';
import { CommonHid, DeviceEvent_EventType as EventType, type HidDevice } from '#services/generated/hid_pb';
import { CommonHidConnection, commonHid } from '#services/hid/commonHid';
import { iotManager } from '#services/iot/iotManager';
import { loopbackTransport } from '#services/loopback';
import { createSimulator } from '#simulator';
import { deviceKinds } from '#simulator/devices/deviceKinds';
import { deviceAttachBus, deviceStatusBus } from './buses';
import { deviceManager } from './deviceManager';
import { announcedDevices, dongleSessions } from './registries';

const simulator = createSimulator({ freePorts: true });
const { controls, services } = simulator;
/**
 * The spy still calls the real method. It is needed for its record of the arguments, from which
 * `tell` takes the manager's callback.
 */
const monitoring = vi.spyOn(commonHid, 'startDeviceMonitoring');

let events: string[] = [];

beforeAll(async () => {
  await services.hid.start();
  // The client must be replaced before `autoConnect` starts monitoring, so that the manager
  // listens to the simulator.
  commonHid.CLIENT = createClient(CommonHid, loopbackTransport(services.hid.port));
  deviceAttachBus.subscribe(({ type, deviceType: { connect, id } }) =>
    events.push(`${type} ${connect} ${id}`),
  );
  deviceStatusBus.subscribe(({ type, deviceType: { id }, battery }) => {
    // Status reports are recorded too, so one for a positive ID that a test doesn't expect makes
    // it fail.
    if (id > 0) events.push(`${type} ${id} ${battery}`);
  });
  deviceManager.iotSwitch = true;
  deviceManager.setHIDConnectMethod('proto');
  await deviceManager.autoConnect();
  await vi.waitFor(() => expect(commonHid.listenStatus).toBe('start'));
});

afterAll(async () => {
  commonHid.stopDeviceMonitoring();
  await services.hid.stop();
});

beforeEach(() => {
  events = [];
});

/** Waits for the expected events, then checks that no others follow. */
async function expectEvents(...expected: string[]) {
  await vi.waitFor(() => expect(events.length).toBeGreaterThanOrEqual(expected.length), 5000);
  // Gives surplus events time to arrive; the wait above ends as soon as there are enough.
  await sleep(50);
  expect(events).toEqual(expected);
  events = [];
}

describe('devices of the common HID service', () => {
  it.each([
    ['magneticKeyboard', ['usb 9999']],
    ['mouse', ['usb 9998']],
    ['bluetoothKeyboard', ['bt 9999']],
    ['receiver', ['24g 9999', '24g 9998', 'usb 2726']],
  ])('%s: each device comes once and leaves once', async (name, devices) => {
    controls.plug(name);
    await expectEvents(...devices.map((device) => `add ${device}`));
    controls.unplug(name);
    await expectEvents(...devices.map((device) => `remove ${device}`));
    expect([announcedDevices.size, dongleSessions.size, deviceManager.allDevices.size]).toEqual([0, 0, 0]);
  });

  it('forgets a device that leaves while it is identified, and knows it when it comes back', async () => {
    // The lost reply keeps the identification waiting, so that the device can be unplugged in the
    // middle of it.
    controls.dropReplies('magneticKeyboard', 1);
    controls.plug('magneticKeyboard');
    await vi.waitFor(() => expect(controls.log('magneticKeyboard').at(-1)?.fault).toBe('reply lost'));
    controls.unplug('magneticKeyboard');
    await vi.waitFor(() => expect(deviceManager.allDevices.size).toBe(0));
    await expectEvents();

    // The interface is attached twice here, but only the attachment that lasts may announce the
    // device.
    controls.plug('magneticKeyboard');
    controls.unplug('magneticKeyboard');
    controls.plug('magneticKeyboard');
    await expectEvents('add usb 9999');
    controls.powerCycle('magneticKeyboard');
    await expectEvents('remove usb 9999', 'add usb 9999');
    controls.endSessions('hid');
    await expectEvents('remove usb 9999', 'add usb 9999');
    controls.unplug('magneticKeyboard');
    await expectEvents('remove usb 9999');
  });

  it('goes on asking for seconds while reports are refused or their answers lost', async () => {
    controls.failSends('magneticKeyboard', 1);
    controls.dropReplies('magneticKeyboard', 2);
    controls.plug('magneticKeyboard');
    await expectEvents('add usb 9999');
    controls.unplug('magneticKeyboard');
    await expectEvents('remove usb 9999');
  });

  it('is told more than arrivals and removals', async () => {
    // Passes an event straight to the manager's callback, as if the service had sent it. The
    // device is the first announced one unless `change` overrides its fields, so some device has
    // to be announced for the call to make sense.
    const tell = (eventType: EventType, change?: Partial<HidDevice>) => {
      const [{ devAddr = '' } = {}] = announcedDevices.values();
      const device = { ...commonHid.ALL_HID_DEVICES.get(devAddr)!, ...change };
      monitoring.mock.calls[0]![1]([{ $typeName: 'hid.DeviceEvent', eventType, device }]);
    };
    simulator.add(deviceKinds.magneticKeyboard({ name: 'stranded' }));
    controls.plug('stranded');
    await expectEvents('add usb 9999');
    // Another collection of the same interface.
    tell(EventType.CONNECT, { usage: 0xff });
    await expectEvents();
    // The oldest boot loader has two interfaces. The one with the lower usage page comes first here.
    const lesser = { path: 'lesser', vendorId: 0x0461, productId: 0x4001, usage: 6, usagePage: 1 };
    const main = { ...lesser, path: 'main', usage: 1, usagePage: 0xff01 };
    tell(EventType.CONNECT, lesser);
    await expectEvents('add usb -114');
    tell(EventType.CONNECT, main);
    // The interface with the higher usage page, 0xff01 against 1, takes over: the first record is
    // withdrawn before the new one is announced. That is why the departure of `lesser` then causes
    // no event.
    await expectEvents('remove usb -114', 'add usb -114');
    tell(EventType.DISCONNECT, lesser);
    await expectEvents();
    tell(EventType.DISCONNECT, main);
    await expectEvents('remove usb -114');

    tell(EventType.UNKNOWN);
    await expectEvents('remove usb 9999');

    controls.strand('stranded');
    await expectEvents('add usb -104');
    // The boot loader is already attached at this path with the same product, so the repeated
    // report must not attach it again.
    tell(EventType.CONNECT);
    await expectEvents();
    controls.unplug('stranded');
    await expectEvents('remove usb -104');
  });

  it('tells an IoT manager that has started anew which interfaces are in use', async () => {
    const polls = vi.spyOn(iotManager, 'controlDeviceLoopCheckStatus');
    controls.plug('stranger', 'magneticKeyboard', { id: 54_321 });
    // The manager doesn't know this ID, so no "add" follows. The test waits until polling of the
    // interface is switched on again.
    await vi.waitFor(() => expect(polls).toHaveBeenLastCalledWith(expect.anything(), true), 4000);
    controls.plug('magneticKeyboard');
    await expectEvents('add usb 9999');
    polls.mockClear();
    await deviceManager.autoConnect();
    await vi.waitFor(() => expect(polls).toHaveBeenCalled());
    const paths = [...announcedDevices.values()].map(({ devAddr }) => devAddr);
    // Both devices are attached, but only the keyboard is announced, so just its interface is
    // claimed again.
    expect(polls.mock.calls).toEqual([[paths[0], false]]);
    controls.unplug('stranger');
    controls.unplug('magneticKeyboard');
    await expectEvents('remove usb 9999');
  });

  it('leaves a device to another client that locks it', async () => {
    const other = new CommonHidConnection();
    other.CLIENT = commonHid.CLIENT;
    other.startDeviceMonitoring(deviceManager.filters, () => {});
    controls.plug('magneticKeyboard');
    await expectEvents('add usb 9999');
    const [{ devAddr = '' } = {}] = announcedDevices.values();
    // A lock by another client detaches the device, and its end attaches it anew.
    await other.lockDevice(devAddr);
    await expectEvents('remove usb 9999');
    await other.unlockDevice(devAddr);
    await expectEvents('add usb 9999');
    // The page's own lock leaves the device attached, so neither the lock nor its end may cause an
    // event.
    await commonHid.lockDevice(devAddr);
    await commonHid.unlockDevice(devAddr);
    await expectEvents();
    controls.unplug('magneticKeyboard');
    await expectEvents('remove usb 9999');
    other.stopDeviceMonitoring();
  });
});
