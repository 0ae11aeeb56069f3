import type { DJ } from '#devices/dj';
import type { PendingKeyChange } from '#devices/types';
import type { MagnetismMode } from '#keys/magnetism';
import type { KeyboardProtocol } from '#protocol/deviceProtocol';
import { withLightPaused } from '../lightSync';
import { showRunning } from '../requests';
import type { SyncEngine } from '../syncTask';
import { readMainVersions } from '../versions';
import type { HeldKeys } from './heldKeys';
import { hasSwitchSettings, READ_TRIES, readLayer, subLayerCount } from './keyReads';
import { hideLayer, showLayer } from './shownKeys';
import { withSwitchTypes } from './switchModes';
import { isFnChange, waitingEdits } from './waitingChanges';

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
  /** The keyboard may have been switched by its own keys: on so many passes it is asked, unless it answers before. */
  #followsLeft = READ_TRIES;
  /** A change that was given up may have left half of something behind. */
  #isDoubtful = false;
  #readsLeft = READ_TRIES;

  constructor(
    private readonly dev: KeyboardProtocol,
    private readonly record: DJ,
    private readonly engine: SyncEngine,
    private readonly held: HeldKeys,
  ) {}

  restart(): void {
    this.#active = undefined;
    this.#shown = undefined;
    this.#isDoubtful = false;
    this.follow();
  }

  follow(): void {
    this.#followsLeft = READ_TRIES;
    this.#readsLeft = READ_TRIES;
  }

  doubt(): void {
    this.#isDoubtful = true;
  }

  isOnShow(change: PendingKeyChange): boolean {
    return change.按键层 === this.#shown;
  }

  /** Switch settings belong to the layer that the keyboard is on, which its own keys may just have changed. */
  async whileOn(layer: number, work: () => Promise<boolean>): Promise<boolean> {
    const { dev } = this;
    const active = hasSwitchSettings(this.record) ? await dev.getCurrentProfile() : undefined;
    if (active === undefined || active === layer) return work();
    if (!(await dev.setCurrentProfile(layer))) return false;
    try {
      return await work();
    } finally {
      await dev.setCurrentProfile(active);
      this.follow();
    }
  }

  /** Brings on show what the user chose, or else what the keyboard was switched to. */
  async bring(): Promise<void> {
    const { record } = this;
    if (this.#hasEdits) return;
    if (this.#isDoubtful && this.#shown !== undefined) {
      this.held.forget(this.#shown);
      this.#shown = undefined;
      this.#readsLeft = READ_TRIES;
    }
    this.#isDoubtful = false;
    const isAsked = this.#active !== undefined && record.KB改键设置.当前按键层 !== this.#active;
    if (isAsked && record.deviceType.id) {
      await showRunning(record, '按键层切换事件', () =>
        withLightPaused(this.engine.lightSync, record, () => this.#switch()),
      );
      return;
    }
    if (this.#readsLeft === 0 || (this.#followsLeft > 0 && !(await this.#followKeyboard()))) return;
    if (this.#shown !== this.#active) await this.#show();
  }

  get #hasEdits(): boolean {
    return waitingEdits(this.record).some((change) => !isFnChange(change) && this.isOnShow(change));
  }

  async #switch(): Promise<void> {
    const asked = this.record.KB改键设置.当前按键层;
    if (!(await this.dev.setCurrentProfile(asked))) return;
    const switchTypes = this.#active === undefined ? undefined : this.held.modes(this.#active);
    this.#active = asked;
    this.#readsLeft = READ_TRIES;
    await this.#show(switchTypes);
  }

  /** False while there are keys on show that changed during the question. */
  async #followKeyboard(): Promise<boolean> {
    let active: number | undefined;
    for (let left = READ_TRIES; active === undefined && left > 0; left--) {
      active = await this.dev.getCurrentProfile();
    }
    if (this.#hasEdits) return false;
    this.#followsLeft = active === undefined ? this.#followsLeft - 1 : 0;
    const layer = active ?? this.#active ?? 0;
    if (layer !== this.#active) this.record.KB改键设置.当前按键层 = layer;
    this.#active = layer;
    return true;
  }

  async #show(switchTypes?: readonly MagnetismMode[]): Promise<void> {
    const { record, held } = this;
    const layer = this.#active;
    if (layer === undefined) return;
    const known = held.modes(layer);
    if (known && switchTypes) held.noteModes(layer, withSwitchTypes(known, switchTypes));
    if (!this.#isHeld(layer)) {
      this.#shown = undefined;
      hideLayer(record);
      this.#readsLeft--;
      await this.#read(layer);
    }
    if (!this.#isHeld(layer)) this.#followsLeft = READ_TRIES;
    // The user may have chosen yet another layer meanwhile.
    else if (record.KB改键设置.当前按键层 === layer) {
      showLayer(record, held, layer);
      this.#shown = layer;
      this.#readsLeft = READ_TRIES;
    }
  }

  #isHeld(layer: number): boolean {
    const { held, record } = this;
    return (
      held.layers(layer).length === subLayerCount(record) &&
      (!hasSwitchSettings(record) || held.modes(layer) !== undefined)
    );
  }

  /** Reads every layer that isn't known yet, so that the next switch is quick. */
  async #read(layer: number): Promise<void> {
    const { dev, record, held } = this;
    const count = subLayerCount(record);
    const layers = new Set([layer, ...Array(record.deviceType.layer ?? 1).keys()]);
    for (const one of layers) {
      if (held.layers(one).length === count) continue;
      const configs = await readLayer(dev, one, count);
      // A device that fell silent is not worth waiting for at every further layer.
      if (!configs) return;
      held.add({ configs });
    }
    if (!hasSwitchSettings(record) || held.modes(layer)) return;
    // Without its version travels would be wrong by a factor of ten.
    const { version } = dev.deviceType;
    if (!version.usb && !version.rf) await readMainVersions(dev, version);
    await this.whileOn(layer, async () => {
      const modes = await dev.getMultiMagnetismInfo();
      if (!modes?.incomplete) held.noteModes(layer, modes ?? []);
      return true;
    });
  }
}
