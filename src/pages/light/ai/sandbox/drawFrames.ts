import { round } from './arithmetic';
import { type CanvasDrawTarget, drawTarget, mixColor, rgb, type Sheet } from './drawing';
import { LONGEST_DELAY, MOST_LOGS, shortened, sizeOf, TIMED_OUT } from './limits';
import { hiddenGlobals, validateProgramText } from './programText';
import type { CanvasFrame, CanvasRequest, FrameListener, ProgramEnd } from './types';

// Copied before a program runs: the program could replace the clock, and so escape its time limit.
const now = performance.now.bind(performance);

function checkedDelay(value: unknown): number {
  const delay = round(Number(value));
  if (!Number.isFinite(delay)) throw new Error('帧延迟无效');
  if (delay < 1 || delay > LONGEST_DELAY) throw new Error('帧延迟必须在 1-255 cs 范围内');
  return delay;
}

function messageOf(thrown: unknown): string {
  try {
    return shortened(String(thrown instanceof Error ? thrown.message : thrown));
  } catch {
    // Objects without a prototype can't be converted to text.
    return typeof thrown;
  }
}

function execute(program: string, api: object): void {
  const hidden = [...hiddenGlobals, 'Function'].map((name) => `${name} = undefined`);
  const prologue = `'use strict'; const { ${Object.keys(api).join()} } = api, ${hidden.join()};`;
  new Function('api', `${prologue}\n${program}`)(api);
}

function draw(request: CanvasRequest, timeoutMs: number, onFrame: FrameListener, logs: string[]): void {
  const { javascript, defaultColor, maxFrames } = request;
  const { rows, columns, width, height } = sizeOf(request);
  const changedLater = new Map<number, CanvasFrame>();
  const start = now();
  let begun = 0;
  let finished = 0;

  function emitFrame(wantedDelay: unknown, paint?: (target: CanvasDrawTarget) => void): void {
    if (now() - start > timeoutMs) throw new Error(TIMED_OUT);
    const delay = checkedDelay(wantedDelay);
    // Too many frames: only count the rest for the error message, since their pixels could fill the memory.
    if (++begun > maxFrames) return;
    const frame = { width, height, pixels: new Uint8ClampedArray(width * height * 4), delay };
    const sheet: Sheet = { frame, onChange: undefined };
    const target = drawTarget(sheet, defaultColor);
    target.clear();
    try {
      paint?.(target);
    } catch (error) {
      // Don't count this frame: the program may catch the error and go on.
      begun--;
      throw error;
    }
    const index = finished++;
    // Send a copy: the program may still use this frame, for example to fade it into the next one.
    onFrame({ ...frame, pixels: frame.pixels.slice() }, index);
    sheet.onChange = () => changedLater.set(index, frame);
  }

  function log(value: unknown): void {
    if (logs.length < MOST_LOGS) logs.push(shortened(String(value)));
  }

  const size = { rows, columns, width, height, renderWidth: width, renderHeight: height };
  execute(javascript, { emitFrame, log, rgb, mixColor, ...size });
  if (begun === 0) throw new Error('代码执行完成，但没有生成任何 Canvas 帧');
  if (begun > maxFrames) throw new Error(`帧数超过限制: ${begun}/${maxFrames}`);
  changedLater.forEach(onFrame);
}

/** Call this only in the program's own worker: the program can access everything there. */
export function drawFrames(request: CanvasRequest, timeoutMs: number, onFrame: FrameListener): ProgramEnd {
  const logs: string[] = [];
  try {
    validateProgramText(request.javascript);
    draw(request, timeoutMs, onFrame, logs);
    return { logs };
  } catch (thrown) {
    return { logs, error: messageOf(thrown) };
  }
}
