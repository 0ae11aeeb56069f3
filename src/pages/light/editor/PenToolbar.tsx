/*
 * Shows the pen options and the frame tools of the light editor. The pen options write straight to
 * the shared editor state, where the pipette and the random colour exclude each other. The frame
 * tools are pairs of an icon and an editor method, and a single function runs whichever method was
 * clicked.
 */
import { getString } from '#i18n/text';
import { ColorSwatch } from '#pages/shared/pickers/ColorSwatch';
import { appStore } from '#store';
import { HomePageIndex } from '#store/navigation';
import { FunctionIconButton } from '#ui/keyboard/cells/FunctionIconButton';
import { SvgIconButton } from '#ui/kit/buttons/IconButton';
import { RadioButton } from '#ui/kit/buttons/RadioButton';
import styles from './editor.module.css';

/** Keyboards without animations get only the first tool. */
const frameTools = [
  ['清空当前帧', 'clearCurrentFrame'],
  ['加帧', 'addFrame'],
  ['减帧', 'removeCurrentFrame'],
  ['复制上一帧', 'copyPreviousFrame'],
  ['撤回', 'undo'],
  ['恢复', 'redo'],
  ['删除所有帧', 'clearAllFrames'],
] as const;

/** These operations record their own undo step. A second one would make an undo do nothing. */
const recordsOwnUndoStep: ReadonlySet<string> = new Set(['copyPreviousFrame', 'undo', 'redo']);

/**
 * Stops the preview first, then records the undo step before the operation changes the frames, and
 * shows the resulting frame last. For example, `addFrame` runs after `addUndoList`, while `undo`
 * runs without it.
 */
function applyTool(operation: (typeof frameTools)[number][1]): void {
  const editor = appStore.state_lightCustomizationPage;
  editor.stopPreviewLightEffectAnimation();
  if (!recordsOwnUndoStep.has(operation)) editor.addUndoList();
  editor[operation]();
  editor.syncCurrentFrameToKeyboardColors();
}

export function PenToolbar() {
  const editor = appStore.state_lightCustomizationPage;
  // Sets both flags at once, so at most one is on: 'pipette' gives true and false, 'random' gives
  // false and true, 'plain' turns both off. A click on an active option passes 'plain' and so
  // switches it off.
  const setPen = (mode: 'plain' | 'pipette' | 'random') => {
    editor.penColorPickerOn = mode === 'pipette';
    editor.isRandomColor = mode === 'random';
  };

  return (
    <div className={styles.toolbar}>
      <div className={styles.options}>
        <div className={styles.labelled}>
          {getString('画笔颜色')}
          <ColorSwatch
            color={editor.penColor}
            label={getString('画笔颜色')}
            size={32}
            onClick={() => setPen('plain')}
            onChange={(colour) => {
              editor.penColor = colour;
            }}
          />
        </div>
        <div className={styles.labelled}>
          {getString('取色器')}
          <SvgIconButton
            type="ColorPickerPen"
            on={editor.penColorPickerOn}
            onClick={() => setPen(editor.penColorPickerOn ? 'plain' : 'pipette')}
          />
        </div>
        <RadioButton
          text="随机颜色"
          isSelected={editor.isRandomColor}
          onClick={() => setPen(editor.isRandomColor ? 'plain' : 'random')}
        />
      </div>
      <div className={styles.tools}>
        {frameTools.slice(0, appStore.supportDynamicLightEffects ? undefined : 1).map(([icon, operation]) => (
          <FunctionIconButton
            key={icon}
            type={icon}
            page={HomePageIndex.灯光设置页}
            onClick={() => applyTool(operation)}
          />
        ))}
      </div>
    </div>
  );
}
