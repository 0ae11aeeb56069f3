/*
 * Exercises `CommonHidConnection` against an in-memory service, with the clock under the tests'
 * control. `setUp` swaps the connection's client for one whose handlers record requests and answer
 * each stream from a `Feed`. A test pushes messages or errors into a feed, lets time pass so that
 * the connection handles them, then checks its state, its callbacks and the number of streams
 * opened. Without at least `pass(0)` after a start or a push, nothing has arrived yet.
 */
import { create } from '@bufbuild/protobuf';
import { Code, ConnectError, createClient, createRouterTransport } from '@connectrpc/connect';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import {
  CommonHid,
  DeviceEvent_EventType as EventType,
  type FeatureReportRequest,
  type ListenManyReportsRequest,
  type MonitoringResponse,
  MonitoringResponseSchema,
  type StartDeviceMonitoringRequest,
} from '../generated/hid_pb';
import { CommonHidConnection } from './commonHid';
import { keyboardFilters } from './filters';

/**
 * Above 2 ** 53, so an ID that passed through a number on its way would come out changed.
 */
const me = 2n ** 60n + 1n;

/** A stream that yields the items that the test pushes, and throws the errors. */
class Feed<T> {
  private readonly queue: (T | Error)[] = [];
  /**
   * Resolves the wait of `read`. It does nothing until a reader waits, so items may be pushed
   * before the stream is read.
   */
  private wake = () => {};
  /**
   * Set only when the client cancels. A feed that threw an error still has false here.
   */
  ended = false;

  push(...items: (T | Error)[]) {
    this.queue.push(...items);
    this.wake();
  }

  async *read(signal: AbortSignal) {
    signal.addEventListener('abort', () => {
      this.ended = true;
      this.wake();
    });
    // Both a push and an abort wake the loop, so it checks `ended` and the queue again each time.
    // Items still queued at an abort are dropped, and an error ends the generator for good. No
    // push can slip in between the empty `shift` and the wait, because nothing is awaited there.
    while (!this.ended) {
      const item = this.queue.shift();
      if (item instanceof Error) throw item;
      if (item !== undefined) yield item;
      else await new Promise<void>((resolve) => (this.wake = resolve));
    }
  }
}

const broken = new ConnectError('gone', Code.Unavailable);
const session = (sessionId = 's1', clientId = me) =>
  create(MonitoringResponseSchema, {
    response: { case: 'clientInfo', value: { clientId, sessionId } },
  });
/**
 * An entry without a path makes an event without a device, which the connection passes on to the
 * listener but doesn't track.
 */
const events = (...list: [EventType, path?: string, lockedByClientId?: bigint][]) =>
  create(MonitoringResponseSchema, {
    response: {
      case: 'deviceEventList',
      value: {
        events: list.map(([eventType, path, lockedByClientId]) => ({
          eventType,
          device: path === undefined ? undefined : { path, lockedByClientId },
        })),
      },
    },
  });

function setUp() {
  // One entry is added per call of the service, so the length counts the attempts and the last
  // entry is the newest stream.
  const monitoring: { request: StartDeviceMonitoringRequest; feed: Feed<MonitoringResponse> }[] = [];
  const reports: { request: ListenManyReportsRequest; feed: Feed<{ path: string; data: Uint8Array }> }[] = [];
  const sent: FeatureReportRequest[] = [];
  // Handlers read this on each call, so a test can change the answers after `setUp`.
  const reply = { lock: { success: true, message: '' }, refuse: false, openAtOnce: false };
  // Not `getInstance()`: sessions, timers and listeners would carry over from one test to the
  // next.
  const connection = new CommonHidConnection();
  const transport = createRouterTransport(({ service }) =>
    service(CommonHid, {
      startDeviceMonitoring(request, { signal }) {
        const feed = new Feed<MonitoringResponse>();
        monitoring.push({ request, feed });
        return feed.read(signal);
      },
      listenManyReports(request, { signal }) {
        const feed = new Feed<{ path: string; data: Uint8Array }>();
        reports.push({ request, feed });
        return feed.read(signal);
      },
      sendFeatureReport(request) {
        if (reply.refuse) throw broken;
        sent.push(request);
        return {};
      },
      getFeatureReport(request) {
        sent.push(request);
        // Echoes the report ID as the first byte, which the connection must strip: a request for
        // report 6 yields 6, 7, 8 and the caller gets 7, 8.
        return { data: Uint8Array.of(request.data[0] ?? 0, 7, 8) };
      },
      lockDevice: () => reply.lock,
    }),
  );
  connection.CLIENT = createClient(CommonHid, transport);
  const received = vi.fn();
  return { connection, monitoring, reports, sent, reply, received };
}

