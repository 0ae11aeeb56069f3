/*
 * Checks when the page reports that changes were lost because a device left: before, during or
 * after the write. The tests change a record, disconnect the simulated device and compare the
 * toasts. Unless `run` or `runPass` is called, a test leaves its changes unwritten, which several
 * tests rely on. `toldWhenItLeaves` also empties the toast list, so a test can call it for one
 * device after another.
 */
import { expect, it, vi } from 'vitest';
import { sleep } from '#base/waiting';
import type { DJ } from '#devices/dj';
import { plugMouse } from '#tests/support/mice';
import {
  controls,
  fastForwardUntil,
  resolveQuickly,
  simulatedPage,
  simulator,
} from '#tests/support/simulatedPage';

const page = simulatedPage();
const keyboard = 'magneticKeyboard';

/**
 * These work on keyboards and mice alike, because they touch parts of the record that both kinds
 * have.
 */
const changes: Readonly<Record<string, (record: DJ) => unknown>> = {
  'a sleep time': ({ 其他设置 }) => Object.assign(其他设置.sleepTime, { time_24: 720 }),
  'a light': ({ light }) => Object.assign(light, { lightType: 'LightBreath' }),
  'a report rate': ({ 其他设置 }) => Object.assign(其他设置, { reportRate: 500 }),
  'a profile': ({ KB改键设置 }) => Object.assign(KB改键设置, { 当前按键层: 1 }),
};

async function toldWhenItLeaves(name: string): Promise<unknown[]> {
  controls.unplug(name);
  // The messages are collected after the store has noticed the loss, not directly after the
  // unplugging.
  await fastForwardUntil(() => page.store.isNoActualDeviceConnected);
  return page.toasts.splice(0).map(({ message }) => message);
}

it.each(Object.entries(changes))('tells of %s that its device leaves without', async (_, change) => {
  change(await page.plug(keyboard));
  // No pass runs between the change and the unplugging, so the change is still waiting when the
  // device goes.
  expect(await toldWhenItLeaves(keyboard)).toEqual(['写入失败']);
  const { name, record } = await plugMouse(page, 'MC05');
  change(record);
  expect(await toldWhenItLeaves(name)).toEqual(['写入失败']);
});

it.each(
  Object.entries<(record: DJ) => unknown>({
    ...changes,
    'a key': () => page.remap('KeyA', 'KeyB'),
    'a restored key': () => {
      // The restoring method takes no key: it works on the selection, so a key has to be selected
      // first.
      page.select('KeyA');
      page.store.恢复按键_键盘设置页();
    },
    'a travel': () => page.setTravel('KeyA', 1),
    'a time': () => page.store.set24gCloseBacklightTimeForDevice(720),
    'a picture': () => page.store.state_lightCustomizationPage.writeSelectedCustomizationLayer(),
  }),
)('tells of %s that comes a moment after its device has left', async (_, change) => {
  const record = await page.plug(keyboard);
  page.run();
  controls.unplug(keyboard);
  await fastForwardUntil(() => !record.isOnline);
  // The record is already offline here. The extra 100 ms put the change after the handling of the
  // loss, not into it.
  await vi.advanceTimersByTimeAsync(100);
  change(record);
  await vi.advanceTimersByTimeAsync(1000);
  controls.plug(keyboard);
  // The device is back for 20 seconds. By then there must still be exactly one message, and
  // `eventStarted` must be false, so no operation is left hanging.
  await vi.advanceTimersByTimeAsync(20_000);
  expect([page.toasts.map(({ message }) => message), page.store.eventStarted]).toEqual([['写入失败'], false]);
});

it('tells once of all that is lost, and of nothing that the device has', async () => {
  const { name, record } = await plugMouse(page, 'MC05');
  const changeAll = (changed: DJ) => Object.values(changes).map((change) => change(changed));
  changeAll(record);
  // This pass writes all the changes while the mouse is present, so the unplugging that follows
  // has nothing to report.
  await page.runPass();
  expect(await toldWhenItLeaves(name)).toEqual([]);

  const board = await page.plug(keyboard);
  // Remap a key first: `changeAll` also selects another layer, whose keys can't be changed before they are read.
  page.remap('KeyA', 'KeyB');
  changeAll(board);
  page.store.state_lightCustomizationPage.writeSelectedCustomizationLayer();
  // Several settings, a key and a picture are lost together, yet a single message is expected.
  expect(await toldWhenItLeaves(keyboard)).toEqual(['写入失败']);
});

