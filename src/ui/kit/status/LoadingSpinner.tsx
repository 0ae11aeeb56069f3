import { useEffect } from 'react';
import { createPortal } from 'react-dom';
import './loadingSpinner.css';

interface LoadingSpinnerProps {
  /** Shown as it is: callers look it up in the language pack. */
  readonly text?: string;
  /** Covers the whole window and takes all input. */
  readonly shouldLockScreen?: boolean;
}

const Indicator = ({ text }: Pick<LoadingSpinnerProps, 'text'>) => (
  <div className="loading-spinner" role="status">
    <i />
    {text && <span>{text}</span>}
  </div>
);

const keyEvents = ['keydown', 'keyup'] as const;

function ScreenLock({ text }: Pick<LoadingSpinnerProps, 'text'>) {
  useEffect(() => {
    const swallow = (event: KeyboardEvent) => {
      event.preventDefault();
      event.stopImmediatePropagation();
    };
    for (const name of keyEvents) window.addEventListener(name, swallow, true);
    return () => {
      for (const name of keyEvents) window.removeEventListener(name, swallow, true);
    };
  }, []);
  // In the body, because a moving or scaled parent would hold a fixed layer within itself.
  return createPortal(
    <div className="screen-lock">
      <Indicator text={text} />
    </div>,
    document.body,
  );
}

export const LoadingSpinner = ({ text, shouldLockScreen }: LoadingSpinnerProps) =>
  shouldLockScreen ? <ScreenLock text={text} /> : <Indicator text={text} />;
