import type { ComponentProps } from 'react';
import styles from './dialogButtons.module.css';

type ButtonProps = ComponentProps<'button'>;

const draw = (look: 'cancel' | 'confirm' | 'close', { className = '', ...props }: ButtonProps) => (
  <button type="button" {...props} className={`${styles[look]} ${className}`} />
);

/** The row of a dialog's closing buttons. */
export function DialogButtonRow({ className = '', ...props }: ComponentProps<'div'>) {
  return <div {...props} className={`${styles.row} ${className}`} />;
}

export function DialogCancelButton(props: ButtonProps) {
  return draw('cancel', props);
}

export function DialogConfirmButton(props: ButtonProps) {
  return draw('confirm', props);
}

/** The round button in a dialog's upper right corner; its content is the mark. */
export function DialogCloseButton(props: ButtonProps) {
  return draw('close', props);
}
