import {
  type CloudBases,
  type CloudService,
  relayBases,
  storedCookieHeader,
} from '#services/platform/cloudServices';
import { CookieJar } from './cookieJar';
import { isOwnAddress } from './pageFiles';
import type { FetchOutside } from './runtime';

type Handler = (request: Request) => Promise<Response>;

const services = Object.keys(relayBases) as CloudService[];

/**
 * Replaces the server's content type. The page receives the reply from its own origin, so a downloaded file could
 * otherwise run as a script of the page.
 */
function asPlainBytes({ status, headers, body }: Response): Response {
  const passed = new Headers({
    'content-type': 'application/octet-stream',
    'x-content-type-options': 'nosniff',
  });
  const length = headers.get('content-length');
  // A compressed body is already decompressed here, so the server's content length is wrong.
  if (length && !headers.has('content-encoding')) passed.set('content-length', length);
  return new Response(body, { status, headers: passed });
}

/** Relays the page's requests for `relayBases` to the cloud servers, and passes all others to `otherwise`. */
export function relayCloud(bases: CloudBases, fetchOutside: FetchOutside, otherwise: Handler): Handler {
  const accountCookies = new CookieJar();

  async function relay(request: Request, service: CloudService, path: string): Promise<Response> {
    const { method, signal } = request;
    const headers = new Headers();
    const type = request.headers.get('content-type');
    if (type) headers.set('content-type', type);
    const isAccount = service === 'account';
    if (isAccount)
      headers.set('cookie', accountCookies.header(request.headers.get(storedCookieHeader) ?? ''));
    const body = request.body && (await request.arrayBuffer());
    // Don't follow redirects: they could send the request, and a password in it, to another server.
    const options = { method, headers, body, signal, redirect: 'error' } as const;
    const reply = await fetchOutside(bases[service] + path, options);
    if (isAccount) accountCookies.store(reply.headers.getSetCookie());
    return asPlainBytes(reply);
  }

  return async (request) => {
    // `URL` has already resolved every "..", so the path can't leave its base.
    const { pathname, search } = new URL(request.url);
    const service = services.find((name) => pathname.startsWith(`${relayBases[name]}/`));
    if (!service || !isOwnAddress(request.url)) return otherwise(request);
    const path = pathname.slice(relayBases[service].length) + search;
    return relay(request, service, path).catch(() => Response.error());
  };
}
