/*
 * Drives YC500 keyboards: it builds the commands for keys, profiles and magnetic switches on top
 * of the base class. Switch settings pass through `#switches`, which remembers what the current
 * profile already holds, so that a list write sends just the tables that differ. That record has
 * to follow the keyboard: profile changes are noted, a reset clears it, and tables count as
 * written only after the pause that follows them. `#unknownKeys` remembers keys whose mode can't
 * be decoded, so that list writes leave them intact.
 */
import { sleep } from '#base/waiting';
import type { KeyboardMagnetismMode } from '#devices/dj';
import { hasYc500Switches } from '#devices/firmware';
import type { Ask } from '#devices/switchWatch';
import type { KeyMatrix } from '#keys/actionCodes';
import type { KeyConfig } from '#keys/keyConfigs';
import type { MagnetismMode } from '#keys/magnetism';
import { type FamilyUpgrades, familyUpgrades } from '../boot/familyUpgrades';
import { wordsOf } from '../common/bytes';
import { MagneticSwitches } from '../common/magneticSwitches';
import { MagnetismOp, type MagnetismPart } from '../common/magnetism';
import { deviceList, readPages } from '../common/pages';
import { changedValues, pairValues, type SwitchFormat } from '../common/switchCodec';
import { UnknownKeys } from '../common/unknownKeys';
import type { CalibrationCallback, DeviceList } from '../deviceProtocol';
import { LegacyCommand } from '../legacy/commands';
import { Yc500Command } from './commands';
import { yc500Board, yc500Fn } from './factoryLayers';
import {
  calibratedShares,
  magnetismParts,
  travelScale,
  UNITS_PER_MILLIMETRE,
  withoutUnsetRapidTrigger,
} from './switchCodec';
import { Yc500KbBase } from './yc500KbBase';

const SUB_LAYERS = 4;

/**
 * The position is the byte in the protocol, from 0 for `comfort` to 3 for `custom`, in both
 * directions. Reordering the list would change the meaning of stored settings.
 */
const magnetismModes: readonly KeyboardMagnetismMode[] = ['comfort', 'sensitive', 'gaming', 'custom'];

/** Keyboards with a YC500 chip, with or without magnetic switches. */
export class CommonKbYc500 extends Yc500KbBase {
  protected override readonly upgrades: FamilyUpgrades = familyUpgrades.yc500;

  override defaultMatrix: KeyMatrix = yc500Board;
  override defaultFnMatrix: KeyMatrix = yc500Fn;

  /**
   * Evaluated once during construction, so a later change to `deviceType` has no effect on the
   * layer numbers.
   */
  readonly isMagnetism = this.checkIsMagnetismDevice();

  protected override readonly macroCommands = {
    set: Yc500Command.FEA_CMD_SET_MACRO,
    get: LegacyCommand.FEA_CMD_GET_MACRO,
  };

