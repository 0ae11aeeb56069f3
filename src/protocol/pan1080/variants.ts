import { type FamilyUpgrades, familyUpgrades } from '../boot/familyUpgrades';
import type { MouseOptionBlock } from '../deviceProtocol';
import { Command } from './commands';
import { CommonMsPan1080 } from './commonMsPan1080';

/** 8 kHz mice have a second chip for the radio, which replies to the family's version command. */
export class CommonMs8KPan1080 extends CommonMsPan1080 {
  protected override readonly upgrades: FamilyUpgrades = familyUpgrades.pan1080Mouse8k;

  override getUSBVersion(): Promise<number | undefined> {
    return this.readVersion(Command.FEA_CMD_GETOLED_VERSION);
  }

  override getRFVersion(): Promise<number | undefined> {
    return this.readVersion(Command.FEA_CMD_GET_REV);
  }
}

/** Mice for internet cafés, which reset themselves for each guest and report that. */
export class Pan1080CafeResetMouse extends CommonMsPan1080 {
  override async getWangBaReset(): Promise<number | undefined> {
    return (await this.ask([Command.FEA_CMD_SET_WANGBA_RESET]))?.[1];
  }
}

/** Mice that count the debounce time in half steps: 10 means 5. */
export class Pan1080HalfStepMouse extends CommonMsPan1080 {
  override setMouseOption0(block: MouseOptionBlock): Promise<boolean> {
    return super.setMouseOption0({ ...block, debounce: 2 * (block.debounce ?? 1) });
  }

  override async getMouseOption0(): Promise<MouseOptionBlock | undefined> {
    const block = await super.getMouseOption0();
    return block && { ...block, debounce: Math.round(block.debounce / 2) };
  }
}
