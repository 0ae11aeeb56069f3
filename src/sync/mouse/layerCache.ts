import { deepClone } from '#base/equality';
import type { DJ } from '#devices/dj';
import { isSameAction, type KeyConfig, type KeyConfigLayer, lacksEvents } from '#keys/keyConfigs';
import { inPairs } from '#keys/macro';
import type { AppStore } from '#store';
import { findConfig } from '#store/keyData/layers';
import { readStoredKeyInfo } from '#store/keyData/storedKeys';
import { isOnlyAwakeOfModel, isOnlyOfModel, KeyCache } from '../keyCache';
import { type KeyEdit, pendingEdits } from '../pendingEdits';
import type { Mouse, MouseFamily } from './family';

/** A receiver has noticed by then that its mouse has gone. */
const NOTICE_TIME = 10_000;

/** A key that still does what was written keeps its configuration, which knows the events of its macro. */
function knownForm(read: KeyConfig, known: readonly KeyConfig[]): KeyConfig {
  const old = findConfig(known, read);
  return old && isSameAction(old, read) ? old : read;
}

/** The buttons that a mouse is known to hold, one layer for each profile, and their copies in record and storage. */
export class LayerCache {
  readonly #cache: KeyCache;
  /** Profiles that have to be read again, with the change that may have left something behind in them. */
  readonly #givenUp = new Map<number, KeyEdit>();
  /** Layers as they were known before a new reading, which doesn't tell everything. */
  #known: readonly KeyConfigLayer[] = [];
  /** Until when they may turn out to be about this mouse, by `performance.now`. */
  #knownUntil = Infinity;
  #isShown = false;

  constructor(
    private readonly dev: Mouse,
    private readonly family: MouseFamily,
    private readonly record: DJ,
    private readonly store: AppStore,
  ) {
    this.#cache = new KeyCache(record, store);
  }

  get profiles(): number[] {
    return [...Array(this.record.deviceType.layer ?? 0).keys()];
  }

  get all(): KeyConfigLayer[] {
    return this.#cache.otherLayers();
  }

  of(profile: number): KeyConfigLayer | undefined {
    return this.#cache.layer(profile, 0);
  }

