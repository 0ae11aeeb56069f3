import type { HeadersReceivedResponse, OnHeadersReceivedListenerDetails, Session } from 'electron';
import { servicePorts } from '#services/platform/ports';
import build from '../../company/build.json';
import { pageOrigin } from './pageFiles';

type Reply = Pick<OnHeadersReceivedListenerDetails, 'method' | 'responseHeaders'>;

/** Wildcards are valid for calls without credentials. All headers are exposed: gRPC-Web may use them for errors. */
const permissions = {
  'access-control-allow-origin': [pageOrigin],
  'access-control-allow-methods': ['POST'],
  'access-control-allow-headers': ['*'],
  'access-control-allow-private-network': ['true'],
  'access-control-expose-headers': ['*'],
  'access-control-max-age': ['7200'],
};

/** Replaces the CORS headers of a service's reply, so that the desktop page may read it. */
export function permitPage({ method, responseHeaders = {} }: Reply): HeadersReceivedResponse {
  // Drop the service's own CORS headers: a header with two values fails the browser's check, even if both are the same.
  const others = Object.entries(responseHeaders).filter(([name]) => !/^access-control-/i.test(name));
  return {
    responseHeaders: { ...Object.fromEntries(others), ...permissions },
    ...(method === 'OPTIONS' && { statusLine: 'HTTP/1.1 204 No Content' }),
  };
}

/**
 * Lets the page call the local services and the AI service directly, even if they permit only web origins, and not the
 * page's own scheme.
 */
export function permitServices({ webRequest }: Session): void {
  const local = Object.values(servicePorts).map((port) => `http://127.0.0.1:${port}/*`);
  const urls = [...local, `https://${build.hosts.ai}/*`];
  webRequest.onHeadersReceived({ urls }, (reply, answer) => answer(permitPage(reply)));
}
