import { syncNowBus } from '#devices/buses';
import { WangBaResetMice } from '#devices/catalogue';
import type { DJ } from '#devices/dj';
import type { VendorEvent, VendorEventWord } from '#devices/types';
import { wordOf } from '#devices/vendorEvents';
import type { MousePan1080Protocol, MouseProtocol } from '#protocol/deviceProtocol';
import { finishChange } from '#store/keyData/pendingChanges';
import { ChangeWriter } from '../changeWriter';
import { forgetStoredKeys } from '../keyCache';
import { isOvertaken } from '../modelUse';
import { abandonChanges, pendingDeviceSwitches, pendingEdits } from '../pendingEdits';
import { notifyReadFailed, runRequest, runWithStatus } from '../requests';
import { ReadBackoff } from '../retries';
import { field, SyncedSetting } from '../syncedSetting';
import { type DeviceSyncTask, isWriteBlocked, type SyncContext } from '../syncTask';
import { ButtonWrites } from './buttonWrites';
import { ch585Family } from './ch585Family';
import { DpiStages } from './dpiStages';
import type { Mouse, MouseFamily } from './family';
import { LayerCache } from './layerCache';
import { pan1080Family } from './pan1080Family';
import { RecoilTables } from './recoilTables';

/** Reports of changes made with the mouse's own buttons: DPI stage, report rate, profile, light effect and reset. */
const changingWords: readonly VendorEventWord[] = ['切换DPI', '切换回报率', '切配置', '切灯效', '重置'];

/** Keeps a mouse in sync with its record and the stored copy. Changes that it reports are read in the next pass. */
abstract class MouseTask implements DeviceSyncTask {
  readonly #profile: SyncedSetting<number>;
  readonly #dpi: DpiStages;
  readonly #layers: LayerCache;
  readonly #changes: ChangeWriter;
  readonly #recoil: RecoilTables;
  readonly #layerBackoff = new ReadBackoff(notifyReadFailed);
  /** Profile whose DPI stages and report rate the record contains. */
  #shown: number | undefined;
  #reported = new Set<VendorEventWord>();
  /** Time from which a wireless mouse reports the profile selected with its own key, by `performance.now()`. */
  #settledAt = 0;

  constructor(
    private readonly dev: Mouse,
    private readonly family: MouseFamily,
    private readonly record: DJ,
    private readonly context: SyncContext,
  ) {
    const { askProfile: ask, sendProfile: send, keepsLightSync } = family;
    const inRecord = field(() => record.KB改键设置, '当前按键层');
    this.#profile = new SyncedSetting<number>({ ...inRecord, ask, send, keepsLightSync }, record, context);
    this.#dpi = new DpiStages(family, record, context);
    this.#layers = new LayerCache(dev, family, record, context.store);
    this.#changes = new ChangeWriter(record, new ButtonWrites(dev, record, this.#layers));
    this.#recoil = new RecoilTables(dev, record, context.store);
  }

