import { errorText } from '#base/errors';
import { sleep } from '#base/waiting';
import { deviceManager } from '#devices/deviceManager';
import { ChecksumMode, DeviceSession, sumBytes } from '#devices/deviceSession';
import { interfaceQueue } from '#devices/interfaceQueue';
import type { DeviceRecord } from '#devices/types';
import type { AskOptions } from '../common/exchange';
import type { Progress } from '../deviceProtocol';

const PACKET_LENGTH = 64;
/** Maximum time to wait for the lock, in milliseconds. Some services never reply, and upgrades work without a lock. */
const LOCK_TIME = 1000;

/** The content of a firmware file after its header. */
interface FirmwareImage {
  readonly bytes: Uint8Array;
  readonly packetCount: number;
  readonly sum: number;
}

/**
 * Base class of the upgraders: a session without status polls. During an upgrade, interfaces disconnect all the time,
 * so a failed transport counts as no reply.
 */
export class UpgradeSession extends DeviceSession {
  /** The start frame has only two bytes for the packet count. */
  protected readonly maxPacketCount: number = 0xffff;

  constructor(device: DeviceRecord) {
    // Send commands directly, even to receivers: their boot loaders have no `DongleSession`.
    super({ ...device, connect: 'usb', isBoot: true });
    this.forceStopLoopCheckStatus();
  }

  /** Doesn't queue: `withInterface` already holds the interface for the whole upgrade. */
  protected override runExclusive<T>(message: () => Promise<T>): Promise<T> {
    return message();
  }

  /**
   * Locks the device while `work` runs. Otherwise, polls of other programs would get into the image, and their users
   * might try to recover a device that is fine.
   */
  async withLock<T>(work: () => Promise<T>): Promise<T> {
    const locking = this.lock();
    await Promise.race([locking, sleep(LOCK_TIME)]);
    try {
      return await work();
    } finally {
      // Unlock even if the lock failed or timed out: it may have taken effect.
      void locking.then(() => this.unlock());
    }
  }

  protected async send(frame: ArrayLike<number>, { checksum = ChecksumMode.Bit7, wait }: AskOptions = {}) {
    if (this.hasDisconnected) return false;
    return this.sendMsg(frame, checksum, wait).catch((failure) => {
      console.warn(`[Upgrade] a report was refused: ${errorText(failure)}`);
      return false;
    });
  }

  protected ask(frame: ArrayLike<number>, { checksum = ChecksumMode.Bit7, wait, readWait }: AskOptions = {}) {
    return this.commonMsg(frame, checksum, wait, readWait).catch(() => undefined);
  }

  /** Returns undefined if the file has no image, or one with too many packets for the boot loader. */
  protected imageOf(file: Uint8Array, headerSize: number): FirmwareImage | undefined {
    const bytes = file.subarray(headerSize);
    const packetCount = Math.ceil(bytes.length / PACKET_LENGTH);
    if (packetCount === 0 || packetCount > this.maxPacketCount) return undefined;
    return { bytes, packetCount, sum: sumBytes(bytes) >>> 0 };
  }

  /**
   * Sends each packet only once: the boot loader counts reports, so it would take a repeated one for the next packet.
   */
  protected async sendPackets(image: FirmwareImage, wait: number, progress: Progress): Promise<boolean> {
    for (let index = 0; index < image.packetCount; index++) {
      const packet = image.bytes.subarray(index * PACKET_LENGTH, (index + 1) * PACKET_LENGTH);
      if (!(await this.send(packet, { checksum: ChecksumMode.None, wait }))) return false;
      progress(index / image.packetCount);
    }
    return true;
  }

  /**
   * Whether the device has disconnected. The path alone doesn't show that: the next device in the USB port gets the
   * same path, and would receive the firmware.
   */
  protected get hasDisconnected(): boolean {
    const { devAddr, thid } = this.deviceType;
    return deviceManager.allDevices.get(devAddr)?.thid !== thid;
  }
}

/**
 * Runs `work` while nothing else can use the interface. A boot loader takes any report for the next part of the image,
 * even a light frame or a status poll.
 */
export function withInterface<Upgrader extends UpgradeSession, T>(
  upgrader: Upgrader,
  work: (upgrader: Upgrader) => Promise<T>,
): Promise<T> {
  return interfaceQueue
    .run(upgrader.deviceType.devAddr, () => work(upgrader))
    .finally(() => upgrader.destory());
}
