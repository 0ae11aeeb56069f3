import { Pictogram } from '#ui/artwork/Pictogram';
import { Pressable } from '#ui/kit/Pressable';
import { decimalsOf, type SliderRange, snapped } from '../engine/sliders';
import { DraftInput } from './DraftInput';
import styles from './fields.module.css';

interface NumberProps extends Partial<SliderRange> {
  readonly label: string;
  readonly value: number;
  readonly onChange: (value: number) => void;
  readonly disabled?: boolean;
}

const asNumberText = (typed: string) => (/^[+-]?\d*\.?\d*$/.test(typed) ? typed : undefined);

function NumberBox({
  label,
  value,
  onChange,
  disabled,
  suffix,
  ...given
}: NumberProps & { suffix?: string }) {
  const { min = -Infinity, max = Infinity, step = 1 } = given;
  const allowed = (wanted: number) => snapped(wanted, { min, max, step });
  const stepBy = (direction: number) => onChange(allowed(value + direction * step));
  const commit = (text: string) => {
    const typed = allowed(Number.parseFloat(text));
    if (Number.isFinite(typed) && typed !== value) onChange(typed);
  };
  const arrow = (name: 'chevronUp' | 'chevronDown', sign: string, direction: number) => (
    <Pressable label={`${label} ${sign}`} tabIndex={-1} disabled={disabled} onClick={() => stepBy(direction)}>
      <Pictogram name={name} size={14} />
    </Pressable>
  );
  return (
    <div className={styles.box}>
      <DraftInput
        role="spinbutton"
        inputMode="decimal"
        aria-label={label}
        aria-valuenow={value}
        aria-valuemin={given.min}
        aria-valuemax={given.max}
        disabled={disabled}
        value={value.toFixed(decimalsOf(step))}
        accept={asNumberText}
        onCommit={commit}
        onKeyDown={(event) => {
          const direction = { ArrowUp: 1, ArrowDown: -1 }[event.key];
          if (!direction) return;
          event.preventDefault();
          stepBy(direction);
        }}
      />
      {suffix}
      <div className={styles.arrows}>
        {arrow('chevronUp', '+', 1)}
        {arrow('chevronDown', '−', -1)}
      </div>
    </div>
  );
}

/** A row with a label and a whole number. */
export const NumberField = ({ unit, ...number }: Omit<NumberProps, 'step'> & { unit: string }) => (
  <div className={styles.row}>
    <span>{number.label}</span>
    <NumberBox {...number} />
    <span className={styles.unit}>{unit}</span>
  </div>
);

export function SliderRow({ valueSuffix, ...given }: NumberProps & { valueSuffix?: string }) {
  const { label, value, onChange, disabled, min = 0, max = 100, step = 1 } = given;
  const shared = { value, disabled, min, max, step };
  return (
    <div className={styles.row}>
      <span>{label}</span>
      <input
        {...shared}
        type="range"
        aria-label={label}
        className={styles.track}
        style={{ backgroundSize: `${(100 * (value - min)) / (max - min)}% 6px, 100% 6px` }}
        onChange={({ target }) => onChange(target.valueAsNumber)}
      />
      <NumberBox {...shared} label={label} suffix={valueSuffix} onChange={onChange} />
    </div>
  );
}
