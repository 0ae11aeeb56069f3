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
import { hideLayer, keysOnShow, keysToShow, layOver, showLayer } from './shownKeys';
import { findMode } from './switchModes';

/** The layer whose keys the record has. */
interface LayerOnShow {
  readonly profile: number;
  /** What was known of it when it came on show. */
  readonly parts: readonly unknown[];
  /** The settings that pages were given. */
  readonly settings: ReadonlySet<MagnetKeySetting>;
  /** Its keys without the user's changes, until they are read: they may be out of date. */
  unread: ShownKeys | undefined;
}

/**
 * Which onboard layer a keyboard is on, and which one its record has on show. Changes are written before another
 * layer takes the place of theirs, and a layer that wasn't read whole is not shown: nothing can be edited that would
 * then be lost.
 *
 *               its keys are known              no answer
 *     on show ◀──────────────────── awaited ────────────────▶ silent
 *        │                          ▲  ▲  the window             │
 *        └──────────────────────────┘  │  is locked              │
 *          another layer, or its keys  └─────────────────────────┘
 *          have to be read again         it slept, or was switched
 *
 * One that is silent locks nobody out, is asked ever more rarely, and comes on show once it answers.
 */
export class BaseLayers {
  #state: LayerOnShow | 'awaited' | 'silent' = 'awaited';
  /** The keyboard's layer as far as known. */
  #active: number | undefined;
  /** The keyboard may have been switched by its own keys. */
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

