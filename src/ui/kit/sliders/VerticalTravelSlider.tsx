/*
 * Draws a vertical slider whose value stops at the edge of a dead zone at the bottom of the track.
 * Pointer positions become raw values in `reportAt`, and `settle` limits and rounds them before
 * `onChange` gets them; arrow keys take the same path. The end of a drag or of a series of keys
 * calls `onMouseUp` without a value, so the owner has to keep the last one from `onChange`.
 */
import { useEffect } from 'react';
import { clamp } from '#base/numbers';
import type { TemplateProps } from '../runtime/templateFamily';
import { useWidgetRef } from '../runtime/widgetHooks';
import type { DeadZoneSliderProps } from './DeadZoneSlider';
import { fractionOf, rawValue, toStep } from './geometry';
import { SliderBox } from './SliderBox';
import { useSliderInput } from './useSliderInput';
import { useVerticalPicture } from './useVerticalPicture';

export interface VerticalDeadZoneSliderProps extends DeadZoneSliderProps {
  /** Size of the dead zone (死区) at the bottom of the track, which the value can't enter. */
  readonly 死区Value?: number;
  /**
   * Hides only the drawing of the dead zone: the value still can't enter it.
   */
  readonly 隐藏死区?: boolean;
  readonly disabled?: boolean;
}

interface VariantProps extends TemplateProps {
  /** Whether the value grows downwards. */
  readonly topToBottom: boolean;
}

export function VerticalTravelSlider(props: VerticalDeadZoneSliderProps & VariantProps) {
  const {
    template,
    topToBottom,
    value,
    min = 0,
    max = 1,
    step = 0.01,
    死区Value: deadZone = 0,
    disabled = false,
    str = '',
  } = props;
  const ref = useWidgetRef();
  const range = { min, max, step };
  // The bottom is the `max` end if the value grows downwards, so the dead zone lowers the upper
  // limit. Otherwise it sets the lower limit.
  const [lowest, highest] = topToBottom ? [min, max - deadZone] : [deadZone, max];
  const allowed = (raw: number) => clamp(raw, lowest, highest);
  // Rounding can lead back into the dead zone, hence the second clamp. With `max` 4, dead zone 0.5
  // and step 1, growing downwards, 3.9 becomes 3.5, rounds to 4 and ends at 3.5, off the step
  // grid.
  const settle = (raw: number) => allowed(toStep(allowed(raw), range));
  const report = (raw: number) => props.onChange?.(settle(raw));
  const reportAt = (y: number) => report(rawValue(topToBottom ? y : 1 - y, range));

  // Runs on mounting and when the dead zone changes. A value that is now inside moves exactly to
  // the edge, without rounding to a step.
  useEffect(() => {
    const isInDeadZone = topToBottom ? value > highest : value < lowest;
    if (isInDeadZone) props.onChange?.(allowed(value));
  }, [deadZone]);

  const dragging = useSliderInput(ref, {
    onPress({ y }) {
      if (!disabled) reportAt(y);
      return !disabled;
    },
    onMove: ({ y }) => reportAt(y),
    onRelease: () => props.onMouseUp?.(),
    keys: {
      value,
      range,
      disabled,
      growsDown: topToBottom,
      settle,
      onStep: report,
      onCommit: () => props.onMouseUp?.(),
    },
  });

  const fraction = fractionOf(value, range);
  const box = useVerticalPicture({
    ref,
    template,
    size: { width: 90, height: 183 },
    scales: [0.7, 1],
    state: dragging ? 'drag' : 'default',
    side: topToBottom ? 'left' : 'right',
    fraction: topToBottom ? fraction : 1 - fraction,
    text: { str, x: topToBottom ? -5 : 5, y: 3 },
    deadZone({ height }) {
      // `deadZonePath` adds a rounded end of 6 px below `bottom`. At height 183, a dead zone of
      // 0.2 in a range from 0 to 1 goes from 140.4 to 177; one of 0 has no height and isn't drawn.
      const bottom = height - 6;
      const top = bottom - height * fractionOf(deadZone, range);
      return props.隐藏死区 || top >= bottom ? undefined : [top, bottom];
    },
  });

  return (
    <SliderBox {...box} label={props.label} value={value} valueText={str} range={range} disabled={disabled} />
  );
}
