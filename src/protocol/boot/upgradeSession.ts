import { errorText } from '#base/errors';
import { sleep } from '#base/waiting';
import { deviceManager } from '#devices/deviceManager';
import { ChecksumMode, DeviceSession, sumBytes } from '#devices/deviceSession';
import { interfaceQueue } from '#devices/interfaceQueue';
import type { DeviceRecord } from '#devices/types';
import type { AskOptions } from '../common/exchange';
import type { Progress } from '../deviceProtocol';

const PACKET_LENGTH = 64;
/** Milliseconds. Some services may never answer, and an upgrade works without the lock. */
const LOCK_TIME = 1000;

/** What follows the header of a firmware file. */
interface FirmwareImage {
  readonly bytes: Uint8Array;
  readonly packetCount: number;
  readonly sum: number;
}

/**
 * Base of the upgraders: a session over the cable that doesn't poll. Interfaces vanish all the time during an upgrade, so
 * a failing transport counts as silence.
 */
export class UpgradeSession extends DeviceSession {
  /** The start frame has two bytes for their number. */
  protected readonly maxPacketCount: number = 0xffff;

  constructor(device: DeviceRecord) {
    // As a boot loader, a receiver is spoken to directly and not through its `DongleSession`.
    super({ ...device, connect: 'usb', isBoot: true });
    this.forceStopLoopCheckStatus();
  }

  /** `withInterface` has taken one turn for the whole upgrade. */
  protected override runExclusive<T>(message: () => Promise<T>): Promise<T> {
    return message();
  }

  /** Keeps the polls of other programs out of the image, and their users from rescuing a device that is fine. */
  async withLock<T>(work: () => Promise<T>): Promise<T> {
    const locking = this.lock();
    await Promise.race([locking, sleep(LOCK_TIME)]);
    try {
      return await work();
    } finally {
      // Whatever the answer was, the lock may have been taken.
      void locking.then(() => this.unlock());
    }
  }

  protected async send(frame: ArrayLike<number>, { checksum = ChecksumMode.Bit7, wait }: AskOptions = {}) {
    if (this.hasLeft) return false;
    return this.sendMsg(frame, checksum, wait).catch((failure) => {
      console.warn(`[Upgrade] a report was refused: ${errorText(failure)}`);
      return false;
    });
  }

  protected ask(frame: ArrayLike<number>, { checksum = ChecksumMode.Bit7, wait, readWait }: AskOptions = {}) {
    return this.commonMsg(frame, checksum, wait, readWait).catch(() => undefined);
  }

  /** Undefined when the file holds no image, or one that the boot loader can't be told about. */
  protected imageOf(file: Uint8Array, headerSize: number): FirmwareImage | undefined {
    const bytes = file.subarray(headerSize);
    const packetCount = Math.ceil(bytes.length / PACKET_LENGTH);
    if (packetCount === 0 || packetCount > this.maxPacketCount) return undefined;
    return { bytes, packetCount, sum: sumBytes(bytes) >>> 0 };
  }

  /** No packet is repeated: the boot loader counts reports, and would take it for the next one. */
  protected async sendPackets(image: FirmwareImage, wait: number, progress: Progress): Promise<boolean> {
    for (let index = 0; index < image.packetCount; index++) {
      const packet = image.bytes.subarray(index * PACKET_LENGTH, (index + 1) * PACKET_LENGTH);
      if (!(await this.send(packet, { checksum: ChecksumMode.None, wait }))) return false;
      progress(index / image.packetCount);
    }
    return true;
  }

  /** Reports go by path, and the next device on the same socket gets the same one. */
  protected get hasLeft(): boolean {
    const { devAddr, thid } = this.deviceType;
    return deviceManager.allDevices.get(devAddr)?.thid !== thid;
  }
}

/**
 * Lets an upgrader work with nobody else on its interface. A boot loader takes every report for the next piece of the
 * image, be it a light frame or a receiver's status poll.
 */
export function withInterface<Upgrader extends UpgradeSession, T>(
  upgrader: Upgrader,
  work: (upgrader: Upgrader) => Promise<T>,
): Promise<T> {
  return interfaceQueue
    .run(upgrader.deviceType.devAddr, () => work(upgrader))
    .finally(() => upgrader.destory());
}
