import { ProtocolSession } from '../common/exchange';
import type { Progress, UpgradeResult } from '../deviceProtocol';
import type { FamilyUpgrades } from './familyUpgrades';

/** The upgrade operations of every family. Those that it lacks fail at once and without traffic. */
export abstract class UpgradableSession extends ProtocolSession {
  protected readonly upgrades: FamilyUpgrades = {};

  /** Whether the main firmware of both devices has the same header and goes out in the same frames. */
  static takeSameFirmware(one: unknown, other: unknown): boolean {
    const [first, second] = [one, other].map(
      (device) => device instanceof UpgradableSession && device.upgrades.usb,
    );
    return first === second && Boolean(first);
  }

  upgrade(file: Uint8Array, progress: Progress): Promise<UpgradeResult> {
    return this.#upgradeChip('usb', file, progress);
  }

  rfUpgrade(file: Uint8Array, progress: Progress): Promise<UpgradeResult> {
    return this.#upgradeChip('rf', file, progress);
  }

  oledUpgrade(file: Uint8Array, progress: Progress): Promise<UpgradeResult> {
    return this.#upgradeChip('oled', file, progress);
  }

  flashUpgrade(file: Uint8Array, progress: Progress): Promise<UpgradeResult> {
    return this.#upgradeChip('flash', file, progress);
  }

  /** No family can write its light controller. */
  async mledUpgrade(_file: Uint8Array, _progress: Progress): Promise<UpgradeResult> {
    return 'FAILED';
  }

  async #upgradeChip(chip: keyof FamilyUpgrades, file: Uint8Array, progress: Progress) {
    const upgrade = this.upgrades[chip];
    if (!upgrade) return 'FAILED';
    progress(0);
    const result = await upgrade(this.deviceType, file, progress);
    // A ring that closes would tell of success.
    if (result === 'SUCCESS') progress(1);
    return result;
  }
}
