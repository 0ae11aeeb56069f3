import { type CSSProperties, useEffect, useState } from 'react';
import { useWindowWidth } from '../runtime/useWindowWidth';
import { mediumWindow, narrowWindow } from '../text/textSize';
import { type Range, readWholeNumber, settleTyped, withinRange } from './wholeNumbers';
import './numberStepper.css';

interface NumberStepperProps {
  readonly value: number;
  readonly onChange: (value: number) => void;
  readonly range?: Range;
  /** Distance of the arrows' steps, and the grid of typed values. */
  readonly step?: number;
  readonly disabled?: boolean;
  /** Left margin in pixels. */
  readonly left?: number;
  readonly style?: CSSProperties;
}

/** A box for a whole number, with arrows. */
export function NumberStepper({ value, onChange, range, step, disabled, left, style }: NumberStepperProps) {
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
  const arrow = (symbol: string, direction: number) => (
    <button
      type="button"
      tabIndex={-1}
      disabled={disabled}
      onClick={() => change(withinRange(readWholeNumber(text) + direction * (step ?? 1), range))}
    >
      {symbol}
    </button>
  );

  return (
    <div
      className={`number-stepper ${isNarrow ? 'narrow' : ''}`}
      style={{
        width: isNarrow ? 60 : windowWidth <= mediumWindow ? 65 : 70,
        marginLeft: left ?? (isNarrow ? 5 : 10),
      }}
    >
      <input
        inputMode="numeric"
        value={text}
        disabled={disabled}
        style={style}
        onChange={(event) => setText(event.target.value)}
        onKeyDown={(event) => event.key === 'Enter' && event.currentTarget.blur()}
        onBlur={() => change(settleTyped(text, range, step))}
      />
      <div className="number-stepper-arrows">
        {arrow('▲', 1)}
        {arrow('▼', -1)}
      </div>
    </div>
  );
}
