import { pollUntil, sleep } from '#base/waiting';
import { BOOT_GUARD } from '#devices/deviceConstants';
import { ChecksumMode } from '#devices/deviceSession';
import { isBootInterface } from '#devices/records';
import { DeviceFinder } from '#devices/registries';
import type { DeviceRecord } from '#devices/types';
import { layOut } from '../common/bytes';
import { ByteUtil } from '../common/byteUtil';
import type { BootLoaderCheck, Progress, UpgradeResult } from '../deviceProtocol';
import { BootCommand, CONFIRMED, TransferStep } from './commands';
import { UpgradeSession, withInterface } from './upgradeSession';

const { u16ToBytes, u32ToBytes } = ByteUtil;

const TRIES = 10;
/** Time that a boot loader needs to start, and to erase the old firmware, in milliseconds. */
const SETTLE_TIME = 1000;
const RADIO_RESTART_TIME = 2000;
const STATUS_INTERVAL = 100;
/** Maximum time until a restarted device reconnects, in milliseconds. */
export const ARRIVAL_TIME = 5000;

const START = [BootCommand.Transfer, TransferStep.Start];
const FINISH = [BootCommand.Transfer, TransferStep.Finish];
const finishOptions = { checksum: ChecksumMode.None, wait: 100, readWait: 100 };

/** Writes the firmware of a device's main chip or radio chip through its boot loader. */
export class BootloaderUpgrader extends UpgradeSession {
  async checkIsCanStartUpgrade(packetCount: number, length: number): Promise<boolean> {
    const frame = layOut({ 0: START, 2: u16ToBytes(packetCount), 4: u32ToBytes(length) });
    return (await this.ask(frame)) !== undefined;
  }

  async checkUpgradeIsSuccess(packetCount: number, sum: number, length: number): Promise<boolean> {
    const frame = layOut({
      0: FINISH,
      2: u16ToBytes(packetCount),
      4: u32ToBytes(sum),
      8: u32ToBytes(length),
    });
    return (await this.ask(frame, finishOptions))?.[4] === CONFIRMED;
  }

  checkRFIsEnterBoot(): Promise<boolean> {
    return this.#isRadioState(1);
  }

  checkRFIsExitBoot(): Promise<boolean> {
    return this.#isRadioState(0);
  }

  /** The device must already run its boot loader. */
  async upgradeFirmware(
    file: Uint8Array,
    headerSize: number,
    packetWait: number,
    progress: Progress,
  ): Promise<UpgradeResult> {
    const image = this.imageOf(file, headerSize);
    if (!image) return 'FILE_ERROR';
    const { packetCount, sum, bytes } = image;
    const start = async () => !this.hasDisconnected && this.checkIsCanStartUpgrade(packetCount, bytes.length);
    if (!(await tries(start, SETTLE_TIME))) return 'FAILED';
    if (!(await this.sendPackets(image, packetWait, progress))) return 'SEND_DATA_FAILED';
    return (await this.checkUpgradeIsSuccess(packetCount, sum, bytes.length)) ? 'SUCCESS' : 'FAILED';
  }

  /**
   * Restarts the device into its boot loader, and returns the boot loader's record. Returns undefined if several boot
   * loaders connect meanwhile: they don't report which device they belong to.
   *
   * A boot loader that `canBeOwn` rejects is still accepted if it connected immediately, and no other boot loader
   * connects in the next seconds: the catalogue may be wrong.
   */
  async boot_usb(canBeOwn?: BootLoaderCheck): Promise<DeviceRecord | undefined> {
    const device = this.deviceType;
    if (isBootInterface(device.filter)) {
      await sleep(SETTLE_TIME);
      return device;
    }
    const isThere = () => DeviceFinder.findSameDevice(device.devAddr, device.id) !== undefined;
    if (!isThere()) return undefined;
    const findBootDevice = DeviceFinder.watchBootDevices(device);
    // Ignore whether the send succeeds: the device may restart before it has acknowledged the report.
    await this.send([BootCommand.EnterUsbBoot, ...BOOT_GUARD]);
    await sleep(SETTLE_TIME);
    const find = () => !isThere() && findBootDevice();
    const atOnce = find();
    const found = atOnce || (await pollUntil(find, ARRIVAL_TIME - SETTLE_TIME));
    if (!found) return undefined;
    if (canBeOwn && !(await canBeOwn(found))) {
      if (!atOnce) return undefined;
      await sleep(ARRIVAL_TIME);
    }
    await sleep(SETTLE_TIME);
    // Look again: a second boot loader may have connected meanwhile.
    return findBootDevice();
  }

