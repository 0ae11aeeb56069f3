import { sleep } from '#base/waiting';
import type { AppStore } from '../index';
import { setKeyColours } from './frames';
import type { EditorOf, PreviewOperations } from './types';

/** Plays the frames on the keyboard picture, without writing them to the keyboard. */
export function previewOperations(store: AppStore, editorOf: EditorOf): PreviewOperations {
  const isNewest = (version: number) => editorOf()._previewAnimationVersion === version;
  // Another device gets a new editor. Stop the preview then: it would overwrite the colours of the new picture.
  const goesOn = (version: number) =>
    editorOf().isPlayingPreview && isNewest(version) && store.state_lightCustomizationPage === editorOf();

  return {
    async previewLightEffectAnimation(loop = false) {
      const editor = editorOf();
      const version = ++editor._previewAnimationVersion;
      editor.isPlayingPreview = true;
      do await editor.framesToKeyboardState(editor.totalFrames, version);
      while (loop && goesOn(version) && editor.totalFrames.length > 0);
      if (isNewest(version)) editor.isPlayingPreview = false;
    },
    stopPreviewLightEffectAnimation() {
      editorOf().isPlayingPreview = false;
    },
    async framesToKeyboardState(frames, version) {
      for (const [index, { allKey, delay }] of frames.entries()) {
        if (!goesOn(version)) return;
        setKeyColours(store.keyboardState, allKey);
        editorOf().currentIndex = index;
        await sleep(delay);
      }
    },
  };
}
