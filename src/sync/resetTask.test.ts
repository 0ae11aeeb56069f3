/*
 * Tests resets of simulated keyboards, ordered by the user or done with the keyboard's own keys,
 * by cable, receiver and Bluetooth. Some tests step through passes with `runPass`; others start
 * `page.run()` and advance the fake clock, so that retries, sleep and reconnection happen at exact
 * times. The checks compare the number of resets with the keyboard's cells, the keys shown and the
 * error toasts.
 */
import '#tests/support/simulatedHid';

import { describe, expect, it, vi } from 'vitest';
import { deviceKey } from '#store/devices';
import { cellOf, controls, simulatedPage, simulator, travelOf } from '#tests/support/simulatedPage';

const page = simulatedPage();
const name = 'magneticKeyboard';

/**
 * Counts resets ordered by the page. A reset through `controls.reset` isn't among them, which lets
 * tests tell the two apart.
 */
const resetCommands = (keyboard: string) =>
  controls.log(keyboard).filter(({ kind, bytes }) => kind === 'set' && bytes[0] === 1).length;

describe('one keyboard', () => {
  it('is reset when the user asks, and shows its factory state', async () => {
    const record = await page.plug(name);
    page.remap('KeyA', 'KeyB');
    page.select('KeyA');
    page.store.轴体设置_当前选中轴体 = '磁玉';
    page.store.保存轴体设置();
    await page.runPass();
    expect(page.store.get轴体类型byKeyCode('KeyA')).toBe('磁玉');
    // Still unwritten when the reset is requested, so KeyC must end up with its factory cell, too.
    page.remap('KeyC', 'KeyB');
    page.store.恢复出厂设置();
    await page.runPass(2);
    expect(page.store.get轴体类型byKeyCode('KeyA')).toBe('高特');
    expect([resetCommands(name), record.恢复默认状态事件]).toEqual([1, 'none_调用结束']);
    expect(page.shownKeys(record).base).toEqual({});
    expect([cellOf(name, 'KeyA'), cellOf(name, 'KeyC')]).toEqual([
      [0, 0, 4, 0],
      [0, 0, 6, 0],
    ]);
    // The reset record's light is off by default. This must neither be displayed nor written to the keyboard.
    expect([record.light.lightType, simulator.keyboard(name).settings.light[0]]).toEqual([
      'LightAlwaysOn',
      1,
    ]);
  });

  it('takes a change right after its reset, which it reports, too', async () => {
    await page.plug(name);
    const board = simulator.keyboard(name);
    // Keep the original before it's mocked: calling `board.factoryReset` inside the mock would
    // recurse endlessly.
    const reset = board.factoryReset.bind(board);
    vi.spyOn(board, 'factoryReset').mockImplementation(() => {
      reset();
      // Comes 300 ms after the command, within the 4000 ms in which a report merely confirms it.
      // Taken for a new reset, it would drop the change of KeyA and show an error.
      setTimeout(() => board.emit(0x0d, 0, 0), 300);
    });
    page.store.恢复出厂设置();
    await page.runPass();
    page.remap('KeyA', 'KeyB');
    await page.runPass(2);
    expect([cellOf(name, 'KeyA'), page.toasts]).toEqual([[0, 5, 0, 0], []]);
  });

  it('shows what it has when it refuses the reset', async () => {
    const record = await page.plug(name);
    page.remap('KeyA', 'KeyB');
    await page.runPass();
    const before = page.shownKeys(record);
    // `false` is a refusal by a reachable keyboard, whereas `undefined` would mean that it's gone.
    // When the retries are used up, the task reads the keyboard again, so the remapped key stays
    // visible.
    vi.spyOn(page.keyboard(record), 'reset').mockResolvedValue(false);
    page.store.恢复出厂设置();
    await page.runPass(3);
    expect(page.toasts).toMatchObject([{ message: '写入失败' }]);
    expect(page.shownKeys(record)).toEqual(before);
    expect(record.恢复默认状态事件).toBe('none_调用结束');
  });

  it('is reset although it refuses everything for a second', async () => {
    await page.plug(name);
    const board = simulator.keyboard(name);
    const resets = vi.spyOn(board, 'factoryReset');
    page.run();
    // Refuses all sends until the timer below ends this after 1000 ms. The refusals must neither
    // show an error nor lead to a second reset.
    controls.failSends(name, Number.POSITIVE_INFINITY);
    setTimeout(() => controls.failSends(name, 0), 1000);
    page.store.恢复出厂设置();
    await vi.advanceTimersByTimeAsync(10_000);
    expect([resets.mock.calls.length, page.toasts]).toEqual([1, []]);
  });

  it('is read anew after the last changes were written', async () => {
    const record = await page.plug(name);
    const board = simulator.keyboard(name);
    // As if the keyboard was changed on another computer.
    board.layer(0).set([0, 0, 9, 0], 0);
    page.remap('KeyA', 'KeyB');
    // The change of KeyA is still pending here. It's written before the read, which would
    // otherwise bring back the old key, so both changes are shown afterwards.
    page.store.读取设备配置();
    await page.runPass();
    expect(page.shownKeys(record).base).toEqual({ '4/0': '0 5 0 0', '41/0': '0 0 9 0' });
    expect(record.读取设备状态事件).toBe('none_调用结束');
  });

  it('is not reset once more when it was reset with its own keys', async () => {
    const record = await page.plug(name);
    page.remap('KeyA', 'KeyB');
    await page.runPass();
    // The report starts a pause of 2000 ms and marks the keyboard as already reset, so the page
    // has to read it without sending a reset of its own.
    controls.reset(name);
    await vi.advanceTimersByTimeAsync(1000);
    // Set the clock back: this must not prolong the pause after the reset.
    vi.setSystemTime(Date.now() - 3_600_000);
    // Change a key before the keyboard is read again. The change has to be dropped.
    page.remap('KeyC', 'KeyB');
    await page.runPass();
    expect(cellOf(name, 'KeyC')).toEqual([0, 0, 6, 0]);
    await vi.advanceTimersByTimeAsync(2000);
    await page.runPass();
    expect([resetCommands(name), page.shownKeys(record).base]).toEqual([0, {}]);
    expect(page.toasts).toMatchObject([{ message: '写入失败' }]);
    // Following the keyboard's own reset ended that state, so a new request has to send a real
    // command again.
    page.store.恢复出厂设置();
    await page.runPass();
    expect(resetCommands(name)).toBe(1);
  });
});

