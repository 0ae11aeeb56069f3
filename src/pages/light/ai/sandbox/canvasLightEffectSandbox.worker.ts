import { runCanvasProgram } from './runCanvasProgram';
import type { SandboxReplyMessage, SandboxRequestMessage } from './types';

function serve(port: MessagePort): void {
  const reply: (message: SandboxReplyMessage, transfer: ArrayBuffer[]) => void = port.postMessage.bind(port);
  port.onmessage = ({ data: { id, request, timeoutMs } }: MessageEvent<SandboxRequestMessage>) => {
    reply({ id }, []);
    const result = runCanvasProgram(request, timeoutMs, (canvasFrame) =>
      reply({ id, canvasFrame }, [canvasFrame.pixels.buffer]),
    );
    reply({ id, result: result.success ? { ...result, canvasFrames: [] } : result }, []);
  };
}

addEventListener('message', ({ ports: [port] }) => port && serve(port), { once: true });
