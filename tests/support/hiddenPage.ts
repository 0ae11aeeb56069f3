import { vi } from 'vitest';
import { pageVisibilityBus } from '#devices/buses';

/** Chromium runs a hidden page's timers once a second, and after this many milliseconds only once a minute. */
const GRACE = 300_000;

let ordinary: Pick<typeof globalThis, 'setTimeout' | 'setInterval'> | undefined;

/** Replaces the worker of `base/unthrottledTimer.ts`, whose timers browsers don't slow down. */
class SteadyWorker {
  onmessage: ((event: { data: unknown }) => void) | undefined;
  postMessage([data, milliseconds]: [unknown, number]): void {
    (ordinary ?? globalThis).setTimeout(() => this.onmessage?.({ data }), milliseconds);
  }
}

/** Hides the page and slows its timers, as a browser does when the user changes tabs. Needs fake timers. */
export function hidePage(): void {
  if (ordinary) return;
  const { setTimeout, setInterval } = globalThis;
  ordinary = { setTimeout, setInterval };
  const hiddenAt = Date.now();
  const pace = () => (Date.now() - hiddenAt < GRACE ? 1000 : 60_000);
  const untilRing = (delay: number) => {
    const passed = Date.now() - hiddenAt;
    return pace() * Math.ceil((passed + delay) / pace()) - passed;
  };
  vi.stubGlobal('setTimeout', (work: () => void, delay = 0) => setTimeout(work, untilRing(delay)));
  vi.stubGlobal('setInterval', (work: () => void, delay = 0) => setInterval(work, Math.max(delay, pace())));
  vi.stubGlobal('Worker', SteadyWorker);
  vi.stubGlobal('document', { hidden: true });
  pageVisibilityBus.next(false);
}

export function showPage(): void {
  if (!ordinary) return;
  ordinary = undefined;
  vi.unstubAllGlobals();
  pageVisibilityBus.next(true);
}