  readonly #switches = new MagneticSwitches({
    ...this.link,
    // A function, because subclasses assign their own `defaultMatrix` only after this field has
    // been initialised.
    matrix: () => this.defaultMatrix,
    readTravels: () => this.#readCalibration(),
  });
  /**
   * Has to stand below `#switches`, since fields are initialised from top to bottom.
   */
  readonly #unknownKeys = new UnknownKeys(this.#switches);

  checkIsMagnetismDevice(): boolean {
    return this.deviceType.type === 'keyboard' && this.deviceType.magnetism === true;
  }

  /** Public API, unused here. */
  checkIsSupportMagnetism(): boolean {
    return this.isMagnetism && hasYc500Switches(this.deviceType.version.usb);
  }

  override reset(sendToDevice = true): Promise<boolean | undefined> {
    // After a reset the keyboard no longer holds what was written. This also applies with
    // `sendToDevice` false, when the next list must be sent in full.
    this.#switches.written.clear();
    return super.reset(sendToDevice);
  }

  /** Magnetic keyboards also number the sub-layers: 0 to 3 belong to profile 0, 4 to 7 to profile 1, and so on. */
  protected override profileByte(profile: number, sonProfile: number): number {
    return this.isMagnetism ? SUB_LAYERS * profile + sonProfile : profile;
  }

  override async setCurrentProfile(profile = 0): Promise<boolean> {
    const sent = await super.setCurrentProfile(profile);
    // Noted only after success: otherwise the next write would be compared with a profile that
    // isn't active.
    if (sent) this.#switches.noteProfile(profile);
    return sent;
  }

  override async getCurrentProfile(ask?: Ask): Promise<number | undefined> {
    const byte = await super.getCurrentProfile(ask);
    if (byte === undefined) return undefined;
    // Drops the sub-layer: byte 11 is sub-layer 3 of profile 2, and 11 / 4 is cut to 2.
    const profile = this.isMagnetism ? Math.trunc(byte / SUB_LAYERS) : byte;
    // Reading also updates the record, in case the profile was switched without
    // `setCurrentProfile`.
    this.#switches.noteProfile(profile);
    return profile;
  }

  /** Has no `save` parameter: YC500 keyboards save each key immediately. */
  override setKeyConfigSimple(config: KeyConfig, profile: number, sonProfile = 0): Promise<boolean> {
    const layer = this.profileByte(profile, sonProfile);
    return this.writeKey(config, (slot) => [Yc500Command.FEA_CMD_SET_KEYMATRIX_SIMPLE, layer, slot]);
  }

  override setFnKeyConfigSimple(config: KeyConfig, fnLayer: number): Promise<KeyConfig | undefined> {
    const header = (slot: number) => [Yc500Command.FEA_CMD_SET_FN_SIMPLE, fnLayer, slot];
    return this.writeFnKey(config, this.defaultFnMatrix, header);
  }

  override get磁轴行程步进倍数(): number {
    return UNITS_PER_MILLIMETRE;
  }

  /**
   * Built anew on each access, so it uses the matrix that applies at that moment.
   */
  get #format(): SwitchFormat {
    return { matrix: this.defaultMatrix, slotOf: this.slotOf, scale: travelScale, topDeadZoneBytes: 0 };
  }

  override async getMultiMagnetismInfo(): Promise<DeviceList<MagnetismMode>> {
    const modes = await this.#switches.readModes(this.#format, false, { wait: 10 });
    // Has to see the unfiltered list, before the steps below drop or change entries.
    this.#unknownKeys.note(this.#format, modes);
    // Slots with `original` 0 have no key.
    const keys = modes.filter(({ original }) => original !== 0).map(withoutUnsetRapidTrigger);
    // Without DKS keys, the table of their travels isn't read. Don't note it as zeros: here, 0 means 0.2 mm, so a later
    // write of that travel would be skipped.
    const isKnown = ({ part }: MagnetismPart) =>
      part !== MagnetismOp.动态键程的起始行程 || keys.some(({ option }) => option === 'dks');
    // After an incomplete read nothing is noted: a lost table would pass for known values, and
    // later writes of them would be skipped.
    if (!modes.incomplete) this.#switches.noteRead(magnetismParts(this.#format, keys).filter(isKnown));
    return deviceList(keys, !modes.incomplete);
  }

  override async setMultiMagnetismInfo(modes: readonly MagnetismMode[], isWhole = false): Promise<boolean> {
    // With an empty record each table counts as changed, so the whole list goes out.
    if (isWhole) this.#switches.written.clear();
    const parts = magnetismParts(this.#format, modes);
    // Keys that `getMultiMagnetismInfo` couldn't decode have to keep their values although whole
    // tables are written.
    if (!(await this.#unknownKeys.writeAround(this.#format, modes, parts))) return false;
    // A sleeping keyboard may only be noticed during this pause. The parts are remembered after
    // it, so that a failed write is sent again next time.
    if (!(await this.vendorSleep())) return false;
    this.#switches.written.remember(parts);
    return true;
  }

  override async setMagnetismInfoSimple(mode: MagnetismMode, previous?: MagnetismMode): Promise<boolean> {
    const slot = this.findIndexInDefaultMatrix(mode.original, mode.index);
    // The switch tables have 128 entries, for slots 0 to 127.
    if (slot === undefined || slot > 127) return false;
    // Compares with `previous` to leave out unchanged fields. The mode comes last in the list only
    // if no other value follows it, which the check for the additional pause relies on.
    const values = changedValues(this.#format, slot, mode, previous);
    if (!(await this.#switches.writeKeys(values))) return false;
    // If only the mode was written, the keyboard needs an additional pause.
    if (values.at(-1)?.[0] === MagnetismOp.按键模式 && !(await this.vendorSleep())) return false;
    return this.vendorSleep();
  }

  override async setSnapKeySimple(mode: MagnetismMode, partner?: MagnetismMode): Promise<boolean> {
    // An undefined result means that the two keys can't form a pair. Then nothing is sent.
    const values = pairValues(this.slotOf, mode, partner);
    return values !== undefined && this.#switches.writeKeys(values);
  }

  override setKeyMagnetismMode(mode: string): Promise<boolean> {
    const known: readonly string[] = magnetismModes;
    // An unknown name has index -1, which is raised to 0, so the keyboard gets `comfort`.
    return this.set(Yc500Command.FEA_CMD_SET_KEY_MAGNETISM_MODE, Math.max(0, known.indexOf(mode)));
  }

  override async getKeyMagnetismMode(): Promise<KeyboardMagnetismMode | undefined> {
    // A lost reply becomes index -1, and a byte above 3 is outside the list too. Both give
    // undefined.
    return magnetismModes[(await this.askEchoed(Yc500Command.FEA_CMD_GET_KEY_MAGNETISM_MODE))?.[1] ?? -1];
  }

  override setKeyMagnetismReport(on: boolean): Promise<boolean> {
    return this.#switches.setReporting(on);
  }

  override setJiaoZhunKaiGuan(on: boolean, callback?: CalibrationCallback): Promise<boolean> {
    return this.#switches.setCalibrating(on, callback);
  }

  override getJiaoZhunXinXiLoop(on: boolean, callback?: CalibrationCallback): Promise<void> {
    return this.#switches.followTravels(on, callback);
  }

  /**
   * Returns undefined if the keyboard doesn't reply at all, and an empty list if a page was lost: its zeros would show
   * keys as calibrated.
   */
  async #readCalibration(): Promise<number[] | undefined> {
    // After the session has ended, requests return at once: without a pause, the calling loop would freeze the page.
    await sleep(0);
    // Shared by both reads: a single reply to any page shows that the keyboard is still there.
    let isAnswering = false;
    const read = (command: Yc500Command) =>
      readPages(4, async (page) => {
        const reply = await this.ask([command, page], { wait: 0 });
        isAnswering ||= reply !== undefined;
        return reply;
      });
    // Progress is the distance between the two values of a slot, so both tables have to be
    // complete.
    const maxima = await read(Yc500Command.FEA_CMD_GET_MAGNETISM_CALMAX);
    const resting = await read(Yc500Command.FEA_CMD_GET_MAGNETISM_CAL);
    if (maxima.complete && resting.complete)
      return calibratedShares(wordsOf(maxima.bytes), wordsOf(resting.bytes));
    return isAnswering ? [] : undefined;
  }
}
