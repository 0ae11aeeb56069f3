import { fontsVersion } from './fontsVersion';
import { leftToRight } from './leftToRight';

interface Fit {
  readonly size: number;
  readonly wraps: boolean;
}

const attempts: readonly Fit[] = [
  ...[16, 15, 14, 13, 12].map((size) => ({ size, wraps: false })),
  ...[14, 13, 12, 11, 10, 9, 8, 7, 6].map((size) => ({ size, wraps: true })),
];
const lastResort = attempts.at(-1)!;

/** Cached by text and available size: measuring forces a layout, and the same labels return at every redraw. */
const cachedFits = new Map<string, Fit>();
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
 * Sets the best font size, up to `largest`, at which the text fits its element and the given height. If neither width
 * nor height is given, the element grows with its text, and nothing has to be fitted.
 */
export function fitText(
  element: HTMLElement,
  width: number | undefined,
  height: number | undefined,
  largest = 16,
): void {
  const key = `${fontsVersion()} ${width} ${height} ${largest} ${element.textContent}`;
  let fit =
    width === undefined && height === undefined ? { size: largest, wraps: false } : cachedFits.get(key);
  if (!fit) {
    fit = leftToRight(element, () => measure(element, height ?? Number.POSITIVE_INFINITY, largest));
    // Don't cache the result for an element without layout, where everything seems to fit.
    if (element.clientWidth > 0) {
      if (cachedFits.size >= mostRemembered) cachedFits.clear();
      cachedFits.set(key, fit);
    }
  }
  apply(element, fit);
}
