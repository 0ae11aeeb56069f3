/*
 * Drives the keyboard sync through a simulated page and checks that changes survive refused
 * writes, lost replies, layer switches and unplugging. A test usually plugs in a simulated
 * keyboard, queues changes through the page's store and lets `runPass` send them while fake time
 * goes by. It then compares two sides: what the simulator holds, read with `cellOf` and
 * `travelOf`, and what the application shows, read from the record. To slip an event into the
 * middle of a write, a test starts a pass without awaiting it and moves the clock on until a
 * certain cell has changed. A change that still fails in its third pass is given up with a toast.
 */
import '#tests/support/simulatedHid';

import { expect, it, vi } from 'vitest';
import type { DJ } from '#devices/dj';
import { resolveDeviceHandler } from '#profiles/resolveDeviceHandler';
import { deviceList } from '#protocol/common/pages';
import { recordKey } from '#store/devices';
import { enqueueKeyChange } from '#store/keyData/pendingChanges';
import { magnetSetting } from '#store/keyData/travel';
import { HomePageIndex } from '#store/navigation';
import { fastForward } from '#tests/support/deviceClass';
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

/**
 * Shared by the tests below. They compare `page.toasts` as whole lists, so a toast left over from
 * an earlier test would make a later one fail.
 */
const page = simulatedPage();
const name = 'magneticKeyboard';

/**
 * For `toMatchObject`: an empty array matches only an empty array, so a single change left in the
 * backlog fails the check too.
 */
const nothingWaits = { 按键修改动作: undefined, 按键修改积压: [] };

/**
 * Sets one travel on two keys at once. Tests use this instead of `page.setTravel` when the
 * keyboard should be sent whole tables rather than a single key, because whole tables also carry
 * the values of keys that nobody touched.
 */
function setTravels(millimetres: number): void {
  page.select('KeyA');
  page.store.当前选中按键_多键 = ['KeyB'];
  page.store.设置按下(millimetres);
}

/** Gives every key rapid-trigger travels of 0.3 mm, as if rapid trigger had been on before. */
function leaveRapidTravels(keyboard: string): void {
  const { switches } = simulator.keyboard(keyboard);
  // Two bytes per key, low byte first, for 128 keys. The pair 30, 0 is 30 units, which is 0.3 mm
  // at a hundred units per millimetre.
  const travels = Array.from({ length: 256 }, (_, at) => (at % 2 ? 0 : 30));
  for (const code of [2, 3]) switches!.table(code).set(travels);
}

/**
 * Reads the application's side. Compare it with `travelOf`, which reads the simulator: the first
 * is in millimetres and the second in the keyboard's units, so 1.2 here corresponds to 120 there.
 */
const shownTravel = (record: DJ, key: string) => magnetSetting(record, key)?.行程设置;

it('writes quick changes in one pass, and one made meanwhile in the next', async () => {
  const record = await page.plug(name);
  page.remap('KeyA', 'KeyB');
  page.remap('KeyC', 'KeyD');
  page.setTravel('KeyE', 1.2);
  // Not awaited, because the next change has to be made while this pass is still writing.
  const writing = page.runPass();
  // KeyA's cell holds 5 as soon as the remap to KeyB has arrived. From then on, another remap of
  // KeyA can no longer be folded into the write that is under way.
  await fastForwardUntil(() => cellOf(name, 'KeyA')[1] === 5);
  page.remap('KeyA', 'KeyF');
  await fastForward(writing);
  expect([cellOf(name, 'KeyC'), travelOf(name, 'KeyE')]).toEqual([[0, 7, 0, 0], 120]);
  // The second remap must still be waiting after the first pass. If the end of the pass cleared
  // whatever was pending for KeyA, the keyboard would stay on KeyB and the user's last choice
  // would be lost.
  expect(record.按键修改动作).toMatchObject({ type: '改键', keys: ['KeyA'] });
  await page.runPass();
  expect(cellOf(name, 'KeyA')).toEqual([0, 9, 0, 0]);
  expect(record).toMatchObject(nothingWaits);
});

it('writes a pair whose first key is changed with others before', async () => {
  await page.plug(name);
  page.select('KeyA');
  // KeyA is in two pending changes of different kinds: the travels shared with KeyB, and the pair
  // with KeyD. Writing the first must not leave KeyA without the pair's mode.
  page.store.当前选中按键_多键 = ['KeyA', 'KeyB'];
  page.store.设置按下(1.2);
  Object.assign(page.store.state_高级键_SnapKey, { 按键1: 'KeyA', 按键2: 'KeyD' });
  page.store.同步到设备_高级键_SnapKey();
  await page.runPass();
  const modes = simulator.keyboard(name).switches?.table(7);
  expect([modes?.[slotOf('KeyA')], modes?.[slotOf('KeyD')]]).toEqual([7, 7]);
});

