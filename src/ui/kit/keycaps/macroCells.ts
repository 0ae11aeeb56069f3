/*
 * Builds the 70×70 tiles for macro events by joining SVG fragments, each painted over those before
 * it, so the background tile comes first. Key and mouse tiles have a hover state, which differs
 * only in the colour passed on to the marks; delay and position tiles have two lines of text with
 * a divider between them.
 */
import { svgTemplate, tag, textLine } from '#ui/artwork/composer';
import { drawGlyph } from '#ui/artwork/glyph';
import { mouseButtonGlyphs } from '#ui/artwork/glyphs';
import { palette } from '#ui/artwork/palette';
import type { TemplateMap } from '#ui/artwork/templateRecord';

const { teal, tealDark, silver, snow, white, ink } = palette;

const tile = (fill: string) => tag('rect', { width: 70, height: 70, rx: 12, fill });

/** Marks for "key down" and "key up"; the macro editor shows only one of them. */
const marks = (y: number, colour: string) => {
  const look = {
    fill: colour,
    stroke: colour,
    'stroke-width': 2,
    'stroke-linejoin': 'round',
    'stroke-linecap': 'round',
  };
  // Both arrows fill the same space, from y + 1 to y + 5, above the same bar at y + 9, so they
  // would overlap if shown together. With y = 49, the down arrow runs from 50 to its tip at 54,
  // and the bar is at 58.
  return (
    tag('path', { id: '#dn', d: `M31 ${y + 1}h8l-4 4zM29 ${y + 9}h12`, ...look }) +
    tag('path', { id: '#up', d: `M31 ${y + 5}h8l-4 -4zM29 ${y + 9}h12`, ...look })
  );
};

const keyTile = (colour: string) =>
  tag(
    'g',
    { id: 'tile' },
    tile(teal),
    textLine({ id: 'title', text: 'A', size: 24, fill: ink, centre: 35, y: 36 }),
    marks(49, colour),
  );
/**
 * The 32 px glyph is centred by x = (70 - 32) / 2 = 19.
 */
const mouseTile = (colour: string) =>
  tag(
    'g',
    { id: 'tile' },
    tile(teal),
    drawGlyph(mouseButtonGlyphs.鼠标左键, {
      id: '#icon_macro_mouse',
      ink,
      paper: white,
      size: 32,
      x: 19,
      y: 7,
    }),
    marks(46, colour),
  );

/**
 * Without an id the text is a fixed label, such as the unit below the delay.
 */
const line = (id: string | undefined, text: string, y: number) =>
  textLine({ id, text, size: 16, fill: ink, centre: 35, y });
const divider = (colour: string, width: number) =>
  tag('path', { d: 'M6 34.75H64', stroke: colour, 'stroke-width': width });

/** Events of a macro: 按键 is a key, 鼠标 a mouse button, 延迟 a delay, 坐标 a pointer position. */
export const macroCellTemplates = {
  cell_macro_按键: svgTemplate(70, 70, { default: keyTile(ink), hover: keyTile(white) }),
  cell_macro_按键_鼠标: svgTemplate(70, 70, { default: mouseTile(ink), hover: mouseTile(white) }),
  cell_macro_延迟: svgTemplate(70, 70, {
    default: tile(snow) + line('title', '100', 24) + divider(silver, 0.5) + line(undefined, 'ms', 55),
  }),
  cell_macro_坐标: svgTemplate(70, 70, {
    default: tile(teal) + line('text_x', 'X: 0', 24) + divider(tealDark, 1) + line('text_y', 'Y: 0', 56),
  }),
} satisfies TemplateMap;
