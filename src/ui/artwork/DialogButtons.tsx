/*
 * Draws the buttons of a dialog and the row around them; the looks come from the CSS module.
 */
import type { ComponentProps } from 'react';
import styles from './dialogButtons.module.css';

type ButtonProps = ComponentProps<'button'>;

/**
 * `type` stands before the spread, so callers can override it; `className` stands after it, so
 * theirs is added to the look.
 */
const draw = (look: 'cancel' | 'confirm' | 'close', { className = '', ...props }: ButtonProps) => (
  <button type="button" {...props} className={`${styles[look]} ${className}`} />
);

export function DialogButtonRow({ className = '', ...props }: ComponentProps<'div'>) {
  return <div {...props} className={`${styles.row} ${className}`} />;
}

export function DialogCancelButton(props: ButtonProps) {
  return draw('cancel', props);
}

export function DialogConfirmButton(props: ButtonProps) {
  return draw('confirm', props);
}

/** Round button in the dialog's upper right corner. Pass its icon as children. */
export function DialogCloseButton(props: ButtonProps) {
  return draw('close', props);
}
