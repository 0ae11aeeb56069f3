/*
 * A vertical slider whose value grows away from the end with the dead zone. Pointer positions and
 * arrow keys both go through `report`, which rounds to a step, remembers the result and tells the
 * owner. The picture is then drawn from the remembered value during a drag and from the owner's
 * value otherwise. `end` mirrors the input and the drawing alike, so both must change together.
 */
import { useState } from 'react';
import type { TemplateProps } from '../runtime/templateFamily';
import { useWidgetRef } from '../runtime/widgetHooks';
import { fractionOf, rawValue, toStep } from './geometry';
import { SliderBox, type SliderName } from './SliderBox';
import { useSliderInput } from './useSliderInput';
import { useVerticalPicture } from './useVerticalPicture';

export interface DeadZoneSliderProps extends SliderName {
  readonly value: number;
  readonly min?: number;
  readonly max?: number;
  readonly step?: number;
  /** Text beside the thumb, at most two lines. */
  readonly str?: string;
  readonly onChange?: (value: number) => void;
  readonly onMouseUp?: () => void;
}

interface VariantProps extends TemplateProps {
  /** The end of the travel where the dead zone is; the value grows away from there. */
  readonly end: 'top' | 'bottom';
}

export function DeadZoneSlider({
  template,
  end,
  label,
  value,
  min = 0,
  max = 1,
  step = 0.01,
  str = '',
  onChange,
  onMouseUp,
}: DeadZoneSliderProps & VariantProps) {
  const ref = useWidgetRef();
  const range = { min, max, step };
  // While dragging, show the value that was reported: the owner may return it late, or rounded differently.
  const [reported, setReported] = useState(value);
  const report = (raw: number) => {
    const next = toStep(raw, range);
    setReported(next);
    onChange?.(next);
  };
  // `y` counts from the top. For the end `bottom`, a press at 0.25 becomes the fraction 0.75, and
  // the `fraction` given to the picture below turns it back into 0.25, under the pointer.
  const reportAt = (y: number) => report(rawValue(end === 'top' ? y : 1 - y, range));
  const dragging = useSliderInput(ref, {
    onPress({ y }) {
      // Reporting at the press itself matters: `reported` may still hold an old value, which the
      // drag would show until the first move.
      reportAt(y);
      return true;
    },
    onMove: ({ y }) => reportAt(y),
    onRelease: () => onMouseUp?.(),
    keys: {
      value,
      range,
      growsDown: end === 'top',
      settle: (raw) => toStep(raw, range),
      onStep: report,
      onCommit: () => onMouseUp?.(),
    },
  });

  const fraction = fractionOf(dragging ? reported : value, range);
  const box = useVerticalPicture({
    ref,
    template,
    size: { width: 90, height: 183 },
    scales: [0.7, 0.8],
    state: dragging ? 'drag' : 'default',
    side: end === 'top' ? 'left' : 'right',
    fraction: end === 'top' ? fraction : 1 - fraction,
    text: { str, x: end === 'top' ? -10 : 2, y: 5 },
    deadZone: ({ y, height }) => [y, height],
  });

  return <SliderBox {...box} label={label} value={value} valueText={str} range={range} />;
}
