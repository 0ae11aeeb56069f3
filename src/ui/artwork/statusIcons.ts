/*
 * Builds the battery, wireless, thumb and sync icons and merges them with the device icons and the
 * mouse button sprite into one template map. A battery is an outline with up to five bars on top,
 * and the thumbs for up and down come from the same glyphs, so a change to one of these parts
 * shows in several icons.
 */
import { svgTemplate, tag } from './composer';
import { deviceIconTemplates } from './deviceIcons';
import { drawGlyph, type Glyph, glyphSprite } from './glyph';
import { actionGlyphs, mouseButtonGlyphs, statusGlyphs } from './glyphs';
import { palette } from './palette';
import type { TemplateMap } from './templateRecord';

const { teal, blue, grey, snow, white, ink, red } = palette;

/**
 * Takes an index from 0 to 4. Bar 4 starts at 4 + 17.6 = 21.6 and ends at 25, 1 unit inside the
 * outline's inner edge at 26; a sixth bar would cross it.
 */
const bar = (index: number) =>
  tag('rect', { x: 4 + 4.4 * index, y: 11, width: 3.4, height: 10, rx: 1, fill: teal });

const battery = (colour: string) =>
  tag('rect', {
    x: 2,
    y: 9,
    width: 25,
    height: 14,
    rx: 2.9,
    stroke: colour,
    'stroke-width': 2,
    'stroke-linecap': 'square',
  }) + tag('path', { d: 'M30 13.67V18.33', stroke: colour, 'stroke-width': 2, 'stroke-linecap': 'round' });

/**
 * One bar stands for 20 percent: `level(3)` keeps indexes 0, 1 and 2 and serves `EQ_60`.
 */
const level = (fifths: number) => battery(snow) + [0, 1, 2, 3, 4].slice(0, fifths).map(bar).join('');

/** Power-saving icon: a leaf over a battery, whose outline is cut out around the leaf. */
const leaf = (bars: number[]) =>
  tag('g', { 'clip-path': 'url(#__id__leaf)' }, battery(teal), ...bars.map(bar)) +
  tag(
    'defs',
    {},
    tag(
      'clipPath',
      { id: '__id__leaf' },
      tag('path', {
        d: 'M-4 -4H36V36H-4ZM9.5 20.5C7.5 11 12 2 22 2H26.5V5.5C26.5 14 21.5 19 15 19L13 20.5Z',
        'clip-rule': 'evenodd',
      }),
    ),
  ) +
  drawGlyph(statusGlyphs.leaf, { ink: teal, size: 18, x: 9, y: 1.5 });

const syncMark = (colour: string) => drawGlyph(actionGlyphs.同步, { size: 16, ink: colour, stroke: 1.5 });

const thumb = (glyph: Glyph, colour: string, down: boolean) => {
  const drawing = drawGlyph(glyph, { ink: colour, size: 30, stroke: 1.875 });
  // The matrix maps y to 30 - y, so 5 becomes 25: the thumb points down and stays within the 30 px
  // frame.
  return down ? tag('g', { transform: 'matrix(1 0 0 -1 0 30)' }, drawing) : drawing;
};

export const _ = {
  icon_macro_mouse: glyphSprite(mouseButtonGlyphs, { size: 32, ink, paper: white }),
} satisfies TemplateMap;

/**
 * `leaf` takes bar indexes, not a count: `[0, 4]` draws just the first and last bars. The spreads
 * follow the usual rule that a later key replaces an equal earlier one.
 */
export const statusIconTemplates = {
  batteryIcon: svgTemplate(32, 32, {
    EQ_0: battery(red),
    EQ_20: level(1),
    EQ_40: level(2),
    EQ_60: level(3),
    EQ_80: level(4),
    EQ_100: level(5),
    ico_leaf: leaf([0]),
    ico_leaf_full_charge: leaf([0, 4]),
  }),
  wirelessIcon: svgTemplate(32, 32, {
    bt: drawGlyph(statusGlyphs.bt, { size: 32, ink: white }),
    wifi: drawGlyph(statusGlyphs.wifi, { size: 32, ink: snow }),
  }),
  ...deviceIconTemplates,
  icon_赞: svgTemplate(30, 30, {
    off: thumb(statusGlyphs.like, grey, false),
    on: thumb(statusGlyphs.liked, teal, false),
  }),
  icon_踩: svgTemplate(30, 30, {
    off: thumb(statusGlyphs.like, grey, true),
    on: thumb(statusGlyphs.liked, blue, true),
  }),
  icon_同步: svgTemplate(16, 16, { default: syncMark(grey), press: syncMark(grey), hover: syncMark(teal) }),
  ..._,
} satisfies TemplateMap;