/**
 * Runs the timers that fall due and lets promises settle in between. Even 0 milliseconds are
 * enough for pushed items to reach the connection.
 */
const pass = (milliseconds: number) => vi.advanceTimersByTimeAsync(milliseconds);

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

describe('monitoring', () => {
  it('asks for the interfaces, opens a session and follows the events', async () => {
    const { connection, monitoring, received } = setUp();
    connection.startDeviceMonitoring(keyboardFilters.slice(0, 2), received);
    // Ignored, because the first call has already set `listenStatus` to "ing" before it waits for
    // anything.
    connection.startDeviceMonitoring([], received);
    await pass(0);
    expect(monitoring).toHaveLength(1);
    expect(monitoring[0]!.request.filters).toMatchObject([
      { vendorId: 0x05ac, productId: 0x024f, usagePage: 1, usage: 6, interfaceNumber: 0 },
      { vendorId: 0x006f },
    ]);

    const { feed } = monitoring[0]!;
    // A reply with neither session nor events must be harmless, although it counts as the first
    // answer of the stream.
    feed.push(create(MonitoringResponseSchema));
    feed.push(events([EventType.CONNECT, 'a'], [EventType.CONNECT, 'b'], [EventType.CONNECT]));
    await pass(0);
    // Events are kept until the session starts, since devices can't be identified before.
    expect(received).not.toHaveBeenCalled();
    feed.push(session());
    await pass(0);
    expect([connection.listenStatus, connection.clientId, connection.sessionId]).toEqual(['start', me, 's1']);
    expect(received).toHaveBeenCalledOnce();
    expect(received.mock.calls[0]![0]).toHaveLength(3);

    const paths = () => [...connection.ALL_HID_DEVICES.keys()];
    // `me - 1n` is another client's ID. As a double, it would equal `me`.
    feed.push(events([EventType.LOCKED, 'a', me], [EventType.LOCKED, 'b', me - 1n]));
    await pass(0);
    expect(paths()).toEqual(['a']);
    // Unlocking brings "b" back, disconnecting removes "a", and the unknown event leaves "b" in
    // place.
    feed.push(events([EventType.UNLOCKED, 'b'], [EventType.DISCONNECT, 'a'], [EventType.UNKNOWN, 'b']));
    await pass(0);
    expect(paths()).toEqual(['b']);
  });

  // The session resets the count, so its loss is failure 1 and the pauses are 500, 1000 and 1500
  // ms. The failure of the third retry is number 4, above `silentRetries`, and only then do
  // listeners hear of it: one call per interface.
  it('reports every interface as gone after three retries, and goes on trying', async () => {
    const { connection, monitoring, received } = setUp();
    connection.startDeviceMonitoring([], received);
    await pass(0);
    monitoring[0]!.feed.push(session(), events([EventType.CONNECT, 'a'], [EventType.CONNECT, 'b']), broken);
    await pass(0);
    // Forgets the call for the two connected interfaces, so that the calls checked below start
    // with the disconnects.
    received.mockClear();
    expect([connection.listenStatus, connection.sessionId]).toEqual(['stop', undefined]);
    for (const [retry, delay] of [500, 1000, 1500].entries()) {
      await pass(delay - 1);
      expect(monitoring).toHaveLength(retry + 1);
      await pass(1);
      expect(monitoring).toHaveLength(retry + 2);
      expect(received).not.toHaveBeenCalled();
      monitoring.at(-1)!.feed.push(broken);
      await pass(0);
    }
    expect(received.mock.calls.map(([list]) => list)).toMatchObject(
      ['a', 'b'].map((path) => [{ eventType: EventType.DISCONNECT, device: { path } }]),
    );
    expect([connection.ALL_HID_DEVICES.size, connection.listenStatus]).toEqual([0, 'stop']);
    expect(connection.isUnreachable).toBe(true);

    // Failures 4 to 9: each pause is 500 ms longer than the one before, up to 4000 ms.
    for (const delay of [2000, 2500, 3000, 3500, 4000, 4000]) {
      const tries = monitoring.length;
      await pass(delay - 1);
      expect(monitoring).toHaveLength(tries);
      await pass(1);
      monitoring[tries]!.feed.push(broken);
      await pass(0);
    }
    await pass(4000);
    monitoring.at(-1)!.feed.push(session('s2'), events([EventType.CONNECT, 'a']));
    await pass(0);
    // The first two calls are the disconnects from above. None is repeated by later failures or by
    // the new session, since the list of devices is already empty.
    expect(received.mock.calls.slice(2)).toMatchObject([[[{ eventType: EventType.CONNECT }]]]);
    expect(connection.isUnreachable).toBe(false);
  });

  // The second stream had a session, so its failure counts as the first again and the third stream
  // opens after 500 ms, not 1000. When that one fails, a retry is due in 1000 ms; the new start
  // opens stream 4 and cancels it, or there would be a fifth.
  it('counts afresh after a session and lets a new start replace a waiting retry', async () => {
    const { connection, monitoring, received } = setUp();
    connection.startDeviceMonitoring([], received);
    await pass(0);
    monitoring[0]!.feed.push(broken);
    await pass(500);
    monitoring[1]!.feed.push(session(), broken);
    await pass(500);
    expect(monitoring).toHaveLength(3);
    monitoring[2]!.feed.push(broken);
    await pass(0);
    connection.startDeviceMonitoring([], received);
    await pass(5000);
    expect(monitoring).toHaveLength(4);
  });

  // A single failed stream is below the limit, so nothing is reported until the service answers
  // again. Then both interfaces are reported as gone before the new list is handled, even "a",
  // which is still there.
  it('reports what left while the service was away', async () => {
    const { connection, monitoring, received } = setUp();
    connection.startDeviceMonitoring([], received);
    await pass(0);
    monitoring[0]!.feed.push(session(), events([EventType.CONNECT, 'a'], [EventType.CONNECT, 'b']), broken);
    await pass(500);
    received.mockClear();
    monitoring[1]!.feed.push(session('s2'), events([EventType.CONNECT, 'a']));
    await pass(0);
    expect(received.mock.calls.map(([[event]]) => [event.eventType, event.device.path])).toEqual([
      [EventType.DISCONNECT, 'a'],
      [EventType.DISCONNECT, 'b'],
      [EventType.CONNECT, 'a'],
    ]);
    expect([...connection.ALL_HID_DEVICES.keys()]).toEqual(['a']);
  });

  // The old stream ends only after the new one has begun. If its end were taken for a failure, it
  // would abort the new stream and schedule a retry.
  it('does not let the end of a cancelled stream disturb the next one', async () => {
    const { connection, monitoring, received } = setUp();
    connection.startDeviceMonitoring([], received);
    await pass(0);
    connection.stopDeviceMonitoring();
    connection.startDeviceMonitoring([], received);
    await pass(0);
    monitoring[1]!.feed.push(session('s2'));
    await pass(5000);
    expect([connection.listenStatus, connection.sessionId, monitoring.length]).toEqual(['start', 's2', 2]);
  });
});