  /** To be called before `cache` is invalidated. Something may have been changed a moment ago. */
  invalidate(): void {
    if (!this.#hasEdits) this.#hide();
    this.keepShown();
  }

  /** To be called before `cache` is marked stale. The layer stays on show. */
  keepShown(): void {
    const shown = this.#shown;
    // After a write that broke off nothing tells what was there, and the keys that it was about are written as they are.
    if (shown && this.#isCached(shown.profile)) shown.unread ??= keysToShow(this.cache, shown.profile);
    this.follow();
  }

  follow(): void {
    this.#mustAsk = true;
    this.#backoff.clear();
  }

  /** A report of the keyboard's layer that tells nothing new. */
  isEcho(report: VendorEvent): boolean {
    return this.#current.isEcho(report);
  }

  isOnShow(change: PendingKeyChange): boolean {
    return change.按键层 === this.#shown?.profile;
  }

  /**
   * Switch settings belong to the layer that the keyboard is on, which its own keys may change at any moment. Returns
   * true only if it was on this one from before the work until after it. Unless it `mayMove` the keyboard, the layer that
   * its own keys have chosen meanwhile counts for more than the work.
   */
  whileOn(layer: number, work: () => Promise<boolean>, mayMove = true): Promise<boolean> {
    const { dev, record, cache } = this;
    let current: number | undefined;
    const check: ProfileCheck = {
      isOnProfile: async (ask) => {
        const profile = await this.#current.ask(ask);
        if (profile === undefined) return undefined;
        const isOn = profile === (current ?? profile);
        if (!isOn) this.#excuse();
        return isOn;
      },
      isEcho: (report) => this.isEcho(report),
      // A change has only a few tries, and without the pauses each further switch would cost it one.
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
        this.#excuse();
        return false;
      }
      if (before !== layer && !(await this.#current.set(layer))) return false;
      current = layer;
      const isDone = await work();
      const hasStayed = (await this.#current.get()) === layer;
      if (before !== layer) await this.#current.set(before);
      if (!hasStayed) {
        // A frame that was on its way may have gone to another layer, and what was read may have come from there.
        cache.forgetModes();
        this.#mustAsk = true;
      }
      return isDone && hasStayed;
    }, check);
  }

  /** All that is known of the layer on show was read or written since the keyboard came into use. */
  get isFresh(): boolean {
    return this.#shown !== undefined && this.#isCertain(this.#shown.profile);
  }

  #isCertain(layer: number): boolean {
    return partsOf(this.record, this.cache, layer).every((part) => this.cache.isFresh(part));
  }

  /**
   * To be called before a change of the layer on show is written, which builds on nothing that was only stored. What a
   * reading brings to light is shown, with the waiting changes laid over it.
   */
  async ensureFresh(): Promise<boolean> {
    const { record, cache } = this;
    const shown = this.#shown;
    if (!shown) return false;
    if (this.isFresh) return true;
    if (!(await whileReading(record, () => this.#readWhole(shown.profile, this.#hasEdits)))) return false;
    // A reset that was reported during the reading has taken the switch settings away again.
    if (!this.isFresh) return false;
    if (shown.unread) {
      const [read, now] = [keysToShow(cache, shown.profile), keysOnShow(record)];
      layOver(record, mergeLayer(read, shown.unread, now, this.#edits, shown.settings));
    }
    shown.unread = undefined;
    return true;
  }

  /** The user has chosen a layer that the keyboard isn't on yet. */
  get #isChosen(): boolean {
    return this.#active !== undefined && this.record.KB改键设置.当前按键层 !== this.#active;
  }

  /** Takes such a choice back. True if there was one. */
  abandon(): boolean {
    const isLost = this.#isChosen;
    if (isLost) this.record.KB改键设置.当前按键层 = this.#active ?? 0;
    return isLost;
  }

  /** Brings on show what the user chose, or else what the keyboard was switched to. */
  async bring(): Promise<void> {
    // Reading another layer would lock the window of a calibration, and may end its readings.
    if (this.#shown && this.record.磁轴.磁轴按键校准页面是否开启) return;
    await this.#bring();
    if (this.#state !== 'awaited') return;
    // What was interrupted is read again in a moment, however long the keyboard was silent before.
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

  /** Reads a layer, which needn't be the one on show, unless it is certain. False when that got lost. */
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

  /** What the keyboard didn't tell for being asleep or switched away it may tell the next time. */
  #excuse(): void {
    if (this.#state === 'silent') this.#state = 'awaited';
  }

  get #edits(): KeyEdit[] {
    return pendingEdits(this.record).filter((change) => !isFnChange(change) && this.isOnShow(change));
  }

  get #hasEdits(): boolean {
    return this.#edits.length > 0;
  }

  /** The last changes may have brought to light that the keyboard has something else than the layer shows. */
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

  /** False while there are keys on show that changed during the question. */
  async #followKeyboard(): Promise<boolean> {
    // Before the question: a report that comes during it asks for another.
    this.#mustAsk = false;
    const active = await this.#current.get();
    if (active === undefined || this.#hasEdits) this.#mustAsk = true;
    if (this.#hasEdits) return false;
    const layer = active ?? this.#active ?? 0;
    if (layer !== this.#active) {
      this.record.KB改键设置.当前按键层 = layer;
      this.#excuse();
    }
    this.#active = layer;
    return true;
  }

  /** A keyboard that stays silent locks nobody out, but one that slept or was switched meanwhile isn't silent. */
  async #showArrival(): Promise<void> {
    const { record } = this;
    const show = () => this.#show(record.isSleep ? 'awaited' : 'silent');
    const noteSleep = () => {
      if (record.isSleep) this.#excuse();
    };
    deviceStatusBus.subscribe(noteSleep);
    try {
      await (this.#state === 'silent' ? show() : runWithStatus(record, 'layerLoading', show));
    } finally {
      deviceStatusBus.unsubscribe(noteSleep);
    }
  }

  /** A layer that has to be read first is `unread` until the keyboard has told it. */
  async #show(unread: 'awaited' | 'silent'): Promise<void> {
    const layer = this.#active;
    if (layer === undefined) return;
    if (!this.#isCached(layer)) {
      this.#hide();
      this.#state = unread;
      await this.#read(layer, false);
    }
    // The user may have chosen yet another layer meanwhile.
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
      // Much may be asked before it is read again, and no key can be changed meanwhile.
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
    // A type that was changed elsewhere is newer than the one that was told here.
    const isNew = (mode: MagnetismMode) => known && findMode(known, mode)?.轴体 !== mode.轴体;
    cache.noteTypes(cache.modes(layer)?.filter(isNew) ?? []);
    return true;
  }

  /** Over the air each sub-layer takes seconds, and the further ones hold nothing but actions of advanced keys. */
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