  async writeToAppState(): Promise<void> {
    await this.#noticeCafeReset();
    this.family.block.forget();
    for (const setting of [this.#profile, ...this.family.settings]) await setting.read();
    this.#shown = this.#profile.cached;
    await this.#dpi.show(this.#shown);
    await this.#restartStoredCopies();
    await this.#bringLayers(true);
  }

  markStale(): void {
    this.family.block.forget();
    for (const setting of this.#settings) setting.markStale();
    this.#layers.markStale();
    this.#recoil.markStale();
  }

  invalidate(): void {
    this.markStale();
    // Clear this: otherwise a different profile would count as a switch, after which the cached report rate is written.
    this.#shown = undefined;
    this.#layers.invalidate();
    this.#layerBackoff.clear();
    this.#recoil.invalidate();
  }

  async writeToDevice(): Promise<void> {
    const { record, family } = this;
    if (record.deviceType.isBoot) abandonChanges(record);
    if (isWriteBlocked(record)) return;
    const arrivals = pendingDeviceSwitches(record);
    const reported = this.#reported;
    this.#reported = new Set();
    const hasNews = reported.size > 0 || arrivals.length > 0;
    if (hasNews || isOvertaken(record)) family.block.forget();
    else family.block.startPass();
    try {
      if (reported.has('切配置')) await this.#awaitStages();
      // Read the DPI stages before writing changes: otherwise a stage selected on the mouse would be undone.
      if (hasNews) await this.#dpi.setting.refresh();
      await this.#writeChanges();
      reported.delete('切换DPI');
      const mustRefresh = reported.size > 0 || arrivals.length > 0;
      if (mustRefresh) this.#profile.markStale();
      // Update the profile first: otherwise pages would show the new profile's settings under the old profile's name.
      await this.#bringProfile();
      if (mustRefresh) {
        for (const setting of family.settings) await setting.refresh();
        this.#layerBackoff.clear();
      }
      await this.#bringLayers();
      await runRequest(record.layerReadRequest, '事件', () =>
        this.#layers.complete(record.layerReadRequest.profile),
      );
    } finally {
      for (const arrival of arrivals) finishChange(record, arrival, true);
      // Save now: the mouse has become the current one, and pages read the stored copy of the current device.
      if (arrivals.length > 0) this.#layers.save();
    }
  }

  readonly ___vendorSubscribe = (event: VendorEvent): void => {
    const word = event.uniqueKey === this.dev.UNIQUE_KEY ? wordOf(event) : undefined;
    if (!word || !changingWords.includes(word)) return;
    // Clear the cached block with the first report of a burst: writing it back would undo the change made on the mouse.
    this.family.block.forget();
    this.#reported.add(word);
    if (word === '切配置' && this.record.deviceType.connect !== 'usb') {
      this.#settledAt = performance.now() + this.family.switchPause;
    }
    if (event.type === word) syncNowBus.next();
  };

  abandon(): boolean {
    return [this.#recoil, ...this.#settings].map((part) => part.abandon()).includes(true);
  }

  noteReset(isCertain: boolean): void {
    this.family.noteReset?.(isCertain);
    if (!isCertain) return;
    this.#layers.forget();
    this.#recoil.abandon();
  }

  get #settings() {
    return [this.#profile, ...this.family.settings, this.#dpi.setting];
  }

  /** Waits after the mouse's own key has switched the profile: the new DPI stages can't be read immediately. */
  async #awaitStages(): Promise<void> {
    const { dev, family, record } = this;
    // Lock the page: changes made now would be written to the old profile.
    record.按键层切换事件 = 'ing_调用中';
    const pause = this.#settledAt - performance.now();
    if (pause > 0) await dev.vendorSleep(pause);
    await family.askProfile();
    await dev.vendorSleep(family.stagesPause);
  }

  async #writeChanges(): Promise<void> {
    for (const setting of [...this.family.settings, this.#dpi.setting]) await setting.write();
    this.#noteRate();
    await this.#recoil.pass();
    // Write the recoil tables before the buttons: otherwise a new recoil button would play the old table.
    if (this.#recoil.isWaiting || pendingEdits(this.record).length === 0) return;
    this.#layers.save();
    await this.#changes.writeAll();
  }

  /** Switches to the profile selected on the page or the mouse, once all changes to the displayed one are written. */
  async #bringProfile(): Promise<void> {
    const { record, family } = this;
    const { reportRate } = family;
    const isReady =
      pendingEdits(record).length === 0 && !reportRate.isChanged && !this.#dpi.setting.isChanged;
    if (isReady) await this.#followProfile();
    // Lock the page while it still shows the old profile's values under the new profile's name.
    record.按键层切换事件 = this.#profile.isChanged ? 'ing_调用中' : 'none_调用结束';
  }

  async #followProfile(): Promise<void> {
    const { record } = this;
    if (!this.#profile.isChanged) await this.#profile.write();
    if (!this.#profile.isChanged && (this.#profile.cached ?? this.#shown) === this.#shown) return;
    const isSwitch = this.#profile.isChanged || this.#shown !== undefined;
    await runWithStatus(record, '按键层切换事件', async () => {
      await this.#profile.write();
      const profile = this.#profile.cached;
      if (profile !== undefined && profile !== this.#shown) await this.#enter(profile, isSwitch);
    });
  }

  async #enter(profile: number, isSwitch: boolean): Promise<void> {
    const { family, record } = this;
    this.#shown = profile;
    await this.#dpi.show(profile);
    if (await this.#noticeCafeReset()) await this.#restartStoredCopies();
    this.#layerBackoff.clear();
    const storedRate = this.#layers.of(profile)?.reportRate;
    if (family.keepsRatePerProfile) await family.reportRate.refresh();
    else if (storedRate && isSwitch) {
      record.其他设置.reportRate = storedRate;
      await family.reportRate.write();
    }
  }

  async #bringLayers(isArrival = false): Promise<void> {
    const layers = this.#layers;
    const missing = layers.missing(this.#shown ?? 0, isArrival);
    if (missing.length > 0) await this.#layerBackoff.ask(() => layers.read(missing));
    layers.recall();
    if (this.#profile.cached === this.#shown) this.#noteRate();
    layers.show();
  }

  #noteRate(): void {
    const layer = this.#shown === undefined ? undefined : this.#layers.of(this.#shown);
    const { cached: reportRate, isChanged } = this.family.reportRate;
    if (layer && reportRate && !isChanged && layer.reportRate !== reportRate) {
      this.#layers.note(layer.profile, { reportRate });
    }
  }

  async #restartStoredCopies(): Promise<void> {
    this.#layers.restart();
    this.#layerBackoff.clear();
    await this.#recoil.restart();
  }

  /** If a mouse for internet cafés has reset itself, as it does for every guest, clears the caches and returns true. */
  async #noticeCafeReset(): Promise<boolean> {
    const { dev, record } = this;
    const isAsked =
      dev.type === 'mousePan1080' &&
      record.读取设备状态事件 !== 'ing_调用中' &&
      WangBaResetMice.some(({ id }) => id === record.deviceType.id);
    // Don't count a missing reply as a reset: that would delete the stored macro events, which can't be read.
    const wasReset = isAsked && (await dev.getWangBaReset()) === 1;
    if (wasReset) {
      forgetStoredKeys(this.context.store, record);
      this.noteReset(true);
    }
    return wasReset;
  }
}

export class MouseSyncTask extends MouseTask {
  constructor(dev: MouseProtocol, record: DJ, context: SyncContext) {
    super(dev, ch585Family(dev, record, context), record, context);
  }
}

export class MouseOptionBlockSyncTask extends MouseTask {
  constructor(dev: MousePan1080Protocol, record: DJ, context: SyncContext) {
    super(dev, pan1080Family(dev, record, context), record, context);
  }
}
