/*
 * Draws a plus or minus button as inline SVG. The `data-steps` attribute matches the selector in
 * useTravelTab.ts, so pressing the button doesn't write pending steps early and quick clicks end
 * up in one write. Tab skips it because of `tabIndex={-1}`.
 */
import { memoWidget } from '#ui/kit/runtime/memoWidget';
import styles from '../magnetic.module.css';

interface PlusMinusIconButtonProps {
  readonly text: '+' | '-';
  readonly disabled?: boolean;
  readonly onClick: () => void;
}

export const PlusMinusIconButton = memoWidget(({ text, disabled, onClick }: PlusMinusIconButtonProps) => (
  <button
    type="button"
    data-steps
    className={styles.stepButton}
    tabIndex={-1}
    disabled={disabled}
    onClick={onClick}
  >
    <svg width="18" height="18" viewBox="0 0 18 18" fill="none" aria-label={text}>
      <title>{text}</title>
      <rect x="0.5" y="0.5" width="17" height="17" rx="3.5" stroke="currentColor" />
      <rect x="5" y="8.25" width="8" height="1.5" fill="currentColor" />
      {text === '+' && <rect x="8.25" y="5" width="1.5" height="8" fill="currentColor" />}
    </svg>
  </button>
));
