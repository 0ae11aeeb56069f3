/** Element id → tag name. Code looks up the ids only; the tag names are for readers. */
export type TemplateElements = Readonly<Record<string, string>>;

/**
 * Markup with one drawing for each visual state of a widget, and an index of the elements that widgets look up.
 * `composer.ts` makes both from the same source, so they always match.
 */
export interface SvgTemplateRecord {
  readonly type: 'svg' | 'html';
  /** One root element, whose children are the drawings of the states. */
  readonly str: string;
  /** State id → elements in its drawing that widgets look up; their ids are without the leading "#". */
  readonly id: Readonly<Record<string, TemplateElements>>;
}

/** Template name → template. The name also decides whether `getComponent` reuses an existing instance. */
export type TemplateMap<Name extends string = string> = Readonly<Record<Name, SvgTemplateRecord>>;
