import type { KeyLayoutId } from '#devices/types';
import { type KeyboardUiInfo, loadKeyboardUiInfo } from '#profiles/layouts';
import { keyGroups, keyOf } from '#store/light/pictures';
import type { KeyBox } from '../sandbox/types';
import { KEY_GAP, KEY_SIZE, type KeyRectangle, referenceLayout } from './referenceLayout';

export const FALLBACK_KEY_SIZE = 20;

const centred = (rectangle: KeyRectangle) => ({
  ...rectangle,
  centerX: rectangle.x + rectangle.width / 2,
  centerY: rectangle.y + rectangle.height / 2,
});

/** Returns a function that maps the smallest value to 0 and the largest to 1. */
function scaleOf(values: number[]) {
  const [least, most] = [Math.min(...values), Math.max(...values)];
  return (value: number) => (value - least) / Math.max(most - least, 1);
}

function toBoxes(rectangles: readonly KeyRectangle[]): KeyBox[] {
  const boxes = rectangles.map(centred);
  const across = scaleOf(boxes.map(({ centerX }) => centerX));
  const down = scaleOf(boxes.map(({ centerY }) => centerY));
  return boxes.map((box) => ({ ...box, nx: across(box.centerX), ny: down(box.centerY) }));
}

const referenceBoxes = new Map(toBoxes(referenceLayout).map((box) => [box.key, box]));

/**
 * Arranges keys in rows of 16, for when the reference layout has none of them.
 * @public
 */
export function fallbackKeyBoxes(keys: readonly string[]): KeyBox[] {
  const [columns, step] = [16, 24];
  const rows = Math.ceil(keys.length / columns);
  return keys.map((key, index) => {
    const [column, row] = [index % columns, Math.floor(index / columns)];
    return {
      ...centred({
        key,
        x: column * step,
        y: row * step,
        width: FALLBACK_KEY_SIZE,
        height: FALLBACK_KEY_SIZE,
      }),
      nx: keys.length > 1 ? column / (columns - 1) : 0.5,
      ny: rows > 1 ? row / (rows - 1) : 0.5,
    };
  });
}

/**
 * Keys that the reference layout lacks form an extra row below it.
 * @public
 */
export function keyBoxesFromReferenceLayout(keys: readonly string[]): KeyBox[] {
  // Copy the boxes: callers may change them.
  const found = keys.flatMap((key) => referenceBoxes.get(key) ?? []).map((box) => ({ ...box }));
  if (found.length === 0) return fallbackKeyBoxes(keys);
  const missing = keys.filter((key) => !referenceBoxes.has(key));
  const step = KEY_SIZE + KEY_GAP;
  const y = Math.max(...found.map((box) => box.y)) + step;
  const rightmost = Math.max(...found.map(({ nx }) => nx));
  const extraRow = missing.map((key, index) => ({
    ...centred({ key, x: index * step, y, width: KEY_SIZE, height: KEY_SIZE }),
    nx: missing.length > 1 ? (index / (missing.length - 1)) * rightmost : 0.5,
    ny: 1.05,
  }));
  return [...found, ...extraRow];
}

export const keyBoxesFromLayoutInfo = (keys: readonly string[], layout: KeyboardUiInfo['layout']): KeyBox[] =>
  toBoxes(
    keys.flatMap((key) => {
      const cap = layout[key];
      return cap ? [{ key, x: cap.x, y: cap.y, width: cap.width, height: cap.height }] : [];
    }),
  );

function rectangleOf(key: string, face: Element): KeyRectangle {
  const read = (name: string, otherwise: number) => {
    const value = Number.parseFloat(face.getAttribute(name) ?? '');
    return Number.isFinite(value) ? value : otherwise;
  };
  const [width, height] = [read('width', FALLBACK_KEY_SIZE), read('height', FALLBACK_KEY_SIZE)];
  return { key, x: read('x', 0), y: read('y', 0), width, height };
}

/** Reads the keys' boxes from the keyboard picture. Missing keys get their box from the reference layout. */
export function keyBoxesFromKeyboardSvg(picture: Element | null, keys: readonly string[]): KeyBox[] {
  const faces = new Map<string, Element>();
  for (const group of picture ? keyGroups(picture, 'default') : []) {
    const face = group.querySelector('rect');
    if (face) faces.set(keyOf(group), face);
  }
  const drawn = keys.flatMap((key) => {
    const face = faces.get(key);
    return face ? [rectangleOf(key, face)] : [];
  });
  return [...toBoxes(drawn), ...keyBoxesFromReferenceLayout(keys.filter((key) => !faces.has(key)))];
}

/** Uses the model's layout if there is one, otherwise the light editor's picture, otherwise the reference layout. */
export async function resolveKeyBoxes(
  picture: Element | null,
  keys: readonly string[],
  keyLayout: KeyLayoutId | undefined,
): Promise<KeyBox[]> {
  const info = await loadKeyboardUiInfo(keyLayout);
  const boxes = info ? keyBoxesFromLayoutInfo(keys, info.layout) : [];
  return boxes.length > 0 ? boxes : keyBoxesFromKeyboardSvg(picture, keys);
}
