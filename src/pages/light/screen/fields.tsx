import { clamp } from '#base/numbers';
import { getString, type TextKey } from '#i18n/text';
import { SecondaryButton } from '#ui/kit/buttons/DialogButtons';
import { digitsOf } from '#ui/kit/typing/numbers';
import { useDraftInput } from '#ui/kit/typing/useDraftInput';
import styles from './panel.module.css';

interface ActionButtonProps {
  readonly text: TextKey;
  readonly disabled?: boolean;
  readonly onClick: () => void;
}

export const ActionButton = ({ text, ...button }: ActionButtonProps) => (
  <SecondaryButton {...button} text={getString(text)} w={240} h={36} />
);

interface DigitsFieldProps {
  readonly label: TextKey;
  readonly unit: string;
  readonly value: number;
  readonly min: number;
  readonly max: number;
  /** Called with a value from `min` to `max` while the user types digits, and with the old value after a cancel. */
  readonly onChange: (value: number) => void;
  /** Called when the user confirms the value with Enter or leaves the input. */
  readonly onCommit: () => void;
}

export function DigitsField({ label, unit, value, min, max, onChange, onCommit }: DigitsFieldProps) {
  const { input } = useDraftInput({
    value,
    accept(typed) {
      const digits = digitsOf(typed);
      if (!digits) return '';
      const number = clamp(Number(digits), min, max);
      onChange(number);
      return `${number}`;
    },
    onCommit(text) {
      if (!text) return undefined;
      onCommit();
      return text;
    },
    onCancel: () => onChange(value),
  });
  return (
    <label className={styles.field}>
      {getString(label)}
      <span className={styles.digits}>
        <input {...input} aria-label={getString(label)} inputMode="numeric" />
        {unit}
      </span>
    </label>
  );
}

interface LayerFieldProps {
  readonly label: TextKey;
  /** Layer numbers as texts, from "1". `initialLayer` and `onChange` count from 0. */
  readonly layers: readonly string[];
  readonly initialLayer: number;
  readonly onChange: (layer: number) => void;
}

export const LayerField = ({ label, layers, initialLayer, onChange }: LayerFieldProps) => (
  <label className={styles.field}>
    {getString(label)}
    <select
      aria-label={getString(label)}
      defaultValue={initialLayer + 1}
      onChange={({ target }) => onChange(Number(target.value) - 1)}
    >
      {layers.map((name) => (
        <option key={name}>{name}</option>
      ))}
    </select>
  </label>
);
