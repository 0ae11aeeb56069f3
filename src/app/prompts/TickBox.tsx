/*
 * Draws a check box with its label as one button. It keeps no state: a click reports the opposite
 * of checked, and the tick moves when the parent passes the new value.
 */
import { getString, type TextKey } from '#i18n/text';
import { CheckMarkIcon, SquareCheckBox } from '#ui/kit/page/SquareCheckBox';
import './prompts.css';

interface TickBoxProps {
  /**
   * A text key that is translated here, so don't pass translated text.
   */
  readonly label: TextKey;
  readonly checked: boolean;
  readonly onChange: (checked: boolean) => void;
}

export const TickBox = ({ label, checked, onChange }: TickBoxProps) => (
  <button
    type="button"
    role="checkbox"
    aria-checked={checked}
    className="tick-box"
    onClick={() => onChange(!checked)}
  >
    <SquareCheckBox checked={checked}>{checked && <CheckMarkIcon />}</SquareCheckBox>
    {getString(label)}
  </button>
);
