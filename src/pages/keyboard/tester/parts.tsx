import { type MouseEvent, memo } from 'react';
import { classNames } from '#ui/kit/classNames';
import { useAutoFitFontSize } from '#ui/kit/layout/useAutoFitFontSize';
import styles from './tester.module.css';

/** For every control of the tester: with the focus, the next Space or Enter under test would press it. */
export const takesNoFocus = {
  tabIndex: -1,
  onMouseDown: (event: MouseEvent) => event.preventDefault(),
};

interface FittedProps {
  readonly text: string;
  /** Font sizes in pixels. */
  readonly max: number;
  readonly min: number;
  readonly lineHeight?: number;
  readonly wraps?: boolean;
  readonly className?: string;
}

/** A text that shrinks until it fits its box. */
export const Fitted = memo(({ text, max, min, lineHeight = 1.5, wraps, className }: FittedProps) => {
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
      {text}
    </span>
  );
});
