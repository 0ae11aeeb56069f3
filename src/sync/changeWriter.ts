import { errorText } from '#base/errors';
import type { DJ } from '#devices/dj';
import { finishChange } from '#store/keyData/pendingChanges';
import { type KeyEdit, pendingEdits } from './pendingEdits';
import { WriteRetries } from './retries';
import { isWriteBlocked } from './syncTask';

/** How one kind of device takes the changes of its keys. */
export interface ChangeAccess {
  /**
   * False when the device refused a part. `isRepeat` is set from then on until no change waits: nobody knows how
   * far a refused write got, or whether it was saved, so nothing may be left out because the device seems to have it.
   */
  write(edit: KeyEdit, isRepeat: boolean): Promise<boolean>;
  /** The change was given up and the user told: its layer has to be read again. */
  noteGivenUp(edit: KeyEdit): void;
}

/** Carries out the key changes that wait in a record. One that is refused stays there for the next pass. */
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
