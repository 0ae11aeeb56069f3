import { sleep } from '#base/waiting';
import { encodeSwitchType } from '#devices/switches';
import type { Ask } from '#devices/switchWatch';
import type { LightSetting, LightTypeName } from '#devices/types';
import type { KeyMatrix, PackedKeyCode } from '#keys/actionCodes';
import type { KeyConfig } from '#keys/keyConfigs';
import type { MagnetismMode } from '#keys/magnetism';
import { type FamilyUpgrades, familyUpgrades } from '../boot/familyUpgrades';
import { flag, toWord, wordsOf } from '../common/bytes';
import { keyLightEffects, rainbowPalette } from '../common/keyboardLights';
import { factoryFnLayer } from '../common/keyMatrix';
import { MagneticSwitches } from '../common/magneticSwitches';
import { type MagnetismPart, MagnetismOp as Op } from '../common/magnetism';
import { deviceList, PAGE, sendAll, toPages } from '../common/pages';
import { findSlot, layerOf } from '../common/slotLookup';
import {
  changedValues,
  holdTimeTable,
  modeTable,
  pairValues,
  partnerPart,
  partnerTable,
  placeModes,
  type SwitchFormat,
  switchTypeTable,
  type TravelScale,
  topDeadZoneParts,
  travelParts,
  triggerFlagPart,
} from '../common/switchCodec';
import { UnknownKeys } from '../common/unknownKeys';
import type {
  CalibrationCallback,
  DeviceList,
  KeyboardProtocol,
  KeyColor,
  KeyColorFrame,
  Progress,
  SyncColorGrid,
} from '../deviceProtocol';
import { commonScreen } from '../screen/traits';
import { ALL_SLOTS, Command } from './commands';
import { smallBoard } from './factoryLayers';
import { KeyboardFacts, systemCode } from './facts';
import { type SideLightModes, sideLightCodec } from './sideLight';

const scaleOf = (unitsPerMillimetre: number): TravelScale => ({
  bytes: 2,
  toUnits: (millimetres) => millimetres * unitsPerMillimetre,
  toMillimetres: (units) => units / unitsPerMillimetre,
});

/** Length of a picture in bytes: three for each slot, except for the last two slots, which have no colour. */
const PICTURE_BYTES = 378;

/**
 * Base class of most keyboard models. Profiles supply the factory layers and light constants, and related families
 * override single operations.
 */
export class CommonKbVd5088 extends KeyboardFacts implements KeyboardProtocol {
  protected override readonly upgrades: FamilyUpgrades = familyUpgrades.vd5088;
  protected override readonly screen = commonScreen;

  /** Factory layers. `defaultMatrix`, the base layer, also determines the slot of each physical key. */
  defaultMatrix: KeyMatrix = smallBoard;
  defaultFnMatrix: KeyMatrix = smallBoard;
  defaultFnMacMatrix: KeyMatrix = smallBoard;
  defaultFnIosMatrix: KeyMatrix = smallBoard;

  protected readonly macroCommands = { set: Command.FEA_CMD_SET_MACRO, get: Command.FEA_CMD_GET_MACRO };

  /** Public API, unused here. */
  readonly canControlSingleKey = true;
  /** Public API, unused here. */
  readonly isMagnetism = this.deviceType.type === 'keyboard' && this.deviceType.magnetism === true;

  /** Whether users can replace the switches. The keyboard then stores the switch type of each key. */
  readonly 支持更换轴体 =
    this.deviceType.type === 'keyboard' && this.deviceType.other?.isSwitchReplaceable === true;

  readonly #switches: MagneticSwitches = new MagneticSwitches({
    ...this.link,
    matrix: () => this.defaultMatrix,
    readTravels: async () =>
      wordsOf((await this.#switches.readTable(Op.按键按压行程数值, 4, { wait: 1, readWait: 1 })).bytes),
  });
  readonly #unknownKeys = new UnknownKeys(this.#switches);

  #nextColours: SyncColorGrid | undefined;
  #colours: Promise<void> | undefined;

  sideLightModes: SideLightModes | undefined;

  MAXSPEED = 4;
  DAZZLE = 8;
  NORMAL = 7;
  COMMONCOLOR: Readonly<Record<number, number>> = rainbowPalette;
  LightList: Readonly<Record<number, LightTypeName>> = { ...keyLightEffects, 25: 'LightUserColor' };

  findIndexInDefaultMatrix(code: PackedKeyCode, index = 0): number | undefined {
    return findSlot(this.defaultMatrix, code, index);
  }

  getKeyConfig(profile: number, sonProfile: number): Promise<DeviceList<KeyConfig>> {
    return this.readLayer((page) => [Command.FEA_CMD_GET_KEYMATRIX, profile, ALL_SLOTS, page, sonProfile]);
  }

