/*
 * Runs short programs through `runCanvasProgram` with `drawFrames` as the painter, so they execute
 * directly in the test, without an iframe or worker. The tests compare key colours, logs and error
 * texts. The last one alters a real result to check what the validation of replies accepts.
 */
import { describe, expect, it } from 'vitest';
import { canvasRequest } from '#tests/support/ai';
import { checkedCanvasFrame, checkedResult } from './checkedResult';
import { drawFrames } from './drawFrames';
import { runCanvasProgram } from './runCanvasProgram';
import type { CanvasRequest } from './types';

/**
 * Throws the program's error, so that a test expecting success shows why it failed. Tests of
 * failures call `runCanvasProgram` themselves.
 */
async function drawn(program: string, fields?: Partial<CanvasRequest>) {
  const result = await runCanvasProgram(drawFrames, canvasRequest(program, fields));
  if (!result.success) throw new Error(result.error);
  return result;
}

describe('a program', () => {
  it('draws frames, which become colours of keys', async () => {
    // The delay 0.6 is rounded to 1 and '255' becomes a number. Without a paint function, the
    // first frame keeps the default colour. `clear` drops the bits above the lowest 24, so
    // 0x7f00ff00 is plain green, and the loop then paints the area of the first key red.
    const { mode, frames } = await drawn(
      `emitFrame(0.6);
      emitFrame('255', function ({ clear, setPixel }) {
        clear(0x7f00ff00);
        for (let at = 0; at < 4; at++) setPixel(at % 2, at >> 1, 0xff0000);
      });`,
      { defaultColor: 0x123456 },
    );
    const colours = frames.map(({ delay, allKey }) => [delay, ...allKey.map(({ rgb }) => rgb)]);
    expect(colours).toEqual([
      [1, 0x123456, 0x123456],
      [255, 0xff0000, 0x00ff00],
    ]);
    // A single frame is static, whatever mode was requested.
    expect([mode, (await drawn('emitFrame(1)')).mode]).toEqual(['dynamic', 'static']);
  });

  it('may go on reading and painting a frame that it has emitted', async () => {
    // The second frame gets 7 * 2 = 14. The late painting marks the first frame as changed, so it
    // is sent again with its old index when the program ends, and replaces the copy sent before.
    const { frames } = await drawn(`let first;
      emitFrame(1, (c) => (first = c).clear(7));
      emitFrame(1, (c) => c.clear(first.getPixel(0, 0) * 2));
      for (let at = 0; at < 4; at++) first.setPixel(at % 2, at >> 1, 9);`);
    expect(frames.flatMap(({ allKey }) => allKey.map(({ rgb }) => rgb))).toEqual([9, 7, 14, 14]);
  });

  // Coordinates are rounded, then held within the canvas, and mixing factors are held between 0
  // and 1. For 0.25, red is 255 * 0.75 = 191 (0xbf), green 255 * 0.25 = 64 (0x40) and blue 16 + 4
  // = 20 (0x14). Text that is no number clears to black, whereas `setPixel` throws an error for
  // it.
  it.each([
    ['c.setPixel(4, 0, 7), c.getPixel(3, 0)', 7],
    ['c.setPixel(-5, 1, 7), c.getPixel(0, 1)', 7],
    ['c.setPixel(2.5, 9, 7), c.getPixel(3, 1)', 7],
    ['c.setPixel(0, 0, 0xff0000, 0.5), c.getPixel(0, 0)', 0x800000],
    ['c.clear(9), c.clear("red"), c.getPixel(1, 1)', 0],
    ['rgb(1e9) + rgb(-4) + rgb("1.5")', 0xffffff + 2],
    ['mixColor(0xff0010, 0x00ff20, 0.25)', 0xbf4014],
    ['c.mixColor(1, 2, 7)', 2],
  ])('finds that %s is %i', async (expression, value) => {
    // The inner parentheses make the comma list one argument, so `log` gets its last value.
    expect((await drawn(`emitFrame(1, (c) => log((${expression})))`)).logs).toEqual([`${value}`]);
  });

  // Values that aren't finite fall back to 6 rows or to 34 pixels per cell: 21 * 34 = 714 and 6 *
  // 34 = 204. The 9 million pixels of 3000 × 3000 exceed the limit of 4 million, so both sides
  // shrink by sqrt(4 / 9) to 2000.
  it.each([
    [{ rows: Number.NaN, columns: 21.4, renderWidth: Number.NaN, renderHeight: Infinity }, '6,21,714,204'],
    [{ rows: 0, columns: 100, renderWidth: 3000, renderHeight: 3000 }, '1,64,2000,2000'],
  ])('is given a size within the limits', async (size, seen) => {
    expect((await drawn('log([rows, columns, width, api.renderHeight]); emitFrame(1)', size)).logs).toEqual([
      seen,
    ]);
  });

  const banned = '检测到不允许的语法或全局能力: ';
  // Banned words count even in comments, and the first pattern in the list is reported: `window`
  // comes before `eval`. Whole words are matched, so `prefetched` passes. There, the program
  // catches the error of `rgb()`, and the failed frame isn't counted.
  it.each([
    [' \n', 'LLM 没有返回可执行代码'],
    ['emitFrame(1)'.padEnd(16_001), 'LLM 返回的代码过长，已拒绝执行'],
    ['eval; // Window', `${banned}/\\bwindow\\b/i`],
    ['Function', `${banned}/\\bFunction\\b/`],
    ['FOR ( ; ; ) {}', `${banned}/\\bfor\\s*\\(\\s*;\\s*;\\s*\\)/i`],
    ['const width = 1', "Identifier 'width' has already been declared"],
    ['undeclared = 1', 'undeclared is not defined'],
    ['emitFrame(1); throw 5', '5'],
    ['throw Object.create(null)', 'object'],
    ['emitFrame()', '帧延迟无效'],
    ['emitFrame(0.4)', '帧延迟必须在 1-255 cs 范围内'],
    ['emitFrame(255.5)', '帧延迟必须在 1-255 cs 范围内'],
    ['emitFrame(1, (c) => c.setPixel(0, 0, "red"))', '颜色值无效'],
    ['let prefetched; try { emitFrame(1, () => rgb()) } catch {}', '代码执行完成，但没有生成任何 Canvas 帧'],
    ['for (let i = 0; i < 300; i++) emitFrame(1)', '帧数超过限制: 300/255'],
  ])('fails as case %#', async (program, error) => {
    expect(await runCanvasProgram(drawFrames, canvasRequest(program))).toEqual({
      success: false,
      error,
      logs: [],
    });
  });

  it('has its texts cut before they are sent to the page', async () => {
    const cut = 'x'.repeat(2000);
    const result = await runCanvasProgram(
      drawFrames,
      canvasRequest('const text = "x".repeat(1e6); log(text); throw text'),
    );
    expect(result).toEqual({ success: false, error: cut, logs: [cut] });
  });

  // The loop ends because `emitFrame` checks the time before it counts a frame. So the timeout is
  // reported, even if there were already too many frames.
  it('is stopped at the first frame after its budget, and keeps its logs', async () => {
    expect(
      await runCanvasProgram(drawFrames, canvasRequest('log(1); while (true) emitFrame(1)'), 20),
    ).toEqual({
      success: false,
      error: 'AI Canvas 灯效代码执行超时',
      logs: ['1'],
    });
  });
});

