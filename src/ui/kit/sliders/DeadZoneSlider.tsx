import { useState } from 'react';
import { SvgToolkit } from '../runtime/svgToolkit';
import type { TemplateProps } from '../runtime/templateFamily';
import { useIsNarrowWindow } from '../runtime/useWindowWidth';
import { useResizeRerender, useTemplateComponent, useWidgetRef } from '../runtime/widgetHooks';
import { writeAttribute } from '../runtime/write';
import { deadZonePath, fractionOf, rawValue, toStep } from './geometry';
import { SliderBox, type SliderName, scalePicture } from './SliderBox';
import { useSliderInput } from './useSliderInput';
import { placeThumb, readPicture, setHeight, textSize, writeLines } from './verticalPicture';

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

const size = { width: 90, height: 183 };

interface VariantProps extends TemplateProps {
  /** The end of the travel where the zone lies; its value grows away from there. */
  readonly end: 'top' | 'bottom';
}

/** The slider of one dead zone. */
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
  // The owner may answer late or round differently; under the pointer the slider shows what it reported.
  const [reported, setReported] = useState(value);
  const report = (raw: number) => {
    const next = toStep(raw, range);
    setReported(next);
    onChange?.(next);
  };
  const reportAt = (y: number) => report(rawValue(end === 'top' ? y : 1 - y, range));
  const dragging = useSliderInput(ref, {
    onPress({ y }) {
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

  const scale = useIsNarrowWindow() ? 0.7 : 0.8;
  const height = (useResizeRerender(ref)?.height ?? size.height * scale) / scale;

  useTemplateComponent({
    ref,
    onInit: (container) =>
      template(container).map((group) => readPicture(group, end === 'top' ? 'left' : 'right')),
    onRefresh(component) {
      scalePicture(component.root, scale);
      const group = component.show(() => (dragging ? 'drag' : 'default'));
      if (!group) return;
      setHeight(component, group, height);
      const length = height * fractionOf(dragging ? reported : value, range);
      const y = end === 'top' ? length : height - length;
      placeThumb(group, y);

      const fontSize = textSize(scale);
      const { text, fill, deadzone } = group.id;
      if (end === 'top') {
        writeLines(group, str, { y, size: fontSize });
        if (text) SvgToolkit.svg_setTransformXY(text, -10, 5);
        if (fill) writeAttribute(fill, 'height', length);
      } else {
        writeLines(group, str, { y: y + 5, size: fontSize });
        if (text) SvgToolkit.svg_setTransformXY(text, 2, 0);
        if (deadzone) writeAttribute(deadzone, 'd', deadZonePath(group.ext.trackX, y, height));
      }
    },
  });

  return (
    <SliderBox
      divRef={ref}
      {...size}
      scale={scale}
      isVertical
      label={label}
      value={value}
      valueText={str}
      range={range}
    />
  );
}
