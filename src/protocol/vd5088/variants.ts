/*
 * Adapts the shared keyboard protocol to single chips and models by overriding just the points
 * where they differ. Some classes replace a query or its command, others swap in an upgrade table,
 * a factory layer or light codes, and the inherited methods then work with these values. Where
 * state is read from the version reply, a fixed byte index holds the answer.
 */
import type { KeyMatrix } from '#keys/actionCodes';
import { type FamilyUpgrades, familyUpgrades } from '../boot/familyUpgrades';
import { flag } from '../common/bytes';
import { Command, Pan1086Command } from './commands';
import { CommonKbVd5088 } from './commonKbVd5088';
import { fullSizeBoard, fullSizeFn, pan1086Board, pan1086Fn, pan1086FnMac } from './factoryLayers';

/** Keyboards for internet cafés, which reset themselves for each guest and report that. */
export class Vd5088CafeResetKb extends CommonKbVd5088 {
  override async getWangBaReset(): Promise<number | undefined> {
    // A lost reply gives undefined, so callers can tell it from a count of 0.
    return (await this.ask([Command.FEA_CMD_GET_USB_VERSION]))?.[10];
  }
}

export class CommonKbVd6602 extends CommonKbVd5088 {
  override async supportsLightSync(): Promise<boolean> {
    // Judged by the connection alone, so nothing is asked of the keyboard.
    return this.deviceType.connect === 'usb';
  }
}

export class CommonKbVd6609 extends CommonKbVd5088 {
  override async supportsLightSync(): Promise<boolean> {
    return this.deviceType.connect === 'usb';
  }

  override setKbPowerSaveMode(on: boolean): Promise<boolean> {
    // The flag is the byte at index 3, the same index that `getKbPowerSaveMode` reads in its
    // reply.
    return this.sendAndPause([Command.FEA_CMD_SET_LEDONOFF, 0, 0, flag(on)]);
  }

  override async getKbPowerSaveMode(): Promise<boolean | undefined> {
    const reply = await this.ask([Command.FEA_CMD_GET_LEDONOFF]);
    // Passes on undefined for a lost reply, so that silence isn't shown as "off".
    return reply && reply[3] === 1;
  }
}

export class CommonKbVd5088Yc3121 extends CommonKbVd5088 {
  protected override readonly upgrades: FamilyUpgrades = familyUpgrades.yc3121;
}

/** Boards that may run a boot loader while their normal USB interface is connected: only a request shows that. */
abstract class BootReportingKb extends CommonKbVd5088 {
  override async getDeviceIsBoot(): Promise<boolean> {
    // Without a reply this compares undefined with 1, so a silent keyboard counts as not being in
    // its boot loader.
    return (await this.ask([Command.FEA_CMD_GET_USB_VERSION]))?.[9] === 1;
  }
}

export class CommonKbYc3123 extends BootReportingKb {
  protected override readonly upgrades: FamilyUpgrades = familyUpgrades.yc3123;
}

export class CommonKbPan1086 extends BootReportingKb {
  protected override readonly upgrades: FamilyUpgrades = familyUpgrades.pan1086;
  protected override readonly sharedBootLoaders = [0x502a];

  override getRFVersion(): Promise<number | undefined> {
    return this.readChipVersion(Pan1086Command.FEA_CMD_GET_RF_VERSION);
  }
}

/** Full-size keyboards, on which the codes for `DAZZLE` and `NORMAL` are swapped. */
export class Vd5088Kb104Template extends CommonKbVd5088 {
  override DAZZLE = 7;
  override NORMAL = 8;
  override defaultMatrix: KeyMatrix = fullSizeBoard;
  override defaultFnMatrix: KeyMatrix = fullSizeFn;
}

/** PAN1086 models with other preset colours than most keyboards. */
export class SharedPan1086Profile extends CommonKbPan1086 {
  override COMMONCOLOR: Readonly<Record<number, number>> = {
    0: 0xff0000,
    1: 0x00ff00,
    2: 0x0000ff,
    3: 0x00ffee,
    4: 0xffa500,
    5: 0xffff00,
    6: 0x800080,
    7: 0xffffff,
  };
  override defaultMatrix: KeyMatrix = pan1086Board;
  override defaultFnMatrix: KeyMatrix = pan1086Fn;
  override defaultFnMacMatrix: KeyMatrix = pan1086FnMac;
}
