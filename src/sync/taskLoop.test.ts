/*
 * Exercises the sync loop against simulated devices: arrivals and removals, the timing of passes,
 * failing tasks, sleeping keyboards and the choice of the current device. Devices are plugged into
 * a simulator or announced by hand on `deviceAttachBus` and `deviceStatusBus`. A test then changes
 * a record, drives passes with `runPass` or `run`, and checks what reached the device through
 * `cellOf` or `controls.log`. Time is faked, so timers move when a test advances them or awaits a
 * helper that does. A test that calls `page.open` does so before it plugs in a device, because the
 * resolver given there handles the arrival.
 */
import '#tests/support/simulatedHid';

import { expect, it, vi } from 'vitest';
import { sleep } from '#base/waiting';
import { deviceAttachBus, deviceStatusBus, vendorEventBus } from '#devices/buses';
import { deviceManager } from '#devices/deviceManager';
import { 灯效编辑 } from '#devices/dj';
import { resolveDeviceHandler } from '#profiles/resolveDeviceHandler';
import { deviceKinds } from '#simulator/devices/deviceKinds';
import { deviceKey } from '#store/devices';
import { enqueueKeyChange } from '#store/keyData/pendingChanges';
import { changeEffect, chooseEffect } from '#store/light/zones';
import { plugMouse } from '#tests/support/mice';
import {
  cellOf,
  controls,
  fastForwardUntil,
  resolveQuickly,
  simulatedPage,
  simulator,
  travelOf,
} from '#tests/support/simulatedPage';

const page = simulatedPage();
const name = 'magneticKeyboard';

// Without a mouse, which would take half of the receiver's time.
simulator.add(deviceKinds.receiver({ name: 'busyReceiver', mouse: undefined, radioTime: 50, isVague: true }));

/**
 * Starts an arrival without waiting for a finished record, which `page.plug` returns. This lets a
 * test act in the middle of a read, or follow a read that yields no record.
 */
const plugIn = async () => {
  controls.plug(name);
  await deviceManager.autoConnect();
};

it('takes a device through its arrival, its time and its leave', async () => {
  const { store, deviceTaskMap } = page;
  expect(store.isNoActualDeviceConnected).toBe(true);
  const record = await page.plug(name);
  expect(record).toMatchObject({
    isOnline: true,
    battery: 100,
    deviceType: { isBoot: false, supportsLightSync: true, version: { usb: 0x400 } },
  });
  expect(page.lightSync.resumeLightSync).toHaveBeenLastCalledWith(record.deviceType.devAddr, 'LightAlwaysOn');
  // The device is already there, so a second `add` must neither replace its record nor move the
  // user away from it.
  deviceAttachBus.next({ type: 'add', deviceType: page.keyboard(record).deviceType });
  await vi.advanceTimersByTimeAsync(100);
  expect(store.getCurrentDevice()).toBe(record);

  const other = await page.plug('keyboard');
  const uniqueKey = page.keyboard(record).UNIQUE_KEY;
  // These values are set on the old record, so that the end of the test can check that the new
  // record takes them over.
  const chosen = { layer: 2, gifLayer: 1, 是否开启系统信息同步: true };
  Object.assign(record.屏幕设置, chosen);
  const pressMicrophoneKey = () =>
    vendorEventBus.next({ type: '麦克风', value: new Uint8Array(), uniqueKey });
  pressMicrophoneKey();
  controls.unplug(name);
  await vi.advanceTimersByTimeAsync(100);
  // The tasks of a disconnected keyboard must ignore this.
  pressMicrophoneKey();
  expect(page.lightSync.changeMicrophone).toHaveBeenCalledOnce();
  // The task map has lost the unplugged keyboard and holds just `other`, yet the offline record
  // stays current: a pulled cable alone doesn't move the user to another device.
  expect([record.isOnline, deviceTaskMap.size, store.getCurrentDevice()]).toEqual([false, 1, record]);
  const back = await page.plug(name);
  // A return builds a new record, so references to the old one are outdated. The new record takes
  // over the selection and stands behind `other` in the list.
  expect([back === record, store.getCurrentDevice()]).toEqual([false, back]);
  expect(store.getCurrentDeviceList()).toEqual([other, back]);
  expect(back.屏幕设置).toMatchObject(chosen);
});

