import { useEffect, useLayoutEffect, useState } from 'react';
import type { ElementRef } from '../runtime/widgetHooks';
import { focusPlace, lenders, returnFocus } from './focusPlace';

/** Brings the focus into the element while it is drawn, and gives it back to where it came from. */
export function useRestoreFocus(ref: ElementRef): void {
  // Before the first drawing, in which a field may take the focus for itself.
  const [lender] = useState(() => focusPlace());
  useLayoutEffect(() => {
    if (ref.current) lenders.set(ref.current, lender);
    if (!ref.current?.contains(document.activeElement)) ref.current?.focus({ preventScroll: true });
  }, []);
  useEffect(
    () => () => {
      // What opened in its place has the focus by now, and keeps it.
      if (document.activeElement === document.body) returnFocus(lender);
    },
    [],
  );
}
