// Messages from the program's worker can't be trusted, since the program can take over that worker. The sandbox's
// worker, and then the page, keep only known fields of them: others could contain gigabytes.

import { integerIn, isCount, isText, oneOf, recordOf } from '#base/checks';
import { isRecord } from '#base/unknownData';
import type { FrameKeyColor, LightFrame } from '#devices/types';
import { LONGEST_DELAY, MOST_LOGS, modeOf, shortened, sizeOf } from './limits';
import type { CanvasFrame, CanvasRequest, CanvasResult, ProgramMessage } from './types';

const isDelay = integerIn(1, LONGEST_DELAY);
const isKeyColour = recordOf<FrameKeyColor>({ key: isText, rgb: integerIn(0, 0xffffff) });
const isKeyFrame = recordOf<{ allKey: unknown[]; delay: number }>({ allKey: Array.isArray, delay: isDelay });

/** Returns undefined unless the frame has the size that the request asks for. */
export function checkedCanvasFrame(frame: unknown, request: CanvasRequest): CanvasFrame | undefined {
  const { width, height } = sizeOf(request);
  const length = width * height * 4;
  const fits = recordOf<CanvasFrame>({
    width: oneOf(width),
    height: oneOf(height),
    // Check the buffer too: a small view would keep a huge buffer in memory.
    pixels: (value): value is CanvasFrame['pixels'] =>
      value instanceof Uint8ClampedArray && value.length === length && value.buffer.byteLength === length,
    delay: isDelay,
  });
  return fits(frame) ? { width, height, pixels: frame.pixels, delay: frame.delay } : undefined;
}

const checkedLogs = (logs: unknown[]) => logs.slice(0, MOST_LOGS).filter(isText).map(shortened);

/** Returns undefined unless the message is a frame that fits the request, or the end of the run. */
export function checkedProgramMessage(message: unknown, request: CanvasRequest): ProgramMessage | undefined {
  if (!isRecord(message)) return undefined;
  const { index, logs, error } = message;
  if (Array.isArray(logs))
    return { logs: checkedLogs(logs), ...(isText(error) && { error: shortened(error) }) };
  const frame = checkedCanvasFrame(message.frame, request);
  return frame && isCount(index) && index < request.maxFrames ? { frame, index } : undefined;
}

/** Returns undefined unless the frame has a colour for each key, in the order of the layout. */
function checkedLightFrame(frame: unknown, { layout }: CanvasRequest): LightFrame | undefined {
  if (!isKeyFrame(frame)) return undefined;
  const allKey: FrameKeyColor[] = [];
  for (const [index, { key }] of layout.entries()) {
    const colour = frame.allKey[index];
    if (!isKeyColour(colour) || colour.key !== key) return undefined;
    allKey.push({ key, rgb: colour.rgb });
  }
  return { allKey, delay: frame.delay };
}

/** Returns undefined unless the result fits the request and the canvas frames received before. */
export function checkedResult(
  result: Record<string, unknown>,
  canvasFrames: CanvasFrame[],
  request: CanvasRequest,
): CanvasResult | undefined {
  if (!Array.isArray(result.logs)) return undefined;
  const { success, error, frames: given } = result;
  const logs = checkedLogs(result.logs);
  if (success !== true) return isText(error) ? { success: false, error: shortened(error), logs } : undefined;

  const count = canvasFrames.length;
  if (count === 0 || !Array.isArray(given) || given.length !== count) return undefined;
  const frames = given.flatMap((frame) => checkedLightFrame(frame, request) ?? []);
  if (frames.length !== count) return undefined;
  return { success, mode: modeOf(request, count), canvasFrames, frames, logs };
}