it('repeats a refused change, and after three passes shows what the keyboard has instead', async () => {
  // `before` is taken ahead of any change, so the final comparison can show that KeyA's remap is
  // the only difference left.
  const record = await page.plug(name);
  const before = page.shownKeys(record);
  const write = vi.spyOn(page.keyboard(record), 'setKeyConfigSimple').mockResolvedValue(false);
  page.remap('KeyA', 'KeyB');
  // Two refusals are not enough to give up, so the change is still pending. The third pass meets
  // the real method again and succeeds without a toast.
  await page.runPass(2);
  expect(record.按键修改动作).toBeDefined();
  write.mockRestore();
  await page.runPass();
  expect(record).toMatchObject(nothingWaits);
  expect([cellOf(name, 'KeyA'), page.toasts]).toEqual([[0, 5, 0, 0], []]);

  // This time the method throws instead of returning false. Both must count as a failed attempt,
  // and an exception must not stop the passes that follow.
  vi.spyOn(page.keyboard(record), 'setKeyConfigSimple').mockRejectedValue(new Error('no'));
  vi.spyOn(console, 'error').mockImplementation(() => {});
  page.remap('KeyC', 'KeyB');
  await page.runPass(3);
  expect(record).toMatchObject(nothingWaits);
  expect(page.toasts).toMatchObject([{ type: 'error', message: '写入失败' }]);
  const now = page.shownKeys(record);
  // Only KeyA's successful remap remains. KeyC has gone back to its own action, since showing KeyB
  // there would claim something that the keyboard doesn't have.
  expect(now).toEqual({ ...before, base: { '4/0': '0 5 0 0' } });
  // The restarted page must show the same keys, so the abandoned change must not survive in the
  // stored copy either.
  expect(page.shownKeys(await page.restart(name, true))).toEqual(now);
});

it('after a change was given up while another waits, a new start reads its layer again', async () => {
  const record = await page.plug(name);
  const dev = page.keyboard(record);
  const send = dev.setKeyConfigSimple.bind(dev);
  // Let the keyboard accept the change, but lose its replies.
  const write = vi.spyOn(dev, 'setKeyConfigSimple').mockImplementation(async (...change) => {
    await send(...change);
    // The third call is the last attempt for KeyC. Queuing an Fn change at this moment means that
    // something else is waiting when KeyC's change is given up, so the layer can't simply be read
    // again at once.
    if (write.mock.calls.length === 3) {
      page.store.isFnLayer = true;
      page.remap('KeyD', 'KeyE');
    }
    return false;
  });
  page.remap('KeyC', 'KeyB');
  await page.runPass(3);
  expect(page.toasts).toMatchObject([{ message: '写入失败' }]);
  // The keyboard did carry out KeyC's remap although the application saw only failures. A stored
  // copy taken at face value would show KeyC unchanged after the restart, so the layer has to be
  // read again.
  const { base } = page.shownKeys(await page.restart(name, true));
  expect([cellOf(name, 'KeyC'), base]).toEqual([[0, 5, 0, 0], { '6/0': '0 5 0 0' }]);
});

it('writes changes to the layer that they were made on', async () => {
  const record = await page.plug(name);
  page.remap('KeyA', 'KeyB');
  page.setTravel('KeyE', 1.2);
  // Selects another layer before the two changes above have been written. They belong to layer 0
  // and must not follow the selection to layer 1.
  page.store.板载 = 1;
  // The keys of the selected layer aren't displayed yet, so these changes must have no effect.
  const shown = page.shownKeys(record);
  page.setTravel('KeyG', 1.2);
  page.select('KeyE');
  page.store.恢复按键_键盘设置页();
  Object.assign(page.store.state_高级键_SnapKey, { 按键1: 'KeyA', 按键2: 'KeyD' });
  // Pairing reports false, and the displayed keys are the same as before the three attempts.
  // Changes accepted here would be based on keys of the layer that is being left.
  expect([page.store.同步到设备_高级键_SnapKey(), page.shownKeys(record)]).toEqual([false, shown]);
  await page.runPass();
  expect([travelOf(name, 'KeyG', 0), travelOf(name, 'KeyG', 1)]).toEqual([200, 200]);
  expect(simulator.keyboard(name).settings.profile).toBe(1);
  expect([cellOf(name, 'KeyA'), travelOf(name, 'KeyE')]).toEqual([[0, 5, 0, 0], 120]);
  // Layer 1 keeps its factory values: KeyA's own cell, and 200 units, or 2 mm, for KeyE. Either
  // change landing here would show as [0, 5, 0, 0] or 120.
  expect([cellOf(name, 'KeyA', 1), travelOf(name, 'KeyE', 1)]).toEqual([[0, 0, 4, 0], 200]);
  expect(record).toMatchObject({ ...nothingWaits, 按键层切换事件: 'none_调用结束' });
  expect(page.shownKeys(record).base).toEqual({});

  // The change also has to reach its own layer if the keyboard's keys switch the layer meanwhile.
  page.setTravel('KeyE', 1.4);
  // Now the keyboard itself leaves layer 1 while a change for it is pending. The write has to
  // reach layer 1 and then leave the keyboard on layer 0, where its user has put it: 140 on layer
  // 1, still 120 on layer 0.
  controls.switch(name, 'profile', 0);
  await page.runPass();
  expect([travelOf(name, 'KeyE', 1), travelOf(name, 'KeyE', 0)]).toEqual([140, 120]);
  expect(simulator.keyboard(name).settings.profile).toBe(0);
  expect([record.KB改键设置.当前按键层, page.shownKeys(record).base]).toEqual([0, { '4/0': '0 5 0 0' }]);
});

