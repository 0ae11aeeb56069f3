import { Code, ConnectError, createClient, createRouterTransport } from '@connectrpc/connect';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { IotManagerStandIn } from '#simulator/services/iotManager';
import { IotManager, ServiceType } from '../generated/iot_manager_pb';
import type { ProcessTools } from '../platform/shellBridge';
import { InitResult, IotManagerConnection } from './iotManager';
import { compareIotManagerVersion } from './version';

const info = {
  companyConfig: '',
  versionRecord: '',
  applicationPath: '/app',
  userDataPath: '/user',
  pathSeparator: '/',
} as const;

/** A computer on which everything works; the service answers as soon as it is started. */
function setUp({ desktop = true, version = '0.1.6' as string | undefined, environment = 'Web' } = {}) {
  const service = new IotManagerStandIn({ version, environment });
  const state = { running: !desktop, complete: true, version, busyPorts: new Set<number>() };
  const tools = {
    killProcessOnPortUsingCommandLine: vi.fn(async (port: number) => state.busyPorts.delete(port)),
    isProcessRunning: vi.fn(async (port: number) => state.busyPorts.has(port)),
    openExeWithShell: vi.fn(async (_path: string) => (state.running = true)),
    openExe: vi.fn(async (_path: string) => (state.running = true)),
    copyFile: vi.fn(),
    copyResource: vi.fn(async () => void (state.complete = true)),
    deleteResource: vi.fn(),
    createFolder: vi.fn(async () => true),
    checkFilesConsistency: vi.fn(async () => state.complete),
    getExeVersion: vi.fn(async () => state.version),
  } satisfies ProcessTools;
  const connection = new IotManagerConnection(desktop ? { info, tools } : undefined, 'win64');
  const transport = createRouterTransport(service.routes, {
    transport: {
      interceptors: [
        (next) => (request) => {
          if (!state.running) throw new ConnectError('refused', Code.Unavailable);
          return next(request);
        },
      ],
    },
  });
  connection.CLIENT = createClient(IotManager, transport);
  return { connection, service, state, tools };
}

const pass = (milliseconds: number) => vi.advanceTimersByTimeAsync(milliseconds);

/** Lets the clock run until an operation is done. */
async function finish<T>(operation: Promise<T>): Promise<T> {
  let open = true;
  const settled = operation.finally(() => (open = false));
  while (open) await pass(50);
  return settled;
}

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

it.each([
  ['0.1.6', '0.1.6.0', 0],
  ['0.1.10', '0.1.9', 1],
  ['0.1.6-beta', '0.1.0', 0],
  ['1.2.10', '1.3.0', -1],
])('compares version %s with %s as %i', (a, b, expected) => {
  expect(compareIotManagerVersion(a, b)).toBe(expected);
});

