import type { CSSProperties } from 'react';
import { cssName } from '#ui/artwork/composer';

/**
 * These functions write to the page only if a value has changed: widgets refresh up to 60 times a second, and even
 * writing an equal value makes the browser calculate styles again.
 */

export function writeAttribute(element: Element, name: string, value: string | number): void {
  const text = `${value}`;
  if (element.getAttribute(name) !== text) element.setAttribute(name, text);
}

export function writeText(node: Node, text: string): void {
  if (node.textContent !== text) node.textContent = text;
}

interface WrittenStyle {
  readonly own: string;
  last: string | undefined;
}

/** The last written values. Reading them from the element wouldn't do: browsers return "#fff" as "rgb(...)". */
const writtenStyles = new WeakMap<Element, Map<string, WrittenStyle>>();

/** Values by CSS property name, such as "font-size"; undefined restores the value from the template. */
export type StyleValues = Readonly<Record<string, string | number | undefined>>;

export function writeStyle(element: ElementCSSInlineStyle & Element, properties: StyleValues): void {
  let written = writtenStyles.get(element);
  if (!written) {
    written = new Map();
    writtenStyles.set(element, written);
  }
  for (const [name, value] of Object.entries(properties)) {
    let entry = written.get(name);
    if (!entry) {
      if (value === undefined) continue;
      entry = { own: element.style.getPropertyValue(name), last: undefined };
      written.set(name, entry);
    }
    const text = value === undefined ? undefined : `${value}`;
    if (entry.last === text) continue;
    entry.last = text;
    element.style.setProperty(name, text ?? entry.own);
  }
}

/** Like `writeStyle`, but also restores all properties that were written earlier and aren't in `properties`. */
export function replaceStyle(element: ElementCSSInlineStyle & Element, properties: StyleValues): void {
  const earlier = [...(writtenStyles.get(element)?.keys() ?? [])].map((name) => [name, undefined]);
  writeStyle(element, { ...Object.fromEntries(earlier), ...properties });
}

const withoutUnit = new Set(
  'flex flexGrow flexShrink fontWeight lineHeight opacity order zIndex zoom'.split(' '),
);

/** Converts a React style to CSS names and values: numbers get "px", except for the properties in `withoutUnit`. */
export function cssValues(style: CSSProperties | undefined): StyleValues {
  return Object.fromEntries(
    Object.entries(style ?? {}).map(([name, value]) => [
      cssName(name),
      typeof value === 'number' && !withoutUnit.has(name) ? `${value}px` : value,
    ]),
  );
}
