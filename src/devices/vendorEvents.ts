import { clearUnthrottledTimeout, setUnthrottledTimeout } from '#base/unthrottledTimer';
import { type HidDeviceRef, HidHandle, type HidInterfaceRecord } from '#services/hid/handle';
import { vendorEventBus } from './buses';
import type { VendorEvent, VendorEventWord } from './types';

/** Returns the event that a device's unsolicited report stands for, or undefined if the report isn't used. */
export function classifyVendorReport(payload: ArrayLike<number>): VendorEventWord | undefined {
  const [kind, first, second] = [payload[0], payload[1], payload[2]];
  const bare = first === 0 && second === 0;
  switch (kind) {
    case 0x0f:
      if (second !== 0) return undefined;
      return first === 1 ? '开始' : first === 0 ? '停止' : undefined;
    case 0x1b:
      return '磁轴行程';
    case 0x80:
      return bare ? '麦克风' : undefined;
    case 0x0d:
      return bare ? '重置' : undefined;
    case 0x13:
      return bare ? '切睡眠' : undefined;
    case 0x2c:
      return bare ? '清屏完成' : undefined;
    case 0x2f:
      return first === 1 && second === 0 ? '音频调整' : undefined;
    case 0x04:
    case 0x05:
    case 0x06:
    case 0x07:
      return '切灯效';
    case 0x08:
    case 0x09:
    case 0x0a:
    case 0x0b:
      return '切侧灯效';
    case 0x0c:
      return second === 0 ? '切换DPI' : undefined;
    case 0x02:
      return second === 0 ? '切换回报率' : undefined;
    case 0x01:
      return '切配置';
    case 0x1d:
      return '切换磁轴模式';
    case 0x03:
      if (first === undefined || second === undefined) return undefined;
      if (second === 0x08) return '切fn配置';
      if (second === 0x04 || second === 0x09) return first === 0 ? '常规模式' : '省电模式';
      if (second === 0x00 || second === 0x02) return first & 0x02 ? '切MAC' : '切WIN';
      return undefined;
    default:
      return undefined;
  }
}

/** Returns what a device has reported. Most reports are first published as "开始" (start), later as their own type. */
export const wordOf = ({ type, value }: VendorEvent): VendorEventWord | undefined =>
  type === '开始' ? classifyVendorReport(value.subarray(1)) : type;

const immediateWords: readonly VendorEventWord[] = ['开始', '停止', '磁轴行程'];

/** Milliseconds without another report after which the events of a burst are published. */
const BURST_TIME = 300;

/** Publishes a device's reports on `vendorEventBus`. After a burst of reports, each type is published once. */
export class VendorReporter {
  /** Last report of each type: a change of the light effect must not hide a profile switch just before it. */
  readonly #burst = new Map<VendorEventWord, Uint8Array>();
  #timer: number | undefined;

  constructor(private readonly device: { readonly UNIQUE_KEY: string }) {}

  /** `value`: one header byte, then the payload. */
  report(value: Uint8Array): void {
    const type = classifyVendorReport(value.subarray(1));
    if (!type) return;
    const uniqueKey = this.device.UNIQUE_KEY;
    if (immediateWords.includes(type)) {
      vendorEventBus.next({ type, value, uniqueKey });
      return;
    }
    this.stop();
    vendorEventBus.next({ type: '开始', value, uniqueKey });
    this.#burst.delete(type);
    this.#burst.set(type, value);
    this.#timer = setUnthrottledTimeout(this.#tellBurst, BURST_TIME);
  }

  readonly #tellBurst = (): void => {
    const reports = [...this.#burst];
    this.#burst.clear();
    const uniqueKey = this.device.UNIQUE_KEY;
    for (const [type, value] of reports) vendorEventBus.next({ type, value, uniqueKey });
  };

  stop(): void {
    clearUnthrottledTimeout(this.#timer);
  }
}

/** Returns the same key for a device's command interface and its vendor interface, to match events with sessions. */
export const vendorKey = (vendorId: number, productId: number, productName = ''): string =>
  vendorId.toString(16) + productId.toString(16) + productName;

/** Receives the unsolicited reports of a wired device or a receiver. Never sends anything to the device. */
export class VendorInterfaceListener extends HidHandle {
  readonly #reporter = new VendorReporter(this);

  /** `namesOfModel`: returns the product names of all connected command interfaces with the same USB IDs. */
  constructor(
    filter: HidInterfaceRecord,
    thid: HidDeviceRef,
    private readonly namesOfModel: () => readonly (string | undefined)[],
  ) {
    super(filter, thid);
    this.addOnRecvCallback((report) => this.#reporter.report(report));
    this.listenToReports();
  }

  /**
   * The key of the device's command interface. The vendor interface's own product name may be missing, so it's used
   * only if devices with different names have the same USB IDs.
   */
  get UNIQUE_KEY(): string {
    const { vendorId, productId, productName } = this.deviceInfo;
    const [name, ...others] = new Set(this.namesOfModel());
    return vendorKey(vendorId, productId, others.length > 0 ? productName : name);
  }

  override async sendFeature(): Promise<boolean> {
    return false;
  }

  override async getFeature(): Promise<undefined> {
    return undefined;
  }

  override async write(): Promise<boolean> {
    return false;
  }

  destory(): void {
    this.#reporter.stop();
    this.stopListenToReports();
  }
}