  getFnKeyConfig(fnLayer: number, fnSystem: string): Promise<DeviceList<KeyConfig>> {
    return this.readLayer((page) => [Command.FEA_CMD_GET_FN, systemCode(fnSystem), fnLayer, ALL_SLOTS, page]);
  }

  async setKeyConfig(configs: readonly KeyConfig[], profile: number, sonProfile: number): Promise<boolean> {
    const pages = toPages(layerOf(this.defaultMatrix, configs), ({ page, length, last }) => [
      Command.FEA_CMD_SET_KEYMATRIX,
      profile,
      ALL_SLOTS,
      page,
      length,
      flag(last),
      sonProfile,
    ]);
    return this.writeLayer(configs, pages);
  }

  override setKeyConfigSimple(
    config: KeyConfig,
    profile: number,
    sonProfile = 0,
    save = true,
  ): Promise<boolean> {
    const command = Command.FEA_CMD_SET_KEYMATRIX;
    return this.writeKey(config, (slot) => [command, profile, slot, 0, 0, flag(save), sonProfile]);
  }

  async setFnKeyConfig(configs: readonly KeyConfig[], fnLayer: number, fnSystem: string): Promise<boolean> {
    const system = systemCode(fnSystem);
    const pages = toPages(layerOf(this.defaultMatrix, configs), ({ page, last }) => [
      Command.FEA_CMD_SET_FN,
      system,
      fnLayer,
      ALL_SLOTS,
      page,
      // The last page is sent with a length of 0, but the keyboard still uses its 8 bytes.
      last ? 0 : PAGE,
      flag(last),
    ]);
    return this.writeFnLayer(configs, pages);
  }

  override setFnKeyConfigSimple(
    config: KeyConfig,
    fnLayer: number,
    fnSystem: string,
  ): Promise<KeyConfig | undefined> {
    const header = (slot: number) => [Command.FEA_CMD_SET_FN, systemCode(fnSystem), fnLayer, slot];
    return this.writeFnKey(config, factoryFnLayer(this, fnSystem), header);
  }

  /** Returns undefined if the firmware version can't be read: the travel units depend on it. */
  protected async switchFormat(): Promise<SwitchFormat | undefined> {
    if (!(await this.learnVersions())) return undefined;
    return {
      matrix: this.defaultMatrix,
      slotOf: this.slotOf,
      scale: scaleOf(this.get磁轴行程步进倍数()),
      topDeadZoneBytes: this.get支持顶部死区() ? 1 : 0,
    };
  }

  override reset(sendToDevice = true): Promise<boolean | undefined> {
    this.#switches.written.clear();
    return super.reset(sendToDevice);
  }

  override async setCurrentProfile(profile = 0): Promise<boolean> {
    const sent = await super.setCurrentProfile(profile);
    if (sent) this.#switches.noteProfile(profile);
    return sent;
  }

  override async getCurrentProfile(ask?: Ask): Promise<number | undefined> {
    const profile = await super.getCurrentProfile(ask);
    if (profile !== undefined) this.#switches.noteProfile(profile);
    return profile;
  }

  override async getMultiMagnetismInfo(): Promise<DeviceList<MagnetismMode>> {
    const format = await this.switchFormat();
    if (!format) return deviceList([], false);
    const modes = await this.#switches.readModes(format, this.支持更换轴体);
    this.#unknownKeys.note(format, modes);
    if (!modes.incomplete) {
      this.#switches.noteRead([...this.magnetismParts(format, modes), ...this.#switchTypes(format, modes)]);
    }
    return modes;
  }

  /** Converts a list of modes into the parts to write, in the order that the keyboard expects. */
  protected magnetismParts(format: SwitchFormat, modes: readonly MagnetismMode[]): MagnetismPart[] {
    const placed = placeModes(format, modes);
    return [
      modeTable(placed),
      ...travelParts(format, placed),
      holdTimeTable(placed),
      partnerTable(format, placed),
      ...topDeadZoneParts(format, placed),
      triggerFlagPart(format, modes),
      partnerPart(format, placed),
    ];
  }

