import { round } from './arithmetic';
import { type CanvasDrawTarget, drawTarget, mixColor, rgb } from './drawing';
import { downsampleCanvasFrames } from './keyMapper';
import { LONGEST_DELAY, MOST_LOGS, modeOf, shortened, sizeOf, TIMED_OUT, USUAL_BUDGET } from './limits';
import { hiddenGlobals, validateProgramText } from './programText';
import type { CanvasFrame, CanvasRequest, CanvasResult } from './types';

// Taken before a program can put a clock of its own there.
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
    // An object without a prototype has no text form.
    return typeof thrown;
  }
}

function execute(program: string, api: object): void {
  const hidden = [...hiddenGlobals, 'Function'].map((name) => `${name} = undefined`);
  const prologue = `'use strict'; const { ${Object.keys(api).join()} } = api, ${hidden.join()};`;
  new Function('api', `${prologue}\n${program}`)(api);
}

function drawFrames(request: CanvasRequest, timeoutMs: number, logs: string[]): CanvasFrame[] {
  const { javascript, defaultColor, maxFrames } = request;
  const { rows, columns, width, height } = sizeOf(request);
  const frames: CanvasFrame[] = [];
  const start = now();
  let count = 0;

  function emitFrame(wantedDelay: unknown, draw?: (target: CanvasDrawTarget) => void): void {
    if (now() - start > timeoutMs) throw new Error(TIMED_OUT);
    const delay = checkedDelay(wantedDelay);
    // The run has failed, but the service is told by how many frames. Their pixels could fill the memory.
    if (++count > maxFrames) return;
    const frame = { width, height, pixels: new Uint8ClampedArray(width * height * 4), delay };
    const target = drawTarget(frame, defaultColor);
    target.clear();
    try {
      draw?.(target);
    } catch (error) {
      // The program may catch this and go on.
      count--;
      throw error;
    }
    frames.push(frame);
  }

  function log(value: unknown): void {
    if (logs.length < MOST_LOGS) logs.push(shortened(String(value)));
  }

  const size = { rows, columns, width, height, renderWidth: width, renderHeight: height };
  execute(javascript, { emitFrame, log, rgb, mixColor, ...size });
  if (count === 0) throw new Error('代码执行完成，但没有生成任何 Canvas 帧');
  if (count > maxFrames) throw new Error(`帧数超过限制: ${count}/${maxFrames}`);
  return [...frames];
}

/**
 * For the sandbox's worker only: the program can reach whatever the caller can. `onMapped` may give a frame's pixels
 * away, so that the page takes them in while the next frames are mapped.
 */
export function runCanvasProgram(
  request: CanvasRequest,
  timeoutMs = USUAL_BUDGET,
  onMapped?: (frame: CanvasFrame) => void,
): CanvasResult {
  const logs: string[] = [];
  try {
    validateProgramText(request.javascript);
    const canvasFrames = drawFrames(request, timeoutMs, logs);
    const { rows, columns } = sizeOf(request);
    const { layout, downsampleAlgorithm } = request;
    const frames = canvasFrames.flatMap((frame) => {
      const mapped = downsampleCanvasFrames([frame], layout, rows, columns, downsampleAlgorithm);
      onMapped?.(frame);
      return mapped;
    });
    return { success: true, mode: modeOf(request, frames.length), canvasFrames, frames, logs };
  } catch (thrown) {
    return { success: false, error: messageOf(thrown), logs };
  }
}
