/*
 * Runs the page's store against simulated keyboards and checks that both end up agreeing when the
 * connection changes, the keyboard sleeps, the page is hidden or another computer writes to the
 * same keyboard. Tests share the `page` harness: they plug in devices, start the page, make
 * changes through the store and then read the simulator's own tables, so that a value which is
 * merely shown can't pass. Time advances through timers that the tests drive, so the order of a
 * change, a wait and a sleep decides which moment of the synchronisation is exercised. Later tests
 * compare what is shown with what a restarted page reads from the keyboard.
 */
import '#tests/support/simulatedHid';

import { expect, it, vi } from 'vitest';
import type { DJ } from '#devices/dj';
import type { ConnectKind } from '#devices/types';
import { cellAt } from '#keys/actionCodes';
import { ordinaryKeyboard } from '#simulator/devices/boards';
import { wordBytes } from '#simulator/devices/bytes';
import { recordKey } from '#store/devices';
import { keyIdentity } from '#store/keyData/identity';
import { baseLayer, findConfig } from '#store/keyData/layers';
import { enqueueKeyChange } from '#store/keyData/pendingChanges';
import { readStoredKeyInfo } from '#store/keyData/storedKeys';
import { magnetSetting } from '#store/keyData/travel';
import { blankMacro } from '#store/macros';
import { changeConnection, changesOfConnection } from '#tests/support/connections';
import { hidePage, showPage } from '#tests/support/hiddenPage';
import {
  cellOf,
  controls,
  fastForwardUntil,
  resolveQuickly,
  simulatedPage,
  simulator,
  slotOf,
  travelOf,
} from '#tests/support/simulatedPage';

const page = simulatedPage();
/**
 * `changeConnection` takes this name, and the Bluetooth side of the same keyboard is plugged in as
 * this name with `Bluetooth` appended. Reads such as `travelOf(name, …)` go to one simulated
 * keyboard, whichever connection a change came through.
 */
const name = 'deskKeyboard';
const wired = 'magneticKeyboard';

/** Returns the keyboard's record for a kind of connection, if the keyboard is awake there. */
const awakeOn = (connect: ConnectKind) =>
  page.store
    .getCurrentDeviceList()
    .find(({ deviceType, isSleep }) => deviceType.id === 9999 && deviceType.connect === connect && !isSleep);

/**
 * Three conditions, because each one alone can hold too early: a newly selected record has no
 * waiting change, but its switch settings may still be empty or its device may still be in the
 * list for initialisation. Changes to other settings, such as the sleep times, don't show up here.
 */
const isSettled = () => {
  const { 按键修改动作, 磁轴 } = page.store.getCurrentDevice();
  return !按键修改动作 && 磁轴.所有按键.length > 0 && page.store.初始化设备列表.length === 0;
};

/** Changes the keyboard's connection, and selects the keyboard there. `atOnce` is called before it is read again. */
async function chooseOn(connect: ConnectKind, atOnce?: (record: DJ) => void): Promise<DJ> {
  // The record can be selected only once the keyboard is awake on the new connection, hence the
  // wait before `awakeOn(connect)!` is used.
  await changeConnection(name, connect);
  await fastForwardUntil(() => awakeOn(connect) !== undefined);
  await page.store.handleSwitchDevice(recordKey(awakeOn(connect)!));
  // A change made here meets a record that may still show old values. After `settled()`, the same
  // change would no longer test whether the coming read overwrites it.
  atOnce?.(page.store.getCurrentDevice());
  await settled();
  return page.store.getCurrentDevice();
}

const bindMacro = (key: string, played: string) => {
  page.select(key);
  // One press followed by one release of the same key, which makes a complete macro. The key that
  // is played also serves as its id, so macros that play different keys stay distinct.
  const event = [true, false].map((isDown) => ({ type: 'keyboard' as const, keyCode: played, isDown }));
  page.store.currentSelectedMacro_键盘设置_宏设置 = { ...blankMacro(), id: played, event };
  page.store.设置改键('宏设置');
};

async function settled(): Promise<void> {
  // The fixed wait comes first because `isSettled` can already be true before a change has been
  // picked up, and it never sees changes to the sleep times at all.
  await vi.advanceTimersByTimeAsync(1500);
  await fastForwardUntil(isSettled);
}

