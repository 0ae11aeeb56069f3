import { errorText } from '#base/errors';
import { KeyedTurns } from '#base/turns';
import { ChecksumMode, DeviceSession } from '#devices/deviceSession';

/** By interface path. */
const exchanges = new KeyedTurns();

export interface SendOptions {
  checksum?: ChecksumMode;
  /** Milliseconds before the send; the connection's own when left out. */
  wait?: number;
}

export interface AskOptions extends SendOptions {
  /** Milliseconds before the reply is fetched. */
  readWait?: number;
}

/**
 * Base of the device classes: sends commands and asks questions.
 *
 * An interface has one register for replies, so a command that slips between a question and its answer would take
 * the answer away. Everything on one interface therefore takes turns, whichever object it comes from; a receiver is
 * one interface for all its devices. A transport that fails is an answer like silence, never an error.
 */
export class ProtocolSession extends DeviceSession {
  protected sendCommand(command: readonly number[], options: SendOptions = {}): Promise<boolean> {
    const { checksum = ChecksumMode.Bit7, wait } = options;
    return this.#exchange(command, false, () => this.sendMsg([...command], checksum, wait));
  }

  protected ask(command: readonly number[], options: AskOptions = {}): Promise<Uint8Array | undefined> {
    const { checksum = ChecksumMode.Bit7, wait, readWait } = options;
    return this.#exchange(command, undefined, () => this.commonMsg([...command], checksum, wait, readWait));
  }

  async #exchange<T>(command: readonly number[], neutral: T, exchange: () => Promise<T>): Promise<T> {
    try {
      return await exchanges.take(this.deviceType.devAddr, exchange);
    } catch (failure) {
      console.warn(`[Device] command ${command[0]} failed: ${errorText(failure)}`);
      return neutral;
    }
  }
}
