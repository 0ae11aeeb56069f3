import { createClient, createRouterTransport } from '@connectrpc/connect';
import { onTestFinished, vi } from 'vitest';
import { companyKey } from '#services/cloud/company';
import { IotManager } from '#services/generated/iot_manager_pb';
import { iotManager } from '#services/iot/iotManager';
import { SessionStore } from '#services/kv/sessionStore';
import type { Account } from '#simulator/cloud/accounts';
import { CloudStandIn } from '#simulator/cloud/index';
import { IotManagerStandIn } from '#simulator/services/iotManager';

/** Gives a unit test an empty key-value store behind `iotManager`. */
export async function testIotDb(): Promise<IotManagerStandIn> {
  const standIn = new IotManagerStandIn();
  const client = createClient(IotManager, createRouterTransport(standIn.routes));
  const { value } = await client.startClientMonitoring({})[Symbol.asyncIterator]().next();
  Object.assign(iotManager, { CLIENT: client, sessionId: value.clientInfo.sessionId });
  onTestFinished(() => {
    iotManager.sessionId = undefined;
  });
  return standIn;
}

/** Starts a simulated cloud on a free port until the test ends. */
export async function testCloudServer(): Promise<CloudStandIn> {
  const cloud = new CloudStandIn(0);
  await cloud.start();
  onTestFinished(() => cloud.stop());
  return cloud;
}

/** Redirects a unit test's cloud requests to a simulated cloud, and keeps its session cookie as a browser would. */
export async function testCloud(): Promise<CloudStandIn> {
  const cloud = await testCloudServer();
  const { fetch } = globalThis;
  let cookie = '';
  const detour = vi.spyOn(globalThis, 'fetch').mockImplementation(async (address, options) => {
    const headers = new Headers(options?.headers);
    const hasCookies = options?.credentials === 'include';
    if (hasCookies) headers.set('cookie', cookie);
    const reply = await fetch(String(address).replace(/^https:\/\/[^/]+/, cloud.origin), {
      ...options,
      headers,
    });
    if (hasCookies) cookie = reply.headers.get('set-cookie')?.split(';')[0] ?? cookie;
    return reply;
  });
  onTestFinished(() => detour.mockRestore());
  return cloud;
}

/** Stores a session of the account as sign-in does. Needs `testIotDb`. */
export async function signIn(cloud: CloudStandIn, account: Account = cloud.accounts.add()): Promise<Account> {
  const { password: _, ...user } = account;
  await SessionStore.setUserSessionPath([cloud.accounts.openSession(account)]);
  await SessionStore.setSessionUser([{ ...user, company: companyKey }]);
  return account;
}
