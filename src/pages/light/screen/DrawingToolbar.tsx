/*
 * Provides the tools for drawing on the device's screen: pen, eraser, colour, picture import and
 * frame operations. The selected tool and the pen's colour are local state, which an effect passes
 * on to the shared drawing board. The frame tools call methods of that board directly, and a
 * chosen picture file is handed to the parent.
 */
import { useEffect, useRef, useState } from 'react';
import { messageBus } from '#services/streams';
import { appStore } from '#store';
import { HomePageIndex } from '#store/navigation';
import type { IconButtonProps } from '#ui/keyboard/cells/iconButton';
import { ToolIconButton } from '#ui/keyboard/cells/ToolIconButton';
import { memoWidget } from '#ui/kit/runtime/memoWidget';
import { useWidgetRef } from '#ui/kit/runtime/widgetHooks';
import { HelpTip } from '#ui/kit/tooltip/HelpTip';
import { PenColorPopup, PenSizePopup } from './PenPopups';
import styles from './toolbar.module.css';

/** Nearly black. Black edges of a picture aren't sent, so pixels erased to 0 could stay on the device's screen. */
const ERASED = 0x000001;

/**
 * Each name is an icon type, a React key and a key of `anchors`, so a new tool needs an anchor as
 * well.
 */
const penTools = ['画笔', '橡皮擦', '画笔颜色'] as const;
type PenToolName = (typeof penTools)[number];

const Tool = (props: Pick<IconButtonProps, 'type' | 'isCurrent' | 'onClick'>) => (
  <ToolIconButton {...props} page={HomePageIndex.屏幕设置页} alwaysShowText />
);

function PenTools() {
  const [tool, setTool] = useState<PenToolName>('画笔');
  const [isPopupOpen, setIsPopupOpen] = useState(false);
  // Kept apart from the board's colour, which is `ERASED` while the eraser is selected. Without
  // this copy, the user's colour would be lost then.
  const [color, setColor] = useState(appStore.drawingBoard.pen.color);
  const anchors = { 画笔: useWidgetRef(), 橡皮擦: useWidgetRef(), 画笔颜色: useWidgetRef() };

  // Restore the pen's colour on unmount: the toolbar always starts with the pen, not with the eraser.
  useEffect(() => {
    // Keep the board in a variable, so that the cleanup resets the same one that was set here.
    const board = appStore.drawingBoard;
    board.setPen({ color: tool === '橡皮擦' ? ERASED : color });
    // This also runs before the effect runs again, with the colour of the earlier render. Going
    // from red to blue sets red once more and then blue, so the new colour wins.
    return () => board.setPen({ color });
  }, [tool, color]);

  const choose = (chosen: PenToolName) => {
    // Another tool opens its popup, the current tool toggles it. With the pen selected and its
    // popup closed, a click on the pen opens it, a second one closes it, and a click on the eraser
    // then opens the eraser's.
    setIsPopupOpen(chosen !== tool || !isPopupOpen);
    setTool(chosen);
  };
  // Shared by both popups, and always anchored to the selected tool. The size popup has the tool
  // as its key, so a switch from pen to eraser mounts it anew and it checks again whether it was
  // opened by keyboard.
  const popup = {
    triggerRef: anchors[tool],
    onClose() {
      // The focused element disappears with the popup, so give the focus back to the tool's button.
      if (document.activeElement?.matches(':focus-visible'))
        anchors[tool].current?.querySelector('button')?.focus();
      setIsPopupOpen(false);
    },
  };

  return (
    <>
      {penTools.map((name) => (
        <div key={name} ref={anchors[name]}>
          <Tool type={name} isCurrent={name === tool} onClick={() => choose(name)} />
        </div>
      ))}
      {isPopupOpen &&
        (tool === '画笔颜色' ? (
          <PenColorPopup {...popup} color={color} setPenColorNumber={setColor} />
        ) : (
          <PenSizePopup key={tool} {...popup} />
        ))}
    </>
  );
}

interface DrawingToolbarProps {
  readonly onImageFileSelected: (file: File) => void;
}

function ChoosePictureButton({ onImageFileSelected }: DrawingToolbarProps) {
  const chooser = useRef<HTMLInputElement>(null);
  return (
    <>
      <Tool type="选择照片" onClick={() => chooser.current?.click()} />
      <input
        ref={chooser}
        type="file"
        accept="image/*"
        hidden
        onChange={({ target }) => {
          const file = target.files?.[0];
          // No file, no call: the list can be empty.
          if (file) onImageFileSelected(file);
          // So that the same file can be chosen again.
          target.value = '';
        }}
      />
    </>
  );
}

function addFrame(): void {
  const board = appStore.drawingBoard;
  // A falsy result means that no frame was added. The message then names the limit.
  if (board.addFrame()) return;
  messageBus.next({ type: 'error', message: ['帧数超过最大限制', ` (${board.maxFrameCount})`] });
}

/**
 * The second entries are methods of the drawing board that are called without arguments. Adding a
 * frame isn't among them, because its result has to be checked.
 */
const frameTools = [
  ['减帧', 'reduceFrame'],
  ['复制上一帧', 'copyPrevious'],
  ['撤回', 'undo'],
  ['恢复', 'redo'],
  ['清空当前帧', 'clearCurrentFrame'],
  ['删除所有帧', 'cleanAll'],
] as const;

export const DrawingToolbar = memoWidget(({ onImageFileSelected }: DrawingToolbarProps) => (
  <div className={styles.toolbar}>
    <div className={styles.tools}>
      <PenTools />
      <ChoosePictureButton onImageFileSelected={onImageFileSelected} />
      <Tool type="加帧" onClick={addFrame} />
      {frameTools.map(([type, operation]) => (
        <Tool key={type} type={type} onClick={() => appStore.drawingBoard[operation]()} />
      ))}
    </div>
    <HelpTip text="弹窗_屏幕设置画板提示文本" position="top" />
  </div>
));