it('follows a layer switched on the keyboard, however long that stays silent about it', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const record = await page.plug(name);
  // The replies are dropped before the switch, so the application has to get through several
  // unanswered questions before it can learn which layer is active.
  controls.dropReplies(name, 8);
  controls.switch(name, 'profile', 1);
  await vi.advanceTimersByTimeAsync(2000);
  await page.runPass(3);
  expect(record.KB改键设置).toMatchObject({ 当前按键层: 1, 所有改键信息: [{ profile: 1 }] });
});

it('locks the window while it reads a layer that the keyboard was switched to by its own key', async () => {
  const record = await page.plug(name);
  const device = simulator.device(name);
  const during = new Set<string>();
  // Samples the lock whenever a frame starting with 138 goes out, then lets the device answer
  // normally. A set is enough, because the test only asks which states occurred, not how often.
  device.intercept = (frame, execute) => {
    if (frame[0] === 138) during.add(record.layerLoading);
    return execute();
  };
  controls.switch(name, 'profile', 1);
  await vi.advanceTimersByTimeAsync(1000);
  await page.runPass();
  device.intercept = undefined;
  expect([...during, record.layerLoading]).toEqual(['ing_调用中', 'none_调用结束']);
});

// A row holds a title, the interruption, the milliseconds between its start and its end, and the
// layer that must finally be shown. The function is called twice, with `isOver` false and then
// true. The first row ignores `isOver`, so it selects layer 2 both times; the second goes to 2 and
// back to 1.
it.each<[string, (name: string, isOver: boolean) => unknown, number, number]>([
  ['is switched on', (name) => controls.switch(name, 'profile', 2), 2000, 2],
  ['is switched on and back', (name, isOver) => controls.switch(name, 'profile', isOver ? 1 : 2), 2000, 1],
  ['dozes off', (name, isOver) => controls.sleep(name, !isOver), 10_000, 1],
  ['naps', (name, isOver) => controls.sleep(name, !isOver), 2000, 1],
])('keeps the window locked when the keyboard %s while its new layer is read', async (...row) => {
  const [, interrupt, time, layer] = row;
  const record = await page.plug('switched', 'receiver', { mouse: undefined });
  // Hides the outer `name`: the keyboard was plugged in through a receiver and has a simulator
  // name of its own.
  const name = 'switchedKeyboard';
  // From here on the clock alone moves the sync along, without passes started by the test, so an
  // interruption can fall anywhere within a read.
  page.run();
  controls.switch(name, 'profile', 1);
  await fastForwardUntil(() => record.areKeysBeingRead);
  await vi.advanceTimersByTimeAsync(1000);
  interrupt(name, false);
  await vi.advanceTimersByTimeAsync(time);
  interrupt(name, true);
  const during = new Set<string>();
  await fastForwardUntil(() => {
    const isShown = record.KB改键设置.所有改键信息[0]?.profile === layer;
    // Leaves out samples taken while the keyboard sleeps and once the new layer is shown. In the
    // remaining ones the lock must hold without a gap, or the user could edit keys that are about
    // to be replaced.
    if (!isShown && !record.isSleep) during.add(record.layerLoading);
    return isShown;
  });
  expect([...during]).toEqual(['ing_调用中']);
});

it('locks the window only once for a layer that the keyboard never tells, however often it repeats its number', async () => {
  const record = await page.plug('repeats', name, { repeatsProfile: true });
  const device = simulator.device('repeats');
  const during: string[] = [];
  device.intercept = (frame, execute) => {
    if (frame[0] !== 138) return execute();
    // Notes the lock state and then loses the frame, so the read of the new layer can't succeed.
    during.push(record.layerLoading);
    return 'lost';
  };
  controls.switch('repeats', 'profile', 1);
  await vi.advanceTimersByTimeAsync(1000);
  await page.runPass();
  // `splice(0)` also empties the array, so what follows collects only the later attempts. Those
  // must find the window unlocked, and there must be some: with no further question the second set
  // would be empty and the comparison would fail.
  const first = new Set(during.splice(0));
  await vi.advanceTimersByTimeAsync(5000);
  await page.runPass(3);
  device.intercept = undefined;
  expect([first, new Set(during)]).toEqual([new Set(['ing_调用中']), new Set(['none_调用结束'])]);
});

it('after its arrival, a keyboard that never tells an Fn layer holds nobody up', async () => {
  const device = simulator.device(name);
  // Declared ahead of the interceptor, because questions are already asked while `plug` is running
  // and there is no record to look at yet. Those samples are `undefined`, which is why the
  // expected set contains it.
  let record: DJ | undefined;
  const during: unknown[] = [];
  device.intercept = (frame, execute) => {
    if (frame[0] !== 144) return execute();
    during.push(record?.fn层切换事件);
    return 'lost';
  };
  record = await page.plug(name);
  await page.runPass(3);
  device.intercept = undefined;
  expect(new Set(during)).toEqual(new Set([undefined, 'none_调用结束']));
});

