import type { DJ } from '#devices/dj';
import type { DongleProtocol } from '#protocol/deviceProtocol';
import { type DeviceSyncTask, isWriteBlocked, type SyncContext } from '../syncTask';
import { ScreenRequests } from './screenRequests';

/** Carries out what the screen page asks of a receiver. */
export class DongleScreenSyncTask implements DeviceSyncTask {
  readonly #requests: ScreenRequests;

  constructor(
    private readonly dev: DongleProtocol,
    private readonly record: DJ,
    { store }: SyncContext,
  ) {
    this.#requests = new ScreenRequests(dev, record, store);
  }

  /** A screen can't be read back. */
  async writeToAppState(): Promise<void> {}

  async writeToDevice(): Promise<void> {
    const { dev, record } = this;
    const requests = this.#requests;
    if (!requests.isAnyAsked || isWriteBlocked(record)) return;
    // A status question must not come between two pages of a picture.
    dev.forceStopLoopCheckStatus();
    try {
      await requests.run('清除屏幕事件', () => dev.setFlashChipErase());
      await requests.run('同步时间事件', () => dev.setOLEDClock());
      await requests.upload({ mode: '16', order: dev.getOLEDDataDirection(), repeatsRefusedStill: true });
      await requests.run('写入屏幕播放事件', () => dev.setScreenMenu(record.屏幕设置.screenMenu));
    } finally {
      dev.forceStartLoopCheckStatus();
    }
  }

  release(): void {
    this.#requests.abandon();
  }
}
