import { type CSSProperties, type RefObject, useLayoutEffect, useRef, useState } from 'react';
import { leftToRight } from '../text/leftToRight';

type FitMode = 'multi-line' | 'single-line';

interface FitOptions {
  readonly maxSizePx: number;
  readonly minSizePx?: number;
  /** Line height as a multiple of the font size; defaults to the element's own line height. */
  readonly lineHeightRatio?: number;
  readonly mode?: FitMode;
}

interface FittedText<Element extends HTMLElement> {
  readonly ref: RefObject<Element | null>;
  readonly fontSizePx: number;
  readonly inlineStyle: CSSProperties;
}

/** In pixels. Browsers round sizes, so even a text that fits may seem one pixel too large. */
const tolerance = 1;

function isTextOverflowing(element: HTMLElement, mode: FitMode): boolean {
  const tooWide = element.scrollWidth > element.clientWidth + tolerance;
  return tooWide || (mode !== 'single-line' && element.scrollHeight > element.clientHeight + tolerance);
}

const hundredths = (size: number) => Math.round(size * 100) / 100;

function textStyle(size: number, lineHeightRatio: number | undefined) {
  return {
    fontSize: `${hundredths(size)}px`,
    lineHeight: lineHeightRatio === undefined ? undefined : `${hundredths(size * lineHeightRatio)}px`,
  };
}

/** Steps of the binary search: enough for a hundredth of a pixel, which nobody can see. */
const steps = 16;

/** Sets the element to the largest font size at which the text fits, and returns that size. */
function fitFontSize(element: HTMLElement, text: string, options: FitOptions): number {
  const { maxSizePx, minSizePx = 8, lineHeightRatio, mode = 'multi-line' } = options;
  const overflowsAt = (size: number) => {
    const { fontSize, lineHeight = '' } = textStyle(size, lineHeightRatio);
    Object.assign(element.style, { fontSize, lineHeight });
    return isTextOverflowing(element, mode);
  };
  if (!overflowsAt(maxSizePx) || !text) return maxSizePx;
  let [best, tooLarge] = [minSizePx, maxSizePx];
  for (let step = 0; step < steps; step++) {
    const middle = (best + tooLarge) / 2;
    if (overflowsAt(middle)) tooLarge = middle;
    else best = middle;
  }
  best = hundredths(best);
  overflowsAt(best);
  return best;
}

/** Shrinks a text until it fits its element, before it is painted and whenever the element's size changes. */
export function useAutoFitFontSize<Element extends HTMLElement = HTMLDivElement>(
  text: string,
  options: FitOptions,
): FittedText<Element> {
  const { maxSizePx, minSizePx, lineHeightRatio, mode } = options;
  const ref = useRef<Element>(null);
  const [fontSizePx, setFontSize] = useState(maxSizePx);

  useLayoutEffect(() => {
    const element = ref.current;
    if (!element) return;
    let fitted = '';
    const refit = () => {
      const size = () => `${element.clientWidth} ${element.clientHeight}`;
      if (size() === fitted) return;
      setFontSize(leftToRight(element, () => fitFontSize(element, text, options)));
      fitted = size();
    };
    refit();
    const observer = new ResizeObserver(refit);
    observer.observe(element);
    // Measure again when fonts have loaded: those of a new language may arrive after its texts.
    const refitInFont = () => {
      fitted = '';
      refit();
    };
    document.fonts.addEventListener('loadingdone', refitInFont);
    return () => {
      observer.disconnect();
      document.fonts.removeEventListener('loadingdone', refitInFont);
    };
  }, [text, maxSizePx, minSizePx, lineHeightRatio, mode]);

  return { ref, fontSizePx, inlineStyle: textStyle(fontSizePx, lineHeightRatio) };
}