  #switchTypes(format: SwitchFormat, modes: readonly MagnetismMode[]): MagnetismPart[] {
    return this.支持更换轴体 ? [switchTypeTable(placeModes(format, modes))] : [];
  }

  override async setMultiMagnetismInfo(modes: readonly MagnetismMode[], isWhole = false): Promise<boolean> {
    const format = await this.switchFormat();
    if (!format) return false;
    if (isWhole) this.#switches.written.clear();
    const parts = this.magnetismParts(format, modes);
    if (!(await this.#unknownKeys.writeAround(format, modes, parts))) return false;
    if (!(await this.vendorSleep(500))) return false;
    const switches = this.#switchTypes(format, modes);
    if (!(await this.#unknownKeys.writeAround(format, modes, switches))) return false;
    if (!(await this.vendorSleep())) return false;
    this.#switches.written.remember([...parts, ...switches]);
    return true;
  }

  override async setMagnetismInfoSimple(mode: MagnetismMode, previous?: MagnetismMode): Promise<boolean> {
    const slot = this.findIndexInDefaultMatrix(mode.original, mode.index);
    const format = await this.switchFormat();
    if (slot === undefined || slot > 127 || !format) return false;
    const values = changedValues(format, slot, mode, previous);
    if (!(await this.#switches.writeKeys(values))) return false;
    if (values.length > 0 && !(await this.vendorSleep())) return false;
    if (!this.支持更换轴体 || mode.轴体 === undefined || mode.轴体 === previous?.轴体) return true;
    if (!(await this.#switches.writeKeys([[Op.轴体类型, slot, [encodeSwitchType(mode.轴体)]]]))) return false;
    return this.vendorSleep();
  }

  override async setSnapKeySimple(mode: MagnetismMode, partner?: MagnetismMode): Promise<boolean> {
    const values = pairValues(this.slotOf, mode, partner);
    return values !== undefined && this.#switches.writeKeys(values);
  }

  override async setKeyMagnetismReport(on: boolean): Promise<boolean> {
    if (on && !(await this.switchFormat())) return false;
    return this.#switches.setReporting(on);
  }

  override setJiaoZhunKaiGuan(on: boolean, callback?: CalibrationCallback): Promise<boolean> {
    return this.#switches.setCalibrating(on, callback);
  }

  override getJiaoZhunXinXiLoop(on: boolean, callback?: CalibrationCallback): Promise<void> {
    return this.#switches.followTravels(on, callback);
  }

  setLightSetting(setting: LightSetting): Promise<boolean> {
    return this.writeLight(Command.FEA_CMD_SET_LEDPARAM, this.mainLight, setting);
  }

  getLightSetting(): Promise<LightSetting | undefined> {
    return this.readLight(Command.FEA_CMD_GET_LEDPARAM, this.mainLight);
  }

  override setSideLightSetting(setting: LightSetting): Promise<boolean> {
    const modes = this.sideLightModes?.isForReadsOnly ? undefined : this.sideLightModes;
    return this.writeLight(Command.FEA_CMD_SET_SLEDPARAM, sideLightCodec(this.mainLight, modes), setting);
  }

  override getSideLightSetting(): Promise<LightSetting | undefined> {
    return this.readLight(Command.FEA_CMD_GET_SLEDPARAM, sideLightCodec(this.mainLight, this.sideLightModes));
  }

  setLightPic(colors: readonly KeyColor[], layer = 0): Promise<boolean> {
    const pages = toPages(this.colourImage(colors), ({ page, last }) => [
      Command.FEA_CMD_SET_USERPIC,
      layer,
      ALL_SLOTS,
      page,
      last ? PICTURE_BYTES % PAGE : PAGE,
      flag(last),
    ]);
    return this.setPages(pages);
  }

  getLightPic(layer = 0): Promise<DeviceList<KeyColor>> {
    return this.readPicture((page) => [Command.FEA_CMD_GET_USERPIC, layer, ALL_SLOTS, page]);
  }

  override setUserGifStart(): Promise<boolean> {
    return this.sendAndPause([Command.FEA_CMD_SET_USERGIF], { pause: 300 });
  }

  override async setUserGif(frame: KeyColorFrame, progress?: Progress): Promise<boolean> {
    const { currentFrame, frameNum, frameDelay, picArr } = frame;
    const pages = toPages(this.colourImage(picArr), ({ page }) => [
      Command.FEA_CMD_SET_USERGIF,
      currentFrame,
      page,
      1,
      frameNum,
      ...toWord(frameDelay),
    ]);
    const sent = await sendAll(pages, async (page) => {
      const isSent = await this.sendCommand(page, { wait: 0 });
      await sleep(5);
      return isSent;
    });
    if (sent) progress?.(1);
    return sent;
  }

  /**
   * Sends a frame of light-sync colours. During a send, only the newest frame is kept: on slow keyboards, a queue would
   * delay the lights and all other commands more and more.
   */
  override sendSyncColor(grid: SyncColorGrid): Promise<void> {
    this.#nextColours = grid;
    this.#colours ??= this.#sendColours().finally(() => {
      this.#colours = undefined;
    });
    return this.#colours;
  }

  async #sendColours(): Promise<void> {
    while (this.#nextColours) {
      const pages = toPages(this.#nextColours, ({ page, last }) => [
        Command.FEA_CMD_SET_SYNC_COLOR,
        1,
        page,
        PAGE,
        flag(last),
      ]);
      this.#nextColours = undefined;
      await this.streamCommands(pages);
    }
  }
}