it.each(changesOfConnection)(
  'used by %s, then by %s, then as before: nothing is lost',
  { timeout: 60_000 },
  async (first, second) => {
    // The callback gets the device while the page is opened, and puts it on layer 1 before its
    // answers are sped up.
    page.open((device) => resolveQuickly(Object.assign(device, { layer: 1 })));
    controls.plug('desk', 'receiver', { mouse: undefined, hasScreen: false });
    controls.plug(`${name}Bluetooth`);
    page.run();
    // The record's settings object is changed in place below, as a form of the page would do it.
    const { 其他设置 } = await chooseOn(first);
    bindMacro('KeyA', 'KeyX');
    其他设置.sleepTime.time_24 = 540;
    await settled();
    const other = await chooseOn(second);
    bindMacro('KeyB', 'KeyY');
    page.setTravel('KeyE', 1.2);
    other.其他设置.sleepTime.time_24 = 600;
    await settled();

    // Back on the first connection, whose record last saw a `time_24` of 540 and neither KeyB's
    // macro nor KeyE's travel. Both changes are made before it is read again, so they must survive
    // that read without bringing the old values back.
    await chooseOn(first, (record) => {
      page.setTravel('KeyF', 1.5);
      record.其他设置.sleepTime.time_bt = 300;
    });
    bindMacro('KeyC', 'KeyZ');
    await settled();
    // The third byte of a macro's cell is its slot. KeyC gets slot 2 only if the first connection
    // has learned that slot 1 was taken through the second one; otherwise two keys would share a
    // macro.
    expect(['KeyA', 'KeyB', 'KeyC'].map((key) => cellOf(name, key)[2])).toEqual([0, 1, 2]);
    // The keyboard holds travel in hundredths, so 1.2 is read back as 120 and 1.5 as 150.
    expect(['KeyE', 'KeyF'].map((key) => travelOf(name, key))).toEqual([120, 150]);
    // Each time takes two bytes: first `time_bt`, which was set last, then `time_24`, where the
    // 600 of the second connection must have replaced the earlier 540.
    expect(simulator.keyboard(name).settings.sleep.slice(0, 4)).toEqual([300, 600].flatMap(wordBytes));
    // Only failed writes and failed reads count; other messages may appear.
    expect(page.toasts.filter(({ message }) => message === '写入失败' || message === '读取失败')).toEqual([]);
  },
);

it('what waits for a sleeping keyboard is not given up for a device of another model', async () => {
  page.open((device) => resolveQuickly(Object.assign(device, { layer: 1 })));
  controls.plug('desk', 'receiver', { mouse: undefined, hasScreen: false });
  controls.plug(`${name}Bluetooth`);
  // This is the device of another model that is selected later, while the first keyboard still
  // sleeps.
  const other = await page.plug('keyboard');
  page.run();
  const relayed = await chooseOn('24g');
  await chooseOn('bt');
  // Switch back to the receiver while the keyboard sleeps, and change a key before it wakes.
  controls.sleep(name);
  // The radio changes while the keyboard is asleep, so the change of KeyE below can't reach it
  // yet.
  controls.radio(name, '24g');
  await page.store.handleSwitchDevice(recordKey(relayed));
  page.setTravel('KeyE', 1.2);
  await page.store.handleSwitchDevice(recordKey(other));
  // The other device stays selected during these three seconds, which is when the waiting change
  // could wrongly be dropped.
  await vi.advanceTimersByTimeAsync(3000);
  controls.sleep(name, false);
  // The waiting change also disappears when it is given up, so this condition proves nothing by
  // itself. The travel in the simulator tells the two outcomes apart.
  await fastForwardUntil(() => relayed.按键修改动作 === undefined);
  expect(travelOf(name, 'KeyE')).toBe(120);
});

