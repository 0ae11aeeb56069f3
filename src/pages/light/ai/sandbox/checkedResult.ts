import { type Check, integerIn, isText, listOf, oneOf, recordOf } from '#base/checks';
import type { FrameKeyColor, LightFrame } from '#devices/types';
import { LONGEST_DELAY, MOST_LOGS, modeOf, sizeOf } from './limits';
import type { CanvasFrame, CanvasRequest, CanvasResult } from './types';

/** An error text goes to the service with every repair. */
const LONGEST_TEXT = 2000;

/** `every` passes over the holes that a list in a message may have. */
const exactly =
  <T>(length: number, check: Check<T>): Check<T[]> =>
  (value): value is T[] =>
    Array.isArray(value) && value.length === length && listOf(check)([...value]);

function frameChecks(request: CanvasRequest) {
  const { width, height } = sizeOf(request);
  const keys = new Set<unknown>(request.layout.map(({ key }) => key));
  const delay = integerIn(1, LONGEST_DELAY);
  const isKeyColour = recordOf<FrameKeyColor>({
    key: (value): value is string => keys.has(value),
    rgb: integerIn(0, 0xffffff),
  });
  return {
    isLightFrame: recordOf<LightFrame>({ allKey: exactly(request.layout.length, isKeyColour), delay }),
    isCanvasFrame: recordOf<CanvasFrame>({
      width: oneOf(width),
      height: oneOf(height),
      pixels: (value): value is CanvasFrame['pixels'] =>
        value instanceof Uint8ClampedArray && value.length === width * height * 4,
      delay,
    }),
  };
}

/** The worker's result is outside input, since a program can take the worker over. Undefined unless it fits the request. */
export function checkedResult(
  result: Record<string, unknown>,
  request: CanvasRequest,
): CanvasResult | undefined {
  if (!Array.isArray(result.logs)) return undefined;
  const { success, error, frames, canvasFrames } = result;
  const shorten = (text: string) => text.slice(0, LONGEST_TEXT);
  const logs = result.logs.slice(0, MOST_LOGS).filter(isText).map(shorten);
  if (success !== true) return isText(error) ? { success: false, error: shorten(error), logs } : undefined;

  const count = Array.isArray(frames) ? frames.length : 0;
  if (count < 1 || count > request.maxFrames) return undefined;
  const { isLightFrame, isCanvasFrame } = frameChecks(request);
  if (!exactly(count, isLightFrame)(frames) || !exactly(count, isCanvasFrame)(canvasFrames)) return undefined;
  return { success, mode: modeOf(request, count), canvasFrames, frames, logs };
}
