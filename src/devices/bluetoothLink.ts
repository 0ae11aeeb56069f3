import { setUnthrottledTimeout } from '#base/unthrottledTimer';
import { pollUntil, sleep } from '#base/waiting';
import type { DeviceSession } from './deviceSession';
import { VendorReporter } from './vendorEvents';

/** First byte after the report ID, in both directions. */
enum Kind {
  Data = 0x55,
  VendorReport = 0x66,
  Online = 0x77,
  Offline = 0x88,
}

const EXCHANGES = 4;
/** Milliseconds between a write and the status poll. An earlier poll might replace the write in the device's buffer. */
const STATE_DELAY = 30;
/** Default maximum of status polls in a row, because replies may get lost. Milliseconds to wait after each poll. */
const STATE_QUESTIONS = 5;
const STATE_TIME = 150;

/**
 * The Bluetooth part of a `DeviceSession`. Replies and status arrive as input reports. Devices don't acknowledge
 * writes: only a status poll shows whether the device was awake to receive one.
 */
export class BluetoothLink {
  #reply: Uint8Array | undefined;
  /** Online state in the first report since the last `pollAfterWrite` or `#askForState`; undefined until it arrives. */
  #toldOnline: boolean | undefined;
  #hasEnded = false;
  readonly #reporter: VendorReporter;

  constructor(private readonly session: DeviceSession) {
    this.#reporter = new VendorReporter(session);
  }

  /** Handles an input report: byte 0 is the report ID, byte 1 the `Kind`. */
  receive(report: Uint8Array): void {
    const { session } = this;
    switch (report[1]) {
      case Kind.Data:
        this.#reply = report.slice(2);
        break;
      case Kind.Online:
        this.#toldOnline ??= true;
        session.___setStatus(true, report[2] ?? 0);
        break;
      case Kind.Offline:
        this.#toldOnline ??= false;
        session.___setStatus(false, session.battery);
        break;
      case Kind.VendorReport:
        this.#reporter.report(report.slice(1));
        break;
    }
  }

  send(frame: Uint8Array): Promise<boolean> {
    this.#reply = undefined;
    return this.session.___write([Kind.Data, ...frame]);
  }

  takeReply(): Uint8Array | undefined {
    const reply = this.#reply;
    this.#reply = undefined;
    return reply;
  }

  /** Repeats an exchange until a reply arrives, at most `EXCHANGES` times. */
  async repeatUntilReply(exchange: () => Promise<Uint8Array | undefined>): Promise<Uint8Array | undefined> {
    let made = 0;
    let reply: Uint8Array | undefined;
    for (; !reply && made < EXCHANGES && !this.#hasEnded; made++) reply = await exchange();
    // After a retry, wait for a late second reply: otherwise it would be taken for the reply to the next command.
    const rest = made > 1 ? sleep(this.session.READ_TIME) : undefined;
    if (!reply) await this.isListening();
    await rest;
    return reply;
  }

  /** Requests the device's status, which arrives in `receive`. */
  poll(): Promise<boolean> {
    return this.session.___write([Kind.Online]);
  }

  pollAfterWrite(): void {
    this.#toldOnline = undefined;
    setUnthrottledTimeout(() => void this.#askForState(), STATE_DELAY);
  }

  async isListening(): Promise<boolean> {
    // Poll even if the device counts as asleep: it may have woken, and each message delays the regular polls.
    await this.#askForState();
    return this.isAwake();
  }

  waitForState(limit: number): Promise<unknown> {
    return pollUntil(this.#isStateKnown, limit);
  }

  /** Polls repeatedly: a device misses polls while it stores a setting. If it never replies, it counts as asleep. */
  async isAwake(questions = STATE_QUESTIONS): Promise<boolean> {
    for (let left = questions; left > 0 && !this.#isStateKnown(); left--) await this.#askForState();
    if (!this.#isStateKnown()) {
      this.session.___setStatus(false, this.session.battery);
      // Poll once more: if the device was only busy, it is back online before the page switches to another device.
      this.poll().catch(() => {});
    }
    return this.#toldOnline ?? this.#hasEnded;
  }

  end(): void {
    this.#hasEnded = true;
    this.#reporter.stop();
  }

  #askForState(): Promise<unknown> {
    this.#toldOnline = undefined;
    this.poll().catch(() => {});
    return this.waitForState(STATE_TIME);
  }

  readonly #isStateKnown = (): boolean =>
    this.#toldOnline !== undefined || !this.session.isOnline || this.#hasEnded;
}