it.each([
  ['took', true, []],
  ['refused', false, ['写入失败']],
])('a keyboard leaves amid a write that it %s', async (_, isTaken, told) => {
  const record = await page.plug(keyboard);
  vi.spyOn(page.keyboard(record), 'setReportRate').mockImplementation(async () => {
    controls.unplug(keyboard);
    await fastForwardUntil(() => page.store.isNoActualDeviceConnected);
    return isTaken;
  });
  record.其他设置.reportRate = 500;
  await page.runPass();
  expect(page.toasts.map(({ message }) => message)).toEqual(told);
});

it.each([
  ['MC01', 20],
  ['MP01', 300],
])('%s leaves %i ms after a recoil table was saved', async (model, time) => {
  const { name, record } = await plugMouse(page, model, '24g');
  page.store.state_鼠标改键.当前选择鼠标功能 = '压枪';
  await page.runPass(2);
  const values = Array.from({ length: 40 }, () => ({ delay: 7, x: -3, y: 4 }));
  record.鼠标设置.枪械信息[0] = { index: 0, values };
  record.鼠标设置.state_同步枪械信息到设备 = { gunIndex: 0, 事件: 'start_开始调用' };
  // The pass isn't awaited yet, so that the unplugging falls 20 or 300 ms into it. It is awaited
  // afterwards, because the message may come as late as its end.
  const end = page.runPass();
  await vi.advanceTimersByTimeAsync(time);
  controls.unplug(name);
  await end;
  expect(page.toasts.map(({ message }) => message)).toEqual(['写入失败']);
});

it.each<[string, leave: () => void, comeBack: () => void]>([
  ['keyboard', () => controls.sleep('nearKeyboard'), () => controls.sleep('nearKeyboard', false)],
  ['receiver', () => controls.unplug('near'), () => controls.plug('near')],
])('a write by radio for which the %s restarts is made once', async (_, leave, comeBack) => {
  const { 其他设置 } = await page.plug('near', 'receiver', { mouse: undefined });
  const board = simulator.keyboard('nearKeyboard');
  // Bind the real method before the spy replaces it. Calling `board.receive` inside the spy would
  // call the spy again without end.
  const take = board.receive.bind(board);
  const taken = vi.spyOn(board, 'receive').mockImplementation((kind, frame) => {
    const outcome = take(kind, frame);
    // The keyboard has already taken the frame when the link goes down. If the write were repeated
    // after the return, a second frame that begins with 3 would be counted below.
    if (frame[0] === 3) {
      leave();
      setTimeout(comeBack, 2000);
    }
    return outcome;
  });
  page.run();
  其他设置.reportRate = 500;
  await vi.advanceTimersByTimeAsync(40_000);
  expect([taken.mock.calls.filter(([, frame]) => frame[0] === 3).length, page.toasts]).toEqual([1, []]);
  const record = page.store.getCurrentDevice();
  expect([record.isSleep, record.其他设置.reportRate]).toEqual([false, 500]);
});

it('tells of no setting that was never read, and of none that a reset takes back', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  page.open(async (device) => {
    // With every reply dropped, no setting is ever read, so the record holds nothing that could be
    // lost.
    controls.dropReplies(keyboard, Number.POSITIVE_INFINITY);
    return resolveQuickly(device);
  });
  await page.plug(keyboard);
  expect(await toldWhenItLeaves(keyboard)).toEqual([]);

  const { name, record, dev } = await plugMouse(page, 'MC05');
  record.light.lightType = 'LightBreath';
  await page.runPass();
  // The reset takes 3 seconds, so the mouse can be unplugged while it is still running.
  vi.spyOn(dev, 'reset').mockImplementation(() => sleep(3000).then(() => true));
  page.store.恢复出厂设置();
  page.run();
  await fastForwardUntil(() => record.恢复默认状态事件 === 'ing_调用中');
  expect(await toldWhenItLeaves(name)).toEqual([]);
});

it('a key that was picked on a keyboard that leaves isn’t picked on the next one', async () => {
  const record = await page.plug(keyboard);
  const next = await page.plug('next', keyboard);
  page.select('KeyA');
  controls.unplug(keyboard);
  await fastForwardUntil(() => page.store.getCurrentDevice() !== record);
  // The other keyboard becomes the current one, and the selection must be null: otherwise, the
  // next edit would change KeyA there.
  expect([page.store.getCurrentDevice() === next, page.store.当前选中按键_单键]).toEqual([true, null]);
});
