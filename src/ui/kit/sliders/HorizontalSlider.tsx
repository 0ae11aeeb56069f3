/*
 * A horizontal slider whose thumb can carry a text. `useValueSlider` supplies the input state and
 * the thumb position, and the refresh after each render moves the thumb and its text there.
 */
import { memoWidget } from '../runtime/memoWidget';
import { SvgToolkit } from '../runtime/svgToolkit';
import type { TemplateProps } from '../runtime/templateFamily';
import { useTemplateComponent } from '../runtime/widgetHooks';
import { writeAttribute } from '../runtime/write';
import { SliderBox } from './SliderBox';
import { useValueSlider, type ValueSliderProps } from './useValueSlider';

export interface HorizontalSliderProps extends ValueSliderProps {
  /** Text over the thumb, shown while dragging. */
  readonly str?: string;
  readonly showTextAlways?: boolean;
}

export const HorizontalSlider = memoWidget(function HorizontalSlider({
  template,
  str = '',
  showTextAlways,
  ...slider
}: HorizontalSliderProps & TemplateProps) {
  const { ref, dragging, show, box } = useValueSlider(slider);

  useTemplateComponent({
    ref,
    onInit: template,
    onRefresh(component) {
      // `show` has to come first, because it returns the `x` that the writes below use.
      const { group, x } = show(component);
      const { thumb, thumb_text } = group?.id ?? {};
      if (!thumb || !thumb_text) return;
      writeAttribute(thumb, 'cx', x);
      // The position is set on the first child of the text element, which may be missing when
      // there is no text.
      const line = thumb_text.firstElementChild;
      if (line) writeAttribute(line, 'x', x);
      SvgToolkit.setText(thumb_text, dragging || showTextAlways ? str : '');
    },
  });

  return <SliderBox {...box} valueText={str} />;
});
