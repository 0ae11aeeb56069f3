import type { VendorEvent } from './types';
import { wordOf } from './vendorEvents';

/** Sends a question of the device's family and gives the reply. */
export type Ask = (command: readonly number[]) => Promise<Uint8Array | undefined>;

/** For work that needs its device on one profile. */
export interface ProfileCheck {
  /** Whether the device is on it; undefined when it doesn't answer. */
  isOnProfile(ask: Ask): Promise<boolean | undefined>;
  /** Whether a report of the profile tells nothing new. */
  isEcho(report: VendorEvent): boolean;
  /** What is left of the work after a switch is worth no more pauses. */
  readonly endsAtOnce: boolean;
}

/** How often one message is begun. A device may report its profile with every question for it. */
const TRIES = 5;

/**
 * Holds up the messages of some work when its device may have become another one. A reset ends them all. A profile may
 * be reported without a switch, so the device is asked: not at once, which would take the reply of the exchange under
 * way, but before the next message.
 */
export class SwitchWatch {
  #isOver = false;
  #isInDoubt = false;

  /** Without a check the work doesn't depend on the profile. */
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

  /** `message` comes to nothing if a report arrives before it has gone out, and is then sent anew. */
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
    // Before the question: a report that comes during it asks for another.
    this.#isInDoubt = false;
    const isOnProfile = await this.check?.isOnProfile(this.ask);
    // Without an answer nothing goes out, and the next message asks again.
    if (isOnProfile === undefined) this.#isInDoubt = true;
    if (isOnProfile === false) this.#isOver = true;
    return isOnProfile === true;
  }
}
