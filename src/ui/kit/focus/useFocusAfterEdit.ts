import { useEffect, useRef } from 'react';

/** For a button that is replaced by an input: if a key ended the editing, the button gets the focus back. */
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
