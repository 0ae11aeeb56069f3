import { Agent, type IncomingMessage, request } from 'node:http';
import { buffer } from 'node:stream/consumers';
import { listOf } from '#base/checks';
import { tryEach } from '#base/waiting';
import { CommonHid } from '#services/generated/hid_pb';
import { callDeadline } from '#services/platform/ports';
import type { ShellBridge } from '#services/platform/shellBridge';

const isMessageList = listOf((value) => value instanceof Uint8Array);

/** gRPC-Web puts a byte of flags and the message's length (32 bits) before the message. */
function enveloped(message: Uint8Array): Buffer {
  const head = Buffer.alloc(5);
  head.writeUInt32BE(message.length, 1);
  return Buffer.concat([head, message]);
}

/**
 * Returns the error text of a failed call. The reply message is always empty, so all text in the body is the gRPC
 * trailer. An early failure may be reported in the headers instead.
 */
async function failureOf(reply: IncomingMessage): Promise<string | undefined> {
  const trailer = (await buffer(reply)).toString('latin1');
  const field = (name: string) => reply.headers[name] ?? new RegExp(`${name}: *(.*)`, 'i').exec(trailer)?.[1];
  if (field('grpc-status') === '0') return undefined;
  return String(field('grpc-message') || `HTTP ${reply.statusCode}, status ${field('grpc-status')}`);
}

/**
 * Makes the HID service's `SendFeatureReport` calls for the page. Light sync needs 233 calls a second for each
 * keyboard, and requests through the browser are too slow for that.
 */
export function createReportRelay(port: number, deadline = callDeadline): ShellBridge['sendFeatureReports'] {
  const options = {
    agent: new Agent({ keepAlive: true }),
    host: '127.0.0.1',
    port,
    method: 'POST',
    path: `/${CommonHid.typeName}/${CommonHid.method.sendFeatureReport.name}`,
    headers: { 'content-type': 'application/grpc-web+proto', 'x-grpc-web': '1' },
  };
  const send = async (message: Uint8Array, signal: AbortSignal) => {
    signal.throwIfAborted();
    const failure = await new Promise<string | undefined>((resolve, reject) => {
      const call = request({ ...options, signal }, (reply) => resolve(failureOf(reply)));
      call.on('error', (error) => reject(signal.reason ?? error)).end(enveloped(message));
    });
    if (failure) throw new Error(failure);
  };
  return async (messages) => {
    if (!isMessageList(messages)) throw new Error('Feature reports must be encoded messages');
    // Use one timeout for all reports together, since the commands of all devices wait meanwhile.
    const limit = new AbortController();
    const timer = setTimeout(() => limit.abort(new Error('SendFeatureReport got no answer')), deadline);
    await tryEach(messages, (message) => send(message, limit.signal)).finally(() => clearTimeout(timer));
  };
}
