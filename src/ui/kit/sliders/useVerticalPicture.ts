import { numberAttribute } from '../runtime/numberAttribute';
import { SvgToolkit } from '../runtime/svgToolkit';
import type { BoundTemplate, TemplateStateGroup } from '../runtime/templateComponent';
import { useIsNarrowWindow } from '../runtime/useWindowWidth';
import { type Size, useResizeRerender, useTemplateComponent, type WidgetRef } from '../runtime/widgetHooks';
import { writeAttribute } from '../runtime/write';
import { deadZonePath } from './geometry';
import { scalePicture } from './SliderBox';

export const templateTextSize = 12;
/** As a multiple of the font size. */
export const lineHeight = 1.25;

/** Current positions, in pixels of the unscaled picture. */
interface Place {
  readonly height: number;
  /** Centre of the thumb. */
  readonly y: number;
  /** Distance of the thumb from its place in the template. */
  readonly moved: number;
  readonly fontSize: number;
}

interface VerticalPicture {
  readonly ref: WidgetRef;
  readonly template: BoundTemplate;
  /** Template size in pixels. */
  readonly size: Size;
  readonly scales: readonly [narrow: number, wide: number];
  readonly state: 'default' | 'drag' | 'disabled';
  /** The side of the track with the texts. `left` also fills the track from the top, `right` from the bottom. */
  readonly side: 'left' | 'right';
  /** Where the thumb stands, 0 to 1 from the top. */
  readonly fraction: number;
  /** At most two lines. `x` and `y` move them from their place beside the thumb. */
  readonly text: { readonly str: string; readonly x: number; readonly y: number };
  /** Returns the top and bottom of the dead zone, or undefined if there is none. */
  readonly deadZone?: (place: Place) => readonly [top: number, bottom: number] | undefined;
  /** Moves elements that not all sliders have, such as buttons. */
  readonly placeOthers?: (group: TemplateStateGroup, place: Place) => void;
}

/** Reads positions in the template, before any element is moved. */
const readPicture = ({ id }: TemplateStateGroup) => ({
  thumbY: numberAttribute(id['thumb'], 'cy'),
  trackX: numberAttribute(id['track'], 'x'),
  textX: numberAttribute(id['text']?.firstElementChild, 'x'),
});

/** Draws a vertical slider as high as its box. Returns properties for `SliderBox`. */
export function useVerticalPicture(picture: VerticalPicture) {
  const { ref, template, size, scales, state, side, fraction, text } = picture;
  const isNarrow = useIsNarrowWindow();
  const scale = scales[isNarrow ? 0 : 1];
  const height = (useResizeRerender(ref)?.height ?? size.height * scale) / scale;
  // Keep texts readable when the picture is scaled down.
  const fontSize = (isNarrow ? 10 : templateTextSize) / scale;

  useTemplateComponent({
    ref,
    onInit: (container) => template(container).map(readPicture),
    onRefresh(component) {
      scalePicture(component.root, scale);
      const group = component.show(() => state);
      if (!group) return;
      const { id, ext } = group;
      const y = height * fraction;
      const place = { height, y, moved: y - ext.thumbY, fontSize };

      for (const element of [component.root, group.root, id['track']]) {
        if (element) writeAttribute(element, 'height', height);
      }
      if (id['fill']) {
        writeAttribute(id['fill'], 'y', side === 'left' ? 0 : y);
        writeAttribute(id['fill'], 'height', side === 'left' ? y : height - y);
      }
      if (id['thumb']) writeAttribute(id['thumb'], 'cy', y);
      if (id['pointer']) SvgToolkit.svg_setTransformY(id['pointer'], place.moved);
      if (id['text']) {
        SvgToolkit.setText_arr(id['text'], text.str.split('\n'));
        writeAttribute(id['text'], 'font-size', fontSize);
        for (const [index, line] of [...id['text'].children].entries()) {
          writeAttribute(line, 'x', ext.textX + text.x);
          writeAttribute(line, 'y', y + text.y + index * fontSize * lineHeight);
        }
      }
      if (id['deadzone']) {
        const zone = picture.deadZone?.(place);
        writeAttribute(id['deadzone'], 'd', zone ? deadZonePath(ext.trackX, ...zone) : '');
      }
      picture.placeOthers?.(group, place);
    },
  });

  return { divRef: ref, ...size, scale, isVertical: true };
}
