/*
 * Combines the painted keyboard, the frame strip, the pen tools and the write panel into the light
 * editor. Frames, preview and layers live in the store's editor object, which the child components
 * share; only the choice of automatic frames is local and handed to the keyboard. On mounting, the
 * effect clears the selection, shows the current frame and may then read a custom layer from the
 * device. On leaving, it stops the preview and clears the selection again.
 */
import { useEffect, useState } from 'react';
import { getString } from '#i18n/text';
import { appStore } from '#store';
import { isCustomLayerOn } from '#store/light/requests';
import type { AutoFrames } from '#store/light/stroke';
import { Pictogram } from '#ui/artwork/Pictogram';
import { RadioButton } from '#ui/kit/buttons/RadioButton';
import { Pressable } from '#ui/kit/Pressable';
import { TypographyText } from '#ui/kit/text/TypographyText';
import { FrameStrip } from '../controls/FrameStrip';
import styles from './editor.module.css';
import { LightWritePanel } from './LightWritePanel';
import { PaintedKeyboard } from './PaintedKeyboard';
import { PenToolbar } from './PenToolbar';

const autoFrameKinds: readonly AutoFrames[] = ['自动生成帧动画', '自动补帧'];

function PreviewButton() {
  const editor = appStore.state_lightCustomizationPage;
  return (
    <Pressable
      label={getString('预览')}
      isOn={editor.isPlayingPreview}
      className={styles.play}
      onClick={() => {
        // The same flag picks the icon and the action, so one button starts and stops the preview.
        // Starting isn't awaited, which leaves the button usable for stopping.
        if (editor.isPlayingPreview) editor.stopPreviewLightEffectAnimation();
        else void editor.previewLightEffectAnimation();
      }}
    >
      <Pictogram name={editor.isPlayingPreview ? 'pause' : 'play'} />
    </Pressable>
  );
}

/** Lets the user paint single keys, also frame by frame as an animation. */
export function LightEditingPanel() {
  // At most one kind is active. Undefined means none, and clicking the active kind returns to
  // that.
  const [autoFrames, setAutoFrames] = useState<AutoFrames>();
  const { state_lightCustomizationPage: editor, supportDynamicLightEffects: isAnimated } = appStore;

  // Runs again if the keyboard reconnects, since it then has a new record.
  useEffect(() => {
    // Deselect all keys: those selected on another page would look painted.
    appStore.取消选择();
    // Shows the current frame's colours on the keyboard before a layer may be read.
    editor.syncCurrentFrameToKeyboardColors();
    // Read the layer only if it is still the current light effect: reading would replace an effect chosen since.
    const isLayerOn = isCustomLayerOn(
      appStore.getCurrentDevice(),
      editor.selectedCustomizationLayerToWrite - 1,
    );
    // The editor counts layers from 1, `isCustomLayerOn` from 0: layer 1 is checked as 0. The
    // request to update is cleared below even if nothing was read, so it is considered only once.
    if (appStore.shouldUpdateKeyboardColors && isLayerOn) editor.readSeletedCustomizationLayer();
    appStore.shouldUpdateKeyboardColors = false;
    // React also runs this before the effect runs again, so a preview doesn't go on across a
    // change of the record.
    return () => {
      editor.stopPreviewLightEffectAnimation();
      appStore.取消选择();
    };
  }, [editor, appStore.getCurrentDevice().灯效编辑]);

  return (
    <div className={styles.editor}>
      <div className={styles.easel}>
        <PaintedKeyboard autoFrames={autoFrames} />
        {isAnimated && (
          <>
            <div className={styles.frames}>
              <FrameStrip frameObjectType="lightCustomization" maxWidth={840} />
              {editor.totalFrames.length > 0 && <PreviewButton />}
            </div>
            <div className={styles.options}>
              <TypographyText type="小标题" text={getString('编辑')} />
              {autoFrameKinds.map((kind) => (
                <RadioButton
                  key={kind}
                  text={kind}
                  isSelected={autoFrames === kind}
                  onClick={() => setAutoFrames(autoFrames === kind ? undefined : kind)}
                />
              ))}
              <hr />
              <RadioButton
                text="隐藏帧率"
                isSelected={editor.hideFrameDelay}
                onClick={() => {
                  // `FrameStrip` reads this flag and passes undefined instead of each delay, which
                  // makes the tiles leave out their delay fields. The frames keep their delays.
                  editor.hideFrameDelay = !editor.hideFrameDelay;
                }}
              />
            </div>
          </>
        )}
        <PenToolbar />
      </div>
      <LightWritePanel />
    </div>
  );
}
