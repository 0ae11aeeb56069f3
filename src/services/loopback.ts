import { Code, ConnectError, type Interceptor } from '@connectrpc/connect';
import { createGrpcWebTransport } from '@connectrpc/connect-web';
import { errorText } from '#base/errors';
import { clearSteadyTimeout, setSteadyTimeout } from '#base/steadyTimer';
import { sleep, tryAwait } from '#base/waiting';
import { localAccess } from './localAccess';
import { callDeadline } from './platform/ports';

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
  let timer = 0;
  const limit = () => {
    // While the user is asked, the call waits in the browser; after that, the service has its full time.
    const mayWait = localAccess.mayBeAsking;
    timer = setSteadyTimeout(() => {
      if (mayWait || localAccess.mayBeAsking) limit();
      else call.abort(new ConnectError(`${request.method.name} got no answer`, Code.DeadlineExceeded));
    }, callDeadline);
  };
  limit();
  try {
    return await next({ ...request, signal: call.signal });
  } finally {
    clearSteadyTimeout(timer);
  }
};

/** A stream may stay silent for long, so only single calls show that the browser holds them back. */
const followAccess: Interceptor = (next) => async (request) => {
  if (localAccess.isBlocked) throw new ConnectError('the browser forbids it', Code.PermissionDenied);
  return request.stream ? next(request) : localAccess.pass(() => next(request), request.signal);
};

const LARGE_BODY = 256 * 1024;

/** The browser hands megabytes of plain bytes over on the page's thread, which stalls it, and a blob beside it. */
const fetchAside: typeof fetch = async (address, options) => {
  const body = options?.body;
  if (!ArrayBuffer.isView(body) || body.byteLength <= LARGE_BODY) return fetch(address, options);
  // To put the body together took as long as the blob will.
  await sleep(0);
  return fetch(address, { ...options, body: new Blob([body]) });
};

/** Base address of a local device service. */
export function loopbackAddress(port: number): string {
  return `http://127.0.0.1:${port}`;
}

export function loopbackTransport(port: number) {
  return createGrpcWebTransport({
    baseUrl: loopbackAddress(port),
    interceptors: [limitCalls, followAccess],
    fetch: fetchAside,
  });
}

/** Milliseconds to wait for a service after so many failures in a row: 500, 1000, 1500 and on, up to 4000. */
export const retryPause = (failures: number) => Math.min(500 * failures, 4000);

/** Undefined, and a line in the log, when the call fails. */
export async function replyOf<Reply>(name: string, call: Promise<Reply>): Promise<Reply | undefined> {
  const [reply, failure] = await tryAwait(call);
  if (failure) console.warn(`[Services] ${name}: ${errorText(failure)}`);
  return reply;
}
