import type { ReactNode } from 'react';
import { classNames } from '../classNames';
import styles from './squareCheckBox.module.css';

interface SquareCheckBoxProps {
  readonly checked?: boolean;
  /** Pass a `CheckMarkIcon` while checked. */
  readonly children?: ReactNode;
}

/** Only draws the box: the owner handles clicks on it and on its text. */
export const SquareCheckBox = ({ checked = false, children }: SquareCheckBoxProps) => (
  <div className={classNames(styles.box, checked && styles.checked)}>{children}</div>
);

export const CheckMarkIcon = () => (
  <svg width="10" height="8" viewBox="0 0 10 8" fill="none" aria-hidden="true">
    <path
      d="M1 4.2 3.7 6.9 9 1.1"
      stroke="var(--color-text-default)"
      strokeWidth="1.5"
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </svg>
);
