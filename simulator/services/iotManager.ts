import { randomBytes, randomUUID } from 'node:crypto';
import { create } from '@bufbuild/protobuf';
import { Code, ConnectError, type ConnectRouter } from '@connectrpc/connect';
import {
  type ClientMonitoringResponse,
  ClientMonitoringResponseSchema,
  type IotDeviceFilter,
  IotManager,
  ServiceType,
} from '#services/generated/iot_manager_pb';
import { grpcWebServer } from './grpcWebServer';
import type { LocalServer } from './localServer';
import { Mailbox } from './mailbox';
import { StandIn } from './standIn';
import type { SystemInfoStandIn } from './systemInfo';

export interface IotManagerOptions {
  /** 0 takes a free port. */
  port?: number;
  version?: string;
  /** "Web" if the service was started for the web edition. */
  environment?: string;
  /** The system information service, which clients start and stop through this service. */
  systemInfo?: SystemInfoStandIn;
}

interface StoredItem {
  key: Uint8Array;
  value: Uint8Array;
}

const done = { success: true, message: 'OK' };

/** Stands in for the local service that manages client sessions and the key-value store, and starts other services. */
export class IotManagerStandIn extends StandIn {
  /** The device filters that a client sent last. */
  filters: IotDeviceFilter[] = [];
  /** Ports that clients asked to free with `killProcessOnPort`. */
  readonly freedPorts: number[] = [];
  readonly #sessions = new Map<string, Mailbox<ClientMonitoringResponse>>();
  readonly #stores = new Map<string, Map<string, StoredItem>>();
  readonly #running = new Map<number, ServiceType>();
  readonly #options: IotManagerOptions;
  #nextProcessId = 4001;
  #writes = 0;
  #refusedWrites = { first: 0, last: 0 };

  constructor(options: IotManagerOptions = {}) {
    super(options.port ?? 6015);
    this.#options = options;
  }

  protected listen(): Promise<LocalServer> {
    return grpcWebServer(this.port, this.routes);
  }

  override async stop(): Promise<void> {
    this.#sessions.clear();
    await Promise.all([super.stop(), this.#options.systemInfo?.stop()]);
  }

  /** Ends all sessions: with an error, or without one (`inOrder`). The service itself keeps running. */
  killStreams(inOrder = false): void {
    const failure = inOrder ? undefined : new ConnectError('The session broke off', Code.Unavailable);
    for (const session of this.#sessions.values()) session.end(failure);
  }

  /** Refuses `count` writes to the store, beginning with the n-th from now. A deletion is a write too. */
  refuseWrite(nth = 1, count = 1): void {
    const first = this.#writes + nth;
    this.#refusedWrites = { first, last: first + count - 1 };
  }

  /** Registers the service's calls. Tests in the same process use this instead of the server. */
  readonly routes = (router: ConnectRouter): void => {
    const { version = '0.1.6', environment = 'Web', systemInfo } = this.#options;
    const inSession =
      <Request extends { sessionId: string }, Reply>(answer: (request: Request) => Reply) =>
      (request: Request): Reply => {
        if (!this.#sessions.has(request.sessionId)) {
          throw new ConnectError('Unknown session', Code.Unauthenticated);
        }
        return answer(request);
      };
    const items = (dbPath: string) => [...this.#store(dbPath).values()];

    router.service(IotManager, {
      startClientMonitoring: (_, { signal }) => this.#monitor(signal),
      getVersion: () => ({
        baseVersion: version,
        gitHash: '0000000',
        fullVersion: `${version}-0000000`,
        usageEnvironment: environment,
      }),
      killProcessOnPort: ({ port }) => {
        this.freedPorts.push(port);
        // Stop only after the reply has been sent.
        if (port === this.port) setTimeout(() => this.stop(), 50);
        return done;
      },
      shutdown: () => {
        setTimeout(() => this.stop(), 50);
        return { message: 'Shutting down' };
      },
      isRunning: () => ({}),
      addDeviceFilter: inSession(({ filters }) => {
        this.filters = filters;
        return done;
      }),
      controlService: inSession(async ({ service, start, processId }) => {
        if (start) {
          if (service !== ServiceType.SYSTEM_INFO) return { message: 'The service is not installed' };
          await systemInfo?.start();
          const id = this.#nextProcessId++;
          this.#running.set(id, service);
          return { ...done, processId: id };
        }
        if (!this.#running.delete(processId)) return { message: 'No such process' };
        if (this.#running.size === 0) await systemInfo?.stop();
        return done;
      }),
      insertDb: inSession(({ dbPath, key, value }) =>
        this.#write(() => this.#store(dbPath).set(hex(key), { key, value })),
      ),
      deleteItemFromDb: inSession(({ dbPath, key }) =>
        this.#write(() => this.#store(dbPath).delete(hex(key))),
      ),
      getItemFromDb: inSession(({ dbPath, key }) => {
        const item = this.#store(dbPath).get(hex(key));
        return { success: item !== undefined, value: item?.value };
      }),
      getAllKeysFromDb: inSession(({ dbPath }) => ({
        message: 'OK',
        items: items(dbPath).map(({ key }) => key),
      })),
      getAllValuesFromDb: inSession(({ dbPath }) => ({
        message: 'OK',
        items: items(dbPath).map(({ value }) => value),
      })),
      getAutostart: inSession(() => ({ enabled: false })),
      setAutostart: inSession(() => done),
      controlFeature: inSession(() => done),
      controlDeviceLight: inSession(() => done),
      controlDeviceLoopCheckStatus: inSession(() => done),
      controlAllDeviceLoopCheckStatus: inSession(() => done),
    });
  };

  async *#monitor(signal: AbortSignal): AsyncGenerator<ClientMonitoringResponse> {
    const sessionId = randomUUID();
    const notices = new Mailbox<ClientMonitoringResponse>(signal);
    this.#sessions.set(sessionId, notices);
    try {
      // Larger than `Number.MAX_SAFE_INTEGER`, like the IDs of the real service.
      const clientId = randomBytes(8).readBigUInt64BE() | (1n << 63n);
      yield create(ClientMonitoringResponseSchema, { clientInfo: { clientId, sessionId } });
      yield* notices;
    } finally {
      this.#sessions.delete(sessionId);
    }
  }

  #write(change: () => void) {
    const { first, last } = this.#refusedWrites;
    const number = ++this.#writes;
    if (number >= first && number <= last) return { success: false, message: 'The write was refused' };
    change();
    return done;
  }

  #store(dbPath: string): Map<string, StoredItem> {
    const store = this.#stores.get(dbPath) ?? new Map<string, StoredItem>();
    this.#stores.set(dbPath, store);
    return store;
  }
}

const hex = (bytes: Uint8Array) => Buffer.from(bytes).toString('hex');
