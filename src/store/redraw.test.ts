/*
 * Checks how often views redraw: first the rate that redrawRate derives from the store, then the
 * frames that onEveryFrame really requests. The ticker tests replace the animation frame functions
 * with timers on a fake clock, so advancing that clock plays the display. Each of them must
 * install its display before subscribing, and stop its subscriptions before expecting that no
 * timer is left.
 */
import { afterAll, afterEach, beforeAll, expect, it, vi } from 'vitest';
import type { DJ } from '#devices/dj';
import { keyboardFixture } from '#tests/support/testStore';
import { onEveryFrame, requestRerender } from './frameTicker';
import { enqueueKeyChange } from './keyData/pendingChanges';
import { redrawRate } from './redraw';

it.each<[string, number, (record: DJ) => void]>([
  ['nothing', 60, () => {}],
  ['a waiting key change', 1, (record) => enqueueKeyChange(record, '改键', ['KeyA'])],
  ['a layer switch that is only asked for', 60, (record) => (record.按键层切换事件 = 'start_开始调用')],
  ['a running layer switch', 1, (record) => (record.按键层切换事件 = 'ing_调用中')],
  ['the calibration page', 1, (record) => (record.磁轴.磁轴按键校准页面是否开启 = true)],
])('%s gives %i redraws per second', (_name, rate, begin) => {
  const { store, record } = keyboardFixture();
  begin(record);
  expect([redrawRate(store, false), redrawRate(store, true)]).toEqual([rate, 60]);
  // The first whole number above the idle limit of 3, so even the cases at 60 drop to 1.
  store.mouseIdleDuration = 4;
  expect(redrawRate(store, false)).toBe(1);
});

/** Simulates a display with a frame every `frameTime` milliseconds, and counts the requested frames. */
function display(frameTime: number) {
  const shown = { frames: 0 };
  // Frames fall on multiples of frameTime, as on a real display: at 20 ms with a 16 ms frame, the
  // wait is 16 - 4 = 12 ms.
  vi.stubGlobal('requestAnimationFrame', (draw: FrameRequestCallback) =>
    setTimeout(
      () => {
        shown.frames++;
        draw(performance.now());
      },
      frameTime - (performance.now() % frameTime),
    ),
  );
  vi.stubGlobal('cancelAnimationFrame', clearTimeout);
  return shown;
}

// Use the same fake clock for all tests: `frameTicker` remembers the time of the last frame, so time must not go back.
beforeAll(() => void vi.useFakeTimers());
afterAll(() => void vi.useRealTimers());
afterEach(() => void vi.unstubAllGlobals());

it.each([20, 16, 8])('draws at its rate on a display with a frame every %d ms', (frameTime) => {
  display(frameTime);
  const drawn = { hurried: 0, slow: 0 };
  const stops = [
    onEveryFrame(
      () => drawn.hurried++,
      () => true,
    ),
    onEveryFrame((isFull) => isFull && drawn.slow++),
  ];
  vi.advanceTimersByTime(5010);
  for (const stop of stops) stop();
  // Draws are capped at one per 16 ms: the 8 ms display gives 62.5 per second, not 125, while the
  // 20 ms one gives 50.
  expect(drawn.hurried / 5).toBeCloseTo(1000 / Math.max(16, frameTime), 0);
  expect(drawn.slow).toBeGreaterThanOrEqual(5);
  expect(drawn.slow).toBeLessThanOrEqual(6);
  expect(vi.getTimerCount()).toBe(0);
});

it('asks for one frame a second at rest, and for the next one when a device has done something', () => {
  const shown = display(16);
  const { record } = keyboardFixture();
  let isHurried = false;
  let drawn = 0;
  const stop = onEveryFrame(
    (isFull) => isFull && drawn++,
    () => isHurried,
  );
  vi.advanceTimersByTime(10_010);
  expect([shown.frames, drawn]).toEqual([10, 10]);

  record.恢复默认状态事件 = 'ing_调用中';
  // The next frame is at most 16 ms away, so 17 ms contain it.
  vi.advanceTimersByTime(17);
  expect([shown.frames, drawn]).toEqual([11, 11]);

  isHurried = true;
  // At rest the next frame can be a second away, so the changed flag alone would go unnoticed
  // until then.
  requestRerender();
  vi.advanceTimersByTime(500);
  // 500 ms hold about 31 frames, on top of the 11 before.
  expect(shown.frames).toBeGreaterThan(35);
  stop();
  expect(vi.getTimerCount()).toBe(0);
});
