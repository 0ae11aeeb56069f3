/*
 * Provides the popups for the size and the colour of the pen on the drawing board. Both wrap the
 * same popover, anchored above the button of their tool, and focus an option if they were opened
 * by keyboard. The size goes straight to the board, while the colour goes to the toolbar, which
 * decides what the board gets.
 */
import { useState } from 'react';
import { HexColorPicker } from 'react-colorful';
import { getString } from '#i18n/text';
import { numToUiColor, uiColorToNum } from '#keys/colour';
import { appStore } from '#store';
import { Popover, type PopoverProps } from '#ui/kit/layers/Popover';
import { Pressable } from '#ui/kit/Pressable';
import type { ElementRef } from '#ui/kit/runtime/widgetHooks';
import { translatePicker } from '#ui/kit/translatePicker';
import styles from './toolbar.module.css';

interface PopupProps {
  readonly triggerRef: ElementRef;
  readonly onClose: () => void;
}

/** Whether the popup was opened by keyboard. It then takes the focus, since Tab doesn't lead from its button to it. */
const useOpenedByKey = () => useState(() => document.activeElement?.matches(':focus-visible') ?? false)[0];

/**
 * Anchor and placement come after the spread props, so these can't override them.
 */
const Popup = ({ triggerRef, ...popover }: PopupProps & Omit<PopoverProps, 'anchor'>) => (
  <Popover {...popover} anchor={triggerRef} placement="top" />
);

/**
 * Diameters of the drawn dots, in pixels. The pen's size is the index, not the diameter: the
 * entries 8, 11 and 14 stand for sizes 0, 1 and 2, labelled 1 × 1, 3 × 3 and 5 × 5.
 */
const dotDiameters = [8, 11, 14];

/** Pen and eraser share one size. */
export function PenSizePopup(popup: PopupProps) {
  // A copy for display, because setting the size on the board alone wouldn't redraw the popup. A
  // click therefore updates both.
  const [size, setSize] = useState(appStore.drawingBoard.pen.size);
  const isOpenedByKey = useOpenedByKey();
  return (
    <Popup {...popup} role="radiogroup" aria-label={getString('尺寸')} className={styles.sizes}>
      {dotDiameters.map((diameter, reach) => (
        <Pressable
          key={diameter}
          role="radio"
          label={`${2 * reach + 1} × ${2 * reach + 1}`}
          isOn={reach === size}
          autoFocus={isOpenedByKey && reach === size}
          onClick={() => {
            appStore.drawingBoard.setPen({ size: reach });
            setSize(reach);
          }}
        >
          <i style={{ width: diameter, height: diameter }} />
        </Pressable>
      ))}
    </Popup>
  );
}

/**
 * Colours as 0xRRGGBB. They must differ from each other, since they are also React keys, and the
 * first one takes the focus when the popup is opened by keyboard.
 */
const presets = [0xffffff, 0xff0000, 0xff8000, 0xffff00, 0x00ff00, 0x00ffff, 0x0000ff, 0xff00ff];

interface PenColorPopupProps extends PopupProps {
  readonly color: number;
  readonly setPenColorNumber: (color: number) => void;
}

/**
 * Holds no colour itself: picker and presets both report a number, and the new `color` comes back
 * from the toolbar. A preset is marked only on an exact match, so 0xff0000 marks red, but 0xff0001
 * marks none.
 */
export function PenColorPopup({ color, setPenColorNumber, ...popup }: PenColorPopupProps) {
  const isOpenedByKey = useOpenedByKey();
  return (
    <Popup {...popup} role="group" aria-label={getString('画笔颜色')} className={styles.colours}>
      <div ref={translatePicker}>
        <HexColorPicker
          color={numToUiColor(color)}
          onChange={(hex) => setPenColorNumber(uiColorToNum(hex))}
        />
      </div>
      <div className={styles.presets}>
        {presets.map((preset, index) => (
          <Pressable
            key={preset}
            label={numToUiColor(preset)}
            isOn={preset === color}
            autoFocus={isOpenedByKey && index === 0}
            style={{ background: numToUiColor(preset) }}
            onClick={() => setPenColorNumber(preset)}
          />
        ))}
      </div>
    </Popup>
  );
}