it('takes only replies that fit the request, and of them only the fields that it knows', async () => {
  const request = canvasRequest('emitFrame(1)');
  const result = await drawn(request.javascript);
  const [frame, canvas] = [result.frames[0]!, result.canvasFrames[0]!];
  const withKey = (entry: unknown) => ({ frames: [{ ...frame, junk: 1, allKey: [frame.allKey[0], entry] }] });
  const check = (changes: object) => checkedResult({ ...result, ...changes }, [canvas], request);
  // Among these are a second frame without a canvas, an array with a hole, a key given twice and a
  // colour just above 24 bits.
  const forgedResults = [
    { success: false },
    { frames: [] },
    { frames: [frame, frame] },
    { frames: Array(1) },
    { frames: [{ ...frame, delay: 0 }] },
    withKey({ key: '__proto__', rgb: 0 }),
    withKey(frame.allKey[0]),
    withKey({ key: 'KeyS', rgb: 0x1000000 }),
  ];
  // Unknown fields are dropped, and the wrong mode and the log that isn't text don't get into the
  // result.
  expect(check({ mode: 'dynamic', logs: [{}], ...withKey({ ...frame.allKey[1], junk: 1 }) })).toEqual(result);
  expect(forgedResults.filter(check)).toEqual([]);

  const checkCanvas = (changes: object) => checkedCanvasFrame({ ...canvas, ...changes }, request);
  // The last one has the right length, but is a view of a larger buffer.
  const forgedCanvases = [
    { width: 1e9 },
    { pixels: new Uint8ClampedArray(1) },
    { pixels: new Uint8ClampedArray(999).subarray(0, canvas.pixels.length) },
  ];
  expect(checkCanvas({ junk: 1 })).toEqual(canvas);
  expect(forgedCanvases.filter(checkCanvas)).toEqual([]);
});
