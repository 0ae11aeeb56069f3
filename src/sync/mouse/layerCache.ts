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

/** Milliseconds after which a receiver has noticed that its mouse is disconnected. */
const NOTICE_TIME = 10_000;

/** Prefers the cached configuration if the action is unchanged: the mouse doesn't report macro events. */
function knownForm(read: KeyConfig, known: readonly KeyConfig[]): KeyConfig {
  const old = findConfig(known, read);
  return old && isSameAction(old, read) ? old : read;
}

/** Caches a mouse's buttons, one layer for each profile, and copies them to the record and to local storage. */
export class LayerCache {
  readonly #cache: KeyCache;
  /** Profiles that have to be read again, each with the failed change that may be half written there. */
  readonly #givenUp = new Map<number, KeyEdit>();
  /** Layers cached before the mouse is read again. They contain what it can't report, such as macro events. */
  #known: readonly KeyConfigLayer[] = [];
  /** Time at which `#known` expires, by `performance.now()`. Until then, the layers may turn out to be this mouse's. */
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
   * Returns the profiles to read in order to display `profile`, and those with failed changes. Right after a
   * connection, the stored copy of `profile` is good enough.
   */
  missing(profile: number, isArrival: boolean): number[] {
    if (isArrival ? this.#mayShow(profile) : this.#isFresh(profile)) return [...this.#givenUp.keys()];
    // Also read the profiles that aren't cached, so that the next switch is quick.
    const others = this.profiles.filter((other) => !this.of(other) || this.#givenUp.has(other));
    return [...new Set([profile, ...others])];
  }

  /** Replaces the cache by the stored copy. */
  restart(): void {
    const { all, record, store } = this;
    // `load` ignores the stored copy if another device of the model is connected, but it may belong to this mouse.
    const stored = isOnlyOfModel(store, record) ? [] : readStoredKeyInfo(record.deviceType.id ?? 0).configs;
    this.#known = all.length > 0 ? all : stored;
    this.#knownUntil = Infinity;
    this.#cache.load();
    this.#givenUp.clear();
    this.#isShown = false;
  }

  /** Clears the cache after a reset, when `load` finds no stored copy: the cached macros are gone from the mouse. */
  forget(): void {
    this.#cache.load();
  }

  markStale(): void {
    this.#cache.markStale();
  }

  invalidate(): void {
    const { record, store } = this;
    // While another record of this model is awake, the stored copy may belong to that one. Keep it until this is clear.
    const isCertain = isOnlyAwakeOfModel(store, record);
    this.#known = isCertain ? [] : readStoredKeyInfo(record.deviceType.id ?? 0).configs;
    this.#knownUntil = performance.now() + NOTICE_TIME;
    this.#cache.invalidate();
    this.#givenUp.clear();
    this.#isShown = false;
  }

  /**
   * Restores what PAN1080 mice can't report: macro events, and the report rates of other profiles. Does nothing while
   * another record of the model is awake: it may be another mouse, or a receiver that hasn't noticed yet that its mouse
   * is used by cable.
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

  /** Reads the given profiles, except fresh ones. Returns false if the mouse doesn't reply. */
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

  /** Reads a profile unless it's cached, and the missing events of its macros if the mouse can report them. */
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

  /** Changes part of a cached layer, without marking it as fresh. */
  note(profile: number, change: Partial<Pick<KeyConfigLayer, 'configs' | 'reportRate'>>): void {
    const layer = this.of(profile);
    if (layer) this.#cache.update(layer, change);
    // Change `#known`, too: otherwise `recall` would restore the old report rate.
    const known = this.#known.find((one) => one.profile === profile);
    if (known && change.reportRate) known.reportRate = change.reportRate;
    this.#isShown = false;
  }

  noteGivenUp(edit: KeyEdit, profile = edit.按键层): void {
    this.#givenUp.set(profile, { ...edit, 按键层: profile });
    this.#isShown = false;
  }

  /** Saves the layers to local storage, except those with pending or failed changes. */
  save(): void {
    this.#cache.save([...pendingEdits(this.record), ...this.#givenUp.values()], true);
  }

  /** Copies the cached layers to the record, unless changes are pending: the record's layers still contain them. */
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
   * Returns cached configurations that may replace equal ones from the mouse: they also contain function names and
   * macro events. Stale macros are left out if the mouse can report their events.
   */
  #trusted(layer: KeyConfigLayer | undefined): KeyConfig[] {
    const knowsEvents = this.dev.type === 'mousePan1080' || this.#cache.isFresh(layer);
    return (layer?.configs ?? []).filter(({ type }) => knowsEvents || type !== 'ConfigMacro');
  }
}
