import { vi } from 'vitest';
import { DongleSession } from '#devices/dongleSession';
import { keyboardRecord } from '#devices/records';
import { dongleSessions } from '#devices/registries';
import type { ConnectKind, DeviceRecord } from '#devices/types';
import { deviceFilters, type HidInterfaceKind } from '#services/hid/filters';
import { createSimulator } from '#simulator';
import type { Pluggable } from '#simulator/devices/deviceKinds';

/** Waits for an operation while advancing the fake clock, so that pauses take no real time. */
export async function fastForward<T>(operation: Promise<T>): Promise<T> {
  let isOver = false;
  const over = () => {
    isOver = true;
  };
  operation.then(over, over);
  while (!isOver) await vi.advanceTimersByTimeAsync(1);
  return operation;
}

const connections: Partial<Record<HidInterfaceKind, ConnectKind>> = { ble: 'bt', dongle: '24g' };

/** Plugs in a simulated device and opens it with the class under test. */
export async function openDevice<T>(
  Device: new (device: DeviceRecord) => T,
  pluggable: Pluggable,
  about: Partial<DeviceRecord> = {},
) {
  const simulator = createSimulator({ devices: [pluggable] });
  const { name } = pluggable.device;
  const port = pluggable.ports[0]!;
  const filter = deviceFilters.find(
    ({ vendorId, productId, usage }) =>
      vendorId === port.vendorId && productId === port.productId && usage === port.usage,
  )!;
  /** Opens the device again, as after a replug. Behind a receiver, `type` selects the keyboard or the mouse. */
  const open = async (type: 'keyboard' | 'mouse' = 'keyboard') => {
    const device = (await simulator.webHid.getDevices())[0]!;
    await device.open();
    const record = keyboardRecord({
      id: 9999,
      isExclusive: false,
      connect: connections[filter.type] ?? 'usb',
      deviceType: 'keyboard',
      filter: { ...filter, devicePath: port.path },
      thid: { type: 'web', device },
      name,
      displayName: name,
      company: '',
    });
    if (record.connect === '24g' && !dongleSessions.has(port.path)) {
      dongleSessions.set(port.path, new DongleSession(record.filter, record.thid));
    }
    return new Device(Object.assign(record, { type }, about));
  };
  return { simulator, open, device: await open() };
}

/** Plugs in a keyboard, or a receiver with one, and opens it with the class under test. */
export async function connectKeyboard<T>(
  Device: new (device: DeviceRecord) => T,
  pluggable: Pluggable,
  about: Partial<DeviceRecord> = {},
) {
  const { simulator, open, device } = await openDevice(Device, pluggable, about);
  const board = simulator.keyboard((pluggable.pairedConnections?.[0] ?? pluggable).device.name);
  return {
    ...simulator,
    board,
    open,
    device,
    /** Commands sent by cable or Bluetooth, with the check byte set to 0 and trailing zeros removed. */
    commands: () =>
      board.log
        .filter(({ kind }) => kind === 'set' || kind === 'write')
        .map(({ bytes }) => {
          const frame = [...bytes];
          frame[bytes[0] === 7 || bytes[0] === 8 ? 8 : 7] = 0;
          return frame.slice(0, frame.findLastIndex((byte) => byte !== 0) + 1);
        }),
  };
}
