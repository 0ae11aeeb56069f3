import { storesTopDeadZone, travelUnitsPerMillimetre } from '#devices/firmware';
import type { SleepTimes } from '#devices/types';
import { flag, toByte, toWord, wordAt } from '../common/bytes';
import { ProtocolSession } from '../common/exchange';
import type { KeyboardOption, OledVersionInfo } from '../deviceProtocol';
import { Command } from './commands';

const rateCodes: readonly number[] = [8000, 4000, 2000, 1000, 500, 250, 125];

const systems: readonly KeyboardOption['system'][] = ['win', 'mac', 'ios', 'android'];

/** Code of a system in commands; any other word counts as Windows. */
export const systemCode = (system: string) => Math.max(0, (systems as readonly string[]).indexOf(system));

const defaultSleepTimes: Readonly<SleepTimes> = {
  time_bt: 120,
  time_24: 120,
  deepTime_bt: 1680,
  deepTime_24: 1680,
};

/** Only this company's keyboards come in editions. */
const companyWithEditions = 'QUORREL';

/** Versions, profile, sleep times, rates and options of a keyboard. */
export abstract class KeyboardFacts extends ProtocolSession {
  /** Sends a setting and lets the keyboard store it; a command that didn't go out needs no pause. */
  protected async set(...command: number[]): Promise<boolean> {
    if (!(await this.sendCommand(command))) return false;
    await this.vendorSleep();
    return true;
  }

  /** The reply, when it answers this very command. */
  protected async askEchoed(command: number): Promise<Uint8Array | undefined> {
    const reply = await this.ask([command]);
    return reply?.[0] === command ? reply : undefined;
  }

  protected async readVersion(command: number, at = 1): Promise<number | undefined> {
    const reply = await this.askEchoed(command);
    return (reply && wordAt(reply, at)) || undefined;
  }

  getUSBVersion(): Promise<number | undefined> {
    return this.readVersion(Command.FEA_CMD_GET_USB_VERSION, 7);
  }

  getRFVersion(): Promise<number | undefined> {
    return this.readVersion(Command.FEA_CMD_GET_RF_VERSION);
  }

  getMledVersion(): Promise<number | undefined> {
    return this.readVersion(Command.FEA_CMD_GETMLED_VERSION);
  }

  async getOledVersion(): Promise<OledVersionInfo | undefined> {
    const reply = await this.askEchoed(Command.FEA_CMD_GETOLED_VERSION);
    if (!reply) return undefined;
    return { oledVersion: wordAt(reply, 1) || undefined, flashVersion: wordAt(reply, 3) || undefined };
  }

  async getDongleUSBVersion(): Promise<number | undefined> {
    return undefined;
  }

  async getDongleRFVersion(): Promise<number | undefined> {
    return undefined;
  }

  async getDeviceIsBoot(): Promise<boolean> {
    return false;
  }

  async supportsLightSync(): Promise<boolean | undefined> {
    if (this.deviceType.connect !== 'usb') return false;
    const reply = await this.askEchoed(Command.FEA_CMD_GET_USB_VERSION);
    return reply && reply[11] === 1;
  }

  async getWangBaReset(): Promise<number | undefined> {
    return undefined;
  }

  get支持顶部死区(): boolean {
    return storesTopDeadZone(this.deviceType.version);
  }

  get磁轴行程步进倍数(): number {
    return travelUnitsPerMillimetre(this.deviceType.version);
  }

  async reset(sendToDevice = true): Promise<boolean> {
    if (!sendToDevice) return true;
    const sent = await this.sendCommand([Command.FEA_CMD_SET_RESERT]);
    await this.vendorSleep(2000);
    return sent;
  }

  async setCurrentProfile(profile = 0): Promise<boolean> {
    const sent = await this.sendCommand([Command.FEA_CMD_SET_PROFILE, profile]);
    await this.vendorSleep();
    return sent;
  }

  async getCurrentProfile(): Promise<number | undefined> {
    return (await this.ask([Command.FEA_CMD_GET_PROFILE]))?.[1];
  }

  setDeBounce(value: number): Promise<boolean> {
    return this.set(Command.FEA_CMD_SET_DEBOUNCE, toByte(value));
  }

  async getDeBounce(): Promise<number | undefined> {
    return (await this.ask([Command.FEA_CMD_GET_DEBOUNCE]))?.[1];
  }

  setSleepTime({ time_bt, time_24, deepTime_bt, deepTime_24 }: SleepTimes): Promise<boolean> {
    const times = [time_bt, time_24, deepTime_bt, deepTime_24].flatMap(toWord);
    return this.set(Command.FEA_CMD_SET_SLEEPTIME, 0, 0, 0, 0, 0, 0, 0, ...times);
  }

  async getSleepTime(): Promise<SleepTimes> {
    const reply = await this.ask([Command.FEA_CMD_GET_SLEEPTIME]);
    if (!reply) return { ...defaultSleepTimes };
    return {
      time_bt: wordAt(reply, 8),
      time_24: wordAt(reply, 10),
      deepTime_bt: wordAt(reply, 12),
      deepTime_24: wordAt(reply, 14),
    };
  }

  async setReportRate(hertz: number): Promise<boolean> {
    const code = rateCodes.indexOf(hertz);
    return code >= 0 && this.set(Command.FEA_CMD_SET_REPORT, 0, code);
  }

  async getReportRate(): Promise<number | undefined> {
    return rateCodes[(await this.ask([Command.FEA_CMD_GET_REPORT]))?.[2] ?? -1];
  }

  async setKBOption(option: KeyboardOption): Promise<boolean> {
    const { system, fnIndex, 防误触开关, RTStab, WASDSwap } = option;
    const sent = await this.sendCommand([
      Command.FEA_CMD_SET_KBOPTION,
      systemCode(system),
      fnIndex,
      flag(防误触开关),
      toByte(RTStab / 25),
      flag(WASDSwap),
    ]);
    await this.vendorSleep();
    return sent;
  }

  async getKBOption(): Promise<KeyboardOption | undefined> {
    const reply = await this.ask([Command.FEA_CMD_GET_KBOPTION]);
    if (!reply) return undefined;
    const [, system = 0, fnIndex = 0, antiMistouch, steps = 0, swap] = reply;
    return {
      system: systems[system] ?? 'win',
      fnIndex,
      防误触开关: Boolean(antiMistouch),
      RTStab: steps > 5 ? 0 : steps * 25,
      WASDSwap: swap === 1,
    };
  }

  setAutoOsen(on: boolean): Promise<boolean> {
    return this.set(Command.FEA_CMD_SET_CMD_AUTOOSEN, flag(on));
  }

  async getAutoOsen(): Promise<boolean> {
    return (await this.ask([Command.FEA_CMD_GET_CMD_AUTOOSEN]))?.[1] === 1;
  }

  async setKbPowerSaveMode(_on: boolean): Promise<boolean> {
    return false;
  }

  async getKbPowerSaveMode(): Promise<boolean | undefined> {
    const reply = await this.ask([Command.FEA_CMD_GET_LEDONOFF]);
    return reply && reply[1] === 1;
  }

  async setSku(sku: number): Promise<boolean> {
    return (
      this.deviceType.company === companyWithEditions && this.sendCommand([Command.FEA_CMD_SET_SKU, sku])
    );
  }

  async getSku(): Promise<number> {
    if (this.deviceType.company !== companyWithEditions) return 0;
    return (await this.ask([Command.FEA_CMD_GET_SKU]))?.[1] ?? 0;
  }
}