describe('the desktop start-up', () => {
  it.each([
    ['a current copy', {}, false, { copies: 0, asksVersion: 1 }],
    ['no copy', { complete: false }, false, { copies: 1, asksVersion: 0 }],
    ['an old copy', { version: '0.1.5' }, false, { copies: 1, asksVersion: 1 }],
    ['an unreadable version', { version: undefined }, false, { copies: 1, asksVersion: 1 }],
    ['an unreadable version on reconnecting', { version: undefined }, true, { copies: 0, asksVersion: 1 }],
  ])('makes the working copy ready: %s', async (_, found, isReconnect, expected) => {
    const { connection, service, state, tools } = setUp();
    Object.assign(state, found);
    expect(await finish(connection.initialization(isReconnect))).toBe(InitResult.SUCCESS);
    expect(tools.copyResource.mock.calls).toEqual(
      Array(expected.copies).fill(['/app/iot_manager', '/user/iot_manager']),
    );
    expect(tools.getExeVersion).toHaveBeenCalledTimes(expected.asksVersion);
    expect(tools.openExeWithShell.mock.calls).toEqual([['/user/iot_manager/iot_manager_rs.exe']]);
    expect(service.filters).toHaveLength(516);
    expect([connection.connectionStatus, connection.isUpdating]).toEqual(['connected', false]);
  });

  it('frees the busy ports first, but not when it reconnects', async () => {
    const { connection, state, tools } = setUp();
    state.busyPorts = new Set([3838, 6015, 80]);
    await finish(connection.initialization());
    expect(tools.killProcessOnPortUsingCommandLine.mock.calls).toEqual([[6015], [3838]]);
    const again = setUp();
    again.state.busyPorts = new Set([6015]);
    await finish(again.connection.initialization(true));
    expect(again.tools.killProcessOnPortUsingCommandLine).not.toHaveBeenCalled();
  });

  it('gives up on a copy that stays incomplete', async () => {
    const { connection, state, tools } = setUp();
    state.complete = false;
    tools.copyResource.mockImplementation(async () => {});
    expect(await finish(connection.initialization())).toBe(InitResult.FAILED);
    expect([tools.copyResource.mock.calls.length, connection.connectionStatus]).toEqual([4, undefined]);
  });

  it('runs once at a time and reports a service that never answers only at its end', async () => {
    const { connection, state, tools } = setUp();
    tools.openExeWithShell.mockImplementation(async () => true);
    const first = connection.initialization();
    await pass(1500);
    expect(await connection.initialization()).toBe(InitResult.SUCCESS);
    expect([connection.connectionStatus, tools.openExeWithShell.mock.calls.length]).toEqual([undefined, 1]);
    expect(await finish(first)).toBe(InitResult.FAILED);
    expect([connection.connectionStatus, connection.initialState]).toEqual(['disconnected', 'unstarted']);
    state.running = true;
    expect(await finish(connection.initialization())).toBe(InitResult.SUCCESS);
  });

  it('fails when the session breaks off before it is done', async () => {
    const { connection, service } = setUp();
    const update = connection.updateDeviceFilter.bind(connection);
    vi.spyOn(connection, 'updateDeviceFilter').mockImplementation(async () => {
      const sent = await update();
      service.killStreams();
      await pass(0);
      return sent;
    });
    expect(await finish(connection.initialization())).toBe(InitResult.FAILED);
    expect(connection.connectionStatus).toBe('disconnected');
  });
});

describe('a lost session', () => {
  it.each([
    ['broke off', false],
    ['was ended in order', true],
  ])('is reported and found again after it %s', async (_, inOrder) => {
    const { connection, service, tools } = setUp();
    await finish(connection.initialization());
    const { sessionId } = connection;
    await expect(connection.checkClient()).rejects.toBe(connection.ERROR_RECORDS.CLIENT_ALREADY_CONNECTED);
    service.killStreams(inOrder);
    await pass(0);
    expect(connection.connectionStatus).toBe('disconnected');
    await finish(Promise.all([connection.reconnect(), connection.reconnect()]));
    expect(connection.connectionStatus).toBe('reconnect_success');
    expect(connection.sessionId).not.toBe(sessionId);
    expect(tools.openExeWithShell).toHaveBeenCalledTimes(2);
  });

  it('is waited for quietly after three start-ups', async () => {
    const { connection, service, state, tools } = setUp();
    await finish(connection.initialization());
    tools.openExeWithShell.mockClear().mockResolvedValue(false);
    state.running = false;
    service.killStreams();
    await pass(0);
    await finish(connection.reconnect());
    await pass(60_000);
    expect(connection.connectionStatus).toBe('reconnect_failed');
    state.running = true;
    await pass(4000);
    expect([connection.connectionStatus, connection.initialState]).toEqual(['reconnect_success', 'finished']);
    expect(tools.openExeWithShell).toHaveBeenCalledTimes(3);
    service.killStreams();
    await pass(0);
    expect(connection.connectionStatus).toBe('disconnected');
  });

  it('keeps the watchdog of port 3814 for the time of the session', async () => {
    const { connection, service, state, tools } = setUp();
    await finish(connection.initialization());
    await connection.reconnect();
    tools.killProcessOnPortUsingCommandLine.mockClear();
    await pass(5000);
    state.busyPorts.add(3814).add(3838);
    await pass(5000);
    expect(tools.killProcessOnPortUsingCommandLine.mock.calls).toEqual([[3814]]);
    service.killStreams();
    await pass(0);
    state.busyPorts.add(3814);
    await pass(20_000);
    expect(tools.killProcessOnPortUsingCommandLine).toHaveBeenCalledOnce();
  });
});

