import type { SvgTemplateRecord } from '#ui/artwork/templateRecord';

/** What a template's markup says, read back without a page: for tests. */
export interface TemplateReading {
  /** Width × height of the outer element and of every variant; one entry when they agree. */
  readonly sizes: readonly string[];
  /** State id → element ids and colours in the order of their appearance, each once. */
  readonly states: Readonly<Record<string, { readonly elements: string[]; readonly colours: string[] }>>;
  /** References without a definition in their own variant, and definitions that stand twice. */
  readonly faults: readonly string[];
}

const all = (text: string, pattern: RegExp) => [...text.matchAll(pattern)].map((match) => match[1] ?? '');
const unique = (values: readonly string[]) => [...new Set(values)];

export function inspectTemplate({ type, str }: SvgTemplateRecord): TemplateReading {
  const element = type === 'svg' ? 'svg' : 'div';
  // Variants are the elements of that kind with a plain id; what code reaches inside them begins with "#".
  const [outer = '', ...variants] = str.split(new RegExp(`(?=<${element} id="[^#])`));
  const sizes = [outer, ...variants].flatMap((text) =>
    [...text.matchAll(/<svg[^>]*? width="([\d.]+)" height="([\d.]+)"/g)].map(([, w, h]) => `${w}×${h}`),
  );
  const definitions = all(str, / id="(__id__[^"]*)"/g);
  const dangling = variants.flatMap((text) =>
    all(text, /url\(#([^)]*)\)/g).filter((id) => !/^__id__\d+$/.test(id) || !text.includes(`id="${id}"`)),
  );
  return {
    sizes: unique(sizes),
    states: Object.fromEntries(
      variants.map((text) => [
        all(text, / id="([^"]*)"/g)[0] ?? '',
        {
          elements: all(text, / id="#([^"]*)"/g),
          colours: unique(all(text, /(?<! id=")(#[0-9a-f]{3,6})\b/gi)),
        },
      ]),
    ),
    faults: [...dangling, ...definitions.filter((id, index) => definitions.indexOf(id) !== index)],
  };
}

/** One line for each state: its id and the elements that code reaches, then its colours in order of drawing. */
export function describeStates(record: SvgTemplateRecord): string[] {
  return Object.entries(inspectTemplate(record).states).map(
    ([id, { elements, colours }]) =>
      `${[id, ...elements].join(' ')}: ${colours.join(' ').replaceAll('#', '')}`,
  );
}
