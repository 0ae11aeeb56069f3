import { afterEach, expect, it, vi } from 'vitest';
import type { DJ } from '#devices/dj';
import { keyboardFixture } from '#tests/support/testStore';
import { postKeyChange } from './keyData/pendingChanges';
import { redrawRate, startRedraws } from './redraw';

it.each<[string, number, (record: DJ) => void]>([
  ['nothing', 60, () => {}],
  ['a waiting key change', 1, (record) => postKeyChange(record, '改键', ['KeyA'])],
  ['a layer switch that is only asked for', 60, (record) => (record.按键层切换事件 = 'start_开始调用')],
  ['a running layer switch', 1, (record) => (record.按键层切换事件 = 'ing_调用中')],
  ['the calibration page', 1, (record) => (record.磁轴.磁轴按键校准页面是否开启 = true)],
])('%s gives %i redraws per second', (_name, rate, begin) => {
  const { store, record } = keyboardFixture();
  begin(record);
  expect([redrawRate(store, false), redrawRate(store, true)]).toEqual([rate, 60]);
  store.mouseIdleDuration = 4;
  expect(redrawRate(store, false)).toBe(1);
});

afterEach(() => vi.unstubAllGlobals());

it('redraws at the rate until it is stopped, whatever the display does', () => {
  const frames = new Map<number, FrameRequestCallback>();
  let next = 0;
  vi.stubGlobal('requestAnimationFrame', (callback: FrameRequestCallback) => {
    frames.set(++next, callback);
    return next;
  });
  vi.stubGlobal('cancelAnimationFrame', (id: number) => frames.delete(id));
  const redrawsIn = (rate: number, frameTime: number, seconds: number, isDue?: () => boolean) => {
    let count = 0;
    const stop = startRedraws(rate, () => count++, isDue);
    for (let time = 1000; time <= 1000 + seconds * 1000; time += frameTime) {
      const [[id, callback]] = [...frames] as [[number, FrameRequestCallback]];
      frames.delete(id);
      callback(time);
    }
    stop();
    expect(frames.size).toBe(0);
    return count;
  };
  expect(redrawsIn(60, 16.6, 2)).toBe(120);
  expect(redrawsIn(60, 8.3, 2)).toBe(120);
  expect(redrawsIn(1, 16.6, 5.2)).toBe(5);
  expect(redrawsIn(1, 100, 0.5, () => true)).toBe(6);
});
