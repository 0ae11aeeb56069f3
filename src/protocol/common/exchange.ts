import { errorText } from '#base/errors';
import { ChecksumMode, DeviceSession } from '#devices/deviceSession';
import type { OledVersionInfo } from '../deviceProtocol';
import { wordAt } from './bytes';
import { sendAll } from './pages';

/** Maximum status polls after a reset, about 2 s in total. A Bluetooth device doesn't reply while it restarts. */
const RESTART_QUESTIONS = 15;

export interface SendOptions {
  checksum?: ChecksumMode;
  /** Pause before the send, in milliseconds. The default depends on the connection. */
  wait?: number;
}

export interface AskOptions extends SendOptions {
  /** Pause between the send and the read of the reply, in milliseconds. */
  readWait?: number;
}

/** The part of a session that helper objects, such as `MagneticSwitches`, use to send commands. */
export interface CommandLink {
  send(frame: readonly number[]): Promise<boolean>;
  sendAndPause(frame: readonly number[]): Promise<boolean>;
  ask(frame: readonly number[], options?: AskOptions): Promise<Uint8Array | undefined>;
  readonly isWired: boolean;
}

/** Base class of keyboards, mice and receivers. Its commands never throw: a failed transport counts as no reply. */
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
   * Sends the reset command, and waits while the device restarts. Returns false if the device missed the command,
   * and undefined if that is unclear, because it is unreachable afterwards: it may be restarting, or was asleep.
   */
  protected async sendReset(command: readonly number[], pause: number): Promise<boolean | undefined> {
    if (!(await this.isListening())) return false;
    const isSent = await this.sendCommand(command);
    // Behind a receiver, the send also appears to fail if the device restarts immediately.
    const hasLeft = this.CONNECT === '24g' && this.passesForAsleep;
    // Pause even after a failed send: the device may be busy, and the caller retries immediately.
    const isHeard = await this.vendorSleep(pause, RESTART_QUESTIONS);
    return hasLeft ? undefined : isSent && (isHeard || undefined);
  }

  /**
   * Sends the commands in one burst, without pauses. Failures aren't reported, so use this only for data that is soon
   * replaced, such as light-sync colours.
   */
  protected async streamCommands(commands: readonly (readonly number[])[]): Promise<void> {
    const [first] = commands;
    if (first) await this.#exchange(first, undefined, this.sendBurst(commands, ChecksumMode.Bit7));
  }

  protected ask(command: readonly number[], options: AskOptions = {}): Promise<Uint8Array | undefined> {
    const { checksum = ChecksumMode.Bit7, wait, readWait } = options;
    return this.#exchange(command, undefined, this.commonMsg([...command], checksum, wait, readWait));
  }

  /** Sends a setting, and gives the device time to store it. Doesn't pause if the send fails. */
  protected set(...command: number[]): Promise<boolean> {
    return this.setPages([command]);
  }

  protected async setPages(frames: readonly (readonly number[])[]): Promise<boolean> {
    if (!(await sendAll(frames, (frame) => this.sendCommand(frame)))) return false;
    return this.vendorSleep();
  }

  /** Pauses even if the send fails. */
  protected async sendAndPause(
    command: readonly number[],
    { pause, ...options }: SendOptions & { pause?: number } = {},
  ): Promise<boolean> {
    const sent = await this.sendCommand(command, options);
    return (await this.vendorSleep(pause)) && sent;
  }

  /** Returns the reply only if its first byte repeats the command. Otherwise it belongs to another command. */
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
