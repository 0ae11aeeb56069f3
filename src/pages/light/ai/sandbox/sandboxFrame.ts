import workerSource from './canvasLightEffectSandbox.worker.ts?script';
import type { SandboxRequestMessage } from './types';

export interface SandboxListener {
  /** Check the message: the program may have forged it. */
  onMessage(message: unknown): void;
  /** Called when the iframe or its worker has failed. */
  onFailure(): void;
}

export interface SandboxFrame {
  post(message: SandboxRequestMessage): void;
  /** Removes the iframe and stops its worker, even in an endless loop. The listener isn't called any more. */
  remove(): void;
}

/**
 * Starts a worker in a hidden iframe. The iframe has no origin, so it can't access the page's storage and devices, and
 * the content policy of public/sandbox.html forbids all connections. A `srcdoc` iframe would inherit the page's policy,
 * which doesn't allow compiling programs.
 */
export function openSandboxFrame({ onMessage, onFailure }: SandboxListener): SandboxFrame {
  const frame = Object.assign(document.createElement('iframe'), { hidden: true, src: 'sandbox.html' });
  frame.sandbox.add('allow-scripts');
  const { port1: ours, port2: theirs } = new MessageChannel();
  const life = new AbortController();
  const { signal } = life;

  // An iframe without an origin can only be addressed as "*".
  const handOver = () => frame.contentWindow?.postMessage(workerSource, '*', [theirs]);
  frame.addEventListener('load', handOver, { signal, once: true });
  // The iframe's page sends messages only to report a failure; everything else uses the channel.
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
