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
  /** What the preview shows while it doesn't play. */
  readonly still: LightFrame | undefined;
  readonly isPlaying: boolean;
  readonly isSaving: boolean;
  /** The result is among the works, or there is none. */
  readonly isKept: boolean;
  /** A source text, or the server's own words. */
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
 * From the user's idea to its frames. It outlasts the modal's view and the device it was meant for, which may only have
 * fallen asleep: a generation takes minutes, and its result is nowhere else.
 */
export class EffectSession {
  /** A new object after every change. */
  state: EffectState = { ...noResult, ...noIdea, isSaving: false };
  readonly changes = new Subject<void>();
  readonly #snapshot = new EditorSnapshot();
  #deviceKey = appStore.getCurrentDeviceIdAddr();
  #generation: AbortController | undefined;
  /** The device that the generation is for. The user is held there meanwhile. */
  #askedFor: string | undefined;
  /** The pixels behind the result, and the device that its frames are mapped to. */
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

  /** The user is done with a result. A generation goes on. */
  discard(): void {
    if (this.state.status !== 'loading') this.reset();
  }

  /** A result that is left by a change of device waits for the user. */
  close(): void {
    if (this.state.isKept) this.discard();
    appStore.state_lightCustomizationPage.stopPreviewLightEffectAnimation();
    void this.#snapshot.putBack();
  }

  /** The name and the description stay. */
  reset(): void {
    this.#generation?.abort();
    this.#drawn = undefined;
    this.update(noResult);
  }

  /** To be called after every redraw, since the store tells nobody when it changes. */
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
    this.#askedFor = deviceKey;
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

  /** Has the frames written to the keyboard. */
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
      isSaving || (isLoading && this.#askedFor === appStore.getCurrentDeviceIdAddr());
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

  /** For a keyboard that has taken the place of another. */
  async #mapAgain(canvasFrames: CanvasFrame[]): Promise<void> {
    const drawn = { canvasFrames, deviceKey: this.#deviceKey };
    this.#drawn = drawn;
    const [frames, failure] = await tryAwait(resampleCanvasFrames(canvasFrames));
    if (this.#drawn !== drawn) return;
    if (failure) this.update({ error: errorText(failure) });
    else if (frames?.length) this.#show(frames, this.state.isKept);
  }
}
