import { useEffect, useLayoutEffect, useState } from 'react';
import type { ElementRef } from '../runtime/widgetHooks';
import { focusBefore, focusPlace, returnFocus } from './focusPlace';

/** Moves the focus into the element when it is mounted, and back to where it was when it is unmounted. */
export function useRestoreFocus(ref: ElementRef): void {
  // Look for the focus during the first render: afterwards, an input inside may have it.
  const [lender] = useState(() => focusPlace());
  useLayoutEffect(() => {
    if (ref.current) focusBefore.set(ref.current, lender);
    if (!ref.current?.contains(document.activeElement)) ref.current?.focus({ preventScroll: true });
  }, []);
  useEffect(
    () => () => {
      // If something else has the focus by now, such as a dialog that opened next, leave it there.
      if (document.activeElement === document.body) returnFocus(lender);
    },
    [],
  );
}
