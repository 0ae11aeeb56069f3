import { sleep } from '#base/waiting';
import type { DJ } from '#devices/dj';
import type { DeviceCallState } from '#devices/types';
import { htmlCodeOfKey } from '#keys/keyTable';
import type { KeyboardProtocol, TravelReading } from '#protocol/deviceProtocol';
import { type LightSync, pauseLight, resumeLight } from '../lightSync';

/** Time until the first readings have come in. */
const READINGS_PAUSE = 500;

/** The travel calibration, which runs from the page's start to its end and so over many passes. */
export class Calibration {
  /** What became of the request as the last pass left it. */
  #state: DeviceCallState = 'none_调用结束';
  #wasPageOpen = false;

  constructor(
    private readonly dev: KeyboardProtocol,
    private readonly record: DJ,
    private readonly lightSync: LightSync,
  ) {}

  async check(): Promise<void> {
    const { 磁轴 } = this.record;
    const isPageOpen = 磁轴.磁轴按键校准页面是否开启;
    if (isPageOpen) await pauseLight(this.lightSync, this.record);
    else if (this.#wasPageOpen) await resumeLight(this.lightSync, this.record);
    this.#wasPageOpen = isPageOpen;
    if (磁轴.磁轴按键校准事件 === this.#state) return;
    if (磁轴.磁轴按键校准事件 === 'start_开始调用') await this.#start();
    else if (磁轴.磁轴按键校准事件 === 'none_调用结束') await this.#end();
  }

  async #start(): Promise<void> {
    const { 磁轴 } = this.record;
    this.#state = 'ing_调用中';
    let next: DeviceCallState = 'none_调用结束';
    try {
      await this.dev.setJiaoZhunKaiGuan(true, this.#show);
      await sleep(READINGS_PAUSE);
      next = 'ing_调用中';
    } finally {
      // Unless the page has ended it already.
      if (磁轴.磁轴按键校准事件 === 'start_开始调用') 磁轴.磁轴按键校准事件 = next;
    }
  }

  async #end(): Promise<void> {
    const { 磁轴 } = this.record;
    this.#state = 'none_调用结束';
    this.#wasPageOpen = false;
    try {
      await this.dev.setJiaoZhunKaiGuan(false);
    } finally {
      // The user may have started it again meanwhile.
      if (磁轴.磁轴按键校准事件 === 'none_调用结束') 磁轴.磁轴按键校准页面是否开启 = false;
      await resumeLight(this.lightSync, this.record);
    }
  }

  readonly #show = (readings: TravelReading[]): void => {
    this.record.磁轴.磁轴按键校准数组 = readings.flatMap(({ 磁通量, 行程值, original, index }) => {
      const code = htmlCodeOfKey(original, index);
      return code ? [{ 磁通量, 行程值, code }] : [];
    });
  };
}
