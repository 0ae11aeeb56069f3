/*
 * Checks both ways in which the desktop page gets permission to read a service's replies: the
 * simulated services grant it themselves when asked by a preflight request, and `permitPage`
 * rewrites the headers of a service that names another origin.
 */
import { expect, test } from 'vitest';
import { testSimulator } from '#tests/support/application';
import { permitPage } from './serviceCors';

test("the stand-ins answer the desktop page's origin", async () => {
  const { ports } = await testSimulator({ devices: [] });
  for (const port of [ports.iotManager, ports.commonHid, ports.musicRhythm, ports.screenCapture, ports.ai]) {
    const { ok, headers } = await fetch(`http://127.0.0.1:${port}/any`, {
      method: 'OPTIONS',
      headers: { origin: 'studio://page', 'access-control-request-headers': 'content-type,x-grpc-web' },
    });
    expect([ok, headers.get('access-control-allow-origin')]).toEqual([true, 'studio://page']);
    expect(headers.get('access-control-allow-headers')).toContain('x-grpc-web');
  }
});

test('a service that knows only web origins is made to permit the page', () => {
  const responseHeaders = { 'Access-Control-Allow-Origin': ['https://web.example'], 'grpc-status': ['5'] };
  const call = permitPage({ method: 'POST', responseHeaders });
  // Search without regard to case: `Access-Control-Allow-Origin` and its lower-case form are
  // different keys of an object, so the old value could stay beside the new one unnoticed.
  const origins = Object.entries(call.responseHeaders ?? {}).filter(([name]) => /allow-origin/i.test(name));
  expect(origins).toEqual([['access-control-allow-origin', ['studio://page']]]);
  expect([call.responseHeaders?.['grpc-status'], call.statusLine]).toEqual([['5'], undefined]);
  expect(permitPage({ method: 'OPTIONS' }).statusLine).toContain('204');
});
