/*
 * Drives the screen tasks against simulated devices. A test plugs devices in, places requests in
 * the store, runs passes, and compares what the simulated screen or the device's log received with
 * the record and the toasts. One simulated page serves all tests, and `told` empties its toasts,
 * so an expectation covers just the messages since the previous call.
 */
import '#tests/support/simulatedHid';

import { beforeEach, describe, expect, it, vi } from 'vitest';
import { deviceManager } from '#devices/deviceManager';
import { DJ } from '#devices/dj';
import { iotManager } from '#services/iot/iotManager';
import { systemInfoMonitor } from '#services/system/systemInfo';
import { requestScreen, requestScreenWrite, startSystemInfoSync } from '#store/screen/requests';
import { bitmapOf, type Painter, patch, pixelsOf } from '#tests/support/screens';
import { controls, fastForwardUntil, simulatedPage, simulator } from '#tests/support/simulatedPage';
import { SystemReadings } from './systemReadings';

/** Test pictures. Their names replace data URLs, which only browsers can decode. */
const pictures: Record<string, Painter> = vi.hoisted(() => ({}));
// Filled here because the hoisted initialiser runs before `patch` is imported. The patches overlap
// in one pixel: `left` covers columns 2 to 5 and rows 3 to 4, `right` columns 5 to 6 and rows 1 to
// 3.
Object.assign(pictures, { left: patch(2, 3, 4, 2), right: patch(5, 1, 2, 3), black: () => 0 });

vi.mock('#keys/image', async (original) => ({
  ...(await original<object>()),
  base64ToCImageData: async (name: string, w: number, h: number) => bitmapOf(w, h, pictures[name]!),
}));

const page = simulatedPage();
const told = () => page.toasts.splice(0).map(({ type, message }) => `${type}: ${[message].flat().join('')}`);

const KEYBOARD = 'magneticKeyboard';
const noDevices = { keyboard: undefined, mouse: undefined };

describe('pictures', { timeout: 30_000 }, () => {
  it.each([
    [KEYBOARD, {}],
    ['yc500Keyboard', {}],
    ['receiver', noDevices],
    ['ch585Receiver', noDevices],
  ])('reach the screen of a %s pixel for pixel', async (kind, options) => {
    const record = await page.plug(kind, kind, options);
    // Clear the message that the receiver has no paired devices.
    told();
    const { w, h } = record.屏幕设置.屏幕尺寸;
    const screen = simulator.screen(kind);
    const write = async (...names: string[]) => {
      requestScreenWrite(page.store, names, 40);
      await page.runPass();
      expect(told()).toEqual(['success: 写入成功']);
    };

    await write('left', 'right');
    // The box shared by both pictures: left min(2, 5) = 2, top min(3, 1) = 1, right max(2 + 4, 5 +
    // 2) = 7, bottom max(3 + 2, 1 + 3) = 5.
    expect(screen.announced).toMatchObject({ frames: 2, delay: 40, box: [2, 1, 7, 5] });
    expect([0, 1].map((frame) => screen.pixels(w, h, frame))).toEqual(
      ['left', 'right'].map((name) => pixelsOf(w, h, pictures[name]!)),
    );

    record.屏幕设置.layer = 3;
    await write('black');
    expect(screen.announced).toMatchObject({ frames: 1, delay: 0 });
    // Compares the whole map, so frames 0 and 1 of the animation must be gone. The still picture
    // is stored under its layer, 3, with two bytes per pixel.
    expect([...screen.frames]).toEqual([[3, new Uint8Array(2 * w * h)]]);
  });

  it('go out while light sync is paused', async () => {
    await page.plug(KEYBOARD);
    await page.runPass();
    const { frames } = simulator.screen(KEYBOARD);
    frames.clear();
    const framesAt: number[] = [];
    // Notes how many frames have arrived at the time of the call. The expected [0, 2] means that
    // the light stops before the first frame and resumes after the last.
    const note = async () => void framesAt.push(frames.size);
    page.lightSync.stopLight.mockImplementation(note);
    page.lightSync.resumeLightSync.mockImplementation(note);
    requestScreenWrite(page.store, ['left', 'right'], 40);
    await page.runPass();
    expect(framesAt).toEqual([0, 2]);
  });

  // `hinder` runs between the request and the pass. An empty list ends with its own text, the
  // other cases with the general one for pictures.
  it.each<[string, string[], string, (record: DJ) => void]>([
    ['a screen that stays busy', ['left'], '静态图传输失败', () => controls.hinderScreen(KEYBOARD, 11)],
    ['a picture that can not be decoded', ['left', 'junk'], '静态图传输失败', () => {}],
    ['no picture', [], '图片数据为空', () => {}],
    [
      'a single-colour screen',
      ['left', 'right'],
      '静态图传输失败',
      ({ 屏幕设置 }) => (屏幕设置.屏幕尺寸.rgb = 'single'),
    ],
  ])('fail for %s, which has no bearing on the next request', async (_, names, errMsg, hinder) => {
    vi.spyOn(console, 'warn').mockImplementation(() => {});
    const record = await page.plug(KEYBOARD);
    requestScreenWrite(page.store, names, 40);
    hinder(record);
    await page.runPass();
    expect(record.屏幕设置.state.errMsg).toBe(errMsg);
    expect(controls.log(KEYBOARD).some(({ bytes }) => bytes[0] === 37)).toBe(false);
    requestScreen(page.store, '同步时间事件');
    await page.runPass();
    expect(told()).toEqual(['error: 写入失败', 'success: 同步时间成功']);
  });

  it('fail when the keyboard is reset by hand in the middle', async () => {
    const { 屏幕设置 } = await page.plug(KEYBOARD);
    requestScreenWrite(page.store, ['black'], 0);
    // Not awaited, so that the reset can happen after the first part has been sent but before the
    // pass ends.
    const pass = page.runPass();
    await fastForwardUntil(() => 屏幕设置.state.progress > 0);
    controls.reset(KEYBOARD);
    await pass;
    expect(told()).toEqual(['error: 写入失败']);
  });
});

