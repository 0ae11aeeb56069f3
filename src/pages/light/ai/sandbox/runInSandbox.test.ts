import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { canvasRequest } from '#tests/support/ai';
import { runCanvasProgram } from './runCanvasProgram';
import { prepareSandbox, runInSandbox } from './runInSandbox';
import type { SandboxFrame, SandboxListener } from './sandboxFrame';

type Conduct = 'works' | 'silent' | 'fails' | 'hangs' | 'forges' | 'chatters';

/** How the next frames behave, and how many haven't been removed. */
const frames = vi.hoisted(() => ({ next: [] as Conduct[], open: 0 }));

vi.mock('./sandboxFrame', () => ({
  openSandboxFrame({ onMessage, onFailure }: SandboxListener): SandboxFrame {
    const conduct = frames.next.shift();
    frames.open++;
    return {
      remove: () => void frames.open--,
      post({ id, request }) {
        if (conduct === 'silent') return;
        if (conduct === 'fails') return onFailure();
        onMessage({ id });
        if (conduct === 'hangs') return;
        if (conduct === 'chatters') return onMessage('anything');
        const result = runCanvasProgram(request);
        if (conduct === 'works' && result.success) onMessage({ id, canvasFrame: result.canvasFrames[0] });
        onMessage({ id, result });
      },
    };
  },
}));

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

it.each<[Conduct[], object]>([
  [['works'], { success: true }],
  [['fails', 'works'], { success: true }],
  [['silent', 'works'], { success: true }],
  [['silent', 'fails'], { success: false, isUnavailable: true }],
  [['forges', 'forges'], { success: false, isUnavailable: false }],
  [['chatters', 'works'], { success: true }],
  [['hangs'], { success: false, error: 'AI Canvas 灯效代码执行超时' }],
])('with frames that behave as %j, a run and the next end as they should', async (conducts, first) => {
  frames.next = [...conducts, 'works'];
  prepareSandbox();
  const results = Promise.all(
    [1, 2].map((delay) => runInSandbox(canvasRequest(`emitFrame(${delay})`), 5000)),
  );
  await vi.advanceTimersByTimeAsync(30_000);
  expect(await results).toMatchObject([first, { frames: [{ delay: 2 }] }]);
  expect([frames, vi.getTimerCount()]).toEqual([{ next: [], open: 0 }, 0]);
});
