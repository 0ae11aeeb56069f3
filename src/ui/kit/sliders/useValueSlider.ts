import type { TemplateComponent } from '../runtime/templateComponent';
import { useIsNarrowWindow } from '../runtime/useWindowWidth';
import { useResizeRerender, useWidgetRef } from '../runtime/widgetHooks';
import { writeAttribute } from '../runtime/write';
import { fractionOf, rawValue, toStep } from './geometry';
import { type SliderName, scalePicture } from './SliderBox';
import { useSliderInput } from './useSliderInput';

export const templateWidth = 360;
const templateHeight = 60;

export interface ValueSliderProps extends SliderName {
  readonly value: number;
  readonly min?: number;
  readonly max?: number;
  readonly step?: number;
  readonly disabled?: boolean;
  /** `committed` is true once, at the end of a drag or of a series of arrow keys. */
  readonly onChange?: (value: number, committed: boolean) => void;
}

/** What all horizontal sliders have in common: input, size, and drawing the track. */
export function useValueSlider(
  { label, value, min = 0, max = 2, step = 0.01, disabled = false, onChange }: ValueSliderProps,
  ownScale?: number,
) {
  const isNarrow = useIsNarrowWindow();
  const scale = ownScale ?? (isNarrow ? 0.7 : 1);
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
    keys: {
      value,
      range,
      disabled,
      settle: (raw) => toStep(raw, range),
      onStep: (next) => onChange?.(next, false),
      onCommit: (next) => onChange?.(next, true),
    },
  });
  /** Track width, in pixels of the unscaled picture. */
  const width = (useResizeRerender(ref)?.width ?? templateWidth * scale) / scale;
  const state = disabled ? 'disable' : dragging ? 'drag' : 'default';

  /** Draws the current state, as wide as the box and filled up to the value. Returns the value's position as `x`. */
  function show<Ext>(component: TemplateComponent<Ext>) {
    scalePicture(component.root, scale);
    const group = component.show(() => state);
    const x = width * fractionOf(value, range);
    for (const element of [component.root, group?.root, group?.id['track']]) {
      if (element) writeAttribute(element, 'width', width);
    }
    if (group?.id['fill']) writeAttribute(group.id['fill'], 'width', x);
    return { group, x };
  }

  const box = {
    divRef: ref,
    width: templateWidth,
    height: templateHeight,
    scale,
    label,
    value,
    range,
    disabled,
  };
  return { ref, range, dragging, width, show, box };
}
