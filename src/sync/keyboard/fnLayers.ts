import type { DJ } from '#devices/dj';
import type { PendingKeyChange } from '#devices/types';
import type { KeyboardProtocol } from '#protocol/deviceProtocol';
import { withLightPaused } from '../lightSync';
import { reportSilence, showRunning } from '../requests';
import type { SyncEngine } from '../syncTask';
import { ReadTries } from '../tries';
import { isFnChange, waitingEdits } from '../waitingChanges';
import type { HeldKeys } from './heldKeys';
import { type FnLayerName, readMissingFnLayers } from './keyReads';
import { showFnLayer } from './shownKeys';

/** Which Fn layer the record has on show. The keyboard has no current one: its keys and the host's system decide. */
export class FnLayers {
  #shown: FnLayerName | undefined;
  #isDoubtful = false;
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
    this.#isDoubtful = false;
    this.follow();
  }

  follow(): void {
    this.#reads.clear();
  }

  doubt(): void {
    this.#isDoubtful = true;
  }

  isOnShow({ Fn按键层, Fn系统 }: PendingKeyChange): boolean {
    return this.#shown?.profile === Fn按键层 && this.#shown.fnSys === Fn系统;
  }

  async bring(): Promise<void> {
    const { record, held } = this;
    if (this.#hasEdits) return;
    if (this.#isDoubtful && this.#shown) {
      held.forgetFn(this.#shown);
      this.restart();
    }
    this.#isDoubtful = false;
    const { 当前Fn按键层: profile, 当前Fn系统: fnSys } = record.KB改键设置;
    const is = (layer: FnLayerName | undefined) => layer?.profile === profile && layer.fnSys === fnSys;
    if (!is(this.#asked)) this.follow();
    this.#asked = { profile, fnSys };
    if (is(this.#shown) || !record.deviceType.id || !this.#reads.isDue()) return;
    await showRunning(record, 'fn层切换事件', () => this.#show({ profile, fnSys }));
  }

  get #hasEdits(): boolean {
    return waitingEdits(this.record).some((change) => isFnChange(change) && this.isOnShow(change));
  }

  async #show(layer: FnLayerName): Promise<void> {
    const { dev, record, engine, held } = this;
    if (!held.fnLayer(layer.profile, layer.fnSys)) {
      this.#hide();
      const isRead = await withLightPaused(engine.lightSync, record, () =>
        readMissingFnLayers(dev, record, held),
      );
      this.#reads.note(isRead);
      if (this.#reads.hasRunOut) reportSilence();
      if (!isRead) return;
    }
    showFnLayer(record, held, layer);
    this.#shown = layer;
  }

  #hide(): void {
    this.#shown = undefined;
    this.record.KB改键设置.所有Fn改键信息 = [];
  }
}
