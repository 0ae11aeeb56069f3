import { Pictogram } from '#ui/artwork/Pictogram';
import { Pressable } from '#ui/kit/Pressable';
import { plainNumber, readDecimal, readGrouped } from '#ui/kit/typing/numbers';
import { useDraftInput } from '#ui/kit/typing/useDraftInput';
import { decimalsOf, type SliderRange, snapped } from '../engine/sliders';
import styles from './fields.module.css';

interface NumberProps extends Partial<SliderRange> {
  readonly label: string;
  readonly value: number;
  readonly onChange: (value: number) => void;
  readonly disabled?: boolean;
}

/** Trims the text, because copied numbers often have spaces around them. */
function asNumberText(typed: string) {
  const plain = plainNumber(typed).trim();
  return /^[+-]?\d*[.,]?\d*$/.test(plain) ? plain : undefined;
}

function NumberBox({
  label,
  value,
  onChange,
  disabled,
  suffix,
  ...given
}: NumberProps & { suffix?: string }) {
  const { min = -Infinity, max = Infinity, step = 1 } = given;
  const read = decimalsOf(step) > 0 ? readDecimal : readGrouped;
  const change = (wanted: number) => {
    const next = snapped(wanted, { min, max, step });
    onChange(next);
    return next.toFixed(decimalsOf(step));
  };
  const typing = useDraftInput({
    value: value.toFixed(decimalsOf(step)),
    accept: asNumberText,
    onCommit(text) {
      const typed = read(text);
      return typed === undefined ? undefined : change(typed);
    },
    onStep: (text, direction) => change((read(text) ?? value) + direction * step),
  });
  const arrow = (name: 'chevronUp' | 'chevronDown', sign: string, direction: 1 | -1) => (
    <Pressable
      label={`${label} ${sign}`}
      tabIndex={-1}
      disabled={disabled}
      onClick={() => typing.step(direction)}
    >
      <Pictogram name={name} size={14} />
    </Pressable>
  );
  return (
    <div className={styles.box}>
      <input
        {...typing.input}
        role="spinbutton"
        inputMode="decimal"
        aria-label={label}
        aria-valuenow={value}
        aria-valuemin={given.min}
        aria-valuemax={given.max}
        disabled={disabled}
      />
      {suffix}
      <div className={styles.arrows}>
        {arrow('chevronUp', '+', 1)}
        {arrow('chevronDown', '−', -1)}
      </div>
    </div>
  );
}

/** For whole numbers. */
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
