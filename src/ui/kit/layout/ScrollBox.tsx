/*
 * Renders a scrolling `div` and hands it the props it doesn't use itself, `ref` included.
 */
import type { CSSProperties, ReactNode, Ref } from 'react';
import { classNames } from '../classNames';
import styles from './scrollBox.module.css';

interface ScrollBoxProps {
  /** Darkens the scrollbar's thumb; see `useScrollbarHovered`. */
  readonly $isScrollbarHovered?: boolean;
  readonly ref?: Ref<HTMLDivElement>;
  readonly inert?: boolean;
  readonly id?: string;
  readonly className?: string;
  readonly style?: CSSProperties;
  readonly children?: ReactNode;
}

/**
 * `$isScrollbarHovered` is taken out before the spread to keep it off the DOM element. `className`
 * follows the spread and is merged, so a caller's class adds to the box's own.
 */
export const ScrollBox = ({ $isScrollbarHovered, className, ...box }: ScrollBoxProps) => (
  <div
    {...box}
    className={classNames(styles.scrollBox, $isScrollbarHovered && styles.scrollbarHovered, className)}
  />
);
