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

/** Signals of the calls that received data since their timeout was last checked. */
const arriving = new WeakSet<AbortSignal>();

/** Timeout for reading saved works, in milliseconds: the service may first collect hundreds of megabytes. */
const LIBRARY_DEADLINE = 60_000;
const { getAllValuesFromDb, getItemFromDb } = IotManager.method;
const libraryReads = new Set<DescMethod>([getAllValuesFromDb, getItemFromDb]);

/**
 * Adds a timeout to single calls: a call that hangs would block the queued ones. Connect's own `timeoutMs` isn't used,
 * because it adds a header that every service would have to allow (CORS).
 */
const limitCalls: Interceptor = (next) => async (request) => {
  if (request.stream) return next(request);
  const overdue = new AbortController();
  const deadline = libraryReads.has(request.method) ? LIBRARY_DEADLINE : callDeadline;
  return anySignal([request.signal, overdue.signal], async (signal) => {
    let timer = 0;
    const limit = () => {
      // While the browser's permission prompt is open, calls wait. Afterwards, the service gets its full time.
      const mayWait = localAccess.isPromptPossible;
      timer = setUnthrottledTimeout(() => {
        // Extend the timeout while the user is asked, or while data arrives: saved works may have many megabytes.
        if (mayWait || localAccess.isPromptPossible || arriving.delete(signal)) limit();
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

/** Streams bypass `localAccess.pass`: it takes a call without a reply for one that waits for the permission prompt. */
const followAccess: Interceptor = (next) => async (request) => {
  if (localAccess.isBlocked) throw new ConnectError('the browser forbids it', Code.PermissionDenied);
  return request.stream ? next(request) : localAccess.pass(() => next(request), request.signal);
};

/** Size in bytes from which processing a message noticeably blocks the page. */
const LARGE = 256 * 1024;

const isLarge = (value: unknown): value is Uint8Array<ArrayBuffer> =>
  value instanceof Uint8Array && value.length > LARGE;

/** Pauses while a large reply arrives, so that the page can redraw: Connect reads all available data in one go. */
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

/**
 * Appends a field to the encoded message: Protobuf allows any order. As a blob, the bytes are sent without blocking the
 * page.
 */
const sendWith =
  (fieldNumber: number, bytes: Uint8Array<ArrayBuffer>): typeof fetch =>
  async (address, options) => {
    const body = options?.body as Uint8Array<ArrayBuffer>;
    const start = new BinaryWriter().tag(fieldNumber, WireType.LengthDelimited).uint32(bytes.length).finish();
    // gRPC-Web puts a byte of flags and the message's length (32 bits) before the message.
    const head = new DataView(body.buffer, body.byteOffset);
    head.setUint32(1, head.getUint32(1) + start.length + bytes.length);
    return fetch(address, { ...options, body: new Blob([body, start, await blobOf(bytes)]) });
  };

export function loopbackAddress(port: number): string {
  return `http://127.0.0.1:${port}`;
}

const transportOf = (port: number, send = fetch) =>
  createGrpcWebTransport({
    baseUrl: loopbackAddress(port),
    interceptors: [limitCalls, followAccess, withoutLibraryName],
    fetch: send,
  });

/** Sends large fields without Connect's encoder, which would copy them several times and block the page meanwhile. */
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

/** Milliseconds to wait before a retry, by the number of failures in a row. */
export const retryPause = (failures: number) => Math.min(500 * failures, 4000);

export async function replyOf<Reply>(name: string, call: Promise<Reply>): Promise<Reply | undefined> {
  const [reply, failure] = await tryAwait(call);
  if (failure) console.warn(`[Services] ${name}: ${errorText(failure)}`);
  return reply;
}
