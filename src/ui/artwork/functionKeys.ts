import { glyphSprite } from './glyph';
import { functionGlyphs } from './glyphs';
import { palette } from './palette';
import type { TemplateMap } from './templateRecord';

export type FunctionKeyIcon = keyof typeof functionGlyphs;

const sprite = (ink: string) => glyphSprite(functionGlyphs, { size: 32, ink });

/** The icons of device functions, in the colours of the three looks of a function key. */
export const functionKeyIconTemplates = {
  特殊按键_default: sprite(palette.grey),
  特殊按键_hover: sprite(palette.ink),
  特殊按键_current: sprite(palette.teal),
} satisfies TemplateMap;
