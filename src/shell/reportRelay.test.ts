import type { ServerResponse } from 'node:http';
import { buffer } from 'node:stream/consumers';
import { expect, it, onTestFinished } from 'vitest';
import { sleep } from '#base/waiting';
import { localServer } from '#simulator/services/localServer';
import { createReportRelay } from './reportRelay';

type Answer = (response: ServerResponse) => unknown;

const trailer = (text: string) => Buffer.concat([Buffer.of(0x80, 0, 0, 0, text.length), Buffer.from(text)]);
const done: Answer = (response) =>
  response.end(Buffer.concat([Buffer.alloc(5), trailer('grpc-status:0\r\n')]));

const reports = [1, 2, 3].map((byte) => Uint8Array.of(byte));

/** Starts a service that replies to the second report with `second`, and accepts all others. */
async function service(second: Answer) {
  const seen: (number[] | 'answered')[] = [];
  const server = await localServer(0, async (request, response) => {
    const body = await buffer(request);
    seen.push([...body]);
    await sleep(5);
    seen.push('answered');
    (body[5] === 2 ? second : done)(response);
  });
  onTestFinished(() => server.close());
  return { seen, port: server.port };
}

it.each<[string, Answer, string]>([
  ['is taken', done, 'sent'],
  ['is refused', (response) => response.end(trailer('grpc-status: 5\r\ngrpc-message: gone\r\n')), 'gone'],
  [
    'is refused in the headers',
    (response) => response.writeHead(200, { 'grpc-status': '7', 'grpc-message': 'locked' }).end(),
    'locked',
  ],
  [
    'is refused without a text',
    (response) => response.end(trailer('grpc-status:13\r\ngrpc-message:\r\n')),
    '13',
  ],
  ['meets another program', (response) => response.writeHead(404).end(), '404'],
  ['loses its connection', (response) => response.destroy(), 'hang up'],
])('sends one report after the other, also when the second %s', async (_, second, outcome) => {
  const { seen, port } = await service(second);
  const sending = createReportRelay(port)(reports);
  expect(await sending.then(() => 'sent', String)).toContain(outcome);
  expect(seen).toEqual([1, 2, 3].flatMap((byte) => [[0, 0, 0, 0, 1, byte], 'answered']));
});

it('drops the rest when the service hangs, and sends the next reports as usual', async () => {
  const { seen, port } = await service(() => {});
  const relay = createReportRelay(port, 1000);
  await expect(relay(reports)).rejects.toThrow('no answer');
  await relay([Uint8Array.of(4)]);
  expect(seen.flatMap((body) => (body === 'answered' ? [] : body[5]))).toEqual([1, 2, 4]);
});
