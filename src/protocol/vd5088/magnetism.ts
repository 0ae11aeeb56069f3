/*
 * Reads and writes the magnetic-switch settings of a keyboard. Reading or writing the list,
 * changing one key's settings and turning on key reports first need a SwitchFormat, which fixes
 * the key slots and units of travel, and give up without one. A list is turned into parts that go
 * out through the unknown-keys helper, while single keys go straight to the shared
 * MagneticSwitches object. That object also holds the record of written parts and the current
 * profile, so resets and profile changes must keep it up to date.
 */
import { encodeSwitchType } from '#devices/switches';
import type { Ask } from '#devices/switchWatch';
import type { MagnetismMode } from '#keys/magnetism';
import { wordsOf } from '../common/bytes';
import { MagneticSwitches } from '../common/magneticSwitches';
import { type MagnetismPart, MagnetismOp as Op } from '../common/magnetism';
import { deviceList } from '../common/pages';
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
import type { CalibrationCallback, DeviceList } from '../deviceProtocol';
import { KeyboardLayers } from './layers';

/**
 * With 100 units per millimetre, 1.5 mm becomes 150 units, and 150 units become 1.5 mm again.
 */
const scaleOf = (unitsPerMillimetre: number): TravelScale => ({
  bytes: 2,
  toUnits: (millimetres) => millimetres * unitsPerMillimetre,
  toMillimetres: (units) => units / unitsPerMillimetre,
});

/** Magnetic switches: travels, advanced keys, live travel and calibration. */
export abstract class KeyboardMagnetism extends KeyboardLayers {
  /** The user can exchange the switches, so the keyboard keeps their types. */
  readonly 支持更换轴体 =
    this.deviceType.type === 'keyboard' && this.deviceType.other?.isSwitchReplaceable === true;

  /**
   * Must stand before #unknownKeys, which is built from it, because class fields are initialised
   * in order.
   */
  readonly #switches: MagneticSwitches = new MagneticSwitches({
    ...this.link,
    matrix: () => this.defaultMatrix,
    // Names the field that is still being initialised, which works as long as the function isn't
    // called before that is done.
    readTravels: async () =>
      wordsOf((await this.#switches.readTable(Op.按键按压行程数值, 4, { wait: 1, readWait: 1 })).bytes),
  });
  readonly #unknownKeys = new UnknownKeys(this.#switches);

  /** Undefined while the keyboard's units aren't known. */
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
    // Cleared before the reset is sent, so even a failed reset leaves no record that might no
    // longer match the keyboard.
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
    // Profile 0 is valid, so the test is for undefined and not for a falsy value.
    if (profile !== undefined) this.#switches.noteProfile(profile);
    return profile;
  }

  override async getMultiMagnetismInfo(): Promise<DeviceList<MagnetismMode>> {
    const format = await this.switchFormat();
    if (!format) return deviceList([], false);
    const modes = await this.#switches.readModes(format, this.支持更换轴体);
    this.#unknownKeys.note(format, modes);
    // A partial read isn't noted, because parts made from it would pass for the keyboard's full
    // state.
    if (!modes.incomplete) {
      this.#switches.noteRead([...this.magnetismParts(format, modes), ...this.#switchTypes(format, modes)]);
    }
    return modes;
  }

  /** What a whole list comes to, in the order in which the keyboard takes it. */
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

  /**
   * Kept apart from magnetismParts because setMultiMagnetismInfo sends the types after a pause.
   * Empty on keyboards whose switches can't be exchanged.
   */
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
    // Reached only when both writes and both pauses have succeeded, so a failed attempt isn't
    // remembered as written.
    this.#switches.written.remember([...parts, ...switches]);
    return true;
  }

  override async setMagnetismInfoSimple(mode: MagnetismMode, previous?: MagnetismMode): Promise<boolean> {
    const slot = this.findIndexInDefaultMatrix(mode.original, mode.index);
    const format = await this.switchFormat();
    // Slots above 127 are refused: 127 passes, while 128 gives false before a key is written.
    if (slot === undefined || slot > 127 || !format) return false;
    const values = changedValues(format, slot, mode, previous);
    if (!(await this.#switches.writeKeys(values))) return false;
    // Without changed values there is nothing to wait for, but the switch type below may still
    // need sending.
    if (values.length > 0 && !(await this.vendorSleep())) return false;
    // Without a previous mode, a given type counts as changed and is sent.
    if (!this.支持更换轴体 || mode.轴体 === undefined || mode.轴体 === previous?.轴体) return true;
    if (!(await this.#switches.writeKeys([[Op.轴体类型, slot, [encodeSwitchType(mode.轴体)]]]))) return false;
    return this.vendorSleep();
  }

  override async setSnapKeySimple(mode: MagnetismMode, partner?: MagnetismMode): Promise<boolean> {
    const values = pairValues(this.slotOf, mode, partner);
    return values !== undefined && this.#switches.writeKeys(values);
  }

  override async setKeyMagnetismReport(on: boolean): Promise<boolean> {
    // Reports can be turned off even while the format is unknown, so reports that have started can
    // be ended.
    if (on && !(await this.switchFormat())) return false;
    return this.#switches.setReporting(on);
  }

  override setJiaoZhunKaiGuan(on: boolean, callback?: CalibrationCallback): Promise<boolean> {
    return this.#switches.setCalibrating(on, callback);
  }

  override getJiaoZhunXinXiLoop(on: boolean, callback?: CalibrationCallback): Promise<void> {
    return this.#switches.followTravels(on, callback);
  }
}
