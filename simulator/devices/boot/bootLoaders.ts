import { layOut, long, PAGE_LENGTH, REPORT_LENGTH, word } from '../bytes';
import type { Pluggable } from '../deviceKinds';
import type { HidBus } from '../hidBus';
import { commandPort, type HidPort } from '../ports';
import { type Outcome, reply, TransportError, type VirtualDevice } from '../virtualDevice';
import { type BootBuild, type Chip, VERSION_MARK } from './builds';

export interface UpgradeFaults {
  /** The commands that enter a boot loader have no effect. */
  ignoresEntry?: boolean;
  /** How many of the next start frames the chip ignores. */
  silentStarts?: number;
  /** Index of the packet or page that fails with a transport error. */
  failingPacket?: number;
  /** Flips one bit of the received image, so that its checksum is wrong. */
  wrongSum?: boolean;
  /**
   * The chip accepts the image but doesn't start it: the main chip stays disconnected, the radio in its boot loader.
   */
  neverReturns?: boolean;
}

const GUARD = [0x55, 0xaa, 0x55, 0xaa];
const CONFIRMED = 0x55;
/** Delay before the device switches between its normal interfaces and its boot loader's, in milliseconds. */
const RESTART_TIME = 200;

const IDENTITY = 0x8f;
const STATUS = 0xf7;
const entries: Readonly<Record<number, Chip>> = { 127: 'usb', 248: 'rf', 48: 'screen' };

const sumOf = (bytes: Uint8Array) => bytes.reduce((sum, byte) => sum + byte, 0);
const isChecked = (frame: Uint8Array) => frame[7] === 255 - (sumOf(frame.subarray(0, 7)) & 255);

/** The boot loaders of a wired device's chips. A chip stays in its boot loader until it has confirmed an image. */
export class BootLoaders {
  faults: UpgradeFaults = {};
  /** The image last sent to each chip, accepted or not. If the protocol has no image length, it ends with padding. */
  readonly images = new Map<Chip, Uint8Array>();
  /** Number of packets or pages received in the latest transfer. */
  received = 0;
  readonly waiting = new Set<Chip>();
  readonly #device: VirtualDevice;
  readonly #normalPorts: HidPort[];
  readonly #bootPorts: HidPort[];
  #transfer: { chip: Chip; count: number; data: Uint8Array } | undefined;

  constructor(
    readonly build: BootBuild,
    private readonly pluggable: Pluggable,
    private readonly bus: HidBus,
  ) {
    const { device, ports } = pluggable;
    this.#device = device;
    this.#normalPorts = ports;
    const vendorId = build.hasTwoInterfaces ? 0x0461 : 0x3151;
    const ids = { vendorId, productId: build.productId, productName: 'Boot loader' };
    const port = commandPort(device, ids, `/virtual/${device.name}/boot`);
    const bootPort: HidPort = {
      ...port,
      usage: 1,
      usagePage: 0xff01,
      interfaceNumber: 0,
      // The new firmware starts after the host has read the confirmation.
      getFeature: (reportId) => {
        if (!this.waiting.has('usb')) this.#restartSoon();
        return port.getFeature(reportId);
      },
    };
    const second = { ...bootPort, path: `${bootPort.path}/keyboard`, usage: 6, usagePage: 1 };
    this.#bootPorts = build.hasTwoInterfaces ? [bootPort, second] : [bootPort];
    device.intercept = (frame, execute) => this.#take(frame, execute);
    bus.onChange(({ kind, port: changed }) => {
      if (kind !== 'left' || !pluggable.ports.includes(changed)) return;
      this.#transfer = undefined;
      pluggable.ports = this.#ports;
    });
  }

  /** Leaves a chip stuck in its boot loader, as an interrupted upgrade does. */
  strand(chip: Chip): void {
    this.waiting.add(chip);
    this.#restart();
  }

