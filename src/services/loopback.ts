import { Code, ConnectError, type Interceptor } from '@connectrpc/connect';
import { createGrpcWebTransport } from '@connectrpc/connect-web';

/** Milliseconds after which a single call has failed. A service that works answers within a few. */
export const callDeadline = 10_000;

/**
 * A call that hangs would hold up every queue behind it; streams are meant to last. The library's own `timeoutMs`
 * isn't used because it adds a header, which a service would have to permit to the page.
 */
const limitCalls: Interceptor = (next) => async (request) => {
  if (request.stream) return next(request);
  const call = new AbortController();
  const { signal } = request;
  const follow = () => call.abort(signal.reason);
  if (signal.aborted) follow();
  signal.addEventListener('abort', follow);
  const timer = setTimeout(
    () => call.abort(new ConnectError(`${request.method.name} got no answer`, Code.DeadlineExceeded)),
    callDeadline,
  );
  try {
    return await next({ ...request, signal: call.signal });
  } finally {
    clearTimeout(timer);
  }
};

/** Base address of a local device service. */
export function loopbackAddress(port: number): string {
  return `http://127.0.0.1:${port}`;
}

export function loopbackTransport(port: number) {
  return createGrpcWebTransport({ baseUrl: loopbackAddress(port), interceptors: [limitCalls] });
}

/** Milliseconds to wait for a service after so many failures in a row: 500, 1000, 1500 and on, up to 4000. */
export const retryPause = (failures: number) => Math.min(500 * failures, 4000);
