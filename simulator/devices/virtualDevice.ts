import { layOut, REPORT_LENGTH, type ReportPart } from './bytes';
import type { Habits } from './habits';

/** What became of a command: its reply, carried out without a reply, refused, or the reply got lost. */
export type Outcome = Uint8Array | 'done' | 'ignored' | 'lost';

/** A device carries these out without an answer, by command code. */
export type Writes = Readonly<Record<number, (frame: Uint8Array) => void>>;

/** These give the reply that the next read fetches. */
export type Reads = Readonly<Record<number, (frame: Uint8Array) => Uint8Array>>;

/** How a host reaches a device. */
export type Connection = 'usb' | Radio;
export type Radio = '24g' | 'bt';

export interface LoggedFrame {
  /** Milliseconds since 1970, so that logs of several processes compare. */
  at: number;
  /** "set" and "get" are feature reports, "write" an output report, "relay" came through a receiver. */
  kind: 'set' | 'get' | 'write' | 'relay' | 'input';
  bytes: number[];
  /** Why nothing came of it. */
  fault?:
    | 'refused'
    | 'wrong check byte'
    | 'asleep'
    | 'on another connection'
    | 'reply lost'
    | 'write lost'
    | 'busy';
}

export type HandSwitch = 'profile' | 'rate' | 'light' | 'sideLight' | 'system' | 'fnLayer' | 'dpi';

const LOG_LENGTH = 20_000;

const connectionOf = { set: 'usb', write: 'bt', relay: '24g' } as const;

/** Transport failure, as the operating system would report it. */
export class TransportError extends Error {}

/** The firmware of one device, whatever road its commands take. */
export abstract class VirtualDevice {
  /** Identity that it reports. */
  id = 0;
  /** Of its chips' firmware; 0 for a chip that it doesn't have. */
  readonly versions = { usb: 0, rf: 0, lights: 0, screen: 0, screenFlash: 0 };
  /** Gets the reports from the cable before the firmware does. */
  intercept: ((frame: Uint8Array, execute: () => Outcome) => Outcome) | undefined;
  readonly log: LoggedFrame[] = [];
  /** Frames ignored because their check byte was wrong. */
  wrongChecks = 0;
  battery = 100;
  asleep = false;
  /** So many sends fail in the transport. */
  failSends = 0;
  /** So many replies never arrive. */
  dropReplies = 0;
  /** So many writes go out without a failure and never arrive: the usual fault of a radio link. */
  loseWrites = 0;
  habits: Habits = {};
  /** Until then it hears nothing. */
  busyUntil = 0;
  /** Takes it off its cable for a moment. */
  restart: (() => void) | undefined;

  #isOnCable = false;
  #radio: Radio | undefined;
  #lastReply: Uint8Array | undefined;
  readonly #writes = new Map<number, Writes[number]>();
  readonly #reads = new Map<number, Reads[number]>();
  readonly #eventListeners = new Set<(payload: Uint8Array) => void>();
  readonly #stateListeners = new Set<() => void>();

  constructor(readonly name: string) {}

  /** Back to what was last committed, as after taking the supply away. */
  abstract powerCycle(): void;

  /** Undoes every change made since the factory. */
  abstract factoryReset(): void;

  /** What its own keys can switch. */
  protected readonly handSwitches: Partial<Record<HandSwitch, (value: number) => void>> = {};

  switchByHand(what: HandSwitch, value: number): void {
    const change = this.handSwitches[what];
    if (!change) throw new Error(`${this.name} can't switch its ${what}`);
    change(value);
  }

  protected reset(): void {
    this.factoryReset();
    this.beBusy(this.habits.resetTime);
  }

  /** The keys on the device for a factory reset. */
  resetByHand(): void {
    this.reset();
    this.emit(0x0d, 0, 0);
  }

  /** Adds commands; a later meaning of a code replaces the earlier one. */
  serve(writes: Writes, reads: Reads): void {
    for (const [code, write] of Object.entries(writes)) this.#writes.set(Number(code), write);
    for (const [code, read] of Object.entries(reads)) this.#reads.set(Number(code), read);
  }

  /** Forgets all other commands. */
  protected keepCommands(codes: readonly number[]): void {
    for (const code of this.servedCodes.filter((served) => !codes.includes(served))) {
      this.#writes.delete(code);
      this.#reads.delete(code);
    }
  }

