import { useWidgetRef } from '../runtime/widgetHooks';
import { isNarrowWindow } from '../text/textSize';
import { rawValue, toStep } from './geometry';
import { useSliderInput } from './useSliderInput';

export const templateWidth = 360;
export const templateHeight = 60;

export interface ValueSliderProps {
  readonly value: number;
  readonly min?: number;
  readonly max?: number;
  readonly step?: number;
  readonly disabled?: boolean;
  /** Committed once per drag, at its end. */
  readonly onChange?: (value: number, committed: boolean) => void;
}

/** The parts that every slider from left to right has: it reports while dragged and commits at the end. */
export function useValueSlider({
  value,
  min = 0,
  max = 2,
  step = 0.01,
  disabled = false,
  onChange,
}: ValueSliderProps) {
  const ref = useWidgetRef();
  const range = { min, max, step };
  const report = (raw: number, committed: boolean) => onChange?.(toStep(raw, range), committed);
  const dragging = useSliderInput(ref, {
    contained: true,
    onPress({ x }) {
      if (disabled) return false;
      report(rawValue(x, range), false);
      return true;
    },
    onMove: ({ x }) => report(rawValue(x, range), false),
    onRelease: ({ x }) => report(rawValue(x, range), true),
    onStep(direction) {
      if (!disabled) report(value + direction * step, true);
    },
  });
  const scale = isNarrowWindow() ? 0.7 : 1;
  return {
    ref,
    range,
    dragging,
    state: disabled ? 'disable' : dragging ? 'drag' : 'default',
    scale,
    box: { divRef: ref, width: templateWidth, height: templateHeight, scale, disabled },
  } as const;
}
