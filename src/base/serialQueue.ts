/** Runs async functions one after the other, in the order of the calls. A failure doesn't stop the next one. */
export class SerialQueue {
  #last: Promise<unknown> = Promise.resolve();
  #open = 0;

  get isIdle(): boolean {
    return this.#open === 0;
  }

  /** Inside `work`, never await another `run` of the same queue: it would only start after `work` has ended. */
  run<T>(work: () => Promise<T>): Promise<T> {
    const result = this.#last.then(work);
    const end = () => void this.#open--;
    this.#open++;
    this.#last = result.then(end, end);
    return result;
  }
}

/** Work with the same key runs one after the other; work with different keys runs in parallel. */
export class KeyedQueue {
  readonly #queues = new Map<string, SerialQueue>();

  run<T>(key: string, work: () => Promise<T>): Promise<T> {
    const queue = this.#queues.get(key) ?? new SerialQueue();
    this.#queues.set(key, queue);
    const result = queue.run(work);
    const tidy = () => queue.isIdle && this.#queues.get(key) === queue && this.#queues.delete(key);
    result.then(tidy, tidy);
    return result;
  }

  /** Starts a new queue for the key: later work doesn't wait for what is still running or queued. */
  startAnew(key: string): void {
    this.#queues.delete(key);
  }
}