  async boot_rf(): Promise<DeviceRecord | undefined> {
    if (await this.checkRFIsEnterBoot()) return this.deviceType;
    await sleep(STATUS_INTERVAL);
    await this.send([BootCommand.EnterRfBoot, ...BOOT_GUARD]);
    await sleep(RADIO_RESTART_TIME);
    return (await tries(() => this.checkRFIsEnterBoot(), STATUS_INTERVAL)) ? this.deviceType : undefined;
  }

  async upgrade_usb(
    file: Uint8Array,
    headerSize: number,
    packetWait: number,
    progress: Progress,
    canBeOwn?: BootLoaderCheck,
  ): Promise<UpgradeResult> {
    // Check the file before the restart: an invalid one would leave the device stuck in its boot loader.
    if (!this.imageOf(file, headerSize)) return 'FILE_ERROR';
    const boot = await this.boot_usb(canBeOwn);
    if (!boot) return 'NOT_BOOT';
    const write = (upgrader: BootloaderUpgrader) =>
      upgrader.withLock(() => upgrader.upgradeFirmware(file, headerSize, packetWait, progress));
    // Don't queue for the device's own interface: the upgrade already holds it, so this would wait forever.
    if (boot === this.deviceType) return write(this);
    return withInterface(new (this.constructor as typeof BootloaderUpgrader)(boot), write);
  }

  async upgrade_rf(
    file: Uint8Array,
    headerSize: number,
    packetWait: number,
    progress: Progress,
  ): Promise<UpgradeResult> {
    if (!this.imageOf(file, headerSize)) return 'FILE_ERROR';
    if (!(await this.boot_rf())) return 'NOT_BOOT';
    await sleep(SETTLE_TIME);
    const result = await this.upgradeFirmware(file, headerSize, packetWait, progress);
    if (result !== 'SUCCESS') return result;
    await sleep(RADIO_RESTART_TIME);
    return (await tries(() => this.checkRFIsExitBoot(), STATUS_INTERVAL)) ? 'SUCCESS' : 'FAILED';
  }

  async #isRadioState(state: number): Promise<boolean> {
    const reply = await this.ask([BootCommand.Status]);
    return reply?.[7] === state && reply[8] === state;
  }
}

/** The YC3123's boot loader expects packet counts of 32 bits, and no image length. */
export class Yc3123UsbUpgrader extends BootloaderUpgrader {
  protected override readonly maxPacketCount = 0xffffffff;

  override async checkIsCanStartUpgrade(packetCount: number): Promise<boolean> {
    return (await this.ask(layOut({ 0: START, 8: u32ToBytes(packetCount) }))) !== undefined;
  }

  override async checkUpgradeIsSuccess(packetCount: number, sum: number): Promise<boolean> {
    const frame = layOut({ 0: FINISH, 8: u32ToBytes(packetCount), 12: u32ToBytes(sum) });
    return (await this.ask(frame, finishOptions))?.[2] === CONFIRMED;
  }
}

/** Pauses after a success, too: the chip may still be busy, for example erasing the old firmware. */
async function tries(attempt: () => Promise<boolean>, pause: number): Promise<boolean> {
  for (let left = TRIES; left > 0; left--) {
    const hasSucceeded = await attempt();
    await sleep(pause);
    if (hasSucceeded) return true;
  }
  return false;
}