it('a calibration that waits when the cable comes is told of, and never starts', async () => {
  page.open((device) => resolveQuickly(Object.assign(device, { layer: 1 })));
  controls.plug('desk', 'receiver', { mouse: undefined, hasScreen: false });
  page.run();
  const relayed = await chooseOn('24g');
  // The request is set directly on the record just before the connection changes, so that it is
  // still waiting when the cable takes over.
  Object.assign(relayed.磁轴, { 磁轴按键校准页面是否开启: true, 磁轴按键校准事件: 'start_开始调用' });
  await chooseOn('usb');
  // The exact list matters: the user is told once, not again for every attempt.
  expect(page.toasts.map(({ message }) => message)).toEqual(['写入失败']);
  await chooseOn('24g');
  // Returning to the receiver must not revive the request, so the record's calibration page has to
  // be closed by now.
  expect(relayed.磁轴.磁轴按键校准页面是否开启).toBe(false);
  // Entries that switch calibration off are allowed; one that switches it on is not.
  expect(simulator.keyboard(name).switches?.calibrations).not.toContainEqual(
    expect.objectContaining({ on: true }),
  );
});

it.each([
  ['asleep', 150],
  ['out of a hidden page', 150],
  ['asleep amid a change', 70],
  ['asleep together with this computer', 150],
])('keeps what another computer has set while the keyboard was %s', async (way, travel) => {
  // Here the rejected change of KeyE to 0.7 is still waiting when the sleep begins, so it is
  // written afterwards and the result is 70. In the other cases it has ended before, and the 150
  // from the other computer stays.
  const isAmidChange = way === 'asleep amid a change';
  const wireless = 'bluetoothKeyboard';
  const record = await page.plug(wireless);
  page.run();
  // Let the keyboard reject a change. In most cases, a reset then ends it. Cached values must not count as fresh after
  // that.
  page.setTravel('KeyE', 0.7);
  // Sends fail for 1.1 seconds and then work again, so the change has been refused by the time the
  // reset or the sleep comes.
  controls.failSends(wireless, 30);
  await vi.advanceTimersByTimeAsync(1100);
  controls.failSends(wireless, 0);
  if (!isAmidChange) {
    controls.reset(wireless);
    await settled();
  }
  if (way === 'out of a hidden page') hidePage();
  else controls.sleep(wireless);
  // Only change the clock: timers and `performance.now()` may stop while a computer sleeps.
  if (way === 'asleep together with this computer') vi.setSystemTime(Date.now() + 310_000);
  else await vi.advanceTimersByTimeAsync(310_000);
  const { switches, settings } = simulator.keyboard(wireless);
  // Table 0 has two bytes for each key, hence the factor 2. Writing the low byte is enough, as 150
  // and the earlier values are below 256. KeyE was touched by this page before, KeyQ never was.
  for (const key of ['KeyE', 'KeyQ']) switches!.table(0)[2 * slotOf(key)] = 150;
  // Replaces the first word, `time_bt`, and leaves `time_24` to be changed by this page below.
  settings.sleep.splice(0, 2, ...wordBytes(300));
  showPage();
  controls.sleep(wireless, false);
  await fastForwardUntil(() => !record.isSleep);
  // The waiting 0.7 has to be written first, or it would be mixed up with the change that follows.
  if (isAmidChange) await settled();
  // KeyQ is left out on purpose. If the write for these two keys were built from old values, it
  // could also undo what was set for KeyQ.
  page.store.当前选中按键_多键 = ['KeyE', 'KeyF'];
  page.store.设置RT(true);
  record.其他设置.sleepTime.time_24 = 540;
  await settled();
  expect([travelOf(wireless, 'KeyE'), travelOf(wireless, 'KeyQ')]).toEqual([travel, 150]);
  // The 300 comes from the other computer and the 540 from this page: writing one time must not
  // restore the old value of its neighbour.
  expect(settings.sleep.slice(0, 4)).toEqual([300, 540].flatMap(wordBytes));
});