it.each([
  ['by hand', () => controls.reset(name)],
  ['by the user', () => page.store.恢复出厂设置()],
])(
  'a keyboard that leaves right after a reset %s shows its factory state when it comes back',
  async (_, reset) => {
    await page.plug(name);
    page.remap('KeyA', 'KeyB');
    await page.runPass();
    page.run();
    reset();
    // After 100 ms the keyboard hasn't been read again. Its stored keys must already be forgotten
    // by then, or the old remap would reappear when it's plugged in.
    await vi.advanceTimersByTimeAsync(100);
    controls.unplug(name);
    await vi.advanceTimersByTimeAsync(3000);
    expect(page.shownKeys(await page.plug(name)).base).toEqual({});
  },
);

// The last two columns are the milliseconds from the command until the keyboard disappears, and
// the expected number of commands. With 0, the answer is lost: the first command leaves the state
// at `gone`, the second at `reset`, and then the keyboard is just read. With 300, the answer
// arrives in time and one command is enough.
it.each([
  ['restarts for its reset at once is reset twice at most', true, 0, 2],
  ['restarts for its reset a moment later is reset once', true, 300, 1],
  ['leaves without it is read after the second order', false, 0, 2],
])('a keyboard behind a receiver that %s', async (_, isReset, delay, times) => {
  const record = await page.plug('near', 'receiver', { mouse: undefined });
  page.remap('KeyA', 'KeyB');
  await page.runPass();
  const board = simulator.keyboard('nearKeyboard');
  const reset = board.factoryReset.bind(board);
  const resets = vi.spyOn(board, 'factoryReset').mockImplementation(() => {
    // In the third case the keyboard disappears without a reset. It's still taken for reset after
    // two commands, but because it's then read, its remapped KeyA is shown correctly.
    if (isReset) reset();
    setTimeout(() => controls.sleep(board.name), delay);
    setTimeout(() => controls.sleep(board.name, false), 2000);
  });
  page.run();
  page.store.恢复出厂设置();
  await vi.advanceTimersByTimeAsync(60_000);
  expect([resets.mock.calls.length, page.toasts]).toEqual([times, []]);
  expect(page.shownKeys(record).base).toEqual(isReset ? {} : { '4/0': '0 5 0 0' });
});

it.each([
  // Reset twice: a restarting keyboard looks like one that fell asleep right before the command.
  ['restarts for its reset', 2],
  ['dozed off before it', 1],
  ['dozed off twice before it', 1],
  ['dozed off before it, and again right before it', 1],
  ['dozes off right before it', 1],
  ['dozes off right before it for a second', 1],
  ['dozes off a second after it', 1],
])('a keyboard on Bluetooth that %s is reset', async (way, times) => {
  await page.plug(way, 'bluetoothKeyboard');
  page.run();
  const board = simulator.keyboard(way);
  const receive = board.receive.bind(board);
  const resets = vi.spyOn(board, 'factoryReset');
  if (way.startsWith('restarts')) {
    // Change a factory key, because those of some keyboards differ from the catalogue.
    board.layer(0).set([0, 0, 9, 0], 0);
    // Replaces the reset by falling asleep at once, so the command is never answered. It happens
    // again after the first wake-up, which makes two calls.
    resets.mockImplementation(() => controls.sleep(way));
  }
  if (way.endsWith('after it')) resets.mockImplementation(() => void setTimeout(controls.sleep, 1000, way));
  // Matches the names with "dozed"; a keyboard that "dozes off" is still awake when the reset is
  // ordered.
  board.asleep = way.startsWith('dozed');
  if (way.includes('right before')) {
    // Affects one command: the keyboard falls asleep just before receiving it. Later commands
    // reach the original method again.
    vi.spyOn(board, 'receive').mockImplementationOnce((...command) => {
      board.asleep = true;
      if (way.endsWith('second')) setTimeout(controls.sleep, 1000, way, false);
      return receive(...command);
    });
  }
  page.store.恢复出厂设置();
  // Wakes the keyboard after 10, 20 and 30 seconds. In the "twice" case it's asleep again right
  // after the first wake-up, so the reset can't succeed before the second.
  for (let left = 3; left > 0; left--) {
    await vi.advanceTimersByTimeAsync(10_000);
    controls.sleep(way, false);
    board.asleep = way.includes('twice') && left === 3;
  }
  expect([resets.mock.calls.length, page.toasts]).toEqual([times, []]);
});

