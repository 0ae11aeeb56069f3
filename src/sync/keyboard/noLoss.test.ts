import '#tests/support/simulatedHid';

import { expect, it, vi } from 'vitest';
import {
  cellOf,
  controls,
  finished,
  resolveQuickly,
  simulatedPage,
  simulator,
  slotOf,
  travelOf,
} from '#tests/support/syncEngine';

const page = simulatedPage();
const name = 'magneticKeyboard';

const nothingWaits = { 按键修改动作: undefined, 按键修改积压: [] };

it('writes quick changes in one pass, and one made meanwhile in the next', async () => {
  const record = await page.plug(name);
  page.remap('KeyA', 'KeyB');
  page.remap('KeyC', 'KeyD');
  page.setTravel('KeyE', 1.2);
  page.lightSync.stopLight.mockImplementationOnce(async () => page.remap('KeyA', 'KeyF'));
  await page.pass();
  expect([cellOf(name, 'KeyC'), travelOf(name, 'KeyE')]).toEqual([[0, 7, 0, 0], 120]);
  expect(record.按键修改动作).toMatchObject({ type: '改键', keys: ['KeyA'] });
  await page.pass();
  expect(cellOf(name, 'KeyA')).toEqual([0, 9, 0, 0]);
  expect(record).toMatchObject(nothingWaits);
});

it('writes a pair whose first key is changed with others before', async () => {
  await page.plug(name);
  page.select('KeyA');
  page.store.当前选中按键_多键 = ['KeyA', 'KeyB'];
  page.store.设置按下(1.2);
  Object.assign(page.store.state_高级键_SnapKey, { 按键1: 'KeyA', 按键2: 'KeyD' });
  page.store.同步到设备_高级键_SnapKey();
  await page.pass();
  const modes = simulator.keyboard(name).switches?.table(7);
  expect([modes?.[slotOf('KeyA')], modes?.[slotOf('KeyD')]]).toEqual([7, 7]);
});

it('repeats a refused change, and after three passes shows what the keyboard has instead', async () => {
  const record = await page.plug(name);
  const before = page.shownKeys(record);
  const write = vi.spyOn(page.keyboard(record), 'setKeyConfigSimple').mockResolvedValue(false);
  page.remap('KeyA', 'KeyB');
  await page.pass(2);
  expect(record.按键修改动作).toBeDefined();
  write.mockRestore();
  await page.pass();
  expect(record).toMatchObject(nothingWaits);
  expect([cellOf(name, 'KeyA'), page.toasts]).toEqual([[0, 5, 0, 0], []]);

  vi.spyOn(page.keyboard(record), 'setKeyConfigSimple').mockRejectedValue(new Error('no'));
  vi.spyOn(console, 'error').mockImplementation(() => {});
  page.remap('KeyC', 'KeyB');
  await page.pass(3);
  expect(record).toMatchObject(nothingWaits);
  expect(page.toasts).toMatchObject([{ type: 'error', message: '写入失败' }]);
  const now = page.shownKeys(record);
  expect(now).toEqual({ ...before, base: { '4/0': '0 5 0 0' } });
  expect(page.shownKeys(await page.restart(name, true))).toEqual(now);
});

it('writes changes to the layer that they were made on', async () => {
  const record = await page.plug(name);
  page.remap('KeyA', 'KeyB');
  page.setTravel('KeyE', 1.2);
  page.store.板载 = 1;
  // Of the next layer nothing is on show yet.
  page.setTravel('KeyG', 1.2);
  await page.pass();
  expect([travelOf(name, 'KeyG', 0), travelOf(name, 'KeyG', 1)]).toEqual([200, 200]);
  expect(simulator.keyboard(name).settings.profile).toBe(1);
  expect([cellOf(name, 'KeyA'), travelOf(name, 'KeyE')]).toEqual([[0, 5, 0, 0], 120]);
  expect([cellOf(name, 'KeyA', 1), travelOf(name, 'KeyE', 1)]).toEqual([[0, 0, 4, 0], 200]);
  expect(record).toMatchObject({ ...nothingWaits, 按键层切换事件: 'none_调用结束' });
  expect(page.shownKeys(record).base).toEqual({});

  // The same when the keyboard's own keys switch it in the middle of a change.
  page.setTravel('KeyE', 1.4);
  controls.switch(name, 'profile', 0);
  await vi.advanceTimersByTimeAsync(5000);
  expect([travelOf(name, 'KeyE', 1), travelOf(name, 'KeyE', 0)]).toEqual([140, 120]);
  expect(simulator.keyboard(name).settings.profile).toBe(0);
  expect([record.KB改键设置.当前按键层, page.shownKeys(record).base]).toEqual([0, { '4/0': '0 5 0 0' }]);
});

it('follows a layer switched on the keyboard, however long that stays silent about it', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const record = await page.plug(name);
  controls.dropReplies(name, 8);
  controls.switch(name, 'profile', 1);
  await vi.advanceTimersByTimeAsync(2000);
  await page.pass();
  expect(record.KB改键设置).toMatchObject({ 当前按键层: 1, 所有改键信息: [{ profile: 1 }] });
});

it.each([1, 4, 30])('%i lost replies on arrival: shows and stores nothing false', async (count) => {
  await page.plug(name);
  page.remap('KeyA', 'KeyB');
  page.setTravel('KeyE', 1.2);
  page.store.板载 = 2;
  await page.pass();
  page.remap('KeyC', 'KeyB');
  await page.pass();
  page.close();
  controls.unplug(name);
  localStorage.clear();

  page.open(async (device) => {
    controls.dropReplies(name, count);
    return resolveQuickly(device);
  });
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const record = await page.plug(name);
  await page.pass(4);
  expect([record.KB改键设置.当前按键层, page.shownKeys(record).base]).toEqual([2, { '6/0': '0 5 0 0' }]);
  page.store.板载 = 0;
  await page.pass();
  expect(page.shownKeys(record).base).toEqual({ '4/0': '0 5 0 0' });
  expect(record.磁轴.所有按键.find(({ 按键 }) => 按键 === 'KeyE')?.行程设置).toMatchObject({ 行程按下: 1.2 });
  expect(simulator.keyboard(name).settings.light[0]).toBe(1);
});

it('repeats a refused change without breaking the pair that came after it', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  await page.plug('keyboard');
  page.remap('KeyA', 'KeyB');
  Object.assign(page.store.state_高级键_SnapKey, { 按键1: 'KeyD', 按键2: 'KeyA' });
  page.store.同步到设备_高级键_SnapKey();
  simulator.device('keyboard').failSends = 1;
  await page.pass(2);
  expect([cellOf('keyboard', 'KeyA'), cellOf('keyboard', 'KeyD')]).toEqual([
    [22, 0, 4, 0],
    [22, 0, 7, 0],
  ]);
});

it('shows what a keyboard has that was pulled out in the middle of a change', async () => {
  await page.plug(name);
  page.select('KeyA');
  page.store.当前选中按键_多键 = ['KeyB'];
  page.store.设置按下(1.2);
  const writing = page.pass();
  await vi.advanceTimersByTimeAsync(200);
  controls.unplug(name);
  await finished(writing);
  const record = await page.plug(name);
  const shown = record.磁轴.所有按键.find(({ 按键 }) => 按键 === 'KeyA')?.行程设置;
  expect([travelOf(name, 'KeyA'), shown]).toMatchObject([120, { 行程按下: 1.2 }]);
});
