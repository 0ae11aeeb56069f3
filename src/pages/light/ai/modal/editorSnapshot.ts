import { deepEqual } from '#base/equality';
import { clamp } from '#base/numbers';
import { pollUntil } from '#base/waiting';
import type { DJ } from '#devices/dj';
import type { LightFrame } from '#devices/types';
import { appStore } from '#store';
import { copyFrames } from '#store/light/frames';

interface Kept {
  readonly frames: LightFrame[];
  readonly index: number;
}

const awaitsWrite = ({ isOnline, 灯效编辑 }: DJ) =>
  isOnline && [灯效编辑.写入动态灯效, 灯效编辑.写入自定义层].includes('start_开始调用');

/** Effects reach the keyboard through the light editor's frames. This keeps the user's own safe meanwhile. */
export class EditorSnapshot {
  readonly #kept = new WeakMap<DJ, Kept>();
  /** The device whose frames are in use. */
  #borrowed: DJ | undefined;

  take(): void {
    const record = appStore.getCurrentDevice();
    const editor = appStore.state_lightCustomizationPage;
    this.#borrowed = record;
    // An earlier one may still wait to be put back.
    if (this.#kept.has(record)) return;
    this.#kept.set(record, { frames: copyFrames(editor.totalFrames), index: editor.currentIndex });
  }

  /** The device may be the same and its record new. */
  follow(): void {
    if (!this.#borrowed || this.#borrowed === appStore.getCurrentDevice()) return;
    void this.putBack();
    this.take();
  }

  /** Into the device that it was taken from, which need not be the current one any more. */
  async putBack(): Promise<void> {
    const record = this.#borrowed;
    this.#borrowed = undefined;
    if (!record) return;
    // The engine reads the frames only when it gets to the request.
    if (awaitsWrite(record)) await pollUntil(() => !awaitsWrite(record), Number.POSITIVE_INFINITY);
    const kept = this.#kept.get(record);
    if (!kept || this.#borrowed === record) return;
    this.#kept.delete(record);
    const borrowed = record.灯效编辑.灯效rgb_frames;
    record.灯效编辑.灯效rgb_frames = kept.frames;
    const current = appStore.getCurrentDevice();
    if (current !== record) {
      // A keyboard that went on by another connection took the effect with it.
      if (deepEqual(current.灯效编辑.灯效rgb_frames, borrowed))
        current.灯效编辑.灯效rgb_frames = copyFrames(kept.frames);
      return;
    }
    appStore.state_lightCustomizationPage.selectFrame(clamp(kept.index, 0, kept.frames.length - 1));
    appStore.取消选择();
  }
}
