import type { RequestListener } from 'node:http';
import { Readable } from 'node:stream';
import { buffer } from 'node:stream/consumers';
import { pipeline } from 'node:stream/promises';

/**
 * Turns a function from `Request` to `Response` into a listener for Node's HTTP server. If the function rejects or
 * returns `Response.error()`, the client gets a network error.
 */
export function fetchListener(answer: (request: Request) => Promise<Response>): RequestListener {
  return async (incoming, outgoing) => {
    const gone = new AbortController();
    outgoing.on('close', () => gone.abort());
    try {
      const { method, url, headers } = incoming;
      const body = await buffer(incoming);
      const reply = await answer(
        new Request(`http://${headers.host}${url}`, {
          method,
          headers: Object.entries(headers).map(([name, value]) => [name, String(value)]),
          body: body.length > 0 ? new Uint8Array(body) : undefined,
          signal: gone.signal,
        }),
      );
      if (reply.type === 'error') throw new Error('No reply');
      outgoing.writeHead(reply.status, [...reply.headers].flat());
      await pipeline(Readable.from(reply.body ?? []), outgoing);
    } catch {
      // Send an invalid reply: if the connection just closed, browsers would send the request again.
      if (!outgoing.headersSent) outgoing.socket?.end('no reply\r\n\r\n');
    }
  };
}
