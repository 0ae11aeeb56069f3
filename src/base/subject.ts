/** Passes each value to all current observers. Later observers don't get earlier values. */
export class Subject<T> {
  private readonly observers = new Set<(value: T) => void>();

  subscribe(observer: (value: T) => void): void {
    this.observers.add(observer);
  }

  /** An observer that subscribes while a value is being delivered still gets that value. */
  next(value: T): void {
    for (const observer of this.observers) observer(value);
  }

  unsubscribe(observer: (value: T) => void): void {
    this.observers.delete(observer);
  }

  /** Public API, unused here. */
  clearSubscribe(): void {
    this.observers.clear();
  }
}
