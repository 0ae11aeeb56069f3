// The worker's replies are outside input, since a program can take its worker over and forge what is passed on. The
// page keeps only the fields that it knows: anything else could be gigabytes.

import { integerIn, isText, oneOf, recordOf } from '#base/checks';
import type { FrameKeyColor, LightFrame } from '#devices/types';
import { LONGEST_DELAY, MOST_LOGS, modeOf, shortened, sizeOf } from './limits';
import type { CanvasFrame, CanvasRequest, CanvasResult } from './types';

const isDelay = integerIn(1, LONGEST_DELAY);
const isKeyColour = recordOf<FrameKeyColor>({ key: isText, rgb: integerIn(0, 0xffffff) });
const isKeyFrame = recordOf<{ allKey: unknown[]; delay: number }>({ allKey: Array.isArray, delay: isDelay });

/** Undefined unless it has the size that the request asks for. */
export function checkedCanvasFrame(frame: unknown, request: CanvasRequest): CanvasFrame | undefined {
  const { width, height } = sizeOf(request);
  const length = width * height * 4;
  const fits = recordOf<CanvasFrame>({
    width: oneOf(width),
    height: oneOf(height),
    // A small view keeps all of its buffer alive.
    pixels: (value): value is CanvasFrame['pixels'] =>
      value instanceof Uint8ClampedArray && value.length === length && value.buffer.byteLength === length,
    delay: isDelay,
  });
  return fits(frame) ? { width, height, pixels: frame.pixels, delay: frame.delay } : undefined;
}

/** Undefined unless it has a colour for each key of the layout, in that order. */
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

/** Undefined unless it fits the request and the checked canvas frames that came before it. */
export function checkedResult(
  result: Record<string, unknown>,
  canvasFrames: CanvasFrame[],
  request: CanvasRequest,
): CanvasResult | undefined {
  if (!Array.isArray(result.logs)) return undefined;
  const { success, error, frames: given } = result;
  const logs = result.logs.slice(0, MOST_LOGS).filter(isText).map(shortened);
  if (success !== true) return isText(error) ? { success: false, error: shortened(error), logs } : undefined;

  const count = canvasFrames.length;
  if (count === 0 || !Array.isArray(given) || given.length !== count) return undefined;
  const frames = given.flatMap((frame) => checkedLightFrame(frame, request) ?? []);
  if (frames.length !== count) return undefined;
  return { success, mode: modeOf(request, count), canvasFrames, frames, logs };
}
