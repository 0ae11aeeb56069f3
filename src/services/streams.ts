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

  clearSubscribe(): void {
    this.observers.clear();
  }
}

export type ToastType = 'success' | 'error' | 'warning' | 'info' | 'loading';

export interface ToastOptions {
  /** Milliseconds until the toast closes by itself; false keeps it open. */
  autoClose?: number | false;
  position?: 'top-left' | 'top-center' | 'top-right' | 'bottom-left' | 'bottom-center' | 'bottom-right';
}

export interface ToastMessage {
  type: ToastType;
  /** Source texts, each looked up in the current language when shown. */
  message: string | string[];
  options?: ToastOptions;
}

export type HttpStatusEvent = { status: 'pending' | 'settled' } | { status: 'error'; errorMessage: string };

export enum DeviceError {
  DEVICE_NOT_SUPPORTED = 1,
}

export interface DeviceErrorEvent {
  errorCode: DeviceError;
  errorMessage: string;
}

export const messageBus = new Subject<ToastMessage>();
export const httpStatusBus = new Subject<HttpStatusEvent>();
export const deviceErrorBus = new Subject<DeviceErrorEvent>();

export function sleep(milliseconds: number): Promise<void> {
  return new Promise((resolve) => setTimeout(resolve, milliseconds));
}

/** [result, nothing] or [nothing, failure], so that callers branch instead of catching. */
export async function tryAwait<T>(
  operation: PromiseLike<T>,
): Promise<[result: T, failure: undefined] | [result: undefined, failure: NonNullable<unknown>]> {
  try {
    return [await operation, undefined];
  } catch (failure) {
    return [undefined, failure as NonNullable<unknown>];
  }
}

export function errorText(failure: unknown): string {
  const text = failure instanceof Error ? failure.message : String(failure);
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}
