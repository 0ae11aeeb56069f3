// This worker starts a second one for the AI's program. While the program draws the next frames, this worker maps the
// finished ones to the keys and sends them to the page, which often takes longer than drawing.

import { checkedProgramMessage } from './checkedResult';
import { SANDBOX_FAILED } from './limits';
import programSource from './program.worker.ts?script';
import { type Painter, runCanvasProgram } from './runCanvasProgram';
import type { SandboxReplyMessage, SandboxRequestMessage } from './types';

const paintIn =
  (worker: Worker): Painter =>
  (request, timeoutMs, onFrame) =>
    new Promise((resolve) => {
      worker.onmessage = ({ data }) => {
        // Check messages before passing them on: just receiving a huge forged one would freeze the page.
        const message = checkedProgramMessage(data, request) ?? { logs: [], error: SANDBOX_FAILED };
        if ('frame' in message) return onFrame(message.frame, message.index);
        worker.onmessage = null;
        resolve(message);
      };
      worker.postMessage({ request, timeoutMs });
    });

function serve(port: MessagePort, paint: Painter): void {
  const reply = (message: SandboxReplyMessage, ...transfer: ArrayBuffer[]) =>
    port.postMessage(message, transfer);
  port.onmessage = async ({ data: { id, request, timeoutMs } }: MessageEvent<SandboxRequestMessage>) => {
    reply({ id });
    const result = await runCanvasProgram(paint, request, timeoutMs, (canvasFrame, index) =>
      reply({ id, canvasFrame, index }, canvasFrame.pixels.buffer),
    );
    reply({ id, result: result.success ? { ...result, canvasFrames: [] } : result });
  };
}

function start(port: MessagePort): void {
  const worker = new Worker(URL.createObjectURL(new Blob([programSource], { type: 'text/javascript' })));
  worker.onerror = (event) => reportError(event);
  // The worker's first message reports that it has started.
  worker.onmessage = () => {
    // From now on, only timers left behind by a program can throw here. Ignore that: the program's frames are complete.
    worker.onerror = (event) => event.preventDefault();
    serve(port, paintIn(worker));
  };
}

addEventListener('message', ({ ports: [port] }) => port && start(port), { once: true });
