/*
 * Puts full reads, partial refreshes and write passes for a keyboard's settings into one queue, so
 * that they take turns on the device. A write pass starts with the lights and ends with the
 * calibration check. When the keyboard reports a change, the matching setting is asked for again
 * in that queue instead of being taken from the report, while travel reports go straight to the
 * live display. Marking settings stale and abandoning changes bypass the queue.
 */
import { errorText } from '#base/errors';
import { SerialQueue } from '#base/serialQueue';
import type { DJ } from '#devices/dj';
import type { VendorEvent, VendorEventWord } from '#devices/types';
import type { KeyboardProtocol } from '#protocol/deviceProtocol';
import { abandonPictureRequests } from '#store/light/requests';
import { withLightPaused } from '../lightSync';
import { type DeviceSyncTask, isWriteBlocked, type SyncContext } from '../syncTask';
import { Calibration } from './calibration';
import { carryPictures } from './lightPictures';
import { LiveTravel } from './liveTravel';
import { type KeyboardSettings, keyboardSettings } from './settings';

/** Settings to read again after each kind of report from a keyboard. */
const reported: Readonly<Partial<Record<VendorEventWord, keyof KeyboardSettings>>> = {
  切换回报率: 'reportRate',
  切灯效: 'light',
  切侧灯效: 'sideLight',
  切fn配置: 'options',
  切MAC: 'options',
  切WIN: 'options',
  省电模式: 'powerSaving',
  常规模式: 'powerSaving',
  切换磁轴模式: 'magnetismMode',
};

/** Syncs all settings of a keyboard except its keys, and runs light pictures, travel test and calibration. */
export class KeyboardSettingsSyncTask implements DeviceSyncTask {
  readonly #queue = new SerialQueue();
  readonly #settings: KeyboardSettings;
  readonly #calibration: Calibration;
  readonly #liveTravel: LiveTravel;

  constructor(
    private readonly dev: KeyboardProtocol,
    private readonly record: DJ,
    private readonly context: SyncContext,
  ) {
    record.sku.skuCount = dev.skuCount;
    record.sku.skuToText = (sku) => dev.skuToText(sku);
    this.#settings = keyboardSettings(dev, record, context);
    this.#calibration = new Calibration(dev, record, context);
    this.#liveTravel = new LiveTravel(dev, record, context);
  }

  writeToAppState(): Promise<void> {
    return this.#queue.run(async () => {
      for (const setting of Object.values(this.#settings)) await setting.read();
    });
  }

  UpLight(): Promise<void> {
    const { light, sideLight, options, powerSaving } = this.#settings;
    return this.#queue.run(async () => {
      for (const setting of [light, sideLight, options, powerSaving]) await setting.refresh();
    });
  }

  invalidate(): void {
    this.markStale();
  }

  markStale(): void {
    for (const setting of Object.values(this.#settings)) setting.markStale();
  }

  writeToDevice(): Promise<void> {
    return this.#queue.run(async () => {
      const { dev, record, context } = this;
      // Fail requests for light pictures instead of postponing them, because the window is locked until they end.
      if (isWriteBlocked(record)) return void abandonPictureRequests(context.store, record);
      // The lights are taken out here so that the loop over the others doesn't write them a second
      // time.
      const { light, sideLight, ...others } = this.#settings;
      // Write the lights first: they select the effect that shows the picture.
      await light.write();
      await sideLight.write();
      await carryPictures(dev, record, context.store);
      await this.#liveTravel.test.write();
      for (const setting of Object.values(others)) await setting.write();
      await this.#calibration.check();
    });
  }

  /**
   * Calls every part before looking for a true: with some() in place of map(), the first part that
   * returns true would keep the rest from being abandoned.
   */
  abandon(): boolean {
    return [this.#calibration, ...Object.values(this.#settings)].map((part) => part.abandon()).includes(true);
  }

  /**
   * An arrow function in a field keeps its this when it is handed over as a callback. Travel
   * reports have no entry in the table above, so they end at the check for a name and queue
   * nothing.
   */
  readonly ___vendorSubscribe = (event: VendorEvent): void => {
    if (event.type === '磁轴行程') this.#liveTravel.show(event);
    const name = reported[event.type];
    if (!name) return;
    // Nothing awaits this run, so a failure is caught here and becomes a warning.
    this.#queue
      .run(() => this.#refresh(name))
      .catch((failure) => console.warn(`[Sync] ${event.type}: ${errorText(failure)}`));
  };

  async #refresh(name: keyof KeyboardSettings): Promise<void> {
    const { record, context } = this;
    const refresh = () => this.#settings[name].refresh();
    const isLight = name === 'light' || name === 'sideLight';
    // Either light counts: with LightMusicFollow2 on the main light, a report of 切侧灯效 refreshes
    // the side light under a pause, too, while 切换回报率 refreshes the report rate without one.
    const followsMusic = [record.light, record.sideLight].some(
      ({ lightType }) => lightType === 'LightMusicFollow2',
    );
    await (isLight && followsMusic ? withLightPaused(context.lightSync, record, refresh) : refresh());
  }
}
