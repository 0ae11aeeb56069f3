import { errorText } from '#base/errors';
import { Turns } from '#base/turns';
import type { DJ } from '#devices/dj';
import type { VendorEvent, VendorEventWord } from '#devices/types';
import type { KeyboardProtocol } from '#protocol/deviceProtocol';
import { abandonPictureRequests } from '#store/light/requests';
import { withLightPaused } from '../lightSync';
import { type DeviceSyncTask, mustWait, type SyncEngine } from '../syncTask';
import { Calibration } from './calibration';
import { carryPictures } from './lightPictures';
import { LiveTravel } from './liveTravel';
import { type KeyboardSettings, keyboardSettings } from './settings';

/** What a keyboard may have changed when it reports something. */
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

/** Keeps every setting of a keyboard but its keys in step, and carries out what its pages ask for. */
export class KeyboardSettingsSyncTask implements DeviceSyncTask {
  readonly #turns = new Turns();
  readonly #settings: KeyboardSettings;
  readonly #calibration: Calibration;
  readonly #liveTravel: LiveTravel;

  constructor(
    private readonly dev: KeyboardProtocol,
    private readonly record: DJ,
    private readonly engine: SyncEngine,
  ) {
    record.sku.skuCount = dev.skuCount;
    record.sku.skuToText = (sku) => dev.skuToText(sku);
    this.#settings = keyboardSettings(dev, record, engine);
    this.#calibration = new Calibration(dev, record, engine);
    this.#liveTravel = new LiveTravel(dev, record, engine);
  }

  writeToAppState(): Promise<void> {
    return this.#turns.take(async () => {
      for (const setting of Object.values(this.#settings)) await setting.read();
    });
  }

  UpLight(): Promise<void> {
    const { light, sideLight, options, powerSaving } = this.#settings;
    return this.#turns.take(async () => {
      for (const setting of [light, sideLight, options, powerSaving]) await setting.refresh();
    });
  }

  takeOver(): void {
    this.unconfirm();
  }

  unconfirm(): void {
    for (const setting of Object.values(this.#settings)) setting.unconfirm();
  }

  writeToDevice(): Promise<void> {
    return this.#turns.take(async () => {
      const { dev, record, engine } = this;
      // The user waits for a picture behind a lock, so that doesn't wait with the settings.
      if (mustWait(record)) return void abandonPictureRequests(engine.store, record);
      const { light, sideLight, ...others } = this.#settings;
      // A picture is written to the effect that shows it.
      await light.write();
      await sideLight.write();
      await carryPictures(dev, record, engine.store);
      await this.#liveTravel.test.write();
      for (const setting of Object.values(others)) await setting.write();
      await this.#calibration.check();
    });
  }

  abandon(): boolean {
    return [this.#calibration, ...Object.values(this.#settings)].map((part) => part.abandon()).includes(true);
  }

  readonly ___vendorSubscribe = (event: VendorEvent): void => {
    if (event.type === '磁轴行程') this.#liveTravel.show(event);
    const name = reported[event.type];
    if (!name) return;
    this.#turns
      .take(() => this.#refresh(name))
      .catch((failure) => console.warn(`[Sync] ${event.type}: ${errorText(failure)}`));
  };

  async #refresh(name: keyof KeyboardSettings): Promise<void> {
    const { record, engine } = this;
    const refresh = () => this.#settings[name].refresh();
    const isLight = name === 'light' || name === 'sideLight';
    const followsMusic = [record.light, record.sideLight].some(
      ({ lightType }) => lightType === 'LightMusicFollow2',
    );
    await (isLight && followsMusic ? withLightPaused(engine.lightSync, record, refresh) : refresh());
  }
}
