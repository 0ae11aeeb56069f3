import { errorText } from '#base/errors';
import { ChecksumMode, DeviceSession } from '#devices/deviceSession';
import type { OledVersionInfo } from '../deviceProtocol';
import { wordAt } from './bytes';
import { sendAll } from './pages';

/** Questions for its state, some 2 s in all, that a device may miss after the pause for its reset. */
const RESTART_QUESTIONS = 15;

export interface SendOptions {
  checksum?: ChecksumMode;
  /** Milliseconds before the send; the connection's own when left out. */
  wait?: number;
}

export interface AskOptions extends SendOptions {
  /** Milliseconds before the reply is fetched. */
  readWait?: number;
}

/** A session's exchanges, for an object that does a part of its work. */
export interface CommandLink {
  send(frame: readonly number[]): Promise<boolean>;
  sendAndPause(frame: readonly number[]): Promise<boolean>;
  ask(frame: readonly number[], options?: AskOptions): Promise<Uint8Array | undefined>;
  readonly isWired: boolean;
}

/**
 * Base of the device classes: sends commands and asks questions. A transport that fails is an answer like silence, never
 * an error.
 */
export class ProtocolSession extends DeviceSession {
  protected readonly link: CommandLink = {
    send: (frame) => this.sendCommand(frame),
    sendAndPause: (frame) => this.sendAndPause(frame),
    ask: (frame, options) => this.ask(frame, options),
    isWired: this.CONNECT === 'usb',
  };

  protected sendCommand(command: readonly number[], options: SendOptions = {}): Promise<boolean> {
    const { checksum = ChecksumMode.Bit7, wait } = options;
    return this.#exchange(command, false, this.sendMsg([...command], checksum, wait));
  }

  /**
   * A device may restart for it, and gets seconds before its silence counts as sleep. One that slept before is found out
   * at once. Undefined when nothing tells whether it has heard the order.
   */
  protected async sendReset(command: readonly number[], pause: number): Promise<boolean | undefined> {
    if (!(await this.isListening())) return false;
    const isSent = await this.sendCommand(command);
    // Behind a receiver a device that leaves for the order passes for one that refuses it.
    const hasLeft = this.CONNECT === '24g' && this.passesForAsleep;
    // Also after a refusal: it may be busy, and the next try follows at once.
    const isHeard = await this.vendorSleep(pause, RESTART_QUESTIONS);
    return hasLeft ? undefined : isSent && (isHeard || undefined);
  }

  /** All in one turn and without pauses, for data that the next of its kind replaces: a loss isn't reported. */
  protected async streamCommands(commands: readonly (readonly number[])[]): Promise<void> {
    const [first] = commands;
    if (first) await this.#exchange(first, undefined, this.sendBurst(commands, ChecksumMode.Bit7));
  }

  protected ask(command: readonly number[], options: AskOptions = {}): Promise<Uint8Array | undefined> {
    const { checksum = ChecksumMode.Bit7, wait, readWait } = options;
    return this.#exchange(command, undefined, this.commonMsg([...command], checksum, wait, readWait));
  }

  /** Sends a setting and lets the device store it; a command that didn't go out needs no pause. */
  protected set(...command: number[]): Promise<boolean> {
    return this.setPages([command]);
  }

  protected async setPages(frames: readonly (readonly number[])[]): Promise<boolean> {
    if (!(await sendAll(frames, (frame) => this.sendCommand(frame)))) return false;
    return this.vendorSleep();
  }

  /** Pauses whether or not the command went out. */
  protected async sendAndPause(
    command: readonly number[],
    { pause, ...options }: SendOptions & { pause?: number } = {},
  ): Promise<boolean> {
    const sent = await this.sendCommand(command, options);
    return (await this.vendorSleep(pause)) && sent;
  }

  /** The reply, when it answers this very command. */
  protected async askEchoed(command: number, options?: AskOptions): Promise<Uint8Array | undefined> {
    const reply = await this.ask([command], options);
    return reply?.[0] === command ? reply : undefined;
  }

  protected async readVersion(command: number, at = 1, options?: AskOptions): Promise<number | undefined> {
    const reply = await this.askEchoed(command, options);
    return (reply && wordAt(reply, at)) || undefined;
  }

  protected async readScreenVersions(
    command: number,
    options?: AskOptions,
  ): Promise<OledVersionInfo | undefined> {
    const reply = await this.askEchoed(command, options);
    if (!reply) return undefined;
    return { oledVersion: wordAt(reply, 1) || undefined, flashVersion: wordAt(reply, 3) || undefined };
  }

  #exchange<T>(command: readonly number[], neutral: T, exchange: Promise<T>): Promise<T> {
    return exchange.catch((failure) => {
      console.warn(`[Device] command ${command[0]} failed: ${errorText(failure)}`);
      return neutral;
    });
  }
}
