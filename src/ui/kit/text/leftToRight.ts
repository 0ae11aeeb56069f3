/**
 * Measures a text as if it ran from left to right. Persian and Arabic lines that are too long leave their box on the
 * left, where `scrollWidth` doesn't count them.
 */
export function leftToRight<Result>(element: HTMLElement, measure: () => Result): Result {
  element.style.unicodeBidi = 'normal';
  const result = measure();
  element.style.unicodeBidi = '';
  return result;
}
