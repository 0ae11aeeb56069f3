/*
 * Runs one program's drawing per request: it reports that it has started, then posts the frames as
 * they are emitted, and last the program's end with its logs or error.
 */
import { drawFrames } from './drawFrames';
import type { ProgramMessage, SandboxRequestMessage } from './types';

/**
 * Bound before a program runs, so a program that replaces the global `postMessage` doesn't change
 * this one.
 */
const post: (message: ProgramMessage, options?: StructuredSerializeOptions) => void = postMessage.bind(self);

function run({ data: { request, timeoutMs } }: MessageEvent<Omit<SandboxRequestMessage, 'id'>>): void {
  let isRunning = true;
  const end = drawFrames(request, timeoutMs, (frame, index) => {
    if (isRunning) post({ frame, index }, { transfer: [frame.pixels.buffer] });
  });
  // Ignore later frames: the program's timers and promises may still emit some.
  isRunning = false;
  post(end);
}

addEventListener('message', run);
postMessage('started');
