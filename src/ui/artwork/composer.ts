import type { SvgTemplateRecord, TemplateElements } from './templateRecord';

export type Attributes = Readonly<Record<string, string | number | undefined>>;

const escapes: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' };
export const escapeText = (text: string) => text.replace(/[&<>"]/g, (character) => escapes[character]!);

/** At most three decimals: finer steps are invisible and bloat the markup. */
export const round = (value: number) => Math.round(value * 1000) / 1000;

/** Returns an element's markup. Undefined attributes are left out; children are inserted without escaping. */
export function tag(name: string, attributes: Attributes, ...children: string[]): string {
  const written = Object.entries(attributes)
    .filter(([, value]) => value !== undefined)
    .map(([key, value]) => ` ${key}="${typeof value === 'number' ? round(value) : escapeText(`${value}`)}"`);
  return `<${name}${written.join('')}>${children.join('')}</${name}>`;
}

const fonts = {
  regular: ['Source Han Sans SC-Regular', 400],
  medium: ['Source Han Sans SC-Medium', 500],
} as const;
export type FontStyle = keyof typeof fonts;

export interface TextLine {
  readonly id?: string;
  readonly text: string;
  readonly size: number;
  readonly fill: string;
  readonly font?: FontStyle;
  readonly y: number;
  /** Left end of the line. With `centre` instead, the line stays centred there when its text or font changes. */
  readonly x?: number;
  readonly centre?: number;
}

/** One line of text in a single tspan, whose content widgets replace. */
export function textLine({ id, text, size, fill, font = 'regular', x, y, centre }: TextLine): string {
  const [family, weight] = fonts[font];
  return tag(
    'text',
    {
      id: id && `#${id}`,
      fill,
      'font-family': family,
      'font-size': size,
      'font-weight': weight,
      'letter-spacing': '0em',
      'text-anchor': centre === undefined ? undefined : 'middle',
      style: 'white-space: pre',
    },
    tag('tspan', { x: x ?? centre, y }, escapeText(text)),
  );
}

/** Maps ids that begin with "#" (dropped in the keys) to tag names. Widgets find elements by these ids. */
function reachable(markup: string): TemplateElements {
  const found = markup.matchAll(/<([a-zA-Z]+)(?: [^<>]*?)? id="#([^"]+)"/g);
  return Object.fromEntries([...found].map(([, name, id]) => [id!, name!]));
}

/**
 * Replaces ids like `__id__glow` with numbered ones that are unique in the template. Without this, the variants of a
 * template would share their gradients and clip paths.
 */
function numberDefinitions(variants: string[]): string[] {
  let next = 0;
  return variants.map((markup) => {
    const numbers = new Map<string, number>();
    return markup.replace(/__id__([a-z]\w*)/gi, (_, word: string) => {
      if (!numbers.has(word)) numbers.set(word, next++);
      return `__id__${numbers.get(word)}`;
    });
  });
}

export const svgNamespace = 'http://www.w3.org/2000/svg';

/** Builds an SVG template from one drawing for each state. The drawings overlap; widgets show one at a time. */
export function svgTemplate<State extends string>(
  width: number,
  height: number,
  states: Readonly<Record<State, string>>,
): SvgTemplateRecord {
  const ids = Object.keys(states) as State[];
  const frame = { width, height, fill: 'none', xmlns: svgNamespace, overflow: 'visible' };
  const variants = numberDefinitions(ids.map((id) => tag('svg', { id, ...frame }, states[id])));
  return {
    type: 'svg',
    str: tag('svg', frame, ...variants),
    id: Object.fromEntries(ids.map((id) => [id, reachable(states[id])])),
  };
}

export const cssName = (camelCase: string) =>
  camelCase.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`);

/** Inline style text from camel-case entries; numbers are pixels. */
export function css(style: Readonly<Record<string, string | number | undefined>>): string {
  return Object.entries(style)
    .filter(([, value]) => value !== undefined)
    .map(([key, value]) => `${cssName(key)}: ${typeof value === 'number' ? `${value}px` : value}`)
    .join('; ');
}

/** The font names are those that `ui/kit/theme/fonts.ts` registers. */
export const fontCss = (font: FontStyle) => ({
  fontFamily: `'${fonts[font][0]}'`,
  fontWeight: `${fonts[font][1]}`,
  lineHeight: 'normal',
});

export interface HtmlState {
  readonly style: Parameters<typeof css>[0];
  readonly content: string;
}

export function htmlTemplate<State extends string>(
  states: Readonly<Record<State, HtmlState>>,
): SvgTemplateRecord {
  const entries = Object.entries<HtmlState>(states);
  const variants = entries.map(([id, { style, content }]) => tag('div', { id, style: css(style) }, content));
  return {
    type: 'html',
    str: tag('div', { style: 'display: flex' }, ...variants),
    id: Object.fromEntries(entries.map(([id, { content }]) => [id, reachable(content)])),
  };
}
