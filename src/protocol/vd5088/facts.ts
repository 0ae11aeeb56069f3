/*
 * Translates settings into short command frames and picks their values out of fixed positions in
 * the replies. A lost reply comes back as undefined, so callers can tell "not known" from a real
 * value such as 0 or false. Version reads share a count of unanswered requests, and learnVersions
 * uses it to decide whether to ask again or to accept that the radio version cannot be had. Travel
 * units and the top dead zone are derived from the version record that learnVersions fills, so it
 * has to run before travels are converted.
 */
import { storesTopDeadZone, switchFirmware, travelUnitsPerMillimetre } from '#devices/firmware';
import { companyWithEditions } from '#devices/modelLists';
import type { Ask } from '#devices/switchWatch';
import type { SleepTimes } from '#devices/types';
import { flag, toByte, wordAt } from '../common/bytes';
import type { OptionalOperation } from '../common/keyboardDefaults';
import { KeyboardLightZones } from '../common/keyboardLights';
import { withData } from '../common/pages';
import { decodeSleepTimes, encodeSleepTimes } from '../common/sleepTimes';
import type { KeyboardOption, OledVersionInfo } from '../deviceProtocol';
import { Command } from './commands';

/**
 * The position in this list is the code in commands: 1000 Hz is sent as 3, and a reply of 3 is
 * read as 1000. Reordering or inserting entries would change the rate that gets set.
 */
const rateCodes: readonly number[] = [8000, 4000, 2000, 1000, 500, 250, 125];

/**
 * The position is the code in commands, so 'android' is 3. 'win' has to stay first, because
 * systemCode raises the -1 of a failed search to 0.
 */
const systems: readonly KeyboardOption['system'][] = ['win', 'mac', 'ios', 'android'];

/** Returns the system's code in commands. Unknown systems count as Windows. */
export const systemCode = (system: string) => Math.max(0, (systems as readonly string[]).indexOf(system));

/**
 * Serves both as the number of rounds in learnVersions and as the silence that counts as "not
 * supported". Starting from no silence, three rounds are just enough to reach that count.
 */
const VERSION_TRIES = 3;

/** Reads a keyboard's versions, and reads and writes its profile, sleep times, report rate and options. */
export abstract class KeyboardFacts extends KeyboardLightZones {
  /** Number of version requests in a row without a reply, by command. For a missing chip, keyboards reply with 0. */
  readonly #silentChips = new Map<number, number>();
  /**
   * Read once at construction; it gates the edition commands in offers, setSku and getSku.
   */
  readonly #hasEditions = this.deviceType.company === companyWithEditions;

  override offers(operation: OptionalOperation): boolean {
    return operation === 'setSku' ? this.#hasEditions : super.offers(operation);
  }

  /** Reads the version of the USB chip or the radio chip. The keyboard's travel units depend on these versions. */
  protected async readChipVersion(command: number, at = 1): Promise<number | undefined> {
    // An answer ends the streak of silence even if its content turns out to be unusable.
    const reply = await this.ask([command]);
    if (reply) this.#silentChips.delete(command);
    else this.#silentChips.set(command, (this.#silentChips.get(command) ?? 0) + 1);
    // The reply must repeat the command in byte 0. A version of 0 also becomes undefined, so a
    // missing chip yields no version and yet does not count as silent.
    return (reply?.[0] === command && wordAt(reply, at)) || undefined;
  }

