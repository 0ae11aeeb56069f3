import type { ComponentType } from 'react';
import type { BoundTemplate } from './templateComponent';

/** Passed to the widgets of a template family, in addition to their own properties. */
export interface TemplateProps {
  readonly template: BoundTemplate;
}

/** Creates a component that draws the template named by its `type`. When `type` changes, the widget keeps the focus. */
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

/** Removes a common prefix from template names, so that pages can use the short ones. */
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
