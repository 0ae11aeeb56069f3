import { pollUntil } from '#base/waiting';
import { DeviceFinder } from '#devices/registries';
import type { DeviceRecord } from '#devices/types';
import { Platform } from '#services/build/platform';
import { ProtocolSession } from '../common/exchange';
import type { BootLoaderCheck, OledVersionInfo, Progress, UpgradeResult } from '../deviceProtocol';
import { ARRIVAL_TIME } from './bootloaderUpgrader';
import type { FamilyUpgrades } from './familyUpgrades';

/**
 * What every family answers about the firmware of its chips, and its upgrades. Those that it lacks fail at once and without
 * traffic.
 */
export abstract class UpgradableSession extends ProtocolSession {
  protected readonly upgrades: FamilyUpgrades = {};

  /** USB products of the family's boot loaders that are listed as those of another family. */
  protected readonly sharedBootLoaders: readonly number[] = [];

  /** The device as it was for the last part of its upgrade. */
  #upgraded = this.deviceType;
  /** Finds it where the system names an interface anew each time it comes. */
  #findReturned: (() => DeviceRecord | undefined) | undefined;

  /** Whether a boot loader, by the device of its family, can be that of a model. */
  static canBootLoaderTake(loader: unknown, model: unknown): boolean {
    if (!(loader instanceof UpgradableSession && model instanceof UpgradableSession)) return false;
    const own = model.upgrades.usb;
    if (!own) return false;
    const isSameKind = own === loader.upgrades.usb;
    return isSameKind || model.sharedBootLoaders.includes(loader.deviceType.filter.productId);
  }

  async getDeviceIsBoot(): Promise<boolean> {
    return false;
  }

  // A family that lacks a chip can't tell its version.
  async getRFVersion(): Promise<number | undefined> {
    return undefined;
  }
  async getMledVersion(): Promise<number | undefined> {
    return undefined;
  }
  async getOledVersion(): Promise<OledVersionInfo | undefined> {
    return undefined;
  }

  upgrade(file: Uint8Array, progress: Progress, canBeOwn?: BootLoaderCheck): Promise<UpgradeResult> {
    return this.#upgradeChip('usb', file, progress, canBeOwn);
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

  /** No family can write its light controller. Nothing in the application calls it. */
  async mledUpgrade(_file: Uint8Array, _progress: Progress): Promise<UpgradeResult> {
    return 'FAILED';
  }

  async #upgradeChip(
    chip: keyof FamilyUpgrades,
    file: Uint8Array,
    progress: Progress,
    canBeOwn?: BootLoaderCheck,
  ) {
    const upgrade = this.upgrades[chip];
    if (!upgrade) return 'FAILED';
    progress(0);
    const isMainChip = chip === 'usb';
    const device = isMainChip ? this.deviceType : await this.#findAgain();
    if (!device) return 'NOT_DEVICE';
    const result = await upgrade(device, file, progress, canBeOwn);
    this.#upgraded = device;
    // Windows names an interface by its socket, so one that comes at another path belongs to another device.
    const mayMove = isMainChip && !Platform.platform.startsWith('win');
    this.#findReturned = mayMove ? DeviceFinder.watchReturn(device) : undefined;
    // A ring that closes would tell of success.
    if (result === 'SUCCESS') progress(1);
    return result;
  }

  /** For its next part: once the main chip is written, the device restarts and has another record. */
  async #findAgain(): Promise<DeviceRecord | undefined> {
    const { devAddr, id } = this.#upgraded;
    const found = await pollUntil(() => DeviceFinder.findSameDevice(devAddr, id), ARRIVAL_TIME);
    // Only at its old path is it surely the same one, so that is waited for first.
    return found ?? this.#findReturned?.();
  }
}
