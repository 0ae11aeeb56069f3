import { type Attributes, round, svgTemplate, tag } from './composer';

/** A pictogram as SVG path data on a grid of 24 × 24 units, without colours. */
export interface Glyph {
  /** Stroked with round ends and joins. */
  readonly line?: string;
  /** Filled by the even-odd rule: a shape inside another one is a hole. */
  readonly fill?: string;
  /** Background that shows through the holes; drawn only if `GlyphPlace` has a `paper` colour. */
  readonly paper?: string;
  /** Area that is cut out of the shapes above, for example to make room for `top`. */
  readonly gap?: string;
  readonly top?: Glyph;
}

/** A rectangle with round corners as path data. */
export function box(x: number, y: number, width: number, height: number, r = 0): string {
  const [w, h] = [round(width - 2 * r), round(height - 2 * r)];
  const corner = (dx: number, dy: number) => (r ? `a${r} ${r} 0 0 1 ${dx} ${dy}` : '');
  return `M${round(x + r)} ${y}h${w}${corner(r, r)}v${h}${corner(-r, r)}h${-w}${corner(-r, -r)}v${-h}${corner(r, -r)}z`;
}

/** A circle as path data. */
export const disc = (x: number, y: number, r: number) =>
  `M${round(x - r)} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0z`;

export interface GlyphPlace {
  readonly ink: string;
  readonly paper?: string;
  /** Width and height in pixels; 24 if missing. */
  readonly size?: number;
  readonly x?: number;
  readonly y?: number;
  /** Stroke width in pixels, independent of `size`. */
  readonly stroke?: number;
  readonly id?: string;
}

function shapes(glyph: Glyph, ink: string, paper: string | undefined, stroke: number): string {
  const path = (d: string | undefined, attributes: Attributes) =>
    d ? tag('path', { d, ...attributes }) : '';
  const drawing =
    path(paper && glyph.paper, { fill: paper }) +
    path(glyph.fill, { fill: ink, 'fill-rule': 'evenodd' }) +
    path(glyph.line, {
      stroke: ink,
      'stroke-width': stroke,
      'stroke-linecap': 'round',
      'stroke-linejoin': 'round',
    });
  const top = glyph.top ? shapes(glyph.top, ink, paper, stroke) : '';
  if (!glyph.gap) return drawing + top;
  const around = tag('path', { d: box(-24, -24, 96, 96) + glyph.gap, 'clip-rule': 'evenodd' });
  return (
    tag('g', { 'clip-path': 'url(#__id__gap)' }, drawing) +
    tag('defs', {}, tag('clipPath', { id: '__id__gap' }, around)) +
    top
  );
}

/** Returns the markup of the glyph, as one `<g>` element. */
export function drawGlyph(glyph: Glyph, place: GlyphPlace): string {
  const { ink, paper, size = 24, x = 0, y = 0, stroke = 2, id } = place;
  const scale = size / 24;
  const transform = [
    (x || y) && `translate(${round(x)} ${round(y)})`,
    scale !== 1 && `scale(${Math.round(scale * 1e5) / 1e5})`,
  ];
  return tag(
    'g',
    { id, transform: transform.filter(Boolean).join(' ') || undefined },
    shapes(glyph, ink, paper, stroke / scale),
  );
}

/** Makes a template with one state for each glyph, named after the glyph. */
export function glyphSprite(glyphs: Readonly<Record<string, Glyph>>, place: GlyphPlace) {
  const { size = 24 } = place;
  const states = Object.entries(glyphs).map(([name, glyph]) => [name, drawGlyph(glyph, place)] as const);
  return svgTemplate(size, size, Object.fromEntries(states));
}
