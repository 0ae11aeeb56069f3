import { useEffect, useRef } from 'react';

/** For a button that gives way to a field. After a key has ended the field, the button has the focus again. */
export function useFocusAfterEdit(isOpen: boolean) {
  const button = useRef<HTMLButtonElement>(null);
  const takesFocus = useRef(false);
  useEffect(() => {
    if (takesFocus.current) button.current?.focus();
    takesFocus.current = false;
  }, [isOpen]);
  return {
    button,
    hasClosed(isByKey: boolean) {
      takesFocus.current = isByKey;
    },
  };
}
