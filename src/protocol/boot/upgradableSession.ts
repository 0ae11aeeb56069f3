import { pollUntil } from '#base/waiting';
import { DeviceFinder } from '#devices/registries';
import type { DeviceRecord } from '#devices/types';
import { Platform } from '#services/build/platform';
import { ProtocolSession } from '../common/exchange';
import type { BootLoaderCheck, OledVersionInfo, Progress, UpgradeResult } from '../deviceProtocol';
import { ARRIVAL_TIME } from './bootloaderUpgrader';
import type { FamilyUpgrades } from './familyUpgrades';

/**
 * Reads the versions of a device's chips, and upgrades their firmware. For chips that a family lacks, the operations
 * return immediately, without sending anything.
 */
export abstract class UpgradableSession extends ProtocolSession {
  protected readonly upgrades: FamilyUpgrades = {};

  /** USB product IDs of this family's boot loaders that the catalogue lists under another family. */
  protected readonly sharedBootLoaders: readonly number[] = [];

  /** The device's record during its last upgrade. */
  #upgraded = this.deviceType;
  /** Finds the device after its restart, if it may have reconnected at another path. */
  #findReturned: (() => DeviceRecord | undefined) | undefined;

  /** Whether a boot loader can belong to a model. Pass the `DeviceProtocol` objects of both. */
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

  // Results for families that lack these chips.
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

  /** Public API, unused here: light controllers can't be upgraded. */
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
    // On Windows, the path depends on the USB port: at another path, there is another device.
    const mayMove = isMainChip && !Platform.platform.startsWith('win');
    this.#findReturned = mayMove ? DeviceFinder.watchReturn(device) : undefined;
    // After a failure, don't complete the progress ring: that would look like a success.
    if (result === 'SUCCESS') progress(1);
    return result;
  }

  /**
   * Finds the device for the next part of an upgrade: once its main chip was upgraded, it restarts and gets a new
   * record.
   */
  async #findAgain(): Promise<DeviceRecord | undefined> {
    const { devAddr, id } = this.#upgraded;
    const found = await pollUntil(() => DeviceFinder.findSameDevice(devAddr, id), ARRIVAL_TIME);
    // Look at other paths only now: a device there may be a different one.
    return found ?? this.#findReturned?.();
  }
}
