import { deepClone, deepEqual } from '#base/equality';
import type { DJ } from '#devices/dj';
import { withLightPaused } from './lightSync';
import { isOvertaken } from './modelUse';
import { notifyWriteFailed } from './requests';
import { ReadBackoff, WriteRetries } from './retries';
import type { SyncContext } from './syncTask';

/** Where a setting lives in the record and how the device reads and takes it. */
export interface SettingAccess<T extends NonNullable<unknown>> {
  /** Undefined while the record has no such setting. */
  get(): T | undefined;
  set(value: T): void;
  /** Undefined when the device doesn't answer. Left out where it can't be asked. */
  ask?: (() => Promise<T | undefined>) | undefined;
  /** True when the device took the value. Left out where it offers no such write: the value stays in the record. */
  send?: ((value: T) => Promise<boolean>) | undefined;
  /** Last touches to the record's value before it is compared. */
  prepare?(previous: T | undefined): void;
  isSame?(a: T | undefined, b: T | undefined): boolean;
  /** A block of several settings, any of which the user may have changed. It isn't sent before it was read. */
  isBlock?: boolean;
  /** Sent without a pause of the light synchronisation. */
  keepsLightSync?: boolean;
}

/** `get` and `set` for a field of one of the record's groups, which are replaced as a whole now and then. */
export const field = <Group, Name extends keyof Group>(group: () => Group, name: Name) => ({
  get: () => group()[name],
  set: (value: Group[Name]) => {
    group()[name] = value;
  },
});

/** What was read, with the user's changes since the last time laid over it. */
export function mergeEdits<T>(read: T, before: T, edited: T): T {
  const merged = { ...read };
  for (const name in edited) {
    if (!deepEqual(edited[name], before[name])) {
      merged[name] = mergeEntries(read[name], before[name], edited[name]);
    }
  }
  return merged;
}

/** Of a list, the user's changes are laid over entry by entry, unless its length has changed too. */
export function mergeEntries<T>(read: T, before: T, edited: T): T {
  const lists = [read, before, edited].filter((value) => Array.isArray(value));
  if (lists.length < 3 || lists.some(({ length }) => length !== lists[0]?.length)) return edited;
  const [entries = [], old = [], own = []] = lists;
  return own.map((entry, at) => (deepEqual(entry, old[at]) ? entries[at] : entry)) as T;
}

/**
 * One setting that the record and the device have in common. Only what the user changed is written, and it counts as
 * written once the device took it. A change that is refused in three passes is reported and taken back.
 */
export class SyncedSetting<T extends NonNullable<unknown>> {
  /** What the device has, as far as known. Before the first answer that is what the record started with. */
  #previous: T | undefined;
  /** The last question got no answer, so `#previous` may be wrong. */
  #isUnread = false;
  /** What is on its way to the device. */
  #sending: T | undefined;
  readonly #backoff = new ReadBackoff();
  readonly #retries = new WriteRetries();

  constructor(
    private readonly access: SettingAccess<T>,
    private readonly record: DJ,
    private readonly context: SyncContext,
  ) {
    this.#remember();
  }

  /** What the device has; undefined while its answer is missing. */
  get cached(): T | undefined {
    return this.#isUnread ? undefined : this.#previous;
  }

  /** The record has a change that isn't written yet. */
  get isChanged(): boolean {
    return !this.#isSame(this.access.get(), this.#previous);
  }

  /** Takes back what waits. True if the device lacks what the user chose, and won't get it from a reset. */
  abandon(): boolean {
    if (this.record.恢复默认状态事件 !== 'none_调用结束') this.#remember();
    // A device may restart for what it has just taken. Whether it has, the end of the write tells.
    const isUnderWay = this.#sending !== undefined && this.#isSame(this.access.get(), this.#sending);
    const isLost = this.isChanged && !isUnderWay && this.access.send !== undefined;
    if (isLost) this.#restore();
    return isLost;
  }

  /** Takes the device's value, whatever the record says, unless a refused change waits for its next try. */
  async read(): Promise<void> {
    if (!this.#retries.isOpen) this.#remember();
    await this.refresh();
  }

  /** Takes the device's value in the middle of the user's work: a change that wasn't written yet stays. */
  async refresh(): Promise<void> {
    this.#backoff.clear();
    await this.#backoff.ask(() => this.#ask());
  }

  /** The device may have another value by now: the next write asks before it compares anything. */
  markStale(): void {
    if (!this.access.ask) return;
    this.#isUnread = true;
    this.#backoff.clear();
  }

  /** The device has this value, although it can't be asked. */
  assume(value: T): void {
    this.#previous = deepClone(value);
  }

  /** Writes the user's change, if there is one. To be called once in every pass. */
  async write(): Promise<void> {
    const { access } = this;
    if (this.isChanged && isOvertaken(this.record)) this.markStale();
    if (this.#isUnread) await this.#backoff.ask(() => this.#ask(), this.isChanged);
    access.prepare?.(this.#previous);
    const value = access.get();
    if (value === undefined || this.#isSame(value, this.#previous)) {
      this.#retries.clear();
      return;
    }
    const sent = deepClone(value);
    const result = this.#retries.note(await this.#send(sent));
    if (result === 'written') {
      this.#previous = sent;
      this.#isUnread = false;
    }
    // Unless the user has chosen yet another value meanwhile.
    else if (result === 'failed' && this.#isSame(access.get(), sent)) await this.#takeBack();
    // It has left during the write, and gets no other try.
    else if (!this.record.isOnline && this.abandon()) notifyWriteFailed();
    // By radio it may have restarted for what it has just taken.
    else if (this.record.isSleep) this.markStale();
  }

  async #ask(): Promise<boolean | undefined> {
    const { access } = this;
    if (!access.ask) return undefined;
    const value = await access.ask();
    this.#isUnread = value === undefined;
    if (value === undefined) return false;
    const before = this.#previous;
    const current = access.get();
    if (this.isChanged) {
      this.#previous = deepClone(value);
      if (access.isBlock && current && before) access.set(mergeEdits(value, before, current));
    } else {
      access.set(value);
      this.#remember();
    }
    return true;
  }

  async #send(value: T): Promise<boolean> {
    const { send, isBlock, keepsLightSync } = this.access;
    if (!send) return true;
    if (isBlock && this.#isUnread) return false;
    this.#sending = value;
    try {
      return await (keepsLightSync
        ? send(value)
        : withLightPaused(this.context.lightSync, this.record, () => send(value)));
    } finally {
      this.#sending = undefined;
    }
  }

  async #takeBack(): Promise<void> {
    this.#restore();
    await this.read();
  }

  #restore(): void {
    if (this.#previous !== undefined) this.access.set(deepClone(this.#previous));
    // In the record's own form: one that is off has no brightness there, whatever the device has told.
    this.#remember();
  }

  #remember(): void {
    const value = this.access.get();
    this.#previous = value === undefined ? undefined : deepClone(value);
  }

  #isSame(a: T | undefined, b: T | undefined): boolean {
    return this.access.isSame?.(a, b) ?? deepEqual(a, b);
  }
}
