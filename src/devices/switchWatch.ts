import type { VendorEvent } from './types';
import { wordOf } from './vendorEvents';

export type Ask = (command: readonly number[]) => Promise<Uint8Array | undefined>;

/** Checks that a device stays on one onboard profile while a series of commands is sent. */
export interface ProfileCheck {
  /** Whether the device is still on that profile; undefined if it doesn't reply. */
  isOnProfile(ask: Ask): Promise<boolean | undefined>;
  /** Whether a profile report only repeats the device's last reply. */
  isEcho(report: VendorEvent): boolean;
  /** Whether the remaining messages fail immediately after a switch, without their usual pauses. */
  readonly endsAtOnce: boolean;
}

/** Maximum attempts to send a message. Profile reports interrupt it, and reading the profile may cause another one. */
const TRIES = 5;

/**
 * Stops messages after the device was reset or switched to another profile. Some devices report their profile without a
 * switch, so it is read back before the next message. An immediate read would take the reply of a running exchange.
 */
export class SwitchWatch {
  #isOver = false;
  #isInDoubt = false;

  /** Without `check`, only a reset stops the messages. */
  constructor(
    private readonly ask: Ask,
    private readonly check: ProfileCheck | undefined,
  ) {}

  get maySend(): boolean {
    return !this.#isOver && !this.#isInDoubt;
  }

  note(event: VendorEvent): void {
    const word = wordOf(event);
    if (word === '重置') this.#isOver = true;
    if (word === '切配置' && this.check && !this.check.isEcho(event)) this.#isInDoubt = true;
  }

  /** Sends a message, and retries it if a profile report arrives before it was sent. */
  async carry<T>(message: () => Promise<T>, neutral: T): Promise<T> {
    if (this.#isOver && this.check?.endsAtOnce) return neutral;
    for (let left = TRIES; left > 0 && (await this.#settleDoubt()); left--) {
      const result = await message();
      if (result || !this.#isInDoubt) return result;
    }
    return neutral;
  }

  async #settleDoubt(): Promise<boolean> {
    if (!this.#isInDoubt) return true;
    // Clear this before the profile is read: a report that arrives meanwhile requires another read.
    this.#isInDoubt = false;
    const isOnProfile = await this.check?.isOnProfile(this.ask);
    // Without a reply, send nothing. The next message reads the profile again.
    if (isOnProfile === undefined) this.#isInDoubt = true;
    if (isOnProfile === false) this.#isOver = true;
    return isOnProfile === true;
  }
}
