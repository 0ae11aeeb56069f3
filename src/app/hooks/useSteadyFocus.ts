import { useLayoutEffect, useRef } from 'react';
import { type FocusPlace, focusPlace, returnFocus } from '#ui/kit/focus/focusPlace';

const isCovered = (element: Element) => element.closest('[inert]') !== null;

/**
 * Restores the focus after the focused button has disappeared or was inert for a while, often because of its own
 * action. Otherwise, keyboard users would have to start again at the top of the page.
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
    // If the button is still there and never became inert, the user has removed the focus on purpose.
    if (left && activeElement === body && (!control?.isConnected || left.wasCovered)) returnFocus(left.place);
  });
}
