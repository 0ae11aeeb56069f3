import { useLayoutEffect } from 'react';
import { Layer } from '../layers/Layer';
import { holdKeys } from './holdKeys';
import styles from './loadingSpinner.module.css';

interface LoadingSpinnerProps {
  /** Shown as it is: callers look it up in the language pack. */
  readonly text?: string;
  /** Covers the whole window and takes all input. */
  readonly shouldLockScreen?: boolean;
}

const Indicator = ({ text }: Pick<LoadingSpinnerProps, 'text'>) => (
  <div className={styles.spinner} role="status">
    <i />
    {text && <span>{text}</span>}
  </div>
);

function ScreenLock({ text }: Pick<LoadingSpinnerProps, 'text'>) {
  // The keys are held back rather than the page made inert: the focus has to be where it was when the lock ends.
  // A plain effect would hold them a moment longer than the lock shows, and a key pressed then would be lost.
  useLayoutEffect(holdKeys, []);
  return (
    <Layer name="lock">
      <div className={`screen-lock ${styles.lock}`}>
        <Indicator text={text} />
      </div>
    </Layer>
  );
}

export const LoadingSpinner = ({ text, shouldLockScreen }: LoadingSpinnerProps) =>
  shouldLockScreen ? <ScreenLock text={text} /> : <Indicator text={text} />;