it.each([
  ['bluetoothKeyboard', 'bluetoothKeyboard'],
  ['busyReceiver', 'busyReceiverKeyboard'],
])('%s: changes reach its keyboard without a cable', async (receiver, keyboard) => {
  // Read only one layer: by radio, each takes seconds.
  page.open((device) => resolveQuickly(Object.assign(device, { layer: 1 })));
  const record = await page.plug(receiver);
  page.remap('KeyA', 'KeyB');
  page.setTravel('KeyC', 1.2);
  await page.runPass();
  // Travel is stored in hundredths: 1.2 is expected as 120.
  expect([cellOf(keyboard, 'KeyA'), travelOf(keyboard, 'KeyC')]).toEqual([[0, 5, 0, 0], 120]);
  // Let the user return to the keyboard after its light was changed elsewhere.
  simulator.keyboard(keyboard).settings.light[0] = 4;
  enqueueKeyChange(record, '切换设备', []);
  await page.runPass();
  // The receiver's keyboard has its light read again, so the 4 set in the simulator shows up as
  // `LightWave`. Over Bluetooth the record keeps `LightAlwaysOn`.
  const isRelayed = record.deviceType.connect === '24g';
  expect(record.light.lightType).toBe(isRelayed ? 'LightWave' : 'LightAlwaysOn');
});

it.each([
  ['bluetoothKeyboard', 'bluetoothKeyboard', 0],
  ['bluetoothKeyboard', 'bluetoothKeyboard', 50],
  ['receiver', 'receiverKeyboard', 0],
  // The keyboard falls asleep after the receiver has checked its status, but before the command is sent.
  ['receiver', 'receiverKeyboard', 125],
])('%s: a change waits for %s that dozes off after %i ms', async (plug, keyboard, time) => {
  // Stretches the pause between messages to 100 ms. With quick messages the pass could be over
  // before the keyboard dozes off after 50 or 125 ms, and the change would not have to wait.
  page.open((device) =>
    resolveQuickly(Object.assign(device, { layer: 1 })).then(
      (dev) => dev && Object.assign(dev, { SEND_TIME: 100 }),
    ),
  );
  const record = await page.plug(plug);
  page.run();
  page.remap('KeyA', 'KeyB');
  await vi.advanceTimersByTimeAsync(time);
  controls.sleep(keyboard);
  await vi.advanceTimersByTimeAsync(10_000);
  // Ten seconds leave time for several passes, and the cell still holds its old value: the change
  // stays pending while the keyboard sleeps.
  expect([record.isSleep, cellOf(keyboard, 'KeyA')]).toEqual([true, [0, 0, 4, 0]]);
  controls.sleep(keyboard, false);
  // `按键修改动作` becomes undefined once no key changes are pending. The empty toast list then shows
  // that the delay was not reported as an error.
  await fastForwardUntil(() => record.按键修改动作 === undefined);
  expect([cellOf(keyboard, 'KeyA'), page.toasts]).toEqual([[0, 5, 0, 0], []]);
});

it('makes a pass each second, and at once when something is asked for, but never two at a time', async () => {
  const record = await page.plug(name);
  // Takes the first task of the only connected keyboard. Its mock makes each pass last about 200
  // ms and notes when the pass began.
  const [task] = [...page.deviceTaskMap.values()].flatMap(({ tasks }) => tasks);
  const starts: number[] = [];
  const zero = Date.now();
  vi.spyOn(task!, 'writeToDevice').mockImplementation(async () => {
    // Rounds down to 10 ms, so that a timer that fires slightly late doesn't fail the comparison.
    starts.push(Math.floor((Date.now() - zero) / 10) * 10);
    await sleep(200);
  });
  page.run();
  // Also replace a group of the record, as the application sometimes does.
  const requests = [
    () => enqueueKeyChange(record, '切换设备', []),
    () => Object.assign(record, { 灯效编辑: new 灯效编辑() }),
    () => Object.assign(record.灯效编辑, { 写入动态灯效: 'start_开始调用' }),
  ];
  // The requests fall at 100, 200 and 800 ms. The first pulls the pass planned for 1000 forward to
  // 100. The second comes while that pass runs, so another one follows at its end, at 300. The
  // third starts a pass at 800, which ends at 1000, and the normal pause then leads to 2000.
  for (const [at, pause] of [100, 100, 600].entries()) {
    await vi.advanceTimersByTimeAsync(pause);
    requests[at]?.();
  }
  await vi.advanceTimersByTimeAsync(1300);
  expect(starts).toEqual([100, 300, 800, 2000]);
});

