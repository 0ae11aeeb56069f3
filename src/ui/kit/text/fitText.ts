import { fontsVersion } from './fontsVersion';
import { leftToRight } from './leftToRight';

interface Fit {
  readonly size: number;
  readonly wraps: boolean;
}

/** From the best look to the last resort: one readable line, then several lines, shrinking down to 6 px. */
const attempts: readonly Fit[] = [
  ...[16, 15, 14, 13, 12].map((size) => ({ size, wraps: false })),
  ...[14, 13, 12, 11, 10, 9, 8, 7, 6].map((size) => ({ size, wraps: true })),
];
const lastResort = attempts.at(-1)!;

/** Text and place → fit. Measuring forces a layout, and the same labels come back on every redraw. */
const known = new Map<string, Fit>();
const mostRemembered = 1000;

function apply(element: HTMLElement, { size, wraps }: Fit) {
  const { style } = element;
  if (style.fontSize !== `${size}px`) style.fontSize = `${size}px`;
  const whiteSpace = wraps ? 'pre-wrap' : 'nowrap';
  if (style.whiteSpace !== whiteSpace) style.whiteSpace = whiteSpace;
}

function measure(element: HTMLElement, height: number, largest: number): Fit {
  const fits = (attempt: Fit) => {
    apply(element, attempt);
    return element.scrollWidth <= element.clientWidth && element.scrollHeight <= height;
  };
  return attempts.filter(({ size }) => size <= largest).find(fits) ?? lastResort;
}

/**
 * Sets the best font size, `largest` at most, at which the element's text stays within its box and the given height.
 * Without a fixed width or height the box grows with its text and there is nothing to fit.
 */
export function fitText(
  element: HTMLElement,
  width: number | undefined,
  height: number | undefined,
  largest = 16,
): void {
  const key = `${fontsVersion()} ${width} ${height} ${largest} ${element.textContent}`;
  let fit = width === undefined && height === undefined ? { size: largest, wraps: false } : known.get(key);
  if (!fit) {
    fit = leftToRight(element, () => measure(element, height ?? Number.POSITIVE_INFINITY, largest));
    // An element that isn't laid out yet fits anything.
    if (element.clientWidth > 0) {
      if (known.size >= mostRemembered) known.clear();
      known.set(key, fit);
    }
  }
  apply(element, fit);
}