it('a travel that is written by radio outlasts a walk through all layers with the keyboard’s own key', async () => {
  page.open(resolveDeviceHandler);
  const radio = 'bluetoothKeyboard';
  await page.plug(radio);
  page.run();
  page.select('KeyA');
  await vi.advanceTimersByTimeAsync(15_000);
  page.setTravel('KeyA', 1.2);
  await vi.advanceTimersByTimeAsync(400);
  // Walks through the layers faster than the radio write can be relied on to finish, and ends on
  // layer 1 although the travel was set on layer 0. `travelOf` without a layer reads layer 0, so
  // the wait below ends only when the change has reached its own layer.
  for (const layer of [1, 2, 3, 0, 1]) {
    controls.switch(radio, 'profile', layer);
    await vi.advanceTimersByTimeAsync(900);
  }
  await fastForwardUntil(() => travelOf(radio, 'KeyA') === 120);
  expect(page.toasts).toEqual([]);
});

/** Returns the states of `layerLoading` while no keys are displayed, until `hasHappened` returns true. */
async function lockWhileHidden(record: DJ, hasHappened: () => boolean): Promise<string[]> {
  const during = new Set<string>();
  // The condition doubles as a probe: the lock is sampled whenever `fastForwardUntil` evaluates
  // it. If the keys were never hidden, the result is an empty list, so callers that expect one
  // state also prove that hiding took place.
  await fastForwardUntil(() => {
    if (record.KB改键设置.所有改键信息.length === 0) during.add(record.layerLoading);
    return hasHappened();
  });
  return [...during];
}

it('a layer that is left while its stored copy is checked goes behind the lock', async () => {
  const radio = 'bluetoothKeyboard';
  await page.plug(radio);
  // Plugging in once and pulling the keyboard out leaves a stored copy behind. After the page is
  // opened again, that copy is what gets checked against the keyboard.
  controls.unplug(radio);
  page.open(resolveDeviceHandler);
  const record = await page.plug(radio);
  page.run();
  page.select('KeyA');
  await fastForwardUntil(() => record.areKeysBeingRead);
  await vi.advanceTimersByTimeAsync(900);
  controls.switch(radio, 'profile', 1);
  const isNextShown = () => record.KB改键设置.所有改键信息[0]?.profile === 1;
  expect(await lockWhileHidden(record, isNextShown)).toEqual(['ing_调用中']);
});

it('keys that may have been changed by cable meanwhile go behind the lock', async () => {
  page.open(resolveDeviceHandler);
  const radio = await page.plug('bluetoothKeyboard');
  const wired = await page.plug('twin', name);
  page.run();
  await page.store.handleSwitchDevice(recordKey(wired));
  await vi.advanceTimersByTimeAsync(15_000);
  page.remap('KeyA', 'KeyB');
  page.store.handleSwitchDevice(recordKey(radio));
  await fastForwardUntil(() => radio.按键修改动作 === undefined);
  const isHidden = () => radio.KB改键设置.所有改键信息.length === 0;
  // Waits for the keys to disappear first. Without this, `lockWhileHidden` could end at once on
  // the old keys, before the new read has begun.
  await fastForwardUntil(isHidden);
  expect(await lockWhileHidden(radio, () => !isHidden())).toEqual(['ing_调用中']);
});

it('a chosen layer locks the keys until it is on show, and a change that comes to nothing is told of', async () => {
  await page.plug(name);
  const { store } = page;
  store.currentHomePageIndex = HomePageIndex.键盘设置页;
  store.板载 = 1;
  // Taken right after the layer is chosen and before any pass runs: the lock has to follow from
  // the selection itself, not from the first answer of the keyboard.
  const isLocked = store.isLoading;
  // Made while the chosen layer isn't displayed yet, so it has no keys to apply to. The user must
  // get a toast instead of a change that vanishes silently.
  page.remap('KeyA', 'KeyB');
  await page.runPass();
  expect([isLocked, store.isLoading, page.toasts]).toMatchObject([true, false, [{ message: '写入失败' }]]);
});

it('follows the keyboard to a layer that is read for saving in that moment', async () => {
  const record = await page.plug(name);
  controls.switch(name, 'profile', 1);
  // Asks for the same layer in order to save it, at the moment when the keyboard switches to it.
  // The switch must still be followed, even though a read of that profile is already under way for
  // another purpose.
  Object.assign(record.layerReadRequest, { profile: 1, 事件: 'start_开始调用' });
  await page.runPass();
  await vi.advanceTimersByTimeAsync(1000);
  await page.runPass();
  expect([page.store.板载, record.KB改键设置.所有改键信息]).toMatchObject([1, [{ profile: 1 }]]);
});

it('a new macro leaves one alone that shares its slot on a layer that was never read', async () => {
  await page.plug(name);
  page.bindMacro('KeyA', 'KeyX');
  await page.runPass();
  const board = simulator.keyboard(name);
  // Copied, so that a later overwrite of the slot can't change the expected bytes along with the
  // actual ones.
  const before = [...board.macro(0)];
  // Assign the same macro on another layer, as if by another program.
  board.layer(1).set([9, 0, 0, 0], 4 * slotOf('KeyB'));
  page.store.读取设备配置();
  await page.runPass();
  // On the layer that the application knows, KeyA was the only user of slot 0, so the slot looks
  // free to overwrite. KeyB on layer 1 still points to it and would silently play the new macro.
  page.bindMacro('KeyA', 'KeyZ');
  await page.runPass();
  expect([...board.macro(cellOf(name, 'KeyB', 1)[2]!)]).toEqual(before);
});

