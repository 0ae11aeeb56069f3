import { type CSSProperties, type ReactNode, useId } from 'react';
import { getString } from '#i18n/text';
import { DialogCloseButton } from '#ui/artwork/DialogButtons';
import { Pictogram } from '#ui/artwork/Pictogram';
import { classNames } from '../classNames';
import { Dialog } from '../layers/Dialog';
import styles from './dialogFrame.module.css';

interface DialogFrameProps {
  /** Shown as is: pass translated text. */
  readonly title?: ReactNode;
  /** Accessible name of a dialog without a title. */
  readonly label?: string;
  readonly icon?: ReactNode;
  readonly tone?: 'light' | 'dark';
  /** Card width in pixels; defaults to the content's width. */
  readonly width?: number;
  /** How dark the page behind gets, from 0 to 1. */
  readonly dim?: number;
  /** Called by the close button and by Escape. Without it, there is no close button. */
  readonly onClose?: () => void;
  /** Whether a click outside the card also closes the dialog. */
  readonly isDismissible?: boolean;
  /** Buttons, in a row at the lower right. */
  readonly actions?: ReactNode;
  readonly className?: string;
  readonly style?: CSSProperties;
  readonly children?: ReactNode;
}

/** A modal dialog on a card over the dimmed page, open while mounted. */
export function DialogFrame({
  title,
  label,
  icon,
  tone = 'light',
  width,
  dim = 0.5,
  onClose,
  isDismissible = false,
  actions,
  className,
  style,
  children,
}: DialogFrameProps) {
  const titleId = useId();
  return (
    <Dialog
      aria-label={label}
      aria-labelledby={title ? titleId : undefined}
      dim={dim}
      data-tone={tone}
      className={classNames(styles.card, tone === 'dark' && styles.dark, className)}
      style={{ width, ...style }}
      onEscape={onClose}
      onClickBeside={isDismissible ? onClose : undefined}
    >
      {(title || icon) && (
        <header>
          {icon}
          <h2 id={titleId}>{title}</h2>
        </header>
      )}
      {children}
      {actions && <footer>{actions}</footer>}
      {onClose && (
        <DialogCloseButton className={styles.close} aria-label={getString('关闭')} onClick={onClose}>
          <Pictogram name="cross" size={18} />
        </DialogCloseButton>
      )}
    </Dialog>
  );
}
