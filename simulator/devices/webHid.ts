import { getOrCreate } from './bytes';
import type { HidBus } from './hidBus';
import { fits, type HidPort } from './ports';

// Leaves out the listener methods: a subclass of `EventTarget` can't implement their types, which depend on the event.
type Plain<Target> = Omit<Target, 'addEventListener' | 'removeEventListener'>;

/** Simulates a browser's `HIDDevice` for one HID interface. */
class WebHidDevice extends EventTarget implements Plain<HIDDevice> {
  oninputreport: null = null;
  opened = false;
  readonly collections: HIDCollectionInfo[];
  #stopInput: (() => unknown) | undefined;
  #isCutOff = false;

  constructor(
    readonly port: HidPort,
    private readonly bus: HidBus,
    private readonly isAllowed: () => boolean,
  ) {
    super();
    this.collections = [{ usage: port.usage, usagePage: port.usagePage }];
  }

  get vendorId(): number {
    return this.port.vendorId;
  }
  get productId(): number {
    return this.port.productId;
  }
  get productName(): string {
    return this.port.productName;
  }

  async open(): Promise<void> {
    this.#checkPlugged();
    if (!this.isAllowed()) throw new DOMException('The user permits no access', 'NotAllowedError');
    this.opened = true;
    this.#stopInput ??= this.port.onInput((reportId, data) => {
      const event = new Event('inputreport');
      const view = new DataView(data.buffer, data.byteOffset, data.byteLength);
      this.dispatchEvent(Object.assign(event, { device: this, reportId, data: view }));
    });
  }

  async close(): Promise<void> {
    this.opened = false;
    this.#isCutOff = false;
    this.#stopInput?.();
    this.#stopInput = undefined;
  }

  /** Simulates a revoked permission: browsers don't report it, and later transfers never finish. */
  cutOff(): void {
    this.#isCutOff = this.opened;
    this.#stopInput?.();
    this.#stopInput = undefined;
  }

  async forget(): Promise<void> {
    await this.close();
  }

  sendReport(reportId: number, data: BufferSource): Promise<void> {
    return this.#transfer(() => this.port.write(reportId, bytesOf(data)));
  }

  sendFeatureReport(reportId: number, data: BufferSource): Promise<void> {
    return this.#transfer(() => this.port.setFeature(reportId, bytesOf(data)));
  }

  receiveFeatureReport(reportId: number): Promise<DataView> {
    return this.#transfer(() => {
      const report = this.port.getFeature(reportId);
      // Browsers put the report ID before the data only if it isn't 0.
      const bytes = reportId === 0 ? report : Uint8Array.of(reportId, ...report);
      return new DataView(bytes.buffer);
    });
  }

  async #transfer<Result>(carryOut: () => Result): Promise<Result> {
    if (this.#isCutOff) return new Promise(() => {});
    this.#checkPlugged();
    if (!this.opened) throw new DOMException('The device must be opened first', 'InvalidStateError');
    return carryOut();
  }

  #checkPlugged(): void {
    if (this.bus.port(this.port.path) !== this.port)
      throw new DOMException('The device is gone', 'NotFoundError');
  }
}

const bytesOf = (data: BufferSource) =>
  ArrayBuffer.isView(data)
    ? new Uint8Array(data.buffer, data.byteOffset, data.byteLength)
    : new Uint8Array(data);

/** The name of an interface's device. Users permit access to a device with all its interfaces. */
const deviceNameOf = ({ path }: HidPort) => path.split('/')[2] ?? '';

class WebHid extends EventTarget implements Plain<HID> {
  onconnect: null = null;
  ondisconnect: null = null;
  /** Name of the device that the user picks in the dialog; "" cancels. If undefined, all matches are picked. */
  choice: string | undefined;
  readonly #devices = new Map<HidPort, WebHidDevice>();
  /** Names of the devices that the page may use; if undefined, all. */
  #allowed: Set<string> | undefined;

  constructor(private readonly bus: HidBus) {
    super();
    bus.onChange(({ kind, port }) => {
      const device = this.#deviceOf(port);
      if (kind === 'left') void device.close();
      const event = new Event(kind === 'arrived' ? 'connect' : 'disconnect');
      if (this.#isAllowed(port)) this.dispatchEvent(Object.assign(event, { device }));
      // After a reconnect, browsers create a new `HIDDevice`.
      if (kind === 'left') this.#devices.delete(port);
    });
  }

  /** From now on the page may use only these devices, and those that the user picks. */
  allow(...names: string[]): void {
    this.#allowed = new Set(names);
    for (const device of this.#devices.values()) if (!this.#isAllowed(device.port)) device.cutOff();
  }

  async getDevices(): Promise<HIDDevice[]> {
    return this.#handOut(this.bus.ports.filter((port) => this.#isAllowed(port)));
  }

  async requestDevice({ filters }: HIDDeviceRequestOptions = { filters: [] }): Promise<HIDDevice[]> {
    const picked = this.bus.ports
      .filter((port) => filters.some(fits(port)))
      .filter((port) => this.choice === undefined || deviceNameOf(port) === this.choice);
    for (const port of picked) this.#allowed?.add(deviceNameOf(port));
    return this.#handOut(picked);
  }

  #isAllowed(port: HidPort): boolean {
    return this.#allowed?.has(deviceNameOf(port)) ?? true;
  }

  #deviceOf(port: HidPort): WebHidDevice {
    return getOrCreate(
      this.#devices,
      port,
      () => new WebHidDevice(port, this.bus, () => this.#isAllowed(port)),
    );
  }

  #handOut(ports: readonly HidPort[]): HIDDevice[] {
    return ports.map((port) => this.#deviceOf(port) as Plain<HIDDevice> as HIDDevice);
  }
}

export type SimulatedHid = HID & Pick<WebHid, 'allow' | 'choice'>;

/** Creates a replacement for `navigator.hid`. The page may use all devices until a test calls `allow`. */
export const webHidOf = (bus: HidBus) => new WebHid(bus) as Plain<WebHid> as SimulatedHid;