  /**
   * What has to be read for a profile on show, or because a change went wrong. The stored copy will do for an arrival,
   * until there is time to make sure of it.
   */
  missing(profile: number, isArrival: boolean): number[] {
    if (isArrival ? this.#mayShow(profile) : this.#isFresh(profile)) return [...this.#givenUp.keys()];
    // Also those that nothing is known of, so that the next switch is quick.
    const others = this.profiles.filter((other) => !this.of(other) || this.#givenUp.has(other));
    return [...new Set([profile, ...others])];
  }

  /** Starts again from the stored copy. */
  restart(): void {
    const { all, record, store } = this;
    // With another record of the model there the stored copy isn't loaded, but it may be about this very mouse.
    const stored = isOnlyOfModel(store, record) ? [] : readStoredKeyInfo(record.deviceType.id ?? 0).configs;
    this.#known = all.length > 0 ? all : stored;
    this.#knownUntil = Infinity;
    this.#cache.load();
    this.#givenUp.clear();
    this.#isShown = false;
  }

  /** After a reset, with which the stored copy has gone: a button may play a slot again that is empty now. */
  forget(): void {
    this.#cache.load();
  }

  markStale(): void {
    this.#cache.markStale();
  }

  invalidate(): void {
    const { record, store } = this;
    // While another record of the model is awake it isn't certain yet whose the stored copy is. If it stays awake, the
    // copy is about that one.
    const isCertain = isOnlyAwakeOfModel(store, record);
    this.#known = isCertain ? [] : readStoredKeyInfo(record.deviceType.id ?? 0).configs;
    this.#knownUntil = performance.now() + NOTICE_TIME;
    this.#cache.invalidate();
    this.#givenUp.clear();
    this.#isShown = false;
  }

  /**
   * A PAN1080 gives neither its macros back nor the rates of other profiles. It takes a while until it is certain whose
   * they are: a receiver notices late that its mouse has gone to its cable.
   */
  recall(): void {
    const { dev, record, store } = this;
    if (performance.now() > this.#knownUntil) this.#known = [];
    if (this.#known.length === 0 || !isOnlyAwakeOfModel(store, record)) return;
    this.#knownUntil = Infinity;
    const known = dev.type === 'mousePan1080' ? this.#known : [];
    for (const { profile, configs, reportRate } of known) {
      const read = this.of(profile)?.configs;
      if (!read) continue;
      const recalled = read.map((config) => (lacksEvents(config) ? knownForm(config, configs) : config));
      this.note(profile, { configs: recalled, ...(reportRate && { reportRate }) });
    }
    this.#known = known.filter(({ profile }) => !this.of(profile));
  }

  /** Reads those of the profiles that a write can't build on yet. False as soon as the mouse stays silent. */
  async ensureFresh(profiles: readonly number[]): Promise<boolean> {
    return this.read(profiles.filter((profile) => !this.#isFresh(profile)));
  }

  async read(profiles: readonly number[]): Promise<boolean> {
    for (const profile of profiles) {
      const configs = await this.dev.getKeyConfig(profile);
      if (!configs) return false;
      const old = this.of(profile);
      const known = this.#trusted(old);
      const reportRate = old?.reportRate ?? (await this.family.askRate(profile));
      this.#givenUp.delete(profile);
      this.#cache.add({
        configs: [
          { profile, sonProfile: 0, configs: configs.map((read) => knownForm(read, known)), reportRate },
        ],
      });
      this.#isShown = false;
    }
    return true;
  }

  /** Reads a profile along with the events of its macros, if the mouse is of the family that gives them back. */
  async complete(profile: number): Promise<void> {
    const { dev } = this;
    if (!this.#mayShow(profile) && !(await this.read([profile]))) return;
    const configs = deepClone(this.of(profile)?.configs ?? []);
    for (const config of configs.filter(lacksEvents)) {
      if (dev.type !== 'mouse' || config.macroIndex === undefined) continue;
      const read = await dev.getMacro(config.macroIndex);
      if (read) Object.assign(config, { macro: inPairs(read.macroEvents), repeatCount: read.repeatCount });
    }
    this.note(profile, { configs });
    this.show();
  }

  /** The rest of the layer stays as certain as it was. */
  note(profile: number, change: Partial<Pick<KeyConfigLayer, 'configs' | 'reportRate'>>): void {
    const layer = this.of(profile);
    if (layer) this.#cache.update(layer, change);
    // What is recalled later is older.
    const known = this.#known.find((one) => one.profile === profile);
    if (known && change.reportRate) known.reportRate = change.reportRate;
    this.#isShown = false;
  }

  noteGivenUp(edit: KeyEdit, profile = edit.按键层): void {
    this.#givenUp.set(profile, { ...edit, 按键层: profile });
    this.#isShown = false;
  }

  /** Layers with changes under way are left out. */
  save(): void {
    this.#cache.save([...pendingEdits(this.record), ...this.#givenUp.values()], true);
  }

  /** The record holds the user's changes until they are written, so its layers are replaced only when none waits. */
  show(): void {
    if (this.#isShown) return;
    this.save();
    if (pendingEdits(this.record).length > 0) return;
    const layers = this.all.filter((layer) => this.#cache.mayShow(layer));
    this.record.KB改键设置.所有改键信息 = deepClone(layers).sort((a, b) => a.profile - b.profile);
    this.#isShown = true;
  }

  #mayShow(profile: number): boolean {
    return this.#cache.mayShow(this.of(profile)) && !this.#givenUp.has(profile);
  }

  #isFresh(profile: number): boolean {
    return this.#cache.isFresh(this.of(profile)) && !this.#givenUp.has(profile);
  }

  /**
   * What may stand for an equal action that is read: it has the function's name. A macro's slot may have got other
   * events elsewhere; only a family that can't be asked for them goes by the stored copy.
   */
  #trusted(layer: KeyConfigLayer | undefined): KeyConfig[] {
    const knowsEvents = this.dev.type === 'mousePan1080' || this.#cache.isFresh(layer);
    return (layer?.configs ?? []).filter(({ type }) => knowsEvents || type !== 'ConfigMacro');
  }
}