// One failed send and one pass are enough for the error: unlike changed settings, requests aren't
// retried.
it.each([
  ['同步时间事件', '同步时间失败'],
  ['中英切换开关事件', '切换语言失败'],
  ['清除屏幕事件', '清除屏幕失败'],
] as const)('a refused %s is told as a failure', async (request, text) => {
  await page.plug(KEYBOARD);
  requestScreen(page.store, request);
  controls.failSends(KEYBOARD, 1);
  await page.runPass();
  expect([told(), page.store.screenSettingsDemo.mask]).toEqual([[`error: ${text}`], false]);
});

it('a time that a Bluetooth keyboard has slept through is told of as a failure', async () => {
  await page.plug('bluetoothKeyboard');
  // Changes the simulated device only. If the record were marked as asleep, `isWriteBlocked` would
  // hold the request back, and no failure would be told.
  simulator.keyboard('bluetoothKeyboard').asleep = true;
  requestScreen(page.store, '同步时间事件');
  await page.runPass();
  expect(told()).toEqual(['error: 同步时间失败']);
});

describe('the erase of a keyboard', () => {
  async function erasing(eraseTime: number) {
    const record = await page.plug(KEYBOARD);
    await page.plug('keyboard');
    controls.hinderScreen(KEYBOARD, 0, eraseTime);
    requestScreen(page.store, '清除屏幕事件');
    await page.runPass();
    return record.屏幕设置;
  }

  it('ends on its own report alone, and a write waits for that', async () => {
    const screen = await erasing(60_000);
    // Comes from the other keyboard, so the task must ignore it: it compares the event's
    // `uniqueKey` with its own.
    controls.emit('keyboard', [0x2c, 0, 0]);
    requestScreenWrite(page.store, ['left'], 0);
    await vi.advanceTimersByTimeAsync(58_000);
    await page.runPass();
    // After 58 s, the estimate is about 58 / 55 = 1.05. The write is still pending, because the
    // erase timer is set until the report at 60 s.
    expect(screen.state.progress).toBeGreaterThan(1);
    expect([screen.写入事件, told()]).toEqual(['start_开始调用', []]);
    await vi.advanceTimersByTimeAsync(3000);
    await page.runPass();
    expect([told(), simulator.screen(KEYBOARD).frames.size]).toEqual([['success: 清除屏幕成功'], 1]);
  });

  it.each([
    ['after three minutes', () => vi.advanceTimersByTimeAsync(180_000)],
    ['when the keyboard leaves', () => controls.unplug(KEYBOARD)],
  ])('fails %s', async (_, happen) => {
    const screen = await erasing(600_000);
    await happen();
    // The limit is checked every 550 ms, so it's first noticed at tick 328, 180,400 ms after the
    // start. That can be later than the three minutes waited above.
    await fastForwardUntil(() => screen.清除屏幕事件 === 'none_调用结束', 1000);
    expect([told(), page.store.state_screenSettingsPage.eventType]).toEqual([['error: 清除屏幕失败'], null]);
  });
});

