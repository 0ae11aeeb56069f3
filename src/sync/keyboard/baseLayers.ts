import { deviceStatusBus } from '#devices/buses';
import type { DJ } from '#devices/dj';
import type { ProfileCheck } from '#devices/switchWatch';
import type { PendingKeyChange, VendorEvent } from '#devices/types';
import { isAdvanced, type MagnetismMode, type MagnetKeySetting } from '#keys/magnetism';
import type { KeyboardProtocol } from '#protocol/deviceProtocol';
import { disabledKeys } from '../factoryKeys';
import type { KeyCache } from '../keyCache';
import { hasSwitchSettings, subLayerCount } from '../keyLayers';
import { withLightPaused } from '../lightSync';
import { isFnChange, type KeyEdit, pendingEdits } from '../pendingEdits';
import { notifyReadFailed, runWithStatus } from '../requests';
import { ReadBackoff, WriteRetries } from '../retries';
import type { SyncContext } from '../syncTask';
import { CurrentLayer } from './currentLayer';
import { partsOf, readLayer, readModes, whileReading } from './keyReads';
import { mergeLayer, type ShownKeys } from './mergeKeys';
import { hideLayer, keysOnShow, keysToShow, replaceShownKeys, showLayer } from './shownKeys';
import { findMode } from './switchModes';

/** The displayed layer, whose keys are in the record. */
interface LayerOnShow {
  readonly profile: number;
  /** Snapshot of the cached parts on display. Compared by identity to detect newer ones. */
  readonly parts: readonly unknown[];
  /** The switch settings that were copied to the record, to find out which ones a saved configuration has replaced. */
  readonly settings: ReadonlySet<MagnetKeySetting>;
  /** The displayed keys without the user's changes, if they may be stale. Needed to merge the changes after a read. */
  unread: ShownKeys | undefined;
}

/**
 * Copies the keys of a keyboard's current onboard layer to the record, where pages display them. Pending changes are
 * written before another layer is displayed. Incomplete layers are never displayed, because changes would get lost.
 *
 *                keys are cached                no reply
 *   displayed ◀──────────────────── awaited ────────────────▶ silent
 *        │                          ▲     ▲                      │
 *        └──────────────────────────┘     └──────────────────────┘
 *          another layer, or its keys       keyboard slept or was switched
 *          have to be read again
 *
 * While `awaited`, the keyboard settings page is locked. While `silent`, only the first read locks it. Further reads
 * become less and less frequent, and the layer is displayed once one succeeds.
 */
export class BaseLayers {
  #state: LayerOnShow | 'awaited' | 'silent' = 'awaited';
  /** The keyboard's current layer, as last read or set; 0 if the first read got no reply. */
  #active: number | undefined;
  /** Whether to read which layer is current, because the keyboard's own keys may have switched it. */
  #mustAsk = true;
  readonly #backoff = new ReadBackoff(notifyReadFailed);
  readonly #switches = new WriteRetries();
  readonly #current: CurrentLayer;

  constructor(
    private readonly dev: KeyboardProtocol,
    private readonly record: DJ,
    private readonly context: SyncContext,
    private readonly cache: KeyCache,
  ) {
    this.#current = new CurrentLayer(dev);
  }

  restart(): void {
    this.#active = undefined;
    this.#hide();
    this.follow();
  }

