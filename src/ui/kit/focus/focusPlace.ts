interface Surrounding {
  readonly element: HTMLElement;
  readonly neighbours: readonly (Element | null)[];
}

/** Where a control stands, from the inside out. */
export type FocusPlace = readonly Surrounding[];

/** Where each menu and dialog got the focus from. */
export const lenders = new WeakMap<Element, FocusPlace>();

export function focusPlace(control = document.activeElement): FocusPlace {
  const place: Surrounding[] = [];
  for (let element = control; element && element !== document.body; element = element.parentElement) {
    if (!(element instanceof HTMLElement)) continue;
    place.push({ element, neighbours: [element.nextElementSibling, element.previousElementSibling] });
  }
  return place;
}

/** The element only holds the focus until the next Tab, which leads to the first control in it. */
function holdFocus(element: HTMLElement): void {
  element.tabIndex = -1;
  element.focus({ preventScroll: true });
  // Else a click on its ground would bring the focus there as well.
  element.addEventListener('blur', () => element.removeAttribute('tabindex'), { once: true });
}

const isThere = (element: Element | null): element is HTMLElement =>
  element instanceof HTMLElement && element.isConnected;

/**
 * Brings the focus back to a place. Where the control has gone, the row after its own or what is left around it holds
 * the focus, and no other control: the key that has deleted a row may still be held down.
 */
export function returnFocus(place: FocusPlace): void {
  const left = place.findIndex(({ element }) => isThere(element));
  const [gone, around] = [place[left - 1], place[left]];
  if (!around) {
    // A dialog may have been opened from a menu, which closed with that.
    const lender = place.flatMap(({ element }) => lenders.get(element) ?? []);
    if (lender.length > 0) returnFocus(lender);
    return;
  }
  const row = gone?.element.matches('li, [role="row"]') && gone.neighbours.find(isThere);
  if (gone) holdFocus(row || around.element);
  else around.element.focus({ preventScroll: true });
}
