import { hasYc500Switches } from '#devices/firmware';
import type { LightSetting } from '#devices/types';
import type { KeyMatrix } from '#keys/actionCodes';
import type { FamilyUpgrades } from '../boot/familyUpgrades';
import type { LightCodec } from '../common/lightCodec';
import { HighRateCommand } from './commands';
import { CommonKbYc500 } from './commonKbYc500';
import { highRateBoard, highRateFn, sharedBoard, sharedFn } from './factoryLayers';

/** Models with more light speeds, which need a shorter pause after an effect was set. */
export class SharedYc500Profile extends CommonKbYc500 {
  override MAXSPEED = 7;
  protected override readonly lightPause: number = this.defaultVendorSleepTime;
  override defaultMatrix: KeyMatrix = sharedBoard;
  override defaultFnMatrix: KeyMatrix = sharedFn;
}

/** Models whose side light has options for Neon, but a single colour only in effects that follow sound. */
export class Yc500SideLightProfile extends CommonKbYc500 {
  override MAXSPEED = 4;

  protected override get sideLight(): LightCodec {
    return { ...super.sideLight, fixedOptions: { LightScreenColor: 0 } };
  }

  override setSideLightSetting(setting: LightSetting): Promise<boolean> {
    return super.setSideLightSetting(this.#colourful(setting));
  }

  override async getSideLightSetting(): Promise<LightSetting | undefined> {
    const setting = await super.getSideLightSetting();
    return setting && this.#colourful(setting);
  }

  #colourful(setting: LightSetting): LightSetting {
    return this.sideLight.soundEffects.includes(setting.type) ? setting : { ...setting, dazzle: true };
  }
}

/** Report rates in Hz, by their code. 250 Hz isn't supported. */
const rateCodes: readonly number[] = [8000, 4000, 2000, 1000, 500, 125];

/** Boards with an additional, fast USB controller. Their YC500 counts as the radio chip. */
export class Yc500HighRateKb extends CommonKbYc500 {
  /** No firmware of these boards can be upgraded, unlike in the rest of the family. */
  protected override readonly upgrades: FamilyUpgrades = {};

  override defaultMatrix: KeyMatrix = highRateBoard;
  override defaultFnMatrix: KeyMatrix = highRateFn;

  override getUSBVersion(): Promise<number | undefined> {
    return this.readVersion(HighRateCommand.FEA_CMD_GET_REV);
  }

  override getRFVersion(): Promise<number | undefined> {
    return this.readVersion(HighRateCommand.FEA_CMD_GET_RF_VERSION);
  }

  override checkIsSupportMagnetism(): boolean {
    return this.isMagnetism && hasYc500Switches(this.deviceType.version.rf);
  }

  /** Any reply confirms the rate. */
  override async setReportRate(hertz: number, profile = 0): Promise<boolean> {
    const code = rateCodes.indexOf(hertz);
    if (code < 0 || !(await this.ask([HighRateCommand.FEA_CMD_SET_REPORT, profile, code]))) return false;
    await this.vendorSleep();
    return true;
  }

  override async getReportRate(profile = 0): Promise<number | undefined> {
    const [echo, , code = -1] = (await this.ask([HighRateCommand.FEA_CMD_GET_REPORT, profile])) ?? [];
    return echo === HighRateCommand.FEA_CMD_GET_REPORT ? rateCodes[code] : undefined;
  }
}
