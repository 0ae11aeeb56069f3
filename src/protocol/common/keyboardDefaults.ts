import type { PrecisionCode } from '#devices/deviceConstants';
import type { KeyboardMagnetismMode } from '#devices/dj';
import type { LightSetting, OldKeyboardOption, SleepTimes } from '#devices/types';
import type { KeyConfig } from '#keys/keyConfigs';
import type { MagnetismMode } from '#keys/magnetism';
import type {
  CalibrationCallback,
  DeviceList,
  KeyboardOption,
  KeyColorFrame,
  Progress,
  SyncColorGrid,
} from '../deviceProtocol';
import { KeyboardScreenSession } from '../screen/screenSession';

/** The name of an operation that not every family of keyboards has. */
export type OptionalOperation = Exclude<keyof KeyboardDefaults, keyof KeyboardScreenSession | 'offers'>;

/**
 * The operations that only some families of keyboards have, with the answers of those that don't: at once and without
 * traffic. A family overrides what its firmware knows.
 */
export abstract class KeyboardDefaults extends KeyboardScreenSession {
  readonly type = 'keyboard';

  /** Editions of the model and their names. */
  skuCount = 0;
  skuToText: (sku: number) => string = () => '';

  /** False where the family lacks the operation: its fixed answer is neither a lost reply nor a refusal. */
  offers(operation: OptionalOperation): boolean {
    return this[operation] !== KeyboardDefaults.prototype[operation];
  }

  async getDongleUSBVersion(): Promise<number | undefined> {
    return undefined;
  }
  async getDongleRFVersion(): Promise<number | undefined> {
    return undefined;
  }
  /** 1 after the keyboard reset itself for the next guest of an internet café. */
  async getWangBaReset(): Promise<number | undefined> {
    return undefined;
  }

  async setSleepTime(_times: SleepTimes): Promise<boolean> {
    return false;
  }
  async getSleepTime(): Promise<SleepTimes | undefined> {
    return { time_bt: 120, time_24: 120, deepTime_bt: 1680, deepTime_24: 1680 };
  }
  async setReportRate(_hertz: number): Promise<boolean> {
    return false;
  }
  async getReportRate(): Promise<number | undefined> {
    return undefined;
  }
  async setKBOption(_option: KeyboardOption): Promise<boolean> {
    return false;
  }
  async getKBOption(): Promise<KeyboardOption | undefined> {
    return undefined;
  }
  async setOldKBOption(_profile: number, _option: OldKeyboardOption): Promise<boolean> {
    return false;
  }
  async getOldKBOption(_profile: number): Promise<OldKeyboardOption | undefined> {
    return undefined;
  }
  async setAutoOsen(_on: boolean): Promise<boolean> {
    return false;
  }
  async getAutoOsen(): Promise<boolean | undefined> {
    return false;
  }
  async setKbPowerSaveMode(_on: boolean): Promise<boolean> {
    return false;
  }
  async setSku(_sku: number): Promise<boolean> {
    return false;
  }
  async getSku(): Promise<number | undefined> {
    return 0;
  }

  /** `save` false keeps the change in the keyboard's memory until a later write saves it. */
  async setKeyConfigSimple(
    _config: KeyConfig,
    _profile: number,
    _sonProfile?: number,
    _save?: boolean,
  ): Promise<boolean> {
    return false;
  }
  /**
   * Answers the config the keyboard now holds. A "combo" whose `original`, `skey`, `key` and `key2` are all the
   * key's own code asks for the slot's factory Fn action, and that action is the answer.
   */
  async setFnKeyConfigSimple(
    _config: KeyConfig,
    _fnLayer: number,
    _fnSystem: string,
  ): Promise<KeyConfig | undefined> {
    return undefined;
  }

  /** Nothing on families without magnetic switches. */
  async getMultiMagnetismInfo(): Promise<DeviceList<MagnetismMode> | undefined> {
    return undefined;
  }
  /** Writes what differs from what the keyboard seems to have, or else all of it. */
  async setMultiMagnetismInfo(_modes: readonly MagnetismMode[], _isWhole?: boolean): Promise<boolean> {
    return false;
  }
  async setMagnetismInfoSimple(_mode: MagnetismMode, _previous?: MagnetismMode): Promise<boolean> {
    return false;
  }
  async setSnapKeySimple(_mode: MagnetismMode, _partner?: MagnetismMode): Promise<boolean> {
    return false;
  }
  async setKeyMagnetismReport(_on: boolean): Promise<boolean> {
    return false;
  }
  async setJiaoZhunKaiGuan(_on: boolean, _callback?: CalibrationCallback): Promise<boolean> {
    return false;
  }
  /** Nothing in the application calls it. */
  async getJiaoZhunXinXiLoop(_on: boolean, _callback?: CalibrationCallback): Promise<void> {}
  async setKeyMagnetismMode(_mode: string): Promise<boolean> {
    return false;
  }
  async getKeyMagnetismMode(): Promise<KeyboardMagnetismMode | undefined> {
    return undefined;
  }
  async getPrecisionEnum(): Promise<PrecisionCode | undefined> {
    return undefined;
  }
  /** Firmware units of travel in one millimetre. */
  get磁轴行程步进倍数(): number {
    return 0;
  }
  get支持顶部死区(): boolean {
    return false;
  }

  async setSideLightSetting(_setting: LightSetting): Promise<boolean> {
    return false;
  }
  async getSideLightSetting(): Promise<LightSetting | undefined> {
    return undefined;
  }
  async setUserGifStart(): Promise<boolean> {
    return false;
  }
  async setUserGif(_frame: KeyColorFrame, _progress?: Progress): Promise<boolean> {
    return false;
  }
  async supportsLightSync(): Promise<boolean | undefined> {
    return false;
  }
  async sendSyncColor(_grid: SyncColorGrid): Promise<void> {}
}
