import type { DescMethod } from '@bufbuild/protobuf';
import { BinaryWriter, WireType } from '@bufbuild/protobuf/wire';
import { Code, ConnectError, type Interceptor, type Transport } from '@connectrpc/connect';
import { createGrpcWebTransport } from '@connectrpc/connect-web';
import { anySignal } from '#base/anySignal';
import { blobOf } from '#base/blobs';
import { errorText } from '#base/errors';
import { clearUnthrottledTimeout, setUnthrottledTimeout } from '#base/unthrottledTimer';
import { pauses, tryAwait } from '#base/waiting';
import { IotManager } from './generated/iot_manager_pb';
import { withoutLibraryName } from './libraryHeader';
import { localAccess } from './localAccess';
import { callDeadline } from './platform/ports';

/** By their signals, the calls of which something has arrived since their time was last looked at. */
const arriving = new WeakSet<AbortSignal>();

/** The service gathers works, which may be hundreds of megabytes, before it sends the first byte. */
const LIBRARY_DEADLINE = 60_000;
const { getAllValuesFromDb, getItemFromDb } = IotManager.method;
const libraryReads = new Set<DescMethod>([getAllValuesFromDb, getItemFromDb]);

/**
 * A call that hangs would hold up every queue behind it; streams are meant to last. The library's own `timeoutMs`
 * isn't used because it adds a header, which a service would have to permit to the page.
 */
const limitCalls: Interceptor = (next) => async (request) => {
  if (request.stream) return next(request);
  const overdue = new AbortController();
  const deadline = libraryReads.has(request.method) ? LIBRARY_DEADLINE : callDeadline;
  return anySignal([request.signal, overdue.signal], async (signal) => {
    let timer = 0;
    const limit = () => {
      // While the user is asked, the call waits in the browser; after that, the service has its full time.
      const mayWait = localAccess.mayBeAsking;
      timer = setUnthrottledTimeout(() => {
        // A library of many megabytes may take longer to arrive.
        if (mayWait || localAccess.mayBeAsking || arriving.delete(signal)) limit();
        else overdue.abort(new ConnectError(`${request.method.name} got no answer`, Code.DeadlineExceeded));
      }, deadline);
    };
    limit();
    try {
      return await next({ ...request, signal });
    } finally {
      clearUnthrottledTimeout(timer);
    }
  });
};

/** A stream may stay silent for long, so only single calls show that the browser holds them back. */
const followAccess: Interceptor = (next) => async (request) => {
  if (localAccess.isBlocked) throw new ConnectError('the browser forbids it', Code.PermissionDenied);
  return request.stream ? next(request) : localAccess.pass(() => next(request), request.signal);
};

/** Bytes whose way through the library stalls the page. */
const LARGE = 256 * 1024;

const isLarge = (value: unknown): value is Uint8Array<ArrayBuffer> =>
  value instanceof Uint8Array && value.length > LARGE;

/** What has arrived is read in one go, which takes long for megabytes. */
const fetchGently: typeof fetch = async (address, options) => {
  const noteArrival = () => options?.signal && arriving.add(options.signal);
  const reply = await fetch(address, options);
  noteArrival();
  const pause = pauses();
  let received = 0;
  const pieces = new TransformStream<Uint8Array, Uint8Array>({
    transform(piece, next) {
      noteArrival();
      next.enqueue(piece);
      received += piece.length;
      return received > LARGE ? pause() : undefined;
    },
  });
  return new Response(reply.body?.pipeThrough(pieces), reply);
};

/** Appends a field to the message that is sent; fields may stand in any order. A blob leaves the page's thread at once. */
const sendWith =
  (fieldNumber: number, bytes: Uint8Array<ArrayBuffer>): typeof fetch =>
  async (address, options) => {
    const body = options?.body as Uint8Array<ArrayBuffer>;
    const start = new BinaryWriter().tag(fieldNumber, WireType.LengthDelimited).uint32(bytes.length).finish();
    // A byte of flags comes first, then the message's length.
    const head = new DataView(body.buffer, body.byteOffset);
    head.setUint32(1, head.getUint32(1) + start.length + bytes.length);
    return fetch(address, { ...options, body: new Blob([body, start, await blobOf(bytes)]) });
  };

/** Base address of a local device service. */
export function loopbackAddress(port: number): string {
  return `http://127.0.0.1:${port}`;
}

const transportOf = (port: number, send = fetch) =>
  createGrpcWebTransport({
    baseUrl: loopbackAddress(port),
    interceptors: [limitCalls, followAccess, withoutLibraryName],
    fetch: send,
  });

/** Megabytes go past the library, which copies a message several times while the page stands still. */
export function loopbackTransport(port: number): Transport {
  const usual = transportOf(port, fetchGently);
  return {
    ...transportOf(port),
    unary(method, signal, timeoutMs, header, message, contextValues) {
      for (const [name, value] of Object.entries(message)) {
        const field = method.input.field[name];
        if (!field || !isLarge(value)) continue;
        const transport = transportOf(port, sendWith(field.number, value));
        const rest = { ...message, [name]: undefined };
        return transport.unary(method, signal, timeoutMs, header, rest, contextValues);
      }
      return usual.unary(method, signal, timeoutMs, header, message, contextValues);
    },
  };
}

/** Milliseconds to wait for a service after so many failures in a row: 500, 1000, 1500 and on, up to 4000. */
export const retryPause = (failures: number) => Math.min(500 * failures, 4000);

/** Undefined, and a line in the log, when the call fails. */
export async function replyOf<Reply>(name: string, call: Promise<Reply>): Promise<Reply | undefined> {
  const [reply, failure] = await tryAwait(call);
  if (failure) console.warn(`[Services] ${name}: ${errorText(failure)}`);
  return reply;
}