  /** Codes of the commands it knows. */
  protected get servedCodes(): number[] {
    return [...this.#writes.keys(), ...this.#reads.keys()];
  }

  record(kind: LoggedFrame['kind'], bytes: Uint8Array, fault?: LoggedFrame['fault']): void {
    // The application may stay connected for days.
    if (this.log.length >= LOG_LENGTH) this.log.splice(0, LOG_LENGTH / 2);
    this.log.push({ at: Date.now(), kind, bytes: [...bytes], ...(fault && { fault }) });
  }

  /** One command as it arrives from the host. On the air it can't be refused any more. */
  receive(kind: 'set' | 'write' | 'relay', frame: Uint8Array, isOnAir = false): Outcome {
    if (this.failSends > 0 && !isOnAir) {
      this.failSends--;
      this.record(kind, frame, 'refused');
      throw new TransportError(`${this.name} refused the report`);
    }
    if (kind !== 'set' && !this.listensTo(connectionOf[kind])) {
      this.record(kind, frame, this.asleep ? 'asleep' : 'on another connection');
      return 'ignored';
    }
    if (this.isBusy) {
      this.record(kind, frame, 'busy');
      return (this.habits.repeatsReply && this.#lastReply) || 'ignored';
    }
    if (this.loseWrites > 0 && this.#writes.has(frame[0] ?? 0)) {
      this.loseWrites--;
      this.record(kind, frame, 'write lost');
      return 'done';
    }
    const execute = () => this.execute(frame);
    const outcome = kind === 'set' && this.intercept ? this.intercept(frame, execute) : execute();
    if (outcome instanceof Uint8Array && this.dropReplies > 0) {
      this.dropReplies--;
      this.record(kind, frame, 'reply lost');
      return 'lost';
    }
    this.record(kind, frame, outcome === 'ignored' ? 'wrong check byte' : undefined);
    if (outcome instanceof Uint8Array) this.#lastReply = outcome;
    return outcome;
  }

  get isBusy(): boolean {
    return Date.now() < this.busyUntil;
  }

  protected beBusy(milliseconds: number | undefined): void {
    // Tests turn the clock back. Whoever has no such habit mustn't be deaf until it has caught up.
    if (milliseconds) this.busyUntil = Date.now() + milliseconds;
  }

  protected execute(frame: Uint8Array): Outcome {
    const code = frame[0] ?? 0;
    const checkAt = this.checkByteAt(code);
    const sum = frame.subarray(0, checkAt).reduce((total, byte) => total + byte, 0);
    if (frame[checkAt] !== 255 - (sum & 255)) {
      this.wrongChecks++;
      return 'ignored';
    }
    this.#writes.get(code)?.(frame);
    return this.#reads.get(code)?.(frame) ?? 'done';
  }

  protected checkByteAt(_code: number): number {
    return 7;
  }

  /** Reports something that happened on the device itself. */
  emit(...payload: number[]): void {
    const bytes = Uint8Array.from(payload);
    for (const listener of this.#eventListeners) listener(bytes);
  }

  onEvent(listener: (payload: Uint8Array) => void): () => void {
    this.#eventListeners.add(listener);
    return () => this.#eventListeners.delete(listener);
  }

  /** The one that it uses, whatever others lead to it. A cable goes first. */
  get connection(): Connection {
    return this.#isOnCable ? 'usb' : (this.#radio ?? 'usb');
  }

  /** Whether it takes commands by this connection now. */
  listensTo(connection: Connection): boolean {
    return !this.asleep && connection === this.connection;
  }

  /** Its own switch; a device that lives on its cable has none. */
  setRadio(radio: Radio): void {
    this.#radio = radio;
    this.#tellState();
  }

  /** Wakes it. */
  setOnCable(isOnCable: boolean): void {
    this.#isOnCable = isOnCable;
    this.setAsleep(false);
  }

  setAsleep(asleep: boolean): void {
    this.asleep = asleep;
    this.#tellState();
  }

  setBattery(percentage: number): void {
    this.battery = percentage;
    this.#tellState();
  }

  #tellState(): void {
    for (const listener of this.#stateListeners) listener();
  }

  onStateChange(listener: () => void): () => void {
    this.#stateListeners.add(listener);
    return () => this.#stateListeners.delete(listener);
  }
}

/** A reply that echoes its command. */
export const reply = (frame: Uint8Array, ...parts: readonly ReportPart[]) =>
  layOut([0, [frame[0] ?? 0]], ...parts);

export const emptyReport = () => new Uint8Array(REPORT_LENGTH);
