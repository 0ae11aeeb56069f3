import { errorText } from '#base/errors';
import { Subject } from '#base/subject';
import { tryAwait } from '#base/waiting';
import type { LightFrame } from '#devices/types';
import { hideAiRawResponse } from '#services/build/buildCompany';
import { notifyServerReason } from '#services/notify';
import { appStore } from '#store';
import { applyAiFrames } from '../aiFrames';
import { generateAiLightEffect, resampleCanvasFrames } from '../generation/generate';
import { unescapeProgramText } from '../generation/replyText';
import type { CanvasFrame } from '../sandbox/types';
import { EditorSnapshot } from './editorSnapshot';

type GenerationStatus = 'idle' | 'loading' | 'success';

export interface EffectState {
  readonly effectName: string;
  readonly description: string;
  readonly status: GenerationStatus;
  /** The result, with delays in centiseconds. */
  readonly frames: readonly LightFrame[];
  /** Shown in the preview while no animation plays. */
  readonly still: LightFrame | undefined;
  readonly isPlaying: boolean;
  readonly isSaving: boolean;
  /** Whether the result is saved as a work; also true if there is no result. */
  readonly isKept: boolean;
  /** A key of the language tables, or a text from the AI service. */
  readonly error: string;
  readonly streamedText: string;
}

const noResult = {
  status: 'idle',
  frames: [],
  still: undefined,
  isPlaying: false,
  isKept: true,
  error: '',
  streamedText: '',
} as const;

const noIdea = { effectName: '', description: '' };

/**
 * An AI effect, from the user's description to the frames. It outlasts the modal and the current device, which may just
 * have fallen asleep: a generation takes minutes, and its result is stored nowhere else.
 */
export class EffectSession {
  /** A new object after every change. */
  state: EffectState = { ...noResult, ...noIdea, isSaving: false };
  readonly changes = new Subject<void>();
  readonly #snapshot = new EditorSnapshot();
  #deviceKey = appStore.getCurrentDeviceIdAddr();
  #generation: AbortController | undefined;
  /** The device that the generation was started for. The user can't switch to another one meanwhile. */
  #generatingDeviceKey: string | undefined;
  /** The canvas frames of the result, and the device to whose keys they were mapped. */
  #drawn: { readonly canvasFrames: CanvasFrame[]; readonly deviceKey: string } | undefined;

  update(changes: Partial<EffectState>): void {
    this.state = { ...this.state, ...changes };
    this.#tellStore();
    this.changes.next();
  }

  open(): void {
    this.#snapshot.take();
    const editor = appStore.state_lightCustomizationPage;
    if (editor.totalFrames.length > 0) void editor.previewLightEffectAnimation(true);
  }

  /** Discards the result, but lets a running generation go on. */
  discard(): void {
    if (this.state.status !== 'loading') this.reset();
  }

  /** Keeps an unsaved result, because a change of device also closes the modal. */
  close(): void {
    if (this.state.isKept) this.discard();
    appStore.state_lightCustomizationPage.stopPreviewLightEffectAnimation();
    void this.#snapshot.putBack();
  }

  /** Clears the result and cancels a running generation, but keeps the effect's name and description. */
  reset(): void {
    this.#generation?.abort();
    this.#drawn = undefined;
    this.update(noResult);
  }

  /** Call this after every redraw, because the store doesn't report its changes. */
  followStore(): void {
    this.#deviceKey = appStore.getCurrentDeviceIdAddr();
    this.#snapshot.follow();
    this.#tellStore();
    const isKeyboard = appStore.getCurrentDevice().deviceType.type === 'keyboard';
    if (isKeyboard && this.#drawn && this.#drawn.deviceKey !== this.#deviceKey)
      void this.#mapAgain(this.#drawn.canvasFrames);
  }

  async generate(): Promise<void> {
    const description = this.state.description.trim();
    if (this.state.status === 'loading' || this.state.isSaving) return;
    if (!description) return this.update({ error: '请输入灯效描述' });
    this.reset();
    const deviceKey = appStore.getCurrentDeviceIdAddr();
    this.#generatingDeviceKey = deviceKey;
    this.update({ status: 'loading' });
    this.#generation = new AbortController();
    const { signal } = this.#generation;
    const [result, failure] = await tryAwait(
      generateAiLightEffect(description, signal, ({ rawResponse }) => {
        if (hideAiRawResponse || !rawResponse || signal.aborted) return;
        this.update({ streamedText: unescapeProgramText(rawResponse) });
      }),
    );
    if (signal.aborted) return;
    if (!result) {
      const error = errorText(failure);
      notifyServerReason(error);
      return this.update({ status: 'idle', error });
    }
    this.#drawn = { canvasFrames: result.canvasFrames, deviceKey };
    this.#show(result.frames, false);
  }

  async apply(frames: readonly LightFrame[]): Promise<void> {
    if (frames.length === 0) return;
    this.update({ still: frames[0] });
    const [, failure] = await tryAwait(applyAiFrames(frames));
    if (failure) this.update({ error: errorText(failure) });
  }

  #tellStore(): void {
    const { status, isSaving, isKept } = this.state;
    const isLoading = status === 'loading';
    appStore.isAILightEffectsGeneratingOrSaving =
      isSaving || (isLoading && this.#generatingDeviceKey === appStore.getCurrentDeviceIdAddr());
    appStore.hasUnsavedAiEffect = isLoading || !isKept;
  }

  #show(frames: readonly LightFrame[], isKept: boolean): void {
    this.update({
      status: 'success',
      frames,
      still: frames[0],
      isPlaying: !hideAiRawResponse,
      isKept,
    });
  }

  /** Maps the result to the keys of another keyboard, after a change of device. */
  async #mapAgain(canvasFrames: CanvasFrame[]): Promise<void> {
    const drawn = { canvasFrames, deviceKey: this.#deviceKey };
    this.#drawn = drawn;
    const [frames, failure] = await tryAwait(resampleCanvasFrames(canvasFrames));
    if (this.#drawn !== drawn) return;
    if (failure) this.update({ error: errorText(failure) });
    else if (frames?.length) this.#show(frames, this.state.isKept);
  }
}
