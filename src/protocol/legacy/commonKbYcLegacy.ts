import type { Ask } from '#devices/switchWatch';
import type { LightSetting, LightTypeName } from '#devices/types';
import { hidToMatrix, type KeyMatrix, type PackedKeyCode } from '#keys/actionCodes';
import type { KeyConfig } from '#keys/keyConfigs';
import { type FamilyUpgrades, familyUpgrades } from '../boot/familyUpgrades';
import { toByte, toWord } from '../common/bytes';
import { KeyboardLightZones, keyLightEffects } from '../common/keyboardLights';
import { toPages } from '../common/pages';
import { findCell, layerOf } from '../common/slotLookup';
import type { DeviceList, KeyboardProtocol, KeyColor } from '../deviceProtocol';
import { LegacyCommand } from './commands';

/** Number of bytes that are sent for a layer: slots 126 and 127 are left out. */
const LAYER = 504;

const RESET_PAUSE = 4000;

/**
 * Keyboards with the older command numbers. They have one Fn layer for all systems, and one light picture. Subclasses
 * supply the factory layers: only boot loaders use this class directly.
 */
export class CommonKbYcLegacy extends KeyboardLightZones implements KeyboardProtocol {
  protected override readonly upgrades: FamilyUpgrades = familyUpgrades.legacy;

  override defaultVendorSleepTime = 500;
  /** Public API, unused here. Stays false for YC500 keyboards, although they can write single keys. */
  readonly canControlSingleKey = false;

  defaultMatrix: KeyMatrix = [];
  defaultFnMatrix: KeyMatrix = [];
  defaultFnMacMatrix: KeyMatrix = [];

  MAXSPEED = 5;
  DAZZLE = 6;
  NORMAL = 7;
  COMMONCOLOR: Readonly<Record<number, number>> = [
    0xff0000, 0x00ff00, 0x0000ff, 0xff5000, 0xff00ff, 0xffff00, 0xffffff,
  ];
  LightList: Readonly<Record<number, LightTypeName>> = keyLightEffects;
  /** Public API, unused here: the commands use `LightList`, to which YC500 keyboards add an effect. */
  LIGHTLIST = keyLightEffects;
  protected readonly lightPause: number = this.defaultVendorSleepTime;

  protected readonly macroCommands: { set: number; get: number } = {
    set: LegacyCommand.FEA_CMD_SET_MACRO,
    get: LegacyCommand.FEA_CMD_GET_MACRO,
  };

  getUSBVersion(): Promise<number | undefined> {
    return this.readVersion(LegacyCommand.FEA_CMD_GET_REV);
  }

  async reset(sendToDevice = true): Promise<boolean | undefined> {
    return sendToDevice && this.sendReset([LegacyCommand.FEA_CMD_SET_RESERT], RESET_PAUSE);
  }

  /** Returns the number of a base layer in commands. */
  protected profileByte(profile: number, _sonProfile: number): number {
    return profile;
  }

  setCurrentProfile(profile = 0): Promise<boolean> {
    return this.sendAndPause([LegacyCommand.FEA_CMD_SET_PROFILE, this.profileByte(profile, 0)]);
  }

  async getCurrentProfile(ask: Ask = this.link.ask): Promise<number | undefined> {
    return (await ask([LegacyCommand.FEA_CMD_GET_PROFILE]))?.[1];
  }

  setDeBounce(value: number): Promise<boolean> {
    return this.set(LegacyCommand.FEA_CMD_SET_DEBOUNCE, 0, toByte(value));
  }

  async getDeBounce(): Promise<number | undefined> {
    return (await this.ask([LegacyCommand.FEA_CMD_GET_DEBOUNCE]))?.[2];
  }

  async getKbPowerSaveMode(): Promise<boolean | undefined> {
    const reply = await this.ask([LegacyCommand.FEA_CMD_GET_KBOPTION]);
    return reply && Boolean(reply[4]);
  }

  /** Public API, unused here. */
  async getKeyboardOption(): Promise<undefined> {}

  findIndexInDefaultMatrix(code: PackedKeyCode, index = 0): number | undefined {
    return findCell(this.defaultMatrix, hidToMatrix(code), index);
  }

  /** Returns the factory base layer with the given changes. Also used for Fn layers. */
  configsToMatrix(configs: readonly KeyConfig[]): KeyMatrix {
    return layerOf(this.defaultMatrix, configs, () => true);
  }

  #layerPages(command: LegacyCommand, layer: number, configs: readonly KeyConfig[]): number[][] {
    const bytes = this.configsToMatrix(configs).slice(0, LAYER);
    return toPages(bytes, ({ page }) => [command, layer, ...toWord(LAYER), page]);
  }

  getKeyConfig(profile: number, sonProfile = 0): Promise<DeviceList<KeyConfig>> {
    const layer = this.profileByte(profile, sonProfile);
    return this.readLayer((page) => [LegacyCommand.FEA_CMD_GET_KEYMATRIX, layer, page]);
  }

  async setKeyConfig(configs: readonly KeyConfig[], profile: number, sonProfile = 0): Promise<boolean> {
    const layer = this.profileByte(profile, sonProfile);
    return this.writeLayer(configs, this.#layerPages(LegacyCommand.FEA_CMD_SET_KEYMATRIX, layer, configs));
  }

  getFnKeyConfig(fnLayer: number): Promise<DeviceList<KeyConfig>> {
    return this.readLayer((page) => [LegacyCommand.FEA_CMD_GET_FN, fnLayer, page]);
  }

  async setFnKeyConfig(configs: readonly KeyConfig[], fnLayer: number): Promise<boolean> {
    return this.writeFnLayer(configs, this.#layerPages(LegacyCommand.FEA_CMD_SET_FN, fnLayer, configs));
  }

  setLightSetting(setting: LightSetting): Promise<boolean> {
    return this.writeLight(LegacyCommand.FEA_CMD_SET_LEDPARAM, this.mainLight, setting, this.lightPause);
  }

  getLightSetting(): Promise<LightSetting | undefined> {
    return this.readLight(LegacyCommand.FEA_CMD_GET_LEDPARAM, this.mainLight);
  }

  setLightPic(colors: readonly KeyColor[]): Promise<boolean> {
    const image = this.colourImage(colors);
    const announced = toWord(image.length - (image.length % 64));
    return this.setPages(
      toPages(image, ({ page }) => [LegacyCommand.FEA_CMD_SET_USERPIC, 0, ...announced, page]),
    );
  }

  getLightPic(): Promise<DeviceList<KeyColor>> {
    return this.readPicture((page) => [LegacyCommand.FEA_CMD_GET_USERPIC, 0, page]);
  }
}
