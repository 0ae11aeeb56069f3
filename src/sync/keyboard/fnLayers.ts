import { deepClone } from '#base/equality';
import type { DJ } from '#devices/dj';
import type { PendingKeyChange } from '#devices/types';
import type { KeyboardProtocol } from '#protocol/deviceProtocol';
import type { FnLayer, KeyCache } from '../keyCache';
import type { FnLayerName } from '../keyLayers';
import { withLightPaused } from '../lightSync';
import { isFnChange, type KeyEdit, pendingEdits } from '../pendingEdits';
import { notifyReadFailed, runWithStatus } from '../requests';
import { ReadBackoff } from '../retries';
import type { SyncContext } from '../syncTask';
import { readFnLayer, readMissingFnLayers } from './keyReads';
import { mergeKeys } from './mergeKeys';
import { showFnLayer } from './shownKeys';

/** Displays the selected Fn layer: reads it if necessary, and copies it to the record. */
export class FnLayers {
  /** The cached layer that was copied to the record, to notice when the cache replaces or drops it. */
  #shown: FnLayer | undefined;
  #asked: FnLayerName | undefined;
  readonly #backoff = new ReadBackoff(notifyReadFailed);

  constructor(
    private readonly dev: KeyboardProtocol,
    private readonly record: DJ,
    private readonly context: SyncContext,
    private readonly cache: KeyCache,
  ) {}

  restart(): void {
    this.#hide();
    this.follow();
  }

  /** Hides the layer, unless it has pending changes. Call this before `cache` is invalidated. */
  invalidate(): void {
    if (this.#hasEdits) this.#shown = this.#cached ?? this.#shown;
    else this.#hide();
    this.follow();
  }

  follow(): void {
    this.#backoff.clear();
  }

  isOnShow({ Fn按键层, Fn系统 }: PendingKeyChange): boolean {
    return this.#shown?.profile === Fn按键层 && this.#shown.fnSys === Fn系统;
  }

  get isFresh(): boolean {
    return this.cache.isFresh(this.#cached);
  }

  /** Reads the displayed layer unless it's fresh, and merges pending changes. Call this before writing a change. */
  async ensureFresh(): Promise<boolean> {
    const { dev, record, cache } = this;
    if (!this.#shown) return false;
    if (this.isFresh) return true;
    const before = (this.#cached ?? this.#shown).configs;
    if (!(await readFnLayer(dev, cache, this.#shown))) return false;
    const read = deepClone(this.#cached?.configs ?? []);
    // Don't merge if a saved configuration replaces the whole layer.
    const isWhole = this.#edits.some(({ type }) => type === 'fn配置修改');
    for (const layer of record.KB改键设置.所有Fn改键信息) {
      if (!isWhole) layer.configs = mergeKeys(read, before, layer.configs, this.#edits);
    }
    this.#shown = this.#cached;
    return true;
  }

  /** Reads an Fn layer of the selected operating system, unless it's fresh. Returns whether it's fresh afterwards. */
  async complete(profile: number): Promise<boolean> {
    const { dev, record, context, cache } = this;
    const name = { profile, fnSys: record.KB改键设置.当前Fn系统 };
    const isCertain = () => cache.isFresh(cache.fnLayer(name.profile, name.fnSys));
    if (isCertain()) return true;
    const isOnShow = this.#shown?.profile === profile && this.#shown.fnSys === name.fnSys;
    const read = () => (isOnShow ? this.ensureFresh() : readFnLayer(dev, cache, name));
    await runWithStatus(record, 'fn层切换事件', () => withLightPaused(context.lightSync, record, read));
    return isCertain();
  }

  async bring(): Promise<void> {
    const { record } = this;
    if (this.#hasEdits) return;
    if (this.#cached !== this.#shown) this.#hide();
    const { 当前Fn按键层: profile, 当前Fn系统: fnSys } = record.KB改键设置;
    const is = (layer: FnLayerName | undefined) => layer?.profile === profile && layer.fnSys === fnSys;
    if (!is(this.#asked)) this.follow();
    this.#asked = { profile, fnSys };
    if (is(this.#shown) || !record.deviceType.id) return;
    const show = () => this.#backoff.ask(() => this.#show({ profile, fnSys }));
    await (this.#backoff.hasMissed ? show() : runWithStatus(record, 'fn层切换事件', show));
  }

  get #edits(): KeyEdit[] {
    return pendingEdits(this.record).filter((change) => isFnChange(change) && this.isOnShow(change));
  }

  get #hasEdits(): boolean {
    return this.#edits.length > 0;
  }

  /** The displayed layer in the cache; undefined if the cache was invalidated, and may be another device's. */
  get #cached(): FnLayer | undefined {
    const layer = this.#shown && this.cache.fnLayer(this.#shown.profile, this.#shown.fnSys);
    return this.cache.mayShow(layer) ? layer : undefined;
  }

  /** Returns whether the layer could be read, or undefined if it was cached. */
  async #show(layer: FnLayerName): Promise<boolean | undefined> {
    const { dev, record, context, cache } = this;
    const isKnown = () => cache.mayShow(cache.fnLayer(layer.profile, layer.fnSys));
    let isRead: boolean | undefined;
    if (!isKnown()) {
      this.#hide();
      isRead = await withLightPaused(context.lightSync, record, async () => {
        if (!(await readMissingFnLayers(dev, record, cache))) return false;
        // The layer may still be unread: its cached copy was invalidated, or the model's data lacks its operating
        // system, which the keyboard's own keys can select.
        return isKnown() || readFnLayer(dev, cache, layer);
      });
      if (!isRead) return false;
    }
    showFnLayer(record, cache, layer);
    this.#shown = cache.fnLayer(layer.profile, layer.fnSys);
    return isRead;
  }

  #hide(): void {
    this.#shown = undefined;
    this.record.KB改键设置.所有Fn改键信息 = [];
  }
}
