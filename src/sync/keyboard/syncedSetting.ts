import { deepClone, deepEqual } from '#base/equality';
import { READ_TRIES } from './keyReads';

/** Where a setting lives in the record and how the device reads and takes it. */
export interface SettingAccess<T extends NonNullable<unknown>> {
  /** Nothing while the record has no such setting. */
  get(): T | undefined;
  set(value: T): void;
  /** Nothing when the device doesn't answer. */
  ask?(): Promise<T | undefined>;
  /** True when the device took the value. */
  send?(value: T): Promise<boolean>;
  /** Last touches to the record's value before it is compared. */
  prepare?(previous: T | undefined): void;
  isSame?(a: T | undefined, b: T | undefined): boolean;
  /** A block of several settings, any of which the user may have changed. */
  isBlock?: boolean;
  /** Sent without a pause of the light synchronisation. */
  isQuiet?: boolean;
}

/** What was read, with the user's changes since the last time laid over it. */
function withEdits<T>(read: T, before: T, edited: T): T {
  const merged = { ...read };
  for (const name in edited) if (!deepEqual(edited[name], before[name])) merged[name] = edited[name];
  return merged;
}

/**
 * One setting that the record and the device have in common. Only what the user changed is written, and it counts as
 * written once the device has confirmed it.
 */
export class SyncedSetting<T extends NonNullable<unknown>> {
  /** What the device has, as far as known. Before the first answer that is what the record started with. */
  #previous: T | undefined;
  /** An answer that got lost is asked for again on the next passes. */
  #readsLeft = 0;

  constructor(private readonly access: SettingAccess<T>) {
    this.#remember();
  }

  /** Takes the device's value, whatever the record says. */
  async read(): Promise<void> {
    const value = await this.access.ask?.();
    this.#readsLeft = value === undefined ? READ_TRIES : 0;
    if (value !== undefined) this.access.set(value);
    this.#remember();
  }

  /** The same in the middle of the user's work: a change that wasn't written yet stays. */
  async refresh(): Promise<void> {
    this.#readsLeft = READ_TRIES;
    await this.#askAgain();
  }

  async #askAgain(): Promise<void> {
    const { access } = this;
    const value = await access.ask?.();
    if (value === undefined) return;
    this.#readsLeft = 0;
    const before = this.#previous;
    const current = access.get();
    if (this.#isSame(current, before)) {
      access.set(value);
      this.#remember();
      return;
    }
    this.#previous = deepClone(value);
    if (access.isBlock && current && before) access.set(withEdits(value, before, current));
  }

  /** Writes the user's change, if there is one. */
  async write(whilePaused: (send: () => Promise<void>) => Promise<void>): Promise<void> {
    const { access } = this;
    if (this.#readsLeft > 0) {
      this.#readsLeft--;
      await this.#askAgain();
    }
    access.prepare?.(this.#previous);
    const value = access.get();
    if (value === undefined || this.#isSame(value, this.#previous)) return;
    const sent = deepClone(value);
    const send = async () => {
      if (await access.send?.(sent)) this.#previous = sent;
    };
    await (access.isQuiet ? send() : whilePaused(send));
  }

  #remember(): void {
    const value = this.access.get();
    this.#previous = value === undefined ? undefined : deepClone(value);
  }

  #isSame(a: T | undefined, b: T | undefined): boolean {
    return this.access.isSame?.(a, b) ?? deepEqual(a, b);
  }
}
