interface Surrounding {
  readonly element: HTMLElement;
  readonly neighbours: readonly (Element | null)[];
}

/** The focused element and its ancestors, innermost first, to find what to focus if the element is removed. */
export type FocusPlace = readonly Surrounding[];

/** For each open menu and dialog: what had the focus before it opened. */
export const focusBefore = new WeakMap<Element, FocusPlace>();

export function focusPlace(control = document.activeElement): FocusPlace {
  const place: Surrounding[] = [];
  for (let element = control; element && element !== document.body; element = element.parentElement) {
    if (!(element instanceof HTMLElement)) continue;
    place.push({ element, neighbours: [element.nextElementSibling, element.previousElementSibling] });
  }
  return place;
}

/** Focuses an element that is no control itself: the next Tab press moves on to the first control inside. */
function holdFocus(element: HTMLElement): void {
  element.tabIndex = -1;
  element.focus({ preventScroll: true });
  // Remove the tab index afterwards: otherwise, a click on the element's background would focus it again.
  element.addEventListener('blur', () => element.removeAttribute('tabindex'), { once: true });
}

const isThere = (element: Element | null): element is HTMLElement =>
  element instanceof HTMLElement && element.isConnected;

/**
 * Returns the focus to a control. If that is gone, a neighbouring row or the nearest remaining ancestor gets the focus,
 * but no other control: the key that deleted a row may still be held down, and would press it.
 */
export function returnFocus(place: FocusPlace): void {
  const left = place.findIndex(({ element }) => isThere(element));
  const [gone, around] = [place[left - 1], place[left]];
  if (!around) {
    // The whole menu or dialog is gone, too: return to what had the focus before it opened.
    const lender = place.flatMap(({ element }) => focusBefore.get(element) ?? []);
    if (lender.length > 0) returnFocus(lender);
    return;
  }
  const row = gone?.element.matches('li, [role="row"]') && gone.neighbours.find(isThere);
  if (gone) holdFocus(row || around.element);
  else around.element.focus({ preventScroll: true });
}
