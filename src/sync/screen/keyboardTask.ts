import type { DJ } from '#devices/dj';
import type { VendorEvent } from '#devices/types';
import type { KeyboardProtocol } from '#protocol/deviceProtocol';
import { withLightPaused } from '../lightSync';
import { type DeviceSyncTask, isWriteBlocked, type SyncContext } from '../syncTask';
import { ScreenRequests } from './screenRequests';
import { SystemReadings } from './systemReadings';

/** Usual duration of an erase, in milliseconds. The estimated progress can exceed 1: keyboards only report the end. */
const USUAL_ERASE_TIME = 55_000;
const ERASE_TIME_LIMIT = 3 * 60_000;

/** Carries out the screen page's requests to a keyboard, and sends system readings to its screen. */
export class KeyboardScreenSyncTask implements DeviceSyncTask {
  readonly #requests: ScreenRequests;
  readonly #readings: SystemReadings;
  /** Runs from the erase command until the keyboard reports the end. */
  #eraseTimer: ReturnType<typeof setInterval> | undefined;

  constructor(
    private readonly dev: KeyboardProtocol,
    private readonly record: DJ,
    private readonly context: SyncContext,
  ) {
    this.#requests = new ScreenRequests(dev, record, context.store);
    this.#readings = new SystemReadings(dev, record);
  }

  /** Does nothing: the content of a screen can't be read. */
  async writeToAppState(): Promise<void> {}

  async writeToDevice(): Promise<void> {
    if (isWriteBlocked(this.record)) return;
    if (this.#requests.isAnyAsked) await this.#checkScreenChange();
    await this.#readings.check();
  }

  async #checkScreenChange(): Promise<void> {
    const { dev, record } = this;
    const requests = this.#requests;
    if (requests.begin('清除屏幕事件')) await this.#erase();
    // Wait until the erase is complete: it would delete new pictures, too.
    if (this.#eraseTimer !== undefined) return;
    await requests.run('同步时间事件', async () => (await dev.setOLEDClock()) && dev.vendorSleep());
    const { rgb } = record.屏幕设置.屏幕尺寸;
    const upload = () => requests.upload(rgb === 'single' ? undefined : { mode: rgb, order: 'col' });
    // Pause light sync: its colours would get between the packets of the picture, whose upload takes minutes.
    await withLightPaused(this.context.lightSync, record, () =>
      // Stop if the keyboard is reset with its own keys: it then ignores packets for a while without reporting it.
      dev.untilSwitched(upload),
    );
    await requests.run('中英切换开关事件', () => dev.setOLEDLanguageSwitch(true));
  }

  async #erase(): Promise<void> {
    const start = performance.now();
    // Start the timer before the command: if the flash is empty, the end may be reported before the reply is read.
    this.#eraseTimer = setInterval(() => {
      const spent = performance.now() - start;
      this.#requests.showProgress(spent / USUAL_ERASE_TIME);
      if (spent >= ERASE_TIME_LIMIT) this.#endErase(false);
    }, USUAL_ERASE_TIME / 100);
    if (!(await this.dev.setFlashChipErase())) this.#endErase(false);
  }

  #endErase(isDone: boolean): void {
    if (this.#eraseTimer === undefined) return;
    clearInterval(this.#eraseTimer);
    this.#eraseTimer = undefined;
    this.#requests.end('清除屏幕事件', isDone);
  }

  readonly ___vendorSubscribe = ({ type, uniqueKey }: VendorEvent): void => {
    if (type === '清屏完成' && uniqueKey === this.dev.UNIQUE_KEY) this.#endErase(true);
  };

  release(): void {
    this.#endErase(false);
    this.#requests.abandon();
    this.#readings.release();
  }
}
