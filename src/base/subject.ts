/** Delivers published values to its observers; it keeps no value for those who come later. */
export class Subject<T> {
  private readonly observers = new Set<(value: T) => void>();

  subscribe(observer: (value: T) => void): void {
    this.observers.add(observer);
  }

  /** Walks the live set: an observer that joins during a delivery still gets the value. */
  next(value: T): void {
    for (const observer of this.observers) observer(value);
  }

  unsubscribe(observer: (value: T) => void): void {
    this.observers.delete(observer);
  }

  /** Nothing in the application calls it. */
  clearSubscribe(): void {
    this.observers.clear();
  }
}
