import { notifyWriteFailed } from './requests';

/** Passes on which a write is tried that the device refuses. */
const WRITE_TRIES = 3;

/** After "failed" the user has been told, and the caller shows what the device has. */
export type WriteResult = 'written' | 'again' | 'failed';

/** Counts the refusals of one write, which its task tries once in every pass. */
export class WriteRetries {
  #refusals = 0;

  /** It was refused and waits for its next try. */
  get isOpen(): boolean {
    return this.#refusals > 0;
  }

  note(isWritten: boolean): WriteResult {
    if (!isWritten && ++this.#refusals < WRITE_TRIES) return 'again';
    this.clear();
    if (isWritten) return 'written';
    notifyWriteFailed();
    return 'failed';
  }

  /** The write is no longer wanted. */
  clear(): void {
    this.#refusals = 0;
  }
}

/** Passes in a row on which a silent device is asked again. */
const READ_TRIES = 5;

/**
 * When to repeat a question that got no answer: in the next passes, then ever more rarely. It is never given up, yet
 * a device that stays silent for good holds nobody up.
 */
export class ReadBackoff {
  #misses = 0;
  #passesToSkip = 0;

  /** `notifyFailed` is called when the last of the quick tries got no answer. */
  constructor(private readonly notifyFailed?: () => void) {}

  /** The last question got no answer. */
  get hasMissed(): boolean {
    return this.#misses > 0;
  }

  /**
   * Call this in every pass until there is an answer. Passes in which the question isn't due are skipped, unless it
   * `isUrgent`. `question` returns whether the device answered; undefined leaves the number of misses as it was.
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

  /** There is reason to hope for an answer again. */
  clear(): void {
    this.#misses = 0;
    this.#passesToSkip = 0;
  }
}
