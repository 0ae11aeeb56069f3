import { deepClone, deepEqual } from '#base/equality';
import type { DJ } from '#devices/dj';
import { withLightPaused } from './lightSync';
import { isOvertaken } from './modelUse';
import { notifyWriteFailed } from './requests';
import { ReadBackoff, WriteRetries } from './retries';
import type { SyncContext } from './syncTask';

export interface SettingAccess<T extends NonNullable<unknown>> {
  /** Returns undefined if the record has no value for this setting. Then nothing is written. */
  get(): T | undefined;
  set(value: T): void;
  /** Reads the device's value; undefined if there is no reply. Omitted if the device can't report the value. */
  ask?: (() => Promise<T | undefined>) | undefined;
  /** Writes the value, and returns whether the device accepted it. Omitted if the device has no command for it. */
  send?: ((value: T) => Promise<boolean>) | undefined;
  /** Adjusts the record's value before it's compared with `previous`, the device's value. */
  prepare?(previous: T | undefined): void;
  isSame?(a: T | undefined, b: T | undefined): boolean;
  /** Set if the value contains several settings. It has to be read before a write, to keep the unchanged ones. */
  isBlock?: boolean;
  /** Set if light sync needn't pause while the value is written. */
  keepsLightSync?: boolean;
}

/** Returns `get` and `set` for a field. `group` is a function because the record's groups are sometimes replaced. */
export const field = <Group, Name extends keyof Group>(group: () => Group, name: Name) => ({
  get: () => group()[name],
  set: (value: Group[Name]) => {
    group()[name] = value;
  },
});

/** Returns `read`, with the fields in which `edited` differs from `before`. */
export function mergeEdits<T>(read: T, before: T, edited: T): T {
  const merged = { ...read };
  for (const name in edited) {
    if (!deepEqual(edited[name], before[name])) {
      merged[name] = mergeEntries(read[name], before[name], edited[name]);
    }
  }
  return merged;
}

/** Merges lists of equal length entry by entry. Otherwise, returns `edited`. */
export function mergeEntries<T>(read: T, before: T, edited: T): T {
  const lists = [read, before, edited].filter((value) => Array.isArray(value));
  if (lists.length < 3 || lists.some(({ length }) => length !== lists[0]?.length)) return edited;
  const [entries = [], old = [], own = []] = lists;
  return own.map((entry, at) => (deepEqual(entry, old[at]) ? entries[at] : entry)) as T;
}

/** Syncs one setting between record and device. After three rejections, a change is undone and an error shown. */
export class SyncedSetting<T extends NonNullable<unknown>> {
  /** The device's value, as last read or written. Until the first read, the record's initial value. */
  #previous: T | undefined;
  /** Whether `#previous` may be wrong, because it's stale or the last read got no reply. */
  #isUnread = false;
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

  /** The device's value; undefined if it's stale, or if the last read got no reply. */
  get cached(): T | undefined {
    return this.#isUnread ? undefined : this.#previous;
  }

  /** Whether the record contains a change that isn't written yet. */
  get isChanged(): boolean {
    return !this.#isSame(this.access.get(), this.#previous);
  }

  /** Reverts an unwritten change, and returns whether there was one. During a reset, keeps it and returns false. */
  abandon(): boolean {
    if (this.record.恢复默认状态事件 !== 'none_调用结束') this.#remember();
    // Keep a value that is being written: some devices restart once they accept it. The write's result decides.
    const isUnderWay = this.#sending !== undefined && this.#isSame(this.access.get(), this.#sending);
    const isLost = this.isChanged && !isUnderWay && this.access.send !== undefined;
    if (isLost) this.#restore();
    return isLost;
  }

  /** Replaces the record's value by the device's, unless a rejected change is about to be retried. */
  async read(): Promise<void> {
    if (!this.#retries.isOpen) this.#remember();
    await this.refresh();
  }

  /** Reads the device's value again, but keeps a change that isn't written yet. */
  async refresh(): Promise<void> {
    this.#backoff.clear();
    await this.#backoff.ask(() => this.#ask());
  }

  /** Marks the cached value as stale: the next write reads it again before comparing it. */
  markStale(): void {
    if (!this.access.ask) return;
    this.#isUnread = true;
    this.#backoff.clear();
  }

  /** Sets the cached value without reading it, for settings that the device can't report. */
  assume(value: T): void {
    this.#previous = deepClone(value);
  }

  /** Writes the user's change, if there is one. Call this once in every pass, because retries are counted in passes. */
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
    // Restore the device's value, unless the user has chosen another one meanwhile.
    else if (result === 'failed' && this.#isSame(access.get(), sent)) await this.#takeBack();
    // The device has disconnected during the write, so there won't be a retry.
    else if (!this.record.isOnline && this.abandon()) notifyWriteFailed();
    // A wireless device may have accepted the value and restarted, so read it again later.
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
    // Compare with the record's form from now on: for example, `set` stores a light that is off with brightness 0.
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
