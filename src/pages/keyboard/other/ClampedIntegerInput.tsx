/*
 * Keeps typed text as a draft and reports a whole number only when the draft is committed, limited
 * to `min` and `max`. The value returned from `onCommit` is the one that was passed to `onChange`,
 * so field and caller agree.
 */
import type { CSSProperties } from 'react';
import { clamp } from '#base/numbers';
import { digitsOnly, readWhole } from '#ui/kit/typing/numbers';
import { useDraftInput } from '#ui/kit/typing/useDraftInput';
import styles from './clampedIntegerInput.module.css';

interface ClampedIntegerInputProps {
  readonly label?: string;
  readonly value: number;
  readonly onChange: (value: number) => void;
  readonly min?: number;
  readonly max?: number;
  /** In pixels. */
  readonly width?: number;
  readonly unit?: string;
}

/** An input for a whole number. `onChange` is called on Enter, or when the input loses the focus. */
export function ClampedIntegerInput({
  label,
  value,
  onChange,
  min = 0,
  max,
  width = 368,
  unit,
}: ClampedIntegerInputProps) {
  const { input } = useDraftInput({
    value,
    accept: digitsOnly,
    onCommit(text) {
      const typed = readWhole(text);
      // Text that doesn't read as a number ends here, before `onChange` is called.
      if (typed === undefined) return undefined;
      // Without `max` there is no upper limit. With limits of 1 and 10, typing 25 commits 10, and
      // 0 commits 1.
      const allowed = clamp(typed, min, max ?? Number.POSITIVE_INFINITY);
      onChange(allowed);
      return allowed;
    },
  });
  return (
    <label
      className={styles.clampedInteger}
      style={{ width, '--unit': unit ? '40px' : '0px' } as CSSProperties}
    >
      <input
        {...input}
        aria-label={label}
        inputMode="numeric"
        placeholder={max === undefined ? `${min}+` : `${min}-${max}`}
      />
      {unit && <span>{unit}</span>}
    </label>
  );
}
