import { vi } from 'vitest';
import { DongleSession } from '#devices/dongleSession';
import { keyboardRecord } from '#devices/records';
import { dongleSessions } from '#devices/registries';
import type { ConnectKind, DeviceRecord } from '#devices/types';
import { deviceFilters, type HidInterfaceKind } from '#services/hid/filters';
import { createSimulator } from '#simulator';
import type { Pluggable } from '#simulator/devices/deviceKinds';

/** Waits for an operation while the clock runs ahead, so that pauses cost a test no time. */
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

/** Any simulated device, and the class under test in charge of it. */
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
  /** The device again, as after plugging it in, or the other one behind the receiver. */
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

/** The same for a keyboard, by itself or behind a receiver. */
export async function connectKeyboard<T>(
  Device: new (device: DeviceRecord) => T,
  pluggable: Pluggable,
  about: Partial<DeviceRecord> = {},
) {
  const { simulator, open, device } = await openDevice(Device, pluggable, about);
  const board = simulator.keyboard((pluggable.besides?.[0] ?? pluggable).device.name);
  return {
    ...simulator,
    board,
    open,
    device,
    /** The commands that reached the keyboard, without check byte and closing zeros. */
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
