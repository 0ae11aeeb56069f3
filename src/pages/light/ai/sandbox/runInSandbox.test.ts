/*
 * Tests the queue, time limits and second attempts of `runInSandbox` with simulated iframes. Each
 * iframe takes its conduct from a shared list when it is opened, and answers a request
 * accordingly. Every case runs two programs, to show that the first leaves nothing behind that
 * spoils the second.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { canvasRequest } from '#tests/support/ai';
import { drawFrames } from './drawFrames';
import { runCanvasProgram } from './runCanvasProgram';
import { prepareSandbox, runInSandbox } from './runInSandbox';
import type { SandboxFrame, SandboxListener } from './sandboxFrame';

type Conduct = 'works' | 'silent' | 'fails' | 'hangs' | 'forges' | 'chatters' | 'repeats' | 'floods';

/** How often each canvas frame is sent; once if not listed. */
const sendings: Partial<Record<Conduct, number>> = { forges: 0, repeats: 2, floods: 2 * 255 + 1 };

/** `next`: how the next iframes behave; `open`: number of iframes that haven't been removed. */
const frames = vi.hoisted(() => ({ next: [] as Conduct[], open: 0 }));

// Vitest moves this call above the imports, so the state it shares with the tests comes from
// `vi.hoisted`.
vi.mock('./sandboxFrame', () => ({
  openSandboxFrame(listener: SandboxListener): SandboxFrame {
    const conduct = frames.next.shift() ?? 'silent';
    let isOpen = true;
    const onMessage = (message: unknown) => isOpen && listener.onMessage(message);
    frames.open++;
    return {
      remove() {
        isOpen = false;
        frames.open--;
      },
      async post({ id, request }) {
        if (conduct === 'silent') return;
        if (conduct === 'fails') return listener.onFailure();
        // The first message with the right id only reports the start: it replaces the 10 s limit
        // for starting with the program's limit plus 2 s.
        onMessage({ id });
        if (conduct === 'hangs') return;
        if (conduct === 'chatters') return onMessage('anything');
        const result = await runCanvasProgram(drawFrames, request, undefined, (canvasFrame, index) => {
          // 'floods' sends 511 messages for one frame, one more than twice the 255 frames allowed.
          // 'forges' sends none, so its result has no canvases to match.
          const times = sendings[conduct] ?? 1;
          for (let sent = 0; sent < times; sent++) onMessage({ id, canvasFrame, index });
        });
        onMessage({ id, result });
      },
    };
  },
}));

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

// A breakdown is tried once more in a new iframe, but a program that hangs isn't: its timeout is a
// final result. `isUnavailable` depends on whether the second attempt had started.
it.each<[Conduct[], object]>([
  [['works'], { success: true }],
  [['fails', 'works'], { success: true }],
  [['silent', 'works'], { success: true }],
  [['silent', 'fails'], { success: false, isUnavailable: true }],
  [['forges', 'forges'], { success: false, isUnavailable: false }],
  [['chatters', 'works'], { success: true }],
  [['repeats'], { success: true, canvasFrames: [{ delay: 1 }] }],
  [['floods', 'floods'], { success: false, isUnavailable: false }],
  [['hangs'], { success: false, error: 'AI Canvas 灯效代码执行超时' }],
])('with frames that behave as %j, a run and the next end as they should', async (conducts, first) => {
  // The added 'works' is for the second run. `prepareSandbox` already takes the first conduct, for
  // the iframe that the first attempt then uses.
  frames.next = [...conducts, 'works'];
  prepareSandbox();
  const results = Promise.all(
    [1, 2].map((delay) => runInSandbox(canvasRequest(`emitFrame(${delay})`), 5000)),
  );
  await vi.advanceTimersByTimeAsync(30_000);
  expect(await results).toMatchObject([first, { frames: [{ delay: 2 }] }]);
  // An empty list proves that exactly the expected number of iframes was opened; all are removed
  // again and no deadline is left.
  expect([frames, vi.getTimerCount()]).toEqual([{ next: [], open: 0 }, 0]);
});