it.each<[string, () => void, number[], isFn?: boolean]>([
  ['a remap', () => page.remap('KeyU', 'KeyC'), [0, 6, 0, 0]],
  ['the end of a remap', () => page.store.恢复按键_键盘设置页(), [0, 0, 24, 0]],
  ['the end of one on the Fn layer', () => page.store.恢复按键_Fn层设置页(), [0, 0, 70, 0], true],
])('%s that the keyboard slept through is written once it wakes', async (_, change, cell, isFn) => {
  const keyboard = 'ordinary by radio';
  // The switches are not magnetic here, so the test concerns key cells alone.
  await page.plug(keyboard, 'bluetoothKeyboard', { ...ordinaryKeyboard, magnetic: false });
  page.run();
  page.store.isFnLayer = isFn;
  page.remap('KeyU', 'KeyB');
  // The remap to KeyB has to be on the keyboard first, so that the second change replaces or ends
  // something the keyboard holds.
  await vi.advanceTimersByTimeAsync(5000);
  const device = simulator.keyboard(keyboard);
  // Bound before the spy is installed; otherwise the replacement would call itself.
  const receive = device.receive.bind(device);
  const listening = vi.spyOn(device, 'receive').mockImplementation((kind, frame) => {
    // The keyboard falls asleep at the very command that carries the change, 16 for the Fn layer
    // and 10 for the others, and not at the polls or reads around it.
    if (frame[0] === (isFn ? 16 : 10)) controls.sleep(keyboard);
    return receive(kind, frame);
  });
  page.select('KeyU');
  change();
  await vi.advanceTimersByTimeAsync(2000);
  // Without this, the repeated write would put the keyboard to sleep again.
  listening.mockRestore();
  controls.sleep(keyboard, false);
  await vi.advanceTimersByTimeAsync(5000);
  const layer = isFn ? device.fnLayer(0, 0) : device.layer(0);
  // A remap puts the key code in the second byte, as in 6 for KeyC, while a factory cell has it in
  // the third, as in 24 for KeyU. The slot is looked up in this device's own factory layer.
  expect(cellAt([...layer], slotOf('KeyU', device.factoryLayer))).toEqual(cell);
});

it('a setting, and a choice of the layer, that meet a keyboard asleep are written once it wakes', async () => {
  const keyboard = 'bluetoothKeyboard';
  const record = await page.plug(keyboard);
  page.run();
  const device = simulator.keyboard(keyboard);
  // One change goes to a setting and one to the active layer. Each meets its own nap, after five
  // seconds in which the page can settle.
  for (const change of [() => (record.其他设置.debounce = 4), () => (page.store.板载 = 1)]) {
    await vi.advanceTimersByTimeAsync(5000);
    // The keyboard only reports that it's asleep when it's polled.
    device.asleep = true;
    change();
    await vi.advanceTimersByTimeAsync(5000);
    device.asleep = false;
    await fastForwardUntil(() => !record.isSleep);
  }
  await vi.advanceTimersByTimeAsync(5000);
  const { debounce, profile } = device.settings;
  // The empty list of messages matters as much as the values: a change that only has to wait must
  // not be reported as a failure.
  expect([debounce, profile, page.toasts]).toEqual([4, 1, []]);
});

it('after an Fn change that met a long nap, the page shows what was set elsewhere during it', async () => {
  const keyboard = 'bluetoothKeyboard';
  const record = await page.plug(keyboard);
  page.run();
  page.store.isFnLayer = true;
  page.remap('KeyJ', 'KeyD');
  await vi.advanceTimersByTimeAsync(5000);
  const device = simulator.keyboard(keyboard);
  const receive = device.receive.bind(device);
  // Only the first command after the remap puts the keyboard to sleep, so later ones behave
  // normally once it is awake.
  vi.spyOn(device, 'receive').mockImplementationOnce((...command) => {
    controls.sleep(keyboard);
    return receive(...command);
  });
  page.remap('KeyE', 'KeyD');
  await vi.advanceTimersByTimeAsync(10_000);
  // Written straight into the sleeping keyboard, at four bytes per cell. The page last knew KeyJ
  // as KeyD, so showing 29 proves that the Fn layer was read again.
  device.fnLayer(0, 0).set([0, 0, 29, 0], 4 * slotOf('KeyJ'));
  await vi.advanceTimersByTimeAsync(400_000);
  controls.sleep(keyboard, false);
  await vi.advanceTimersByTimeAsync(30_000);
  expect(findConfig(record.KB改键设置.所有Fn改键信息[0]!.configs, keyIdentity('KeyJ')!)).toMatchObject({
    key: 29,
  });
});

