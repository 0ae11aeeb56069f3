/*
 * Helpers that create and change elements of drawn templates in place, mostly through
 * `writeAttribute` and `writeText`. They keep no state of their own: positions are read back from
 * the elements, so the result can depend on earlier calls.
 */
import { svgNamespace } from '#ui/artwork/composer';
import { numberAttribute } from './numberAttribute';
import { writeAttribute, writeText } from './write';

const tspansOf = (text: Element) => [...text.getElementsByTagName('tspan')];

/**
 * Changes the `text-anchor` of a text without moving the text: each line's x moves from its left end by a share of the
 * line's width. Only for the `svg_text_…` functions below, which are public API, unused here.
 */
function anchor(text: Element, name: 'start' | 'middle' | 'end', share: number) {
  for (const line of tspansOf(text)) {
    // Takes x as the line's left end, so the text must still be anchored at its start: a second
    // call with a share would shift it again.
    const left = numberAttribute(line, 'x');
    // For x = 10 and a width of 40, "middle" writes 30.000000 and "end" 50.000000.
    writeAttribute(line, 'x', share === 0 ? left : (left + line.getComputedTextLength() * share).toFixed(6));
  }
  writeAttribute(text, 'text-anchor', name);
}

export interface Box {
  x: number;
  y: number;
  w: number;
  h: number;
}

export const SvgToolkit = {
  svg_create_element<Tag extends keyof SVGElementTagNameMap>(
    tag: Tag,
    attributes: Readonly<Record<string, string | number>> = {},
  ): SVGElementTagNameMap[Tag] {
    // SVG elements need their namespace: `createElement` would make an HTML element that draws
    // nothing.
    const element = document.createElementNS(svgNamespace, tag);
    for (const [name, value] of Object.entries(attributes)) element.setAttribute(name, `${value}`);
    return element;
  },

  svg_text_left: (text: Element) => anchor(text, 'start', 0),
  svg_text_middle: (text: Element) => anchor(text, 'middle', 0.5),
  svg_text_right: (text: Element) => anchor(text, 'end', 1),

  svg_fillRect(element: Element, colour: string) {
    const rect = element.getElementsByTagName('rect')[0];
    if (rect) writeAttribute(rect, 'fill', colour);
  },
  /** Public API, unused here. */
  svg_setTransformX: (element: Element, x: number) =>
    writeAttribute(element, 'transform', `translate(${x}, 0)`),
  // Like its neighbours, replaces the whole attribute: setting only y puts x back to 0.
  svg_setTransformY: (element: Element, y: number) =>
    writeAttribute(element, 'transform', `translate(0, ${y})`),
  svg_setTransformXY: (element: Element, x: number, y: number) =>
    writeAttribute(element, 'transform', `translate(${x}, ${y})`),

  setText(node: Node, text: string) {
    if (node instanceof SVGTSpanElement || node instanceof HTMLDivElement || node instanceof Text) {
      writeText(node, text);
    } else if (node instanceof SVGTextElement) {
      // Only the first line changes; further lines keep their text. Other kinds of node are left
      // alone.
      const line = node.getElementsByTagName('tspan')[0];
      if (line) writeText(line, text);
    }
  },
  setText_arr(text: Element, lines: readonly (string | undefined)[]) {
    // Goes by the lines drawn: those without a new text are emptied, and surplus texts are
    // dropped.
    for (const [index, line] of tspansOf(text).entries()) writeText(line, lines[index] ?? '');
  },
  setFill: (element: Element, colour: string) => writeAttribute(element, 'fill', colour),

  /** Public API, unused here. */
  div_flex_center(element: HTMLElement) {
    Object.assign(element.style, { display: 'flex', justifyContent: 'center', alignItems: 'center' });
  },
  /** Public API, unused here. */
  pointer_click(element: HTMLElement | SVGElement, handler: (event: MouseEvent) => void) {
    element.style.cursor = 'pointer';
    element.onclick = handler;
  },

  show(element: Element | null) {
    // `TemplateComponent.show` compares with these same two values to skip needless calls, so
    // change both places together.
    if (element instanceof SVGElement) element.style.display = '';
    else if (element instanceof HTMLElement) element.style.display = 'flex';
  },

  /** Public API, unused here. */
  getRect(element: Element, reference?: Element): Box {
    const { x, y, width, height } = element.getBoundingClientRect();
    // Without a reference, the scroll offset is added, giving a position on the page: 20 below the
    // window's top, scrolled by 300, gives y = 320.
    const origin = reference ? reference.getBoundingClientRect() : { x: -window.scrollX, y: -window.scrollY };
    return { x: x - origin.x, y: y - origin.y, w: width, h: height };
  },
};
