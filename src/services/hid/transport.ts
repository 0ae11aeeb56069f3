import type { ReportDescriptor } from './filters';

export enum LockResult {
  SUCCESS = 0,
  FAILED = 1,
  LOCKED_BY_OTHER = 2,
}

/** Called with an input report, whose first byte is the report ID. */
export type InputReportCallback = (report: Uint8Array) => void;

/** Exchanges reports with one HID interface, through the local HID service or through the browser. */
export interface HidTransport {
  /** Public API, unused here. */
  readonly hidType: 'proto' | 'web';
  readonly reports: readonly ReportDescriptor[];
  lockDevice(): Promise<LockResult>;
  unlockDevice(): Promise<boolean>;
  sendFeature(reportId: number, data: ArrayLike<number>): Promise<boolean>;
  /** Sends the reports one after another, even if one fails. Rejects at the end with the first failure. */
  sendFeatures(reportId: number, reports: readonly ArrayLike<number>[]): Promise<void>;
  getFeature(reportId: number): Promise<Uint8Array | undefined>;
  write(reportId: number, data: ArrayLike<number>): Promise<boolean>;
  listenToReports(callback: InputReportCallback): void;
  stopListenToReports(): void;
}

const fitting = {
  feature: ['feature', 'all'],
  output: ['output', 'out-input', 'all'],
} satisfies Record<string, ReportDescriptor['type'][]>;

/** Returns the length of a report without its ID; undefined if the interface has no such report for this transfer. */
export function reportLength(
  reports: readonly ReportDescriptor[],
  reportId: number,
  transfer: keyof typeof fitting,
): number | undefined {
  const types: readonly string[] = fitting[transfer];
  const report = reports.find((entry) => entry.reportId === reportId && types.includes(entry.type));
  return report && (report.reportCount ?? 64);
}
