/*
 * Draws a key, or a short text, as a button with states for the pointer and for being disabled.
 * `CharacterKeyCell` settles the label and passes the rest to `TextCell`, which builds the
 * template in `onInit` and updates the state, label and font size in `onRefresh`. The helpers
 * above `TextCell` turn the props into CSS. A click also ends the highlighting of the key cells in
 * `appStore`.
 */
import type { CSSProperties } from 'react';
import { clamp } from '#base/numbers';
import { getKeyLegendTable } from '#keys/legends';
import { appStore } from '#store';
import { Pressable } from '#ui/kit/Pressable';
import { memoWidget } from '#ui/kit/runtime/memoWidget';
import { SvgToolkit } from '#ui/kit/runtime/svgToolkit';
import { useButtonRef, useHovered, usePressed, useTemplateComponent } from '#ui/kit/runtime/widgetHooks';
import { cssValues, writeAttribute, writeStyle } from '#ui/kit/runtime/write';
import { fittingSize } from '../labels/legend';
import { CELL_SIDE, cellTemplates, pointerState } from './templates';

export interface CharacterKeyCellProps {
  readonly keyCode?: string;
  /** Replaces the key's legend. */
  readonly text?: string;
  readonly disabled?: boolean;
  /**
   * Shows the cell as if the pointer held it down, and marks the button as on.
   */
  readonly press?: boolean;
  readonly wrap?: boolean;
  /** Whether the cell stays above the overlay that dims the page. */
  readonly isHighlight?: boolean;
  /**
   * Takes precedence over `textLength`. Setting it also switches off the fitting of the font size.
   */
  readonly width?: number | string;
  readonly height?: number | string;
  /**
   * Lets the content decide the height; `height` is then ignored.
   */
  readonly notSqure?: boolean;
  /** Width in characters, for cells that aren't square. */
  readonly textLength?: number;
  readonly textOverflow?: CSSProperties['textOverflow'];
  readonly onClick?: () => void;
}

const chinese = /[\u4e00-\u9fa5]/;

/** Returns the CSS width for a number of characters. Chinese ones are wider than `ch`, the width of a "0". */
const widthFor = (length: number, text: string) =>
  `${Number(((chinese.test(text) ? length * 1.2 : length) + 1).toFixed(2))}ch`;

function cellSize({ width, height, notSqure, textLength, text = '' }: CharacterKeyCellProps): CSSProperties {
  // An explicit width wins, then the text length, then the standard side. A `textLength` of 5
  // gives `6ch` for Latin text and 5 × 1.2 + 1 = `7ch` for Chinese; 0 counts as not given.
  const ownWidth = width ?? (notSqure && textLength ? widthFor(textLength, text) : CELL_SIDE);
  return {
    boxSizing: 'border-box',
    width: ownWidth,
    minWidth: ownWidth,
    ...(notSqure
      ? { height: 'auto', minHeight: 'auto', aspectRatio: 'auto' }
      : // No padding: otherwise "L-Ctrl" would break after its hyphen.
        { height: height ?? CELL_SIDE, minHeight: height ?? CELL_SIDE, aspectRatio: '1 / 1', padding: 0 }),
  };
}

/** Shrinks the legend of a square cell until it fits on one line. */
function fontSize({ wrap, notSqure, width }: CharacterKeyCellProps, label: string): string {
  // Only square cells of standard width with one line are fitted; the others use a fixed size.
  if (wrap || notSqure || width !== undefined) return '0.75rem';
  // The side is taken as 4% of the window's width, between 40 and 56 pixels: 48 for a window of
  // 1200. The fitted size is then divided by 16 to get rem.
  const side = clamp(0.04 * window.innerWidth, 40, 56);
  return `${fittingSize([label], side) / 16}rem`;
}

const textStyle = ({ wrap, textOverflow, width = 'auto' }: CharacterKeyCellProps): CSSProperties => ({
  lineHeight: 1.2,
  textAlign: 'center',
  height: 'auto',
  whiteSpace: wrap && !textOverflow ? 'pre-wrap' : 'nowrap',
  // Clip only horizontally: the tail of a "g" reaches below its line.
  ...(textOverflow && { maxWidth: width, minWidth: 0, overflowX: 'clip', textOverflow }),
});

const TextCell = memoWidget(function TextCell(props: CharacterKeyCellProps) {
  const { text: label = '', disabled = false, press = false, notSqure, isHighlight, textOverflow } = props;
  const ref = useButtonRef();
  const hovered = useHovered(ref);
  const pressed = usePressed(ref);

  useTemplateComponent({
    ref,
    // Writes the size and border to the drawings of all states at once, so that a change of state
    // doesn't change the cell's size. `onRefresh` doesn't write them again.
    onInit(container) {
      const component = cellTemplates.cell_基本字符(container);
      const size = cssValues(cellSize(props));
      for (const [state, { root, id }] of Object.entries(component.status)) {
        if (!root) continue;
        writeStyle(root, { ...size, border: `2px solid var(--color-cell-border-${state})` });
        // A label that may be cut off keeps the template's own alignment instead of being centred.
        if (!textOverflow) Object.assign(root.style, { justifyContent: 'center', alignItems: 'center' });
        if (id['text']) writeStyle(id['text'], cssValues(textStyle(props)));
      }
      return component;
    },
    onRefresh(component) {
      // `disabled` comes first, so a disabled cell shows neither hover nor press.
      const state = disabled ? 'disable' : pointerState(press || pressed, hovered);
      const title = component.show((states) => states[state])?.id['text'];
      if (!title) return;
      SvgToolkit.setText(title, label);
      writeStyle(title, { 'font-size': fontSize(props, label) });
      // The visible label may be cut off, so the tooltip holds all of it.
      if (textOverflow) writeAttribute(title, 'title', label);
    },
  });

  // The button itself needs the minimum size too, but only when the cell is square.
  const minimum = notSqure ? {} : { minWidth: CELL_SIDE, minHeight: CELL_SIDE, aspectRatio: '1 / 1' };
  return (
    <Pressable
      ref={ref}
      label={label}
      isOn={props.press}
      disabled={disabled}
      style={{
        position: 'relative',
        justifyContent: 'center',
        zIndex: isHighlight ? 'var(--layer-above-veil)' : undefined,
        borderRadius: 12,
        opacity: disabled ? 0.5 : 1,
        ...minimum,
      }}
      onClick={() => {
        // The callback runs while the highlighting is still on. Clearing the flag afterwards ends
        // the choice that a click on `DksComboCell` starts, even if the callback sets the flag
        // itself.
        props.onClick?.();
        appStore.isHighlightKeyCells = false;
      }}
    />
  );
});

/** A button for one key, or for any short text. */
export function CharacterKeyCell({ keyCode, text, ...cell }: CharacterKeyCellProps) {
  // An empty `text` falls back to the legend as well. A code without a legend leaves the label
  // undefined, which `TextCell` shows as an empty string.
  return (
    <TextCell {...cell} text={text || (keyCode && getKeyLegendTable(appStore.keyboardLanguage)[keyCode])} />
  );
}
