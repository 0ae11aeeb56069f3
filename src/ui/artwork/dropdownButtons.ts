/*
 * Builds the templates of the layer list, the layer button and the language button. Their texts go
 * through `title`, which gives them the id by which widgets find and replace them, so the texts
 * here are only samples.
 */
import { svgTemplate, tag, textLine } from './composer';
import { drawGlyph } from './glyph';
import { statusGlyphs } from './glyphs';
import { palette } from './palette';
import type { TemplateMap } from './templateRecord';

const { teal, snow, ink } = palette;

const title = (text: string, fill: string, centre: number, y: number) =>
  textLine({ id: 'title', text, size: 16, fill, centre, y });
/** Centre of the digit in the 42 px square: slightly left of the middle, where it looks centred. */
const digitX = 20.94;

const option = (ground: string, sample: string) =>
  tag('rect', { width: 42, height: 42, fill: ground }) + title(sample, ink, digitX, 27.976);

/** A solid triangle with round corners, 12 × 7 px, centred on (x, y). */
const triangle = (x: number, y: number, up: boolean, ink: string) =>
  tag('path', {
    d: up ? `M${x - 5} ${y + 2.5}h10l-5 -5z` : `M${x - 5} ${y - 2.5}h10l-5 5z`,
    fill: ink,
    stroke: ink,
    'stroke-width': 2,
    'stroke-linejoin': 'round',
  });

/**
 * The open button has its triangle pointing up, the closed one down. Text, globe and triangle
 * share one colour.
 */
const language = (colour: string, open: boolean) =>
  drawGlyph(statusGlyphs.globe, { ink: colour, stroke: 1.75 }) +
  title('中文简体', colour, 69, 19.476) +
  triangle(126, 12, open, colour);

/** An option in the list of custom layers on the light page. */
export const menuDropdownSquare = {
  menu_dropdown_square: svgTemplate(42, 42, { default: option(snow, '4'), hover: option(teal, '3') }),
} satisfies TemplateMap;

/**
 * The digit's baseline is 6 px higher than in the list's options (21.976 instead of 27.976), which
 * makes room for the arrow below. The clip path's id and the reference to it must keep the same
 * word after `__id__`, because `svgTemplate` numbers both by that word.
 */
export const layerSelectionButton = {
  dropDownButton_layerSelection: svgTemplate(42, 42, {
    default:
      tag('rect', { width: 42, height: 42, rx: 6, fill: teal }) +
      title('1', ink, digitX, 21.976) +
      tag(
        'g',
        { 'clip-path': 'url(#__id__arrow)' },
        tag('path', {
          d: 'M17 30.5l4 4l4 -4',
          stroke: ink,
          'stroke-width': 2,
          'stroke-linecap': 'round',
          'stroke-linejoin': 'round',
        }),
      ) +
      tag(
        'defs',
        {},
        tag('clipPath', { id: '__id__arrow' }, tag('rect', { x: 15, y: 26.5, width: 12, height: 12 })),
      ),
  }),
} satisfies TemplateMap;

export const languageButton = {
  dropDownButton_语言切换: svgTemplate(138, 24, {
    default: language(ink, false),
    current: language(teal, true),
  }),
} satisfies TemplateMap;
