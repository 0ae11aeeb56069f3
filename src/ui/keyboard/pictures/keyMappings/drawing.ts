import { palette } from '#ui/artwork/palette';
import { SvgToolkit } from '#ui/kit/runtime/svgToolkit';
import type { TemplateComponent, TemplateStateGroup } from '#ui/kit/runtime/templateComponent';
import { writeAttribute, writeStyle, writeText } from '#ui/kit/runtime/write';
import { CAPITAL_HEIGHT, drawLegend } from '../../labels/legend';
import type { KeyMappingsKeyBoxProps } from './KeyMappingsKeyBox';

/** x and y of the key's face in the template. */
const FACE_INSET = 1;
/** How much wider and higher the ring is than the face, in pixels. */
const RING_EXTRA = 3.7;
const LIFT_COLOUR = '#00B2FF';

type Size = Pick<KeyMappingsKeyBoxProps, 'w' | 'h'>;

/** Sizes the picture so that the key's face fills the key's box, and the outline reaches beyond it. */
function place({ root }: TemplateComponent, { w, h }: Size, margin: number) {
  if (!root) return;
  writeAttribute(root, 'width', w + 2 * margin);
  writeAttribute(root, 'height', h + 2 * margin);
  // Remove `isolation`: the box around the key has it already, and each extra layer slows down finding the element
  // under the pointer.
  writeStyle(root, { display: 'block', margin: `${-margin}px`, isolation: undefined });
}

/** Space between a travel value and the edge of the face, in pixels. */
const VALUE_MARGIN = 3;

const valueCorners = {
  text_travelPress: ['left', 'bottom'],
  text_travelLift: ['right', 'bottom'],
  text_rtPress: ['right', 'bottom'],
  text_rtLift: ['right', 'top'],
} as const;

function fitValue(
  text: Element,
  [side, end]: readonly ['left' | 'right', 'top' | 'bottom'],
  key: Size,
  size: number,
) {
  const line = text.querySelector('tspan');
  if (!line) return;
  const inset = FACE_INSET + VALUE_MARGIN;
  writeAttribute(text, 'font-size', `${size}px`);
  // A dark outline keeps the text readable on the bright face of a changed key.
  writeAttribute(text, 'stroke', palette.ink);
  writeAttribute(text, 'stroke-width', 3);
  writeAttribute(text, 'stroke-linejoin', 'round');
  writeAttribute(text, 'paint-order', 'stroke');
  writeAttribute(text, 'text-anchor', side === 'left' ? 'start' : 'end');
  writeAttribute(line, 'x', side === 'left' ? inset : FACE_INSET + key.w - VALUE_MARGIN);
  writeAttribute(
    line,
    'y',
    end === 'top' ? inset + Math.round(size * CAPITAL_HEIGHT) : FACE_INSET + key.h - VALUE_MARGIN,
  );
}

/** States in which the key's face is too bright for a white legend. */
const brightStates = ['changed', 'disabled'];

export function fitKeyBox(component: TemplateComponent, key: KeyMappingsKeyBoxProps): void {
  const { w, h, keyCodeDisplayText, travelPrecision } = key;
  const valueSize = (8 * 4) / (travelPrecision + 2);
  place(component, key, FACE_INSET);
  for (const { id } of component.arr) {
    for (const rect of id['g_baseRect_and_keyCodeText']?.querySelectorAll('rect') ?? []) {
      writeAttribute(rect, 'width', w);
      writeAttribute(rect, 'height', h);
    }
    const ring = id['rect_border'];
    if (ring) {
      writeAttribute(ring, 'width', w + RING_EXTRA);
      writeAttribute(ring, 'height', h + RING_EXTRA);
    }
    const legend = id['text_keyCode'];
    if (legend) drawLegend(legend, keyCodeDisplayText, { x: FACE_INSET, y: FACE_INSET, width: w, height: h });
    for (const [name, corner] of Object.entries(valueCorners))
      if (id[name]) fitValue(id[name], corner, key, valueSize);
    // The template's blue is hard to read on a dark key, so use the theme's `--color-travel-lift`.
    if (id['text_travelLift']) writeAttribute(id['text_travelLift'], 'fill', LIFT_COLOUR);
  }
  for (const state of brightStates) {
    const legend = component.status[state]?.id['text_keyCode'];
    if (legend) writeAttribute(legend, 'fill', '#000');
  }
}

export function fitKnobZone(component: TemplateComponent, { w, h }: Size): void {
  place(component, { w, h }, 0);
  for (const { root } of component.arr) {
    for (const rect of root?.querySelectorAll('rect') ?? []) {
      const inset = Number(rect.getAttribute('x') ?? 0);
      // Let the knob's zones overlap by 1 px: otherwise a gap shows between them at fractional zoom factors.
      const overlap = rect.closest('clipPath') ? 1 : 0;
      writeAttribute(rect, 'width', w - 2 * inset + overlap);
      writeAttribute(rect, 'height', h - 2 * inset);
    }
  }
}

export function writeKeyBox({ id }: TemplateStateGroup, key: KeyMappingsKeyBoxProps): void {
  const badge = id['g_switchPath_and_switchNumberText']?.querySelector('path');
  if (badge) writeAttribute(badge, 'fill', key.switchColor ?? 'none');
  const number = id['text_switchNumber'];
  if (number) SvgToolkit.setText(number, key.switchNumber === undefined ? '' : `${key.switchNumber}`);

  const writeValue = (name: string, value: number, isShown: boolean) => {
    const text = id[name];
    const line = text?.querySelector('tspan');
    if (!text || !line) return;
    writeStyle(text, { display: isShown ? undefined : 'none' });
    if (isShown) writeText(line, value.toFixed(key.travelPrecision));
  };
  writeValue('text_travelPress', key.travelPress, key.showTravelPressValue);
  writeValue('text_travelLift', key.travelLift, key.showTravelLiftValue);
  writeValue('text_rtPress', key.rtPress, key.showRTPressValue);
  writeValue('text_rtLift', key.rtLift, key.showRTLiftValue);
}

/** Shows with the ring whether the key is hovered or selected, whichever state of the template is shown. */
export function writeRing(
  { id }: TemplateStateGroup,
  { isHovered, isSelected }: Pick<KeyMappingsKeyBoxProps, 'isHovered' | 'isSelected'>,
): void {
  const ring = id['rect_border'];
  if (!ring) return;
  writeAttribute(ring, 'stroke', palette.red);
  writeAttribute(ring, 'stroke-opacity', isHovered ? 0.5 : isSelected ? 1 : 0);
}
