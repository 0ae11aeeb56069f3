/*
 * Checks the drawing board, its undo history and the conversions around it, from the cell geometry
 * of a screen to the frames that a write hands to the device. The board tests run on a fake canvas
 * and represent pictures by short strings, so a list of frames can be compared as text. History
 * and conversions are called directly with plain values. The write tests go through a fixture
 * store and read back the messages shown and the device's request fields.
 */
import { afterAll, beforeAll, describe, expect, it, vi } from 'vitest';
import type { ShownDeviceRecord } from '#devices/types';
import { loadLanguagePack } from '#i18n/loader';
import { keyboardFixture } from '#tests/support/testStore';
import { listenToMessages } from '#tests/support/works';
import { boardSizeFor } from './boardSize';
import { DrawingBoard } from './drawingBoard';
import { FrameHistory } from './history';
import { importedDelay, toBlackAndWhite } from './pictureFiles';
import { requestScreenWrite } from './requests';
import { breakLines } from './watermark';

// Each row pairs a screen size with the expected `pxSize`, `space` and `displayScale`, in this
// order.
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
  // Drains a frame's undo steps, newest first, until `step` returns undefined. Each call hands in
  // -1 as the frame's present state, which becomes what a redo would return.
  const undoAll = (history: FrameHistory<number>, frame: number): number[] => {
    const step = history.step('undo', frame, -1);
    return step === undefined ? [] : [step, ...undoAll(history, frame)];
  };

  it('keeps ten steps of each frame, and a new step drops only its frame’s redo', () => {
    const history = new FrameHistory<number>();
    history.add(1, 100);
    // Eleven steps go in, 0 to 10, so the oldest one, 0, must drop out.
    for (let step = 0; step <= 10; step++) history.add(0, step);
    expect(undoAll(history, 0)).toEqual([10, 9, 8, 7, 6, 5, 4, 3, 2, 1]);
    expect(history.step('undo', 1, 101)).toBe(100);
    // Frame 0 has redo steps from `undoAll`, which this new step must discard. Frame 1 must still
    // redo to 101, the state handed in at its undo.
    history.add(0, 50);
    expect([history.step('redo', 0, 51), history.step('redo', 1, 100)]).toEqual([undefined, 101]);
  });

  it('moves with its frame', () => {
    const history = new FrameHistory<number>();
    // Each frame stores its own number as its step, so the result shows where the step went: that
    // of frame 1 must turn up at index 2.
    for (const frame of [0, 1]) history.add(frame, frame);
    history.insertFrame(1);
    expect([0, 1, 2].map((frame) => undoAll(history, frame))).toEqual([[0], [], [1]]);
  });
});

describe('the board', () => {
  // These tests draw only black frames, so the fake canvas always returns 'black'.
  beforeAll(() => void vi.stubGlobal('document', { createElement: () => surface }));
  afterAll(() => void vi.unstubAllGlobals());
  // The stub above may refer to this constant early, because `createElement` runs only after the
  // whole block is set up. A board method that needs more of the canvas than these members would
  // throw here.
  const surface = { getContext: () => ({ fillRect() {} }), toDataURL: () => 'black' };
  const screenOf = (w: number, h: number) => ({ other: { screen: { size: { w, h }, mode: '16' } } });

  function openBoard() {
    const board = new DrawingBoard();
    const fitTo = (device: object) => board.fitTo(device as ShownDeviceRecord);
    fitTo(screenOf(160, 80));
    return { board, fitTo, shown: () => [board.totalFrames.join(' '), board.openedWorkId] };
  }

  it('gives back whole lists of frames, but no stored work that has left it', async () => {
    const { board, shown } = openBoard();
    await board.replaceFrames(['a', 'b'], 50, 'work');
    await board.replaceCurrentFrame('c');
    await board.reduceFrame();
    expect(shown()).toEqual(['b', 'work']);
    board.undo();
    expect(shown()).toEqual(['c b', 'work']);
    await board.replaceFrames(['x', 'y'], 70);
    await board.cleanAll();
    expect(shown()).toEqual(['black', undefined]);
    // Undo runs backwards through the clearing, the second import, the stroke and the first
    // import. The removed frame doesn't appear, as it was undone before the second import. The
    // fifth undo finds nothing left and changes nothing.
    for (const frames of ['x y', 'c b', 'a b', 'black', 'black']) {
      board.undo();
      expect(shown()[0]).toBe(frames);
    }
    expect([board.openedWorkId, board.frameDelay]).toEqual([undefined, 50]);
    // Four redos repeat those four changes and end at the cleared board.
    for (let step = 0; step < 4; step++) board.redo();
    expect(shown()).toEqual(['black', undefined]);
  });

  it.each(['clearCurrentFrame', 'reduceFrame', 'copyPrevious'] as const)(
    'leaves an opened work when %s takes the last of it',
    async (empty) => {
      const { board, shown } = openBoard();
      await board.replaceFrames(['a', 'b'], 50, 'work');
      await board.clearCurrentFrame();
      expect(shown()).toEqual(['black b', 'work']);
      await board.selectFrame(1);
      // Frame `b` is all that remains of the work, and it is now blanked, removed or overwritten
      // by the black frame before it.
      await board[empty]();
      expect(board.openedWorkId).toBeUndefined();
    },
  );

  it('gives an import back although a stroke was undone before it', async () => {
    const { board, shown } = openBoard();
    board.addFrame();
    await board.replaceCurrentFrame('a');
    board.undo();
    await board.selectFrame(0);
    await board.replaceFrames(['x', 'y'], 50);
    // This pair must move the import, not the stroke `a` that was undone earlier.
    board.undo();
    board.redo();
    expect(shown()[0]).toBe('x y');
  });

  it('takes back no list while a stroke on another frame would go with it', async () => {
    const { board, shown } = openBoard();
    await board.replaceFrames(['a', 'b'], 50);
    await board.replaceCurrentFrame('c');
    await board.selectFrame(1);
    // Frame 1 has no stroke of its own. Taking back the import instead would also lose `c` on
    // frame 0, so nothing may change.
    board.undo();
    expect(shown()[0]).toBe('c b');
  });

  it('keeps its frames for every device, until one with another screen size takes it', async () => {
    const { board, fitTo, shown } = openBoard();
    await board.replaceFrames(['a', 'b'], 50, 'work');
    // A device without a screen, or with one of the same size, leaves the board alone.
    for (const other of [{}, { other: {} }, screenOf(160, 80)]) fitTo(other);
    expect(shown()).toEqual(['a b', 'work']);
    fitTo(screenOf(128, 128));
    expect(shown()).toEqual(['black', undefined]);
    fitTo(screenOf(160, 80));
    expect(shown()).toEqual(['a b', 'work']);
    await board.cleanAll();
    // The undo steps must survive a change of size as well as the frames do.
    for (const width of [128, 160]) fitTo(screenOf(width, 80));
    board.undo();
    expect(shown()[0]).toBe('a b');
  });

  it('knows whether it has frames that are neither saved nor written', async () => {
    const { board, fitTo } = openBoard();
    // The steps build on each other. Kept frames add up: after `a`, keeping `b` settles the pair.
    // Black frames don't count as unsaved, but frames set aside for another screen size do, and
    // `keep` reaches them too.
    const steps: [() => unknown, boolean][] = [
      [() => {}, false],
      [() => board.replaceFrames(['a', 'b'], 50), true],
      [() => board.keep(['a']), true],
      [() => board.keep(['b']), false],
      [() => board.reduceFrame(), false],
      [() => board.replaceCurrentFrame('c'), true],
      [() => board.cleanAll(), false],
      [() => board.replaceFrames(['d', 'black'], 50), true],
      [() => fitTo(screenOf(128, 128)), true],
      [() => board.keep(['d']), false],
      [() => board.replaceCurrentFrame('e'), true],
      [() => board.keep(['e']), false],
      [() => fitTo(screenOf(160, 80)), false],
      [() => board.replaceCurrentFrame('f'), true],
      [() => fitTo(screenOf(128, 128)), true],
      [() => fitTo(screenOf(160, 80)), true],
      [() => board.undo(), false],
    ];
    for (const [step, isUnsaved] of steps) {
      await step();
      // The step's source text serves as the message, to identify the row that failed.
      expect(board.hasUnsavedFrames, `${step}`).toBe(isUnsaved);
    }
  });
});

