import { Turns } from '#base/turns';
import { isRecord } from '#base/unknownData';
import { checkedResult } from './checkedResult';
import { TIMED_OUT } from './limits';
import { openSandboxFrame, type SandboxFrame, type SandboxListener } from './sandboxFrame';
import type { CanvasFailure, CanvasRequest, CanvasResult } from './types';

/** Milliseconds for the frame to load and the worker to take a request up. */
const START_LIMIT = 10_000;
/** Milliseconds beyond a program's budget, for mapping its frames to the keys. */
const MAPPING_TIME = 2000;
/** A program may leave a timer or a loop behind, which mustn't run for as long as the page does. */
const IDLE_LIMIT = 60_000;

/** The frame or the worker failed, before or after the program began. */
type Breakdown = 'unstarted' | 'broken';

const failure = (error: string): CanvasFailure => ({ success: false, error, logs: [] });

/** Runs one program at a time, so that each has its whole budget and a runaway takes no other with it. */
class Sandbox {
  readonly #turns = new Turns();
  #frame: SandboxFrame | undefined;
  #running: SandboxListener | undefined;
  #timer: ReturnType<typeof setTimeout> | undefined;
  #lastId = 0;

  run(request: CanvasRequest, timeoutMs: number): Promise<CanvasResult> {
    return this.#turns.take(async () => {
      let outcome = await this.#attempt(request, timeoutMs);
      // What an earlier program left behind may be the cause.
      if (typeof outcome === 'string') outcome = await this.#attempt(request, timeoutMs);
      if (typeof outcome !== 'string') return outcome;
      return { ...failure('AI Canvas 沙箱运行失败'), isUnavailable: outcome === 'unstarted' };
    });
  }

  #attempt(request: CanvasRequest, timeoutMs: number): Promise<CanvasResult | Breakdown> {
    return new Promise((resolve) => {
      const id = ++this.#lastId;
      const canvasFrames: unknown[] = [];
      let hasStarted = false;
      const end = (outcome: CanvasResult | Breakdown) => {
        this.#running = undefined;
        this.#after(IDLE_LIMIT, () => this.#discardFrame());
        resolve(outcome);
      };
      const giveUp = (outcome: CanvasFailure | Breakdown) => {
        this.#discardFrame();
        end(outcome);
      };
      const onFailure = () => giveUp(hasStarted ? 'broken' : 'unstarted');
      const onMessage = (message: unknown) => {
        if (!isRecord(message) || message.id !== id) return;
        if (!hasStarted) {
          hasStarted = true;
          return this.#after(timeoutMs + MAPPING_TIME, () => giveUp(failure(TIMED_OUT)));
        }
        if (isRecord(message.result)) {
          const result = checkedResult({ ...message.result, canvasFrames }, request);
          return result ? end(result) : onFailure();
        }
        if (canvasFrames.push(message.canvasFrame) > request.maxFrames) onFailure();
      };

      this.#running = { onMessage, onFailure };
      this.#after(START_LIMIT, onFailure);
      try {
        this.#openFrame().post({ id, request, timeoutMs });
      } catch {
        onFailure();
      }
    });
  }

  /** Replaces the earlier timer. */
  #after(milliseconds: number, work: () => void): void {
    clearTimeout(this.#timer);
    this.#timer = setTimeout(work, milliseconds);
  }

  #openFrame(): SandboxFrame {
    this.#frame ??= openSandboxFrame({
      onMessage: (message) => this.#running?.onMessage(message),
      onFailure: () => (this.#running ? this.#running.onFailure() : this.#discardFrame()),
    });
    return this.#frame;
  }

  #discardFrame(): void {
    this.#frame?.remove();
    this.#frame = undefined;
  }
}

const sandbox = new Sandbox();

/** Never rejects, and never runs the program in the page. */
export const runInSandbox = (request: CanvasRequest, timeoutMs: number): Promise<CanvasResult> =>
  sandbox.run(request, timeoutMs);
