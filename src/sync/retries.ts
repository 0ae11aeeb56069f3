import { notifyWriteFailed } from './requests';

/** Maximum number of passes that try a write which the device rejects. */
const WRITE_TRIES = 3;

/** After "failed", an error has been shown, and the caller has to restore the device's value in the record. */
export type WriteResult = 'written' | 'again' | 'failed';

let rejectedAt = Number.NEGATIVE_INFINITY;

/** Time of the last rejected write that the next pass retries, by `performance.now()`. */
export const lastRejection = (): number => rejectedAt;

/** Counts how often the device has rejected a write, which is tried once in every pass. */
export class WriteRetries {
  #refusals = 0;

  /** Whether a rejected write will be retried. */
  get isOpen(): boolean {
    return this.#refusals > 0;
  }

  note(isWritten: boolean): WriteResult {
    if (!isWritten && ++this.#refusals < WRITE_TRIES) {
      rejectedAt = performance.now();
      return 'again';
    }
    this.clear();
    if (isWritten) return 'written';
    notifyWriteFailed();
    return 'failed';
  }

  /** Call this when the write is no longer needed. */
  clear(): void {
    this.#refusals = 0;
  }
}

/** Number of consecutive passes that try a read without a reply. After that, retries become less frequent. */
const READ_TRIES = 5;

/** Retries a read without a reply, but less and less often, so that an unresponsive device doesn't delay others. */
export class ReadBackoff {
  #misses = 0;
  #passesToSkip = 0;

  /** `notifyFailed` is called after `READ_TRIES` attempts without a reply. */
  constructor(private readonly notifyFailed?: () => void) {}

  /** Whether the last read got no reply. */
  get hasMissed(): boolean {
    return this.#misses > 0;
  }

  /**
   * Call this in every pass until the device replies. Passes without a due retry are skipped, unless `isUrgent`.
   * `question` returns whether the device replied, or undefined if the attempt doesn't count.
   */
  async ask(question: () => Promise<boolean | undefined>, isUrgent = false): Promise<void> {
    if (this.#passesToSkip-- > 0 && !isUrgent) return;
    const isAnswered = await question();
    if (isAnswered) this.clear();
    if (isAnswered !== false) return;
    this.#misses++;
    if (this.#misses >= READ_TRIES) this.#passesToSkip = 2 ** (this.#misses - READ_TRIES);
    if (this.#misses === READ_TRIES) this.notifyFailed?.();
  }

  /** Makes the next `ask` read immediately. Call this when a reply is likely again, for example after sleep. */
  clear(): void {
    this.#misses = 0;
    this.#passesToSkip = 0;
  }
}
