import { create, toBinary } from '@bufbuild/protobuf';
import { type CallOptions, type Client, createClient, type Transport } from '@connectrpc/connect';
import { clearUnthrottledTimeout, setUnthrottledTimeout } from '#base/unthrottledTimer';
import { sleep, tryEach } from '#base/waiting';
import {
  CommonHid,
  type DeviceEvent,
  DeviceEvent_EventType as EventType,
  FeatureReportRequestSchema,
  type HidDevice,
  type InputReport,
  type VersionResponse,
} from '../generated/hid_pb';
import { loopbackAddress, loopbackTransport, retryPause } from '../loopback';
import { shellBridge } from '../platform/desktop';
import { servicePorts } from '../platform/ports';
import type { HidInterfaceFilter } from './filters';
import { type InputReportCallback, LockResult } from './transport';

export type DeviceEventHandler = (events: DeviceEvent[]) => void;

/** Retries for which the interfaces still count as there. */
const silentRetries = 3;

/** The application's one client of the common HID service. */
export class CommonHidConnection {
  private static instance: CommonHidConnection | undefined;

  static getInstance(): CommonHidConnection {
    CommonHidConnection.instance ??= new CommonHidConnection();
    return CommonHidConnection.instance;
  }

  readonly PORT: number = servicePorts.commonHid;
  readonly ADDR = loopbackAddress(this.PORT);
  TRANSPORT: Transport = loopbackTransport(this.PORT);
  CLIENT: Client<typeof CommonHid> = createClient(CommonHid, this.TRANSPORT);

  clientId: bigint | undefined;
  sessionId: string | undefined;
  /** The interfaces that this client may use now, by path. */
  readonly ALL_HID_DEVICES = new Map<string, HidDevice>();
  listenStatus: 'stop' | 'ing' | 'start' = 'stop';
  /** The service has stayed away for longer than a hiccup. It is still being tried. */
  isUnreachable = false;
  private deviceAbortController: AbortController | undefined;
  private startMonitoringRetryCount = 0;
  private startMonitoringRetryTimer: number | undefined;

  /** By path. Several sessions may be open on one device, and each hears every report. */
  private readonly ___onRecvs = new Map<string, Set<InputReportCallback>>();
  /** Paths that the open stream serves. It doesn't serve an interface that has left and come back. */
  private streamedPaths = new Set<string>();
  private reportStreamFailures = 0;
  /** Set while the shared stream of input reports is considered open. */
  private ___reportsSteamAbort: AbortController | undefined;
  private ___refreshReportsTimer: number | undefined;
  private ___addReportsTimer: number | undefined;
  /** Paths for the re-open that waits for the service to let go of the last stream. */
  private reopeningPaths: string[] | undefined;

  startDeviceMonitoring(filters: readonly HidInterfaceFilter[], onEvents: DeviceEventHandler): void {
    if (this.listenStatus !== 'stop') return;
    clearUnthrottledTimeout(this.startMonitoringRetryTimer);
    this.startMonitoringRetryCount = 0;
    void this.attachDeviceMonitoringStream(filters, onEvents);
  }

  /** Settles when the stream has ended. */
  async attachDeviceMonitoringStream(
    filters: readonly HidInterfaceFilter[],
    onEvents: DeviceEventHandler,
  ): Promise<void> {
    const controller = new AbortController();
    const { signal } = controller;
    this.deviceAbortController = controller;
    this.listenStatus = 'ing';
    const request = {
      filters: filters.map(({ vendorId, productId, usagePage, usage, interfaceNumber }) => ({
        vendorId,
        productId,
        usagePage,
        usage,
        interfaceNumber,
      })),
    };
    let isAnswered = false;
    const told: DeviceEvent[] = [];
    try {
      for await (const { response } of this.CLIENT.startDeviceMonitoring(request, { signal })) {
        if (signal.aborted) return;
        // The service tells anew what is there: what left while it was away would stay for ever.
        if (!isAnswered) this.reportAllGone(onEvents);
        isAnswered = true;
        if (response.case === 'clientInfo') {
          this.beginSession(response.value.clientId, response.value.sessionId);
        } else if (response.case === 'deviceEventList') {
          told.push(...response.value.events);
        }
        // Without a session no device can be asked who it is, and none is told a second time.
        if (this.sessionId === undefined || told.length === 0) continue;
        const events = told.splice(0);
        for (const event of events) this.trackDevice(event);
        guarded(() => onEvents(events));
      }
    } catch {
      // Broken off or ended in order, as by a service that is updated: either way the session is over.
    }
    // The end of a stream that was given up says nothing about its successor.
    if (!signal.aborted) this.monitoringFailed(filters, onEvents);
  }

