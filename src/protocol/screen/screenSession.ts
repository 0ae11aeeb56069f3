import { sleep } from '#base/waiting';
import type { ScreenBox, ScreenColourMode } from '#keys/image';
import { isDesktopBuild } from '#services/platform/desktop';
import { UpgradableSession } from '../boot/upgradableSession';
import { flag } from '../common/bytes';
import { sendAll } from '../common/pages';
import type { Progress, ScreenFrame, ScreenOperations, ScreenSystemInfo } from '../deviceProtocol';
import { announcement, clockReport, fullReport, pixelPages, readingsReport } from './codec';
import { ScreenCommand } from './commands';
import type { ScreenTraits } from './traits';

const ANNOUNCEMENT_PAUSE = 100;
const PAGE_WAIT = isDesktopBuild ? 1 : 5;

/** Byte 1 of the reply to an announcement. */
const BUSY = 0;
const READY = 1;

const eraseAcknowledgement = [ScreenCommand.FEA_CMD_SET_FLASHCHIPERASSE, 0xaa, 0xaa, 0x55, 0x55];

/** Sends pictures and the time to the screen of a keyboard or receiver, and clears the screen. */
export abstract class ScreenSession extends UpgradableSession implements ScreenOperations {
  /** Undefined in families without screens: the operations then return false, without sending anything. */
  protected readonly screen: ScreenTraits | undefined = undefined;

  async getTFTLCDDataRGBImg(
    mode: ScreenColourMode,
    frame: ScreenFrame & ScreenBox,
    extra?: number,
  ): Promise<boolean> {
    const { screen } = this;
    if (!screen) return false;
    const report = announcement(mode, frame, extra);
    let answer = BUSY;
    for (let made = 0; made < screen.announcements; made++) {
      if (made > 0 || screen.waitsBeforeFirstAnnouncement) await sleep(ANNOUNCEMENT_PAUSE);
      answer = (await this.ask(report, { wait: 10, readWait: 100 }))?.[1] ?? BUSY;
      if (answer === READY || (screen.canRefuse && answer !== BUSY)) break;
    }
    await sleep(ANNOUNCEMENT_PAUSE);
    return answer === READY;
  }

  async setTFTLCDDataRGBImg(
    mode: ScreenColourMode,
    frame: ScreenFrame,
    progress?: Progress,
  ): Promise<boolean> {
    const { screen } = this;
    if (!screen) return false;
    const pages = pixelPages(mode, frame);
    const isSent = await sendAll(pages.entries(), async ([index, page]) => {
      if (screen.pagePause > 0) await sleep(screen.pagePause);
      const isOut = await this.sendCommand(fullReport(page), { wait: PAGE_WAIT });
      progress?.(index / pages.length);
      return isOut;
    });
    if (isSent) progress?.(1);
    return isSent;
  }

  async setOLEDClock(): Promise<boolean> {
    if (!this.screen) return false;
    return this.sendCommand(clockReport(await this.screen.time()), { wait: 0 });
  }

  /** Returns whether the erase has started. Keyboards report its end with the event "清屏完成" (screen cleared). */
  async setFlashChipErase(): Promise<boolean> {
    if (!this.screen) return false;
    const reply = await this.ask(fullReport([ScreenCommand.FEA_CMD_SET_FLASHCHIPERASSE]));
    return eraseAcknowledgement.every((byte, at) => reply?.[at] === byte);
  }
}

/** Adds what only the screens of keyboards have: system readings and a choice of language. */
export abstract class KeyboardScreenSession extends ScreenSession {
  async setOLEDSysInfo(info: ScreenSystemInfo): Promise<boolean> {
    return this.screen !== undefined && this.sendCommand(readingsReport(info));
  }

  async setOLEDLanguageSwitch(on: boolean): Promise<boolean> {
    return this.screen !== undefined && this.set(ScreenCommand.FEA_CMD_SET_OLEDLUANGAGE, flag(on));
  }
}