describe('requests', () => {
  it('answers neutral values without a session', async () => {
    const { connection, sent } = setUp();
    expect(await connection.sendFeatureReport('a', 0, 64, [1])).toBe(false);
    expect(await connection.write('a', 0, 64, [1])).toBe(false);
    expect(await connection.getFeatureReport('a', 0, 64)).toBeUndefined();
    expect(await connection.lockDevice('a')).toBe(1);
    expect(await connection.unlockDevice('a')).toBe(false);
    expect(connection.getListenToReportsStream('a')).toBeUndefined();
    expect(sent).toEqual([]);
  });

  // A report of 64 bytes goes out as 65, with its ID in front: 5, 1, 2, 3 and 61 zeros. Exactly 64
  // bytes still fit, while 65 return false and leave no entry in `sent`.
  it('sends whole reports and refuses data that is too long', async () => {
    const { connection, sent, reply } = setUp();
    connection.sessionId = 's1';
    expect(await connection.sendFeatureReport('a', 5, 64, [1, 2, 3], true)).toBe(true);
    expect(await connection.sendFeatureReport('a', 5, 64, new Uint8Array(64).fill(9))).toBe(true);
    expect(await connection.sendFeatureReport('a', 5, 64, new Uint8Array(65))).toBe(false);
    expect(await connection.getFeatureReport('a', 6, 64)).toEqual(Uint8Array.of(7, 8));
    expect(sent).toMatchObject([
      { path: 'a', data: Uint8Array.of(5, 1, 2, 3, ...new Uint8Array(61)), exclusive: true, sessionId: 's1' },
      { data: Uint8Array.of(5, ...new Uint8Array(64).fill(9)), exclusive: false },
      { data: Uint8Array.of(6, ...new Uint8Array(64)) },
    ]);
    // False means that nothing was sent; a failure of the service rejects instead.
    reply.refuse = true;
    await expect(connection.sendFeatureReport('a', 5, 64, [1])).rejects.toThrow('gone');
  });

  // Only the exact text of the service's message separates a device held by another client (2)
  // from other failures (1).
  it.each([
    [true, '', 0],
    [false, 'Device is already locked by another client', 2],
    [false, 'Device not found', 1],
  ])('answers a lock reply of %s "%s" with %i', async (success, message, expected) => {
    const { connection, reply } = setUp();
    connection.sessionId = 's1';
    reply.lock = { success, message };
    expect(await connection.lockDevice('a')).toBe(expected);
  });
});

