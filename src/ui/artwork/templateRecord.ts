/** Element id → tag name. The names document the element's kind; only the ids are looked up. */
export type TemplateElements = Readonly<Record<string, string>>;

/**
 * One design template: markup that holds a drawing per visual state, and the index of what code finds in it.
 * Both are composed from one source (see `composer.ts`), so they always name the same states and elements.
 */
export interface SvgTemplateRecord {
  readonly type: 'svg' | 'html';
  /** One outer element whose children are the state variants; nothing precedes it. */
  readonly str: string;
  /** State id → the elements of that variant that code reaches, without their leading "#". */
  readonly id: Readonly<Record<string, TemplateElements>>;
}

/** Registered name → record. The name is the template's identity and decides how its clones are cached. */
export type TemplateMap<Name extends string = string> = Readonly<Record<Name, SvgTemplateRecord>>;
