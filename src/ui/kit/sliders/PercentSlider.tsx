/*
 * A horizontal slider with a row of percent labels along its track. The labels live in a group
 * that is added to the template once, when it is drawn, and travels with the component as `ext`.
 * Each refresh then moves the thumb, blanks the thumb's own text and brings the labels in line
 * with the current range and width.
 */
import { SvgToolkit } from '../runtime/svgToolkit';
import type { TemplateProps } from '../runtime/templateFamily';
import { useTemplateComponent } from '../runtime/widgetHooks';
import { writeAttribute, writeText } from '../runtime/write';
import { fractionOf, type Range, tidy } from './geometry';
import { SliderBox } from './SliderBox';
import { useValueSlider, type ValueSliderProps } from './useValueSlider';

export interface PercentSliderProps extends Omit<ValueSliderProps, 'onChange'> {
  /** Called for every value during a drag, but not again at its end. */
  readonly onChange?: (value: number) => void;
}

function drawLabels(labels: Element, range: Range, width: number): void {
  // Both ends get a label: 0 to 100 in steps of 25 gives 4 + 1 = 5. `tidy` comes before `floor`
  // because 0.3 / 0.1 is 2.9999999999999996, which would lose the last label.
  const count = Math.floor(tidy((range.max - range.min) / range.step)) + 1;
  // Elements are replaced only when their number changes; otherwise the loop below updates them in
  // place.
  if (labels.childElementCount !== count) {
    labels.replaceChildren(
      ...Array.from({ length: count }, () => SvgToolkit.svg_create_element('text', { y: 60 })),
    );
  }
  for (const [index, label] of [...labels.children].entries()) {
    const value = tidy(range.min + index * range.step);
    writeText(label, `${value}%`);
    writeAttribute(label, 'x', width * fractionOf(value, range));
  }
}

/** A slider with every step labelled in percent below it. */
export function PercentSlider({
  template,
  max = 1,
  onChange,
  ...slider
}: PercentSliderProps & TemplateProps) {
  // The end of a drag reports with `committed` true, which is dropped here so that the owner
  // doesn't get the value twice.
  const { ref, range, width, show, box } = useValueSlider(
    { ...slider, max, onChange: (value, committed) => committed || onChange?.(value) },
    1,
  );

  useTemplateComponent({
    ref,
    onInit: (container) =>
      template(container).map(({ root }) => {
        const labels = SvgToolkit.svg_create_element('g', {
          fill: 'var(--color-text-default)',
          'font-size': 12,
          'text-anchor': 'middle',
          'pointer-events': 'none',
        });
        root?.append(labels);
        return { labels };
      }),
    onRefresh(component) {
      const { group, x } = show(component);
      const { thumb, thumb_text } = group?.id ?? {};
      if (!group || !thumb || !thumb_text) return;
      writeAttribute(thumb, 'cx', x);
      SvgToolkit.setText(thumb_text, '');
      drawLabels(group.ext.labels, range, width);
    },
  });

  return <SliderBox {...box} valueText={`${slider.value}%`} />;
}
