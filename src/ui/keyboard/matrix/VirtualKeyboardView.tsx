/*
 * Draws the keys of a layout inside a scaled frame and reports the code of a clicked key through
 * `onSelect`. It keeps no selection itself, and without `onSelect` a click does nothing.
 */
import type { CSSProperties } from 'react';
import { getLayoutSize, type LayoutKey } from '#profiles/layouts/genericLayouts';
import { KeyFace } from './KeyFace';
import styles from './matrix.module.css';
import { ScaledLayoutFrame } from './ScaledLayoutFrame';

interface VirtualKeyboardViewProps {
  readonly layouts: readonly LayoutKey[];
  readonly cStyle?: CSSProperties;
  readonly onSelect?: (code: string) => void;
}

/**
 * Goes to the frame's backdrop, not to the keys. The frame applies its own width and height after
 * this style.
 */
const outline: CSSProperties = { background: 'none', border: '2px solid #D9D7D7' };

/** A keyboard of outlined keys, to choose one by a click. Public API, unused here. */
export function VirtualKeyboardView({ layouts, cStyle, onSelect }: VirtualKeyboardViewProps) {
  const { w, h } = getLayoutSize(layouts);
  return (
    <ScaledLayoutFrame layoutW={w} layoutH={h} bStyle={outline} cStyle={cStyle}>
      {layouts.map((key) => (
        <KeyFace
          key={key.code}
          layoutKey={key}
          className={styles.outlined}
          onClick={() => onSelect?.(key.code)}
        />
      ))}
    </ScaledLayoutFrame>
  );
}
