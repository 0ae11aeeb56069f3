import styles from './prompts.module.css';

/** Stands before the title of a dialog that asks for a decision. */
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
  /** Both texts are shown as they are. */
  readonly cancelText: string;
  readonly confirmText: string;
  readonly onCancel: () => void;
  readonly onConfirm: () => void;
}

/** The two ways out of a dark dialog, side by side however long their texts are. */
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
