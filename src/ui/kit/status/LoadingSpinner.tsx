import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { useRestoreFocus } from '../focus/useRestoreFocus';
import { Layer } from '../layers/Layer';
import './earlyPress';
import { holdKeys } from './holdKeys';
import styles from './loadingSpinner.module.css';

interface LoadingSpinnerProps {
  /** Shown as it is: callers look it up in the language pack. */
  readonly text?: string;
  /** Covers the whole window and takes all input. */
  readonly shouldLockScreen?: boolean;
  /** What can be done about a lock that may last. */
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

function ScreenLock({ text, children }: Pick<LoadingSpinnerProps, 'text' | 'children'>) {
  // The keys are held back rather than the page made inert: the focus has to be where it was when the lock ends.
  // A plain effect would hold them a moment longer than the lock shows, and a key pressed then would be lost.
  useLayoutEffect(holdKeys, []);
  return (
    <Layer name="lock" isModal={Boolean(children)}>
      <div className={`screen-lock ${styles.lock}`} tabIndex={children ? -1 : undefined}>
        <Indicator text={text} />
        {children && <LockControls>{children}</LockControls>}
      </div>
    </Layer>
  );
}

export const LoadingSpinner = ({ text, shouldLockScreen, children }: LoadingSpinnerProps) =>
  shouldLockScreen ? <ScreenLock text={text}>{children}</ScreenLock> : <Indicator text={text} />;
