import type { ComponentType } from 'react';
import type { BoundTemplate } from './templateComponent';

/** What a widget of a template family is given beside its own properties. */
export interface TemplateProps {
  readonly template: BoundTemplate;
}

/**
 * Turns a widget that draws any template of one form into a family: a component that draws the template named by
 * its `type`. The widget outlives a change of type, and so keeps the focus.
 */
export function createTemplateFamilyComponent<Props extends object>(
  Widget: ComponentType<Props & TemplateProps>,
) {
  return <Type extends string>(templates: Readonly<Record<Type, BoundTemplate>>) =>
    (props: Props & { readonly type: Type }) =>
      Object.hasOwn(templates, props.type) ? <Widget {...props} template={templates[props.type]} /> : null;
}

type WithoutPrefix<Name extends string, Prefix extends string> = Name extends `${Prefix}${infer Rest}`
  ? Rest
  : Name;

/** Drops the prefix from the names under which pages ask for a template; its registered name stays. */
export function stripTemplatePrefix<Name extends string, Prefix extends string>(
  templates: Readonly<Record<Name, BoundTemplate>>,
  prefix: Prefix,
): Record<WithoutPrefix<Name, Prefix>, BoundTemplate> {
  return Object.fromEntries(
    Object.entries<BoundTemplate>(templates).map(([name, template]) => [
      name.startsWith(prefix) ? name.slice(prefix.length) : name,
      template,
    ]),
  ) as Record<WithoutPrefix<Name, Prefix>, BoundTemplate>;
}
