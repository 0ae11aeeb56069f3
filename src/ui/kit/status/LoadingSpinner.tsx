import { type MouseEvent, type ReactNode, useLayoutEffect, useRef } from 'react';
import { useRestoreFocus } from '../focus/useRestoreFocus';
import { Layer } from '../layers/Layer';
import './earlyPress';
import { holdKeys } from './holdKeys';
import styles from './loadingSpinner.module.css';

interface LoadingSpinnerProps {
  /** Shown as is: pass translated text. */
  readonly text?: string;
  /** Covers the whole window and blocks its input. */
  readonly shouldLockScreen?: boolean;
  /** Buttons for a lock that may last, such as one to add another device. */
  readonly children?: ReactNode;
}

const Indicator = ({ text }: Pick<LoadingSpinnerProps, 'text'>) => (
  <div className={styles.spinner} role="status">
    <i />
    {text && <span>{text}</span>}
  </div>
);

function LockControls({ children }: Pick<LoadingSpinnerProps, 'children'>) {
  const ref = useRef<HTMLDivElement>(null);
  useRestoreFocus(ref);
  return (
    <div ref={ref} tabIndex={-1} className={styles.controls}>
      {children}
    </div>
  );
}

/** Keeps the focus in an input that is pressed again: the first press of a double click may have shown the lock. */
function keepFocus(press: MouseEvent): void {
  const below = document.elementsFromPoint(press.clientX, press.clientY);
  if (!document.activeElement || !below.includes(document.activeElement)) return;
  press.preventDefault();
  // Chromium would otherwise deselect the input's text on release. By then, the lock may be gone.
  window.addEventListener('mouseup', (release) => release.preventDefault(), { once: true });
}

function ScreenLock({ text, children }: Pick<LoadingSpinnerProps, 'text' | 'children'>) {
  // Block the keys instead of making the page inert, which would lose the focus. This needs a layout effect: a plain
  // one ends slightly later than the lock disappears, and a key pressed in between would be lost.
  useLayoutEffect(holdKeys, []);
  return (
    <Layer name="lock" isModal={Boolean(children)}>
      <div
        className={`screen-lock ${styles.lock}`}
        {...(children ? { tabIndex: -1 } : { onMouseDown: keepFocus })}
      >
        <Indicator text={text} />
        {children && <LockControls>{children}</LockControls>}
      </div>
    </Layer>
  );
}

export const LoadingSpinner = ({ text, shouldLockScreen, children }: LoadingSpinnerProps) =>
  shouldLockScreen ? <ScreenLock text={text}>{children}</ScreenLock> : <Indicator text={text} />;
