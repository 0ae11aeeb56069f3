/*
 * Checks the HID service from the outside: a gRPC-Web client talks to a running simulator, while
 * `remote` changes its devices over HTTP. A test calls `start` first and then `monitor`, because
 * transfers, locks and listening need the session ID that it returns. The first test compares
 * events in order, so a change in when the service announces something shows up here.
 */
import { createClient } from '@connectrpc/connect';
import { createGrpcWebTransport } from '@connectrpc/connect-node';
import { afterEach, expect, it } from 'vitest';
import { CommonHid, DeviceEvent_EventType as EventType } from '#services/generated/hid_pb';
import { type Simulator, startSimulator } from '../index';
import { remoteControls } from './controlServer';

const KEYBOARD = '/virtual/magneticKeyboard';
const EVENTS = `${KEYBOARD}/events`;

/**
 * Kept outside the tests so that `afterEach` can stop the simulator even if an expectation fails
 * midway.
 */
let simulator: Simulator | undefined;

afterEach(async () => {
  await simulator?.stop();
});

const start = async () => {
  simulator = await startSimulator({ devices: ['magneticKeyboard', 'mouse'], freePorts: true });
  const baseUrl = `http://127.0.0.1:${simulator.services.hid.port}`;
  return {
    baseUrl,
    client: createClient(CommonHid, createGrpcWebTransport({ baseUrl, httpVersion: '1.1' })),
    remote: remoteControls(simulator.ports.controls),
  };
};

type Client = Awaited<ReturnType<typeof start>>['client'];

/** Opens a monitoring session. `notices` waits for its next events, as "type path lockedByClientId". */
async function monitor(client: Client, productId = 0x5029) {
  const stream = client.startDeviceMonitoring({ filters: [{ vendorId: 0x3151, productId }] });
  const replies = stream[Symbol.asyncIterator]();
  const next = async () => (await replies.next()).value?.response;
  // Takes the session off the stream here, so that `notices` starts with the events.
  const first = await next();
  if (first?.case !== 'clientInfo') throw new Error('The session must come first');
  return {
    ...first.value,
    notices: async (count: number) => {
      const seen: string[] = [];
      // Adds whole lists, so the result can be longer than `count`: asking for 1 gives 2 if the
      // list holds two events, and the comparison then fails.
      while (seen.length < count) {
        const response = await next();
        if (response?.case !== 'deviceEventList') throw new Error('The stream ended');
        for (const { eventType, device } of response.value.events) {
          seen.push(`${EventType[eventType]} ${device?.path} ${device?.lockedByClientId}`);
        }
      }
      return seen;
    },
  };
}

it('tells clients of plugging, unplugging and locks, and lets nobody else use a locked device', async () => {
  const { client, remote } = await start();
  const [one, other] = [await monitor(client), await monitor(client)];
  const both = async (...expected: string[]) => {
    for (const session of [one, other]) expect(await session.notices(expected.length)).toEqual(expected);
  };
  await both(`CONNECT ${KEYBOARD} 0`, `CONNECT ${EVENTS} 0`);
  await remote.unplug('magneticKeyboard');
  // The list expected below has no entry for the mouse, which shows that the filter keeps other
  // products out.
  await remote.unplug('mouse');
  await remote.plug('magneticKeyboard');
  await both(
    ...[KEYBOARD, EVENTS].map((path) => `DISCONNECT ${path} 0`),
    ...[KEYBOARD, EVENTS].map((path) => `CONNECT ${path} 0`),
  );

  const { sessionId } = other;
  expect(await client.lockDevice({ path: KEYBOARD, sessionId: one.sessionId })).toMatchObject({
    success: true,
  });
  await both(`LOCKED ${KEYBOARD} ${one.clientId}`);
  expect(await client.lockDevice({ path: KEYBOARD, sessionId })).toMatchObject({
    success: false,
    message: 'Device is already locked by another client',
  });
  // No data is needed: the lock is checked before the report is written.
  await expect(client.write({ path: KEYBOARD, sessionId })).rejects.toThrow('locked');
  await client.unlockDevice({ path: KEYBOARD, sessionId: one.sessionId });
  await both(`UNLOCKED ${KEYBOARD} 0`);
});

it('carries reports with their ID first, refuses what it does not know, and ends its streams on request', async () => {
  const { client, remote, baseUrl } = await start();
  const { sessionId, notices } = await monitor(client);
  const data = Uint8Array.from([0, 0x8f, 0, 0, 0, 0, 0, 0, 0x70, ...Array<number>(56).fill(0)]);
  await client.sendFeatureReport({ path: KEYBOARD, data, sessionId });
  // The request's first byte picks the report. The answer is that ID plus the report's 64 bytes,
  // hence 65.
  const answer = await client.getFeatureReport({ path: KEYBOARD, data: new Uint8Array(65), sessionId });
  expect([...answer.data.subarray(0, 4)]).toEqual([0, 0x8f, 0x0f, 0x27]);
  expect(answer.data).toHaveLength(65);

  // A path without a device is skipped, so `gone` must not stop the reports from `EVENTS`.
  const reports = client.listenManyReports({ paths: ['gone', EVENTS], sessionId })[Symbol.asyncIterator]();
  const report = reports.next();
  // The client can't tell when the stream is open, so repeat the event until a report arrives.
  const repeat = setInterval(() => remote.switch('magneticKeyboard', 'light', 5), 20);
  expect((await report).value).toMatchObject({ path: EVENTS });
  clearInterval(repeat);

  await expect(client.sendFeatureReport({ path: 'gone', data, sessionId })).rejects.toThrow('No device');
  await expect(client.sendFeatureReport({ path: KEYBOARD, data, sessionId: '' })).rejects.toThrow('session');
  // The control server turns the failure into an `error` text, which the proxy throws again here.
  await expect(remote.press('nobody', 1, 1)).rejects.toThrow('nobody');

  const preflight = await fetch(`${baseUrl}/hid.CommonHid/Write`, { method: 'OPTIONS' });
  expect(preflight.headers.get('access-control-allow-headers')).toMatch(/x-grpc-web/i);
  await remote.killStreams('hid');
  // Two CONNECT events are still unread, but 9 is more than will come, so the read runs into the
  // broken stream.
  await expect(notices(9)).rejects.toThrow('broke off');
});
