// The program gets a worker of its own, so that its frames are mapped and sent to the page while it draws the next.
// For a simple program, that is more work than the drawing.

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
        // Merely receiving a large forged message would freeze the page, so none is passed on.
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
  // Its first message says that it has started.
  worker.onmessage = () => {
    // From now on only a program's timers can throw. That comes after its end, and must not fail its frames.
    worker.onerror = (event) => event.preventDefault();
    serve(port, paintIn(worker));
  };
}

addEventListener('message', ({ ports: [port] }) => port && start(port), { once: true });
