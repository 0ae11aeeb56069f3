/*
 * Checks how report bytes become event words, and when those words reach `vendorEventBus`. The
 * table feeds payloads without the header byte straight to the classifier, while the burst test
 * sends whole reports through a reporter and listens on the bus. Timers are faked, so the 300 ms
 * wait passes only when a test advances the clock.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { vendorEventBus } from './buses';
import type { VendorEvent } from './types';
import { classifyVendorReport, VendorReporter } from './vendorEvents';

it.each([
  [[0x0f, 1, 0], '开始'],
  [[0x0f, 0, 0], '停止'],
  [[0x0f, 2, 0], undefined],
  [[0x1b, 0x2c, 1], '磁轴行程'],
  [[0x80, 0, 0], '麦克风'],
  [[0x0d, 0, 0], '重置'],
  [[0x0d, 0, 1], undefined],
  [[0x13, 0, 0], '切睡眠'],
  [[0x2c, 0, 0], '清屏完成'],
  [[0x2f, 1, 0], '音频调整'],
  [[0x07, 3, 9], '切灯效'],
  [[0x08], '切侧灯效'],
  [[0x0c, 3, 0], '切换DPI'],
  [[0x0c, 3, 1], undefined],
  [[0x02, 4, 0], '切换回报率'],
  [[0x01, 2, 5], '切配置'],
  [[0x03, 5, 8], '切fn配置'],
  [[0x03, 1, 9], '省电模式'],
  [[0x03, 0, 9], '常规模式'],
  [[0x03, 2, 0], '切MAC'],
  [[0x03, 0, 2], '切WIN'],
  [[0x03, 0, 5], undefined],
  [[0x03], undefined],
  [[0x1d, 0, 0], '切换磁轴模式'],
  [[0x55, 0, 0], undefined],
])('%o means %s', (payload, word) => {
  expect(classifyVendorReport(payload)).toBe(word);
});

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

it('tells each word of a burst once, when the device is calm, and live travel at once', () => {
  const words: string[] = [];
  const note = ({ type, uniqueKey }: VendorEvent) => words.push(`${type} ${uniqueKey}`);
  vendorEventBus.subscribe(note);
  const reporter = new VendorReporter({ UNIQUE_KEY: 'a' });
  reporter.report(Uint8Array.of(0, 0x04, 1, 0));
  reporter.report(Uint8Array.of(0, 0x04, 2, 0));
  vi.advanceTimersByTime(100);
  reporter.report(Uint8Array.of(0, 0x01, 1, 0));
  reporter.report(Uint8Array.of(0, 0x1b, 1, 0));
  // The report at 100 ms restarted the 300 ms wait, so the burst ends at 400 ms. This stops at
  // 399, one millisecond too early.
  vi.advanceTimersByTime(299);
  expect(words).toEqual(['开始 a', '开始 a', '开始 a', '磁轴行程 a']);
  vi.advanceTimersByTime(1);
  expect(words.slice(4)).toEqual(['切灯效 a', '切配置 a']);
  // The start is published at once, but stopping cancels the timer that would have published the
  // light word.
  reporter.report(Uint8Array.of(0, 0x04, 1, 0));
  reporter.stop();
  vi.advanceTimersByTime(1000);
  expect(words.slice(6)).toEqual(['开始 a']);
  vendorEventBus.unsubscribe(note);
});
