import { deviceStatusBus } from '#devices/buses';
import type { DJ } from '#devices/dj';
import type { ProfileCheck } from '#devices/switchWatch';
import type { PendingKeyChange, VendorEvent } from '#devices/types';
import { isAdvanced, type MagnetismMode, type MagnetKeySetting } from '#keys/magnetism';
import type { KeyboardProtocol } from '#protocol/deviceProtocol';
import { disabledKeys } from '../factoryKeys';
import type { HeldKeys } from '../heldKeys';
import { hasSwitchSettings, subLayerCount } from '../keyLayers';
import { withLightPaused } from '../lightSync';
import { reportSilence, showRunning } from '../requests';
import type { SyncEngine } from '../syncTask';
import { ReadTries, WriteTries } from '../tries';
import { isFnChange, type KeyEdit, waitingEdits } from '../waitingChanges';
import { CurrentLayer } from './currentLayer';
import { partsOf, readLayer, readModes, whileReading } from './keyReads';
import { hideLayer, keysOnShow, keysToShow, layOver, showLayer } from './shownKeys';
import { findMode } from './switchModes';
import { type ShownKeys, withChanges } from './waitingKeys';

/**
 * Which onboard layer a keyboard is on, and which one its record has on show. Changes are written before another
 * layer takes the place of theirs, and a layer that wasn't read whole is not shown: nothing can be edited that would
 * then be lost.
 */
export class BaseLayers {
  /** The keyboard's layer as far as known. */
  #active: number | undefined;
  /** The layer whose keys the record has. */
  #shown: number | undefined;
  /** The layer that the keyboard, though awake and left on it, didn't tell when it was last read. */
  #silent: number | undefined;
  /** The keyboard may have been switched by its own keys. */
  #mustAsk = true;
  /** Changes that were given up, and may have left half of something behind. */
  #givenUp: KeyEdit[] = [];
  /** What was known of the layer when it came on show. */
  #shownParts: readonly unknown[] = [];
  /** What came on show without being read, and the settings that pages were given. */
  #unread: ShownKeys | undefined;
  #givenSettings: ReadonlySet<MagnetKeySetting> = new Set();
  readonly #reads = new ReadTries();
  readonly #switches = new WriteTries();
  readonly #current: CurrentLayer;

  constructor(
    private readonly dev: KeyboardProtocol,
    private readonly record: DJ,
    private readonly engine: SyncEngine,
    private readonly held: HeldKeys,
  ) {
    this.#current = new CurrentLayer(dev);
  }

  restart(): void {
    this.#active = undefined;
    this.#givenUp = [];
    this.#hide();
    this.follow();
  }

