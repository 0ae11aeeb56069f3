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

/** Number of failed retries after which all interfaces are reported as disconnected. */
const silentRetries = 3;

/** Client of the local HID service, through which several programs can share the same devices. */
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
  /** Connected interfaces by path. An interface is removed when another client locks it. */
  readonly ALL_HID_DEVICES = new Map<string, HidDevice>();
  listenStatus: 'stop' | 'ing' | 'start' = 'stop';
  /** Set after `silentRetries` failed retries. Further retries follow until the service replies. */
  isUnreachable = false;
  private deviceAbortController: AbortController | undefined;
  private startMonitoringRetryCount = 0;
  private startMonitoringRetryTimer: number | undefined;

  /** Report callbacks by path. Several sessions may use the same device, and each receives all of its reports. */
  private readonly ___onRecvs = new Map<string, Set<InputReportCallback>>();
  /** Paths that the open stream covers. An interface that reconnects needs a new stream. */
  private streamedPaths = new Set<string>();
  private reportStreamFailures = 0;
  /** Set while the shared stream of input reports is open. */
  private ___reportsSteamAbort: AbortController | undefined;
  private ___refreshReportsTimer: number | undefined;
  private ___addReportsTimer: number | undefined;
  /** Paths for the next stream of reports. Set while the service closes the previous stream. */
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
    const pendingEvents: DeviceEvent[] = [];
    try {
      for await (const { response } of this.CLIENT.startDeviceMonitoring(request, { signal })) {
        if (signal.aborted) return;
        // The service lists only interfaces that are connected now, so first report all earlier ones as disconnected.
        if (!isAnswered) this.reportAllGone(onEvents);
        isAnswered = true;
        if (response.case === 'clientInfo') {
          this.beginSession(response.value.clientId, response.value.sessionId);
        } else if (response.case === 'deviceEventList') {
          pendingEvents.push(...response.value.events);
        }
        // Keep events until the session starts: devices can't be identified before, and events aren't sent again.
        if (this.sessionId === undefined || pendingEvents.length === 0) continue;
        const events = pendingEvents.splice(0);
        for (const event of events) this.trackDevice(event);
        guarded(() => onEvents(events));
      }
    } catch {
      // Nothing to do: the session is over, whether the stream failed or the service closed it.
    }
    // Retry only if the stream wasn't stopped on purpose: a new one may already be open.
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

  /** Sends the reports one after another, even if one fails. Rejects at the end with the first failure. */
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

  /** Public API, unused here. */
  async getVersion(): Promise<VersionResponse | undefined> {
    try {
      return await this.CLIENT.getVersion({});
    } catch {
      return undefined;
    }
  }

  /** Public API, unused here. */
  async shutdown(): Promise<boolean> {
    try {
      await this.CLIENT.shutdown({});
      return true;
    } catch {
      return false;
    }
  }

  /** Public API, unused here: `listenToReports` shares one stream instead. */
  getListenToReportsStream(
    path: string,
    options?: CallOptions,
    exclusive = false,
  ): AsyncIterable<InputReport> | undefined {
    const { sessionId } = this;
    if (sessionId === undefined) return undefined;
    return this.CLIENT.listenToReports({ path, exclusive, sessionId }, options);
  }

  /** Listeners that are added in quick succession reopen the shared stream only once. */
  listenToReports(path: string, callback: InputReportCallback): void {
    this.addOnRecvCallback(path, callback);
    // Don't reopen the stream without need: other sessions would miss replies in between.
    if (this.streamedPaths.has(path)) return;
    clearUnthrottledTimeout(this.___addReportsTimer);
    this.___addReportsTimer = setUnthrottledTimeout(() => this.reopenReports(), 100);
  }

  stopListenToReports(path: string, callback?: InputReportCallback): void {
    this.removeOnRecvCallback(path, callback);
  }

  addOnRecvCallback(path: string, callback: InputReportCallback): void {
    const callbacks = this.___onRecvs.get(path) ?? new Set();
    this.___onRecvs.set(path, callbacks.add(callback));
  }

  /** Without `callback`, removes all callbacks of the path. */
  removeOnRecvCallback(path: string, callback?: InputReportCallback): void {
    const callbacks = this.___onRecvs.get(path);
    if (callback) callbacks?.delete(callback);
    if (!callback || callbacks?.size === 0) this.___onRecvs.delete(path);
  }

  /** Public API, unused here. */
  clearOnRecvCallbacks(): void {
    this.___onRecvs.clear();
  }

  /** Reopens the stream of input reports if there are listeners: a stream ends with the session that opened it. */
  refreshListenManyReportsIfNeeded(delay = 150): void {
    if (this.___onRecvs.size === 0) return;
    clearUnthrottledTimeout(this.___refreshReportsTimer);
    this.___refreshReportsTimer = setUnthrottledTimeout(() => this.reopenReports(), delay);
  }

  private reopenReports(): void {
    // Read the paths only now, to include listeners that were added after the timer was set.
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
      // Nothing to do: the stream is reopened below, whether it failed or the service closed it.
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

/** Returns a report: first its ID, then the data, padded with zeros to `reportCount` bytes. */
function frame(reportId: number, reportCount: number, data: ArrayLike<number>): Uint8Array<ArrayBuffer> {
  const report = new Uint8Array(reportCount + 1);
  report[0] = reportId;
  report.set(data, 1);
  return report;
}

/** Logs errors of a listener: otherwise they would count as a failure of the stream. */
function guarded(deliver: () => void): void {
  try {
    deliver();
  } catch (failure) {
    console.error('[CommonHid] a listener failed:', failure);
  }
}

export const commonHid = CommonHidConnection.getInstance();
