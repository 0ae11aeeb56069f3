import type { RequestListener } from 'node:http';
import { Code, createClient } from '@connectrpc/connect';
import { expect, it, onTestFinished, vi } from 'vitest';
import { IotManagerStandIn } from '#simulator/services/iotManager';
import { localServer } from '#simulator/services/localServer';
import { CommonHid } from './generated/hid_pb';
import { IotManager } from './generated/iot_manager_pb';
import { loopbackTransport } from './loopback';
import { callDeadline } from './platform/ports';

it('fails a call that a service leaves unanswered or answers in part, and lets a stream wait', async () => {
  const requests = vi.fn<RequestListener>((request, response) => {
    if (request.url?.endsWith('/Write')) response.flushHeaders();
  });
  const server = await localServer(0, requests);
  onTestFinished(async () => {
    vi.useRealTimers();
    await server.close();
  });
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const client = createClient(CommonHid, loopbackTransport(server.port));
  const ended: string[] = [];
  const note = (name: string, call: Promise<unknown>) =>
    call.catch(({ code }) => ended.push(`${name} ${Code[code]}`));
  const stream = client.startDeviceMonitoring({})[Symbol.asyncIterator]();
  const cancel = new AbortController();
  void note('stream', stream.next());
  const hung = note('hung', client.getVersion({}));
  const stalled = note('stalled', client.write({}));
  const cancelled = note('cancelled', client.getVersion({}, { signal: cancel.signal }));
  await vi.waitFor(() => expect(requests).toHaveBeenCalledTimes(4), { timeout: 4000 });

  cancel.abort();
  await cancelled;
  await vi.advanceTimersByTimeAsync(3 * callDeadline);
  await Promise.all([hung, stalled]);
  expect(ended).toEqual(['cancelled Canceled', 'hung DeadlineExceeded', 'stalled DeadlineExceeded']);
});

it('sends megabytes whole, together with the other fields', async () => {
  const service = new IotManagerStandIn({ port: 0 });
  await service.start();
  onTestFinished(() => service.stop());
  const client = createClient(IotManager, loopbackTransport(service.port));
  const session = client.startClientMonitoring({})[Symbol.asyncIterator]();
  const sessionId = (await session.next()).value.clientInfo?.sessionId;
  const item = { dbPath: 'pictures', key: Uint8Array.of(1), sessionId };
  const value = Uint8Array.from({ length: 3_000_000 }, (_, at) => at >> 8);
  expect(await client.insertDb({ ...item, value })).toMatchObject({ success: true });
  const stored = await client.getItemFromDb(item);
  expect(Buffer.compare(stored.value, value)).toBe(0);
});