describe('system readings', () => {
  beforeEach(() => {
    vi.spyOn(systemInfoMonitor, 'getSystemInfo').mockResolvedValue();
    vi.spyOn(iotManager, 'stopService').mockResolvedValue(true);
    // The start takes 5 s and then yields 77 as the process id. Passes go on meanwhile, so a
    // second start would be noticed.
    vi.spyOn(iotManager, 'startService').mockImplementation(
      () => new Promise((resolve) => setTimeout(resolve, 5000, 77)),
    );
  });

  async function reading(...names: string[]) {
    const records: DJ[] = [];
    for (const name of names) records.push(await page.plug(name));
    vi.spyOn(deviceManager, 'getIOTSwitch').mockResolvedValue(true);
    page.store.isUseIotSDK = true;
    for (const record of records) startSystemInfoSync(page.store, record);
    page.run();
    await vi.advanceTimersByTimeAsync(13_500);
    return records;
  }

  /** Whether the readings are still on after the computer has slept, which reloads the page. */
  async function isOnAfterWaking(last: DJ) {
    const dev = page.keyboard(last);
    const record = new DJ({ isOnline: true, name: KEYBOARD, deviceType: dev.deviceType });
    // A new instance has no saved choice yet, so its first check takes the choice from session
    // storage. The record has the same `deviceType`, and therefore the same key.
    const readings = new SystemReadings(dev, record);
    await readings.check();
    // Without this, the extra instance would remain a user of the service, and the process
    // wouldn't stop with the real keyboard's readings.
    readings.release();
    return record.屏幕设置.是否开启系统信息同步;
  }

  it('come every three seconds from one process, which goes with the last keyboard', async () => {
    await reading(KEYBOARD, 'keyboard');
    // Five uploads fit into 13.5 s, at about 0, 3, 6, 9 and 12 s. The first ones don't wait for
    // the service, whose start takes 5 s.
    expect(controls.log(KEYBOARD).filter(({ bytes }) => bytes[0] === 34)).toHaveLength(5);
    expect(iotManager.startService).toHaveBeenCalledOnce();
    for (const [name, stops] of [
      [KEYBOARD, []],
      ['keyboard', [[77]]],
    ] as const) {
      controls.unplug(name);
      await vi.advanceTimersByTimeAsync(3000);
      // The calls add up over the loop: none while the second keyboard still needs the process,
      // then one with its id.
      expect(vi.mocked(iotManager.stopService).mock.calls).toEqual(stops);
    }
  });

  it('come from a service that runs already and refuses to be started', async () => {
    // Without an id, no process is remembered, but the readings have to be sent all the same.
    vi.mocked(iotManager.startService).mockResolvedValue(undefined);
    await reading(KEYBOARD);
    expect(controls.log(KEYBOARD).some(({ bytes }) => bytes[0] === 34)).toBe(true);
  });

  it('need the local services, which are offered in their place', async () => {
    const record = await page.plug(KEYBOARD);
    startSystemInfoSync(page.store, record);
    expect([page.store.showIotRequiredPrompt, record.屏幕设置.是否开启系统信息同步]).toEqual([true, false]);
  });

  it('go on after the computer has slept, and stop for a light that follows the music', async () => {
    const [record] = await reading(KEYBOARD);
    expect(await isOnAfterWaking(record!)).toBe(true);
    record!.light.lightType = 'LightMusicFollow2';
    // Leaves time for more than one pass. `check` saves the choice before it tests the light, so
    // one pass switches the readings off and a later one removes the stored entry.
    await vi.advanceTimersByTimeAsync(3000);
    startSystemInfoSync(page.store, record!);
    expect(told().slice(1)).toEqual(['info: 系统信息已停止上传', 'error: 当前灯效模式不支持系统信息同步']);
    expect(iotManager.stopService).toHaveBeenCalledOnce();
    expect(await isOnAfterWaking(record!)).toBe(false);
  });
});
