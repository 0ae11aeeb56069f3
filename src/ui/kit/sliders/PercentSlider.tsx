import { FlexBox } from '../FlexBox';
import { SvgToolkit } from '../runtime/svgToolkit';
import type { TemplateProps } from '../runtime/templateFamily';
import { useResizeRerender, useTemplateComponent, useWidgetRef } from '../runtime/widgetHooks';
import { writeAttribute } from '../runtime/write';
import { fractionOf, rawValue, toStep } from './geometry';
import { useSliderInput } from './useSliderInput';
import { templateHeight, templateWidth } from './useValueSlider';
import './slider.css';

export interface PercentSliderProps {
  readonly value: number;
  readonly min?: number;
  readonly max?: number;
  readonly step?: number;
  readonly disabled?: boolean;
  readonly onChange?: (value: number) => void;
}

/** A slider over the full width of its owner, with every step labelled in percent below it. */
export function PercentSlider({
  template,
  value,
  min = 0,
  max = 1,
  step = 0.01,
  disabled = false,
  onChange,
}: PercentSliderProps & TemplateProps) {
  const ref = useWidgetRef();
  const range = { min, max, step };
  const width = useResizeRerender(ref)?.width ?? templateWidth;
  const report = (raw: number) => onChange?.(toStep(raw, range));
  const dragging = useSliderInput(ref, {
    onPress({ x }) {
      if (!disabled) report(rawValue(x, range));
      return !disabled;
    },
    onMove: ({ x }) => report(rawValue(x, range)),
    onRelease: () => {},
    onStep(direction) {
      if (!disabled) report(value + direction * step);
    },
  });

  useTemplateComponent({
    ref,
    onInit: (container) =>
      template(container).map(({ root }) => {
        const labels = Array.from({ length: Math.floor((max - min) / step) + 1 }, (_, index) => {
          const label = SvgToolkit.svg_create_element('text', {
            y: 60,
            fill: '#fff',
            'font-size': 12,
            'text-anchor': 'middle',
            'pointer-events': 'none',
          });
          label.textContent = `${min + index * step}%`;
          return { label, fraction: fractionOf(min + index * step, range) };
        });
        root?.append(...labels.map(({ label }) => label));
        return { labels };
      }),
    onRefresh(component) {
      const group = component.show(() => (disabled ? 'disable' : dragging ? 'drag' : 'default'));
      const { track, fill, thumb, thumb_text } = group?.id ?? {};
      if (!component.root || !group?.root || !track || !fill || !thumb || !thumb_text) return;
      for (const element of [component.root, group.root, track]) writeAttribute(element, 'width', width);
      const x = width * fractionOf(value, range);
      writeAttribute(fill, 'width', x);
      writeAttribute(thumb, 'cx', x);
      SvgToolkit.setText(thumb_text, '');
      for (const { label, fraction } of group.ext.labels) writeAttribute(label, 'x', width * fraction);
    },
  });

  return (
    <FlexBox
      divRef={ref}
      className="slider"
      w="full"
      h={`${templateHeight}px`}
      style={{ cursor: disabled ? 'not-allowed' : 'pointer' }}
    />
  );
}
