import type { CSSProperties } from 'react';
import { cssName } from '#ui/artwork/composer';

/**
 * Writes that leave the page alone when it already shows the value. Widgets refresh up to 60 times a second, and
 * every write, equal or not, costs the browser a style pass.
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

/** What was last written, because the browser answers styles in its own notation ("#fff" as "rgb(...)"). */
const writtenStyles = new WeakMap<Element, Map<string, WrittenStyle>>();

/** CSS properties by their CSS names; undefined gives a property back to the markup's own value. */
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

/** As `writeStyle`, and gives back every property that an earlier look set and this one doesn't name. */
export function replaceStyle(element: ElementCSSInlineStyle & Element, properties: StyleValues): void {
  const earlier = [...(writtenStyles.get(element)?.keys() ?? [])].map((name) => [name, undefined]);
  writeStyle(element, { ...Object.fromEntries(earlier), ...properties });
}

const withoutUnit = new Set(
  'flex flexGrow flexShrink fontWeight lineHeight opacity order zIndex zoom'.split(' '),
);

/** A component's style entries as CSS properties. */
export function cssValues(style: CSSProperties | undefined): StyleValues {
  return Object.fromEntries(
    Object.entries(style ?? {}).map(([name, value]) => [
      cssName(name),
      typeof value === 'number' && !withoutUnit.has(name) ? `${value}px` : value,
    ]),
  );
}
