import { layOut, REPORT_LENGTH, type ReportPart } from './bytes';
import type { Habits } from './habits';

/** Result of a command: its reply, "done" without a reply, "ignored", or "lost" if its reply can't be read. */
export type Outcome = Uint8Array | 'done' | 'ignored' | 'lost';

/** Handlers of commands that have no reply, by command code. */
export type Writes = Readonly<Record<number, (frame: Uint8Array) => void>>;

/** Handlers of commands that have a reply, by command code. The host's next read fetches the reply. */
export type Reads = Readonly<Record<number, (frame: Uint8Array) => Uint8Array>>;

/** By cable, through a 2.4 GHz receiver or over Bluetooth. */
export type Connection = 'usb' | Radio;
export type Radio = '24g' | 'bt';

export interface LoggedFrame {
  /** Milliseconds since 1970, so that logs of several processes can be compared. */
  at: number;
  /** "set" and "get" are feature reports, "write" an output report, "relay" came through a receiver. */
  kind: 'set' | 'get' | 'write' | 'relay' | 'input';
  bytes: number[];
  /** Why the report had no effect or no reply. */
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

/** Thrown when a report can't be sent or read, as the operating system would report it. */
export class TransportError extends Error {}

/** Simulates the firmware of a device, whichever connection its commands come from. */
export abstract class VirtualDevice {
  /** Device ID, by which the application recognises the model. */
  id = 0;
  /** Firmware version of each chip; 0 if the device doesn't have the chip. */
  readonly versions = { usb: 0, rf: 0, lights: 0, screen: 0, screenFlash: 0 };
  /** Handles commands from the cable before the firmware does. Boot loaders use this. */
  intercept: ((frame: Uint8Array, execute: () => Outcome) => Outcome) | undefined;
  readonly log: LoggedFrame[] = [];
  /** Frames ignored because their check byte was wrong. */
  wrongChecks = 0;
  battery = 100;
  asleep = false;
  /** How many of the next sends fail with a `TransportError`. */
  failSends = 0;
  /** How many of the next replies get lost. */
  dropReplies = 0;
  /** How many of the next writes get lost without an error, the usual fault of a radio link. */
  loseWrites = 0;
  habits: Habits = {};
  /** The device ignores commands until this time, in milliseconds since 1970. */
  busyUntil = 0;
  /** Disconnects the device from its cable for a moment, as some devices do after a new report rate. */
  restart: (() => void) | undefined;

  #isOnCable = false;
  #radio: Radio | undefined;
  #lastReply: Uint8Array | undefined;
  readonly #writes = new Map<number, Writes[number]>();
  readonly #reads = new Map<number, Reads[number]>();
  readonly #eventListeners = new Set<(payload: Uint8Array) => void>();
  readonly #stateListeners = new Set<() => void>();

  constructor(readonly name: string) {}

  /** Restores the state that was last saved, as after a power cut. */
  abstract powerCycle(): void;

  abstract factoryReset(): void;

  /** Settings that the device's own keys can change. */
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

  /** Simulates a factory reset with the device's own keys. */
  resetByHand(): void {
    this.reset();
    this.emit(0x0d, 0, 0);
  }

  /** Adds command handlers, which replace earlier ones. If a code is in both lists, its write runs before its read. */
  serve(writes: Writes, reads: Reads): void {
    for (const [code, write] of Object.entries(writes)) this.#writes.set(Number(code), write);
    for (const [code, read] of Object.entries(reads)) this.#reads.set(Number(code), read);
  }

  protected keepCommands(codes: readonly number[]): void {
    for (const code of this.servedCodes.filter((served) => !codes.includes(served))) {
      this.#writes.delete(code);
      this.#reads.delete(code);
    }
  }

  protected get servedCodes(): number[] {
    return [...this.#writes.keys(), ...this.#reads.keys()];
  }

  record(kind: LoggedFrame['kind'], bytes: Uint8Array, fault?: LoggedFrame['fault']): void {
    // Limit the log's size: the application may stay connected for days.
    if (this.log.length >= LOG_LENGTH) this.log.splice(0, LOG_LENGTH / 2);
    this.log.push({ at: Date.now(), kind, bytes: [...bytes], ...(fault && { fault }) });
  }

  /** Handles a command from the host. `isOnAir`: a receiver has already accepted it, so sending can't fail. */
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
    // Without a duration, don't set `busyUntil` to now: after a test turns the clock back, the device would seem busy.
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

  /** Sends an event report about a change on the device itself, such as a key press. */
  emit(...payload: number[]): void {
    const bytes = Uint8Array.from(payload);
    for (const listener of this.#eventListeners) listener(bytes);
  }

  onEvent(listener: (payload: Uint8Array) => void): () => void {
    this.#eventListeners.add(listener);
    return () => this.#eventListeners.delete(listener);
  }

  /** The connection in use. A cable has priority over the radio. */
  get connection(): Connection {
    return this.#isOnCable ? 'usb' : (this.#radio ?? 'usb');
  }

  /** Whether the device accepts commands over this connection now. */
  listensTo(connection: Connection): boolean {
    return !this.asleep && connection === this.connection;
  }

  /** Sets the device's switch between receiver and Bluetooth. Only for devices with a radio. */
  setRadio(radio: Radio): void {
    this.#radio = radio;
    this.#tellState();
  }

  /** Plugging the charging cable in or out also wakes the device. */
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

/** Builds a reply: first the command's code, then the given bytes at their offsets. */
export const reply = (frame: Uint8Array, ...parts: readonly ReportPart[]) =>
  layOut([0, [frame[0] ?? 0]], ...parts);

export const emptyReport = () => new Uint8Array(REPORT_LENGTH);
