import { isCount, isInteger, listOf, recordOf } from '#base/checks';
import { deepClone, deepEqual } from '#base/equality';
import { LocalStore } from '#base/localStore';
import type { DJ } from '#devices/dj';
import type { RecoilStep, RecoilTableEntry } from '#devices/types';
import { tell } from '#services/tell';
import type { AppStore } from '#store';
import { RecoilTableStoragePrefix } from '#store/keyData/storedKeys';
import { isOnlyOfModel } from '../keyboard/heldKeys';
import { reportRefusal, reportSilence, runRequest } from '../requests';
import { ReadTries, WriteTries } from '../tries';
import type { Mouse } from './family';

const allTables = [...Array(16).keys()];

const isTableList = listOf(
  recordOf<RecoilTableEntry>({
    index: isCount,
    values: listOf(recordOf<RecoilStep>({ delay: isCount, x: isInteger, y: isInteger })),
  }),
);

/** The 16 recoil tables of a mouse. Reading them takes 64 exchanges, so they are stored for each model. */
export class RecoilTables {
  /** What the mouse has, by table. */
  readonly #held = new Map<number, RecoilStep[]>();
  /** What the user has saved and the mouse hasn't taken yet. */
  readonly #waiting = new Map<number, RecoilStep[]>();
  /** Tables that are still to be read. The stored copy is kept only while there is none. */
  #unread = new Set<number>();
  readonly #reads = new ReadTries();
  readonly #writes = new WriteTries();
  readonly #storageKey: string;

  constructor(
    private readonly dev: Mouse,
    private readonly record: DJ,
    private readonly store: AppStore,
  ) {
    this.#storageKey = `${RecoilTableStoragePrefix}_${record.deviceType.id}`;
  }

  get isWaiting(): boolean {
    return this.#waiting.size > 0;
  }

  /** Starts again from the stored copy, or else from the mouse. */
  async restart(): Promise<void> {
    if (!this.record.deviceType.other?.hasRecoilControl) return;
    this.#takeSaved();
    this.#held.clear();
    const stored = isOnlyOfModel(this.store, this.record) && LocalStore.getLocalStorage(this.#storageKey);
    if (isTableList(stored) && stored.length === allTables.length) {
      for (const { index, values } of stored) this.#held.set(index, values);
    }
    this.#unread = new Set(allTables.filter((table) => !this.#held.has(table)));
    this.#reads.clear();
    await this.#read();
  }

  /** Carries out what the recoil page asked for. To be called once in every pass. */
  async pass(): Promise<void> {
    this.#takeSaved();
    if (this.isWaiting) await this.#write();
    const request = this.record.鼠标设置.state_同步枪械信息到设备;
    if (!this.isWaiting && request.事件 === 'ing_调用中') request.事件 = 'none_调用结束';
    if (this.#unread.size > 0 && this.#reads.isDue()) {
      await this.#read();
      if (this.#reads.hasRunOut) reportSilence();
    }
    await runRequest(this.record.鼠标设置, '读取所有枪械信息事件', async () => {
      this.#unread = new Set(allTables);
      this.#reads.clear();
      await this.#read();
      if (this.#unread.size > 0) reportSilence();
    });
  }

  abandon(): void {
    this.#takeSaved();
    if (this.isWaiting) reportRefusal();
  }

  /** The request names only the table that was saved last, so every other changed one is taken with it. */
  #takeSaved(): void {
    const { state_同步枪械信息到设备: request, 枪械信息 } = this.record.鼠标设置;
    if (request.事件 !== 'start_开始调用') return;
    request.事件 = 'ing_调用中';
    for (const { index, values } of 枪械信息) {
      const isChanged = !deepEqual(values, this.#steps(index));
      if (isChanged || index === request.gunIndex) this.#waiting.set(index, deepClone(values));
    }
  }

  async #write(): Promise<void> {
    // Should the mouse or the application go now, nobody could tell what the tables hold.
    LocalStore.removeLocalStorage(this.#storageKey);
    for (const [table, steps] of this.#waiting) {
      if (!(await this.dev.setGun(steps, table))) break;
      this.#held.set(table, steps);
      this.#waiting.delete(table);
    }
    const result = this.#writes.note(!this.isWaiting);
    if (result === 'written') {
      tell('success', '保存成功');
    } else if (result === 'failed') {
      // Some of their pages may have arrived.
      for (const table of this.#waiting.keys()) this.#unread.add(table);
      this.#waiting.clear();
      this.#reads.clear();
    }
    this.#show();
  }

  /** Stops at the first silence; a table that couldn't be read stays as it was. */
  async #read(): Promise<void> {
    for (const table of this.#unread) {
      const steps = await this.dev.getGun(table);
      if (!steps) break;
      this.#held.set(table, steps);
      this.#unread.delete(table);
      this.#reads.clear();
    }
    this.#reads.note(this.#unread.size === 0);
    this.#show();
  }

  #steps(table: number): RecoilStep[] | undefined {
    return this.#waiting.get(table) ?? this.#held.get(table);
  }

  /** No table is shown before all are known: an unread one would look empty. */
  #show(): void {
    this.#takeSaved();
    const isWhole = allTables.every((table) => this.#held.has(table));
    const tables = isWhole ? allTables.map((index) => ({ index, values: this.#steps(index) ?? [] })) : [];
    this.record.鼠标设置.枪械信息 = deepClone(tables);
    const isCertain = isWhole && !this.isWaiting && this.#unread.size === 0;
    if (isCertain && this.record.isOnline && isOnlyOfModel(this.store, this.record)) {
      LocalStore.setLocalStorage(this.#storageKey, tables);
    }
  }
}
