import { useFrameRateRerender } from '#store/redraw';
import { palette } from '#ui/artwork/palette';
import { SvgToolkit } from '../runtime/svgToolkit';
import { bindTemplates } from '../runtime/templateComponent';
import { useTemplateComponent } from '../runtime/widgetHooks';
import { writeAttribute } from '../runtime/write';
import { fractionOf, type Range } from './geometry';
import { SliderBox, scalePicture } from './SliderBox';
import { quantizedSliderTemplates } from './templates';
import { templateWidth, useValueSlider, type ValueSliderProps } from './useValueSlider';

const { quantized_slider } = bindTemplates(quantizedSliderTemplates);

const unlit = '#D9D9D9';

/** One mark on every value between the ends; answers them. */
function drawTicks(ticks: Element, { min, max, step }: Range): HTMLCollection {
  const count = Math.max(0, Math.floor((max - min) / step - 1));
  if (ticks.childElementCount !== count) {
    const marks = Array.from({ length: count }, (_, index) => {
      const x = ((index + 1) * templateWidth) / (count + 1);
      return SvgToolkit.svg_create_element('rect', { x, y: 19, width: 6, height: 20, rx: 2, fill: unlit });
    });
    ticks.replaceChildren(...marks);
  }
  return ticks.children;
}

/** A slider for small ranges of whole numbers: each value has its mark, lit up to the current one. */
export function QuantizedSlider(props: ValueSliderProps) {
  useFrameRateRerender();
  const { ref, range, state, scale, box } = useValueSlider(props);

  useTemplateComponent({
    ref,
    onInit: quantized_slider,
    onRefresh(component) {
      scalePicture(component.root, scale);
      const { ticks, fill, thumb } = component.show(() => state)?.id ?? {};
      if (!ticks || !fill || !thumb) return;
      const x = templateWidth * fractionOf(props.value, range);
      writeAttribute(fill, 'width', x);
      writeAttribute(thumb, 'transform', `translate(${x - templateWidth / 2}, 0)`);
      const lit = state === 'disable' ? palette.grey : palette.teal;
      for (const mark of drawTicks(ticks, range)) {
        const isPassed = Math.floor(Number(mark.getAttribute('x'))) <= Math.ceil(x);
        writeAttribute(mark, 'fill', isPassed ? lit : unlit);
      }
    },
  });

  return <SliderBox {...box} />;
}
