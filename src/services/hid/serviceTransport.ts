import { commonHid } from './commonHid';
import type { ReportDescriptor } from './filters';
import { type HidTransport, type InputReportCallback, LockResult, reportLength } from './transport';

export class ServiceHidTransport implements HidTransport {
  readonly hidType = 'proto';
  readonly devicePath: string;
  readonly reports: readonly ReportDescriptor[];
  /** Whether requests ask for exclusive access, as they do while this client holds the lock. */
  isExclusive: boolean;
  private listener: InputReportCallback | undefined;

  constructor(devicePath: string, reports: readonly ReportDescriptor[], isExclusive = false) {
    this.devicePath = devicePath;
    this.reports = reports;
    this.isExclusive = isExclusive;
  }

  async lockDevice(): Promise<LockResult> {
    const result = await commonHid.lockDevice(this.devicePath);
    if (result === LockResult.SUCCESS) this.isExclusive = true;
    return result;
  }

  async unlockDevice(): Promise<boolean> {
    const released = await commonHid.unlockDevice(this.devicePath);
    if (released) this.isExclusive = false;
    return released;
  }

  async sendFeature(reportId: number, data: ArrayLike<number>): Promise<boolean> {
    const length = reportLength(this.reports, reportId, 'feature');
    if (length === undefined) return false;
    return commonHid.sendFeatureReport(this.devicePath, reportId, length, data, this.isExclusive);
  }

  async sendFeatures(reportId: number, reports: readonly ArrayLike<number>[]): Promise<void> {
    const length = reportLength(this.reports, reportId, 'feature');
    if (length === undefined) return;
    return commonHid.sendFeatureReports(this.devicePath, reportId, length, reports, this.isExclusive);
  }

  async getFeature(reportId: number): Promise<Uint8Array | undefined> {
    const length = reportLength(this.reports, reportId, 'feature');
    if (length === undefined) return undefined;
    return commonHid.getFeatureReport(this.devicePath, reportId, length, this.isExclusive);
  }

  async write(reportId: number, data: ArrayLike<number>): Promise<boolean> {
    const length = reportLength(this.reports, reportId, 'output');
    if (length === undefined) return false;
    return commonHid.write(this.devicePath, reportId, length, data, this.isExclusive);
  }

  listenToReports(callback: InputReportCallback): void {
    this.stopListenToReports();
    this.listener = callback;
    commonHid.listenToReports(this.devicePath, callback);
  }

  stopListenToReports(): void {
    if (this.listener) commonHid.stopListenToReports(this.devicePath, this.listener);
    this.listener = undefined;
  }
}
