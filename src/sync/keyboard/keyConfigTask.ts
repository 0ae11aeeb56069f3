import { errorText } from '#base/errors';
import { Turns } from '#base/turns';
import type { DJ } from '#devices/dj';
import type { PendingKeyChange, VendorEvent } from '#devices/types';
import { travelPrecisions } from '#protocol/common/precision';
import type { KeyboardProtocol } from '#protocol/deviceProtocol';
import { withLightPaused } from '../lightSync';
import { reportRefusal } from '../requests';
import { type DeviceSyncTask, mustWait, type SyncEngine } from '../syncTask';
import { BaseLayers } from './baseLayers';
import { restartAfterCafeReset } from './cafeReset';
import { changeHandlers } from './changes/index';
import { keyWork } from './changes/keyWork';
import { FnLayers } from './fnLayers';
import { HeldKeys } from './heldKeys';
import {
  dropChange,
  dropChanges,
  isFnChange,
  type KeyEdit,
  waitingArrivals,
  waitingEdits,
} from './waitingChanges';

/** Passes on which a change is tried that the keyboard refuses. */
const WRITE_TRIES = 3;

/** Keeps the keys and switch settings of a keyboard, its record and the stored copy in step. */
export class KeyboardKeyConfigSyncTask implements DeviceSyncTask {
  readonly #turns = new Turns();
  readonly #refusals = new Map<PendingKeyChange, number>();
  readonly #held: HeldKeys;
  readonly #baseLayers: BaseLayers;
  readonly #fnLayers: FnLayers;

  constructor(
    private readonly dev: KeyboardProtocol,
    private readonly record: DJ,
    private readonly engine: SyncEngine,
  ) {
    this.#held = new HeldKeys(record, engine.store);
    this.#baseLayers = new BaseLayers(dev, record, engine, this.#held);
    this.#fnLayers = new FnLayers(dev, record, engine, this.#held);
  }

  writeToAppState(): Promise<void> {
    const { dev, record } = this;
    return this.#turns.take(async () => {
      await restartAfterCafeReset(dev, record, this.engine.store);
      this.#held.load();
      this.#baseLayers.restart();
      this.#fnLayers.restart();
      await this.#bringLayers();
      if (record.deviceType.other?.screen?.date) await dev.setOLEDClock?.();
      const precision = await dev.getPrecisionEnum();
      if (precision) record.磁轴.precision = travelPrecisions[precision];
    });
  }

  writeToDevice(): Promise<void> {
    return this.#turns.take(() => this.#pass());
  }

  readonly ___vendorSubscribe = ({ type }: VendorEvent): void => {
    if (type === '麦克风') this.engine.lightSync.changeMicrophone();
    if (type !== '切配置') return;
    this.#turns
      .take(async () => {
        await this.dev.vendorSleep();
        this.#baseLayers.follow();
        await this.#pass();
      })
      .catch((failure) => console.warn(`[Sync] layer switched on the keyboard: ${errorText(failure)}`));
  };

  async #pass(): Promise<void> {
    const { record } = this;
    // It has no keys on show, so there is nothing to wait for.
    if (record.deviceType.isBoot) dropChanges(record);
    if (mustWait(record)) return;
    const edits = waitingEdits(record);
    if (edits.length > 0) {
      this.#held.save(edits);
      await withLightPaused(this.engine.lightSync, record, async () => {
        for (const edit of edits) await this.#carryOut(edit);
      });
    }
    const arrivals = waitingArrivals(record);
    if (arrivals.length > 0) {
      this.#baseLayers.follow();
      this.#fnLayers.follow();
    }
    try {
      await this.#bringLayers();
    } finally {
      for (const arrival of arrivals) dropChange(record, arrival);
      // Pages take the stored copy for the current keyboard's.
      this.#save(arrivals.length > 0);
    }
  }

  #save(isForced = false): void {
    const refused = waitingEdits(this.record).filter((edit) => this.#refusals.has(edit));
    this.#held.save(refused, isForced);
  }

  async #bringLayers(): Promise<void> {
    await this.#baseLayers.bring();
    await this.#fnLayers.bring();
    this.#save();
  }

  async #carryOut(edit: KeyEdit): Promise<void> {
    const refusals = (await this.#write(edit)) ? 0 : (this.#refusals.get(edit) ?? 0) + 1;
    if (refusals > 0 && refusals < WRITE_TRIES) {
      this.#refusals.set(edit, refusals);
      return;
    }
    this.#refusals.delete(edit);
    if (refusals > 0) {
      (isFnChange(edit) ? this.#fnLayers : this.#baseLayers).doubt();
      reportRefusal(this.engine.store);
      // Its page takes a change that is gone for a change that was written.
      this.engine.store.isWriteConfigStarted = false;
    }
    dropChange(this.record, edit);
  }

  async #write(edit: KeyEdit): Promise<boolean> {
    const isFn = isFnChange(edit);
    // Its keys were never there, or have gone with their layer.
    if (!(isFn ? this.#fnLayers : this.#baseLayers).isOnShow(edit)) return true;
    const work = keyWork(this.dev, this.record, this.#held, edit);
    const write = () => changeHandlers[edit.type](work);
    try {
      return await (isFn ? write() : this.#baseLayers.whileOn(edit.按键层, write));
    } catch (failure) {
      console.error(`[Sync] ${edit.type} ${edit.keys.join(' ')}: ${errorText(failure)}`);
      return false;
    }
  }
}
