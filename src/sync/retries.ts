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

  /** The last question got no answer. */
  get hasMissed(): boolean {
    return this.#misses > 0;
  }

  /** The device has just missed the last of the quick tries. */
  get hasRunOut(): boolean {
    return this.#misses === READ_TRIES;
  }

  /** To be called once in a pass. True when the question is due in it. */
  countPass(): boolean {
    return this.#passesToSkip-- <= 0;
  }

  note(isAnswered: boolean): void {
    this.#misses = isAnswered ? 0 : this.#misses + 1;
    this.#passesToSkip = this.#misses < READ_TRIES ? 0 : 2 ** (this.#misses - READ_TRIES);
  }

  /** There is reason to hope for an answer again. */
  clear(): void {
    this.note(true);
  }
}
