import { errorText } from '#base/errors';
import type { DJ } from '#devices/dj';
import { finishChange } from '#store/keyData/pendingChanges';
import { type KeyEdit, pendingEdits } from './pendingEdits';
import { WriteRetries } from './retries';
import { isWriteBlocked } from './syncTask';

export interface ChangeAccess {
  /**
   * Returns false if the device rejected any part. After that, `isRepeat` is set until no change is pending: don't skip
   * values that seem unchanged, because the rejected write may be half done or unsaved.
   */
  write(edit: KeyEdit, isRepeat: boolean): Promise<boolean>;
  /** Called when the last retry has failed and an error was shown. Read the layer again: it may be half written. */
  noteGivenUp(edit: KeyEdit): void;
}

/** Writes a record's pending key changes. A rejected one stays pending for up to two retries, one in each pass. */
export class ChangeWriter {
  readonly #retries = new WeakMap<KeyEdit, WriteRetries>();
  #wasRefused = false;

  constructor(
    private readonly record: DJ,
    private readonly access: ChangeAccess,
  ) {}

  async writeAll(): Promise<void> {
    const { record } = this;
    for (const edit of pendingEdits(record)) {
      if (isWriteBlocked(record) || !record.isOnline) return;
      const retries = this.#retries.get(edit) ?? new WriteRetries();
      const result = retries.note(await this.#write(edit));
      this.#wasRefused ||= result !== 'written';
      if (result === 'again') this.#retries.set(edit, retries);
      else finishChange(record, edit, result === 'written');
      if (result === 'failed') this.access.noteGivenUp(edit);
    }
    if (pendingEdits(record).length === 0) this.#wasRefused = false;
  }

  async #write(edit: KeyEdit): Promise<boolean> {
    try {
      return await this.access.write(edit, this.#wasRefused);
    } catch (failure) {
      console.error(`[Sync] ${edit.type} ${edit.keys.join(' ')}: ${errorText(failure)}`);
      return false;
    }
  }
}
