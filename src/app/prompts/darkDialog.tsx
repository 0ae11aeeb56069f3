/*
 * Holds the warning icon and the pair of buttons that the dark prompts hand to DialogFrame.
 * Neither keeps state, and the buttons just call the handlers they are given.
 */
import styles from './prompts.module.css';

/**
 * The second part of the path is almost without length: its round line caps make it the dot of the
 * exclamation mark.
 */
export const WarningMark = () => (
  <svg width="28" height="28" viewBox="0 0 28 28" style={{ flexShrink: 0 }} aria-hidden="true">
    <circle cx="14" cy="14" r="12" fill="var(--color-warning)" />
    <path
      d="M14 8v7M14 19.5v.01"
      stroke="var(--color-text-default)"
      strokeWidth="2.5"
      strokeLinecap="round"
    />
  </svg>
);

interface DialogActionsProps {
  /** Both texts are shown as is: pass translated ones. */
  readonly cancelText: string;
  readonly confirmText: string;
  readonly onCancel: () => void;
  readonly onConfirm: () => void;
}

export const DialogActions = ({ cancelText, confirmText, onCancel, onConfirm }: DialogActionsProps) => (
  <div className={styles.actions}>
    <button type="button" className={styles.cancel} onClick={onCancel}>
      {cancelText}
    </button>
    <button type="button" className={styles.confirm} onClick={onConfirm}>
      {confirmText}
    </button>
  </div>
);