describe('input reports', () => {
  // Each listener restarts a timer of 100 ms, so three in a row cause one request. To add "d", the
  // open stream is aborted when the timer fires, and its successor opens another 100 ms later.
  it('shares one stream, re-opened for new listeners and new sessions', async () => {
    const { connection, monitoring, reports } = setUp();
    const got: string[] = [];
    const listen = (path: string) => {
      const callback = (data: Uint8Array) => got.push(`${path}:${data.join()}`);
      connection.listenToReports(path, callback);
      return () => connection.stopListenToReports(path, callback);
    };
    connection.startDeviceMonitoring([], () => {});
    await pass(0);
    monitoring[0]!.feed.push(session());
    await pass(0);
    const [, stopB] = ['a', 'b', 'c'].map(listen);
    await pass(100);
    expect(reports.map(({ request }) => request.paths)).toEqual([['a', 'b', 'c']]);

    await pass(200);
    listen('d');
    await pass(100);
    expect([reports.length, reports[0]!.feed.ended]).toEqual([1, true]);
    await pass(100);
    expect(reports.at(-1)!.request).toMatchObject({ paths: ['a', 'b', 'c', 'd'], sessionId: 's1' });

    // Removing a listener doesn't reopen the stream. It still delivers reports of "b", which are
    // dropped because no callback is left.
    stopB?.();
    reports[1]!.feed.push({ path: 'a', data: Uint8Array.of(5, 1) }, { path: 'b', data: Uint8Array.of(5, 2) });
    await pass(0);
    expect(got).toEqual(['a:5,1']);

    // A new session starts, and a listener is added before the stream is open again.
    monitoring[0]!.feed.push(session('s2'));
    // Two timers now overlap. The one for the session fires after 150 ms and aborts the stream;
    // the one for "e" fires at 160 ms, during the pause, and only replaces the waiting paths. One
    // stream opens at 250 ms.
    await pass(60);
    listen('e');
    await pass(1000);
    const open = reports.filter(({ feed }) => !feed.ended);
    expect(open.map(({ request }) => request)).toMatchObject([
      { paths: ['a', 'c', 'd', 'e'], sessionId: 's2' },
    ]);
  });

  // Failures in a row lengthen the pause, 500 ms and then 1000 ms. A delivered report resets the
  // count, and the end of monitoring cancels the reopening that is still waiting.
  it('opens a broken stream again, without haste, for as long as the session lives', async () => {
    const { connection, monitoring, reports, received } = setUp();
    connection.startDeviceMonitoring([], () => {});
    await pass(0);
    monitoring[0]!.feed.push(session());
    connection.listenToReports('a', received);
    await pass(1000);
    for (const delay of [500, 1000]) {
      const opened = reports.length;
      reports.at(-1)!.feed.push(broken);
      await pass(delay - 1);
      expect(reports).toHaveLength(opened);
      await pass(1);
    }
    reports.at(-1)!.feed.push({ path: 'a', data: Uint8Array.of(5) }, broken);
    await pass(0);
    expect(received).toHaveBeenCalledOnce();
    const opened = reports.length;
    connection.stopDeviceMonitoring();
    await pass(10_000);
    expect(reports).toHaveLength(opened);
  });

  it('serves every session of a device, and interrupts none for another', async () => {
    const { connection, monitoring, reports } = setUp();
    connection.startDeviceMonitoring([], () => {});
    await pass(0);
    monitoring[0]!.feed.push(session());
    await pass(0);
    const [first, second] = [vi.fn(), vi.fn()];
    // Waits until any reopening is over, sends one report on the newest stream, and returns the
    // calls of both listeners and the number of streams opened so far.
    const report = async () => {
      await pass(1000);
      reports.at(-1)!.feed.push({ path: 'a', data: Uint8Array.of(5) });
      await pass(0);
      return [first.mock.calls.length, second.mock.calls.length, reports.length];
    };
    connection.listenToReports('a', first);
    expect(await report()).toEqual([1, 0, 1]);
    // The open stream already covers "a", so the second listener joins it and the count of streams
    // stays at 1.
    connection.listenToReports('a', second);
    expect(await report()).toEqual([2, 1, 1]);
    connection.stopListenToReports('a', second);
    expect(await report()).toEqual([3, 1, 1]);

    // The open stream doesn't deliver reports of an interface that has reconnected.
    monitoring[0]!.feed.push(events([EventType.DISCONNECT, 'a'], [EventType.CONNECT, 'a']));
    await pass(0);
    connection.listenToReports('a', second);
    expect(await report()).toEqual([4, 2, 2]);
  });
});