it.each(['wakes', 'was used by cable meanwhile'])(
  'a keyboard that dozed off before its reset and %s is reset, also with its own keys',
  async (way) => {
    await page.plug(way, 'receiver', { mouse: undefined });
    const keyboard = `${way}Keyboard`;
    page.run();
    controls.sleep(keyboard);
    page.store.恢复出厂设置();
    await vi.advanceTimersByTimeAsync(5000);
    // Here the keyboard is connected by cable for 5 seconds in between, and the reset is ordered
    // anew before it wakes behind the receiver.
    if (way !== 'wakes') {
      await page.plug(keyboard);
      await vi.advanceTimersByTimeAsync(5000);
      controls.unplug(keyboard);
      await vi.advanceTimersByTimeAsync(10_000);
      page.store.恢复出厂设置();
    }
    const board = simulator.keyboard(keyboard);
    // Changed behind the page's back as a marker: the value has to be 8 again once the reset has
    // arrived.
    board.settings.debounce = 3;
    controls.sleep(keyboard, false);
    await vi.advanceTimersByTimeAsync(30_000);
    expect(board.settings.debounce).toBe(8);
  },
);

it('a reset by hand concerns the device that reports it, in use or not', async () => {
  const other = await page.plug('keyboard');
  page.remap('KeyA', 'KeyB');
  const record = await page.plug(name);
  page.store.setCurrentDeviceIdAddr(9999, record.deviceType.devAddr ?? '');
  page.remap('KeyA', 'KeyB');
  await page.runPass();
  controls.reset('keyboard');
  // Time for the report to arrive, but no pass yet: the record in use must not have been marked
  // for a reset.
  await vi.advanceTimersByTimeAsync(500);
  expect(record.恢复默认状态事件).toBe('none_调用结束');
  await page.runPass();
  expect([other, record].map((one) => page.shownKeys(one).base)).toEqual([{}, { '4/0': '0 5 0 0' }]);
});

describe('two equal keyboards', () => {
  // Two keyboards of the same model can't be told apart by their reports. `use` makes one of them
  // current, as the user would, and runs a pass.
  const plugBoth = async () => {
    const left = await page.plug('left', name);
    const right = await page.plug('right', name);
    const use = async (record: typeof left) => {
      const { id = 0, devAddr = '' } = record.deviceType;
      await page.store.handleSwitchDevice(deviceKey(id, devAddr));
      await page.runPass();
    };
    return { left, right, use };
  };

  it('each get their own changes, also the same ones, and show them', async () => {
    const { left, right, use } = await plugBoth();
    page.remap('KeyA', 'KeyB');
    page.setTravel('KeyC', 1.2);
    // The left keyboard's changes are unwritten when the right one becomes current. They must
    // still reach the left one, and not the right.
    await use(right);
    expect(page.shownKeys(right).base).toEqual({});
    // The same change as on the left: it must not be skipped as a duplicate. A travel of 1.2 is
    // 120 in the keyboard.
    page.setTravel('KeyC', 1.2);
    page.remap('KeyD', 'KeyB');
    await page.runPass();
    expect([travelOf('left', 'KeyC'), travelOf('right', 'KeyC')]).toEqual([120, 120]);
    expect([cellOf('left', 'KeyA'), cellOf('right', 'KeyA')]).toEqual([
      [0, 5, 0, 0],
      [0, 0, 4, 0],
    ]);
    await use(left);
    expect(page.shownKeys(left).base).toEqual({ '4/0': '0 5 0 0' });
  });

  it('one resets itself: the other keeps its keys', async () => {
    const { left, right, use } = await plugBoth();
    page.remap('KeyA', 'KeyB');
    await use(right);
    page.remap('KeyC', 'KeyB');
    await page.runPass();
    // The report may come from either keyboard, so both are read again instead of being reset. The
    // left one then shows no changes, and the right one keeps its remapped KeyC.
    controls.reset('left');
    // Outlasts the 2000 ms pause that the report starts for both keyboards.
    await vi.advanceTimersByTimeAsync(3000);
    await page.runPass(2);
    expect([resetCommands('left'), resetCommands('right')]).toEqual([0, 0]);
    expect([left, right].map((record) => page.shownKeys(record).base)).toEqual([{}, { '6/0': '0 5 0 0' }]);
    expect([left, right].map((record) => record.恢复默认状态事件)).toEqual([
      'none_调用结束',
      'none_调用结束',
    ]);
  });
});
