import { useState } from 'react';
import { clamp } from '#base/numbers';

export interface NumberRange {
  readonly min: number;
  readonly max: number;
  /** Its decimals are those that values have. */
  readonly step: number;
}

const decimalsOf = (step: number) => `${step}`.split('.')[1]?.length ?? 2;

/** What a typed text stands for. Half the world writes a decimal comma. */
export function readNumber(text: string, { min, max, step }: NumberRange): number {
  const typed = Number.parseFloat(text.replace(/,/g, '.').replace(/[^\d.-]/g, ''));
  const value = Number.isNaN(typed) ? min : clamp(typed, min, max);
  return Number(value.toFixed(decimalsOf(step)));
}

interface StepNumberInputProps extends NumberRange {
  readonly value: number;
  readonly disabled?: boolean;
  readonly label?: string;
  /** A typed value counts once the box is left or Enter is pressed. */
  readonly onChange: (value: number) => void;
}

export function StepNumberInput({ value, disabled, label, onChange, ...range }: StepNumberInputProps) {
  const [typed, setTyped] = useState<string>();
  const report = (text: string) => {
    setTyped(undefined);
    onChange(readNumber(text, range));
  };
  return (
    <input
      className="step-number"
      inputMode="decimal"
      aria-label={label}
      disabled={disabled}
      value={typed ?? value.toFixed(decimalsOf(range.step))}
      onFocus={({ currentTarget }) => currentTarget.select()}
      onChange={({ target }) => setTyped(target.value)}
      // Passing through the box isn't a change: it would be written to all selected keys.
      onBlur={() => typed !== undefined && report(typed)}
      onKeyDown={({ key, currentTarget }) => {
        if (key !== 'Enter') return;
        report(currentTarget.value);
        currentTarget.select();
      }}
    />
  );
}