it('a device that leaves while it is read is gone, and one that came back at once is there', async () => {
  // Uses the real resolver instead of the quick one, so that the read lasts long enough to be
  // interrupted.
  page.open(resolveDeviceHandler);
  const { store, deviceTaskMap } = page;
  await plugIn();
  await fastForwardUntil(() => store.初始化设备列表.length === 1);
  controls.unplug(name);
  await fastForwardUntil(() => store.初始化设备列表.length === 0);
  // Gives the abandoned read time to finish. A late result must not bring the device back.
  await vi.advanceTimersByTimeAsync(5000);
  expect([store.getCurrentDeviceList(), deviceTaskMap.size, page.toasts]).toEqual([[], 0, []]);
  expect(store.isDeviceConnected).toBe(false);

  // Reconnect the keyboard at the same address, as the local services do.
  const record = await page.plug(name);
  const { deviceType } = page.keyboard(record);
  deviceAttachBus.next({ type: 'remove', deviceType });
  deviceAttachBus.next({ type: 'add', deviceType });
  // Waits until the first new read is under way, so that the second pair of events overtakes it.
  await fastForwardUntil(() => store.初始化设备列表.length === 1);
  deviceAttachBus.next({ type: 'remove', deviceType });
  deviceAttachBus.next({ type: 'add', deviceType });
  await fastForwardUntil(() => store.getCurrentDevice() !== record && store.初始化设备列表.length === 0);
  await vi.advanceTimersByTimeAsync(1000);
  // Two reads were started for one address, but they may leave just one record and one task entry.
  expect([store.getCurrentDeviceList().length, deviceTaskMap.size]).toEqual([1, 1]);
  // The surviving entry must belong to the live device, so a change made now still has to arrive.
  page.remap('KeyA', 'KeyB');
  await page.runPass();
  expect(cellOf(name, 'KeyA')).toEqual([0, 5, 0, 0]);
});

it('what was selected on a keyboard that comes back as a stranger is not selected on the next one', async () => {
  // Once this is false, the resolver returns undefined, so the keyboard reconnects without getting
  // a record.
  let isKnown = true;
  page.open(async (device) => (isKnown ? resolveQuickly(device) : undefined));
  const { store } = page;
  const record = await page.plug(name);
  const other = await page.plug('keyboard');
  page.select('KeyA');
  isKnown = false;
  const { deviceType } = page.keyboard(record);
  deviceAttachBus.next({ type: 'remove', deviceType });
  deviceAttachBus.next({ type: 'add', deviceType });
  await vi.advanceTimersByTimeAsync(5000);
  expect([store.getCurrentDevice() === other, store.当前选中按键_单键]).toEqual([true, null]);
});

it('a device that cannot be read leaves a message and nothing else', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  page.open(async (device) => {
    const dev = await resolveQuickly(device);
    return dev && Object.assign(dev, { getUSBVersion: () => Promise.reject(new Error('no')) });
  });
  await plugIn();
  await fastForwardUntil(() => page.toasts.length > 0);
  expect(page.toasts[0]?.message).toEqual(expect.arrayContaining(['ID:', '9999', '万能驱']));
  const { store, deviceTaskMap } = page;
  // The failed read must also take its key out of `初始化设备列表`, because `pass` skips devices that are
  // listed there.
  expect([store.getCurrentDeviceList(), deviceTaskMap.size, store.初始化设备列表]).toEqual([[], 0, []]);
});

