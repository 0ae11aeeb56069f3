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

export type OptionalOperation = Exclude<keyof KeyboardDefaults, keyof KeyboardScreenSession | 'offers'>;

/**
 * Operations that some keyboard families lack. These defaults return immediately, without sending anything. Families
 * override the operations that their firmware supports.
 */
export abstract class KeyboardDefaults extends KeyboardScreenSession {
  readonly type = 'keyboard';

  /** Number of editions (colours) in which the model is sold, and the name of each, counted from 1. */
  skuCount = 0;
  skuToText: (sku: number) => string = () => '';

  /**
   * Whether the family has the operation. If not, its result is a fixed default: don't take it for a reply or a
   * failure.
   */
  offers(operation: OptionalOperation): boolean {
    return this[operation] !== KeyboardDefaults.prototype[operation];
  }

  async getDongleUSBVersion(): Promise<number | undefined> {
    return undefined;
  }
  async getDongleRFVersion(): Promise<number | undefined> {
    return undefined;
  }
  /** Returns 1 if the keyboard has reset itself for the next guest of an internet café (网吧, wangba). */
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

  /** With `save` false, the change is lost when the keyboard is switched off, unless a later write saves it. */
  async setKeyConfigSimple(
    _config: KeyConfig,
    _profile: number,
    _sonProfile?: number,
    _save?: boolean,
  ): Promise<boolean> {
    return false;
  }
  /**
   * Returns the key's new config. To restore the factory action, pass a "combo" whose `skey`, `key` and `key2` all
   * equal `original`: the result is then that action.
   */
  async setFnKeyConfigSimple(
    _config: KeyConfig,
    _fnLayer: number,
    _fnSystem: string,
  ): Promise<KeyConfig | undefined> {
    return undefined;
  }

  async getMultiMagnetismInfo(): Promise<DeviceList<MagnetismMode> | undefined> {
    return undefined;
  }
  /** With `isWhole`, also writes settings that haven't changed since the last read or write. */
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
  /** Public API, unused here. */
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
  /** Number of travel units per millimetre in the firmware. */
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