it('a key that was being changed when the keyboard dozed off takes the next change', async () => {
  const keyboard = 'bluetoothKeyboard';
  const record = await page.plug(keyboard);
  page.run();
  page.setTravel('KeyE', 0.7);
  // Waits for the value to arrive in the keyboard, not for the page to finish the change. The
  // sleep that follows can therefore interrupt the last steps, which `settled()` would let pass.
  await fastForwardUntil(() => travelOf(keyboard, 'KeyE') === 70);
  controls.sleep(keyboard);
  await vi.advanceTimersByTimeAsync(310_000);
  controls.sleep(keyboard, false);
  await fastForwardUntil(() => !record.isSleep);
  page.setTravel('KeyE', 0.8);
  await settled();
  expect([travelOf(keyboard, 'KeyE'), page.toasts]).toEqual([80, []]);
});

it.each([
  ['the travel of a paired key', () => page.setTravel('KeyE', 0.7), [7, 70]],
  ['the end of a pair', () => page.store.高级键_当前绑定项[0]?.removeKeyBindings(), [0, 200]],
])('%s outlasts a long sleep that began after it was refused', async (_, change, expected) => {
  const keyboard = 'bluetoothKeyboard';
  const record = await page.plug(keyboard);
  page.run();
  // Pairs KeyD and KeyE, so the first case changes the travel of a paired key and must keep mode
  // 7, while the second must end with mode 0 and an untouched travel of 200.
  pairKeys();
  await settled();
  // Reject all later commands, too: the current layer is then unknown, so the cached switch settings are dropped.
  for (const write of ['setMagnetismInfoSimple', 'setMultiMagnetismInfo'] as const) {
    // The refused write itself starts the failures, so what comes before it still works. Both
    // methods are replaced because the two cases need not use the same one.
    vi.spyOn(page.keyboard(record), write).mockImplementationOnce(async () => {
      controls.failSends(keyboard, 1000);
      return false;
    });
  }
  change();
  await vi.advanceTimersByTimeAsync(300);
  // Sends work again before the sleep starts; from here on the sleep is the only obstacle.
  controls.failSends(keyboard, 0);
  controls.sleep(keyboard);
  await vi.advanceTimersByTimeAsync(310_000);
  controls.sleep(keyboard, false);
  await settled();
  // Table 7 has one entry per key, unlike the travel tables with their two bytes, so the slot
  // isn't doubled.
  const mode = simulator.keyboard(keyboard).switches?.table(7)[slotOf('KeyE')];
  expect([mode, travelOf(keyboard, 'KeyE')]).toEqual(expected);
});

it.each([
  ['another computer has set while the page was in the background', 'bluetoothKeyboard', hidePage],
  [
    'another computer has set while the keyboard slept',
    'bluetoothKeyboard',
    () => controls.sleep('bluetoothKeyboard'),
  ],
  ['another edition has set by cable', wired, hidePage],
])('keeps what %s from the start', async (_, keyboard, leave) => {
  const record = await page.plug(keyboard);
  // Leaving comes before `page.run()`, so the page has had no time in the foreground with an awake
  // keyboard since it was started.
  leave();
  page.run();
  await vi.advanceTimersByTimeAsync(310_000);
  simulator.keyboard(keyboard).switches!.table(0)[2 * slotOf('KeyQ')] = 150;
  showPage();
  controls.sleep(keyboard, false);
  await fastForwardUntil(() => !record.isSleep);
  // KeyQ isn't selected: its travel must survive a change that is written for other keys.
  page.store.当前选中按键_多键 = ['KeyE', 'KeyF'];
  page.store.设置按下(1.2);
  await settled();
  expect(travelOf(keyboard, 'KeyQ')).toBe(150);
});

it('two keyboards of one model, each on its own connection, stay apart', async () => {
  page.open((device) => resolveQuickly(Object.assign(device, { layer: 1 })));
  controls.plug('desk', 'receiver', { mouse: undefined, hasScreen: false });
  const relayed = await chooseOn('24g');
  page.setTravel('KeyE', 1.2);
  await page.runPass();
  const cabled = await page.plug(wired);
  // Going back and forth shows whether one record's keys leak into the other. KeyF ends at 130 on
  // the relayed keyboard and at 80 on the cabled one, where 0.8 replaces 0.7; KeyE keeps its 200
  // there, because 1.2 was set only on the relayed one.
  for (const [record, travel] of [
    [cabled, 0.7],
    [relayed, 1.3],
    [cabled, 0.8],
  ] as const) {
    await page.store.handleSwitchDevice(recordKey(record));
    await page.runPass();
    page.setTravel('KeyF', travel);
    await page.runPass();
  }
  const travels = (device: string) => [travelOf(device, 'KeyE'), travelOf(device, 'KeyF')];
  expect([travels(name), travels(wired)]).toEqual([
    [120, 130],
    [200, 80],
  ]);
  // What is shown must match what a restarted page shows for the same keyboard.
  expect(page.shownKeys(cabled)).toEqual(page.shownKeys(await page.restart(wired, true)));
});

