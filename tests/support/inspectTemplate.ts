import type { SvgTemplateRecord } from '#ui/artwork/templateRecord';

/** What tests read from a template's markup. */
export interface TemplateReading {
  /** Width × height of the outer element and of every variant; one entry when they agree. */
  readonly sizes: readonly string[];
  /** By state ID: IDs of the elements that code changes, and all colours once, both in order of appearance. */
  readonly states: Readonly<Record<string, { readonly elements: string[]; readonly colours: string[] }>>;
  /** IDs that are referenced but not defined in the same variant, and IDs that are defined twice. */
  readonly faults: readonly string[];
}

const all = (text: string, pattern: RegExp) => [...text.matchAll(pattern)].map((match) => match[1] ?? '');
const unique = (values: readonly string[]) => [...new Set(values)];

export function inspectTemplate({ type, str }: SvgTemplateRecord): TemplateReading {
  const element = type === 'svg' ? 'svg' : 'div';
  // Variants are the elements with a plain ID. IDs that begin with "#" mark parts of a variant that code changes.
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

/** Returns a line for each state: its ID, the elements that code changes, and the colours in order of appearance. */
export function describeStates(template: SvgTemplateRecord): string[] {
  return Object.entries(inspectTemplate(template).states).map(
    ([id, { elements, colours }]) =>
      `${[id, ...elements].join(' ')}: ${colours.join(' ').replaceAll('#', '')}`,
  );
}
