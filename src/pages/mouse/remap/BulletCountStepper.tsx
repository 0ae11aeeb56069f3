/*
 * A number input between minus and plus buttons. Typing and button steps both run through
 * `useDraftInput`, and their results reach the owner through `change`, which applies the range
 * first.
 */
import { Pictogram } from '#ui/artwork/Pictogram';
import { Pressable } from '#ui/kit/Pressable';
import { type Range, readWhole, withinRange } from '#ui/kit/typing/numbers';
import { useDraftInput } from '#ui/kit/typing/useDraftInput';
import styles from './recoil.module.css';

interface BulletCountStepperProps {
  readonly label: string;
  readonly value: number;
  readonly range: Range;
  readonly disabled?: boolean;
  readonly onChange: (value: number) => void;
}

export function BulletCountStepper({ label, value, range, disabled, onChange }: BulletCountStepperProps) {
  // Returns the allowed count as well as reporting it, so that the draft can show what was really
  // stored.
  const change = (count: number) => {
    const allowed = withinRange(count, range);
    onChange(allowed);
    return allowed;
  };
  const typing = useDraftInput({
    value,
    accept(text) {
      const count = readWhole(text);
      const allowed = count === undefined ? count : withinRange(count, range);
      // Keeps the text as typed unless the range alters its number. Text without a readable number
      // passes too, so the field can be emptied while typing.
      return allowed === count ? text : `${allowed}`;
    },
    onCommit(text) {
      const count = readWhole(text);
      // Only steps and "Clear" remove all bullets: a typed 0 counts as 1.
      return count === undefined ? undefined : change(count || 1);
    },
    // Steps from the draft, not the stored value: with "12" typed over a stored 5, plus gives 13.
    // An unreadable draft falls back to `value`.
    onStep: (text, direction) => change((readWhole(text) ?? value) + direction),
  });
  const button = (icon: 'minus' | 'plus', step: 1 | -1) => (
    <Pressable
      label={`${label} ${step > 0 ? '+' : '-'}`}
      disabled={disabled}
      onClick={() => typing.step(step)}
    >
      <Pictogram name={icon} size={16} />
    </Pressable>
  );

  return (
    <div className={styles.countStepper}>
      {button('minus', -1)}
      <input {...typing.input} inputMode="numeric" aria-label={label} disabled={disabled} />
      {button('plus', 1)}
    </div>
  );
}