it('a change outlasts the move to another keyboard of the model that is awake too', async () => {
  const first = await page.plug(wired);
  const second = await page.plug('other', 'bluetoothKeyboard');
  await page.store.handleSwitchDevice(recordKey(second));
  await page.runPass(3);
  page.remap('KeyA', 'KeyB');
  // No pass runs between the remap and this switch, so the change is still waiting when its
  // keyboard stops being the selected one.
  await page.store.handleSwitchDevice(recordKey(first));
  await page.runPass(3);
  expect([cellOf('other', 'KeyA'), page.toasts]).toEqual([[0, 5, 0, 0], []]);
});

it('of two equal keyboards the library gets the keys of the one on show', async () => {
  const shown = await page.plug(wired);
  await page.plug('twin', 'magneticKeyboard');
  await page.store.handleSwitchDevice(recordKey(shown));
  await page.runPass(3);
  page.remap('KeyA', 'KeyB');
  await page.runPass(3);
  // Gives the keyboard that isn't on show a reason to synchronise, which could put its own
  // unchanged keys into the stored copy.
  controls.switch('twin', 'profile', 1);
  await vi.advanceTimersByTimeAsync(3000);
  await page.runPass(3);
  // Both keyboards share the model id 9999 and so one stored copy. It must hold the remap of KeyA
  // (4) to KeyB (5), which the twin doesn't have.
  const [layer] = readStoredKeyInfo(9999).configs.filter(({ profile }) => profile === 0);
  expect(layer?.configs).toMatchObject([{ original: 4, skey: 5 }]);
});

const switches = () => simulator.keyboard(wired).switches!;
/**
 * Fills in the form of the page and then submits it, as the store takes the two keys from that
 * state.
 */
const pairKeys = (按键1 = 'KeyD', 按键2 = 'KeyE') => {
  Object.assign(page.store.state_高级键_SnapKey, { 按键1, 按键2 });
  page.store.同步到设备_高级键_SnapKey();
};
/**
 * The four lists are the parts of the keystroke, of which two are used. Each part lands in its own
 * sub-layer: a `first` of KeyB appears as 5 in sub-layer 0.
 */
const bindDks = (key: string, first = 'KeyX', second = 'KeyY') => {
  page.select(key);
  Object.assign(page.store.state_高级键_动态键程, { array_组合键: [[first], [second], [], []] });
  page.store.同步到设备_高级键_dks_组合键();
};

const selectSeveral = (...keys: string[]) => {
  // `select` comes first, since it sets the single selection; the list of several keys is then put
  // in place.
  page.select(keys[0]!);
  page.store.当前选中按键_多键 = keys;
};

