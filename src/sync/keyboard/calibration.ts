import { sleep } from '#base/waiting';
import type { DJ } from '#devices/dj';
import type { DeviceCallState } from '#devices/types';
import { htmlCodeOfKey } from '#keys/keyTable';
import type { KeyboardProtocol, TravelReading } from '#protocol/deviceProtocol';
import { pauseLight, resumeLight } from '../lightSync';
import { type WriteResult, WriteRetries } from '../retries';
import type { SyncContext } from '../syncTask';

/** Milliseconds until the first readings have arrived. */
const READINGS_PAUSE = 500;

/** Runs the travel calibration. It takes many passes, from the page's start request until the page ends it. */
export class Calibration {
  /**
   * `ing_调用中` from the first attempt to start the calibration until the last attempt to end it. While the page's
   * request differs, each pass acts on it.
   */
  #state: DeviceCallState = 'none_调用结束';
  #wasPageOpen = false;
  readonly #retries = new WriteRetries();

  constructor(
    private readonly dev: KeyboardProtocol,
    private readonly record: DJ,
    private readonly context: SyncContext,
  ) {}

  async check(): Promise<void> {
    const { 磁轴 } = this.record;
    const isPageOpen = 磁轴.磁轴按键校准页面是否开启;
    if (isPageOpen) await pauseLight(this.context.lightSync, this.record);
    else if (this.#wasPageOpen) await resumeLight(this.context.lightSync, this.record);
    this.#wasPageOpen = isPageOpen;
    if (磁轴.磁轴按键校准事件 === this.#state) return;
    if (磁轴.磁轴按键校准事件 === 'start_开始调用') await this.#start();
    else if (磁轴.磁轴按键校准事件 === 'none_调用结束') await this.#end();
  }

  /** Cancels the calibration. Returns whether it was requested, but hadn't started yet. */
  abandon(): boolean {
    const { 磁轴 } = this.record;
    const isLost = 磁轴.磁轴按键校准事件 === 'start_开始调用';
    磁轴.磁轴按键校准事件 = 'none_调用结束';
    磁轴.磁轴按键校准页面是否开启 = false;
    return isLost;
  }

  /** If the keyboard rejects the start, the next pass tries again. The third rejection cancels the request. */
  async #start(): Promise<void> {
    const { 磁轴 } = this.record;
    this.#state = 'ing_调用中';
    const result = await this.#switch(true);
    if (result === 'again') return;
    await sleep(READINGS_PAUSE);
    // Keep the state if the page has already ended the calibration.
    if (磁轴.磁轴按键校准事件 !== 'start_开始调用') return;
    磁轴.磁轴按键校准事件 = result === 'written' ? 'ing_调用中' : 'none_调用结束';
  }

  async #end(): Promise<void> {
    const { 磁轴 } = this.record;
    if ((await this.#switch(false)) === 'again') return;
    this.#state = 'none_调用结束';
    this.#wasPageOpen = false;
    // Don't close the calibration if the user has started it again meanwhile.
    if (磁轴.磁轴按键校准事件 === 'none_调用结束') 磁轴.磁轴按键校准页面是否开启 = false;
    await resumeLight(this.context.lightSync, this.record);
  }

  async #switch(on: boolean): Promise<WriteResult> {
    const { dev } = this;
    if (!dev.offers('setJiaoZhunKaiGuan')) return 'written';
    return this.#retries.note(await dev.setJiaoZhunKaiGuan(on, on ? this.#show : undefined));
  }

  readonly #show = (readings: TravelReading[]): void => {
    this.record.磁轴.磁轴按键校准数组 = readings.flatMap(({ 磁通量, 行程值, original, index }) => {
      const code = htmlCodeOfKey(original, index);
      return code ? [{ 磁通量, 行程值, code }] : [];
    });
  };
}
