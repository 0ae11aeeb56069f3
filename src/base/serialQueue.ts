/** Runs pieces of work one after the other, in the order in which they came. A failure doesn't stop the next. */
export class SerialQueue {
  #last: Promise<unknown> = Promise.resolve();
  #open = 0;

  get isIdle(): boolean {
    return this.#open === 0;
  }

  /** Work must not await another turn of the same queue: that one only starts after it. */
  run<T>(work: () => Promise<T>): Promise<T> {
    const result = this.#last.then(work);
    const end = () => void this.#open--;
    this.#open++;
    this.#last = result.then(end, end);
    return result;
  }
}

/** One queue for each key, kept only while it has work. */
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

  /** What comes from now on doesn't wait for the work that is left. */
  startAnew(key: string): void {
    this.#queues.delete(key);
  }
}
