/*
 * Sends requests through `relayCloud` to a simulated cloud server, and checks both what the server
 * receives and what the page gets back. Each test starts with a new server and a new relay, so
 * with an empty cookie jar. Within a test, the jar carries cookies from one call to the next, so
 * the order of the calls matters.
 */
import { beforeEach, expect, it } from 'vitest';
import { cloudBases, storedCookieHeader } from '#services/platform/cloudServices';
import type { CloudStandIn } from '#simulator/cloud/index';
import { testCloudServer } from '#tests/support/cloud';
import { relayCloud } from './cloudRelay';

let cloud: CloudStandIn;
let ask: (path: string, stored?: string) => Promise<Response>;

beforeEach(async () => {
  cloud = await testCloudServer();
  const relay = relayCloud(
    cloudBases(true, cloud.origin),
    fetch,
    async () => new Response('a file of the page'),
  );
  ask = (path, stored = '') =>
    relay(new Request(`studio://page/cloud/${path}`, { headers: { [storedCookieHeader]: stored } }));
});

it('merges the stored cookie with its jar, for the account service alone', async () => {
  // Returns the cookie header that the server received. `setCookie` belongs to the reply, so it
  // shows its effect in a later call.
  const cookieSent = async (path: string, stored: string, setCookie = '') => {
    cloud.hinder({ reply: { headers: { 'set-cookie': setCookie } } });
    await ask(path, stored);
    return cloud.requests.at(-1)?.cookie;
  };
  expect(await cookieSent('account/login', 's=old', 's=new==; Path=/')).toBe('s=old');
  expect(await cookieSent('account/x', '')).toBe('s=new==');
  expect(await cookieSent('community/x', 's=old', 's=foreign')).toBeUndefined();
  expect(await cookieSent('account/logout', 'a=1; s=old', 's=; Max-Age=0')).toBe('a=1; s=new==');
  // The comma after "Thu" separates nothing, because no name with "=" follows it. The text
  // therefore yields three cookies, of which `u` has already expired and `v` and `w` remain.
  const joined = 'u=1; Expires=Thu, 01 Jan 1970 00:00:00 GMT, v=2; Path=/, w=3';
  expect(await cookieSent('account/x', 'u=0', joined)).toBe('u=0');
  expect(await cookieSent('account/x', '', 'v=; Max-Age=0, w=; Max-Age=0')).toBe('v=2; w=3');
  expect(await cookieSent('account/x', 's=later', 't=1; Expires=Thu, 01 Jan 1970 00:00:00 GMT')).toBe(
    's=later',
  );
  // `s=later` was merged into one request alone: stored cookies never enter the jar.
  expect(await cookieSent('account/x', '')).toBe('');
});

it('passes on nothing of a reply but status, length and body', async () => {
  const headers = {
    'content-type': 'text/javascript',
    'content-length': '7',
    'set-cookie': 'a=1',
    refresh: '0',
  };
  cloud.hinder({ reply: { status: 418, body: 'alert()', headers } });
  const reply = await ask('communityFiles/x');
  expect([reply.status, await reply.text(), Object.fromEntries(reply.headers)]).toEqual([
    418,
    'alert()',
    {
      'content-type': 'application/octet-stream',
      'content-length': '7',
      'x-content-type-options': 'nosniff',
    },
  ]);
});

it('asks nothing outside its bases, also not when it is redirected', async () => {
  // `URL` resolves `%2e%2e` like "..", so the first two paths leave `account/`. The third lacks
  // the slash after the service's name, and `constructor` would be found by a plain property
  // lookup on an object.
  for (const path of ['account/../x', 'account/%2e%2e/x', 'account@example.com/', 'constructor/x']) {
    expect(await (await ask(path)).text()).toBe('a file of the page');
  }
  cloud.hinder({ times: 1, reply: { status: 307, headers: { location: '/elsewhere' } } });
  expect((await ask('account/login')).type).toBe('error');
  // Just the login reached the server: the redirect to `/elsewhere` wasn't followed.
  expect(cloud.requests.map(({ path }) => path)).toEqual(['/v1/login']);
});
