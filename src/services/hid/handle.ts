import type { HidDevice } from '../generated/hid_pb';
import { defaultReports, type HidInterfaceFilter } from './filters';
import { ServiceHidTransport } from './serviceTransport';
import type { HidTransport, InputReportCallback, LockResult } from './transport';
import { WebHidTransport } from './webTransport';

export { type HidTransport, type InputReportCallback, LockResult } from './transport';

/** How to reach an HID interface: through the local HID service ("proto") or through the browser ("web"). */
export type HidDeviceRef =
  | { type: 'proto'; device: HidDevice }
  /** `onSilence` runs if the browser doesn't complete a call to the device in time. */
  | { type: 'web'; device: HIDDevice; onSilence?: () => Promise<void> };

/** A connected HID interface: the filter that it matched, and its path. */
export interface HidInterfaceRecord extends HidInterfaceFilter {
  devicePath: string;
  productName?: string;
}

/** An open HID interface. The sessions of keyboards, mice and receivers derive from this class. */
export class HidHandle {
  readonly deviceInfo: HidInterfaceRecord;
  readonly hid: HidTransport;
  /** Undefined if the local HID service carries the reports. */
  readonly device: HIDDevice | undefined;
  private readonly ___onRecvCallbacks: InputReportCallback[] = [];

  constructor(deviceInfo: HidInterfaceRecord, ref: HidDeviceRef, isExclusive = false) {
    const reports = deviceInfo.reports ?? [...defaultReports];
    if (ref.type === 'proto') {
      this.hid = new ServiceHidTransport(ref.device.path, reports, isExclusive);
      deviceInfo.productName = ref.device.productString;
      deviceInfo.devicePath = ref.device.path;
    } else {
      this.device = ref.device;
      this.hid = new WebHidTransport(ref.device, reports, ref.onSilence);
      deviceInfo.productName = ref.device.productName;
    }
    deviceInfo.reports = reports;
    this.deviceInfo = deviceInfo;
  }

  lock(): Promise<LockResult> {
    return this.hid.lockDevice();
  }

  unlock(): Promise<boolean> {
    return this.hid.unlockDevice();
  }

  sendFeature(reportId: number, data: ArrayLike<number>): Promise<boolean> {
    return this.hid.sendFeature(reportId, data);
  }

  sendFeatures(reportId: number, reports: readonly ArrayLike<number>[]): Promise<void> {
    return this.hid.sendFeatures(reportId, reports);
  }

  getFeature(reportId: number): Promise<Uint8Array | undefined> {
    return this.hid.getFeature(reportId);
  }

  write(reportId: number, data: ArrayLike<number>): Promise<boolean> {
    return this.hid.write(reportId, data);
  }

  addOnRecvCallback(callback: InputReportCallback): void {
    this.___onRecvCallbacks.push(callback);
  }

  removeOnRecvCallback(callback: InputReportCallback): void {
    const index = this.___onRecvCallbacks.indexOf(callback);
    if (index >= 0) this.___onRecvCallbacks.splice(index, 1);
  }

  clearOnRecvCallbacks(): void {
    this.___onRecvCallbacks.length = 0;
  }

  listenToReports(): void {
    this.hid.listenToReports((report) => {
      for (const callback of [...this.___onRecvCallbacks]) callback(report);
    });
  }

  stopListenToReports(): void {
    this.clearOnRecvCallbacks();
    this.hid.stopListenToReports();
  }
}
