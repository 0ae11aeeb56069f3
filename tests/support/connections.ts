import './simulatedHid';

import { vi } from 'vitest';
import { deviceManager } from '#devices/deviceManager';
import type { ConnectKind } from '#devices/types';
import { pendingChanges } from '#store/keyData/pendingChanges';
import { controls, fastForwardUntil, type SimulatedPage } from './simulatedPage';

/** Brings a device that sits behind a receiver to a connection, by its cable or the switch on it. */
export async function changeConnection(name: string, connect: ConnectKind): Promise<void> {
  if (connect === 'usb') controls.plug(name);
  else {
    controls.unplug(name);
    controls.radio(name, connect);
  }
  await deviceManager.autoConnect();
}

/** The same, until the application has brought the user after it. The page has to run. */
export async function moveTo({ store }: SimulatedPage, name: string, connect: ConnectKind): Promise<void> {
  await changeConnection(name, connect);
  const isThere = () => {
    const record = store.getCurrentDevice();
    const isIdle = store.初始化设备列表.length === 0 && pendingChanges(record).length === 0;
    return record.deviceType.connect === connect && !record.isSleep && isIdle;
  };
  await fastForwardUntil(isThere, 300_000);
  await vi.advanceTimersByTimeAsync(3000);
  await fastForwardUntil(isThere, 300_000);
}

/** From one connection of a device to another. */
export const changesOfConnection: readonly (readonly [ConnectKind, ConnectKind])[] = [
  ['24g', 'usb'],
  ['24g', 'bt'],
  ['bt', 'usb'],
  ['bt', '24g'],
  ['usb', '24g'],
  ['usb', 'bt'],
];