it('rapid-trigger travels that a keyboard doesn’t tell are neither 0 nor written', async () => {
  const record = await page.plug('quiet', 'bluetoothKeyboard', { withholdsRapidTrigger: true });
  const { switches } = simulator.keyboard('quiet');
  // Reads the tables afresh at every call. The six values are KeyA, KeyB and KeyD from table 2,
  // followed by the same keys from table 3.
  const held = () =>
    [2, 3].flatMap((code) => ['KeyA', 'KeyB', 'KeyD'].map((key) => switches!.table(code)[2 * slotOf(key)]));
  leaveRapidTravels('quiet');
  // Covers both ways of writing: whole tables for KeyA and KeyB, then a single key for KeyD.
  // Neither may replace the rapid-trigger values that the keyboard withheld, so all six stay 30.
  setTravels(1.2);
  page.setTravel('KeyD', 1.2);
  await page.runPass();
  expect([travelOf('quiet', 'KeyB'), travelOf('quiet', 'KeyD'), held()]).toEqual([
    120,
    120,
    Array(6).fill(30),
  ]);
  page.select('KeyB');
  page.store.设置RT(true);
  page.store.设置rt按下(0.5);
  await page.runPass();
  // Only KeyB's entries may change. Its press travel becomes 50, or 0.5 mm. Its release travel was
  // neither told by the keyboard nor chosen by the user, so any number is accepted there.
  expect([magnetSetting(record, 'KeyB')?.rt按下, held()]).toEqual([
    0.5,
    [30, 50, 30, 30, expect.any(Number), 30],
  ]);
});

it('answers that get lost while rapid-trigger travels are read cost none of them', async () => {
  const record = await page.plug(name);
  const board = simulator.keyboard(name);
  leaveRapidTravels(name);
  const take = board.receive.bind(board);
  let questions = 0;
  vi.spyOn(board, 'receive').mockImplementation((kind, frame) => {
    // Lose the replies to the first attempts to read the rapid-trigger travels.
    if (frame[0] === 229 && frame[1] === 2 && questions++ < 6) board.dropReplies = 1;
    return take(kind, frame);
  });
  page.store.读取设备配置();
  await page.runPass(3);
  // More than six questions prove that the reads were repeated after the losses. KeyD, which
  // nobody changed, must then show its true 0.3 mm and not a default.
  expect([questions > 6, magnetSetting(record, 'KeyD')]).toMatchObject([true, { rt按下: 0.3, rt抬起: 0.3 }]);
});

it.each([1, 4, 30])('%i lost replies on arrival: shows and stores nothing false', async (count) => {
  await page.plug(name);
  page.remap('KeyA', 'KeyB');
  page.setTravel('KeyE', 1.2);
  page.store.板载 = 2;
  await page.runPass();
  page.remap('KeyC', 'KeyB');
  await page.runPass();
  page.close();
  controls.unplug(name);
  // Without the stored copies, everything displayed from here on has to come from the keyboard,
  // where layers 0 and 2 now hold different remaps.
  localStorage.clear();

  page.open(async (device) => {
    // Starts losing replies just as the device is being resolved, so the first questions of the
    // arrival are hit. With 30 losses, whole rounds of questions fail before an answer gets
    // through.
    controls.dropReplies(name, count);
    return resolveQuickly(device);
  });
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const record = await page.plug(name);
  await page.runPass(4);
  expect([record.KB改键设置.当前按键层, page.shownKeys(record).base]).toEqual([2, { '6/0': '0 5 0 0' }]);
  page.store.板载 = 0;
  await page.runPass();
  expect(page.shownKeys(record).base).toEqual({ '4/0': '0 5 0 0' });
  expect(record.磁轴.所有按键.find(({ 按键 }) => 按键 === 'KeyE')?.行程设置).toMatchObject({ 行程按下: 1.2 });
  expect(simulator.keyboard(name).settings.light[0]).toBe(1);
});

it('leaves no half of a pair that is ended while it is written', async () => {
  await page.plug('keyboard');
  const cells = () => ['KeyA', 'KeyD'].map((key) => cellOf('keyboard', key));
  const plain = cells();
  Object.assign(page.store.state_高级键_SnapKey, { 按键1: 'KeyA', 按键2: 'KeyD' });
  page.store.同步到设备_高级键_SnapKey();
  const writing = page.runPass();
  // Pair cells begin with 22, so KeyD's half has arrived but the pass is still running. Ending the
  // pair now must clear both keys, because a remaining half would refer to a partner that no
  // longer belongs to it.
  await fastForwardUntil(() => cellOf('keyboard', 'KeyD')[0] === 22);
  page.store.resetSnapKey('KeyA', 'KeyD');
  await fastForward(writing);
  await page.runPass();
  expect(cells()).toEqual(plain);
});

