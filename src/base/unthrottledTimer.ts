/**
 * Timers that stay precise while the page is hidden. Browsers run ordinary timers of a hidden page only once a second,
 * Chromium after some minutes only once a minute: a firmware upgrade would take days. Timers in a worker aren't slowed
 * down, so a hidden page also starts each timer in a worker, and the first of the two to fire counts.
 */

interface Waiting {
  readonly ring: () => void;
  readonly timer: ReturnType<typeof setTimeout>;
  /** When the timer is due, in the time of `performance.now()`. */
  readonly end: number;
}

const waiting = new Map<number, Waiting>();
let newest = 0;

const program = 'onmessage = ({ data: [id, milliseconds] }) => setTimeout(postMessage, milliseconds, id)';

/** False if the browser forbids workers: then only the ordinary timers run. */
let worker: Worker | false | undefined;

function startWorker(): Worker | false {
  try {
    // The worker is inlined: a separate file couldn't be loaded while the site is unreachable.
    const started = new Worker(URL.createObjectURL(new Blob([program], { type: 'text/javascript' })));
    started.onmessage = ({ data }: MessageEvent<number>) => waiting.get(data)?.ring();
    return started;
  } catch {
    return false;
  }
}

function askWorker(id: number, milliseconds: number): void {
  worker ??= startWorker();
  if (worker) worker.postMessage([id, milliseconds]);
}

globalThis.document?.addEventListener('visibilitychange', () => {
  if (!document.hidden) return;
  for (const [id, { end }] of waiting) askWorker(id, end - performance.now());
});

/** Like `setTimeout`, but pass the result to `clearUnthrottledTimeout`. */
export function setUnthrottledTimeout(work: () => void, milliseconds: number): number {
  const id = ++newest;
  const ring = () => {
    clearUnthrottledTimeout(id);
    work();
  };
  waiting.set(id, { ring, timer: setTimeout(ring, milliseconds), end: performance.now() + milliseconds });
  if (globalThis.document?.hidden) askWorker(id, milliseconds);
  return id;
}

export function clearUnthrottledTimeout(id = 0): void {
  clearTimeout(waiting.get(id)?.timer);
  waiting.delete(id);
}
