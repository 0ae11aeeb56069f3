/*
 * Serves HID access over gRPC-Web by passing calls on to the ports of a `HidBus`. A client first
 * opens a monitoring stream, which creates its session; transfers, listening and locks look up
 * that session by its ID. Changes on the bus and of locks go through `#announce` into the mailbox
 * of each client whose filters match. When the monitoring stream ends, its session and locks go
 * with it.
 */
import { randomBytes, randomUUID } from 'node:crypto';
import { create } from '@bufbuild/protobuf';
import { Code, ConnectError, type ConnectRouter } from '@connectrpc/connect';
import {
  CommonHid,
  type DeviceFilter,
  DeviceEvent_EventType as EventType,
  HidDeviceSchema,
  type InputReportWithPath,
  InputReportWithPathSchema,
  type MonitoringResponse,
  MonitoringResponseSchema,
} from '#services/generated/hid_pb';
import type { HidBus } from '../devices/hidBus';
import { fits, type HidPort } from '../devices/ports';
import { grpcWebServer } from './grpcWebServer';
import type { LocalServer } from './localServer';
import { Mailbox } from './mailbox';
import { StandIn } from './standIn';

/**
 * Exists from the start of a monitoring stream to its end. `notices` takes what `#announce` has
 * for the client, and `#monitor` passes it on.
 */
interface Client {
  id: bigint;
  sessionId: string;
  filters: readonly DeviceFilter[];
  notices: Mailbox<MonitoringResponse>;
}

const LOCKED_BY_OTHER = 'Device is already locked by another client';

/** Stands in for the local service through which the application uses HID devices. */
export class CommonHidStandIn extends StandIn {
  readonly #bus: HidBus;
  readonly #clients = new Map<string, Client>();
  /** ID of the client that has locked an interface, by the interface's path. */
  readonly #locks = new Map<string, bigint>();
  readonly #reportStreams = new Set<Mailbox<InputReportWithPath>>();

  constructor(bus: HidBus, port = 3838) {
    super(port);
    this.#bus = bus;
    bus.onChange(({ kind, port: changed }) => {
      // Comes before the announcement, so that the DISCONNECT notice already shows no holder. No
      // UNLOCKED notice is sent for a lock lost this way.
      if (kind === 'left') this.#locks.delete(changed.path);
      this.#announce(changed, kind === 'arrived' ? EventType.CONNECT : EventType.DISCONNECT);
    });
  }

  protected listen(): Promise<LocalServer> {
    return grpcWebServer(this.port, (router) => this.routes(router));
  }

