/*
 * Plugs in a simulated receiver with a keyboard and a mouse behind it, and checks the resulting
 * device list and the receiver's versions.
 */
import '#tests/support/simulatedHid';

import { expect, it } from 'vitest';
import { fastForwardUntil, resolveQuickly, simulatedPage } from '#tests/support/simulatedPage';

const page = simulatedPage();

it('a receiver joins behind its keyboard and mouse, with its own versions', { timeout: 30_000 }, async () => {
  // Read only one layer: by radio, each takes seconds.
  page.open((device) => resolveQuickly(Object.assign(device, { layer: 1 })));
  const { store } = page;
  await page.plug('receiver');
  // Wait for both conditions: a listed device may still be initializing. The third entry is the
  // receiver itself.
  await fastForwardUntil(
    () => store.getCurrentDeviceList().length === 3 && store.初始化设备列表.length === 0,
  );
  const devices = store.getCurrentDeviceList().map(({ deviceType }) => deviceType);
  expect(devices.find(({ type }) => type === 'dongle')?.version).toEqual({ usb: 0x16, rf: 0x10 });
  expect([store.getCurrentDevice().deviceType.type, page.toasts]).toEqual(['keyboard', []]);
});
