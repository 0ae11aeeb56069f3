import { useEffect } from 'react';
import { clamp } from '#base/numbers';
import { SvgToolkit } from '../runtime/svgToolkit';
import type { TemplateProps } from '../runtime/templateFamily';
import { useIsNarrowWindow } from '../runtime/useWindowWidth';
import { useResizeRerender, useTemplateComponent, useWidgetRef } from '../runtime/widgetHooks';
import { writeAttribute } from '../runtime/write';
import type { DeadZoneSliderProps } from './DeadZoneSlider';
import { deadZonePath, fractionOf, rawValue, toStep } from './geometry';
import { SliderBox, scalePicture } from './SliderBox';
import { useSliderInput } from './useSliderInput';
import { placeThumb, readPicture, setHeight, textSize, writeLines } from './verticalPicture';

export interface VerticalDeadZoneSliderProps extends DeadZoneSliderProps {
  /** What the end of the travel takes away from the range. */
  readonly 死区Value?: number;
  readonly 隐藏死区?: boolean;
  readonly disabled?: boolean;
}

const size = { width: 90, height: 183 };

interface VariantProps extends TemplateProps {
  /** The value grows downwards. */
  readonly topToBottom: boolean;
}

/** A vertical slider that keeps its value out of a dead zone at the bottom of its track. */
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
  const [lowest, highest] = topToBottom ? [min, max - deadZone] : [deadZone, max];
  const allowed = (raw: number) => clamp(raw, lowest, highest);
  const settle = (raw: number) => allowed(toStep(allowed(raw), range));
  const report = (raw: number) => props.onChange?.(settle(raw));
  const reportAt = (y: number) => report(rawValue(topToBottom ? y : 1 - y, range));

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

  const scale = useIsNarrowWindow() ? 0.7 : 1;
  const height = (useResizeRerender(ref)?.height ?? size.height * scale) / scale;

  useTemplateComponent({
    ref,
    onInit: (container) =>
      template(container).map((group) => readPicture(group, topToBottom ? 'left' : 'right')),
    onRefresh(component) {
      scalePicture(component.root, scale);
      const group = component.show(() => (dragging ? 'drag' : 'default'));
      if (!group) return;
      setHeight(component, group, height);
      const fraction = fractionOf(value, range);
      const y = height * (topToBottom ? fraction : 1 - fraction);
      placeThumb(group, y);
      writeLines(group, str, { y, size: textSize(scale) });

      const { text, fill, deadzone } = group.id;
      if (text) SvgToolkit.svg_setTransformXY(text, topToBottom ? -5 : 5, 3);
      if (fill) {
        writeAttribute(fill, 'y', topToBottom ? 0 : y);
        writeAttribute(fill, 'height', topToBottom ? y : height - y);
      }
      if (deadzone) {
        const bottom = height - 6;
        const top = bottom - height * fractionOf(deadZone, range);
        const isDrawn = !props.隐藏死区 && top < bottom;
        writeAttribute(deadzone, 'd', isDrawn ? deadZonePath(group.ext.trackX, top, bottom) : '');
      }
    },
  });

  return (
    <SliderBox
      divRef={ref}
      {...size}
      scale={scale}
      isVertical
      label={props.label}
      value={value}
      valueText={str}
      range={range}
      disabled={disabled}
    />
  );
}
