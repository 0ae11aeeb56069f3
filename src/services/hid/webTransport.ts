import { clearUnthrottledTimeout, setUnthrottledTimeout } from '#base/unthrottledTimer';
import { tryEach } from '#base/waiting';
import { callDeadline } from '../platform/ports';
import type { ReportDescriptor } from './filters';
import { type HidTransport, type InputReportCallback, LockResult, reportLength } from './transport';

export class WebHidTransport implements HidTransport {
  readonly hidType = 'web';
  readonly device: HIDDevice;
  readonly reports: readonly ReportDescriptor[];
  private ___webHidCallBack: ((event: HIDInputReportEvent) => void) | undefined;
  private readonly onSilence: (() => Promise<void>) | undefined;

  /** `onSilence` runs if the browser doesn't complete a call within `callDeadline`. Then the call fails. */
  constructor(device: HIDDevice, reports: readonly ReportDescriptor[], onSilence?: () => Promise<void>) {
    this.device = device;
    this.reports = reports;
    this.onSilence = onSilence;
  }

  /** WebHID has no exclusive locks. */
  async lockDevice(): Promise<LockResult> {
    return LockResult.FAILED;
  }

  async unlockDevice(): Promise<boolean> {
    return false;
  }

  async sendFeature(reportId: number, data: ArrayLike<number>): Promise<boolean> {
    const report = this.frame('feature', reportId, data);
    if (!report) return false;
    await this.inTime(this.device.sendFeatureReport(reportId, report));
    return true;
  }

  sendFeatures(reportId: number, reports: readonly ArrayLike<number>[]): Promise<void> {
    return tryEach(reports, (data) => this.sendFeature(reportId, data));
  }

  async getFeature(reportId: number): Promise<Uint8Array | undefined> {
    if (reportLength(this.reports, reportId, 'feature') === undefined) return undefined;
    const bytes = bytesOf(await this.inTime(this.device.receiveFeatureReport(reportId)));
    return reportId === 0 ? bytes : bytes.slice(1);
  }

  async write(reportId: number, data: ArrayLike<number>): Promise<boolean> {
    const report = this.frame('output', reportId, data);
    if (!report) return false;
    await this.inTime(this.device.sendReport(reportId, report));
    return true;
  }

  listenToReports(callback: InputReportCallback): void {
    this.stopListenToReports();
    this.___webHidCallBack = ({ reportId, data }) => callback(Uint8Array.of(reportId, ...bytesOf(data)));
    this.device.addEventListener('inputreport', this.___webHidCallBack);
  }

  stopListenToReports(): void {
    if (this.___webHidCallBack) this.device.removeEventListener('inputreport', this.___webHidCallBack);
    this.___webHidCallBack = undefined;
  }

  /** Rejects if a call takes longer than `callDeadline`: a call that hangs would block the queued ones. */
  private async inTime<Answer>(call: Promise<Answer>): Promise<Answer> {
    let timer: number | undefined;
    const silence = new Promise<void>((resolve) => {
      timer = setUnthrottledTimeout(resolve, callDeadline);
    }).then(async (): Promise<never> => {
      await this.onSilence?.();
      throw new Error(`${this.device.productName} got no answer from the browser`);
    });
    try {
      return await Promise.race([call, silence]);
    } finally {
      clearUnthrottledTimeout(timer);
    }
  }

  private frame(transfer: 'feature' | 'output', reportId: number, data: ArrayLike<number>) {
    const length = reportLength(this.reports, reportId, transfer);
    if (length === undefined || data.length > length) return undefined;
    const report = new Uint8Array(length);
    report.set(data);
    return report;
  }
}

function bytesOf(view: DataView): Uint8Array {
  return new Uint8Array(view.buffer, view.byteOffset, view.byteLength);
}
