/**
 * Timers that keep their pace while nobody looks at the page. A browser lets the ordinary ones of a hidden page ring
 * once a second, and after some minutes once a minute: a firmware upgrade would take days. It doesn't slow
 * those of a worker, so in a hidden page a worker rings as well, and the first ring counts.
 */

interface Waiting {
  readonly ring: () => void;
  readonly timer: ReturnType<typeof setTimeout>;
  /** By `performance.now`. */
  readonly end: number;
}

const waiting = new Map<number, Waiting>();
let newest = 0;

const program = 'onmessage = ({ data: [id, milliseconds] }) => setTimeout(postMessage, milliseconds, id)';

/** False where workers are forbidden; the ordinary timers have to do there. */
let worker: Worker | false | undefined;

function startWorker(): Worker | false {
  try {
    // Not a file of its own, which a page that has lost its server couldn't load any more.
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

/** As `setTimeout`; what it answers is for `clearUnthrottledTimeout`. */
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
