import type { AppStore } from '../index';

/** Modes that add a frame for each key a stroke reaches: with this key alone, or with all keys painted so far. */
export type AutoFrames = '自动生成帧动画' | '自动补帧';

const randomColour = () => Math.floor(Math.random() * 0xffffff);

/**
 * One stroke over the keyboard picture, from pressing the mouse button to releasing it. The picture itself colours and
 * selects the keys; this class stores the colours in frames.
 */
export class Stroke {
  #lastKey: string | null;
  #hasWarned = false;

  /** `isOnKey`: whether the stroke starts on a key, not between keys. */
  constructor(
    private readonly store: AppStore,
    private readonly autoFrames: AutoFrames | undefined,
    isOnKey: boolean,
  ) {
    const editor = store.state_lightCustomizationPage;
    this.#lastKey = store.当前选中按键_单键;
    editor.stopPreviewLightEffectAnimation();
    if (isOnKey && editor.isRandomColor) this.#paint();
    editor.addUndoList();
    if (editor.totalFrames.length === 0) editor.addFrame();
    if (!autoFrames) return;
    this.#addFrame();
    editor.syncKeyboardColorsToCurrentFrame();
  }

  move(): void {
    const { 当前选中按键_单键: key, state_lightCustomizationPage: editor } = this.store;
    if (key === null || key === this.#lastKey) return;
    this.#lastKey = key;
    if (this.autoFrames) this.#addFrame();
    if (this.autoFrames === '自动生成帧动画') {
      editor.clearCurrentFrame();
      editor.syncCurrentFrameToKeyboardColors();
    }
    this.#paint();
    if (this.autoFrames) editor.syncKeyboardColorsToCurrentFrame();
  }

  release(): void {
    this.store.state_lightCustomizationPage.syncKeyboardColorsToCurrentFrame();
  }

  discard(): void {
    this.store.state_lightCustomizationPage.syncCurrentFrameToKeyboardColors();
  }

  /** Shows the warning about too many frames once per stroke, not for each further key. */
  #addFrame(): void {
    const editor = this.store.state_lightCustomizationPage;
    if (this.#hasWarned) return;
    this.#hasWarned = editor.totalFrames.length >= editor.MAX_FRAMES;
    editor.addFrame();
  }

  #paint(): void {
    const { keyboardState, state_lightCustomizationPage: editor } = this.store;
    const cell = keyboardState.keys[this.#lastKey ?? ''];
    if (cell) cell.keyColor = editor.isRandomColor ? randomColour() : editor.penColor;
  }
}
