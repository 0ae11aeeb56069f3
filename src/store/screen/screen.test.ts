import { beforeAll, describe, expect, it } from 'vitest';
import { loadLanguagePack } from '#i18n/loader';
import { keyboardFixture } from '#tests/support/testStore';
import { listenToMessages } from '#tests/support/works';
import { boardSizeFor } from './boardSize';
import { FrameHistory } from './history';
import { importedDelay, toBlackAndWhite } from './pictureFiles';
import { requestScreenWrite } from './requests';
import { breakLines } from './watermark';

it.each([
  [{ w: 160, h: 80 }, [2, 0, 1]],
  [{ w: 240, h: 135 }, [1, 0, 1]],
  [{ w: 320, h: 240, size: 0.8 }, [1, 0, 0.8]],
  [{ w: 65, h: 7, size: 0.5 }, [14, 1, 1]],
])('the cells of a screen of %j', (size, geometry) => {
  const { pxSize, space, displayScale } = boardSizeFor({ size, mode: '16' });
  expect([pxSize, space, displayScale]).toEqual(geometry);
});

describe('the history', () => {
  const undoAll = (history: FrameHistory<number>, frame: number): number[] => {
    const step = history.step('undo', frame, -1);
    return step === undefined ? [] : [step, ...undoAll(history, frame)];
  };

  it('keeps ten steps of each frame, and a new step drops only its frame’s redo', () => {
    const history = new FrameHistory<number>();
    history.add(1, 100);
    for (let step = 0; step <= 10; step++) history.add(0, step);
    expect(undoAll(history, 0)).toEqual([10, 9, 8, 7, 6, 5, 4, 3, 2, 1]);
    expect(history.step('undo', 1, 101)).toBe(100);
    history.add(0, 50);
    expect([history.step('redo', 0, 51), history.step('redo', 1, 100)]).toEqual([undefined, 101]);
  });

  it('moves with its frame', () => {
    const history = new FrameHistory<number>();
    for (const frame of [0, 1, 2]) history.add(frame, frame);
    history.removeFrame(0);
    history.insertFrame(1);
    expect([0, 1, 2].map((frame) => undoAll(history, frame))).toEqual([[1], [], [2]]);
  });
});

it('an import takes the mean of the capped delays, and 60 ms without any', () => {
  expect([importedDelay([100, 200, 300]), importedDelay([0, 0])]).toEqual([185, 60]);
});

it('grey 128 is the darkest that turns white', () => {
  const pixels = Uint8ClampedArray.of(128, 128, 128, 7, 128, 128, 127, 255);
  toBlackAndWhite(pixels);
  expect([...pixels]).toEqual([255, 255, 255, 7, 0, 0, 0, 255]);
});

it('a watermark breaks where a line would pass 160 pixels, but leaves none empty', () => {
  expect(breakLines('abcde', (line) => 80 * line.length)).toEqual(['ab', 'cd', 'e']);
  expect(breakLines('ab', () => 200)).toEqual(['a', 'b']);
});

describe('a write', () => {
  beforeAll(() => loadLanguagePack('cn').then(() => {}));
  const frames = (count: number) => Array<string>(count).fill('frame');
  const screen = { size: { w: 7, h: 7, memorySize: 2352 }, mode: '24' } as const;

  it.each([
    ['the most frames of a small memory', { id: 4072 }, 16, []],
    ['one more', { id: 4072 }, 17, ['error: 帧数超过最大限制(16)']],
    ['more frames than a byte counts', {}, 300, ['error: 帧数超过最大限制(255)']],
    [
      'a keyboard without its cable',
      { connect: 'bt' },
      1,
      [expect.stringMatching(/^info: +无线模式已关闭上传/)],
    ],
    ['a receiver on any connection', { type: 'dongle', connect: '24g' }, 2, []],
  ] as const)('of %s', (_, device, count, messages) => {
    const { store, record } = keyboardFixture([], { screen }, device);
    const told = listenToMessages();
    requestScreenWrite(store, frames(count), 50);
    expect(told()).toEqual(messages);
    expect(record.屏幕设置.写入事件).toBe(messages.length > 0 ? 'none_调用结束' : 'start_开始调用');
  });

  it('that is still open keeps its frames', () => {
    const { store, record } = keyboardFixture([], { screen });
    expect([2, 3].map((count) => requestScreenWrite(store, frames(count), 50))).toEqual([true, false]);
    expect(record.屏幕设置.needUploadPic).toHaveLength(2);
  });
});