it('sends no travels while the keyboard stores their pair', async () => {
  await page.plug(name);
  page.select('KeyD');
  page.store.state_高级键_动态键程.array_组合键 = [['KeyX'], ['KeyY'], ['KeyZ'], ['KeyX']];
  page.store.同步到设备_高级键_dks_组合键();
  await page.runPass();
  // Write whole tables, which contain no travel for keys with a dynamic keystroke.
  setTravels(0.5);
  await page.runPass();
  const device = simulator.keyboard(name);
  // Makes the keyboard slow to store a change. Travels sent during that time could get lost or
  // disturb the pair, so KeyD has to end up with both mode 7 and its 2 mm.
  device.habits = { saveTime: 90 };
  page.store.高级键_当前绑定项[0]?.removeKeyBindings();
  Object.assign(page.store.state_高级键_SnapKey, { 按键1: 'KeyD', 按键2: 'KeyE' });
  page.store.同步到设备_高级键_SnapKey();
  await page.runPass();
  expect([device.switches!.table(7)[slotOf('KeyD')], travelOf(name, 'KeyD')]).toEqual([7, 200]);
});

it('binds no magnetic key to one that was restored while the pair was written', async () => {
  await page.plug(name);
  page.select('KeyA');
  // Gives KeyA an advanced function first, so that writing the pair has to put its plain action
  // back. The wait below uses that step as the sign that the write has begun.
  Object.assign(page.store.state_高级键_切换开关, { 组合键: ['KeyX'] });
  page.store.同步到设备_高级键_长按连点_TGL();
  await page.runPass();
  Object.assign(page.store.state_高级键_SnapKey, { 按键1: 'KeyA', 按键2: 'KeyD' });
  page.store.同步到设备_高级键_SnapKey();
  const writing = page.runPass();
  // Wait until the write has begun, but neither key is paired yet.
  await fastForwardUntil(() => cellOf(name, 'KeyA')[2] === 4);
  page.select('KeyD');
  page.store.恢复按键_键盘设置页();
  await fastForward(writing);
  await page.runPass();
  const modes = simulator.keyboard(name).switches!.table(7);
  // Restoring KeyD ends the pair for both keys. Mode 0 on KeyD alone would leave KeyA bound to a
  // key that no longer takes part.
  expect(['KeyA', 'KeyD'].map((key) => modes[slotOf(key)])).toEqual([0, 0]);
});

it('repeats a refused change without breaking the pair that came after it', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  await page.plug('keyboard');
  page.remap('KeyA', 'KeyB');
  Object.assign(page.store.state_高级键_SnapKey, { 按键1: 'KeyD', 按键2: 'KeyA' });
  page.store.同步到设备_高级键_SnapKey();
  // The first send fails, which hits the remap, while the pair comes after it. When the remap is
  // repeated in the second pass it must not put [0, 5, 0, 0] over KeyA's half of the pair.
  simulator.device('keyboard').failSends = 1;
  await page.runPass(2);
  expect([cellOf('keyboard', 'KeyA'), cellOf('keyboard', 'KeyD')]).toEqual([
    [22, 0, 4, 0],
    [22, 0, 7, 0],
  ]);
});

it('shows what a keyboard has that was pulled out in the middle of a change', async () => {
  await page.plug(name);
  setTravels(1.2);
  const writing = page.runPass();
  await vi.advanceTimersByTimeAsync(200);
  controls.unplug(name);
  // Lets the interrupted pass run to its end before the keyboard returns, so that the two don't
  // overlap.
  await fastForward(writing);
  const record = await page.plug(name);
  expect([travelOf(name, 'KeyA'), shownTravel(record, 'KeyA')]).toMatchObject([120, { 行程按下: 1.2 }]);
});

it('tells whoever posted a change what became of it', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const record = await page.plug(name);
  const outcomes: boolean[] = [];
  const post = () => enqueueKeyChange(record, 'fn配置修改', [], (isWritten) => outcomes.push(isWritten));
  // The second change replaces the first, but both callbacks have to be called.
  post();
  post();
  await page.runPass();
  expect([outcomes, page.toasts]).toEqual([[true, true], []]);
  post();
  // Three failed sends use up the three attempts, so the callback gets false. The next change ends
  // the same way because its keyboard is gone; a caller must be told in both cases and not be left
  // waiting.
  controls.failSends(name, 3);
  await page.runPass(3);
  post();
  controls.unplug(name);
  await page.runPass();
  expect(outcomes.slice(2)).toEqual([false, false]);
  expect(page.toasts).toMatchObject([{ message: '写入失败' }, { message: '写入失败' }]);
});