  /** Hides the layer, unless it has pending changes. Call this before `cache` is invalidated. */
  invalidate(): void {
    if (!this.#hasEdits) this.#hide();
    this.keepShown();
  }

  /** Keeps the layer displayed, and notes its keys for merging. Call this before `cache` is marked stale. */
  keepShown(): void {
    const shown = this.#shown;
    // If an interrupted write has removed the layer from the cache, changed keys are written as displayed, not merged.
    if (shown && this.#isCached(shown.profile)) shown.unread ??= keysToShow(this.cache, shown.profile);
    this.follow();
  }

  follow(): void {
    this.#mustAsk = true;
    this.#backoff.clear();
  }

  isEcho(report: VendorEvent): boolean {
    return this.#current.isEcho(report);
  }

  isOnShow(change: PendingKeyChange): boolean {
    return change.按键层 === this.#shown?.profile;
  }

  /**
   * Runs `work` with the keyboard on `layer`, because commands for switch settings use the current layer. If necessary,
   * switches the keyboard there and back; without `mayMove`, returns false instead. Also returns false if `work` fails,
   * or if the keyboard's own keys switch the layer meanwhile.
   */
  whileOn(layer: number, work: () => Promise<boolean>, mayMove = true): Promise<boolean> {
    const { dev, record, cache } = this;
    let current: number | undefined;
    const check: ProfileCheck = {
      isOnProfile: async (ask) => {
        const profile = await this.#current.ask(ask);
        if (profile === undefined) return undefined;
        const isOn = profile === (current ?? profile);
        if (!isOn) this.#noteInterruption();
        return isOn;
      },
      isEcho: (report) => this.isEcho(report),
      // While changes are pending, keep the usual pauses after a layer switch: without them, a few quick switches would
      // use up all retries.
      get endsAtOnce() {
        return pendingEdits(record).length === 0;
      },
    };
    return dev.untilSwitched(async () => {
      const before = await this.#current.get();
      if (before === undefined) return false;
      current = before;
      if (before !== layer || before !== this.#active) this.follow();
      if (before !== layer && !mayMove) {
        this.#noteInterruption();
        return false;
      }
      if (before !== layer && !(await this.#current.set(layer))) return false;
      current = layer;
      const isDone = await work();
      const hasStayed = (await this.#current.get()) === layer;
      if (before !== layer) await this.#current.set(before);
      if (!hasStayed) {
        // The last command may have read or written the settings of another layer, so read them all again.
        cache.forgetModes();
        this.#mustAsk = true;
      }
      return isDone && hasStayed;
    }, check);
  }

  get isFresh(): boolean {
    return this.#shown !== undefined && this.#isCertain(this.#shown.profile);
  }

  #isCertain(layer: number): boolean {
    return partsOf(this.record, this.cache, layer).every((part) => this.cache.isFresh(part));
  }

  /** Reads the displayed layer unless it's fresh, and merges pending changes. Call this before writing a change. */
  async ensureFresh(): Promise<boolean> {
    const { record, cache } = this;
    const shown = this.#shown;
    if (!shown) return false;
    if (this.isFresh) return true;
    if (!(await whileReading(record, () => this.#readWhole(shown.profile, this.#hasEdits)))) return false;
    // If a reset was reported during the read, the switch settings have been removed from the cache again.
    if (!this.isFresh) return false;
    if (shown.unread) {
      const [read, now] = [keysToShow(cache, shown.profile), keysOnShow(record)];
      replaceShownKeys(record, mergeLayer(read, shown.unread, now, this.#edits, shown.settings));
    }
    shown.unread = undefined;
    return true;
  }

  /** Whether the user has selected a layer to which the keyboard hasn't switched yet. */
  get #isChosen(): boolean {
    return this.#active !== undefined && this.record.KB改键设置.当前按键层 !== this.#active;
  }

  /** Cancels a pending switch to a layer that the user has selected. Returns whether there was one. */
  abandon(): boolean {
    const isLost = this.#isChosen;
    if (isLost) this.record.KB改键设置.当前按键层 = this.#active ?? 0;
    return isLost;
  }

  /** Displays the layer that the user has selected, or else the keyboard's current one. */
  async bring(): Promise<void> {
    // Keep the layer during a calibration: reading another one would lock the window, and may stop the calibration.
    if (this.#shown && this.record.磁轴.磁轴按键校准页面是否开启) return;
    await this.#bring();
    if (this.#state !== 'awaited') return;
    // The read was interrupted, or failed right after a switch. Repeat it in the next pass, without the delay that
    // follows several failures.
    this.#backoff.clear();
    this.record.layerLoading = 'ing_调用中';
  }

  async #bring(): Promise<void> {
    const { record } = this;
    if (this.#hasEdits) return;
    if (this.#shown) this.#review(this.#shown);
    if (this.#isChosen && record.deviceType.id) {
      await runWithStatus(record, '按键层切换事件', () =>
        withLightPaused(this.context.lightSync, record, () => this.#switch()),
      );
      return;
    }
    this.#switches.clear();
    const isSettled = !this.#mustAsk && this.#shown?.profile === this.#active;
    if (isSettled) return;
    await this.#backoff.ask(async () => {
      if (this.#mustAsk && !(await this.#followKeyboard())) return undefined;
      if (this.#shown?.profile !== this.#active) await this.#showArrival();
      return !this.#mustAsk && this.#active !== undefined && this.#isCached(this.#active);
    });
  }

  /** Reads a layer, displayed or not, unless it's fresh. Returns whether it's fresh afterwards. */
  async complete(layer: number): Promise<boolean> {
    const { record, context } = this;
    if (this.#isCertain(layer)) return true;
    const read = async () => {
      if (layer === this.#shown?.profile) await this.ensureFresh();
      else await this.#read(layer, true);
    };
    await runWithStatus(record, '按键层切换事件', () => withLightPaused(context.lightSync, record, read));
    return this.#isCertain(layer);
  }

  get #shown(): LayerOnShow | undefined {
    return typeof this.#state === 'object' ? this.#state : undefined;
  }

  /** Call this if the keyboard was asleep or on another layer during a read: then it doesn't count as silent. */
  #noteInterruption(): void {
    if (this.#state === 'silent') this.#state = 'awaited';
  }

  get #edits(): KeyEdit[] {
    return pendingEdits(this.record).filter((change) => !isFnChange(change) && this.isOnShow(change));
  }

  get #hasEdits(): boolean {
    return this.#edits.length > 0;
  }

  /** Displays the layer again if its cached parts have been replaced, and hides it if some were removed. */
  #review({ profile, parts }: LayerOnShow): void {
    if (!this.#isCached(profile)) {
      this.#hide();
      this.#backoff.clear();
    } else if (partsOf(this.record, this.cache, profile).some((part, at) => part !== parts[at])) {
      this.#put(profile);
    }
  }

  async #switch(): Promise<void> {
    const { record } = this;
    const asked = record.KB改键设置.当前按键层;
    const result = this.#switches.note(await this.#current.set(asked));
    if (result === 'failed') record.KB改键设置.当前按键层 = this.#active ?? 0;
    if (result !== 'written') return;
    this.#active = asked;
    this.#backoff.clear();
    await this.#show('awaited');
  }

  /** Reads which layer is current. Returns false if displayed keys have pending changes, which are written first. */
  async #followKeyboard(): Promise<boolean> {
    // Clear this before the read, not after: a report that arrives meanwhile sets it again.
    this.#mustAsk = false;
    const active = await this.#current.get();
    if (active === undefined || this.#hasEdits) this.#mustAsk = true;
    if (this.#hasEdits) return false;
    const layer = active ?? this.#active ?? 0;
    if (layer !== this.#active) {
      this.record.KB改键设置.当前按键层 = layer;
      this.#noteInterruption();
    }
    this.#active = layer;
    return true;
  }

  /** Displays the new current layer. Locks the keys meanwhile, unless the keyboard has already failed to reply. */
  async #showArrival(): Promise<void> {
    const { record } = this;
    const show = () => this.#show(record.isSleep ? 'awaited' : 'silent');
    const noteSleep = () => {
      if (record.isSleep) this.#noteInterruption();
    };
    deviceStatusBus.subscribe(noteSleep);
    try {
      await (this.#state === 'silent' ? show() : runWithStatus(record, 'layerLoading', show));
    } finally {
      deviceStatusBus.unsubscribe(noteSleep);
    }
  }

  /** Displays the current layer. If it has to be read first, the state is `unread` until the read succeeds. */
  async #show(unread: 'awaited' | 'silent'): Promise<void> {
    const layer = this.#active;
    if (layer === undefined) return;
    if (!this.#isCached(layer)) {
      this.#hide();
      this.#state = unread;
      await this.#read(layer, false);
    }
    // Don't display the layer if the user has selected another one meanwhile.
    if (this.#isCached(layer) && this.record.KB改键设置.当前按键层 === layer && !this.#hasEdits) {
      this.#put(layer);
    }
  }

  #put(profile: number): void {
    const { record, cache } = this;
    const keys = keysToShow(cache, profile);
    showLayer(record, profile, keys);
    record.layerLoading = 'none_调用结束';
    this.#state = {
      profile,
      parts: partsOf(record, cache, profile),
      settings: new Set(keys.settings),
      unread: this.#isCertain(profile) ? undefined : keysToShow(cache, profile),
    };
  }

  #hide(): void {
    if (this.#shown) {
      // Lock the keys now: they can't be changed until the layer is read again, and other reads may come first.
      this.record.layerLoading = 'ing_调用中';
      this.#state = 'awaited';
    }
    hideLayer(this.record);
  }

  #isCached(layer: number): boolean {
    return partsOf(this.record, this.cache, layer).every((part) => this.cache.mayShow(part));
  }

  async #read(layer: number, mayMove: boolean): Promise<void> {
    await whileReading(this.record, () => this.#readWhole(layer, mayMove));
  }

  async #readModes(layer: number, mayMove: boolean): Promise<boolean> {
    const { dev, cache } = this;
    const known = cache.modes(layer);
    if (!(await this.whileOn(layer, () => readModes(dev, cache, layer), mayMove))) return false;
    // Note the switch types that were changed elsewhere: they are newer than those chosen here.
    const isNew = (mode: MagnetismMode) => known && findMode(known, mode)?.轴体 !== mode.轴体;
    cache.noteTypes(cache.modes(layer)?.filter(isNew) ?? []);
    return true;
  }

  /** Reads a layer. Further sub-layers are only read if there are advanced keys: by radio, each takes seconds. */
  async #readWhole(layer: number, mayMove: boolean): Promise<boolean> {
    const { dev, record, cache } = this;
    if (hasSwitchSettings(record) && !(await this.#readModes(layer, mayMove))) return false;
    const count = subLayerCount(record);
    const configs = await readLayer(dev, layer, cache.modes(layer)?.some(isAdvanced) ? count : 1);
    if (!configs) return false;
    for (let sonProfile = configs.length; sonProfile < count; sonProfile++) {
      configs.push({ profile: layer, sonProfile, configs: disabledKeys(dev.defaultMatrix) });
    }
    cache.add({ configs });
    return true;
  }
}
