import type { LightFrame } from '#devices/types';
import { downsampleCanvasFrames } from './keyMapper';
import { modeOf, sizeOf, USUAL_BUDGET } from './limits';
import type { CanvasFrame, CanvasRequest, CanvasResult, FrameListener, ProgramEnd } from './types';

/** The type of `drawFrames`; asynchronous if that runs in another worker. */
export type Painter = (
  request: CanvasRequest,
  timeoutMs: number,
  onFrame: FrameListener,
) => ProgramEnd | Promise<ProgramEnd>;

/** Runs a program and converts each frame to key colours. Only then calls `onMapped`, which may transfer the pixels. */
export async function runCanvasProgram(
  paint: Painter,
  request: CanvasRequest,
  timeoutMs = USUAL_BUDGET,
  onMapped?: FrameListener,
): Promise<CanvasResult> {
  const { layout, downsampleAlgorithm } = request;
  const { rows, columns } = sizeOf(request);
  const canvasFrames: CanvasFrame[] = [];
  const frames: LightFrame[] = [];
  const { error, logs } = await paint(request, timeoutMs, (frame, index) => {
    canvasFrames[index] = frame;
    frames[index] = downsampleCanvasFrames([frame], layout, rows, columns, downsampleAlgorithm)[0]!;
    onMapped?.(frame, index);
  });
  if (error !== undefined) return { success: false, error, logs };
  return { success: true, mode: modeOf(request, frames.length), canvasFrames, frames, logs };
}