  get #ports(): HidPort[] {
    return this.waiting.has('usb') ? this.#bootPorts : this.#normalPorts;
  }

  #restartSoon(): void {
    setTimeout(() => this.#restart(), RESTART_TIME);
  }

  #restart(): void {
    const { bus, pluggable } = this;
    const attached = [...this.#normalPorts, ...this.#bootPorts].filter(
      (port) => bus.port(port.path) === port,
    );
    const ports = this.#ports;
    if (attached.length > 0 && attached[0] !== ports[0]) {
      bus.detach(attached);
      this.#device.powerCycle();
      if (this.waiting.has('usb') || !this.faults.neverReturns)
        bus.attach(ports, this.#device.habits.changesPath);
    }
    pluggable.ports = ports;
  }

  #take(frame: Uint8Array, execute: () => Outcome): Outcome {
    const transfer = this.#transfer;
    if (transfer && transfer.chip !== 'screenFlash' && this.received < transfer.count) {
      return this.#store(transfer.data, frame, this.received * REPORT_LENGTH);
    }
    const outcome = this.#enter(frame) ?? this.#loadChip(frame) ?? this.#loadScreen(frame);
    if (outcome) return outcome;
    if (this.waiting.has('usb')) return 'done';
    return this.waiting.has('rf') ? this.#withRadioState(frame, execute()) : execute();
  }

  #store(data: Uint8Array, bytes: Uint8Array, at: number): Outcome {
    if (this.received === this.faults.failingPacket) throw new TransportError('The packet was refused');
    data.set(bytes.subarray(0, data.length - at), at);
    if (this.faults.wrongSum && at === 0) data[data.length > 4 ? 4 : 0]! ^= 1;
    this.received++;
    return 'done';
  }

  #enter(frame: Uint8Array): Outcome | undefined {
    const chip = entries[frame[0]!];
    if (!chip || !isChecked(frame) || GUARD.some((byte, at) => frame[1 + at] !== byte)) return undefined;
    if (!this.faults.ignoresEntry && (chip === 'usb' || this.build.chips.includes(chip)))
      this.waiting.add(chip);
    if (chip === 'usb') this.#restartSoon();
    return 'done';
  }

  #begin(chip: Chip, count: number, length: number): void {
    this.#transfer = { chip, count, data: new Uint8Array(length) };
    this.received = 0;
    this.images.set(chip, this.#transfer.data);
  }

  /** Ends the transfer. Returns true, and the chip runs the new image, if packet count and checksum match. */
  #finish(chip: Chip, count: number, sum: number): boolean {
    const transfer = this.#transfer;
    this.#transfer = undefined;
    if (transfer?.chip !== chip || transfer.count !== count || sumOf(transfer.data) !== sum) return false;
    const { versions } = this.#device;
    const isMarked = VERSION_MARK.every((byte, at) => transfer.data[at] === byte);
    versions[chip] = isMarked ? word(transfer.data, VERSION_MARK.length) : versions[chip] + 1;
    if (chip !== 'rf' || !this.faults.neverReturns) this.waiting.delete(chip);
    return true;
  }

  /** Handles the upgrade commands that the main chip and the radio chip share. */
  #loadChip(frame: Uint8Array): Outcome | undefined {
    const chip = (['usb', 'rf'] as const).find((one) => this.waiting.has(one));
    if (!chip || frame[0] !== 0xba) return undefined;
    const isWide = chip === 'usb' && this.build.hasWideFrames;
    const count = isWide ? long(frame, 8) : word(frame, 2);
    if (frame[1] === 0xc2) {
      const isWhole = isWide || long(frame, 8) === this.#transfer?.data.length;
      const isConfirmed = isWhole && this.#finish(chip, count, long(frame, isWide ? 12 : 4));
      return reply(frame, [isWide ? 2 : 4, [isConfirmed ? CONFIRMED : 0]]);
    }
    if (frame[1] !== 0xc0 || !isChecked(frame)) return 'ignored';
    if (this.faults.silentStarts) {
      this.faults.silentStarts--;
      return 'lost';
    }
    this.#begin(chip, count, isWide ? count * REPORT_LENGTH : word(frame, 4) + 65536 * frame[6]!);
    return reply(frame);
  }

  #loadScreen(frame: Uint8Array): Outcome | undefined {
    if (!isChecked(frame)) return undefined;
    const [code] = frame;
    const transfer = this.#transfer;
    if (this.waiting.has('screen')) {
      if (code === 176) return reply(frame, [1, [1]]);
      if (code === 177) {
        const isConfirmed = this.#finish('screen', this.received, long(frame, 1));
        return reply(frame, [1, [isConfirmed ? CONFIRMED : 0]]);
      }
      if (code === 49) {
        this.#begin('screen', word(frame, 1), word(frame, 1) * REPORT_LENGTH);
        return 'done';
      }
    }
    if (code === 178 && this.build.chips.includes('screenFlash')) {
      this.#begin('screenFlash', long(frame, 1), long(frame, 1) * PAGE_LENGTH);
      return reply(frame, [1, [Number(!this.faults.ignoresEntry)]]);
    }
    if (code !== 50 || transfer?.chip !== 'screenFlash') return undefined;
    const page = word(frame, 1) + 65536 * word(frame, 4);
    if (page >= transfer.count) return 'done';
    this.#store(transfer.data, frame.subarray(8, 8 + frame[3]!), page * PAGE_LENGTH);
    // The screen's resources have no checksum: accept them once all pages have arrived.
    if (this.received === transfer.count) this.#finish('screenFlash', transfer.count, sumOf(transfer.data));
    return 'done';
  }

  #withRadioState([code]: Uint8Array, outcome: Outcome): Outcome {
    const answer = outcome instanceof Uint8Array ? outcome : [];
    if (code === STATUS) return layOut([0, answer], [7, [1, 1]]);
    return code === IDENTITY && this.build.tellsRadioBoot ? layOut([0, answer], [9, [1]]) : outcome;
  }
}
