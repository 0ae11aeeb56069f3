import { type CSSProperties, useState } from 'react';
import { clamp } from '#base/numbers';
import styles from './clampedIntegerInput.module.css';

interface ClampedIntegerInputProps {
  readonly label?: string;
  readonly value: number;
  readonly onChange: (value: number) => void;
  readonly min?: number;
  readonly max?: number;
  /** In pixels. */
  readonly width?: number;
  /** Shown after the field. */
  readonly unit?: string;
}

/** What a typed text stands for within the limits; an empty one is the least. */
export function readClamped(text: string, min = 0, max = Number.POSITIVE_INFINITY): number {
  const value = Number.parseInt(text, 10);
  return Number.isNaN(value) ? min : clamp(value, min, max);
}

/** A field for a whole number, which counts once the field is left. */
export function ClampedIntegerInput({
  label,
  value,
  onChange,
  min = 0,
  max,
  width = 368,
  unit,
}: ClampedIntegerInputProps) {
  const [typed, setTyped] = useState<string>();
  return (
    <label
      className={styles.clampedInteger}
      style={{ width, '--unit': unit ? '40px' : '0px' } as CSSProperties}
    >
      <input
        aria-label={label}
        inputMode="numeric"
        value={typed ?? value}
        placeholder={max === undefined ? `${min}+` : `${min}-${max}`}
        onChange={({ target }) => /^\d*$/.test(target.value) && setTyped(target.value)}
        onKeyDown={({ key, currentTarget }) => key === 'Enter' && currentTarget.blur()}
        onBlur={() => {
          // Merely passing through the field confirms nothing: what it shows may be rounded.
          if (typed === undefined) return;
          setTyped(undefined);
          onChange(readClamped(typed, min, max));
        }}
      />
      {unit && <span>{unit}</span>}
    </label>
  );
}
