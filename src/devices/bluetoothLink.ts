import { setUnthrottledTimeout } from '#base/unthrottledTimer';
import { pollUntil, sleep } from '#base/waiting';
import type { DeviceSession } from './deviceSession';
import { VendorReporter } from './vendorEvents';

/** First byte of a report's content, in both directions. */
enum Kind {
  Data = 0x55,
  VendorReport = 0x66,
  Online = 0x77,
  Offline = 0x88,
}

const EXCHANGES = 4;
/** A device may have room for one report only. A question right behind a write would take its place. */
const STATE_DELAY = 30;
/** How often a device is asked for its state that hasn't told it, and after which time again: one answer may get lost. */
const STATE_QUESTIONS = 5;
const STATE_TIME = 150;

/**
 * What only a session over Bluetooth needs. There replies come as reports, like the device's state, and nothing but that
 * state tells whether a write was heard.
 */
export class BluetoothLink {
  #reply: Uint8Array | undefined;
  /** The first answer to the last question for its state. */
  #toldOnline: boolean | undefined;
  #hasEnded = false;
  readonly #reporter: VendorReporter;

  constructor(private readonly session: DeviceSession) {
    this.#reporter = new VendorReporter(session);
  }

  /** Gets the report ID, the kind, then the content. */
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

  /** The last reply since the last send, once. */
  takeReply(): Uint8Array | undefined {
    const reply = this.#reply;
    this.#reply = undefined;
    return reply;
  }

  /** Makes an exchange again until a reply comes. */
  async insist(exchange: () => Promise<Uint8Array | undefined>): Promise<Uint8Array | undefined> {
    let made = 0;
    let reply: Uint8Array | undefined;
    for (; !reply && made < EXCHANGES && !this.#hasEnded; made++) reply = await exchange();
    // The first answer may only have been late. Then the repeated one is, too, and would count for the next question.
    const rest = made > 1 ? sleep(this.session.READ_TIME) : undefined;
    if (!reply) await this.isListening();
    await rest;
    return reply;
  }

  /** Asks for the device's state. */
  poll(): Promise<boolean> {
    return this.session.___write([Kind.Online]);
  }

  /** Asks whether the device sleeps, once a write has had its time to arrive. */
  pollAfterWrite(): void {
    this.#toldOnline = undefined;
    setUnthrottledTimeout(() => void this.#askForState(), STATE_DELAY);
  }

  async isListening(): Promise<boolean> {
    // Also one that passes for asleep: it may be back, and every message puts off its polls.
    await this.#askForState();
    return this.isAwake();
  }

  waitForState(limit: number): Promise<unknown> {
    return pollUntil(this.#isStateKnown, limit);
  }

  /** A device that stores something hears nothing for a moment, but one that stays silent sleeps. */
  async isAwake(questions = STATE_QUESTIONS): Promise<boolean> {
    for (let left = questions; left > 0 && !this.#isStateKnown(); left--) await this.#askForState();
    if (!this.#isStateKnown()) {
      this.session.___setStatus(false, this.session.battery);
      // It may only have been busy for long. Then it is back before the page turns to another device.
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
