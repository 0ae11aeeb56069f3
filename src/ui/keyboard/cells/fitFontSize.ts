const SMALLEST = 6;

/**
 * Returns the largest font size, up to `startSize`, at which the element's text fits. The cache keeps one result per
 * `key`. Set the returned size afterwards: the search leaves the element at the last size that it tried.
 */
export function fitFontSize(
  element: HTMLElement,
  maxWidth: number,
  maxHeight: number,
  startSize: number,
  cache: Map<string, number>,
  key: string,
): number {
  const known = cache.get(key);
  if (known !== undefined) return known;

  const fits = (size: number) => {
    element.style.fontSize = `${size}px`;
    return element.scrollWidth <= maxWidth && element.scrollHeight <= maxHeight;
  };
  let best = startSize;
  if (!fits(startSize)) {
    best = SMALLEST;
    let [low, high] = [SMALLEST, startSize - 1];
    while (low <= high) {
      const middle = low + Math.floor((high - low) / 2);
      if (fits(middle)) {
        best = middle;
        low = middle + 1;
      } else {
        high = middle - 1;
      }
    }
  }
  cache.set(key, best);
  return best;
}