  /** To be called before `held` gives up what it knew. Something may have been changed a moment ago. */
  takeOver(): void {
    if (!this.#hasEdits) this.#hide();
    this.keepShown();
  }

  /** The same where the layer stays on show. */
  keepShown(): void {
    if (this.#shown !== undefined) this.#unread ??= keysToShow(this.held, this.#shown);
    this.follow();
  }

  follow(): void {
    this.#mustAsk = true;
    this.#reads.clear();
  }

  /** A report of the keyboard's layer that tells nothing new. */
  isEcho(report: VendorEvent): boolean {
    return this.#current.isEcho(report);
  }

  noteGivenUp(edit: KeyEdit): void {
    this.#givenUp.push(edit);
  }

  isOnShow(change: PendingKeyChange): boolean {
    return change.按键层 === this.#shown;
  }

  /**
   * Switch settings belong to the layer that the keyboard is on, which its own keys may change at any moment. Returns
   * true only if it was on this one from before the work until after it. Unless it `mayMove` the keyboard, the layer that
   * its own keys have chosen meanwhile counts for more than the work.
   */
  whileOn(layer: number, work: () => Promise<boolean>, mayMove = true): Promise<boolean> {
    const { dev, record, held } = this;
    let current: number | undefined;
    const check: ProfileCheck = {
      isOnProfile: async (ask) => {
        const profile = await this.#current.ask(ask);
        if (profile === undefined) return undefined;
        const isOn = profile === (current ?? profile);
        // What it didn't tell for being switched away it may tell the next time.
        if (!isOn) this.#silent = undefined;
        return isOn;
      },
      isEcho: (report) => this.isEcho(report),
      // A change has only a few tries, and without the pauses each further switch would cost it one.
      get endsAtOnce() {
        return waitingEdits(record).length === 0;
      },
    };
    return dev.untilSwitched(async () => {
      const before = await this.#current.get();
      if (before === undefined) return false;
      current = before;
      if (before !== layer || before !== this.#active) this.follow();
      if (before !== layer && !mayMove) {
        this.#silent = undefined;
        return false;
      }
      if (before !== layer && !(await this.#current.set(layer))) return false;
      current = layer;
      const isDone = await work();
      const hasStayed = (await this.#current.get()) === layer;
      if (before !== layer) await this.#current.set(before);
      if (!hasStayed) {
        // A frame that was on its way may have gone to another layer, and what was read may have come from there.
        held.forgetModes();
        this.#mustAsk = true;
      }
      return isDone && hasStayed;
    }, check);
  }

  /** All that is known of the layer on show was read or written since the keyboard came into use. */
  get isConfirmed(): boolean {
    return this.#shown !== undefined && this.#isCertain(this.#shown);
  }

  #isCertain(layer: number): boolean {
    return partsOf(this.record, this.held, layer).every((part) => this.held.isConfirmed(part));
  }

  /**
   * To be called before a change of the layer on show is written, which builds on nothing that was only stored. What a
   * reading brings to light is shown, with the waiting changes laid over it.
   */
  async confirm(): Promise<boolean> {
    const { record, held } = this;
    const layer = this.#shown;
    if (layer === undefined) return false;
    if (this.isConfirmed) return true;
    if (!(await whileReading(record, () => this.#readWhole(layer, this.#hasEdits)))) return false;
    // A reset that was reported during the reading has taken the switch settings away again.
    if (!this.isConfirmed) return false;
    if (this.#unread) {
      const [read, now] = [keysToShow(held, layer), keysOnShow(record)];
      layOver(record, withChanges(read, this.#unread, now, this.#edits, this.#givenSettings));
    }
    this.#unread = undefined;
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
    if (this.#shown !== undefined && this.record.磁轴.磁轴按键校准页面是否开启) return;
    await this.#bring();
    if (this.#shown !== undefined || this.#silent !== undefined) return;
    // What was interrupted is read again in a moment, however long the keyboard was silent before.
    this.#reads.clear();
    this.record.layerArrival = 'ing_调用中';
  }

  async #bring(): Promise<void> {
    const { record } = this;
    if (this.#hasEdits) return;
    if (this.#shown !== undefined) this.#review(this.#shown);
    if (this.#isChosen && record.deviceType.id) {
      await showRunning(record, '按键层切换事件', () =>
        withLightPaused(this.engine.lightSync, record, () => this.#switch()),
      );
      return;
    }
    this.#switches.clear();
    if (this.#isSettled || !this.#reads.countPass()) return;
    if (this.#mustAsk && !(await this.#followKeyboard())) return;
    if (this.#shown !== this.#active) await this.#showArrival();
    this.#reads.note(!this.#mustAsk && this.#active !== undefined && this.#isHeld(this.#active));
    if (this.#reads.hasRunOut) reportSilence();
  }

  /** Reads a layer, which needn't be the one on show, unless it is certain. False when that got lost. */
  async complete(layer: number): Promise<boolean> {
    const { record, engine } = this;
    if (this.#isCertain(layer)) return true;
    const read = async () => {
      if (layer === this.#shown) await this.confirm();
      else await this.#read(layer, true);
    };
    await showRunning(record, '按键层切换事件', () => withLightPaused(engine.lightSync, record, read));
    return this.#isCertain(layer);
  }

  get #isSettled(): boolean {
    return !this.#mustAsk && this.#shown === this.#active;
  }

  get #edits(): KeyEdit[] {
    return waitingEdits(this.record).filter((change) => !isFnChange(change) && this.isOnShow(change));
  }

  get #hasEdits(): boolean {
    return this.#edits.length > 0;
  }

  /** The last changes may have brought to light that the keyboard has something else than the layer shows. */
  #review(layer: number): void {
    const { held } = this;
    for (const edit of this.#givenUp) held.forget(edit);
    this.#givenUp = [];
    if (!this.#isHeld(layer)) {
      this.#hide();
      this.#reads.clear();
    } else if (partsOf(this.record, held, layer).some((part, at) => part !== this.#shownParts[at])) {
      this.#put(layer);
    }
  }

  async #switch(): Promise<void> {
    const { record } = this;
    const asked = record.KB改键设置.当前按键层;
    const result = this.#switches.note(await this.#current.set(asked));
    if (result === 'failed') record.KB改键设置.当前按键层 = this.#active ?? 0;
    if (result !== 'written') return;
    this.#active = asked;
    this.#reads.clear();
    await this.#show();
  }

  /** False while there are keys on show that changed during the question. */
  async #followKeyboard(): Promise<boolean> {
    // Before the question: a report that comes during it asks for another.
    this.#mustAsk = false;
    const active = await this.#current.get();
    if (active === undefined || this.#hasEdits) this.#mustAsk = true;
    if (this.#hasEdits) return false;
    const layer = active ?? this.#active ?? 0;
    if (layer !== this.#active) this.record.KB改键设置.当前按键层 = layer;
    this.#active = layer;
    return true;
  }

  /** A keyboard that stays silent locks nobody out, but one that slept or was switched meanwhile isn't silent. */
  async #showArrival(): Promise<void> {
    const { record } = this;
    const layer = this.#active;
    const show = () => this.#show();
    const isSilent = layer === this.#silent;
    const noteSleep = () => {
      if (record.isSleep) this.#silent = undefined;
    };
    this.#silent = layer;
    noteSleep();
    deviceStatusBus.subscribe(noteSleep);
    try {
      await (isSilent ? show() : showRunning(record, 'layerArrival', show));
    } finally {
      deviceStatusBus.unsubscribe(noteSleep);
    }
  }

  async #show(): Promise<void> {
    const layer = this.#active;
    if (layer === undefined) return;
    if (!this.#isHeld(layer)) {
      this.#hide();
      await this.#read(layer, false);
    }
    // The user may have chosen yet another layer meanwhile.
    if (this.#isHeld(layer) && this.record.KB改键设置.当前按键层 === layer && !this.#hasEdits) {
      this.#put(layer);
    }
  }

  #put(layer: number): void {
    const keys = keysToShow(this.held, layer);
    showLayer(this.record, layer, keys);
    this.record.layerArrival = 'none_调用结束';
    this.#shown = layer;
    this.#silent = undefined;
    this.#shownParts = partsOf(this.record, this.held, layer);
    this.#givenSettings = new Set(keys.settings);
    this.#unread = this.isConfirmed ? undefined : keysToShow(this.held, layer);
  }

  #hide(): void {
    // Much may be asked before it is read again, and no key can be changed meanwhile.
    if (this.#shown !== undefined && this.#silent === undefined) this.record.layerArrival = 'ing_调用中';
    this.#shown = undefined;
    this.#unread = undefined;
    hideLayer(this.record);
  }

  #isHeld(layer: number): boolean {
    return partsOf(this.record, this.held, layer).every((part) => this.held.mayShow(part));
  }

  async #read(layer: number, mayMove: boolean): Promise<void> {
    await whileReading(this.record, () => this.#readWhole(layer, mayMove));
  }

  async #readModes(layer: number, mayMove: boolean): Promise<boolean> {
    const { dev, held } = this;
    const known = held.modes(layer);
    if (!(await this.whileOn(layer, () => readModes(dev, held, layer), mayMove))) return false;
    // A type that was changed elsewhere is newer than the one that was told here.
    const isNew = (mode: MagnetismMode) => known && findMode(known, mode)?.轴体 !== mode.轴体;
    held.noteTypes(held.modes(layer)?.filter(isNew) ?? []);
    return true;
  }

  /** Over the air each sub-layer takes seconds, and the further ones hold nothing but actions of advanced keys. */
  async #readWhole(layer: number, mayMove: boolean): Promise<boolean> {
    const { dev, record, held } = this;
    if (hasSwitchSettings(record) && !(await this.#readModes(layer, mayMove))) return false;
    const count = subLayerCount(record);
    const configs = await readLayer(dev, layer, held.modes(layer)?.some(isAdvanced) ? count : 1);
    if (!configs) return false;
    for (let sonProfile = configs.length; sonProfile < count; sonProfile++) {
      configs.push({ profile: layer, sonProfile, configs: disabledKeys(dev.defaultMatrix) });
    }
    held.add({ configs });
    return true;
  }
}
