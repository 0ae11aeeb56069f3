import type { FeatureReport, ReportOrder, ReportOutcome } from './reportWorker';

/**
 * Sends feature reports to the HID service from a worker. A request costs the page's thread several times as much as
 * a message to a worker, which counts where a keyboard gets over 200 reports a second.
 */
export class ReportRelay {
  /** From when the worker has reached the service until `close`. Never, if it can't. */
  isReady = false;
  readonly #worker = new Worker(new URL('./reportWorker.ts', import.meta.url), { type: 'module' });
  readonly #waiting = new Map<number, (failure: string | undefined) => void>();
  #lastId = 0;

  constructor(port: number) {
    this.#worker.onmessage = ({ data }: MessageEvent<ReportOutcome>) => {
      if (data === 'ready') {
        this.isReady = true;
        return;
      }
      this.#waiting.get(data.id)?.(data.failure);
      this.#waiting.delete(data.id);
      if (!this.isReady) this.close();
    };
    this.#post({ port });
  }

  /** Rejects when the call fails. */
  sendFeatureReport(report: FeatureReport): Promise<void> {
    const id = ++this.#lastId;
    this.#post({ id, report });
    return new Promise((resolve, reject) => {
      this.#waiting.set(id, (failure) => (failure === undefined ? resolve() : reject(new Error(failure))));
    });
  }

  /** The worker stays until the reports under way are answered: their interfaces wait for that. */
  close(): void {
    this.isReady = false;
    if (this.#waiting.size === 0) this.#worker.terminate();
  }

  #post(order: ReportOrder): void {
    this.#worker.postMessage(order);
  }
}
