import type { DpiStage } from '#devices/types';
import { type FamilyUpgrades, familyUpgrades } from '../boot/familyUpgrades';
import { layOut, toByte } from '../common/bytes';
import { unsupported } from '../common/unsupported';
import type { DpiSettings, MouseOptionBlock, MousePan1080Protocol } from '../deviceProtocol';
import { decodeStages, dpiFrame, MAX_DPI_STAGES } from '../mouse/dpi';
import { MouseBase, type MouseFrames } from '../mouse/mouseBase';
import { rateCode } from '../mouse/reportRates';
import { Command } from './commands';
import { decodeOptionBlock, encodeOptionBlock, lightCodec } from './optionBlock';

const stageOrFirst = (stage: number) => (stage > MAX_DPI_STAGES ? 0 : stage);

/** Mice on the PAN1080 and PAN1076 chips, which keep nearly every setting in one block. */
export class CommonMsPan1080 extends MouseBase implements MousePan1080Protocol {
  protected override readonly upgrades: FamilyUpgrades = familyUpgrades.pan1080Mouse;

  readonly type = 'mousePan1080';

  /** Constants of the light. Public API, unused here. */
  readonly MAXSPEED = lightCodec.maxSpeed;
  readonly DAZZLE = lightCodec.dazzle;
  readonly NORMAL = lightCodec.normal;
  readonly COMMONCOLOR = lightCodec.palette;

  protected readonly frames: MouseFrames = {
    setButton: (profile, slot) => [Command.FEA_CMD_MOUSE_SET_KEYMATRIX, profile, slot],
    setLayer: (profile, page) => [Command.FEA_CMD_SET_KEYMATRIX, profile, 64, 0, page],
    getLayer: (profile) => [Command.FEA_CMD_MOUSE_GET_KEYMATRIX, profile],
    setMacro: Command.FEA_CMD_SET_MACRO_SIMPLE,
    setRecoil: Command.FEA_CMD_SET_CONTROLRECOIL,
    getRecoil: Command.FEA_CMD_GET_CONTROLRECOIL,
  };

  /** The option block as last read or written. */
  #optionBlock: readonly number[] | undefined;

  /** Only asks over USB: a receiver would take the command for a request of its own status. */
  override async getDeviceIsBoot(): Promise<boolean> {
    if (this.deviceType.connect !== 'usb') return false;
    const reply = await this.ask([Command.FEA_CMD_GET_BOOT_STATE]);
    return reply?.[7] === 1 && reply[8] === 1;
  }

  getUSBVersion(): Promise<number | undefined> {
    return this.readVersion(Command.FEA_CMD_GET_REV);
  }

  async getWangBaReset(): Promise<number | undefined> {
    return undefined;
  }

  async reset(sendToDevice = true): Promise<boolean | undefined> {
    return !sendToDevice || this.sendReset([Command.FEA_CMD_SET_RESERT], 2000);
  }

  async setMouseOption0(block: MouseOptionBlock): Promise<boolean> {
    const frame = encodeOptionBlock(block, this.#optionBlock);
    if (!frame || !(await this.set(...frame))) return false;
    this.#optionBlock = frame;
    return true;
  }

  async getMouseOption0(): Promise<MouseOptionBlock | undefined> {
    const reply = await this.ask([Command.FEA_CMD_MOUSE_GET_OPTIONPARAM0]);
    if (!reply) return undefined;
    this.#optionBlock = [...reply];
    return decodeOptionBlock(reply);
  }

  /** Public API, unused here: the light is part of the option block. */
  setLightSetting = unsupported;
  getLightSetting = unsupported;

  setMouseOption1(profile: number, current: number, stages: readonly DpiStage[]): Promise<boolean> {
    return this.set(
      ...dpiFrame(Command.FEA_CMD_MOUSE_SET_OPTIONPARAM1, profile, stageOrFirst(current), stages),
    );
  }

  async getMouseOption1(profile: number): Promise<DpiSettings | undefined> {
    const reply = await this.ask([Command.FEA_CMD_MOUSE_GET_OPTIONPARAM1, profile]);
    return reply && { current: stageOrFirst(reply[2] ?? 0), dpis: decodeStages(reply, reply[3]) };
  }

  /** Sends 0 for rates above 1000 Hz: only `setMouseOption0` can set those. */
  setReportRate(profile: number, hertz: number): Promise<boolean> {
    return this.set(Command.FEA_CMD_SET_REPORT, profile, hertz > 1000 ? 0 : rateCode(hertz));
  }

  setCurrentProfile(profile = 0): Promise<boolean> {
    return this.set(Command.FEA_CMD_SET_PROFILE, profile);
  }

  setCountDown(seconds: number): Promise<boolean> {
    return this.set(...layOut({ 0: [Command.FEA_CMD_SET_DOWNCOUNT], 8: [toByte(seconds)] }, 24));
  }
}
