import { useEffect, useRef, useState } from 'react';
import { clamp } from '#base/numbers';
import { appStore } from '#store';
import { steadyWidget } from '#ui/kit/runtime/steadyWidget';
import styles from '../magnetic.module.css';

export interface NumberRange {
  readonly min: number;
  readonly max: number;
  /** Its decimals are those that values have. */
  readonly step: number;
}

const decimalsOf = (step: number) => `${step}`.split('.')[1]?.length ?? 2;

/** What a typed text stands for; undefined if it holds no number. Half the world writes a decimal comma. */
export function readNumber(text: string, { min, max, step }: NumberRange): number | undefined {
  const typed = Number.parseFloat(text.replace(/,/g, '.').replace(/[^\d.-]/g, ''));
  return Number.isNaN(typed) ? undefined : Number(clamp(typed, min, max).toFixed(decimalsOf(step)));
}

interface StepNumberInputProps extends NumberRange {
  readonly value: number;
  readonly disabled?: boolean;
  readonly label?: string;
  /** A typed value counts once the box is left or Enter is pressed. */
  readonly onChange: (value: number) => void;
}

const Box = steadyWidget(function Box(props: StepNumberInputProps & { readonly selection: string }) {
  const { value, disabled, label, selection, onChange, ...range } = props;
  const ref = useRef<HTMLInputElement>(null);
  const [typed, setTyped] = useState<string>();
  const report = (text: string) => {
    setTyped(undefined);
    const number = readNumber(text, range);
    if (number !== undefined) onChange(number);
  };

  // The browser takes the focus away only after the press has selected another key, which would get the value.
  useEffect(() => {
    const leave = ({ target }: PointerEvent) => {
      if (target !== ref.current) ref.current?.blur();
    };
    window.addEventListener('pointerdown', leave, true);
    return () => window.removeEventListener('pointerdown', leave, true);
  }, []);
  // The selection changed by itself, as with another layer: the text was meant for other keys.
  useEffect(() => setTyped(undefined), [selection]);

  return (
    <input
      ref={ref}
      className={styles.stepNumber}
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
});

/** A box for a travel of the selected keys. */
export const StepNumberInput = (props: StepNumberInputProps) => (
  <Box {...props} selection={appStore.当前选中按键_多键.join()} />
);