it.each([
  ['its report arrives', true],
  ['only the question afterwards tells', false],
])('the profile key during a write of whole tables, when %s', async (_, isReported) => {
  const record = await page.plug(name);
  const board = simulator.keyboard(name);
  // Visits layer 1 and returns to 0, so that both layers have been read before the profile changes
  // in the middle of the write.
  for (const layer of [1, 0]) {
    page.store.板载 = layer;
    await page.runPass();
  }
  const receive = board.receive.bind(board);
  let frames = 0;
  vi.spyOn(board, 'receive').mockImplementation((kind, frame) => {
    // Carries out the frame before the profile changes, so the third frame starting with 101 still
    // reaches the old one. The counter in the condition below advances only for such frames.
    const outcome = receive(kind, frame);
    // Switch the profile after the modes were written, but before the travels.
    if (frame[0] !== 101 || ++frames !== 3) return outcome;
    if (isReported) controls.switch(name, 'profile', 1);
    else board.settings.profile = 1;
    return outcome;
  });
  setTravels(1.2);
  await page.runPass(2);
  board.powerCycle();
  // Travels that were written to the wrong profile can't be undone, but they have to be displayed.
  const other = isReported ? 2 : 1.2;
  // With a report in time, the travels are redirected and layer 1 keeps 200. Without one they
  // reach layer 1 as well, giving 120 on both, and the display has to admit that.
  expect([travelOf(name, 'KeyA', 0), travelOf(name, 'KeyA', 1)]).toEqual([120, 100 * other]);
  expect([page.store.板载, shownTravel(record, 'KeyA'), page.toasts]).toMatchObject([
    1,
    { 行程按下: other },
    [],
  ]);
});

it.each([
  ['the same', 0, []],
  ['another', 1, ['读取失败']],
])(
  'a keyboard that reports %s profile at every question for it is read, or told of',
  async (_, profile, told) => {
    const record = await page.plug(name);
    const board = simulator.keyboard(name);
    const take = board.receive.bind(board);
    vi.spyOn(board, 'receive').mockImplementation((kind, frame) => {
      // Sends an unrequested profile report ahead of every answer to this question. A report of
      // the current profile must not restart the read for ever, and one that contradicts the
      // answer must end in a toast, not in endless attempts.
      if (frame[0] === 132) board.emit(1, profile, 0);
      return take(kind, frame);
    });
    record.读取设备状态事件 = 'start_开始调用';
    await page.runPass(5);
    expect([record.读取设备状态事件, page.toasts.map(({ message }) => message)]).toEqual([
      'none_调用结束',
      told,
    ]);
  },
);

it('goes on when a keyboard reports its profile without a switch, and leaves it on that', async () => {
  const record = await page.plug('repeats', name, { repeatsProfile: true });
  Object.assign(record.layerReadRequest, { profile: 1, 事件: 'start_开始调用' });
  await page.runPass();
  // Reading layer 1 takes the keyboard there temporarily. It has to be back on profile 0
  // afterwards, even though this model also reports its profile when nothing was switched.
  expect(simulator.keyboard('repeats').settings.profile).toBe(0);
  setTravels(1.2);
  await page.runPass(3);
  expect([travelOf('repeats', 'KeyA'), page.toasts]).toEqual([120, []]);
});

it('keeps what was set on another computer when it writes whole tables', async () => {
  await page.plug(name);
  const record = await page.restart(name, true);
  // Changes KeyM behind the application's back, after the restart. Its own copy is now out of
  // date, so writing whole tables from that copy would put KeyM back to its former travel instead
  // of leaving it at 70.
  simulator
    .keyboard(name)
    .switches?.table(0)
    .set([70, 0], 2 * slotOf('KeyM'));
  setTravels(1.2);
  await page.runPass();
  expect([travelOf(name, 'KeyA'), travelOf(name, 'KeyM')]).toEqual([120, 70]);
  expect(shownTravel(record, 'KeyM')).toMatchObject({ 行程按下: 0.7 });
});

it.each([name, 'yc500Keyboard'])(
  '%s: a key in a mode that isn’t known here keeps all it has until it is restored',
  async (kind) => {
    await page.plug(kind);
    const { switches, factoryLayer } = simulator.keyboard(kind);
    // Use a key in the second half of every table, to test more than the first page.
    const key = slotOf('Enter', factoryLayer);
    // Collects the key's bytes from three tables. They have different widths per key, so the width
    // follows from the length: a table of 256 bytes has two for each of its 128 keys.
    const held = () =>
      [0, 6, 7].map((code) => {
        const table = switches!.table(code);
        const width = table.length / 128;
        return [...table.subarray(key * width, (key + 1) * width)];
      });
    switches!.table(7)[key] = 6;
    const before = held();
    page.store.getCurrentDevice().读取设备状态事件 = 'start_开始调用';
    await page.runPass();
    setTravels(1.2);
    await page.runPass();
    // The table write for KeyA and KeyB must leave this key's bytes alone, since the application
    // can't know what they mean in that mode.
    expect(held()).toEqual(before);
    // Restart the application, so that it shows the stored copy.
    await page.restart(kind, true);
    switches!.table(7)[key] = 6;
    page.select('Enter');
    page.store.恢复按键_键盘设置页();
    await page.runPass();
    expect(switches!.table(7)[key]).toBe(0);
  },
);

