/*
 * A slider with marks between its ends, coloured up to the thumb. `useValueSlider` gives the
 * range, the track width and the thumb position; each refresh moves the thumb, matches the number
 * of marks to the range, then places and colours them.
 */
import { palette } from '#ui/artwork/palette';
import { memoWidget } from '../runtime/memoWidget';
import { SvgToolkit } from '../runtime/svgToolkit';
import { bindTemplates } from '../runtime/templateComponent';
import { useTemplateComponent } from '../runtime/widgetHooks';
import { writeAttribute } from '../runtime/write';
import type { Range } from './geometry';
import { SliderBox } from './SliderBox';
import { quantizedSliderTemplates } from './templates';
import { templateWidth, useValueSlider, type ValueSliderProps } from './useValueSlider';

const { quantized_slider } = bindTemplates(quantizedSliderTemplates);

/** One mark on every value between the ends. */
function drawTicks(ticks: Element, { min, max, step }: Range): Element[] {
  // The ends get no mark: 1 to 5 in steps of 1 gives 4 - 1 = 3, for 2, 3 and 4. `max` keeps an
  // empty range from giving -1.
  const count = Math.max(0, Math.floor((max - min) / step - 1));
  if (ticks.childElementCount !== count) {
    const mark = () => SvgToolkit.svg_create_element('rect', { y: 19, width: 6, height: 20, rx: 2 });
    ticks.replaceChildren(...Array.from({ length: count }, mark));
  }
  return [...ticks.children];
}

/** A slider for small ranges of whole numbers, with marks between the ends, lit up to the current value. */
export const QuantizedSlider = memoWidget(function QuantizedSlider(props: ValueSliderProps) {
  const { ref, range, width, show, box } = useValueSlider(props);

  useTemplateComponent({
    ref,
    onInit: quantized_slider,
    onRefresh(component) {
      const { group, x } = show(component);
      const { ticks, thumb } = group?.id ?? {};
      if (!ticks || !thumb) return;
      // The shift is relative to the middle of the template, so an `x` of half `templateWidth`
      // moves nothing.
      writeAttribute(thumb, 'transform', `translate(${x - templateWidth / 2}, 0)`);
      const lit = props.disabled ? palette.grey : palette.teal;
      const marks = drawTicks(ticks, range);
      for (const [index, mark] of marks.entries()) {
        // Three marks on a width of 200 stand at 50, 100 and 150.
        const markX = ((index + 1) * width) / (marks.length + 1);
        writeAttribute(mark, 'x', markX);
        // Rounding the mark down and the thumb up keeps the mark under the thumb lit despite small
        // calculation errors.
        writeAttribute(mark, 'fill', Math.floor(markX) <= Math.ceil(x) ? lit : palette.track);
      }
    },
  });

  return <SliderBox {...box} />;
});
