import './dialogButtons.css';
import type { ComponentProps } from 'react';

type ButtonProps = ComponentProps<'button'>;

const draw = (look: 'cancel' | 'confirm' | 'close', { className = '', ...props }: ButtonProps) => (
  <button type="button" {...props} className={`dialog-button-${look} ${className}`} />
);

/** The row of a dialog's closing buttons. */
export function DialogButtonRow({ className = '', ...props }: ComponentProps<'div'>) {
  return <div {...props} className={`dialog-button-row ${className}`} />;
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
