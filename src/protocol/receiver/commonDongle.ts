import type { LightSetting, ScreenMenuSetting } from '#devices/types';
import type { KeyMatrix } from '#keys/actionCodes';
import { type FamilyUpgrades, familyUpgrades } from '../boot/familyUpgrades';
import { flag, toByte, wordAt } from '../common/bytes';
import type { DongleProtocol, OledVersionInfo } from '../deviceProtocol';
import { fullReport } from '../screen/codec';
import { ScreenCommand } from '../screen/commands';
import { ScreenSession } from '../screen/screenSession';
import { receiverScreen } from '../screen/traits';
import { ReceiverCommand } from './commands';

/**
 * The receiver itself: its versions, screen and upgrades. `DongleSession` relays commands to its keyboard and mouse.
 */
export class CommonDongle extends ScreenSession implements DongleProtocol {
  protected override readonly upgrades: FamilyUpgrades = familyUpgrades.receiver;
  readonly type = 'dongle';
  readonly defaultMatrix: KeyMatrix = [];
  protected override readonly screen = receiverScreen;

  async getUSBVersion(): Promise<number | undefined> {
    const [, minor = 0, major = 0] = (await this.askEchoed(ReceiverCommand.FEA_CMD_GET_USB_VERSION)) ?? [];
    // Versions are displayed in hexadecimal, but receivers send decimal numbers: 37 becomes 0x37.
    return 256 * major || Number.parseInt(String(minor), 16) || undefined;
  }

  override async getRFVersion(): Promise<number | undefined> {
    return (await this.askEchoed(ReceiverCommand.FEA_CMD_GET_RF_VERSION))?.[3] || undefined;
  }

  override getOledVersion(): Promise<OledVersionInfo | undefined> {
    return this.readScreenVersions(ReceiverCommand.FEA_CMD_GETOLED_VERSION);
  }

  override async getDeviceIsBoot(): Promise<boolean> {
    return (await this.ask([ReceiverCommand.FEA_CMD_GET_STATUS]))?.[8] === 1;
  }

  getOLEDDataDirection(): 'col' | 'row' {
    return 'col';
  }

  setScreenMenu({ menu, time }: ScreenMenuSetting): Promise<boolean> {
    return this.sendCommand(fullReport([ScreenCommand.FEA_CMD_SET_MENU, flag(menu), toByte(time)]), {
      wait: 0,
    });
  }

  /** Assumes that the reply has the same layout as the write. Public API, unused here. */
  async getMenu(): Promise<ScreenMenuSetting | undefined> {
    const reply = await this.askEchoed(ScreenCommand.FEA_CMD_GET_MENU);
    return reply && { menu: reply[1] === 1, time: reply[2] ?? 0 };
  }

  async reset(): Promise<boolean> {
    return false;
  }

  /** Public API, unused here: receivers have no lights. */
  async setLightSetting(_setting: LightSetting): Promise<boolean> {
    return false;
  }
  async getLightSetting(): Promise<undefined> {}
}

/** Receivers with a single chip for USB and radio. */
export class CommonDgCh585 extends CommonDongle {
  protected override readonly upgrades: FamilyUpgrades = familyUpgrades.ch585Receiver;

  /** The version's low byte is the echoed command. Versions of available upgrades contain it, too. */
  override async getUSBVersion(): Promise<number | undefined> {
    const reply = await this.askEchoed(ReceiverCommand.FEA_CMD_GET_USB_VERSION);
    return reply && wordAt(reply, 0);
  }

  override async getRFVersion(): Promise<number> {
    return 0;
  }

  override getOLEDDataDirection(): 'col' | 'row' {
    return 'row';
  }
}
