/**
 * Measures with the element's lines running from the left. A Persian or Arabic line that is too long leaves its box
 * at the left, where `scrollWidth` doesn't count it.
 */
export function leftToRight<Result>(element: HTMLElement, measure: () => Result): Result {
  element.style.unicodeBidi = 'normal';
  const result = measure();
  element.style.unicodeBidi = '';
  return result;
}
