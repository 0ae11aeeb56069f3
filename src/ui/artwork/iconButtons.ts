/*
 * Turns the `buttons` table into SVG templates when the module loads, one per entry, under the
 * entry's name with the prefix `iconButton_`. For each entry, `iconButton` draws one glyph once
 * per state and changes its ink, taking the states in the order in which the entry lists them.
 */
import { svgTemplate, tag } from './composer';
import { drawGlyph, type Glyph } from './glyph';
import { actionGlyphs } from './glyphs';
import { palette } from './palette';
import type { SvgTemplateRecord } from './templateRecord';

const { teal, lilac, white, grey, silver, ink, alarm } = palette;

type IconState = 'default' | 'hover' | 'press';

/**
 * `states` must name each state once. The type also accepts repeats, but a repeated state would
 * take the place of another, which would then have no drawing.
 */
interface IconButton {
  readonly glyph?: Glyph;
  readonly size: 16 | 24 | 32;
  readonly rest: string;
  readonly states: `${IconState} ${IconState} ${IconState}`;
  /** Whether the hover colour stays while the button is pressed. */
  readonly keepsHover?: true;
  readonly gradient?: true;
}

/**
 * The id must match the `url(#__id__glow)` that `iconButton` uses as ink. With `userSpaceOnUse`
 * the end points are coordinates of the drawing, so the colours run diagonally from the top left
 * corner to (size, size).
 */
const gradient = (size: number) =>
  tag(
    'defs',
    {},
    tag(
      'linearGradient',
      { id: '__id__glow', x1: 0, y1: 0, x2: size, y2: size, gradientUnits: 'userSpaceOnUse' },
      tag('stop', { offset: 0, 'stop-color': teal }),
      tag('stop', { offset: 1, 'stop-color': lilac }),
    ),
  );

function iconButton(name: string, { glyph, size, rest, states, keepsHover, gradient: glows }: IconButton) {
  // The cast isn't checked: an entry whose name is no key of `actionGlyphs` must bring its own
  // `glyph`, as 小问号 does.
  const drawing = glyph ?? actionGlyphs[name as keyof typeof actionGlyphs];
  const stroke = size === 16 ? 1.5 : 2;
  const variant = (state: IconState) => {
    if (state === 'hover' && glows) {
      // 24 for every button size: the gradient is drawn in the glyph's own units, a grid of 24.
      return drawGlyph(drawing, { ink: 'url(#__id__glow)', size, stroke }) + gradient(24);
    }
    // 编辑 has `keepsHover`, so its press is teal; 保存 has not, so its press is white, the same as at
    // rest.
    const lit = state === 'hover' || (state === 'press' && keepsHover);
    return drawGlyph(drawing, { ink: lit ? teal : rest, size, stroke });
  };
  const ids = states.split(' ') as IconState[];
  return svgTemplate(size, size, Object.fromEntries(ids.map((id) => [id, variant(id)])));
}

/**
 * `satisfies` checks the entries while `as const` keeps their exact names, from which
 * `IconButtonName` is derived.
 */
const buttons = {
  ColorPickerPen: { size: 24, rest: grey, states: 'default press hover' },
  保存: { size: 32, rest: white, states: 'default hover press' },
  停止录制: { size: 32, rest: alarm, states: 'default hover press' },
  写入: { size: 24, rest: grey, states: 'default hover press' },
  分享: { size: 24, rest: grey, states: 'default hover press' },
  分享编辑: { size: 24, rest: grey, states: 'default hover press' },
  删除: { size: 24, rest: grey, states: 'default hover press' },
  宏编辑: { size: 24, rest: grey, states: 'default hover press' },
  小问号: { glyph: actionGlyphs.问号, size: 16, rest: silver, states: 'default press hover' },
  开始录制: { size: 32, rest: white, states: 'default press hover' },
  恢复出厂: { size: 16, rest: grey, states: 'default press hover' },
  操作: { size: 24, rest: grey, states: 'default hover press' },
  添加: { size: 32, rest: white, states: 'default hover press' },
  添加宏: { size: 32, rest: white, states: 'hover press default', gradient: true },
  清空: { size: 32, rest: white, states: 'default press hover' },
  热门: { size: 32, rest: white, states: 'default press hover', gradient: true },
  问号: { size: 24, rest: grey, states: 'default hover press' },
  编辑: { size: 24, rest: grey, states: 'hover press default', keepsHover: true },
  同步: { size: 24, rest: grey, states: 'default hover press', keepsHover: true },
  返回: { size: 24, rest: ink, states: 'default hover press', keepsHover: true },
} as const satisfies Record<string, IconButton>;

export type IconButtonName = keyof typeof buttons;

/** The states of a button differ only in colour. */
export const iconButtonTemplates = Object.fromEntries(
  Object.entries<IconButton>(buttons).map(([name, button]) => [
    `iconButton_${name}`,
    iconButton(name, button),
  ]),
) as Record<`iconButton_${IconButtonName}`, SvgTemplateRecord>;
