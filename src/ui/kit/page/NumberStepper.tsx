import { type CSSProperties, useEffect } from 'react';
import { classNames } from '../classNames';
import { useWindowWidth } from '../runtime/useWindowWidth';
import { mediumWindow, narrowWindow } from '../text/textSize';
import { onGrid, type Range, readWhole, withinRange } from '../typing/numbers';
import { useDraftInput } from '../typing/useDraftInput';
import styles from './numberStepper.module.css';

interface NumberStepperProps {
  /** Accessible name; not needed inside a `<label>`. */
  readonly label?: string;
  readonly value: number;
  readonly onChange: (value: number) => void;
  readonly range?: Range;
  /** Called if a typed number is outside the range; `onChange` then gets the nearest allowed one. */
  readonly onOutOfRange?: (typed: number) => void;
  /** Amount by which the arrows change the value. Typed values are rounded to its multiples. */
  readonly step?: number | ((value: number) => number);
  readonly disabled?: boolean;
  /** Left margin in pixels. */
  readonly left?: number;
  /** Defaults to room for four digits. */
  readonly width?: CSSProperties['width'];
  readonly style?: CSSProperties;
}

/** An input for a whole number, with buttons to raise and lower it. */
export function NumberStepper({
  label,
  value,
  onChange,
  range,
  onOutOfRange,
  step,
  disabled,
  left,
  width,
  style,
}: NumberStepperProps) {
  const windowWidth = useWindowWidth();
  const isNarrow = windowWidth <= narrowWindow;

  useEffect(() => {
    const allowed = withinRange(value, range);
    if (allowed !== value) onChange(allowed);
  }, [value, range?.min, range?.max]);

  const stepAt = (at: number) => (typeof step === 'function' ? step(at) : step);
  const change = (next: number) => {
    onChange(next);
    return next;
  };
  const typing = useDraftInput({
    value,
    onCommit(text) {
      const typed = readWhole(text);
      if (typed === undefined) return undefined;
      if (withinRange(typed, range) !== typed) onOutOfRange?.(typed);
      return change(onGrid(typed, range, stepAt(typed)));
    },
    onStep(text, direction) {
      const from = readWhole(text) ?? value;
      const distance = stepAt(from) ?? 1;
      // From a value between two steps, such as an end of the range, go to the next step.
      const steps = direction > 0 ? Math.floor(from / distance) + 1 : Math.ceil(from / distance) - 1;
      return change(withinRange(steps * distance, range));
    },
  });
  const arrow = (symbol: string, direction: 1 | -1) => (
    <button type="button" tabIndex={-1} disabled={disabled} onClick={() => typing.step(direction)}>
      {symbol}
    </button>
  );

  return (
    <div
      className={classNames(styles.stepper, isNarrow && styles.narrow)}
      style={{
        width: width ?? (isNarrow ? 60 : windowWidth <= mediumWindow ? 65 : 70),
        marginLeft: left ?? (isNarrow ? 5 : 10),
      }}
    >
      <input
        {...typing.input}
        inputMode="numeric"
        role="spinbutton"
        aria-label={label}
        aria-valuenow={value}
        aria-valuemin={range?.min}
        aria-valuemax={range?.max}
        disabled={disabled}
        style={style}
      />
      <div className={styles.arrows}>
        {arrow('▲', 1)}
        {arrow('▼', -1)}
      </div>
    </div>
  );
}
