import type { DJ } from '#devices/dj';
import type { PendingKeyChange } from '#devices/types';
import type { MagnetismMode } from '#keys/magnetism';
import type { KeyboardProtocol } from '#protocol/deviceProtocol';
import { withLightPaused } from '../lightSync';
import { reportSilence, showRunning } from '../requests';
import type { SyncEngine } from '../syncTask';
import { ReadTries, WriteTries } from '../tries';
import { isFnChange, waitingEdits } from '../waitingChanges';
import type { HeldKeys } from './heldKeys';
import { askProfile, hasSwitchSettings, holdsLayer, readMissingLayers, readModes } from './keyReads';
import { hideLayer, showLayer } from './shownKeys';
import { wantedModes } from './switchModes';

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
  /** The keyboard may have been switched by its own keys. */
  #mustAsk = true;
  /** A change that was given up may have left half of something behind. */
  #isDoubtful = false;
  /** What `held` had read of the switches when the layer came on show. */
  #shownReading: object | undefined;
  readonly #reads = new ReadTries();
  readonly #switches = new WriteTries();

  constructor(
    private readonly dev: KeyboardProtocol,
    private readonly record: DJ,
    private readonly engine: SyncEngine,
    private readonly held: HeldKeys,
  ) {}

  restart(): void {
    this.#active = undefined;
    this.#isDoubtful = false;
    this.#hide();
    this.follow();
  }

  follow(): void {
    this.#mustAsk = true;
    this.#reads.clear();
  }

  doubt(): void {
    this.#isDoubtful = true;
  }

  isOnShow(change: PendingKeyChange): boolean {
    return change.按键层 === this.#shown;
  }

  /**
   * Switch settings belong to the layer that the keyboard is on, which its own keys may change at any moment. Returns
   * true only if it was on this one from before the work until after it.
   */
  whileOn(layer: number, work: () => Promise<boolean>): Promise<boolean> {
    const { dev, held } = this;
    return dev.untilSwitched(async () => {
      const before = await askProfile(dev);
      if (before === undefined) return false;
      if (before !== layer) this.follow();
      if (before !== layer && !(await dev.setCurrentProfile(layer))) return false;
      const isDone = await work();
      const hasStayed = (await askProfile(dev)) === layer;
      if (before !== layer) await dev.setCurrentProfile(before);
      if (!hasStayed) {
        // A frame that was on its way may have gone to another layer, and what was read may have come from there.
        held.forgetModes();
        this.#mustAsk = true;
      }
      return isDone && hasStayed;
    });
  }

  /** Brings on show what the user chose, or else what the keyboard was switched to. */
  async bring(): Promise<void> {
    const { record } = this;
    if (this.#hasEdits) return;
    if (this.#shown !== undefined) this.#review(this.#shown);
    const isChosen = this.#active !== undefined && record.KB改键设置.当前按键层 !== this.#active;
    if (isChosen && record.deviceType.id) {
      await showRunning(record, '按键层切换事件', () =>
        withLightPaused(this.engine.lightSync, record, () => this.#switch()),
      );
      return;
    }
    this.#switches.clear();
    if (this.#isSettled || !this.#reads.isDue()) return;
    if (this.#mustAsk && !(await this.#followKeyboard())) return;
    if (this.#shown !== this.#active) await this.#show();
    this.#reads.note(!this.#mustAsk && this.#active !== undefined && this.#isHeld(this.#active));
    if (this.#reads.hasRunOut) reportSilence();
  }

  /** Reads what isn't known of a layer, which needn't be the one on show. */
  async complete(layer: number): Promise<void> {
    const { record, engine } = this;
    if (this.#isHeld(layer)) return;
    await showRunning(record, '按键层切换事件', () =>
      withLightPaused(engine.lightSync, record, () => this.#read(layer)),
    );
  }

  get #isSettled(): boolean {
    return !this.#mustAsk && this.#shown === this.#active;
  }

  get #hasEdits(): boolean {
    return waitingEdits(this.record).some((change) => !isFnChange(change) && this.isOnShow(change));
  }

  /** The last changes may have brought to light that the keyboard has something else than the layer shows. */
  #review(layer: number): void {
    const { held } = this;
    if (this.#isDoubtful) held.forget(layer);
    this.#isDoubtful = false;
    if (!this.#isHeld(layer)) {
      this.#hide();
      this.#reads.clear();
    } else if (held.reading(layer) !== this.#shownReading) this.#put(layer);
  }

  async #switch(): Promise<void> {
    const { dev, record } = this;
    const asked = record.KB改键设置.当前按键层;
    const result = this.#switches.note(await dev.setCurrentProfile(asked));
    if (result === 'failed') record.KB改键设置.当前按键层 = this.#active ?? 0;
    if (result !== 'written') return;
    this.#active = asked;
    this.#reads.clear();
    await this.#show(wantedModes(record));
  }

  /** False while there are keys on show that changed during the question. */
  async #followKeyboard(): Promise<boolean> {
    // Before the question: a report that comes during it asks for another.
    this.#mustAsk = false;
    const active = await askProfile(this.dev);
    if (active === undefined || this.#hasEdits) this.#mustAsk = true;
    if (this.#hasEdits) return false;
    const layer = active ?? this.#active ?? 0;
    if (layer !== this.#active) this.record.KB改键设置.当前按键层 = layer;
    this.#active = layer;
    return true;
  }

  async #show(switchTypes?: readonly MagnetismMode[]): Promise<void> {
    const layer = this.#active;
    if (layer === undefined) return;
    if (!this.#isHeld(layer)) {
      this.#hide();
      await this.#read(layer);
    }
    // The user may have chosen yet another layer meanwhile.
    if (this.#isHeld(layer) && this.record.KB改键设置.当前按键层 === layer && !this.#hasEdits) {
      this.#put(layer, switchTypes);
    }
  }

  #put(layer: number, switchTypes?: readonly MagnetismMode[]): void {
    showLayer(this.record, this.held, layer, switchTypes);
    this.#shown = layer;
    this.#shownReading = this.held.reading(layer);
  }

  #hide(): void {
    this.#shown = undefined;
    hideLayer(this.record);
  }

  #isHeld(layer: number): boolean {
    const { held, record } = this;
    return holdsLayer(record, held, layer) && (!hasSwitchSettings(record) || held.modes(layer) !== undefined);
  }

  /** Reads every layer that isn't known yet, so that the next switch is quick. */
  async #read(layer: number): Promise<void> {
    const { dev, record, held } = this;
    await readMissingLayers(dev, record, held, layer);
    if (!holdsLayer(record, held, layer) || this.#isHeld(layer)) return;
    await this.whileOn(layer, () => readModes(dev, held, layer));
  }
}
