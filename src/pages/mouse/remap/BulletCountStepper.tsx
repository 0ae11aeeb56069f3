import { type KeyboardEvent, useState } from 'react';
import { Pictogram } from '#ui/artwork/Pictogram';
import { Pressable } from '#ui/kit/Pressable';
import { type Range, readWholeNumber, withinRange } from '#ui/kit/page/wholeNumbers';
import styles from './recoil.module.css';

interface BulletCountStepperProps {
  readonly label: string;
  readonly value: number;
  readonly range: Range;
  readonly disabled?: boolean;
  readonly onChange: (value: number) => void;
}

/** A box for a count between a minus and a plus. */
export function BulletCountStepper({ label, value, range, disabled, onChange }: BulletCountStepperProps) {
  /** Undefined while the box shows the value. */
  const [typed, setTyped] = useState<string>();
  const settle = (step: number) => {
    setTyped(undefined);
    onChange(withinRange((typed === undefined ? value : readWholeNumber(typed)) + step, range));
  };
  const type = (text: string) => {
    const number = Number.parseInt(text, 10);
    setTyped(number < range.min || number > range.max ? `${withinRange(number, range)}` : text);
  };
  const pressKey = (event: KeyboardEvent) => {
    const step = { Enter: 0, ArrowUp: 1, ArrowDown: -1 }[event.key];
    if (step === undefined) return;
    event.preventDefault();
    settle(step);
  };
  const button = (icon: 'minus' | 'plus', step: number) => (
    <Pressable label={`${label} ${step > 0 ? '+' : '-'}`} disabled={disabled} onClick={() => settle(step)}>
      <Pictogram name={icon} size={16} />
    </Pressable>
  );

  return (
    <div className={styles.countStepper}>
      {button('minus', -1)}
      <input
        inputMode="numeric"
        aria-label={label}
        value={typed ?? value}
        disabled={disabled}
        onChange={({ target }) => type(target.value)}
        onKeyDown={pressKey}
        onBlur={() => typed !== undefined && settle(0)}
      />
      {button('plus', 1)}
    </div>
  );
}
