/*
 * Measures on the fake clock how long a device takes to become usable and how long changes to it
 * take to go through. `connect` opens a page and plugs a device in; `timeOf` works on the current
 * device, so it needs `connect` to have run before. The HID simulation is imported first because
 * modules run in import order, and it has to be in place before the device code loads.
 */
import '#tests/support/simulatedHid';

import { expect, it, vi } from 'vitest';
import { deviceManager } from '#devices/deviceManager';
import type { DJ } from '#devices/dj';
import { resolveDeviceHandler } from '#profiles/resolveDeviceHandler';
import { pendingChanges } from '#store/keyData/pendingChanges';
import { controls, fastForwardUntil, simulatedPage } from '#tests/support/simulatedPage';

// Measures simulated time. It's the same on every computer, so the limits can be strict.
const page = simulatedPage();

/** Returns how many milliseconds a new device takes until it can be used, with the pauses that real ones need. */
async function connect(name: string, kind: string, options = {}): Promise<number> {
  page.open(resolveDeviceHandler);
  page.run();
  const start = Date.now();
  controls.plug(name, kind, options);
  await deviceManager.autoConnect();
  const { store } = page;
  // A receiver alone doesn't count: the wait goes on until a device behind it is listed too.
  await fastForwardUntil(() =>
    store.getCurrentDeviceList().some(({ deviceType }) => deviceType.type !== 'dongle'),
  );
  await fastForwardUntil(() => store.初始化设备列表.length === 0);
  return Date.now() - start;
}

/**
 * Doesn't await `work`: its promise can go on only while `fastForwardUntil` moves the clock. The
 * ten seconds before `start` let leftovers of the connection finish without being counted.
 */
async function timeOf(work: () => unknown, isDone: (record: DJ) => boolean): Promise<number> {
  await vi.advanceTimersByTimeAsync(10_000);
  const record = page.store.getCurrentDevice();
  const start = Date.now();
  work();
  await fastForwardUntil(() => isDone(record));
  return Date.now() - start;
}

it.each<[string, string, object, number]>([
  ['a magnetic keyboard by cable', 'magneticKeyboard', {}, 1500],
  ['a magnetic keyboard by Bluetooth', 'bluetoothKeyboard', {}, 20_000],
  ['a keyboard and a mouse behind a receiver', 'receiver', {}, 22_000],
  ['a YC500 keyboard by Bluetooth', 'yc500Keyboard', { connect: 'bt' }, 12_000],
  ['a mouse with recoil tables by cable', 'modelMouse', { model: 'MC01' }, 500],
  ['a mouse with recoil tables behind a receiver', 'modelMouse', { model: 'MC01', connect: '24g' }, 4500],
])('%s can be used soon after its first connection', async (name, kind, options, limit) => {
  expect(await connect(name, kind, options)).toBeLessThan(limit);
});

it.each<[string, string, object, forTravels: number, forSettings: number]>([
  ['a keyboard', 'receiver', { mouse: undefined, hasScreen: false }, 9000, 3000],
  ['a YC500 keyboard', 'yc500Keyboard', { connect: '24g' }, 6000, 7000],
])('%s behind a receiver takes changes quickly', async (name, kind, options, forTravels, forSettings) => {
  await connect(name, kind, options);
  const travels = () => {
    page.select('KeyD');
    page.store.当前选中按键_多键 = ['KeyD', 'KeyF'];
    page.store.设置按下(1.5);
  };
  expect(await timeOf(travels, (record) => pendingChanges(record).length === 0)).toBeLessThan(forTravels);
  const dev = page.keyboard(page.store.getCurrentDevice());
  // Falls only after a call has resolved, so 0 means that all ten values, 10 down to 1, have gone
  // through.
  let left = 10;
  const settings = async () => {
    for (; left > 0; left--) await dev.setDeBounce(left);
  };
  expect(await timeOf(settings, () => left === 0)).toBeLessThan(forSettings);
});
