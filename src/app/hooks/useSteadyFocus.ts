import { useLayoutEffect, useRef } from 'react';
import { type FocusPlace, focusPlace, returnFocus } from '#ui/kit/focus/focusPlace';

const isCovered = (element: Element) => element.closest('[inert]') !== null;

/**
 * Keeps the focus where it is when the button that has it goes with what it deleted or opened, or is covered while it
 * acts. Else whoever works with the keys would begin again at the top.
 */
export function useSteadyFocus(): void {
  const last = useRef<{ place: FocusPlace; wasCovered: boolean }>(undefined);
  useLayoutEffect(() => {
    const { activeElement, body } = document;
    if (activeElement instanceof HTMLButtonElement) {
      last.current = { place: focusPlace(activeElement), wasCovered: isCovered(activeElement) };
      return;
    }
    const left = last.current;
    const control = left?.place[0]?.element;
    if (left && control?.isConnected && activeElement === body && isCovered(control)) {
      left.wasCovered = true;
      return;
    }
    last.current = undefined;
    // From a button that is still there the user has taken the focus.
    if (left && activeElement === body && (!control?.isConnected || left.wasCovered)) returnFocus(left.place);
  });
}