describe('the start-up in the browser', () => {
  const openLinks = (onClick = () => {}) => {
    const clicked: string[] = [];
    vi.stubGlobal('document', {
      createElement: () => ({
        href: '',
        click() {
          clicked.push(this.href);
          onClick();
        },
        remove() {},
      }),
      body: { append() {} },
    });
    return clicked;
  };

  it('uses a running service', async () => {
    const clicked = openLinks();
    const { connection, service } = setUp({ desktop: false });
    expect(await finish(connection.initialization())).toBe(InitResult.SUCCESS);
    expect([clicked, service.freedPorts, service.filters.length]).toEqual([[], [3814], 516]);
  });

  it('starts an installed one by its link, in place of one that belongs to the desktop', async () => {
    const { connection, state } = setUp({ desktop: false });
    state.running = false;
    const clicked = openLinks(() => setTimeout(() => (state.running = true), 250));
    expect(await finish(connection.initialization())).toBe(InitResult.SUCCESS);
    expect(clicked).toEqual(['iotmanager://']);

    const other = setUp({ desktop: false, environment: 'Desktop' });
    await finish(other.connection.initialization());
    expect([clicked.length, other.service.freedPorts]).toEqual([2, [6015, 3814]]);
  });

  it("joins the desktop edition's when there is no other after all", async () => {
    const clicked = openLinks();
    const { connection, service, state } = setUp({ desktop: false, environment: 'Desktop' });
    state.running = false;
    await finish(connection.reconnect());
    expect([connection.connectionStatus, clicked.length]).toEqual(['reconnect_failed', 3]);
    state.running = true;
    await pass(4000);
    expect([connection.connectionStatus, service.freedPorts]).toEqual(['reconnect_success', []]);
  });

  it('fails quietly where no service is installed', async () => {
    openLinks();
    const { connection, state } = setUp({ desktop: false });
    state.running = false;
    expect(await finish(connection.initialization())).toBe(InitResult.FAILED);
    expect([connection.connectionStatus, connection.initialState]).toEqual([undefined, 'unstarted']);
    expect(await connection.checkUpdateForWeb()).toBe(true);
  });
});

describe('the service calls', () => {
  const key = Uint8Array.of(1);

  it('answer neutral values before the first session', async () => {
    const { connection, state } = setUp();
    state.running = true;
    expect(await connection.updateDeviceFilter()).toBe(false);
    expect(await connection.inserDb('db', key, key)).toBe(false);
    expect(await connection.getItemFromDb('db', key)).toBeUndefined();
    expect(await connection.getAllKeysFromDb('db')).toBeUndefined();
    expect(await connection.startService(ServiceType.SYSTEM_INFO)).toBeUndefined();
    expect(await connection.stopService(1)).toBe(false);
    expect((await connection.getVersion())?.baseVersion).toBe('0.1.6');
  });

  it('store items and run services', async () => {
    const { connection } = setUp({ desktop: false });
    await finish(connection.initialization());
    expect(await connection.getAllKeysFromDb('db')).toEqual([]);
    const entries = [Uint8Array.of(9), Uint8Array.of(1), Uint8Array.of()];
    for (const [index, value] of entries.entries()) {
      expect(await connection.inserDb('db', Uint8Array.of(index), value)).toBe(true);
    }
    expect(await connection.getItemFromDb('db', Uint8Array.of(2))).toEqual(Uint8Array.of());
    expect(await connection.getItemFromDb('db', Uint8Array.of(7))).toBeUndefined();
    expect(await connection.deleteItemFromDb('db', Uint8Array.of(0))).toBe(true);
    expect(await connection.getAllValuesFromDb('db')).toEqual(entries.slice(1));

    const processId = await connection.startService(ServiceType.SYSTEM_INFO);
    expect(processId).toBeGreaterThan(0);
    expect(await connection.startService(ServiceType.RHYTHM)).toBeUndefined();
    expect(await connection.stopService(processId ?? 0)).toBe(true);
    expect(await connection.stopService(processId ?? 0)).toBe(false);
  });

  it('describe every interface with its kind and reports', async () => {
    const { connection, service } = setUp({ desktop: false });
    await finish(connection.initialization());
    const kinds = [0, 127, 153, 230, 286].map((index) => {
      const { deviceType, interfaceNumber, reports } = service.filters[index]!;
      const list = reports.map(({ reportId, reportCount, reportType }) => [
        reportId,
        reportCount,
        reportType,
      ]);
      return [deviceType, interfaceNumber, list];
    });
    expect(kinds).toEqual([
      [0, 0, [[0, 64, 0]]],
      [1, 2, [[0, 64, 0]]],
      [2, 2, [[0, 64, 0]]],
      [3, -1, [[6, 65, 3]]],
      [4, 1, [[0, 0, 1]]],
    ]);
  });
});
