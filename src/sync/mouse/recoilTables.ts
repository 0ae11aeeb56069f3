import { isCount, isInteger, listOf, recordOf } from '#base/checks';
import { deepClone, deepEqual } from '#base/equality';
import { LocalStore } from '#base/localStore';
import type { DJ } from '#devices/dj';
import type { RecoilStep, RecoilTableEntry } from '#devices/types';
import { notify } from '#services/notify';
import type { AppStore } from '#store';
import { RecoilTableStoragePrefix } from '#store/keyData/storedKeys';
import { isOnlyAwakeOfModel, isOnlyOfModel, ownsStoredKeys } from '../keyCache';
import { isOvertaken } from '../modelUse';
import { notifyReadFailed, runRequest, runWithStatus } from '../requests';
import { ReadBackoff, WriteRetries } from '../retries';
import { mergeEntries } from '../syncedSetting';
import type { Mouse } from './family';

const allTables = [...Array(16).keys()];

const isTableList = listOf(
  recordOf<RecoilTableEntry>({
    index: isCount,
    values: listOf(recordOf<RecoilStep>({ delay: isCount, x: isInteger, y: isInteger })),
  }),
);

interface SavedTable {
  steps: RecoilStep[];
  /** The steps that were displayed before the user changed them. */
  before: RecoilStep[];
}

/** Syncs the 16 recoil tables of a mouse. Reading them takes 64 commands, so local storage has a copy. */
export class RecoilTables {
  readonly #cache = new Map<number, RecoilStep[]>();
  /** Tables that were read or written, and not marked stale since. The others may have been changed elsewhere. */
  readonly #fresh = new Set<number>();
  /** The step lists in the record, to find out which tables the user has saved: those have new lists. */
  #onShow: readonly RecoilStep[][] = [];
  /** Tables that the user has saved, but that haven't been written yet. */
  readonly #pending = new Map<number, SavedTable>();
  /** Tables that have to be read. While there are any, no copy is saved to local storage. */
  #unread = new Set<number>();
  readonly #backoff = new ReadBackoff(notifyReadFailed);
  readonly #retries = new WriteRetries();
  readonly #storageKey: string;

  constructor(
    private readonly dev: Mouse,
    private readonly record: DJ,
    private readonly store: AppStore,
  ) {
    this.#storageKey = `${RecoilTableStoragePrefix}_${record.deviceType.id}`;
  }

  get isWaiting(): boolean {
    return this.#pending.size > 0;
  }

