import { fromBase64, toBase64 } from '#base/base64';
import type { FrameKeyColor } from '#devices/types';
import { numToUiColor, uiColorToNum } from '#keys/colour';

/** A keyboard picture (SVG) has a layer for each state of a key, and shows each key in one of them. */
type Layer = 'default' | 'current' | 'current_hover';

const SVG = 'http://www.w3.org/2000/svg';

const layerOf = (picture: Element, layer: Layer) => picture.querySelector<SVGElement>(`[id="${layer}"]`);

export const keyGroups = (picture: Element, layer: Layer): SVGElement[] => [
  ...(layerOf(picture, layer)?.querySelectorAll<SVGElement>(':scope > g > g') ?? []),
];

export const keyOf = (group: Element) => group.id.replace('#', '');

export function paintLayer(picture: Element, layer: Layer, colours: readonly FrameKeyColor[]): void {
  const fills = new Map(colours.map(({ key, rgb }) => [key, numToUiColor(rgb)]));
  for (const group of keyGroups(picture, layer)) {
    const [face, fill] = [group.querySelector('rect'), fills.get(keyOf(group))];
    if (fill && face?.getAttribute('fill') !== fill) face?.setAttribute('fill', fill);
  }
}

export function paintedCopy(picture: Element, colours: readonly FrameKeyColor[]): Element {
  const copy = document.importNode(picture, true);
  for (const layer of ['default', 'current', 'current_hover'] as const) paintLayer(copy, layer, colours);
  return copy;
}

function colourOf(group: Element): FrameKeyColor {
  const fill = group.querySelector('rect')?.getAttribute('fill') ?? '';
  return { key: keyOf(group), rgb: uiColorToNum(fill) || 0 };
}

/** A key's colour, and its rectangle in the picture's own units. */
export interface KeyFace extends FrameKeyColor {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Reads all keys from the `default` layer, even if another layer currently shows them. */
export const keyFaces = (picture: Element): KeyFace[] =>
  keyGroups(picture, 'default').map((group) => {
    const number = (name: string) => Number(group.querySelector('rect')?.getAttribute(name) ?? 0);
    return {
      ...colourOf(group),
      x: number('x'),
      y: number('y'),
      width: number('width'),
      height: number('height'),
    };
  });

/** Returns the displayed colours, selected keys last. Returns [] if one of the two layers is missing. */
export function visibleColours(picture: Element): FrameKeyColor[] {
  const layers = ['default', 'current'] as const;
  if (!layers.every((layer) => layerOf(picture, layer))) return [];
  return layers
    .flatMap((layer) => keyGroups(picture, layer))
    .filter(({ style }) => style.display !== 'none')
    .map(colourOf);
}

export function convertDivToSVG(element: HTMLElement): SVGSVGElement {
  const { offsetWidth: width, offsetHeight: height } = element;
  const picture = document.createElementNS(SVG, 'svg');
  picture.setAttribute('width', `${width}px`);
  picture.setAttribute('height', `${height}px`);
  picture.setAttribute('viewBox', `0 0 ${width} ${height}`);
  const holder = picture.appendChild(document.createElementNS(SVG, 'foreignObject'));
  for (const side of ['width', 'height']) holder.setAttribute(side, '100%');
  holder.append(element.cloneNode(true));
  return picture;
}

/** Returns a data URL, or '' without an element. */
export function svgElement2ImageSource(element?: Element | null): string {
  if (!element) return '';
  const text = new XMLSerializer().serializeToString(element);
  return `data:image/svg+xml;base64,${toBase64(new TextEncoder().encode(text))}`;
}

/** Returns null if the bytes aren't an SVG file. */
export function parsePicture(bytes: Uint8Array | undefined): SVGSVGElement | null {
  if (!bytes) return null;
  return new DOMParser()
    .parseFromString(new TextDecoder().decode(bytes), 'image/svg+xml')
    .querySelector('svg');
}

export function base64StringToKeyboardSvg(dataUrl: string): SVGSVGElement | null {
  const [, base64] = dataUrl.split(',');
  return base64 ? parsePicture(fromBase64(base64)) : null;
}