  stopDeviceMonitoring(): void {
    clearUnthrottledTimeout(this.startMonitoringRetryTimer);
    clearUnthrottledTimeout(this.___refreshReportsTimer);
    this.deviceAbortController?.abort();
    this.deviceAbortController = undefined;
    this.clientId = undefined;
    this.sessionId = undefined;
    this.listenStatus = 'stop';
  }

  private beginSession(clientId: bigint, sessionId: string): void {
    this.clientId = clientId;
    this.sessionId = sessionId;
    this.listenStatus = 'start';
    this.isUnreachable = false;
    this.reportStreamFailures = 0;
    this.startMonitoringRetryCount = 0;
    clearUnthrottledTimeout(this.startMonitoringRetryTimer);
    this.refreshListenManyReportsIfNeeded();
  }

  private trackDevice({ eventType, device }: DeviceEvent): void {
    if (!device) return;
    const lockedByOther = eventType === EventType.LOCKED && device.lockedByClientId !== this.clientId;
    if (eventType === EventType.CONNECT || eventType === EventType.UNLOCKED) {
      this.ALL_HID_DEVICES.set(device.path, device);
      this.streamedPaths.delete(device.path);
    } else if (eventType === EventType.DISCONNECT || lockedByOther) {
      this.ALL_HID_DEVICES.delete(device.path);
    }
  }

  private monitoringFailed(filters: readonly HidInterfaceFilter[], onEvents: DeviceEventHandler): void {
    this.stopDeviceMonitoring();
    this.startMonitoringRetryCount += 1;
    this.startMonitoringRetryTimer = setUnthrottledTimeout(
      () => void this.attachDeviceMonitoringStream(filters, onEvents),
      retryPause(this.startMonitoringRetryCount),
    );
    if (this.startMonitoringRetryCount <= silentRetries) return;
    this.isUnreachable = true;
    this.reportAllGone(onEvents);
  }

  private reportAllGone(onEvents: DeviceEventHandler): void {
    for (const [path, device] of this.ALL_HID_DEVICES) {
      guarded(() => onEvents([{ $typeName: 'hid.DeviceEvent', eventType: EventType.DISCONNECT, device }]));
      this.ALL_HID_DEVICES.delete(path);
    }
  }

  async sendFeatureReport(
    path: string,
    reportId: number,
    reportCount: number,
    data: ArrayLike<number>,
    exclusive = false,
  ): Promise<boolean> {
    const { sessionId } = this;
    if (sessionId === undefined || data.length > reportCount) return false;
    await this.CLIENT.sendFeatureReport({
      path,
      data: frame(reportId, reportCount, data),
      exclusive,
      sessionId,
    });
    return true;
  }

  /** In their order, each after the one before has ended. One that fails doesn't stop the rest. */
  async sendFeatureReports(
    path: string,
    reportId: number,
    reportCount: number,
    reports: readonly ArrayLike<number>[],
    exclusive = false,
  ): Promise<void> {
    const { sessionId } = this;
    if (sessionId === undefined) return;
    const requests = reports
      .filter((data) => data.length <= reportCount)
      .map((data) =>
        create(FeatureReportRequestSchema, {
          path,
          data: frame(reportId, reportCount, data),
          exclusive,
          sessionId,
        }),
      );
    if (!shellBridge) return tryEach(requests, (request) => this.CLIENT.sendFeatureReport(request));
    // The desktop process makes these calls several times faster than the page could.
    return shellBridge.sendFeatureReports(
      requests.map((request) => toBinary(FeatureReportRequestSchema, request)),
    );
  }

  /** Sends an output report. */
  async write(
    path: string,
    reportId: number,
    reportCount: number,
    data: ArrayLike<number>,
    exclusive = false,
  ): Promise<boolean> {
    const { sessionId } = this;
    if (sessionId === undefined || data.length > reportCount) return false;
    await this.CLIENT.write({ path, data: frame(reportId, reportCount, data), exclusive, sessionId });
    return true;
  }

  async getFeatureReport(
    path: string,
    reportId: number,
    reportCount: number,
    exclusive = false,
  ): Promise<Uint8Array | undefined> {
    const { sessionId } = this;
    if (sessionId === undefined) return undefined;
    const data = frame(reportId, reportCount, []);
    const reply = await this.CLIENT.getFeatureReport({ path, data, exclusive, sessionId });
    return reply.data.slice(1);
  }

  async lockDevice(path: string): Promise<LockResult> {
    const { sessionId } = this;
    if (sessionId === undefined) return LockResult.FAILED;
    try {
      const { success, message } = await this.CLIENT.lockDevice({ path, sessionId });
      if (success) return LockResult.SUCCESS;
      const taken = message === 'Device is already locked by another client';
      return taken ? LockResult.LOCKED_BY_OTHER : LockResult.FAILED;
    } catch {
      return LockResult.FAILED;
    }
  }

