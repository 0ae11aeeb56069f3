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

/** Saves and restores the user's frames: writing an AI effect replaces the frames of the light editor. */
export class EditorSnapshot {
  readonly #kept = new WeakMap<DJ, Kept>();
  /** The device whose frames have to be restored. */
  #borrowed: DJ | undefined;

  take(): void {
    const record = appStore.getCurrentDevice();
    const editor = appStore.state_lightCustomizationPage;
    this.#borrowed = record;
    // Keep an earlier snapshot that hasn't been restored yet.
    if (this.#kept.has(record)) return;
    this.#kept.set(record, { frames: copyFrames(editor.totalFrames), index: editor.currentIndex });
  }

  /** Call this when the current device may have changed. A reconnected device counts as changed: its record is new. */
  follow(): void {
    if (!this.#borrowed || this.#borrowed === appStore.getCurrentDevice()) return;
    void this.putBack();
    this.take();
  }

  /** Puts the saved frames back into their own device's record, even if another device is current by now. */
  async putBack(): Promise<void> {
    const record = this.#borrowed;
    this.#borrowed = undefined;
    if (!record) return;
    // Wait until a requested write has begun: only then does the sync engine read the frames.
    if (awaitsWrite(record)) await pollUntil(() => !awaitsWrite(record), Number.POSITIVE_INFINITY);
    const kept = this.#kept.get(record);
    if (!kept || this.#borrowed === record) return;
    this.#kept.delete(record);
    const borrowed = record.灯效编辑.灯效rgb_frames;
    record.灯效编辑.灯效rgb_frames = kept.frames;
    const current = appStore.getCurrentDevice();
    if (current !== record) {
      // The current device may be the same keyboard on another connection, with a copy of the effect: restore that too.
      if (deepEqual(current.灯效编辑.灯效rgb_frames, borrowed))
        current.灯效编辑.灯效rgb_frames = copyFrames(kept.frames);
      return;
    }
    appStore.state_lightCustomizationPage.selectFrame(clamp(kept.index, 0, kept.frames.length - 1));
    appStore.取消选择();
  }
}
