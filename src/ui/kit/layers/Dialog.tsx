import { type ComponentProps, useEffect, useRef } from 'react';
import { classNames } from '../classNames';
import { useEscape } from '../focus/useEscape';
import { useRestoreFocus } from '../focus/useRestoreFocus';
import { useLatest } from '../runtime/useLatest';
import styles from './dialog.module.css';
import { Layer } from './Layer';

interface DialogProps extends Omit<ComponentProps<'dialog'>, 'ref' | 'open' | 'role'> {
  /** An `alertdialog` is drawn above everything else. */
  readonly role?: 'dialog' | 'alertdialog';
  /** How dark the page behind gets, from 0 to 1. */
  readonly dim?: number;
  readonly onEscape?: () => void;
  readonly onClickBeside?: () => void;
}

/** Takes the focus and blocks the page behind while mounted. Has no look of its own: see `DialogFrame`. */
export function Dialog({
  role = 'dialog',
  dim = 0.5,
  onEscape,
  onClickBeside,
  className,
  ...dialog
}: DialogProps) {
  const ref = useRef<HTMLDialogElement>(null);
  const backdrop = useRef<HTMLDivElement>(null);
  const clickBeside = useLatest(onClickBeside);
  useRestoreFocus(ref);
  useEscape(onEscape);

  // Listen on the backdrop, not on a parent of the dialog: that would also get a click when the user selects text in
  // the dialog and releases the button outside.
  useEffect(() => {
    backdrop.current?.addEventListener('click', () => clickBeside.current?.());
    backdrop.current?.addEventListener('mousedown', (event) => event.preventDefault());
  }, []);

  return (
    <Layer name={role === 'alertdialog' ? 'alert' : 'dialog'} isModal>
      <div className={styles.window}>
        <div ref={backdrop} className={styles.backdrop} style={{ opacity: dim }} />
        <dialog
          {...dialog}
          ref={ref}
          open
          role={role}
          aria-modal="true"
          tabIndex={-1}
          className={classNames(styles.dialog, className)}
        />
      </div>
    </Layer>
  );
}
