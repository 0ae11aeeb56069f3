/** A queue for one reader, which waits for new items with `for await`. */
export class Mailbox<Item> implements AsyncIterable<Item> {
  readonly #items: Item[] = [];
  #over = false;
  #failure: Error | undefined;
  #wake = () => {};

  /** Aborting the signal ends the queue without an error. */
  constructor(signal: AbortSignal) {
    if (signal.aborted) this.#over = true;
    signal.addEventListener('abort', () => this.end(), { once: true });
  }

  push(item: Item): void {
    this.#items.push(item);
    this.#wake();
  }

  end(failure?: Error): void {
    this.#over = true;
    this.#failure = failure;
    this.#wake();
  }

  async *[Symbol.asyncIterator](): AsyncIterator<Item> {
    while (true) {
      while (this.#items.length > 0) yield this.#items.shift()!;
      if (this.#failure) throw this.#failure;
      if (this.#over) return;
      await new Promise<void>((resolve) => {
        this.#wake = resolve;
      });
    }
  }
}
