import { syncNowBus } from '#devices/buses';
import type { DJ } from '#devices/dj';
import type { VendorEvent } from '#devices/types';
import { wordOf } from '#devices/vendorEvents';
import { travelPrecisions } from '#protocol/common/precision';
import type { KeyboardProtocol } from '#protocol/deviceProtocol';
import { finishChange } from '#store/keyData/pendingChanges';
import { selectedKeys } from '#store/magneticSwitches';
import { ChangeWriter } from '../changeWriter';
import { KeyCache } from '../keyCache';
import { hasSwitchSettings } from '../keyLayers';
import { withLightPaused } from '../lightSync';
import {
  abandonChanges,
  isFnChange,
  type KeyEdit,
  pendingDeviceSwitches,
  pendingEdits,
} from '../pendingEdits';
import { runRequest } from '../requests';
import { ReadBackoff } from '../retries';
import { type DeviceSyncTask, isWriteBlocked, type SyncContext } from '../syncTask';
import { BaseLayers } from './baseLayers';
import { restartAfterCafeReset } from './cafeReset';
import { changeHandlers } from './changes/index';
import { type KeyWriteJob, keyWriteJob } from './changes/keyWriteJob';
import { FnLayers } from './fnLayers';

/** Whether the keyboard has to be on the change's layer: commands for switch settings always use the current one. */
function touchesSwitches(edit: KeyEdit, { record, cache, keys, profile, isRepeat }: KeyWriteJob): boolean {
  if (isFnChange(edit) || !hasSwitchSettings(record)) return false;
  return (
    edit.type !== '改键' || isRepeat || keys.some((key) => cache.modeOf(profile, key)?.option !== 'normal')
  );
}

/** Keeps the keys and switch settings of a keyboard in sync with its record and with the copy in local storage. */
export class KeyboardKeyConfigSyncTask implements DeviceSyncTask {
  readonly #changes: ChangeWriter;
  readonly #cache: KeyCache;
  readonly #baseLayers: BaseLayers;
  readonly #fnLayers: FnLayers;
  readonly #preparations = new ReadBackoff();
  /** Changes whose retries have all failed. They may be half written, so their layers have to be read again. */
  #givenUp: KeyEdit[] = [];

  constructor(
    private readonly dev: KeyboardProtocol,
    private readonly record: DJ,
    private readonly context: SyncContext,
  ) {
    this.#cache = new KeyCache(record, context.store);
    this.#baseLayers = new BaseLayers(dev, record, context, this.#cache);
    this.#fnLayers = new FnLayers(dev, record, context, this.#cache);
    this.#changes = new ChangeWriter(record, {
      write: (edit, isRepeat) => this.#write(edit, isRepeat),
      noteGivenUp: (edit) => void this.#givenUp.push(edit),
    });
  }

  async writeToAppState(): Promise<void> {
    const { dev, record } = this;
    await restartAfterCafeReset(dev, record, this.context.store);
    this.#cache.load();
    this.#givenUp = [];
    this.#baseLayers.restart();
    this.#fnLayers.restart();
    await this.#bringLayers();
    if (record.deviceType.other?.screen?.date) await dev.setOLEDClock();
    const precision = await dev.getPrecisionEnum();
    if (precision) record.磁轴.precision = travelPrecisions[precision];
  }

  invalidate(): void {
    this.#baseLayers.invalidate();
    this.#fnLayers.invalidate();
    this.#cache.invalidate();
  }

  markStale(): void {
    this.#baseLayers.keepShown();
    this.#cache.markStale();
  }

  readonly ___vendorSubscribe = (event: VendorEvent): void => {
    if (event.uniqueKey !== this.dev.UNIQUE_KEY) return;
    // Drop the cached switch settings after a reset: pending changes are written next, and must not rely on them.
    if (event.type === '开始' && wordOf(event) === '重置') this.#cache.forgetModes();
    if (event.type === '麦克风') this.context.lightSync.changeMicrophone();
    if (event.type !== '切配置' || this.#baseLayers.isEcho(event)) return;
    this.#baseLayers.follow();
    syncNowBus.next();
  };

  abandon(): boolean {
    return this.#baseLayers.abandon();
  }

  async writeToDevice(): Promise<void> {
    const { record } = this;
    // Drop the changes: they can't be written in the boot loader, and would lock the window.
    if (record.deviceType.isBoot) abandonChanges(record);
    if (isWriteBlocked(record)) return;
    if (pendingEdits(record).length > 0) {
      await withLightPaused(this.context.lightSync, record, () => {
        this.#save();
        return this.#changes.writeAll();
      });
    }
    const arrivals = pendingDeviceSwitches(record);
    if (arrivals.length > 0) {
      this.#baseLayers.follow();
      this.#fnLayers.follow();
    }
    try {
      await this.#bringLayers();
    } finally {
      for (const arrival of arrivals) finishChange(record, arrival, true);
      // Always save if the keyboard has become the current one: pages read the stored copy of the current device.
      this.#save(arrivals.length > 0);
    }
    const { layerReadRequest } = record;
    await runRequest(layerReadRequest, '事件', async () => {
      const layers = layerReadRequest.isFn ? this.#fnLayers : this.#baseLayers;
      layerReadRequest.isCertain = await layers.complete(layerReadRequest.profile);
      this.#save();
    });
    await this.#prepare();
  }

  /** Reads the layer as soon as the user selects a key, because it has to be fresh before a change is written. */
  async #prepare(): Promise<void> {
    const { record } = this;
    const { store, lightSync } = this.context;
    if (store.getCurrentDevice() !== record || selectedKeys(store).length === 0) return;
    const layers = store.isFnLayer ? this.#fnLayers : this.#baseLayers;
    if (layers.isFresh) return;
    await this.#preparations.ask(async () => {
      const isRead = await withLightPaused(lightSync, record, () => layers.ensureFresh());
      this.#save();
      return isRead;
    });
  }

  #save(isForced = false): void {
    this.#cache.save([...pendingEdits(this.record), ...this.#givenUp], isForced);
  }

  async #bringLayers(): Promise<void> {
    // Read the layers of failed changes again once no changes are pending: by radio, the read takes ten seconds.
    if (pendingEdits(this.record).length === 0) {
      for (const edit of this.#givenUp.splice(0)) this.#cache.forget(edit);
    }
    await this.#baseLayers.bring();
    await this.#fnLayers.bring();
    this.#save();
  }

  async #write(edit: KeyEdit, isRepeat: boolean): Promise<boolean> {
    const layers = this.#layersOf(edit);
    // Reject changes of a layer that is no longer displayed: its keys are no longer in the record.
    if (!layers.isOnShow(edit) || !(await layers.ensureFresh())) return false;
    const job = keyWriteJob(this.dev, this.record, this.#cache, edit, isRepeat);
    const write = () => changeHandlers[edit.type](job);
    return touchesSwitches(edit, job) ? this.#baseLayers.whileOn(job.profile, write) : write();
  }

  #layersOf(edit: KeyEdit): BaseLayers | FnLayers {
    return isFnChange(edit) ? this.#fnLayers : this.#baseLayers;
  }
}