it('an import takes the mean of the capped delays, and 60 ms without any', () => {
  // 300 is capped to 255, so the mean is 555 / 3 = 185.
  expect([importedDelay([100, 200, 300]), importedDelay([0, 0])]).toEqual([185, 60]);
});

it('grey 128 is the darkest that turns white', () => {
  // The second pixel's luma is 127,886 thousandths, just below 128,000. The alpha values 7 and 255
  // must stay as they are.
  const pixels = Uint8ClampedArray.of(128, 128, 128, 7, 128, 128, 127, 255);
  toBlackAndWhite(pixels);
  expect([...pixels]).toEqual([255, 255, 255, 7, 0, 0, 0, 255]);
});

it('a watermark breaks where a line would pass 160 pixels, but leaves none empty', () => {
  // Two letters measure exactly 160 and still fit. In the second case even one letter is too wide,
  // yet each line keeps one.
  expect(breakLines('abcde', (line) => 80 * line.length)).toEqual(['ab', 'cd', 'e']);
  expect(breakLines('ab', () => 200)).toEqual(['a', 'b']);
});

describe('a write', () => {
  beforeAll(() => loadLanguagePack('cn').then(() => {}));
  const frames = (count: number) => Array<string>(count).fill('frame');
  // For id 4072 this memory limits a write to 16 frames.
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
    // A refused write must leave the request idle, or later writes would be blocked.
    expect(record.屏幕设置.写入事件).toBe(messages.length > 0 ? 'none_调用结束' : 'start_开始调用');
  });

  // Long intervals are reached by repeating pictures: 2 at 2000 ms become 8 × 2 frames of 250 ms.
  // Five pictures fit into 16 frames only three times, which cuts the interval to 3 × 255 ms. 260
  // ms is within the tolerance, so nothing is repeated, and an interval of 0 still sends each
  // picture once.
  it.each([
    [1, 2000, [1, 2000]],
    [2, 2000, [16, 250]],
    [2, 300, [4, 150]],
    [2, 260, [2, 260]],
    [5, 2000, [15, 255]],
    [16, 0, [16, 0]],
  ])('of %i pictures for %i ms each sends %j frames and ms', (count, interval, sent) => {
    const { store, record } = keyboardFixture([], { screen }, { id: 4072 });
    requestScreenWrite(store, frames(count), interval);
    const { needUploadPic, frameDelay } = record.屏幕设置;
    expect([needUploadPic.length, frameDelay]).toEqual(sent);
  });

  it('that is still open keeps its frames', () => {
    const { store, record } = keyboardFixture([], { screen });
    // The second call stops at the open request, before it could replace the two frames that are
    // being sent.
    for (const count of [2, 3]) requestScreenWrite(store, frames(count), 50);
    expect(record.屏幕设置.needUploadPic).toHaveLength(2);
  });
});
