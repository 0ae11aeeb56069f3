/*
 * Draws one key cap at its layout position, with its legend after the content that the caller
 * passes in. Mouse handlers go straight to the outer element, and `style` is applied last, so it
 * can override the position and size.
 */
import type { CSSProperties, MouseEventHandler, ReactNode } from 'react';
import { DefaultKeyLegendsTwoLine } from '#keys/legends';
import type { LayoutKey } from '#profiles/layouts/genericLayouts';
import { classNames } from '#ui/kit/classNames';
import styles from './matrix.module.css';

interface KeyFaceProps {
  readonly layoutKey: LayoutKey;
  readonly className?: string;
  readonly style?: CSSProperties;
  readonly onMouseDown?: MouseEventHandler;
  readonly onMouseEnter?: MouseEventHandler;
  readonly onClick?: MouseEventHandler;
  readonly children?: ReactNode;
}

export const KeyFace = ({ layoutKey, className, style, children, ...handlers }: KeyFaceProps) => {
  // The cap is 4 pixels smaller than its cell each way, which leaves a gap between neighbours.
  const { code, x, y, w, h } = layoutKey;
  return (
    <div
      className={classNames(styles.layoutKey, className)}
      data-key={code}
      style={{ left: x, top: y, width: w - 4, height: h - 4, ...style }}
      {...handlers}
    >
      {children}
      <span>{DefaultKeyLegendsTwoLine[code] ?? ''}</span>
    </div>
  );
};
