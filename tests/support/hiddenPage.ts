import { vi } from 'vitest';
import { pageVisibilityBus } from '#devices/buses';

/** A browser lets the timers of a hidden page ring once a second, after this time once a minute. */
const GRACE = 300_000;

let ordinary: Pick<typeof globalThis, 'setTimeout' | 'setInterval'> | undefined;

/** Rings for the page, at a pace that nobody slows. */
class SteadyWorker {
  onmessage: ((event: { data: unknown }) => void) | undefined;
  postMessage([data, milliseconds]: [unknown, number]): void {
    (ordinary ?? globalThis).setTimeout(() => this.onmessage?.({ data }), milliseconds);
  }
}

/** What a browser does when the user turns to another tab. The clock has to be the tests' own. */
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
