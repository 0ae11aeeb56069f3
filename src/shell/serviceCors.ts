import type { HeadersReceivedResponse, OnHeadersReceivedListenerDetails, Session } from 'electron';
import { servicePorts } from '#services/platform/ports';
import build from '../../company/build.json';
import { pageOrigin } from './pageFiles';

type Reply = Pick<OnHeadersReceivedListenerDetails, 'method' | 'responseHeaders'>;

/** The calls carry no credentials, so the wildcards count. The status of a call comes in headers of its own. */
const permissions = {
  'access-control-allow-origin': [pageOrigin],
  'access-control-allow-methods': ['POST'],
  'access-control-allow-headers': ['*'],
  'access-control-allow-private-network': ['true'],
  'access-control-expose-headers': ['*'],
  'access-control-max-age': ['7200'],
};

/** A service's reply as if it knew the page's origin. */
export function permitPage({ method, responseHeaders = {} }: Reply): HeadersReceivedResponse {
  // Two values for one of these headers would fail the check, even equal ones.
  const others = Object.entries(responseHeaders).filter(([name]) => !/^access-control-/i.test(name));
  return {
    responseHeaders: { ...Object.fromEntries(others), ...permissions },
    ...(method === 'OPTIONS' && { statusLine: 'HTTP/1.1 204 No Content' }),
  };
}

/**
 * For the services that the page calls directly: the local ones and the assistant's. A service that permits web pages
 * need not permit the page's own scheme, so the shell does it in its place.
 */
export function permitServices({ webRequest }: Session): void {
  const local = Object.values(servicePorts).map((port) => `http://127.0.0.1:${port}/*`);
  const urls = [...local, `https://${build.hosts.ai}/*`];
  webRequest.onHeadersReceived({ urls }, (reply, answer) => answer(permitPage(reply)));
}
