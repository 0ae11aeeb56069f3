import workerSource from './canvasLightEffectSandbox.worker.ts?script';
import type { SandboxRequestMessage } from './types';

export interface SandboxListener {
  /** The program may have written the message. */
  onMessage(message: unknown): void;
  /** The frame or its worker is broken. */
  onFailure(): void;
}

export interface SandboxFrame {
  post(message: SandboxRequestMessage): void;
  /** Ends the worker, whatever it is doing. Nothing is reported afterwards. */
  remove(): void;
}

/**
 * A worker inside a hidden frame. The frame has no origin, which keeps the page's storage and devices out of reach,
 * and the policy of public/sandbox.html forbids every connection. A `srcdoc` frame would inherit the page's policy
 * and couldn't compile a program.
 */
export function openSandboxFrame({ onMessage, onFailure }: SandboxListener): SandboxFrame {
  const frame = Object.assign(document.createElement('iframe'), { hidden: true, src: 'sandbox.html' });
  frame.sandbox.add('allow-scripts');
  const { port1: ours, port2: theirs } = new MessageChannel();
  const life = new AbortController();
  const { signal } = life;

  // A frame without an origin can only be addressed as "*".
  const handOver = () => frame.contentWindow?.postMessage(workerSource, '*', [theirs]);
  frame.addEventListener('load', handOver, { signal, once: true });
  // The frame itself speaks only to report a failure.
  addEventListener('message', ({ source }) => source === frame.contentWindow && onFailure(), { signal });
  ours.addEventListener('message', ({ data }) => onMessage(data), { signal });
  ours.addEventListener('messageerror', onFailure, { signal });
  ours.start();
  document.body.append(frame);

  return {
    post: (message) => ours.postMessage(message),
    remove() {
      life.abort();
      ours.close();
      frame.remove();
    },
  };
}
