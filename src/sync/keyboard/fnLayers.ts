import { deepClone } from '#base/equality';
import type { DJ } from '#devices/dj';
import type { PendingKeyChange } from '#devices/types';
import type { KeyboardProtocol } from '#protocol/deviceProtocol';
import type { FnLayer, HeldKeys } from '../heldKeys';
import type { FnLayerName } from '../keyLayers';
import { withLightPaused } from '../lightSync';
import { reportSilence, showRunning } from '../requests';
import type { SyncEngine } from '../syncTask';
import { ReadTries } from '../tries';
import { isFnChange, type KeyEdit, waitingEdits } from '../waitingChanges';
import { readFnLayer, readMissingFnLayers } from './keyReads';
import { showFnLayer } from './shownKeys';
import { withChangedKeys } from './waitingKeys';

/** Which Fn layer the record has on show. The keyboard has no current one: its keys and the host's system decide. */
export class FnLayers {
  /** As it was known when it came on show. */
  #shown: FnLayer | undefined;
  #asked: FnLayerName | undefined;
  readonly #reads = new ReadTries();

  constructor(
    private readonly dev: KeyboardProtocol,
    private readonly record: DJ,
    private readonly engine: SyncEngine,
    private readonly held: HeldKeys,
  ) {}

  restart(): void {
    this.#hide();
    this.follow();
  }

  /** To be called before `held` gives up what it knew. */
  takeOver(): void {
    if (this.#hasEdits) this.#shown = this.#held ?? this.#shown;
    else this.#hide();
    this.follow();
  }

  follow(): void {
    this.#reads.clear();
  }

  isOnShow({ Fn按键层, Fn系统 }: PendingKeyChange): boolean {
    return this.#shown?.profile === Fn按键层 && this.#shown.fnSys === Fn系统;
  }

  get isConfirmed(): boolean {
    return this.held.isConfirmed(this.#held);
  }

  /**
   * To be called before a change of the layer on show is written, which builds on nothing that was only stored. What was
   * read is shown, with the waiting changes laid over it.
   */
  async confirm(): Promise<boolean> {
    const { dev, record, held } = this;
    if (!this.#shown) return false;
    if (this.isConfirmed) return true;
    const before = (this.#held ?? this.#shown).configs;
    if (!(await readFnLayer(dev, held, this.#shown))) return false;
    const read = deepClone(this.#held?.configs ?? []);
    // A saved configuration takes the place of the whole layer.
    const isWhole = this.#edits.some(({ type }) => type === 'fn配置修改');
    for (const layer of record.KB改键设置.所有Fn改键信息) {
      if (!isWhole) layer.configs = withChangedKeys(read, before, layer.configs, this.#edits);
    }
    this.#shown = this.#held;
    return true;
  }

  /** Reads a layer of the system on show, unless it is certain. False when that got lost. */
  async complete(profile: number): Promise<boolean> {
    const { dev, record, engine, held } = this;
    const name = { profile, fnSys: record.KB改键设置.当前Fn系统 };
    const isCertain = () => held.isConfirmed(held.fnLayer(name.profile, name.fnSys));
    if (isCertain()) return true;
    const isOnShow = this.#shown?.profile === profile && this.#shown.fnSys === name.fnSys;
    const read = () => (isOnShow ? this.confirm() : readFnLayer(dev, held, name));
    await showRunning(record, 'fn层切换事件', () => withLightPaused(engine.lightSync, record, read));
    return isCertain();
  }

  async bring(): Promise<void> {
    const { record } = this;
    if (this.#hasEdits) return;
    if (this.#held !== this.#shown) this.#hide();
    const { 当前Fn按键层: profile, 当前Fn系统: fnSys } = record.KB改键设置;
    const is = (layer: FnLayerName | undefined) => layer?.profile === profile && layer.fnSys === fnSys;
    if (!is(this.#asked)) this.follow();
    this.#asked = { profile, fnSys };
    if (is(this.#shown) || !record.deviceType.id || !this.#reads.countPass()) return;
    const show = () => this.#show({ profile, fnSys });
    await (this.#reads.hasMissed ? show() : showRunning(record, 'fn层切换事件', show));
  }

  get #edits(): KeyEdit[] {
    return waitingEdits(this.record).filter((change) => isFnChange(change) && this.isOnShow(change));
  }

  get #hasEdits(): boolean {
    return this.#edits.length > 0;
  }

  /** What is known of the layer on show. What another connection has stored was never on show here. */
  get #held(): FnLayer | undefined {
    const layer = this.#shown && this.held.fnLayer(this.#shown.profile, this.#shown.fnSys);
    return this.held.mayShow(layer) ? layer : undefined;
  }

  async #show(layer: FnLayerName): Promise<void> {
    const { dev, record, engine, held } = this;
    const isKnown = () => held.mayShow(held.fnLayer(layer.profile, layer.fnSys));
    if (!isKnown()) {
      this.#hide();
      const isRead = await withLightPaused(engine.lightSync, record, async () => {
        if (!(await readMissingFnLayers(dev, record, held))) return false;
        // The keyboard's own keys also lead to systems that its model isn't known to have a layer for.
        return isKnown() || readFnLayer(dev, held, layer);
      });
      this.#reads.note(isRead);
      if (this.#reads.hasRunOut) reportSilence();
      if (!isRead) return;
    }
    showFnLayer(record, held, layer);
    this.#shown = held.fnLayer(layer.profile, layer.fnSys);
  }

  #hide(): void {
    this.#shown = undefined;
    this.record.KB改键设置.所有Fn改键信息 = [];
  }
}
