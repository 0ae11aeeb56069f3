import { glyphSprite } from './glyph';
import { functionGlyphs } from './glyphs';
import { palette } from './palette';
import type { TemplateMap } from './templateRecord';

export type FunctionKeyIcon = keyof typeof functionGlyphs;

const sprite = (ink: string) => glyphSprite(functionGlyphs, { size: 32, ink });

/** Icons of the function keys (特殊按键), in one template for each state of such a key. */
export const functionKeyIconTemplates = {
  特殊按键_default: sprite(palette.grey),
  特殊按键_hover: sprite(palette.ink),
  特殊按键_current: sprite(palette.teal),
} satisfies TemplateMap;