  /**
   * Reads versions again if their replies were lost, and returns whether all are known. Without them, travels could be
   * wrong by a factor of up to 20.
   */
  protected async learnVersions(): Promise<boolean> {
    const { version } = this.deviceType;
    // A usable firmware number is not enough: while a chip is silent, the number may rest on an
    // outdated or absent version.
    const isKnown = () => switchFirmware(version) > 0 && this.#silentChips.size === 0;
    // The check comes before each round, so nothing is sent when the versions are already known.
    for (let left = VERSION_TRIES; left > 0 && !isKnown(); left--) {
      // A read without a result keeps the earlier version instead of erasing it.
      version.usb = (await this.getUSBVersion()) ?? version.usb;
      version.rf = (await this.getRFVersion()) ?? version.rf;
      // Must follow both reads, since it judges the radio chip by whether the USB chip answered.
      // Clearing the counts lets isKnown succeed with the USB version alone.
      if (this.#hidesRadioVersion) this.#silentChips.clear();
    }
    return isKnown();
  }

  /**
   * Whether the keyboard doesn't support the command for the radio version. Over wireless connections, it then never
   * replies. Over USB, there is always a reply, so a missing one was lost.
   */
  get #hidesRadioVersion(): boolean {
    // If the USB version is unanswered too, the connection may be losing replies, so silence says
    // nothing about the radio command.
    if (this.CONNECT === 'usb' || this.#silentChips.has(Command.FEA_CMD_GET_USB_VERSION)) return false;
    return [...this.#silentChips.values()].some((count) => count >= VERSION_TRIES);
  }

  /**
   * Its version word starts at byte 7 of the reply, whereas the radio version starts at byte 1.
   */
  getUSBVersion(): Promise<number | undefined> {
    return this.readChipVersion(Command.FEA_CMD_GET_USB_VERSION, 7);
  }

  override getRFVersion(): Promise<number | undefined> {
    return this.readChipVersion(Command.FEA_CMD_GET_RF_VERSION);
  }

  override getMledVersion(): Promise<number | undefined> {
    return this.readVersion(Command.FEA_CMD_GETMLED_VERSION);
  }

  override getOledVersion(): Promise<OledVersionInfo | undefined> {
    return this.readScreenVersions(Command.FEA_CMD_GETOLED_VERSION);
  }

  /**
   * The answer is in byte 11 of the same reply that carries the USB version. Other connections
   * give false without asking; a lost reply gives undefined.
   */
  override async supportsLightSync(): Promise<boolean | undefined> {
    if (this.deviceType.connect !== 'usb') return false;
    const reply = await this.askEchoed(Command.FEA_CMD_GET_USB_VERSION);
    return reply && reply[11] === 1;
  }

  override get支持顶部死区(): boolean {
    return storesTopDeadZone(this.deviceType.version);
  }

  override get磁轴行程步进倍数(): number {
    return travelUnitsPerMillimetre(this.deviceType);
  }

  /**
   * With false, nothing is sent and the result is true; subclasses can still hook in here to
   * forget what they remember.
   */
  async reset(sendToDevice = true): Promise<boolean | undefined> {
    return !sendToDevice || this.sendReset([Command.FEA_CMD_SET_RESERT], 2000);
  }

  setCurrentProfile(profile = 0): Promise<boolean> {
    return this.sendAndPause([Command.FEA_CMD_SET_PROFILE, profile]);
  }

  /**
   * The caller may pass its own way of asking; otherwise the link's is used.
   */
  async getCurrentProfile(ask: Ask = this.link.ask): Promise<number | undefined> {
    return (await ask([Command.FEA_CMD_GET_PROFILE]))?.[1];
  }

  setDeBounce(value: number): Promise<boolean> {
    return this.set(Command.FEA_CMD_SET_DEBOUNCE, toByte(value));
  }

  async getDeBounce(): Promise<number | undefined> {
    return (await this.ask([Command.FEA_CMD_GET_DEBOUNCE]))?.[1];
  }

  override setSleepTime(times: SleepTimes): Promise<boolean> {
    return this.set(...withData([Command.FEA_CMD_SET_SLEEPTIME], encodeSleepTimes(times)));
  }

  /**
   * The times start at byte 8, after the reply's header.
   */
  override async getSleepTime(): Promise<SleepTimes | undefined> {
    const reply = await this.ask([Command.FEA_CMD_GET_SLEEPTIME]);
    return reply && decodeSleepTimes(reply.subarray(8));
  }

  /**
   * A rate that is not in the list is refused with false before anything is sent.
   */
  override async setReportRate(hertz: number): Promise<boolean> {
    const code = rateCodes.indexOf(hertz);
    return code >= 0 && this.set(Command.FEA_CMD_SET_REPORT, 0, code);
  }

  override async getReportRate(): Promise<number | undefined> {
    // A lost reply selects index -1, which gives undefined, as does a code beyond the end of the
    // list.
    return rateCodes[(await this.ask([Command.FEA_CMD_GET_REPORT]))?.[2] ?? -1];
  }

  /**
   * The order of these bytes mirrors what getKBOption unpacks. RTStab travels in steps of 25, so
   * 100 is sent as 4.
   */
  override setKBOption(option: KeyboardOption): Promise<boolean> {
    const { system, fnIndex, 防误触开关, RTStab, WASDSwap } = option;
    return this.sendAndPause([
      Command.FEA_CMD_SET_KBOPTION,
      systemCode(system),
      fnIndex,
      flag(防误触开关),
      toByte(RTStab / 25),
      flag(WASDSwap),
    ]);
  }

  override async getKBOption(): Promise<KeyboardOption | undefined> {
    const reply = await this.ask([Command.FEA_CMD_GET_KBOPTION]);
    if (!reply) return undefined;
    // Byte 0 is skipped, and the defaults cover a reply that is too short.
    const [, system = 0, fnIndex = 0, antiMistouch, steps = 0, swap] = reply;
    // Step 5 reads as 125, while 6 and above count as 0. A system code outside the list reads as
    // Windows.
    return {
      system: systems[system] ?? 'win',
      fnIndex,
      防误触开关: Boolean(antiMistouch),
      RTStab: steps > 5 ? 0 : steps * 25,
      WASDSwap: swap === 1,
    };
  }

  override setAutoOsen(on: boolean): Promise<boolean> {
    return this.set(Command.FEA_CMD_SET_CMD_AUTOOSEN, flag(on));
  }

  override async getAutoOsen(): Promise<boolean | undefined> {
    const reply = await this.ask([Command.FEA_CMD_GET_CMD_AUTOOSEN]);
    return reply && reply[1] === 1;
  }

  async getKbPowerSaveMode(): Promise<boolean | undefined> {
    const reply = await this.ask([Command.FEA_CMD_GET_LEDONOFF]);
    return reply && reply[1] === 1;
  }

  override async setSku(sku: number): Promise<boolean> {
    return this.#hasEditions && this.sendCommand([Command.FEA_CMD_SET_SKU, sku]);
  }

  /**
   * Without editions the answer is 0 and no command goes out; undefined is left for a lost reply.
   */
  override async getSku(): Promise<number | undefined> {
    if (!this.#hasEditions) return 0;
    return (await this.ask([Command.FEA_CMD_GET_SKU]))?.[1];
  }
}
