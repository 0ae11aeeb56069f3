import { numberAttribute } from '#ui/kit/runtime/numberAttribute';
import { SvgToolkit } from '#ui/kit/runtime/svgToolkit';
import type { TemplateComponent } from '#ui/kit/runtime/templateComponent';

export type OnHover = (key: string, entered: boolean) => void;
/** Called when a key is pressed, or entered with the primary button down. `primary`: only that button is down. */
export type OnPress = (key: string, primary: boolean) => void;

export interface KeyExclusion {
  /** These keys ignore the pointer while `excludeConditions` returns true. */
  readonly keysToExclude?: ReadonlySet<string>;
  readonly excludeConditions?: () => boolean;
}

export const isExcluded = ({ keysToExclude, excludeConditions }: KeyExclusion, key: string): boolean =>
  !!keysToExclude?.has(key) && !!excludeConditions?.();

export interface HydrateKeyboardRequest {
  /** A picture whose state "default" holds an element for each key. */
  readonly ui: TemplateComponent;
  /** Three key codes for each knob: left turn, press, right turn. */
  readonly knobKeyCodes?: readonly string[];
  readonly keysToExclude?: ReadonlySet<string>;
  readonly onHover: OnHover;
  readonly onCurrent: OnPress;
}

export interface HydrateKeyBoxRequest {
  readonly ui: TemplateComponent;
  readonly keyCode: string;
  readonly isKnobRect?: boolean;
  readonly onHover: OnHover;
  readonly onSelect: OnPress;
}

interface Box {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

const PRIMARY = 1;

function hitArea({ x, y, width, height }: Box, key: string, onHover: OnHover, onPress: OnPress) {
  const area = SvgToolkit.svg_create_element('rect', { x, y, width, height, fill: 'transparent' });
  area.style.cursor = 'pointer';
  // Mouse events, not pointer events: a finger enters with its button already down, so a tap would press the key twice.
  area.addEventListener('mouseenter', ({ buttons }) => {
    onHover(key, true);
    if (buttons === PRIMARY) onPress(key, true);
  });
  area.addEventListener('mouseleave', () => onHover(key, false));
  area.addEventListener('mousedown', ({ buttons }) => onPress(key, buttons === PRIMARY));
  return area;
}

/** Returns the rectangles in the picture's first `<defs>`, which are the zones of its knobs. */
export const getDefRects = ({ root }: TemplateComponent): SVGRectElement[] => [
  ...(root?.querySelector('defs')?.querySelectorAll('rect') ?? []),
];

export const getClipPathId = (_unused: unknown, { root }: TemplateComponent): string =>
  root?.querySelector('defs')?.querySelector('clipPath')?.id ?? '';

export function updateKeyboard({ status }: TemplateComponent, visit: (key: string) => void): void {
  for (const key of Object.keys(status['default']?.id ?? {})) visit(key);
}

/** Returns the zones of the knobs from left to right, in the order of `knobKeyCodes`. */
function knobZones(rects: readonly SVGRectElement[]): Box[] {
  const places = rects.map((rect) => {
    const [, x = 0, y = 0] = /^translate\((\d+)(?: (\d+))?/.exec(rect.getAttribute('transform') ?? '') ?? [];
    return [Number(x), Number(y)] as const;
  });
  const sorted = (axis: 0 | 1) => places.map((place) => place[axis]).sort((a, b) => a - b);
  const [xs, ys] = [sorted(0), sorted(1)];
  return rects.map((rect, i) => ({
    ...attributeBox(rect),
    x: xs[i] ?? 0,
    y: ys[i] ?? 0,
  }));
}

const attributeBox = (rect: Element): Box => ({
  x: numberAttribute(rect, 'x'),
  y: numberAttribute(rect, 'y'),
  width: numberAttribute(rect, 'width'),
  height: numberAttribute(rect, 'height'),
});

const boundingBox = (element: Element | undefined): Box =>
  element instanceof SVGGraphicsElement ? element.getBBox() : { x: 0, y: 0, width: 0, height: 0 };

/** Adds a hit area over each key of a picture. Returns a function that removes them all. */
export function hydrateKeyboard(request: HydrateKeyboardRequest): () => void {
  const { ui, knobKeyCodes = [], keysToExclude, onHover, onCurrent } = request;
  const zones = knobZones(getDefRects(ui));
  const areas: SVGRectElement[] = [];
  updateKeyboard(ui, (key) => {
    if (keysToExclude?.has(key)) return;
    const zone = zones[knobKeyCodes.indexOf(key)];
    const area = hitArea(zone ?? boundingBox(ui.status['default']?.id[key]), key, onHover, onCurrent);
    area.setAttribute('class', key);
    areas.push(area);
  });
  ui.root?.append(...areas);
  return () => {
    for (const area of areas) area.remove();
  };
}

/** Adds a hit area to the picture of one key. Returns a function that removes it. */
export function hydrateKeyBox({ ui, keyCode, isKnobRect, onHover, onSelect }: HydrateKeyBoxRequest) {
  const face = isKnobRect ? getDefRects(ui)[0] : ui.status['default']?.id['g_baseRect_and_keyCodeText'];
  if (!face) return () => {};
  // Read the size from the cap's attributes: the legend never exceeds the cap, and `getBBox` costs a layout per key.
  const cap = face instanceof SVGRectElement ? face : face.querySelector('rect');
  const area = hitArea(cap ? attributeBox(cap) : boundingBox(face), keyCode, onHover, onSelect);
  ui.root?.append(area);
  return () => area.remove();
}
