/*
 * Draws a menu entry of 116 by 40 in four states, with a sample icon and label, and a sprite of
 * the mode glyphs for each colour the entry's icon takes. The default and hover states share grey,
 * so three sprites cover the four states.
 */
import { svgTemplate, tag, textLine } from './composer';
import { drawGlyph, glyphSprite } from './glyph';
import { modeGlyphs } from './glyphs';
import { palette } from './palette';
import type { TemplateMap } from './templateRecord';

const { teal, blue, grey, white, ink } = palette;

export type ModeIcon = keyof typeof modeGlyphs;

/**
 * The empty rectangle makes the icon's group as large as its 24 px frame: `MenuButton` places the icons at the corner
 * of the group's bounding box.
 */
const item = (ground: string, colour: string, iconX = 16, textX = 44) =>
  ground +
  tag(
    'g',
    { id: '#icon' },
    tag('rect', { x: iconX, y: 8, width: 24, height: 24 }),
    drawGlyph(modeGlyphs.灵敏模式, { ink: colour, x: iconX, y: 8 }),
  ) +
  textLine({ id: 'text', text: '灵敏模式', size: 14, fill: colour, x: textX, y: 26.104 });
const plate = (fill: string) => tag('rect', { width: 116, height: 40, rx: 6, fill });

const sprite = (colour: string) => glyphSprite(modeGlyphs, { ink: colour });

/**
 * `hover` has a 3 px bar at the left edge instead of a plate. Its icon moves 2 px left (14 instead
 * of 16) and its label 2 px right (46 instead of 44).
 */
export const _menu_模式 = {
  menu_模式: svgTemplate(116, 40, {
    current: item(plate(teal), ink),
    current_hover: item(plate(blue), white),
    default: item('', grey),
    hover: item(tag('rect', { width: 3, height: 40, rx: 1.5, fill: grey }), grey, 14, 46),
  }),
} satisfies TemplateMap;

export const _menu_模式_icon_default = { menu_模式_icon_default: sprite(grey) } satisfies TemplateMap;
export const _menu_模式_icon_current = { menu_模式_icon_current: sprite(ink) } satisfies TemplateMap;
export const _menu_模式_icon_current_hover = {
  menu_模式_icon_current_hover: sprite(white),
} satisfies TemplateMap;
