import type { FrameKeyColor, LightFrame } from '#devices/types';
import { messageBus } from '#services/streams';
import type { AppStore } from '../index';
import { BLANK_KEY_COLOR, type KeyboardViewState } from '../selection';
import { paintLayer } from './pictures';
import type { EditorOf, FrameOperations, LightFramesSnapshot } from './types';

const HISTORY_LENGTH = 10;

/** First frames of animations, by the picture that replaces them while it is written to a custom layer. */
export const replacedFrames = new WeakMap<LightFrame, LightFrame>();

/** Copies by hand: a general deep copy of a long animation would delay the next redraw. */
function copyFrame(frame: LightFrame): LightFrame {
  const { allKey, delay } = replacedFrames.get(frame) ?? frame;
  return { allKey: allKey.map(({ key, rgb }) => ({ key, rgb })), delay };
}

/** Copies the user's frames, even while a picture that is being written replaces the first one. */
export const copyFrames = (frames: readonly LightFrame[]): LightFrame[] => frames.map(copyFrame);

/** Identifies a frame by its delay and lit keys, so that copies are recognised. Returns '' if all keys are dark. */
export function frameContent({ allKey, delay }: LightFrame): string {
  const lit = allKey.filter(({ rgb }) => rgb !== BLANK_KEY_COLOR);
  // Sort the keys: frames read from a keyboard list them in another order than frames made from the picture.
  return lit.length > 0 ? [delay, ...lit.map(({ key, rgb }) => `${key} ${rgb}`).sort()].join() : '';
}

/** Returns the frames with the same colours as the first one. Ignores delays: custom layers don't store them. */
export function framesInLayer(frames: readonly LightFrame[]): LightFrame[] {
  const colours = frames.map(({ allKey }) => frameContent({ allKey, delay: 0 }));
  return frames.filter((_, index) => colours[index] === colours[0]);
}

/** Returns a frame with exactly the given `keys`: drops all others, and adds missing keys as dark. */
export function fitFrame({ allKey, delay }: LightFrame, keys: readonly string[]): LightFrame {
  const colours = new Map(allKey.map(({ key, rgb }) => [key, rgb]));
  return { allKey: keys.map((key) => ({ key, rgb: colours.get(key) ?? BLANK_KEY_COLOR })), delay };
}

export const getKeyColours = ({ keys }: KeyboardViewState): FrameKeyColor[] =>
  Object.entries(keys).map(([key, { keyColor }]) => ({ key, rgb: keyColor }));

/** Ignores keys that the keyboard picture doesn't have. */
export function setKeyColours({ keys }: KeyboardViewState, colours: readonly FrameKeyColor[]): void {
  for (const { key, rgb } of colours) {
    const cell = keys[key];
    if (cell) cell.keyColor = rgb;
  }
}

export function frameOperations(store: AppStore, editorOf: EditorOf): FrameOperations {
  const currentFrame = () => editorOf().totalFrames[editorOf().currentIndex];

  const remember = (history: LightFramesSnapshot[]) => {
    const { currentIndex, totalFrames } = editorOf();
    history.push({ currentIndex, totalFrames: copyFrames(totalFrames) });
    if (history.length > HISTORY_LENGTH) history.shift();
  };

  const restore = (from: LightFramesSnapshot[], to: LightFramesSnapshot[]) => {
    // Ignore clicks made just before the window is locked: the open request still has to write the current frames.
    if (store.eventStarted) return;
    const snapshot = from.pop();
    if (!snapshot) return;
    remember(to);
    Object.assign(editorOf(), snapshot);
  };

  return {
    addFrame() {
      const editor = editorOf();
      const { totalFrames, MAX_FRAMES } = editor;
      if (totalFrames.length >= MAX_FRAMES) {
        messageBus.next({
          type: 'warning',
          message: ['帧数超过最大帧数,最多只能添加', `${MAX_FRAMES}`, '帧'],
        });
        return;
      }
      const allKey = Object.keys(store.keyboardState.keys).map((key) => ({ key, rgb: BLANK_KEY_COLOR }));
      editor.currentIndex = Math.min(editor.currentIndex + 1, totalFrames.length);
      totalFrames.splice(editor.currentIndex, 0, { allKey, delay: editor.frameDelay });
    },
    selectFrame(index) {
      const editor = editorOf();
      editor.stopPreviewLightEffectAnimation();
      editor.currentIndex = index;
      editor.syncCurrentFrameToKeyboardColors();
    },
    syncKeyboardColorsToCurrentFrame() {
      for (const entry of currentFrame()?.allKey ?? []) {
        entry.rgb = store.keyboardState.keys[entry.key]?.keyColor ?? entry.rgb;
      }
    },
    syncCurrentFrameToKeyboardColors() {
      const frame = currentFrame();
      if (frame) setKeyColours(store.keyboardState, frame.allKey);
      else store.resetKeyColors();
      editorOf().updateKeyboardColors();
    },
    updateKeyboardColors() {
      const picture = editorOf().keyboardSvg;
      if (picture) paintLayer(picture, 'default', getKeyColours(store.keyboardState));
    },
    copyPreviousFrame() {
      const editor = editorOf();
      const previous = editor.totalFrames[editor.currentIndex - 1];
      if (!previous) return;
      editor.addUndoList();
      editor.totalFrames[editor.currentIndex] = copyFrame(previous);
      editor.syncCurrentFrameToKeyboardColors();
    },
    removeCurrentFrame() {
      const editor = editorOf();
      editor.totalFrames.splice(editor.currentIndex, 1);
      editor.currentIndex = Math.max(0, editor.currentIndex - 1);
    },
    clearCurrentFrame() {
      for (const entry of currentFrame()?.allKey ?? []) entry.rgb = BLANK_KEY_COLOR;
    },
    clearAllFrames() {
      Object.assign(editorOf(), { totalFrames: [], currentIndex: 0 });
      store.reset_当前选中按键_单键();
    },
    addUndoList: () => remember(editorOf().undoList),
    undo: () => restore(editorOf().undoList, editorOf().redoList),
    redo: () => restore(editorOf().redoList, editorOf().undoList),
  };
}
