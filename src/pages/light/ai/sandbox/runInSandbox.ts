import { isCount } from '#base/checks';
import { SerialQueue } from '#base/serialQueue';
import { isRecord } from '#base/unknownData';
import { checkedCanvasFrame, checkedResult } from './checkedResult';
import { SANDBOX_FAILED, TIMED_OUT } from './limits';
import { openSandboxFrame, type SandboxFrame, type SandboxListener } from './sandboxFrame';
import type { CanvasFailure, CanvasFrame, CanvasRequest, CanvasResult } from './types';

/** Maximum time for the iframe to load and its worker to accept a request, in milliseconds. */
const START_LIMIT = 10_000;
/** Time for mapping frames to the keys, in milliseconds, in addition to the program's own limit. */
const MAPPING_TIME = 2000;

/** The iframe or its worker failed before the program started ('unstarted') or afterwards ('broken'). */
type Breakdown = 'unstarted' | 'broken';

const failure = (error: string): CanvasFailure => ({ success: false, error, logs: [] });

/**
 * Runs one program at a time, so that none slows down another. Each gets a new iframe: a program may leave timers,
 * endless loops or changed built-ins behind, which would make the next one fail.
 */
class Sandbox {
  readonly #queue = new SerialQueue();
  #frame: SandboxFrame | undefined;
  #running: SandboxListener | undefined;
  #lastId = 0;

  prepare(): void {
    this.#openFrame();
  }

  run(request: CanvasRequest, timeoutMs: number): Promise<CanvasResult> {
    return this.#queue.run(async () => {
      let outcome = await this.#attempt(request, timeoutMs);
      if (typeof outcome === 'string') outcome = await this.#attempt(request, timeoutMs);
      if (typeof outcome !== 'string') return outcome;
      return { ...failure(SANDBOX_FAILED), isUnavailable: outcome === 'unstarted' };
    });
  }

  #attempt(request: CanvasRequest, timeoutMs: number): Promise<CanvasResult | Breakdown> {
    return new Promise((resolve) => {
      const id = ++this.#lastId;
      const canvasFrames: CanvasFrame[] = [];
      let received = 0;
      let hasStarted = false;
      const end = (outcome: CanvasResult | Breakdown) => {
        clearTimeout(deadline);
        this.#running = undefined;
        this.#discardFrame();
        resolve(outcome);
      };
      const onFailure = () => end(hasStarted ? 'broken' : 'unstarted');
      let deadline = setTimeout(onFailure, START_LIMIT);
      const onMessage = (message: unknown) => {
        if (!isRecord(message) || message.id !== id) return onFailure();
        if (!hasStarted) {
          hasStarted = true;
          clearTimeout(deadline);
          deadline = setTimeout(() => end(failure(TIMED_OUT)), timeoutMs + MAPPING_TIME);
        } else if (isRecord(message.result)) {
          end(checkedResult(message.result, canvasFrames, request) ?? 'broken');
        } else {
          const frame = checkedCanvasFrame(message.canvasFrame, request);
          const { index } = message;
          // A frame may arrive twice, if the program has changed it later. More messages would only keep the page busy.
          const fits = isCount(index) && index <= canvasFrames.length && index < request.maxFrames;
          if (frame && fits && ++received <= 2 * request.maxFrames) canvasFrames[index] = frame;
          else onFailure();
        }
      };

      this.#running = { onMessage, onFailure };
      try {
        this.#openFrame().post({ id, request, timeoutMs });
      } catch {
        onFailure();
      }
    });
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

/** Loads the iframe for the next run in advance. */
export const prepareSandbox = (): void => sandbox.prepare();

/** Never rejects. If the sandbox fails, the program isn't run in the page instead. */
export const runInSandbox = (request: CanvasRequest, timeoutMs: number): Promise<CanvasResult> =>
  sandbox.run(request, timeoutMs);