it.each([
  ['both versions', ['getUSBVersion', 'getRFVersion']],
  ['the version of the radio', ['getRFVersion']],
] as const)('writes travels in the right unit though %s got lost on arrival', async (_, lost) => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const fine = `fine ${lost.length}`;
  await page.plug(fine, name, { versions: { usb: 0x400, rf: 0x500 } });
  controls.unplug(fine);
  page.open(async (device) => {
    const dev = await resolveQuickly(device);
    for (const question of dev ? lost : []) {
      const ask = dev![question].bind(dev);
      dev![question] = () => {
        // Lets replies go missing only when this question is asked, so the rest of the arrival
        // works as usual.
        controls.dropReplies(fine, page.store.初始化设备列表.length);
        return ask();
      };
    }
    return dev;
  });
  await page.plug(fine);
  page.setTravel('KeyA', 1.2);
  await page.runPass();
  // This firmware counts 200 units per millimetre, so 1.2 mm is 240. Had the lost version been
  // taken for an older one, 120 would be written, and the key would react at 0.6 mm.
  expect(travelOf(fine, 'KeyA')).toBe(240);
});

it('goes back to the layer of a keyboard that refuses another', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const record = await page.plug(name);
  controls.failSends(name, 3);
  page.store.板载 = 2;
  await page.runPass(3);
  // The selection must return to layer 0 together with its keys. Staying on 2 would show a layer
  // that the keyboard isn't using and send the next changes there.
  expect(record.KB改键设置).toMatchObject({ 当前按键层: 0, 所有改键信息: [{ profile: 0 }] });
  expect(page.toasts).toMatchObject([{ message: '写入失败' }]);
});

it('shows no layer whose switches came in incomplete, says so, and goes on asking', async () => {
  const record = await page.plug(name);
  const keyboard = page.keyboard(record);
  const modes = (await fastForward(keyboard.getMultiMagnetismInfo())) ?? [];
  // Passes on real modes, but marked as incomplete. They look plausible, so only the mark tells
  // the application not to display them.
  const read = vi.spyOn(keyboard, 'getMultiMagnetismInfo').mockResolvedValue(deviceList(modes, false));
  page.store.板载 = 1;
  await page.runPass(6);
  // Six passes produce a single toast: the user is told once, while the reading goes on in the
  // background.
  expect([record.磁轴.所有按键, page.toasts]).toMatchObject([[], [{ message: '读取失败' }]]);
  read.mockRestore();
  // Nothing is requested anew here. The layer appears because the application was still asking by
  // itself.
  await page.runPass(2);
  expect(shownTravel(record, 'KeyA')).toMatchObject({ 行程按下: 2 });
});

it('a key that is restored while its macro waits for another try gets its own action back', async () => {
  const record = await page.plug(name);
  const dev = page.keyboard(record);
  const write = dev.setKeyConfigSimple.bind(dev);
  // The key is written, but its macro counts as rejected.
  vi.spyOn(dev, 'setKeyConfigSimple').mockImplementationOnce((...key) => write(...key).then(() => false));
  page.select('KeyA');
  page.store.addConfig({
    type: 'ConfigMacro',
    original: 4,
    index: 0,
    macroType: 'repeat_times',
    repeatCount: 1,
    macro: [],
  });
  await page.runPass();
  expect(cellOf(name, 'KeyA')[0]).toBe(9);
  page.select('KeyA');
  page.store.恢复按键_键盘设置页();
  await page.runPass(2);
  // The restore came later, so it wins over the repeated macro. The cell is the key's own action
  // again, and no attempt failed often enough for a toast.
  expect([cellOf(name, 'KeyA'), page.toasts]).toEqual([[0, 0, 4, 0], []]);
});

it('a refused restore of an Fn key does not undo the action that it was given afterwards', async () => {
  const record = await page.plug(name);
  page.store.isFnLayer = true;
  page.remap('KeyA', 'KeyC');
  await page.runPass();
  // Reject the restore twice, so that its last attempt comes after the remap.
  vi.spyOn(page.keyboard(record), 'setFnKeyConfigSimple')
    .mockResolvedValueOnce(undefined)
    .mockResolvedValueOnce(undefined);
  page.select('KeyA');
  page.store.恢复按键_Fn层设置页();
  await page.runPass();
  page.remap('KeyA', 'KeyB');
  await page.runPass(2);
  // Cells are four bytes wide, and the second byte holds the key: 5 is KeyB. KeyA's factory action
  // here would mean that the delayed restore had run over the newer remap.
  expect(simulator.keyboard(name).fnLayer(0, 0)[4 * slotOf('KeyA') + 1]).toBe(5);
});

it('an Fn key whose change was carried out but never confirmed shows its new action', async () => {
  const record = await page.plug(name);
  page.store.isFnLayer = true;
  const dev = page.keyboard(record);
  const write = dev.setFnKeyConfigSimple.bind(dev);
  vi.spyOn(dev, 'setFnKeyConfigSimple').mockImplementation(async (...change) => {
    await write(...change);
    return undefined;
  });
  page.remap('KeyA', 'KeyB');
  await page.runPass(3);
  // The change counts as failed, hence the toast, but the display follows the keyboard and not the
  // outcome of the attempts. Going back to the old action would hide a remap that is in effect.
  expect([page.toasts, page.shownKeys(record).fn]).toMatchObject([
    [{ message: '写入失败' }],
    { '4/0': '0 5 0 0' },
  ]);
});
