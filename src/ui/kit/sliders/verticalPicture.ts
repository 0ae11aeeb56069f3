import { numberAttribute } from '../runtime/numberAttribute';
import { SvgToolkit } from '../runtime/svgToolkit';
import type { TemplateComponent, TemplateStateGroup } from '../runtime/templateComponent';
import { isNarrowWindow } from '../runtime/useWindowWidth';
import { writeAttribute } from '../runtime/write';

/** What a vertical slider learns from its template before it moves anything. */
export interface VerticalPicture {
  readonly thumbY: number;
  readonly trackX: number;
  readonly textX: number;
}

export const templateTextSize = 12;
/** In shares of the font size. */
export const lineHeight = 1.25;

/** Anchors the text at the end that faces the track, so that longer values grow away from it. */
export function readPicture({ id }: TemplateStateGroup, side: 'left' | 'right'): VerticalPicture {
  const { thumb, track, text } = id;
  if (text) SvgToolkit[side === 'left' ? 'svg_text_right' : 'svg_text_left'](text);

  return {
    thumbY: numberAttribute(thumb, 'cy'),
    trackX: numberAttribute(track, 'x'),
    textX: numberAttribute(text?.firstElementChild, 'x'),
  };
}

/** Gives picture, state and track the height of the slider. */
export function setHeight(
  component: TemplateComponent<unknown>,
  group: TemplateStateGroup<unknown>,
  height: number,
) {
  for (const element of [component.root, group.root, group.id['track']]) {
    if (element) writeAttribute(element, 'height', height);
  }
}

/** Moves the thumb, and the pointer mark with it. */
export function placeThumb({ id, ext }: TemplateStateGroup<VerticalPicture>, y: number) {
  const { thumb, pointer } = id;
  if (thumb) writeAttribute(thumb, 'cy', y);
  if (pointer) SvgToolkit.svg_setTransformXY(pointer, 0, y - ext.thumbY);
}

/** Texts keep a readable size on the screen while the picture around them is scaled down. */
export const textSize = (scale: number) => (isNarrowWindow() ? 10 : templateTextSize) / scale;

interface Lines {
  readonly x?: number;
  readonly y: number;
  readonly size: number;
}

/** Writes the two lines beside the thumb, the second one below the first. */
export function writeLines({ id, ext }: TemplateStateGroup<VerticalPicture>, str: string, lines: Lines) {
  const { text } = id;
  if (!text) return;
  SvgToolkit.setText_arr(text, str.split('\n'));
  writeAttribute(text, 'font-size', lines.size);
  for (const [index, line] of [...text.children].entries()) {
    writeAttribute(line, 'x', lines.x ?? ext.textX);
    writeAttribute(line, 'y', lines.y + index * lines.size * lineHeight);
  }
}
