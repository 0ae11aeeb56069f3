import { useSyncExternalStore } from 'react';

function subscribe(changed: () => void) {
  window.addEventListener('resize', changed);
  return () => window.removeEventListener('resize', changed);
}

/** The window's inner width; a change redraws the caller. */
export const useWindowWidth = () => useSyncExternalStore(subscribe, () => window.innerWidth);
