import type { DJ } from '#devices/dj';
import type { PendingKeyChange } from '#devices/types';
import type { KeyboardProtocol } from '#protocol/deviceProtocol';
import { withLightPaused } from '../lightSync';
import { showRunning } from '../requests';
import type { SyncEngine } from '../syncTask';
import type { HeldKeys } from './heldKeys';
import { type FnLayerName, fnLayerNames, READ_TRIES, readFnLayer } from './keyReads';
import { showFnLayer } from './shownKeys';
import { isFnChange, waitingEdits } from './waitingChanges';

/** Which Fn layer the record has on show. The keyboard has no current one: its keys and the host's system decide. */
export class FnLayers {
  #shown: FnLayerName | undefined;
  #isDoubtful = false;
  #asked: FnLayerName | undefined;
  #readsLeft = READ_TRIES;

  constructor(
    private readonly dev: KeyboardProtocol,
    private readonly record: DJ,
    private readonly engine: SyncEngine,
    private readonly held: HeldKeys,
  ) {}

  restart(): void {
    this.#shown = undefined;
    this.#isDoubtful = false;
    this.follow();
  }

  follow(): void {
    this.#readsLeft = READ_TRIES;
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
      this.#shown = undefined;
      this.follow();
    }
    this.#isDoubtful = false;
    const { 当前Fn按键层: profile, 当前Fn系统: fnSys } = record.KB改键设置;
    const is = (layer: FnLayerName | undefined) => layer?.profile === profile && layer.fnSys === fnSys;
    if (!is(this.#asked)) this.follow();
    this.#asked = { profile, fnSys };
    if (is(this.#shown) || this.#readsLeft === 0 || !record.deviceType.id) return;
    await showRunning(record, 'fn层切换事件', () => this.#show({ profile, fnSys }));
  }

  get #hasEdits(): boolean {
    return waitingEdits(this.record).some((change) => isFnChange(change) && this.isOnShow(change));
  }

  async #show(layer: FnLayerName): Promise<void> {
    const { record, held } = this;
    if (!held.fnLayer(layer.profile, layer.fnSys)) {
      this.#shown = undefined;
      record.KB改键设置.所有Fn改键信息 = [];
      this.#readsLeft--;
      if (!(await withLightPaused(this.engine.lightSync, record, () => this.#read()))) return;
    }
    showFnLayer(record, held, layer);
    this.#shown = layer;
    this.#readsLeft = READ_TRIES;
  }

  /** Every layer that isn't known yet. False when one of them got lost. */
  async #read(): Promise<boolean> {
    for (const name of fnLayerNames(this.record)) {
      if (this.held.fnLayer(name.profile, name.fnSys)) continue;
      const layer = await readFnLayer(this.dev, name);
      if (!layer) return false;
      this.held.add({ fnConfigs: [layer] });
    }
    return true;
  }
}
