/*
 * Shows a text in a span, with a font size that `useAutoFitFontSize` chooses between `min` and
 * `max`, for one line or for several.
 */
import { memo, type ReactNode } from 'react';
import { classNames } from '../classNames';
import { useAutoFitFontSize } from '../layout/useAutoFitFontSize';
import styles from './fitted.module.css';

interface FittedProps {
  /**
   * The size is fitted to this string even if `children` are shown, so both need the same words.
   */
  readonly text: string;
  /** Font sizes in pixels. */
  readonly max: number;
  readonly min: number;
  /**
   * A multiple of the font size, not pixels.
   */
  readonly lineHeight?: number;
  readonly wraps?: boolean;
  readonly className?: string;
  /** `text` with markup, shown in its place. */
  readonly children?: ReactNode;
}

export const Fitted = memo(
  ({ text, max, min, lineHeight = 1.5, wraps, className, children }: FittedProps) => {
    const { ref, inlineStyle } = useAutoFitFontSize<HTMLSpanElement>(text, {
      maxSizePx: max,
      minSizePx: min,
      lineHeightRatio: lineHeight,
      mode: wraps ? 'multi-line' : 'single-line',
    });
    return (
      <span
        ref={ref}
        className={classNames(styles.fitted, wraps && styles.wraps, className)}
        style={inlineStyle}
      >
        {children ?? text}
      </span>
    );
  },
);