  /** Loads the stored copy. Missing tables are only read while the recoil tab is open. */
  async restart(): Promise<void> {
    if (!this.record.deviceType.other?.hasRecoilControl) return;
    this.#takeSaved();
    this.#load(isOnlyOfModel(this.store, this.record));
    // Keep the displayed tables until the new ones are read. The window is locked meanwhile.
    if (this.#isLookedAt) await this.#read();
    else this.#show();
  }

  /** Loads the copy stored by the record that was in use, unless that record is awake: it's probably another mouse. */
  invalidate(): void {
    if (!this.record.deviceType.other?.hasRecoilControl) return;
    this.#takeSaved();
    if (isOnlyAwakeOfModel(this.store, this.record)) this.#load(true);
    this.#fresh.clear();
    this.#show();
  }

  markStale(): void {
    this.#fresh.clear();
  }

  /** Carries out the requests of the recoil page. Call this once in every pass: retries are counted in passes. */
  async pass(): Promise<void> {
    this.#takeSaved();
    if (this.isWaiting) await this.#write();
    const request = this.record.鼠标设置.state_同步枪械信息到设备;
    if (!this.isWaiting && request.事件 === 'ing_调用中') request.事件 = 'none_调用结束';
    await this.#followUser();
    await runRequest(this.record.鼠标设置, '读取所有枪械信息事件', async () => {
      this.#unread = new Set(allTables);
      this.#backoff.clear();
      await this.#read();
      if (this.#unread.size > 0) notifyReadFailed();
    });
  }

  abandon(): boolean {
    this.#takeSaved();
    const isLost = this.isWaiting;
    this.#pending.clear();
    return isLost;
  }

  get #isLookedAt(): boolean {
    const { store, record } = this;
    return store.state_鼠标改键.当前选择鼠标功能 === '压枪' && store.getCurrentDevice() === record;
  }

  #load(isOwn: boolean): void {
    const stored = isOwn && LocalStore.getLocalStorage(this.#storageKey);
    this.#cache.clear();
    if (isTableList(stored) && stored.length === allTables.length) {
      for (const { index, values } of stored) this.#cache.set(index, values);
    }
    this.#fresh.clear();
    this.#unread = new Set(allTables.filter((table) => !this.#cache.has(table)));
    this.#backoff.clear();
  }

  /** While the recoil tab is open, reads missing tables, and the selected one if it's stale. */
  async #followUser(): Promise<void> {
    if (!this.#isLookedAt) return;
    const { 鼠标设置 } = this.record;
    const table = this.store.state_鼠标改键.压枪键.压枪键索引;
    if (this.#cache.has(table) && !this.#fresh.has(table)) this.#unread.add(table);
    const isAsked = 鼠标设置.读取所有枪械信息事件 !== 'none_调用结束';
    if (isAsked || this.#unread.size === 0) return;
    // Lock the window until there are tables to select, but not again for retries if the mouse doesn't reply.
    const mustLock = 鼠标设置.枪械信息.length === 0 && !this.#backoff.hasMissed;
    await (mustLock ? runWithStatus(鼠标设置, '读取所有枪械信息事件', () => this.#read()) : this.#read());
  }

  /** Adds all saved tables to `#pending`. The request contains only the last one, so compare the lists. */
  #takeSaved(): void {
    const { state_同步枪械信息到设备: request, 枪械信息 } = this.record.鼠标设置;
    if (request.事件 !== 'start_开始调用') return;
    request.事件 = 'ing_调用中';
    for (const { index, values } of 枪械信息) {
      const before = this.#onShow[index] ?? [];
      if (values !== before) this.#pending.set(index, { steps: deepClone(values), before });
    }
  }

  async #write(): Promise<void> {
    // Remove the stored copy: if the mouse or the application stops during the write, a table may be half written.
    LocalStore.removeLocalStorage(this.#storageKey);
    if (isOvertaken(this.record)) this.#fresh.clear();
    for (const [table, saved] of this.#pending) {
      if (!this.#fresh.has(table) && !(await this.#layOver(table, saved))) break;
      if (!(await this.dev.setGun(saved.steps, table))) break;
      this.#cache.set(table, saved.steps);
      this.#pending.delete(table);
    }
    // If the mouse has disconnected, an error has already been shown.
    const result = this.record.isOnline && this.#retries.note(!this.isWaiting);
    if (result === 'written') {
      notify('success', '保存成功');
    } else if (result === 'failed') {
      // Read the failed tables again: they may be half written.
      for (const table of this.#pending.keys()) this.#unread.add(table);
      this.#pending.clear();
      this.#backoff.clear();
    }
    this.#show();
  }

  /** Reads a table that may have been changed elsewhere, and merges the user's changes into it. */
  async #layOver(table: number, saved: SavedTable): Promise<boolean> {
    const read = await this.dev.getGun(table);
    if (!read) return false;
    const { steps, before } = saved;
    // If the user has saved the table without changes, write it exactly like that.
    if (!deepEqual(steps, before)) saved.steps = mergeEntries(read, before, steps);
    this.#note(table, read);
    return true;
  }

  #note(table: number, steps: RecoilStep[]): void {
    this.#cache.set(table, steps);
    this.#fresh.add(table);
    this.#unread.delete(table);
  }

  /** Reads missing tables until the mouse doesn't reply. Tables that couldn't be read stay cached as they were. */
  async #read(): Promise<void> {
    await this.#backoff.ask(async () => {
      for (const table of this.#unread) {
        const steps = await this.dev.getGun(table);
        if (!steps) break;
        this.#note(table, steps);
        this.#backoff.clear();
      }
      this.#show();
      return this.#unread.size === 0;
    });
  }

  /**
   * Copies the tables to the record if all are cached: a missing one would look empty. Also updates the stored copy,
   * unless a table still has to be read or written.
   */
  #show(): void {
    this.#takeSaved();
    const isWhole = allTables.every((table) => this.#cache.has(table));
    const stepsOf = (table: number) => this.#pending.get(table)?.steps ?? this.#cache.get(table) ?? [];
    const tables = isWhole ? allTables.map((index) => ({ index, values: stepsOf(index) })) : [];
    this.record.鼠标设置.枪械信息 = deepClone(tables);
    this.#onShow = this.record.鼠标设置.枪械信息.map(({ values }) => values);
    const isCertain = isWhole && !this.isWaiting && this.#unread.size === 0;
    if (!isCertain || !this.record.isOnline || !ownsStoredKeys(this.store, this.record)) return;
    // If the storage is full, remove the old copy: none is better than a stale one.
    if (!LocalStore.setLocalStorage(this.#storageKey, tables)) {
      LocalStore.removeLocalStorage(this.#storageKey);
    }
  }
}
