import { entry } from './bytes';
import type { HidBus } from './hidBus';
import { fits, type HidPort } from './ports';

// The platform's types tell the listeners of each event apart, which a class of plain events can't declare.
type Plain<Target> = Omit<Target, 'addEventListener' | 'removeEventListener'>;

/** A port as the page platform offers it. */
class WebHidDevice extends EventTarget implements Plain<HIDDevice> {
  oninputreport: null = null;
  opened = false;
  readonly collections: HIDCollectionInfo[];
  #stopInput: (() => unknown) | undefined;

  constructor(
    readonly port: HidPort,
    private readonly bus: HidBus,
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
    this.opened = true;
    this.#stopInput ??= this.port.onInput((reportId, data) => {
      const event = new Event('inputreport');
      const view = new DataView(data.buffer, data.byteOffset, data.byteLength);
      this.dispatchEvent(Object.assign(event, { device: this, reportId, data: view }));
    });
  }

  async close(): Promise<void> {
    this.opened = false;
    this.#stopInput?.();
    this.#stopInput = undefined;
  }

  async forget(): Promise<void> {
    await this.close();
  }

  async sendReport(reportId: number, data: BufferSource): Promise<void> {
    this.#checkOpen();
    this.port.write(reportId, bytesOf(data));
  }

  async sendFeatureReport(reportId: number, data: BufferSource): Promise<void> {
    this.#checkOpen();
    this.port.setFeature(reportId, bytesOf(data));
  }

  async receiveFeatureReport(reportId: number): Promise<DataView> {
    this.#checkOpen();
    const report = this.port.getFeature(reportId);
    // The platform puts the report ID first only where reports are numbered.
    const bytes = reportId === 0 ? report : Uint8Array.of(reportId, ...report);
    return new DataView(bytes.buffer);
  }

  #checkPlugged(): void {
    if (this.bus.port(this.port.path) !== this.port)
      throw new DOMException('The device is gone', 'NotFoundError');
  }

  #checkOpen(): void {
    this.#checkPlugged();
    if (!this.opened) throw new DOMException('The device must be opened first', 'InvalidStateError');
  }
}

const bytesOf = (data: BufferSource) =>
  ArrayBuffer.isView(data)
    ? new Uint8Array(data.buffer, data.byteOffset, data.byteLength)
    : new Uint8Array(data);

class WebHid extends EventTarget implements Plain<HID> {
  onconnect: null = null;
  ondisconnect: null = null;
  readonly #devices = new Map<HidPort, HIDDevice>();

  constructor(private readonly bus: HidBus) {
    super();
    bus.onChange(({ kind, port }) => {
      const device = this.#deviceOf(port);
      if (kind === 'left') void device.close();
      const event = new Event(kind === 'arrived' ? 'connect' : 'disconnect');
      this.dispatchEvent(Object.assign(event, { device }));
      // A device that comes back is a new object to the page.
      if (kind === 'left') this.#devices.delete(port);
    });
  }

  async getDevices(): Promise<HIDDevice[]> {
    return this.bus.ports.map((port) => this.#deviceOf(port));
  }

  async requestDevice({ filters }: HIDDeviceRequestOptions = { filters: [] }): Promise<HIDDevice[]> {
    return this.bus.ports.filter((port) => filters.some(fits(port))).map((port) => this.#deviceOf(port));
  }

  #deviceOf(port: HidPort): HIDDevice {
    return entry(
      this.#devices,
      port,
      () => new WebHidDevice(port, this.bus) as Plain<HIDDevice> as HIDDevice,
    );
  }
}

/**
 * The HID access of a page platform that sees this bus. Every device is permitted, and the chooser picks
 * all that match.
 */
export const webHidOf = (bus: HidBus): HID => new WebHid(bus) as Plain<HID> as HID;
