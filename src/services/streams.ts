import { Subject } from '#base/subject';

export type ToastType = 'success' | 'error' | 'warning' | 'info' | 'loading';

export interface ToastOptions {
  /** Milliseconds until the toast closes by itself; false keeps it open. */
  autoClose?: number | false;
  position?: 'top-left' | 'top-center' | 'top-right' | 'bottom-left' | 'bottom-center' | 'bottom-right';
}

export interface ToastMessage {
  type: ToastType;
  /** Text, or parts that are joined. Each part is translated when the toast is shown. */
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