// `elsewhere` runs as the other computer and `here` on this page, which still shows the starting
// state that the test body sets up. In the first row KeyE shows 0.7, the other computer sets 2,
// and choosing 0.7 again must still be written, giving 70 and not 200.
it.each<[change: string, elsewhere: () => void, here: () => void, held: () => unknown, expected: unknown]>([
  [
    'the travel that is shown',
    () => page.setTravel('KeyE', 2),
    () => page.setTravel('KeyE', 0.7),
    () => travelOf(wired, 'KeyE'),
    70,
  ],
  [
    'another setting of a key',
    () => {
      // The remap and mode 128 come from the other computer and only the travel from here, so the
      // result has to combine both sides.
      page.remap('KeyE', 'KeyB');
      page.select('KeyE');
      page.store.设置RT(true);
    },
    () => page.setTravel('KeyE', 1.2),
    () => [cellOf(wired, 'KeyE'), travelOf(wired, 'KeyE'), switches().table(7)[slotOf('KeyE')]],
    [[0, 5, 0, 0], 120, 128],
  ],
  [
    'other values of a key whose travel is set to the one that is shown',
    () => {
      page.setTravel('KeyE', 2);
      page.store.设置RT(true);
    },
    () => page.setTravel('KeyE', 0.7),
    () => [travelOf(wired, 'KeyE'), switches().table(7)[slotOf('KeyE')]],
    [70, 128],
  ],
  [
    'the travel that is shown, after a binding',
    () => page.setTravel('KeyE', 2),
    () => {
      // The binding is a second change of the same key, and must not hide that the travel was
      // chosen as well.
      bindDks('KeyE');
      page.setTravel('KeyE', 0.7);
    },
    () => travelOf(wired, 'KeyE'),
    70,
  ],
  [
    'a key whose settings are replaced by the same',
    () => page.setTravel('KeyE', 2),
    () => page.store.add磁轴({ ...magnetSetting(page.store.getCurrentDevice(), 'KeyE')! }),
    () => travelOf(wired, 'KeyE'),
    70,
  ],
  [
    'the switch type of a key',
    () => {
      page.select('KeyE');
      page.store.轴体设置_当前选中轴体 = '磁玉';
      page.store.保存轴体设置();
    },
    () => page.setTravel('KeyE', 1.2),
    () => [travelOf(wired, 'KeyE'), switches().table(252)[slotOf('KeyE')]],
    [120, 1],
  ],
  [
    'a pair',
    () => page.setTravel('KeyE', 1.2),
    pairKeys,
    () => [travelOf(wired, 'KeyE'), switches().table(7)[slotOf('KeyE')]],
    [120, 7],
  ],
  [
    'a pair that takes its second key from one that was made there',
    pairKeys,
    () => pairKeys('KeyF', 'KeyE'),
    () => ['KeyD', 'KeyE', 'KeyF'].map((key) => switches().table(7)[slotOf(key)]),
    [0, 7, 7],
  ],
  [
    'a pair that takes its keys from one that was made there and one that was made here',
    pairKeys,
    () => pairKeys('KeyR', 'KeyE'),
    () => ['KeyD', 'KeyE', 'KeyR', 'KeyQ'].map((key) => switches().table(7)[slotOf(key)]),
    [0, 7, 7, 0],
  ],
  [
    'the travel of a key that was paired there',
    pairKeys,
    () => page.setTravel('KeyD', 1.2),
    () => ['KeyD', 'KeyE'].map((key) => switches().table(7)[slotOf(key)]),
    [7, 7],
  ],
  [
    'a key that is restored, and was paired there',
    pairKeys,
    () => {
      // Restoring one key of a pair has to free its partner too, although this page never showed
      // the pair.
      page.select('KeyE');
      page.store.恢复按键_键盘设置页();
    },
    () => ['KeyD', 'KeyE'].map((key) => switches().table(7)[slotOf(key)]),
    [0, 0],
  ],
  [
    'a key with a dynamic keystroke',
    () => bindDks('KeyE'),
    () => page.remap('KeyE', 'KeyB'),
    () => [cellOf(wired, 'KeyE'), cellOf(wired, 'KeyE', 0, 1), switches().table(7)[slotOf('KeyE')]],
    [[0, 5, 0, 0], [0, 0, 0, 0], 0],
  ],
  [
    'the travel of several keys, all but one of which have a new dynamic keystroke',
    () => {
      for (const key of ['KeyE', 'KeyF', 'KeyW']) bindDks(key, 'KeyZ');
    },
    () => {
      // Only KeyD can take the travel. The other three must keep the 29 of KeyZ, even KeyW, for
      // which this page still shows the older keystroke with KeyX.
      selectSeveral('KeyD', 'KeyE', 'KeyF', 'KeyW');
      page.store.设置按下(0.7);
    },
    () => [travelOf(wired, 'KeyD'), ...['KeyE', 'KeyF', 'KeyW'].map((key) => cellOf(wired, key)[1])],
    [70, 29, 29, 29],
  ],
  [
    'a release travel that is set to the press travel',
    () => page.setTravel('KeyE', 1.1),
    () => {
      page.select('KeyE');
      // The keyboard's press travel is 110, while this page still shows 70. The set of both
      // tables' values has size 1 only if press and release agree, whichever value wins.
      page.store.releaseAtPress(false);
    },
    () => new Set([0, 1].map((code) => switches().table(code)[2 * slotOf('KeyE')])).size,
    1,
  ],
  [
    'another part of a dynamic keystroke',
    () => bindDks('KeyW', 'KeyX', 'KeyZ'),
    () => bindDks('KeyW', 'KeyB', 'KeyY'),
    () => [0, 1].map((subLayer) => cellOf(wired, 'KeyW', 0, subLayer)[1]),
    [5, 29],
  ],
  [
    'keys that are restored, and had another travel and a dynamic keystroke',
    () => {
      page.setTravel('KeyD', 1.1);
      bindDks('KeyE');
    },
    () => {
      selectSeveral('KeyD', 'KeyE');
      page.store.恢复按键_键盘设置页();
    },
    () => [travelOf(wired, 'KeyD'), cellOf(wired, 'KeyE'), switches().table(7)[slotOf('KeyE')]],
    [200, [0, 0, 8, 0], 0],
  ],
  [
    'a macro beside others',
    () => {
      bindMacro('KeyM', 'KeyX');
      page.store.isFnLayer = true;
      // This macro is on the Fn layer and takes slot 1. The macro made here must count the slots
      // of both layers and get slot 2.
      bindMacro('KeyN', 'KeyY');
    },
    () => bindMacro('KeyE', 'KeyZ'),
    () => [cellOf(wired, 'KeyM')[2], cellOf(wired, 'KeyE')[2]],
    [0, 2],
  ],
  [
    'a whole layer that leaves the switches alone',
    () => page.setTravel('KeyM', 1.1),
    () => {
      const record = page.store.getCurrentDevice();
      baseLayer(record)!.configs = [];
      // A new array with the same entries: the switches look replaced, though no value differs.
      // The 110 from the other computer must therefore survive the write of the whole layer.
      record.磁轴.所有按键 = [...record.磁轴.所有按键];
      enqueueKeyChange(record, '配置修改', []);
    },
    () => travelOf(wired, 'KeyM'),
    110,
  ],
])('after a time on another computer: %s', async (...row) => {
  const [, elsewhere, here, held, expected] = row;
  await page.plug(wired);
  // The common starting state: a travel, a dynamic keystroke and a pair, each on its own keys. The
  // rows build on it, such as the one where KeyR leaves its pair with KeyQ.
  page.setTravel('KeyE', 0.7);
  bindDks('KeyW');
  pairKeys('KeyQ', 'KeyR');
  await page.runPass();
  const record = await page.changeElsewhere(wired, elsewhere);
  here();
  await page.runPass(2);
  // Taken before the restart, because it is to be compared with what a restarted page then reads.
  const shown = page.shownKeys(record);
  expect(held()).toEqual(expected);
  expect(shown).toEqual(page.shownKeys(await page.restart(wired, false)));
});