  /**
   * Ends all open streams: with an error, as in a crash, or without one (`inOrder`), as in an update. The service
   * itself keeps running.
   */
  killStreams(inOrder = false): void {
    const failure = inOrder ? undefined : new ConnectError('The session broke off', Code.Unavailable);
    for (const client of this.#clients.values()) client.notices.end(failure);
    for (const reports of this.#reportStreams) reports.end(failure);
  }

  /** Registers the service's calls. Tests in the same process use this instead of the server. */
  routes(router: ConnectRouter): void {
    const monitor = (filters: readonly DeviceFilter[], signal: AbortSignal) => this.#monitor(filters, signal);
    // An arrow function, because the generator `listenToReports` below has no access to the
    // class's `this`. It checks the session as soon as it is called, whereas the body of `#listen`
    // starts with the first read.
    const listen = (paths: readonly string[], sessionId: string, signal: AbortSignal) => {
      this.#client(sessionId);
      return this.#listen(paths, signal);
    };
    router.service(CommonHid, {
      startDeviceMonitoring: ({ filters }, { signal }) => monitor(filters, signal),
      write: ({ path, data, sessionId }) => {
        // The first byte is the report ID and the rest the data: [5, 1, 2] writes [1, 2] as report
        // 5. Empty data counts as report 0 without content.
        this.#transfer(path, sessionId, (port) => port.write(data[0] ?? 0, data.subarray(1)));
        return {};
      },
      sendFeatureReport: ({ path, data, sessionId }) => {
        this.#transfer(path, sessionId, (port) => port.setFeature(data[0] ?? 0, data.subarray(1)));
        return {};
      },
      getFeatureReport: ({ path, data, sessionId }) => {
        const reportId = data[0] ?? 0;
        const report = this.#transfer(path, sessionId, (port) => port.getFeature(reportId));
        return { data: Uint8Array.of(reportId, ...report) };
      },
      listenToReports: async function* ({ path, sessionId }, { signal }) {
        for await (const { data } of listen([path], sessionId, signal)) yield { data };
      },
      listenManyReports: ({ paths, sessionId }, { signal }) => listen(paths, sessionId, signal),
      lockDevice: ({ path, sessionId }) => {
        const { id } = this.#client(sessionId);
        const port = this.#portAt(path);
        // An unlocked interface counts as the caller's own through `?? id`. A client may also lock
        // again what it already holds, which announces LOCKED once more.
        if ((this.#locks.get(path) ?? id) !== id) return { success: false, message: LOCKED_BY_OTHER };
        this.#locks.set(path, id);
        this.#announce(port, EventType.LOCKED);
        return { success: true };
      },
      unlockDevice: ({ path, sessionId }) => {
        const { id } = this.#client(sessionId);
        // Also true for an interface that nobody has locked, or that was unplugged meanwhile, as
        // its lock is gone.
        if (this.#locks.get(path) !== id)
          return { success: false, message: 'Device is not locked by this client' };
        this.#unlock(path);
        return { success: true };
      },
      getVersion: () => ({ baseVersion: '1.0.0', gitHash: '0000000', fullVersion: '1.0.0-0000000' }),
      shutdown: () => {
        // Stop only after the reply has been sent.
        setTimeout(() => this.stop(), 50);
        return { message: 'Shutting down' };
      },
      killProcessOnPort: () => ({ success: true, message: 'No process listens on the port' }),
    });
  }

  async *#monitor(filters: readonly DeviceFilter[], signal: AbortSignal): AsyncGenerator<MonitoringResponse> {
    const client: Client = {
      // Larger than `Number.MAX_SAFE_INTEGER`, like the IDs of the real service.
      id: randomBytes(8).readBigUInt64BE() | (1n << 63n),
      sessionId: randomUUID(),
      filters,
      notices: new Mailbox(signal),
    };
    // Nothing is awaited between this and reading the ports, so an interface is either among those
    // present or announced later, without a gap.
    this.#clients.set(client.sessionId, client);
    try {
      const present = this.#bus.ports.filter((port) => filters.some(fits(port)));
      const { id: clientId, sessionId } = client;
      yield create(MonitoringResponseSchema, {
        response: { case: 'clientInfo', value: { clientId, sessionId } },
      });
      // Without a match the client gets just its session at first, not an empty list.
      if (present.length > 0) yield this.#notice(present, EventType.CONNECT);
      yield* client.notices;
    } finally {
      // Goes first, so that the UNLOCKED notices below reach the other clients alone. Removing
      // entries from a `Map` during the loop is allowed; the loop still visits the rest.
      this.#clients.delete(client.sessionId);
      for (const [path, holder] of this.#locks) if (holder === client.id) this.#unlock(path);
    }
  }

  async *#listen(paths: readonly string[], signal: AbortSignal): AsyncGenerator<InputReportWithPath> {
    const reports = new Mailbox<InputReportWithPath>(signal);
    const stops = new Map<string, () => unknown>();
    for (const path of paths) {
      // A path without a device gets no listener and causes no error.
      const stop = this.#bus.port(path)?.onInput((reportId, data) => {
        reports.push(create(InputReportWithPathSchema, { path, data: Uint8Array.of(reportId, ...data) }));
      });
      if (stop) stops.set(path, stop);
    }
    // Stop listening to a disconnected interface: clients have to listen to it again after it reconnects.
    const stopWatching = this.#bus.onChange(({ kind, port }) => {
      if (kind === 'left') stops.get(port.path)?.();
    });
    this.#reportStreams.add(reports);
    try {
      yield* reports;
    } finally {
      // Runs also when the client cancels or `killStreams` ends the stream; otherwise the
      // listeners would stay on the bus.
      this.#reportStreams.delete(reports);
      stopWatching();
      for (const stop of stops.values()) stop();
    }
  }

  #client(sessionId: string): Client {
    const client = this.#clients.get(sessionId);
    if (!client) throw new ConnectError('Unknown session', Code.Unauthenticated);
    return client;
  }

  #portAt(path: string): HidPort {
    const port = this.#bus.port(path);
    if (!port) throw new ConnectError(`No device at ${path}`, Code.NotFound);
    return port;
  }

  /**
   * Checks the session, the device and the lock in this order. The checks stay outside the `try`
   * so that they keep their own codes; `Internal` is left for failures of the device.
   */
  #transfer<Result>(path: string, sessionId: string, use: (port: HidPort) => Result): Result {
    const { id } = this.#client(sessionId);
    const port = this.#portAt(path);
    if ((this.#locks.get(path) ?? id) !== id) throw new ConnectError(LOCKED_BY_OTHER, Code.PermissionDenied);
    try {
      return use(port);
    } catch (error) {
      throw new ConnectError(String(error), Code.Internal);
    }
  }

  #unlock(path: string): void {
    this.#locks.delete(path);
    const port = this.#bus.port(path);
    if (port) this.#announce(port, EventType.UNLOCKED);
  }

  #announce(port: HidPort, eventType: EventType): void {
    for (const client of this.#clients.values()) {
      // A client without filters hears of nothing, since `some` is false for an empty list.
      if (client.filters.some(fits(port))) client.notices.push(this.#notice([port], eventType));
    }
  }

  /**
   * Reads the locks when called, so callers must change `#locks` before they announce. A holder of
   * 0 means unlocked and can't be a client's ID, because `#monitor` sets the top bit in those.
   */
  #notice(ports: readonly HidPort[], eventType: EventType): MonitoringResponse {
    const events = ports.map((port) => ({
      eventType,
      device: create(HidDeviceSchema, {
        path: port.path,
        vendorId: port.vendorId,
        productId: port.productId,
        productString: port.productName,
        interfaceNumber: port.interfaceNumber,
        usagePage: port.usagePage,
        usage: port.usage,
        lockedByClientId: this.#locks.get(port.path) ?? 0n,
      }),
    }));
    return create(MonitoringResponseSchema, { response: { case: 'deviceEventList', value: { events } } });
  }
}
