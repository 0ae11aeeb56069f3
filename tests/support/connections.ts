import './simulatedHid';

import { vi } from 'vitest';
import { deviceManager } from '#devices/deviceManager';
import type { ConnectKind } from '#devices/types';
import { pendingChanges } from '#store/keyData/pendingChanges';
import { controls, fastForwardUntil, type SimulatedPage } from './simulatedPage';

/** Changes how a wireless device is connected: plugs in its cable, or unplugs it and sets the switch on the device. */
export async function changeConnection(name: string, connect: ConnectKind): Promise<void> {
  if (connect === 'usb') controls.plug(name);
  else {
    controls.unplug(name);
    controls.radio(name, connect);
  }
  await deviceManager.autoConnect();
}

/** Changes the connection, and waits until the application shows the new connection and is idle. Needs `page.run()`. */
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

/** Every possible change of a wireless device's connection: [from, to]. */
export const changesOfConnection: readonly (readonly [ConnectKind, ConnectKind])[] = [
  ['24g', 'usb'],
  ['24g', 'bt'],
  ['bt', 'usb'],
  ['bt', '24g'],
  ['usb', '24g'],
  ['usb', 'bt'],
];