it.each<[effect: string, before: [string, string][], second: string, kinds: number[]]>([
  ['parts it when it takes one of its keys', [], 'KeyE', [0, 22, 22, 0]],
  ['leaves it alone', [], 'KeyG', [22, 22, 22, 22]],
  [
    'leaves it alone when both part the same older pairs',
    [
      ['KeyD', 'KeyF'],
      ['KeyE', 'KeyG'],
    ],
    'KeyG',
    [22, 22, 22, 22],
  ],
])('of ordinary switches, a pair beside one of another computer %s', async (_, before, second, kinds) => {
  const name = 'keyboard';
  await page.plug(name);
  // Older pairs exist in the last row only: D with F and E with G. Each of the two new pairs then
  // breaks up both of them.
  for (const keys of before) pairKeys(...keys);
  await page.runPass();
  await page.changeElsewhere(name, () => pairKeys());
  pairKeys('KeyF', second);
  await page.runPass(2);
  const [d, e, f, g] = ['KeyD', 'KeyE', 'KeyF', 'KeyG'].map((key) => cellOf(name, key));
  // A first byte of 22 marks a paired key. When the new pair takes KeyE, its former partner KeyD
  // drops to 0; with KeyG instead, all four keys stay paired.
  expect([d, e, f, g].map((cell) => cell?.[0])).toEqual(kinds);
  // The second byte must differ between KeyF and KeyD, or two pairs made on different computers
  // would be confused.
  expect(f?.[1]).not.toBe(d?.[1]);
});
