import { useState } from 'react';
import { clamp } from '#base/numbers';
import { getString, type TextKey } from '#i18n/text';
import { SecondaryButton } from '#ui/kit/buttons/DialogButtons';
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
  /** With every key, already within the limits. */
  readonly onChange: (value: number) => void;
  readonly onLeave: () => void;
}

export function DigitsField({ label, unit, value, min, max, onChange, onLeave }: DigitsFieldProps) {
  // The store's value arrives with the next redraw, too late for the next key. An empty field stays empty to type in.
  const [typed, setTyped] = useState<string>();
  const type = (text: string) => {
    const digits = text.replace(/\D/g, '');
    const number = clamp(Number(digits), min, max);
    setTyped(digits && `${number}`);
    onChange(number);
  };
  return (
    <label className={styles.field}>
      {getString(label)}
      <span className={styles.digits}>
        <input
          aria-label={getString(label)}
          inputMode="numeric"
          value={typed ?? value}
          onChange={({ target }) => type(target.value)}
          onKeyDown={({ key, currentTarget }) => key === 'Enter' && currentTarget.blur()}
          onBlur={() => {
            setTyped(undefined);
            onLeave();
          }}
        />
        {unit}
      </span>
    </label>
  );
}

interface LayerFieldProps {
  readonly label: TextKey;
  /** Their names count from 1. */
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
