import { type CSSProperties, type KeyboardEvent, useEffect, useState } from 'react';
import { classNames } from '../classNames';
import { useWindowWidth } from '../runtime/useWindowWidth';
import { mediumWindow, narrowWindow } from '../text/textSize';
import styles from './numberStepper.module.css';
import { type Range, readWholeNumber, settleTyped, withinRange } from './wholeNumbers';

interface NumberStepperProps {
  /** Its name; a `<label>` around it names it as well. */
  readonly label?: string;
  readonly value: number;
  readonly onChange: (value: number) => void;
  readonly range?: Range;
  /** A typed number lay outside the range; `onChange` gets the nearest one inside. */
  readonly onOutOfRange?: (typed: number) => void;
  /** Distance of the arrows' steps, and the grid of typed values. */
  readonly step?: number;
  readonly disabled?: boolean;
  /** Left margin in pixels. */
  readonly left?: number;
  /** Without it the box has room for four digits. */
  readonly width?: CSSProperties['width'];
  readonly style?: CSSProperties;
}

/** A box for a whole number, with arrows. */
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
  const [text, setText] = useState(`${value}`);
  const windowWidth = useWindowWidth();
  const isNarrow = windowWidth <= narrowWindow;

  useEffect(() => setText(`${value}`), [value]);
  useEffect(() => {
    const allowed = withinRange(value, range);
    if (allowed !== value) onChange(allowed);
  }, [value, range?.min, range?.max]);

  const change = (next: number) => {
    setText(`${next}`);
    onChange(next);
  };
  const settle = () => {
    // Passing through the box on the way to another control changes nothing.
    if (text === `${value}`) return;
    const typed = readWholeNumber(text);
    if (withinRange(typed, range) !== typed) onOutOfRange?.(typed);
    change(settleTyped(text, range, step));
  };
  const stepBy = (direction: number) =>
    change(withinRange(readWholeNumber(text) + direction * (step ?? 1), range));
  const pressKey = (event: KeyboardEvent) => {
    const direction = { ArrowUp: 1, ArrowDown: -1 }[event.key];
    if (direction) {
      event.preventDefault();
      stepBy(direction);
    } else if (event.key === 'Enter') settle();
  };
  const arrow = (symbol: string, direction: number) => (
    <button type="button" tabIndex={-1} disabled={disabled} onClick={() => stepBy(direction)}>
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
        inputMode="numeric"
        role="spinbutton"
        aria-label={label}
        aria-valuenow={value}
        aria-valuemin={range?.min}
        aria-valuemax={range?.max}
        value={text}
        disabled={disabled}
        style={style}
        onChange={(event) => setText(event.target.value)}
        onKeyDown={pressKey}
        onBlur={settle}
      />
      <div className={styles.arrows}>
        {arrow('▲', 1)}
        {arrow('▼', -1)}
      </div>
    </div>
  );
}
