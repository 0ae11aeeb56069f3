import { svgTemplate, tag, textLine } from './composer';
import { drawGlyph, glyphSprite } from './glyph';
import { pageGlyphs } from './glyphs';
import { palette } from './palette';
import type { TemplateMap } from './templateRecord';

const { teal, blue, snow, white, ink } = palette;

export type PageIcon = keyof typeof pageGlyphs;

const entry = (ground: string | undefined, label: string, icon: string) =>
  (ground ? tag('rect', { width: 265, height: 50, fill: ground }) : '') +
  textLine({ id: 'text', text: '键盘设置', size: 14, font: 'medium', fill: label, x: 55, y: 30.104 }) +
  drawGlyph(pageGlyphs.键盘设置, { id: '#icon', ink: icon, x: 17, y: 13 });

/**
 * `MenuButton` places an icon where the sample icon's drawn area begins, at (19, 17), not at its 24 px frame, which
 * begins at (17, 13). Shifting the glyphs back by the difference aligns them with the label.
 */
const offset = { x: -2, y: -4 };
const sprite = (colour: string) => glyphSprite(pageGlyphs, { ink: colour, ...offset });

export const _menu_侧边导航栏 = {
  menu_侧边导航栏: svgTemplate(265, 50, {
    default: entry(undefined, snow, white),
    current: entry(teal, ink, ink),
    hover: entry(blue, white, white),
    current_hover: entry(blue, white, white),
  }),
} satisfies TemplateMap;

export const _menu_侧边导航栏_icon_default = {
  menu_侧边导航栏_icon_default: sprite(white),
} satisfies TemplateMap;

export const _menu_侧边导航栏_icon_current = {
  menu_侧边导航栏_icon_current: sprite(ink),
} satisfies TemplateMap;
