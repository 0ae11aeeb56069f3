import type { DJ } from '#devices/dj';
import type { DongleProtocol } from '#protocol/deviceProtocol';
import { type DeviceSyncTask, isWriteBlocked, type SyncContext } from '../syncTask';
import { ScreenRequests } from './screenRequests';

/** Carries out the screen page's requests to a receiver. */
export class DongleScreenSyncTask implements DeviceSyncTask {
  readonly #requests: ScreenRequests;

  constructor(
    private readonly dev: DongleProtocol,
    private readonly record: DJ,
    { store }: SyncContext,
  ) {
    this.#requests = new ScreenRequests(dev, record, store);
  }

  /** Does nothing: the content of a screen can't be read. */
  async writeToAppState(): Promise<void> {}

  async writeToDevice(): Promise<void> {
    const { dev, record } = this;
    const requests = this.#requests;
    if (!requests.isAnyAsked || isWriteBlocked(record)) return;
    // Stop the status polls: they must not get between the packets of a picture.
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
