import type { ReportDescriptor } from './filters';

export enum LockResult {
  SUCCESS = 0,
  FAILED = 1,
  LOCKED_BY_OTHER = 2,
}

/** Gets an input report, report ID first. */
export type InputReportCallback = (report: Uint8Array) => void;

/** Carries the reports of one interface; the callers pass only report IDs and bytes. */
export interface HidTransport {
  /** Nothing in the application reads it. */
  readonly hidType: 'proto' | 'web';
  readonly reports: readonly ReportDescriptor[];
  lockDevice(): Promise<LockResult>;
  unlockDevice(): Promise<boolean>;
  sendFeature(reportId: number, data: ArrayLike<number>): Promise<boolean>;
  /** In their order, each after the one before has ended. One that fails doesn't stop the rest. */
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

/** Length of the report that serves a transfer, or nothing when the interface has none. */
export function reportLength(
  reports: readonly ReportDescriptor[],
  reportId: number,
  transfer: keyof typeof fitting,
): number | undefined {
  const types: readonly string[] = fitting[transfer];
  const report = reports.find((entry) => entry.reportId === reportId && types.includes(entry.type));
  return report && (report.reportCount ?? 64);
}
