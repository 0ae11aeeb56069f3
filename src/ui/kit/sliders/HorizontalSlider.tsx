import { useFrameRateRerender } from '../../../store/redraw';
import { SvgToolkit } from '../runtime/svgToolkit';
import type { TemplateProps } from '../runtime/templateFamily';
import { useTemplateComponent, useWidgetRef } from '../runtime/widgetHooks';
import { writeAttribute } from '../runtime/write';
import { isNarrowWindow } from '../text/textSize';
import { fractionOf, rawValue, toStep } from './geometry';
import { SliderBox, scalePicture } from './SliderBox';
import { useSliderInput } from './useSliderInput';

export interface ValueSliderProps {
  readonly value: number;
  readonly min?: number;
  readonly max?: number;
  readonly step?: number;
  readonly disabled?: boolean;
  /** Committed once per drag, at its end. */
  readonly onChange?: (value: number, committed: boolean) => void;
}

export interface HorizontalSliderProps extends ValueSliderProps {
  /** Text over the thumb, shown while dragging. */
  readonly str?: string;
  readonly showTextAlways?: boolean;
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
  return { ref, range, dragging, state: disabled ? 'disable' : dragging ? 'drag' : 'default' } as const;
}

export const templateWidth = 360;
export const templateHeight = 60;
export const sliderScale = () => (isNarrowWindow() ? 0.7 : 1);

/** The plain slider from left to right. */
export function HorizontalSlider({
  template,
  str = '',
  showTextAlways,
  ...slider
}: HorizontalSliderProps & TemplateProps) {
  useFrameRateRerender();
  const { ref, range, dragging, state } = useValueSlider(slider);
  const scale = sliderScale();

  useTemplateComponent({
    ref,
    onInit(container) {
      const component = template(container);
      for (const { id } of component.arr) {
        if (id['thumb_text']) SvgToolkit.svg_text_middle(id['thumb_text']);
      }
      return component;
    },
    onRefresh(component) {
      scalePicture(component.root, scale);
      const { fill, thumb, thumb_text } = component.show(() => state)?.id ?? {};
      if (!fill || !thumb || !thumb_text) return;
      const x = templateWidth * fractionOf(slider.value, range);
      writeAttribute(fill, 'width', x);
      writeAttribute(thumb, 'cx', x);
      const line = thumb_text.firstElementChild;
      if (line) writeAttribute(line, 'x', x);
      SvgToolkit.setText(thumb_text, dragging || showTextAlways ? str : '');
    },
  });

  return (
    <SliderBox
      divRef={ref}
      width={templateWidth}
      height={templateHeight}
      scale={scale}
      disabled={slider.disabled}
    />
  );
}