it.each([
  [name, () => page.plug(name)],
  ['MC05usb', async () => (await plugMouse(page, 'MC05')).record],
])('%s keeps its stored light colours if its first read gets no reply', async (device, plug) => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const stored = { color_type: '单色', color_value: 1, 亮度_value: 1, 速度_value: 1, option_value: 0 };
  let key = '';
  // The resolver knows the device's ID and runs before the first read, so the colours can be
  // stored and the replies cut off in time.
  page.open((found) => {
    key = `lightEffects_${found.id}`;
    localStorage.setItem(key, JSON.stringify({ LightBreath: stored }));
    controls.dropReplies(device, Number.POSITIVE_INFINITY);
    return resolveQuickly(found);
  });
  const record = await plug();
  chooseEffect(record, 'light', 'LightWave');
  changeEffect(record, 'light', { color_value: 2 });
  // Changing `LightWave` rewrites the stored entry. `LightBreath` must survive that, although the
  // device has not reported any colours.
  expect(JSON.parse(localStorage.getItem(key)!)).toMatchObject({
    LightBreath: stored,
    LightWave: { color_value: 2 },
  });
});

it('a task that fails does not hold the others up', async () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const record = await page.plug(name);
  // The debounce write rejects. `pass` catches failures task by task, so it logs one warning and
  // the key change is still written.
  vi.spyOn(page.keyboard(record), 'setDeBounce').mockRejectedValue(new Error('no'));
  record.其他设置.debounce = 3;
  page.remap('KeyA', 'KeyB');
  await page.runPass();
  expect([cellOf(name, 'KeyA'), warn.mock.calls.length]).toEqual([[0, 5, 0, 0], 1]);
});

it('a device in its boot loader is there, but not read', async () => {
  page.open(async (device) => {
    const dev = await resolveQuickly(device);
    return dev && Object.assign(dev, { getDeviceIsBoot: async () => true });
  });
  const record = await page.plug(name);
  expect(record.deviceType).toMatchObject({ isBoot: true, version: {} });
  expect(page.store.getFirmwareVersionDisplayStringFromDevice()).toBe('');
  // Only the traffic of the two passes below may count, not that of the arrival.
  controls.clearLog(name);
  // Pending changes lock the window, so they have to be dropped.
  enqueueKeyChange(record, '切换设备', []);
  await page.runPass(2);
  expect([controls.log(name), record.按键修改动作]).toEqual([[], undefined]);
});

it('leaves arrivals to a firmware upgrade that looks for its device', async () => {
  const record = await page.plug(name);
  // While this flag is set, the loop doesn't act on the removal: the record stays online and keeps
  // its entry in the task map.
  record.设备升级.升级查找设备中 = true;
  controls.unplug(name);
  await vi.advanceTimersByTimeAsync(100);
  expect([record.isOnline, page.deviceTaskMap.size]).toEqual([true, 1]);
  record.设备升级.升级查找设备中 = false;
  // The event of the real unplugging has already passed, so the removal is published again by
  // hand.
  deviceAttachBus.next({ type: 'remove', deviceType: page.keyboard(record).deviceType });
});

it('moves the user from a sleeping device to one that is awake, never to a receiver', async () => {
  const { store } = page;
  const first = await page.plug(name);
  // This receiver has neither keyboard nor mouse and isn't put to sleep, so it is the one awake
  // candidate when both keyboards sleep.
  await page.plug('emptyReceiver', 'receiver', { keyboard: undefined, mouse: undefined });
  const second = await page.plug('keyboard');
  const tell = (type: 'wake' | 'sleep', record: typeof first) =>
    deviceStatusBus.next({ type, deviceType: page.keyboard(record).deviceType, battery: 40 });
  // The order matters: with `second` asleep first, no awake keyboard is left when the current one
  // dozes off, so the user stays where they are.
  tell('sleep', second);
  tell('sleep', first);
  await vi.advanceTimersByTimeAsync(5000);
  expect([store.getCurrentDevice(), first.isSleep, first.battery]).toEqual([first, true, 40]);
  tell('wake', second);
  await vi.advanceTimersByTimeAsync(5000);
  const { id = 0, devAddr = '' } = second.deviceType;
  expect(store.currentDeviceIdAddr).toBe(deviceKey(id, devAddr));
});