  async unlockDevice(path: string): Promise<boolean> {
    const { sessionId } = this;
    if (sessionId === undefined) return false;
    try {
      return (await this.CLIENT.unlockDevice({ path, sessionId })).success;
    } catch {
      return false;
    }
  }

  /** Nothing in the application calls it. */
  async getVersion(): Promise<VersionResponse | undefined> {
    try {
      return await this.CLIENT.getVersion({});
    } catch {
      return undefined;
    }
  }

  /** Nothing in the application calls it. */
  async shutdown(): Promise<boolean> {
    try {
      await this.CLIENT.shutdown({});
      return true;
    } catch {
      return false;
    }
  }

  /** Input reports of one path by a stream of the caller's own. Nothing in the application calls it. */
  getListenToReportsStream(
    path: string,
    options?: CallOptions,
    exclusive = false,
  ): AsyncIterable<InputReport> | undefined {
    const { sessionId } = this;
    if (sessionId === undefined) return undefined;
    return this.CLIENT.listenToReports({ path, exclusive, sessionId }, options);
  }

  /** Registrations in quick succession share one re-open of the stream. */
  listenToReports(path: string, callback: InputReportCallback): void {
    this.addOnRecvCallback(path, callback);
    // A re-open leaves a gap, in which the other sessions would miss their replies.
    if (this.streamedPaths.has(path)) return;
    clearUnthrottledTimeout(this.___addReportsTimer);
    this.___addReportsTimer = setUnthrottledTimeout(() => this.reopenReports(), 100);
  }

  stopListenToReports(path: string, callback: InputReportCallback): void {
    this.removeOnRecvCallback(path, callback);
  }

  addOnRecvCallback(path: string, callback: InputReportCallback): void {
    const callbacks = this.___onRecvs.get(path) ?? new Set();
    this.___onRecvs.set(path, callbacks.add(callback));
  }

  removeOnRecvCallback(path: string, callback: InputReportCallback): void {
    const callbacks = this.___onRecvs.get(path);
    callbacks?.delete(callback);
    if (callbacks?.size === 0) this.___onRecvs.delete(path);
  }

  /** Nothing in the application calls it. */
  clearOnRecvCallbacks(): void {
    this.___onRecvs.clear();
  }

  /** Streams belong to the session they were opened in. */
  refreshListenManyReportsIfNeeded(delay = 150): void {
    if (this.___onRecvs.size === 0) return;
    clearUnthrottledTimeout(this.___refreshReportsTimer);
    this.___refreshReportsTimer = setUnthrottledTimeout(() => this.reopenReports(), delay);
  }

  private reopenReports(): void {
    // Read now: a listener that joined since the timer was set must not be lost.
    const paths = [...this.___onRecvs.keys()];
    if (paths.length > 0) void this.listenManyReports(paths);
  }

  async listenManyReports(paths: string[]): Promise<void> {
    if (this.sessionId === undefined) return;
    if (this.reopeningPaths) {
      this.reopeningPaths = paths;
      return;
    }
    let current = paths;
    if (this.___reportsSteamAbort) {
      this.stopListenManyReports();
      this.reopeningPaths = paths;
      await sleep(100);
      current = this.reopeningPaths;
      this.reopeningPaths = undefined;
    }
    const { sessionId } = this;
    if (sessionId === undefined) return;
    const controller = new AbortController();
    this.___reportsSteamAbort = controller;
    this.streamedPaths = new Set(current);
    void this.readReports(controller.signal, current, sessionId);
  }

  private async readReports(signal: AbortSignal, paths: string[], sessionId: string): Promise<void> {
    try {
      const request = { paths, exclusive: false, sessionId };
      for await (const { path, data } of this.CLIENT.listenManyReports(request, { signal })) {
        if (signal.aborted) return;
        this.reportStreamFailures = 0;
        for (const callback of [...(this.___onRecvs.get(path) ?? [])]) guarded(() => callback(data));
      }
    } catch {
      // Broken or ended: either way the listeners hear nothing any more.
    }
    if (signal.aborted) return;
    this.stopListenManyReports();
    this.reportStreamFailures += 1;
    this.refreshListenManyReportsIfNeeded(retryPause(this.reportStreamFailures));
  }

  stopListenManyReports(): void {
    this.___reportsSteamAbort?.abort();
    this.___reportsSteamAbort = undefined;
    this.streamedPaths.clear();
  }
}

/** A whole report: its ID, then the data filled with zeros. */
function frame(reportId: number, reportCount: number, data: ArrayLike<number>): Uint8Array<ArrayBuffer> {
  const report = new Uint8Array(reportCount + 1);
  report[0] = reportId;
  report.set(data, 1);
  return report;
}

/** A fault of a listener must not pass for a failure of the stream. */
function guarded(deliver: () => void): void {
  try {
    deliver();
  } catch (failure) {
    console.error('[CommonHid] a listener failed:', failure);
  }
}

export const commonHid = CommonHidConnection.getInstance();
