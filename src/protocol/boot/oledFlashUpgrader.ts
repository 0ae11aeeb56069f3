import { sleep } from '#base/waiting';
import { BOOT_GUARD } from '#devices/deviceConstants';
import { layOut } from '../common/bytes';
import { ByteUtil } from '../common/byteUtil';
import type { Progress, UpgradeResult } from '../deviceProtocol';
import { CONFIRMED, ScreenBootCommand as Command, LONG_HEADER } from './commands';
import { UpgradeSession } from './upgradeSession';

const { u16ToBytes, u32ToBytes } = ByteUtil;

const BOOT_CHECKS = 5;
const BOOT_CHECK_INTERVAL = 3000;
const PACKET_WAIT = 10;
const PAGE_LENGTH = 56;
const PAGE_WAIT = 5;

/** Builds the frame of a page. The page's length is between the low and the high two bytes of its index. */
export function flashPage(index: number, data: Uint8Array): number[] {
  const [low, high] = [u16ToBytes(index), u16ToBytes(index >>> 16)];
  return [Command.FEA_CMD_SETTFTFLASHDATA, ...low, data.length, ...high, 0, 0, ...data];
}

/** Writes the firmware of a screen's controller, and the flash memory with the screen's resources. */
export class OledFlashUpgrader extends UpgradeSession {
  async enterBoot(): Promise<boolean> {
    if (!(await this.send([Command.FEA_CMD_SET_OLEDBOOTLOADER, ...BOOT_GUARD]))) return false;
    for (let left = BOOT_CHECKS; left > 0; left--) {
      await sleep(BOOT_CHECK_INTERVAL);
      const reply = await this.ask([Command.FEA_CMD_GET_OLEDBOOTLOADER], { readWait: 100 });
      if (reply?.[0] === Command.FEA_CMD_GET_OLEDBOOTLOADER && reply[1] === 1) return true;
    }
    return false;
  }

  checkIsCanStartUpgrade(packetCount: number): Promise<boolean> {
    return this.send(layOut({ 0: [Command.FEA_CMD_SET_OLEDBOOTSTART, ...u16ToBytes(packetCount)] }));
  }

  async checkUpgradeIsSuccess(sum: number): Promise<boolean> {
    const frame = layOut({ 0: [Command.FEA_CMD_GET_OLEDBOOTCHECKSUM, ...u32ToBytes(sum)] });
    return (await this.ask(frame, { readWait: 1000 }))?.[1] === CONFIRMED;
  }

  async upgrade(file: Uint8Array, progress: Progress): Promise<UpgradeResult> {
    const image = this.imageOf(file, LONG_HEADER);
    if (!image) return 'FILE_ERROR';
    if (!(await this.enterBoot())) return 'ENTER_BOOT_FAILED';
    // Ignore whether the start frame was sent: if it wasn't, `checkUpgradeIsSuccess` returns false.
    await this.checkIsCanStartUpgrade(image.packetCount);
    if (!(await this.sendPackets(image, PACKET_WAIT, progress))) return 'SEND_DATA_FAILED';
    return (await this.checkUpgradeIsSuccess(image.sum)) ? 'SUCCESS' : 'FAILED';
  }

  async getTTFTFlashData(pageCount: number): Promise<boolean> {
    const reply = await this.ask(layOut({ 0: [Command.FEA_CMD_GETTFTFLASHDATA, ...u32ToBytes(pageCount)] }));
    return reply?.[0] === Command.FEA_CMD_GETTFTFLASHDATA && reply[1] === 1;
  }

  /** The file has no header, and the device doesn't confirm what it receives. */
  async flashUpgrade(file: Uint8Array): Promise<UpgradeResult> {
    const pageCount = Math.ceil(file.length / PAGE_LENGTH);
    if (!(await this.getTTFTFlashData(pageCount))) return 'FAILED';
    for (let index = 0; index < pageCount; index++) {
      const page = flashPage(index, file.subarray(index * PAGE_LENGTH, (index + 1) * PAGE_LENGTH));
      if (!(await this.send(page, { wait: PAGE_WAIT }))) return 'SEND_DATA_FAILED';
    }
    return 'SUCCESS';
  }
}
